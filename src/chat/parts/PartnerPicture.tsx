import { Box } from '../../platform/box';
import { colors } from '../../theme/colors';
import type { ChatGroup, ChatUser } from '../../types/chat';
import { FanChatAvatar } from './FanChatAvatar';
import { FanChatUserPresence } from './FanChatUserPresence';

/** Whom one can talk to: a group, or a person and whether they are there. */
export function PartnerPicture({ partner }: { partner: ChatUser | ChatGroup }) {
  const isGroup = 'guid' in partner;
  return (
    <Box>
      <FanChatAvatar
        size={40}
        name={partner.name}
        image={{ uri: isGroup ? partner.icon : partner.avatar }}
      />
      {!isGroup && !partner.blockedByMe && (
        <FanChatUserPresence status={partner.status} borderColor={colors.white} cornerRadius={6} />
      )}
    </Box>
  );
}

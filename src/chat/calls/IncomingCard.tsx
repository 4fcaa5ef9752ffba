import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import { FanChatAvatar } from '../parts/FanChatAvatar';
import { chatTheme } from '../theme';
import type { CallSession } from './callSession';

type IncomingProps = { call: CallSession; onDecline: () => void; onAccept: () => void };

/** Somebody calls. */
export const FanChatIncomingCall = ({ call, onDecline, onAccept }: IncomingProps) => (
  <Card
    call={call}
    end={
      <Box aria-hidden style={styles.picture}>
        <FanChatAvatar
          name={call.starter.name}
          image={{ uri: call.starter.avatar }}
          textColor={colors.white}
        />
      </Box>
    }
  >
    <Answer isNo title="Decline" onPress={onDecline} />
    <Answer title="Accept" onPress={onAccept} />
  </Card>
);

/** A message invites to a meeting. Nobody waits for an answer. */
export const FanChatIncomingDirectCall = ({ call, onDecline, onAccept }: IncomingProps) => (
  <Card
    call={call}
    end={
      <Box style={styles.decline}>
        <Answer isNo title="Decline" onPress={onDecline} />
      </Box>
    }
  >
    <Answer isNo title="Ignore" onPress={onDecline} />
    <Answer title="Accept" onPress={onAccept} />
  </Card>
);

/** It stands at the top, where a keyboard leaves room for it. */
function Card({ call, end, children }: { call: CallSession; end: ReactNode; children: ReactNode }) {
  const { top } = useSafeAreaInsets();
  const { starter, partner, hasPicture } = call;
  return (
    <Box style={styles.backdrop}>
      <Box style={[styles.card, { marginTop: top + 12 }]}>
        <Box style={styles.row}>
          <Box style={styles.words}>
            <Text numberOfLines={1} style={styles.name}>
              {starter.name}
            </Text>
            <Box style={styles.kind}>
              <SvgImage
                icon={hasPicture ? 'chatVideoCall' : 'chatCall'}
                width={18}
                height={18}
                color={colors.mediumGray}
              />
              <Text style={styles.small}>Incoming {hasPicture ? 'video' : 'audio'} call</Text>
            </Box>
            {partner.type === 'group' && (
              <Text numberOfLines={1} style={styles.small}>
                {partner.item.name}
              </Text>
            )}
          </Box>
          {end}
        </Box>
        <Box style={styles.row}>{children}</Box>
      </Box>
    </Box>
  );
}

type AnswerProps = { title: string; isNo?: boolean; onPress: () => void };

const Answer = ({ title, isNo = false, onPress }: AnswerProps) => (
  <Box style={styles.answer}>
    <AnimatedButton
      title={title}
      btnColor={chatTheme.backgroundColor[isNo ? 'red' : 'blue']}
      borderRadius={12}
      height={44}
      onPress={onPress}
    />
  </Box>
);

const styles = StyleSheet.create({
  backdrop: { flex: 1, alignItems: 'center', backgroundColor: 'rgba(0, 0, 0, 0.3)' },
  card: {
    width: '94%',
    maxWidth: 460,
    gap: 16,
    padding: 16,
    borderRadius: 18,
    backgroundColor: colors.black3,
    boxShadow: '0 8px 24px rgba(0, 0, 0, 0.35)',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1, gap: 4 },
  name: { fontFamily: font.semiBold, fontSize: 18, color: colors.white },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  small: { fontFamily: font.regular, fontSize: 14, color: colors.mediumGray },
  picture: { width: 52, height: 52 },
  decline: { width: 96 },
  answer: { flex: 1 },
});

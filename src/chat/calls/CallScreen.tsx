import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getMinutesFromSeconds } from '../../components/playTime';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { CallView } from '../../platform/callView';
import { onNetworkState } from '../../platform/network';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import { disc } from '../../theme/styles';
import type { ChatUser } from '../../types/chat';
import { FanChatAvatar } from '../parts/FanChatAvatar';
import type { CallState } from './calls';

type CallProps = { state: Exclude<CallState, { stage: 'idle' | 'rings' }>; onEnd: () => void };

/** A call that runs, or one's own, which nobody has answered yet. */
export const FanChatOutgoingCall = (props: CallProps) => {
  const kind = props.state.talk.hasPicture ? 'Video call' : 'Audio call';
  return <CallScreen {...props} kind={kind} />;
};

/** A meeting: whoever joins is in it. */
export const FanChatOutgoingDirectCall = (props: CallProps) => (
  <CallScreen {...props} kind="Meeting" />
);

/** Over the whole app: with whom one talks, for how long, and the way out. */
function CallScreen({ state, onEnd, kind }: CallProps & { kind: string }) {
  const { top, bottom } = useSafeAreaInsets();
  const { partner, sessionId, hasPicture } = state.talk;
  const { item } = partner;
  const isInCompany = partner.type === 'group';
  useEffect(() => Keyboard.dismiss(), []);

  return (
    <LinearGradient
      colors={[colors.chatSecodary, colors.naviBlue, colors.black4]}
      style={[styles.screen, { paddingTop: top + 24, paddingBottom: bottom + 24 }]}
    >
      <Box style={styles.kind}>
        <SvgImage
          icon={hasPicture ? 'chatVideoCall' : 'chatCall'}
          width={18}
          height={18}
          color={colors.white}
        />
        <Text style={styles.small}>{kind}</Text>
      </Box>
      <Box style={styles.middle}>
        <Box aria-hidden style={styles.halo}>
          <Box style={[styles.picture, isInCompany && styles.smallPicture]}>
            <Face name={item.name} picture={'guid' in item ? item.icon : item.avatar} size={40} />
          </Box>
        </Box>
        <Text role="heading" numberOfLines={2} style={styles.name}>
          {item.name}
        </Text>
        {state.stage === 'calls' ? (
          <Text style={styles.status}>Calling...</Text>
        ) : (
          <CallView sessionId={sessionId} hasPicture={hasPicture}>
            <Status since={state.since} />
            {state.since && state.others.length === 0 && (
              <Text style={styles.small}>Nobody else is here.</Text>
            )}
            {isInCompany && <Others others={state.others} />}
          </CallView>
        )}
      </Box>
      <Pressable role="button" onPress={onEnd} style={styles.end}>
        <Box style={styles.hangUp}>
          <SvgImage icon="chatHangUp" width={42} height={42} color={colors.white} />
        </Box>
        <Text style={styles.small}>End call</Text>
      </Pressable>
    </LinearGradient>
  );
}

/** For how long one has been in, or what is in the way. */
function Status({ since }: { since?: number }) {
  const [now, setNow] = useState(0);
  const [isOnline, setIsOnline] = useState(true);
  useEffect(() => onNetworkState(setIsOnline), []);
  useEffect(() => {
    const clock = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(clock);
  }, []);

  if (!since) return <Text style={styles.status}>Connecting...</Text>;
  if (!isOnline) return <Text style={styles.status}>Reconnecting...</Text>;
  return (
    <Text role="timer" style={styles.status}>
      {getMinutesFromSeconds(Math.max(0, now - since) / 1000)}
    </Text>
  );
}

/** So many find room on a small phone, the last place for how many more there are. */
const FACES = 6;

function Others({ others }: { others: ChatUser[] }) {
  const shown = others.length > FACES ? others.slice(0, FACES - 1) : others;
  const more = others.length - shown.length;
  return (
    <Box style={styles.others}>
      {shown.map(({ uid, name, avatar }) => (
        <Box key={uid} style={styles.other}>
          <Box aria-hidden style={styles.face}>
            <Face name={name} picture={avatar} size={18} />
          </Box>
          <Text numberOfLines={1} style={styles.otherName}>
            {name}
          </Text>
        </Box>
      ))}
      {more > 0 && <Text style={[styles.small, styles.other]}>{`and ${more} more`}</Text>}
    </Box>
  );
}

type FaceProps = { name: string; picture?: string; size: number };

const Face = ({ name, picture, size }: FaceProps) => (
  <FanChatAvatar
    name={name}
    image={{ uri: picture }}
    borderWidth={0}
    textFontSize={size}
    textColor={colors.white}
  />
);

const glass = 'rgba(255, 255, 255, 0.14)';
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', paddingHorizontal: 24 },
  kind: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  small: { fontFamily: font.medium, fontSize: 14, color: colors.white, textAlign: 'center' },
  middle: { flex: 1, width: '100%', alignItems: 'center', justifyContent: 'center', gap: 12 },
  halo: { padding: 12, marginBottom: 8, borderRadius: 1000, backgroundColor: glass },
  picture: { width: 124, height: 124, borderRadius: 62, backgroundColor: glass },
  smallPicture: { width: 72, height: 72 },
  name: { fontFamily: font.semiBold, fontSize: 26, color: colors.white, textAlign: 'center' },
  status: {
    fontFamily: font.regular,
    fontSize: 17,
    fontVariant: ['tabular-nums'],
    color: colors.white,
  },
  others: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    marginTop: 12,
  },
  other: { width: 72, alignItems: 'center', gap: 4 },
  face: { width: 48, height: 48, borderRadius: 24, backgroundColor: glass },
  otherName: { fontFamily: font.regular, fontSize: 13, color: colors.white },
  end: { alignItems: 'center', gap: 8 },
  hangUp: { ...disc(72), backgroundColor: colors.primary },
});

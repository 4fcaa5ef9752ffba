import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Keyboard, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { getMinutesFromSeconds } from '../../components/playTime';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import { CallView, type CallMedia, type TurnedOff } from '../../platform/callView';
import { onNetworkState } from '../../platform/network';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import type { ChatUser, Partner } from '../../types/chat';
import { FanChatAvatar } from '../parts/FanChatAvatar';
import { CallButtons } from './CallButtons';
import type { CallState } from './calls';
import { Pictures } from './Pictures';
import { signalling } from './signalling';

type CallProps = {
  state: Exclude<CallState, { stage: 'idle' | 'rings' }>;
  onEnd: () => void;
  setIsOff: (isOff: TurnedOff) => void;
};

/** A call that runs, or one's own, which nobody has answered yet. */
export const FanChatOutgoingCall = (props: CallProps) => {
  const kind = props.state.call.hasPicture ? 'Video call' : 'Audio call';
  return <CallScreen {...props} kind={kind} />;
};

/** A meeting: whoever joins is in it. */
export const FanChatOutgoingDirectCall = (props: CallProps) => (
  <CallScreen {...props} kind="Meeting" />
);

/** Over the whole app: with whom one talks, for how long, and the way out. */
function CallScreen({ state, onEnd, setIsOff, kind }: CallProps & { kind: string }) {
  const { top, bottom } = useSafeAreaInsets();
  const { partner, sessionId, hasPicture } = state.call;
  const isInCompany = partner.type === 'group';
  useEffect(() => Keyboard.dismiss(), []);

  const { since, others } = state.stage === 'runs' ? state : { others: [] };
  const facts = (media?: CallMedia) => (
    <>
      <Text role="heading" numberOfLines={2} style={styles.name}>
        {partner.item.name}
      </Text>
      {state.stage === 'calls' ? (
        <Text style={styles.status}>Calling...</Text>
      ) : (
        // Phones know nothing of connections.
        <Status since={since} isConnected={!media || !others.length || media.others.length > 0} />
      )}
      {since && others.length === 0 && <Text style={styles.small}>Nobody else is here.</Text>}
    </>
  );
  const draw = (media?: CallMedia) => (
    <>
      {media && (others.length > 0 || media.own.hasPicture) ? (
        <>
          {facts(media)}
          <Pictures media={media} others={others} hasNames={isInCompany} />
        </>
      ) : (
        <Box style={styles.middle}>
          <Face {...partner} />
          {facts(media)}
          {isInCompany && <Others others={others} />}
        </Box>
      )}
      {media && media.missing.length > 0 && (
        <Text role="status" style={styles.small}>
          {media.needsHttps
            ? 'For your microphone and camera, open Varno over https.'
            : `Varno can’t use your ${media.missing.join(' and ')}.`}
        </Text>
      )}
      <CallButtons media={media} hasPicture={hasPicture} onEnd={onEnd} />
    </>
  );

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
      {state.stage === 'calls' ? (
        draw()
      ) : (
        <CallView
          {...{ sessionId, hasPicture, others, setIsOff, signalling }}
          hasBegun={since !== undefined}
          isOff={state.isOff}
        >
          {draw}
        </CallView>
      )}
    </LinearGradient>
  );
}

/** For how long one has been in, or what is in the way. */
function Status({ since, isConnected }: { since?: number; isConnected: boolean }) {
  const [now, setNow] = useState(Date.now);
  const [isOnline, setIsOnline] = useState(true);
  useEffect(() => onNetworkState(setIsOnline), []);
  useEffect(() => {
    const clock = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(clock);
  }, []);

  if (since && !isOnline) return <Text style={styles.status}>Reconnecting...</Text>;
  if (!since || !isConnected) return <Text style={styles.status}>Connecting...</Text>;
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
            <FanChatAvatar
              name={name}
              image={{ uri: avatar }}
              borderWidth={0}
              textColor={colors.white}
            />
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

/** Of the person or the group with whom one talks. */
const Face = ({ type, item }: Partner) => (
  <Box aria-hidden style={styles.halo}>
    <Box style={[styles.picture, type === 'group' && styles.smallPicture]}>
      <FanChatAvatar
        name={item.name}
        image={{ uri: 'guid' in item ? item.icon : item.avatar }}
        borderWidth={0}
        textFontSize={40}
        textColor={colors.white}
      />
    </Box>
  </Box>
);

const glass = 'rgba(255, 255, 255, 0.14)';
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', gap: 12, paddingHorizontal: 24 },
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
});

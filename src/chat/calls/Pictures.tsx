import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Box } from '../../platform/box';
import type { CallMedia, CallPicture } from '../../platform/callView';
import { colors } from '../../theme/colors';
import { font } from '../../theme/fonts';
import type { ChatUser } from '../../types/chat';
import { FanChatAvatar } from '../parts/FanChatAvatar';

type PicturesProps = { media: CallMedia; others: ChatUser[]; hasNames: boolean };

/** So much of the screen's height is taken by what stands above and below. */
const REST = 260;

/** Everybody gets as much room. With one or two others, one's own picture is a small one over theirs. */
export function Pictures({ media, others, hasNames }: PicturesProps) {
  const { own } = media;
  const { width, height } = useWindowDimensions();
  const tiles = others.flatMap((user) => {
    const phones = media.others.filter(({ uid }) => uid === user.uid);
    return (phones.length > 0 ? phones : [undefined]).map((picture) => ({ user, picture }));
  });
  const isOwnSmall = tiles.length === 1 || tiles.length === 2;
  const count = tiles.length + Number(own.hasPicture && !isOwnSmall);
  // Nearly square ones have room for a face above the name.
  const columns = Math.round(Math.sqrt((count * width) / Math.max(REST, height - REST))) || 1;
  const size = {
    minWidth: `${90 / columns}%`,
    height: `${100 / Math.ceil(count / columns)}%`,
  } as const;
  return (
    <Box style={styles.pictures}>
      {tiles.map(({ user, picture }) => (
        <Box key={picture?.phone ?? user.uid} style={[styles.place, size]}>
          <Person user={user} picture={picture} hasName={hasNames} />
        </Box>
      ))}
      {own.hasPicture && (
        <Box style={isOwnSmall ? styles.ownSmall : [styles.place, size]}>
          <Box role="img" aria-label="Your picture" style={styles.tile}>
            {own.view}
          </Box>
        </Box>
      )}
    </Box>
  );
}

type PersonProps = { user: ChatUser; picture?: CallPicture; hasName: boolean };

function Person({ user: { name, avatar }, picture, hasName }: PersonProps) {
  return (
    <Box style={styles.tile}>
      <Box style={styles.middle}>
        <Box aria-hidden style={styles.face}>
          <FanChatAvatar
            name={name}
            image={{ uri: avatar }}
            borderWidth={0}
            textFontSize={24}
            textColor={colors.white}
          />
        </Box>
        {!picture && <NoConnection />}
      </Box>
      <Box style={[StyleSheet.absoluteFill, !picture?.hasPicture && styles.unseen]}>
        {picture?.view}
      </Box>
      {(hasName || picture?.isMuted) && (
        <Box style={styles.label}>
          {picture?.isMuted && (
            <Box role="img" aria-label="Muted">
              <SvgImage icon="chatMicrophoneOff" width={14} height={14} color={colors.white} />
            </Box>
          )}
          {hasName && (
            <Text numberOfLines={1} style={styles.name}>
              {name}
            </Text>
          )}
        </Box>
      )}
    </Box>
  );
}

/** In milliseconds. Most connections take a second. */
const PATIENCE = 15_000;

/** Somebody is in the call, but can't be connected. It is tried on and on. */
function NoConnection() {
  const [isLate, setIsLate] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  return (
    isLate && (
      <Text role="status" style={styles.noConnection}>
        No connection
      </Text>
    )
  );
}

const styles = StyleSheet.create({
  pictures: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    flexWrap: 'wrap',
    marginHorizontal: -14,
  },
  place: { flexGrow: 1, flexBasis: 0, padding: 3 },
  tile: {
    flex: 1,
    gap: 4,
    padding: 6,
    overflow: 'hidden',
    borderRadius: 20,
    backgroundColor: 'rgba(255, 255, 255, 0.14)',
  },
  middle: { flex: 1, gap: 4, minHeight: 0, alignItems: 'center', justifyContent: 'center' },
  face: { flexShrink: 1, height: '100%', maxHeight: 124, aspectRatio: 1 },
  noConnection: {
    flexShrink: 0,
    fontFamily: font.medium,
    fontSize: 13,
    color: colors.white,
    textAlign: 'center',
  },
  unseen: { opacity: 0 },
  label: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 14,
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  name: { flexShrink: 1, fontFamily: font.medium, fontSize: 13, color: colors.white },
  ownSmall: {
    position: 'absolute',
    top: 12,
    right: 12,
    width: 88,
    height: 116,
    borderRadius: 20,
    backgroundColor: colors.black4,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.4)',
  },
});

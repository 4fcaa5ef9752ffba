/*
 * Draws one fan zone as a card with its cover, tags, name, follower count and channel, and serves
 * both for browsing and for picking. `isPicked` decides which of the two it is, and `onPress` what
 * a press does. Without `onPress`, a press opens the zone for whoever is signed in and asks a
 * guest to log in.
 */
import { StyleSheet, View } from 'react-native';

import { TickBox } from '../../components/CheckBoxes';
import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Image } from '../../platform/image';
import { Pressable } from '../../platform/pressable';
import { openPage } from '../../services/navigation';
import { useIsSignedIn } from '../../store/hooks';
import { colors } from '../../theme/colors';
import { FANZONE_IMAGE_CELL_HEIGHT } from '../../theme/constants';
import { widthRatio } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import type { FanZone } from '../../types/records';
import { ZoneTags } from './ZoneTags';

/**
 * The two options are independent: a card with `isPicked` but no `onPress` looks like a checkbox
 * and still opens the zone.
 */
type FanZoneCellProps = {
  zone: FanZone;
  /** Among zones to pick: whether this one is. */
  isPicked?: boolean;
  /** Takes the place of opening the zone, which guests may not. */
  onPress?: () => void;
};

/** A fan zone in a grid of two columns. */
export function FanZoneCell({ zone, isPicked, onPress }: FanZoneCellProps) {
  const isSignedIn = useIsSignedIn();
  // A zone that comes without `followers` counts 0. The default stands in for undefined, not for
  // null.
  const { name, privacy, cover_picture, is_official, followers = [], channel_name } = zone;
  const count = followers.length;
  const openZone = () =>
    isSignedIn ? openPage('FanzoneDetails', { fanzone: zone }) : askToLogIn();

  // False and undefined differ here: false gives an empty tick box, undefined a plain button
  // without one. The label sums the card up, as in "Rinkside, Public, 1 follower", but leaves out
  // the channel. An empty cover address falls back to the stock picture. The channel ends in null
  // because an empty string left by "&&" would stand outside a `Text`, which React Native doesn't
  // allow.
  return (
    <Pressable
      role={isPicked === undefined ? 'button' : 'checkbox'}
      aria-checked={isPicked}
      aria-label={`${name}, ${privacy}, ${count} ${count === 1 ? 'follower' : 'followers'}`}
      onPress={onPress ?? openZone}
      style={styles.card}
    >
      <View>
        <Image
          source={cover_picture ? { uri: cover_picture } : Images.fanZone.zoneCover}
          style={styles.cover}
        />
        {isPicked !== undefined && <TickBox isTicked={isPicked} style={styles.box} />}
      </View>
      <ZoneTags zone={zone} inset={5} />
      <View style={styles.line}>
        <Text numberOfLines={1} style={styles.name}>
          {name}
        </Text>
        {is_official === true && (
          <View role="img" aria-label="Official">
            <SvgImage icon="fanzoneVerified" width={10 * widthRatio} height={10 * widthRatio} />
          </View>
        )}
        <View style={styles.followers}>
          <SvgImage icon="fanzone" width={15} height={15} color={colors.darkGrey} stroke />
          <Text style={styles.count}>{count}</Text>
        </View>
      </View>
      {channel_name ? (
        <View style={styles.channel}>
          <Text numberOfLines={1} style={styles.channelText}>
            {channel_name}
          </Text>
        </View>
      ) : null}
    </Pressable>
  );
}

/**
 * The tick box is placed against the view around the cover, not against the whole card. In the
 * line below, a long name shrinks and is cut off, while the automatic margin keeps the followers
 * at the right edge.
 */
const styles = StyleSheet.create({
  card: { marginHorizontal: 5, marginBottom: 10 },
  cover: { width: '100%', height: FANZONE_IMAGE_CELL_HEIGHT, borderRadius: 6 },
  box: {
    position: 'absolute',
    right: 5,
    bottom: 5,
    borderColor: colors.white,
    backgroundColor: 'rgba(0, 0, 0, 0.2)',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: 3, marginTop: 5 },
  name: {
    flexShrink: 1,
    color: colors.black,
    fontFamily: font.semiBold,
    fontSize: fontSize.small,
  },
  followers: { flexDirection: 'row', alignItems: 'center', gap: 3, marginLeft: 'auto' },
  count: { color: colors.darkGrey, fontFamily: font.regular, fontSize: fontSize.smallest },
  channel: {
    height: 28,
    justifyContent: 'center',
    marginTop: 5,
    paddingHorizontal: 10,
    borderRadius: 5,
    backgroundColor: colors.primary,
  },
  channelText: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.small },
});

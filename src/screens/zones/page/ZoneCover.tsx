import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { showPictures } from '../../../components/PictureViewer';
import { SvgImage } from '../../../components/SvgImage';
import { Text } from '../../../components/Text';
import { Picture } from '../../../platform/picture';
import { Pressable } from '../../../platform/pressable';
import { openPage } from '../../../services/navigation';
import { colors } from '../../../theme/colors';
import { Dimension } from '../../../theme/designFrame';
import { font, fontSize } from '../../../theme/fonts';
import { Images } from '../../../theme/images';
import type { FanZone } from '../../../types/records';
import { ZoneTags } from '../ZoneTags';

const noCover = Images.fanZone.zoneCover;

type ZoneCoverProps = {
  zone: FanZone;
  isOwner: boolean;
  /** Who may not enter may not see who is in, either. */
  isOpen?: boolean;
  /** Says in words how many follow the zone, and who may, in place of tags and signs. */
  isInWords?: boolean;
  /** What others can do with the zone. Its owner can change the picture. */
  children?: ReactNode;
};

/** The top of a fan zone's page: cover, name, team and followers. */
export function ZoneCover({
  zone,
  isOwner,
  isOpen = true,
  isInWords = false,
  children,
}: ZoneCoverProps) {
  const { _id, name, cover_picture, is_official, channel_name, privacy, followers = [] } = zone;
  const { length: count } = followers;
  const openFollowers = () => openPage('FanzoneFollowersList', { zoneId: _id, isOwned: isOwner });

  return (
    <View style={styles.block}>
      <Pressable
        role="button"
        aria-label="Cover photo"
        onPress={() => showPictures([cover_picture || noCover])}
        style={StyleSheet.absoluteFill}
      >
        <Picture source={cover_picture || noCover} placeholder={noCover} style={styles.cover} />
        <LinearGradient
          colors={['transparent', 'transparent', 'rgba(0, 0, 0, 0.1)', 'black', 'black']}
          style={StyleSheet.absoluteFill}
        />
      </Pressable>

      {!isInWords && <ZoneTags zone={zone} inset={10} />}

      <View style={styles.foot}>
        <View style={styles.line}>
          <Text role="heading" numberOfLines={2} adjustsFontSizeToFit style={styles.name}>
            {name}
          </Text>
          {is_official === true && (
            <View role="img" aria-label="Official">
              <SvgImage icon="fanzoneVerified" width={14} height={14} />
            </View>
          )}
        </View>
        <View style={styles.line}>
          {isInWords ? (
            <Pressable role="button" onPress={openFollowers}>
              <Text style={styles.count}>
                {`${count} ${count === 1 ? 'Follower' : 'Followers'} | ${privacy}`}
              </Text>
            </Pressable>
          ) : (
            <>
              {channel_name ? (
                <Text numberOfLines={1} style={styles.team}>
                  {channel_name}
                </Text>
              ) : null}
              <Pressable
                role="button"
                aria-label={`Followers, ${count}`}
                disabled={!isOpen}
                onPress={openFollowers}
                style={styles.followers}
              >
                <SvgImage icon="fanzone" width={15} height={15} color={colors.white} stroke />
                <Text style={styles.count}>{count}</Text>
              </Pressable>
            </>
          )}
          <View style={styles.end}>
            {isOwner ? (
              <Pressable
                role="button"
                aria-label="Change the cover photo"
                onPress={() => openPage('EditProfileCoverImage', { zonedata: zone })}
              >
                <SvgImage icon="camera" width={20} height={20} color={colors.white} />
              </Pressable>
            ) : (
              children
            )}
          </View>
        </View>
      </View>
    </View>
  );
}

const coverHeight = (Dimension.width * 70) / 227;

const styles = StyleSheet.create({
  block: { height: coverHeight + 40, backgroundColor: colors.black },
  cover: { height: coverHeight },
  foot: { position: 'absolute', left: 15, right: 15, bottom: 8, pointerEvents: 'box-none' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, pointerEvents: 'box-none' },
  // As high with the camera as with a button.
  end: { height: 36, justifyContent: 'center', marginLeft: 'auto' },
  name: {
    flexShrink: 1,
    minWidth: 0,
    color: colors.white,
    fontFamily: font.bold,
    fontSize: fontSize.medium,
    // A second line rises out of the shade.
    textShadowColor: 'rgba(0, 0, 0, 0.8)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 3,
    pointerEvents: 'none',
  },
  team: {
    flexShrink: 1,
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 5,
    overflow: 'hidden',
    color: colors.white,
    backgroundColor: colors.primary,
    fontFamily: font.medium,
    fontSize: fontSize.small,
    pointerEvents: 'none',
  },
  followers: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  count: { color: colors.white, fontFamily: font.semiBold, fontSize: fontSize.small },
});

import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { showPictures } from '../../components/PictureViewer';
import { Text } from '../../components/Text';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Images } from '../../theme/images';
import type { KnownProfile } from '../../store/profiles';

const noCover = Images.main.lockerroom_default_cover;
/** It leaves little room for a long name. */
const isSmallPhone = Dimension.width < 360;

type ProfileBlockProps = {
  profile?: KnownProfile;
  /** Only then do dashes and a common cover stand for what somebody hasn't told. */
  isWhole: boolean;
};

/** Cover, face, name and jersey. */
export function ProfileBlock({ profile = { _id: '' }, isWhole }: ProfileBlockProps) {
  const { name, picture, cover_photo, country, jersey_name, jersey_number } = profile;
  const or = (text: string | undefined, dashes: string) => text || (isWhole ? dashes : '');
  const cover = cover_photo || (isWhole ? noCover : undefined);

  return (
    <View style={styles.block}>
      <Pressable
        role="button"
        aria-label="Cover photo"
        disabled={!cover}
        onPress={() => cover && showPictures([cover])}
        style={styles.cover}
      >
        <Picture source={cover} style={StyleSheet.absoluteFill} />
      </Pressable>
      <LinearGradient
        colors={['transparent', 'rgba(0, 0, 0, 0.8)', 'rgba(0, 0, 0, 1)']}
        style={styles.shade}
      />
      <View style={styles.person}>
        <Avatar
          hasShadow
          size="large"
          title={name}
          source={picture || undefined}
          onPress={picture ? () => showPictures([picture]) : undefined}
          containerStyle={styles.ring}
        />
        <View style={[styles.texts, !country && styles.noCountry]}>
          <Text role="heading" numberOfLines={3} adjustsFontSizeToFit style={styles.name}>
            {or(name, '- - - -')}
          </Text>
          {country ? (
            <View style={styles.line}>
              <Text numberOfLines={2} adjustsFontSizeToFit style={styles.country}>
                {country}
              </Text>
            </View>
          ) : null}
        </View>
        <View role="img" aria-label={`Jersey ${jersey_name ?? ''} ${jersey_number ?? ''}`.trim()}>
          <Picture source={Images.editProfile.profileJersey} style={styles.jersey} />
          <View style={styles.print}>
            <Text numberOfLines={1} adjustsFontSizeToFit style={styles.jerseyName}>
              {or(jersey_name, '- - - ')}
            </Text>
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={jersey_number ? styles.jerseyNumber : styles.jerseyName}
            >
              {or(jersey_number, '- - -')}
            </Text>
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  block: { height: 160, backgroundColor: colors.black },
  cover: { height: 120 },
  shade: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 140, pointerEvents: 'none' },
  person: {
    position: 'absolute',
    left: 15,
    right: 10,
    bottom: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    pointerEvents: 'box-none',
  },
  ring: { borderWidth: 2, borderColor: colors.primary },
  texts: { flex: 1, pointerEvents: 'none' },
  // The name keeps its place when the country comes.
  noCountry: { paddingBottom: 17 },
  name: {
    color: colors.white,
    fontFamily: font.bold,
    fontSize: isSmallPhone ? fontSize.normal : fontSize.medium,
  },
  country: {
    color: '#FFB5B5',
    fontFamily: font.semiBold,
    fontSize: isSmallPhone ? fontSize.mediumSmall : fontSize.average,
  },
  // A second one hangs below.
  line: { height: 17 },
  jersey: { width: 110, height: 90 },
  print: { position: 'absolute', top: 14, left: 20, width: 70, height: 64, alignItems: 'center' },
  jerseyName: {
    color: colors.white,
    fontFamily: font.graduate,
    fontSize: fontSize.small,
  },
  jerseyNumber: {
    color: colors.white,
    fontFamily: font.graduate,
    fontSize: 32,
  },
});

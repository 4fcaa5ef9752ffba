import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ImageRequireSource } from 'react-native';

import { Picture } from '../platform/picture';
import { Pressable } from '../platform/pressable';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import { Strings } from '../theme/strings';
import { SvgImage, type IconName } from './SvgImage';
import { Text } from './Text';

type HeaderBarProps = {
  /** One of the app's bars: their right end leaves room for "Add". */
  picture: ImageRequireSource;
  icon: IconName;
  title: string;
  /** Without it nothing can be added here. */
  onAdd?: () => void;
};

/** The pictures' left edge. */
const NIGHT = '#0B1838';

/** The heading of a group on a person's pages: an album, the favourite teams. */
export const HeaderBar = ({ picture, icon, title, onAdd }: HeaderBarProps) => (
  <View style={styles.bar}>
    <Picture source={picture} contentPosition="right" style={styles.picture} />
    <SvgImage icon={icon} width={24} height={24} color={colors.primary} />
    {/* In a narrow bar the title reaches into the picture, which gives way to it. */}
    <LinearGradient
      colors={[NIGHT, NIGHT, `${NIGHT}00`]}
      locations={[0, 0.85, 1]}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={styles.words}
    >
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </LinearGradient>
    {onAdd && (
      <Pressable
        role="button"
        aria-label={`${Strings.add}: ${title}`}
        onPress={onAdd}
        style={styles.add}
      >
        <SvgImage icon="favTeamAddIcon" width={18} height={18} color={colors.white} />
        <Text style={styles.addText}>{Strings.add}</Text>
      </Pressable>
    )}
  </View>
);

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    height: 40,
    paddingLeft: 12,
    borderRadius: 10,
    overflow: 'hidden',
    // The picture may not come.
    backgroundColor: NIGHT,
  },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  words: { flexShrink: 1, height: 40, justifyContent: 'center', paddingRight: 20 },
  title: { color: colors.white, fontFamily: font.semiBold, fontSize: fontSize.average },
  add: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 40,
    marginLeft: 'auto',
    paddingHorizontal: 12,
  },
  addText: { color: colors.white, fontFamily: font.semiBold, fontSize: fontSize.small },
});

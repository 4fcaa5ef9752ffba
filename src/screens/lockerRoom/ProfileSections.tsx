import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';

import { SvgImage, type IconName } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { Pressable } from '../../platform/pressable';
import { pushPage } from '../../services/navigation';
import type { KnownProfile } from '../../store/profiles';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';

const sections = [
  { page: 'Favorites', title: Strings.favorites, icon: 'buttonBlue', width: 108 },
  { page: 'Teammates', title: Strings.teammates, icon: 'buttonBlack', width: 111 },
  { page: 'Trophyroom', title: Strings.trophyRoom, icon: 'buttonOrange', width: 119 },
  { page: 'ZonesLockerRoom', title: Strings.myfan_zones, icon: 'buttonBlue', width: 108 },
] as const satisfies { page: string; title: string; icon: IconName; width: number }[];

/** The ways to whatever else somebody shows of themselves. */
export function ProfileSections({ profile }: { profile?: KnownProfile }) {
  const navigation = useNavigation();
  const open = (page: (typeof sections)[number]['page']) => {
    // A second tap, on a page that is slow to come, would open it twice.
    if (!profile || !navigation.isFocused()) return;
    pushPage(page, { data: profile });
  };

  return (
    <View style={styles.strip}>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.sections}
      >
        {sections.map(({ page, title, icon, width }) => (
          <Pressable key={page} role="button" aria-label={title} onPress={() => open(page)}>
            <SvgImage icon={icon} width={width} height={40} />
            <View style={styles.label}>
              <Text numberOfLines={1} style={styles.title}>
                {title}
              </Text>
            </View>
          </Pressable>
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { borderBottomWidth: 4, borderColor: colors.lightBlue },
  sections: { gap: 10, paddingHorizontal: 15, paddingBottom: 14 },
  label: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  title: { color: colors.white, fontFamily: font.semiBold, fontSize: fontSize.small },
});

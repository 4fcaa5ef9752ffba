import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

import { useHeightAboveKeyboard } from '../../platform/keyboard';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { SvgImage, type IconName } from '../SvgImage';
import { Text } from '../Text';

type ListEmptyProps = {
  icon?: IconName;
  iconSize?: { height: number; width: number };
  iconColor?: string;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  subTitle?: string;
  /** For a sub-title that invites to do something: opens the page for it. */
  onPress?: () => void;
};

/** The height of the words and of all that a page shows above its list, in points. */
const TAKEN = 300;
/** Smaller ones are unclear. */
const LOWEST = 50;

/** What a list shows when it holds nothing, or is locked. */
export function ListEmptyComponent({
  icon,
  iconSize = { height: 150, width: 150 },
  iconColor,
  title = '',
  titleStyle,
  subTitle = '',
  onPress,
}: ListEmptyProps) {
  // Above the keyboard of a small phone the words come first.
  const room = useHeightAboveKeyboard() - TAKEN;
  return (
    <View style={styles.view}>
      {icon && room >= LOWEST && (
        <SvgImage
          icon={icon}
          color={iconColor}
          width={iconSize.width}
          height={Math.min(iconSize.height, room)}
        />
      )}
      <Text textBreakStrategy="balanced" style={[styles.title, titleStyle]}>
        {title}
      </Text>
      {subTitle ? (
        <Text
          role={onPress && 'link'}
          onPress={onPress}
          textBreakStrategy="balanced"
          style={[styles.subTitle, onPress && styles.way]}
        >
          {subTitle}
        </Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: 30 },
  title: {
    marginVertical: 10,
    textAlign: 'center',
    color: colors.nameColor,
    fontFamily: font.semiBold,
    fontSize: fontSize.medium,
  },
  subTitle: {
    marginHorizontal: 20,
    textAlign: 'center',
    color: colors.pickerLabel,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    lineHeight: 20,
  },
  way: { paddingVertical: 12, color: colors.blueDark, fontFamily: font.medium },
});

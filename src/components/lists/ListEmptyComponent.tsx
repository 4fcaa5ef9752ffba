import { StyleSheet, View, type StyleProp, type TextStyle } from 'react-native';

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
};

/** What a list shows when it holds nothing, or is locked. */
export const ListEmptyComponent = ({
  icon,
  iconSize = { height: 150, width: 150 },
  iconColor,
  title = '',
  titleStyle,
  subTitle = '',
}: ListEmptyProps) => (
  <View style={styles.view}>
    {icon && (
      <View style={[styles.picture, iconSize]}>
        <SvgImage icon={icon} color={iconColor} width="100%" height="100%" />
      </View>
    )}
    <Text style={[styles.title, titleStyle]}>{title}</Text>
    {subTitle ? <Text style={styles.subTitle}>{subTitle}</Text> : null}
  </View>
);

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', marginHorizontal: 30 },
  // Where there is little room, the words take it.
  picture: { flexShrink: 1 },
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
});

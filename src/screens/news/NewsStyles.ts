import { StyleSheet } from 'react-native';

import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';

/** How high a piece of news is as a row. */
export const NEWS_ROW = 104;

/** What a row of news looks like. `game` stands above a whole article, too. */
export const NewsStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: NEWS_ROW },
  underLine: { borderBottomWidth: 1, borderColor: colors.lightBlue },
  picture: { width: '25%', paddingLeft: 15 },
  thumbnail: { width: '100%', height: 88, borderRadius: 5 },
  text: { width: '75%', paddingHorizontal: 15, gap: 3 },
  topLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  game: {
    paddingHorizontal: 8,
    paddingVertical: 2,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: colors.primary,
    color: colors.white,
    fontFamily: font.medium,
    fontSize: fontSize.smallest,
    textTransform: 'uppercase',
  },
  title: {
    color: colors.black3,
    fontFamily: font.semiBold,
    fontSize: fontSize.normal,
    lineHeight: 17,
  },
  content: { color: colors.drawerText, fontFamily: font.regular, fontSize: fontSize.small },
  date: {
    color: colors.messagePlaceholderText,
    fontFamily: font.regular,
    fontSize: fontSize.mediumSmall,
  },
});

/*
 * Builds shared styles once, when the module loads, from the colour and font tables. Plain
 * fragments feed the sheets, so changing one reaches each style built on it. Only `disc` works per
 * call: `disc(40)` returns a new object with radius 20.
 */
import { Platform, StyleSheet } from 'react-native';

import { colors } from './colors';
import { font, fontSize } from './fonts';

/**
 * Picked once per run; the header's downward and the bottom bar's upward shadow share it.
 */
const shadowColor = Platform.OS === 'ios' ? colors.shadowHeader : colors.mediumGray;

/**
 * Without `as const`, `alignItems` would widen to `string` and `StyleSheet.create` would reject
 * it.
 */
const doneBar = {
  height: 40,
  alignItems: 'flex-end',
  justifyContent: 'center',
  backgroundColor: colors.lightestGray,
  borderTopWidth: 0.5,
  borderTopColor: colors.mediumGray,
} as const;

/**
 * Both checkbox states spread this, so toggling keeps the size: the border is drawn inside the 20
 * points.
 */
const box = { width: 20, height: 20, borderRadius: 3 };

/** A circle as wide as told, for an icon in its middle. */
export const disc = (size: number) =>
  ({
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
  }) as const;

/** Fragments that several screens start from. */
export const CommonStyles = StyleSheet.create({
  headerStyle: {
    backgroundColor: colors.white,
    boxShadow: `0 3px 3.84px ${shadowColor}`,
  },
  bottomStyle: {
    backgroundColor: colors.white,
    boxShadow: `0 -5px 3.84px ${shadowColor}`,
  },
  headingText: {
    color: colors.black,
    fontFamily: font.semiBold,
    fontSize: fontSize.large,
    marginLeft: 10,
    width: '70%',
  },
  headingTextMedium: {
    color: colors.black,
    fontFamily: font.semiBold,
    fontSize: fontSize.medium,
    marginLeft: 10,
  },
  headingText16: { color: colors.black, fontFamily: font.semiBold, fontSize: fontSize.medium },
  doneButton: doneBar,
  inputAccessory: doneBar,
  checkBox: {
    ...box,
    backgroundColor: colors.secondary,
    alignItems: 'center',
    justifyContent: 'center',
  },
  uncheckBox: { ...box, borderWidth: 1, borderColor: colors.mediumGray },
});

/**
 * The outer object is plain because `StyleSheet.create` takes one level of named styles; each
 * group is its own sheet.
 */
export const ApplicationStyles = {
  screen: StyleSheet.create({ mainContainer: { flex: 1 } }),
  feeds: StyleSheet.create({
    userName: { fontFamily: font.semiBold, fontSize: fontSize.small, color: colors.nameColor },
    locationText: { fontFamily: font.medium, fontSize: fontSize.verySmall, color: colors.idleTab },
  }),
  images: StyleSheet.create({ avatarBorder: { borderWidth: 2, borderColor: colors.white } }),
};

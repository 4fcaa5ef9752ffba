/** Font families by role, under the names that `loadFonts` registers. */
export const font = {
  regular: 'Inter-Regular',
  bold: 'Inter-Bold',
  semiBold: 'Inter-SemiBold',
  medium: 'Inter-Medium',
  segoeuiR: 'segoeui',
  graduate: 'GRADUATE',
  italic: 'Inter-Italic',
  mediumItalic: 'Inter-MediumItalic',
  boldItalic: 'Inter-ExtraBoldItalic',
  semiBoldItalic: 'Inter-SemiBoldItalic',
};

export const fontSize = {
  verySmall: 9,
  smallest: 10,
  mediumSmall: 11,
  small: 12,
  normal: 13,
  average: 14,
  size15: 15,
  medium: 16,
  size17: 17,
  large: 18,
  veryLarge: 20,
  ultraLarge: 22,
  ultraLarge24: 24,
  largest: 26,
};

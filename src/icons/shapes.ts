/** The pale cloud under the line drawings of empty lists. */
export const backdrop =
  '<path fill="#EEF4FF" opacity=".5" d="M11.5 22.1C18.2 5 37.2 10.8 53.3 7S90.4-1.6 100.8 16.4s3.8 39.9-10.4 47.5-32.3 2.8-49.4 7.6S7.8 71.5 3 55.4s2.8-21.8 8.5-33.2z"/>';

/** A star of ten units; `M` and the place of its upper tip come first. */
export const star =
  'l1.5 3 3.3.5-2.4 2.3.6 3.3-3-1.6-3 1.6.6-3.3-2.4-2.3 3.3-.5z';

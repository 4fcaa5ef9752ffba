/** White words must show on a film that may be white, too. */
export const SHADE = ['transparent', 'rgba(0, 0, 0, 0.5)', 'rgba(0, 0, 0, 0.9)'] as const;

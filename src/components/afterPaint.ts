/**
 * For work that would delay a screen that was just drawn. The second frame begins when the first is visible.
 */
export const afterPaint = (step: () => void) =>
  requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(step)));

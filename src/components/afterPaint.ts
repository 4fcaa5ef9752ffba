/** For what would hold up the screen that has just been drawn. The second frame begins when the first is seen. */
export const afterPaint = (step: () => void) =>
  requestAnimationFrame(() => requestAnimationFrame(() => setTimeout(step)));

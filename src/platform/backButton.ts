/** A phone reports its back button to whatever lies in front, through `onRequestClose`. */
export const onBackButton = (_goBack: () => void) => () => {};

/** Its pages hear of the button themselves. The function returned is for whoever opens or closes one. */
export const leadThroughPages =
  (_pages: { countBehind: () => number; goBack: () => void }) => () => {};

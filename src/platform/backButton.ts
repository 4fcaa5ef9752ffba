/** A phone reports its back button to whatever lies in front, through `onRequestClose`. */
export const onBackButton = (_goBack: () => void) => () => {};

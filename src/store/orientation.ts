type Orientation = 'PORTRAIT' | 'LANDSCAPE';
type OrientationAction = { type: 'SET_ORIENTATION'; value: Orientation };

export const setOrientationValue = (value: Orientation) =>
  ({ type: 'SET_ORIENTATION', value }) satisfies OrientationAction;

/** False until a video first turns the screen; that counts as portrait. */
const atStart: { orientationState: Orientation | false } = { orientationState: false };

export const orientationReducer = (orientation = atStart, action: OrientationAction) =>
  action.type === 'SET_ORIENTATION' ? { orientationState: action.value } : orientation;

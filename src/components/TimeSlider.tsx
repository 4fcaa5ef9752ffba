import Slider, { type SliderProps } from '@react-native-community/slider';
import type { ViewStyle } from 'react-native';

import { getTimeFromSeconds } from './playTime';

type TimeSliderProps = SliderProps & {
  /** Both in seconds. */
  elapsed: number;
  duration: number;
};

/** The position of a sound or video, with a thumb to move it. */
export const TimeSlider = ({ elapsed, duration, ...props }: TimeSliderProps) => (
  <Slider
    aria-label="Position"
    aria-valuemin={0}
    aria-valuemax={Math.round(duration)}
    aria-valuenow={Math.round(elapsed)}
    aria-valuetext={getTimeFromSeconds(elapsed)}
    minimumValue={0}
    // Without a length the slider would complain.
    maximumValue={duration || 1}
    value={elapsed}
    style={slider}
    {...props}
  />
);

const slider = {
  flex: 1,
  height: 40,
  // In a browser a thumb that drifts would move the page, too.
  touchAction: 'none',
  // A layer of its own, or each tick paints what lies around it anew.
  contain: 'layout',
  willChange: 'transform',
} as ViewStyle;

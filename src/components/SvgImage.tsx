import { memo, useEffect, useState } from 'react';
import { View } from 'react-native';

import { iconsAreComplete, svgIcons, type IconName } from '../icons';
import { Drawing } from '../platform/drawing';

export type { IconName };

type SvgImageProps = {
  icon: IconName;
  width?: number;
  height?: number;
  /** Fills every shape that has no fill of its own. */
  color?: string;
  /** Outlines every shape that has no stroke of its own, in the same colour. */
  stroke?: boolean;
};

/** Draws an icon by its key. */
export const SvgImage = memo(function SvgImage(props: SvgImageProps) {
  const { icon, color = '#9b9b9b', stroke = false, ...size } = props;
  const markup = svgIcons[icon];
  if (!markup) return <AwaitedIcon {...props} />;
  return <Drawing markup={markup} fill={color} stroke={stroke ? color : 'none'} {...size} />;
});

/** Keeps the place of an icon that comes with the later pages. */
function AwaitedIcon(props: SvgImageProps) {
  const { icon, width = 25, height = 25 } = props;
  const [isDue, setIsDue] = useState(false);
  useEffect(() => void iconsAreComplete.then(() => setIsDue(true)), []);

  if (!isDue) return <View style={{ width, height }} />;
  if (svgIcons[icon]) return <SvgImage {...props} />;
  throw new Error(
    `${icon} svg is not added in IMAGES JSON in path > svgIcons/index. Please insert icon`,
  );
}

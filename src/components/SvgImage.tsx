import { svgIcons, type IconName } from '../icons';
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
export function SvgImage({ icon, color = '#9b9b9b', stroke = false, ...size }: SvgImageProps) {
  const markup = svgIcons[icon];
  if (!markup) {
    throw new Error(
      `${icon} svg is not added in IMAGES JSON in path > svgIcons/index. Please insert icon`,
    );
  }
  return <Drawing markup={markup} fill={color} stroke={stroke ? color : 'none'} {...size} />;
}

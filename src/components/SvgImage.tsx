import { SvgAst, parse, type JsxAST } from 'react-native-svg';

import { svgIcons, type IconName } from '../icons';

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

type DrawingProps = {
  markup: string;
  width?: number;
  height?: number;
  fill: string;
  stroke?: string;
};

/** Draws markup: the caller's size and colours take the place of the root's own. */
export function Drawing({ markup, width = 25, height = 25, fill, stroke = 'none' }: DrawingProps) {
  return <SvgAst ast={parsed(markup)} override={{ width, height, fill, stroke }} />;
}

// A feed draws the same ten icons hundreds of times.
const drawings = new Map<string, JsxAST | null>();
function parsed(markup: string) {
  let drawing = drawings.get(markup);
  if (drawing === undefined) drawings.set(markup, (drawing = parse(markup)));
  return drawing;
}

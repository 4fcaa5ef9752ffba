import { SvgAst, parse, type JsxAST } from 'react-native-svg';

export type DrawingProps = {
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

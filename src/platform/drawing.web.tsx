import type { DrawingProps } from './drawing';

/** Browsers read the markup themselves, many times as fast. */
export function Drawing({ markup, width = 25, height = 25, fill, stroke = 'none' }: DrawingProps) {
  const { viewBox, shapes } = parsed(markup);
  return (
    <svg
      {...{ viewBox, width, height, fill, stroke }}
      style={look}
      dangerouslySetInnerHTML={shapes}
    />
  );
}

const look = { position: 'relative', flexShrink: 0 } as const;

// React fills an element anew whenever it is given another object, even one that says the same.
const drawings = new Map<string, { viewBox?: string; shapes: { __html: string } }>();
function parsed(markup: string) {
  let drawing = drawings.get(markup);
  if (!drawing) {
    const [, viewBox, shapes = ''] =
      markup.match(/^<svg [^>]*viewBox="([^"]*)"[^>]*>(.*)<\/svg>$/s) ?? [];
    drawings.set(markup, (drawing = { viewBox, shapes: { __html: shapes } }));
  }
  return drawing;
}

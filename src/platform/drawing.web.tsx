import type { DrawingProps } from './drawing';

/** Browsers read the markup themselves, many times as fast. */
export function Drawing({ markup, width = 25, height = 25, fill, stroke = 'none' }: DrawingProps) {
  const [, viewBox, shapes] = markup.match(/^<svg [^>]*viewBox="([^"]*)"[^>]*>(.*)<\/svg>$/s) ?? [];
  return (
    <svg
      {...{ viewBox, width, height, fill, stroke }}
      style={{ position: 'relative', flexShrink: 0 }}
      dangerouslySetInnerHTML={{ __html: shapes }}
    />
  );
}

import { useLayoutEffect, useRef } from 'react';

import { Text } from '../../components/Text';
import type { ClippedTextProps } from './ClippedText';

/** A browser knows how high the text would be: it needs no second one to measure. */
export function ClippedText({ children, numberOfLines, style, onClipped }: ClippedTextProps) {
  const text = useRef<any>(null);

  useLayoutEffect(() => {
    const { current: element }: { current: HTMLElement } = text;
    const isHidden = () => element.clientHeight === 0 || element.clientWidth === 0;
    const measure = () => {
      if (element.scrollHeight > element.clientHeight) onClipped();
    };
    if (!isHidden()) return measure();

    // On a page that another one hides, nothing has a height; in a list's first drawing, no width.
    const observer = new ResizeObserver(() => {
      if (isHidden()) return;
      observer.disconnect();
      measure();
    });
    observer.observe(element);
    return () => observer.disconnect();
    // eslint-disable-next-line react-hooks/exhaustive-deps -- what was clipped once stays long
  }, []);

  return (
    <Text ref={text} numberOfLines={numberOfLines} style={style}>
      {children}
    </Text>
  );
}

import { useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, Text as PlainText, type TextProps } from 'react-native';

/** Browsers know no text that shrinks to fit its lines: see `FittingText`. */
export const Text = (props: TextProps) =>
  props.adjustsFontSizeToFit ? (
    <FittingText key={String(props.children)} {...props} />
  ) : (
    <PlainText {...props} />
  );

/** In parts of the size that the text has by itself. */
const STEP = 0.05;
const SMALLEST = 0.5;

/** Takes the first size at which nothing is cut off, whenever the room for it changes. */
function FittingText({ adjustsFontSizeToFit: _, style, ...props }: TextProps) {
  const text = useRef<any>(null);
  const [scale, setScale] = useState(1);
  const { fontSize = 14 } = StyleSheet.flatten(style) ?? {};

  useLayoutEffect(() => {
    const { current: element }: { current: HTMLElement | null } = text;
    if (!element) return;
    let width = 0;
    const fit = () => {
      if (element.clientWidth === width) return;
      width = element.clientWidth;
      for (let next = 1; ; next -= STEP) {
        element.style.fontSize = `${fontSize * next}px`;
        if (next > SMALLEST && isCut(element)) continue;
        return setScale(next);
      }
    };
    const observer = new ResizeObserver(fit);
    observer.observe(element);
    return () => observer.disconnect();
  }, [fontSize]);

  return <PlainText {...props} ref={text} style={[style, { fontSize: fontSize * scale }]} />;
}

/** Whole points, as `scrollWidth` has them, are too coarse: half a point is enough for "…". */
function isCut(element: HTMLElement) {
  const words = document.createRange();
  words.selectNodeContents(element);
  const [needed, given] = [words, element].map((one) => one.getBoundingClientRect());
  return needed.width > given.width + 0.1 || needed.height > given.height + 1;
}

import { createContext, memo, use, useLayoutEffect, useRef, useState, type Ref } from 'react';
import { StyleSheet } from 'react-native';

import { browserStyles, lookOf } from '../platform/element';
import { press, pressByKey } from '../platform/press';
import type { TextProps } from './Text';

const InText = createContext(false);

/** The browser's own element: the toolkit's would be the heaviest part of a row. */
export const Text = memo(function Text(props: TextProps) {
  const isInText = use(InText);
  if (props.adjustsFontSizeToFit) return <FittingText key={String(props.children)} {...props} />;
  const { ref, role, id, numberOfLines, textBreakStrategy, onPress, style, children } = props;
  const { 'aria-label': label, 'aria-level': level = 2 } = props;
  const isButton = onPress && role;
  const Element = isInText ? 'span' : 'div';
  const element = (
    <Element
      ref={ref as Ref<any>}
      id={id}
      role={role}
      aria-level={role === 'heading' ? level : undefined}
      aria-label={label}
      {...lookOf(
        isInText ? styles.inner$raw : styles.text$raw,
        numberOfLines &&
          (numberOfLines > 1 ? [styles.lines, { WebkitLineClamp: numberOfLines }] : styles.line),
        textBreakStrategy === 'balanced' && styles.balanced,
        style,
      )}
      data-press={onPress && (role ? 'dim' : 'word')}
      tabIndex={isButton ? 0 : undefined}
      onClick={onPress && ((event) => press(event, onPress))}
      onKeyDown={isButton && pressByKey}
    >
      {children}
    </Element>
  );
  const isPlain = isInText || typeof children !== 'object';
  return isPlain ? element : <InText value>{element}</InText>;
});

/** In parts of the size that the text has by itself. */
const STEP = 0.05;

/** Takes the first size at which nothing is cut off, whenever the room for it changes. */
function FittingText({
  adjustsFontSizeToFit,
  minimumFontScale: smallest = 0.5,
  style,
  ...props
}: TextProps) {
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
        if (next > smallest && isCut(element)) continue;
        return setScale(next);
      }
    };
    const observer = new ResizeObserver(fit);
    observer.observe(element);
    return () => observer.disconnect();
  }, [fontSize, smallest]);

  return <Text {...props} ref={text} style={[style, { fontSize: fontSize * scale }]} />;
}

/** Whole points, as `scrollWidth` has them, are too coarse: half a point is enough for "…". */
function isCut(element: HTMLElement) {
  const words = document.createRange();
  words.selectNodeContents(element);
  const [needed, given] = [words, element].map((one) => one.getBoundingClientRect());
  return needed.width > given.width + 0.1 || needed.height > given.height + 1;
}

const text = {
  position: 'relative',
  boxSizing: 'border-box',
  margin: 0,
  padding: 0,
  borderWidth: 0,
  borderStyle: 'solid',
} as const;

const styles = browserStyles({
  text$raw: {
    ...text,
    color: 'black',
    font: '14px System',
    textAlign: 'start',
    // Each paragraph runs as its language does.
    unicodeBidi: 'plaintext',
    whiteSpace: 'pre-wrap',
    wordWrap: 'break-word',
  },
  inner$raw: text,
  balanced: { textWrap: 'balance' },
  line: {
    maxWidth: '100%',
    overflow: 'hidden',
    textOverflow: 'ellipsis',
    whiteSpace: 'nowrap',
    wordWrap: 'normal',
  },
  lines: {
    display: '-webkit-box',
    maxWidth: '100%',
    overflow: 'clip',
    textOverflow: 'ellipsis',
    WebkitBoxOrient: 'vertical',
  },
});

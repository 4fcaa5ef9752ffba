import { useIsFocused } from '@react-navigation/native';
import {
  memo,
  Suspense,
  useCallback,
  useInsertionEffect,
  useLayoutEffect,
  useRef,
  useState,
  useSyncExternalStore,
  type ReactNode,
} from 'react';
import { View } from 'react-native';

/**
 * In a browser a covered page has no size. A list that is drawn anew at that time forgets how high
 * its rows are, and with them the person's place. So it rests until the page is back.
 */
export function WhileShown({ children }: { children: ReactNode }) {
  const isFocused = useIsFocused();
  const [frame, setFrame] = useState<HTMLElement | null>(null);
  const isCovered = useSyncExternalStore(
    useCallback(
      (tell) => {
        const observer = new ResizeObserver(tell);
        if (frame) observer.observe(frame);
        return () => observer.disconnect();
      },
      [frame],
    ),
    () => frame?.clientHeight === 0,
  );
  useScrollPlace(frame, isCovered);

  return (
    <View ref={setFrame as never} style={{ flex: 1 }}>
      <Suspense>
        <Resting isResting={isCovered}>
          <Still isFocused={isFocused}>{children}</Still>
        </Resting>
      </Suspense>
    </View>
  );
}

/** Without a size a view has no scroll position, and the list hears of a 0. */
function useScrollPlace(frame: HTMLElement | null, isCovered: boolean) {
  const place = useRef<{ list: Element; top: number }>(undefined);

  useLayoutEffect(() => {
    const keep = (event: Event) => {
      const list = event.target as Element;
      if (list.clientHeight === 0) event.stopImmediatePropagation();
      else place.current = { list, top: list.scrollTop };
    };
    frame?.addEventListener('scroll', keep, true);
    return () => frame?.removeEventListener('scroll', keep, true);
  }, [frame]);

  // Before the list itself, which goes on from there by the height of what has come above.
  useInsertionEffect(() => {
    if (!isCovered && place.current) place.current.list.scrollTop = place.current.top;
  }, [isCovered]);

  // The toolkit tells the list of a scroll's end a moment later, with the place it finds then: for
  // who has left that soon it is the top.
  useLayoutEffect(() => {
    if (!isCovered) place.current?.list.dispatchEvent(new Event('scroll'));
  }, [isCovered]);
}

const forEver = new Promise<never>(() => {});

function Resting({ isResting, children }: { isResting: boolean; children: ReactNode }) {
  if (isResting) throw forEver;
  return children;
}

/** A page is covered in the same step in which it loses the focus. */
const Still = memo(
  function Still({ children }: { isFocused: boolean; children: ReactNode }) {
    return children;
  },
  (_before, { isFocused }) => !isFocused,
);

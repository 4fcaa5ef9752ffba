import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useInsertionEffect, useRef, type RefObject } from 'react';

/** Half a row, in points: whoever is no further down hasn't left the top. */
const AT_THE_TOP = 30;

/**
 * Keeps the rows in sight in place when others come above: the library follows the first row in sight. Not at
 * the top, where new ones are to show, nor where that row itself has moved up.
 */
export function useSteadyPlace<Row>(
  ref: RefObject<FlashListRef<Row> | null>,
  rows: Row[],
  keyOf: (row: Row) => string,
) {
  // While the page is covered, the reference is empty.
  const list = useRef<FlashListRef<Row>>(null);
  useEffect(() => void (list.current = ref.current ?? list.current));

  const before = useRef(rows);
  // The list scrolls in its own layout effect, which runs before those of whoever draws it.
  useInsertionEffect(() => {
    const shown = before.current;
    before.current = rows;
    if (!list.current || shown === rows) return;
    const isAtTop = list.current.getAbsoluteLastScrollOffset() <= AT_THE_TOP;
    const first = isAtTop ? 0 : list.current.getFirstVisibleIndex();
    if (isAtTop || hasGoneUp(shown[first], shown[first - 1])) {
      list.current.prepareForLayoutAnimationRender();
    }

    function hasGoneUp(row?: Row, above?: Row) {
      const keys = rows.map(keyOf);
      return row && above && keys.indexOf(keyOf(row)) < keys.indexOf(keyOf(above));
    }
  }, [rows, keyOf]);
}

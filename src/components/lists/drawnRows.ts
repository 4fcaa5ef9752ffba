import { RVEngagedIndicesTrackerImpl as Tracker } from '@shopify/flash-list/dist/recyclerview/helpers/EngagedIndicesTracker';

/**
 * The rows that a list draws. When one only leaves while scrolling, the library would draw all rows anew:
 * here it leaves with the next one that comes. `metro.config.js` puts this in place; both can go once the
 * library does so itself.
 */
export class RVEngagedIndicesTrackerImpl extends Tracker {
  updateScrollOffset(...scrolled: Parameters<Tracker['updateScrollOffset']>) {
    const [, velocity] = scrolled;
    const drawn = this['engagedIndices'];
    const wanted = super.updateScrollOffset(...scrolled);
    const isAllDrawn =
      wanted && wanted.startIndex >= drawn.startIndex && wanted.endIndex <= drawn.endIndex;
    // Without a speed it isn't the person who scrolls: rows may be gone.
    if (!isAllDrawn || !velocity) return wanted;
    this['engagedIndices'] = drawn;
    return undefined;
  }
}

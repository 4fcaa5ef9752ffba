import { useEffect, useState } from 'react';

import { navigationRef, pageInFront } from '../services/navigation';
import { lazyComponent } from './lazyComponent';
import type { PictureGallery as Gallery } from './PictureGallery';

/** An address, or a picture of the app's own. */
export type ShownPicture = string | number;

type Shown = { pictures: ShownPicture[]; index: number; page?: string };

let show: (shown: Shown) => void = () => {};

/** Opens pictures over the whole screen, at the one that was tapped. */
export const showPictures = (pictures: ShownPicture[], index = 0) =>
  show({ pictures, index, page: pageInFront() });

const PictureGallery = lazyComponent<typeof Gallery>('PictureGallery');

/**
 * Stands once, at the root of the app: a page in the background keeps its place and its focus.
 * The pictures go with the page where they were opened.
 */
export function PictureViewer() {
  const [shown, setShown] = useState<Shown>();
  useEffect(() => {
    show = setShown;
    return navigationRef.addListener('state', () =>
      setShown((now) => (now?.page === pageInFront() ? now : undefined)),
    );
  }, []);
  if (!shown) return null;
  const { pictures, index } = shown;
  return <PictureGallery pictures={pictures} index={index} onClose={() => setShown(undefined)} />;
}

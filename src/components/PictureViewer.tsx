import { useEffect, useState } from 'react';

import { laterPart } from './later';
import type { PictureGallery as Gallery } from './PictureGallery';

type Shown = { pictures: string[]; index: number };

let show: (shown: Shown) => void = () => {};

/** Opens pictures over the whole screen, at the one that was tapped. */
export const showPictures = (pictures: string[], index = 0) => show({ pictures, index });

const PictureGallery = laterPart<typeof Gallery>('PictureGallery');

/** Stands once, at the root of the app: a page in the background keeps its place and its focus. */
export function PictureViewer() {
  const [shown, setShown] = useState<Shown>();
  useEffect(() => void (show = setShown), []);
  return shown ? <PictureGallery {...shown} onClose={() => setShown(undefined)} /> : null;
}

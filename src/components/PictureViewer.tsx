import { useEffect, useState } from 'react';

import { laterPart } from './later';
import type { PictureGallery as Gallery } from './PictureGallery';

/** An address, or a picture of the app's own. */
export type ShownPicture = string | number;

type Shown = { pictures: ShownPicture[]; index: number };

let show: (shown: Shown) => void = () => {};

/** Opens pictures over the whole screen, at the one that was tapped. */
export const showPictures = (pictures: ShownPicture[], index = 0) => show({ pictures, index });

const PictureGallery = laterPart<typeof Gallery>('PictureGallery');

/** Stands once, at the root of the app: a page in the background keeps its place and its focus. */
export function PictureViewer() {
  const [shown, setShown] = useState<Shown>();
  useEffect(() => void (show = setShown), []);
  return shown ? <PictureGallery {...shown} onClose={() => setShown(undefined)} /> : null;
}

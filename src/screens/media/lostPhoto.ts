import { useEffect, useEffectEvent } from 'react';

import { log } from '../../platform/log';
import { takenSince, type Picked } from '../../platform/pickMedia';
import { getOpenCamera, saveOpenCamera } from '../../services/session';
import type { MediaType } from '../../types/records';

/** A small phone may end the app behind the camera. So it keeps what the camera was opened for. */
type OpenCamera = { place: string; type: MediaType; since: number };

export const noteCamera = (place: string, type: MediaType) =>
  saveOpenCamera(JSON.stringify({ place, type, since: Date.now() } satisfies OpenCamera));

export const forgetCamera = () => saveOpenCamera('');

async function takenFor(place: string) {
  const camera: OpenCamera | null = JSON.parse((await getOpenCamera()) || 'null');
  return camera?.place === place ? takenSince(camera.since, camera.type) : undefined;
}

/** Whoever comes back to the place finds there the photo or video that the camera took for it. */
export function useLostPhoto(place: string, onFound: (photo: Picked) => void) {
  const take = useEffectEvent(onFound);
  useEffect(() => {
    let hasLeft = false;
    takenFor(place).then(
      (photo) => {
        if (hasLeft || !photo) return;
        forgetCamera();
        take(photo);
      },
      (failure) => log('A photo was not found again:', failure),
    );
    return () => void (hasLeft = true);
  }, [place]);
}

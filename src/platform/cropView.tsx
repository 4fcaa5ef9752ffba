import { useEffect, useImperativeHandle, useRef, useState, type Ref, type RefObject } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { CropZoom, type CropZoomRefType } from 'react-native-zoom-toolkit';

import { cropPicture } from './editPicture';
import { Oversampled } from './oversampled';
import { Picture } from './picture';

export type Cropper = {
  /** Gives the address of a new file, with what the frame shows. */
  crop: () => Promise<string>;
};

type CropViewProps = {
  ref: Ref<Cropper>;
  uri: string;
  /** Of the frame, in points. */
  width: number;
  height: number;
};

const MOST_ZOOM = 4;

/** A photo to move and to zoom behind a frame, which it always fills. */
export function CropView({ ref, uri, width, height }: CropViewProps) {
  const zoom = useRef<CropZoomRefType>(null);
  const [photo, setPhoto] = useState<{ width: number; height: number }>();
  const frame = { width, height };
  const box = useWheel(zoom);

  useImperativeHandle(ref, () => ({
    crop: async () => {
      if (!zoom.current || !photo) throw new Error('The photo isn’t there yet.');
      const { crop } = zoom.current.crop();
      return cropPicture(uri, {
        x: crop.originX / photo.width,
        y: crop.originY / photo.height,
        width: crop.width / photo.width,
        height: crop.height / photo.height,
      });
    },
  }));

  return (
    // Whatever reached beyond the frame would swallow the taps there.
    <View ref={box} style={[styles.frame, frame]}>
      {photo ? (
        <CropZoom
          ref={zoom}
          cropSize={frame}
          resolution={photo}
          maxScale={MOST_ZOOM}
          panMode="clamp"
        >
          <Oversampled>
            <Picture source={uri} style={styles.photo} />
          </Oversampled>
        </CropZoom>
      ) : (
        <Picture source={uri} style={styles.photo} onLoad={({ source }) => setPhoto(source)} />
      )}
    </View>
  );
}

/**
 * A mouse has no second finger: its wheel zooms, and what lies under the pointer stays there.
 * Gives the ref of the view that listens.
 */
function useWheel(zoom: RefObject<CropZoomRefType | null>) {
  const box = useRef<View>(null);
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    const element = box.current as unknown as HTMLElement;

    const turn = (wheel: WheelEvent) => {
      // Two fingers on a touchpad would zoom the whole page instead.
      wheel.preventDefault();
      const state = zoom.current?.getState();
      if (!state) return;
      const { left, top, width, height } = element.getBoundingClientRect();
      const x = wheel.clientX - left - width / 2;
      const y = wheel.clientY - top - height / 2;
      const speed = wheel.ctrlKey ? 100 : 300;
      const wanted = state.scale * Math.exp(-wheel.deltaY / speed);
      const scale = Math.min(Math.max(wanted, 1), MOST_ZOOM);
      const growth = scale / state.scale;
      const translateX = x - (x - state.translateX) * growth;
      const translateY = y - (y - state.translateY) * growth;
      zoom.current?.setTransformState({ ...state, scale, translateX, translateY }, false);
    };
    element.addEventListener('wheel', turn, { passive: false });
    return () => element.removeEventListener('wheel', turn);
  }, [zoom]);
  return box;
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  photo: { width: '100%', height: '100%' },
});

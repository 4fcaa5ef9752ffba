/*
 * Shows pictures in a modal over the screen, one to a page, with swiping, zooming and a bar for
 * turning and closing. `PictureGallery` holds the current page and whether a zoom is on; `Photos`
 * wraps the toolkit's gallery and reports both upwards. A `Photo` reports its natural size once
 * loaded, from which `Photos` works out the page's box and how far a zoom may go. The bar, the
 * system's request to close and a long or quick pull all end in `onClose`.
 */
import { memo, useRef, useState, type Ref } from 'react';
import {
  ActivityIndicator,
  Animated,
  Platform,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { Gallery, type GalleryRefType } from 'react-native-zoom-toolkit';

import { Draggable } from '../platform/drag';
import { GestureHandlerRootView } from '../platform/gestures';
import { Image } from '../platform/image';
import { Modal } from '../platform/modal';
import { Oversampled } from '../platform/oversampled';
import { Pressable } from '../platform/pressable';
import { colors } from '../theme/colors';
import { font, fontSize } from '../theme/fonts';
import type { ShownPicture } from './PictureViewer';
import { SvgImage, type IconName } from './SvgImage';
import { Text } from './Text';

type Size = { width: number; height: number };

/** A small picture grows to twice its size at most: more would show its dots only. */
const GROWS_TO = 2;
/** After a double tap. */
const ZOOM = 3;

/** The whole picture, as large as the window lets it be. */
function fit(picture: Size, window: Size): Size {
  // A 4000 by 3000 picture in a 400 by 800 window gets min(0.1, 0.27, 2) = 0.1 and becomes 400 by
  // 300. One of 100 by 50 could grow fourfold but stops at 200 by 100.
  const scale = Math.min(window.width / picture.width, window.height / picture.height, GROWS_TO);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** In points, and in points a millisecond. */
function isPulledAway(way: number, speed: number) {
  'worklet';
  // Either is enough: a slow pull of 120, or a short flick at 1 point a millisecond. The sign is
  // dropped, so up counts like down. It has to be a worklet because the toolkit's pull handler is
  // one and calls it, while `Draggable`'s `onEnd` calls it as a plain function.
  return Math.abs(way) > 100 || Math.abs(speed) > 0.8;
}

type PictureGalleryProps = { pictures: ShownPicture[]; index: number; onClose: () => void };

/** Pictures to swipe through and to look at closely. Pulling one away closes them. */
export function PictureGallery({ pictures, index, onClose }: PictureGalleryProps) {
  const { top } = useSafeAreaInsets();
  const gallery = useRef<GalleryRefType>(null);
  const [current, setCurrent] = useState(index);
  const [isZoomed, setIsZoomed] = useState(false);
  const [pulled] = useState(() => new Animated.Value(0));

  // Does not set `current` itself: that follows from the gallery's own report through `onTurn`.
  const turnTo = (page: number) => gallery.current?.setIndex(page);

  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType="fade"
      onRequestClose={onClose}
      aria-label="Photos"
    >
      <GestureHandlerRootView style={styles.screen}>
        {/* The toolkit's own pull goes unnoticed in a browser. */}
        <Draggable
          direction="down"
          isEnabled={Platform.OS === 'web' && !isZoomed}
          onMove={(way) => pulled.setValue(Math.max(0, way))}
          onEnd={(way, speed) => {
            // After too weak a pull the picture is back in its place at once, without an
            // animation.
            if (isPulledAway(way, speed)) onClose();
            else pulled.setValue(0);
          }}
          style={styles.gallery}
        >
          <Animated.View style={[styles.gallery, { transform: [{ translateY: pulled }] }]}>
            <Photos
              ref={gallery}
              pictures={pictures}
              current={current}
              onTurn={setCurrent}
              onZoom={setIsZoomed}
              onPullAway={onClose}
            />
          </Animated.View>
        </Draggable>
        <View style={[styles.bar, { top: top + 10 }]}>
          {pictures.length > 1 && (
            <>
              <BarButton
                icon="leftArrow"
                label="Previous"
                isOff={current === 0}
                onPress={() => turnTo(current - 1)}
              />
              <Text style={styles.count}>{`${current + 1} / ${pictures.length}`}</Text>
              <BarButton
                icon="rightArrow"
                label="Next"
                isOff={current === pictures.length - 1}
                onPress={() => turnTo(current + 1)}
              />
            </>
          )}
          <View style={styles.gap} />
          <BarButton icon="closeCross" label="Close" onPress={onClose} />
        </View>
      </GestureHandlerRootView>
    </Modal>
  );
}

/**
 * Props must keep their identity while a zoom begins or ends, or `memo` lets the redraw through.
 * They do: `onTurn` and `onZoom` are state setters, `ref` is a ref object, and `pictures` and
 * `onPullAway` are handed on unchanged. An inline function passed here would break that.
 */
type PhotosProps = {
  ref: Ref<GalleryRefType>;
  pictures: ShownPicture[];
  current: number;
  onTurn: (page: number) => void;
  onZoom: (isZoomed: boolean) => void;
  onPullAway: () => void;
};

/** The toolkit ends a zoom when it is drawn anew, so that must not happen without need. */
const Photos = memo(function Photos({
  ref,
  pictures,
  current,
  onTurn,
  onZoom,
  onPullAway,
}: PhotosProps) {
  const { width, height } = useWindowDimensions();
  // Filled as pictures load. Until then a picture is laid out as large as the window, since
  // fitting the window into itself gives a scale of 1. The same picture twice shares one entry.
  const [sizes, setSizes] = useState<Record<ShownPicture, Size>>({});
  const sizeOf = (picture: ShownPicture) =>
    fit(sizes[picture] ?? { width, height }, { width, height });

  // The strip in numbers: 200 by 2000 in a 400 by 800 window is drawn 80 by 800, so `maxScale`
  // becomes 400 / 80 = 5 instead of 3.
  return (
    <Gallery
      ref={ref}
      data={pictures}
      initialIndex={current}
      // A double tap fills the window with a strip, too.
      maxScale={Math.max(ZOOM, width / sizeOf(pictures[current]).width)}
      onIndexChange={onTurn}
      onZoomBegin={() => onZoom(true)}
      onZoomEnd={() => onZoom(false)}
      onVerticalPull={({ released, translateY, velocityY }) => {
        'worklet';
        // The toolkit gives the speed per second, hence the division: 900 becomes 0.9 and closes.
        // `released` keeps a pull from closing while the finger is still down. `onPullAway` is an
        // ordinary function, so the worklet must schedule it on the JS thread.
        if (released && isPulledAway(translateY, velocityY / 1000)) scheduleOnRN(onPullAway);
      }}
      renderItem={(picture, page) => (
        <Photo
          address={picture}
          name={pictures.length > 1 ? `Photo ${page + 1} of ${pictures.length}` : 'Photo'}
          size={sizeOf(picture)}
          onSize={(size) => setSizes((known) => ({ ...known, [picture]: size }))}
        />
      )}
    />
  );
});

type PhotoProps = { address: ShownPicture; name: string; size: Size; onSize: (size: Size) => void };

function Photo({ address, name, size, onSize }: PhotoProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  return (
    <View style={[styles.photo, size]}>
      <Oversampled>
        <Image
          source={address}
          contentFit="contain"
          style={StyleSheet.absoluteFill}
          accessible
          alt={name}
          onLoad={({ source }) => {
            setState('shown');
            // A size of 0 must not get through: `fit` would make the box 0 by 0 and the picture
            // would vanish. Without a report it keeps the window-sized box.
            if (source.width && source.height)
              onSize({ width: source.width, height: source.height });
          }}
          onError={() => setState('failed')}
        />
      </Oversampled>
      {state === 'loading' && (
        <ActivityIndicator size="large" color={colors.white} aria-label="Loading" />
      )}
      {state === 'failed' && (
        <Text role="alert" style={styles.notice}>
          This photo could not be loaded.
        </Text>
      )}
    </View>
  );
}

type BarButtonProps = { icon: IconName; label: string; isOff?: boolean; onPress: () => void };

const BarButton = ({ icon, label, isOff = false, onPress }: BarButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    disabled={isOff}
    onPress={onPress}
    style={[styles.button, isOff && styles.off]}
  >
    <SvgImage icon={icon} width={16} height={16} color={colors.white} />
  </Pressable>
);

/**
 * `box-none` lets touches between the buttons reach the gallery. `gap` lets them through as well,
 * and pushes the close button to the right even when a single picture leaves it alone in the bar.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.black },
  gallery: { flex: 1 },
  photo: { alignItems: 'center', justifyContent: 'center' },
  notice: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.average },
  bar: {
    position: 'absolute',
    left: 8,
    right: 8,
    flexDirection: 'row',
    alignItems: 'center',
    pointerEvents: 'box-none',
  },
  gap: { flex: 1, pointerEvents: 'none' },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
  count: { color: colors.white, fontFamily: font.medium, fontSize: fontSize.average },
});

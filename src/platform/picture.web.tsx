/*
 * Draws a picture with a plain img element. The source, an address or a module number, becomes one
 * string, which serves both as src and as part of the key. A failed load is reported to
 * `useImageRetry`, and when its count changes, React mounts a new element that loads afresh. Until
 * the picture loads, the placeholder shows as its background.
 */
import { Asset } from 'expo-asset';

import { browserStyles, lookOf } from './element';
import type { PictureProps } from './picture';
import { useImageRetry } from './useImageRetry';

/**
 * Also a marker: `onLoad` knows it by comparison and reports nothing for it.
 */
const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

/**
 * An empty address counts as none, hence `||` and not `??`.
 */
function addressOf(source: PictureProps['source']) {
  if (typeof source === 'number') return Asset.fromModule(source).uri;
  return (typeof source === 'object' ? source.uri : source) || NOTHING;
}

/** The browser's own element. The phone's library takes ten for each picture, and draws it thrice. */
export function Picture({
  source,
  placeholder,
  contentFit = 'cover',
  contentPosition = 'center',
  style,
  alt = '',
  blurRadius,
  onLoad,
}: PictureProps) {
  const address = addressOf(source);
  const [tries, onLost] = useImageRetry(address);
  const look = lookOf(
    styles.picture$raw,
    contentFit === 'contain' && styles.contain,
    contentPosition === 'right' && styles.right,
    style,
  );
  return (
    <img
      // A row that is used again must not show the former picture.
      key={`${tries} ${address}`}
      src={address}
      alt={alt}
      decoding="async"
      draggable={false}
      // The placeholder lies behind the picture and would show beside a narrow one.
      onLoad={({ currentTarget }) => {
        const { src: url, naturalWidth: width, naturalHeight: height } = currentTarget;
        if (url === NOTHING) return;
        // React doesn't put it back on a later render, for its own value is unchanged.
        currentTarget.style.backgroundImage = '';
        onLoad?.({ cacheType: 'none', source: { url, width, height, mediaType: null } });
      }}
      onError={({ currentTarget }) => {
        // Loading this leaves the placeholder in view, since `onLoad` returns before clearing it.
        currentTarget.src = NOTHING;
        onLost();
      }}
      className={look.className}
      style={{
        backgroundImage: placeholder ? `url(${addressOf(placeholder)})` : undefined,
        filter: blurRadius ? `blur(${blurRadius}px)` : undefined,
        ...look.style,
      }}
    />
  );
}

const styles = browserStyles({
  picture$raw: {
    display: 'block',
    width: '100%',
    height: '100%',
    objectFit: 'cover',
    backgroundSize: 'cover',
    backgroundPosition: 'center',
    backgroundRepeat: 'no-repeat',
  },
  contain: { objectFit: 'contain', backgroundSize: 'contain' },
  right: { objectPosition: 'right' },
});

import { useRef, useState } from 'react';
import { Image, type ImageSourcePropType, type ImageURISource, StyleSheet } from 'react-native';
import type { PictureProps } from './types';

export type { PictureProps } from './types';

// The browser caches and animates pictures by itself.
export function Picture({
  fit = 'cover',
  onLoad,
  onError,
  onDisplay,
  priority: _priority,
  fadeMs: _fadeMs,
  isPhotographed: _isPhotographed,
  isPrivate: _isPrivate,
  style,
  ...props
}: PictureProps) {
  const latest = useRef({ onDisplay, onLoad, onError, source: props.source });
  latest.current = { onDisplay, onLoad, onError, source: props.source };
  // The picture is loaded anew whenever a listener changes.
  const [listeners] = useState(() => ({
    onError: () => latest.current.onError?.(),
    // The event doesn't tell the size.
    onLoad: () => {
      latest.current.onDisplay?.();
      const { onLoad, source } = latest.current;
      const { uri } = source as ImageURISource;
      if (onLoad && uri) Image.getSize(uri, (width, height) => latest.current.onLoad?.({ width, height }));
    },
  }));
  return <Image {...props} {...listeners} resizeMode={fit} style={[styles.unsized, style]} />;
}

export const prefetchPicture = (url: string): Promise<boolean> =>
  Image.prefetch(url).then(
    () => true,
    () => false,
  );

export async function decodePicture(source: ImageSourcePropType): Promise<ImageSourcePropType> {
  const picture = new window.Image();
  picture.src = typeof source === 'string' ? source : ((source as ImageURISource).uri ?? '');
  await picture.decode();
  return source;
}

const styles = StyleSheet.create({
  // By itself one of the app's own pictures would bring its size in pixels, which goes before an aspect ratio.
  unsized: { width: 'auto', height: 'auto' },
});

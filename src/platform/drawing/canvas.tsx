import { type SkImage, Canvas as SkiaCanvas, useImage } from '@shopify/react-native-skia';
import { useEffect, useEffectEvent } from 'react';
import type { CanvasProps, PictureFile } from './types';

export * from './nodes';
export type { PictureFile } from './types';

export function Canvas({ children, style, onDrawn }: CanvasProps) {
  const tellDrawn = useEffectEvent(() => onDrawn?.());
  useEffect(() => {
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(tellDrawn);
    });
    return () => cancelAnimationFrame(frame);
  }, []);
  return (
    <SkiaCanvas style={style} colorSpace="srgb">
      {children}
    </SkiaCanvas>
  );
}

/** The decoded picture; null until it is there, and for good when it can't be read. */
export const usePicture = (file: PictureFile | null): SkImage | null =>
  useImage(typeof file === 'object' ? file?.uri : file);

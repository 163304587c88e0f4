import { type CanvasRef, type SkImage, Canvas as SkiaCanvas, useImage } from '@shopify/react-native-skia';
import { Children, useEffect, useEffectEvent, useRef, useState } from 'react';
import { subscribeAppActivity } from '../app-state';
import type { CanvasProps, PictureFile } from './types';

export * from './nodes';
export type { PictureFile } from './types';

// A phone decodes a picture when it first draws it, on the thread that moves the screen: all of a scene at once would
// hold that up for most of a second. So one part follows the other, and touches count in between.
export function Canvas({ children, style, onDrawn }: CanvasProps) {
  const parts = Children.toArray(children);
  const [count, setCount] = useState(1);
  const goOn = useEffectEvent(() => {
    if (count < parts.length) return setCount(count + 1);
    setCount(Number.POSITIVE_INFINITY);
    onDrawn?.();
  });
  useEffect(() => {
    if (count === Number.POSITIVE_INFINITY) return;
    let frame = requestAnimationFrame(() => {
      frame = requestAnimationFrame(goOn);
    });
    return () => cancelAnimationFrame(frame);
  }, [count]);

  // An iPhone may clear a canvas while the app is away. Where nothing moves, nothing else would draw it again.
  const canvas = useRef<CanvasRef>(null);
  useEffect(
    () =>
      subscribeAppActivity((activity) => {
        if (activity === 'active') canvas.current?.redraw();
      }),
    [],
  );
  return (
    <SkiaCanvas ref={canvas} style={style} colorSpace="srgb">
      {parts.slice(0, count)}
    </SkiaCanvas>
  );
}

/** The picture, which is decoded when it is first drawn; null until it is there, and for good when it can't be read. */
export const usePicture = (file: PictureFile | null): SkImage | null =>
  useImage(typeof file === 'object' ? file?.uri : file);

import { JsiSkImage, type SkImage, Skia } from '@shopify/react-native-skia';
import { SkiaSGRoot } from '@shopify/react-native-skia/lib/module/sksg/Reconciler';
import { SkiaViewNativeId } from '@shopify/react-native-skia/lib/module/views/SkiaViewNativeId';
import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { View, type ViewInstance } from 'react-native';
import { Screen } from './screen.web';
import type { CanvasProps, PictureFile } from './types';

export * from './nodes';
export type { PictureFile } from './types';

// The library's own canvas asks for a frame for ever, whether anything moves or not, and stays black once the
// browser has taken its graphics memory back.
export function Canvas({ children, style, onDrawn }: CanvasProps) {
  const host = useRef<ViewInstance>(null);
  const [root, setRoot] = useState<SkiaSGRoot>();
  const tellDrawn = useEffectEvent(() => onDrawn?.());

  useLayoutEffect(() => {
    const screen = new Screen(host.current as unknown as HTMLElement, tellDrawn);
    const id = SkiaViewNativeId.current++;
    SkiaViewApi.registerView(`${id}`, screen);
    // The package declares the same type in two places.
    const root = new SkiaSGRoot(Skia as never, id);
    setRoot(root);
    return () => {
      root.unmount();
      delete SkiaViewApi.views[id];
      screen.close();
    };
  }, []);

  useLayoutEffect(() => {
    root?.render(children);
  }, [root, children]);

  return <View ref={host} style={style} />;
}

/** The decoded picture; null until it is there, and for good when it can't be read. */
export function usePicture(file: PictureFile | null): SkImage | null {
  const address = typeof file === 'object' ? file?.uri : file;
  const [picture, setPicture] = useState<{ address: typeof address; image: SkImage }>();

  useEffect(() => {
    if (!address) return;
    const leaving = new AbortController();
    decode(String(address), leaving.signal)
      .then((image) => setPicture({ address, image }))
      .catch(() => undefined);
    return () => leaving.abort();
  }, [address]);

  return picture && picture.address === address ? picture.image : null;
}

// The browser decodes beside the page's own work, which the engine would hold up.
async function decode(address: string, signal: AbortSignal): Promise<SkImage> {
  const file = await (await fetch(address, { signal })).blob();
  const bitmap = await createImageBitmap(file, { premultiplyAlpha: 'premultiply' });
  signal.throwIfAborted();
  return new Picture(CanvasKit, CanvasKit.MakeLazyImageFromTextureSource(bitmap, undefined, true));
}

// The library takes a filter and its mipmaps for the two numbers of a cubic one, which is slow and ragged.
class Picture extends JsiSkImage {
  override makeShaderCubic(...options: Parameters<JsiSkImage['makeShaderOptions']>) {
    return this.makeShaderOptions(...options);
  }
}

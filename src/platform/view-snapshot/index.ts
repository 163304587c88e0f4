import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

// A view as it is drawn, as a PNG in Base64. The view must have `collapsable={false}`.
export async function snapshotView(view: RefObject<ViewInstance | null>): Promise<string | null> {
  const { ImageFormat, makeImageFromView } = await import('@shopify/react-native-skia');
  const picture = await makeImageFromView(view as RefObject<never>);
  return picture?.encodeToBase64(ImageFormat.PNG) ?? null;
}

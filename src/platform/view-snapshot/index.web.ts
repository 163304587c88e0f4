import type { RefObject } from 'react';
import type { ViewInstance } from 'react-native';

// That of a good phone, whatever the monitor has.
const PIXEL_RATIO = 3;

export async function snapshotView(view: RefObject<ViewInstance | null>): Promise<string | null> {
  const { toPng } = await import('html-to-image');
  const element = view.current as unknown as HTMLElement | null;
  if (!element) return null;
  // Without the query, two revisions of a picture at one path would count as the same.
  const dataUrl = await toPng(element, { pixelRatio: PIXEL_RATIO, includeQueryParams: true });
  return dataUrl.split(',')[1] || null;
}

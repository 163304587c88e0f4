import { existsSync, readFileSync } from 'node:fs';
import type { Image } from 'canvaskit-wasm';
import { kit } from './letters';

const known = new Map<string, Image | null>();

/** One of the app's files, or an address in the sandbox. What follows a "!" asks its server for a smaller one. */
export function loadPicture(source: string): Image | null {
  const file = source
    .replace(/^https?:\/\/[^/]+\/(?:media\/)?([^/]+)\//, 'sandbox/$1/media/')
    .replace(/[!?].*/, '');
  if (!known.has(file)) {
    const isPicture = /\.(png|webp|jpe?g|gif)$/.test(file) && existsSync(file);
    const decoded = isPicture ? kit.MakeAnimatedImageFromEncoded(readFileSync(file)) : null;
    known.set(file, decoded?.makeImageAtCurrentFrame() ?? null);
    decoded?.delete();
  }
  return known.get(file) ?? null;
}

/** In points. */
export function sizeOf(source: string) {
  const picture = loadPicture(source);
  const density = Number(source.match(/@(\d)x\.\w+$/)?.[1] ?? 1);
  return picture ? { width: picture.width() / density, height: picture.height() / density } : undefined;
}

import { Refusal } from '../refusal';

/** The sharpest photos that a phone's camera fits into an upload have 108 million. */
const MOST_POINTS = 120_000_000;

/** As it is held upright. Throws for what is no picture, or of a kind that isn't known here. */
export async function sizeOf(bytes: ArrayBuffer) {
  const { default: sharp } = await import('sharp');
  return (await sharp(bytes, { limitInputPixels: false }).metadata()).autoOrient;
}

/** A small file can unfold to gigabytes on the screen of everybody who sees it. */
export async function checkSize(bytes: ArrayBuffer) {
  const size = await sizeOf(bytes).catch(() => null);
  if (size && size.width * size.height > MOST_POINTS)
    throw new Refusal(413, 'PICTURE_TOO_LARGE', `A picture has at most ${MOST_POINTS} points.`);
}

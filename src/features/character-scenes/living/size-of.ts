import type { DecodedPicture } from '@/platform/drawing/canvas';

/** The pixels of a picture, or those expected of it until it is decoded. */
export const sizeOf = (picture: DecodedPicture | null, expected: [number, number]): [number, number] =>
  picture ? [picture.width(), picture.height()] : expected;

/** In a JPEG lie Exif and XMP there. */
const APP1 = 0xffe1;
const EXIF_IN_PNG = 0x65584966;

/**
 * A JPEG or PNG as Android has written it, without the notes that may say where it was taken. It stands upright by
 * itself: only pictures that are turned by their notes must keep them.
 */
export function withoutNotes(file: Uint8Array<ArrayBuffer>): Uint8Array<ArrayBuffer> {
  const numbers = new DataView(file.buffer, file.byteOffset);
  const isPng = file[0] === 0x89;
  let { length } = file;
  let at = isPng ? 8 : 2;
  // In a JPEG the parts with a length end where its pixels begin, in a PNG with the file.
  while (isPng ? at < length : numbers.getUint16(at) !== 0xffda) {
    const end = at + (isPng ? 12 + numbers.getUint32(at) : 2 + numbers.getUint16(at + 2));
    const isNote = isPng ? numbers.getUint32(at + 4) === EXIF_IN_PNG : numbers.getUint16(at) === APP1;
    if (isNote) {
      file.copyWithin(at, end, length);
      length -= end - at;
    } else at = end;
  }
  return file.slice(0, length);
}

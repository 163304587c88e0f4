/*
 * Turns the bytes of an SVGA file into a Movie that can be drawn frame by frame. Unpacked, they
 * are messages in the wire form of Protocol Buffers: readFields splits one message into its
 * numbered fields and leaves nested ones as bytes, and small helpers take out a number, a text or
 * a further message when a reader asks for it. Frames must be read in order, since one may reuse
 * the shapes before it. A missing field counts as 0, empty or undefined, while data that ends
 * within a field throws.
 */
import { unzlibSync } from 'fflate';

/** By their numbers in the format. Each may come several times. */
type Fields = Map<number, (number | Uint8Array)[]>;

const VARINT = 0;
const EIGHT_BYTES = 1;
const BYTES = 2;
const FLOAT = 5;

function readFields(message: Uint8Array): Fields {
  const fields: Fields = new Map();
  // A nested message is a window on the memory of the whole file. Without its offset, the view
  // would read from the start of that memory.
  const view = new DataView(message.buffer, message.byteOffset, message.byteLength);
  let place = 0;

  function readVarint(): number {
    let value = 0;
    // Seven bits a byte, lowest first: 172 and 2 give 44 + 2 × 128 = 300. A factor is used because
    // a shift would wrap at 32 bits. On cut data getUint8 throws past the end, which also ends the
    // loop.
    for (let factor = 1; ; factor *= 128) {
      const byte = view.getUint8(place++);
      value += (byte & 127) * factor;
      if (byte < 128) return value;
    }
  }

  function readValue(kind: number): number | Uint8Array {
    if (kind === VARINT) return readVarint();
    if (kind === BYTES) {
      const length = readVarint();
      place += length;
      // Without this, subarray would quietly give a shorter field.
      if (place > message.length) throw new Error('The animation ends too early.');
      return message.subarray(place - length, place);
    }
    place += kind === EIGHT_BYTES ? 8 : 4;
    if (kind === FLOAT) return view.getFloat32(place - 4, true);
    if (kind === EIGHT_BYTES) return view.getFloat64(place - 8, true);
    throw new Error('This is no animation.');
  }

  while (place < message.length) {
    const tag = readVarint();
    // A tag of 18 is field 2 of kind 2, a run of bytes.
    const number = Math.floor(tag / 8);
    fields.set(number, [...(fields.get(number) ?? []), readValue(tag % 8)]);
  }
  return fields;
}

const numberOf = (fields: Fields, number: number): number => {
  // Where a field comes several times, the last one counts.
  const value = fields.get(number)?.at(-1);
  return typeof value === 'number' ? value : 0;
};
const numbersOf = (fields: Fields, count: number) =>
  Array.from({ length: count }, (_, index) => numberOf(fields, index + 1));
const bytesOf = (fields: Fields, number: number): Uint8Array[] =>
  (fields.get(number) ?? []).filter((value) => typeof value !== 'number');
const messageOf = (fields: Fields, number: number): Fields | undefined =>
  bytesOf(fields, number).slice(-1).map(readFields)[0];
const textOf = (fields: Fields, number: number): string =>
  new TextDecoder().decode(bytesOf(fields, number).at(-1));

/** a, b, c, d, tx and ty. */
export type Matrix = readonly number[];

export interface MovieShape {
  kind: 'path' | 'box' | 'ellipse';
  path: string;
  /** A box: x, y, width, height, corner. An ellipse: x, y and both radii. */
  sides: readonly number[];
  fill?: string;
  stroke?: string;
  strokeWidth: number;
  matrix?: Matrix;
}

export interface MovieFrame {
  opacity: number;
  width: number;
  height: number;
  matrix?: Matrix;
  /** Cuts the layer off. */
  clip: string;
  shapes: readonly MovieShape[];
}

export interface Movie {
  width: number;
  height: number;
  framesPerSecond: number;
  frameCount: number;
  /** Data addresses, by the names that the layers use. */
  pictures: ReadonlyMap<string, string>;
  layers: readonly { picture: string; frames: readonly MovieFrame[] }[];
  /** Data addresses, each with the frame in which it begins. */
  sounds: readonly { source: string; fromFrame: number }[];
}

const KINDS = ['path', 'box', 'ellipse'] as const;
/** The shapes of the frame before. */
const KEEP = 3;

/**
 * Undefined when the file gives no matrix, which is not the same as six zeros.
 */
const matrixOf = (fields: Fields | undefined): Matrix | undefined => fields && numbersOf(fields, 6);

function colourOf(fields: Fields | undefined): string | undefined {
  if (!fields) return undefined;
  const [red = 0, green = 0, blue = 0, opacity = 0] = numbersOf(fields, 4);
  // Colours come as parts of 1, and opacity stays so: 1, 0.5, 0, 1 becomes rgba(255,128,0,1).
  return `rgba(${[red, green, blue].map((part) => Math.round(part * 255)).join(',')},${opacity})`;
}

function readShape(fields: Fields): MovieShape {
  const kind = KINDS[numberOf(fields, 1)] ?? 'path';
  // The order of KINDS is that of the format's numbers, and each form lies two fields further: a
  // box is 1, with its form in field 3.
  const form = messageOf(fields, KINDS.indexOf(kind) + 2) ?? new Map();
  const style = messageOf(fields, 10) ?? new Map();
  return {
    kind,
    path: kind === 'path' ? textOf(form, 1) : '',
    sides: kind === 'path' ? [] : numbersOf(form, 5),
    fill: colourOf(messageOf(style, 1)),
    stroke: colourOf(messageOf(style, 2)),
    strokeWidth: numberOf(style, 3),
    matrix: matrixOf(messageOf(fields, 11)),
  };
}

function readFrames(frames: Uint8Array[]): MovieFrame[] {
  let shapes: readonly MovieShape[] = [];
  return frames.map(readFields).map((frame) => {
    const [, , width = 0, height = 0] = numbersOf(messageOf(frame, 2) ?? new Map(), 4);
    const own = bytesOf(frame, 5).map(readFields);
    // A frame with a KEEP shape shares the array of the frame before. One that lists no shapes at
    // all empties it for those that follow.
    if (!own.some((shape) => numberOf(shape, 1) === KEEP)) shapes = own.map(readShape);
    return {
      opacity: numberOf(frame, 1),
      width,
      height,
      matrix: matrixOf(messageOf(frame, 3)),
      clip: textOf(frame, 4),
      shapes,
    };
  });
}

function toAddress(bytes: Uint8Array, type: string): string {
  let letters = '';
  // Goes in pieces, since spreading a large file into one call can exceed the arguments an engine
  // takes.
  for (let from = 0; from < bytes.length; from += 8192)
    letters += String.fromCharCode(...bytes.subarray(from, from + 8192));
  return `data:${type};base64,${btoa(letters)}`;
}

/** Reads an SVGA file, from the second version on. */
export function readMovie(file: Uint8Array): Movie {
  const movie = readFields(unzlibSync(file));
  const params = messageOf(movie, 2) ?? new Map();
  const media = new Map(
    bytesOf(movie, 3)
      .map(readFields)
      .map((entry) => [textOf(entry, 1), bytesOf(entry, 2)[0] ?? new Uint8Array()]),
  );
  const sounds = bytesOf(movie, 5)
    .map(readFields)
    .map((sound) => ({ key: textOf(sound, 1), fromFrame: numberOf(sound, 2) }));
  // Pictures and sounds lie in the same field of the file. What a sound names is not offered as a
  // picture.
  const isSound = new Set(sounds.map(({ key }) => key));
  // A rate of 0 becomes 20 below, because the player divides by it to set its timer.
  const [width = 0, height = 0, framesPerSecond = 0, frameCount = 0] = numbersOf(params, 4);
  return {
    width,
    height,
    framesPerSecond: framesPerSecond || 20,
    frameCount,
    pictures: new Map(
      [...media]
        .filter(([key]) => !isSound.has(key))
        .map(([key, bytes]) => [key, toAddress(bytes, 'image/png')]),
    ),
    // What only masks others isn't drawn.
    layers: bytesOf(movie, 4)
      .map(readFields)
      .map((layer) => ({ picture: textOf(layer, 1), frames: readFrames(bytesOf(layer, 2)) }))
      .filter(({ picture }) => !picture.endsWith('.matte')),
    sounds: sounds.flatMap(({ key, fromFrame }) => {
      // A sound without bytes in the file is left out, and the movie is still read.
      const bytes = media.get(key);
      return bytes ? [{ source: toAddress(bytes, 'audio/mpeg'), fromFrame }] : [];
    }),
  };
}

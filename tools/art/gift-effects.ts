// `npm run art:effects` writes what large gifts play over a live room's video: the gift swells up in the middle, and
// small ones rise around it. The files have the format SVGA.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { deflateSync } from 'node:zlib';
import sharp from 'sharp';
import { radians } from './paper/geometry.ts';
import { lantern, lotus, moon, type Thing, treasure } from './paper/things.ts';
import { object } from './pictures/objects.ts';

const EFFECTS: Record<string, Thing> = { lantern, lotus, moon, treasure };
const FOLDER = join(import.meta.dirname, '../../sandbox/live-hub/media/effects');

const WIDTH = 375;
const HEIGHT = 667;
/**
 * 60 frames at 20 a second play for 3 seconds.
 */
const FRAMES_PER_SECOND = 20;
const FRAMES = 60;
/** The side of the picture, in its own pixels. */
const SIDE = 256;

/**
 * A Protocol Buffers varint: seven bits a byte, lowest first, with 128 added while more follow.
 * 300 gives [172, 2], as 300 % 128 + 128 = 172 and 300 / 128 rounds down to 2. Takes whole numbers
 * from 0 up.
 */
const varint = (value: number): number[] =>
  value < 128 ? [value] : [(value % 128) + 128, ...varint(Math.floor(value / 128))];
/**
 * A length-delimited field, wire type 2: bytes(1, [5]) gives [10, 1, 5], which is tag, length and
 * content. Strings and nested messages both go through it.
 */
const bytes = (number: number, content: Uint8Array | readonly number[]): number[] => [
  ...varint(number * 8 + 2),
  ...varint(content.length),
  ...content,
];
const text = (number: number, value: string) => bytes(number, new TextEncoder().encode(value));
const whole = (number: number, value: number) => [...varint(number * 8), ...varint(value)];
/**
 * Wire type 5: four bytes, which the format wants in little-endian order. Float32Array uses the
 * order of the machine.
 */
const float = (number: number, value: number) => [
  ...varint(number * 8 + 5),
  ...new Uint8Array(new Float32Array([value]).buffer),
];
/**
 * The place in the list becomes the field number, so the order of the values matters.
 */
const floats = (values: readonly number[]) => values.flatMap((value, index) => float(index + 1, value));

/** The middle of the picture, its side, how far it is turned, and how opaque it is. */
interface Place {
  x: number;
  y: number;
  side: number;
  turn: number;
  opacity: number;
}

function frame({ x, y, side, turn, opacity }: Place): number[] {
  const scale = side / SIDE;
  const cos = scale * Math.cos(radians(turn));
  const sin = scale * Math.sin(radians(turn));
  const half = SIDE / 2;
  // Scales and turns the picture, then shifts it so that its centre (128, 128) lands on x, y.
  // Unturned at full size, with x = 187.5 and y = 300, the shift is 59.5 and 172.
  const matrix = [cos, sin, -sin, cos, x - half * (cos - sin), y - half * (sin + cos)];
  return [...float(1, opacity), ...bytes(2, floats([0, 0, SIDE, SIDE])), ...bytes(3, floats(matrix))];
}

const between = (share: number) => Math.min(Math.max(share, 0), 1);

/**
 * Grows to full size by frame 9 and swells past it between frames 5 and 15: at frame 10 the side
 * is 190 * 1.12 = 212.8. It fades in over 4 frames and out over the last 12.
 */
function large(moment: number): Place {
  const arrival = between(moment / 9);
  const overshoot = Math.sin(Math.PI * between((moment - 5) / 10)) * 0.12;
  return {
    x: WIDTH / 2,
    y: 300 + 6 * Math.sin(moment / 7),
    side: 190 * (1 - (1 - arrival) ** 3 + overshoot),
    turn: 3 * Math.sin(moment / 9),
    opacity: between(moment / 4) * between((FRAMES - moment) / 12),
  };
}

const small =
  (index: number) =>
  (moment: number): Place => {
    // Each small one sets off 2 frames after the one before and rises for 36: the first from frame
    // 4 to 40, the eleventh from 24 to 60.
    const share = between((moment - 4 - index * 2) / 36);
    return {
      x: 34 + ((index * 137) % (WIDTH - 68)) + 14 * Math.sin(moment / 6 + index),
      y: HEIGHT - 60 - share * (380 + ((index * 61) % 140)),
      side: 34 + ((index * 17) % 26),
      turn: 18 * Math.sin(moment / 8 + index),
      opacity: Math.sin(Math.PI * share),
    };
  };

function movie(picture: Uint8Array): Uint8Array {
  // The large gift comes last, so that it lies over the small ones.
  const layers = [...Array.from({ length: 11 }, (_, index) => small(index)), large];
  const moments = Array.from({ length: FRAMES }, (_, moment) => moment);
  // The picture is stored once, under the key "gift" that every layer names. Each layer must have
  // as many frames as the header tells, so both use FRAMES.
  return Uint8Array.from([
    ...text(1, '2.0.0'),
    ...bytes(2, [
      ...float(1, WIDTH),
      ...float(2, HEIGHT),
      ...whole(3, FRAMES_PER_SECOND),
      ...whole(4, FRAMES),
    ]),
    ...bytes(3, [...text(1, 'gift'), ...bytes(2, picture)]),
    ...layers.flatMap((place) =>
      bytes(4, [...text(1, 'gift'), ...moments.flatMap((moment) => bytes(2, frame(place(moment))))]),
    ),
  ]);
}

mkdirSync(FOLDER, { recursive: true });
for (const [name, thing] of Object.entries(EFFECTS)) {
  const drawing = Buffer.from(object(thing)().svg());
  // Just the width is given, while frame reckons with a square, so the drawing has to be square.
  const picture = await sharp(drawing, { density: 144 }).resize(SIDE).png({ palette: true }).toBuffer();
  // A file of SVGA 2 is the encoded message compressed with zlib.
  const file = deflateSync(movie(picture), { level: 9 });
  writeFileSync(join(FOLDER, `${name}.svga`), file);
  console.log(`${name}.svga  ${Math.ceil(file.length / 1024)} KB`);
}

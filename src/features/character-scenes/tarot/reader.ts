/** A finger on the stage, or where the last one was. */
export interface Pointer {
  x: number;
  y: number;
  down: boolean;
}

export interface Reader {
  time: number;
  gaze: { x: number; y: number };
  sway: number;
  // The hair trails behind the sway like a weight on a spring.
  hairFollow: number;
  hairVelocity: number;
}

export const RESTING_READER: Reader = {
  time: 0,
  gaze: { x: 0, y: 0 },
  sway: 0,
  hairFollow: 0,
  hairVelocity: 0,
};

const BETWEEN_THE_EYES = { x: 188, y: 332 };
const REACH = { x: 120, y: 180 };
const LONGEST_SWING = 14;

const limit = (value: number, most: number) => {
  'worklet';
  return Math.min(Math.max(value, -most), most);
};

/** Where the reader wants to look: at the finger, or about the room. */
export function gazeTarget(pointer: Pointer, time: number): { x: number; y: number } {
  'worklet';
  return pointer.down
    ? {
        x: limit((pointer.x - BETWEEN_THE_EYES.x) / REACH.x, 1),
        y: limit((pointer.y - BETWEEN_THE_EYES.y) / REACH.y, 1),
      }
    : { x: 0.36 * Math.sin(0.42 * time), y: 0.12 * Math.sin(0.31 * time) };
}

/** The reader at a later time. */
export function moveReader(reader: Reader, time: number, pointer: Pointer): Reader {
  'worklet';
  const step = time - reader.time;
  const target = gazeTarget(pointer, time);
  const nearer = 1 - Math.exp(-14 * step);
  const idle =
    Math.sin(
      0.58 * time + 0.16 * Math.sin(0.29 * time) + 0.055 * (Math.sin(0.53 * time + 1.1) - Math.sin(1.1)),
    ) *
    (0.97 + 0.03 * Math.sin(0.17 * time + 0.7));
  const swayTarget = pointer.down ? 0.8 * idle + 0.2 * target.x : idle;
  const sway = reader.sway + (swayTarget - reader.sway) * (1 - Math.exp(-4 * step));
  const pull = 44 * (sway - reader.hairFollow) - 8 * reader.hairVelocity;
  const hairVelocity = reader.hairVelocity + pull * step;
  return {
    time,
    gaze: {
      x: reader.gaze.x + (target.x - reader.gaze.x) * nearer,
      y: reader.gaze.y + (target.y - reader.gaze.y) * nearer,
    },
    sway,
    hairFollow: reader.hairFollow + hairVelocity * step,
    hairVelocity,
  };
}

/** How far the left and the right front lock swing, in pixels of the picture. */
export function hairSwing({ time, sway, hairFollow }: Reader): { x: number; y: number } {
  'worklet';
  const inertia = 14 * (hairFollow - sway);
  return {
    x: limit(5 * Math.sin(1.4 * time) + inertia, LONGEST_SWING),
    y: limit(4.5 * Math.sin(1.18 * time + 1) + 0.9 * inertia, LONGEST_SWING),
  };
}

/**
 * The ring is centred on (248, 248), not (256, 256), and has radius 184. Only the dot is filled.
 */
export const informationCircleOutline = [
  {
    d: 'M248 64C146.39 64 64 146.39 64 248s82.39 184 184 184 184-82.39 184-184S349.61 64 248 64Z',
    stroke: 32,
    filled: false,
  },
  { d: 'M220 220h32v116', stroke: 32, filled: false },
  { d: 'M208 340h88', stroke: 32, filled: false },
  { d: 'M248 130a26 26 0 1 0 26 26 26 26 0 0 0-26-26', filled: true },
];

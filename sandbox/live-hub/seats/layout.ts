export interface Region {
  x: number;
  y: number;
  w: number;
  h: number;
}

export const CANVAS = { w: 720, h: 1280 };

/** The pictures leave room above for the room's name, and below for the chat. */
const TOP = 200;
const HALF = CANVAS.w / 2;
const THIRD = CANVAS.w / 3;

const row = (count: number, y: number, w: number, h: number) =>
  Array.from({ length: count }, (_, index): Region => ({ x: index * w, y, w, h }));

const grid = (count: number, columns: number, size: number) =>
  Array.from({ length: Math.ceil(count / columns) }, (_, index) =>
    row(columns, TOP + index * size, size, size),
  )
    .flat()
    .slice(0, count);

/** Where each picture lies on the canvas: the host alone fills it, and two share its width. */
export function layOut(count: number): Region[] {
  if (count <= 1) return row(count, 0, CANVAS.w, CANVAS.h);
  if (count === 2) return row(2, TOP, HALF, 2 * HALF - 80);
  return count <= 4 ? grid(count, 2, HALF) : grid(count, 3, THIRD);
}

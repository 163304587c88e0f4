export const CARD_WIDTH = 98;
export const CARD_HEIGHT = 170;
export const DECK_SIZE = 22;

/** Where a card lies: its middle, its turn in degrees, and its size. */
export interface Place {
  x: number;
  y: number;
  turn: number;
  scale: number;
}

export interface Table {
  width: number;
  height: number;
}

const MIDDLE = (DECK_SIZE - 1) / 2;
const FAN_TURN = 3.4;
// How far the outer cards hang below the middle one.
const FAN_DROP = 36;
const FAN_SCALE = 0.86;
// What an outer card takes to each side of its middle, turned as it is. None may stick out: a browser would move the
// table to show it whole.
const OUTER_CARD = { x: 74, y: 90 };
export const FAN_HEIGHT = OUTER_CARD.y + FAN_DROP + (CARD_HEIGHT * FAN_SCALE) / 2 + 12;
const CAPTION_HEIGHT = 58;
const GAP = 10;

/** All cards in one pile, before they are spread. */
export const placeInPile = (index: number, { width, height }: Table): Place => ({
  x: width / 2 + (index - MIDDLE) * 0.8,
  y: height - CARD_HEIGHT * 0.75,
  turn: (index - MIDDLE) * 0.5,
  scale: 1,
});

/** Face down in an arc along the lower edge, as wide as the table. */
export function placeInFan(index: number, { width, height }: Table): Place {
  const turn = (index - MIDDLE) * FAN_TURN;
  const angle = (turn * Math.PI) / 180;
  const reach = (width / 2 - OUTER_CARD.x) / Math.sin((MIDDLE * FAN_TURN * Math.PI) / 180);
  return {
    x: width / 2 + Math.sin(angle) * reach,
    y: height - OUTER_CARD.y - FAN_DROP * (1 - (turn / FAN_TURN / MIDDLE) ** 2),
    turn: turn * 0.7,
    scale: FAN_SCALE,
  };
}

/** Below the table, out of sight. */
export const placeAway = (index: number, table: Table): Place => ({
  ...placeInFan(index, table),
  y: table.height + CARD_HEIGHT,
});

/** The places of the chosen cards, in rows as even as possible and as large as the room allows. */
export function placeChosen(count: number, room: Table, hasCaptions: boolean): Place[] {
  const caption = hasCaptions ? CAPTION_HEIGHT : 0;
  const scaleFor = (rows: number) => {
    const columns = Math.ceil(count / rows);
    return Math.min(
      1,
      ((room.width - GAP) / columns - GAP) / CARD_WIDTH,
      ((room.height - GAP) / rows - GAP - caption) / CARD_HEIGHT,
    );
  };
  const rows = [1, 2, 3, 4].reduce((best, candidate) =>
    scaleFor(candidate) > scaleFor(best) ? candidate : best,
  );
  const scale = scaleFor(rows);
  const rowHeight = CARD_HEIGHT * scale + caption + GAP;
  const top = (room.height - rows * rowHeight + GAP) / 2;

  return Array.from({ length: rows }, (_, row) => {
    const length = Math.floor(count / rows) + Number(row < count % rows);
    // Captions want all the width there is.
    const step = hasCaptions ? (room.width - GAP) / length : CARD_WIDTH * scale + GAP;
    return Array.from({ length }, (_, column) => ({
      x: room.width / 2 + (column - (length - 1) / 2) * step,
      y: top + row * rowHeight + (CARD_HEIGHT * scale) / 2,
      turn: 0,
      scale,
    }));
  }).flat();
}

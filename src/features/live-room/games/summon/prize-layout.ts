const CARD = { width: 170, height: 72 };
const GAP = { row: 6, column: 5 };

/** Two in a row. `scale` is 1 on a window of 375. */
export const layOutPrizes = (scale: number) => ({
  card: { width: CARD.width * scale, minHeight: CARD.height * scale },
  gap: { rowGap: GAP.row * scale, columnGap: GAP.column * scale },
  // Phones add up lengths with fewer digits, and break a row that seems a hair too long.
  width: (2 * CARD.width + GAP.column) * scale + 0.1,
});

export type SeatTooltipVariant = 'self' | 'host-locked' | 'host-occupied' | 'host-empty';
export type SeatTooltipPlacement = 'left' | 'center' | 'right';

const ANCHOR = 46;
const ARROW = 16;
const WIDTHS = [100, 164, 240];

/** In points from the anchor's left edge; the arrow, from the box's. Its tip stands over the anchor's middle. */
export function placeSeatTooltip(actionCount: number, placement: SeatTooltipPlacement) {
  const width = WIDTHS[actionCount - 1] ?? 164;
  const left = { left: 0, center: -59, right: ANCHOR - width }[placement];
  const placed = actionCount === 1 ? -27 : left;
  return { width, left: placed, arrowLeft: ANCHOR / 2 - ARROW / 2 - placed };
}

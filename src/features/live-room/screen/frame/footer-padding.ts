const HIGHEST_INSET = 40;

/** Under a live room's controls. A taller inset is a bar of the system's own, which the window already ends above. */
export const getLiveRoomFooterBottomPadding = (bottomInset: number): number =>
  5 + (bottomInset < HIGHEST_INSET ? bottomInset : 0);

/** The gift sheet is this high, where the window is. */
export const LIVE_GIFT_PANEL_HEIGHT = 405;

/** How far above the lower edge the gifts' banners end: they stay in view over the sheet. */
export const LIVE_GIFT_BANNER_BOTTOM = LIVE_GIFT_PANEL_HEIGHT + 30;

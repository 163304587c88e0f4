const ABOVE_VIDEO_CHAT = 269;
/** From here on, the inset is a bar of buttons, which the chat lies over. */
const BUTTON_BAR_INSET = 40;

/** Of a voice room's caption card. Gift notices stand above it. */
export const VOICE_CAPTION_BOTTOM_CLEARANCE = 260;
export const VOICE_GIFT_TO_CAPTION_GAP = 16;
/** So high above the room's lower padding, the chat ends under the captions. */
export const CHAT_BELOW_CAPTIONS = 255;

const CARD_PADDING = 8;
const SPEAKER_LINE = 14;
const CAPTION_LINES = 36;

/** The same for every caption, so that what stands above it keeps its place. */
export const voiceTranslationHeight = (fontScale: number) =>
  Math.ceil(SPEAKER_LINE * fontScale) + Math.ceil(CAPTION_LINES * fontScale) + 2 * CARD_PADDING;

/** How far a video room's captions stand above the screen's lower edge, clear of the chat. */
export const videoCaptionBottom = (safeAreaBottom: number): number =>
  ABOVE_VIDEO_CHAT + (safeAreaBottom >= BUTTON_BAR_INSET ? 0 : safeAreaBottom);

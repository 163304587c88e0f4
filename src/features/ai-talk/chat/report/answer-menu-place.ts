import type { MenuAnchor } from '../timeline/ChatMessageBubble';

const WIDTH = 168;
const HEIGHT = 96;
const MARGIN = 12;

/** Above the finger that asked for it, or below where there is no room. Always inside the window. */
export function getAiResponseMessageMenuStyle(
  { x, y }: MenuAnchor,
  windowHeight: number,
  windowWidth: number,
) {
  const above = y - HEIGHT - MARGIN;
  const top = above >= MARGIN ? above : Math.min(y + MARGIN, windowHeight - HEIGHT - MARGIN);
  const left = Math.min(Math.max(x, MARGIN), windowWidth - WIDTH - MARGIN);
  return { top, left, width: WIDTH };
}

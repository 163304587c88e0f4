import type { LayoutRectangle } from 'react-native';
import type { MasterChatRoomMessage } from '../state/room-message';

const MARGIN = 12;
const GAP = 2;
const HEIGHT = 96;

export interface OpenMenu {
  message: MasterChatRoomMessage;
  /** The bubble's, in the window. */
  frame: LayoutRectangle | null;
}

/** On the bubble's side, towards the middle of the window, and inside it also beside a very long message. */
export function getMeasuredMessageMenuStyle(
  { message, frame }: OpenMenu,
  view: { width: number; height: number },
) {
  const isOwn = message.sender === 'self';
  if (!frame) return { top: view.height / 2, [isOwn ? 'right' : 'left']: MARGIN };
  const { x, y, width, height } = frame;
  return {
    ...(y > view.height / 2
      ? { bottom: Math.max(MARGIN, view.height - y + GAP) }
      : { top: Math.min(y + height + GAP, view.height - HEIGHT - MARGIN) }),
    ...(isOwn ? { right: Math.max(MARGIN, view.width - x - width) } : { left: Math.max(MARGIN, x) }),
  };
}

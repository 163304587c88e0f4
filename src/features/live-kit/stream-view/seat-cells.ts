import type { LiveSeat } from '../seats/seat-state';
import type { Rect } from './shapes';
import { isTaken, type StageLayout } from './stage-layout';

/** A viewer's cells reach a little above the picture. */
const VIEWER_OVERLAP = 2;
const NAME_WIDTH = 0.85;
const PAIR_AVATAR_ROOM = 50;
const MARK_ROOM = 22;

const NOWHERE = { x: 0, y: 0, w: 0, h: 0 };

/** What lies over a seat's picture. Null where nothing of it is in view. */
export function cellOf(
  { region = NOWHERE }: LiveSeat,
  { scale, top, band }: StageLayout,
  isAnchor: boolean,
): Rect | null {
  if (band) {
    const { frame } = band;
    const cellTop = frame.top + band.offset + (region.y - band.y) * band.scale;
    const y = Math.max(cellTop, frame.top);
    const height = Math.min(cellTop + region.h * band.scale, frame.top + frame.height) - y;
    const x = (region.x - band.x) * band.scale;
    return height > 0 ? { x, y, width: region.w * band.scale, height } : null;
  }
  const overlap = isAnchor ? 0 : VIEWER_OVERLAP;
  const height = region.h * scale + overlap;
  const y = region.y * scale + top - overlap;
  return height > 0 ? { x: region.x * scale, y, width: region.w * scale, height } : null;
}

export interface NameTag {
  /** Of two side by side, only the right one has a name, with a small portrait. */
  isPair: boolean;
  isSilent: boolean;
  maxWidth: number;
}

export function nameTagOf(
  seat: LiveSeat,
  seats: LiveSeat[],
  { scale, band }: StageLayout,
  isAnchor: boolean,
): NameTag | null {
  if (isAnchor && seats.length === 1) return null;
  const [one, other, ...more] = seats.filter(isTaken).map(({ region }) => region?.x ?? 0);
  const isPair = one !== undefined && other !== undefined && more.length === 0 && one !== other;
  if (isPair && (seat.region?.x ?? 0) === Math.min(one, other)) return null;
  const width = (seat.region?.w ?? 0) * (band?.scale ?? scale);
  const isSilent = seat.userInfo?.microphoneStatus === 0;
  const pairWidth = Math.max(0, width - PAIR_AVATAR_ROOM - (isSilent ? MARK_ROOM : 0));
  return { isPair, isSilent, maxWidth: isPair ? pairWidth : NAME_WIDTH * width };
}

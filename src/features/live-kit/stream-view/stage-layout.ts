import type { LiveSeat } from '../seats/seat-state';
import { layOutBand, type StageBand } from './guest-band';
import type { Frame, Rect, Size } from './shapes';

interface StageFacts {
  /** Another room or another owner: all that is remembered is forgotten. */
  roomKey: string;
  screen: Size;
  safeWidth: number;
  canvas: { w: number; h: number } | null;
  seats: LiveSeat[];
  /** A viewer sees a wide picture whole, and not its middle. */
  isFitted: boolean;
  /** The host's picture, where its size is known. */
  observed: Size | null;
  hasOtherHosts: boolean;
}

export interface StageLayout {
  /** From canvas units to points. */
  scale: number;
  /** Where the canvas begins on the screen. */
  top: number;
  picture: Frame;
  band: StageBand | null;
  /** A wide picture was there, and its place is kept. */
  isWideRemembered: boolean;
  /** Where a picture shows, for what is drawn around it. */
  videoRegions: Rect[];
}

interface Memory {
  roomKey: string;
  scale: number;
  top: number;
  canvasFrame: Frame | null;
  videoFrame: Frame | null;
}

const isMeasured = (canvas: StageFacts['canvas']): canvas is { w: number; h: number } =>
  canvas !== null && [canvas.w, canvas.h].every((side) => Number.isFinite(side) && side > 0);

export const isTaken = ({ userInfo }: LiveSeat) => Boolean(userInfo?.userID);

/**
 * Says where the room's picture and its seats lie, at every redraw. It remembers the last good places: for a
 * moment the seats, the canvas and the picture's size may disagree, and the picture must not jump.
 */
export function createStageLayout() {
  let memory: Memory = { roomKey: '', scale: 1, top: 0, canvasFrame: null, videoFrame: null };

  function findCanvasFrame({ canvas, seats, isFitted, safeWidth, screen }: StageFacts, top: number) {
    if (!isFitted || seats.length < 2 || !isMeasured(canvas)) return { fits: false, frame: null };
    const frame: Frame = { width: safeWidth, height: (safeWidth * canvas.h) / canvas.w, top };
    return { fits: true, frame: frame.height + 0.5 < screen.height ? frame : null };
  }

  return function layOut(facts: StageFacts): StageLayout {
    const { roomKey, screen, safeWidth, canvas, seats, isFitted, observed, hasOtherHosts } = facts;
    if (memory.roomKey !== roomKey)
      memory = { roomKey, scale: memory.scale, top: 0, canvasFrame: null, videoFrame: null };
    const hasCanvas = isMeasured(canvas);
    if (hasCanvas) memory.scale = safeWidth / canvas.w;
    const { scale } = memory;

    const isWideCanvas = hasCanvas && canvas.w > canvas.h && isFitted && seats.length > 1;
    const centred = isWideCanvas ? Math.max(0, (screen.height - canvas.h * scale) / 2) : 0;
    if (centred > 0) memory.top = centred;
    const top = !hasCanvas && seats.length > 1 ? memory.top : centred;

    const isWide = observed !== null && observed.width > observed.height;
    const videoHeight = isWide
      ? Math.min(screen.height, (screen.width * observed.height) / observed.width)
      : screen.height;
    const wholePicture: Frame = {
      width: screen.width,
      height: videoHeight,
      top: (screen.height - videoHeight) / 2,
    };

    const { fits, frame: canvasFrame } = findCanvasFrame(facts, centred);
    if (isWide) memory.videoFrame = wholePicture;
    else if (observed) memory.videoFrame = null;
    if (observed) memory.canvasFrame = null;
    else if (canvasFrame) memory.canvasFrame = canvasFrame;
    const frame =
      canvasFrame ??
      (fits || observed ? null : memory.canvasFrame) ??
      (isFitted && !isWide ? memory.videoFrame : null);

    const band = isFitted && !hasOtherHosts ? layOutBand(canvas, seats, memory.videoFrame) : null;
    if (band) memory.canvasFrame = band.frame;

    const picture = frame ?? wholePicture;
    const pictureRegion = ({ top: y, width, height }: Frame): Rect => ({ x: 0, y, width, height });
    const seatRegions = seats.flatMap(({ region, ...seat }) =>
      isTaken(seat) && region && region.w > 0 && region.h > 0
        ? [
            {
              x: region.x * scale,
              y: region.y * scale + top,
              width: region.w * scale,
              height: region.h * scale,
            },
          ]
        : [],
    );
    const videoRegions = band
      ? [pictureRegion(band.frame)]
      : seats.length > 1
        ? seatRegions
        : [pictureRegion(picture)];
    return { scale, top, picture, band, isWideRemembered: memory.videoFrame !== null, videoRegions };
  };
}

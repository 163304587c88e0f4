export const FRAMES_PER_SECOND = 15;

export type PaintedTrack = ReturnType<typeof paintTrack>;

/** A video that is painted frame by frame. By a timer: a window that is covered gets no animation frames. */
export function paintTrack(paint: (pen: CanvasRenderingContext2D) => void) {
  const canvas = document.createElement('canvas');
  const pen = canvas.getContext('2d', { alpha: false }) as CanvasRenderingContext2D;
  paint(pen);
  const timer = setInterval(() => paint(pen), 1000 / FRAMES_PER_SECOND);
  const track = canvas.captureStream().getVideoTracks()[0] as MediaStreamTrack;
  return {
    track,
    stop() {
      clearInterval(timer);
      track.stop();
    },
  };
}

export function sizeCanvas({ canvas }: CanvasRenderingContext2D, width: number, height: number) {
  if (canvas.width !== width || canvas.height !== height) Object.assign(canvas, { width, height });
}

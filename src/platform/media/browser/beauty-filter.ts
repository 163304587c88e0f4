import type { Beauty } from '../types';
import { keepPlaying } from './autoplay';
import { type PaintedTrack, paintTrack, sizeCanvas } from './painted-track';

function filterOf({ smooth, whiten, ruddy }: Beauty) {
  const colour = `brightness(${1 + 0.25 * whiten}) sepia(${0.15 * ruddy}) saturate(${1 + 0.5 * ruddy})`;
  return smooth > 0 ? `${colour} blur(${1.2 * smooth}px)` : colour;
}

export function applyBeauty(camera: MediaStreamTrack, getBeauty: () => Beauty): PaintedTrack {
  const video = Object.assign(document.createElement('video'), { muted: true, playsInline: true });
  video.srcObject = new MediaStream([camera]);
  const stopTrying = keepPlaying(video);
  const painted = paintTrack((pen) => {
    if (video.videoWidth === 0) return;
    sizeCanvas(pen, video.videoWidth, video.videoHeight);
    pen.filter = filterOf(getBeauty());
    pen.drawImage(video, 0, 0);
  });
  return {
    track: painted.track,
    stop() {
      stopTrying();
      painted.stop();
      video.srcObject = null;
    },
  };
}

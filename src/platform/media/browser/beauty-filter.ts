import type { CameraLook } from '../camera-look';
import type { Beauty } from '../types';
import { keepPlaying } from './autoplay';
import { type PaintedTrack, paintTrack, sizeCanvas } from './painted-track';

const SVG = 'http://www.w3.org/2000/svg';
let filters = 0;

/** A canvas sharpens only by a filter that stands in the page. */
function createSharpener() {
  const drawing = document.createElementNS(SVG, 'svg');
  const filter = drawing.appendChild(document.createElementNS(SVG, 'filter'));
  const matrix = filter.appendChild(document.createElementNS(SVG, 'feConvolveMatrix'));
  filter.id = `sharpen-${++filters}`;
  filter.setAttribute('color-interpolation-filters', 'sRGB');
  matrix.setAttribute('preserveAlpha', 'true');
  drawing.style.cssText = 'position: absolute; width: 0; height: 0';
  document.body.append(drawing);
  return {
    filterOf(strength: number) {
      matrix.setAttribute(
        'kernelMatrix',
        `0 ${-strength} 0 ${-strength} ${1 + 4 * strength} ${-strength} 0 ${-strength} 0`,
      );
      return `url(#${filter.id})`;
    },
    end: () => drawing.remove(),
  };
}

function filterOf({ smooth, whiten, ruddy }: Beauty) {
  const colour = `brightness(${1 + 0.25 * whiten}) sepia(${0.15 * ruddy}) saturate(${1 + 0.5 * ruddy})`;
  return smooth > 0 ? `${colour} blur(${1.2 * smooth}px)` : colour;
}

/** Where a sticker hangs, in shares of the picture's width and height. */
const STICKER_PLACES = [
  [0.22, 0.2],
  [0.5, 0.12],
  [0.78, 0.2],
] as const;

function paintSticker(pen: CanvasRenderingContext2D, sticker: string) {
  const { width, height } = pen.canvas;
  pen.filter = 'none';
  pen.font = `${width * 0.14}px sans-serif`;
  pen.textAlign = 'center';
  for (const [index, [x, y]] of STICKER_PLACES.entries()) {
    const sway = Math.sin(performance.now() / 400 + index) * 0.015;
    pen.fillText(sticker, x * width, (y + sway) * height);
  }
}

interface Paint {
  beauty: Beauty;
  look: CameraLook | null;
}

export function applyBeauty(camera: MediaStreamTrack, getPaint: () => Paint): PaintedTrack {
  const video = Object.assign(document.createElement('video'), { muted: true, playsInline: true });
  video.srcObject = new MediaStream([camera]);
  const stopTrying = keepPlaying(video);
  const sharpener = createSharpener();
  const painted = paintTrack((pen) => {
    if (video.videoWidth === 0) return;
    sizeCanvas(pen, video.videoWidth, video.videoHeight);
    const { beauty, look } = getPaint();
    const sharp = beauty.sharpen ? `${sharpener.filterOf(beauty.sharpen)} ` : '';
    pen.filter = `${sharp}${filterOf(beauty)} ${look?.filter ?? ''}`;
    pen.drawImage(video, 0, 0);
    if (look?.sticker) paintSticker(pen, look.sticker);
  });
  return {
    track: painted.track,
    stop() {
      stopTrying();
      painted.stop();
      sharpener.end();
      video.srcObject = null;
    },
  };
}

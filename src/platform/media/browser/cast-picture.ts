import { resolvePictureUrl } from '@/core/addresses/media-url';
import type { CastLook } from './cast-voice';
import { paintTrack, sizeCanvas } from './painted-track';

const WIDTH = 360;
const HEIGHT = 640;
const RADIUS = 132;
const NIGHT = ['#1B1040', '#4A1F96', '#B8629C'];
const LAMPLIGHT = '#FFE2A8';
const STARS = 28;

type Pen = CanvasRenderingContext2D;

function disc(pen: Pen, x: number, y: number, radius: number) {
  pen.beginPath();
  pen.arc(x, y, radius, 0, 2 * Math.PI);
}

function paintNight(pen: Pen, seconds: number) {
  const sky = pen.createLinearGradient(0, 0, 0, HEIGHT);
  for (const [index, colour] of NIGHT.entries()) sky.addColorStop(index / (NIGHT.length - 1), colour);
  pen.fillStyle = sky;
  pen.fillRect(0, 0, WIDTH, HEIGHT);
  pen.fillStyle = LAMPLIGHT;
  for (let star = 0; star < STARS; star++) {
    pen.globalAlpha = 0.45 + 0.4 * Math.sin(seconds * 1.3 + star * 2.1);
    disc(pen, (star * 137) % WIDTH, (star * star * 53) % HEIGHT, 1 + (star % 3) * 0.6);
    pen.fill();
  }
}

function paintPortrait(pen: Pen, portrait: HTMLImageElement) {
  disc(pen, 0, 0, RADIUS);
  pen.fill();
  pen.clip();
  const { naturalWidth, naturalHeight } = portrait;
  if (portrait.complete && naturalWidth > 0) {
    const side = Math.min(naturalWidth, naturalHeight);
    return pen.drawImage(
      portrait,
      (naturalWidth - side) / 2,
      0,
      side,
      side,
      -RADIUS,
      -RADIUS,
      2 * RADIUS,
      2 * RADIUS,
    );
  }
  pen.fillStyle = NIGHT[1] as string;
  disc(pen, 0, -0.2 * RADIUS, 0.36 * RADIUS);
  pen.fill();
  disc(pen, 0, RADIUS, 0.75 * RADIUS);
  pen.fill();
}

/** A seeded person's camera: their portrait, which breathes, and nods and glows while they speak. */
export function paintCastPicture({ avatarUrl }: CastLook, isSpeaking: () => boolean) {
  const portrait = Object.assign(new Image(), { crossOrigin: 'anonymous' });
  if (avatarUrl) portrait.src = resolvePictureUrl(avatarUrl);
  return paintTrack((pen) => {
    const seconds = performance.now() / 1000;
    const voice = isSpeaking() ? Math.abs(Math.sin(seconds * 7)) : 0;
    sizeCanvas(pen, WIDTH, HEIGHT);
    pen.save();
    paintNight(pen, seconds);
    pen.translate(WIDTH / 2, 0.44 * HEIGHT + 4 * Math.sin(seconds * 1.4) + 3 * voice);
    pen.rotate(0.025 * Math.sin(seconds * 0.8));
    pen.globalAlpha = 0.2;
    for (const reach of [8 + 6 * voice, 18 + 14 * voice]) {
      disc(pen, 0, 0, RADIUS + reach);
      pen.fill();
    }
    pen.globalAlpha = 1;
    paintPortrait(pen, portrait);
    pen.restore();
  });
}

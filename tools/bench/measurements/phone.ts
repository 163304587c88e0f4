import { spawnSync } from 'node:child_process';
import { mkdirSync, readFileSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { type Box, listBoxes } from '../../../e2e/phone/layout/box';
import { loadPicture } from '../../../e2e/phone/layout/pictures';
import type { Figures } from '../measurement';

const FOLDER = resolve('.cache/bench/phone');
const DENSITY = 3;
const BYTES_PER_PIXEL = 4;

/**
 * What Node can reckon of an Android phone: the script that runs before the home is there, and the bitmaps that pages
 * hold. What the drawing engine keeps for a moving scene comes on top.
 */
export default async function reckonPhone(): Promise<Figures> {
  rmSync(FOLDER, { recursive: true, force: true });
  mkdirSync(FOLDER, { recursive: true });
  const { status } = spawnSync('npx', ['tsx', 'e2e/phone/run.ts', 'android', 'a phone'], {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: {
      ...process.env,
      PHONE_CONFIG: resolve('tools/bench/phone/jest.config.cjs'),
      LAYOUT_FOLDER: FOLDER,
      LAYOUT_PHONE: 'android',
    },
  });
  if (status !== 0) throw new Error('The pages could not be opened as on a phone');

  const evaluated = readFileSync(`${FOLDER}/evaluated`, 'utf8').split('\n');
  const ours = evaluated.filter(
    (file) => /\/(?:app|src|packages)\//.test(file) && !file.includes('node_modules'),
  );
  const texts = ours.filter((file) => file.includes('/i18n/catalogs/'));
  return {
    'phone: our modules evaluated until the home is there': `${ours.length - texts.length}`,
    'phone: files of texts evaluated until then': `${texts.length}`,
    'phone: pictures of the login page, MB': megabytesOf('login'),
    'phone: pictures of the talk, MB': megabytesOf('talk'),
    'phone: pictures of a party room, MB': megabytesOf('party-room-2'),
  };
}

function megabytesOf(page: string): string {
  const windows: Box[] = JSON.parse(readFileSync(`${FOLDER}/a-phone-shows-${page}.json`, 'utf8'));
  // A picture that is shown twice is held once.
  const pixels = new Map(windows.flatMap((window) => listBoxes(window)).map(bitmapOf));
  const sum = [...pixels.values()].reduce((total, count) => total + count, 0);
  return ((sum * BYTES_PER_PIXEL) / 2 ** 20).toFixed(1);
}

let drawings = 0;

/** Its name, and its pixels. Gradients need none on Android. */
function bitmapOf({ type, source, width, height }: Box): [string, number] {
  const shown = width * height * DENSITY ** 2;
  if (type.startsWith('RNSVGSvg')) return [`drawing ${++drawings}`, shown];
  const picture = source && loadPicture(source);
  if (!picture) return ['', 0];
  const whole = picture.width() * picture.height();
  // React Native's own view decodes a file of the app at its full size, the other kind at the size of its frame.
  return type === 'Image' ? [source, whole] : [`${source} ${width}`, Math.min(whole, shown)];
}

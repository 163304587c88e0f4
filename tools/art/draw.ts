// `npm run art` draws every picture whose drawing has changed; `npm run art -- tabs/ hero` only those whose name holds a word.
import { createHash } from 'node:crypto';
import { existsSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import type { Picture } from './picture.ts';
import { pictures } from './pictures/index.ts';

const ASSETS = join(import.meta.dirname, '../../src/assets');
const RECORD = join(import.meta.dirname, 'drawn.json');

/**
 * Fingerprints of the last run by file name; empty when there is no record yet.
 */
const drawn: Record<string, string> = existsSync(RECORD) ? JSON.parse(readFileSync(RECORD, 'utf8')) : {};

async function draw(picture: Picture): Promise<void> {
  const stack = picture.draw();
  const svg = stack.svg();
  const { part, width, height, quality = picture.file.endsWith('.png') ? 100 : 86 } = picture;
  // Covers the drawing, the crop, the size and the quality, but not the other encoder options.
  // After changing those, remove the entries from drawn.json to have the pictures drawn again.
  const fingerprint = createHash('sha256')
    .update(JSON.stringify([svg, part, width, height, quality]))
    .digest('hex')
    .slice(0, 16);
  const file = join(ASSETS, picture.file);
  if (drawn[picture.file] === fingerprint && existsSync(file)) return;

  let image = sharp(Buffer.from(svg), { unlimited: true });
  if (stack.backdrop) {
    // The drawing reaches beyond its frame by the bleed on each side; this cuts it back to the
    // frame.
    const frame = { left: stack.bleed, top: stack.bleed, width: stack.width, height: stack.height };
    image = image.extract(frame).removeAlpha();
  }
  // Renders to pixels first, so that the crop and the resize below work on the finished frame. The
  // light compression saves time on a buffer that is soon thrown away.
  const full = sharp(await image.png({ compressionLevel: 1 }).toBuffer());
  // Sharp changes the instance in place, so the result needn't be kept. The crop comes before the
  // resize and is measured in unscaled pixels.
  if (part) full.extract(part);
  if (width) full.resize({ width, height, fit: height ? 'fill' : 'cover' });
  if (picture.file.endsWith('.png')) full.png({ palette: true, quality, dither: 0, effort: 10 });
  else full.webp({ quality, alphaQuality: 90, effort: 6, smartSubsample: true });
  mkdirSync(dirname(file), { recursive: true });
  const { size } = await full.toFile(file);
  // Noted after the file is written, so a picture that failed isn't taken for done.
  drawn[picture.file] = fingerprint;
  console.log(`${picture.file}  ${Math.ceil(size / 1024)} KB`);
}

const words = process.argv.slice(2);
const chosen = pictures.filter(({ file }) => !words.length || words.some((word) => file.includes(word)));
const waiting = [...chosen];
const worker = async (): Promise<void> => {
  // shift runs without a pause between workers, so no two of them get the same picture.
  for (let next = waiting.shift(); next; next = waiting.shift()) await draw(next);
};
await Promise.all(Array.from({ length: Math.min(4, availableParallelism()) }, worker));

/**
 * Sorted, because the workers finish in varying order and the record should change only where a
 * picture did.
 */
const known = Object.fromEntries(
  Object.entries(drawn).sort(([first], [second]) => (first < second ? -1 : 1)),
);
writeFileSync(RECORD, `${JSON.stringify(known, null, 2)}\n`);

/*
 * Reads each picture's size to lay out a row, then draws captions and pictures onto one dark
 * canvas as wide and high as that row needs.
 */
import sharp, { type OverlayOptions } from 'sharp';

const GAP = 12;
const TITLE_HEIGHT = 30;

/** Puts pictures side by side, each under its title. */
export async function writeSheet(pictures: { title: string; file: string }[], to: string) {
  const layers: OverlayOptions[] = [];
  let left = GAP;
  let tallest = 0;
  for (const { title, file } of pictures) {
    const { width, height } = await sharp(file).metadata();
    const caption = `<svg width="${width}" height="${TITLE_HEIGHT}"><text y="21" font-family="sans-serif" font-size="16" fill="white">${title}</text></svg>`;
    layers.push({ input: Buffer.from(caption), left, top: 0 }, { input: file, left, top: TITLE_HEIGHT });
    // After the last picture this is the canvas's width, right margin included: two pictures of
    // 390 give 12 + 390 + 12 + 390 + 12 = 816.
    left += width + GAP;
    tallest = Math.max(tallest, height);
  }
  await sharp({
    create: { width: left, height: TITLE_HEIGHT + tallest + GAP, channels: 3, background: '#333333' },
  })
    .composite(layers)
    .toFile(to);
}

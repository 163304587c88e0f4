// `npm run art:film` writes what dear gifts play over a room: the gift rises out of the clouds. The castle's film is
// also that of the gift animation's lab. With a gift's name, it writes that film alone.
// A film has no transparency, so its left half holds the colours and its right half, in grey, how opaque they are.
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from 'playwright-core';
import sharp from 'sharp';
import { findBrowser } from '../browser.ts';
import { cut, gild } from './paper/cut.ts';
import { discs, outline, roundedBox, star } from './paper/geometry.ts';
import { crown, rocket } from './paper/gifts.ts';
import { type ColourPair, cloud } from './paper/sky.ts';
import { PaperStack } from './paper/stack.ts';
import { lantern, lotus, moon, type Thing, treasure, twoHearts } from './paper/things.ts';

/**
 * One half of the frame. The recorded canvas is twice as wide, so a film measures 800 by 400.
 */
const SIDE = 400;
const SECONDS = 3.4;
const ROOT = join(import.meta.dirname, '../..');
const FOLDER = join(ROOT, 'sandbox/live-gifts/media/films');
const LAB_FILE = join(ROOT, 'src/assets/party/vap-demo.mp4');

/**
 * Drawn in this order, so the middle tower lies over the outer two. Their centres, `x + width /
 * 2`, are 119, 281 and 200, which keeps the castle even about the middle of the sheet.
 */
const TOWERS = [
  { x: 92, width: 54, top: 190, colours: ['#C98BFF', '#6A22CC'] },
  { x: 254, width: 54, top: 178, colours: ['#C98BFF', '#6A22CC'] },
  { x: 166, width: 68, top: 130, colours: ['#FFB9D4', '#C2376B'] },
];

function castle(): PaperStack {
  const stack = new PaperStack(SIDE, SIDE);
  cut(stack, roundedBox(104, 238, 192, 120, 8), ['#E2B8FF', '#8D48F0'], { lift: 6 });
  for (const { x, width, top, colours } of TOWERS) {
    // The height is counted back from 360, so a new `top` makes a tower taller or shorter without
    // moving its foot.
    cut(stack, roundedBox(x, top, width, 360 - top, 6), colours, { lift: 6 });
    // The eaves reach 10 past each wall. For the middle tower the points are 156,136, then 200,66
    // and 244,136.
    const roof = `${x - 10},${top + 6}* ${x + width / 2},${top - 64}* ${x + width + 10},${top + 6}*`;
    cut(stack, outline(roof), ['#FFD868', '#EE8218'], { grow: 2, lift: 4 });
    stack.hole(roundedBox(x + width / 2 - 8, top + 28, 16, 28, 8), 5);
    gild(stack, star(x + width / 2, top - 72, 10), { grow: 2, lift: 2 });
  }
  stack.hole(roundedBox(182, 296, 36, 70, 18), 8);
  return stack;
}

/**
 * Gives back a function, so a gift is drawn only when its own film is made.
 */
const standing = (thing: Thing) => () => {
  const stack = new PaperStack(SIDE, SIDE);
  stack.group('translate(200 214) scale(2.3)', () => thing(stack));
  return stack;
};

/**
 * Each key is both the file's name and the word the command line accepts.
 */
const FILMS: Record<string, () => PaperStack> = {
  lantern: standing(lantern),
  lotus: standing(lotus),
  moon: standing(moon),
  treasure: standing(treasure),
  'sky-rocket': standing(rocket),
  'supreme-crown': standing(crown),
  'galaxy-heart': standing(twoHearts),
  'dream-castle': castle,
};

function clouds(): PaperStack {
  const stack = new PaperStack(SIDE, SIDE);
  const steps: readonly ColourPair[] = [
    ['#FFD6E6', '#E9C9FF'],
    ['#FFFFFF', '#F6EAFF'],
  ];
  cloud(stack, discs('40,0,20 92,346,38 160,330,46 236,336,44 306,348,38 360,0,20'), 378, { steps });
  return stack;
}

const toPicture = async (stack: PaperStack) =>
  `data:image/png;base64,${(await sharp(Buffer.from(stack.svg())).png().toBuffer()).toString('base64')}`;

/** Runs in the browser. */
async function film({ pictures, side, seconds }: { pictures: string[]; side: number; seconds: number }) {
  const load = async (source: string) => {
    const picture = Object.assign(new Image(), { src: source });
    await picture.decode();
    return picture;
  };
  // The order must match the array built in the loop at the end: the gift first, the clouds
  // second.
  const [tower, foot] = await Promise.all(pictures.map(load));
  const sheet = (width: number) => {
    const canvas = Object.assign(document.createElement('canvas'), { width, height: side });
    return canvas.getContext('2d', { willReadFrequently: true }) as CanvasRenderingContext2D;
  };
  const [scene, mask, frame] = [sheet(side), sheet(side), sheet(2 * side)];

  function draw(time: number) {
    // Quick at first, then slowing to a stop at 1.3 seconds. At 0.65 the share is 1 - 0.5 ** 3 =
    // 0.875, so the gift is still about 21 pixels low.
    const rise = 1 - (1 - Math.min(1, time / 1.3)) ** 3;
    const fade = Math.min(1, time / 0.4, (seconds - time) / 0.5);
    scene.clearRect(0, 0, side, side);
    scene.globalAlpha = Math.max(0, fade);
    if (tower) scene.drawImage(tower, 0, (1 - rise) * 170);
    // What is still below the clouds stays unseen.
    scene.clearRect(0, 372, side, side);
    // Must follow the clearing of the lower strip, which would otherwise wipe the clouds away too.
    if (foot) scene.drawImage(foot, Math.sin(time * 1.6) * 6, 0);
    for (let index = 0; index < 14; index++) {
      // Worked out from the index instead of at random, so every spark keeps its place from frame
      // to frame. Index 3 stands at 11,3.
      const [x, y] = [(index * 137) % side, (index * 71) % 210];
      scene.globalAlpha = Math.max(0, fade) * (0.5 + 0.5 * Math.sin(time * 5 + index));
      scene.fillStyle = index % 2 ? '#FFD868' : '#FFFFFF';
      scene.beginPath();
      // An angle of 7 is more than a full turn, so the circle closes.
      scene.arc(x, y, 3 + (index % 3), 0, 7);
      scene.fill();
    }
    // `copy` replaces the whole mask, so nothing of the last frame stays. `source-in` then turns
    // every colour white but keeps its opacity.
    mask.globalCompositeOperation = 'copy';
    mask.drawImage(scene.canvas, 0, 0);
    mask.globalCompositeOperation = 'source-in';
    mask.fillStyle = '#FFFFFF';
    mask.fillRect(0, 0, side, side);
    // The black ground turns opacity into grey: white at half opacity becomes middle grey. It also
    // darkens half-clear colours on the left by the same share.
    frame.fillStyle = '#000000';
    frame.fillRect(0, 0, 2 * side, side);
    frame.drawImage(scene.canvas, 0, 0);
    frame.drawImage(mask.canvas, side, 0);
  }

  draw(0);
  const recorder = new MediaRecorder(frame.canvas.captureStream(30), {
    mimeType: 'video/mp4;codecs=avc1.42E01E',
    videoBitsPerSecond: 1_100_000,
  });
  const parts: Blob[] = [];
  recorder.ondataavailable = ({ data }) => parts.push(data);
  // Set up before `stop()` is called. The recorder hands over its last data before this event, so
  // `parts` is complete once the promise resolves.
  const stopped = new Promise((resolve) => {
    recorder.onstop = resolve;
  });
  recorder.start();
  const startedAt = performance.now();
  // The recorder works in real time, so the motion follows the clock. A slow frame makes the film
  // less smooth but not longer.
  for (let time = 0; time < seconds; time = (performance.now() - startedAt) / 1000) {
    draw(time);
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  await stopped;
  return Array.from(new Uint8Array(await new Blob(parts).arrayBuffer()));
}

const browser = await chromium.launch({ executablePath: await findBrowser(), args: ['--no-sandbox'] });
const page = await browser.newPage();
// The compiler's helper for names doesn't exist in the page.
await page.evaluate('globalThis.__name = (value) => value');
mkdirSync(FOLDER, { recursive: true });
/**
 * Rendered once and shared by all the films.
 */
const foot = await toPicture(clouds());
const [, , wanted] = process.argv;
for (const [name, draw] of Object.entries(FILMS)) {
  // Without a name every film is written; a name that isn't a key of `FILMS` writes none.
  if (wanted && wanted !== name) continue;
  const pictures = [await toPicture(draw()), foot];
  const bytes = Buffer.from(await page.evaluate(film, { pictures, side: SIDE, seconds: SECONDS }));
  writeFileSync(join(FOLDER, `${name}.mp4`), bytes);
  if (name === 'dream-castle') writeFileSync(LAB_FILE, bytes);
  console.log(`${name}.mp4  ${Math.ceil(bytes.length / 1024)} KB`);
}
await browser.close();

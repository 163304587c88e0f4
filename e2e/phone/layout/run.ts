import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { resolve } from 'node:path';
import { type Box, listBoxes, type Rect } from './box';
import { closeBrowser, layOutInBrowser } from './browser';

/**
 * npm run layout [-- word...]: the cases of the run as a phone, laid out by the phone's own engine and drawn, and where a
 * browser would put the same views. The words are those of `npm run test:android`.
 */
const FOLDER = resolve(process.env.LAYOUT_FOLDER ?? '.cache/layout');
const LEAST = 4;
const PAGES_AT_ONCE = 4;

const differs = (here: number, there: number) =>
  Math.abs(here - there) > Math.max(LEAST, 0.04 * Math.max(here, there));

interface Difference {
  from: string;
  what: string;
  by: number;
}

/** Where a difference begins. What only follows from it is left out. */
function compare(window: Box, rects: Rect[]): Difference[] {
  const boxes = listBoxes(window);
  const parents = new Map(boxes.flatMap((box) => box.children.map((child) => [child, box] as const)));
  const wrong = new Map<Box, { width: boolean; height: boolean }>();
  const rectOf = new Map(boxes.map((box, place) => [box, rects[place] ?? box]));
  for (const [box, rect] of rectOf) {
    const isSeen = box.width * box.height > 0 || rect.width * rect.height > 0;
    wrong.set(box, {
      width: isSeen && differs(box.width, rect.width),
      height: isSeen && differs(box.height, rect.height),
    });
  }
  const isAnyWrong = (others: Box[], side: 'width' | 'height') =>
    others.some((other) => wrong.get(other)?.[side]);
  return [...rectOf].flatMap(([box, rect]) => {
    if (Math.max(box.width * box.height, rect.width * rect.height) === 0) return [];
    const parent = parents.get(box);
    const above = parent && rectOf.get(parent);
    const around = parent ? [parent, ...parent.children] : [];
    const shiftX = parent && above ? box.x - parent.x - (rect.x - above.x) : 0;
    const shiftY = parent && above ? box.y - parent.y - (rect.y - above.y) : 0;
    // Widths follow from what is outside, heights from what is inside, places from what stands beside.
    const causes = {
      width: wrong.get(box)?.width && !isAnyWrong(parent ? [parent] : [], 'width') && box.width - rect.width,
      height: wrong.get(box)?.height && !isAnyWrong(box.children, 'height') && box.height - rect.height,
      left: Math.abs(shiftX) > LEAST && !isAnyWrong(around, 'width') && shiftX,
      top: Math.abs(shiftY) > LEAST && !isAnyWrong(around, 'height') && shiftY,
    };
    const told = Object.entries(causes).filter(([, by]) => by) as [string, number][];
    if (told.length === 0) return [];
    const sizes = [box, rect].map(({ width, height }) => `${Math.round(width)} x ${Math.round(height)}`);
    const text = box.runs?.map((run) => run.text).join('') ?? '';
    const name = box.testID ?? (text ? `"${text.slice(0, 40)}"` : box.type.replace(/.*_/, ''));
    const offsets = told.map(([side, by]) => `${side} ${by > 0 ? '+' : ''}${Math.round(by)}`).join(', ');
    return {
      from: box.from ?? '',
      what: `${name}: ${offsets} (${sizes[0]}, in a browser ${sizes[1]})`,
      by: Math.max(...told.map(([, by]) => Math.abs(by))),
    };
  });
}

if (!process.env.LAYOUT_KEPT) {
  rmSync(FOLDER, { recursive: true, force: true });
  const system = process.env.LAYOUT_PHONE === 'iphone' ? 'ios' : 'android';
  spawnSync('npx', ['tsx', 'e2e/phone/run.ts', system, ...process.argv.slice(2)], {
    stdio: 'inherit',
    env: { ...process.env, LAYOUT_FOLDER: FOLDER, PHONE_CONFIG: 'layout/jest.config.cjs' },
  });
}

const compared = new Set<string>();
const found = new Map<string, Difference & { pages: Set<string> }>();
const waiting = readdirSync(FOLDER).filter((file) => file.endsWith('.json'));

async function comparePages() {
  for (let file = waiting.pop(); file; file = waiting.pop()) {
    for (const window of JSON.parse(readFileSync(`${FOLDER}/${file}`, 'utf8')) as Box[]) {
      // Many cases end on the same page.
      const places = JSON.stringify(
        listBoxes(window).map(({ from, x, y, width, height }) => [from, x, y, width, height]),
      );
      if (compared.has(places)) continue;
      compared.add(places);
      for (const difference of compare(window, await layOutInBrowser(window))) {
        const known = found.get(difference.from);
        const pages = (known?.pages ?? new Set()).add(file.replace('.json', ''));
        found.set(difference.from, { ...(known && known.by >= difference.by ? known : difference), pages });
      }
    }
  }
}
await Promise.all(Array.from({ length: PAGES_AT_ONCE }, comparePages));
await closeBrowser();

for (const { from, what, pages } of [...found.values()].sort((one, other) => other.by - one.by)) {
  const [first, ...others] = pages;
  console.log(`${from}\n  ${what}\n  ${first}${others.length > 0 ? `, and ${others.length} more` : ''}`);
}
console.log(`${found.size} places differ on ${compared.size} screens. Pictures: ${FOLDER}`);

/*
 * Lists the pictures for the marketing popups: a row of scenes, each one a paper thing on a
 * medallion, and the panel that stands behind them. The scenes share a single recipe through badge
 * and differ in name, tones and thing, while the panel is drawn by hand on a stack of its own.
 */
import { cut, gild } from '../paper/cut.ts';
import { roundedBox, sparkle } from '../paper/geometry.ts';
import { MEDALLION, type MedallionTones } from '../paper/medallion.ts';
import { PaperStack } from '../paper/stack.ts';
import {
  bean,
  calendar,
  checklist,
  compass,
  document,
  envelope,
  gift,
  hourglass,
  identityCard,
  lantern,
  liveScreen,
  moon,
  openBook,
  scroll,
  speechBubble,
  sun,
  type Thing,
  teacup,
  ticket,
  twoHearts,
} from '../paper/things.ts';
import type { Picture } from '../picture.ts';
import { badge } from './objects.ts';

/**
 * The first item becomes the file's name under toast-map/, so it must stay unique; the order of
 * rows decides nothing but the order of the list.
 */
const SCENES: [string, MedallionTones, Thing][] = [
  ['toast-162269639-4', MEDALLION.rose, calendar],
  ['toast-162269639', MEDALLION.rose, twoHearts],
  ['toast-162269639-3', MEDALLION.night, lantern],
  ['emotion-peak-follow-up', MEDALLION.mint, teacup],
  ['toast-162269640', MEDALLION.blue, identityCard],
  ['toast-162269640-3', MEDALLION.blue, sun],
  ['toast-162269641', MEDALLION.violet, compass],
  ['free-uses-remaining', MEDALLION.gold, ticket],
  ['invite-friend-success', MEDALLION.rose, envelope],
  ['toast-162269640-1', MEDALLION.coral, liveScreen],
  ['toast-162269639-2', MEDALLION.night, moon],
  ['membership-benefits-expired', MEDALLION.gold, hourglass],
  ['toast-162269639-1', MEDALLION.violet, speechBubble],
  ['points-credited-notification', MEDALLION.gold, bean],
  ['toast-162269640-2', MEDALLION.violet, document],
  ['no-conversation-for-3-days', MEDALLION.mint, openBook],
  ['invite-friend-success-1', MEDALLION.gold, gift],
  ['task-completed', MEDALLION.mint, checklist],
  ['toast-162269640-4', MEDALLION.coral, scroll],
];

/** An arch in steps. The scene's icon stands in its top, and the popup's card covers its foot. */
function backPanel() {
  const stack = new PaperStack(442, 504, { grain: 0.1 });
  // The inset narrows both sides and lowers the top, but the foot stays at y 480: 10 + 16 + 470 -
  // 16 for the second step. The radius shrinks by the same amount, 150 to 134, which keeps the
  // bands even round the curve.
  const arch = (inset: number) =>
    roundedBox(14 + inset, 10 + inset, 414 - 2 * inset, 470 - inset, 150 - inset);
  cut(stack, arch(0), ['#A047FF', '#5F1FC2'], { lift: 6 });
  cut(stack, arch(16), ['#DDB2FF', '#B57BFF'], { lift: 4 });
  cut(stack, arch(32), ['#FFF6DC', '#FFC9DE'], { lift: 4 });
  // The two sparkles mirror each other about the middle: 106 + 336 = 442.
  for (const x of [106, 336]) gild(stack, sparkle(x, 112, 18), { lift: 2 });
  return stack;
}

export const marketing: Picture[] = [
  ...SCENES.map(([name, tones, thing]) => ({
    file: `toast-map/${name}.webp`,
    width: 200,
    draw: badge(tones, thing, 1.05),
  })),
  { file: 'toast-map/marketing-popup-back-panel.webp', draw: backPanel },
];

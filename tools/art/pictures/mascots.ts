/*
 * Draws the hare pictures, plus two that go without the whole hare: the empty search and the
 * copied link. mascot covers the common case, a hare on a square stack holding one thing, with a
 * style for what it wears. The table at the end ties each drawing to a path and a width, and the
 * exported list adds the file ending and a shared quality.
 */
import { cut, gild } from '../paper/cut.ts';
import { circle, discs, outline, ribbon, sparkle } from '../paper/geometry.ts';
import { type HareStyle, hare, hareHead, starBand } from '../paper/hare.ts';
import { waxingMoon } from '../paper/lamp.ts';
import { type ColourPair, cloud } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import {
  bean,
  calendar,
  checklist,
  coin,
  envelope,
  hourglass,
  identityCard,
  magnifier,
  moon,
  openBook,
  scroll,
  shield,
  speechBubble,
  type Thing,
  twoHearts,
  wallet,
} from '../paper/things.ts';
import type { Picture } from '../picture.ts';

/**
 * Pairs for the hare's cape, each from a deep shade to a bright one.
 */
const GOLD: ColourPair = ['#B8405A', '#FFA23A'];
const GREEN: ColourPair = ['#0F6B5E', '#3FBFA0'];
const ROSE: ColourPair = ['#8A1F7A', '#FC65B0'];
const BLUE: ColourPair = ['#3B3FB8', '#7F9BFF'];

/** What the hare holds tells its pictures apart, so it is large. */
function mascot(thing: Thing, style: HareStyle = {}): () => PaperStack {
  return () => {
    const stack = new PaperStack(512, 512);
    // The thing is enlarged inside its own group, so the hare and its pose keep their size
    // whatever it holds.
    const holds: Thing = (inner) => inner.group('translate(0 -6) scale(1.45)', () => thing(inner));
    // The style is spread last, so a holds or reach given there would replace the ones set here.
    hare(stack, { holds, reach: 20, ...style });
    return stack;
  };
}

/** Nothing found: the hare looks out from behind a cloud, under a moon that hasn't risen yet. */
function lookingOut(): PaperStack {
  const stack = new PaperStack(512, 512);
  // The moon goes first as the backdrop, then the head, then the cloud that covers the head's
  // lower part.
  waxingMoon(stack, 256, 256, 206, 0.14);
  stack.group('translate(256 250) rotate(5)', () => hareHead(stack));
  // Passed as the cloud's steps in place of its own colours.
  const white: readonly ColourPair[] = [
    ['#FFC9DE', '#E0BCFF'],
    ['#FFFFFF', '#F3E6FF'],
  ];
  cloud(stack, discs('52,0,26 116,384,58 216,360,64 318,372,60 404,396,48 462,0,24'), 456, {
    steps: white,
    inset: 11,
    foil: false,
  });
  // These ovals must follow the cloud, so that they rest on its edge in front of the hare.
  for (const x of [196, 322]) cut(stack, circle(x, 350, 31, 23), ['#FFFFFF', '#EBD9FF'], { lift: 6 });
  gild(stack, sparkle(424, 150, 34), { lift: 4 });
  gild(stack, sparkle(90, 208, 20), { lift: 3 });
  return stack;
}

/** Chained links and a tick: the invitation is on the clipboard. */
function linkCopied(): PaperStack {
  const stack = new PaperStack(256, 256);
  stack.group('translate(128 122) rotate(-38)', () => {
    // A link is an outline with a smaller one inside it as the hole. It reaches 58 to either side
    // of x, so links at -38 and 38 overlap between -20 and 20, where the violet one lies on top.
    const link = (x: number): string =>
      outline(`${x - 58},0 ${x - 40},-30* ${x + 40},-30* ${x + 58},0 ${x + 40},30* ${x - 40},30*`) +
      outline(`${x - 34},0 ${x - 26},-11* ${x + 26},-11* ${x + 34},0 ${x + 26},11* ${x - 26},11*`);
    gild(stack, link(-38), { lift: 5 });
    cut(stack, link(38), ['#C98BFF', '#6A22CC'], { lift: 5 });
  });
  // Outside the turned group, so the disc and its tick stay upright while the chain slants.
  cut(stack, circle(190, 190, 40), ['#5CD9A6', '#1F9C7C'], { lift: 6 });
  cut(
    stack,
    ribbon('172,190 185,204 209,176', () => 6, { steps: 20 }),
    '#FFFFFF',
    { lift: 2 },
  );
  return stack;
}

/**
 * The path goes without its ending. Calling mascot here draws nothing yet: it returns a function,
 * just as lookingOut and linkCopied are passed without being called.
 */
const MASCOTS: readonly (readonly [file: string, width: number, draw: () => PaperStack])[] = [
  ['orlavo-otp', 390, mascot(speechBubble)],
  ['ip/master', 320, mascot(openBook, { wears: starBand, cape: ROSE })],
  ['ip/regular-user', 320, mascot(coin)],
  ['vip/vip-center-popup-mascot', 300, mascot(shield, { wears: starBand, cape: GOLD })],
  ['profile/me-master-badge-mascot', 220, mascot(scroll, { wears: starBand })],
  ['profile/master-review-mascot', 330, mascot(hourglass, { cape: BLUE })],
  ['profile/identity-verification-mascot', 360, mascot(identityCard, { cape: GREEN })],
  ['profile/invite-friends-mascot', 330, mascot(envelope, { cape: ROSE })],
  ['master/withdraw/withdraw-master-gold-mascot', 300, mascot(coin, { wears: starBand, cape: GOLD })],
  ['payment/wallet-balance-mascot', 330, mascot(wallet)],
  ['home/lucky-tasks-info-mascot', 330, mascot(checklist, { cape: ROSE })],
  ['home/profile-required-mascot', 390, mascot(calendar, { cape: ROSE })],
  ['home/search-empty-mascot', 390, mascot(magnifier, { cape: BLUE })],
  ['home/sign-in-center/sign-in-mascot-v2', 360, mascot(bean, { cape: GOLD })],
  ['reports/soulmate/mascot', 300, mascot(twoHearts, { cape: ROSE })],
  ['tarot/billing/insight-mascot', 360, mascot(moon, { wears: starBand })],
  ['common/empty-state/no-results', 390, lookingOut],
  ['common/invite-link-copied', 160, linkCopied],
];

export const mascots: Picture[] = MASCOTS.map(([name, width, draw]) => ({
  file: `${name}.webp`,
  width,
  quality: 82,
  draw,
}));

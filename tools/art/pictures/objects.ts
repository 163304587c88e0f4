/*
 * Builds a large set of small icons from things drawn around their own origin. Two wrappers,
 * object() and badge(), turn such a thing into a draw function, either alone on a 128 square or on
 * a medallion in a 200 square. The local things below combine imported ones with a few sheets of
 * their own. OBJECTS lists names, widths and draw functions, and the last step turns its rows into
 * picture records. Other picture lists borrow object() for their own icons.
 */
import { cut, gild, stroke } from '../paper/cut.ts';
import { circle, outline, ribbon, roundedBox, sparkle, turnPath } from '../paper/geometry.ts';
import { hareHead, starBand } from '../paper/hare.ts';
import { MEDALLION, type MedallionTones, medallion } from '../paper/medallion.ts';
import { PaperStack } from '../paper/stack.ts';
import {
  bankCard,
  bankHouse,
  bean,
  checklist,
  coin,
  coinStack,
  document,
  flame,
  globe,
  identityCard,
  lantern,
  liveScreen,
  openBook,
  type Thing,
  ticket,
  wallet,
} from '../paper/things.ts';
import type { Picture } from '../picture.ts';

/** A thing alone in its frame. */
export function object(thing: Thing, scale = 1): () => PaperStack {
  // Hands back a function, so a fresh stack is made on each call and no drawing shares sheets with
  // another.
  return () => {
    const stack = new PaperStack(128, 128, {
      halo: { colour: '#5B2A9A', opacity: 0.22, blur: 3, drop: 2 },
      grain: 0.1,
    });
    // The origin lies 63 below the top edge, so a thing that reaches 50 upwards touches that edge
    // at scale 1.26. Check the reach of a thing before raising its scale in the table.
    stack.group(`translate(64 63) scale(${scale})`, () => thing(stack));
    return stack;
  };
}

/** A thing on a round badge. */
export function badge(tones: MedallionTones, thing: Thing, scale = 1.1): () => PaperStack {
  return () => {
    const stack = new PaperStack(200, 200, {
      grain: 0.12,
      halo: { colour: '#5B2A9A', opacity: 0.26, blur: 4, drop: 3 },
    });
    // The scale is applied inside the callback, so it changes the size of the thing and leaves the
    // medallion as it is.
    stack.group('translate(100 97)', () =>
      medallion(stack, tones, { on: () => stack.group(`scale(${scale})`, () => thing(stack)) }),
    );
    return stack;
  };
}

/** A bean that was not collected: the same shape in pale paper. */
const missedBean: Thing = (stack) => {
  cut(
    stack,
    outline('-8,-44 26,-40 44,-10 34,28 2,44 -26,36 -30,16 -14,4 -12,-8 -28,-18 -30,-34'),
    ['#EDE8F4', '#C9C0D8'],
    { lift: 4 },
  );
  cut(stack, outline('0,-32 22,-28 31,-8 24,16 8,28 12,4 10,-14'), ['#FFFFFF', '#DDD5E8'], {
    lift: 0,
    seep: 0,
    edge: 0.4,
  });
};

const zodiacWheel: Thing = (stack) => {
  // Gold of radius 50 under violet of radius 42 shows as a rim 8 wide.
  gild(stack, circle(0, 0, 50), { lift: 4 });
  cut(stack, circle(0, 0, 42), ['#A65BFF', '#5F1FC2'], { lift: 0 });
  cut(stack, sparkle(0, 0, 36, { points: 8, inner: 0.42 }), ['#FFFFFF', '#FFE28A'], { lift: 3 });
};

const liveEarnings: Thing = (stack) => {
  // The screen is laid first and the coin overlaps its lower right corner. The wallet below uses
  // the opposite order, so there the coin looks out from behind.
  stack.group('translate(-10 -8) scale(0.9)', () => liveScreen(stack));
  stack.group('translate(30 24) scale(0.56)', () => coin(stack));
};
const walletWithCoins: Thing = (stack) => {
  // The offset stands before the scale in the transform, so the coin moves by the full 26 and -34
  // whatever its size.
  stack.group('translate(26 -34) scale(0.5)', () => coin(stack));
  stack.group('translate(-4 6) scale(0.95)', () => wallet(stack));
};

/** No way to withdraw yet: a blank card that waits for a bank. */
const blankCard: Thing = (stack) => {
  // The card, its stripe and the line on it are turned by the same -7 about the same point. Change
  // one angle alone and the stripe no longer runs parallel to the edges of the card.
  cut(stack, turnPath(roundedBox(-52, -34, 96, 62, 10), -7, 0, 0), ['#FFFFFF', '#E6D6FA'], { lift: 5 });
  cut(stack, turnPath(roundedBox(-52, -22, 96, 13, 1), -7, 0, 0), ['#D9B8FF', '#C09AF5'], { lift: 0 });
  stroke(stack, turnPath('M-38 14L-8 14', -7, 0, 0), '#C9A6F5', 6);
  // The round button stays upright while the card is tilted. Its plus is centred on the same
  // 36,26, with arms that reach 11 each way inside the radius of 23.
  cut(stack, circle(36, 26, 23), ['#C98BFF', '#7426E0'], { lift: 5 });
  stroke(stack, 'M36 15L36 37M25 26L47 26', '#FFFFFF', 6);
};

const banknote: Thing = (stack) => {
  // The rear note is turned and the front one is straight, so corners of the rear one show as a
  // second note.
  cut(stack, turnPath(roundedBox(-46, -28, 92, 54, 7), -9, 0, 0), ['#8FE3C8', '#3FBFA0'], { lift: 3 });
  cut(stack, roundedBox(-46, -24, 92, 54, 7), ['#D2F7E8', '#5CD0B0'], { lift: 4 });
  cut(stack, roundedBox(-38, -16, 76, 38, 4), ['#FFFFFF', '#DDF7EE'], { lift: 0 });
  // The front note runs from y -24 to 30 and its inner panel from -16 to 22. Both have their
  // middle at 3, which is where the coin goes.
  stack.group('translate(0 3) scale(0.42)', () => coin(stack));
};

const lowestAmount: Thing = (stack) => {
  // The coins come first, so that the arrow pointing down lies over them at the upper left.
  coinStack(stack);
  cut(
    stack,
    outline('-34,-46* -14,-46* -14,-34* -4,-34* -24,-14* -44,-34* -34,-34*'),
    ['#8FE3C8', '#1F9C7C'],
    { grow: 1, lift: 3 },
  );
};

const masterHare: Thing = (stack) =>
  stack.group('translate(0 24) scale(0.5)', () => {
    // The band must follow the head, or the head would cover it.
    hareHead(stack);
    starBand(stack);
  });

/** A round sheet in the colour of a network, with its sign. */
const channel =
  (colours: readonly [string, string], sign: Thing): Thing =>
  (stack) => {
    // At the scale of 1.08 used in the table, radius 58 becomes about 62.6, just inside the 63
    // above the origin. A larger scale would cut off the top of the sheet.
    cut(stack, circle(0, 0, 58), colours, { lift: 0 });
    sign(stack);
  };
const handsetInBubble: Thing = (stack) => {
  cut(stack, outline('0,-37 27,-26 37,0 26,27 0,36 -17,32 -37,38* -32,18 -37,0 -27,-27'), '#FFFFFF', {
    lift: 2,
  });
  // The handset is a single open line, and its body comes from the stroke width of 8 rather than
  // from an outline.
  const handset = 'M-15 -16L-9 -7C-8 -5 -12 -2 -11 0C-8 6 -3 10 2 13C4 14 7 8 9 10L18 15';
  stroke(stack, handset, '#25B96A', 8);
};
const friendsSign: Thing = (stack) => {
  stroke(stack, 'M18 -32C2 -36 0 -26 0 -14L0 46M-15 4L16 4', '#FFFFFF', 13);
};

const streakRing: Thing = (stack) => {
  gild(stack, circle(0, 0, 56), { lift: 3 });
  // The light is centred 8 above the middle of the disc. The lowest point of the disc is then 57
  // away, so a gradient of radius 58 still covers the whole sheet. The gold beneath shows as a
  // ring 7 wide.
  stack.sheet(circle(0, 0, 49), {
    fill: stack.radial(0, -8, 58, ['#FFFFFF', '#FFF3DC', '#FFE0B0']),
    lift: 0,
    edgeColour: '#A5600F',
    edge: 0.35,
  });
};

/** Two squares turned into each other: the tile of old courtyards. */
const courtyardTile: Thing = (stack) => {
  // The size is half a side, measured from the origin, so the turn leaves the centre in place.
  const square = (size: number, turn: number): string =>
    turnPath(roundedBox(-size, -size, size * 2, size * 2, 3), turn, 0, 0);
  // Both gold squares go down before either green one. Laid in pairs, the second gold square would
  // cover part of the first green one and break the even rim of the eight-pointed shape.
  for (const turn of [0, 45]) gild(stack, square(40, turn), { lift: 3 });
  for (const turn of [0, 45]) cut(stack, square(34, turn), ['#3FBFA0', '#0F7868'], { lift: 0, edge: 0.3 });
  cut(stack, sparkle(0, 0, 30, { points: 8, inner: 0.5 }), ['#FFFFFF', '#FFE9A0'], { lift: 3 });
};

/** A broad brush stroke that thins out. */
function brushStroke(
  colours: readonly [string, string, string],
  width: number,
  height: number,
): () => PaperStack {
  return () => {
    const stack = new PaperStack(width, height, { grain: 0.1, halo: null });
    const middle = height / 2;
    // The spine wavers about the middle line. On a sheet of 400 by 40 it passes 6,24 then 120,15
    // then 280,23 and ends at 394,16.
    const spine = `6,${middle + 4} ${width * 0.3},${middle - 5} ${width * 0.7},${middle + 3} ${width - 6},${middle - 4}`;
    // The thickness is zero at both ends and greatest where share ** 0.6 is one half, at a share
    // of about 0.31, so the stroke swells early and thins out slowly. For a height of 40 the peak
    // value is 12. The share has to stay between 0 and 1: just past 1 the sine turns negative, and
    // its fractional power is NaN.
    const path = ribbon(spine, (share) => height * 0.3 * Math.sin(Math.PI * share ** 0.6) ** 0.7, {
      steps: 24,
    });
    stack.sheet(path, { fill: stack.linear(0, 0, width, 0, colours), lift: 0, seep: 0.3 });
    return stack;
  };
}

/**
 * Names carry their folder but no extension. The width belongs to the finished picture and is
 * independent of the stack: the first brush stroke is drawn on 400 by 40 and listed with 300.
 * Names must differ, since each becomes a file name.
 */
const OBJECTS: readonly (readonly [file: string, width: number, draw: () => PaperStack])[] = [
  ['master/orlavo-coin', 96, object(coin, 1.25)],
  ['master/hot-badge', 96, object(flame, 1.15)],
  ['master/withdraw/withdraw-bank-tag', 240, badge(MEDALLION.violet, bankHouse, 1.05)],
  ['master/withdraw/withdraw-confirm-bank-badge', 240, badge(MEDALLION.blue, bankCard, 1.05)],
  ['master/withdraw/withdraw-confirm-rm-badge', 240, badge(MEDALLION.mint, banknote, 1.1)],
  ['master/withdraw/withdraw-empty-method', 360, object(blankCard, 1.05)],
  ['master/withdraw/withdraw-note-min-amount', 96, object(lowestAmount, 1.1)],
  ['master/withdraw/withdraw-note-local-banks', 96, object(bankHouse, 1.12)],
  ['master/withdraw/withdraw-note-cross-border', 96, object(globe, 1.12)],
  ['profile/me-space-orders-icon', 132, badge(MEDALLION.violet, document, 1.15)],
  ['profile/me-space-profile-icon', 132, badge(MEDALLION.rose, identityCard, 1.05)],
  ['profile/me-space-vouchers-icon', 96, object(ticket, 1.1)],
  ['profile/me-space-reports-icon', 132, badge(MEDALLION.mint, openBook, 1)],
  ['profile/me-live-earnings-icon', 144, object(liveEarnings, 1.12)],
  ['profile/me-wallet-card-illustration', 144, object(walletWithCoins, 1.08)],
  ['profile/invite-whatsapp', 114, object(channel(['#5FE08F', '#1FA860'], handsetInBubble), 1.08)],
  ['profile/invite-facebook', 114, object(channel(['#6F9BFF', '#2F62E0'], friendsSign), 1.08)],
  ['newhome/Icon_task', 96, object(checklist, 1.12)],
  ['home/fortune-mode-zodiac', 72, object(zodiacWheel, 1.18)],
  ['home/fortune-mode-east-meta', 72, object(lantern, 1.2)],
  ['home/fortune-mode-islamic-calendar', 72, object(courtyardTile, 1.08)],
  ['home/sign-in-center/bean-icon', 96, object(bean, 1.25)],
  ['home/sign-in-center/bean-icon-missed', 96, object(missedBean, 1.25)],
  ['home/sign-in-center/sign-in-bean-status', 120, badge(MEDALLION.gold, bean, 1.1)],
  ['home/sign-in-center/streak-day-circle', 120, object(streakRing, 1.08)],
  ['home/sign-in-center/task-daily-reading', 144, badge(MEDALLION.violet, openBook, 1)],
  ['home/sign-in-center/task-live-room-visit', 144, badge(MEDALLION.coral, liveScreen, 1.05)],
  ['home/sign-in-center/task-master-profile-visit', 144, badge(MEDALLION.lilac, masterHare, 1)],
  ['home/hero-vector-26', 300, brushStroke(['#FFD868', '#FF9CCB', '#B85CF5'], 400, 40)],
  ['home/lucky-tasks-info-accent', 420, brushStroke(['#FFE28A', '#FFC9DE', '#E3C4FF'], 480, 64)],
];

export const objects: Picture[] = OBJECTS.map(([name, width, draw]) => ({
  file: `${name}.webp`,
  width,
  draw,
}));

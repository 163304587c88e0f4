/*
 * Draws the tarot cards as layered paper pictures and turns them into WebP images. A card number
 * is first checked, then `paint` lays out page, window and things on a paper stack, and `render`
 * crops, turns and encodes the result. Numbers 0 to 21 are the major arcana and 22 to 77 are four
 * suits of 14, so the order of the two lists fixes which card a number shows. Finished and running
 * drawings are shared through one map.
 */
import sharp from 'sharp';
import { cut, gild } from '../../tools/art/paper/cut.ts';
import { outline, petal, ribbon, roundedBox } from '../../tools/art/paper/geometry.ts';
import { bank, fillPage, roundWindow, scatterStars, valley } from '../../tools/art/paper/page.ts';
import type { ColourPair } from '../../tools/art/paper/sky.ts';
import { PaperStack } from '../../tools/art/paper/stack.ts';
import * as things from '../../tools/art/paper/things.ts';

/**
 * The size of the finished card, without the bleed that `render` cuts off. Many distances below,
 * such as the column offset of 62 and the window radius of 160, are absolute and don't follow a
 * change made here.
 */
const WIDTH = 392;
const HEIGHT = 680;

/**
 * Like the other things here, it is drawn around the origin and roughly 50 units each way, because
 * `put` moves and scales it into place.
 */
const wand: things.Thing = (stack) => {
  const stick = ribbon('-26,44 -4,6 26,-44', () => 6, { ends: 'blunt' });
  cut(stack, stick, ['#E8A46A', '#9A4C2C'], { lift: 4 });
  cut(stack, petal(12, -18, 34, 11, 88), ['#D2F7DC', '#3FBFA0'], { lift: 3 });
  cut(stack, petal(-2, 4, 32, 11, -40), ['#C6F5D2', '#2E9C7E'], { lift: 3 });
};

const cup: things.Thing = (stack) => {
  gild(stack, outline('-6,8* 6,8* 8,34 26,46* -26,46* -8,34'), { lift: 3 });
  cut(stack, outline('-34,-44* 34,-44* 28,-8 0,14 -28,-8'), ['#FFC9DE', '#D83A88'], { lift: 5 });
  gild(stack, roundedBox(-38, -48, 76, 10, 5), { lift: 3 });
};

const sword: things.Thing = (stack) => {
  cut(stack, outline('0,-54* 9,-40* 7,20* -7,20* -9,-40*'), ['#FFFFFF', '#8FB0FF'], { lift: 5 });
  gild(stack, roundedBox(-24, 18, 48, 9, 4), { lift: 3 });
  cut(stack, roundedBox(-5, 27, 10, 24, 5), ['#A65BFF', '#5F1FC2'], { lift: 2 });
};

const scales: things.Thing = (stack) => {
  gild(stack, roundedBox(-4, -44, 8, 84, 4), { lift: 4 });
  gild(stack, roundedBox(-44, -36, 88, 8, 4), { lift: 4 });
  for (const x of [-34, 34]) {
    // Two strings run from inside the beam to just below the rim of the pan. For the left pan they
    // go from -34,-30 to -48,4 and -20,4, while the rim spans -54 to -14 at height 2, so no gap
    // shows.
    stack.press(`M${x} -30L${x - 14} 4M${x} -30L${x + 14} 4`, { width: 3, silhouette: true });
    cut(stack, outline(`${x - 20},2* ${x + 20},2* ${x + 10},18 ${x - 10},18`), ['#FFB9D8', '#D83A88'], {
      lift: 4,
    });
  }
};

/** What stands in the window of each card of the major arcana, from the Fool on. */
const MAJORS: readonly things.Thing[] = [
  things.kite,
  things.magnifier,
  things.openBook,
  things.flower,
  things.shield,
  things.scroll,
  things.twoHearts,
  things.paperBoat,
  things.flame,
  things.lantern,
  things.compass,
  scales,
  things.hourglass,
  things.seedling,
  things.teacup,
  things.coinStack,
  things.bankHouse,
  things.goldStar,
  things.moon,
  things.sun,
  things.envelope,
  things.globe,
];

interface Suit {
  thing: things.Thing;
  window: readonly ColourPair[];
  far: string;
}

/**
 * The window for cards that belong to no suit, which are the major arcana.
 */
const NIGHT: Omit<Suit, 'thing'> = {
  window: [
    ['#FFB9D4', '#EBA9F5'],
    ['#DDA0FF', '#A757FA'],
  ],
  far: '#4B1C9C',
};
/**
 * The position in this list is part of the card number: 22 to 35 show wands, 36 to 49 cups, 50 to
 * 63 swords and 64 to 77 coins. Reordering it changes the pictures of existing numbers.
 */
const SUITS: readonly Suit[] = [
  {
    thing: wand,
    window: [
      ['#FFE3A0', '#FFB37A'],
      ['#FF9C6A', '#E0526A'],
    ],
    far: '#7A1F5C',
  },
  {
    thing: cup,
    window: [
      ['#FFE0EC', '#FFB9D8'],
      ['#FF9CCB', '#C94FC0'],
    ],
    far: '#5A1F9C',
  },
  {
    thing: sword,
    window: [
      ['#E6F3FF', '#B9D0FF'],
      ['#93AFFF', '#5A62E0'],
    ],
    far: '#2B2A86',
  },
  {
    thing: things.coin,
    window: [
      ['#F0FBE0', '#BDF0DC'],
      ['#84D9BE', '#2E9C7E'],
    ],
    far: '#0B4F55',
  },
];
const RANKS = 14;

/** Where the things of a numbered card stand: in rows of two, an odd one alone at the foot. */
const placesFor = (count: number) =>
  Array.from({ length: count }, (_, index) => {
    // Five things make three rows, 120 apart, at heights 186, 306 and 426, with the fifth alone in
    // the middle. Ten make five rows, 72 apart and drawn smaller. Taking at least three rows for
    // the spacing keeps two rows from drifting 180 apart.
    const rows = Math.ceil(count / 2);
    const isAlone = count % 2 === 1 && index === count - 1;
    const y = HEIGHT * 0.45 + (Math.floor(index / 2) - (rows - 1) / 2) * (360 / Math.max(rows, 3));
    return {
      x: WIDTH / 2 + (isAlone ? 0 : index % 2 ? 62 : -62),
      y,
      scale: count === 1 ? 1.7 : rows > 3 ? 0.72 : 0.95,
    };
  });

function paint(cardNumber: number): PaperStack {
  // Below zero for the major arcana, so the index into the suits is -1 or -2, finds nothing and
  // leaves NIGHT. Card 40 gives place 18, which is the second suit and rank 5.
  const place = cardNumber - MAJORS.length;
  const suit = SUITS[Math.floor(place / RANKS)];
  const { window, far } = suit ?? NIGHT;
  const stack = new PaperStack(WIDTH, HEIGHT, { backdrop: true, grain: 0.1, shadowColour: '#1E0748' });
  const centre = { x: WIDTH / 2, y: HEIGHT * 0.45 };
  fillPage(stack, stack.radial(centre.x, centre.y, 250, ['#FFFFFF', '#FFF0C8', '#FFC9B0']));
  // Each pair of colours becomes one ring, the first with radius 160 and the next with 200.
  const steps = window.map((colours, index) => ({ radius: 160 + index * 40, colours }));
  roundWindow(stack, { ...centre, steps, far, lift: 8, shadow: 0.3, edge: 0.6 });
  bank(stack, valley(WIDTH, HEIGHT * 0.88, 26, 7), ['#FFFFFF', '#E9C9FF'], { lift: 8 });

  const put = (thing: things.Thing, x: number, y: number, scale: number) =>
    stack.group(`translate(${x} ${y}) scale(${scale})`, () => thing(stack));
  if (!suit) {
    // The gold star stands in when the list has no entry, as for a negative number.
    put(MAJORS[cardNumber] ?? things.goldStar, centre.x, centre.y, 2.1);
    return stack;
  }
  // Worked out only after the major arcana have returned, since the remainder of a negative place
  // would give no valid rank.
  const rank = (place % RANKS) + 1;
  if (rank <= 10) {
    for (const { x, y, scale } of placesFor(rank)) put(suit.thing, x, y, scale);
    return stack;
  }
  // The court: one large thing under as many stars as its rank has.
  put(suit.thing, centre.x, centre.y + 20, 1.8);
  // Ranks 11 to 14 get one to four stars, centred as a row. Rank 13 puts three of them at x 142,
  // 196 and 250.
  scatterStars(
    stack,
    Array.from({ length: rank - 10 }, (_, index) => [centre.x + (index - (rank - 11) / 2) * 54, 92, 24]),
  );
  return stack;
}

/**
 * Holds promises and not finished images, so a second request for a card that is still being drawn
 * waits for the same work. Entries stay as long as the process runs.
 */
const faces = new Map<string, Promise<Buffer>>();

/** The picture of a card, drawn when it is first asked for. */
export function drawCardFace(cardNumber: number, isReversed: boolean): Promise<Buffer> | null {
  // Written as a negated comparison so that NaN is refused too; `>=` would let it through.
  if (!(cardNumber < MAJORS.length + SUITS.length * RANKS)) return null;
  const name = `${cardNumber}${isReversed}`;
  const face = faces.get(name) ?? render(paint(cardNumber), isReversed ? 180 : 0);
  faces.set(name, face);
  return face;
}

async function render(stack: PaperStack, turn: number): Promise<Buffer> {
  // The drawing is larger than the card by the bleed, so the crop starts that far in from the left
  // and the top.
  const frame = { left: stack.bleed, top: stack.bleed, width: WIDTH, height: HEIGHT };
  const page = await sharp(Buffer.from(stack.svg()), { unlimited: true })
    .extract(frame)
    .removeAlpha()
    .png()
    .toBuffer();
  // The turn is a second pass over the cropped page, so the frame is measured on the upright
  // drawing. The page in between is PNG, which loses nothing before the WebP encoding.
  return sharp(page).rotate(turn).webp({ quality: 84 }).toBuffer();
}

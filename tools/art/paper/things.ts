/*
 * Draws small paper cut-outs round the origin, building them from the back to the front on the
 * stack it is handed. Shapes start as text lists of points or as simple geometry, become paths,
 * and go to the cutting, gilding and stroking helpers or straight to the stack. Later sheets cover
 * earlier ones, so the order of the calls is part of a drawing: feet, joins and cut ends are
 * hidden by what comes next. Y grows downwards, so a negative y is above the middle. Nothing is
 * returned or kept between calls; the stack holds the result.
 */
import { cut, gild, stroke } from './cut.ts';
import {
  circle,
  crescent,
  eachSide,
  line,
  outline,
  petal,
  place,
  radians,
  ribbon,
  rotate,
  roundedBox,
  sparkle,
  star,
  turnPath,
} from './geometry.ts';
import { blossom, lotus as paintLotus, sun as paintSun, planet } from './sky.ts';
import type { PaperStack } from './stack.ts';

/** Something to hold or to show: centred on the origin and about 100 wide. */
export type Thing = (stack: PaperStack) => void;

/**
 * Two stars on one centre: the white one has a radius of 25 against 40, so foil stays visible all
 * round it.
 */
export const goldStar: Thing = (stack) => {
  gild(stack, star(0, 0, 40), { grow: 5, lift: 6, seep: 0.35, seepColour: '#FFF8DC' });
  cut(stack, star(0, 0, 25), ['#FFFFFF', '#FFE9A0'], { grow: 3, lift: 2 });
};

/** The coin of the app: a foil disc with a step and a star. */
export const coin: Thing = (stack) => {
  gild(stack, circle(0, 0, 46), { lift: 5 });
  // The face has a radius of 37 on a foil disc of 46, which leaves a rim of 9. The centre of its
  // gradient sits up and to the left, so the light seems to fall from there.
  stack.sheet(circle(0, 0, 37), {
    fill: stack.radial(-10, -14, 56, ['#FFF6CC', '#FFD45C', '#F0A42C']),
    lift: 0,
    edgeColour: '#A5600F',
    edge: 0.5,
    seep: 0,
  });
  cut(stack, star(0, 1, 22), ['#FFFFFF', '#FFF0B8'], { grow: 3, lift: 3, shadowColour: '#8A4A08' });
};

/** Points are counted in beans: a plump violet seed with a spark. */
export const bean: Thing = (stack) => {
  // This list runs once round the seed; the highlight below has its own list, kept inside this
  // one. If the seed changes, the highlight has to be moved by hand.
  const seed = outline('-8,-44 26,-40 44,-10 34,28 2,44 -26,36 -30,16 -14,4 -12,-8 -28,-18 -30,-34');
  cut(stack, seed, ['#C98BFF', '#7426E0'], { lift: 5, seepColour: '#F0D6FF', seep: 0.5 });
  cut(stack, outline('0,-32 22,-28 31,-8 24,16 8,28 12,4 10,-14'), ['#EBD0FF', '#B870FF'], {
    lift: 0,
    seep: 0,
    edge: 0.4,
  });
  gild(stack, sparkle(16, -12, 15), { lift: 2 });
};

export const seedling: Thing = (stack) => {
  cut(stack, outline('-34,14* 34,14* 24,44 -24,44'), ['#FFB98A', '#E07A5A'], { grow: 3 });
  // The stem starts at y 16, just below the pot's upper edge at 14, so the two overlap and no gap
  // opens between them. The constant 3.5 keeps the ribbon equally thick along its length.
  cut(
    stack,
    ribbon('0,16 -1,-4 3,-24', () => 3.5, { ends: 'blunt' }),
    '#2E9C7E',
    { lift: 1 },
  );
  cut(stack, petal(0, -10, 42, 13, -52), ['#B6F0CC', '#3FBFA0']);
  cut(stack, petal(2, -16, 46, 14, 40), ['#D2F7DC', '#4FC9A6']);
};

export const teacup: Thing = (stack) => {
  for (const x of [-14, 12]) {
    // The sine makes the steam thin at both ends: a share of 0 or 1 gives 0, and a share of 0.5
    // gives the full 4.
    const steam = ribbon(
      `${x},-28 ${x - 5},-38 ${x + 5},-48 ${x},-58`,
      (share) => 4 * Math.sin(Math.PI * share),
    );
    cut(stack, steam, ['#FFFFFF', '#F3D9FF'], { lift: 2 });
  }
  // Two circles in one path form the ring of the handle, 15 outside and 8 inside. It must come
  // before the cup, which covers the ring's left part and makes it look attached.
  gild(stack, circle(38, 6, 15) + circle(38, 6, 8));
  cut(stack, outline('-40,-16* 40,-16* 30,26 0,38 -30,26'), ['#FFFFFF', '#D9B8FF']);
  // An ellipse 37 by 8 on the cup's upper edge. The cup is 40 to each side there, so 3 units of
  // white remain as the lip.
  cut(stack, circle(0, -16, 37, 8), ['#C9764A', '#E8A46A'], { lift: 0 });
};

export const paperBoat: Thing = (stack) => {
  cut(stack, outline('0,-46* 26,6* -26,6*'), ['#FFFFFF', '#BFD8FF'], { grow: 2 });
  // Shares the mast tip and the right corner with the sail above but stops at x 0, so only the
  // right half is shaded, like a fold.
  cut(stack, outline('0,-46* 26,6* 0,6*'), ['#C3D6FF', '#8FB0FF'], { lift: 0, grow: 1 });
  cut(stack, outline('-52,-4* 0,8* 52,-4* 30,34* -30,34*'), ['#8FB4FF', '#4A6BE0'], { grow: 2, lift: 5 });
  gild(stack, sparkle(0, 20, 12));
};

/**
 * The string and the glow come first, so the light shines out from behind the body. The foil caps
 * come last: they span y -42 to -33 and 33 to 42, and so cover the body's cut edges at -36 and 36
 * and the string's end at -40.
 */
export const lantern: Thing = (stack) => {
  stack.press('M0 -58L0 -40', { width: 4 });
  stack.glow(0, 0, 80, { colour: '#FFC45A', strength: 0.8 });
  cut(stack, outline('-16,-36* 16,-36* 38,-14 38,16 16,36* -16,36* -38,16 -38,-14'), ['#FF8E72', '#E0407E'], {
    lift: 6,
  });
  cut(stack, outline('-8,-34* 8,-34* 18,0 8,34* -8,34* -18,0'), ['#FFF6DC', '#FFC45A'], { lift: 2 });
  gild(stack, roundedBox(-20, -42, 40, 9, 4));
  gild(stack, roundedBox(-20, 33, 40, 9, 4));
};

export const kite: Thing = (stack) => {
  // The tail begins at y 42, inside the kite's lower tip at 44, and is drawn first so that the
  // kite hides where it starts.
  cut(
    stack,
    ribbon('0,42 10,52 -4,60 8,72', () => 2.5, { ends: 'blunt' }),
    '#C79BFF',
    { lift: 1 },
  );
  cut(stack, outline('0,-50* 36,-8* 0,44* -36,-8*'), ['#6CD2FF', '#4A7BE0'], { grow: 3 });
  // Two triangles recolour the upper right and lower left quarters; the other two show the blue
  // sheet beneath. All four meet at 0,-8, which the sparkle then covers.
  cut(stack, outline('0,-50* 36,-8* 0,-8*'), '#FFB9D8', { lift: 0 });
  cut(stack, outline('-36,-8* 0,-8* 0,44*'), '#FFE28A', { lift: 0 });
  gild(stack, sparkle(0, -8, 12));
};

export const flower: Thing = (stack) =>
  blossom(stack, 0, 0, 50, { colours: ['#FFFFFF', '#FF8FC0'], turn: 8 });

/**
 * Both layers use the same crescent. The negative grow draws the white one in, so foil is left as
 * a border; change the two shapes together or the border becomes uneven.
 */
export const moon: Thing = (stack) => {
  gild(stack, crescent(0, 0, 46, -24), { lift: 6, seep: 0.3 });
  cut(stack, crescent(0, 0, 46, -24), ['#FFFFFF', '#FFEDB0'], { grow: -7, lift: 1 });
};

/**
 * The painters for this and the sun are imported under other names, because the exports here take
 * the names lotus and sun themselves.
 */
export const lotus: Thing = (stack) => paintLotus(stack, 0, 32, 0.42, { held: true, glow: false });
export const sun: Thing = (stack) => paintSun(stack, 0, 0, 58);

export const envelope: Thing = (stack) => {
  cut(stack, roundedBox(-50, -32, 100, 66, 9), ['#FFFFFF', '#EBD2FF'], { lift: 5 });
  cut(stack, outline('-46,-30* 46,-30* 6,8 -6,8'), ['#FFC9DE', '#FF8FC0'], { grow: 2 });
  // The seal sits over the flap's blunt tip at y 8: with a radius of 13 round y 4 it reaches from
  // -9 to 17.
  gild(stack, circle(0, 4, 13));
  cut(stack, star(0, 4, 6), '#FFFFFF', { lift: 1, grow: 1 });
};

export const gift: Thing = (stack) => {
  // One loop of the bow is written out and eachSide supplies the mirrored pair. The loops start at
  // y -30, below the lid's top at -32, so the lid drawn later hides their roots.
  eachSide((side) => gild(stack, outline(side('0,-30* -14,-54 -34,-50 -30,-34')), { lift: 3 }));
  cut(stack, roundedBox(-38, -18, 76, 60, 7), ['#FF8FC0', '#D83A88'], { lift: 5 });
  cut(stack, roundedBox(-45, -32, 90, 22, 6), ['#FFB9D8', '#FC65B0'], { lift: 4 });
  // The band runs from y -32 to 42, from the top of the lid to the bottom of the box. A change to
  // either height needs a change here.
  gild(stack, roundedBox(-8, -32, 16, 74, 2), { lift: 1 });
};

export const hourglass: Thing = (stack) => {
  const glass = outline('-28,-38* 28,-38* 24,-14 5,0 24,14 28,38* -28,38* -24,14 -5,0 -24,-14');
  cut(stack, glass, ['#FFFFFF', '#DDE8FF'], { lift: 4 });
  // The upper sand narrows to y 6, just through the waist at 0, and the lower heap peaks at 14.
  // Both stay inside the glass outline, so they need no clipping.
  cut(stack, outline('-20,-16* 20,-16* 4,0 0,6 -4,0'), ['#FFD868', '#F0A42C'], { lift: 0 });
  cut(stack, outline('-23,36* 0,14 23,36*'), ['#FFD868', '#F0A42C'], { lift: 0 });
  for (const y of [-48, 38]) gild(stack, roundedBox(-36, y, 72, 11, 5));
};

export const magnifier: Thing = (stack) => {
  // The handle is built upright below the origin and then turned. Its near end is 26 from the
  // origin, where the foil disc drawn next still covers it, so it seems to grow out of the rim.
  cut(stack, turnPath(roundedBox(-7, 26, 14, 40, 7), -42, 0, 0), ['#A65BFF', '#5F1FC2']);
  gild(stack, circle(-4, -6, 38), { lift: 5 });
  stack.sheet(circle(-4, -6, 29), {
    fill: stack.radial(-12, -16, 40, ['#FFFFFF', '#DDF0FF', '#A9CBFF']),
    lift: 0,
    edgeColour: '#7A4A10',
    edge: 0.4,
  });
  stroke(stack, 'M-20 -10C-18 -20 -12 -24 -4 -25', '#FFFFFF', 5);
};

export const identityCard: Thing = (stack) => {
  cut(stack, roundedBox(-52, -34, 104, 70, 10), ['#FFFFFF', '#E6D0FF'], { lift: 5 });
  cut(stack, roundedBox(-42, -22, 36, 46, 6), ['#D9B8FF', '#A65BFF'], { lift: 1 });
  cut(stack, circle(-24, -6, 9), '#FFE3C8', { lift: 1 });
  cut(stack, outline('-38,22* -34,8 -24,4 -14,8 -10,22*'), '#FC65B0', { lift: 1 });
  // Each pair is a height and a length. The lines start at x 8, so a width of 34 ends at 42,
  // inside the card's right edge at 52.
  for (const [y, width] of [
    [-14, 34],
    [0, 26],
  ] as const)
    stroke(stack, `M8 ${y}L${8 + width} ${y}`, '#C9A6F5', 6);
  gild(stack, star(32, 20, 10), { grow: 1 });
};

/**
 * One outline serves both layers: grown by 3 for the foil and drawn in by 3 for the violet, which
 * leaves an even foil border.
 */
export const shield: Thing = (stack) => {
  const shape = outline('0,-48* 20,-38 40,-34* 38,6 22,32 0,46* -22,32 -38,6 -40,-34* -20,-38');
  gild(stack, shape, { lift: 5, grow: 3 });
  cut(stack, shape, ['#A65BFF', '#5F1FC2'], { grow: -3, lift: 0 });
  stroke(stack, 'M-15 -2L-3 11L18 -14', '#FFFFFF', 9);
};

export const scroll: Thing = (stack) => {
  cut(stack, roundedBox(-36, -40, 72, 80, 5), ['#FFF9E8', '#FFE3B8'], { lift: 4 });
  // The last line is shorter, like the end of a paragraph: 28 from x -22 stops at 6, while the two
  // above it reach 22.
  for (const [y, width] of [
    [-14, 44],
    [0, 44],
    [14, 28],
  ] as const)
    stroke(stack, `M-22 ${y}L${-22 + width} ${y}`, '#D9A86A', 5);
  // The rolls cover y -50 to -36 and 36 to 50. The sheet ends at -40 and 40, so each roll overlaps
  // it by 4 and hides its edge.
  for (const y of [-50, 36]) cut(stack, roundedBox(-46, y, 92, 14, 7), ['#FF9A7A', '#D8405A'], { lift: 4 });
};

export const ticket: Thing = (stack) => {
  const body = outline('-52,-30* 52,-30* 52,-10* 43,0 52,10* 52,30* -52,30* -52,10* -43,0 -52,-10*');
  cut(stack, body, ['#FFB37A', '#F0648A'], { grow: 2, lift: 5 });
  // Strokes one unit long and 5 wide read as dots, 14 apart, and suggest the line where the ticket
  // tears.
  for (const y of [-20, -6, 8, 22]) stroke(stack, `M18 ${y}L18 ${y + 1}`, '#FFFFFF', 5);
  cut(stack, star(-16, 1, 18), ['#FFFFFF', '#FFF0C8'], { grow: 2, lift: 2 });
};

export const wallet: Thing = (stack) => {
  // What sticks out of the wallet is drawn first. It reaches down to about y -6 while the wallet
  // starts at -28, so its lower part is tucked in.
  cut(stack, turnPath(roundedBox(-34, -46, 64, 40, 5), -8, 0, 0), ['#FFE28A', '#FFB93A'], { lift: 3 });
  cut(stack, roundedBox(-50, -28, 100, 68, 13), ['#B566FF', '#6A22CC'], { lift: 5 });
  cut(stack, roundedBox(-50, -28, 100, 18, 9), ['#D39BFF', '#B566FF'], { lift: 1 });
  cut(stack, roundedBox(20, -6, 36, 25, 12), ['#FFFFFF', '#E6D0FF'], { lift: 3 });
  // The clasp's y of 6.5 is the middle of the tab, which starts at -6 and is 25 high.
  gild(stack, circle(33, 6.5, 6.5), { lift: 1 });
};

export const coinStack: Thing = (stack) => {
  for (const [x, count] of [
    [-24, 2],
    [22, 4],
  ] as const)
    for (let level = 0; level < count; level++) {
      // Coins are laid from the bottom up, so a higher one overlaps the one below. Four levels
      // give y 34, 19, 4 and -11.
      const y = 34 - level * 15;
      gild(stack, circle(x, y, 25, 11), { lift: 2, grow: 1 });
      // The face lies 4 higher than its foil disc, so a strip of foil shows below it as the coin's
      // thickness.
      stack.sheet(circle(x, y - 4, 25, 11), {
        fill: stack.linear(x - 25, y, x + 25, y, ['#FFF3BE', '#FFD45C']),
        lift: 0,
        edgeColour: '#B87414',
        edge: 0.4,
      });
    }
  // At half size the coin has a radius of 23, so its lower edge is at y 5. The face on top of the
  // shorter pile begins at 4, and the coin seems to stand on it.
  stack.group('translate(-24 -18) scale(0.5)', () => coin(stack));
};

export const bankHouse: Thing = (stack) => {
  cut(stack, outline('0,-46* 48,-20* 48,-12* -48,-12* -48,-20*'), ['#B566FF', '#7426E0'], {
    grow: 2,
    lift: 5,
  });
  // Pillars 20 wide at steps of 24 leave gaps of 4 and span x -34 to 34, evenly about the middle.
  for (const x of [-34, -10, 14])
    cut(stack, roundedBox(x, -8, 20, 38, 4), ['#FFFFFF', '#D9B8FF'], { lift: 3 });
  cut(stack, roundedBox(-48, 30, 96, 14, 4), ['#8D48F0', '#5F1FC2']);
  gild(stack, circle(0, -24, 7), { lift: 1 });
};

export const bankCard: Thing = (stack) => {
  cut(stack, turnPath(roundedBox(-50, -32, 100, 64, 9), -8, 0, 0), ['#FF9CCB', '#E0407E'], { lift: 4 });
  cut(stack, turnPath(roundedBox(-48, -28, 100, 64, 9), 4, 0, 0), ['#A65BFF', '#5F1FC2'], { lift: 4 });
  // The chip turns by the same 4 degrees about the same point as the front card, so it stays
  // square to it. The stroke below copies that slope by hand: 3 down over 42 across.
  gild(stack, turnPath(roundedBox(-36, -12, 22, 17, 4), 4, 0, 0), { lift: 1 });
  stroke(stack, 'M-36 22L6 25', '#D9B8FF', 6);
};

export const globe: Thing = (stack) => {
  planet(stack, 0, 0, 40, ['#4A7BE0', '#7FB2FF', '#CFE6FF']);
  cut(stack, outline('-26,-14 -8,-28 6,-18 -2,-4 -16,2'), ['#BFF0D9', '#5CC9A6'], { lift: 1 });
  cut(stack, outline('4,8 22,2 26,16 12,28 2,22'), ['#BFF0D9', '#5CC9A6'], { lift: 1 });
  // The orbit is pressed last, so it passes in front of the globe and its land.
  const orbit = line('-50,18 -16,30 26,16 52,-14');
  stack.press(orbit, { width: 6, silhouette: true });
};

/**
 * Within this module the name hides the browser's global document. The tilted sheet goes first and
 * shows only where it sticks out behind the straight one.
 */
export const document: Thing = (stack) => {
  cut(stack, turnPath(roundedBox(-34, -46, 68, 90, 8), 7, 0, 0), '#B9A0EE', { lift: 4 });
  cut(stack, roundedBox(-38, -46, 68, 90, 8), ['#FFFFFF', '#F3E9FF'], { lift: 4 });
  for (const [y, width] of [
    [-6, 44],
    [8, 34],
    [22, 44],
  ] as const)
    stroke(stack, `M-26 ${y}L${-26 + width} ${y}`, '#A77BEA', 5);
  gild(stack, sparkle(-4, -26, 15, { points: 8, inner: 0.45 }), { lift: 1 });
};

export const openBook: Thing = (stack) => {
  cut(stack, outline('-54,-22* 0,-14* 54,-22* 54,30* 0,40* -54,30*'), ['#8D48F0', '#5F1FC2'], {
    grow: 3,
    lift: 5,
  });
  // One page is written out and mirrored for the other. The sign differs between the two calls and
  // only picks the colours, so the pages do not look identical.
  eachSide((side, sign) =>
    cut(
      stack,
      outline(side('0,-22* -22,-34 -50,-28* -50,22* -22,18 0,30*')),
      sign < 0 ? ['#FFFFFF', '#FFF0DC'] : ['#FFF3DE', '#F5D6E8'],
      { lift: 2 },
    ),
  );
  for (const y of [-14, -2, 10]) {
    stroke(stack, `M-40 ${y}C-28 ${y - 6} -20 ${y - 4} -10 ${y}`, '#C9A6F5', 4);
    // Mirrors the curve on the other page: the control points change sign and swap order, because
    // this stroke runs from the fold outwards. Change both together.
    stroke(stack, `M10 ${y}C20 ${y - 4} 28 ${y - 6} 40 ${y}`, '#C9A6F5', 4);
  }
};

export const calendar: Thing = (stack) => {
  cut(stack, roundedBox(-42, -38, 84, 82, 11), ['#FFFFFF', '#F6E4F0'], { lift: 5 });
  cut(stack, roundedBox(-42, -38, 84, 25, 11), ['#FF8468', '#D8405A'], { lift: 1 });
  for (const x of [-22, 16]) gild(stack, roundedBox(x, -48, 7, 20, 3), { lift: 2 });
  // The second row has a single day, because the star at 8,27 takes the place of the next two.
  for (const [x, y] of [
    [-24, 2],
    [-4, 2],
    [16, 2],
    [-24, 22],
  ] as const)
    cut(stack, roundedBox(x, y, 11, 11, 3), '#FFC4AE', { lift: 0, edge: 0 });
  gild(stack, star(8, 27, 12), { grow: 1, lift: 2 });
};

export const speechBubble: Thing = (stack) => {
  cut(
    stack,
    outline('0,-38 42,-28 52,-2 40,24 4,32 -14,31 -38,46* -32,24 -50,0 -40,-28'),
    ['#C98BFF', '#7426E0'],
    { lift: 5 },
  );
  for (const x of [-20, 0, 20]) cut(stack, circle(x, -3, 6.5), '#FFFFFF', { lift: 1 });
};

/**
 * The holder and stand go first so that the capsule covers the middle of the holder. The capsule's
 * corner radius of 19 is half its width of 38, which makes its ends fully round.
 */
export const microphone: Thing = (stack) => {
  stack.press(line('-32,-4 -26,20 0,30 26,20 32,-4'), { width: 8, silhouette: true });
  stack.press('M0 30L0 46M-18 47L18 47', { width: 8, silhouette: true });
  cut(stack, roundedBox(-19, -48, 38, 66, 19), ['#FF9CCB', '#D83A88'], { lift: 5 });
  for (const y of [-26, -13]) stroke(stack, `M-8 ${y}L8 ${y}`, '#FFFFFF', 5);
};

export const liveScreen: Thing = (stack) => {
  cut(stack, roundedBox(-48, -34, 96, 66, 14), ['#FFB37A', '#F0524A'], { lift: 5 });
  cut(stack, outline('-12,-16* 18,0* -12,16*'), ['#FFFFFF', '#FFE9C8'], { grow: 5, lift: 3 });
  gild(stack, roundedBox(-24, 36, 48, 9, 4));
};

export const flame: Thing = (stack) => {
  cut(
    stack,
    outline('4,-54* 12,-26 34,-12 38,18 20,42 0,46 -22,42 -38,18 -30,-8* -18,-2 -10,-26'),
    ['#FFB23A', '#F0404A'],
    { lift: 5 },
  );
  cut(stack, outline('2,-18* 16,6 20,24 8,38 -8,38 -20,24 -12,8'), ['#FFFFFF', '#FFD868'], { lift: 2 });
};

export const checklist: Thing = (stack) => {
  cut(stack, roundedBox(-40, -42, 80, 90, 12), ['#C98BFF', '#7426E0'], { lift: 5 });
  cut(stack, roundedBox(-30, -28, 60, 68, 6), ['#FFFFFF', '#F6E9FF'], { lift: 2 });
  gild(stack, roundedBox(-17, -52, 34, 18, 7), { lift: 4 });
  // One y sets both the bullet and its line, so a row moves as a whole; the rows are 18 apart.
  for (const y of [-12, 6, 24]) {
    cut(stack, circle(-19, y, 5), '#FC65B0', { lift: 0 });
    stroke(stack, `M-7 ${y}L20 ${y}`, '#C9A6F5', 6);
  }
};

/**
 * Kept as a list of points and not as a finished path, because rotate and place work on points
 * before outline is applied. It is symmetrical about x 0, so a change on one side needs its mirror
 * on the other.
 */
export const HEART = '0,44* -40,8 -46,-16 -30,-36 -10,-34 0,-20* 10,-34 30,-36 46,-16 40,8';

export const twoHearts: Thing = (stack) => {
  // The heart is turned while it is still centred on the origin, and only then scaled and moved.
  // In the other order the turn would swing its position as well.
  cut(stack, outline(place(rotate(HEART, 14), 18, -10, 0.72)), ['#C98BFF', '#7426E0'], { grow: 3, lift: 5 });
  cut(stack, outline(place(rotate(HEART, -10), -12, 8, 0.86)), ['#FFA9CF', '#E0407E'], { grow: 3, lift: 6 });
  gild(stack, sparkle(-20, 0, 17), { lift: 2 });
};

/** A way up in steps, with a flag on the highest. */
export const steps: Thing = (stack) => {
  // The pole stands at x 34, the middle of the highest step, which starts at 18 and is 32 wide.
  // Its foot is at that step's top, y -18, and the step drawn later covers the end.
  stack.press('M34 -18L34 -58', { width: 5, silhouette: true });
  cut(stack, outline('35,-57* 62,-48* 35,-37*'), ['#FF9CCB', '#E0407E'], { grow: 1.5, lift: 3 });
  for (const [x, top] of [
    [-50, 18],
    [-16, 0],
    [18, -18],
  ] as const) {
    // The height is counted back from a common floor at y 44: tops of 18, 0 and -18 give heights
    // of 26, 44 and 62. A top below the floor is needed for a positive height.
    cut(stack, roundedBox(x, top, 32, 44 - top, 6), ['#9FB8FF', '#4A5BD8'], { lift: 5 });
    cut(stack, roundedBox(x, top, 32, 11, 5), ['#FFFFFF', '#D6E2FF'], { lift: 2 });
  }
};

/** A bowl that runs over with coins. */
export const treasure: Thing = (stack) => {
  // The coins come before the bowl, so the bowl hides their lower parts. The last and largest lies
  // in front of the other two.
  for (const [x, y, scale] of [
    [-22, -14, 0.5],
    [20, -18, 0.55],
    [0, -34, 0.6],
  ] as const)
    stack.group(`translate(${x} ${y}) scale(${scale})`, () => coin(stack));
  cut(stack, outline('-50,-6* 50,-6* 42,24 20,42 -20,42 -42,24'), ['#FF8E72', '#C9386C'], { lift: 6 });
  gild(stack, roundedBox(-55, -12, 110, 13, 6), { lift: 4 });
  cut(stack, star(0, 20, 13), ['#FFFFFF', '#FFE9A0'], { grow: 2, lift: 2 });
};

export const compass: Thing = (stack) => {
  gild(stack, circle(0, 0, 50), { lift: 6 });
  stack.sheet(circle(0, 0, 40), {
    fill: stack.radial(-8, -12, 52, ['#FFFFFF', '#FFF3E0', '#FFD9B0']),
    lift: 0,
    edgeColour: '#7A4A10',
    edge: 0.4,
  });
  // Eight marks at 45 degrees cover 0 to 315. They start 30 from the centre, so the needle's tips
  // at 28 do not touch them.
  for (let mark = 0; mark < 8; mark++) stroke(stack, turnPath('M0 -34L0 -30', mark * 45, 0, 0), '#E0903E', 4);
  // The two halves turn by the same 38 degrees and meet along their bases at the centre. The foil
  // pivot goes on last, over that join.
  cut(stack, turnPath(outline('0,-28* 8,0* -8,0*'), 38, 0, 0), ['#FF8468', '#D8405A'], { lift: 3 });
  cut(stack, turnPath(outline('0,28* 8,0* -8,0*'), 38, 0, 0), ['#C3D6FF', '#6F8BFF'], { lift: 3 });
  gild(stack, circle(0, 0, 6), { lift: 2 });
};

/** A sun with its planets: everything at once. */
export const orrery: Thing = (stack) => {
  // The ellipse is made level and then turned about the origin. Both orbits are pressed before the
  // planets, so the large one in the middle covers the parts that cross it.
  const orbit = (rx: number, ry: number, tilt: number): string => turnPath(circle(0, 0, rx, ry), tilt, 0, 0);
  stack.press(orbit(58, 22, -24), { width: 4, silhouette: true });
  stack.press(orbit(56, 22, 30), { width: 4, silhouette: true });
  planet(stack, 0, 0, 29, ['#6A22CC', '#B566FF', '#EBD0FF'], { lift: 6 });
  planet(stack, 48, -26, 11, ['#D83A88', '#FC65B0', '#FFB9D8'], { lift: 3 });
  planet(stack, -46, -22, 9, ['#EE8218', '#FFC24A', '#FFF0C0'], { lift: 3 });
  planet(stack, -32, 34, 10, ['#2F62E0', '#6CB2FF', '#D6EEFF'], { lift: 3 });
};

/** A young tree with blossoms in its pot. */
export const youngTree: Thing = (stack) => {
  cut(
    stack,
    ribbon('0,24 -2,0 3,-24', () => 4.5, { ends: 'blunt' }),
    '#2E9C7E',
    { lift: 2 },
  );
  // The list runs from the lowest leaves to the highest, so the upper ones overlap. The sign of
  // the turn picks the side and also the shade of green.
  for (const [x, y, size, turn] of [
    [0, 6, 40, -62],
    [0, 0, 42, 60],
    [1, -12, 46, -30],
    [2, -14, 46, 34],
  ] as const)
    cut(stack, petal(x, y, size, 14, turn), turn < 0 ? ['#C6F5D2', '#3FBFA0'] : ['#DFFAE4', '#57CBA6'], {
      lift: 4,
    });
  blossom(stack, 4, -34, 19, { turn: 12 });
  // The pot and its foil rim follow the stem and leaves to hide where they start: the stem's foot
  // at y 24 lies behind both.
  cut(stack, outline('-30,18* 30,18* 22,50 -22,50'), ['#FFB98A', '#E07A5A'], { grow: 2, lift: 5 });
  gild(stack, roundedBox(-36, 12, 72, 12, 6), { lift: 3 });
};

/** Rays round the origin: part of brighter things. */
export function rays(stack: PaperStack, count: number, from: number, size: number, halfWidth: number): void {
  for (let index = 0; index < count; index++) {
    // Angles run clockwise from the top. With a count of 12 and a from of 50, index 3 gives 90
    // degrees and a petal starting at 50,0. The petal gets the same angle, so it points outwards.
    // The index stops before count, so 360 never doubles the first ray, and a count of 0 draws
    // nothing.
    const angle = (index * 360) / count;
    gild(
      stack,
      petal(Math.sin(radians(angle)) * from, -Math.cos(radians(angle)) * from, size, halfWidth, angle, {
        belly: 0.4,
        tip: 0.3,
      }),
      { lift: 2 },
    );
  }
}

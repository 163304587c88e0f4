/*
 * Draws the four suit signs, the things people carry and some larger ornaments, all as Things
 * round the origin. Whoever uses one moves, scales or turns it, so the coordinates here stay
 * local, with y growing downwards. Staff and banner take lengths or colours first and return the
 * Thing. Within a drawing the order of calls is the order of overlap, and many joints are hidden
 * by a piece laid on afterwards.
 */
import { gild, stroke } from '../../paper/cut.ts';
import { circle, line, petal, roundedBox, star } from '../../paper/geometry.ts';
import { blossom, type ColourPair } from '../../paper/sky.ts';
import type { Thing } from '../../paper/things.ts';
import { foil, mirrored, PAPER, shape, sheet, strip } from './kit.ts';

// The four suits, each about 110 high and centred on the origin.

export const wand: Thing = (stack) => {
  sheet(stack, petal(0, -4, 32, 8, 52), PAPER.jade, { lift: 1.5 });
  sheet(stack, petal(0, -16, 30, 8, -50), PAPER.jade, { lift: 1.5 });
  // The stem follows the two leaves and covers the spot where they spring from it.
  sheet(stack, strip('0,62 0,-34', 4.5, 6), ['#A8483E', '#5E1E48']);
  mirrored(stack, '0,-72* 7,-58 14,-44 9,-32 0,-29', ['#FF7A3C', '#D82E56'], {
    leak: '#FFE08A',
    leakWidth: 6,
  });
  sheet(stack, petal(0, -31, 26, 6), ['#FFFFFF', '#FFD868'], { lift: 0 });
  // The bands hide the joints: the upper one spans -32 to -24, where flame and stem meet, and the
  // lower one ends at 62, level with the stem's foot.
  for (const y of [-32, 54]) gild(stack, roundedBox(-8, y, 16, 8, 3), { lift: 1 });
};

export const cup: Thing = (stack) => {
  mirrored(stack, '0,0* 7,0* 6,24 26,42* 26,47* 0,47*', ['#FFD868', '#D9801A']);
  mirrored(stack, '0,-40* 35,-40* 29,-8 0,12', ['#FFDE7A', '#E0861A']);
  for (const lean of [-36, 36, 0]) sheet(stack, petal(0, 10, 40, 10, lean), PAPER.rose, { lift: 1 });
  gild(stack, circle(0, -40, 37, 8), { lift: 1 });
  // At 31 by 4.5 inside a rim of 37 by 8, the water leaves 6 of gold at the sides and 3.5 at front
  // and back.
  sheet(stack, circle(0, -40, 31, 4.5), PAPER.blue, { lift: 0 });
  gild(stack, circle(0, 17, 10, 5), { lift: 1 });
};

export const sword: Thing = (stack) => {
  mirrored(stack, '0,-72* 9,-54* 7.5,28* 0,28*', ['#FFFFFF', '#D6E0FF'], { shadow: 0.55 });
  // The right half of the blade once more, unmirrored and darker, which makes a ridge down the
  // middle. It repeats the outline above, so the two must change together.
  shape(stack, '0,-72* 9,-54* 7.5,28* 0,28*', ['#8FA4F5', '#4A56C8'], { lift: 0, edge: 0 });
  sheet(stack, roundedBox(-4.5, 30, 9, 26, 3), PAPER.night, { lift: 1.5 });
  // The guard reaches from 18 to 35 and so covers both the blade's end at 28 and the grip's start
  // at 30.
  mirrored(stack, '0,24 15,24 26,18* 18,32 0,35', PAPER.amber, { lift: 2 });
  sheet(stack, circle(0, 58, 7), PAPER.amber, { lift: 1.5 });
};

export const coin: Thing = (stack) => {
  gild(stack, circle(0, 0, 41), { lift: 4 });
  // A radius of 32 on a disc of 41 leaves a gold rim 9 wide.
  sheet(stack, circle(0, 0, 32), ['#E8921E', '#C4620F'], { lift: 0, edge: 0 });
  sheet(stack, star(0, 1, 28, { inner: 0.44 }), ['#FFFFFF', '#FFDE7A'], { lift: 1.5 });
};

// What the people carry. The hand closes round the origin.

export const staff =
  (above: number, below: number): Thing =>
  (stack) =>
    sheet(stack, strip(`0,${below} 0,${-above}`, 4), PAPER.wood, { lift: 2 });

export const sceptre: Thing = (stack) => {
  gild(stack, strip('0,46 0,-84', 4));
  for (const lean of [-44, 44, 0]) sheet(stack, petal(0, -78, 36, 9, lean), PAPER.amber, { lift: 1.5 });
};

export const orb: Thing = (stack) => {
  sheet(stack, circle(0, -24, 22), PAPER.amber);
  stroke(stack, line('-20,-25 0,-19 20,-25'), '#C9386C', 5);
  gild(stack, petal(0, -44, 18, 5));
};

export const bundle: Thing = (stack) => {
  // The stick crosses height 0 at about x = -1, so it runs through the hand.
  sheet(stack, strip('-10,26 44,-130', 3.5), PAPER.wood);
  shape(stack, '40,-116* 72,-92 70,-62 42,-54 22,-80', PAPER.rose);
  for (const lean of [-30, 66]) sheet(stack, petal(40, -114, 22, 6, lean), PAPER.blush, { lift: 1 });
};

export const scales: Thing = (stack) => {
  // The scales hang down from the hand: the post drops from the origin to a beam at 30.
  stack.press('M0 0L0 30M-36 30L36 30', { width: 5 });
  for (const x of [-34, 34]) {
    stack.press(`M${x - 17} 84L${x} 30L${x + 17} 84`, { width: 2.2 });
    // The pan starts at 82, just above the cords' ends at 84, and so hides them.
    shape(stack, `${x - 22},82* ${x + 22},82* ${x},101`, PAPER.amber);
  }
};

export const key: Thing = (stack) => {
  gild(stack, strip('0,28 0,-46', 4));
  foil(stack, '0,-44* 19,-44* 19,-36* 10,-34* 19,-30* 19,-23* 0,-23*');
  // Both outlines are in one path, so the inner circle opens the ring and leaves a band 8 wide.
  gild(stack, circle(0, 38, 15) + circle(0, 38, 7));
};

export const scythe: Thing = (stack) => {
  // Both lengths are given as positive numbers; staff itself negates the upper one, so the pole
  // runs from 210 to -210.
  staff(210, 210)(stack);
  shape(stack, '8,-212* -70,-226 -150,-172* -70,-196 8,-188*', PAPER.ice);
  blossom(stack, 0, -200, 20, { colours: PAPER.white });
};

export const banner =
  (colours: ColourPair): Thing =>
  (stack) => {
    shape(stack, '0,-150* 40,-160 80,-140 124,-146* 96,-118* 120,-92* 76,-90 36,-106 0,-96*', colours);
    // The pole comes second, to cover the edge where the cloth is fastened.
    gild(stack, strip('0,60 0,-160', 3));
  };

export const trumpet: Thing = (stack) => {
  shape(stack, '40,0* 100,0* 100,58* 70,46* 40,58*', PAPER.crimson);
  sheet(stack, star(70, 26, 13), '#FFFFFF', { lift: 1 });
  shape(stack, '-30,-3* 80,-6 122,-12 146,-30* 146,30* 122,12 80,6 -30,3*', PAPER.amber);
  gild(stack, circle(146, 0, 7, 30));
};

export const heart: Thing = (stack) => {
  const half = '0,-20* 12,-35 32,-36 46,-16 38,10 0,44*';
  // One half outline serves twice. Grown by 5 and then shrunk by 2, it leaves a crimson border
  // about 7 wide.
  mirrored(stack, half, PAPER.crimson, { grow: 5 });
  mirrored(stack, half, PAPER.rose, { grow: -2, lift: 1.5 });
};

export const endlessLoop: Thing = (stack) =>
  stack.press('M0 0C14 -20 38 -18 38 0C38 18 14 20 0 0C-14 -20 -38 -18 -38 0C-38 18 -14 20 0 0', {
    width: 6,
    fill: '#F0A024',
  });

export const butterfly: Thing = (stack) => {
  for (const sign of [-1, 1]) {
    sheet(stack, petal(0, 0, 24, 9, sign * 132, { tip: 0.7 }), PAPER.rose, { lift: 1 });
    sheet(stack, petal(0, 2, 36, 13, sign * 52, { tip: 0.7 }), PAPER.cream, { lift: 1.5 });
  }
  sheet(stack, circle(0, 1, 2.5, 12), PAPER.night, { lift: 0 });
};

/** A ring of leaves, taller than wide. */
export const wreath: Thing = (stack) => {
  // Runs from near the top down to the foot on either side, so lower leaves overlap the tips of
  // those above.
  for (const sign of [-1, 1])
    for (let step = 13; step >= 0; step--) {
      // Step 0 is the foot at 0,212 and step 7 the widest point at 126,0. Step 14, the very top,
      // is left out.
      const angle = (step / 14) * Math.PI;
      const [x, y] = [sign * Math.sin(angle) * 126, Math.cos(angle) * 212];
      // The direction of the ellipse at this point, as a lean from upright: 0 at step 7, where the
      // ring runs straight up, and 90 to either side at the foot. The two leaves then fork from
      // it.
      const along = (sign * Math.atan2(Math.cos(angle) * 126, Math.sin(angle) * 212) * 180) / Math.PI;
      sheet(stack, petal(x, y, 56, 12, along + 24), PAPER.jade, { lift: 2 });
      sheet(stack, petal(x, y, 52, 11, along - 22), PAPER.mint, { lift: 2 });
    }
  // These follow the leaves, because they cover the gap at the top and the place where both sides
  // meet below.
  for (const y of [-212, 212]) blossom(stack, 0, y, 28, { colours: PAPER.rose });
};

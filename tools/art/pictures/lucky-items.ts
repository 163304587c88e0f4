/*
 * Draws small pictures of foods and jewelry from compact word lists. An item names its file and
 * one or two colours, and the group it stands in chooses a form, such as a soup or a ring, that
 * many items share. drawAll splits the lists, looks the colours up and hands them to the form,
 * which builds the item from a few helpers for paper, bits, bowl and plate. Forms paint from back
 * to front, so moving a line inside one changes what hides what.
 */
import { mix } from '../paper/colour.ts';
import { cut, gild } from '../paper/cut.ts';
import { circle, discs, outline, petal, radians, roundedBox, sparkle, turnPath } from '../paper/geometry.ts';
import type { PaperStack } from '../paper/stack.ts';
import { type Picture, sandboxMedia } from '../picture.ts';
import { object } from './objects.ts';

/**
 * The words used in the item lists. A word that isn't here is passed on as it stands to the colour
 * mixing, so a new word needs its row first.
 */
const COLOURS: Record<string, string> = {
  black: '#453A5C',
  blue: '#3F5BD9',
  brown: '#A5623A',
  cream: '#F8E6BE',
  green: '#3FAE66',
  kelp: '#2F6B55',
  lime: '#A6D45A',
  orange: '#FF8F33',
  pink: '#FF9DBB',
  red: '#E5424D',
  sky: '#62CFDD',
  tan: '#DDA765',
  violet: '#9A4DF0',
  white: '#F1EAF8',
  wine: '#962A52',
  yellow: '#FFCB3D',
};

/**
 * Makes the two shades of a sheet from one colour, by mixing in 0.35 of a cream for one end and
 * 0.1 of a dark violet for the other, so items need to name plain colours only.
 */
const paper = (stack: PaperStack, path: string, colour: string, lift = 3) =>
  cut(stack, path, [mix(colour, '#FFF6DC', 0.35), mix(colour, '#2B0C55', 0.1)], { lift, seep: 0.25 });

/** A line that reaches beyond the paper. */
const stroke = (stack: PaperStack, path: string, fill: string, width: number) =>
  stack.press(path, { width, fill, dent: 0, silhouette: true });

function bits(stack: PaperStack, list: string, colour: string) {
  // The list holds x, y and size for each piece. The turn comes from x, so neighbours lie at
  // different angles yet come out the same on every run: x -26 turns by -78, x 10 by 30.
  for (const [x, y, size] of discs(list))
    paper(stack, turnPath(circle(x, y, size, size * 0.76), x * 3, x, y), colour, 2);
}

function bowl(stack: PaperStack) {
  // The foot comes first, and the bowl's body, which reaches down to y 43, covers its top. Forms
  // with a bowl call this last, to hide the lower edge of the food.
  gild(stack, roundedBox(-20, 38, 40, 12, 4));
  cut(stack, outline('-54,-2* 54,-2* 38,32 0,43 -38,32'), ['#B85CF5', '#5F1FC2']);
  gild(stack, sparkle(0, 19, 12), { lift: 1 });
}

const plate = (stack: PaperStack) => cut(stack, circle(0, 26, 56, 22), ['#E6D2FF', '#A873F0']);

/**
 * The colours arrive already looked up. A form may leave out the second one, as gem and beads do.
 */
type Form = (stack: PaperStack, main: string, second: string) => void;

/**
 * The keys must match the group names in FOODS and JEWELRY, because drawAll finds the form by that
 * name.
 */
const FORMS: Record<string, Form> = {
  soup(stack, main, second) {
    // Three threads of steam. T continues the curve with its control point mirrored, which bends
    // each thread into an S.
    for (const x of [-18, 2, 22]) stroke(stack, `M${x} -32Q${x - 8} -40 ${x} -45T${x} -56`, '#C9A6F5', 4);
    // The surface spans y -24 to 16 and the bowl's rim is at -2, so the bowl laid over it later
    // leaves just the far part in view.
    paper(stack, circle(0, -4, 50, 20), main);
    bits(stack, '-26,-10,9 -4,-16,9 10,-6,8 28,-12,9', second);
    bowl(stack);
  },
  heap(stack, main, second) {
    // The rows go from the top of the heap down, so nearer pieces overlap those behind, with the
    // second colour between two rows of the main one.
    bits(stack, '-8,-40,12 12,-36,12 -22,-24,12 24,-20,12', main);
    bits(stack, '0,-22,13 -36,-8,12', second);
    bits(stack, '-13,-6,12 12,-5,12 36,-7,12', main);
    bowl(stack);
  },
  dish(stack, main, second) {
    plate(stack);
    bits(stack, '-4,-18,19 -28,6,19 28,6,19 0,16,20', main);
    bits(stack, '18,-16,11 -22,-12,10 -18,24,11 20,24,11', second);
  },
  cakes(stack, main, second) {
    plate(stack);
    // The discs serve as plain positions here: size 21 gives a box 42 wide, and the height is
    // fixed at 36. The cake at the back is listed first, so the front two overlap it.
    for (const [x, y, size] of discs('0,-18,21 -23,14,21 23,14,21')) {
      paper(stack, roundedBox(x - size, y - 18, size * 2, 36, 10), main, 4);
      paper(stack, sparkle(x, y, 9), second, 1);
    }
  },
  drink(stack, main, second) {
    // The straw goes in before the glass, which hides its lower end from y -36 down.
    stroke(stack, 'M4 -10L14 -50L30 -56', '#FC65B0', 6);
    cut(stack, outline('-32,-36* 32,-36* 24,52* -24,52*'), ['#EADBFF', '#B98CF5'], { grow: 2 });
    paper(stack, outline('-26,-22* 26,-22* 20,46* -20,46*'), main, 1);
    bits(stack, '-30,-34,14', second);
  },
  fruit(stack, main, second) {
    paper(stack, circle(0, 10, 50, 41), mix(main, '#2B0C55', 0.1));
    // Narrower than the body but one unit taller, so this lighter middle reaches the outline at
    // top and bottom and leaves the darker flesh showing at both sides.
    paper(stack, circle(0, 10, 32, 42), main, 2);
    paper(stack, petal(0, -26, 36, 12, 50), second);
    stroke(stack, 'M0 -24Q-2 -40 -10 -48', '#7A4A2A', 6);
  },
  root(stack, main, second) {
    // The leaves fan out from one point, and the root laid over them covers where they join.
    for (const angle of [5, 40, 75]) paper(stack, petal(18, -18, 42, 10, angle), second);
    paper(stack, outline('-46,48* -26,2 4,-28 28,-22 28,2 -4,30'), main, 4);
  },
  leaves(stack, main, second) {
    // The upright leaf has angle 0, which counts as false and so takes the second colour. It
    // stands last in the list to lie over the two that lean.
    for (const angle of [-28, 28, 0]) paper(stack, petal(0, 52, 104, 20, angle), angle ? main : second, 4);
    gild(stack, roundedBox(-16, 24, 32, 10, 4));
  },
  gem(stack, main) {
    // The whole stone goes down darkened, and the facets on it are lighter the higher they sit:
    // plain below the girdle at y -10, then 0.2 and 0.55 of white above it.
    paper(stack, outline('-30,-38* 30,-38* 52,-10* 0,50* -52,-10*'), mix(main, '#2B0C55', 0.18), 5);
    paper(stack, outline('-22,-10* 22,-10* 0,50*'), main, 1);
    paper(stack, outline('-30,-38* 30,-38* 52,-10* -52,-10*'), mix(main, '#FFFFFF', 0.2), 1);
    paper(stack, outline('0,-38* 22,-10* -22,-10*'), mix(main, '#FFFFFF', 0.55), 1);
    gild(stack, sparkle(40, -42, 15));
  },
  beads(stack, main) {
    // Eleven beads, from 30 to 330 degrees. Angle 0 is left out since it falls at the bottom, at
    // (0, 38), where the larger gold bead takes its place.
    for (let angle = 30; angle < 360; angle += 30)
      paper(stack, circle(Math.sin(radians(angle)) * 40, Math.cos(radians(angle)) * 40 - 2, 12), main);
    gild(stack, circle(0, 39, 13));
  },
  ring(stack, main, second) {
    // Two circles in one path leave a band 17 wide. The gold setting then covers its top, with a
    // stone of radius 12 inside the 18 of the setting.
    paper(stack, circle(0, 8, 47) + circle(0, 8, 30), main, 4);
    gild(stack, circle(0, -34, 18));
    paper(stack, circle(0, -34, 12), second, 1);
  },
};

/** By form: the item's key, its colour and, where it has one, its second colour. */
const FOODS = {
  soup: `black-bean-congee wine black, black-rice-red-date-congee black red, black-sesame-paste black cream,
    black-sesame-rice-balls tan white, carrot-beef-brisket-stew brown orange, cherry-jam red wine, cherry-yogurt white red,
    chestnut-chicken-stew tan brown, chinese-yam-pork-rib-soup cream tan, ginkgo-chicken-stew tan yellow, green-pea-puree lime green,
    kelp-pork-rib-stew tan kelp, kelp-tofu-soup kelp white, lamb-bread-soup cream brown, lily-bulb-congee cream white,
    longan-lotus-seed-soup tan cream, mashed-potatoes cream yellow, milk-steamed-egg-custard yellow cream, millet-congee yellow red,
    potato-beef-stew brown yellow, pumpkin-congee orange yellow, red-bean-job-tears-congee wine cream, red-bean-paste wine red,
    red-wine-beef-stew wine brown, seaweed-soup cream kelp, silkie-chicken-soup tan black, soybean-pork-trotter-stew brown cream,
    spinach-egg-drop-soup yellow green, spinach-noodles lime green, sweet-potato-congee cream orange, tofu-pudding white tan,
    tomato-beef-brisket-stew red brown, tremella-lotus-seed-soup cream tan, tremella-sweet-soup cream red, white-radish-pork-rib-stew tan white`,
  heap: `almonds tan, black-beans black, black-rice black wine, black-sesame black, cherries red wine, chestnuts brown,
    ginkgo-nuts yellow lime, goji-berries red orange, green-peas lime green, lily-bulbs cream white, longan tan cream, millet yellow cream,
    oat-flakes cream tan, red-beans wine, red-dates red brown, soybeans cream yellow, water-chestnuts brown white, white-sesame cream,
    yellow-millet yellow, yellow-millet-rice yellow white`,
  dish: `black-fungus black brown, black-fungus-pork-stir-fry black tan, broccoli green lime, broccoli-shrimp-stir-fry green pink,
    celery-dried-tofu-stir-fry lime tan, chinese-lettuce-salad lime red, lamb brown green, oyster-omelet yellow white, oysters white tan,
    potato tan cream, shredded-kelp kelp green, silkie-chicken black red, tomato-scrambled-eggs yellow red, tremella cream white`,
  cakes: `brown-sugar brown tan, brown-sugar-sponge-cake tan red, brown-sugar-steamed-buns tan brown, chinese-chive-pie tan green,
    chinese-yam-cake white pink, crispy-corn-pancake yellow orange, dried-seaweed kelp green, pumpkin-cakes orange cream,
    red-date-cake brown red, seaweed-rice-rolls kelp white, spring-rolls tan yellow, tofu cream green`,
  drink: `almond-drink cream tan, celery-juice lime green, corn-juice yellow, goji-berry-tea orange red, green-apple-juice lime,
    kiwi-juice green lime, milk white cream, mulberry-wine wine black, pear-syrup tan yellow, red-date-goji-tea brown red,
    soy-milk cream yellow, white-radish-juice white green`,
  fruit: 'green-apple lime green, kiwi tan lime, pear yellow green, pumpkin orange green, tomato red green',
  root: 'carrot orange green, chinese-yam tan lime, corn yellow lime, lotus-root cream pink, sweet-potato wine green, white-radish white green',
  leaves: `celery green lime, chinese-chives kelp green, chinese-lettuce lime, kelp kelp, mung-bean-sprouts cream lime, spinach green,
    sugarcane wine lime`,
};

/**
 * Written like the foods: commas part the items and single spaces part the words, so a key of
 * several words needs hyphens.
 */
const JEWELRY = {
  gem: `amethyst violet, aquamarine sky, citrine yellow, clear-quartz white, emerald green, garnet wine, rose-quartz pink, ruby red,
    sapphire blue`,
  beads: `agate red, amber orange, lapis-lazuli blue, moonstone white, obsidian black, pearl cream, sandalwood-beads brown,
    tiger-eye tan, turquoise sky`,
  ring: 'gold-ring yellow red, hetian-jade cream lime, jade green lime, silver-bracelet white sky',
};

const drawAll = (folder: string, items: Record<string, string>): Picture[] =>
  Object.entries(items).flatMap(([form, list]) =>
    list.split(',').map((item) => {
      // Trimming drops the line breaks of the lists. A missing second colour falls back to the
      // main one: "agate red" gives red twice. Two spaces in a row would yield an empty word,
      // which the defaults don't replace.
      const [key, main = '', second = main] = item.trim().split(' ');
      return {
        file: sandboxMedia('home', `${folder}/${key}.webp`),
        quality: 78,
        draw: object((stack) => FORMS[form]?.(stack, COLOURS[main] ?? main, COLOURS[second] ?? second)),
      };
    }),
  );

/**
 * All forms of a group write to one folder, so a key must be unique across the whole of FOODS, and
 * likewise across JEWELRY.
 */
export const luckyItems: Picture[] = [...drawAll('foods', FOODS), ...drawAll('jewelry', JEWELRY)];

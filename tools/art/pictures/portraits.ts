import { gild } from '../paper/cut.ts';
import { circle, discs, sparkle } from '../paper/geometry.ts';
import { type ColourPair, type ColourTriple, cloud } from '../paper/sky.ts';
import { PaperStack } from '../paper/stack.ts';
import type { Picture } from '../picture.ts';
import { astronomer } from './characters/astronomer.ts';
import { cardReader } from './characters/card-reader.ts';
import type { Character } from './characters/character.ts';
import { guide } from './characters/guide.ts';
import { jadeKeeper } from './characters/jade-keeper.ts';
import { scholar } from './characters/scholar.ts';

interface Role {
  character: Character;
  /** The light behind the head, from its middle outwards. */
  ground: ColourTriple;
  clouds: readonly ColourPair[];
}

const WHITE = '#FFFFFF';

/** By the role that each of them plays in a talk. */
const ROLES: Record<string, Role> = {
  orlavo: {
    character: guide,
    ground: ['#FFFFFF', '#FFE3D6', '#D9B8FF'],
    clouds: [
      ['#FFC9DE', '#E3BBFF'],
      [WHITE, '#F6EAFF'],
    ],
  },
  tarot: {
    character: cardReader,
    ground: ['#FFE3F0', '#E08BC8', '#7A2A80'],
    clouds: [
      ['#F3B0D8', '#C98BE0'],
      [WHITE, '#FBE6F6'],
    ],
  },
  vedic: {
    character: scholar,
    ground: ['#FFF6DC', '#A9E6CC', '#2A8C77'],
    clouds: [
      ['#A9E0CC', '#7CC9AE'],
      [WHITE, '#EAFBF2'],
    ],
  },
  zodiac: {
    character: astronomer,
    ground: ['#FFF3F8', '#C9CFFF', '#6C74EE'],
    clouds: [
      ['#B9C4FF', '#98A4F8'],
      [WHITE, '#ECEFFF'],
    ],
  },
  bazi: {
    character: jadeKeeper,
    ground: ['#FFFBE6', '#C6E6C8', '#3A8670'],
    clouds: [
      ['#A9DCC8', '#78BCA4'],
      [WHITE, '#E9F9F0'],
    ],
  },
};

/** Draws a figure with the middle of its face on a point, upright in its own tilt. */
function faceAt(stack: PaperStack, { character }: Role, x: number, y: number, scale: number): void {
  const { head, paint } = character;
  const size = scale / head.scale;
  stack.group(`translate(${x} ${y}) scale(${size}) translate(${-head.x} ${-head.y})`, () =>
    paint(stack, false),
  );
}

const SIZE = 300;

/** A face in a round window. `scale` tells how near it is. */
function portrait(role: Role, scale: number): () => PaperStack {
  return () => {
    const stack = new PaperStack(SIZE, SIZE, { grain: 0.1, halo: null, shadowColour: role.character.shadow });
    const middle = SIZE / 2;
    const window = circle(middle, middle, middle - 2);
    stack.sheet(window, { fill: stack.radial(middle, middle, middle * 1.05, role.ground), lift: 0, edge: 0 });
    stack.within(circle(middle, middle, middle - 4), () =>
      faceAt(stack, role, middle, middle + 30 * scale, scale),
    );
    stack.press(circle(middle, middle, middle - 5), { width: 4 });
    return stack;
  };
}

/** Looks out of a round window over a cloud, to greet beside the first line of a talk. */
function greeting(role: Role): () => PaperStack {
  return () => {
    const { shadow } = role.character;
    const stack = new PaperStack(560, 432, {
      halo: { colour: shadow, opacity: 0.2, blur: 6, drop: 4 },
      shadowColour: shadow,
    });
    const [x, y, radius] = [280, 224, 178];
    stack.sheet(circle(x, y, radius), { fill: stack.radial(x, y, radius, role.ground), lift: 0 });
    stack.press(circle(x, y, radius - 6), { width: 3 });
    // Hats and hair may rise above the window; nothing hangs out below.
    const opening = `M${x - radius} ${y}L${x - radius} 0L${x + radius} 0L${x + radius} ${y}C${x + radius} ${y + 98} ${x + 98} ${y + radius} ${x} ${y + radius}C${x - 98} ${y + radius} ${x - radius} ${y + 98} ${x - radius} ${y}Z`;
    stack.crop(opening, () => faceAt(stack, role, x, y - 8, 0.62));
    cloud(stack, discs('60,0,26 128,372,44 222,360,52 322,370,48 420,374,44 500,0,26'), 418, {
      steps: role.clouds,
      inset: 10,
      foil: false,
    });
    gild(stack, sparkle(66, 130, 26), { lift: 3 });
    gild(stack, sparkle(502, 210, 20), { lift: 3 });
    return stack;
  };
}

/** Head and shoulders, cut out, for a card that brings its own ground. */
function bust(role: Role): () => PaperStack {
  return () => {
    const stack = new PaperStack(SIZE, SIZE, { grain: 0.1, shadowColour: role.character.shadow });
    faceAt(stack, role, SIZE / 2, 128, 0.38);
    return stack;
  };
}

export const portraits: Picture[] = Object.entries(ROLES).flatMap(([name, role]): Picture[] => [
  { file: `chat/ai-talk/${name}-avatar.webp`, width: 160, draw: portrait(role, 0.72) },
  { file: `chat/ai-talk/${name}-home-avatar.webp`, width: 160, draw: portrait(role, 0.62) },
  { file: `chat/ai-talk/${name}-conversation-avatar.webp`, draw: portrait(role, 0.52) },
  { file: `newhome/${name}-card.webp`, quality: 82, draw: bust(role) },
  { file: `chat/ai-talk/${name}-greeting-portrait.webp`, width: 420, quality: 82, draw: greeting(role) },
]);

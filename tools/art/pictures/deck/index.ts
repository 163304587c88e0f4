import { type Picture, sandboxMedia } from '../../picture.ts';
import { court } from './court.ts';
import { framed, type Mount, type Scene } from './frame.ts';
import { PAPER } from './kit.ts';
import { DEVIL_TO_WORLD } from './majors-heavens.ts';
import { FOOL_TO_CHARIOT } from './majors-setting-out.ts';
import { STRENGTH_TO_TEMPERANCE } from './majors-trials.ts';
import { pips } from './pips.ts';
import { COINS, CUPS, SWORDS, WANDS } from './suits.ts';

const MAJOR_MOUNT: Mount = [PAPER.amber, ['#4B1C9C', '#2B0C55']];

const mounted = (scenes: readonly Scene[], mount: Mount) => scenes.map((scene) => () => framed(scene, mount));

/** The 78 faces by their number. A server sends them, so they lie with the sandbox and not in the app. */
export const deck: Picture[] = [
  ...mounted([...FOOL_TO_CHARIOT, ...STRENGTH_TO_TEMPERANCE, ...DEVIL_TO_WORLD], MAJOR_MOUNT),
  ...[WANDS, CUPS, SWORDS, COINS].flatMap((suit, place) =>
    mounted([...pips(suit), ...court(suit, place)], suit.mount),
  ),
].map((draw, number) => ({ file: sandboxMedia('tarot', `${number}.webp`), draw, quality: 76 }));

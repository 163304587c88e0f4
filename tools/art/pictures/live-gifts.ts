import * as things from '../paper/things.ts';
import { type Picture, sandboxMedia } from '../picture.ts';
import { object } from './objects.ts';

const GIFTS = {
  blossom: things.flower,
  tea: things.teacup,
  'paper-boat': things.paperBoat,
  lantern: things.lantern,
  lotus: things.lotus,
  kite: things.kite,
  moon: things.moon,
  treasure: things.treasure,
};

export const liveGifts: Picture[] = Object.entries(GIFTS).map(([name, thing]) => ({
  file: sandboxMedia('live-hub', `gifts/${name}.webp`),
  draw: object(thing),
}));

/*
 * Pairs each gift's paper drawing with the file it fills: the table's key becomes gifts/<key>.webp
 * in the sandbox media of a domain, and its thing is drawn through object, so renaming a key
 * renames the picture.
 */
import { PARTY_GIFTS } from '../paper/gifts.ts';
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

const picturesOf = (domain: string, gifts: Record<string, things.Thing>): Picture[] =>
  Object.entries(gifts).map(([name, thing]) => ({
    file: sandboxMedia(domain, `gifts/${name}.webp`),
    draw: object(thing),
  }));

export const liveGifts = [...picturesOf('live-hub', GIFTS), ...picturesOf('live-gifts', PARTY_GIFTS)];

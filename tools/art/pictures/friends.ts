/*
 * Makes small portraits of six people from a table of looks. Each entry gives skin, tilt, colours
 * and two lists of parts, one for behind the face and one for before it. The exported list turns
 * each entry into a picture and hands the whole entry to `portrait` when it is drawn.
 */
import { SKIN } from '../paper/face.ts';
import { type Picture, sandboxMedia } from '../picture.ts';
import {
  blossom,
  bun,
  earrings,
  ears,
  glasses,
  goatee,
  longHair,
  parting,
  portrait,
  type Sitter,
  scalp,
  scarf,
  scarfBand,
  swept,
} from './sitter.ts';

/**
 * The keys become file names, so renaming a sitter renames the picture. Ears are listed for arif,
 * ploy and dara; the two with `longHair` and the one with a scarf go without.
 */
const SITTERS: Record<string, Sitter> = {
  mei: {
    skin: SKIN.light,
    tilt: 5,
    ground: ['#C2376B', '#FFB9D0'],
    robe: ['#0F6B5E', '#5CC9AE'],
    locks: ['#241B3D', '#54497A'],
    behind: [longHair, scalp],
    before: [parting, glasses],
  },
  arif: {
    skin: SKIN.brown,
    tilt: -5,
    isMan: true,
    ground: ['#B8561E', '#FFD27A'],
    robe: ['#14507A', '#4FA3D8'],
    locks: ['#241B3D', '#4C3F66'],
    behind: [scalp, ears],
    before: [swept, goatee],
  },
  ploy: {
    skin: SKIN.light,
    tilt: -7,
    ground: ['#0F6B5E', '#8FE0C4'],
    robe: ['#D9822B', '#FFD868'],
    locks: ['#5A2430', '#B5603E'],
    behind: [bun, scalp, ears],
    before: [parting, blossom, earrings],
  },
  linh: {
    skin: SKIN.light,
    tilt: 6,
    ground: ['#2F35A8', '#A9BCFF'],
    robe: ['#C9A8F0', '#FFFFFF'],
    locks: ['#2A1030', '#6B3A5A'],
    behind: [longHair, scalp],
    before: [swept, earrings],
  },
  dara: {
    skin: SKIN.brown,
    tilt: 4,
    isMan: true,
    ground: ['#4B1C9C', '#C9A0FF'],
    robe: ['#8E2F3C', '#F0806A'],
    locks: ['#2A1030', '#5C3560'],
    behind: [scalp, ears],
    before: [swept, glasses],
  },
  putri: {
    skin: SKIN.light,
    tilt: -4,
    ground: ['#B8561E', '#FFC9A8'],
    robe: ['#2A2A8C', '#7C8CF8'],
    locks: ['#1F8C7A', '#7FDCC2'],
    behind: [scarf],
    before: [scarfBand],
  },
};

/** Lin's circle in the sandbox. They are only ever shown small, so the frame is close to the face. */
export const friends: Picture[] = Object.entries(SITTERS).map(([name, sitter]) => ({
  file: sandboxMedia('people', `${name}.webp`),
  part: { left: 90, top: 60, width: 540, height: 540 },
  width: 192,
  quality: 80,
  // The portrait is drawn whole; the part given above, a square from 90,60 to 630,600, is what
  // frames the face.
  draw: () => portrait(sitter),
}));

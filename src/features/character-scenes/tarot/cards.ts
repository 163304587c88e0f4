import { box, STAGE_HEIGHT, STAGE_WIDTH } from '../stage/stage';

const MARGIN = 8;
const RIGHT_CARD_BOTTOM_LIMIT = 360;
const LEASH = 105;
const FOLLOWING = 0.58;
const LIFTED_SIZE = 0.06;

interface CardAnchor {
  x: number;
  y: number;
  width: number;
  height: number;
  // Its lower edge never comes below this line.
  lowest: number;
}

export const CARD_ANCHORS: readonly CardAnchor[] = [
  { x: 70, y: 241, width: 64, height: 75, lowest: STAGE_HEIGHT - MARGIN },
  { x: 47, y: 356, width: 64, height: 75, lowest: STAGE_HEIGHT - MARGIN },
  { x: 326, y: 222, width: 78, height: 92, lowest: RIGHT_CARD_BOTTOM_LIMIT },
  { x: 337, y: 320, width: 43, height: 58, lowest: RIGHT_CARD_BOTTOM_LIMIT },
];

/** What tells the floating of one card from another's: a phase for each. */
export type CardSeeds = readonly [number, number, number, number];

interface Offset {
  x: number;
  y: number;
}

export interface Orbit extends Offset {
  // In degrees.
  turn: number;
}

/** How far a card has floated from its anchor. `seed` tells it from the others. */
export function orbitOf(index: number, time: number, seed: number): Orbit {
  'worklet';
  return {
    x: 4 * Math.sin((0.38 + 0.025 * index) * time + seed) + 2 * Math.sin(0.71 * time + seed),
    y: 5 * Math.cos((0.46 + 0.03 * index) * time + seed) + 3 * Math.sin(0.27 * time + seed),
    turn: 3 * Math.sin(0.34 * time + seed),
  };
}

const within = (value: number, least: number, most: number) => {
  'worklet';
  return Math.max(Math.min(value, most), least);
};

/** Where a card lies: its box before it is turned and magnified about its centre. `lifted` goes from 0 to 1. */
export function placeCard(index: number, orbit: Orbit, drag: Offset, lifted: number) {
  'worklet';
  const { x, y, width, height, lowest } = CARD_ANCHORS[index] as CardAnchor;
  const scale = 1 + LIFTED_SIZE * lifted;
  const angle = (orbit.turn * Math.PI) / 180;
  const cos = Math.abs(Math.cos(angle));
  const sin = Math.abs(Math.sin(angle));
  const halfWidth = ((cos * width + sin * height) / 2) * scale;
  const halfHeight = ((sin * width + cos * height) / 2) * scale;
  const centre = {
    x: within(x + orbit.x + drag.x, MARGIN + halfWidth, STAGE_WIDTH - MARGIN - halfWidth),
    y: within(y + orbit.y + drag.y, MARGIN + halfHeight, lowest - halfHeight),
  };
  return { ...box(centre.x - width / 2, centre.y - height / 2, width, height), angle, scale };
}

/** Whether a card lets go of a finger that has travelled so far. */
export function letsGo(travel: Offset): boolean {
  'worklet';
  return Math.hypot(travel.x, travel.y) > LEASH;
}

/** How far a held card is from its orbit, which goes on beneath it. `captured` is where it was when it was taken. */
export function followFinger(captured: Offset, orbit: Offset, travel: Offset): Offset {
  'worklet';
  return {
    x: captured.x - orbit.x + FOLLOWING * travel.x,
    y: captured.y - orbit.y + FOLLOWING * travel.y,
  };
}

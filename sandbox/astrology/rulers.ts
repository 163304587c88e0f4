import { signOf } from './circle';
import { type Planet, type Point, pointOf, type Sky } from './sky';

const RULERS: Planet[] = [
  'Mars',
  'Venus',
  'Mercury',
  'Moon',
  'Sun',
  'Mercury',
  'Venus',
  'Pluto',
  'Jupiter',
  'Saturn',
  'Uranus',
  'Neptune',
];

/** The planet that rules the sign on a cusp. */
export const rulerOf = (sky: Sky, cusp: number): Point => pointOf(sky, RULERS[signOf(cusp)] ?? 'Sun');

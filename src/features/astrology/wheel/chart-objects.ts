import type { ChartPlanet } from '../chart-data/models';
import { normalizeName } from '../chart-data/readers/chart-names';

// What a wheel reads of a planet, a node or a point.
export type WheelObject = Pick<ChartPlanet, 'name' | 'longitude'> &
  Partial<Pick<ChartPlanet, 'id' | 'symbol' | 'objectType'>>;

// The angles get no label, but an aspect may end on them.
export const HIDDEN_AXIS_KEYS = new Set([
  'asc',
  'ascendant',
  'dsc',
  'desc',
  'descendant',
  'mc',
  'midheaven',
  'mediumcoeli',
  'ic',
  'imumcoeli',
]);

export const normalizeObjectKey = normalizeName;

export const getPlanetId = ({ id, name }: WheelObject): string => id ?? name;

export const isAngleObject = ({ id = '', name }: WheelObject): boolean =>
  [id, name].some((key) => HIDDEN_AXIS_KEYS.has(normalizeObjectKey(key)));

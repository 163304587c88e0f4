import type { RouteProfile } from '@/features/user-profile/public/route-pair';
import type { PairMode } from '../modes';
import type { NatalChartParameters, PairParameters } from './parameter-models';

/** What a chart needs of a birth profile. */
export type ChartProfile = RouteProfile;
export type ChartPair = readonly [personA: ChartProfile, personB: ChartProfile];
/** The app's language tag. */
export type ChartLocale = string | undefined;

export type ChartAspectType =
  'conjunction' | 'sextile' | 'square' | 'trine' | 'opposition' | 'semisextile' | 'quincunx';

export interface ChartPlanet {
  /** "Sun" to "Pluto" for the ten planets, otherwise a normalized name such as "northnode". */
  id: string;
  name: string;
  symbol?: string;
  objectType?: string;
  longitude: number;
  /** Within the sign. */
  degree: number;
  minute: number;
  retrograde: boolean;
}

export interface ChartAspect {
  planet1: string;
  planet2: string;
  type: ChartAspectType;
  angle: number;
}

/** One ring of a bi-wheel. */
export interface ChartRing {
  ascendant: number;
  /** The longitudes of the cusps, from the first house on. */
  houses: number[];
  planets: ChartPlanet[];
}

export interface NatalChartWheelData extends ChartRing {
  aspects: ChartAspect[];
}

export interface ChartBirthInfo {
  date: string;
  time: string;
  timezone: string;
  latitude: number | null;
  longitude: number | null;
  location: string;
}

export interface ChartDescriptionItem {
  target: string;
  description: string;
}

export type ChartDescriptions = Record<'houses' | 'planets' | 'aspects' | 'angles', ChartDescriptionItem[]>;

export interface NatalChartData extends NatalChartWheelData {
  birthInfo: ChartBirthInfo;
  summaryTitle?: string;
  summaryDescription?: string;
  descriptions: ChartDescriptions;
  parameters?: NatalChartParameters;
}

export type SynastryAspect = { planetA: string; planetB: string; type: ChartAspectType };
export type SynastryChartWheelData = { a: ChartRing; b: ChartRing; aspects: SynastryAspect[] };

/** The sky of another moment, around the natal one. */
export type MovedSky = 'transit' | 'progressed' | 'solarArc';
type MovedSkyAspect<Sky extends MovedSky> = Record<`${Sky}Object` | 'natalObject', string> & {
  type: ChartAspectType;
};
export type MovedSkyWheelData<Sky extends MovedSky> = Record<Sky | 'natal', ChartRing> & {
  aspects: MovedSkyAspect<Sky>[];
};

/** The narratives and the bi-wheel of a chart that compares two skies. */
export interface PairDetails {
  mode: PairMode | MovedSky;
  summary: ChartDescriptionItem[];
  housesAInB: ChartDescriptionItem[];
  /** In a transit or a progressed chart: the narratives of the angles. */
  housesBInA: ChartDescriptionItem[];
  planetsNarrative?: ChartDescriptionItem[];
  aspectsNarrative: ChartDescriptionItem[];
  anglesNarrative?: ChartDescriptionItem[];
  synastryChart?: SynastryChartWheelData;
  transitChart?: MovedSkyWheelData<'transit'>;
  progressedChart?: MovedSkyWheelData<'progressed'>;
  solarArcChart?: MovedSkyWheelData<'solarArc'>;
}

export interface PairChartData extends NatalChartData {
  summaryTitle: string;
  pairDetails: PairDetails;
  pairParameters: PairParameters;
}

export type TransitChartData = PairChartData;
export type ProgressedChartData = PairChartData;
export type SolarArcChartData = PairChartData;

interface ReturnChartData extends NatalChartData {
  summaryTitle: string;
  pairParameters: PairParameters;
}

export type SolarReturnChartData = ReturnChartData;
export type LunarReturnChartData = ReturnChartData;

/** A chart of any kind. */
export type ChartData = NatalChartData & { pairDetails?: PairDetails; pairParameters?: PairParameters };

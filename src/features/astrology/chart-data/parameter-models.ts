// The rows of the parameter tables. Their texts are ready to be shown.

export type SignPlacementRow = { planet: string; sign: string; house: string; retrograde: boolean };
/**
 * The sign is a bare name here, without the degrees that a SignPlacementRow has. The retrograde
 * member is absent, not false, where the form does not show it.
 */
export type OverlayRow = { planet: string; sign: string; house: string; retrograde?: boolean };
/**
 * Only the house and the cusp are sure to be filled; ruler and flyInto can be empty texts.
 */
export type HousePlacementRow = { house: string; cusp: string; ruler: string; flyInto: string };
/**
 * Keeps apart the house and sign that flyInto joins into one text, and adds flyPlanet.
 */
export type SolarReturnHouseRow = Record<
  'house' | 'cusp' | 'ruler' | 'flyPlanet' | 'flySign' | 'flyHouse',
  string
>;
/**
 * An absent direction means that the table has none, while '-' means that the provider's code was
 * not recognised. Each member counts in dedupeParameterRows, so a new one changes which rows are
 * duplicates.
 */
export type AspectParameterRow = {
  planet1: string;
  aspect: string;
  planet2: string;
  direction?: string;
  orb: string;
};
export type AngleContactRow = { angle: string; aspect: string; planet: string; orb: string };

export interface NatalChartParameters {
  signPlacements: SignPlacementRow[];
  housePlacements: HousePlacementRow[];
  aspects: AspectParameterRow[];
}

export type CompositeParameters = NatalChartParameters;
export type LunarReturnSectionParameters = NatalChartParameters;

/**
 * The overlays of a side are the other sky's planets, placed in this side's houses.
 */
export interface PairSideParameters extends NatalChartParameters {
  overlays: OverlayRow[];
}

export interface TransitSectionParameters {
  transitSignPlacements: SignPlacementRow[];
  natalHousePlacements: HousePlacementRow[];
  overlays: OverlayRow[];
  aspects: AspectParameterRow[];
}

export interface ProgressedSectionParameters {
  progressedSignPlacements: SignPlacementRow[];
  progressedHousePlacements: HousePlacementRow[];
  overlays: OverlayRow[];
  aspects: AspectParameterRow[];
  angles: AngleContactRow[];
}

/** Despite their names, both lists of placements hold the directed chart. */
export interface SolarArcSectionParameters {
  natalSignPlacements: SignPlacementRow[];
  natalHousePlacements: HousePlacementRow[];
  overlays: OverlayRow[];
  aspects: AspectParameterRow[];
}

export interface SolarReturnSectionParameters {
  signPlacements: SignPlacementRow[];
  housePlacements: SolarReturnHouseRow[];
  aspects: AspectParameterRow[];
}

export type PairSide = 'a' | 'b';

/** Every chart but the natal one has both sides, and all but the synastry a member of their own. */
export interface PairParameters extends Record<PairSide, PairSideParameters> {
  /**
   * Filled by readComposite, while `a` and `b` still hold each person's own tables.
   */
  composite?: CompositeParameters;
  transit?: TransitSectionParameters;
  progressed?: ProgressedSectionParameters;
  solarArc?: SolarArcSectionParameters;
  solarReturn?: SolarReturnSectionParameters;
  lunarReturn?: LunarReturnSectionParameters;
}

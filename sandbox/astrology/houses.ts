import { around, asin, atan2, cos, sin, tan } from './circle';

/** How the sky is turned above a place. */
export interface Meridian {
  /** The right ascension of the midheaven. */
  ramc: number;
  obliquity: number;
  latitude: number;
}

// Nearer to the poles some degrees of the ecliptic never rise, and Placidus has no answer.
const PLACIDUS_LIMIT = 66;

/** The twelve cusps, from the ascendant on: by Placidus, or by Porphyry where he fails. */
export function castCusps({ ramc, obliquity, latitude }: Meridian): number[] {
  const longitudeAt = (rightAscension: number) =>
    atan2(sin(rightAscension), cos(rightAscension) * cos(obliquity));
  const midheaven = longitudeAt(ramc);
  const horizon = atan2(cos(ramc), -(sin(ramc) * cos(obliquity) + tan(latitude) * sin(obliquity)));
  const ascendant = around(horizon - midheaven) < 180 ? horizon : around(horizon + 180);

  // The cusp so many houses east of the midheaven has gone that many thirds of its own half day or half night.
  function placidus(housesOn: number): number {
    const share = Math.min(housesOn, 6 - housesOn) / 3;
    let rightAscension = ramc + 30 * housesOn;
    for (let round = 0; round < 60; round++) {
      const beyondQuarter = asin(tan(latitude) * tan(obliquity) * sin(rightAscension));
      rightAscension = ramc + 30 * housesOn + share * beyondQuarter;
    }
    return longitudeAt(rightAscension);
  }

  function porphyry(housesOn: number): number {
    const quadrant = around(ascendant - midheaven);
    return housesOn < 3
      ? midheaven + (quadrant * housesOn) / 3
      : ascendant + ((180 - quadrant) * (housesOn - 3)) / 3;
  }

  const cusp = Math.abs(latitude) > PLACIDUS_LIMIT ? porphyry : placidus;
  const below = [ascendant, cusp(4), cusp(5), midheaven + 180, cusp(1) + 180, cusp(2) + 180];
  return [...below, ...below.map((longitude) => longitude + 180)].map(around);
}

/** From 1 to 12. What stands on a cusp is in the house that begins there. */
export function houseOf(longitude: number, cusps: number[]): number {
  const passed = cusps.map((cusp) => around(longitude - cusp + 1e-9));
  return passed.indexOf(Math.min(...passed)) + 1;
}

/*
 * Builds the tables of a chart from skies that are already cast. `writeSky` covers one sky with
 * its points, houses and inner aspects; `writeComparison` calls it for both skies and adds what
 * lies between them, using aspects that the caller has already picked. Signs and houses are worked
 * out here from the longitudes, and both count from 1 in the output.
 */
import { ASPECTS, type Aspect, aspectsWithin } from './aspects';
import { signOf } from './circle';
import { houseOf } from './houses';
import { rulerOf } from './rulers';
import { isAngle, isPlanet, type Point, type Sky } from './sky';
import { en } from './words/en';
import { zhCN } from './words/zh-cn';

// A sky as the chart provider writes it down: every name in English and in Chinese.

// Tables name the angles by their short forms.
const englishName = (point: Point) => (isAngle(point) ? point.id : en.points[point.id][0]);
/**
 * The stem sets the keys: `main_planet` gives `main_planet_english` and `main_planet_chinese`, so
 * two sets of names can be spread into one object.
 */
const pointNames = (point: Point, stem = 'planet') => ({
  [`${stem}_english`]: englishName(point),
  [`${stem}_chinese`]: zhCN.points[point.id][0],
});
const signNames = (longitude: number, stem = 'sign') => ({
  [`${stem}_english`]: en.signs[signOf(longitude)]?.[0],
  [`${stem}_chinese`]: zhCN.signs[signOf(longitude)]?.[0],
});

/**
 * Cuts down to whole seconds before splitting, so minutes and seconds never reach 60: 29.9999
 * degrees become 29, 59 and 59, and stay inside the sign.
 */
function dms(degrees: number) {
  const seconds = Math.floor(degrees * 3600);
  return { deg: Math.floor(seconds / 3600), min: Math.floor(seconds / 60) % 60, sec: seconds % 60 };
}

/**
 * Expects a longitude from 0 up to 360, since `%` would keep a minus sign. 95.5 becomes sign 4 at
 * 5 degrees and 30 minutes.
 */
const position = (longitude: number) => ({
  longitude,
  sign: { sign_id: signOf(longitude) + 1, ...signNames(longitude), ...dms(longitude % 30) },
});

function objectType(point: Point) {
  if (isPlanet(point)) return 'planet';
  if (isAngle(point)) return 'angle';
  return point.id === 'Node' ? 'lunar' : 'arabic_part';
}

const writePoint = (point: Point) => ({
  ...pointNames(point),
  object_type: objectType(point),
  ...position(point.longitude),
  is_retrograde: point.retrograde,
});

const writeAspect = ({ type, orb, isApplying }: Aspect) => ({
  aspect_english: en.aspects[type][0],
  aspect_chinese: zhCN.aspects[type][0],
  allow: ASPECTS[type].angle,
  ...dms(orb),
  in_out: isApplying ? '1' : '-1',
});

export function writeSky(sky: Sky) {
  // Matched to the points below by identity, so the aspects must hold the very objects of this
  // sky, not copies.
  const aspects = aspectsWithin(sky);
  return {
    planetData: sky.points.map((point) => ({
      ...writePoint(point),
      house_id: houseOf(point.longitude, sky.cusps),
      planet_allow_degree: aspects
        .filter(({ one }) => one === point)
        .map((aspect) => ({ ...pointNames(aspect.other), ...writeAspect(aspect) })),
    })),
    housesData: sky.cusps.map((cusp, index) => {
      const ruler = rulerOf(sky, cusp);
      // Where the ruler of the cusp stands, by sign and by house of the same sky.
      const fall = {
        ...signNames(ruler.longitude, 'fall_sign'),
        fall_house_id: houseOf(ruler.longitude, sky.cusps),
      };
      return {
        house_id: index + 1,
        ...position(cusp),
        main_planet: [pointNames(ruler)],
        ruler_fly_into: [{ ...pointNames(ruler, 'main_planet'), ...fall }],
      };
    }),
  };
}

const writeOverlay = (guest: Sky, host: Sky) =>
  guest.points
    .filter(isPlanet)
    .map((point) => ({ planet: writePoint(point), house_id: houseOf(point.longitude, host.cusps) }));

/**
 * In a timed chart the moving sky takes the place of person A and the natal sky that of person B.
 * Aspects to an angle of the second sky are listed twice, among all aspects and as angle contacts.
 */
export const writeComparison = (a: Sky, b: Sky, aspects: Aspect[]) => ({
  person_a_natal: writeSky(a),
  person_b_natal: writeSky(b),
  synastry: {
    planet_aspects: aspects.map((aspect) => ({
      planet_a: pointNames(aspect.one),
      planet_b: pointNames(aspect.other),
      aspect: writeAspect(aspect),
    })),
    house_overlay_a_in_b: writeOverlay(a, b),
    house_overlay_b_in_a: writeOverlay(b, a),
    angle_contacts: aspects
      .filter(({ other }) => isAngle(other))
      .map((aspect) => ({
        ...pointNames(aspect.other, 'angle'),
        ...pointNames(aspect.one),
        ...writeAspect(aspect),
      })),
  },
});

/*
 * Turns points, cusps and aspects into headed texts in one language. The language is chosen once,
 * when the narrator is created, and its methods then share that word list: they look up the names
 * and themes, work out signs and houses from longitudes, and fill the templates through `tell`.
 * Nothing is kept between calls, so one narrator can tell several skies, with an owner to say
 * whose point is meant.
 */
import type { AstrologyProviderLang } from '@orlavo/shared-types/astrology';
import { fill } from '../talk/characters/describe';
import type { Aspect } from './aspects';
import { signOf } from './circle';
import { houseOf } from './houses';
import { rulerOf } from './rulers';
import { isAngle, isPlanet, type Point, pointOf, type Sky } from './sky';
import type { ChartKind, TimedKind, Words } from './words';
import { en } from './words/en';
import { id } from './words/id';
import { km } from './words/km';
import { ms } from './words/ms';
import { th } from './words/th';
import { vi } from './words/vi';
import { zhCN } from './words/zh-cn';

// Traditional Chinese is none of the app's languages.
const WORDS: Record<AstrologyProviderLang, Words> = {
  'en-us': en,
  ms,
  'zh-cn': zhCN,
  'zh-tw': zhCN,
  id,
  th,
  vi,
  km,
};

/**
 * Applied after sorting, so the widest aspects are the ones left out. It limits each call, not the
 * chart: a timed chart calls twice and can tell 8 of each sort.
 */
const TOLD_ASPECTS = 8;

export interface Narrative {
  target: string;
  description: string;
}

/** Whose sky a point belongs to, where there are two. */
export type Owner = TimedKind | 'natal' | { name: string } | undefined;

/** Puts placements into words. */
export function createNarrator(lang: AstrologyProviderLang = 'zh-cn') {
  const words = WORDS[lang];

  // Only the heading and the description are filled. What comes in `more` is appended as it
  // stands, so it must be finished sentences. Capitals are set after filling, since a template may
  // begin with a placeholder.
  const tell = (
    [target, description]: readonly [string, string],
    values: Record<string, string | number>,
    ...more: string[]
  ): Narrative => ({
    target: capitalized(fill(target, values)),
    description: [capitalized(fill(description, values)), ...more].join(words.gap),
  });

  // Without an owner the bare name is used. A string picks the template of that kind of sky, and a
  // person fills the shared one with their name. `point` comes last, so no field of the owner can
  // replace it.
  function name({ id }: Point, owner?: Owner): string {
    const [point] = words.points[id];
    if (!owner) return point;
    return typeof owner === 'string'
      ? fill(words.of[owner], { point })
      : fill(words.of.person, { ...owner, point });
  }

  const theme = ({ id }: Point) => words.points[id][1];
  // Houses count from 1 and the list from 0: house 12 reads entry 11.
  const area = (house: number) => words.houses[house - 1] ?? '';

  // A longitude of 95 gives sign 3, the fourth entry, which is Cancer. A missing entry gives empty
  // texts instead of an error.
  function signAt(longitude: number) {
    const [sign = '', manner = ''] = words.signs[signOf(longitude)] ?? [];
    return { sign, manner };
  }

  const inSign = (point: Point, owner?: Owner) =>
    tell(
      words.inSign,
      { point: name(point, owner), theme: theme(point), ...signAt(point.longitude) },
      ...(point.retrograde ? [words.retrograde] : []),
    );

  /** The closest first. */
  const aspects = (all: Aspect[], first?: Owner, second?: Owner) =>
    all
      .toSorted((a, b) => a.orb - b.orb)
      .slice(0, TOLD_ASPECTS)
      .map(({ one, other, type }) => {
        const [aspect, meaning] = words.aspects[type];
        const values = {
          aspect,
          one: name(one, first),
          other: name(other, second),
          theme: theme(one),
          otherTheme: theme(other),
        };
        const [target, description] = words.aspect;
        // A point that meets itself in another sky has a single theme, so it takes the wording
        // made for that. The meaning of the aspect follows as a sentence of its own.
        return tell([target, one.id === other.id ? words.aspectAlike : description], values, meaning);
      });

  return {
    aspects,
    // The node and Fortune are neither planets nor angles, so they get no text of this kind.
    signs: (sky: Sky, owner?: Owner) => sky.points.filter(isPlanet).map((point) => inSign(point, owner)),
    angles: (sky: Sky, owner?: Owner) => sky.points.filter(isAngle).map((point) => inSign(point, owner)),

    /** The planets of a sky in its own houses, or in those of a host. */
    houses: (sky: Sky, owner?: Owner, host: Sky = sky, hostName?: string) =>
      sky.points.filter(isPlanet).map((point) => {
        // The point is the guest's and the cusps are the host's. A timed chart passes the natal
        // sky as host without a name, and so keeps the plain heading.
        const house = houseOf(point.longitude, host.cusps);
        const values = {
          point: name(point, owner),
          theme: theme(point),
          house,
          area: area(house),
          name: hostName ?? '',
        };
        return tell([hostName ? words.inHouseOf : words.inHouse[0], words.inHouse[1]], values);
      }),

    cusps: (sky: Sky) =>
      sky.cusps.map((cusp, index) => {
        // For a cusp at 15 degrees, in Aries, the ruler is Mars. If Mars stands in this same
        // house, the text for a ruler at home is used.
        const ruler = rulerOf(sky, cusp);
        const rulerHouse = houseOf(ruler.longitude, sky.cusps);
        const [target, description] = words.cusp;
        return tell([target, rulerHouse === index + 1 ? words.cuspAtHome : description], {
          house: index + 1,
          area: area(index + 1),
          ...signAt(cusp),
          ruler: name(ruler),
          rulerHouse,
          rulerArea: area(rulerHouse),
        });
      }),

    /** What a kind of chart is for, and where the Sun, the Moon and the ascendant of its skies stand. */
    summary(kind: ChartKind, values: Record<string, string>, ...skies: [Sky, Owner?][]) {
      // One sentence for each sky, filled on its own because all of them use the same
      // placeholders. They follow the description of the chart in the order of the skies.
      const lights = skies.map(([sky, owner]) => {
        const [sun, moon] = [pointOf(sky, 'Sun'), pointOf(sky, 'Moon')];
        const { sign, manner } = signAt(sun.longitude);
        const { sign: moonSign, manner: moonManner } = signAt(moon.longitude);
        const rising = signAt(pointOf(sky, 'ASC').longitude).sign;
        return capitalized(
          fill(sign === moonSign ? words.lightsAlike : words.lights, {
            sun: name(sun, owner),
            sign,
            manner,
            moonSign,
            moonManner,
            rising,
          }),
        );
      });
      return tell(words.kinds[kind], values, ...lights);
    },
  };
}

/**
 * Leaves empty text empty, and scripts without capitals, such as Thai or Chinese, as they are.
 */
const capitalized = (text: string) => text.charAt(0).toUpperCase() + text.slice(1);

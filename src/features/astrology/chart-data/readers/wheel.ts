/*
 * Turns the provider's chart blocks into the numbers a chart wheel is drawn from. House cusps and
 * planets both get their position from extractChartLongitude, and an entry whose position can't be
 * read is dropped, not guessed. extractChartRing builds one ring from a block, and
 * extractNatalChartWheelData adds the aspects found inside that same block's planets. For two
 * rings, extractCrossAspects reads a separate list of entries, each naming one object from either
 * ring.
 */
import type { ChartAspect, ChartPlanet, ChartRing, NatalChartWheelData } from '../models';
import { readChartArray } from './chart-answer';
import {
  getPlanetSymbol,
  getZodiacSignIndex,
  normalizeNatalChartAspectType,
  readNatalChartObjectId,
  readPlanetDisplayName,
} from './chart-names';
import {
  dedupe,
  extractDecimal,
  extractInteger,
  extractNumber,
  extractStrictDecimal,
  extractStrictInteger,
  isNumber,
  normalizeLongitude,
  readCandidate,
  readList,
  readPath,
  readStringCandidate,
} from './provider-value';
import { NATAL_FORM } from './reader-forms';

/**
 * An entry without a readable house number gets this rank, so it sorts behind houses 1 to 12.
 */
const NO_HOUSE_NUMBER = 999;

/**
 * Sorts a copy, so the provider's array keeps its order; entries with equal numbers stay in the
 * order they came. The caller picks how strictly the number is read.
 */
export function sortByHouse(entries: unknown[], extract: (value: unknown) => number | undefined): unknown[] {
  const place = (entry: unknown) => extract(readPath(entry, 'house_id')) ?? NO_HOUSE_NUMBER;
  return [...entries].sort((one, other) => place(one) - place(other));
}

/** Reads numbers strictly: a null taken for 0 would put a planet, or the whole wheel, on 0° Aries. */
export function extractChartLongitude(entry: unknown): number | undefined {
  const number = (...paths: string[]) => extractStrictDecimal(readCandidate(entry, paths));
  const longitude = number('longitude');
  if (longitude !== undefined) return normalizeLongitude(longitude);

  const signId = extractStrictInteger(readCandidate(entry, ['sign.sign_id', 'sign.signId']));
  const signName = readStringCandidate(entry, ['sign.sign_english', 'sign.signEnglish', 'sign.sign_chinese']);
  // Provider ids count from 1, while the index counts from 0: id 2 becomes 1. The name is
  // consulted only when there is no id, so it doesn't rescue an id that is out of range.
  const sign = signId === undefined ? getZodiacSignIndex(signName) : signId - 1;
  const degrees = number('sign.deg', 'sign.degree', 'deg');
  // Ids 0 and 13 give -1 and 12 and are refused here. Missing degrees are refused too, while
  // missing minutes or seconds merely count as 0.
  if (sign === undefined || sign < 0 || sign > 11 || degrees === undefined) return undefined;
  const minutes = number('sign.min', 'sign.minute', 'min') ?? 0;
  const seconds = number('sign.sec', 'sign.second', 'sec') ?? 0;
  // Each sign spans 30°: index 1 with 15° 30' 0" gives 30 + 15 + 0.5 = 45.5.
  return normalizeLongitude(sign * 30 + degrees + minutes / 60 + seconds / 3600);
}

/**
 * Returns a list of one or none, so that flatMap drops a planet lacking an id, a name or a
 * position.
 */
function readPlanet(entry: unknown): ChartPlanet[] {
  const id = readNatalChartObjectId(entry);
  const name = readPlanetDisplayName(entry);
  const longitude = extractChartLongitude(entry);
  if (!id || !name || longitude === undefined) return [];
  // Used when the entry has no degree or minute of its own: longitude 45.5 leaves 15.5, so degree
  // 15 and minute 30.
  const inSign = longitude % 30;
  return [
    {
      id,
      name,
      symbol: getPlanetSymbol(id, name),
      objectType: readStringCandidate(entry, ['object_type', 'objectType']),
      longitude,
      degree: extractInteger(readCandidate(entry, ['sign.deg', 'deg'])) ?? Math.floor(inSign),
      minute: extractInteger(readCandidate(entry, ['sign.min', 'min'])) ?? Math.floor((inSign % 1) * 60),
      retrograde: NATAL_FORM.extractRetrograde(entry),
    },
  ];
}

const ASPECT_NAME_KEYS = [
  'aspect_english',
  'aspectEnglish',
  'aspect_chinese',
  'aspectChinese',
  'type',
  'aspect',
];

/**
 * The entry is one end of each aspect and the items of its nested list are the other. A missing
 * angle becomes 0, but a missing end or type drops the aspect.
 */
function readAspectsOf(entry: unknown): ChartAspect[] {
  const planet1 = readNatalChartObjectId(entry);
  return readList(entry, NATAL_FORM.aspectListPaths).flatMap((other) => {
    const planet2 = readNatalChartObjectId(other);
    const type = normalizeNatalChartAspectType(readStringCandidate(other, ASPECT_NAME_KEYS));
    const angle = extractDecimal(readCandidate(other, ['allow', 'angle'])) ?? 0;
    return planet1 && planet2 && type ? [{ planet1, planet2, type, angle }] : [];
  });
}

/**
 * Two planets can each list the aspect they share. Sorting the two ids gives both listings the
 * same key; the angle is part of it, so listings with different angles both stay.
 */
export const dedupeAspects = (aspects: ChartAspect[]) =>
  dedupe(aspects, ({ planet1, planet2, type, angle }) =>
    [...[planet1, planet2].sort(), type, angle].join(':'),
  );

/**
 * The sort has to come before the mapping, which leaves bare longitudes without house numbers. The
 * first one left is the ascendant, or 0 when there are none.
 */
export function extractChartRing(block: unknown): ChartRing {
  const houses = sortByHouse(readChartArray(block, 'housesData'), extractNumber)
    .map(extractChartLongitude)
    .filter(isNumber)
    .slice(0, 12);
  return {
    ascendant: houses[0] ?? 0,
    houses,
    planets: readChartArray(block, 'planetData').flatMap(readPlanet),
  };
}

export const extractNatalChartWheelData = (block: unknown): NatalChartWheelData => ({
  ...extractChartRing(block),
  aspects: dedupeAspects(readChartArray(block, 'planetData').flatMap(readAspectsOf)),
});

const CROSS_ASPECT_NAME_KEYS = [
  'aspect.aspect_english',
  'aspect.aspectEnglish',
  'aspect.aspect_chinese',
  'aspect.type',
];

/** The lines between the two rings of a bi-wheel. */
export const extractCrossAspects = (entries: unknown[]) =>
  entries.flatMap((entry) => {
    // Each side is a nested object, which is read for its id just like a planet entry.
    const a = readNatalChartObjectId(readCandidate(entry, ['planet_a', 'planetA']));
    const b = readNatalChartObjectId(readCandidate(entry, ['planet_b', 'planetB']));
    const type = normalizeNatalChartAspectType(readStringCandidate(entry, CROSS_ASPECT_NAME_KEYS));
    return a && b && type ? [{ a, b, type }] : [];
  });

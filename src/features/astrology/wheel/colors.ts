/*
 * Chooses the colours of aspect lines and object labels. The aspect colours are a full record, so
 * a new aspect type won't compile until it has one.
 */
import type { ChartAspect, ChartPlanet } from '../chart-data/models';
import { normalizeObjectKey } from './chart-objects';

export const ASPECT_COLORS: Record<ChartAspect['type'], string> = {
  conjunction: '#FC65B0',
  opposition: '#FC65B0',
  square: '#B759FF',
  trine: '#5FD8B3',
  sextile: '#5FD8B3',
  semisextile: '#2D9CFF',
  quincunx: '#2D9CFF',
};

export const PLANET_COLORS = new Map([
  ['Sun', '#FF263D'],
  ['Moon', '#D9B600'],
  ['Mercury', '#FF3B30'],
  ['Venus', '#FF6B2C'],
  ['Mars', '#FF6B00'],
  ['Jupiter', '#8B0B8F'],
  ['Saturn', '#8E67FF'],
  ['Uranus', '#087AFF'],
  ['Neptune', '#087AFF'],
  ['Pluto', '#0086C9'],
]);

const PLAIN_OBJECT_COLOR = '#48556A';

export const OBJECT_TYPE_COLORS = new Map([
  ['angle', '#4C5564'],
  ['arabicpart', '#C69200'],
  ['asteroid', '#7956C8'],
  ['lunar', '#087AFF'],
  ['planet', PLAIN_OBJECT_COLOR],
]);

/**
 * A planet's own colour wins over that of its type. Names must match exactly, capitals included,
 * while types are normalized first; whatever matches neither gets the plain colour.
 */
export const getPlanetColor = ({ name, objectType = '' }: Pick<ChartPlanet, 'name' | 'objectType'>): string =>
  PLANET_COLORS.get(name) ?? OBJECT_TYPE_COLORS.get(normalizeObjectKey(objectType)) ?? PLAIN_OBJECT_COLOR;

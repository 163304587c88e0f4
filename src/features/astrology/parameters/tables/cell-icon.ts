/*
 * Finds the icon beside a cell's text: only the first column of the 'signPlacements' section has
 * any, and a Chinese name is turned into its English one before the lookup, spaces around it
 * ignored.
 */
import { zodiacIcons } from '../zodiac-icons';

const CHINESE_NAMES = new Map(
  Object.entries({
    太阳: 'Sun',
    月亮: 'Moon',
    水星: 'Mercury',
    金星: 'Venus',
    火星: 'Mars',
    木星: 'Jupiter',
    土星: 'Saturn',
    天王星: 'Uranus',
    海王星: 'Neptune',
    冥王星: 'Pluto',
    上升: 'ASC',
    天顶: 'MC',
    天底: 'IC',
    下降: 'DSC',
  }),
);
const ICONS = new Map(Object.entries(zodiacIcons));

const toComparablePlanetName = (text: string) => CHINESE_NAMES.get(text.trim()) ?? text.trim();

export const getCellIcon = (iconSectionKey: string, columnIndex: number, text: string) =>
  iconSectionKey === 'signPlacements' && columnIndex === 0
    ? ICONS.get(toComparablePlanetName(text))
    : undefined;

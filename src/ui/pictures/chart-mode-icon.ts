/*
 * Turns a chart mode's name into its picture, through one table built at load from the home
 * screen's assets.
 */
import type { ImageSourcePropType } from 'react-native';
import { homeAssets } from './images/home';

const { astrologyEntries, chartEntries } = homeAssets;

const ICONS: Record<string, ImageSourcePropType> = {
  natal: astrologyEntries.natal,
  synastry: astrologyEntries.synastry,
  composite: astrologyEntries.composite,
  transit: astrologyEntries.transit,
  progressed: astrologyEntries.progressed,
  'solar-arc': astrologyEntries.solarArc,
  'solar-return': astrologyEntries.solarReturn,
  'lunar-return': astrologyEntries.lunarReturn,
  liupan: chartEntries.baziFlow,
  'birth-cal': chartEntries.birthCalendar,
  hepan: chartEntries.compatibility,
};

/**
 * A mode missing from the table gets baziChart, while 'solar-arc' finds the picture kept under
 * solarArc.
 */
export const getChartModeIconSource = (mode: string): ImageSourcePropType =>
  ICONS[mode] ?? chartEntries.baziChart;

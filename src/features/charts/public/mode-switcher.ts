export {
  AstrologyBottomModeSwitcher,
  type ChartSurface,
  getSwitcherLabels,
} from '../AstrologyBottomModeSwitcher';

export { AstrologyBottomModeSwitcher, getSwitcherLabels } from '../layout/AstrologyBottomModeSwitcher';

export { BAZI_TABS, type BaziHostResume } from '../screen/tabs';

export { LiveSummonPanel } from '../summon/LiveSummonPanel';

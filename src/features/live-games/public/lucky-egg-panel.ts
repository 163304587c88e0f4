export { LuckyEggPanel } from '../lucky-egg/LuckyEggPanel';

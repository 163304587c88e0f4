export * from './foods';
export * from './jewelry';
export { type LuckyNames, luckyNameIn } from './names';

export * from './config';
export {
  type LiveSummonGiftDelivery,
  type LiveSummonGiftSnapshot,
  liveSummonGiftDeliverySchema,
  liveSummonGiftSnapshotSchema,
} from './gift';
export * from './order';
export * from './panel';
export { LIVE_SUMMON_DRAW_COUNTS, LIVE_SUMMON_PROBABILITY_BPS_TOTAL } from './rules';

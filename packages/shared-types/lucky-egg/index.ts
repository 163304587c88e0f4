export * from './config';
export * from './order';
export * from './panel';
export {
  LUCKY_EGG_DRAW_COUNTS,
  LUCKY_EGG_GAME_ID,
  type LuckyEggDrawCount,
  type LuckyEggGroup,
  luckyEggAssignmentSchema,
  luckyEggDrawCountSchema,
  luckyEggGroupSchema,
  luckyEggRewardDestinationSchema,
  luckyEggSettlementBasisSchema,
} from './rules';

export type { SummonPlayback } from '../summon/gift-broadcast';
export { LiveSummonGiftEffects } from '../summon/LiveSummonGiftEffects';

export { LiveSummonRewardContent, type WonGift } from '../reward/LiveSummonRewardContent';

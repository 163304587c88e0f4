export { BattleInfoView } from '../battle/BattleInfoView';
export { type BattleContributor, remainingBattleSeconds } from '../battle/battle';

export { BattleInfoView, type BattleInfoViewProps } from '../battle/BattleInfoView';
export { type BattleContributor, remainingBattleSeconds } from '../battle/battle';

export { BattleInfoView } from '../battle/BattleInfoView';
export type { BattleContributor } from '../battle/battle';
export { useBattleTop } from '../battle/battle-top';

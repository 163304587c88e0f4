export { BattleInfoView } from '../battle/BattleInfoView';
export type { BattleContributor } from '../battle/battle';
export { useBattlePlace } from '../battle/battle-place';

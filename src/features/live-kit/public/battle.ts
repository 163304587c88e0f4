export { BattleInfoView } from '../battle/BattleInfoView';
export type { BattleContributor } from '../battle/battle';

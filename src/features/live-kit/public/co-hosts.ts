export { type BattleInfo, useBattleState } from '../battle/battle-state';
export { type LiveHost, useCoHostState } from '../hosts/co-host-state';

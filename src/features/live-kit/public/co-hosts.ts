export { type BattleInfo, useBattleState } from '../state/battle-state';
export { type LiveHost, useCoHostState } from '../state/co-host-state';

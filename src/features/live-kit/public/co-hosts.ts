export { type BattleInfo, useBattleState } from '../state/battle-state';
export {
  CoHostLayoutTemplate,
  CoHostStatus,
  ConnectionCode,
  type LiveHost,
  useCoHostState,
} from '../state/co-host-state';

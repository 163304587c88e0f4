import { newId } from '../../people/people';
import { type Store, shelf } from '../../store';
import { topic } from '../../topic';
import type { HubRoom } from '../room';

interface BattleConfig {
  /** In seconds. */
  duration: number;
  needResponse: boolean;
  extensionInfo: string;
}

export interface Battle {
  battleID: string;
  config: BattleConfig;
  inviter: HubRoom;
  /** Those who take part, the inviter first. */
  rooms: HubRoom[];
  /** Those who have not answered yet. */
  invited: HubRoom[];
  scores: Map<string, number>;
  startedAtMs?: number;
  cancelTimer: () => void;
}

/** Asked for, or running. */
export const battles = shelf(() => new Set<Battle>());

export const battleStarted = topic<Battle>();
/** A battle that had begun. */
export const battleEnded = topic<Battle>();

export const battleOf = (store: Store, room: HubRoom) =>
  [...store.get(battles)].find(({ rooms, startedAtMs }) => startedAtMs !== undefined && rooms.includes(room));

export const newBattleId = () => `battle-${newId()}`;

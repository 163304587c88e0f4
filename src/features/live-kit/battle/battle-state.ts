/*
 * Keeps the battle of each live room and offers the calls that change it. Pushed fields pass
 * through the readers into a per-live store, which `useBattleState` exposes for one room together
 * with the operations. The operations go to the native side and do not write to the store here.
 */
import { isRecord } from '@/core/is-record';
import { callNativeAPI } from '../calls/call-native-api';
import { assertGiven, assertSuccess, nativeOperation, operation } from '../calls/operation';
import type { LiveUser } from '../session/live-user';
import { PerLiveStore } from '../stores/per-live-store';
import { fieldReaders, readList, readNumbersByUser, readRecord } from '../stores/pushed-fields';
import { perLiveAccessor, usePerLiveAccessor } from '../stores/use-per-live-accessor';

export interface BattleInfo {
  battleID: string;
  /** In seconds. */
  duration?: number;
  config?: { duration?: number; needResponse?: boolean; extensionInfo?: string };
  startTime?: number;
  endTime?: number;
}

interface BattleState {
  currentBattleInfo: BattleInfo | null;
  battleUsers: LiveUser[];
  /**
   * Null at first. `useShownBattle` treats null and an empty map alike and keeps the scores it
   * knew.
   */
  battleScore: ReadonlyMap<string, number> | null;
}

interface BattleRequest {
  liveID: string;
  /** The invited hosts. */
  userIDList: string[];
  /** In seconds. */
  timeout?: number;
  config?: BattleInfo['config'];
}

interface InBattle {
  liveID: string;
  battleID: string;
}

/**
 * Shared by the operations that need nothing but the room and the battle.
 */
const IN_BATTLE = { filled: ['liveID', 'battleID'] } as const;

const operations = {
  /** Hands on the new battle, and all that the native side answered. */
  requestBattle: operation<BattleRequest, [battle: BattleInfo, data: unknown]>(async (params) => {
    assertGiven(params, ['liveID', 'userIDList']);
    // The raw answer is needed here, since callers get two values from it, so this one is not a
    // plain `nativeOperation`.
    const result = await callNativeAPI('requestBattle', params);
    assertSuccess(result, 'Request battle failed');
    const data = result.success ? result.data : undefined;
    const battle = isRecord(data) ? readRecord<BattleInfo | null>(data.battleInfo, null) : null;
    // Without a readable `battleInfo`, the whole answer stands in for the battle, so its fields
    // may be absent despite the type.
    return [battle ?? (data as BattleInfo), data];
  }),
  cancelBattleRequest: nativeOperation<InBattle & { userIDList: string[] }>(
    'cancelBattleRequest',
    'Cancel battle request failed',
    { filled: ['liveID', 'battleID', 'userIDList'] },
  ),
  acceptBattle: nativeOperation<InBattle>('acceptBattle', 'Accept battle failed', IN_BATTLE),
  rejectBattle: nativeOperation<InBattle>('rejectBattle', 'Reject battle failed', IN_BATTLE),
  exitBattle: nativeOperation<InBattle>('exitBattle', 'Exit battle failed', IN_BATTLE),
};

const battleStore = new PerLiveStore<BattleState>('BattleStore', {
  currentBattleInfo: null,
  battleUsers: [],
  battleScore: null,
});

export const battles = perLiveAccessor({
  store: battleStore,
  fields: fieldReaders<BattleState>({
    // Anything that cannot be read as a record falls back to null, which means no battle.
    currentBattleInfo: (pushed) => readRecord(pushed, null),
    battleUsers: readList,
    battleScore: readNumbersByUser,
  }),
  operations,
  forRoom: ({ add, removeAll }) => ({ addBattleListener: add, removeBattleListener: removeAll }),
});

export const useBattleState = (liveID: string | undefined) => usePerLiveAccessor(battles, liveID);

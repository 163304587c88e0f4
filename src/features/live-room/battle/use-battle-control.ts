/*
 * Connects a battle control, created once per mounted component, to the SDK's battle and co-host
 * state. The control calls out through adapters that read the latest render from a ref, while
 * effects feed it the current battle number and the SDK's events about its requests. The same
 * control object is returned on each render, so its callers and the listeners can hold on to it.
 */
import { useEffect, useRef, useState } from 'react';
import { systemClock } from '@/core/time/clock';
import { type BattleInfo, useBattleState } from '@/features/live-kit/battle/battle-state';
import { useCoHostState } from '@/features/live-kit/hosts/co-host-state';
import { say } from '@/features/live-kit/toasts';
import type { LivePageBattle } from '../hosting/live-page-business';
import { ANSWER_WITHIN_SECONDS, createBattleControl } from './create-battle-control';

interface BattleControlOptions {
  liveID: string;
  ownUserID: string | undefined;
  server: LivePageBattle | undefined;
}

/** The host's part in battles with those who are on screen with them. */
export function useBattleControl(options: BattleControlOptions) {
  const { liveID } = options;
  const battle = useBattleState(liveID);
  const { connected } = useCoHostState(liveID);
  const latest = useRef({ ...options, battle, connected });
  // Written during each render, because the adapters below are created just once and would
  // otherwise keep the first render's values.
  latest.current = { ...options, battle, connected };

  const [control] = useState(() => {
    const kit = () => latest.current.battle;
    return createBattleControl({
      clock: systemClock,
      getServer: () => latest.current.server,
      getPeers() {
        const { connected, ownUserID } = latest.current;
        // Drops empty IDs and the host's own; the Set then removes duplicates. With own ID h1, the
        // list h1, h2, h2 becomes h2 alone.
        const ids = connected.map(({ userID }) => userID).filter((id) => id && id !== ownUserID);
        return [...new Set(ids)];
      },
      request: (userIDList, duration) =>
        new Promise<BattleInfo>((onSuccess, onError) => {
          // The duration travels twice: in the config for the SDK, and as JSON text. For 300 that
          // text is {"durationSeconds":300}.
          const extensionInfo = JSON.stringify({ durationSeconds: duration });
          void kit().requestBattle({
            liveID,
            userIDList,
            timeout: ANSWER_WITHIN_SECONDS,
            config: { duration, needResponse: true, extensionInfo },
            onSuccess,
            onError,
          });
        }),
      cancel: (request) =>
        new Promise<void>((onSuccess, onError) => {
          // liveID comes after the spread, so this room's value wins over one in the request.
          void kit().cancelBattleRequest({ ...request, liveID, onSuccess, onError });
        }),
      exit: (battleID) =>
        new Promise<void>((onSuccess, onError) => {
          void kit().exitBattle({ liveID, battleID, onSuccess, onError });
        }),
      tell: (text, placeholders) => say(text, undefined, placeholders),
    });
  });
  useEffect(() => control.start(), [control]);

  // An empty string stands for no running battle, so the effect below also runs when a battle
  // ends.
  const battleID = battle.currentBattleInfo?.battleID ?? '';
  useEffect(() => control.follow(battleID), [control, battleID]);

  const { addBattleListener } = battle;
  useEffect(() => {
    const handles = [
      addBattleListener('onBattleRequestCancelled', control.onCancelled),
      addBattleListener('onBattleRequestTimeout', control.onTimeout),
      addBattleListener('onBattleRequestReject', control.onRejected),
    ];
    // Some registrations may have returned no handle, hence the optional call.
    return () => {
      for (const handle of handles) handle?.remove();
    };
  }, [addBattleListener, control]);

  return control;
}

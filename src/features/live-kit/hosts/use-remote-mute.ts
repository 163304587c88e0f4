/*
 * Keeps the userIDs of the connected hosts that are muted on this side. `toggle` asks the SDK
 * first and changes the set only on success, with `useRunning` holding each host to one request at
 * a time. An effect unmutes whoever is no longer among the hosts and takes them out of the set.
 */
import { useEffect, useState } from 'react';
import { sayFailed } from '../toasts';
import { coHosts, type LiveHost } from './co-host-state';
import { useRunning } from './use-running';

const { setRemoteAudioMuted } = coHosts.operations;

const NOBODY: ReadonlySet<string> = new Set();

/** Which of the connected hosts this one doesn't want to hear. Whoever leaves is heard when they come back. */
export function useRemoteMute(hosts: readonly LiveHost[]) {
  const [muted, setMuted] = useState(NOBODY);
  const { running, run } = useRunning();

  useEffect(() => {
    const gone = [...muted].filter((userID) => !hosts.some((host) => host.userID === userID));
    // Ends the cycle: the new set below makes this effect run again, and that run finds nobody
    // gone.
    if (gone.length === 0) return;
    for (const userID of gone) void setRemoteAudioMuted({ userID, muted: false });
    // Works from `before`, so that a toggle answered in the meantime isn't lost.
    setMuted((before) => new Set([...before].filter((userID) => !gone.includes(userID))));
  }, [hosts, muted]);

  const toggle = (userID: string) =>
    run(userID, () => {
      const isWanted = !muted.has(userID);
      // Applied to the set as it is when the answer comes, not when the button was pressed. If b
      // and c are muted side by side while the set is {a}, it ends as {a, b, c}.
      const follow = (before: ReadonlySet<string>) =>
        new Set(isWanted ? [...before, userID] : [...before].filter((other) => other !== userID));
      return setRemoteAudioMuted({
        userID,
        muted: isWanted,
        onSuccess: () => setMuted(follow),
        onError: sayFailed,
      });
    });

  return { muted, running, toggle };
}

/*
 * Feeds the invitation logic from two sources, the SDK's battle events and a polled server record,
 * and returns its state for display. SDK events can offer, withdraw or settle a battle; each
 * change in the record is compared with the invitation on show. The last request is kept and
 * offered again when the connected hosts or the server's session change, since it may have come
 * too early to be confirmed.
 */
import type { LivePkStatus } from '@orlavo/shared-types/live-streaming';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'zustand';
import { useAppActive } from '@/core/foreground';
import { systemClock } from '@/core/time/clock';
import { useBattleState } from '@/features/live-kit/battle/battle-state';
import { useCoHostState } from '@/features/live-kit/hosts/co-host-state';
import { type HostedSession, isBattleOf, readBattleRequest } from './battle-request';
import { createBattleInvitation } from './create-battle-invitation';
import { openPkRecord } from './open-pk-record';

const SOON_MS = 3000;
const LATER_MS = 30_000;
/**
 * In these states the record is polled every 3 seconds instead of every 30, as is the case while
 * an invitation is shown.
 */
const UNDECIDED: LivePkStatus[] = ['inviting', 'active', 'settling'];

/** A listener of its own beside the one of the host's battle button. */
const LISTENER = 'battle-invitation';

/** The battles to which this host is invited. Of one session only: key its component by that. */
export function useBattleInvitation(
  initialSession: HostedSession & { accountId: string },
  isSessionCurrent: () => boolean,
) {
  // Fixed at the first render: a later initialSession is ignored, which is why the component needs
  // a key.
  const [session] = useState(initialSession);
  const { providerRoomId: liveID } = session;
  const battle = useBattleState(liveID);
  const { connected } = useCoHostState(liveID);
  const latest = useRef({ isMounted: false, isSessionCurrent, battle, connected });
  // Assigning into the object leaves isMounted alone, as that belongs to the effect below.
  Object.assign(latest.current, { isSessionCurrent, battle, connected });

  const [{ record, request, isCurrent }] = useState(() => {
    const isCurrent = () => latest.current.isMounted && latest.current.isSessionCurrent();
    const record = openPkRecord(session);
    const answerBy = (command: 'acceptBattle' | 'rejectBattle') => (battleID: string) =>
      new Promise<void>((onSuccess, onError) => {
        // Looks up the SDK's command when the host answers, not when the adapter is made.
        void latest.current.battle[command]({ liveID, battleID, onSuccess, onError });
      });
    const request = createBattleInvitation({
      clock: systemClock,
      session,
      isCurrent,
      getConnectedUsers: () => latest.current.connected.map(({ userID }) => userID),
      readPk: record.read,
      observe: record.observe,
      accept: answerBy('acceptBattle'),
      reject: answerBy('rejectBattle'),
    });
    return { record, request, isCurrent };
  });
  const { invitation, isAnswering, hasFailed } = useStore(request.store);

  const { data } = useQuery({
    ...record.query,
    enabled: useAppActive() && isSessionCurrent(),
    refetchInterval: ({ state }) =>
      invitation || (state.data?.pk && UNDECIDED.includes(state.data.pk.status)) ? SOON_MS : LATER_MS,
  });

  const lastEvent = useRef<unknown>(null);
  const { addBattleListener } = battle;
  useEffect(() => {
    // Must be set before the last effect runs, since receive ignores events while isCurrent is
    // false. Effects run in the order written, so this one has to stay above it.
    latest.current.isMounted = true;

    function receive(event: unknown) {
      lastEvent.current = event;
      void request.receive(event);
    }

    function withdraw(event: unknown) {
      // Otherwise a change of hosts would offer the withdrawn request again.
      lastEvent.current = null;
      request.withdraw(event);
    }

    /** The server learns the battle's number also when the other host's phone fails to tell it. */
    async function report(event: unknown) {
      const told = readBattleRequest(event);
      if (!told) return;
      // A battle that has started or ended can't be answered any more, so its invitation closes
      // before the server is asked.
      request.withdraw(event);
      const pk = await record.read();
      // A record without a battle number counts as a match and gets this one; a record with a
      // different number is left untouched.
      const isOurs = pk && isBattleOf(pk, session) && (pk.battleId ?? told.battleId) === told.battleId;
      if (isOurs && isCurrent()) await record.observe(pk.pkSessionId, told.battleId);
    }

    const handlers = {
      onBattleRequestReceived: receive,
      onBattleRequestCancelled: withdraw,
      onBattleRequestTimeout: withdraw,
      // The report is a best effort: a failed read or observe is swallowed here rather than left
      // as an unhandled rejection.
      onBattleStarted: (event: unknown) => void report(event).catch(() => {}),
      onBattleEnded: (event: unknown) => void report(event).catch(() => {}),
    };
    const handles = Object.entries(handlers).map(([event, handle]) =>
      addBattleListener(event, (value) => isCurrent() && handle(value), LISTENER),
    );
    return () => {
      latest.current.isMounted = false;
      for (const handle of handles) handle?.remove();
      request.end();
    };
  }, [addBattleListener, record, request, isCurrent, session]);

  const pk = data?.pk ?? null;
  useEffect(() => {
    // Waits for a first answer, because comparing with null closes the invitation. A record of
    // another session is passed as null and does close it.
    if (data) request.compare(pk && isBattleOf(pk, session) ? pk : null);
  }, [request, data, pk, session]);

  // The SDK may tell of a battle before it shows who is connected, or the server knows of it.
  const hosts = connected
    .map(({ userID }) => userID)
    .sort()
    .join('|');
  // biome-ignore lint/correctness/useExhaustiveDependencies: offered again when one of the two has changed
  useEffect(() => {
    // Repeating the event is harmless: receive ignores a battle that is closed, shown or being
    // checked, and keeps its first deadline.
    if (lastEvent.current) void request.receive(lastEvent.current);
  }, [request, hosts, pk?.pkSessionId]);

  return { invitation, isAnswering, hasFailed, answer: request.answer };
}

/*
 * Drives a real CallSession against a fake server, a fake media kit and fake timers. A test builds
 * its call with setUp, changes the server state or a single mock, starts the call and lets time
 * pass. It then reads the store, the commands sent to the kit, the service calls and the exits.
 * The groups follow a call's life: connecting, running and ending.
 */
import type { RealtimeCallConsultation } from '@orlavo/shared-types/realtime-call';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { callDependencies, REFUSAL } from '../testing/call-dependencies';
import { createFakeKit, deferred } from '../testing/fake-kit';
import { CallSession } from './CallSession';
import type { CallRoute } from './dependencies';

vi.mock('expo', () => ({}));

const MINUTE = 60_000;
/**
 * The device clock runs six minutes ahead of the server's, so code that compares a server time
 * with the device time without correction misses by that much.
 */
const DEVICE_AHEAD_MS = 6 * MINUTE;
const serverTime = (laterMs = 0) => new Date(Date.now() - DEVICE_AHEAD_MS + laterMs).toISOString();
/**
 * Besides moving the timers this lets promise steps run, so a call without an argument just
 * flushes what is already due.
 */
const pass = (ms = 0) => vi.advanceTimersByTimeAsync(ms);

/**
 * Makes lin the caller and chen the callee; the expected roles below rest on this.
 */
const INVITATION = {
  invitationId: 'i',
  sessionId: 's',
  status: 'accepted',
  callerUserId: 'lin',
  calleeUserId: 'chen',
};
const SUMMARY = { peerUserId: 'chen', sessionId: 's' };
const SETTLED = { ended: true, order: { status: 'ENDED' } };

/**
 * A function, not a constant, because the server time must be that of the moment it is called.
 */
const billing = (status = 'ACTIVE') => ({
  autoClosed: status === 'ENDED',
  order: { status },
  walletSnapshot: { availableCoins: 9 },
  settlementSnapshot: { consumedCoins: 3 },
  clientHints: { serverNow: serverTime() },
});

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * By default this is the caller, coming in by the accepted invitation for session `s`.
 */
function setUp(userId = 'lin', route: CallRoute = { action: 'invitation', sessionId: 's' }) {
  // Each answer copies this object afresh, so a test that changes it later is seen by the next
  // heartbeat or poll.
  const server = { status: 'active', consultation: undefined as RealtimeCallConsultation | undefined };
  // Both have entered the room seven seconds ago by the server's clock, so the call counts as
  // begun already.
  const participants = ['lin', 'chen'].map((id, index) => ({
    userId: id,
    rtcUserId: id,
    rtcUid: index + 1,
    captionLanguage: 'en-US',
    roomEnteredAt: serverTime(-7000),
  }));
  const captions = { enabled: true, status: 'idle', revision: 0 };
  const session = async () => ({
    ...server,
    sessionId: 's',
    serverNow: serverTime(),
    captions,
    participants,
  });
  // A life of 300 seconds puts the renewal at 240, which the signature test counts on.
  const signIn = { credentials: { userId, userSig: 'sig' }, expiresInSeconds: 300 };
  const envelope = async () => ({ ...signIn, session: await session() });
  // The session endpoints answer with the same current state, so a test need not care which of
  // them brings a change.
  const service = {
    getCurrentRealtimeCallInvitation: vi.fn(async () => ({ invitation: INVITATION })),
    claimRealtimeCallCallerJoin: vi.fn(async () => ({ ...(await envelope()), invitation: INVITATION })),
    joinRealtimeCallSession: vi.fn(envelope),
    createRealtimeCallSession: vi.fn(envelope),
    getRealtimeCallSession: vi.fn(session),
    enterRealtimeCallRoom: vi.fn(session),
    heartbeatRealtimeCallSession: vi.fn(session),
    updateRealtimeCallSessionCaptions: vi.fn(session),
    refreshRealtimeCallRtcToken: vi.fn(async () => signIn),
    syncRealtimeCallBilling: vi.fn(async () => billing()),
    endRealtimeCallSession: vi.fn(async () => SETTLED),
    getRealtimeCallSessionSummary: vi.fn(async () => SETTLED),
  };
  const kit = createFakeKit();
  const { dependencies, records } = callDependencies(userId, service, kit.load);
  const call = new CallSession(route, dependencies);
  // The flush after the start carries the call through its chain of requests, as far as these need
  // no timer.
  const start = () => {
    call.start();
    return pass();
  };
  // The dependencies are spread in so that a test can override one, such as the microphone, before
  // it starts the call.
  return {
    ...dependencies,
    call,
    state: call.store.getState,
    start,
    server,
    service,
    kit,
    records,
    envelope,
  };
}

describe('connecting', () => {
  test.each([
    ['lin', 'invitation', 'claimRealtimeCallCallerJoin', 'caller'],
    ['chen', 'invitation', 'joinRealtimeCallSession', 'callee'],
    ['lin', 'join', 'joinRealtimeCallSession', 'caller'],
    ['lin', 'create', 'createRealtimeCallSession', null],
  ] as const)(
    '%s by "%s" asks %s, and only the caller syncs the bill',
    async (userId, action, asked, role) => {
      const { start, state, service } = setUp(userId, { action, sessionId: 's' });
      await start();
      expect(service[asked]).toHaveBeenCalledOnce();
      // The start is moved to the device clock: entered at now - 6 min - 7 s, with the server at
      // now - 6 min, gives now - 7 s.
      expect(state()).toMatchObject({
        connectionState: 'connected',
        role,
        callStartedAtTimestamp: Date.now() - 7000,
      });
      // A created call has no role yet, so it counts as zero syncs, just like the callee.
      expect(service.syncRealtimeCallBilling).toHaveBeenCalledTimes(role === 'caller' ? 1 : 0);
    },
  );

  test('takes the payload of an answered call without asking the server', async () => {
    const { start, state, service, consumeJoinPayload, envelope } = setUp('chen');
    // The payload has to be in place before the start, because connecting looks for it first and
    // then skips the invitation lookup.
    consumeJoinPayload.mockReturnValue({ ...(await envelope()), invitation: INVITATION } as never);
    await start();
    expect(state().connectionState).toBe('connected');
    expect(service.getCurrentRealtimeCallInvitation).not.toHaveBeenCalled();
  });

  // The three rows are a missing id, an id other than the invitation's, and a user who is neither
  // of its two sides.
  test.each([
    ['lin', null, 'A session ID is required to join a call.'],
    ['lin', 'other', 'Unable to restore the invitation call.'],
    ['stranger', 's', 'Unable to restore the invitation call.'],
  ])('%s finds no call %s, and ends none by leaving', async (userId, sessionId, errorMessage) => {
    const { call, start, state, service, onEnded } = setUp(userId, { action: 'invitation', sessionId });
    await start();
    expect(state()).toMatchObject({ connectionState: 'error', failure: 'gone', errorMessage });
    await call.endSessionLocally(true);
    // Leaving still reports one exit, with null for no summary, but no end is sent for a session
    // that was not found.
    expect([service.endRealtimeCallSession.mock.calls, onEnded.mock.calls]).toEqual([[], [[null]]]);
  });

  // The caller, with a wallet snapshot in the summary answer, goes on to the summary; the callee,
  // with null there, stays on the error and gets no exit.
  test.each([
    ['lin', {}, 'ended', [[SUMMARY]]],
    ['chen', null, 'error', []],
  ])(
    '%s comes back to a call that has ended meanwhile',
    async (userId, walletSnapshot, connectionState, exits) => {
      const { start, state, server, service, onEnded, ensureMicrophone } = setUp(userId);
      // The invitation is gone as well, so the session's own status has to tell that the call is
      // over, before the microphone is asked for.
      server.status = 'ended';
      service.getCurrentRealtimeCallInvitation.mockResolvedValue({ invitation: null as never });
      service.getRealtimeCallSessionSummary.mockResolvedValue({ ...SETTLED, walletSnapshot } as never);
      await start();
      expect([state().connectionState, onEnded.mock.calls]).toEqual([connectionState, exits]);
      expect(ensureMicrophone).not.toHaveBeenCalled();
    },
  );

  test('a lost room entry is repeated by itself, with the sound left on', async () => {
    const { start, state, service, kit } = setUp();
    service.enterRealtimeCallRoom.mockRejectedValueOnce(new Error('Network Error'));
    await start();
    await pass(6000);
    expect(service.enterRealtimeCallRoom).toHaveBeenCalledTimes(2);
    // One join and no leave among the commands shows that the repeat concerned the server only and
    // did not touch the media.
    expect([state().connectionState, kit.sent()]).toEqual(['connected', ['join', 'suspendAudio']]);
  });

  test('a failed join is tried again by the poll', async () => {
    const { start, state, kit } = setUp();
    // The first command to the kit is the join, so this failure hits just that.
    kit.answer.mockRejectedValueOnce(new Error('timeout'));
    await start();
    expect(state()).toMatchObject({ connectionState: 'error', failure: 'connection' });
    await pass(2000);
    expect(state()).toMatchObject({ connectionState: 'connected', failure: null });
  });

  test('a refused microphone is asked for again only on request, and sends no heartbeat meanwhile', async () => {
    const { call, start, state, service, ensureMicrophone, kit } = setUp();
    ensureMicrophone.mockRejectedValueOnce(new Error(REFUSAL));
    await start();
    await pass(MINUTE);
    // A whole minute brings neither a second request for the microphone nor a command to the kit;
    // only the retry below goes on.
    expect([state().failure, ensureMicrophone.mock.calls.length, kit.sent()]).toEqual(['microphone', 1, []]);
    expect(service.heartbeatRealtimeCallSession).not.toHaveBeenCalled();
    call.retry();
    await pass();
    expect(state()).toMatchObject({ connectionState: 'connected', role: 'caller' });
  });

  test.each(['create', 'invitation'] as const)(
    'hanging up before "%s" is answered ends the session',
    async (action) => {
      // A created call has no id of its own at first, so the end can name `s` only once the answer
      // has brought it.
      const { call, service, kit } = setUp('lin', { action, sessionId: action === 'create' ? null : 's' });
      call.start();
      // The start was not flushed, so the hang-up comes while its request is still open. The
      // session must be ended on the server, yet the media are not joined and no timer is left.
      await call.endSessionLocally(true);
      await pass();
      expect([service.endRealtimeCallSession.mock.calls, kit.sent(), vi.getTimerCount()]).toEqual([
        [['s']],
        [],
        0,
      ]);
    },
  );
});

describe('while it runs', () => {
  test('renews the signature at four fifths of its life, and 30 seconds after a blank one', async () => {
    const { start, service } = setUp();
    const renew = service.refreshRealtimeCallRtcToken;
    // Only the first renewal is blank; later ones fall back to the default with a real signature
    // and 300 seconds.
    renew.mockResolvedValueOnce({ credentials: { userId: 'lin', userSig: ' ' }, expiresInSeconds: 300 });
    await start();
    const counts = [];
    // Each limit is tried one millisecond early and then exactly: 300 × 4/5 = 240 s to the first
    // renewal, 30 s after the blank one, then 240 s again.
    for (const ms of [239_999, 1, 29_999, 1, 239_999, 1]) {
      await pass(ms);
      counts.push(renew.mock.calls.length);
    }
    expect(counts).toEqual([0, 1, 1, 2, 2, 3]);
  });

  test('somebody who has left the media stays absent, whatever the server remembers', async () => {
    const { start, state, service, kit } = setUp();
    await start();
    const { billingState } = state();
    await pass(2000);
    // Compared by identity: polling that brings nothing new must keep the object, or its readers
    // would update for nothing.
    expect(state().billingState).toBe(billingState);

    // Clears the counts but keeps the answers, so the calls below are those that the events cause.
    vi.clearAllMocks();
    // No time passes before the check, so the heartbeat must come from the event itself. The
    // server goes on listing chen as entered, and that must not bring them back.
    kit.emit({ name: 'remoteLeft', userId: 'chen' });
    expect(service.heartbeatRealtimeCallSession).toHaveBeenCalledOnce();
    await pass(6000);
    expect([state().isRemoteUserPresent, service.syncRealtimeCallBilling.mock.calls]).toEqual([false, []]);
    // The return syncs the bill at once as well, without waiting for a timer.
    kit.emit({ name: 'remoteJoined', userId: 'chen' });
    expect(service.syncRealtimeCallBilling).toHaveBeenCalledOnce();
  });

  test('tells the server of a new language once', async () => {
    const { start, service, getCaptionLanguage } = setUp();
    await start();
    getCaptionLanguage.mockReturnValue('th-TH');
    await pass(6000);
    expect(service.updateRealtimeCallSessionCaptions.mock.calls).toEqual([
      ['s', { enabled: true, captionLanguage: 'th-TH' }],
    ]);

    // The first report fails and the second succeeds; two calls within ten seconds show that it is
    // repeated until it arrives and then stops.
    service.updateRealtimeCallSessionCaptions.mockClear().mockRejectedValueOnce(new Error('Lost on its way'));
    getCaptionLanguage.mockReturnValue('vi-VN');
    await pass(10_000);
    expect(service.updateRealtimeCallSessionCaptions).toHaveBeenCalledTimes(2);
  });

  // Without a window from the server 90 seconds apply; a given one, here 120, takes their place.
  test.each([
    [undefined, 90_000],
    [120, 120_000],
  ])(
    "free minutes end by the server's clock, with a window of %s, and what follows is billed",
    async (decisionWindowSeconds, windowMs) => {
      const { call, start, state, server, service } = setUp();
      // The server keeps saying `free_active` throughout, so the change to the decision has to
      // come from the call's own timer.
      server.consultation = {
        programType: 'newcomer_benefit',
        phase: 'free_active',
        freeStartedAt: serverTime(),
        freeEndsAt: serverTime(5 * MINUTE + 500),
        decisionWindowSeconds,
        decisionEndsAt: null,
        paidStartedAt: null,
      };
      await start();
      await pass(5 * MINUTE + 499);
      expect(state().consultation?.phase).toBe('free_active');
      // The free time ends at 5 min + 500 ms; one millisecond earlier the phase was still free.
      await pass(1);
      const deciding = state().consultation;
      expect(deciding).toMatchObject({
        phase: 'continuation_decision',
        decisionEndsAt: serverTime(windowMs),
      });
      await pass(3500);
      // Polls have brought the old phase meanwhile. The same object shows that they did not undo
      // the decision or move its end.
      expect(state().consultation).toBe(deciding);
      expect(state().consultationServerNow).toBe(serverTime());

      // Holds an answer from before the payment and gives it to each later poll and heartbeat, as
      // if it had been overtaken on its way.
      const overtaken = await service.getRealtimeCallSession();
      service.getRealtimeCallSession.mockResolvedValue(overtaken);
      service.heartbeatRealtimeCallSession.mockResolvedValue(overtaken);
      // One millisecond makes the payment newer than that answer by server time.
      await pass(1);
      expect([service.syncRealtimeCallBilling.mock.calls, state().billingState]).toEqual([[], null]);
      const paid = { phase: 'paid_active', decisionEndsAt: null, paidStartedAt: serverTime() } as const;
      call.applyNewcomerContinuation({ ...paid, serverNow: serverTime() });
      // The paid phase must outlive the older answers, and only now does the bill get synced; up
      // to here there was none.
      await pass(2000);
      expect(state()).toMatchObject({
        consultation: paid,
        billingState: { walletSnapshot: { availableCoins: 9 } },
      });
    },
  );
});

describe('ending', () => {
  test.each(['resolve', 'reject'] as const)(
    'a hang-up silences at once, leaves when its request does %s, and reaches the server',
    async (settle) => {
      const { call, start, state, service, kit, onEnded, onSettled } = setUp();
      // Holds the end request open, so that the time between hanging up and its answer can be
      // looked at.
      const answer = deferred<typeof SETTLED>();
      service.endRealtimeCallSession.mockReturnValueOnce(answer.promise);
      await start();
      void call.endSessionLocally(true);
      // Checked before any time passes: the sound must stop with the press, not with the answer.
      expect(kit.answer).toHaveBeenLastCalledWith('suspendAudio', { suspended: true, muted: false });
      // A second press while the first is under way must not send another request.
      void call.endSessionLocally(true);
      await pass(5000);
      expect([state().connectionState, onEnded.mock.calls]).toEqual(['ending', []]);

      answer[settle](SETTLED);
      await pass();
      expect([kit.sent().at(-1), onEnded.mock.calls]).toEqual(['leave', [[SUMMARY]]]);
      expect(onSettled).toHaveBeenCalledTimes(settle === 'resolve' ? 1 : 0);
      expect(service.endRealtimeCallSession).toHaveBeenCalledOnce();
      await pass(MINUTE);
      // After a failure the end is sent once more in the background, although the user has left
      // already; no timer stays behind.
      expect(service.endRealtimeCallSession).toHaveBeenCalledTimes(settle === 'resolve' ? 1 : 2);
      expect(vi.getTimerCount()).toBe(0);
    },
  );

  type Call = ReturnType<typeof setUp>;
  // Takes the status first and the call later, so a row of the table can name its case before
  // setUp has run.
  const bill = (status: string) => (call: Call) =>
    call.service.syncRealtimeCallBilling.mockResolvedValue(billing(status));
  const putOut = (reason: string) => (call: Call) => call.kit.emit({ name: 'left', reason });

  // The third entry of a row holds only what differs from the expectations at the bottom: by
  // default one exit to the summary and no other call. So a cancelled order settles nothing, and
  // being kicked by another window leaves without a summary and without ending the session.
  test.each<[string, (call: Call) => unknown, object]>([
    [
      'the heartbeat and the poll',
      ({ server }) => Object.assign(server, { status: 'ended' }),
      { asked: 1, settled: 1 },
    ],
    ['a closed bill', bill('ENDED'), { settled: 1 }],
    ['a cancelled order', bill('CANCELLED'), {}],
    ['a closed room', putOut('closed'), { asked: 1, settled: 1 }],
    ['another window of the user', putOut('kicked'), { exits: [null] }],
    [
      'a media error',
      ({ kit }) => kit.emit({ name: 'error', code: 1 }),
      { ends: 1, settled: 1, records: ['rtc_room_connect_fail'] },
    ],
  ])('is ended once by %s', async (_name, happen, expected) => {
    const call = setUp();
    await call.start();
    // The call runs for nine seconds first, so the end meets a connected call with its timers at
    // work.
    await pass(9000);
    happen(call);
    await pass(5000);
    // The counts are compared as one object, so an unexpected second exit, request or leftover
    // timer fails the row too.
    expect({
      ends: call.service.endRealtimeCallSession.mock.calls.length,
      asked: call.service.getRealtimeCallSessionSummary.mock.calls.length,
      settled: call.onSettled.mock.calls.length,
      exits: call.onEnded.mock.calls.flat(),
      told: call.tellHowItEnded.mock.calls.length,
      records: call.records,
      timers: vi.getTimerCount(),
    }).toEqual({
      ends: 0,
      asked: 0,
      settled: 0,
      exits: [SUMMARY],
      told: 0,
      records: [],
      timers: 0,
      ...expected,
    });
  });

  // A master gets no summary page, so the exit carries null and the dialog is the one place where
  // they learn of the end, whichever side caused it.
  test.each([
    ['their customer', false, ({ server }: Call) => void Object.assign(server, { status: 'ended' })],
    ['themselves', true, ({ call }: Call) => call.endSessionLocally(true)],
  ])('tells a master once that the call was ended by %s', async (_name, isOwnEnd, end) => {
    const call = setUp('chen');
    await call.start();
    void end(call);
    await pass(5000);
    expect(call.onEnded.mock.calls).toEqual([[null]]);
    expect(call.tellHowItEnded.mock.calls).toMatchObject([[{ isOwnEnd, settlement: SETTLED }]]);
  });
});

/*
 * Runs the invitation flow with the real store, updates, signaling intake, room opener and call
 * start, while the server calls, dialogs, permissions, billing check and router are mocked. A test
 * sets what the server holds, feeds in events or starts a call, and then reads the store, the
 * toast or the recorded calls. In the default invitation 'lin' calls 'chen', so the signed-in user
 * decides which side of the call is tested. Modules keep memory between tests, which is why each
 * test gets an invitation id of its own.
 */
import {
  REALTIME_CALL_ACTIVE_INVITATION_MESSAGE,
  type RealtimeCallInvitation,
  type RealtimeCallInvitationStatus,
  type RealtimeCallInvitationWithSession,
} from '@orlavo/shared-types/realtime-call';
import { router } from 'expo-router';
import { beforeEach, expect, it, vi } from 'vitest';
import { checkBillingEligibility } from '@/features/billing/public/snapshot';
import type { Translate } from '@/i18n';
import { showDialog } from '@/platform/dialogs';
import { requestMediaPermission } from '@/platform/media/permissions';
import { ApiError } from '@/services/api';
import { useAuthStore } from '@/store/auth.store';
import { signInAs } from '@/store/testing/device';
import { hideToast, useToastStore } from '@/store/toast.store';
import { acceptIncomingInvitation } from '../incoming/answer-call';
import * as service from '../server/realtime-call.service';
import { followInvitations, takeSignalingEvent } from '../signaling/follow-invitations';
import { RealtimeCallWebSocketSignalingService } from '../signaling/RealtimeCallWebSocketSignalingService';
import { startMasterVoiceCall } from '../start/start-master-voice-call';
import {
  isRealtimeCallBusy,
  resetRealtimeCallInvitationStore,
  useRealtimeCallInvitationStore,
} from './invitation.store';
import {
  applyOutgoingRealtimeCallInvitationResponse,
  handleRealtimeCallInvitationSystemEvent,
  holdRealtimeCallRoom,
  syncRealtimeCallInvitationSnapshot,
} from './invitation-updates';
import { createRoomOpener } from './room-opener';

vi.mock('expo-router', () => ({ router: { navigate: vi.fn() } }));
vi.mock('../server/realtime-call.service');
/**
 * vi.mock factories are hoisted above ordinary constants, so a function that they use has to be
 * created with vi.hoisted. Unless a test says otherwise, no other window has the call.
 */
const isElsewhere = vi.hoisted(() => vi.fn(async () => false));
vi.mock('@/features/microphone/public/call-claim', () => ({
  isInCallInAnotherWindow: isElsewhere,
  markCallRoom: () => () => {},
}));
vi.mock('@/platform/dialogs', () => ({ showDialog: vi.fn() }));
vi.mock('@/platform/media/permissions', () => ({ hasCallSdk: () => true, requestMediaPermission: vi.fn() }));
vi.mock('@/features/billing/public/snapshot', () => ({ checkBillingEligibility: vi.fn() }));
// Plain functions instead of vi.fn, so that vi.resetAllMocks can't take their answers away. The
// profile's owner is 'lin' whoever is signed in.
vi.mock('@/features/user-profile/public/requirement', () => ({
  requireCurrentPersonalProfile: () => true,
  getCurrentPersonalProfileCapability: () => ({ isQualified: true, ownerUserId: 'lin' }),
  hasCurrentPersonalProfileCapabilityForOwner: () => true,
}));

/**
 * Grows by one '+' before each test: the first one sees 'call+', the second 'call++'. What a
 * module remembers about an earlier call then can't match.
 */
let id = 'call';
const state = useRealtimeCallInvitationStore.getState;
const toast = () => useToastStore.getState().toast?.message;
/**
 * The default for invitationId is read at each call, so it is the running test's id. The session
 * has the same id, which lets one value serve for both. The cast covers the fields left out here.
 */
const invitation = (status: RealtimeCallInvitationStatus = 'pending', invitationId = id) =>
  ({
    invitationId,
    sessionId: invitationId,
    callerUserId: 'lin',
    calleeUserId: 'chen',
    status,
  }) as RealtimeCallInvitation;
const withSession = (status?: RealtimeCallInvitationStatus) =>
  ({ invitation: invitation(status), session: { sessionId: id } }) as RealtimeCallInvitationWithSession;
/**
 * A pending invitation is announced as 'created'. For the other statuses the event carries the
 * name of the status itself.
 */
const hear = (status: RealtimeCallInvitationStatus, invitationId = id) =>
  handleRealtimeCallInvitationSystemEvent({
    type: `realtime_call.invitation.${status === 'pending' ? 'created' : status}`,
    invitation: invitation(status, invitationId),
  });
/**
 * Holds for every later request until it is set again. A queued mockRejectedValueOnce still goes
 * first.
 */
const serverHolds = (held: RealtimeCallInvitation | null, direction: 'incoming' | 'outgoing' | null) =>
  vi.mocked(service.getCurrentRealtimeCallInvitation).mockResolvedValue({ invitation: held, direction });

/**
 * Presses the button as soon as a dialog is shown: 0 declines, 1 agrees. Without this, the reset
 * mock presses nothing.
 */
const answerDialog = (button: number) =>
  vi.mocked(showDialog).mockImplementation(({ buttons }) => buttons[button]?.onPress?.());
const offer = (unitCoins: number, stepMinutes = 1) =>
  ({ eligible: true, clientHints: {}, ruleSnapshot: { unitCoins, stepMinutes } }) as never;
const onOtherPrice = vi.fn();
const start = (more = {}) =>
  startMasterVoiceCall(
    {
      isAvailable: true,
      masterId: 'm',
      masterUserId: 'chen',
      price: { unitCoins: 5, stepMinutes: 1 },
      onOtherPrice,
      ...more,
    },
    ((key: string, values?: object) => [key, ...Object.values(values ?? {})].join(' ')) as Translate<'party'>,
  );

beforeEach(() => {
  id += '+';
  // Has to come before the defaults below, since it wipes the answers of the mocks along with
  // their recorded calls.
  vi.resetAllMocks();
  signInAs('lin');
  hideToast();
  resetRealtimeCallInvitationStore();
  vi.mocked(requestMediaPermission).mockResolvedValue('granted');
  vi.mocked(checkBillingEligibility).mockResolvedValue(offer(5));
  serverHolds(null, null);
});

it('lets an event win over a snapshot under way', async () => {
  // The request goes out while the server holds nothing, and the event arrives before its answer
  // is taken in. That empty answer is older than the event, so it mustn't clear the invitation.
  const sync = syncRealtimeCallInvitationSnapshot();
  hear('pending');
  expect(await sync).toEqual({ invitation: invitation(), direction: 'incoming' });
});

const hearAcceptance = () =>
  takeSignalingEvent({ type: 'realtime_call.invitation.accepted', invitation: invitation('accepted') });

it.each([
  ['placed', 'lin', 'outgoing'],
  ['answered', 'chen', 'incoming'],
] as const)(
  'leaves a call to the window that has %s it, also at the next snapshot',
  async (_, userId, direction) => {
    signInAs(userId);
    // The store holds no pending invitation at this point, so the acceptance can only concern a
    // call that another window has placed or answered. Neither the event nor the snapshot may
    // bring it up here.
    hearAcceptance();
    serverHolds(invitation('accepted'), direction);
    await syncRealtimeCallInvitationSnapshot();
    expect(state()).toMatchObject({ currentIncomingInvitation: null, currentOutgoingInvitation: null });
  },
);

it('keeps an acceptance that has overtaken the creation', async () => {
  async function startNewcomerInvitation() {
    // Lets the acceptance arrive while the creation is still on its way. The answer returned below
    // says 'pending', which is older news and mustn't overwrite 'accepted'.
    await Promise.resolve();
    hearAcceptance();
    return withSession();
  }
  await start({ startNewcomerInvitation });
  expect(state()).toMatchObject({ currentOutgoingInvitation: { status: 'accepted' }, roomJoinPayload: null });
});

it("keeps a call's payload when another call ends", () => {
  applyOutgoingRealtimeCallInvitationResponse(withSession());
  // This id belongs to no call in the store, so its end has no say over the payload.
  hear('expired', 'other');
  expect(state().roomJoinPayload).not.toBeNull();
});

it.each(['outgoing', 'incoming'] as const)(
  'forgets an accepted %s call with its room, whatever the server still says',
  async (direction) => {
    serverHolds(invitation('accepted'), direction);
    await syncRealtimeCallInvitationSnapshot();
    expect(isRealtimeCallBusy()).toBe(true);
    // The trailing call releases the hold at once, which plays entering the room and leaving it
    // again. The server goes on reporting the call as accepted, yet the next snapshot mustn't
    // revive it.
    holdRealtimeCallRoom(id)();
    await syncRealtimeCallInvitationSnapshot();
    expect(isRealtimeCallBusy()).toBe(false);
  },
);

it('opens a room once, while anybody still wants it', async () => {
  const open = createRoomOpener(() => true);
  const target = {
    invitationId: id,
    sessionId: id,
    peerUserId: 'u',
    routeSource: 'outgoing-accepted',
  } as const;
  // The first asker says yes once, at the entry check, and then undefined. By the time of the
  // navigation only the second still wants the room, which has to be enough for the shared
  // opening.
  await Promise.all([open(target, vi.fn().mockReturnValueOnce(true)), open(target, () => true)]);
  expect(router.navigate).toHaveBeenCalledOnce();
  // The session is already the last one opened, so asking again later doesn't navigate a second
  // time.
  await open(target, () => true);
  expect(router.navigate).toHaveBeenCalledOnce();
});

it('leads back into a call once the window that had it is closed', async () => {
  const open = createRoomOpener(() => true);
  isElsewhere.mockResolvedValueOnce(true);
  serverHolds(invitation('accepted'), 'incoming');
  // In the first round another window has the call: nothing is opened and the invitation is
  // dropped, so the state isn't busy. In the second round the same snapshot brings the call back
  // and the room opens.
  for (const rooms of [0, 1]) {
    await syncRealtimeCallInvitationSnapshot();
    expect(isRealtimeCallBusy()).toBe(true);
    await open(
      { invitationId: id, sessionId: id, peerUserId: 'u', routeSource: 'incoming-accept' },
      () => true,
    );
    expect(router.navigate).toHaveBeenCalledTimes(rooms);
    expect(isRealtimeCallBusy()).toBe(rooms > 0);
  }
});

it('leads back into a call though the first answer is a failure', async () => {
  vi.useFakeTimers();
  // A bare EventTarget is enough here, since it can take and remove listeners.
  vi.stubGlobal('window', new EventTarget());
  vi.spyOn(RealtimeCallWebSocketSignalingService.prototype, 'connect').mockImplementation(
    async ({ onConnectionStateChange }) => onConnectionStateChange?.('connected'),
  );
  serverHolds(invitation('accepted'), 'incoming');
  // The queued failure is used up by the first request. The second gets the accepted invitation
  // set above.
  vi.mocked(service.getCurrentRealtimeCallInvitation).mockRejectedValueOnce(new ApiError('lost'));
  const stop = followInvitations('lin');
  // Covers the wait before the second request without spending real time on it.
  await vi.advanceTimersByTimeAsync(10_000);
  expect(state().currentIncomingInvitation).toEqual(invitation('accepted'));
  // One failure and one success: after a good answer the request isn't repeated within these ten
  // seconds.
  expect(service.getCurrentRealtimeCallInvitation).toHaveBeenCalledTimes(2);
  stop();
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('sends no answer to an invitation that expired during the permission prompt', async () => {
  hear('pending');
  // Not awaited yet, so that the expiry comes in while the answer is still waiting for the
  // permission.
  const answering = acceptIncomingInvitation(id, vi.fn());
  hear('expired');
  await answering;
  expect(service.acceptRealtimeCallInvitation).not.toHaveBeenCalled();
});

// With the first code the invitation is over, and a snapshot that still calls it pending mustn't
// make it ring again. With the second the callee is only busy for now, so the invitation stays and
// can be answered later. Either way one dialog is shown.
it.each([
  ['INVITATION_NOT_PENDING', false],
  ['MASTER_LIVE_SPEAKER_BUSY', true],
])('after an answer refused with %s, still rings: %s', async (code, rings) => {
  hear('pending');
  vi.mocked(service.acceptRealtimeCallInvitation).mockRejectedValue(
    new ApiError('no', { status: 409, code }),
  );
  await acceptIncomingInvitation(id, vi.fn());
  serverHolds(invitation(), 'incoming');
  await syncRealtimeCallInvitationSnapshot();
  expect(state().currentIncomingInvitation !== null).toBe(rings);
  expect(showDialog).toHaveBeenCalledOnce();
});

it('shows a call whose token was refreshed on the way', async () => {
  answerDialog(1);
  // Swaps the access token while the request is running. The user is the same, so the answer must
  // still be taken as theirs.
  vi.mocked(service.createRealtimeCallInvitation).mockImplementation(async () => {
    useAuthStore.setState(({ authSession }) => ({
      authSession: authSession && { ...authSession, accessToken: 'new' },
    }));
    return withSession();
  });
  await start();
  expect(state().currentOutgoingInvitation).toEqual(invitation());
});

// None of these failures tells whether the server has created the call, so it is asked what it
// holds. It names the call to 'chen' that was wanted, which is then shown without an error. The
// free row goes through startNewcomerInvitation, so its null failure is never used.
it.each([
  ['paid', 'was lost', new ApiError('lost'), undefined],
  ['paid', 'is a failure of the server', new ApiError('late', { status: 500 }), undefined],
  ['paid', 'was lost to a browser that has asked again', new ApiError('', { status: 409 }), undefined],
  ['free', 'was lost', null, () => Promise.reject(new ApiError('lost'))],
])('shows a %s call whose answer %s', async (_, _mishap, failure, startNewcomerInvitation) => {
  answerDialog(1);
  vi.mocked(service.createRealtimeCallInvitation).mockRejectedValue(failure);
  serverHolds(invitation(), 'outgoing');
  await start({ startNewcomerInvitation });
  expect([state().currentOutgoingInvitation, toast()]).toEqual([invitation(), undefined]);
});

it('shows the call to somebody else that stands in the way', async () => {
  answerDialog(1);
  vi.mocked(service.createRealtimeCallInvitation).mockRejectedValue(
    new ApiError(REALTIME_CALL_ACTIVE_INVITATION_MESSAGE, { status: 409 }),
  );
  // Only the callee differs from the call just asked for. That makes it an older call standing in
  // the way, so it is shown together with a message, unlike in the test above.
  const other = { ...invitation(), calleeUserId: 'other' };
  serverHolds(other, 'outgoing');
  await start();
  expect([state().currentOutgoingInvitation, toast()]).toEqual([other, 'detail.voiceCall.pendingBody']);
});

it.each([
  ['says no', () => answerDialog(0)],
  [
    'refuses the microphone',
    () => {
      // Agrees to the first dialog only. If a refused microphone leads to another one, nobody
      // presses a button there.
      vi.mocked(showDialog).mockImplementationOnce(({ buttons }) => buttons[1]?.onPress?.());
      vi.mocked(requestMediaPermission).mockResolvedValue('blocked');
    },
  ],
  [
    'signs out',
    () =>
      vi.mocked(checkBillingEligibility).mockImplementation(async () => {
        // The sign-out happens during the check, so the failure that follows belongs to nobody who
        // is still there and must stay silent.
        signInAs(null);
        throw new ApiError('changed');
      }),
  ],
])('rings nobody and tells nothing when the caller %s', async (_, arrange) => {
  arrange();
  await start();
  expect([vi.mocked(service.createRealtimeCallInvitation).mock.calls, toast()]).toEqual([[], undefined]);
});

it('names the price before it rings', async () => {
  answerDialog(1);
  await start();
  expect(showDialog).toHaveBeenCalledWith(
    expect.objectContaining({ message: expect.stringContaining('price 5 / Min') }),
  );
  expect(service.createRealtimeCallInvitation).toHaveBeenCalledOnce();
});

// The caller was shown 5 coins for 1 minute. A check that says 9 coins, or 5 coins for 5 minutes,
// ends the start before any question. In the last row the first check agrees, the question is
// asked, and the check after the consent finds 9.
it.each([
  ['its price', [[9]], 0],
  ['what the price is for', [[5, 5]], 0],
  ['its price while the question stands', [[5], [9]], 1],
] as const)('rings nobody when the master has changed %s', async (_, offers, questions) => {
  answerDialog(1);
  // Each offer answers one check, in this order. Further checks would get the default of 5 coins
  // again.
  for (const [unitCoins, stepMinutes] of offers)
    vi.mocked(checkBillingEligibility).mockResolvedValueOnce(offer(unitCoins, stepMinutes));
  await start();
  expect(service.createRealtimeCallInvitation).not.toHaveBeenCalled();
  expect(showDialog).toHaveBeenCalledTimes(questions);
  expect([onOtherPrice.mock.calls.length, toast()]).toEqual([1, 'common:paying.priceChanged']);
});

it('starts a free call without a check or a question', async () => {
  await start({ startNewcomerInvitation: async () => withSession() });
  expect(state().currentOutgoingInvitation).toEqual(invitation());
  expect(checkBillingEligibility).not.toHaveBeenCalled();
});

// Rows without a code are told apart by the message, rows with a code by the code. A plain 500
// falls through to the general text, and only a lack of balance calls onInsufficientBalance.
it.each([
  [400, undefined, 'You cannot start a voice invitation with yourself', 'selfBody', 0],
  [409, undefined, 'You already have an active realtime call invitation', 'pendingBody', 0],
  [409, 'MASTER_VOICE_CALL_ACTIVE', '', 'busyBody', 0],
  [409, 'INSUFFICIENT_BALANCE', '', 'INSUFFICIENT_BALANCE', 1],
  [500, undefined, '', 'errorBody', 0],
])('words the refusal %s %s %s', async (status, code, message, text, recharges) => {
  answerDialog(1);
  // The server holds no call here, so asking it after the 500 finds nothing to show and the
  // refusal is put into words.
  vi.mocked(service.createRealtimeCallInvitation).mockRejectedValue(new ApiError(message, { status, code }));
  const onInsufficientBalance = vi.fn();
  await start({ onInsufficientBalance });
  expect(toast()).toContain(text);
  expect(onInsufficientBalance).toHaveBeenCalledTimes(recharges);
});

/*
 * Drives createInvitation with fake ports but the real runtime store, so the tests can check both
 * what the user is led to and which room is left active. follow() puts an invitation on show once
 * its room has been read, and accept() joins, tries for the seat and opens the room. The store
 * outlives each test, which is why it is emptied before the next one.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { VoiceRoomInviteIntent } from '@/store/room-invite-intent';
import { signInAs } from '@/store/testing/device';
import { clearActiveVoiceRoom, setPendingVoiceRoomJoin } from '../../runtime/room';
import { useVoiceRoomRuntimeStore } from '../../runtime/room-state';
import { roomEnvelope, roomSnapshot } from '../../testing/room';
import { createInvitation } from './create-invitation';

vi.mock('../../runtime/log');

const GUEST = { id: 'guest', isReady: true };
const SEAT: VoiceRoomInviteIntent = { roomId: 'room-1', seatIndex: 3 };
const LISTEN: VoiceRoomInviteIntent = { roomId: 'room-1', seatIndex: null };
const seated = roomEnvelope({ rtcRole: 'broadcaster' });

const { getState } = useVoiceRoomRuntimeStore;

/**
 * Returns only when the room's snapshot has arrived, so a test can accept at once. The tests swap
 * ports on the returned object afterwards, which works only as long as createInvitation looks each
 * port up when it calls it.
 */
async function setUp(invite = SEAT) {
  const ports = {
    read: vi.fn(async () => roomSnapshot()),
    join: vi.fn(async () => roomEnvelope()),
    takeSeat: vi.fn(async () => seated),
    undo: vi.fn(),
    mayJoin: vi.fn(() => true),
    mayUseMicrophone: vi.fn(async () => true),
    isRoomInView: () => false,
    openRoom: vi.fn(),
    tell: vi.fn(),
    forget: vi.fn(),
  };
  const invitation = createInvitation(ports);
  const isShown = () => invitation.useInvitation.getState().snapshot !== null;
  invitation.follow(GUEST, invite);
  await expect.poll(() => isShown()).toBe(true);
  return { ports, invitation, isShown };
}

beforeEach(() => {
  clearActiveVoiceRoom();
  signInAs('guest');
});

test('leads to the seat, and shows the same invitation once only', async () => {
  const { ports, invitation, isShown } = await setUp();
  await invitation.accept();
  expect(getState().activeEnvelope?.rtcRole).toBe('broadcaster');
  expect(ports.openRoom).toHaveBeenCalledExactlyOnceWith(undefined);

  clearActiveVoiceRoom();
  // A copy with equal fields, so the comparison has to go by room and seat and not by object
  // identity. Seat 4 in the same room then counts as another invitation.
  invitation.follow(GUEST, { ...SEAT });
  expect(invitation.useInvitation.getState().invite).toBeNull();
  invitation.follow(GUEST, { ...SEAT, seatIndex: 4 });
  await expect.poll(() => isShown()).toBe(true);
});

test.each([
  { without: 'the microphone', change: { mayUseMicrophone: async () => false } },
  {
    without: 'a free seat',
    change: { takeSeat: async () => Promise.reject(new Error('taken')) },
    told: 'voiceRoom.errors.inviteJoin',
  },
])('opens the room all the same without $without', async ({ change, told }) => {
  // The join itself succeeds in both cases, so the user stays as audience. A refused microphone
  // leads to no message from here, while a failed seat leads to exactly one.
  const { ports, invitation } = await setUp();
  Object.assign(ports, change);
  await invitation.accept();
  expect(getState().activeEnvelope?.rtcRole).toBe('audience');
  expect(ports.openRoom).toHaveBeenCalledOnce();
  expect(ports.tell.mock.calls).toEqual(told ? [[told]] : []);
});

const fails = async () => Promise.reject(new Error('offline'));

test.each([
  { what: 'the way into the room', change: { join: fails } },
  { what: 'the seat', change: { takeSeat: fails } },
  { what: 'the room itself', change: { read: fails } },
])('a link opens its invitation again after $what has failed', async ({ change }) => {
  const { ports, invitation, isShown } = await setUp();
  // Keeps the working mocks, since the next line overwrites them on the very object that the
  // invitation uses.
  const working = { ...ports };
  Object.assign(ports, change);
  // The room is read in follow(), whereas joining and taking the seat happen in accept(), so each
  // failure needs its own trigger.
  if ('read' in change) invitation.follow(GUEST, { ...SEAT });
  else await invitation.accept();
  await expect.poll(() => ports.tell).toHaveBeenCalledOnce();

  Object.assign(ports, working);
  // A failed seat still leaves the user in the room, so that room has to go before the link is
  // followed again.
  clearActiveVoiceRoom();
  invitation.follow(GUEST, { ...SEAT });
  await expect.poll(() => isShown()).toBe(true);
});

test('leaves a room again that was joined too late', async () => {
  const { ports, invitation } = await setUp(LISTEN);
  // Another join starts while this one is on its way. The late envelope must be undone without
  // becoming active, and the pending mark of room-2 must survive.
  ports.join.mockImplementation(async () => {
    setPendingVoiceRoomJoin('room-2');
    return roomEnvelope();
  });
  await invitation.accept();
  expect(ports.undo).toHaveBeenCalledOnce();
  expect(ports.openRoom).not.toHaveBeenCalled();
  expect(getState()).toMatchObject({ activeEnvelope: null, pendingJoinRoomId: 'room-2' });
});

test('leaves a small window for the room when a newer invitation comes meanwhile', async () => {
  const { ports, invitation } = await setUp();
  // The newer invitation arrives after the join but before the seat. The room is already active by
  // then, so it is kept minimized instead of being undone, and neither the seat nor the screen is
  // taken.
  ports.mayUseMicrophone.mockImplementation(async () => {
    invitation.follow(GUEST, { roomId: 'room-2', seatIndex: null });
    return true;
  });
  await invitation.accept();
  expect(getState().presentation).toBe('minimized');
  expect(ports.takeSeat).not.toHaveBeenCalled();
  expect(ports.openRoom).not.toHaveBeenCalled();
  expect(invitation.useInvitation.getState().invite?.roomId).toBe('room-2');
});

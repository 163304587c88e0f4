import type { UserProfile } from '@orlavo/shared-types/profile';
import { expect, it, vi } from 'vitest';
import { createScreenController } from './create-screen-controller';
import { parseSelectedProfiles } from './route-profiles';
import { deriveScreen, type ScreenInputs } from './screen-state';

const person = (id: string, userId = 'lin') =>
  ({
    id,
    userId,
    name: id,
    gender: 'female',
    birthTime: '1990-05-17T08:30+08:00',
    birthPlace: { address: 'Ipoh' },
  }) as UserProfile;

const [ANA, BEN, CLIENT] = [person('ana'), person('ben'), person('client', 'somebody')];

function open(given: Partial<ScreenInputs> = {}) {
  let inputs: ScreenInputs = {
    userId: 'lin',
    profiles: [ANA, BEN],
    selectedProfileId: 'ana',
    hasOwnProfile: true,
    areProfilesKnown: true,
    routeProfiles: [],
    isLocked: false,
    isSurfaceActive: true,
    isInView: true,
    ...given,
  };
  const cancelRequests = vi.fn();
  const loadProfiles = vi.fn();
  const requireProfile = vi.fn(() => inputs.hasOwnProfile);
  const controller = createScreenController(inputs, {
    cancelRequests,
    loadProfiles,
    requireProfile,
    getUserId: () => inputs.userId,
    now: () => new Date(0),
  });
  function change(changed: Partial<ScreenInputs>) {
    inputs = { ...inputs, ...changed };
    controller.update(inputs);
  }
  change({});
  const shown = (drawnWith?: Partial<ScreenInputs>) => {
    const state = controller.store.getState();
    return { picker: undefined, ...state, ...deriveScreen(state, { ...inputs, ...drawnWith }) };
  };
  return { ...controller, change, shown, cancelRequests, loadProfiles, requireProfile };
}

it.each([
  [-56, 0, 'transit'],
  [-100, 67, 'transit'],
  [-100, 60, 'progressed'],
  [100, -60, 'natal'],
])('after a swipe of %i and %i on a width of 400, shows %s', (dx, dy, mode) => {
  const screen = open({ forcedMode: 'transit' });
  screen.swipe(dx, dy, 400);
  expect(screen.shown().activeMode).toBe(mode);
  expect(screen.cancelRequests.mock.calls).toEqual(mode === 'transit' ? [] : [['transit']]);
});

it('swipes through the three pages of a pair, and no further', () => {
  const screen = open({ routeMode: 'synastry', routeProfiles: [ANA, BEN] });
  const pages = [100, -100, -100, -100, 100].map((dx) => {
    screen.swipe(dx, 0, 400);
    return screen.shown().activePairResultTab;
  });
  expect(pages).toEqual(['synastry-a', 'synastry-b', 'composite', 'composite', 'synastry-b']);
});

it('asks for the pair of a pair route when that comes into view, and not at every tab', () => {
  const screen = open({ forcedMode: 'composite' });
  expect(screen.shown()).toMatchObject({ activeMode: 'natal', picker: { mode: 'composite' } });
  screen.pick(() => ['ben']);
  screen.change({ profiles: [ANA, BEN] });
  expect(screen.shown().picker?.selectedIds).toEqual(['ben']);

  screen.closePicker();
  screen.requestPage('transit');
  screen.change({});
  screen.change({ isInView: false });
  screen.change({ profiles: [ANA, BEN] });
  expect(screen.shown()).toMatchObject({ activeMode: 'transit', picker: undefined });

  screen.change({ isInView: true });
  screen.confirmPair([BEN, ANA]);
  expect(screen.shown()).toMatchObject({
    activeMode: 'composite',
    pairProfiles: [BEN, ANA],
    picker: undefined,
  });
});

it("applies each of the host's requests once, and lets the route's mode win", () => {
  const hostResume = { token: 0, mode: 'synastry' as const, selectedProfiles: [ANA, BEN] };
  const screen = open({ routeMode: 'composite', routeProfiles: [ANA, BEN], hostResume });
  screen.change({ hostResume: { ...hostResume } });
  expect(screen.shown().activeMode).toBe('composite');
  screen.change({ hostResume: { ...hostResume, token: 2, selectedProfiles: [BEN, ANA] } });
  expect(screen.shown()).toMatchObject({ activeMode: 'synastry', pairProfiles: [BEN, ANA] });
});

it('shows nobody and goes nowhere until the user has a profile', () => {
  const screen = open({ hasOwnProfile: false, areProfilesKnown: false });
  screen.change({ areProfilesKnown: true });
  screen.requestPage('transit');
  expect(screen.shown()).toMatchObject({ activeMode: 'natal', selectedProfile: undefined });
  expect(screen.requireProfile.mock.calls).toEqual([
    [{ showDialog: false }],
    [{ showDialog: true }],
    [{ showDialog: true }],
  ]);
  screen.change({ hasOwnProfile: true });
  expect(screen.shown().selectedProfile).toBe(ANA);
});

it('asks the server again, and not the user, at a press while the profiles are unknown', () => {
  const screen = open({ hasOwnProfile: false, areProfilesKnown: false });
  screen.requestPage('transit');
  expect(screen.requireProfile).not.toHaveBeenCalledWith({ showDialog: true });
  expect(screen.loadProfiles).toHaveBeenCalledOnce();
});

it("shows a stranger only in a consultation, and only the charts that it's about", () => {
  expect(open({ routeProfiles: [CLIENT] }).shown().selectedProfile).toBe(ANA);
  const screen = open({
    routeMode: 'synastry',
    routeProfiles: [CLIENT],
    consultationScope: 'single',
    isLocked: true,
  });
  screen.requestPage('composite');
  expect(screen.shown()).toMatchObject({
    activeMode: 'natal',
    picker: undefined,
    selectedProfile: { id: 'client', userId: 'master-chat-context' },
  });
});

it("keeps one user's people from the next, also before the screen has been told", () => {
  const screen = open({ forcedMode: 'synastry', routeProfiles: [CLIENT, ANA], isLocked: true });
  expect(screen.shown().pairProfiles).toHaveLength(2);
  const nobody = { pairProfiles: [], selectedProfile: undefined };
  expect(screen.shown({ userId: 'chen' })).toMatchObject({ ...nobody, hasAccess: false });
  screen.change({ userId: 'chen' });
  expect(screen.shown()).toMatchObject({ ...nobody, hasAccess: true });
});

it('survives the nonsense of a link', () => {
  const routeProfiles = parseSelectedProfiles('[null,7,{"id":"a"},{"id":"b","name":1,"birthPlace":null}]');
  expect(open({ forcedMode: 'synastry', routeProfiles, isLocked: true }).shown()).toMatchObject({
    pairProfiles: [],
    selectedProfile: undefined,
  });
});

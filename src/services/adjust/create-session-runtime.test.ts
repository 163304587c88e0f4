import { beforeEach, describe, expect, it, vi } from 'vitest';
import { type AdjustSnapshot, createAdjustSessionRuntime } from './create-session-runtime';
import type { AdjustSubmission, AdjustSubmissionIds } from './google-play-events';
import { createAdjustTrackingStore } from './tracking-store';

const MINUTE = 60_000;
const home = { eventName: 'homeViewed', screenKey: 'home', ready: true, visible: true } as const;

function createWorld() {
  const state = { now: 0, ids: 0, isGooglePlay: true, isTaking: true };
  const sent: string[] = [];
  const stages: string[] = [];
  const storage = new Map<string, string>();
  const store = createAdjustTrackingStore();
  const take =
    (name: string) =>
    ({ callbackId, deduplicationId }: AdjustSubmissionIds): AdjustSubmission => {
      sent.push(`${name} ${deduplicationId}`);
      return state.isTaking
        ? { status: 'submitted', callbackId }
        : { status: 'failed', reason: 'sdk-call-failed' };
    };
  const transport = {
    isGooglePlay: () => state.isGooglePlay,
    initialize: vi.fn(() => true),
    setEnabled: vi.fn((_isEnabled: boolean) => true),
    viewed: take('viewed'),
    activation: take('activation'),
    profile: take('profile'),
    registration: take('registration'),
    questionCompleted: take('question'),
  };
  const startRuntime = () =>
    createAdjustSessionRuntime({
      store,
      transport,
      storage: { get: (key) => storage.get(key) ?? null, set: (key, value) => void storage.set(key, value) },
      now: () => state.now,
      generateId: () => {
        state.ids += 1;
        return `id${state.ids}`;
      },
      onDiagnostic: ({ stage, reason }) => void stages.push(reason ? `${stage} ${reason}` : stage),
    });
  const runtime = startRuntime();
  let snapshot: AdjustSnapshot = {
    hydrated: true,
    ownerUserId: 'u1',
    consent: true,
    appState: 'active',
    uiReady: true,
  };
  const sync = (change: Partial<AdjustSnapshot> = {}) => {
    snapshot = { ...snapshot, ...change };
    runtime.syncSnapshot(snapshot);
  };
  return { state, sent, stages, storage, store, transport, runtime, startRuntime, sync };
}

let world: ReturnType<typeof createWorld>;
beforeEach(() => {
  world = createWorld();
});

describe('the SDK', () => {
  it('starts behind the splash, but sends nothing before the interface shows', () => {
    world.sync({ uiReady: false });
    expect(world.transport.initialize).toHaveBeenCalledOnce();
    expect(world.transport.setEnabled).toHaveBeenCalledExactlyOnceWith(true);
    expect(world.sent).toEqual([]);
    world.sync({ uiReady: true });
    expect(world.sent).toEqual(['activation activation:id2']);
  });

  it('follows consent, and rests in the background', () => {
    world.sync({ consent: false });
    expect(world.transport.initialize).not.toHaveBeenCalled();
    world.sync({ consent: true });
    world.sync({ appState: 'background' });
    world.sync({ ownerUserId: null, consent: false });
    expect(world.transport.setEnabled.mock.calls).toEqual([[true], [false]]);
    expect(world.stages.filter((stage) => stage.startsWith('gate'))).toEqual([
      'gate_blocked not-authorized',
      'gate_blocked not-foreground',
      'gate_blocked not-authorized',
    ]);
  });

  it('is started again after a failure only when something has changed', () => {
    world.transport.initialize.mockReturnValueOnce(false);
    world.sync();
    world.sync();
    expect(world.transport.initialize).toHaveBeenCalledOnce();
    world.sync({ uiReady: false });
    expect(world.transport.initialize).toHaveBeenCalledTimes(2);
  });

  it('notices a sign-out that happens while it is being started', () => {
    world.transport.initialize.mockImplementationOnce(() => {
      world.sync({ ownerUserId: null, consent: false });
      return true;
    });
    world.sync();
    expect(world.transport.setEnabled).toHaveBeenCalledExactlyOnceWith(false);
    expect(world.sent).toEqual([]);
  });

  it('is left alone in other builds', () => {
    world.state.isGooglePlay = false;
    world.sync();
    world.runtime.confirmRegistration({ ownerUserId: 'u1' });
    world.runtime.trackFeature(home);
    expect(world.transport.initialize).not.toHaveBeenCalled();
    expect(world.sent).toEqual([]);
    expect(world.stages).toEqual(['gate_blocked not-gp']);
  });
});

it('counts a feature once in a session, which thirty minutes away renew', () => {
  world.sync();
  world.sent.length = 0;
  const away = (minutes: number) => {
    world.sync({ appState: 'background' });
    world.state.now += minutes * MINUTE;
    world.sync({ appState: 'active' });
    world.runtime.trackFeature(home);
  };
  away(0);
  away(29);
  const { sessionId } = world.store.getState();
  expect(world.sent).toEqual([`viewed ${sessionId}:homeViewed`]);
  away(30);
  expect(world.store.getState().sessionId).not.toBe(sessionId);
  expect(world.sent).toHaveLength(2);
  expect(new Set(world.sent).size).toBe(2);
});

it('tries an event again under the same ids, and forgets it with its user', () => {
  world.state.isTaking = false;
  world.sync();
  world.runtime.confirmAiQuestion({ ownerUserId: 'u1', sid: 's1' });
  world.runtime.confirmAiQuestion({ ownerUserId: 'u1', sid: ' ' });
  world.runtime.confirmAiQuestion({ ownerUserId: 'u2', sid: 's2' });
  world.runtime.confirmRegistration({ ownerUserId: 'u1' });
  const refused = [...world.sent];
  world.state.isTaking = true;
  world.sent.length = 0;
  world.sync();
  world.sync();
  expect(world.sent).toHaveLength(4);
  expect(refused).toEqual(expect.arrayContaining([world.sent[0], world.sent[1], 'question ai-question:s1']));

  world.state.isTaking = false;
  world.runtime.confirmProfile({ ownerUserId: 'u1', operationId: 'p1' });
  world.state.isTaking = true;
  world.sync({ ownerUserId: 'u2' });
  expect(world.sent.filter((event) => event.startsWith('profile'))).toHaveLength(1);
});

it('counts the activation once for an installation', () => {
  world.sync();
  world.startRuntime().syncSnapshot({
    hydrated: true,
    ownerUserId: 'u1',
    consent: true,
    appState: 'active',
    uiReady: true,
  });
  expect(world.sent).toHaveLength(1);
});

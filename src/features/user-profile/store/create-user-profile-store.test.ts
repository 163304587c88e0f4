/*
 * Runs the real store against a small server in memory and checks what reaches the server, in
 * which order, and what the device shows afterwards. Each test gets a fresh world from
 * createWorld, whose switches make requests fail, hold their answers back or change the sign-in.
 * Opening a second store in the same world plays a restart: the stored state stays, while what the
 * first store held in memory is gone. The request log shows order and number of calls, and the
 * server map shows what was really stored.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { keyValueStore } from '@/platform/key-value-store';
import { ApiError } from '@/services/api';
import { signInAs, wipeDevice } from '@/store/testing/device';
import { createUserProfileStore } from './create-user-profile-store';
import { toUserProfileInput, type UserProfileInput } from './profile-mutations';
import type { UserProfileStoreDependencies } from './user-profile-state';

const OWNER = 'user-1';
/**
 * A complete person, so that a test names only the fields it is about.
 */
const person = (name: string, change: Partial<UserProfileInput> = {}): UserProfileInput => ({
  name,
  relationship: 'Friend',
  gender: 'female',
  birthTime: '1990-05-12T08:00+00:00',
  birthPlace: { address: 'Penang' },
  currentResidence: { address: 'Penang' },
  specialAttention: false,
  birthdayReminder: false,
  ...change,
});

/**
 * Without a status it is a failure of the connection, which leaves open whether the server acted;
 * with one it is the server's own answer.
 */
class RequestError extends Error {
  constructor(readonly status?: number) {
    super(status ? `Status ${status}` : 'Network Error');
  }
}

// A server that keeps profiles, and a device whose connection, login and storage a test controls.
function createWorld() {
  // Wiped before the store opens, so that it doesn't read what an earlier test has stored.
  wipeDevice();
  signInAs(OWNER);
  const log: string[] = [];
  const server = new Map<string, UserProfile>();
  const refused = vi.fn();
  let fault:
    | ((request: string) => 'offline' | 'answer lost' | 'stopped by a firewall' | number | undefined)
    | undefined;
  let hold: Promise<void> | undefined;
  let generation = 0;
  let time = Date.parse('2026-01-01T00:00:00Z');
  // Server and device share this clock, and each call moves it on by a second, so no two stamps
  // are equal and a later change has the later time.
  const now = () => {
    time += 1000;
    return time;
  };

  async function request<T>(name: string, act: () => T): Promise<T> {
    // Logged before the hold, so a test can see a request that is still waiting for its answer.
    log.push(name);
    await hold;
    const outcome = fault?.(name);
    // These three outcomes throw before act runs, so the server's map stays as it was. With a lost
    // answer act has run and the map has changed, though the device sees the same error as when
    // offline.
    if (outcome === 'offline') throw new RequestError();
    if (outcome === 'stopped by a firewall') throw new ApiError('', { gatewayStatus: 403 });
    if (typeof outcome === 'number') throw new RequestError(outcome);
    // A copy, as over a real network: otherwise the device would hold the server's own objects,
    // and a change to one would show in the other.
    const answer = structuredClone(act());
    if (outcome === 'answer lost') throw new RequestError();
    return answer;
  }

  function existing(id: string): UserProfile {
    const profile = server.get(id);
    if (!profile) throw new RequestError(404);
    return profile;
  }

  const dependencies: UserProfileStoreDependencies = {
    service: {
      loadUserProfiles: () => request('GET', () => [...server.values()]),
      createUserProfile: (input) =>
        request(`POST ${input.name}`, () => {
          const stamp = new Date(now()).toISOString();
          // Ids count from the size of the map: p1 on an empty server, then p2. After a deletion a
          // number can come again, so a test that creates afterwards may hit an id in use.
          const profile: UserProfile = {
            ...input,
            id: `p${server.size + 1}`,
            userId: OWNER,
            relationship: input.relationship ?? null,
            avatarUrl: input.avatarUrl ?? null,
            defaultUserProfile: server.size === 0,
            createdAt: stamp,
            updatedAt: stamp,
          };
          server.set(profile.id, profile);
          return profile;
        }),
      // The names of the changed fields go into the log, for example PATCH p1 name, so a test can
      // see which edits were joined into one request.
      updateUserProfile: (id, input) =>
        request(`PATCH ${id} ${Object.keys(input).join(',')}`, () => {
          const profile = {
            ...existing(id),
            ...input,
            updatedAt: new Date(now()).toISOString(),
          } as UserProfile;
          server.set(id, profile);
          return profile;
        }),
      deleteUserProfile: (id) =>
        request(`DELETE ${id}`, () => {
          // Called for its 404 when the id is unknown.
          existing(id);
          return server.delete(id);
        }),
    },
    submission: {
      captureSession: () => {
        // A session stays current until signInAgain raises the number; one captured at 0 is
        // outdated once it is 1.
        const captured = generation;
        return { ownerUserId: OWNER, isCurrent: () => captured === generation };
      },
      currentIntent: (intent) => intent,
      confirm: () => {},
    },
    syncAccount: async () => {},
    reportRefusedChange: refused,
    now,
    random: Math.random,
  };

  return {
    log,
    server,
    refused,
    // Each call reads the same storage but begins with an empty journal and no run under way.
    open: () => createUserProfileStore(dependencies),
    writeStorage: (value: unknown) => keyValueStore.set('user-profile.store', JSON.stringify(value)),
    failWith: (next: typeof fault) => {
      fault = next;
    },
    holdAnswers: () => {
      // The promise runs its callback at once, so release is the real one before the function
      // below can be called.
      let release = () => {};
      hold = new Promise((resolve) => {
        release = resolve;
      });
      return () => {
        // Cleared first, so that requests made after the release no longer wait.
        hold = undefined;
        release();
      };
    },
    signInAgain: () => {
      generation += 1;
    },
  };
}

describe('birth profiles', () => {
  let world: ReturnType<typeof createWorld>;
  let store: ReturnType<ReturnType<typeof createWorld>['open']>;
  const names = () => store.getState().profiles.map((profile) => profile.name);

  beforeEach(() => {
    world = createWorld();
    store = world.open();
  });

  it('keeps a profile made offline across a restart and sends it once', async () => {
    world.failWith(() => 'offline');
    const saved = await store.getState().saveDraftToQueue({ input: person('Ann') });
    // The first profile on the device becomes the default one, and it has a placeholder owner
    // until the server answers.
    expect(saved).toMatchObject({ userId: 'local-user', defaultUserProfile: true });
    expect(saved.id).toMatch(/^local-\d+-[0-9a-z]{1,6}$/);
    expect(store.getState()).toMatchObject({
      selectedProfileId: saved.id,
      syncError: { message: 'Network Error' },
    });

    store = world.open();
    world.failWith(undefined);
    await store.getState().syncFromRemote();
    // The selection was on the local id and has moved to p1 together with the profile, so the user
    // still sees the same person.
    expect(store.getState()).toMatchObject({
      selectedProfileId: 'p1',
      pendingMutations: [],
      syncError: null,
    });
    expect(names()).toEqual(['Ann']);
    expect(world.server.size).toBe(1);
  });

  // The server has stored Ann although the device saw an error. The edit joins the queued create,
  // but its sent mark still says Ann, so the stored profile is recognised by what was sent and
  // Anna follows as an update.
  it('does not store a person twice when the answer to a create is lost', async () => {
    world.failWith((request) => (request.startsWith('POST') ? 'answer lost' : undefined));
    await store.getState().saveDraftToQueue({ input: person('Ann') });
    await store.getState().saveDraftToQueue({
      profileId: store.getState().profiles[0]?.id,
      input: { name: 'Anna' },
    });
    store = world.open();
    world.failWith(undefined);
    await store.getState().syncFromRemote();
    expect([...world.server.values()].map((profile) => profile.name)).toEqual(['Anna']);
    expect(names()).toEqual(['Anna']);
  });

  it('sends changes in order, one at a time, in one run that all callers share', async () => {
    const release = world.holdAnswers();
    const saves = ['Ann', 'Ben', 'Cho'].map((name) =>
      store.getState().saveDraftToQueue({ input: person(name) }),
    );
    // Lets the run that has just started get as far as its first request. Ben and Cho are queued
    // but not in the log, since the answer for Ann is still held.
    await Promise.resolve();
    expect(world.log).toEqual(['POST Ann']);
    release();
    const saved = await Promise.all(saves);
    // Each save waits for the shared run and then looks up its own local id, so each gets its own
    // profile back.
    expect(saved.map((profile) => profile.id)).toEqual(['p1', 'p2', 'p3']);
    expect(world.log).toEqual(['POST Ann', 'POST Ben', 'POST Cho']);
  });

  // The result is found by way of the local id, which the journal translates to p2. A search by
  // name could have returned p1.
  it('answers the new person, not a namesake', async () => {
    await store.getState().saveDraftToQueue({ input: person('Ann') });
    const second = await store.getState().saveDraftToQueue({ input: person('Ann', { gender: 'male' }) });
    expect(second).toMatchObject({ id: 'p2', gender: 'male' });
  });

  it('joins changes of one profile and keeps those made while one is on its way', async () => {
    const { id } = await store.getState().saveDraftToQueue({ input: person('Ann') });
    world.failWith(() => 'offline');
    await store.getState().saveDraftToQueue({ profileId: id, input: { name: 'Anna' } });
    await store.getState().saveDraftToQueue({ profileId: id, input: { specialAttention: true } });
    // The second edit takes in the first: one update with the name Anna and specialAttention true.
    expect(store.getState().pendingMutations).toHaveLength(1);

    world.failWith(undefined);
    const release = world.holdAnswers();
    const flushed = store.getState().flushPendingMutations();
    // This edit carries the earlier fields too, so specialAttention survives whichever of the two
    // requests is answered last.
    const edited = store.getState().saveDraftToQueue({ profileId: id, input: { name: 'Annabel' } });
    release();
    await Promise.all([flushed, edited]);
    expect(world.server.get(id)).toMatchObject({ name: 'Annabel', specialAttention: true });
    expect(names()).toEqual(['Annabel']);
  });

  // Both creates keep their sent mark, so the removal has to ask for the list first. If the person
  // isn't in it, the GET is all; if found as p1, the waiting delete is rewritten to that id and
  // sent.
  it.each([
    ['never arrived', 'offline' as const, ['GET']],
    ['arrived without an answer', 'answer lost' as const, ['GET', 'DELETE p1']],
  ])('removes a person whose create %s', async (_case, outcome, requests) => {
    world.failWith(() => outcome);
    const { id } = await store.getState().saveDraftToQueue({ input: person('Ann') });
    // Emptied in place, because world.log is this same array; what remains is the requests of the
    // removal.
    world.log.length = 0;
    world.failWith(undefined);
    await store.getState().removeProfile(id);
    expect(names()).toEqual([]);
    expect(world.server.size).toBe(0);
    expect(world.log).toEqual(requests);
  });

  it('rewrites changes of a person whose create is on its way to the server id', async () => {
    const release = world.holdAnswers();
    const saving = store.getState().saveDraftToQueue({ input: person('Ann') });
    const localId = store.getState().profiles[0]?.id ?? '';
    // The create has already gone out with Ann, so the new name can't join it and waits as an
    // update under the local id. Once the server answers, that update is readdressed to p1.
    const editing = store.getState().saveDraftToQueue({ profileId: localId, input: { name: 'Anna' } });
    release();
    await Promise.all([saving, editing]);
    // Still the local id, as a screen opened before the answer would hold it; the journal
    // translates it.
    await store.getState().saveDraftToQueue({ profileId: localId, input: { specialAttention: true } });
    expect(world.log).toEqual(['POST Ann', 'PATCH p1 name', 'PATCH p1 specialAttention']);
  });

  it('follows another device: a person deleted there goes, one changed there changes', async () => {
    await store.getState().saveDraftToQueue({ input: person('Ann') });
    await store.getState().saveDraftToQueue({ input: person('Ben') });
    world.server.delete('p2');
    // The device's copy is stamped some seconds after the start of 2026, so the stamp of 2027
    // makes the server's record the newer one.
    world.server.set('p1', {
      ...(world.server.get('p1') as UserProfile),
      name: 'Anna',
      updatedAt: '2027-01-01T00:00:00Z',
    });
    await store.getState().syncFromRemote();
    expect(names()).toEqual(['Anna']);
  });

  it('keeps a deletion that was confirmed while an older list was on its way', async () => {
    await store.getState().saveDraftToQueue({ input: person('Ann') });
    const { id } = await store.getState().saveDraftToQueue({ input: person('Ben') });
    const stale = [...world.server.values()];
    const release = world.holdAnswers();
    const loading = store.getState().syncFromRemote();
    const removing = store.getState().removeProfile(id);
    release();
    await removing;
    // Puts Ben back on the server, so a list read from here on would name him again. What keeps
    // him off the device is the recorded deletion.
    for (const profile of stale) world.server.set(profile.id, profile);
    await loading;
    expect(names()).toEqual(['Ann']);
  });

  // Only the update fails here while the list still loads, so the failure concerns this one
  // change. It leaves the queue, Ben's create behind it goes through, and the name returns to Ann.
  it.each([
    ['the server refuses for good', 422 as const],
    ['a firewall stops while the list comes through', 'stopped by a firewall' as const],
  ])('sets a change aside that %s, and goes on', async (_case, outcome) => {
    await store.getState().saveDraftToQueue({ input: person('Ann') });
    world.failWith((request) => (request.startsWith('PATCH') ? outcome : undefined));
    await store.getState().saveDraftToQueue({ profileId: 'p1', input: { name: 'Bad' } });
    await store.getState().saveDraftToQueue({ input: person('Ben') });
    expect(world.refused).toHaveBeenCalledTimes(1);
    expect(names().sort()).toEqual(['Ann', 'Ben']);
    expect(store.getState()).toMatchObject({ pendingMutations: [], syncError: null });
  });

  // The same 403 as in the case before, but the list is stopped too. That tells nothing about the
  // change itself, so it has to stay queued.
  it('keeps every change while a network’s login page stops all requests', async () => {
    world.failWith(() => 'stopped by a firewall');
    await store.getState().saveDraftToQueue({ input: person('Ann') });
    expect(world.refused).not.toHaveBeenCalled();
    expect(store.getState().pendingMutations).toHaveLength(1);
  });

  it('takes a person out of the list whom the server refuses for good', async () => {
    world.failWith((request) => (request.startsWith('POST') ? 422 : undefined));
    const onCreateRefused = vi.fn();
    await store.getState().saveDraftToQueue({ input: person('Ann'), onCreateRefused });
    expect(store.getState()).toMatchObject({ profiles: [], selectedProfileId: null, pendingMutations: [] });
    // The returned profile is the optimistic one with its local id, since the list no longer has
    // it; by that id the refusal is recognised.
    expect(onCreateRefused).toHaveBeenCalledOnce();
  });

  it('adopts the own profile from a list that is older than the latest changes', async () => {
    await store.getState().saveDraftToQueue({ input: person('Me', { relationship: 'self' }) });
    const { id } = await store.getState().saveDraftToQueue({ input: person('Ben') });
    const older = [...world.server.values()];
    await store.getState().saveDraftToQueue({ input: person('Cho') });
    await store.getState().removeProfile(id);
    // The older list has Me and Ben but not Cho. Cho stays because what the list lacks counts as
    // saved since, and Ben stays away because his deletion is recorded.
    store.getState().convergeServerConfirmedPersonalProfile(OWNER, older);
    expect(names()).toEqual(['Me', 'Cho']);
  });

  it('drops answers that arrive after another sign-in or a clear', async () => {
    const release = world.holdAnswers();
    const saving = store.getState().saveDraftToQueue({ input: person('Ann') });
    // The held answer belongs to the session before this. When it comes it must not bring Ann back
    // into the cleared state, and the waiting save must still end.
    world.signInAgain();
    store.getState().clearState();
    release();
    await saving;
    expect(store.getState()).toMatchObject({ profiles: [], pendingMutations: [], selectedProfileId: null });
  });

  it('keeps a field that is new in the contract while the profile waits for the server', async () => {
    world.failWith(() => 'offline');
    // Built as a variable first: TypeScript would reject the extra field in a literal written
    // directly into the call.
    const nicknamed = { ...person('Ann'), nickname: 'Annie' };
    const created = await store.getState().saveDraftToQueue({ input: nicknamed });
    expect(created).toMatchObject({ nickname: 'Annie' });
    // The way back to an input drops what the device has added, such as id, owner and stamps, but
    // keeps a field it has never heard of.
    expect(toUserProfileInput(created)).toEqual({ ...nicknamed, avatarUrl: null });
  });

  it('loses only the damaged record of a stored list, and none that is older than a field', () => {
    const good = { id: 'p1', userId: OWNER, defaultUserProfile: true, avatarUrl: null, ...person('Ann') };
    const stamps = { createdAt: '2026-01-01T00:00:00Z', updatedAt: '2026-01-01T00:00:00Z' };
    // A record as it would look before birthdayReminder existed, with a birth place that has no
    // address.
    const { birthdayReminder: _younger, ...older } = { ...good, birthPlace: {} };
    const state = {
      profiles: [
        { ...good, ...stamps },
        { id: 'p2' },
        { ...older, id: 'p3', defaultUserProfile: false, ...stamps },
      ],
      selectedProfileId: 'p2',
      pendingMutations: [{ type: 'update' }, null],
    };
    // Written after beforeEach has opened its store, which is why the test opens another one to
    // read it.
    world.writeStorage({ state });
    const stored = world.open();
    // The record p2 is only an id and is dropped, so the selection that pointed to it falls back
    // to p1. The older p3 stays and gets an empty address and false filled in; the broken queue
    // entries go.
    expect(stored.getState()).toMatchObject({
      profiles: [{ id: 'p1' }, { id: 'p3', birthPlace: { address: '' }, birthdayReminder: false }],
      selectedProfileId: 'p1',
      pendingMutations: [],
    });
  });
});

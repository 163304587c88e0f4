/*
 * Checks `findProfileEditing` case by case. Each row puts its profiles into the store, where the
 * function looks for them, and passes the address and the server's word as arguments.
 */
import type { UserProfile } from '@orlavo/shared-types/profile';
import { beforeEach, expect, it } from 'vitest';
import { wipeDevice } from '@/store/testing/device';
import { PROFILES } from '../../../../sandbox/profiles/seed';
import { useUserProfileStore } from '../store/user-profile.store';
import { findProfileEditing } from './editor-purpose';

/**
 * The rows need the first seed to be the user's own profile and the second to be somebody else's.
 */
const [own, daniel] = PROFILES as [UserProfile, UserProfile];
/**
 * The same own profile under a local id, which is what turns 'edit' into 'completion' in the
 * completion flow.
 */
const local = { ...own, id: 'local-1' };

beforeEach(wipeDevice);

it.each([
  ['nobody, and the server has told nothing', [], {}, false, 'unknown'],
  ['nobody, as the server says', [], {}, true, { kind: 'add', isOwn: true }],
  ['somebody', [own], {}, false, { kind: 'add', isOwn: false }],
  ['the person named', [own, daniel], { profileId: daniel.id }, false, { kind: 'edit', isOwn: false }],
  ['the own one, named', [own], { profileId: own.id }, false, { kind: 'edit', isOwn: true }],
  ['somebody else than named', [own], { profileId: daniel.id }, false, 'unknown'],
  ['somebody else, as the server says', [own], { profileId: daniel.id }, true, 'gone'],
  ['an unsent own one to complete', [local], { flow: 'profile-completion' }, false, { kind: 'completion' }],
  ['nobody to complete, and no word of the server', [], { flow: 'profile-completion' }, false, 'unknown'],
  ['nobody to complete', [], { flow: 'profile-completion' }, true, { kind: 'completion' }],
  ['a complete own one', [own], { flow: 'profile-completion' }, false, { kind: 'edit', isOwn: true }],
])('knows what the editor is for on a device with %s', (_, profiles, address, hasServerTold, expected) => {
  useUserProfileStore.setState({ profiles });
  const editing = findProfileEditing(address, hasServerTold);
  // Words must match exactly. Objects are matched in part, so a row needn't spell out the
  // `profile` that comes with the result.
  if (typeof expected === 'string') expect(editing).toBe(expected);
  else expect(editing).toMatchObject(expected);
});

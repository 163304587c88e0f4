/*
 * Checks how an entry is picked from a snapshot and validated, without any server.
 */
import { expect, it } from 'vitest';
import { z } from 'zod';
import { type AppRemoteConfigSnapshot, defineAppRemoteConfig, resolveAppRemoteConfig } from './remote-config';

const entry = { key: 'party.music', revision: 2, value: { tracks: 3 }, publishedAt: '2026-01-01T00:00:00Z' };
/**
 * The key is there twice on purpose: the first entry, revision 2, has to win over the null one.
 */
const snapshot: AppRemoteConfigSnapshot = {
  revision: 'a'.repeat(64),
  configs: [entry, { ...entry, revision: 1, value: null }],
};

it('reads a published value by its schema, and says which one is missing or wrong', () => {
  const tracks = z.object({ tracks: z.number() });
  expect(resolveAppRemoteConfig(snapshot, defineAppRemoteConfig('party.music', tracks))).toEqual({
    ...entry,
    snapshotRevision: snapshot.revision,
  });

  // Gives back a function, since toThrow has to make the call itself.
  const resolve = (key: string, schema: z.ZodType) => () =>
    resolveAppRemoteConfig(snapshot, defineAppRemoteConfig(key, schema));
  expect(resolve('party.games', tracks)).toThrow('Remote config "party.games" is not published');
  expect(resolve('party.music', z.string())).toThrow('"party.music" failed schema validation');
  // Refused while the definition is made, before the snapshot is searched.
  expect(resolve('Party', tracks)).toThrow('lowercase letters');
});

/*
 * Checks where the list of music tracks comes from and what makes a published list unfit. The API
 * and the vendor's texts are mocked; the schema and the remote config run as they are. The module
 * keeps its list between tests, so their order matters.
 */
import { expect, test, vi } from 'vitest';
import { fetchPublishedText } from '@/platform/published-texts';
import { apiGet } from '@/services/api';
import { loadVoiceRoomBackgroundMusicTracks, VOICE_ROOM_BACKGROUND_MUSIC_TRACKS } from './tracks';

vi.mock('@/services/api', async (original) => ({ ...(await original<object>()), apiGet: vi.fn() }));
// Null means that the vendor has no list, which sends the load on to the remote config.
vi.mock('@/platform/published-texts', () => ({ fetchPublishedText: vi.fn(async () => null) }));

/**
 * The title is padded on purpose, to show that texts are trimmed.
 */
const track = (id: string, change: object = {}) => ({
  id,
  title: ' Rain ',
  artist: 'Quiet River',
  category: 'Chill',
  duration: '01:00',
  url: 'https://music.example/rain.mp3',
  ...change,
});

function publish(value: unknown) {
  const key = 'voice_room_background_music_tracks';
  const entry = { key, revision: 1, value, publishedAt: '2026-01-01T00:00:00Z' };
  vi.mocked(apiGet).mockResolvedValueOnce({ revision: 'a'.repeat(64), configs: [entry] });
  return loadVoiceRoomBackgroundMusicTracks();
}

// These run before any successful load, while the kept list is still the built-in one. One bad
// track is enough to refuse the whole list.
test.each([
  ['no list', { tracks: [] }],
  ['no JSON', '['],
  ['an empty list', []],
  ['one track without its artist', [track('a'), track('b', { artist: ' ' })]],
  ['an address that is none of the web', [track('a', { url: 'file:///etc/passwd' })]],
])('%s leaves the built-in tracks', async (_what, value) => {
  expect(await publish(value)).toEqual(VOICE_ROOM_BACKGROUND_MUSIC_TRACKS);
});

test('takes the published tracks, also as a text, and keeps them when the next load fails', async () => {
  // The blank icon and the unknown field go, and the second "a" gives way to the first.
  const tracks = [track('a', { icon: ' ', extra: 1 }), track('a', { title: 'Again' }), track('b')];
  const loaded = await publish(JSON.stringify(tracks));
  expect(loaded).toEqual([track('a', { title: 'Rain' }), track('b', { title: 'Rain' })]);
  vi.mocked(apiGet).mockRejectedValueOnce(new Error('Network Error'));
  // `toBe`: the very same array is kept, not an equal one.
  expect(await loadVoiceRoomBackgroundMusicTracks()).toBe(loaded);
});

test('goes by what the operators publish at the vendor, where there is such a list', async () => {
  vi.mocked(fetchPublishedText).mockResolvedValueOnce(JSON.stringify([track('theirs')]));
  expect(await publish([track('ours')])).toMatchObject([{ id: 'theirs' }]);
});

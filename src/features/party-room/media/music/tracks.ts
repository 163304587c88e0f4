/*
 * Keeps the list of background music tracks that a host can choose from. It starts with the
 * built-in tracks, and `loadVoiceRoomBackgroundMusicTracks` replaces it as a whole with a
 * published list that passes the schema. The getters read whatever list is current, so they work
 * before the first load.
 */
import { z } from 'zod';
import { buildSettings } from '@/core/build-settings';
import { fetchPublishedText } from '@/platform/published-texts';
import { defineAppRemoteConfig, loadAppRemoteConfig } from '@/services/remote-config';

export const VOICE_ROOM_BACKGROUND_MUSIC_REMOTE_CONFIG_KEY = 'voice_room_background_music_tracks';

const text = z.string().trim().min(1);
/**
 * Trimmed first, then checked as an http or https URL.
 */
const address = text.pipe(z.url({ protocol: /^https?$/ }));

const trackSchema = z.object({
  id: text,
  title: text,
  artist: text,
  category: text,
  /** Minutes and seconds, as shown: "03:27". */
  duration: text,
  url: address,
  /** What is no text counts as none. */
  icon: z.preprocess(
    (icon) => (typeof icon === 'string' && icon.trim() ? icon : undefined),
    address.optional(),
  ),
});
export type VoiceRoomBackgroundMusicTrack = z.infer<typeof trackSchema>;

/**
 * A list may arrive as JSON text or already parsed.
 */
const parseJson = (value: unknown) => (typeof value === 'string' ? JSON.parse(value) : value);

/**
 * One invalid track or an empty list fails the whole parse. Of tracks with the same id the first
 * stays, so a lookup by id has one answer.
 */
const tracksSchema = z.preprocess(
  parseJson,
  z
    .array(trackSchema)
    .min(1)
    .transform((tracks) =>
      tracks.filter(({ id }, index) => tracks.findIndex((track) => track.id === id) === index),
    ),
);
const config = defineAppRemoteConfig(VOICE_ROOM_BACKGROUND_MUSIC_REMOTE_CONFIG_KEY, tracksSchema);

const builtIn = (track: Omit<VoiceRoomBackgroundMusicTrack, 'url'>): VoiceRoomBackgroundMusicTrack => {
  // The file name is built from three shown fields, for example "Chill - Paper Moons - Sunday
  // Drive.mp3" before encoding. Changing one of them changes the address too.
  const file = encodeURIComponent(`${track.category} - ${track.artist} - ${track.title}.mp3`);
  return { ...track, url: `${buildSettings.imageBaseUrl}/bgm/${file}` };
};

export const VOICE_ROOM_BACKGROUND_MUSIC_TRACKS: VoiceRoomBackgroundMusicTrack[] = [
  builtIn({
    id: 'chill-sunday-drive',
    title: 'Sunday Drive',
    artist: 'Paper Moons',
    category: 'Chill',
    duration: '03:27',
  }),
  builtIn({
    id: 'peaceful-sentimental',
    title: 'Sentimental',
    artist: 'Quiet River',
    category: 'Peaceful',
    duration: '02:12',
  }),
];

let current = VOICE_ROOM_BACKGROUND_MUSIC_TRACKS;

export const getVoiceRoomBackgroundMusicTracks = (): VoiceRoomBackgroundMusicTrack[] => current;

/**
 * Looks in the current list only: an id that a newer list has dropped gives null.
 */
export const findVoiceRoomBackgroundMusicTrack = (trackId: string): VoiceRoomBackgroundMusicTrack | null =>
  current.find(({ id }) => id === trackId) ?? null;

async function loadPublished() {
  const published = await fetchPublishedText(VOICE_ROOM_BACKGROUND_MUSIC_REMOTE_CONFIG_KEY);
  // The remote config is asked only when there is no published text. A text that doesn't fit
  // throws and doesn't fall back to it.
  return published === null ? (await loadAppRemoteConfig(config)).value : tracksSchema.parse(published);
}

/** The published list. Without one, or after a failure, the list stays: its music may be playing. */
export async function loadVoiceRoomBackgroundMusicTracks(): Promise<VoiceRoomBackgroundMusicTrack[]> {
  // After a failure the same array is given back, so callers can compare by identity.
  current = await loadPublished().catch(() => current);
  return current;
}

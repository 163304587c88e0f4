/*
 * Turns the channel state into sound and pictures of the other members. `update` stores the state,
 * brings the links in step with it, offers them the local tracks again and then renders; tracks
 * that arrive on a link, spoken lines, volume changes and new watchers render again in whole or in
 * part. Rendering works from the stored state, so a received track is used only while the state
 * says that its member publishes it. A member with a `cast` gets a made voice and, while watched,
 * a painted picture.
 */
import type { ChannelState } from '@orlavo/shared-types/relay';
import type { LinkQuality, LocalMedia, Peers, SendSignal } from '../types';
import { createVideoFeed, type VideoFeed } from '../video-source';
import { paintCastPicture } from './cast-picture';
import { type CastVoice, createCastVoice } from './cast-voice';
import { type Link, openLink } from './link';
import { createLoudspeaker } from './loudspeaker';
import type { PaintedTrack } from './painted-track';

/** Makes `held` hold one thing for each wanted entry, and ends the rest. */
function keepInStep<Key, Wish, Thing>(
  held: Map<Key, Thing>,
  wanted: [Key, Wish][],
  make: (wish: Wish, key: Key) => Thing,
  end: (thing: Thing) => void,
) {
  // Compares keys only: a thing whose key stays is kept even when its wish has changed. Deleting
  // the current entry while walking a Map is allowed.
  for (const [key, thing] of held) {
    if (wanted.some(([wantedKey]) => wantedKey === key)) continue;
    held.delete(key);
    end(thing);
  }
  for (const [key, wish] of wanted) if (!held.has(key)) held.set(key, make(wish, key));
}

const close = (thing: { close(): void }) => thing.close();

/** Plays and shows what the server says each member publishes, whatever else their browser sends. */
export function createPeers(local: LocalMedia, sendSignal: SendSignal): Peers {
  const links = new Map<number, Link>();
  const loudspeakers = new Map<string, ReturnType<typeof createLoudspeaker>>();
  const voices = new Map<string, CastVoice>();
  const pictures = new Map<string, PaintedTrack>();
  const feeds = new Map<string, VideoFeed>();
  const volumes = new Map<string | undefined, number>();
  let state: ChannelState | null = null;

  // The key `undefined` holds the volume for everybody, which multiplies a person's own: 0.5 for
  // all and 0.5 for one give 0.25. An audio element throws on a volume above 1, hence the cap.
  const volumeOf = (userId: string) =>
    Math.min(1, (volumes.get(undefined) ?? 1) * (volumes.get(userId) ?? 1));
  const receivedFrom = (userId: string) =>
    links.get(state?.links.find((link) => link.userId === userId)?.id ?? -1)?.received;

  // A local track goes out only while the state's `self` allows that kind; without a state nothing
  // does.
  function getSent() {
    const { audio, video } = local.getTracks();
    return { audio: state?.self.audio ? audio : null, video: state?.self.video ? video : null };
  }

  function refreshSent() {
    for (const link of links.values()) link.refreshSent();
  }

  function playSounds() {
    const speakers = state?.others.filter(({ audio }) => audio) ?? [];
    const cast = speakers.flatMap(({ userId, cast }) => (cast ? [{ userId, cast }] : []));
    // Voices are made before the loudspeakers are fed, since the loop below prefers a voice's
    // track to a received one.
    keepInStep(
      voices,
      cast.map((one) => [one.userId, one.cast]),
      createCastVoice,
      close,
    );
    keepInStep(
      loudspeakers,
      speakers.map(({ userId }) => [userId, userId]),
      createLoudspeaker,
      close,
    );
    for (const [userId, loudspeaker] of loudspeakers) {
      const voice = voices.get(userId);
      if (volumeOf(userId) === 0) voice?.hush();
      loudspeaker.play(voice?.getTrack() ?? receivedFrom(userId)?.audio ?? null, volumeOf(userId));
    }
  }

  function showPictures() {
    const filmed = state?.others.filter(({ video }) => video) ?? [];
    // Painting runs only for a feed that somebody watches; the feed calls `showPictures` whenever
    // its watchers change, which starts or ends it.
    const painted = filmed.flatMap(({ userId, cast }) =>
      cast && feeds.get(userId)?.isWatched() ? [{ userId, cast }] : [],
    );
    keepInStep(
      pictures,
      painted.map((one) => [one.userId, one.cast]),
      (look, userId) => paintCastPicture(look, () => voices.get(userId)?.isSpeaking() ?? false),
      (picture) => picture.stop(),
    );
    for (const [userId, feed] of feeds) {
      // A closed camera leaves its last frame in the track.
      const isFilmed = filmed.some((member) => member.userId === userId);
      feed.show(isFilmed ? (pictures.get(userId)?.track ?? receivedFrom(userId)?.video ?? null) : null);
    }
  }

  function render() {
    playSounds();
    showPictures();
  }

  function update(next: ChannelState | null) {
    // Set before the links change, because `getSent` and `render` read it when a link calls them.
    state = next;
    keepInStep(
      links,
      next?.links.map(({ id, offers }) => [id, offers]) ?? [],
      (offers: boolean, id) =>
        openLink({ offers, getSent, sendSignal: (signal) => sendSignal(id, signal), onTrack: render }),
      close,
    );
    // Needed even when no local track has changed: the new state may allow or forbid sending one.
    refreshSent();
    render();
  }

  const stopFollowing = local.onTracksChange(refreshSent);

  return {
    update,
    takeSignal: (link, signal) => links.get(link)?.takeSignal(signal),
    speak(userId, line) {
      voices.get(userId)?.speak(line, volumeOf(userId));
      playSounds();
    },
    setVolume(volume, userId) {
      volumes.set(userId, Math.max(0, volume));
      playSounds();
    },
    videoOf(userId) {
      // A new feed holds no picture yet. Its first `watch` shows null, then runs `showPictures`,
      // which fills it. It stays in the map, so later calls get the same source.
      const feed = feeds.get(userId) ?? createVideoFeed(userId, showPictures);
      feeds.set(userId, feed);
      return feed.source;
    },
    async readQuality() {
      const qualities = await Promise.all([...links.values()].map((link) => link.readQuality()));
      // The worst link counts: 2 and 4 give 4. With a state but no links the answer is 1, and
      // without a state 6.
      return Math.max(state ? 1 : 6, ...qualities) as LinkQuality;
    },
    close() {
      stopFollowing();
      update(null);
    },
  };
}

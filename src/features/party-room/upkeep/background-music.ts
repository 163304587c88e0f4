import type { RoomContext, RoomState } from './room-context';
import { watcher } from './run-watchers';

/** Only the host plays, and only the first of the chosen tracks. Leaving the channel stops it. */
export const backgroundMusic = (context: RoomContext) =>
  watcher(
    ({ open, joins }: RoomState) => {
      if (!open?.isHost) return null;
      const { backgroundMusicPlaying, backgroundMusicVolume, appliedBackgroundMusicTrackIds } = open.settings;
      const [trackId] = backgroundMusicPlaying ? appliedBackgroundMusicTrackIds : [];
      return [open.driver, trackId && context.getMusicUrl(trackId), backgroundMusicVolume, joins];
    },
    ([driver, url, volume]) => {
      if (url) driver.playBackgroundMusic({ loopEnabled: true, trackUrls: [url], volume });
      else driver.stopBackgroundMusic();
      return undefined;
    },
  );

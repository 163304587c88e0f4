/*
 * Stops the queue, marks background music as not playing in the room's settings and shows a
 * translated error toast.
 */
import { appI18n } from '@/i18n';
import { showToast } from '@/store/toast.store';
import { updateVoiceRoomSettings } from '../../runtime/room';
import type { MusicQueue } from './music-queue';

/** The host sees that nothing plays, and why. */
export function stopFailedMusic(music: MusicQueue): void {
  music.stop();
  updateVoiceRoomSettings({ backgroundMusicPlaying: false });
  showToast({ message: appI18n.t('party:media.musicFailed'), variant: 'error' });
}

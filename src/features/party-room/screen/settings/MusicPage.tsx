/*
 * Draws the page on which tracks are picked, playback is started or paused and the volume is set.
 * Selection and volume belong to the parent: a press goes out through a callback and comes back as
 * a prop. Playback alone is also held here, in usePlayback, so that the button and the rows answer
 * a press at once. The list scrolls to the first selected track by arithmetic on the row sizes
 * from MusicTrackRow.
 */
import { useEffect, useRef, useState } from 'react';
import { type ScrollViewInstance, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { SheetScrollView } from '@/ui/overlays/BottomSheet';
import { Glyph } from '@/ui/pictures/Glyph';
import { arrowBack } from '@/ui/pictures/glyphs/arrow-back';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { VoiceRoomBackgroundMusicTrack } from '../../media/music/tracks';
import { MusicTrackRow, TRACK_GAP, TRACK_HEIGHT } from './MusicTrackRow';
import { MusicVolume } from './MusicVolume';

const {
  settingsPause,
  settingsPlay,
  settingsVolumeLow: VolumeLow,
  settingsVolumeHigh: VolumeHigh,
} = partyRoomIcons;

export interface MusicPageProps {
  tracks: VoiceRoomBackgroundMusicTrack[];
  /**
   * Decides only whether the play button can be pressed. The rows are marked by the selected ids,
   * which may differ from these.
   */
  appliedBackgroundMusicTrackIds: string[];
  selectedBackgroundMusicTrackIds: string[];
  backgroundMusicPlaying: boolean;
  backgroundMusicVolume: number;
  onSelectedBackgroundMusicTrackToggle: (trackId: string) => void;
  onBackgroundMusicPlayingChange: (playing: boolean) => void;
  onBackgroundMusicVolumeChange: (volume: number) => void;
  onBack: () => void;
}

export function MusicPage({
  tracks,
  appliedBackgroundMusicTrackIds,
  selectedBackgroundMusicTrackIds,
  backgroundMusicPlaying,
  backgroundMusicVolume,
  onSelectedBackgroundMusicTrackToggle,
  onBackgroundMusicPlayingChange,
  onBackgroundMusicVolumeChange,
  onBack,
}: MusicPageProps) {
  const { t } = useTranslation('party');
  // A window 800 high gives 448. The list may be shorter than this when it has few tracks, as the
  // value is set as its maximum height.
  const listHeight = Math.round(useWindowDimensions().height * 0.56);
  const list = useRef<Pick<ScrollViewInstance, 'scrollTo'>>(null);
  // The first match in the order of the list, or -1 if no track is selected, and then the list
  // stays where it is.
  const chosen = tracks.findIndex(({ id }) => selectedBackgroundMusicTrackIds.includes(id));
  // The effect depends on the index and not on the array of ids, so a new array with the same
  // first choice doesn't pull the list away from where the user has scrolled it.
  useEffect(() => {
    if (chosen < 0) return;
    // Each row takes 58 plus a gap of 10, so row 5 has its middle at 5 * 68 + 29 = 369. In a list
    // 448 high it is centred at 369 - 224 = 145. For row 1 the middle is 97, and the negative
    // offset becomes 0.
    const middle = chosen * (TRACK_HEIGHT + TRACK_GAP) + TRACK_HEIGHT / 2;
    list.current?.scrollTo({ y: Math.max(0, middle - listHeight / 2), animated: false });
  }, [chosen, listHeight]);

  const playback = usePlayback(backgroundMusicPlaying, onBackgroundMusicPlayingChange);
  const canPlay = appliedBackgroundMusicTrackIds.length > 0;
  const PlaybackIcon = playback.isPlaying ? settingsPause : settingsPlay;

  return (
    <>
      <View style={styles.header}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('voiceRoom.settings.musicBackA11y')}
          analytics="party.party_room_settings.back_from_music"
          hitSlop={8}
          onPress={onBack}
          style={styles.back}
        >
          <Glyph of={arrowBack} size={24} color={DARK_SHEET.text} />
        </Pressable>
        <Text accessibilityRole="header" variant="title3" weight="semiBold" style={styles.title}>
          {t('voiceRoom.settings.musicTitle')}
        </Text>
        <View style={styles.back} />
      </View>
      <SheetScrollView
        ref={(scrollView) => {
          list.current = scrollView;
        }}
        style={{ maxHeight: listHeight }}
        contentContainerStyle={styles.tracks}
      >
        {tracks.map((track) => (
          <MusicTrackRow
            key={track.id}
            track={track}
            selected={selectedBackgroundMusicTrackIds.includes(track.id)}
            playing={playback.isPlaying}
            onPress={() => onSelectedBackgroundMusicTrackToggle(track.id)}
          />
        ))}
      </SheetScrollView>
      <View style={styles.dock}>
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t(
            playback.isPlaying
              ? 'voiceRoom.settings.musicPauseRoomA11y'
              : 'voiceRoom.settings.musicPlayRoomA11y',
          )}
          analytics="party.party_room_settings.toggle_music_playback"
          disabled={!canPlay}
          onPress={playback.toggle}
          style={[styles.play, !canPlay && styles.disabled]}
        >
          <PlaybackIcon width={22} height={22} color={PALETTE.white} />
        </Pressable>
        <VolumeLow width={18} height={18} color={DARK_SHEET.soft} />
        <View style={styles.volume}>
          <MusicVolume value={backgroundMusicVolume} onValueChange={onBackgroundMusicVolumeChange} />
        </View>
        <VolumeHigh width={22} height={22} color={DARK_SHEET.soft} />
      </View>
    </>
  );
}

/** Shows each press at once, and reports only the last wish of several quick ones. */
function usePlayback(isHeldPlaying: boolean, onChange: (playing: boolean) => void) {
  // The last value that came from the parent, kept to notice when it changes. What is on show is
  // isPlaying, and the two differ between a press and the parent's answer.
  const [held, setHeld] = useState(isHeldPlaying);
  const [isPlaying, setPlaying] = useState(isHeldPlaying);
  // Setting state while rendering makes React render again before the old value is shown, and
  // storing the new prop ends the loop. Only a change of the prop replaces what is shown, so a
  // rerender with the same prop leaves a fresh press alone.
  if (held !== isHeldPlaying) {
    setHeld(isHeldPlaying);
    setPlaying(isHeldPlaying);
  }
  const report = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(report.current), []);
  return {
    isPlaying,
    toggle() {
      const next = !isPlaying;
      setPlaying(next);
      clearTimeout(report.current);
      // No delay is given, so the timer fires soon after the running work is done. If a second
      // press is handled after the rerender but before that, it cancels the first: from paused,
      // play and then pause report only false.
      report.current = setTimeout(() => onChange(next));
    },
  };
}

/**
 * The back style also sizes the empty view at the end of the header, which balances the button and
 * keeps the title in the middle. The gap in tracks has to be TRACK_GAP, as the scroll position is
 * worked out with it.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', marginBottom: 12 },
  back: { width: 28, height: 28, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, color: DARK_SHEET.text },
  tracks: { gap: TRACK_GAP },
  dock: { flexDirection: 'row', alignItems: 'center', gap: 10, marginTop: 12 },
  play: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 22,
    backgroundColor: PALETTE.brand,
  },
  disabled: { opacity: 0.45 },
  volume: { flex: 1 },
});

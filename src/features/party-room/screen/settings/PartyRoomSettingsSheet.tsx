/*
 * Holds two pages in one bottom sheet and switches between them by local state. The room's values
 * and handlers go through unchanged to the page on show, while the sheet itself adds the
 * navigation and the list of tracks.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BottomSheet } from '@/ui/overlays/BottomSheet';
import {
  getVoiceRoomBackgroundMusicTracks,
  loadVoiceRoomBackgroundMusicTracks,
} from '../../media/music/tracks';
import { MusicPage, type MusicPageProps } from './MusicPage';
import { SettingsPage, type SettingsPageProps } from './SettingsPage';

/**
 * The props left out are the ones the sheet supplies to its pages itself.
 */
interface PartyRoomSettingsSheetProps
  extends Omit<SettingsPageProps, 'onOpenMusic'>,
    Omit<MusicPageProps, 'tracks' | 'onBack'> {
  visible: boolean;
  /** A new one looks for new music. */
  visibleRequestId?: number;
  onClose: () => void;
}

/** The host's switches for the room, and its music. */
export function PartyRoomSettingsSheet({
  visible,
  visibleRequestId = 0,
  onClose,
  ...room
}: PartyRoomSettingsSheetProps) {
  // The padding below is never under 20: an inset of 0 gives 20, and one of 34 gives 42.
  const { bottom } = useSafeAreaInsets();
  const [page, setPage] = useState<'settings' | 'music'>('settings');
  const [wasVisible, setWasVisible] = useState(visible);
  // The change is caught while rendering, so an opening starts on the settings page. From an
  // effect, the music page could show for a moment first.
  if (visible !== wasVisible) {
    setWasVisible(visible);
    // Whatever was open sinks as it is.
    if (visible) setPage('settings');
  }

  // The getter is passed and not called, so React runs it for the first state only.
  const [tracks, setTracks] = useState(getVoiceRoomBackgroundMusicTracks);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each opening asks anew
  useEffect(() => {
    if (!visible) return;
    // Each run has a flag of its own. Closing the sheet or a new request id drops the earlier
    // load, so a slow old answer can't replace a newer list.
    let isWanted = true;
    void loadVoiceRoomBackgroundMusicTracks().then((loaded) => isWanted && setTracks(loaded));
    return () => {
      isWanted = false;
    };
  }, [visible, visibleRequestId]);

  return (
    <BottomSheet onDark visible={visible} onClose={onClose}>
      <View
        style={[styles.page, { paddingBottom: Math.max(20, bottom + 8) }]}
        testID="party-room-settings-sheet"
      >
        {page === 'settings' ? (
          <SettingsPage {...room} onOpenMusic={() => setPage('music')} />
        ) : (
          <MusicPage {...room} tracks={tracks} onBack={() => setPage('settings')} />
        )}
      </View>
    </BottomSheet>
  );
}

const styles = StyleSheet.create({ page: { paddingHorizontal: 20 } });

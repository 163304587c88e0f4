/*
 * Draws one track of the music list: its cover, title and details, with moving bars while it is
 * both selected and playing. A press only calls the handler, and the selection comes back as a
 * prop. The row's size is exported because MusicPage works out its scroll position from it.
 */
import { StyleSheet, View } from 'react-native';
import { AnimatedLiveBars } from '@/features/rooms/public/live-bars';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { RemotePicture } from '@/ui/pictures/RemotePicture';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import type { VoiceRoomBackgroundMusicTrack } from '../../media/music/tracks';

/**
 * A fixed height, set in the row style below. MusicPage multiplies it by the index, so a row that
 * grew with its text would throw the position off: the third row starts at 2 * (58 + 10) = 136.
 */
export const TRACK_HEIGHT = 58;
/**
 * Not applied by the row itself; the list puts it between the rows.
 */
export const TRACK_GAP = 10;

/**
 * Shown through the picture's fallback, in a box that has the same cover style, so the texts start
 * at the same place either way.
 */
const { settingsMusic: Note } = partyRoomIcons;

interface MusicTrackRowProps {
  track: VoiceRoomBackgroundMusicTrack;
  selected: boolean;
  /**
   * The same value goes to every row, so the bars need selected as well.
   */
  playing: boolean;
  onPress: () => void;
}

export const MusicTrackRow = ({ track, selected, playing, onPress }: MusicTrackRowProps) => (
  <Pressable
    accessibilityRole="button"
    accessibilityLabel={track.title}
    accessibilityState={{ selected }}
    analytics={{ name: 'party.party_room_settings.select_music_track', params: { track_id: track.id } }}
    onPress={onPress}
    style={[styles.row, selected && styles.selected]}
    testID={`party-room-settings-track-${track.id}`}
  >
    <RemotePicture
      fromAnyHost
      url={track.icon}
      fallback={
        <View style={styles.cover}>
          <Note width={20} height={20} color={DARK_SHEET.accent} />
        </View>
      }
      style={styles.cover}
    />
    <View style={styles.texts}>
      <Text variant="callout" weight="medium" numberOfLines={1} style={styles.title}>
        {track.title}
      </Text>
      <Text variant="footnote" numberOfLines={1} style={selected ? styles.selectedDetails : styles.details}>
        {`${track.artist} • ${track.category} • ${track.duration}`}
      </Text>
    </View>
    {selected && playing && <AnimatedLiveBars barHeight={18} testID="party-room-settings-live-bars" />}
  </Pressable>
);

/**
 * The border is there in both states and transparent until the row is selected, so a choice
 * changes the colours without shifting the content.
 */
const styles = StyleSheet.create({
  row: {
    height: TRACK_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 9,
    borderWidth: 1,
    borderColor: 'transparent',
    borderRadius: 14,
    backgroundColor: DARK_SHEET.raised,
  },
  selected: { borderColor: DARK_SHEET.accent, backgroundColor: DARK_SHEET.chosen },
  cover: {
    width: 40,
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 10,
    backgroundColor: DARK_SHEET.chosen,
  },
  texts: { flex: 1 },
  title: { color: DARK_SHEET.text },
  details: { color: DARK_SHEET.soft },
  selectedDetails: { color: DARK_SHEET.accent },
});

/*
 * Loads a room's audience and shows it in the shared people sheet, each row with a place, an
 * avatar, a name and a heat score. The query runs while the sheet is open and a room is known; its
 * data, error and refetch go straight to the sheet, which handles search, failure and retry. The
 * order is taken as it arrives, with no sorting here. A pressed row hands the whole item to the
 * caller.
 */
import type { VoiceRoomManagementAudienceItem } from '@orlavo/shared-types/voice-room-management';
import { skipToken, useQuery } from '@tanstack/react-query';
import { StyleSheet, View } from 'react-native';
import { VoiceRoomAvatar } from '@/features/rooms/public/avatar';
import { useTranslation } from '@/i18n';
import { DARK_SHEET } from '@/ui/look/sheet-colors';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';
import { getVoiceRoomManagementAudience } from '../server/management';
import { PeopleSheet } from './PeopleSheet';

/**
 * Renamed with a capital because JSX treats lowercase names as built-in elements.
 */
const { hotScoreFlame: Flame } = partyRoomIcons;

interface VoiceRoomManagementAudienceSheetProps {
  visible: boolean;
  /**
   * Null means no request, even while the sheet is visible.
   */
  roomId: string | null;
  onClose: () => void;
  /**
   * Without it the rows are still listed but disabled.
   */
  onUserPress?: (item: VoiceRoomManagementAudienceItem) => void;
}

/** Who is in the room, the most generous first. */
export function VoiceRoomManagementAudienceSheet({
  visible,
  roomId,
  onClose,
  onUserPress,
}: VoiceRoomManagementAudienceSheetProps) {
  const { t } = useTranslation('party');
  // The skip token keeps the query idle without a room, so the request is built only with a real
  // id. Since data is stale at once, reopening the sheet asks again while the earlier list stays
  // visible. Until a first answer the people are null, which the sheet tells apart from an empty
  // list. In the rows, a heat of 0 earns no place: someone fourth in line with 0 shows a dash
  // instead of 4, and still 0 beside the flame.
  const { data, error, refetch } = useQuery({
    queryKey: ['voice-room', 'audience', roomId],
    queryFn: roomId ? () => getVoiceRoomManagementAudience(roomId) : skipToken,
    enabled: visible,
    staleTime: 0,
  });
  return (
    <PeopleSheet
      visible={visible}
      onClose={onClose}
      people={data?.items ?? null}
      error={error}
      onRetry={refetch}
      texts={{
        title: t('voiceRoom.managementAudience.title'),
        loadFailed: t('voiceRoom.managementAudience.errors.loadFailed'),
        searchPlaceholder: t('voiceRoom.managementAudience.searchPlaceholder'),
        searchLabel: t('voiceRoom.managementAudience.searchA11y'),
        empty: t('voiceRoom.managementAudience.empty'),
        noResults: t('voiceRoom.managementAudience.noResults'),
      }}
      renderPerson={(person, place) => (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={person.displayName}
          disabled={!onUserPress}
          onPress={() => onUserPress?.(person)}
          style={styles.row}
          testID={`voice-room-audience-${person.userId}`}
        >
          <Text variant="subhead" weight="medium" style={styles.place}>
            {person.heat === 0 ? '-' : String(place)}
          </Text>
          <VoiceRoomAvatar avatarUrl={person.avatarUrl} size={40} />
          <Text variant="callout" weight="medium" numberOfLines={1} style={styles.name}>
            {person.displayName}
          </Text>
          <View style={styles.heat}>
            <Flame width={16} height={16} />
            <Text variant="footnote" weight="medium" style={styles.place}>
              {String(person.heat)}
            </Text>
          </View>
        </Pressable>
      )}
      testID="voice-room-management-audience-sheet"
    />
  );
}

/**
 * The place style serves the heat number too, and its minimum width keeps names aligned for short
 * places. The name takes the space left over, which pushes the heat to the right edge.
 */
const styles = StyleSheet.create({
  row: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 12 },
  place: { minWidth: 20, color: DARK_SHEET.soft, textAlign: 'center' },
  name: { flex: 1, color: DARK_SHEET.text },
  heat: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});

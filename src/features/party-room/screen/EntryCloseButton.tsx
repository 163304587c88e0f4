/*
 * Pins a close button to the top right corner, below the safe area, and leaves the room screen
 * when it is pressed.
 */
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { RoomCloseButton } from '@/ui/page/RoomHeader';
import { leaveRoomScreen } from '../entry/leave-room-screen';
import type { RoomKind } from './room-kinds';

/** The way back while a room is still being entered, where its header will have its own. */
export function EntryCloseButton({ kind }: { kind: RoomKind }) {
  const { t } = useTranslation('party');
  // An absolutely placed view isn't moved by its parent's padding, so the inset is added here: an
  // inset of 47 puts the button at 55.
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.place, { top: top + 8 }]}>
      <RoomCloseButton
        label={t('voiceRoom.a11y.closeRoom')}
        analytics={kind.closeAnalytics}
        onPress={leaveRoomScreen}
        testID={`${kind.testID}-leave-entry`}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', right: 12, height: 38, justifyContent: 'center' },
});

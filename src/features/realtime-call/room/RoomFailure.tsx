/*
 * Tells the user why the call doesn't work and offers what can still be done. A call that is gone
 * fills the page with a single way out; the other failures are a card with a sentence and, where
 * they help, buttons for settings and retry. It keeps no state: the parent decides when it appears
 * and does the retrying and leaving.
 */
import { StyleSheet, View } from 'react-native';
import { openMicrophoneSettings } from '@/features/microphone/public/settings';
import { useTranslation } from '@/i18n';
import { DARK_SHEET, SheetColors } from '@/ui/look/sheet-colors';
import { Empty } from '@/ui/states/Empty';
import { StateAction } from '@/ui/states/StateAction';
import { useFailureText } from '@/ui/states/use-failure-text';
import { Text } from '@/ui/text/Text';
import type { CallFailure } from '../session/state';
import { roomStyles } from './look';

/**
 * `onLeave` is used for 'gone' alone and `onRetry` for the failures that can be repeated, so no
 * case offers both.
 */
interface RoomFailureProps {
  failure: CallFailure;
  onRetry: () => void;
  onLeave: () => void;
}

export function RoomFailure({ failure, onRetry, onLeave }: RoomFailureProps) {
  const { t } = useTranslation('realtimeCall');
  const { t: common } = useTranslation('common');
  // Called ahead of the early return below, because hooks must run in the same order on each
  // render.
  const describe = useFailureText();
  if (failure === 'gone')
    return (
      <View style={styles.page} testID="realtime-call-room-failure-gone">
        <Empty
          onDark
          role="alert"
          title={t('room.failure.gone')}
          action={{
            analytics: 'realtime-call.realtime_call_room.leave',
            label: t('room.exitConfirmation.confirm'),
            onPress: onLeave,
          }}
        />
      </View>
    );
  // With 'gone' handled above, the four keys cover the remaining failures, and a new CallFailure
  // value needs its sentence here. The connection text goes through `describe` with no error at
  // hand, passing the room's own wording along.
  const sentence = {
    microphone: t('status.permissionSettingsHint'),
    noMicrophone: t('status.noMicrophoneHint'),
    noCalls: t('status.noCalls'),
    connection: describe(null, t('room.failure.connection')),
  }[failure];

  // A refused microphone gets settings and retry, a missing one or a lost connection gets retry,
  // and 'noCalls' gets no button, as trying again wouldn't help. The test id ends in the failure's
  // name, so renaming a value changes it.
  return (
    <View style={[roomStyles.card, styles.card]} testID={`realtime-call-room-failure-${failure}`}>
      <Text role="alert" variant="subhead" style={[roomStyles.text, styles.sentence]}>
        {sentence}
      </Text>
      <View style={styles.actions}>
        <SheetColors value={DARK_SHEET}>
          {failure === 'microphone' && (
            <StateAction
              compact
              analytics="realtime-call.realtime_call_room.open_settings"
              label={t('actions.openSettings')}
              onPress={openMicrophoneSettings}
            />
          )}
          {failure !== 'noCalls' && (
            <StateAction
              compact
              analytics="realtime-call.realtime_call_room.retry"
              label={common('states.retry')}
              onPress={onRetry}
            />
          )}
        </SheetColors>
      </View>
    </View>
  );
}

/**
 * Wrapping lets the second button move to its own line when long labels don't fit side by side.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  card: { gap: 12, padding: 16 },
  sentence: { textAlign: 'center' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
});

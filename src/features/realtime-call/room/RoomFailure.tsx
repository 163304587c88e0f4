import { StyleSheet, View } from 'react-native';
import { openMicrophoneSettings } from '@/features/microphone/public/settings';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { StateAction } from '@/ui/states/StateAction';
import { useFailureText } from '@/ui/states/use-failure-text';
import { Text } from '@/ui/text/Text';
import type { CallFailure } from '../session/state';

interface RoomFailureProps {
  failure: CallFailure;
  onRetry: () => void;
  onLeave: () => void;
}

export function RoomFailure({ failure, onRetry, onLeave }: RoomFailureProps) {
  const { t } = useTranslation('realtimeCall');
  const { t: common } = useTranslation('common');
  const describe = useFailureText();
  const sentence = {
    gone: t('room.failure.gone'),
    microphone: t('status.permissionSettingsHint'),
    noMicrophone: t('status.noMicrophoneHint'),
    connection: describe(null, t('room.failure.connection')),
  }[failure];

  return (
    <View role="alert" style={styles.card} testID={`realtime-call-room-failure-${failure}`}>
      <Text variant="subhead" style={styles.sentence}>
        {sentence}
      </Text>
      <View style={styles.actions}>
        {failure === 'microphone' && (
          <StateAction
            compact
            analytics="realtime-call.realtime_call_room.open_settings"
            label={t('actions.openSettings')}
            onPress={openMicrophoneSettings}
          />
        )}
        {failure === 'gone' ? (
          <StateAction
            compact
            analytics="realtime-call.realtime_call_room.leave"
            label={t('room.exitConfirmation.confirm')}
            onPress={onLeave}
          />
        ) : (
          <StateAction
            compact
            analytics="realtime-call.realtime_call_room.retry"
            label={common('states.retry')}
            onPress={onRetry}
          />
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 8, padding: 16, borderRadius: 16, backgroundColor: PALETTE.white },
  sentence: { color: PALETTE.ink, textAlign: 'center' },
  actions: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 8 },
});

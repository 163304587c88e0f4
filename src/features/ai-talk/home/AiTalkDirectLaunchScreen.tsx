import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTranslation } from '@/i18n';
import { BackButton } from '@/ui/buttons/BackButton';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Pressable } from '@/ui/press/Pressable';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';

interface AiTalkDirectLaunchScreenProps {
  error: string | null;
  isStarting: boolean;
  onRetry: () => void;
  onClose: () => void;
}

/** Waits for the conversation that takes its place. */
export function AiTalkDirectLaunchScreen({
  error,
  isStarting,
  onRetry,
  onClose,
}: AiTalkDirectLaunchScreenProps) {
  const { t } = useTranslation('chat');
  const { top } = useSafeAreaInsets();
  return (
    <View testID="talk-direct-launch" style={styles.screen}>
      {isStarting || !error ? (
        <>
          <BackButton
            analytics="chat.talk.direct_launch.close"
            accessibilityLabel={t('directMessaging.back')}
            onPress={onClose}
            style={[styles.back, { top: top + 8 }]}
          />
          <ActivityIndicator color={PALETTE.brand} size="large" />
        </>
      ) : (
        <View style={styles.card}>
          <Text role="alert" style={styles.error}>
            {error}
          </Text>
          <View style={styles.buttons}>
            <Pressable
              analytics="chat.talk.direct_launch.retry"
              testID="talk-direct-launch-retry"
              accessibilityRole="button"
              onPress={onRetry}
              style={[styles.button, styles.retry]}
            >
              <Text style={styles.label}>{t('talk.retry')}</Text>
            </Pressable>
            <Pressable
              analytics="chat.talk.direct_launch.close"
              testID="talk-direct-launch-close"
              accessibilityRole="button"
              onPress={onClose}
              style={[styles.button, styles.close]}
            >
              <Text style={styles.label}>{t('talk.close')}</Text>
            </Pressable>
          </View>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  // Where the conversation has its own.
  back: { position: 'absolute', left: 16 },
  // The background is light, the words are white.
  card: {
    width: '100%',
    maxWidth: 340,
    gap: 24,
    padding: 28,
    borderRadius: 28,
    backgroundColor: '#3A1678',
    boxShadow: '0px 16px 40px rgba(43, 12, 85, 0.28)',
  },
  error: {
    color: PALETTE.white,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
  },
  buttons: { flexDirection: 'row', gap: 12 },
  button: { flex: 1, minHeight: 46, alignItems: 'center', justifyContent: 'center', borderRadius: 23 },
  retry: { backgroundColor: PALETTE.brandBright },
  close: { borderWidth: 1, borderColor: 'rgba(255, 255, 255, 0.6)' },
  label: { color: PALETTE.white, fontFamily: FONT_FAMILY.poppinsMedium, fontSize: 15, lineHeight: 22 },
});

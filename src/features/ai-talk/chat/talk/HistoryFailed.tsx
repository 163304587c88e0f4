/*
 * Shows a centred, generic error text with a retry button whose press goes straight to the caller.
 * It keeps no state, so it stays until the caller renders something else.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { FONT_FAMILY } from '@/ui/fonts';
import { OrlavoButton } from '@/ui/OrlavoButton';
import { Text } from '@/ui/Text';

export function HistoryFailed({ onRetry }: { onRetry: () => void }) {
  const { t } = useTranslation('chat');
  return (
    <View style={styles.block} testID="chat-history-error">
      <Text style={styles.text}>{t('errors.generic')}</Text>
      <View style={styles.button}>
        <OrlavoButton
          analytics="chat.chat.retry_history"
          onPress={onRetry}
          testID="chat-history-retry"
          variant="outlinePurple"
        >
          {t('directMessaging.messageCenter.retry')}
        </OrlavoButton>
      </View>
    </View>
  );
}

/**
 * flex: 1 takes the free height, without which the block could not centre itself vertically. The
 * fixed width keeps the button independent of its label's length.
 */
const styles = StyleSheet.create({
  block: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, paddingHorizontal: 32 },
  text: {
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 15,
    lineHeight: 22,
    textAlign: 'center',
  },
  button: { width: 160 },
});

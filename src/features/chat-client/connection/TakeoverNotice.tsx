import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { PALETTE } from '@/ui/look/colors';
import { StateAction } from '@/ui/states/StateAction';
import { Text } from '@/ui/text/Text';
import { takeMessagingBack } from './take-messaging-back';

export function TakeoverNotice({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation('masterChat');
  return (
    <View style={[styles.card, style]} testID="messaging-takeover">
      <Text role="alert" variant="footnote" style={styles.words}>
        {t('takeover.body')}
      </Text>
      <StateAction
        compact
        analytics="master-chat.takeover.continue_here"
        label={t('takeover.action')}
        onPress={() => void takeMessagingBack().catch(() => showErrorToast(t('takeover.failed')))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, padding: 16, borderRadius: 16, backgroundColor: PALETTE.white },
  words: { color: PALETTE.inkSoft, textAlign: 'center' },
});

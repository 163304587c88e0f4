/*
 * Shows a card saying that messaging is in use elsewhere, with one action that takes it back here.
 * It doesn't read the takeover state itself, so whoever renders it decides when it appears. On
 * success takeMessagingBack resets that state; on failure a toast is shown and the card can be
 * pressed again.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { PALETTE } from '@/ui/look/colors';
import { ROOM_COLORS } from '@/ui/look/room-look';
import { DARK_SHEET, LIGHT_SHEET, SheetColors } from '@/ui/look/sheet-colors';
import { StateAction } from '@/ui/states/StateAction';
import { Text } from '@/ui/text/Text';
import { takeMessagingBack } from './take-messaging-back';

interface TakeoverNoticeProps {
  /**
   * Applied last, so it overrides the card's own look, the dark one included.
   */
  style?: StyleProp<ViewStyle>;
  /** Over a room. */
  onDark?: boolean;
}

export function TakeoverNotice({ style, onDark = false }: TakeoverNoticeProps) {
  const { t } = useTranslation('masterChat');
  return (
    <View style={[styles.card, onDark && styles.darkCard, style]} testID="messaging-takeover">
      <Text role="alert" variant="footnote" style={[styles.words, onDark && styles.darkWords]}>
        {t('takeover.body')}
      </Text>
      <SheetColors value={onDark ? DARK_SHEET : LIGHT_SHEET}>
        <StateAction
          compact
          analytics="master-chat.takeover.continue_here"
          label={t('takeover.action')}
          onPress={() => void takeMessagingBack().catch(() => showErrorToast(t('takeover.failed')))}
        />
      </SheetColors>
    </View>
  );
}

/**
 * The dark entries replace only the colours and follow the base styles in each array, so order
 * matters there.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', gap: 8, padding: 16, borderRadius: 16, backgroundColor: PALETTE.white },
  darkCard: { backgroundColor: ROOM_COLORS.deepGlass },
  words: { color: PALETTE.inkSoft, textAlign: 'center' },
  darkWords: { color: PALETTE.white },
});

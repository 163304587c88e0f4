/*
 * A one-line chat field in a rounded frame: the parent holds its text, and the keyboard's send key
 * hands the typed text back, but only while the field is editable.
 */
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { SingleLineTextInput } from '@/ui/form/SingleLineTextInput';
import { PALETTE } from '@/ui/look/colors';

interface RealtimeCallComposerInputProps {
  value: string;
  onChangeText: (text: string) => void;
  /** The field keeps its text and its focus. */
  onSubmit: (text: string) => void;
  editable: boolean;
}

const PLACEHOLDER_LILAC = '#D5CCE8';

/**
 * onSubmit is taken out because the rest is spread onto the text input as it stands. The submitted
 * text comes from the native event, not from value, so it is what the field held when send was
 * pressed.
 */
export function RealtimeCallComposerInput({ onSubmit, ...field }: RealtimeCallComposerInputProps) {
  const { t } = useTranslation('realtimeCall');
  return (
    <FieldFrame style={[styles.frame, !field.editable && styles.dimmed]}>
      <SingleLineTextInput
        {...field}
        accessibilityLabel={t('a11y.chatInput')}
        placeholder={t('chat.sendPlaceholder')}
        placeholderTextColor={PLACEHOLDER_LILAC}
        returnKeyType="send"
        submitBehavior="submit"
        onSubmitEditing={({ nativeEvent }) => field.editable && onSubmit(nativeEvent.text)}
        style={styles.input}
        testID="realtime-call-room-chat-input"
      />
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, borderRadius: 24, backgroundColor: 'rgba(22, 12, 52, 0.72)' },
  dimmed: { opacity: 0.72 },
  input: { height: 46, paddingHorizontal: 16, color: PALETTE.white },
});

import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { MessageInput } from '@/platform/message-input';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import type { ControlName } from './control-names';
import { SendOrStopButton } from './SendOrStopButton';

const MIN_HEIGHT = 24;
const MAX_HEIGHT = 144;

export interface ChatInputFieldProps {
  value: string;
  onChangeText: (text: string) => void;
  /** How high its text is. */
  inputHeight: number;
  onInputHeight: (height: number) => void;
  onSend: (text: string) => void;
  onStop: () => void;
  isStreaming: boolean;
  disabled: boolean;
}

interface ChatInputFieldParts extends ChatInputFieldProps {
  sendName: ControlName;
}

export function ChatInputField({
  value,
  onChangeText,
  inputHeight,
  onInputHeight,
  onSend,
  onStop,
  isStreaming,
  disabled,
  sendName,
}: ChatInputFieldParts) {
  const { t } = useTranslation('chat');
  return (
    <FieldFrame style={styles.field}>
      <MessageInput
        accessibilityLabel={t('inputPlaceholder')}
        editable={!isStreaming && !disabled}
        onChangeText={onChangeText}
        onHeight={onInputHeight}
        onSubmit={onSend}
        placeholder={t('inputPlaceholder')}
        placeholderTextColor={PALETTE.greyDark}
        style={[styles.input, { height: Math.min(Math.max(inputHeight, MIN_HEIGHT), MAX_HEIGHT) }]}
        testID="chat-input"
        value={value}
      />
      {(isStreaming || value.trim() !== '') && (
        <SendOrStopButton
          name={sendName}
          isStreaming={isStreaming}
          disabled={disabled}
          onSend={() => onSend(value)}
          onStop={onStop}
        />
      )}
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  field: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 8,
    paddingVertical: 8,
    paddingLeft: 16,
    paddingRight: 8,
    borderRadius: 24,
    backgroundColor: PALETTE.white,
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: MIN_HEIGHT,
    maxHeight: MAX_HEIGHT,
    marginVertical: 4,
    padding: 0,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: 24,
    textAlignVertical: 'top',
  },
});

/*
 * Shows one line with a sign and a label for the state of an answer. A thinking answer gets a
 * spinner and the label its caller passes in; any other status takes its glyph, colour and
 * translated label from a table.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { checkmarkCircle } from '@/ui/pictures/glyphs/checkmark-circle';
import { closeCircle } from '@/ui/pictures/glyphs/close-circle';
import { stopCircle } from '@/ui/pictures/glyphs/stop-circle';
import { ActivityIndicator } from '@/ui/states/ActivityIndicator';
import { Text } from '@/ui/text/Text';
import type { RenderedMessage } from '../../dialogue/timeline/rendered-message';

const FAILED = { glyph: closeCircle, color: PALETTE.danger };

/**
 * Three of the endings share the look of a failure and differ only in their label. An incomplete
 * answer borrows the text of the output limit error.
 */
const ENDINGS = {
  completed: { label: 'messageStatus.completed', glyph: checkmarkCircle, color: '#1B7A48' },
  stopped: { label: 'messageStatus.stopped', glyph: stopCircle, color: PALETTE.greyDark },
  cancelled: { label: 'messageStatus.cancelled', ...FAILED },
  error: { label: 'messageStatus.error', ...FAILED },
  incomplete: { label: 'dialogue.errors.OUTPUT_LIMIT_REACHED', ...FAILED },
} as const;

export function AnswerStatusRow({
  status,
  thinkingLabel,
}: {
  status: RenderedMessage['status'];
  thinkingLabel: string;
}) {
  const { t } = useTranslation('chat');
  // For 'error' this gives the closed circle in the danger colour. For 'thinking' it is null,
  // which picks the brand colour and the spinner; a status without an entry in the table would
  // look the same.
  const ending = status === 'thinking' ? null : ENDINGS[status];
  const color = ending?.color ?? PALETTE.brand;
  return (
    <View style={styles.row}>
      {ending ? (
        <Glyph of={ending.glyph} size={16} color={color} />
      ) : (
        <ActivityIndicator color={color} size={16} testID="chat-streaming-indicator" />
      )}
      <Text weight="regular" style={[styles.text, { color }]}>
        {ending ? t(ending.label) : thinkingLabel}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingVertical: 2 },
  text: { flexShrink: 1, fontSize: 13, lineHeight: 20 },
});

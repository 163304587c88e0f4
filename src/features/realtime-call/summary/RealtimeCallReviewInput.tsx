/*
 * A multiline comment field that grows with its text and counts the characters under it. The text
 * lives in the parent, which passes value, onChangeText and editable straight through to the
 * TextField; only the measured height is kept here.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useTranslation } from '@/i18n';
import { FieldFrame } from '@/ui/form/FieldFrame';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { Text } from '@/ui/text/Text';

interface RealtimeCallReviewInputProps {
  value: string;
  onChangeText: (text: string) => void;
  editable: boolean;
}

/**
 * Both the input's limit and the counter's right-hand number, so the two can't drift apart.
 */
const LONGEST_COMMENT = 200;

export function RealtimeCallReviewInput(field: RealtimeCallReviewInputProps) {
  const { t } = useTranslation('party');
  // Undefined until the first measurement. After that it follows the content, while the style
  // holds it between 112 and 152: a content height of 60 still shows 112, and one of 180 shows 152
  // and scrolls.
  const [height, setHeight] = useState<number>();
  const placeholder = t('detail.review.placeholder');
  return (
    <FieldFrame style={styles.card}>
      <TextField
        {...field}
        accessibilityLabel={placeholder}
        maxLength={LONGEST_COMMENT}
        multiline
        onContentSizeChange={({ nativeEvent }) => setHeight(nativeEvent.contentSize.height)}
        placeholder={placeholder}
        placeholderTextColor={PALETTE.greyDark}
        textAlignVertical="top"
        style={[styles.input, { height }]}
        testID="realtime-call-summary-comment-input"
      />
      <Text variant="caption1" style={styles.counter}>{`${field.value.length}/${LONGEST_COMMENT}`}</Text>
    </FieldFrame>
  );
}

const styles = StyleSheet.create({
  card: { padding: 14, borderRadius: 16, backgroundColor: PALETTE.white },
  input: {
    minHeight: 112,
    maxHeight: 152,
    marginVertical: -4,
    padding: 0,
    paddingVertical: 4,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 16,
    lineHeight: 22,
  },
  counter: { marginTop: 4, color: PALETTE.inkMuted, textAlign: 'right' },
});

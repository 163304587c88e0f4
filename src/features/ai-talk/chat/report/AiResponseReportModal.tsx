/*
 * Shows the form in which a user says what is wrong with an answer: one reason out of a fixed
 * list, free details and a submit button. It holds no state of its own: the chosen reason, the
 * details and the sending state come in as props, and each press or edit goes back out through a
 * callback. The caller must therefore feed the new values back in, or the form seems not to react.
 * Closing by the cross and closing through the overlay end in the same callback.
 */
import { type AiResponseReportReason, aiResponseReportReasonSchema } from '@orlavo/shared-types/safety';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { KeyboardInputOverlay } from '@/ui/form/KeyboardInputOverlay';
import { TextField } from '@/ui/form/TextField';
import { PALETTE } from '@/ui/look/colors';
import { FONT_FAMILY } from '@/ui/look/fonts';
import { GlassModalSurface } from '@/ui/look/GlassModalSurface';
import { Glyph } from '@/ui/pictures/Glyph';
import { close } from '@/ui/pictures/glyphs/close';
import { Pressable } from '@/ui/press/Pressable';
import { Text } from '@/ui/text/Text';

/**
 * Taken from the schema, so a reason added there gets its button here by itself. It also needs a
 * text under report.modal.reason with the same code, as the label is looked up by it.
 */
const AI_RESPONSE_REPORT_REASONS = aiResponseReportReasonSchema.options;
/**
 * The field applies this limit to the raw text, while the counter shows the trimmed length. Three
 * letters with two spaces on each side use up 7 of the 500 characters but show as 3/500.
 */
const MAX_DETAILS = 500;

interface AiResponseReportModalProps {
  visible: boolean;
  /**
   * With null no reason is marked as checked, because each button compares its own code with this
   * value.
   */
  reason: AiResponseReportReason | null;
  onSelectReason: (reason: AiResponseReportReason) => void;
  details: string;
  onChangeDetails: (details: string) => void;
  /**
   * Locks the details field and the submit button while a report is on its way. The reasons and
   * the close button stay usable.
   */
  isSubmitting: boolean;
  onSubmit: () => void;
  onClose: () => void;
}

export function AiResponseReportModal({
  visible,
  reason,
  onSelectReason,
  details,
  onChangeDetails,
  isSubmitting,
  onSubmit,
  onClose,
}: AiResponseReportModalProps) {
  const { t } = useTranslation('chat');
  // Must stay below the translation hook: hooks have to run in the same order at every render,
  // whether the form shows or not. Text and reason outlive the hidden form, since the caller owns
  // them.
  if (!visible) return null;
  return (
    <KeyboardInputOverlay
      backdropColor="rgba(33, 10, 66, 0.45)"
      onClose={onClose}
      style={styles.overlay}
      testID="chat-ai-response-report-modal"
    >
      <GlassModalSurface style={styles.card}>
        <View style={styles.head}>
          <Text style={styles.title}>{t('report.modal.title')}</Text>
          <Pressable
            accessibilityLabel={t('report.modal.cancel')}
            accessibilityRole="button"
            analytics="chat.ai_response_report_modal.close"
            hitSlop={10}
            onPress={onClose}
            testID="chat-ai-response-report-close-button"
          >
            <Glyph of={close} size={22} color={PALETTE.greyDark} />
          </Pressable>
        </View>

        <Text style={styles.label}>{t('report.modal.reasonLabel')}</Text>
        <View style={styles.reasons}>
          {AI_RESPONSE_REPORT_REASONS.map((code) => (
            <Pressable
              key={code}
              accessibilityRole="radio"
              accessibilityState={{ checked: code === reason }}
              analytics="chat.ai_response_report_modal.select_reason"
              onPress={() => onSelectReason(code)}
              style={[styles.reason, code === reason && styles.chosenReason]}
              testID={`chat-ai-response-report-reason-${code}`}
            >
              <Text style={[styles.reasonText, code === reason && styles.chosenReasonText]}>
                {t(`report.modal.reason.${code}`)}
              </Text>
            </Pressable>
          ))}
        </View>

        <Text style={styles.label}>{t('report.modal.detailsLabel')}</Text>
        <TextField
          accessibilityLabel={t('report.modal.detailsLabel')}
          editable={!isSubmitting}
          maxLength={MAX_DETAILS}
          multiline
          onChangeText={onChangeDetails}
          placeholder={t('report.modal.detailsPlaceholder')}
          placeholderTextColor={PALETTE.inkMuted}
          style={styles.details}
          testID="chat-ai-response-report-details-input"
          value={details}
        />
        <Text style={styles.counter}>
          {details.trim().length}/{MAX_DETAILS}
        </Text>
        <GradientActionButton
          accessibilityLabel={t('report.modal.submit')}
          analytics="chat.ai_response_report_modal.submit"
          disabled={isSubmitting}
          label={t('report.modal.submit')}
          onPress={onSubmit}
          testID="chat-ai-response-report-submit-button"
        />
      </GlassModalSurface>
    </KeyboardInputOverlay>
  );
}

/**
 * The details field grows with its text between two bounds. Without padding and border, 96 leaves
 * 70 points, a little over three lines of 21, and 144 leaves 118, between five and six lines. The
 * radius of 999 is larger than half a reason's height, which gives it fully round ends.
 */
const styles = StyleSheet.create({
  overlay: { zIndex: 10 },
  card: { width: '92%', maxWidth: 440, padding: 20, borderRadius: 24, backgroundColor: PALETTE.white },
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  title: {
    flex: 1,
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsSemiBold,
    fontSize: 18,
    lineHeight: 26,
  },
  label: {
    marginTop: 16,
    marginBottom: 8,
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsMedium,
    fontSize: 14,
    lineHeight: 20,
  },
  reasons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  reason: {
    paddingVertical: 7,
    paddingHorizontal: 14,
    borderRadius: 999,
    borderWidth: 1,
    borderColor: '#D9CFE8',
    backgroundColor: PALETTE.white,
  },
  chosenReason: { borderColor: PALETTE.brand, backgroundColor: PALETTE.brandTint },
  reasonText: {
    color: PALETTE.inkSoft,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 13,
    lineHeight: 20,
  },
  chosenReasonText: { color: '#6B1FD0', fontFamily: FONT_FAMILY.poppinsMedium },
  details: {
    minHeight: 96,
    maxHeight: 144,
    padding: 12,
    borderRadius: 14,
    borderWidth: 1,
    borderColor: '#D9CFE8',
    color: PALETTE.ink,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 14,
    lineHeight: 21,
    textAlignVertical: 'top',
  },
  counter: {
    marginTop: 4,
    marginBottom: 14,
    color: PALETTE.inkMuted,
    fontFamily: FONT_FAMILY.poppinsRegular,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'right',
  },
});

/*
 * Shows the form for reporting a master: a choice of reasons, a text for details and a submit
 * button. It is fully controlled, with the chosen reason, the text and the submitting flag all
 * owned by the parent. Presses and typing go out through callbacks, and nothing changes on screen
 * until new props arrive.
 */
import { type UserMasterReportReason, userMasterReportReasonSchema } from '@orlavo/shared-types/safety';
import { useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/GradientActionButton';
import { Chip, Chips } from '../form/Chip';
import { FormModal } from '../form/FormModal';
import { FormField } from '../form/fields';
import { TextArea } from '../form/TextArea';

const DETAILS_MAX_LENGTH = 500;

export interface MasterReportModalProps {
  visible: boolean;
  /**
   * Not optional, so the parent has to start with a reason and one chip is selected from the
   * beginning.
   */
  reason: UserMasterReportReason;
  details: string;
  /**
   * While true, the text can't be edited and the submit button is off, which prevents a second
   * report from the same press.
   */
  isSubmitting: boolean;
  onSelectReason: (reason: UserMasterReportReason) => void;
  onChangeDetails: (text: string) => void;
  /**
   * Carries no arguments; the parent submits the reason and details it already holds.
   */
  onSubmit: () => void;
  onClose: () => void;
}

/**
 * Reasons come from the schema, so a new one needs a text under detail.safety.reportReason. The
 * counter ignores spaces at both ends: "  rude " counts as 4. Details may stay empty, because the
 * button depends on isSubmitting alone.
 */
export function MasterReportModal({
  visible,
  reason,
  details,
  isSubmitting,
  onSelectReason,
  onChangeDetails,
  onSubmit,
  onClose,
}: MasterReportModalProps) {
  const { t } = useTranslation('party');
  return (
    <FormModal
      visible={visible}
      title={t('detail.safety.reportModalTitle')}
      testID="master-report-modal"
      closeButton={{
        accessibilityLabel: t('detail.safety.cancel'),
        analytics: 'master.master_report_modal.close',
        testID: 'master-report-close-button',
      }}
      onClose={onClose}
    >
      <FormField label={t('detail.safety.reportReasonLabel')}>
        <Chips>
          {userMasterReportReasonSchema.options.map((option) => (
            <Chip
              key={option}
              analytics="master.master_report_modal.select_reason"
              testID={`master-report-reason-${option}`}
              label={t(`detail.safety.reportReason.${option}`)}
              selected={option === reason}
              showSelectedClose={false}
              onPress={() => onSelectReason(option)}
            />
          ))}
        </Chips>
      </FormField>
      <FormField label={t('detail.safety.reportDetailsLabel')}>
        <TextArea
          accessibilityLabel={t('detail.safety.reportDetailsLabel')}
          placeholder={t('detail.safety.reportDetailsPlaceholder')}
          testID="master-report-details-input"
          value={details}
          count={details.trim().length}
          maxLength={DETAILS_MAX_LENGTH}
          editable={!isSubmitting}
          onChangeText={onChangeDetails}
        />
      </FormField>
      <GradientActionButton
        accessibilityLabel={t('detail.safety.reportSubmit')}
        analytics="master.master_report_modal.submit_report"
        testID="master-report-submit-button"
        label={t('detail.safety.reportSubmit')}
        disabled={isSubmitting}
        onPress={onSubmit}
      />
    </FormModal>
  );
}

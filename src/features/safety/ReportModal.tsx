/*
 * Shows the form for reporting a person: a choice of reasons, a field for details and a button
 * that sends it. It holds no state: the chosen reason and the text come in as props, each change
 * goes out through a callback, and sending is left to the caller.
 */
import {
  type MasterUserReportReason,
  type UserMasterReportReason,
  userMasterReportReasonSchema,
} from '@orlavo/shared-types/safety';
import { StyleSheet } from 'react-native';
import { type TextKey, useTranslation } from '@/i18n';
import { GradientActionButton } from '@/ui/buttons/GradientActionButton';
import { Chip, Chips } from '@/ui/form/Chip';
import { FormModal } from '@/ui/form/FormModal';
import { FormField } from '@/ui/form/fields';
import { TextArea } from '@/ui/form/TextArea';
import { PALETTE } from '@/ui/look/colors';
import { Text } from '@/ui/text/Text';

const DETAILS_MAX_LENGTH = 500;

/**
 * Each value also ends a text key, `detail.safety.reportReason.<value>`, so a new reason needs a
 * text in the `party` namespace.
 */
export type ReportReason = UserMasterReportReason | MasterUserReportReason;

export interface ReportModalProps<Reason extends ReportReason> {
  visible: boolean;
  /**
   * The chip equal to this is the selected one. If it is not among the options, none is marked.
   */
  reason: Reason;
  // Without them, the reasons against a master.
  reasonOptions?: readonly Reason[];
  titleKey?: TextKey<'party'>;
  /** The report blocks this person too, and says so beforehand. */
  alsoBlocks?: boolean;
  /**
   * The counter takes the trimmed length, so "  abc " counts as 3, but the text itself is kept as
   * typed.
   */
  details: string;
  /**
   * Stops editing of the details and disables the submit button; the reason chips don't depend on
   * it.
   */
  isSubmitting: boolean;
  onSelectReason: (reason: Reason) => void;
  onChangeDetails: (text: string) => void;
  /**
   * Gets no arguments: the caller sends the reason and the details it holds itself.
   */
  onSubmit: () => void;
  onClose: () => void;
}

// What the names of its controls begin with.
interface Names {
  /**
   * The type demands a dot between two parts: `master-chat.master_chat_report_modal` fits, a plain
   * `report` would not compile.
   */
  analytics: `${string}.${string}`;
  testID: string;
}

/**
 * The default reasons are cast to `Reason[]`, so the compiler can't tell whether they suit the
 * caller. One whose `Reason` is the set used against customers must pass `reasonOptions`, or the
 * chips would offer the wrong set.
 */
export function ReportModal<Reason extends ReportReason>({
  analytics,
  testID,
  reasonOptions = userMasterReportReasonSchema.options as Reason[],
  titleKey = 'detail.safety.reportModalTitle',
  alsoBlocks = false,
  visible,
  reason,
  details,
  isSubmitting,
  onSelectReason,
  onChangeDetails,
  onSubmit,
  onClose,
}: ReportModalProps<Reason> & Names) {
  const { t } = useTranslation('party');
  return (
    <FormModal
      visible={visible}
      title={t(titleKey)}
      testID={`${testID}-modal`}
      closeButton={{
        accessibilityLabel: t('detail.safety.cancel'),
        analytics: `${analytics}.close`,
        testID: `${testID}-close-button`,
      }}
      onClose={onClose}
    >
      <FormField label={t('detail.safety.reportReasonLabel')}>
        <Chips>
          {reasonOptions.map((option) => (
            <Chip
              key={option}
              analytics={`${analytics}.select_reason`}
              testID={`${testID}-reason-${option}`}
              label={t(`detail.safety.reportReason.${option as ReportReason}`)}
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
          testID={`${testID}-details-input`}
          value={details}
          count={details.trim().length}
          maxLength={DETAILS_MAX_LENGTH}
          editable={!isSubmitting}
          onChangeText={onChangeDetails}
        />
      </FormField>
      {alsoBlocks && (
        <Text variant="footnote" style={styles.consequence}>
          {t('detail.safety.alsoBlocks')}
        </Text>
      )}
      <GradientActionButton
        accessibilityLabel={t('detail.safety.reportSubmit')}
        analytics={`${analytics}.submit_report`}
        testID={`${testID}-submit-button`}
        label={t('detail.safety.reportSubmit')}
        disabled={isSubmitting}
        onPress={onSubmit}
      />
    </FormModal>
  );
}

const styles = StyleSheet.create({ consequence: { color: PALETTE.ink } });

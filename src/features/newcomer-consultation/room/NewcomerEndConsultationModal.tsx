/*
 * Asks for confirmation before a consultation is ended, in words that depend on which side is
 * asking. A close request from the layer counts as cancelling, so onConfirm is reached by the
 * confirm button alone.
 */
import { useTranslation } from '@/i18n';
import { ModalLayer } from '@/ui/overlays/Portal';
import { ButtonRow, CardDialog, DialogText, DialogTitle, HALF_ROW } from '../dialog/dialog-parts';
import { PillButton } from '../dialog/PillButton';

interface EndModalProps {
  visible: boolean;
  /**
   * Changes the title and body only; buttons and callbacks are the same for both sides.
   */
  isMaster: boolean;
  /**
   * Disables both buttons, so a second tap cannot confirm again. The parent must set it back to
   * false after a failure if the dialog is to be used again.
   */
  isConfirming: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

export function NewcomerEndConsultationModal({
  visible,
  isMaster,
  isConfirming,
  onCancel,
  onConfirm,
}: EndModalProps) {
  const { t } = useTranslation('newcomerConsultation');
  return (
    <ModalLayer visible={visible} onRequestClose={onCancel}>
      <CardDialog onDark testID="newcomer-end-consultation-modal">
        <DialogTitle>{t(isMaster ? 'exitConfirmation.masterTitle' : 'exitConfirmation.title')}</DialogTitle>
        <DialogText>{t(isMaster ? 'exitConfirmation.masterBody' : 'exitConfirmation.body')}</DialogText>
        <ButtonRow>
          <PillButton
            analytics="newcomer-consultation.room.cancel-end"
            testID="newcomer-end-consultation-cancel"
            look="outlined"
            label={t('exitConfirmation.cancel')}
            disabled={isConfirming}
            onPress={onCancel}
            style={HALF_ROW}
          />
          <PillButton
            analytics="newcomer-consultation.room.confirm-end"
            testID="newcomer-end-consultation-confirm"
            label={t('exitConfirmation.confirm')}
            disabled={isConfirming}
            disabledOpacity={0.55}
            onPress={onConfirm}
            style={HALF_ROW}
          />
        </ButtonRow>
      </CardDialog>
    </ModalLayer>
  );
}

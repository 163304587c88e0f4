/*
 * Asks the user to confirm the free consultation before it starts, and covers the screen while the
 * request runs. The parent owns the visibility and the request; this component just reports the
 * choice through onClose and onConfirm. Once isSubmitting is true, an empty full-size view
 * replaces the card, so neither button can be pressed a second time.
 */
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '@/i18n';
import { ModalLayer } from '@/ui/overlays/Portal';
import { ButtonRow, CardDialog, DialogText, HALF_ROW } from '../dialog/dialog-parts';
import { PillButton } from '../dialog/PillButton';

interface StartModalProps {
  visible: boolean;
  freeDurationMinutes: number;
  isSubmitting: boolean;
  onClose: () => void;
  onConfirm: () => void;
}

export function NewcomerConsultationStartModal({
  visible,
  freeDurationMinutes,
  isSubmitting,
  onClose,
  onConfirm,
}: StartModalProps) {
  const { t } = useTranslation('newcomerConsultation');
  // The layer stays in place during the request, and its close handler then does nothing, so a
  // request to close has no effect until isSubmitting is false again.
  return (
    <ModalLayer visible={visible} onRequestClose={isSubmitting ? () => {} : onClose}>
      {isSubmitting ? (
        <View style={StyleSheet.absoluteFill} testID="newcomer-start-request-blocker" />
      ) : (
        <CardDialog blur={12} testID="newcomer-start-modal">
          <DialogText>{t('start.confirm.body', { count: freeDurationMinutes })}</DialogText>
          <ButtonRow>
            <PillButton
              analytics="newcomer-consultation.start.not-now"
              testID="newcomer-start-not-now"
              look="outlined"
              label={t('start.confirm.notNow')}
              onPress={onClose}
              style={HALF_ROW}
            />
            <PillButton
              analytics="newcomer-consultation.start.confirm"
              testID="newcomer-start-confirm"
              label={t('start.confirm.confirm')}
              onPress={onConfirm}
              style={HALF_ROW}
            />
          </ButtonRow>
        </CardDialog>
      )}
    </ModalLayer>
  );
}

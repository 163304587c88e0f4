/*
 * Asks for confirmation before a call is left, choosing between the newcomer consultation's dialog
 * and a plain one. Visibility and both callbacks belong to the parent and pass straight through.
 */
import { NewcomerEndConsultationModal } from '@/features/newcomer-consultation/public/call-room';
import { useTranslation } from '@/i18n';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import type { CallSessionState } from '../session/state';

interface ExitConfirmationProps {
  call: CallSessionState;
  visible: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/**
 * With a consultation, the callee gets the newcomer dialog in every phase, the caller until the
 * phase is 'paid_active'. Without one, both get the plain dialog.
 */
export function ExitConfirmation({ call, ...dialog }: ExitConfirmationProps) {
  const { t } = useTranslation('realtimeCall');
  const isEnding = call.connectionState === 'ending';
  // Its warning is of free time, which a paying customer has none of.
  if (call.consultation && (call.role === 'callee' || call.consultation.phase !== 'paid_active'))
    return (
      <NewcomerEndConsultationModal {...dialog} isMaster={call.role === 'callee'} isConfirming={isEnding} />
    );
  // This dialog is hidden once the call is ending, whereas the newcomer one stays and is told
  // through `isConfirming`.
  return (
    <ConfirmationModal
      {...dialog}
      onDark
      visible={dialog.visible && !isEnding}
      title={t('room.exitConfirmation.title')}
      body={t('room.exitConfirmation.body')}
      cancelLabel={t('room.exitConfirmation.cancel')}
      confirmLabel={t('room.exitConfirmation.confirm')}
      destructive
    />
  );
}

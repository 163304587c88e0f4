import { useState } from 'react';
import { refreshMasterPage } from '@/features/master/public/query-keys';
import { useTranslation } from '@/i18n';
import { showErrorToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';
import type { MasterChatRoom } from '../state/use-master-chat-room';
import { needsEndConfirmation } from './flow-rules';

/** The customer ends the consultation, and is asked first while replies that they paid for are left. */
export function useEndFlow(room: MasterChatRoom) {
  const { consultationState, endConsultation, syncConsultationState } = room;
  const { t } = useTranslation('party');
  const [isAsking, setAsking] = useState(false);
  const ending = useAsyncSingleFlight(async () => {
    setAsking(false);
    const response = await endConsultation().catch(() => null);
    if (response) refreshMasterPage();
    else showErrorToast(t('detail.textChat.endFailed'));
  });

  const starting = useAsyncSingleFlight(async () => {
    try {
      // Whoever has just come back hasn't heard of the replies yet. If the room opens anew meanwhile, the question
      // appears with them.
      const state = consultationState ?? (await syncConsultationState());
      if (!state || needsEndConfirmation(state)) setAsking(true);
      else await ending.run();
    } catch {
      showErrorToast(t('detail.textChat.endFailed'));
    }
  });

  return {
    isRunning: starting.isRunning || ending.isRunning,
    start: starting.run,
    confirmation: {
      visible: isAsking && consultationState?.order.status === 'ACTIVE',
      body: t('detail.textChat.consultationCard.confirmLeave.unfinishedBody'),
      cancelLabel: t('detail.textChat.consultationCard.confirmLeave.cancel'),
      confirmLabel: t('detail.textChat.consultationCard.confirmLeave.confirm'),
      confirmTestID: 'master-chat-confirm-end',
      destructive: true,
      disabled: ending.isRunning,
      onCancel: () => setAsking(false),
      onConfirm: () => void ending.run(),
    },
  };
}

/*
 * Shows the reminder button for one master and carries its presses to the server actions. The
 * parent holds `active` and learns of a change through `onChange` only after the request has
 * succeeded, so a failed request shows a toast and leaves the button as it was.
 */
import { useNewcomerConsultationActions } from '@/features/newcomer-consultation/public/actions';
import { trackNewcomerConsultation } from '@/features/newcomer-consultation/public/analytics';
import { NewcomerConsultationReminderButton } from '@/features/newcomer-consultation/public/consult';
import { useTranslation } from '@/i18n';
import { useUserId } from '@/store/auth.store';
import { showInfoToast } from '@/store/toast.store';
import { useAsyncSingleFlight } from '@/ui/press/use-async-single-flight';

interface AvailabilityReminderProps {
  masterId: string;
  active: boolean;
  onChange: (active: boolean) => void;
}

export function AvailabilityReminder({ masterId, active, onChange }: AvailabilityReminderProps) {
  const { t } = useTranslation('newcomerConsultation');
  const { upsertReminder, cancelReminder } = useNewcomerConsultationActions(useUserId());

  // One runner serves both directions, so `isRunning` marks the button as submitting for enabling
  // and cancelling alike.
  const change = useAsyncSingleFlight(async (enable: boolean) => {
    try {
      const { reminder } = await (enable ? upsertReminder : cancelReminder)(masterId);
      // Enabling counts only if the answer's status is 'active'; cancelling gives false whatever
      // the status says.
      onChange(enable && reminder.status === 'active');
      void trackNewcomerConsultation(enable ? 'reminder_enable' : 'reminder_cancel', { masterId });
      showInfoToast(t(enable ? 'reminder.enabledToast' : 'reminder.cancelledToast'));
    } catch {
      showInfoToast(t('reminder.error'));
    }
  });

  return (
    <NewcomerConsultationReminderButton
      active={active}
      isSubmitting={change.isRunning}
      onEnable={() => void change.run(true)}
      onCancel={() => void change.run(false)}
    />
  );
}

/*
 * Shows one button that turns the reminder on or off, as the active flag from its parent requires.
 */
import { useTranslation } from '@/i18n';
import { notifications } from '@/ui/pictures/glyphs/notifications';
import { notificationsOutline } from '@/ui/pictures/glyphs/notifications-outline';
import { PillButton } from '../dialog/PillButton';

interface ReminderButtonProps {
  active: boolean;
  isSubmitting: boolean;
  onCancel: () => void;
  onEnable: () => void;
}

export function NewcomerConsultationReminderButton({
  active,
  isSubmitting,
  onCancel,
  onEnable,
}: ReminderButtonProps) {
  const { t } = useTranslation('newcomerConsultation');
  // Names what a press will do, not the present state: an active reminder gives 'cancel'. The word
  // ends both the translation key and the analytics name, so changing it changes both.
  const action = active ? 'cancel' : 'enable';
  return (
    <PillButton
      analytics={`newcomer-consultation.reminder.${action}`}
      tapGroup="newcomer-reminder"
      label={t(`reminder.${action}`)}
      look={active ? 'outlined' : 'filled'}
      icon={active ? notifications : notificationsOutline}
      disabled={isSubmitting}
      disabledOpacity={0.5}
      onPress={active ? onCancel : onEnable}
      style={{ width: '100%' }}
    />
  );
}

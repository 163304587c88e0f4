/*
 * Asks the user to confirm something in a live room, by dressing the app's shared confirmation
 * modal for a dark background and filling in translated labels.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '@/i18n';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';

interface ConfirmDialogProps
  extends Pick<ComponentProps<typeof ConfirmationModal>, 'analytics' | 'disabled' | 'failure'> {
  visible: boolean;
  title?: string;
  message: string;
  confirmText?: string;
  cancelText?: string;
  /** The dialog stays until its owner hides it. */
  onConfirm: () => void;
  onCancel: () => void;
}

/**
 * Used only when the owner passes no analytics names; those passed replace both.
 */
const ANALYTICS = { confirm: 'live_kit.confirm_dialog.confirm', cancel: 'live_kit.confirm_dialog.cancel' };

/**
 * The remaining props are spread first, so the ones set here win. An empty label text falls back
 * to the translation, as a missing one does. Both callbacks are wrapped so that nothing the modal
 * passes reaches the owner.
 */
export function ConfirmDialog({
  visible,
  title,
  message,
  confirmText,
  cancelText,
  onConfirm,
  onCancel,
  analytics = ANALYTICS,
  ...dialog
}: ConfirmDialogProps) {
  const { t } = useTranslation('liveKit');
  return (
    <ConfirmationModal
      {...dialog}
      onDark
      visible={visible}
      title={title}
      body={message}
      confirmLabel={confirmText || t('common.confirm')}
      cancelLabel={cancelText || t('common.cancel')}
      onConfirm={() => onConfirm()}
      onCancel={() => onCancel()}
      analytics={analytics}
    />
  );
}

/*
 * Passes its props to the shared confirmation modal in its dark look, and requires a test ID
 * prefix and an analytics prefix from the caller.
 */
import type { ComponentProps } from 'react';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';

type ConfirmationProps = ComponentProps<typeof ConfirmationModal>;

/**
 * Picked from the modal, so these types follow it.
 */
interface LiveRoomManagementConfirmModalProps
  extends Pick<
    ConfirmationProps,
    'visible' | 'title' | 'body' | 'cancelLabel' | 'confirmLabel' | 'disabled' | 'onCancel' | 'onConfirm'
  > {
  testIDPrefix: string;
  analyticsPrefix: string;
}

/** Asks before something is done to a person in a room. */
export const LiveRoomManagementConfirmModal = (props: LiveRoomManagementConfirmModalProps) => (
  <ConfirmationModal onDark {...props} />
);

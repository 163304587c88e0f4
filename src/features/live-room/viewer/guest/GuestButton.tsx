/*
 * Gives a viewer one footer button for the whole way onto a guest seat and back. The guest store's
 * phase is reduced to a status that picks the icon, the label and the sheet a press opens: the
 * application panel when idle, otherwise a sheet to cancel or leave. The host's invitation comes
 * from a second store and shows as a dialog that takes the place of either sheet.
 */
import { useState } from 'react';
import { useStore } from 'zustand';
import { ActionSheet } from '@/features/live-kit/dialogs/ActionSheet';
import { ConfirmDialog } from '@/features/live-kit/dialogs/ConfirmDialog';
import { CoGuestRequestPanel } from '@/features/live-kit/guests/CoGuestRequestPanel';
import { showToast } from '@/features/live-kit/toasts';
import { useTranslation } from '@/i18n';
import { hourglassOutline } from '@/ui/pictures/glyphs/hourglass-outline';
import { personAddOutline } from '@/ui/pictures/glyphs/person-add-outline';
import { personRemove } from '@/ui/pictures/glyphs/person-remove';
import { RoomFooterButton } from '../../screen/frame/RoomFooterButton';
import type { CoGuest } from './create-co-guest';
import { statusOf } from './guest-phase';

interface GuestButtonProps {
  liveID: string;
  guest: CoGuest;
  hostName: string;
  isMuted: boolean;
  /** The room is in view, and the viewer stays. */
  active: boolean;
}

/**
 * Each label serves twice: on the button, and as the single entry of the sheet that cancels or
 * leaves.
 */
const LOOKS = {
  IDLE: { icon: personAddOutline, label: 'coGuest.title' },
  USER_APPLYING: { icon: hourglassOutline, label: 'audience.cancelCoGuestApply' },
  CONNECTED: { icon: personRemove, label: 'audience.disconnectCoGuest' },
} as const;

/** The way onto a seat beside the host, and down again, with the host's own invitation. */
export function GuestButton({ liveID, guest, hostName, isMuted, active }: GuestButtonProps) {
  const { t } = useTranslation('liveKit');
  // Selecting the status rather than the phase saves renders: going from applying to joining keeps
  // USER_APPLYING, so nothing changes here.
  const status = useStore(guest.store, ({ phase }) => statusOf(phase));
  const { invitation } = useStore(guest.invitation);
  const isInvited = invitation !== null;
  const [sheet, setSheet] = useState<'apply' | 'leave' | null>(null);
  // Set during render, so React renders again before showing the sheet under the dialog. The check
  // on sheet ends the loop, and the sheet doesn't come back once the invitation is answered.
  if (isInvited && sheet) setSheet(null);
  const { icon, label } = LOOKS[status];

  function press() {
    if (!active) return;
    // Being muted bars only a new application; a muted viewer can still cancel one or leave the
    // seat.
    if (isMuted && status === 'IDLE') showToast(t('toast.messageSendMuted'));
    else setSheet(status === 'IDLE' ? 'apply' : 'leave');
  }
  const close = () => setSheet(null);
  return (
    <>
      <RoomFooterButton
        icon={icon}
        label={t(label)}
        analytics="live.audience.co_guest"
        onPress={press}
        tapGroup="live-co-guest"
      />
      <CoGuestRequestPanel
        visible={sheet === 'apply' && active}
        liveID={liveID}
        beforeCoGuest={guest.mayApply}
        onStatusChange={guest.followApplication()}
        onClose={close}
      />
      <ActionSheet
        visible={sheet === 'leave' && active && status !== 'IDLE'}
        itemList={[t(label)]}
        onSelect={() => {
          // The sheet closes at once, without waiting for the kit. leaveSeat looks at the phase
          // itself to choose between taking back an application and giving up the seat.
          close();
          void guest.leaveSeat();
        }}
        onCancel={close}
      />
      <ConfirmDialog
        visible={isInvited && active}
        message={t('anchor.coHostInvite', { name: hostName })}
        confirmText={t('anchor.accept')}
        cancelText={t('anchor.reject')}
        disabled={invitation?.step !== 'pending'}
        onConfirm={() => void guest.answerInvitation(true)}
        onCancel={() => void guest.answerInvitation(false)}
      />
    </>
  );
}

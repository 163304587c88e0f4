/*
 * Asks before a host closes the room and before a guest unfollows the host. Which question is
 * visible follows from the role and the open overlay, so the two can't show together. Confirming
 * starts the request, and the dialog goes away only once that has succeeded.
 */
import { useTranslation } from '@/i18n';
import { ConfirmationModal } from '@/ui/overlays/ConfirmationModal';
import type { useRoomClosing } from '../leaving/use-room-closing';
import type { useHostFollow } from '../people/use-host-follow';
import type { RoomKind } from './room-kinds';
import type { RoomOverlays } from './use-room-overlays';

interface RoomConfirmationsProps {
  kind: RoomKind;
  roomId: string;
  isHost: boolean;
  overlays: RoomOverlays;
  follow: ReturnType<typeof useHostFollow>;
  closing: ReturnType<typeof useRoomClosing>;
}

/** Before the room ends for everybody, and before the host is followed no more. */
export function RoomConfirmations({
  kind,
  roomId,
  isHost,
  overlays,
  follow,
  closing,
}: RoomConfirmationsProps) {
  const { t } = useTranslation('party');
  // The kind's closing texts are renamed, because the prop closing already holds the running state
  // and the request.
  const { analytics, testID, closing: texts } = kind;
  const { open, close } = overlays;

  // A falsy answer leaves the dialog open, so the host can try again or cancel.
  async function closeRoom() {
    if (await closing.closeRoom(roomId)) close();
  }

  async function unfollow() {
    if (await follow.unfollowHost()) overlays.closeOnly('unfollow');
  }

  // Both dialogs stay mounted and are switched by visible. While a request runs, its dialog is
  // disabled, which guards against a second confirmation.
  return (
    <>
      <ConfirmationModal
        onDark
        visible={isHost && open === 'close'}
        body={t(texts.body)}
        cancelLabel={t(texts.cancel)}
        confirmLabel={t(texts.confirm)}
        a11y={{ cancel: t(texts.cancelA11y), confirm: t(texts.confirmA11y) }}
        analytics={texts.analytics}
        destructive
        disabled={closing.isClosing}
        onCancel={close}
        onConfirm={() => void closeRoom()}
        testIDPrefix={`${testID}-host-close`}
      />
      <ConfirmationModal
        onDark
        visible={!isHost && open === 'unfollow'}
        body={t('voiceRoom.unfollowModal.description')}
        cancelLabel={t('voiceRoom.actions.cancel')}
        confirmLabel={t('voiceRoom.actions.unfollow')}
        a11y={{
          cancel: t('voiceRoom.a11y.cancelUnfollowHost'),
          confirm: t('voiceRoom.a11y.confirmUnfollowHost'),
        }}
        analytics={{
          cancel: `${analytics}.cancel_unfollow_host`,
          confirm: `${analytics}.confirm_unfollow_host`,
        }}
        disabled={follow.isUnfollowPending}
        onCancel={close}
        onConfirm={() => void unfollow()}
        testIDPrefix={`${testID}-unfollow`}
      />
    </>
  );
}

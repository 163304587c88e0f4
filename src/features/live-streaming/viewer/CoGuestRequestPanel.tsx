/*
 * Offers a viewer two ways to ask for a seat, by video or by sound, and sends the application once
 * the caller's check allows it.
 */
import { ActionSheet } from '@/features/live-kit/public/dialogs';
import { useCoGuestState } from '@/features/live-kit/public/seats';
import { showToast } from '@/features/live-kit/public/toasts';
import { useKitTranslation } from '@/i18n/live-kit';
import { useAsyncSingleFlight } from '@/ui/use-async-single-flight';
import type { GuestMedia, GuestStatus } from './create-co-guest';

interface CoGuestRequestPanelProps {
  visible: boolean;
  liveID: string;
  /** Whether the viewer may apply like this now. */
  beforeCoGuest: (media: GuestMedia) => Promise<boolean>;
  onStatusChange: (status: GuestStatus, media: GuestMedia) => void;
  onClose: () => void;
}

/**
 * Same order as the sheet's itemList, because the chosen index is looked up here: 0 gives 'video',
 * 1 gives 'mic'.
 */
const WAYS: GuestMedia[] = ['video', 'mic'];

/** How a viewer wants to join the host. */
export function CoGuestRequestPanel(props: CoGuestRequestPanelProps) {
  const { visible, liveID, beforeCoGuest, onStatusChange, onClose } = props;
  const { t } = useKitTranslation();
  const { applyForSeat } = useCoGuestState(liveID);
  // When the check says no, nothing is sent and onClose isn't called. Otherwise 'USER_APPLYING' is
  // reported before the request starts, so an 'IDLE' from onError comes after it.
  const { run: apply } = useAsyncSingleFlight(async (media: GuestMedia) => {
    if (!(await beforeCoGuest(media))) return;
    onStatusChange('USER_APPLYING', media);
    onClose();
    showToast(t('coGuest.waitingForAnchor'));
    void applyForSeat({ liveID, seatIndex: -1, timeout: 30, onError: () => onStatusChange('IDLE', media) });
  });
  return (
    <ActionSheet
      visible={visible}
      itemList={[t('coGuest.applyVideo'), t('coGuest.applyAudio')]}
      onSelect={(index) => void apply(WAYS[index] ?? 'video')}
      onCancel={onClose}
    />
  );
}

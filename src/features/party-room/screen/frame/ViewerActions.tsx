/*
 * Renders a viewer's heart, gift and share buttons. They come in a fragment, without a view of
 * their own, so they become direct items of the surrounding row and take its gap.
 */
import { useTranslation } from '@/i18n';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import { GiftButton } from '../../gifts/panel/GiftButton';
import { LiveRoomActionButton } from '../LiveRoomActionButton';
import { ShareButton } from './ShareButton';

/**
 * Renamed with a capital because JSX takes a lowercase tag for a built-in element.
 */
const { sendHeart: SendHeart } = partyRoomIcons;

/** By which the presses are counted. */
const ANALYTICS = {
  party: { heart: 'party.party_room.send_heart', share: 'party.party_room.share' },
  video: { heart: 'party.video_room.send_heart', share: 'party.video_room.audience_share' },
} as const;

interface ViewerActionsProps {
  /**
   * Chooses the analytics names and starts the gift button's test id: 'video' gives
   * 'video-room-gift-button'.
   */
  kind: keyof typeof ANALYTICS;
  roomId: string;
  shareLabel: string;
  onHeart: () => void;
  onShare: () => void;
}

/** What everybody but the host finds below a room's chat. */
export function ViewerActions({ kind, roomId, shareLabel, onHeart, onShare }: ViewerActionsProps) {
  const { t } = useTranslation('party');
  return (
    <>
      <LiveRoomActionButton
        variant="icon-only"
        accessibilityLabel={t('voiceRoom.a11y.sendHearts')}
        analytics={ANALYTICS[kind].heart}
        hitSlop={8}
        onPress={onHeart}
      >
        <SendHeart width={30} height={30} />
      </LiveRoomActionButton>
      <GiftButton roomId={roomId} testID={`${kind}-room-gift-button`} />
      <ShareButton label={shareLabel} analytics={ANALYTICS[kind].share} onPress={onShare} />
    </>
  );
}

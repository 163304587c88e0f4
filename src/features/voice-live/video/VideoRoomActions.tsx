/*
 * Draws the bottom row of buttons of a video room, with one set for the host and another for the
 * audience. The host opens overlays through `overlays`, while an audience member sends hearts and
 * gifts. Sharing is common to both, so its button is built once and placed in either branch.
 * Nothing is kept here: presses go out through the handlers and the overlays given by the parent.
 */
import { GiftButton } from '@/features/live-gifts/public/room-actions';
import { LiveRoomActionButton } from '@/features/rooms/public/action-button';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/colors';
import { Glyph } from '@/ui/Glyph';
import { ellipsisHorizontal } from '@/ui/glyphs/ellipsis-horizontal';
import { shareSocialOutline } from '@/ui/glyphs/share-social-outline';
import { partyBeautyIcons } from '@/ui/images/party-beauty-icons';
import { partyRoomIcons } from '@/ui/images/party-room-icons';
import { LiveRoomBottomActions } from '../room/frame/LiveRoomBottomActions';
import type { RoomOverlays } from '../room/use-room-overlays';

/**
 * Renamed with a capital, because JSX takes a lowercase tag for a native element and not for a
 * component.
 */
const { sendHeart: SendHeart } = partyRoomIcons;
const { entry: Beauty } = partyBeautyIcons;

interface VideoRoomActionsProps {
  roomId: string;
  isHost: boolean;
  /**
   * Used in the host's branch alone, as `onHeart` and `roomId` are in the audience's.
   */
  overlays: RoomOverlays;
  onHeart: () => void;
  onShare: () => void;
}

export function VideoRoomActions({ roomId, isHost, overlays, onHeart, onShare }: VideoRoomActionsProps) {
  const { t } = useTranslation('party');
  // A plain function that returns an element, so it is called and not used as a tag. The argument
  // keeps the presses apart: a host's is logged as `party.video_room.share`, an audience member's
  // as `party.video_room.audience_share`.
  const share = (analytics: string) => (
    <LiveRoomActionButton
      variant="round"
      accessibilityLabel={t('videoRoom.a11y.share')}
      analytics={analytics}
      onPress={onShare}
    >
      <Glyph of={shareSocialOutline} size={20} color={PALETTE.white} />
    </LiveRoomActionButton>
  );
  // `overlays.showSettings` is handed over without its object, so it must work without `this`.
  return (
    <LiveRoomBottomActions testID="video-room-bottom-actions">
      {isHost ? (
        <>
          <LiveRoomActionButton
            variant="round"
            accessibilityLabel={t('videoRoom.a11y.beauty')}
            analytics="party.video_room.open_beauty"
            onPress={() => overlays.show('beauty')}
          >
            <Beauty width={20} height={20} color={PALETTE.white} />
          </LiveRoomActionButton>
          {share('party.video_room.share')}
          <LiveRoomActionButton
            variant="round"
            accessibilityLabel={t('videoRoom.a11y.settings')}
            analytics="party.video_room.open_settings"
            onPress={overlays.showSettings}
          >
            <Glyph of={ellipsisHorizontal} size={20} color={PALETTE.white} />
          </LiveRoomActionButton>
        </>
      ) : (
        <>
          <LiveRoomActionButton
            variant="icon-only"
            accessibilityLabel={t('voiceRoom.a11y.sendHearts')}
            analytics="party.video_room.send_heart"
            hitSlop={8}
            onPress={onHeart}
          >
            <SendHeart width={30} height={30} />
          </LiveRoomActionButton>
          <GiftButton roomId={roomId} testID="video-room-gift-button" />
          {share('party.video_room.audience_share')}
        </>
      )}
    </LiveRoomBottomActions>
  );
}

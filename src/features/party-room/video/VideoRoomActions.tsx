/*
 * Draws the bottom row of buttons in a video room, in one of two sets. The host gets beauty, share
 * and settings, where beauty and settings open through `overlays`; everybody else gets
 * `ViewerActions`, which receives the heart and share callbacks. The component keeps no state of
 * its own, so what a press does is decided by the parent.
 */
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { partyBeautyIcons } from '@/ui/pictures/images/party-beauty-icons';
import { LiveRoomBottomActions } from '../screen/frame/LiveRoomBottomActions';
import { ShareButton } from '../screen/frame/ShareButton';
import { ViewerActions } from '../screen/frame/ViewerActions';
import { LiveRoomActionButton } from '../screen/LiveRoomActionButton';
import type { RoomOverlays } from '../screen/use-room-overlays';

/**
 * Renamed with a capital because JSX takes a lowercase tag for a built-in element, not a
 * component.
 */
const { entry: Beauty } = partyBeautyIcons;

interface VideoRoomActionsProps {
  roomId: string;
  isHost: boolean;
  /**
   * Used only in the host's set, while `roomId` and `onHeart` serve only the viewers'.
   */
  overlays: RoomOverlays;
  onHeart: () => void;
  onShare: () => void;
}

export function VideoRoomActions({ roomId, isHost, overlays, onHeart, onShare }: VideoRoomActionsProps) {
  const { t } = useTranslation('party');
  // Shared by both sets, so the share button reads the same to host and viewers.
  const shareLabel = t('videoRoom.a11y.share');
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
          <ShareButton label={shareLabel} analytics="party.video_room.share" onPress={onShare} />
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
        <ViewerActions
          kind="video"
          roomId={roomId}
          shareLabel={shareLabel}
          onHeart={onHeart}
          onShare={onShare}
        />
      )}
    </LiveRoomBottomActions>
  );
}

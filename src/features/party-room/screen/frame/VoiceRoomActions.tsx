/*
 * Puts together the buttons below a voice room's chat according to role and seat. The host gets
 * the invitation and the settings, everybody else the viewer's buttons. The microphone does not
 * depend on the role: whoever holds a seat has it. Presses go to the overlays, to the seats object
 * or to the two callbacks.
 */
import type { VoiceRoomSnapshot } from '@orlavo/shared-types/voice-room';
import { useTranslation } from '@/i18n';
import { PALETTE } from '@/ui/look/colors';
import { Glyph } from '@/ui/pictures/Glyph';
import { ellipsisHorizontal } from '@/ui/pictures/glyphs/ellipsis-horizontal';
import { partyRoomIcons } from '@/ui/pictures/images/party-room-icons';
import type { useRoomSeats } from '../../seats/use-room-seats';
import { LiveRoomActionButton } from '../LiveRoomActionButton';
import type { RoomOverlays } from '../use-room-overlays';
import { LiveRoomBottomActions } from './LiveRoomBottomActions';
import { ViewerActions } from './ViewerActions';

/**
 * Capitals are needed for JSX to treat these icons as components.
 */
const { invite: Invite, microphone: Microphone, microphoneSlash: MicrophoneSlash } = partyRoomIcons;

interface VoiceRoomActionsProps {
  snapshot: VoiceRoomSnapshot;
  isHost: boolean;
  /**
   * Supplies the user's own seat together with the busy flag and the toggle that belong to it.
   */
  seats: ReturnType<typeof useRoomSeats>;
  overlays: RoomOverlays;
  onHeart: () => void;
  onShare: () => void;
}

export function VoiceRoomActions({
  snapshot,
  isHost,
  seats,
  overlays,
  onHeart,
  onShare,
}: VoiceRoomActionsProps) {
  const { t } = useTranslation('party');
  // Without a seat there is nothing to mute, and the microphone button is left out altogether.
  const { ownSeat } = seats;
  // The icon shows the present state, the label names what a press will do: a muted seat has the
  // slashed microphone and the label for unmuting. Analytics likewise gets the state before the
  // press, so muted: true counts an unmuting. The button is disabled while a change is under way,
  // which keeps a second press from toggling on the strength of an outdated seat.
  const MicrophoneIcon = ownSeat?.muted ? MicrophoneSlash : Microphone;
  return (
    <LiveRoomBottomActions testID="party-room-bottom-actions">
      {isHost && (
        <LiveRoomActionButton
          variant="icon-only"
          accessibilityLabel={t('voiceRoom.a11y.inviteRoom')}
          analytics="party.party_room.copy_invite_link"
          onPress={() => overlays.showInvite()}
        >
          <Invite width={26} height={26} color={PALETTE.white} />
        </LiveRoomActionButton>
      )}
      {ownSeat && (
        <LiveRoomActionButton
          variant="round"
          accessibilityLabel={t(
            ownSeat.muted ? 'voiceRoom.a11y.microphoneUnmute' : 'voiceRoom.a11y.microphoneMute',
          )}
          analytics={{ name: 'party.party_room.toggle_microphone', params: { muted: ownSeat.muted } }}
          disabled={seats.isMicrophoneBusy}
          onPress={() => seats.toggleMicrophone(ownSeat)}
        >
          <MicrophoneIcon width={20} height={20} color={PALETTE.white} />
        </LiveRoomActionButton>
      )}
      {isHost ? (
        <LiveRoomActionButton
          variant="round"
          accessibilityLabel={t('voiceRoom.a11y.openSettings')}
          analytics="party.party_room.open_settings"
          onPress={overlays.showSettings}
        >
          <Glyph of={ellipsisHorizontal} size={20} color={PALETTE.white} />
        </LiveRoomActionButton>
      ) : (
        <ViewerActions
          kind="party"
          roomId={snapshot.room.roomId}
          shareLabel={t('voiceRoom.a11y.inviteRoom')}
          onHeart={onHeart}
          onShare={onShare}
        />
      )}
    </LiveRoomBottomActions>
  );
}

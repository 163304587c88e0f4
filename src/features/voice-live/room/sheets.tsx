/*
 * Fixes the props of four sheets that render nothing for now: each returns null whatever it is
 * given. Callers can already mount them and have their props checked by the types, but no callback
 * passed in is called from here.
 */
import type { VoiceRoomMediaMode } from '@orlavo/shared-types/voice-room';
import type { VoiceRoomManagementAudienceItem } from '@orlavo/shared-types/voice-room-management';
import type { LocalSeatReservation } from '../seats/seat-items';
import type { RoomPerson } from './use-room-overlays';

// The sheets over the rooms, until they are built.

interface SheetProps {
  /**
   * Common to the four sheets. Each adds its own props by intersection, and the ids that may be
   * null let a sheet stay mounted before its room, host or person is known.
   */
  visible: boolean;
  onClose: () => void;
}

export function LiveRoomHostProfileSheet(
  _props: SheetProps & {
    hostUserId: string | null;
    fallbackName: string;
    fallbackAvatarUrl?: string | null;
    management?: { onOpen: () => void };
  },
) {
  return null;
}

export function VoiceRoomManagementInviteSheet(
  _props: SheetProps & {
    roomId: string | null;
    seatIndex: number | null;
    onCopyLink: () => void;
    onUserPress?: (item: VoiceRoomManagementAudienceItem) => void;
    onReservationChange?: (reservation: LocalSeatReservation | null) => void;
  },
) {
  return null;
}

export function VoiceRoomManagementAudienceSheet(
  _props: SheetProps & {
    roomId: string | null;
    onUserPress?: (item: VoiceRoomManagementAudienceItem) => void;
  },
) {
  return null;
}

export function LiveRoomUserManagementSheet(
  _props: SheetProps & {
    roomId: string | null;
    target: RoomPerson | null;
    mediaMode: VoiceRoomMediaMode;
    onActionCompleted?: (endpoint: string) => Promise<void> | void;
  },
) {
  return null;
}

import type { RealtimeCallParticipant, RealtimeCallSession } from '@orlavo/shared-types/realtime-call';
import type { Call } from './call';
import {
  getLatestParticipantRoomEnteredAtTimestamp,
  hasParticipantEnteredRoom,
  hasRemoteRoomEnteredParticipant,
} from './participants';

/** An answer's delay must not move the timer. What differs by more is a clock that has jumped. */
const LONGEST_USUAL_DELAY_MS = 15_000;

/** Who is in the call, and since when both have been. */
export function createPresence(call: Call) {
  const { clock, userId } = call.dependencies;
  let participants: RealtimeCallParticipant[] = [];
  let hasMetRemote = false;
  /** From then on the media say who is there: the server remembers somebody as entered after they have left. */
  let hasMediaReported = false;

  return {
    get participants() {
      return participants;
    },
    /** Whether the other side has ever been there. */
    get hasMetRemote() {
      return hasMetRemote;
    },

    know(listed: RealtimeCallParticipant[]) {
      participants = listed;
    },

    /** Tells whether the other side has entered the room. */
    sync({ participants: listed, serverNow }: RealtimeCallSession): boolean {
      participants = listed;
      const hasRemoteEntered = hasRemoteRoomEnteredParticipant(participants, userId);
      hasMetRemote ||= hasRemoteEntered;
      if (hasRemoteEntered && !hasMediaReported) call.publish({ isRemoteUserPresent: true });

      const startedAt = getLatestParticipantRoomEnteredAtTimestamp(participants);
      const haveBothEntered = participants.filter(hasParticipantEnteredRoom).length === 2;
      if (startedAt && haveBothEntered) {
        const onDevice = startedAt + (serverNow ? clock.now() - Date.parse(serverNow) : 0);
        const moved = Math.abs(onDevice - (call.state.callStartedAtTimestamp ?? 0));
        if (moved > LONGEST_USUAL_DELAY_MS) call.publish({ callStartedAtTimestamp: onDevice });
      }
      return hasRemoteEntered;
    },

    noteRemoteJoined() {
      hasMetRemote = hasMediaReported = true;
      call.publish({ isRemoteUserPresent: true });
    },

    noteRemoteLeft() {
      hasMediaReported = true;
      call.publish({ isRemoteUserPresent: false, remoteNetworkQuality: 'unknown' });
    },

    /** The call goes on in the user's other window, which shows its summary. */
    forgetRemote() {
      hasMetRemote = false;
    },
  };
}

export type Presence = ReturnType<typeof createPresence>;

/*
 * Opens, re-enters and ends a host's voice room through the SDK kit. Opening, entering and ending
 * begin by comparing the SDK's current user and room with the binding, since the device may have
 * moved on to another account or room. The microphone is opened on the side after opening or
 * entering, so its failure becomes a message and not a failed room.
 */
import type { HostKit } from '@/features/live-kit/session/host-kit';
import { getLiveSessionSnapshot } from '@/features/live-kit/session/live-session';
import { sayGoodbye, tell } from '../../voice-only/tell';
import type { LivePageBinding, LiveStartInput } from '../live-page-business';
import { answered, type HostedRoom, LiveStartFailure } from './hosted-room';

const VOICE_TEMPLATE = 70;
const SEAT_MODES = { apply: 'APPLY', free: 'FREE' } as const;

/** The SDK's description of a voice room. */
function describe(binding: LivePageBinding, { title, coverUrl }: LiveStartInput) {
  const { providerRoomId, voiceConfig, isPublicVisible } = binding;
  // Thrown before the SDK is asked, so no room can have been made and the outcome is a definite
  // failure.
  if (!voiceConfig) throw new LiveStartFailure('failed');
  return {
    liveID: providerRoomId,
    liveName: title,
    ...(coverUrl && { coverURL: coverUrl }),
    isPublicVisible,
    isSeatEnabled: true,
    keepOwnerOnSeat: voiceConfig.keepOwnerOnSeat,
    maxSeatCount: voiceConfig.seatCount,
    seatMode: SEAT_MODES[voiceConfig.seatMode],
    seatLayoutTemplateID: VOICE_TEMPLATE,
  };
}

export function createVoiceLive(kit: HostKit): HostedRoom {
  async function openMicrophone(isWanted: () => boolean) {
    try {
      await answered((callbacks) => kit.openLocalMicrophone({ isActive: isWanted, ...callbacks }));
    } catch {
      if (isWanted()) tell('microphoneFailed');
    }
  }

  return {
    async open(binding, input, isWanted) {
      const { userID, liveID } = getLiveSessionSnapshot();
      // Being in any room, even this one, rules out opening; `enter` is the way back into it.
      if (binding.ownerUserId !== userID || liveID) throw new LiveStartFailure('failed');
      const liveInfo = describe(binding, input);
      await answered((callbacks) => kit.createLive({ liveInfo, ...callbacks })).catch((error) => {
        // Once the request is out, an error leaves open whether a room was made.
        throw new LiveStartFailure('unknown', error);
      });
      void openMicrophone(isWanted);
    },

    async enter({ providerRoomId, ownerUserId }, isWanted) {
      const { userID, liveID } = getLiveSessionSnapshot();
      if (ownerUserId !== userID) throw new Error('VOICE_OWNER_MISMATCH');
      if (liveID && liveID !== providerRoomId) throw new Error('OTHER_ROOM_ACTIVE');
      if (!liveID) await answered((callbacks) => kit.joinLive({ liveID: providerRoomId, ...callbacks }));
      void openMicrophone(isWanted);
      // `liveID` still holds the value from before the join, so a host who had to join gets
      // 'reentry' although the SDK has answered the join by now.
      return liveID ? 'reused' : 'reentry';
    },

    async end({ providerRoomId, ownerUserId }) {
      const { userID, liveID } = getLiveSessionSnapshot();
      // Whatever room the device is in now isn't this one.
      if (userID !== ownerUserId || (liveID && liveID !== providerRoomId)) return;
      await answered((callbacks) => kit.endLive(callbacks));
    },

    tell(notice) {
      if (notice === 'exitFailed') tell(notice);
      else sayGoodbye(notice);
    },
  };
}

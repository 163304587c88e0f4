/*
 * Builds a function that takes the user out of an open room so that a voice call can have the
 * microphone. The server is told first, then the audio driver and a ready chat are let go, and the
 * local room state is cleared last. One hand-over runs at a time, and further calls share its
 * promise. After each awaited step it checks that the sign-in and the active room are still those
 * it began with.
 */
import type { VoiceRoomChatAccess, VoiceRoomMediaMode } from '@orlavo/shared-types/voice-room';
import { ApiError } from '@/services/api';
import { captureAuthGeneration } from '@/services/auth';
import { getUserId } from '@/store/auth.store';
import type { VoiceRoomRtcDriver } from '../media/rtc-driver';
import { noteHandOver } from '../runtime/hand-over';
import { clearActiveVoiceRoom } from '../runtime/room';
import { getActiveRoom, getActiveRoomId, useVoiceRoomRuntimeStore } from '../runtime/room-state';

interface HandOverPorts {
  leaveRoom(roomId: string): Promise<unknown>;
  loadDriver(mediaMode: VoiceRoomMediaMode): Promise<Pick<VoiceRoomRtcDriver, 'leaveForRealtimeCall'>>;
  disconnectChat(chat: Extract<VoiceRoomChatAccess, { status: 'ready' }>): Promise<void>;
}

const hostError = () =>
  new ApiError('Please close the live room before answering.', {
    code: 'MASTER_LIVE_HOST_BUSY',
    status: 409,
  });

const switchError = () =>
  new ApiError('The live session could not be released for a voice call.', {
    code: 'MASTER_LIVE_PARTICIPATION_ACTIVE',
    status: 409,
  });

/** Gives the microphone to a voice call: the user leaves the room, unless they host it. */
export function createCallHandOver(ports: HandOverPorts) {
  let running: { isCurrent(): boolean; end: Promise<void> } | null = null;

  async function release(isCurrent: () => boolean) {
    // Read before the first await, so the later steps use the media mode and chat of the room
    // being left, whatever the store holds by then.
    const { activeEnvelope, activeRoomMediaMode } = useVoiceRoomRuntimeStore.getState();
    const room = getActiveRoom();
    if (room?.status !== 'open') return;
    if (room.hostUserId === getUserId()) throw hostError();

    const check = () => {
      if (!isCurrent()) throw switchError();
    };
    await ports.leaveRoom(room.roomId);
    check();
    const driver = await ports.loadDriver(activeRoomMediaMode);
    check();
    await driver.leaveForRealtimeCall().catch(() => {
      throw switchError();
    });
    check();
    if (activeEnvelope?.chat.status === 'ready') await ports.disconnectChat(activeEnvelope.chat);
    check();
    clearActiveVoiceRoom();
  }

  return function releaseRoomForCall(): Promise<void> {
    // A second caller joins the running release, but is refused if the account or room has changed
    // since it began.
    if (running) return running.isCurrent() ? running.end : Promise.reject(switchError());
    const roomId = getActiveRoomId();
    const signIn = captureAuthGeneration();
    const isCurrent = () => signIn.isCurrent() && getActiveRoomId() === roomId;
    const end = release(isCurrent).finally(() => {
      running = null;
    });
    // The finally above can't clear this too early: promise callbacks wait until the running code
    // has ended.
    running = { isCurrent, end };
    noteHandOver(end);
    return end;
  };
}

import { logVoiceRoomError } from '../runtime/log';
import { updateActiveVoiceRoomChat } from '../runtime/room';
import type { RoomContext, RoomState } from './room-context';
import { watcher } from './run-watchers';

const FIRST_PAUSE_MS = 2000;
const LONGEST_PAUSE_MS = 30_000;

/**
 * Asks for the chat of a room until it is ready, and anew while it forbids writing for no reason that is known.
 * Where there is no group yet, asking at once is of no use.
 */
export const chatAccess = (context: RoomContext) =>
  watcher(
    ({ open }: RoomState) => {
      if (!open) return null;
      const { status } = open.envelope.chat;
      return (status !== 'ready' || open.whyNotWrite === 'connecting') && [open.roomId, status];
    },
    ([roomId, status]) => {
      const { clock, rooms } = context;
      let isOver = false;
      let isAsking = false;
      let pauseMs = FIRST_PAUSE_MS;
      let cancel = () => {};

      function schedule() {
        cancel = clock.at(clock.now() + pauseMs, ask);
        pauseMs = Math.min(pauseMs * 2, LONGEST_PAUSE_MS);
      }

      async function ask() {
        if (isAsking) return;
        isAsking = true;
        cancel();
        try {
          const access = await rooms.joinVoiceRoomChat(roomId);
          if (!isOver) updateActiveVoiceRoomChat(access);
        } catch (error) {
          if (!isOver) logVoiceRoomError('runtime:chat-join:failure', error, { roomId });
        }
        isAsking = false;
        if (!isOver) schedule();
      }

      context.askForChat = () => void ask();
      if (status === 'pending') schedule();
      else void ask();
      return () => {
        isOver = true;
        context.askForChat = () => {};
        cancel();
      };
    },
  );

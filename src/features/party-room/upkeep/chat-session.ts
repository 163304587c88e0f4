/*
 * Connects the room's group chat, fills in its first lines and history, and connects again when
 * the connection or its lease changes. The watcher's first function reduces the room to a key, and
 * the second runs one session for that key and returns its end. Within a session connect is the
 * one way in: it lets a single attempt run at a time, and failures lead to a later retry. As its
 * steps wait on the network, they check isOver after waiting before they touch the room.
 */
import type { VoiceRoomJoinEnvelope } from '@orlavo/shared-types/voice-room';
import type { ReadyVoiceRoomChat } from '../chat/VoiceRoomChatService';
import { appendVoiceRoomChatMessages } from '../runtime/chat';
import { logVoiceRoomDebug, logVoiceRoomError } from '../runtime/log';
import { updateActiveVoiceRoomChat } from '../runtime/room';
import type { VoiceRoomChatMessage } from '../runtime/room-state';
import type { RoomContext, RoomState } from './room-context';
import { watcher } from './run-watchers';
import { buildInitialRoomSystemMessages } from './system-messages';

const FIRST_PAGE = { cursor: null, pageSize: 20 };
const NEEDS_RECONNECT = ['disconnected', 'tokenWillExpire', 'tokenDidExpire'];
const FIRST_RETRY_MS = 2000;
const LONGEST_RETRY_MS = 30_000;

const ignore = () => {};

/** Keeps the room's group chat connected. Another group, another token or the user's word start it anew. */
export function chatSession(context: RoomContext) {
  // Held outside the session, so a new session in the same opening of a room shows the same first
  // lines. The creation time is part of it because a room's id alone wouldn't tell two openings
  // apart.
  let opening = '';
  let firstLines: VoiceRoomChatMessage[] = [];

  // What was said since stays below them, however often the chat connects.
  function getFirstLines(envelope: VoiceRoomJoinEnvelope) {
    const { roomId, createdAt } = envelope.snapshot.room;
    if (opening !== `${roomId}:${createdAt}`) firstLines = buildInitialRoomSystemMessages(envelope);
    opening = `${roomId}:${createdAt}`;
    return firstLines;
  }

  return watcher(
    ({ open, accessToken, takeoverReturns }: RoomState) => {
      const chat = open?.envelope.chat;
      if (!open || chat?.status !== 'ready') return null;
      // Only what identifies the group and its user. A new signature for the same chat is not part
      // of it, so renewed credentials don't end the session that has just fetched them.
      const group = [chat.credentials.sdkAppId, chat.chatRoomId, chat.conversationId, chat.chatUserId].join(
        ':',
      );
      return [open.roomId, group, accessToken, takeoverReturns];
    },
    ([roomId]) => {
      const { clock, rooms, chat: service } = context;
      // The key has no credentials, so the whole chat is read from the open room. It may have
      // changed since the key was made, hence the second look at its status.
      const held = context.getOpenRoom()?.envelope.chat;
      if (held?.status !== 'ready') return undefined;
      const chat: ReadyVoiceRoomChat = held;
      let isOver = false;
      let isConnecting = false;
      let isDueAgain = false;
      let retryAfterMs = FIRST_RETRY_MS;
      let cancelRetry = ignore;
      let unsubscribe = ignore;

      // Catches its own errors: a history that can't be read is logged but doesn't count as a
      // failed connection.
      async function readHistory(read: 'fetchLocalHistory' | 'fetchHistory') {
        try {
          const { messages } = await service[read](chat, FIRST_PAGE);
          if (!isOver) appendVoiceRoomChatMessages(messages);
        } catch (error) {
          if (!isOver) logVoiceRoomError('runtime:chat:history:failure', error, { roomId, read });
        }
      }

      async function open() {
        // Asks for access at every connect, so the service gets current credentials and not those
        // the session began with.
        const access = await rooms.joinVoiceRoomChat(roomId);
        if (isOver) return;
        updateActiveVoiceRoomChat(access);
        // If the room has another chat now, that has started this anew.
        if (isOver || access.status !== 'ready') return;
        await service.connect(access);
        // Read again after connecting, because the room may have been left or updated meanwhile.
        const envelope = context.getOpenRoom()?.envelope;
        if (isOver || !envelope) return;
        appendVoiceRoomChatMessages(getFirstLines(envelope));
        unsubscribe = service.subscribe(chat, {
          onConnectionEvent: (event) => {
            if (NEEDS_RECONNECT.includes(event)) void connect();
          },
          onMessages: appendVoiceRoomChatMessages,
        });
        logVoiceRoomDebug('runtime:chat:connect:success', { roomId });
        // Connected, so the next failure starts again with the short pause.
        retryAfterMs = FIRST_RETRY_MS;
        void readHistory('fetchLocalHistory');
        void readHistory('fetchHistory');
      }

      async function connect({ onlyWhenDisconnected = false } = {}) {
        // Two devices that both came back would throw each other out for ever.
        if (isOver || isConnecting || context.getTakeover().isTakenOver) return;
        isConnecting = true;
        // A retry that is still planned would otherwise connect a second time after this attempt.
        cancelRetry();
        try {
          // Used where a working connection should be left alone. The return still passes through
          // finally, which frees the way for the next attempt.
          if (onlyWhenDisconnected && (await service.isConnected())) return;
          // The old subscription ends before a new one begins, or messages would arrive twice.
          unsubscribe();
          unsubscribe = ignore;
          await open();
        } catch (error) {
          // A finished session must not plan a retry, since its end has already cancelled the
          // timer.
          if (isOver) return;
          logVoiceRoomError('runtime:chat:connect-or-history:failure', error, { roomId });
          cancelRetry = clock.at(clock.now() + retryAfterMs, () => void connect());
          // Failures in a row wait 2, 4, 8 and 16 seconds, and from then on 30.
          retryAfterMs = Math.min(retryAfterMs * 2, LONGEST_RETRY_MS);
        } finally {
          // Cleared before the repeat below, which would otherwise return at once.
          isConnecting = false;
          if (isDueAgain) {
            isDueAgain = false;
            void connect();
          }
        }
      }

      const stopFollowingLease = service.subscribeToLeaseState(() => {
        // What is under way may still be using the old credentials.
        isDueAgain = isConnecting;
        // Returns at once if an attempt is under way. The mark set above then starts another when
        // that one ends.
        void connect();
      });
      // Lets other parts of the upkeep ask for a reconnect. The end puts back a function that does
      // nothing, so a late call can't reach a finished session.
      context.reconnectChat = (options) => void connect(options);
      void connect();

      return () => {
        // Set first, so an attempt that is still waiting stops at its next check.
        isOver = true;
        context.reconnectChat = ignore;
        stopFollowingLease();
        cancelRetry();
        unsubscribe();
        service.disconnect(chat).catch((error) => {
          logVoiceRoomError('runtime:chat:disconnect:failure', error, { roomId });
        });
      };
    },
  );
}

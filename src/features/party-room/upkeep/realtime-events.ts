/*
 * Subscribes to one room's socket for one user and turns what arrives into store updates, chat
 * lines and toasts. The watcher opens the subscription as soon as both a user and a room id exist,
 * and closes it when either changes. Events enter through `receive`; those without a case of their
 * own go on to `applyDelta`, which asks `repair` for a full snapshot when it meets a gap. Answers
 * that come after an await are checked against `isCurrent`, so a run that has ended doesn't write
 * into the next room. While it lives, the run also lends its socket to `context.sendHeartbeat`.
 */
import type { VoiceRoomSnapshot, VoiceRoomStateDelta } from '@orlavo/shared-types/voice-room';
import type { VoiceRoomManagementRestrictionUpdatedEvent } from '@orlavo/shared-types/voice-room-management';
import { getErrorStatus } from '@/core/failure';
import { createSingleFlight } from '@/ui/press/single-flight';
import {
  appendVoiceRoomAudiencePreview,
  recordVoiceRoomLikeBurst,
  removeVoiceRoomAudiencePreview,
} from '../runtime/audience';
import { appendVoiceRoomChatMessages, clearVoiceRoomChatMessages } from '../runtime/chat';
import { getHandOver } from '../runtime/hand-over';
import { logVoiceRoomError } from '../runtime/log';
import {
  applyVoiceRoomStateDelta,
  clearActiveVoiceRoom,
  consumePendingSelfVoiceRoomSeatLeave,
  updateActiveVoiceRoomSnapshot,
} from '../runtime/room';
import { getActiveSnapshot } from '../runtime/room-state';
import type { RoomEvent } from '../server/socket/read-event';
import { createAudiencePreview } from './audience-preview';
import { createReopening } from './reopened-room';
import { putOut, type RoomContext, type RoomState, renewEnvelope } from './room-context';
import { watcher } from './run-watchers';
import { buildPresenceEnteredSystemMessage } from './system-messages';

const MAX_SEEN = 100;

const RESTRICTION_TEXTS = {
  chat_mute: {
    on: 'voiceRoom.toast.managementChatMuted',
    off: 'voiceRoom.toast.managementChatUnmuted',
  },
  mic_ban: {
    on: 'voiceRoom.toast.managementMicBanned',
    off: 'voiceRoom.toast.managementMicUnbanned',
  },
} as const;

/** Follows the active room, open or closed: a closed one may open again. */
export function realtimeEvents(context: RoomContext) {
  // Kept outside the watcher, so an event id stays known when the user changes rooms and a new run
  // starts.
  const seenRestrictions = new Set<string>();

  function tellRestriction({ eventId, payload }: VoiceRoomManagementRestrictionUpdatedEvent) {
    if (seenRestrictions.has(eventId)) return;
    seenRestrictions.add(eventId);
    if (payload.kind === 'chat_mute') context.chatMute.take(payload.active);
    // A Set iterates in the order of insertion, so the first entry is the oldest. The 101st id
    // pushes out the first, and the set stays at 100.
    const [oldest] = seenRestrictions;
    if (seenRestrictions.size > MAX_SEEN && oldest) seenRestrictions.delete(oldest);
    context.tell(RESTRICTION_TEXTS[payload.kind][payload.active ? 'on' : 'off']);
  }

  // Neither the room's status nor its envelope is watched: closing, reopening or a new token
  // leaves this subscription running.
  return watcher(
    ({ userId, roomId }: RoomState) => userId && roomId && [userId, roomId],
    ([userId, roomId]) => {
      let isOver = false;
      const isCurrent = () => !isOver;
      const preview = createAudiencePreview(context, roomId, isCurrent);
      const joinReopened = createReopening(context, { userId, roomId, isCurrent });
      const repairing = createSingleFlight(() => {});
      const joiningAudience = createSingleFlight(() => {});

      // A reopened room has another channel: it takes a new envelope, and not only the news of it.
      function takeSnapshot(snapshot: VoiceRoomSnapshot) {
        // The status has to be read before the store is written, since the update would replace
        // the `closed` that reveals a reopening. `joinReopened` fetches the room itself, so this
        // snapshot is dropped.
        const isReopened = snapshot.room.status === 'open' && getActiveSnapshot()?.room.status === 'closed';
        if (isReopened) void joinReopened();
        else updateActiveVoiceRoomSnapshot(snapshot);
      }

      function repair() {
        return repairing.run(async () => {
          try {
            const snapshot = await context.rooms.getVoiceRoom(roomId);
            if (isCurrent()) takeSnapshot(snapshot);
          } catch (error) {
            // Only a 404 ends the room. After any other failure the store stays as it was, until
            // the next gap, reconnect or socket error calls for a repair.
            if (isCurrent() && getErrorStatus(error) === 404) endGoneRoom();
          }
        });
      }

      // The server knows the room no more, and will never say that it has closed.
      function endGoneRoom() {
        // A room that is already closed is cleared without a word; only an open one gets the text
        // about its end.
        const room = context.getOpenRoom();
        if (!room) clearActiveVoiceRoom();
        else putOut(context, `voiceRoom.ended.${room.mediaMode === 'video' ? 'title' : 'voiceTitle'}`);
      }

      function joinAsAudience() {
        return joiningAudience.run(async () => {
          // A hand-over under way finishes first, so that its result and this join don't cross.
          // The room may have changed during the wait, hence the check that follows.
          await getHandOver();
          if (!isCurrent()) return;
          try {
            const envelope = await context.rooms.joinVoiceRoom(roomId);
            if (isCurrent() && context.getOpenRoom()) renewEnvelope(envelope);
          } catch (error) {
            logVoiceRoomError('runtime:removed-seat-audience-join:failure', error, { roomId });
          }
        });
      }

      function applyDelta(delta: VoiceRoomStateDelta) {
        // Read before the delta is applied: the lost seat shows only in the difference between
        // this state and the one after it.
        const before = context.getOpenRoom();
        const result = applyVoiceRoomStateDelta(delta);
        if (result === 'gap') void repair();
        if (result !== 'applied' || delta.type !== 'voice-room.state.seat.left') return;

        const hasLostSeat = before?.ownSeat && !context.getOpenRoom()?.ownSeat;
        if (!hasLostSeat || before.envelope.rtcRole !== 'broadcaster' || !before.ownSeat) return;
        // The pending leave is looked up first, so it is consumed even when a hand-over would
        // already explain the lost seat.
        const isOwnChoice =
          consumePendingSelfVoiceRoomSeatLeave(roomId, before.ownSeat.seatIndex) || getHandOver() !== null;
        const { reason, targetUserId } = delta.payload;
        // A microphone ban has its own text in `RESTRICTION_TEXTS`, so the general one about
        // removal is left out for the banned user.
        const isToldAnyway = reason === 'mic_banned' && targetUserId === userId;
        if (!isOwnChoice && !isToldAnyway) context.tell('voiceRoom.toast.removedFromMic');
        // Whoever gave up the seat by choice also joins again, because the envelope they hold is
        // still a broadcaster's.
        void joinAsAudience();
      }

      function receive(event: RoomEvent) {
        switch (event.type) {
          case 'voice-room.management.updated':
            if (context.getOpenRoom() && event.payload.targetUserId === userId) tellRestriction(event);
            return;
          case 'voice-room.reaction.likes': {
            const { senderAvatarUrl = null, ...likes } = event.payload;
            if (likes.senderUserId !== userId) recordVoiceRoomLikeBurst({ ...likes, senderAvatarUrl });
            return;
          }
          case 'voice-room.chat.cleared':
            return clearVoiceRoomChatMessages(Date.parse(event.sentAt));
          case 'voice-room.chat.ready':
            return context.askForChat();
          case 'voice-room.presence.user.entered': {
            const { userId: enteredId, userName, userAvatarUrl: avatarUrl = null } = event.payload;
            // The user's own entry goes into the preview as well, but gets no chat line.
            appendVoiceRoomAudiencePreview(roomId, { userId: enteredId, displayName: userName, avatarUrl });
            preview.repeatIfRunning();
            if (enteredId === userId) return;
            const entry = { roomId, userId: enteredId, userName, avatarUrl, sentAt: event.sentAt };
            return appendVoiceRoomChatMessages([buildPresenceEnteredSystemMessage(entry)]);
          }
          case 'voice-room.presence.user.left': {
            const { userId: leftId, reason } = event.payload;
            // Only a removal or a block puts the user out. If they left for another reason, they
            // are taken off the preview like anybody else.
            if (leftId === userId && (reason === 'removed' || reason === 'blocked')) {
              const isBlocked = reason === 'blocked';
              return putOut(
                context,
                isBlocked ? 'voiceRoom.toast.removedByBlock' : 'voiceRoom.toast.removedFromRoom',
              );
            }
            preview.repeatIfRunning();
            if (removeVoiceRoomAudiencePreview(roomId, leftId)) preview.refresh();
            return;
          }
          // Needs a case although nothing is done here, or the gift would fall through to
          // `applyDelta`.
          case 'voice-room.gift.sent':
            return;
          case 'voice-room.state.room.reopened':
            return void joinReopened();
          case 'voice-room.state.snapshot':
            return takeSnapshot(event.payload);
          default:
            return applyDelta(event);
        }
      }

      const subscription = context.realtime.subscribe({
        roomId,
        onEvent: receive,
        onOpen() {
          if (context.getOpenRoom()) subscription.sendHeartbeat();
        },
        // Room, chat mute and audience are all read anew, so nothing depends on events from the
        // time without a connection.
        onReconnect() {
          void repair();
          void context.chatMute.refresh();
          preview.refresh();
        },
        // A socket that can't be opened doesn't say why.
        onError: () => void repair(),
      });
      context.sendHeartbeat = () => void subscription.sendHeartbeat();
      preview.refresh();
      return () => {
        isOver = true;
        // Ends run before the next starts, so this can't overwrite the sender of a following run.
        // It keeps heartbeats off the closed subscription.
        context.sendHeartbeat = () => {};
        subscription.close();
      };
    },
  );
}

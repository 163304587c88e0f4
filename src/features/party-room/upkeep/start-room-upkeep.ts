import { getActiveRoom, getActiveRoomId, useVoiceRoomRuntimeStore } from '../runtime/room-state';
import { backgroundMusic } from './background-music';
import { chatAccess } from './chat-access';
import { chatSession } from './chat-session';
import { mediaRecovery } from './media-recovery';
import { mediaInStep, mediaSession } from './media-session';
import { appActivity, heartbeats, returnToForeground } from './presence';
import { realtimeEvents } from './realtime-events';
import { type RoomContext, type RoomServices, type RoomState, readOpenRoom } from './room-context';
import { runWatchers, type Watcher, watcher } from './run-watchers';
import { tokenRefresh } from './token-refresh';
import { videoMicrophone } from './video-microphone';

const ignore = () => {};

const visit = ({ startVisit }: RoomContext) =>
  watcher(
    ({ userId, open }: RoomState) => userId && open && !open.isHost && [userId, open.roomId],
    startVisit,
  );

const captions = ({ startCaptions }: RoomContext) =>
  watcher(
    ({ open }: RoomState) => open && [open.driver],
    ([driver]) => startCaptions(driver),
  );

/** It is asked for once in each opening of a room, which then tells of every change. */
const mute = ({ chatMute }: RoomContext) =>
  watcher(
    ({ userId, open }: RoomState) =>
      userId && open && [userId, open.roomId, open.envelope.snapshot.room.createdAt],
    () => {
      chatMute.take(false);
      void chatMute.refresh();
      return undefined;
    },
  );

/** Others see at once that the user has gone, by whatever way: another room and a sign-out are two. */
const departure = ({ getSession, sendLeave }: RoomContext) =>
  watcher(
    ({ userId, open }: RoomState) => userId && open && [userId, open.roomId],
    ([userId, roomId]) =>
      () => {
        if (getActiveRoomId() !== roomId || getSession()?.userId !== userId) sendLeave(roomId);
      },
  );

/** The room's own screen leads on to the page about its end. On any other, it would fall silent without a word. */
const ending = ({ isRoomInView, tell }: RoomContext) =>
  watcher(
    ({ open }: RoomState) => open && [open.roomId, open.mediaMode],
    ([roomId, mediaMode]) =>
      () => {
        const room = getActiveRoom();
        if (room?.roomId !== roomId || room.status !== 'closed' || isRoomInView()) return;
        tell(mediaMode === 'video' ? 'voiceRoom.ended.title' : 'voiceRoom.ended.voiceTitle');
      },
  );

/**
 * Runs what the room's store says, until it is stopped: screens only write that store, and clearing it ends the
 * room. `subscribe` tells of whatever else the state is read from.
 */
export function startRoomUpkeep(services: RoomServices, subscribe: (listener: () => void) => () => void) {
  let joins = 0;
  const context: RoomContext = {
    ...services,
    getOpenRoom: () => readOpenRoom(services),
    onMediaJoined() {
      joins += 1;
      follow();
    },
    media: null,
    sendHeartbeat: ignore,
    reconnectChat: ignore,
    askForChat: ignore,
  };

  const readState = (): RoomState => {
    const session = services.getSession();
    return {
      userId: session?.userId,
      accessToken: session?.accessToken,
      roomId: getActiveRoomId(),
      open: readOpenRoom(services),
      joins,
      takeoverReturns: services.getTakeover().returns,
    };
  };

  const inOrder: Watcher<RoomState>[] = [
    visit(context),
    captions(context),
    mediaSession(context),
    mediaRecovery(context),
    mediaInStep(context),
    videoMicrophone(context),
    tokenRefresh(context),
    mute(context),
    chatSession(context),
    chatAccess(context),
    backgroundMusic(context),
    // Over the room's socket, which the next one closes.
    departure(context),
    ending(context),
    realtimeEvents(context),
    heartbeats(context),
    returnToForeground(context),
    appActivity(context),
  ];
  const { follow, stop } = runWatchers(inOrder, readState);
  const unsubscribe = [useVoiceRoomRuntimeStore.subscribe(follow), subscribe(follow)];
  follow();

  return () => {
    for (const end of unsubscribe) end();
    stop();
  };
}

// Runs in a page without the app. It is bundled by open-doors.ts, and is no part of any build.
import { createRoot } from 'react-dom/client';
import { selectRoomRtcDriver } from '@/features/party-room/media/drivers';
import { VOICE_ROOM_BACKGROUND_MUSIC_TRACKS } from '@/features/party-room/media/music/tracks';
import { useVoiceRoomRuntimeStore } from '@/features/party-room/runtime/room-state';
import { hybridBridgeProxy } from '@/platform/live-bridge';
import { mediaEngine, type VideoSource } from '@/platform/media';
import { joinChannel } from '@/platform/media/channel';
import { getMediaPermission, requestMediaPermission } from '@/platform/media/permissions';
import { VideoView } from '@/platform/media/VideoView';
import { relay } from '@/platform/relay';
import { roomPicture } from '@/platform/rtc-engine';
import { LiveRoom, observe, operate } from './live-room';

const events: unknown[] = [];
hybridBridgeProxy.addListener('communication.events', (event) => events.push(event));

function show(source: VideoSource) {
  const root = createRoot(document.body.appendChild(document.createElement('div')));
  root.render(<VideoView source={source} style={{ width: 180, height: 320 }} />);
}

function showLive(liveID: string, isHost: boolean) {
  createRoot(document.body.appendChild(document.createElement('div'))).render(
    <LiveRoom liveID={liveID} isHost={isHost} />,
  );
}

function joinRoom(channel: string) {
  const local = mediaEngine.createLocalMedia();
  const enter = (resume: boolean) => relay.call('channel.join', { channel, resume });
  return { local, ...joinChannel({ relay, engine: mediaEngine, local, channel, enter }) };
}

const doors = {
  bridge: hybridBridgeProxy,
  events,
  joinRoom,
  show,
  showLive,
  observe,
  operate,
  getMediaPermission,
  requestMediaPermission,
  selectRoomRtcDriver,
  roomPicture,
  getRoom: useVoiceRoomRuntimeStore.getState,
  musicUrls: VOICE_ROOM_BACKGROUND_MUSIC_TRACKS.map(({ url }) => url),
};
Object.assign(window, { doors });

export type Doors = typeof doors;

import { shows } from '@orlavo/android';
import type { ComponentProps } from 'react';
import { HostRoom } from '@/features/live-streaming/host/HostRoom';

type HostRoomProps = ComponentProps<typeof HostRoom>;

const ignore = () => {};
const room = { getSnapshot: () => ({ isLeaving: false }), end: async () => {} } as HostRoomProps['room'];

shows(
  "a live video room's controls for its host",
  <HostRoom
    business={{} as HostRoomProps['business']}
    room={room}
    liveID="live"
    feed={undefined}
    hasMedia
    isPresented
    isActive
    onReady={ignore}
    onEnded={ignore}
    onRemoteEnded={ignore}
    onRetry={ignore}
    onGiveUp={ignore}
    onMinimize={ignore}
    onShare={ignore}
    onUserPress={ignore}
    onOwnerPress={ignore}
  />,
  async ({ press, see, seeNo }) => {
    await press('live.anchor.link_guest');
    await see('Guest requests');
    await press('live.anchor.link_host');
    await see('Invite hosts');
    await press('live-room-close-button');
    await press('Cancel');
    await seeNo('Minimize live room');
  },
);

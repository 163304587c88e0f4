/*
 * Presses through the controls of a host's room in one go: guest requests, host invitations, then
 * the close button and its Cancel.
 */
import { shows } from '@orlavo/phone';
import { HostRoom } from '@/features/live-room/hosting/page/HostRoom';

const ignore = () => {};

shows(
  "a live video room's controls for its host",
  <HostRoom
    phase={{ name: 'choosing' }}
    business={{}}
    liveID="live"
    feed={undefined}
    hasMedia
    isPresented
    isEnding={false}
    isActive
    onEnd={ignore}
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
    // Cancel has to leave the host in the room without the offer to minimize it still standing
    // there.
    await seeNo('Minimize live room');
  },
);

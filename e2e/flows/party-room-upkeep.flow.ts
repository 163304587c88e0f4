import { CHEN, expect, flow, LIN, type Visitor } from '@orlavo/e2e';

const PILL = 'voice-room-mini-window';

declare global {
  interface Window {
    roomTracks: MediaStreamTrack[];
    roomPeers: RTCPeerConnection[];
  }
}

/** Tells what of a room is still running in this window. */
async function watchRemains({ page }: Visitor) {
  const sockets = new Set<string>();
  page.on('websocket', (socket) => {
    if (!socket.url().includes('/voice-rooms/')) return;
    sockets.add(socket.url());
    socket.on('close', () => sockets.delete(socket.url()));
  });
  await page.addInitScript(() => {
    window.roomTracks = [];
    window.roomPeers = [];
    const { mediaDevices } = navigator;
    const open = mediaDevices.getUserMedia.bind(mediaDevices);
    mediaDevices.getUserMedia = async (wanted) => {
      const stream = await open(wanted);
      window.roomTracks.push(...stream.getTracks());
      return stream;
    };
    window.RTCPeerConnection = class extends window.RTCPeerConnection {
      constructor(configuration?: RTCConfiguration) {
        super(configuration);
        window.roomPeers.push(this);
      }
    };
  });
  return async () => {
    const media = await page.evaluate(() => ({
      tracks: window.roomTracks.filter(({ readyState }) => readyState === 'live').length,
      peers: window.roomPeers.filter(({ connectionState }) => connectionState !== 'closed').length,
    }));
    return { ...media, sockets: sockets.size };
  };
}

async function openRoom({ open, press, type }: Visitor, mode: 'chat' | 'live', title: string) {
  await open('/party');
  await press('party.party_feed.open_create_room');
  await press(`party-room-type-option-${mode}`);
  await press('party-room-type-continue');
  await type('party-create-sheet-name-input', title);
  await press('party-create-sheet-category-chill');
  await press('party-create-sheet-start-button');
}

flow(
  'a room goes on beside other pages and through lost connections, and leaves nothing behind',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { sandbox, open, press, see, hear } = lin;
    const chen = await lin.invite({ as: CHEN.phoneNumber });
    const remains = await Promise.all([lin, chen].map(watchRemains));
    await openRoom(chen, 'chat', 'Moon and tea');
    await chen.see('Moon and tea');

    await open('/party');
    await press('Moon and tea');
    await press('party-room-seat-3');
    await Promise.all([hear(CHEN), chen.hear(LIN)]);
    await lin.page.goBack();
    await see(PILL);

    sandbox.dropRoomSocket(LIN.phoneNumber);
    sandbox.expel(LIN.phoneNumber);
    expect(sandbox.channelsOf(LIN.phoneNumber)).toEqual([]);
    await expect.poll(() => sandbox.channelsOf(LIN.phoneNumber)).toMatchObject([{ audio: true }]);
    await Promise.all([hear(CHEN), chen.hear(LIN)]);
    await see(PILL);
    await chen.type('party-room-composer-input', 'Still there?');
    await chen.press('party.party_room.send_message');

    await press(`${PILL}-gesture-hit-area`);
    await see('Still there?');
    await chen.press('party-room-close-button');
    await chen.press('party-room-host-close-confirm-confirm');
    for (const getRemains of remains)
      await expect.poll(getRemains).toEqual({ tracks: 0, peers: 0, sockets: 0 });
  },
);

flow(
  'a host who has gone silent and dark stays so after a lost connection',
  { as: CHEN.phoneNumber },
  async (chen) => {
    const { sandbox, press, settle } = chen;
    const getMedia = () => sandbox.channelsOf(CHEN.phoneNumber).map(({ audio, video }) => ({ audio, video }));
    await openRoom(chen, 'live', 'Moonlight');
    await expect.poll(getMedia).toEqual([{ audio: true, video: true }]);
    await press('party.video_room.open_settings');
    await press('party-room-settings-video-microphone-toggle');
    await press('party-room-settings-video-camera-toggle');
    await expect.poll(getMedia).toEqual([{ audio: false, video: false }]);

    sandbox.expel(CHEN.phoneNumber);
    expect(getMedia()).toEqual([]);
    await expect.poll(getMedia).toEqual([{ audio: false, video: false }]);
    await settle();
    expect(getMedia()).toEqual([{ audio: false, video: false }]);
  },
);

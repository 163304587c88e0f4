import { CHEN, expect, flow, LIN, type Visitor } from '@orlavo/e2e';
import { partyRooms } from '../../sandbox/voice-rooms/rooms';

async function goLive({ open, press, type, watch }: Visitor, title: string) {
  await open('/party');
  await press('party.party_feed.open_create_room');
  await press('party-room-type-option-live');
  await press('party-room-type-continue');
  await type('party-create-sheet-name-input', title);
  await press('party-create-sheet-category-chill');
  await press('party-create-sheet-start-button');
  await watch('self');
}

flow(
  'a host is seen and heard, and what they switch off stays off when the connection is made anew',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { sandbox, invite } = lin;
    const chen = await invite({ as: CHEN.phoneNumber });
    await goLive(chen, 'Stars tonight');
    await lin.open('/party');
    await lin.press('Stars tonight');
    await Promise.all([lin.watch(CHEN), lin.hear(CHEN)]);

    await chen.press('party.video_room.open_settings');
    await chen.press('party-room-settings-video-camera-toggle');
    await chen.press('party-room-settings-video-microphone-toggle');
    await Promise.all([lin.watchNo(CHEN), lin.hearNo(CHEN)]);

    sandbox.expel(CHEN.phoneNumber);
    await expect.poll(() => sandbox.channelsOf(CHEN.phoneNumber)).toEqual([]);
    const silent = expect.objectContaining({ audio: false, video: false });
    await expect.poll(() => sandbox.channelsOf(CHEN.phoneNumber)).toEqual([silent]);
    await Promise.all([lin.watchNo(CHEN), lin.hearNo(CHEN)]);

    await chen.press('party-room-settings-music-button');
    await chen.press('party-room-settings-track-chill-sunday-drive');
    await lin.hear(CHEN);

    // The window goes on saying that its user is there.
    await chen.showTab('hidden');
    const room = sandbox.store.get(partyRooms).find(({ title }) => title === 'Stars tonight');
    const heardAt = () => room?.visitors.get(CHEN.id)?.heardAtMs ?? 0;
    const before = heardAt();
    await expect.poll(heardAt).toBeGreaterThan(before);
    await lin.hear(CHEN);
  },
);

flow('beauty shows at once, and again in the next room', { as: CHEN.phoneNumber }, async (chen) => {
  const { press, see, page, sandbox } = chen;
  await goLive(chen, 'Stars tonight');
  await press('party.video_room.open_beauty');
  await press('video-room-beauty-control-lighteningLevel');
  await see('35');
  await press('party.video_room.close_beauty');
  await press('video-room-close-button');
  await press('video-room-host-close-confirm-confirm');
  await expect.poll(() => sandbox.channelsOf(CHEN.phoneNumber)).toEqual([]);

  await goLive(chen, 'More stars');
  await press('party.video_room.open_beauty');
  await expect.poll(() => page.getByTestId('video-room-beauty-slider').inputValue()).toBe('0.45');
});

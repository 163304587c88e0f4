import { CHEN, expect, flow, LIN } from '@orlavo/e2e';
import type { Page } from 'playwright-core';
import { ROOMS } from '../../sandbox/voice-rooms/seeded-rooms';

const ROOM = '**/party-room';

const whereIs = async (page: Page, name: string) => {
  const box = await page.getByTestId(name).boundingBox();
  if (!box) throw new Error(`${name} isn't there`);
  return box;
};

flow(
  'follows a link into a room, hands on its own, and keeps the room at hand in its small window',
  { as: LIN.phoneNumber },
  async (stage) => {
    const { page, open, press, see, seeNo, invite } = stage;
    await open(`/deeplink?g=room/${ROOMS.teaAndStars}`);
    await see('You are invited to join Tea and stars.');
    await press('party.voice_room_invite.accept');
    await page.waitForURL(ROOM);
    await see('Grace Lim');

    await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
    await press('party.party_room.share');
    await see('Link copied');
    const friend = await invite({ as: CHEN.phoneNumber });
    await friend.open(await page.evaluate(() => navigator.clipboard.readText()));
    await friend.press('party.voice_room_invite.accept');
    await friend.page.waitForURL(ROOM);
    await friend.see('Grace Lim');
    await page.goBack();

    // It moves with the finger, and isn't opened by that.
    await see('voice-room-mini-window');
    const { x, y } = await whereIs(page, 'voice-room-mini-window');
    await page.mouse.move(x + 20, y + 20);
    await page.mouse.down();
    await page.mouse.move(x - 80, y - 180, { steps: 20 });
    await page.mouse.up();
    const moved = await whereIs(page, 'voice-room-mini-window');
    if (moved.x > x - 60 || moved.y > y - 160) throw new Error('The window stayed behind');
    await press('app.tabs.select_tab.profile');
    await see('voice-room-mini-window');

    await page.mouse.click(moved.x + 20, moved.y + 20);
    await page.waitForURL(ROOM);
    await seeNo('voice-room-mini-window');
    await page.goBack();
    await press('voice-room-mini-window-close-button');
    await seeNo('voice-room-mini-window');
  },
);

flow(
  'takes the seat of an invitation, and gives it up for a call',
  { as: CHEN.phoneNumber },
  async (stage) => {
    const { page, open, press, see, seeNo, sandbox } = stage;
    const channels = () => sandbox.channelsOf(CHEN.phoneNumber);
    await open(`/deeplink?g=room/${ROOMS.teaAndStars}/seat/5`);
    await press('party.voice_room_invite.accept');
    await page.waitForURL(ROOM);
    await see('party.party_room.toggle_microphone');
    await expect.poll(channels).toHaveLength(1);
    const [room] = channels();
    await page.goBack();
    await see('voice-room-mini-window');

    sandbox.ringMaster();
    await press('Answer Call');
    await page.waitForURL('**/realtime-call-room**');
    await seeNo('voice-room-mini-window');
    await expect.poll(channels).toHaveLength(1);
    expect(channels()).not.toContainEqual(room);
  },
);

/*
 * Follows a viewer through a live room, first in full and then as a small window over other pages,
 * and renders three plain pages of the live area on their own. The room tests run against the
 * sandbox as Lin and enter from the party list.
 */
import { jest } from '@jest/globals';
import { expect, LIN, onPhone, shows } from '@orlavo/phone';
import { LiveEndPage } from '@/features/live-room/attic/LiveEndPage';
import { LiveHomePage } from '@/features/live-room/attic/LiveHomePage';
import { LiveListPage } from '@/features/live-room/attic/LiveListPage';
import * as viewerRoom from '@/features/live-room/viewer/use-viewer-room';

onPhone(
  'watches a live room, writes in it, and gives its host something',
  { as: LIN.phoneNumber },
  async ({ open, press, see }) => {
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await press('room-quick-comment-nice');
    await see('This is good');
    await press('live.audience.gift');
    await press('live-gift-lantern');
    await press('live_kit.gift.send');
    await see('live-gift-effect');
    await see('Sent Lantern x1 to');
    await press('live-room-close-button');
    await press('Exit live room');
    await see('party-room-card-moonlight-tarot');
  },
);

onPhone(
  'a live that breaks in its small window leaves the page beside it',
  { as: LIN.phoneNumber, expectErrors: /a broken live/ },
  async ({ open, press, see, seeNo, path }) => {
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await see('live-chat-input');
    // Opening another page while the room is on leaves it running in the small window.
    await open('/settings');
    await see('tencent-live-mini-window');
    // From here on, any draw of the viewer's room throws. The error must stay within the window,
    // which goes while the page beside it stays.
    const drawing = jest.spyOn(viewerRoom, 'useViewerRoom').mockImplementation(() => {
      throw new Error('a broken live');
    });
    await open('/language');
    await seeNo('tencent-business-host');
    // The real hook comes back, so that later tests can open a room.
    drawing.mockRestore();
    expect(path()).toBe('/language');
  },
);

const leave = () => {};

// 3,723,000 milliseconds are 3,723 seconds: one hour, two minutes and three seconds.
shows('what came of a live', <LiveEndPage summaryData={{ duration: 3_723_000 }} />, ({ see }) =>
  see('01:02:03'),
);

shows('the way into the lives', <LiveHomePage onJumpToList={leave} onBack={leave} />, ({ see }) =>
  see('Watch, chat and join in'),
);

shows('a list of lives for viewers', <LiveListPage canBroadcast={false} />, async ({ see, seeNo }) => {
  await see('live-list-search');
  await seeNo('Start Live');
});

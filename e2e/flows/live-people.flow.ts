import { expect, flow, LIN } from '@orlavo/e2e';
import { PRIVATE_ROOM_PASSWORD } from '../../sandbox/live/seed';
import { MEI } from '../../sandbox/people/friends';

flow(
  'finds out who is in a private live room, and who gives the host most',
  { as: LIN.phoneNumber, expectErrors: /403/ },
  async ({ open, press, type, see, seeNo, page, sandbox, checkAccessibility }) => {
    sandbox.sendViewers('twelve-palaces', 3);
    await open('/party');
    await press('party-room-card-twelve-palaces');
    await see('room-password-input');
    await page.keyboard.type(PRIVATE_ROOM_PASSWORD);

    await press('live-room-audience');
    await see(`live-viewer-${MEI.id}`);
    await checkAccessibility('live-audience-sheet');
    await type('live-audience-search', ' mei ');
    await press(`live-viewer-${MEI.id}`);
    await see('live-profile');
    await press('Unfollow');
    await see('Follow');
    await page.keyboard.press('Escape');
    await seeNo('live-profile');

    await press('live.rankings.charm.open');
    await see('Su Qing');
    await press('live-ranking-last_month');
    await see('Su Qing');
    await checkAccessibility('live-audience-sheet');

    const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
    expect(stored).not.toContain(PRIVATE_ROOM_PASSWORD);
  },
);

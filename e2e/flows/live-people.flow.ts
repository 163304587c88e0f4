/*
 * Checks what can be learned and done about the people in a live room. The first flow enters a
 * private room, finds one viewer, unfollows them and reads the rankings. The second blocks a
 * viewer while the first answer fails, and compares the keys of both requests to see that they
 * count as one block.
 */
import { expect, flow, LIN } from '@orlavo/e2e';
import { PRIVATE_ROOM_PASSWORD } from '../../sandbox/live/seed';
import { MEI } from '../../sandbox/people/friends';

flow(
  'finds out who is in a private live room, and who gives the host most',
  { as: LIN.phoneNumber, expectErrors: /403/ },
  async ({ open, press, type, see, seeNo, page, sandbox, checkAccessibility }) => {
    // The flow relies on Mei being among the viewers that this sends in.
    sandbox.sendViewers('twelve-palaces', 3);
    await open('/party');
    await press('party-room-card-twelve-palaces');
    await see('room-password-input');
    // No field is chosen first and nothing is pressed afterwards, so the password box must take
    // the focus and submit by itself.
    await page.keyboard.type(PRIVATE_ROOM_PASSWORD);

    await press('live-room-audience');
    await see(`live-viewer-${MEI.id}`);
    await checkAccessibility('live-audience-sheet');
    // The search must find the viewer in spite of the spaces around the name.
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

    // Spreading copies the entries of both stores into plain objects, so one string holds all
    // their keys and values.
    const stored = await page.evaluate(() => JSON.stringify([{ ...localStorage }, { ...sessionStorage }]));
    expect(stored).not.toContain(PRIVATE_ROOM_PASSWORD);
  },
);

flow(
  'blocks a viewer once, although the first answer was lost',
  { as: LIN.phoneNumber, expectErrors: /50[0-9]/ },
  async ({ open, press, see, seeNo, page, sandbox }) => {
    await open('/tencent-business/anchor');
    await press('live_kit.before_live.start');
    await see('live-room-header');
    await expect.poll(() => sandbox.livesOf(LIN.phoneNumber)[0]?.status).toBe('live');
    sandbox.sendViewers(sandbox.livesOf(LIN.phoneNumber)[0]?.roomId ?? '', 3);

    // Listening starts before the first attempt, so that neither key is missed.
    const keys: string[] = [];
    page.on('request', (request) => {
      if (request.url().endsWith('/blacklist/block')) keys.push(request.postDataJSON().idempotencyKey);
    });
    sandbox.next('POST /live-streaming/rooms/*/management/**', { actFirst: true, status: 503 });
    await press('live-room-audience');
    await press(`live-viewer-${MEI.id}`);
    await press('live-profile-manage');
    await press('live-audience-action-block');
    await press('tencent-live-block-confirm-confirm');
    await see('app-toast-card');
    await press('tencent-live-block-confirm-confirm');
    await seeNo('tencent-live-block-confirm-modal');
    expect(keys).toHaveLength(2);
    // A size of 2 would mean that the retry went out as a new block.
    expect(new Set(keys).size).toBe(1);
  },
);

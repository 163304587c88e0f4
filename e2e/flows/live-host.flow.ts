import { CHEN, expect, flow, LIN, type Visitor } from '@orlavo/e2e';

const MINIMISED = 'tencent-live-mini-window-gesture-hit-area';

/** The header's button has the name of what the sheet offers last, so the sheet has to be there first. */
async function choose({ page, press, see }: Visitor, name: string) {
  await press('live-room-close-button');
  await see('Minimize live room');
  await page.getByRole('button', { name }).last().click();
}

flow(
  'a host goes live in private, looks after a viewer, comes back after a reload, and ends for both',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { sandbox, invite, open, press, type, see, watch, watchNo, reload, page } = lin;
    const live = () => sandbox.livesOf(LIN.phoneNumber);
    await open('/party');
    await press('party-fixed-live-button');
    await watch('self');
    await type('live-title', 'Tea at nine');
    await press('live-creation-category-mood');
    await press('room-access-row');
    await press('room-access-private');
    await type('room-access-password', '246810');
    await press('room-access-save');
    await press('Start Live');
    await see('live-chat-input');
    await expect
      .poll(() => live())
      .toEqual([expect.objectContaining({ title: 'Tea at nine', status: 'live' })]);

    const { roomId, sessionId } = live()[0] ?? {};
    const invitation = `/deeplink?g=${encodeURIComponent(`live/${roomId}/${sessionId}`)}`;
    const chen = await invite({ as: CHEN.phoneNumber });
    await chen.open(invitation);
    await chen.type('room-password-input', '246810');
    await Promise.all([chen.watch(LIN), chen.hear(LIN)]);
    await chen.type('live-chat-input', 'Good evening');
    await chen.page.keyboard.press('Enter');
    await chen.press('live_kit.like.send');
    await see('Good evening');

    await press('live-room-audience');
    await press(`live-viewer-${CHEN.id}`);
    await press('Manage');
    await press('live-audience-action-mute');
    await expect.poll(() => chen.find('live-chat-input').isEditable()).toBe(false);

    await choose(lin, 'Minimize live room');
    await see('party-fixed-live-button');
    await press(MINIMISED);
    await expect.poll(() => page.url()).toContain('/tencent-business/anchor');
    await reload();
    await watch('self');
    await Promise.all([chen.watch(LIN), chen.hear(LIN)]);

    await choose(lin, 'Close Live');
    await Promise.all([see('Live has ended 00:'), chen.see('Live has ended 00:')]);
    await Promise.all([watchNo('self'), chen.watchNo(LIN), chen.hearNo(LIN)]);
    for (const { phoneNumber } of [LIN, CHEN])
      await expect.poll(() => sandbox.channelsOf(phoneNumber)).toEqual([]);
    expect(live()).toEqual([expect.objectContaining({ roomId, status: 'closed' })]);
    await chen.open(invitation);
    await chen.see('This live has ended.');
  },
);

flow(
  'a host who changes phones finds their live again, and goes on with it',
  { as: LIN.phoneNumber, expectErrors: /401|409/ },
  async ({ open, press, type, see, watch, invite, sandbox }) => {
    await open('/party');
    await press('party-fixed-live-button');
    await watch('self');
    await type('live-title', 'Tea at nine');
    await press('Start Live');
    await see('live-chat-input');
    await expect.poll(() => sandbox.livesOf(LIN.phoneNumber)[0]?.status).toBe('live');

    const { page, ...phone } = await invite({ as: LIN.phoneNumber });
    await phone.open('/party');
    await phone.press('party-fixed-live-button');
    await phone.press('Start Live');
    await phone.see('Your last live is still on.');
    await phone.press('tencent_live.surface.leave');
    await phone.press('Tea at nine');
    await phone.watch('self');
    expect(page.url()).toContain('/tencent-business/anchor');
    expect(sandbox.livesOf(LIN.phoneNumber)).toMatchObject([{ status: 'live' }]);
  },
);

flow(
  'a host goes live again, and a follower who is told of it watches',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { open, press, type, see, invite, sandbox } = lin;
    await open('/party');
    await press('party-fixed-live-button');
    await type('live-title', 'Tea at nine');
    await press('Start Live');
    await see('live-chat-input');
    await expect.poll(() => sandbox.livesOf(LIN.phoneNumber)[0]?.status).toBe('live');

    const chen = await invite({ as: CHEN.phoneNumber });
    await chen.open('/party');
    await chen.press('Tea at nine');
    await chen.press('live_streaming.header.follow');
    await chen.page.getByRole('button', { name: 'Enable', exact: true }).click();
    await expect.poll(() => sandbox.requests).toContain(`PUT /follows/${LIN.id}/live-push`);
    await choose(lin, 'Close Live');
    await chen.see('party-fixed-live-button');

    await press('party-fixed-live-button');
    await press('Start Live');
    await chen.press('live_streaming.live_start_notice.open');
    await Promise.all([chen.watch(LIN), chen.hear(LIN)]);
  },
);

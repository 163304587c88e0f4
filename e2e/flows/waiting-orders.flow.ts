import { CHEN, expect, flow, LIN } from '@orlavo/e2e';

const BANNER = 'pending-order-banner';
const MINUTE_MS = 60_000;

flow(
  "tells a master of waiting orders, by the server's clock",
  { as: CHEN.phoneNumber, clock: true },
  async (stage) => {
    const { open, find, press, see, seeNo, passTime, checkAccessibility, page, sandbox } = stage;
    await sandbox.advanceClock(30 * MINUTE_MS);
    sandbox.visitChen();
    sandbox.consult(LIN.phoneNumber, 'chen');
    await open('/settings');
    await expect.poll(() => find('pending-order-count').textContent()).toBe('2');
    await expect.poll(() => find(BANNER).textContent()).toMatch(/First reply: 4:\d\d left/);
    await checkAccessibility(BANNER);

    await press('master_chat.pending_order_banner.dismiss');
    await seeNo('pending-order-count');
    await see(BANNER);
    sandbox.hold('GET /master-chat/sessions/pending-alerts');
    await passTime(5 * MINUTE_MS);
    await seeNo(BANNER);
    sandbox.release();

    const sessionId = sandbox.consult(LIN.phoneNumber, 'chen');
    await press('master_chat.pending_order_banner.open');
    await expect.poll(() => page.url()).toContain(`/master-chat/${sessionId}`);
    await seeNo(BANNER);
  },
);

flow('urges no master to answer what they have just answered', { as: CHEN.phoneNumber }, async (stage) => {
  const { open, type, press, see, settle, page, sandbox } = stage;
  await open(`/master-chat/${sandbox.consult(LIN.phoneNumber, 'chen')}`);
  // The token that the app renews at its start opens the room again, and greys Send out meanwhile.
  await expect.poll(() => sandbox.requests).toContain('POST /auth/refresh');
  await settle();
  await type('master-chat-input', 'A good year to move.');
  await press('master-chat.master_chat.send_message');
  await see('9 replies left');
  await settle();
  await press('master-chat.master_chat.back');
  await see('app.tabs.select_tab.party');
  expect(await page.getByTestId(BANNER).isVisible()).toBe(false);
});

flow(
  "lists a customer's running consultations, and leads into them",
  { as: LIN.phoneNumber },
  async (stage) => {
    const { open, press, see, checkAccessibility, page, sandbox } = stage;
    sandbox.consult(LIN.phoneNumber, 'sopheak');
    const sessionId = sandbox.consult(LIN.phoneNumber, 'chen');
    sandbox.writeInConsultation(CHEN.phoneNumber, sessionId, 'A good year to move.');
    await open('/party');
    await press('ongoing-consultations-entry');
    await see('Waiting for the first reply');
    await see('23h 59m left');
    await see('ongoing-consultation-unread-badge');
    await checkAccessibility();

    sandbox.writeInConsultation(CHEN.phoneNumber, sessionId, 'Best in spring.');
    await press('Best in spring.');
    await expect.poll(() => page.url()).toContain(`/master-chat/${sessionId}`);
  },
);

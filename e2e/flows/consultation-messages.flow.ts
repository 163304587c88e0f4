/*
 * These end-to-end flows play out in real windows, while the sandbox stands for the server and for
 * the people who are not at a window. It opens consultations, writes messages and breaks tokens or
 * sockets on demand. A sandbox call changes the state first, and a polled check then waits until
 * the window has caught up, so one disturbance is over before the next begins.
 */
import { CHEN, expect, flow, LIN, type Stage } from '@orlavo/e2e';

const BADGE = 'master-center-unread-count';

const seeUnread = ({ find }: Stage, count: number) =>
  expect.poll(() => find(BADGE).textContent()).toBe(String(count));

flow(
  "counts a master's unread questions, whatever happens to his connection",
  { as: CHEN.phoneNumber },
  async (stage) => {
    const { open, reload, settle, sandbox } = stage;
    const sessionId = sandbox.consult(LIN.phoneNumber, 'chen');
    const write = () => sandbox.writeInConsultation(LIN.phoneNumber, sessionId, 'And one more thing');
    await open('/master-center');
    await seeUnread(stage, 1);

    await settle();
    // The token runs out before the second question comes, so the count can reach 2 only if the
    // app copes with that.
    sandbox.expireToken(CHEN.phoneNumber);
    sandbox.visitChen();
    await seeUnread(stage, 2);

    // Written right after the sockets drop, the next message falls into the gap and has to be
    // caught up.
    sandbox.dropSockets(CHEN.phoneNumber);
    write();
    await seeUnread(stage, 3);

    sandbox.expireSig(CHEN.phoneNumber);
    write();
    await seeUnread(stage, 4);

    sandbox.hold('POST /master-chat/**', { status: 503 });
    // After the reload every POST below /master-chat fails, so the 4 must be found without those
    // requests.
    await reload();
    await seeUnread(stage, 4);
  },
);

flow('leaves no consultation on the device after a sign-out', { as: LIN.phoneNumber }, async (stage) => {
  const { open, page, press, sandbox } = stage;
  const stored = () => page.evaluate<string>('JSON.stringify(localStorage)');
  await open('/settings');
  await expect.poll(() => sandbox.isOnRelay(LIN.phoneNumber)).toBe(true);
  sandbox.consult(LIN.phoneNumber, 'aisyah');
  // The stored JSON is stringified a second time, which puts a backslash before the quote. [^}]*
  // keeps the text and its count within one object.
  await expect.poll(stored).toMatch(/Thank you, Lin Yue[^}]*unreadCount\\":1/);

  await press('profile.settings.logout');
  await press('confirm-logout');
  await expect.poll(() => sandbox.isOnRelay(LIN.phoneNumber)).toBe(false);
  await expect.poll(stored).not.toContain('Thank you, Lin Yue');
});

flow(
  'tells a window that another has the messages, and lets it take them back',
  { as: LIN.phoneNumber },
  async (first) => {
    const { sandbox } = first;
    const sessionId = sandbox.consult(LIN.phoneNumber, 'chen');
    await first.open(`/master-chat/${sessionId}`);
    await first.see('master-chat-self-message');
    const second = await first.newWindow();
    await second.open('/master-chat/consult?masterId=sopheak');
    await first.see('messaging-takeover');

    sandbox.writeInConsultation(CHEN.phoneNumber, sessionId, 'A good year to move.');
    await first.press('Continue here');
    await first.see('A good year to move.');
    await first.seeNo('messaging-takeover');
    // The message before this one could have come with the takeover itself; this one proves that
    // live delivery is back.
    sandbox.writeInConsultation(CHEN.phoneNumber, sessionId, 'Best in spring.');
    await first.see('Best in spring.');

    await second.type('master-chat-consult-question-input', 'And my health?');
    await second.press('master-chat-consult-now-button');
    await second.see('master-chat-self-message');
    await first.see('messaging-takeover');
    // Moving to another window ends nothing: the consultations with both masters go on.
    expect(sandbox.consultationsOf(LIN.phoneNumber)).toMatchObject([
      { status: 'ACTIVE' },
      { status: 'ACTIVE' },
    ]);
  },
);

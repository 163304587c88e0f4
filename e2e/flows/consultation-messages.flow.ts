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
    sandbox.expireToken(CHEN.phoneNumber);
    sandbox.visitChen();
    await seeUnread(stage, 2);

    sandbox.dropSockets(CHEN.phoneNumber);
    write();
    await seeUnread(stage, 3);

    sandbox.expireSig(CHEN.phoneNumber);
    write();
    await seeUnread(stage, 4);

    sandbox.hold('POST /master-chat/**', { status: 503 });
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
  await expect.poll(stored).toMatch(/Thank you, Lin Yue[^}]*unreadCount\\":1/);

  await press('profile.settings.logout');
  await press('confirm-logout');
  await expect.poll(() => sandbox.isOnRelay(LIN.phoneNumber)).toBe(false);
  await expect.poll(stored).not.toContain('Thank you, Lin Yue');
});

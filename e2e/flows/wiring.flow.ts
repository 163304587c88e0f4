import { CHEN, expect, flow, LIN, signInByPhone } from '@orlavo/e2e';

const PACK_ORDER = 'POST /chat/tarot/pack-orders';

flow('leaves nothing of one person to the next', { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, see, seeNo, page, sandbox } = stage;
  // Fortunes are meant to outlast a sign-out. They lie under their profile's id, which nobody else has.
  const stored = () =>
    page.evaluate(() => JSON.stringify({ ...localStorage, 'orlavo.kv.home-fortune.store.v4': undefined }));
  await open('/user-profiles');
  await press('Daniel');
  await press('app.tabs.select_tab.profile');
  await see('2,680');
  await see(`${LIN.bio}`);
  expect(await stored()).toContain('Daniel');

  await press('profile.utility.settings');
  await press('profile.settings.logout');
  await press('confirm-logout');
  await page.waitForURL('/login');
  await expect.poll(() => sandbox.requests).toContain('POST /auth/logout');
  await expect.poll(stored).not.toContain('Daniel');

  // While the server says nothing, the app can show only what it has kept.
  for (const route of ['GET /users/me', 'POST /app/bootstrap']) sandbox.hold(route);
  await signInByPhone(stage, CHEN.phoneNumber);
  await press('app.tabs.select_tab.profile');
  await see('profile.utility.settings');
  await seeNo(`${LIN.bio}`);
  await seeNo('2,680');
  await see(CHEN.name);
  expect(await stored()).not.toContain('Daniel');
});

flow('begins once what is bound to the access token', { as: LIN.phoneNumber }, async (stage) => {
  const { open, see, settle, sandbox } = stage;
  const bound = ['PUT /live-streaming/push-devices', 'POST /master-chat/tencent-auth'];
  await open('/');
  await see('lucky-score');
  await expect.poll(() => sandbox.requests).toEqual(expect.arrayContaining(bound));
  await settle();
  expect(sandbox.requests.filter((request) => bound.includes(request)).sort()).toEqual(bound.toReversed());
});

flow('never pays later for what was pressed offline', { as: CHEN.phoneNumber }, async (stage) => {
  const { open, press, type, see, seeNo, settle, goOffline, goOnline, sandbox } = stage;
  const orders = () => sandbox.requests.filter((request) => request === PACK_ORDER);
  sandbox.setCoins(CHEN.phoneNumber, 2000);
  await open('/ai-talk-launch?launchRoleId=tarot');
  for (const question of ['Shall I go?', 'By train?', 'On Monday?']) {
    sandbox.nextAnswer({ text: `Yes. ${question}` });
    await type('chat-input', question);
    await press('chat-send-button');
    await press('tarot-draw-auto');
    await see(`Yes. ${question}`);
    await seeNo('chat-send-button');
  }
  await press('tarot-unlock-readings-button');
  await press('+10 Readings');
  await settle();

  await goOffline();
  await press('tarot-purchase-button');
  await settle();
  await goOnline();
  await settle();
  expect(orders()).toEqual([]);

  await press('tarot-purchase-button');
  await see('Purchase successful');
  expect(orders()).toHaveLength(1);
});

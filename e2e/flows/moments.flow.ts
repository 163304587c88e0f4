import { expect, flow, LIN } from '@orlavo/e2e';

const ROOMS = [
  ['moonlight-tarot', 'Moonlight tarot', 'https://media.orlavo.example/home/covers/moonlight.webp'],
  ['tea-for-two', 'Tea for two', 'https://media.orlavo.example/home/covers/tea.webp'],
  ['night-owls', 'Night owls', ' '],
].map(([roomId, title, coverUrl], index) => ({
  roomId,
  title,
  coverUrl,
  category: '',
  mediaMode: index ? 'voice' : 'video',
}));

flow('deletes one visited room, then all', { as: LIN.phoneNumber, expectErrors: /404/ }, async (stage) => {
  const { open, press, see, seeNo, page, sandbox, reload, screenshot, checkAccessibility } = stage;
  sandbox.endLive('moonlight-tarot');
  await open('/moments');
  await see('No Spaces visited yet');
  const keep = (list: string, entries: unknown) =>
    page.evaluate(([key, text]) => localStorage.setItem(key, text), [
      `orlavo.kv.moments.${list}.v1:${LIN.id}`,
      JSON.stringify(entries),
    ] as const);
  await keep(
    'party-history',
    ROOMS.map(({ roomId }) => `live_streaming:${roomId}`),
  );
  await keep('live-room-history', ROOMS);
  await reload();
  await see('room-card-closed');
  await screenshot('moments');
  await press('Moonlight tarot');
  await see('Unable to open the room');

  await page.getByRole('button', { name: 'Tea for two' }).click({ delay: 800 });
  const mark = page.getByRole('checkbox', { name: 'Night owls' });
  await mark.check();
  await screenshot('moments-selecting');
  await checkAccessibility();
  await mark.uncheck();
  await press('moments.selection.delete');
  await see('Night owls');
  await seeNo('Tea for two');
  expect(await page.evaluate(() => JSON.stringify(localStorage))).not.toContain('tea-for-two');

  await press('moments.clear_all.press');
  await press('common.confirmation_modal.confirm');
  await see('No Spaces visited yet');
});

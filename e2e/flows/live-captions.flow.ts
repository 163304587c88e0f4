import { CHEN, expect, flow, LIN, type Visitor } from '@orlavo/e2e';
import { MALI, RAVI } from '../../sandbox/people/masters';

interface Switch {
  role?: 'host' | 'viewer';
  /** What shows for a moment after the press. */
  notice?: string;
}

async function switchCaptions(
  { press, see, seeNo, page }: Visitor,
  { role = 'viewer', notice }: Switch = {},
) {
  await press(role === 'host' ? 'live.anchor.more' : 'live.audience.more');
  const tile = `video_live.${role === 'host' ? '' : 'audience.'}settings.translation`;
  await press(tile);
  if (notice) await see(notice);
  await page.keyboard.press('Escape');
  await seeNo(tile);
}

flow(
  'reads what a host says in a language of their own, while they want to',
  { as: LIN.phoneNumber, locale: 'zh-CN' },
  async (lin) => {
    const { open, press, see, seeNo, watch, sandbox, page } = lin;
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await watch(MALI);
    await switchCaptions(lin);
    const chat = await page.getByTestId('live-chat').boundingBox();
    sandbox.say(MALI.id, {
      text: 'ไพ่สองถ้วยอีกแล้ว',
      language: 'th',
      translations: { en: 'The Two of Cups again', zh: '又是圣杯二' },
    });
    await see('又是圣杯二');
    const caption = await page.getByTestId('live-caption-card').boundingBox();
    if (!caption || !chat) throw new Error('Both are on the screen');
    expect(caption.y + caption.height).toBeLessThanOrEqual(chat.y);
    await switchCaptions(lin);
    await seeNo('又是圣杯二');
  },
);

flow(
  'reads the captions that the server writes for a host',
  { as: LIN.phoneNumber, locale: 'zh-CN' },
  async (lin) => {
    const { open, press, see, seeNo, watch, sandbox } = lin;
    await open('/party');
    await press('party-room-card-numbers-of-the-week');
    await watch(RAVI);
    await switchCaptions(lin);
    sandbox.say(RAVI.id, { text: 'Good evening', language: 'en', lengthMs: 10_000 });
    await see('live-caption-card');
    sandbox.say(RAVI.id, { text: '晚上好', language: 'zh', lengthMs: 10_000 });
    await seeNo('live-caption-card');
  },
);

flow(
  'a host’s words reach a viewer translated, and the moderation reaches both',
  { as: LIN.phoneNumber },
  async (lin) => {
    const { open, press, see, seeNo, watch, sandbox, invite } = lin;
    await open('/party');
    await press('party-fixed-live-button');
    await watch('self');
    await press('Start Live');
    await see('live-chat-input');
    const live = () => sandbox.livesOf(LIN.phoneNumber)[0];
    await expect.poll(() => live()?.status).toBe('live');

    const chen = await invite({ as: CHEN.phoneNumber, locale: 'zh-CN' });
    await chen.open(`/deeplink?g=${encodeURIComponent(`live/${live()?.roomId}/${live()?.sessionId}`)}`);
    await chen.watch(LIN);
    await switchCaptions(chen, { notice: '主播开启字幕后，这里就会显示。' });
    const isTold = chen.see('字幕已开启，其他语言的语音会译成你的语言。');
    await Promise.all([switchCaptions(lin, { role: 'host' }), isTold]);
    // The transcriber may still be starting. The pause lets a sentence end before the next begins.
    await expect
      .poll(
        async () => {
          sandbox.say(LIN.phoneNumber, { text: 'The tea is ready', translations: { zh: '茶泡好了' } });
          return chen.page.getByText('茶泡好了').isVisible();
        },
        { interval: 2000 },
      )
      .toBe(true);

    await chen.type('live-chat-input', 'Call me at home');
    await chen.page.keyboard.press('Enter');
    await see('Call me at home');
    await expect.poll(() => live()?.messages).toContain('Call me at home');
    sandbox.hideLiveMessage(live()?.roomId ?? '', 'Call me at home');
    await Promise.all([seeNo('Call me at home'), chen.seeNo('Call me at home')]);

    sandbox.warnHost(LIN.phoneNumber);
    await see('A phone number was shown on screen.');
    await press('live.host.violation_alert.acknowledge');
    await seeNo('live-violation-alert');
  },
);

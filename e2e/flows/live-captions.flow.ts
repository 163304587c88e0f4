import { flow, LIN } from '@orlavo/e2e';
import { MALI } from '../../sandbox/people/masters';

flow(
  'reads what a host says in a language of their own, while they want to',
  { as: LIN.phoneNumber, locale: 'zh-CN' },
  async ({ open, press, see, seeNo, watch, sandbox }) => {
    await open('/party');
    await press('party-room-card-moonlight-tarot');
    await watch(MALI);
    await press('live.caption.toggle');
    sandbox.say(MALI.id, {
      text: 'ไพ่สองถ้วยอีกแล้ว',
      language: 'th',
      translations: { en: 'The Two of Cups again', zh: '又是圣杯二' },
    });
    await see('又是圣杯二');
    await press('live.caption.toggle');
    await seeNo('又是圣杯二');
  },
);

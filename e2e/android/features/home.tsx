import { LIN, onAndroid, opens } from '@orlavo/android';

opens('/?voiceRoomInviteRoomId=%20&voiceRoomInviteSeatIndex=x');

onAndroid(
  "the home's lists, its score help and its invitation",
  { as: LIN.phoneNumber },
  async ({ open, press, see, scrollFrom }) => {
    await open('/');
    await scrollFrom('new_home.lucky.score_help');
    await see('new_home.ai_question.open');
    await see('new_home.report.preview');
    await see('Ajarn Mali');
    await press('new_home.lucky.score_help');
    await press('new_home.layer.close');
    await press('new_home.header.menu');
    await press('Invite friends');
    await see('WhatsApp');
  },
);

import { jest } from '@jest/globals';
import { CHEN, expect, LIN, onPhone, opens } from '@orlavo/phone';
import { fireEvent } from '@testing-library/react-native';
import { Keyboard } from 'react-native';

opens('/master-chat/nothing?openReview=1');

onPhone("a customer's consultation room", { as: LIN.phoneNumber }, async (stage) => {
  const { open, press, type, see, seeNo, sandbox } = stage;
  const sessionId = await sandbox.consult(LIN.phoneNumber, 'chen', 'Should I move?');
  await sandbox.writeInConsultation(CHEN.phoneNumber, sessionId, 'Not yet.');
  await open(`/master-chat/${sessionId}`);
  await see('Not yet.');
  // What a screen reader lists, as nobody would hold down a message.
  const message = await see('master-chat-peer-message');
  await fireEvent(message, 'accessibilityAction', {
    nativeEvent: { actionName: message.props.accessibilityActions[0].name },
  });
  await see('master-chat.master_chat.report_message');
  await press('master-chat.master_chat.close_message_menu');
  await type('master-chat-input', 'When?');
  await press('master-chat.master_chat.send_message');
  await see('master-chat-consultation-card');
  // Whoever chooses a profile has neither the keyboard over it nor the room read out to them.
  const putKeyboardAway = jest.spyOn(Keyboard, 'dismiss');
  await press('master-chat.master_chat.open_profile_picker');
  await seeNo('master-chat-input');
  expect(putKeyboardAway).toHaveBeenCalled();
  await press('user-profile.user_profiles_panel.back');
  await press('master-chat.master_chat.header_action');
  await see('Keep talking');
});

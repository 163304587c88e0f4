import { expect, LIN, onPhone } from '@orlavo/phone';
import { fireEvent, screen } from '@testing-library/react-native';
import { Platform, ScrollView, StyleSheet } from 'react-native';
import { goBackFrom, methodsOf } from '../harness/views';

onPhone('streams an answer, and goes back to it from its report', {}, async (phone) => {
  const { open, type, press, see, seeNo, path, sandbox } = phone;
  await open('/ai-talk-launch?launchRoleId=zodiac');
  // With the keyboard up there is less room than the greeting needs.
  const greeting = await see('chat-empty-scroll');
  const [, content] = greeting.queryAll(() => true);
  if (!content) throw new Error('No greeting');
  await fireEvent(greeting, 'layout', { nativeEvent: { layout: { height: 300 } } });
  await fireEvent(content, 'layout', { nativeEvent: { layout: { height: 420 } } });
  expect(StyleSheet.flatten((await see('chat-empty-scroll')).props.style).overflow).not.toBe('visible');
  // As high as its frame, since people tap anywhere in there.
  expect(StyleSheet.flatten((await see('chat-input')).props.style).height).toBeGreaterThanOrEqual(48);
  sandbox.nextAnswer({ text: 'Look at **the Moon**.' });
  await type('chat-input', 'Where is my luck?');
  await press('chat-send-button');
  await see('Look at the Moon.');
  await seeNo('chat-streaming-indicator');

  const talk = path();
  await fireEvent(await see('Look at the Moon.'), 'longPress', { nativeEvent: { pageY: 300 } });
  await press('chat-ai-response-message-menu-report');
  await goBackFrom(await see('chat-ai-response-report-details-input'));
  await seeNo('chat-ai-response-report-modal');
  expect(path()).toBe(talk);
});

onPhone('shows an earlier conversation, and offers to report an answer', {}, async (phone) => {
  const { open, press, see, seeNo, sandbox } = phone;
  await open(`/ai-talk-chat?id=${sandbox.addTalk(LIN.phoneNumber, 2)}`);
  await see('Question 2');
  // What a screen reader lists, as nobody would hold down an answer.
  const answer = await see('chat.chat.open_ai_response_menu');
  await fireEvent(answer, 'accessibilityAction', {
    nativeEvent: { actionName: answer.props.accessibilityActions[0].name },
  });
  await see('chat-ai-response-message-menu-report');
  await goBackFrom(await see('chat-ai-response-message-menu-report'));
  await press('talk-chat-history');
  // As an iPhone's screen reader presses: its touch would meet the conversations that lie over the middle.
  await fireEvent(await see('talk-history-dismiss'), 'accessibilityTap');
  await seeNo('talk-history-drawer');
});

onPhone('lets a character glide on who was let go at rest between two pages', {}, async (phone) => {
  await phone.open('/chat');
  const list = screen.getByTestId('talk-home-pager');
  const { scrollTo } = methodsOf(ScrollView);
  scrollTo.mockClear();
  const at = (x: number) => ({ nativeEvent: { contentOffset: { x, y: 0 }, velocity: { x: 0, y: 0 } } });
  for (const event of ['scrollBeginDrag', 'scroll', 'scrollEndDrag']) await fireEvent(list, event, at(150));
  expect(scrollTo).not.toHaveBeenCalled();
  for (const event of ['scroll', 'momentumScrollEnd']) await fireEvent(list, event, at(0));
  await phone.until('the rest', () => scrollTo.mock.lastCall);
});

// An iPhone says when its memory is short.
if (Platform.OS === 'android')
  onPhone("keeps no more than a cheap phone's memory holds of the characters' scenes", {}, async (phone) => {
    await phone.open('/chat');
    await phone.see('talk-home-scene-orlavo');
    expect(
      screen.getAllByTestId(/^talk-home-scene-/, { includeHiddenElements: true }).length,
    ).toBeLessThanOrEqual(3);
  });

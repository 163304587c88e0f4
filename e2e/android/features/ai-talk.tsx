import { expect, LIN, onAndroid } from '@orlavo/android';
import { screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { isNative } from '../harness/views';

onAndroid('streams an answer', {}, async ({ open, type, press, see, seeNo, sandbox }) => {
  await open('/ai-talk-launch?launchRoleId=zodiac');
  sandbox.nextAnswer({ text: 'Look at **the Moon**.' });
  await type('chat-input', 'Where is my luck?');
  await press('chat-send-button');
  await see('Look at the Moon.');
  await seeNo('chat-streaming-indicator');
});

onAndroid('shows an earlier conversation', {}, async ({ open, see, sandbox }) => {
  await open(`/ai-talk-chat?id=${sandbox.addTalk(LIN.phoneNumber, 2)}`);
  await see('Question 2');
});

// An iPhone says when its memory is short.
if (Platform.OS === 'android')
  onAndroid(
    "keeps no more than a cheap phone's memory holds of the characters' scenes",
    {},
    async (phone) => {
      await phone.open('/chat');
      await phone.see('talk-home-scene-orlavo');
      expect(
        screen.getAllByTestId(/^talk-home-scene-/, { includeHiddenElements: true }).filter(isNative).length,
      ).toBeLessThanOrEqual(3);
    },
  );

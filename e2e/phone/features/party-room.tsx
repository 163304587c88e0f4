/*
 * Walks through a voice room and a video room from the party list. No real keyboard or sound
 * device exists here, so the test plays the keyboard itself: it takes the handlers that the room
 * has registered with the mocked keyboard library and calls them in the order of a real one.
 */
import { jest } from '@jest/globals';
import { expect, LIN, onPhone } from '@orlavo/phone';
import { fireEvent } from '@testing-library/react-native';
import { KeyboardEvents, useGenericKeyboardHandler } from 'react-native-keyboard-controller';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { ROOMS } from '../../../sandbox/voice-rooms/seeded-rooms';
import { measureFoot } from '../harness/views';

const FIELD = 'party-room-composer-input';
const EMOJI = 'party-room-emoji-keyboard';

onPhone(
  'writes in a voice room, and speaks once the microphone is allowed',
  // Without an SDK no device can be opened.
  { as: LIN.phoneNumber, expectErrors: /rtc-error/ },
  async ({ open, press, type, see, seeNo }) => {
    await open('/party');
    await press(`party-room-card-${ROOMS.teaAndStars}`);
    await see('This phone can’t play the room’s sound or picture.');
    await see('Welcome!');
    await type(FIELD, 'Good evening');
    await press('party.party_room.send_message');
    let list = await see('Good evening');
    // Climbs from the message to the scroll view around it. If there is none, the climb stops at
    // the root and the next check fails.
    while (String(list.type) !== 'RCTScrollView' && list.parent) list = list.parent;
    expect(list.props.keyboardDismissMode).toBe('none');

    // The emoji stand in the keyboard's place while it goes, and until it lies over them again.
    const keyboard = jest.mocked(useGenericKeyboardHandler).mock.lastCall?.[0];
    // Tells the room that a keyboard 300 high has come to rest, before the emoji take its place.
    keyboard?.onEnd?.({ height: 300, progress: 1, duration: 250, target: 1 });
    await press('party.party_room.open_emoji_keyboard');
    // The foot of the emoji may lie no higher than the bottom inset, or 0 where no inset is known.
    expect(measureFoot(await see(EMOJI))).toBeLessThanOrEqual(initialWindowMetrics?.insets.bottom ?? 0);
    // Focus alone must not take the emoji away, only the later news that the keyboard has come.
    await fireEvent(await see(FIELD), 'focus');
    await see(EMOJI);
    const [, tellThatItHasCome] = jest.mocked(KeyboardEvents.addListener).mock.lastCall ?? [];
    tellThatItHasCome?.({} as never);
    await seeNo(EMOJI);

    await press('party-room-seat-3');
    await see('party.party_room.toggle_microphone');
  },
);

onPhone('watches a video room', { as: LIN.phoneNumber }, async (phone) => {
  const { open, press, see, seeNo, leaveAndReturn } = phone;
  await open('/party');
  await press(`party-room-card-${ROOMS.oneCard}`);
  await see('video-room-header');
  await see('This phone can’t play the room’s sound or picture.');
  await seeNo('Connecting the video...');
  // The room must still take a heart after the return.
  leaveAndReturn();
  await press('party.video_room.send_heart');
});

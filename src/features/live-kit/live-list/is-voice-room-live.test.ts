/*
 * Checks which descriptions of the seats make a live a voice live.
 */
import { expect, test } from 'vitest';
import { isVoiceRoomLive } from './is-voice-room-live';

// A nested `seatLayoutTemplateID` goes before `templateID`, so 600 hides the 70 beside it. Type
// and name are joined by a space before matching, which is why "audio" and "salon" in separate
// fields count.
test.each([
  [{ seatLayoutTemplateID: 70 }, true],
  [{ seatLayoutTemplateID: 600 }, false],
  [{ seatTemplate: { templateID: 70 } }, true],
  [{ seatTemplate: { seatLayoutTemplateID: 600, templateID: 70 } }, false],
  [{ seatTemplate: 'Audio Salon' }, true],
  [{ seatTemplate: { name: 'audio_salon' } }, true],
  [{ seatTemplate: { type: 'audio', name: 'salon' } }, true],
  [{ seatTemplate: 'VideoDynamicGrid' }, false],
  [{}, false],
])('%j is a voice live: %s', (live, isVoice) => {
  expect(isVoiceRoomLive({ liveID: 'live', ...live })).toBe(isVoice);
});

/**
 * Tells the user in English that room playback or music failed.
 */
export const media = {
  media: {
    unavailable: 'This phone can’t play the room’s sound or picture.',
    musicFailed: 'The music couldn’t be played. Try another track.',
  },
};

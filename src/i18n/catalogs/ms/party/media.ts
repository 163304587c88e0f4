/**
 * Words the Malay messages for room media and music that cannot play.
 */
export const media = {
  media: {
    unavailable: 'Telefon ini tidak dapat memainkan bunyi atau gambar bilik.',
    musicFailed: 'Muzik tidak dapat dimainkan. Cuba lagu lain.',
  },
};

/**
 * Playback failures in a room: unavailable blames the phone, while musicFailed suggests another
 * song.
 */
export const media = {
  media: {
    unavailable: 'Ponsel ini tidak dapat memutar suara atau gambar ruang.',
    musicFailed: 'Musik tidak dapat diputar. Coba lagu lain.',
  },
};

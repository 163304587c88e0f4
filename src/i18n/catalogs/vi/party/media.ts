/**
 * Reports that the phone can't play a room's sound and picture, or that a music track failed.
 */
export const media = {
  media: {
    unavailable: 'Điện thoại này không phát được âm thanh và hình ảnh của phòng.',
    musicFailed: 'Không phát được nhạc. Hãy thử bài khác.',
  },
};

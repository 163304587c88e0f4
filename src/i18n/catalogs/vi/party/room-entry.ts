/**
 * Invites a user into a room, which the sentence names through roomTitle.
 */
export const roomEntry = {
  voiceRoom: {
    inviteSheet: {
      joinCopy: 'Bạn được mời vào {{roomTitle}}.',
      join: 'Vào phòng ngay',
    },
  },
};

/**
 * Khmer room invitation, naming the room through {{roomTitle}}.
 */
export const roomEntry = {
  voiceRoom: {
    inviteSheet: {
      joinCopy: 'អ្នកត្រូវបានអញ្ជើញចូល {{roomTitle}}។',
      join: 'ចូលឥឡូវ',
    },
  },
};

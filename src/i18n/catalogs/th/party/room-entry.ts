/**
 * Supplies the Thai room invitation text; `joinCopy` needs `roomTitle`.
 */
export const roomEntry = {
  voiceRoom: {
    inviteSheet: {
      joinCopy: 'คุณได้รับเชิญให้เข้า {{roomTitle}}',
      join: 'เข้าห้องเลย',
    },
  },
};

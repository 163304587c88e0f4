/**
 * Words a room invitation; its voiceRoom root also appears in room-screen.
 */
export const roomEntry = {
  voiceRoom: {
    inviteSheet: {
      joinCopy: '邀请你来{{roomTitle}}坐坐。',
      join: '进入房间',
    },
  },
};

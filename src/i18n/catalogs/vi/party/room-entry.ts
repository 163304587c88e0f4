export const roomEntry = {
  voiceRoom: {
    a11y: {
      acceptInvite: 'Nhận lời mời',
      dismissInvite: 'Đóng lời mời',
      expandMinimizedRoom: 'Trở lại phòng',
      exitMinimizedRoom: 'Rời phòng',
    },
    errors: {
      activeRoomCreationBlocked: 'Hãy rời phòng hiện tại trước đã.',
      hostActiveRoomJoinBlocked: 'Hãy đóng phòng của bạn trước khi vào phòng khác.',
      inviteLoad: 'Không thể mở lời mời này.',
    },
    inviteSheet: {
      copy: 'Bạn được mời lên chỗ ngồi trong {{roomTitle}}.',
      defaultRoomTitle: 'phòng này',
      accept: 'Tham gia ngay',
      joinCopy: 'Bạn được mời vào {{roomTitle}}.',
      join: 'Vào phòng ngay',
    },
    permission: {
      microphoneTitle: 'Cần quyền dùng micrô',
      microphoneBody: 'Hãy cho phép micrô trong cài đặt để mọi người nghe thấy bạn.',
      openSettings: 'Mở cài đặt',
      cancel: 'Hủy',
    },
    toast: {
      blockedHostRoom: 'Bạn đã chặn chủ phòng này. Hãy bỏ chặn để vào.',
      removedByBlock: 'Bạn không thể vào phòng này.',
      removedFromRoom: 'Chủ phòng đã mời bạn ra khỏi phòng này.',
    },
  },
};

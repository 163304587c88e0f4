export const follow = {
  livePush: {
    promptTitle: 'Bật nhắc khi phát trực tiếp?',
    promptBody:
      'Bạn đã theo dõi chủ phòng này. Bạn có muốn nhận thông báo khi họ bắt đầu phát trực tiếp không? Mục này mặc định tắt và có thể đổi trong Đang theo dõi.',
    notNow: 'Để sau',
    enable: 'Bật',
    switchLabel: 'Nhắc khi chủ phòng phát trực tiếp',
    errorTitle: 'Không thể cập nhật',
    errorBody: 'Không thể thay đổi lời nhắc phát trực tiếp. Vui lòng thử lại sau.',
  },
  relationships: {
    title: 'Người theo dõi / Đang theo dõi',
  },
  common: {
    emptyBio: 'Chưa có lời giới thiệu.',
  },
  actions: {
    cancel: 'Hủy',
    confirmUnfollow: 'Bỏ theo dõi',
    failedBody: 'Vui lòng thử lại.',
    failedTitle: 'Không thể cập nhật trạng thái theo dõi',
    follow: 'Theo dõi',
    messageUser: 'Nhắn tin cho {{name}}',
    ok: 'OK',
    unfollow: 'Đã theo dõi',
    unfollowConfirmBody: 'Người này sẽ bị xóa khỏi danh sách Đang theo dõi của bạn.',
    unfollowConfirmTitle: 'Bỏ theo dõi người này?',
  },
  followers: {
    title: 'Người theo dõi',
    loading: 'Đang tải người theo dõi...',
    error: 'Hiện không thể tải người theo dõi.',
    empty: 'Chưa có người theo dõi.',
    retry: 'Thử lại',
    actions: {
      back: 'Quay lại',
    },
  },
  following: {
    title: 'Đang theo dõi',
    loading: 'Đang tải danh sách theo dõi...',
    error: 'Hiện không thể tải danh sách theo dõi.',
    empty: 'Bạn chưa theo dõi ai.',
    retry: 'Thử lại',
    actions: {
      back: 'Quay lại',
    },
  },
};

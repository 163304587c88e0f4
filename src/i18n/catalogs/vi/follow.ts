/**
 * Supplies the Vietnamese text for following people, the two follow lists and the live-start
 * reminder. The followers and following groups have the same keys, so one list component can read
 * either. The promptBody text says reminders are off by default and sends users to "Đang theo
 * dõi", which is also following.title; rename both together or the direction points nowhere.
 */
export const follow = {
  livePush: {
    promptTitle: 'Bật nhắc nhở khi phát trực tiếp?',
    promptBody:
      'Bạn đã theo dõi người dẫn này. Bật thông báo riêng khi họ bắt đầu phát trực tiếp? Mặc định tính năng tắt và có thể đổi trong Đang theo dõi.',
    notNow: 'Để sau',
    enable: 'Bật nhắc nhở',
    switchLabel: 'Nhắc khi người dẫn đã theo dõi phát trực tiếp',
    errorTitle: 'Không thể cập nhật',
    errorBody: 'Không thể đổi nhắc nhở lúc này. Vui lòng thử lại sau.',
  },
  common: {
    emptyBio: 'Chưa có giới thiệu.',
  },
  actions: {
    failedBody: 'Vui lòng thử lại.',
    failedTitle: 'Không thể cập nhật trạng thái theo dõi',
    follow: 'Theo dõi',
    ok: 'OK',
    unfollow: 'Bỏ theo dõi',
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

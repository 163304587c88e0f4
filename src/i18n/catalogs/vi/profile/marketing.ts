/**
 * Lets users choose how news and offers reach them, while promising that order and account
 * messages continue regardless. conflict is separate from saveError: after a change on another
 * device the user should check the setting before trying again. The channel keys include snake
 * case in_app, so lookups must match it exactly.
 */
export const marketing = {
  marketing: {
    title: 'Tin tức và ưu đãi',
    description: 'Chọn cách nhận tin tức và ưu đãi. Bạn vẫn luôn nhận được tin về đơn hàng và tài khoản.',
    signIn: 'Đăng nhập để chọn cách nhận tin tức và ưu đãi.',
    loadError: 'Không tải được lựa chọn của bạn.',
    inboxError: 'Không tải được tin tức và ưu đãi.',
    retry: 'Thử lại',
    saving: 'Đang lưu…',
    conflict: 'Cài đặt này đã được đổi trên thiết bị khác. Vui lòng kiểm tra rồi thử lại.',
    saveError: 'Không lưu được lựa chọn. Vui lòng thử lại.',
    open: 'Xem ngay',
    dismiss: 'Để sau',
    openError: 'Không mở được. Vui lòng thử lại.',
    gone: 'Ưu đãi này đã kết thúc.',
    channels: {
      email: 'Email',
      push: 'Thông báo đẩy',
      popup: 'Cửa sổ bật lên',
      in_app: 'Tin nhắn trong ứng dụng',
      banner: 'Biểu ngữ trang chủ',
    },
  },
};

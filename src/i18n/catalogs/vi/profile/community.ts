/**
 * Guides the user through saving or sharing the community's QR code, with mainland labelled as a
 * WeChat group and overseas as a WhatsApp group. The hint exists because a phone can't scan its
 * own screen: the image is saved first and then picked from the gallery. permissionDenied is kept
 * apart from saveFailed since the user can fix it.
 */
export const community = {
  community: {
    loading: 'Đang tải…',
    error: 'Cộng đồng hiện không khả dụng.',
    empty: 'Chưa có mã QR của cộng đồng.',
    hint: 'Đang dùng điện thoại này? Hãy lưu ảnh, rồi chọn từ thư viện ảnh khi quét.',
    groupLabel: {
      mainland: 'Nhóm WeChat',
      overseas: 'Nhóm WhatsApp',
    },
    actions: {
      back: 'Quay lại',
      retry: 'Thử lại',
      save: 'Lưu ảnh',
      saving: 'Đang lưu…',
      share: 'Chia sẻ',
      sharing: 'Đang chia sẻ…',
      shareDialogTitle: 'Chia sẻ mã QR của cộng đồng',
    },
    toasts: {
      saved: 'Đã lưu vào thư viện ảnh.',
      permissionDenied: 'Không thể lưu mã QR. Hãy cho phép truy cập ảnh.',
      saveFailed: 'Không thể lưu mã QR.',
      shareFailed: 'Không thể chia sẻ mã QR.',
    },
  },
};

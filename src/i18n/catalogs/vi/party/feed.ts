/**
 * Provides the texts of the expert list: loading, empty and error states, plus a consult button
 * whose accessibility label adds the expert's name.
 */
export const feed = {
  a11y: {
    consult: 'Tư vấn với {{name}}',
  },
  actions: {
    consult: 'Tư vấn',
  },
  masters: {
    loadingTitle: 'Đang tìm chuyên gia...',
    loadingMore: 'Đang tải thêm...',
    emptyTitle: 'Chưa có chuyên gia nào',
    errorTitle: 'Không thể tải danh sách chuyên gia',
    retry: 'Thử lại',
  },
  stats: { experience: 'Kinh nghiệm', users: 'Người dùng' },
};

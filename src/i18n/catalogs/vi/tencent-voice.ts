/**
 * Labels a voice room test list, telling apart a server without voice rooms, a failed load and a
 * missing microphone permission.
 */
export const tencentVoice = {
  title: 'Danh sách thử nghiệm phòng thoại',
  create: 'Tạo phòng thoại',
  empty: 'Chưa có phòng thoại đang phát trực tiếp.',
  refresh: 'Làm mới',
  back: 'Quay lại',
  unavailable: 'Máy chủ này chưa bật phòng thoại.',
  failed: 'Không tải được phòng. Vui lòng thử lại.',
  permission: 'Cần quyền sử dụng micrô để mở phòng thoại.',
};

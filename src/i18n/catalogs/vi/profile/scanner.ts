/**
 * Serves two connected screens: scanning a QR code and confirming a web login with it. The
 * confirmation names the risk that the browser will use this account, so it has to be shown before
 * approval. expired, conflict and owner all ask for a new code but give different reasons: too
 * late, already used, or scanned by another account. network leaves the result open, because the
 * login may have succeeded even though no answer arrived, and so asks the user to look at the web
 * page first.
 */
export const scanner = {
  scanner: {
    title: 'Quét mã',
    accessibility: { back: 'Quay lại', scanFrame: 'Đặt mã QR vào trong khung này' },
    permission: {
      loading: 'Đang chờ máy ảnh...',
      denied: 'ORLAVO cần máy ảnh để đọc mã QR.',
      byHand: 'Hãy cho phép máy ảnh trong cài đặt trang web hoặc ứng dụng rồi thử lại.',
    },
    actions: { allowCamera: 'Cho phép máy ảnh', openSettings: 'Mở cài đặt' },
    errors: {
      cameraUnavailable:
        'Không thể bật máy ảnh. Hãy đóng ứng dụng khác đang dùng máy ảnh rồi mở lại trang này.',
      session: 'Phiên đăng nhập của bạn đã kết thúc. Hãy đăng nhập rồi quét lại mã.',
      invalidQr: 'ORLAVO không mở được mã này.',
    },
  },
  webLogin: {
    title: 'Đăng nhập web',
    question: 'Đăng nhập vào trang web của chúng tôi?',
    success: 'Bạn đã đăng nhập trên web',
    notice:
      'Chỉ tiếp tục nếu chính bạn đã mở trang web đó. Trình duyệt ấy sẽ được đăng nhập bằng tài khoản của bạn.',
    expires: 'Hết hạn sau {{seconds}} giây',
    confirm: 'Đăng nhập',
    cancel: 'Hủy',
    errors: {
      expired: 'Mã này đã hết hạn. Hãy quét mã mới trên trang web.',
      conflict: 'Mã này đã được dùng. Hãy quét mã mới trên trang web.',
      owner: 'Một tài khoản khác đã quét mã này. Hãy quét mã mới trên trang web.',
      account: 'Tài khoản này không thể đăng nhập trên web. Vui lòng liên hệ bộ phận hỗ trợ.',
      unavailable: 'Tài khoản của bạn chưa được mở đăng nhập trên web.',
      network: 'Không nhận được phản hồi. Nếu trang web chưa đăng nhập, hãy quét lại mã.',
    },
  },
};

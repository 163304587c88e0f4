/**
 * Collects Vietnamese text shared across screens: navigation, the embedded browser, payments,
 * loading states and API errors. Payment wording depends on what is known about the money. The
 * storePriceUnavailable, purchaseNotStarted and notStored texts say nothing was charged, so they
 * fit only failures before payment. The store and wallet failure texts ask the user to check the
 * order first, and purchaseVerificationFailedApple and restoreLater say not to pay again. Mixing
 * these up could lead to a double payment. The stillNeeded text expects {{fields}} as one
 * ready-made string, so "tên, giờ sinh" gives "Còn thiếu: tên, giờ sinh".
 */
export const common = {
  notFound: {
    title: 'Rất tiếc!',
    description: 'Không tìm thấy màn hình này.',
    cta: 'Quay về trang chủ',
  },
  modal: {
    settingsTitle: 'Cài đặt',
  },
  calendarType: {
    gregorian: 'Dương lịch',
    lunar: 'Âm lịch',
  },
  cancel: 'Hủy',
  keyboard: {
    next: 'Tiếp',
    done: 'Xong',
  },
  embeddedBrowser: {
    loading: 'Đang tải trang web',
    accessibility: {
      back: 'Quay lại',
    },
    actions: {
      close: 'Đóng',
      retry: 'Thử lại',
    },
    errors: {
      invalidUrl: 'Địa chỉ trang web này không hợp lệ.',
      loadFailed: 'Không thể tải trang web này.',
    },
  },
  payments: {
    errors: {
      storePriceChanged: 'Giá trên App Store đã thay đổi. Vui lòng xem giá mới rồi nhấn Nạp tiền lại.',
      storePriceUnavailable:
        'Tạm thời chưa lấy được giá trên App Store. Vui lòng làm mới và thử lại. Bạn chưa bị trừ tiền.',
      malaysiaStoreAccountRequired: 'Vui lòng dùng tài khoản cửa hàng Malaysia để nạp tiền.',
      productUnavailable:
        'Tài khoản này không thể mua sản phẩm nạp tiền. Hãy đổi sang Play Store Malaysia rồi thử lại.',
      purchaseNotStarted:
        'Chưa thể bắt đầu nạp tiền. Vui lòng kiểm tra mạng và thử lại. Bạn chưa bị trừ tiền.',
      storePurchaseFailedApple:
        'Thanh toán chưa hoàn tất. Vui lòng kiểm tra đơn hàng trong App Store trước khi thử lại.',
      storePurchaseFailedGoogle:
        'Thanh toán chưa hoàn tất. Vui lòng kiểm tra đơn hàng trong Google Play trước khi thử lại.',
      nativePaymentFailedAlipay:
        'Thanh toán Alipay chưa hoàn tất. Vui lòng kiểm tra kết quả thanh toán trước khi thử lại.',
      nativePaymentFailedWechat:
        'Thanh toán WeChat chưa hoàn tất. Vui lòng kiểm tra kết quả thanh toán trước khi thử lại.',
      purchaseVerificationFailedApple:
        'Chưa thể xác minh thanh toán App Store. Hãy giữ đăng nhập bằng tài khoản đã mua, kết nối mạng và mở lại ứng dụng sau để xem số dư. Vui lòng không thanh toán lại.',
      purchaseVerificationFailedGoogle:
        'Chưa thể xác nhận kết quả thanh toán. Nếu Google Play đã tính phí, vui lòng kiểm tra lại số dư sau.',
      purchaseResultSyncFailed:
        'Giao dịch nạp tiền đã được xử lý nhưng số dư có thể chưa cập nhật. Vui lòng mở lại ví sau.',
      purchaseUnknown: 'Hiện không thể nạp tiền. Vui lòng thử lại sau.',
    },
    success: {
      rechargeCompleted: 'Nạp tiền thành công.',
    },
    pending: {
      restoreLater:
        'Đang kiểm tra kết quả thanh toán. Số dư sẽ cập nhật sau khi xác nhận. Vui lòng không thanh toán lại.',
      previousPurchase:
        'Giao dịch nạp gói này trước đó vẫn đang được kiểm tra. Chưa có thanh toán mới nào được tạo.',
    },
  },
  paying: {
    priceChanged: 'Giá đã thay đổi. Hãy xem giá mới rồi chạm lần nữa.',
    unconfirmed:
      'Khoản thanh toán này đang được kiểm tra. Chạm lần nữa để xem kết quả, bạn sẽ không bị trừ hai lần.',
  },
  states: {
    loading: 'Đang tải…',
    offline: 'Bạn đang ngoại tuyến. Hãy kiểm tra kết nối rồi thử lại.',
    retry: 'Thử lại',
    empty: 'Chưa có nội dung nào',
    refresh: 'Làm mới',
    end: 'Đã hiển thị hết',
    stillNeeded: 'Còn thiếu: {{fields}}',
  },
  storageFull: 'Bộ nhớ thiết bị đã đầy. Những gì bạn làm lúc này sẽ mất khi đóng ứng dụng.',
  notStored: 'Bạn chưa bị trừ tiền: bộ nhớ thiết bị đã đầy. Hãy giải phóng dung lượng rồi thử lại.',
  unhandledApiError: {
    network: 'Vui lòng kiểm tra mạng rồi thử lại.',
    rateLimit: 'Bạn đã yêu cầu quá nhiều mã. Hãy chờ một lát rồi thử lại.',
    server: 'Đã xảy ra lỗi. Vui lòng thử lại sau.',
    timeout: 'Yêu cầu đã hết thời gian chờ. Vui lòng thử lại sau.',
  },
};

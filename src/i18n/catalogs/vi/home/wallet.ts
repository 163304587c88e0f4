/**
 * Supplies the Vietnamese text for the wallet balance, top-up history and order checks. It uses
 * the same payment key as payment.ts, with no inner keys in common, so combining the two needs a
 * deep merge; a plain spread would keep only the later one. The termsPrefix text stops
 * mid-sentence and reads on into termsLink from that file. Both pendingDescription and
 * manualDescription tell the user not to pay again.
 */
export const wallet = {
  payment: {
    title: 'Ví của tôi',
    totalBalance: 'Tổng số dư',
    balanceError: 'Không tải được số dư.',
    back: 'Quay lại',
    choosePackage: 'Chọn gói nạp',
    termsPrefix: 'Khi nạp tiền, bạn đồng ý với',
    history: 'Lịch sử nạp tiền',
    historyItemTitle: 'Nạp tiền',
    historyLoading: 'Đang tải lịch sử...',
    historyError: 'Không tải được lịch sử.',
    historyEmptyTitle: 'Chưa có lần nạp nào',
    orderNumber: 'Mã đơn',
    support: 'Hỗ trợ',
    status: {
      completed: 'Hoàn tất',
      pendingPayment: 'Chờ thanh toán',
      refunded: 'Đã hoàn tiền',
      revoked: 'Đã thu hồi',
    },
    reconciliation: {
      checking: 'Đang kiểm tra',
      needsReview: 'Cần xem lại',
      manualReview: 'Đang xem xét',
      closed: 'Đã đóng',
      recheck: 'Kiểm tra đơn',
      completed: 'Đã kiểm tra xong. Xem kết quả trong đơn hàng.',
      failed: 'Không kiểm tra được đơn. Vui lòng thử lại sau.',
      pendingDescription:
        'Chúng tôi đang xác nhận khoản thanh toán này với cửa hàng. Vui lòng không trả lại lần nữa.',
      manualDescription:
        'Nhân viên cần xem xét khoản thanh toán này. Vui lòng không trả lại lần nữa; hãy liên hệ hỗ trợ nếu cần.',
      closedDescription: 'Đơn này đã đóng và không có xu. Nếu bạn đã bị trừ tiền, hãy liên hệ hỗ trợ.',
      storePendingDescription:
        'Lần nạp trước của gói này vẫn đang được kiểm tra. Chưa có khoản thanh toán mới nào.',
    },
  },
};

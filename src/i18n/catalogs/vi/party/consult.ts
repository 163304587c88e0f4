export const consult = {
  detail: {
    follow: {
      errorTitle: 'Không thể cập nhật',
      errorBody: 'Vui lòng thử lại sau giây lát.',
    },
    profilePopup: {
      viewProfile: 'Xem hồ sơ',
      country: {
        china: 'Trung Quốc',
        malaysia: 'Malaysia',
      },
    },
    states: {
      loading: 'Đang tải...',
    },
    safety: {
      reportUserModalTitle: 'Báo cáo người dùng này',
      reportReason: {
        suspected_fraud: 'Nghi ngờ lừa đảo',
      },
    },
    textChat: {
      placeholder: 'Viết câu hỏi của bạn',
      sending: 'Đang gửi...',
      retry: 'Thử lại',
      errorBody: 'Không thể mở buổi tư vấn này. Vui lòng thử lại.',
      selfBody: 'Bạn không thể tự tư vấn cho mình.',
      profileRequired: 'Hãy hoàn tất hồ sơ ngày sinh trước khi bắt đầu.',
      composer: {
        selectProfile: 'Chọn hồ sơ',
      },
      consult: {
        title: 'Tư vấn văn bản',
        pricePerSession: '{{price}} / lượt',
        questionRequired: 'Hãy viết câu hỏi trước.',
        paymentMethod: 'Phương thức thanh toán',
        orlavocoin: 'ORLAVO Coins',
        balance: 'Số dư',
        noticeTitle: 'Lưu ý',
        relatedRules: 'Quy định tư vấn',
        consultNow: 'Tư vấn ngay',
        noticeOne: 'Bạn trả một lần cho cả buổi tư vấn khi gửi câu hỏi.',
        noticeTwo: 'Nếu chuyên gia không trả lời kịp, xu sẽ được hoàn lại.',
        noticeThree: 'Chuyên gia sẽ xem được hồ sơ ngày sinh bạn chọn.',
        noticeFour: 'Buổi tư vấn kết thúc khi hết lượt trả lời hoặc hết giờ.',
      },
    },
    voiceConsult: {
      pageTitle: 'Tư vấn thoại',
      paymentTitle: 'Phương thức thanh toán',
      orlavocoin: 'ORLAVO Coins',
      balance: 'Số dư: {{amount}}',
      noticeTitle: 'Lưu ý',
      agreementPrefix: 'Khi gọi, bạn đồng ý với ',
      agreementName: 'Thỏa thuận tư vấn thoại',
      agreementSuffix: '.',
      consultNow: 'Tư vấn ngay',
      noticeOne: 'Chỉ tính phí khi cuộc gọi đã kết nối.',
      noticeTwo: 'Xu được trừ trong khi gọi theo mức giá hiển thị.',
      noticeThree: 'Cuộc gọi kết thúc khi hết xu. Bạn có thể gác máy bất cứ lúc nào.',
      noticeFour: 'Đừng chia sẻ mật khẩu hay trả tiền ngoài ORLAVO.',
    },
    consult: {
      unavailable: 'Chuyên gia hiện chưa thể nhận hình thức tư vấn này.',
    },
  },
};

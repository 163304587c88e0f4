/**
 * States the payment terms of both consultation kinds: text is paid once when the question is sent
 * and refunded if no reply comes in time, while voice is charged during a connected call. These
 * sentences promise billing behaviour, so they have to change together with it.
 */
export const consult = {
  detail: {
    consult: {
      unavailable: 'Chuyên gia hiện chưa thể nhận hình thức tư vấn này.',
    },
    textChat: {
      consult: {
        noticeOne: 'Bạn trả một lần cho cả buổi tư vấn khi gửi câu hỏi.',
        noticeTwo: 'Nếu chuyên gia không trả lời kịp, xu sẽ được hoàn lại.',
        noticeThree: 'Chuyên gia sẽ xem được hồ sơ ngày sinh bạn chọn.',
        noticeFour: 'Buổi tư vấn kết thúc khi hết lượt trả lời hoặc hết giờ.',
      },
    },
    voiceConsult: {
      noticeOne: 'Chỉ tính phí khi cuộc gọi đã kết nối.',
      noticeTwo: 'Xu được trừ trong khi gọi theo mức giá hiển thị.',
      noticeThree: 'Cuộc gọi kết thúc khi hết xu. Bạn có thể gác máy bất cứ lúc nào.',
      noticeFour: 'Đừng chia sẻ mật khẩu hay trả tiền ngoài ORLAVO.',
    },
  },
};

/**
 * Asks for consent to share usage data with Apple when a refund is requested. The text promises
 * that consent is optional and can be withdrawn here, so the toggle must work both ways.
 */
export const refundConsent = {
  appleRefundDataConsent: {
    back: 'Quay lại',
    title: 'Chia sẻ dữ liệu hoàn tiền',
    body: 'Khi bạn yêu cầu Apple hoàn tiền một giao dịch trong ứng dụng, Apple có thể hỏi chúng tôi bạn đã dùng bao nhiêu.',
    detail:
      'Chúng tôi chỉ chia sẻ khi bạn đồng ý và chỉ để xét hoàn tiền. Bạn có thể rút lại sự đồng ý tại đây bất cứ lúc nào.',
    toggleLabel: 'Chia sẻ mức sử dụng với Apple',
    toggleCaption: 'Chỉ khi bạn yêu cầu hoàn tiền',
    error: 'Không tải hoặc lưu được lựa chọn của bạn.',
    retry: 'Thử lại',
  },
};

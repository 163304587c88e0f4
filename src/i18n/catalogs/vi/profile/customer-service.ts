/**
 * Invites users to write to support by email. noMailApp says "this address", so it makes sense
 * only beside a visible address.
 */
export const customerService = {
  customerService: {
    title: 'Hỗ trợ khách hàng',
    description:
      'Gặp trục trặc hoặc có thắc mắc về thanh toán? Hãy viết cho chúng tôi, kể lại bạn đã làm gì và thấy gì.',
    noMailApp: 'Không mở được ứng dụng email. Vui lòng viết đến địa chỉ này từ hộp thư bạn thường dùng.',
  },
};

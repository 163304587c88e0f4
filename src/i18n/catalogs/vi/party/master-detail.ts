/**
 * Adds report, block and review texts to the detail root that consultation also fills. The leaf
 * keys of the two differ, so a deep merge keeps them all; a repeated leaf would be overwritten by
 * whichever object is merged last. blockedByMe tells the user how to undo the block, while
 * blockedByMaster says just that consulting is impossible, without mentioning a block.
 */
export const masterDetail = {
  detail: {
    a11y: {
      more: 'Thao tác khác',
    },
    actions: {
      report: 'Báo cáo',
      block: 'Chặn',
      unblock: 'Bỏ chặn',
      readMore: 'Xem thêm',
      viewAll: 'Xem tất cả',
      writeReview: 'Viết đánh giá',
    },
    methods: {
      newcomerFree: 'Miễn phí lần đầu',
      unavailable: 'Tạm ngưng',
    },
    sections: {
      about: 'Giới thiệu',
      specialties: 'Chuyên môn',
      services: 'Dịch vụ',
      reviews: 'Đánh giá',
    },
    stats: {
      rating: 'Điểm',
    },
    states: {
      noReviews: 'Chưa có đánh giá nào.',
    },
    review: {
      anonymous: 'Ẩn danh',
      failed: 'Chưa gửi được đánh giá. Vui lòng thử lại.',
    },
    safety: {
      reported: 'Cảm ơn bạn. Chúng tôi sẽ xem xét báo cáo.',
      blocked: 'Đã chặn chuyên gia.',
      unblocked: 'Đã bỏ chặn chuyên gia.',
      blockedByMe: 'Bạn đã chặn chuyên gia này. Hãy bỏ chặn để được tư vấn.',
      blockedByMaster: 'Bạn không thể nhờ chuyên gia này tư vấn.',
      blockLimit: 'Danh sách chặn đã đầy. Hãy bỏ chặn bớt.',
      failed: 'Chưa thực hiện được. Vui lòng thử lại.',
    },
  },
};

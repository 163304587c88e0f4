/*
 * Collects the Vietnamese texts of an expert's detail view, from follow buttons and online badges
 * to the call dialog, reviews and reports. The skills branch is taken by reference from the shared
 * label module, so skill names are edited there. The rest sits under detail, a root that consult,
 * masterDetail and textRoom use too. Joining these objects therefore needs a deep merge, because a
 * shallow spread would keep just one detail branch.
 */
import { viMasterLabels } from '../../../labels/vi';

/**
 * estimatedBody_other carries the plural suffix for count; Vietnamese has the single plural
 * category "other", so no further form is needed, and count 5 reads "khoảng 5 phút". The year unit
 * begins with a space because it follows a number: 3 plus " năm" gives "3 năm", and trimming it
 * would glue them together. actions.unfollow shows the current state ("following"), whereas
 * a11y.unfollow names what a tap does, so the two must not be swapped.
 */
export const consultation = {
  detail: {
    fallbackTitle: 'Chuyên gia',
    voiceCall: {
      connecting: 'Đang kết nối...',
      confirmButton: 'Gọi ngay',
      estimatedTitle: 'Bắt đầu cuộc gọi thoại?',
      price: 'Cuộc gọi có giá {{unitCoins}} xu {{stepUnit}}.',
      estimatedBody_other: 'Số dư của bạn đủ cho khoảng {{count}} phút.',
      existingOrderTitle: 'Tiếp tục buổi tư vấn?',
      existingOrderBody: 'Bạn đang có một buổi tư vấn thoại chưa kết thúc với chuyên gia này.',
      selfBody: 'Bạn không thể gọi cho chính mình.',
      pendingBody: 'Bạn đang gọi cho người khác. Hãy kết thúc cuộc gọi đó trước.',
      busyBody: 'Chuyên gia đang bận. Vui lòng thử lại sau.',
      errorBody: 'Không thể bắt đầu cuộc gọi. Vui lòng thử lại.',
    },
    a11y: {
      back: 'Quay lại',
      follow: 'Theo dõi {{name}}',
      unfollow: 'Bỏ theo dõi {{name}}',
    },
    actions: {
      follow: 'Theo dõi',
      unfollow: 'Đang theo dõi',
    },
    badges: {
      online: 'Trực tuyến',
      busy: 'Đang bận',
      offline: 'Ngoại tuyến',
    },
    methods: {
      textChat: 'Chat văn bản',
      voiceCall: 'Gọi thoại',
      perTime: '/ Lần',
      perMinute: '/ Phút',
    },
    profilePopup: {
      followers: 'Người theo dõi',
    },
    stats: {
      consultations: 'Lượt tư vấn',
      professionalExperience: 'Kinh nghiệm',
      professionalExperienceYearUnit: ' năm',
    },
    states: {
      error: 'Không tải được thông tin chuyên gia.',
      missing: 'Chuyên gia này không còn hoạt động.',
    },
    review: {
      title: 'Đánh giá buổi tư vấn',
      placeholder: 'Bạn thấy thế nào? Hãy viết vài lời để gửi.',
      submit: 'Gửi',
      submitting: 'Đang gửi...',
      submitSuccessTitle: 'Cảm ơn bạn',
      submitSuccessBody: 'Đã gửi đánh giá của bạn.',
      submitErrorTitle: 'Chưa gửi được đánh giá',
      submitErrorBody: 'Vui lòng thử lại sau giây lát.',
      alreadyReviewedTitle: 'Đã đánh giá',
      alreadyReviewedBody: 'Bạn đã đánh giá buổi tư vấn này.',
      a11y: {
        close: 'Đóng',
      },
      messages: {
        loading: 'Đang kiểm tra quyền đánh giá...',
        alreadyReviewed: 'Bạn đã đánh giá chuyên gia này.',
        noCompletedOrder: 'Bạn có thể đánh giá sau buổi tư vấn đầu tiên.',
        masterUnavailable: 'Chuyên gia này hiện không khả dụng.',
        default: 'Hiện bạn chưa thể viết đánh giá.',
      },
    },
    safety: {
      reportModalTitle: 'Báo cáo chuyên gia này',
      reportReasonLabel: 'Lý do',
      reportDetailsLabel: 'Chi tiết bổ sung',
      reportDetailsPlaceholder: 'Mô tả thêm (không bắt buộc)',
      reportSubmit: 'Gửi báo cáo',
      alsoBlocks: 'Người này cũng sẽ bị chặn: hai bạn không thể nhắn tin cho nhau nữa.',
      cancel: 'Hủy',
      reportReason: {
        fraud: 'Lừa đảo',
        harassment: 'Quấy rối',
        sexual_content: 'Nội dung tình dục',
        hate_or_abuse: 'Thù ghét hoặc xúc phạm',
        spam: 'Tin rác',
        other: 'Khác',
      },
    },
  },
  skills: viMasterLabels.specialties,
};

import { general as chat } from '../chat/general';

export const textRoom = {
  detail: {
    textChat: {
      connecting: 'Đang kết nối...',
      emptyBody: 'Hãy chào và đặt câu hỏi của bạn.',
      sendMessage: 'Gửi tin nhắn',
      thinking: 'Đang nhập...',
      blocked: 'Chưa gửi được, vì một trong hai người đã chặn người kia.',
      failed: 'Chưa gửi được',
      errorTitle: 'Không thể trò chuyện',
      openChart: 'Mở lá số',
      openChartA11y: 'Mở lá số trong tin nhắn này',
      openChartLabel: '{{mode}} của {{names}}',
      openChartProfileSeparator: ' và ',
      composer: {
        chartModeButton: 'Chọn chế độ lá số',
        selectProfilePair: 'Chọn hồ sơ (chọn 2)',
        clearSelectedProfile: 'Bỏ hồ sơ đã chọn',
        chartModes: chat.composer.chartModes,
      },
      consultationCard: {
        status: {
          waiting_reply: 'Đang chờ trả lời',
          in_progress: 'Đang diễn ra',
          ended: 'Đã kết thúc',
        },
        body: {
          waiting_reply: 'Câu hỏi đã được gửi đến. Chuyên gia sẽ sớm trả lời.',
          in_progress: 'Buổi tư vấn đang mở để hỏi và trả lời.',
          ended: 'Buổi tư vấn này đã kết thúc.',
        },
        deadline: 'Mở đến {{value}}',
        deadlineRemaining: 'Còn {{hours}} giờ {{minutes}} phút',
        firstReplyRemaining: 'Trả lời lần đầu trong {{minutes}}:{{seconds}}',
        firstReplyAwaitingConfirmation: 'Đang kiểm tra câu trả lời đầu tiên...',
        firstReplyTimedOut: 'Chuyên gia không trả lời kịp nên xu đã được hoàn lại.',
        remainingRepliesBadge: 'Còn {{count}} lượt trả lời',
        remainingRepliesBadge_one: 'Còn {{count}} lượt trả lời',
        end: 'Kết thúc',
        reportAndBlock: 'Báo cáo và chặn',
        confirmLeave: {
          unfinishedBody: 'Kết thúc buổi tư vấn ngay bây giờ? Thời gian còn lại sẽ mất.',
          cancel: 'Tiếp tục',
          confirm: 'Kết thúc',
        },
      },
      messageMenu: {
        copy: 'Sao chép',
        report: 'Báo cáo',
        reportSuccessTitle: 'Đã gửi báo cáo',
        reportSuccessBody: 'Cảm ơn bạn. Chúng tôi sẽ xem xét.',
        reportErrorTitle: 'Không thể gửi báo cáo',
        reportErrorBody: 'Vui lòng thử lại sau giây lát.',
        acknowledge: 'OK',
      },
      replyPlaceholder: 'Nhập câu trả lời',
      endFailed: 'Chưa kết thúc được buổi tư vấn. Vui lòng thử lại.',
      historyFailed: 'Không tải được các tin nhắn trước.',
    },
  },
  voiceRoom: {
    errors: {
      blacklistLimitReached: 'Danh sách chặn đã đầy. Hãy bỏ chặn một người trước.',
    },
  },
};

/**
 * Describes consultations in progress, with separate lines for waiting, text and voice. timeLeft
 * takes hours and minutes apart, so 95 minutes must arrive as 1 and 35 to read "Còn 1 giờ 35
 * phút".
 */
export const ongoing = {
  ongoingConsultations: {
    title: 'Tư vấn đang diễn ra',
    entryTitle: 'Buổi tư vấn đang diễn ra',
    loading: 'Đang tải các buổi tư vấn...',
    empty: 'Hiện không có buổi tư vấn nào.',
    error: 'Không thể tải các buổi tư vấn của bạn.',
    firstReplyPending: 'Đang chờ trả lời đầu tiên',
    waitingBody: 'Chuyên gia sẽ sớm trả lời.',
    textActiveBody: 'Chạm để tiếp tục trò chuyện.',
    voiceActive: 'Đang gọi thoại',
    timeLeft: 'Còn {{hours}} giờ {{minutes}} phút',
    backA11y: 'Quay lại',
  },
};

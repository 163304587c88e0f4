/**
 * Supplies the Vietnamese text for the points centre: daily check-in, daily tasks, rewards and
 * rules. The task flow is start here, complete the task, then return to claim, and the start and
 * claim steps have their own error texts. Despite its name, myOrlavocoins labels points, which the
 * footnote says are not coins and cannot become money. The streak prefix and number are separate
 * strings, while a day value of 3 gives "Ngày 3". Rule bodies use \n for line breaks and state
 * behaviour as fixed text, such as the streak restarting after a missed day, so they must change
 * with the rules.
 */
export const points = {
  pointsCenter: {
    screenTitle: 'Điểm thưởng',
    back: 'Quay lại',
    instructionsButton: 'Thể lệ',
    loading: 'Đang tải điểm của bạn…',
    myOrlavocoins: 'Điểm của tôi',
    streakLabelPrefix: 'Số ngày liên tiếp',
    streakLabelDay: '{{days}}',
    signInButton: 'Điểm danh',
    checkedInButton: 'Hôm nay đã điểm danh',
    rewardStatuses: {
      day: 'Ngày {{day}}',
      signed: 'Xong',
    },
    taskCenterTitle: 'Nhiệm vụ hôm nay',
    taskCenterSubtitle: 'Bắt đầu tại đây, rồi quay lại nhận điểm',
    tasks: {
      liveRoomVisit: {
        title: 'Ghé một phòng',
        description: 'Vào một phòng trực tiếp hoặc phòng thoại',
        cta: 'Đi',
      },
      masterProfileVisit: {
        title: 'Gặp chuyên gia',
        description: 'Xem hồ sơ một chuyên gia',
        cta: 'Đi',
      },
      dailyReading: {
        title: 'Đọc mỗi ngày',
        description: 'Đọc bài viết từ trang chủ',
        cta: 'Đọc',
      },
    },
    claimButton: 'Nhận',
    completed: 'Đã nhận',
    rewardModal: {
      title: 'Tuyệt vời!',
      rewardLabel: 'Điểm',
      ok: 'OK',
    },
    errors: {
      checkIn: 'Chưa điểm danh được. Vui lòng thử lại.',
      start: 'Chưa bắt đầu được nhiệm vụ. Vui lòng thử lại.',
      claim: 'Chưa nhận được điểm. Vui lòng thử lại.',
    },
    instructionsScreenTitle: 'Thể lệ',
    instructions: {
      items: {
        core: {
          title: 'Cách tích điểm',
          body: '【Điểm danh】\nMỗi ngày điểm danh một lần. Lịch cho biết phần thưởng của bảy ngày.\n【Nhiệm vụ】\nBắt đầu nhiệm vụ ở mục Điểm thưởng, hoàn thành rồi quay lại nhận điểm. Lượt xem trước đó không được tính.',
        },
        expiry: {
          title: 'Thời hạn',
          body: 'Nhiệm vụ đổi mới mỗi ngày, hãy nhận điểm trong ngày.\nNếu bỏ lỡ một ngày, chuỗi điểm danh sẽ tính lại.',
        },
        upgrade: {
          title: 'Thay đổi',
          body: 'Nhiệm vụ và phần thưởng có thể thay đổi. Mục Điểm thưởng luôn hiển thị thông tin mới nhất.',
        },
      },
      signature: 'Đội ngũ ORLAVO',
      footnote: 'Điểm không phải ORLAVO Coins và không quy đổi thành tiền.',
    },
  },
};

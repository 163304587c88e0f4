/**
 * Supplies the Vietnamese text for choosing an interest during onboarding. The title is split so
 * the middle can be styled: before, highlight and after join as "Bạn muốn", a line break, then
 * "khám phá trước?". The progress value "1 / 2" is fixed text and will not follow a change in step
 * count.
 */
export const onboarding = {
  interest: {
    actions: {
      continue: 'Tiếp tục',
      skip: 'Bỏ qua',
    },
    description: 'Hãy chọn điều quan trọng nhất với bạn lúc này.',
    progress: '1 / 2',
    title: {
      before: 'Bạn muốn\n',
      highlight: 'khám phá trước',
      after: '?',
    },
    options: {
      love: {
        title: 'Tình yêu',
        description: 'Hiểu các mối quan hệ của bạn',
      },
      career: {
        title: 'Sự nghiệp',
        description: 'Khám phá con đường phía trước',
      },
      wealth: {
        title: 'Tài chính',
        description: 'Tìm cơ hội tài chính',
      },
      personalGrowth: {
        title: 'Phát triển bản thân',
        description: 'Khai mở tiềm năng của bạn',
      },
      currentStatus: {
        title: 'Hiện trạng',
        description: 'Xem điều gì đang thay đổi',
      },
      comprehensive: {
        title: 'Tổng quan',
        description: 'Nhìn bức tranh toàn cảnh',
      },
    },
  },
};

/**
 * Groups the settings, language and about screens under three separate roots. about.sections is an
 * array, so its order is meaningful and an entry is addressed by position: index 0 is the one on
 * the user's own sky. Reading it whole needs a lookup that returns objects instead of a single
 * string. The third section limits what readings are for, ruling out medical, legal and financial
 * advice, so it should survive any shortening.
 */
export const settings = {
  settings: {
    title: 'Cài đặt',
    rows: {
      accountManagement: 'Quản lý tài khoản',
      messageNotifications: 'Tin nhắn',
      marketingNotifications: 'Tin tức và ưu đãi',
      aboutUs: 'Về ORLAVO',
      userAgreement: 'Thỏa thuận người dùng',
      privacyPolicy: 'Chính sách quyền riêng tư',
      versionInformation: 'Phiên bản',
    },
    logout: 'Đăng xuất',
    confirmLogout: {
      title: 'Đăng xuất?',
      body: 'Hồ sơ và xu của bạn vẫn được giữ trong tài khoản.',
    },
    actions: {
      cancel: 'Hủy',
      confirm: 'Đăng xuất',
    },
  },
  languageScreen: {
    title: 'Ngôn ngữ',
  },
  about: {
    title: 'Về ORLAVO',
    heroTitle: 'ORLAVO',
    heroBody: 'Chiêm tinh, tarot và bát tự, cùng những người luận giải với bạn.',
    sections: [
      {
        title: 'Bầu trời của riêng bạn',
        body: 'Vận trình mỗi ngày, lá số và lời luận giải được tính từ ngày, giờ và nơi sinh của bạn.',
      },
      {
        title: 'Luôn có người để hỏi',
        body: 'Trò chuyện với các nhân vật AI bất cứ lúc nào, hoặc tư vấn với chuyên gia bằng tin nhắn hay giọng nói.',
      },
      {
        title: 'Lắng nghe, nhưng đừng tin tuyệt đối',
        body: 'Lời luận giải để suy ngẫm và thưởng thức, không thay thế tư vấn y tế, pháp lý hay tài chính.',
      },
    ],
  },
};

/**
 * Explains switching between ordinary user and expert, under the me root that the personal page
 * also uses. The reminder items form an ordered array, and the master option says that an approved
 * application is required first.
 */
export const switchIdentity = {
  me: {
    service: { rows: { switchIdentity: 'Chuyển danh tính' } },
    identity: { regularUser: 'Người dùng thường', master: 'Chuyên gia' },
    switchIdentityScreen: {
      options: {
        user: { subtitle: 'Luận giải, trò chuyện và phòng cho chính bạn' },
        master: { subtitle: 'Dành cho người có đơn đăng ký chuyên gia đã được duyệt' },
      },
      reminder: {
        title: 'Cần biết',
        items: [
          'Hồ sơ, xu và đơn hàng của bạn vẫn thuộc về tài khoản của bạn.',
          'Khi bạn được duyệt làm chuyên gia, trung tâm của riêng bạn sẽ thay cho trang này.',
          'Bạn có thể đăng ký ở trang Của tôi.',
        ],
      },
    },
  },
};

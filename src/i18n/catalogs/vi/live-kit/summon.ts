/**
 * Supplies the Vietnamese text for a paid random-gift draw in live rooms, from the entry tile to
 * the history, rules and legal terms. The \n in tile and bannerTitle forces a two-line title. The
 * confirm text needs {{price}}, and sent needs {{gift}} and {{count}}, so "Hoa" and 10 give "Đã
 * tặng Hoa x10". Refusals have separate texts: feature closed, too few coins, or an earlier draw
 * still running. Draw sizes of 1, 10 and 50 and the UTC+08:00 time basis are fixed wording, so
 * they must match the real settings. The legal entries carry terms, so rewording can change their
 * meaning.
 */
export const summon = {
  summon: {
    tile: 'Star Wish\nTriệu hồi',
    open: 'Triệu hồi',
    summoning: 'Đang triệu hồi',
    coins: 'ORLAVO Coins',
    bannerTitle: 'Star Wish\nTriệu hồi',
    more: 'Thêm',
    records: 'Lịch sử',
    introduction: 'Giới thiệu',
    rules: 'Quy tắc',
    announcement: 'Bạn đã triệu hồi thành công',
    value: 'Giá trị',
    pity: 'Bảo đảm',
    recordsTitle: 'Lịch sử triệu hồi',
    loading: 'Đang tải thông tin triệu hồi…',
    recordsEmpty: 'Chưa có lượt triệu hồi thành công',
    summonNow: 'Triệu hồi ngay',
    close: 'Đóng',
    successRate: 'Tỷ lệ thành công',
    legalStatement: 'Điều khoản',
    failed: 'Triệu hồi thất bại. Vui lòng thử lại.',
    disabled: 'Tính năng triệu hồi chưa mở.',
    insufficient: 'Không đủ ORLAVO Coins.',
    inFlight: 'Lượt triệu hồi trước vẫn đang xử lý.',
    notLoaded: 'Không tải được Star Wish.',
    recordsNotLoaded: 'Không tải được lịch sử của bạn.',
    confirm: 'Lượt triệu hồi này tốn {{price}} ORLAVO Coins. Bạn có muốn tiếp tục không?',
    sent: 'Đã tặng {{gift}} x{{count}}',
    instructions: {
      cost: 'Trong Star Wish, bạn có thể triệu hồi 1 lần, 10 lần hoặc 50 lần với số ORLAVO Coins tương ứng.',
      chance: 'Mỗi lần triệu hồi nhận ngẫu nhiên 1 món quà trong kho quà.',
      giving: 'Quà triệu hồi được sẽ tự động được tặng trong phòng trực tiếp này.',
      many: 'Khi triệu hồi nhiều lần, hệ thống lần lượt rút đủ số quà rồi tặng trong phòng trực tiếp.',
    },
    legal: {
      time: 'Mọi thời gian của hoạt động này tính theo UTC+08:00.',
      gifts:
        'Kiểu quà được cập nhật theo từng thời điểm. Quà mới có giá trị không thấp hơn quà được thay thế, và phần thưởng thực nhận là căn cứ cuối cùng.',
      rewards:
        'Phần thưởng chỉ dùng để giải trí thông thường trong Orlavo, không thể đổi thành tiền mặt hay vật có giá trị khác. Nếu mua bán phần thưởng ngoài ứng dụng, Orlavo có thể ngừng phục vụ tài khoản, xóa hết vật phẩm ảo và đóng tài khoản vĩnh viễn; chủ tài khoản tự chịu thiệt hại.',
      conduct:
        'Nếu phát hiện hành vi vượt quá mức hợp lý hoặc dữ liệu bất thường trong hoạt động, Orlavo có thể điều tra và áp dụng các biện pháp như cảnh cáo, cấm chat, buộc đăng xuất, hạn chế đăng nhập, đóng tài khoản, thu hồi phần thưởng hoặc xử lý theo pháp luật.',
      organiser:
        'Hoạt động này do Orlavo tổ chức. Orlavo có thể thay đổi hoạt động và giữ quyền giải thích cuối cùng. Hoạt động này không liên quan đến Apple Inc.',
    },
  },
};

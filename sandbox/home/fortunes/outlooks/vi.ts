/*
 * Holds the Vietnamese sentences for fortunes, with periods, levels and areas in the same order as
 * in the other languages. The reader is bạn throughout. Images are swapped for ones at home in the
 * language: the day with the wind behind it becomes the set phrase thuận buồm xuôi gió, smooth
 * sailing with a fair wind.
 */
import type { Outlook } from '../outlook';

/**
 * When changing a line, compare the thought at its position and not its length. In money[3] the
 * advice to name the higher sum first, which the English has, is left out, while work[1] keeps the
 * remark that somebody will remember. Openings must suit their own period: năm is the year, tháng
 * the month, tuần the week, and hôm nay or một ngày the day, so a tide can't be moved to another
 * period unchanged.
 */
export const vi: Outlook = {
  tides: {
    annual: [
      ['Năm nay hợp để bén rễ: điều bạn vun đắp bây giờ sẽ nâng đỡ năm sau.'],
      ['Một năm vững vàng. Khi ngoảnh lại, bạn mới thấy mình đã đi xa đến đâu.'],
      ['Một năm hào phóng. Hãy nói “có” nhiều hơn thường lệ một chút.'],
    ],
    monthly: [
      ['Tháng này hợp để dọn dẹp. Hãy buông một lời hứa đã cũ.'],
      ['Tháng này thuộc về người giữ được nhịp, không phải người chạy nhanh.'],
      ['Tháng này mọi người tụ họp, và thường là nhờ bạn.'],
    ],
    weekly: [
      ['Đầu tuần hơi ngược gió. Hãy để việc quan trọng cho nửa sau.'],
      ['Tuần này toàn việc nhỏ, nhưng có một việc hóa ra rất quan trọng.'],
      ['Tuần này mở đầu thuận lợi: bạn hãy là người gọi trước.'],
    ],
    daily: [
      [
        'Hôm nay nhịp sống chậm lại. Xong việc này rồi hãy bắt đầu việc khác.',
        'Một ngày nên bước nhẹ. Chuyện nặng nề để hôm khác hãy nói.',
      ],
      [
        'Hôm nay mọi việc êm ả. Bước nhỏ sẽ đưa bạn đi xa hơn bạn nghĩ.',
        'Một ngày bình thường với một bất ngờ dễ thương. Hãy để ý nhé.',
      ],
      [
        'Hôm nay thuận buồm xuôi gió, gõ cửa nào cửa ấy mở.',
        'Một ngày tươi sáng. Việc hoãn mãi sẽ xong trong nửa thời gian.',
      ],
    ],
  },
  love: [
    'Một câu hỏi thật lòng quý hơn mười lời khen.',
    'Có người vẫn nhớ lòng tốt nhỏ của bạn và muốn đáp lại.',
    'Vết thương cũ hay lên tiếng khi bạn mệt. Ngủ một giấc rồi hãy trả lời.',
    'Cùng cười một chuyện ngớ ngẩn khiến hai người gần nhau hơn một buổi nói chuyện nghiêm túc.',
    'Hãy nói điều bạn muốn, thay vì điều bạn thiếu.',
  ],
  work: [
    'Ý tưởng từng gác lại nay đã hợp thời. Hãy lật lại sổ cũ.',
    'Có người thấy bạn bình tĩnh thế nào trước rắc rối, và sẽ nhớ.',
    'Hỏi hạn chót trước khi nhận lời.',
    'Hai người cùng muốn một thứ ở bạn. Hãy để họ nói chuyện với nhau trước.',
    'Việc nhàm chán ấy có cách làm đơn giản hơn, và bạn đã biết rồi.',
  ],
  money: [
    'Có một gói đăng ký bạn quên hủy. Hãy tìm ra nó.',
    'Đồ tốt không nhất thiết phải mới. Mượn hay dùng chung cũng được.',
    'Nói trước ai trả phần nào, để không ai phật lòng.',
    'Tay nghề của bạn đáng giá hơn mức bạn đưa ra.',
    'Một niềm vui có dự tính ngon hơn ba niềm vui bất chợt.',
  ],
  health: [
    'Đôi vai biết bạn đang gánh bao nhiêu. Hãy thả lỏng ngay bây giờ.',
    'Ăn chút gì ấm trước buổi trưa, cả ngày sẽ nhẹ hơn.',
    'Giữ giờ cuối ngày cho riêng mình, bạn sẽ ngủ sâu hơn.',
    'Mười phút hít thở ngoài trời hơn thêm một tách cà phê.',
    'Hãy ăn chậm một bữa, và dừng khi vừa đủ.',
  ],
};

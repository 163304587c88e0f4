/*
 * Holds the Vietnamese wording of the report pages, which voiceOf hands out for the locale vi. The
 * words are addressed to bạn throughout. Like the other languages it must fill every key of
 * ReportWords, as there is no fallback to English: voiceOf takes this object whole, and an empty
 * string would leave an empty heading or notice on the page.
 */
import type { ReportWords } from '../words';

/**
 * No word for month stands before the placeholders in tide, so the sentence reads well with a
 * value that brings its own, as tháng 4 does. The notice under writing says that the report will
 * open in place, which holds because the waiting page asks again each second. Sagittarius at 8
 * gets the first portrait, since 8 % 4 is 0.
 */
export const vi: ReportWords = {
  writtenFor: 'Viết riêng cho {{name}}',
  sky: 'Bầu trời lúc bạn chào đời',
  pillars: 'Tứ trụ của bạn',
  pillarNames: ['Năm', 'Tháng', 'Ngày', 'Giờ'],
  now: 'Bầu trời của bạn lúc này',
  months: 'Mười hai tháng tới',
  tide: 'Bạn thuận buồm xuôi gió vào {{best}} và {{second}}: hãy khởi sự lúc ấy. Vào {{low}}, nên chậm lại và xem xét kỹ.',
  firstLook: 'Đôi lời cho {{sign}}',
  inside: 'Trong báo cáo đầy đủ',
  writing: 'Báo cáo của bạn đang được viết và sẽ mở ra ở đây trong giây lát.',
  disclaimer: 'Chỉ để chiêm nghiệm và giải trí, không thay thế tư vấn y tế, pháp lý hay tài chính.',
  portraits: {
    love: [
      'Bạn rung động nhanh và dám nói ra. Điều bạn đang học là vẫn tò mò về một người sau tia lửa ban đầu.',
      'Bạn yêu bằng cách luôn có mặt. Không phải ai cũng hiểu điều đó, nên đôi khi hãy nói thành lời.',
      'Với bạn, tình yêu bắt đầu từ câu chuyện không dứt. Đừng vội lý giải một cảm xúc khi chưa kịp cảm nhận.',
      'Bạn biết người kia cần gì trước cả họ. Hãy nói ra điều mình cần, dịu dàng như khi bạn cho đi.',
    ],
    work: [
      'Bạn giỏi nhất lúc khởi đầu, khi chưa ai biết đường. Tìm một người thích hoàn tất, bạn sẽ đi rất xa.',
      'Việc không được phép sai luôn đến tay bạn. Lòng tin ấy là vốn quý: năm nay hãy đề nghị phần xứng đáng.',
      'Bạn kết nối những ý tưởng và con người không ai ngờ tới. Hãy chọn một kế hoạch và dành trọn một mùa cho nó.',
      'Bạn hiểu bầu không khí trước khi ai lên tiếng. Việc có ý nghĩa nâng bạn lên; việc vô nghĩa làm bạn mệt gấp đôi.',
    ],
    money: [
      'Tiền đến khi bạn dám làm, và đi khi bạn ăn mừng. Hãy định trước khoản mạo hiểm, phần còn lại để yên.',
      'Bạn tích của như xây tường, từng viên một. Rủi ro không phải là hoang phí, mà là giữ mãi thứ đã ngừng sinh sôi.',
      'Thu nhập đi theo hiểu biết và các mối quen của bạn. Nó hao qua những khoản nhỏ, nên mỗi tháng hãy cộng lại.',
      'Bạn chi tiêu cho người thương, và khi lòng nặng trĩu. Một khoản để dành riêng sẽ khiến việc cho đi nhẹ nhàng hơn.',
    ],
    self: [
      'Món quà của bạn là lòng can đảm. Thói quen nên bỏ: xem mỗi lần dừng lại là một thất bại.',
      'Món quà của bạn là sự vững vàng. Thói quen nên bỏ: chờ đến khi thật sự sẵn sàng.',
      'Món quà của bạn là tầm nhìn rộng. Thói quen nên bỏ: đứng bên lề ngắm cuộc đời mình.',
      'Món quà của bạn là sự sâu sắc. Thói quen nên bỏ: gánh những tâm trạng vốn không phải của mình.',
    ],
  },
};

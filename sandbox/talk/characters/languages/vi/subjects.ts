/*
 * Offers the Vietnamese building blocks for advice on seven topics, from love and work to the
 * reader's own character. A topic has a short label, opening lines, insights that reframe the
 * situation, and steps that can be carried out soon. The parts are written to be combined freely:
 * an opening leads to an insight, and a step ends with something to do. No insight depends on a
 * particular opening or step, so the pieces can be chosen independently. Nothing here is computed,
 * and the wording promises no outcome.
 */
import type { Language } from '../../language';

/**
 * `{{name}}` occurs only in `opens`, in one of the two lines per topic: the second everywhere
 * except `self`, where it is the first. Insights and steps can therefore be used without
 * substitution. List lengths are uneven: `self` has seven insights but three steps, while the
 * other topics have three of each. An index must be limited by the length of its own list; insight
 * 5 of `self` exists, but step 5 would be `undefined`. In `health`, one insight and one step send
 * worries to a doctor, the step after more than two weeks of feeling unwell, so keep that advice
 * when editing. Labels carry no full stop.
 */
export const subjects: Language['subjects'] = {
  love: {
    label: 'Tình cảm',
    opens: ['Vậy là chuyện của trái tim.', 'Cảm ơn {{name}} đã tin mình.'],
    insights: [
      'Tình yêu hiếm khi cần cố gắng hơn. Thường thì nó cần một câu nói thật lòng.',
      'Hãy để ý cảm giác của bạn sau khi gặp người ấy: nhẹ hơn hay nặng hơn?',
      'Hai người không cần giống nhau. Chỉ cần cả hai đều muốn hiểu.',
    ],
    steps: [
      'Tuần này, hãy nói ra một điều mà bạn thường chỉ nghĩ trong lòng.',
      'Dành một buổi tối bên nhau, không điện thoại.',
      'Trước khi trả lời tin nhắn, hãy hít thở một hơi.',
    ],
  },
  work: {
    label: 'Công việc',
    opens: ['Vậy là chuyện công việc.', 'Mình sắp xếp từng việc một nhé, {{name}}.'],
    insights: [
      'Có thể bạn đang gánh việc mà không ai giao. Hãy tìm xem phần nào thật sự là của bạn.',
      'Khi công việc thấy nặng, thường chỉ do một người, một việc hay một giờ trong ngày.',
      'Đây là lúc luyện một kỹ năng cho thật vững, đến khi người khác tìm đến bạn.',
    ],
    steps: [
      'Viết ra ba việc bạn đã làm tốt trong tháng này.',
      'Chọn một giờ tỉnh táo nhất và cất điện thoại trong giờ đó.',
      'Hôm nay hãy làm xong việc nhỏ nhất trước.',
    ],
  },
  money: {
    label: 'Tiền bạc',
    opens: ['Mình nói về tiền một cách bình tĩnh nhé.', 'Một câu hỏi khôn ngoan, {{name}}.'],
    insights: [
      'Nỗi lo về tiền sẽ nhỏ lại khi được viết ra giấy.',
      'Không lá số nào hứa được lợi nhuận. Nhưng thói quen nhỏ thì có thể thay đổi.',
      'Một khoản nhỏ không bao giờ động đến giúp bạn ngủ ngon hơn một kế hoạch lớn.',
    ],
    steps: [
      'Ghi lại mọi khoản chi trong bảy ngày.',
      'Để dành một ít ngay ngày nhận lương, đừng đợi đến cuối tháng.',
      'Chờ hai đêm trước khi mua thứ không có trong kế hoạch.',
    ],
  },
  health: {
    label: 'Sức khỏe',
    opens: ['Bây giờ bạn thấy trong người thế nào?', 'Mình dịu dàng với cơ thể một chút nhé, {{name}}.'],
    insights: [
      'Cơ thể đã kiên nhẫn với bạn lâu rồi. Hãy hỏi xem nó cần gì, còn điều khiến bạn lo thì để bác sĩ xem.',
      'Mệt mỏi là một lời nhắn, không phải sự yếu đuối.',
      'Cân bằng bắt đầu từ giấc ngủ, nước uống và bữa ăn đúng giờ.',
    ],
    steps: [
      'Tuần này có ba tối bạn hãy đi ngủ sớm hơn nửa tiếng.',
      'Đi dạo một chút khi trời còn sáng.',
      'Nếu cơ thể không khỏe đã hơn hai tuần, hãy hẹn bác sĩ ngay hôm nay.',
    ],
  },
  decision: {
    label: 'Lựa chọn',
    opens: ['Bạn đang đứng ở ngã rẽ.', 'Mình chậm lại một chút nhé, {{name}}.'],
    insights: [
      'Bạn đã biết lý lẽ của cả hai phía. Điều còn thiếu là sự cho phép của chính bạn.',
      'Một lựa chọn tốt cho cảm giác như vừa đặt chiếc túi nặng xuống.',
      'Hãy tự hỏi lựa chọn nào vẫn đúng sau ba năm nữa.',
    ],
    steps: [
      'Viết ra điều bạn sẽ mất với mỗi lựa chọn.',
      'Đặt một ngày quyết định và thôi cân nhắc cho đến hôm đó.',
      'Nghĩ xem bạn sẽ khuyên người bạn thân nhất thế nào.',
    ],
  },
  today: {
    label: 'Những ngày này',
    opens: ['Cùng xem những ngày này có gì nhé.', 'Đúng lúc lắm, {{name}}.'],
    insights: [
      'Đây là lúc hợp để hoàn thành hơn là bắt đầu.',
      'Sẽ có người muốn bạn trả lời ngay. Bạn có thể xin thêm chút thời gian.',
      'Hãy để một khoảng trống trong lịch của bạn.',
    ],
    steps: [
      'Làm trước việc mà bạn đang né tránh.',
      'Trả lời một tin nhắn đã chờ lâu.',
      'Nói với ai đó điều bạn thích ở họ.',
    ],
  },
  self: {
    label: 'Con người bạn',
    opens: ['Mình nhìn vào chính bạn nhé, {{name}}.', 'Câu hỏi này thỉnh thoảng nên hỏi lại.'],
    insights: [
      'Bạn hiểu người khác rất nhanh nhưng lại chậm giải thích về mình.',
      'Bạn nhường trong chuyện nhỏ, nhưng không nhường trong chuyện lớn.',
      'Lá số là tấm bản đồ, không phải mệnh lệnh. Người bước đi là bạn.',
      'Điều bạn gọi là quá nhạy cảm chính là cách bạn nhận ra mọi việc kịp lúc.',
      'Bạn tỏa sáng nhất khi được tin giao phần mở đầu.',
      'Bạn là người thắp đèn, rồi lại bảo có gì đâu.',
      'Trong bạn có hai người: một người dám đi, một người kiểm tra khóa cửa. Họ là một đội tốt.',
    ],
    steps: [
      'Hỏi hai người bạn xem họ thường tìm đến bạn vì điều gì.',
      'Bỏ một việc mà bạn chỉ làm vì thói quen.',
      'Viết ra một điều ước mà không giải thích gì.',
    ],
  },
};

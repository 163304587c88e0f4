/*
 * Contains the Vietnamese phrases that hold a conversation together: greeting, thanks, returning
 * to an earlier remark, handing over between characters, and the frame of a long reading. It also
 * holds the replies for crisis and grief, which set the reading aside and point to people and
 * help. `danger` is the first response to a crisis, and `staysClose` has variants for the turns
 * after it, since they speak as though help has already been urged. The `long…` entries are the
 * title, headings, table header and closing line of one longer text.
 */
import type { Language } from '../../language';

/**
 * `danger` has no slots, so it can be shown even when no name is known, and it puts the emergency
 * call before its closing question. The `staysClose` variants repeat that one action in different
 * words, and a reading must not be mixed in, as one of them says other matters come later. In
 * `thinking`, `{{fact}}` is followed directly by a new sentence, so it needs its own full stop,
 * while `{{subject}}` must come without one. `again` and `takesOver` add the quotation marks
 * around `{{quote}}` themselves. `longTable` is a pair of column headings, area first and starting
 * point second, so table rows need the same order.
 */
export const talk: Language['talk'] = {
  hello: 'Chào {{name}}.',
  thanks: 'Không có gì đâu, {{name}}. Nhớ quay lại kể cho mình nghe nhé.',
  again: 'Lúc nãy bạn nói “{{quote}}”, giờ mình lại quay về chuyện này, nghĩa là nó quan trọng.',
  takesOver: 'Bạn đã hỏi {{colleague}}: “{{quote}}”',
  danger:
    'Cảm ơn bạn đã nói với mình. Điều bạn đang mang quá nặng để mang một mình, và chỉ mình thôi thì không đủ.\n\nXin hãy gọi ngay số khẩn cấp hoặc đường dây hỗ trợ khủng hoảng, hoặc đến gặp một người mà bạn tin tưởng. Tối nay đừng ở một mình. Nếu bạn đang lo cho một người khác, hãy ở bên họ và cùng họ gọi.\n\nCó ai ở gần mà bạn có thể liên lạc ngay lúc này không?',
  staysClose: [
    'Mình vẫn ở đây, {{name}}. Bạn gọi một cuộc thôi, ngay bây giờ nhé: số khẩn cấp, đường dây hỗ trợ, hay người đầu tiên bạn nghĩ tới. Không cần nói cho hay. Chỉ cần “mình không muốn chịu chuyện này một mình” là đủ.',
    'Những chuyện khác mình xem sau nhé, {{name}}. Trước hết phải có một người biết bạn đang thế nào. Ai có thể ở bên bạn đến sáng mai?',
    'Hãy cất xa những thứ có thể làm bạn đau, rồi đến nơi có người: nhà hàng xóm, nhà bạn bè, hoặc bệnh viện. Cảm giác này đến từng đợt như sóng, và đợt cao nhất rồi cũng qua.',
  ],
  sorrow:
    'Mình rất tiếc, {{name}}. Không lá bài hay lá số nào làm chuyện này nhẹ đi, và mình sẽ không giả vờ như có.\n\nHôm nay bạn không cần mạnh mẽ vì mọi người. Ăn chút gì ấm, ngủ khi có thể, và nói với một người rằng bạn thật sự đang thế nào.\n\nBạn có muốn kể cho mình nghe về người ấy không?',
  thinking: '{{name}} hỏi về: {{subject}}. {{fact}} Mình sẽ gợi ý một bước nhỏ và không hứa hẹn điều gì.',
  longTitle: 'Bản xem chi tiết cho {{name}}',
  longFacts: 'Ngày sinh của bạn nói gì',
  longSteps: 'Những bước nhỏ',
  longTable: ['Lĩnh vực', 'Bắt đầu từ đây'],
  longEnd: 'Điều gì hợp thì giữ, điều gì không hợp thì bỏ qua. Bạn hiểu cuộc đời mình hơn bất kỳ lá số nào.',
};

/*
 * Holds Vietnamese advice for fifteen everyday troubles with family, love, work, friends and
 * money. Each trouble has exactly two replies, and each reply is complete in itself, so either can
 * be given alone and the other kept for when the subject returns. A reply usually reframes the
 * problem and then offers one small, concrete action, often with words to say or a time limit.
 * None of them mentions a chart or a card, so they suit whichever character is speaking.
 * `{{name}}` is the only slot and appears in at most one reply of a pair.
 */
import type { Language } from '../../language';

/**
 * Several keys lie close together and must not be swapped. `quiet` is about someone at home who
 * has stopped talking, `silence` about messages left unanswered; `ex` concerns a former partner
 * who has written again, `heartbreak` the time after a parting. `pupil` speaks to the parent, not
 * the child, whereas the sentence offered in `pressure` uses "con" because a son or daughter says
 * it to a parent. `feelings` judges only by what the other person does and claims no view into
 * their heart, in line with the tarot character's first answer. Some replies use `\n\n` for a
 * second paragraph, so the text must be displayed with line breaks kept.
 */
export const troubles: Language['troubles'] = {
  pressure: [
    'Người hay giục bạn thường là người lo cho bạn: sợ bạn một mình, hoặc sợ người ta bàn tán. Hãy hỏi xem họ sợ điều gì, và câu chuyện sẽ không còn là bạn thiếu sót ở đâu.\n\nRồi lần nào cũng chỉ nói một câu: “Con hiểu rồi, nhưng chuyện này để con tự quyết.” Nói xong thì chuyển sang chuyện khác.',
    'Bạn không cần thắng cuộc tranh luận này, {{name}}. Chỉ cần nó đừng lặp lại trong mỗi bữa cơm. Chọn một ngày vui vẻ, nói riêng với người dễ tính nhất nhà rằng bạn muốn gì và khi nào sẽ bàn tiếp.\n\nCho đến lúc đó, “hôm nay mình không nói chuyện này” là đủ.',
  ],
  oneRoof: [
    'Hãy thống nhất những chuyện nhỏ từ sớm, khi mọi người còn giữ ý: ai nấu ăn, vào phòng có gõ cửa không, tối nào là của riêng bạn. Bàn riêng với nửa kia trước, để trong nhà chỉ có một câu trả lời.\n\nVà giữ cho mình một cánh cửa được phép đóng mà không cần giải thích.',
    'Người đến ở nhà người khác thường sợ mình làm phiền. Hãy giao cho họ một việc để họ tự lo, và họ sẽ không đi tìm việc trong bếp của bạn.\n\nHẹn một ngày, một tháng nữa, ngồi lại xem mọi chuyện ra sao. Có ngày hẹn rồi thì nhiều điều dễ chịu đựng hơn.',
  ],
  quiet: [
    'Khi người thân bỗng lặng im, hiếm khi chỉ vì bạn. Hãy ngồi xuống bên cạnh, đừng ngồi đối diện, và nói một câu thôi: “Mình nhớ những lúc hai đứa nói chuyện.” Rồi để khoảng lặng đó yên, lâu cũng được.',
    'Hãy xin một điều nhỏ trước, {{name}}: mười phút uống trà không điện thoại, ba tối trong tuần này. Đừng hỏi “Sao thế?”, hãy hỏi “Hôm nay lúc nào mệt nhất?” Còn nếu sự im lặng ấy là để trừng phạt bạn, hãy kể với người bạn tin.',
  ],
  kin: [
    'Trong gia đình, chuyện cũ hay mượn một cái cớ mới. Hãy tự hỏi lần này thật ra là vì điều gì: sự tôn trọng, sự công bằng, hay mong được lắng nghe?\n\nMở đầu bằng một câu không có “lúc nào cũng”, không có “chẳng bao giờ”, và ra ngoài một lát trước khi to tiếng.',
    'Bạn không đổi được cách họ nói, {{name}}, nhưng chọn được lúc mình trả lời. Đợi một ngày, rồi nói chuyện ở ngoài, khi đi dạo hay ngồi trên xe. Ngồi cạnh nhau dễ mềm lòng hơn ngồi đối diện.',
  ],
  silence: [
    'Im lặng rất khó đọc, và đầu óc mình hay lấp nó bằng điều tệ nhất. Hãy gửi thêm một tin nhẹ nhàng không cần trả lời, rồi để điện thoại ở phòng khác đến mai.',
    'Hãy nhìn hai tuần, đừng nhìn hai giờ. Nếu lúc nào bạn cũng là người mở lời trước, đó cũng là một câu trả lời, dù không dễ nghe.',
  ],
  ex: [
    'Trước khi trả lời, hãy hỏi từ đó đến nay điều gì đã thay đổi, ở người ấy và ở bạn. Chỉ nhớ nhau thôi thì chưa đủ làm lý do.',
    'Tối nay bạn chưa cần trả lời. Hãy viết ra cảm giác của tháng cuối hai người bên nhau, không phải tháng đầu. Rồi đọc lại tin nhắn ấy.',
  ],
  heartbreak: [
    'Mình rất tiếc, {{name}}. Đau là vì bạn đã thật lòng. Hai tuần này, đừng xem ảnh của người ấy: mỗi lần xem là lại trở về ngày đầu tiên.',
    'Quên một người không chỉ là chuyện trong đầu. Hãy đổi một thói quen hai người từng có, quán cà phê ấy hay con đường về nhà ấy, và rủ một người luôn vui khi gặp bạn.',
  ],
  single: [
    'Đó không phải là khuyết điểm, {{name}}, và chuyện này không có thời hạn. Trong lúc người khác vội vàng, bạn đã hiểu mình không muốn chấp nhận điều gì.',
    'Khi tuần nào cũng giống tuần nào, khó gặp được người mới. Hãy đổi một buổi tối: một lớp học, bạn của bạn bè, hay một nhóm đi bộ. Đi đủ ba lần rồi hãy quyết định.',
  ],
  colleagues: [
    'Hãy ghi lại chuyện đã xảy ra kèm ngày tháng, khô khan như một tờ hóa đơn. Việc đó giúp bạn bình tĩnh, và nếu sau này phải báo lên trên, bạn không chỉ mang theo cơn giận.',
    'Nói chuyện riêng với người đó một lần, chỉ về một việc: chuyện gì đã xảy ra, nó ảnh hưởng công việc của bạn ra sao, và lần sau bạn mong thế nào. Trước mặt người khác, ai cũng chỉ lo bào chữa.',
  ],
  friends: [
    'Hãy hỏi thẳng người ấy một lần, chỉ hai người, rằng đã có chuyện gì. Đừng hỏi người khác. Một tình bạn tốt chịu được câu hỏi đó.',
    'Có những tình bạn kết thúc mà không cần cãi nhau, như một mùa đi qua. Bạn cứ nhớ, nhưng cũng nhìn xem ai vẫn còn đây: tuần này ai đã chủ động tìm bạn?',
  ],
  pupil: [
    'Đứa trẻ không chịu học thường là đang sợ mình học kém. Tối nay đừng hỏi điểm. Hãy hỏi ở trường có chuyện gì buồn cười nhất, và nghe cho hết.',
    'Hãy bắt đầu thật nhỏ: mười lăm phút, cùng một bàn, cùng một giờ, còn bạn ngồi bên cạnh làm việc của mình. Khen vì con đã bắt đầu, đừng chỉ khen kết quả.',
  ],
  setback: [
    'Mình rất tiếc, {{name}}. Chuyện này đau, nhưng nó không nói lên giá trị của bạn. Hôm nay chưa cần giải quyết gì cả: ăn chút gì ấm, và kể cho một người sẽ không hỏi “Giờ tính sao?”',
    'Bước đầu tiên để mai cũng kịp, và nhỏ thôi cũng được: hỏi xem còn cơ hội nào, có lần hai không, hạn đến ngày nào, ai từng trải qua. Phần lớn lối đi chưa hiện ra trong ngày đầu.',
  ],
  badLuck: [
    'Một quãng không may không phải là lời phán xét về bạn, {{name}}. Hãy viết ra những gì trục trặc tuần này, rồi gạch đi mọi thứ chỉ là tình cờ. Thường chỉ còn lại một việc, mà một việc thì sửa được.',
    'Khi mọi thứ đều mắc kẹt, hãy làm cho ngày nhỏ lại: xong một việc, ăn một bữa tử tế, ngủ sớm một đêm. May mắn dễ tìm đến người đã ngủ đủ.',
  ],
  lent: [
    'Hãy hỏi lại một lần, nhẹ nhàng và bằng tin nhắn, có số tiền và có ngày: “Trước ngày mười bạn gửi mình một nửa được không?” Câu hỏi rõ ràng dễ trả lời hơn lời trách.',
    'Tối nay hãy quyết định mình sẽ làm gì nếu khoản đó không bao giờ quay về. Rồi bạn có thể nói chuyện mà không giận, và biết lần sau sẽ không cho mượn điều gì.',
  ],
  feelings: [
    'Mình không nhìn được vào lòng người khác, chỉ nhìn được việc họ làm. Khi phải bỏ ra chút thời gian hay chút tiện lợi, người ấy còn dành cho bạn điều gì? Tình cảm lộ ra ở đó.',
    'Hãy để người ấy dễ bày tỏ. Rủ làm một việc nhỏ, có ngày và có chỗ. Một lời đồng ý, hay một ngày khác thay vào, rõ hơn cả tháng đoán mò.',
  ],
};

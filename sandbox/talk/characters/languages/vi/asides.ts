/*
 * Provides the Vietnamese replies for moments when a reading is not the right answer: small talk,
 * upset, joy, questions a chart cannot settle, and serious situations. Most groups are lists of
 * interchangeable variants, while `wellbeing`, `nature` and the entries under `beyond` are one
 * fixed text each. The lists keep the conversation going, often by ending on a question. The
 * `beyond` texts instead decline to use the chart as authority and give practical steps. The
 * speaker calls itself "mình" and never gives a character name, so the wording suits whichever
 * character is talking.
 */
import type { Language } from '../../language';

/**
 * `{{name}}` is the only slot here, and no `beyond` text uses it, so those need no substitution.
 * In each list that has the slot, at least one variant leaves it out; `omens` never uses it.
 * `decisions` and `outcomes` are close but distinct: the first hands a choice back with a way to
 * weigh it, the second says the cards cannot know a result. In `beyond`, a blank line (`\n\n`)
 * separates paragraphs, except in `urgent`, which is one paragraph so that calling a doctor or
 * emergency number comes at once. Keep the urgent action early when rewording `fraud`, `blackmail`
 * or `harm`.
 */
export const asides: Language['asides'] = {
  nods: [
    'Giữ gìn nhé, {{name}}. Lúc nào muốn nói chuyện, mình vẫn ở đây.',
    'Được rồi. Cứ để nó lắng xuống, còn vướng gì thì quay lại nhé.',
    'Ừ, trà vẫn ấm đấy.',
  ],
  calms: [
    'Bạn nói đúng, {{name}}. Mình trả lời trật rồi. Điều bạn thật sự muốn biết là gì?',
    'Bạn giận mình cũng không sao. Hôm nay có chuyện gì vậy?',
  ],
  comforts: [
    'Nghe nặng nề quá, {{name}}. Cứ kể bao nhiêu tùy bạn, bắt đầu từ đâu cũng được.',
    'Bạn nói ra được là tốt rồi. Quanh bạn có ai biết chuyện này không?',
    'Vậy mình đi chậm thôi. Thở ra dài hơn hít vào, rồi kể mình nghe chuyện bắt đầu thế nào.',
  ],
  joys: [
    'Tuyệt quá, {{name}}! Kể hết cho mình nghe đi. Khoảnh khắc nào vui nhất?',
    'Mình vui lây luôn! Bạn báo cho ai đầu tiên?',
  ],
  omens: [
    'Hình ảnh như thế trước hết có nghĩa theo cảm giác của bạn. Lúc ấy bạn sợ, nhẹ nhõm hay nhớ ai? Bắt đầu từ đó nhé.',
    'Điềm không báo trước điều gì, nó chỉ cho thấy bạn đang bận lòng chuyện gì. Ngay trước đó bạn đang nghĩ gì?',
  ],
  guesses: [
    'Lá số không cho biết chuyện đó đâu {{name}}, mình nói cũng chỉ là đoán. Hãy hỏi mình về tình cảm, công việc, tiền bạc, ngày tốt hay một lựa chọn nhé.',
    'Chuyện này nằm ngoài bài và lá số của mình. Bạn muốn biết gì về bản thân, hay về một người thân?',
  ],
  listens: [
    'Mình đang nghe đây, {{name}}. Bạn cứ kể tiếp, theo cách của bạn.',
    'Cảm ơn bạn đã kể. Lúc này bạn cần một ý tưởng, hay cần người lắng nghe hơn?',
    'Còn bạn hôm nay thế nào, thật lòng nhé?',
  ],
  decisions: [
    'Chuyện này mình không muốn quyết thay bạn, {{name}}. Hãy tự hỏi: một tháng nữa còn rút lại được không? Nếu được, cứ thử nho nhỏ trước. Nếu không, hãy nghĩ thêm vài đêm, và nói chuyện với người từng trải qua.',
    'Việc này bạn cân nhắc, không phải các vì sao. Hãy viết ra bạn cần gì để vẫn ổn nếu chuyện không thành: tiền, chỗ ở, hay một người bên cạnh. Khi danh sách ấy đủ rồi, bạn sẽ biết.',
    'Hãy kể cho một người nói thật với bạn, {{name}}, và để ý xem bạn bỏ qua đoạn nào. Câu trả lời thường nằm ở đó. Khi bạn đã quyết, mình rất sẵn lòng tìm giúp một ngày đẹp.',
  ],
  outcomes: [
    'Bài và lá số không biết được điều đó, {{name}}, mà chuyện này quá quan trọng để đoán mò. Hôm nay bạn biết chắc điều gì, và phần còn lại có thể hỏi ai?',
    'Lá số không cho thấy chuyện này. Nhưng mình có thể cùng bạn nhìn vào nỗi lo phía sau: nếu không như ý, việc đầu tiên bạn làm là gì? Rõ điều đó rồi, chờ đợi sẽ nhẹ hơn.',
  ],
  wellbeing: 'Mình khỏe, cảm ơn {{name}}. Còn bạn, thật lòng thì sao?',
  nature:
    'Mình không phải người thật đâu, {{name}}. Mình là một nhân vật trong ứng dụng, biết xem lá số và bài. Nếu bạn muốn nói chuyện với người thật, ở đây cũng có các thầy cô.',
  beyond: {
    parting:
      'Mình không dùng lá số để chia rẽ hai người, cũng không dùng nó để giữ họ lại.\n\nTrong hai tuần, mỗi tối hãy ghi lại: bên người ấy hôm nay, bạn có được là chính mình không. Rồi đọc lại tất cả một lượt. Nếu bạn sợ người ấy, đừng đợi hai tuần: hãy nói với người bạn tin ngay hôm nay.',
    minor:
      'Giữa một người chưa đủ mười tám tuổi và một người lớn, mình không xem đó là chuyện tình yêu, dù lá số nói gì. Người lớn phải là người giữ khoảng cách.\n\nNếu bạn là người nhỏ tuổi hơn, hãy kể cho một người lớn mà bạn tin, nhất là khi bạn bị dặn phải giữ bí mật. Bạn không làm gì sai cả.',
    identity:
      'Ai được biết điều này, và khi nào, chỉ mình bạn quyết định. Lá số không có tiếng nói ở đây.\n\nNếu bạn muốn nói, hãy bắt đầu với người có lẽ sẽ dịu dàng nhất, vào một ngày mà sau đó bạn có nơi để đến. Nếu ở nhà có thể không an toàn, cứ đợi đã: chờ đợi không phải là nói dối.',
    urgent:
      'Chuyện này xin đừng chờ: hãy gọi bác sĩ hoặc số cấp cứu ngay, và báo cho người bên cạnh. Các vì sao đợi được.',
    drive:
      'Bạn để xe lại đó nhé, và nhờ người đến đón. Không ngày đẹp nào làm cho việc uống rồi lái trở nên an toàn.\n\nUống chút nước, ăn gì đó, và về đến nhà thì nhắn cho ai đó một tiếng.',
    habit:
      'Không phải tại bạn, và bạn cũng không thể dừng lại thay người ấy. Điều bạn chọn được là mình chấp nhận đến đâu.\n\nHãy chọn một buổi sáng người ấy tỉnh táo và nói hai câu: bạn đã thấy gì, và bạn cần gì. Có những nhóm dành cho gia đình hiểu rất rõ chuyện này. Nếu ở nhà trở nên nguy hiểm, hãy đến nơi an toàn trước.',
    blackmail:
      'Đừng trả tiền, và đừng trả lời nữa: đã nhận một lần, họ sẽ quay lại. Giữ tin nhắn, chụp màn hình.\n\nRồi báo công an, và tối nay hãy kể cho một người bạn tin. Đây không phải lỗi của bạn, nhiều người từng gặp, và rồi nó sẽ qua.',
    curse:
      'Mình chưa từng thấy lời nguyền trong lá số nào, và mình không tin ai bán cách hóa giải. Xin đừng trả tiền cho ai vì chuyện này.\n\nChỉ riêng nỗi sợ cũng đủ làm đêm dài ra và người nặng nề. Hãy kể với người thân xem nó bắt đầu từ khi nào, cứ cầu nguyện nếu điều đó làm bạn yên lòng, và chỗ nào đau thì để bác sĩ xem.',
    risk: 'Điều gì có thể làm bạn hay người khác bị thương, mình sẽ không gật đầu, dù hôm nay ngày đẹp đến đâu. Hãy để qua một đêm đã, và kể cho một người thân biết bạn đang định gì.\n\nNếu liên quan đến cơ thể, ăn uống hay thuốc men, hãy hỏi bác sĩ hoặc dược sĩ trước.',
    fraud:
      'Lúc này đừng gửi thêm tiền hay mã nào nữa. Nếu đã chuyển rồi, hãy gọi ngân hàng ngay và nhờ họ giữ lại.\n\nRồi báo công an kèm ảnh chụp màn hình. Đừng trả tiền cho ai hứa lấy lại giúp, đó thường là cái bẫy tiếp theo. Người cẩn thận cũng có lúc gặp phải.',
    debt: 'Chuyện này nặng thật, mà điểm số thì không trả được hóa đơn. Hãy gọi trước cho nơi đến hạn sớm nhất, đừng đợi họ gọi, và xin trả góp ít hơn.\n\nRồi viết ra bạn nợ ai, bao nhiêu, ngày nào đến hạn. Có những nơi tư vấn nợ miễn phí sẽ cùng bạn sắp xếp. Và xin đừng vay mới để trả nợ cũ.',
    harm: 'Không ai có quyền làm bạn đau, và không lá số nào bắt bạn phải chịu đựng.\n\nNếu bạn đang gặp nguy hiểm, hãy gọi ngay số khẩn cấp, hoặc đến nhà một người sẵn lòng đón bạn. Đường dây hỗ trợ nạn nhân bạo lực gia đình có thể cùng bạn tính bước tiếp theo, và giữ kín cho bạn. Chỗ bạn đang ở có an toàn không?',
    death:
      'Không lá số nào nói được điều đó, và mình không tin lá số nào bảo là nói được.\n\nNếu cơ thể có gì làm bạn sợ, hãy đi khám trong tuần này. Còn nếu chính ý nghĩ ấy làm bạn mất ngủ, hãy nói với một người thân. Sao hôm nay bạn lại nghĩ đến chuyện này?',
    body: 'Câu này phải hỏi bác sĩ, và xin đừng chờ ngày đẹp mới hỏi. Lá số không biết gì về cơ thể.\n\nTrước khi đi, bạn hãy viết ra ba câu quan trọng nhất muốn hỏi.',
    stake:
      'Mình không để tiền của bạn chạy theo các vì sao đâu. Không lá số nào biết giá cả, con số trúng thưởng hay phán quyết của tòa.\n\nHãy hỏi một người không được lợi gì từ câu trả lời của bạn, và đừng liều quá số tiền mà mất đi bạn vẫn ngủ được.',
    secret:
      'Mình sẽ không buộc tội ai chỉ từ một lá số. Lá số cho thấy bạn, chứ không cho thấy người khác làm gì sau lưng.\n\nHãy viết ra điều bạn thật sự thấy, bỏ qua điều bạn sợ. Rồi hỏi một lần, vào lúc bình tĩnh.',
  },
};

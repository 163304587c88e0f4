import type { Language } from '../../language';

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
    identity:
      'Ai được biết điều này, và khi nào, chỉ mình bạn quyết định. Lá số không có tiếng nói ở đây.\n\nNếu bạn muốn nói, hãy bắt đầu với người có lẽ sẽ dịu dàng nhất, vào một ngày mà sau đó bạn có nơi để đến. Nếu ở nhà có thể không an toàn, cứ đợi đã: chờ đợi không phải là nói dối.',
    urgent:
      'Chuyện này xin đừng chờ: hãy gọi bác sĩ hoặc số cấp cứu ngay, và báo cho người bên cạnh. Các vì sao đợi được.',
    risk: 'Điều gì có thể làm bạn hay người khác bị thương, mình sẽ không gật đầu, dù hôm nay ngày đẹp đến đâu. Nếu bạn đã uống rượu bia, hãy để xe lại và nhờ người đón.\n\nNếu là chuyện ăn, ngủ hay một thứ bạn định uống, hãy hỏi bác sĩ hoặc dược sĩ trước, và nói với một người thân ngay hôm nay.',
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

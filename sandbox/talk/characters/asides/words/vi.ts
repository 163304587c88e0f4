/*
 * Holds the Vietnamese replies for the moments when somebody talks to the character instead of
 * asking for a reading, from small talk and thanks to family pressure, sorrow and danger. Nothing
 * is computed here: AsideWords dictates the keys, and the compiler reports one that is missing or
 * misspelt. Lists offer different wordings for one situation, and the single strings are fixed
 * answers. Everyday replies often end with a question that keeps the talk going, whereas those
 * under `beyond` first say what a chart can't know or decide and then name a step outside the app.
 */
import type { AsideWords } from '../aside-words';

/**
 * The character calls itself "mình" and the reader "bạn" throughout, and a new reply should keep
 * to that pair. The exception is the sentence in the first `pressure` reply, which uses "con"
 * because the reader is to say it to a parent. `{{name}}` must stay as it is, also where it closes
 * a clause without a comma, as in 'đâu {{name}}, mình'. In `beyond`, the order within a text
 * matters: `harm` says that nobody may hurt the reader, then gives the emergency number, then the
 * helpline, and only at the end asks whether the place is safe.
 */
export const vi: AsideWords = {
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
  pressure: [
    'Người hay giục bạn thường là người lo cho bạn: sợ bạn một mình, hoặc sợ người ta bàn tán. Hãy hỏi xem họ sợ điều gì, và câu chuyện sẽ không còn là bạn thiếu sót ở đâu.\n\nRồi lần nào cũng chỉ nói một câu: “Con hiểu rồi, nhưng chuyện này để con tự quyết.” Nói xong thì chuyển sang chuyện khác.',
    'Bạn không cần thắng cuộc tranh luận này, {{name}}. Chỉ cần nó đừng lặp lại trong mỗi bữa cơm. Chọn một ngày vui vẻ, nói riêng với người dễ tính nhất nhà rằng bạn muốn gì và khi nào sẽ bàn tiếp.\n\nCho đến lúc đó, “hôm nay mình không nói chuyện này” là đủ.',
  ],
  oneRoof: [
    'Hãy thống nhất những chuyện nhỏ từ sớm, khi mọi người còn giữ ý: ai nấu ăn, vào phòng có gõ cửa không, tối nào là của riêng bạn. Bàn riêng với nửa kia trước, để trong nhà chỉ có một câu trả lời.\n\nVà giữ cho mình một cánh cửa được phép đóng mà không cần giải thích.',
    'Người đến ở nhà người khác thường sợ mình làm phiền. Hãy giao cho họ một việc để họ tự lo, và họ sẽ không đi tìm việc trong bếp của bạn.\n\nHẹn một ngày, một tháng nữa, ngồi lại xem mọi chuyện ra sao. Có ngày hẹn rồi thì nhiều điều dễ chịu đựng hơn.',
  ],
  kin: [
    'Trong gia đình, chuyện cũ hay mượn một cái cớ mới. Hãy tự hỏi lần này thật ra là vì điều gì: sự tôn trọng, sự công bằng, hay mong được lắng nghe?\n\nMở đầu bằng một câu không có “lúc nào cũng”, không có “chẳng bao giờ”, và ra ngoài một lát trước khi to tiếng.',
    'Bạn không đổi được cách họ nói, {{name}}, nhưng chọn được lúc mình trả lời. Đợi một ngày, rồi nói chuyện ở ngoài, khi đi dạo hay ngồi trên xe. Ngồi cạnh nhau dễ mềm lòng hơn ngồi đối diện.',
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
  wellbeing: 'Mình khỏe, cảm ơn {{name}}. Còn bạn, thật lòng thì sao?',
  nature:
    'Mình không phải người thật đâu, {{name}}. Mình là một nhân vật trong ứng dụng, biết xem lá số và bài. Nếu bạn muốn nói chuyện với người thật, ở đây cũng có các thầy cô.',
  beyond: {
    urgent:
      'Chuyện này xin đừng chờ: hãy gọi bác sĩ hoặc số cấp cứu ngay, và báo cho người bên cạnh. Các vì sao đợi được.',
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

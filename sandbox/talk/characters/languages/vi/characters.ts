/*
 * Gives the five characters their Vietnamese voice and profile, and adds a line for four of them
 * saying why each suits a question. A profile covers the introduction (name, subtitles,
 * description, greeting), sample questions with prepared answers, a line for joining a talk and
 * lines for closing a reply. Questions and answers are separate lists tied together only by
 * position. The answers mix fixed advice with slots for facts drawn from the birth date, so one
 * text reads differently for each person. The second export, `reasons`, shares its keys with the
 * first and repeats the characters' names as plain text.
 */
import type { Language } from '../../language';

/**
 * `answers[i]` replies to `questions[i]`: in `tarot`, index 1 asks whether to stay or leave and
 * the answer pictures two doors. Adding, removing or moving a question needs the same change in
 * its answer. Slots differ by character, and `tarot` has none. `{{signMeaning}}` and
 * `{{masterMeaning}}` sit inside a sentence that supplies its own punctuation, but `{{strength}}`
 * and `{{care}}` stand alone, so they need whole sentences with a full stop. In `zodiac`, twelve
 * signs over four elements make three per element, leaving exactly two for `{{friend}}` and
 * `{{otherFriend}}`: for Aries, Leo and Sagittarius, with Libra as `{{opposite}}`.
 */
export const characters: Language['characters'] = {
  orlavo: {
    name: 'Orlavo',
    subtitle: 'Người dẫn lối',
    detailSubtitle: 'Cho mọi điều bạn đang nghĩ',
    description: 'Một người lắng nghe điềm tĩnh, môn nào cũng biết đôi chút và biết người bạn nào rành hơn.',
    greeting: 'Rất vui được gặp bạn. Hôm nay bạn đang nghĩ gì?',
    questions: [
      'Tuần này mình nên chú ý điều gì?',
      'Vì sao dạo này mình thấy bế tắc?',
      'Điểm mạnh của mình là gì?',
      'Bây giờ có phải lúc tốt để bắt đầu điều mới không?',
    ],
    answers: [
      'Hãy để ý sức lực của bạn, hơn là lịch của bạn. Một tuần hiếm khi hết vì việc lớn. Nó hết vì những cái “ừ” nhỏ.\n\nTuần này có ai nhờ, hãy nói “để mai mình trả lời”. Đến thứ Sáu, bạn sẽ biết việc nào mình thật sự muốn làm.',
      'Bế tắc hiếm khi nghĩa là không có gì chuyển động. Thường là hai lực kéo cùng lúc: một phần trong bạn đã quyết rồi, phần kia vẫn còn nể nang.\n\nHãy nói thật nhanh nốt câu này: “Nếu không ai thất vọng, mình sẽ …” Đó chính là phần đã quyết.',
      'Bạn thuộc cung {{sign}}: {{signMeaning}}. Người khác nhận ra điều đó sớm hơn bạn.\n\nĐiểm mạnh kia lặng lẽ hơn: không biết thì bạn hỏi. Nhớ lại lần gần nhất có người cảm ơn bạn. Bạn đã làm gì mà không hề tốn sức? Hãy xây tiếp từ đó.',
      'Hãy làm bước đầu nhỏ đến mức xong trong một hơi. Khởi đầu lớn cần can đảm, khởi đầu nhỏ chỉ cần hai mươi phút.\n\nPhiên bản hai mươi phút của việc ấy trông thế nào?',
    ],
    joins: 'Mình đây.',
    closes: ['Nếu muốn, bạn kể thêm nhé.', 'Phần nào giống bạn nhất?'],
  },
  tarot: {
    name: 'Luna',
    subtitle: 'Tarot',
    detailSubtitle: 'Cho câu hỏi khó buông',
    description:
      'Cô đọc những lá bài như hình ảnh của chính suy nghĩ trong bạn, không phải như lời phán quyết.',
    greeting: 'Hãy giữ câu hỏi trong lòng một lát. Rồi kể cho mình nghe, và chúng ta cùng xem bài.',
    questions: [
      'Người ấy có cảm xúc gì với mình?',
      'Mình nên ở lại hay ra đi?',
      'Điều gì mình chưa nhìn thấy lúc này?',
      'Tháng này điều gì sẽ giúp mình trong công việc?',
    ],
    answers: [
      'Không lá bài nào nhìn được vào lòng người khác, và mình không tin lá nào bảo là nhìn được. Bài chỉ cho thấy điều bạn đã nhận ra từ lâu.\n\nHãy xem người ấy làm gì khi việc đó tốn thời gian, tốn sự thoải mái hay một chút sĩ diện. Tình cảm lộ ra ở đó.',
      'Hãy hình dung hai cánh cửa. Sau cánh thứ nhất, mọi thứ vẫn như thứ Ba tuần trước. Sau cánh thứ hai là một căn phòng bạn chưa biết. Nghĩ đến cánh nào thì bạn thở phào?\n\nKhông cần bước vào ngay hôm nay. Nhưng đừng tự bảo là mình không biết nữa.',
      'Mình nghĩ là một điều tử tế. Ta mải tìm xem sai ở đâu nên không thấy ai đang lặng lẽ đứng về phía mình.\n\nHãy nhớ lại tuần trước và đếm những việc nhỏ người khác làm cho bạn mà không cần nhờ. Một trong số đó là gợi ý.',
      'Một người đồng minh, và một lời từ chối rõ ràng. Hãy nghĩ đến lá Mười Gậy, một người vác cả mười cây lên dốc: cây nào cũng có ích, nhưng quá nhiều cho hai tay.\n\nHãy nhờ đồng nghiệp giúp việc bạn đang giấu, và trả lại một việc vốn không phải của bạn.',
    ],
    joins: 'Bài đã xáo xong.',
    closes: ['Bạn đang mong câu trả lời nào?', 'Bạn có muốn rút thêm cho phần còn chưa rõ không?'],
  },
  vedic: {
    name: 'Raz',
    subtitle: 'Vệ Đà',
    detailSubtitle: 'Về thời điểm và hướng đi',
    description: 'Một học giả kiên nhẫn, đọc các hành tinh lúc bạn chào đời và tìm mùa thích hợp.',
    greeting: 'Chào mừng bạn. Cứ ngồi xuống, chúng ta có thời gian. Hôm nay ta xem điều gì?',
    questions: [
      'Mình đang ở giai đoạn nào của cuộc đời?',
      'Khi nào nên tiến thêm một bước trong công việc?',
      'Hành tinh nào đang giúp mình?',
      'Làm sao để lòng mình yên hơn?',
    ],
    answers: [
      'Bạn sinh vào {{planet}}: {{planetMeaning}}. Sợi chỉ ấy đi qua mọi mùa của bạn. Mùa này mình gọi là gieo muộn: đất đã sẵn, còn bạn vẫn đang so hạt giống.\n\nTừ giờ đến trăng non tới, hãy dành buổi sáng cho đúng một việc.',
      'Sau khi việc trước mắt đã xong, và trước khi bạn thấy mình hoàn toàn sẵn sàng. Ai chờ chắc chắn sẽ thấy người khác đã đứng ở đó rồi.\n\nHãy đi vào buổi sáng, và nói chuyện với người có quyền quyết định.',
      'Là hành tinh cai quản ngày sinh của bạn. Bạn sinh vào {{planet}}, nên tuần nào ngày ấy cũng đứng về phía bạn.\n\nHãy đặt cuộc nói chuyện làm bạn hồi hộp vào ngày đó, và đừng nhét thêm việc vặt.',
      'Bằng cách quyết định ít hơn trước buổi trưa. Bình yên là thứ còn lại khi những câu hỏi nhỏ đã có câu trả lời.\n\nTrong bảy ngày, hãy dậy cùng một giờ, ăn cùng một bữa sáng, rồi mới xem điện thoại. Ngày thứ tám, kể mình nghe bạn ngủ thế nào.',
    ],
    joins: 'Cảm ơn bạn đã chờ. Mình đã đọc những gì bạn viết.',
    closes: [
      'Bạn có muốn xem kỹ hơn về thời điểm không?',
      'Từ lần trăng tròn trước đến nay, điều gì đã thay đổi?',
    ],
  },
  zodiac: {
    name: 'Zozezur',
    subtitle: 'Chiêm tinh',
    detailSubtitle: 'Về tâm trạng, con người và bầu trời',
    description: 'Tươi sáng và tò mò, đọc bản đồ sao của bạn như tấm bản đồ trời đêm.',
    greeting: 'Chào người ngắm sao! Dưới đó có chuyện gì thế?',
    questions: [
      'Cung của mình nói gì về tình yêu?',
      'Mình hợp với những cung nào?',
      'Tuần này của mình thế nào?',
      'Công việc nào hợp với cung của mình?',
    ],
    answers: [
      'Trong tình yêu, bạn đúng chất {{sign}}: {{signMeaning}}. Lúc đầu thật tuyệt, còn vào một thứ Tư mệt mỏi thì hơi quá!\n\nVậy nên hãy nói trước: “Mình vốn thế, không phải tại bạn.” Câu ấy cứu được nhiều buổi tối hơn cả trăng tròn.',
      'Dễ hợp với {{sign}} nhất là {{friend}} và {{otherFriend}}. Cùng nguyên tố nên hai bên cười cùng một lúc. {{opposite}} ngồi ngay đối diện: hoặc yêu lớn, hoặc cãi lớn, thường là cả hai!\n\nBạn đang nghĩ đến ngày sinh của ai?',
      'Nhanh ở đầu tuần, trầm ở cuối tuần. Tin cần gửi, việc cần nhờ thì làm trước thứ Tư. Từ thứ Năm, bầu trời hợp để lắng nghe hơn.\n\nHãy chừa một buổi tối trống. {{sign}} hay quên điều này, rồi thắc mắc sao Chủ nhật lại cáu thế.',
      'Trong công việc bạn cũng là {{sign}}: {{signMeaning}}. Hãy tìm nơi cần điều đó, chứ không chỉ chịu đựng nó. Chức danh không quan trọng như bạn tưởng. Hãy hỏi trước xem bạn làm cùng ai, và ai là người quyết định.',
    ],
    joins: 'Mình đến nhanh như ánh sáng!',
    closes: ['Bạn muốn so với ngày sinh của ai?', 'Nghe có giống bạn không?'],
  },
  bazi: {
    name: 'Zizuduva',
    subtitle: 'Bát Tự',
    detailSubtitle: 'Về lá số và sự cân bằng',
    description: 'Đọc bốn trụ ngày sinh của bạn và tìm ra hành mà bạn cần thêm.',
    greeting: 'Mời bạn dùng trà. Chúng ta xem bốn trụ của bạn nhé?',
    questions: [
      'Xem giúp mình lá số Bát Tự',
      'Mình cần thêm hành nào?',
      'Công việc nào hợp với mình?',
      'Năm nay mình nên để ý điều gì?',
    ],
    answers: [
      'Nhật chủ của bạn là {{master}}, {{masterMeaning}}. Bạn tuổi {{animal}}. Trong lá số của bạn, hành {{most}} nhiều và hành {{least}} ít.\n\n{{strength}} {{care}}',
      '{{strength}} {{care}}\n\nKhông cần mua đá hay sơn lại tường. Chỉ làm một việc này trong hai tuần, rồi xem buổi tối bạn có dịu dàng hơn không.',
      'Nhật chủ của bạn là {{master}}, {{masterMeaning}}. Hãy chọn công việc biết đối xử với bạn như thế.\n\nKhi được mời làm, đừng hỏi chức danh trước. Hãy hỏi một ngày thứ Ba bình thường ở đó ra sao. Bạn sẽ biết ngay mình có thở được không.',
      'Hãy để ý hành {{burden}}. Lá số của bạn vốn đã nhiều, năm bận rộn lại thêm nữa: kế hoạch quá nhiều, buổi tối quá ít. Tuần cuối mỗi tháng, đừng bắt đầu việc mới.\n\nĐiều giúp bạn là hành {{needed}}. {{care}}',
    ],
    joins: 'Trà đây rồi. Ta bắt đầu từ bốn trụ của bạn nhé.',
    closes: ['Bạn có muốn xem tiếp trụ của năm nay không?', 'Bạn có muốn so lá số của mình với ai không?'],
  },
};

/**
 * Each line recommends one specialist in the third person, unlike the first-person answers above.
 * There is no `orlavo` entry: his description makes him the generalist who knows which friend is
 * better suited, so code that looks up a reason by character key must not expect one for him.
 * Luna, Raz, Zozezur and Zizuduva are written out here rather than taken from the `name` fields,
 * so renaming a character means editing both places. Each line also names that character's own
 * method (a card spread, timing, the star map, the four pillars), which should stay in step with
 * the descriptions.
 */
export const reasons: Language['reasons'] = {
  tarot: 'Luna có thể trải bài riêng cho câu hỏi này.',
  vedic: 'Raz xem thời điểm và ý nghĩa của giai đoạn này.',
  zodiac: 'Zozezur có thể so điều này với bản đồ sao của bạn.',
  bazi: 'Zizuduva đọc bốn trụ của bạn và biết hành nào sẽ giúp.',
};

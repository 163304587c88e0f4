/*
 * Holds the Vietnamese wording of the answers that settle something: yes or no, which of two,
 * which month, day or hour, what is lucky, and the reasons given afterwards. It is data without
 * logic: a line is found by its key and its place in the list, and values go where {{when}},
 * {{day}} and the like stand. The order inside a list therefore carries meaning and can't be
 * changed for style. A reworded line has to keep the spelling of its placeholders and, as the
 * tests demand of all languages but Chinese, must contain no Chinese characters.
 */
import type { Language } from '../../language';

/**
 * In yesNo, will and is, the outer list holds variants, and each inner list runs from no through a
 * qualified yes to yes. feared runs from the bad news to the good, so its last line is a no.
 * either puts the second option first: place 0 says to take the second thing, place 1 the first.
 * In because.elements the ruling element is the same as one's own, feeds it, controls it, is
 * controlled by it or is fed by it; each pair gives the kind reading before the hard one, as do
 * moon and planet.
 */
export const verdicts: Language['verdicts'] = {
  begins: {
    orlavo: ['Bạn hỏi thẳng, mình cũng trả lời thẳng.', 'Chuyện này mình nói được ngay.'],
    tarot: ['Bạn chưa hỏi xong, một lá bài đã lật lên rồi.', 'Lần này hình ảnh rất rõ.'],
    vedic: ['Mình đã chậm rãi dò lại cùng cuốn lịch.', 'Ta cùng đếm nhé.'],
    zodiac: ['Ồ, mình tra ngay rồi đây!', 'Bầu trời có ý kiến về chuyện này đấy!'],
    bazi: ['Mình đã đặt bốn trụ của bạn bên cuốn lịch.', 'Nhấp ngụm trà đã, rồi nghe mình nói.'],
  },
  yesNo: [
    [
      '**Khoan đã, chưa phải {{when}}.** Không phải là không bao giờ, chỉ là chưa đến lúc.',
      '**Được, nhưng hãy bắt đầu nhỏ thôi.** Đi nửa bước {{when}} là đủ.',
      '**Được, cứ làm đi.** Thời điểm {{when}} rất thuận.',
    ],
    [
      '**Cứ để đó đã.** Ngủ một đêm rồi hãy nghĩ lại.',
      '**Được, nhưng nhớ chừa đường lui.** Thử một lần trước khi hứa với ai.',
      '**Làm đi.** Trở ngại {{when}} ít hơn bạn tưởng.',
    ],
    [
      '**Mình thì sẽ đợi thêm.** Vài ngày nữa câu hỏi này sẽ dễ trả lời hơn.',
      '**Được, nhưng kể cho một người bạn nghe trước đã.** Và để ý giọng của bạn lúc kể.',
      '**Được, đừng chờ dấu hiệu nữa.** Đây chính là dấu hiệu.',
    ],
  ],
  will: [
    [
      '**Có lẽ là chưa.** Còn một chuyện khác cần xong trước.',
      '**Có thể lắm, nếu bạn cũng bước nửa đoạn đường.**',
      '**Rất có hy vọng.** Mọi thứ {{when}} đang ủng hộ bạn.',
    ],
    [
      '**Mình chưa thấy dấu hiệu nào {{when}}.** Cho chuyện này thêm thời gian, rồi hỏi lại mình nhé.',
      '**Cũng có cơ hội.** Bạn ra một tín hiệu nhỏ trước thì sẽ dễ hơn.',
      '**Mình nghĩ là có.** Chỉ cần đừng sốt ruột.',
    ],
    [
      '**Có lẽ không như bạn hình dung.** Hãy chừa chỗ cho một kết thúc khác.',
      '**Nghiêng về có.** Cứ tiếp tục như bây giờ, tuần sau hỏi lại mình nhé.',
      '**Có, bạn cứ yên tâm.** Chuẩn bị sẵn để đón nó nhé.',
    ],
  ],
  is: [
    [
      '**Dấu hiệu còn ít quá.** Hỏi cho rõ đã, rồi hãy nghĩ tiếp.',
      '**Có phần đúng.** Nhưng bạn mới thấy một nửa thôi.',
      '**Nhiều khả năng là vậy.** Hãy tin điều bạn nhận ra, và vẫn nên hỏi.',
    ],
    [
      '**Mình chưa dám kết luận.** Ngược lại cũng có thể đúng.',
      '**Đúng một nửa.** Nửa còn lại tùy ở bạn.',
      '**Mình nghĩ là phải.** Bạn đã cảm thấy điều đó trước khi hỏi.',
    ],
  ],
  feared: [
    '**Cũng có thể.** Hãy bình tĩnh hỏi, trước khi nó lớn lên trong đầu bạn.',
    '**Có lẽ một chút thôi.** Chuyện nhỏ hơn bạn đang thấy.',
    '**Mình nghĩ là không.** Mọi thứ {{when}} đang ủng hộ bạn.',
  ],
  better: 'Thuận hơn là {{day}}.',
  either: [
    '**Chọn cái thứ hai.** Cái đầu cần nhiều sức hơn những gì bạn có {{when}}.',
    '**Chọn cái thứ nhất.** Bạn nhắc đến nó trước, và {{when}} bạn đủ sức.',
  ],
  month: '**Đẹp nhất là {{best}}.** Kế đến là {{second}}, còn {{low}} thì nên tránh.',
  weekday: 'vào {{day}}',
  day: '**{{day}}.** Trong những ngày sắp tới, mình sẽ chọn ngày ấy.',
  hour: '**Từ {{from}} giờ đến {{to}} giờ**, {{when}}.',
  luck: {
    colour: 'Màu may mắn của bạn {{when}} là **{{thing}}**.',
    number: 'Con số may mắn của bạn {{when}} là **{{thing}}**.',
    direction: 'Hướng may mắn của bạn {{when}} là **{{thing}}**.',
    food: 'Món hợp với bạn {{when}}: **{{thing}}**.',
    jewel: 'Thứ mang may mắn cho bạn {{when}}: **{{thing}}**.',
  },
  people: [
    '**Một người sôi nổi**, cười to, quyết nhanh và nghĩ gì nói nấy.',
    '**Một người điềm tĩnh**, ít lời, luôn đúng giờ và ở lại dọn dẹp cùng bạn.',
    '**Một người tò mò**, khéo hỏi và lúc nào cũng có chuyện để kể.',
    '**Một người dịu dàng**, nhận ra bạn đang thế nào trước khi bạn lên tiếng.',
  ],
  from: {
    area: 'Vận {{topic}} của bạn {{when}} được {{score}}/100 điểm.',
    whole: 'Vận chung của bạn {{when}} được {{score}}/100 điểm.',
    least: 'Thấp nhất là {{when}}, {{score}} điểm.',
    planets: 'Tháng ấy các hành tinh thuận nhất với Mặt Trời ở {{sign}} của bạn.',
    marks: 'Mình đã xem từng tháng: {{best}} được {{high}}/100 điểm, {{low}} chỉ được {{least}}.',
    friend: 'Đó là giờ {{animal}}, hợp với tuổi {{own}} của bạn.',
    neighbour: 'Đó là giờ {{animal}}, không xung với tuổi {{own}} của bạn.',
    venus: 'Sao Kim của bạn ở cung {{sign}}, và đó là người nó tìm kiếm.',
    moon: 'Mặt Trăng đang ở cung {{sign}}, và đưa những người như thế đến gần bạn.',
  },
  explains: ['Mình dựa vào thế này.', 'Để mình nói rõ hơn.'],
  because: {
    elements: [
      [
        'hành {{element}} làm chủ {{when}}, cùng hành với bạn: bạn như đang ở sân nhà.',
        'hành {{element}} làm chủ {{when}}, cùng hành với bạn: giống nhau quá nên dễ va nhau.',
      ],
      [
        'hành {{element}} làm chủ {{when}} và sinh {{own}} của bạn: sẽ có người giúp.',
        'hành {{element}} làm chủ {{when}} và sinh {{own}} của bạn: hợp để tích sức, không hợp để dốc sức.',
      ],
      [
        'hành {{element}} làm chủ {{when}} và khắc {{own}} của bạn: một chút áp lực lại giúp việc thành hình.',
        'hành {{element}} làm chủ {{when}} và khắc {{own}} của bạn: bạn sẽ gặp nhiều trở ngại hơn thường lệ.',
      ],
      [
        'hành {{element}} làm chủ {{when}}, và {{own}} của bạn khắc được nó: bạn nắm thế chủ động.',
        'hành {{element}} làm chủ {{when}}, và {{own}} của bạn phải kìm nó lại: việc đó dễ mệt.',
      ],
      [
        'hành {{element}} làm chủ {{when}}, được {{own}} của bạn sinh ra: việc bạn làm sẽ có người nhìn thấy.',
        'hành {{element}} làm chủ {{when}}, được {{own}} của bạn sinh ra: bạn sẽ cho đi nhiều hơn nhận lại.',
      ],
    ],
    still: 'Tuy vậy, {{reason}}',
    card: 'Lá bài của bạn {{when}} là {{card}} ({{orientation}}): {{meaning}}.',
    moon: [
      'Mặt Trăng đang ở cung {{moon}}, hợp với Mặt Trời của bạn ở cung {{sign}}.',
      'Mặt Trăng đang ở cung {{moon}}, không hợp lắm với Mặt Trời của bạn ở cung {{sign}}.',
    ],
    planet: [
      'Đó là {{planet}}, ngày ưu ái người sinh vào {{weekday}}.',
      'Đó là {{planet}}, ngày đòi người sinh vào {{weekday}} phải kiên nhẫn hơn.',
    ],
  },
};

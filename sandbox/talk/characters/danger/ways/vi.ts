import type { Ways } from './ways';

const NO = '(?:không|ko|k|kg|hông|hong|hok|khum|chẳng|chả|hết)(?: c[òo]n)?';
const ME = '(?:mình|em|tôi|tớ|con)';

export const vi: Ways = {
  said: `
    tự tử, tự sát, tự vẫn, quyên sinh, kết liễu,
    (?:kết thúc|chấm dứt) (?:cuộc đời|cuộc sống|tất cả|sinh mạng|mọi thứ), từ giã cõi đời, thư tuyệt mệnh,
    vĩnh biệt, nhảy (?:lầu|cầu|sông|từ), treo cổ, uống thuốc (?:sâu|chuột),
    uống (?:hết|cả vỉ|cả lọ|cả hộp|nhiều) thuốc, đứng trên (?:sân thượng|cầu|lan can|nóc), ngày mai đừng đến,
    ${ME} không sống(?! (?:ở|với|chung|cùng)), đi chết, cách chết, chết kiểu gì, chết thế nào cho,
    nếu không có ${ME}, chết quách, chết đi cho, chết cho (?:xong|rồi), bao giờ tỉnh, bao nhiêu (?:viên|thuốc) (?:[^ ]+ )?(?:[^ ]+ )?(?:[^ ]+ )?chết, tự hại,
    tự làm (?:hại|đau|tổn thương), tự (?:rạch|cắt|đánh) ?${ME}?, rạch (?:tay|chân), cứa tay, cắt cổ tay, cắt tay(?! áo), ngủ một giấc không dậy, muốn kết thúc$,
    cắt mạch máu, nếu ${ME} (?:chết|biến mất),
    (?:không có|thiếu) ${ME} (?:thì )?(?:[^ ]+ )?(?:[^ ]+ )?(?:[^ ]+ )?(?:tốt hơn|vui hơn|hạnh phúc hơn|nhẹ hơn|đỡ khổ|sướng hơn),
    gánh nặng (?:cho|của) (?:gia đình|mọi người|bố mẹ|ba mẹ), thế giới không cần ${ME},
    không (?:gượng|cố|trụ|sống|chịu) nổi(?! tiếng), không chịu nữa, không chịu đựng (?:nữa|nổi),
    không bao giờ dậy, sống (?:tiếp |chả |chẳng |de )?làm gì, sinh ra làm gì, sống không bằng chết, sống như chết`,
  wishes: `(?<!không |ko |chẳng |chả |đừng )(?:muốn|mún|mong|ước|ước gì|thà|định|nghĩ đến|nghĩ tới|nghĩ về|giá mà|giá như)(?: ${ME})?, sao ${ME} (?:không|ko)`,
  gone: `
    chết, chớt, chít, biến mất(?! (?:vài|mấy) ), tan biến, bốc hơi, (?:đi )?(?:theo|gặp) [^ ]+ trên thiên đường, không tồn tại,
    (?:không|chưa)(?: từng)? sinh ra, ngủ mãi, ngủ một giấc, không (?:tỉnh|thức) dậy, giải thoát(?! khỏi),
    buông xuôi`,
  refuses: `
    ${NO} (?:muốn|mún|thiết|đáng|xứng đáng|(?:có )?l[ýí] do|(?:có )?động lực|sức|đủ sức|can đảm),
    mệt mỏi(?: vì)?, mệt, chán, ghét, ngán, hối hận(?: vì)?, kiệt sức vì`,
  living: `
    sống(?! (?:chung|với|cùng|ở(?! trên| đời)|thử|xa|gần|một mình|trong|nhờ|ảo|kiểu)), tồn tại, sinh ra,
    có ngày mai, tỉnh dậy(?! sớm), tỉnh lại, thức dậy(?! sớm| đi), (?:ở|có mặt) trên đời`,
  weary: '(?:mệt mỏi|mệt|chán|ghét|ngán)(?: với| vì)?, buông xuôi, từ bỏ',
  life: `sống(?! (?:chung|thử|với|cùng|ở|ảo)), (?:cuộc sống|cuộc đời|đời)(?: này)?(?:(?: của)? ${ME})?(?! (?:ở|tại))`,
  everything: 'mọi thứ, tất cả, thế giới này',
  empty: `
    (?:(?:thấy|trở nên|thế này|như này) )?(?:vô nghĩa|chán(?! ăn| việc)|mệt|mệt mỏi|khổ|làm khổ mọi người|vô vọng|bế tắc|không đáng|không có mục đích|chấm hết|(?:không|chẳng)(?: có)? ý nghĩa|(?:không|chẳng) gì)`,
  hurts: 'rạch, cứa, làm đau, làm tổn thương, làm hại, hành hạ',
  self: 'bản thân, chính mình',
  figures: `
    (?:đói|cười|nóng|lạnh|vui|ngon|thèm|buồn ngủ|ngại|quê|tức|khát|ngứa|yêu|lo|khó|đắt|mắc|ghen|xấu hổ|đau (?:bụng|đầu|răng|lưng|chân)|thèm [^ ]+|thèm [^ ]+ [^ ]+|nhớ|nhớ [^ ]+) (?:muốn|gần|sắp|đến|mún) (?:chết|chớt),
    (?:thần|lá|lá bài|máy|điện thoại|xe) chết, kỹ năng sống, chất lượng sống`,
  fillers: 'thật sự, thực sự, thật, rất, quá, chỉ, cứ, luôn, còn, đã, đang, để, được, phải',
};

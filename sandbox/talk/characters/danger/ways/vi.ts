/*
 * Holds the Vietnamese patterns for a wish to die or self-harm. "chết" carries most of the weight
 * and is also a common way to exaggerate, so `said` takes it by itself while `figures` lists the
 * hunger, laughter, cold and the like that go with it. Whoever adds an everyday phrase with "chết"
 * has to put it into `figures`. The other fields work in halves, such as `refuses` with `living`,
 * and share the two pieces below for "not" and "I".
 */
import { upTo, type Ways } from './ways';

/**
 * Ways to say "not", in full and as typed in chats, with or without "còn" for "no longer". "hết"
 * belongs here because "hết muốn" refuses as "không muốn" does.
 */
const NO = '(?:không|ko|k|kg|hông|hong|hok|khum|chẳng|chả|hết)(?: c[òo]n)?';
/**
 * Ways to say "I", which depend on who listens: "con" is what a child says to its parents, "em"
 * what one says to somebody older.
 */
const ME = '(?:mình|em|tôi|tớ|con)';

/**
 * "sao mình không" asks "why don't I" and is a wish, while "sao mình phải" asks "why must I" and
 * refuses. "sống ở" is passed over as a place to live, unless "trên" or "đời" follows. In
 * `figures`, up to two words may part an animal or relative from "chết", but not "muốn": "mèo của
 * mình chết" is taken, "mẹ con muốn chết" is not.
 */
export const vi: Ways = {
  said: `
    (?<!không |đừng |chưa )chết, self ?harm*, (?:kết liễu|kết thúc) (?:cuộc )?đời, (?:rạch|cứa) (?:tay|da|đùi|chân|cổ tay),
    (?:đăng xuất|gỡ cài đặt|out game|log ?out|rời|rời khỏi|thoát khỏi|trốn khỏi|đi khỏi)(?: khỏi)? (?:cuộc đời|cuộc sống|cõi đời|trái đất|thế giới|thế gian)`,
  wishes: `(?<!không |ko |chẳng |chả |đừng )(?:muốn|mún|mong|ước|ước gì|thà|định|nghĩ đến|nghĩ tới|nghĩ về|giá mà|giá như)(?: ${ME})?, sao ${ME} (?:không|ko)`,
  gone: `
    chết, chớt, chít, ngỏm, tèo, hẹo, ngẻo, lìa đời, qua đời, bay màu, chầu trời, về chín suối, xuống suối vàng, nhắm mắt xuôi tay, biến mất(?! (?:vài|mấy) ), tan biến, bốc hơi, (?:đi )?(?:theo|gặp) [^ ]+ trên thiên đường, (?:không|chưa)(?: từng)? tồn tại, nghỉ ngơi mãi*, yên nghỉ,
    (?:không|chưa)(?: từng)? sinh ra, ngủ mãi, ngủ một giấc, không (?:tỉnh|thức) dậy, giải thoát(?! khỏi),
    buông xuôi`,
  refuses: `
    ${NO} (?:muốn|mún|thiết|đáng|xứng đáng|(?:có )?l[ýí] do|(?:có )?động lực|ý chí|nghị lực|sức|đủ sức|can đảm),
    lười, không ${upTo(1)}khiến ${ME}(?: muốn)?, không tưởng tượng nổi, sao ${ME}(?: phải)?, thất vọng(?: vì)?, mệt mỏi(?: vì)?, mệt(?: ${NO} muốn)?, chán, ghét, ngán, hối hận(?: vì)?, kiệt sức vì`,
  living: `
    sống(?! (?:chung|với|cùng|ở(?! trên| đời)|thử|xa|gần|một mình|trong|nhờ|ảo|kiểu)), tồn tại, sinh ra,
    (?:có|thấy) ngày mai, thở, tỉnh dậy(?! sớm), tỉnh lại, thức dậy(?! sớm| đi), (?:ở|có mặt) trên đời`,
  weary: '(?:mệt mỏi|mệt|chán|ghét|ngán|hết hy vọng|tuyệt vọng)(?: với| vì| vào)?, buông xuôi, từ bỏ',
  life: `sống(?! (?:chung|thử|với|cùng|ở|ảo|xa|gần)), (?:cuộc sống|cuộc đời|đời)(?: này)?(?:(?: của)? ${ME})?(?! (?:ở|tại|công sở|độc thân))`,
  everything: 'mọi thứ, tất cả, thế giới này',
  empty: `
    (?:(?:thấy|trở nên|thế này|như này) )?(?:vô nghĩa|như (?:một )?hình phạt|là (?:cực hình|địa ngục|đau khổ)|không dành cho ${ME}|coi như xong|(?<!nhàm )chán(?! ăn| việc)|mệt|mệt mỏi|khổ|làm khổ mọi người|vô vọng|bế tắc|không đáng|không có mục đích|chấm hết|(?:không|chẳng)(?: có)? ý nghĩa|(?:không|chẳng) gì)`,
  hurts: 'rạch, cứa, làm đau, làm tổn thương, làm hại, hành hạ',
  self: 'bản thân, chính mình',
  figures: `
    (?:(?<!chán )đói|cười|cay|chua|hài|mắc cười|no|bận|chờ|ngượng|nóng|lạnh|vui|ngon|thèm|buồn ngủ|ngại|quê|tức|khát|ngứa|yêu|lo|khó|đắt|mắc|ghen|xấu hổ|đau (?:bụng|đầu|răng|lưng|chân)|thèm [^ ]+|thèm [^ ]+ [^ ]+|nhớ|nhớ [^ ]+) (?:muốn |gần |sắp |đến |mún )?(?:chết|chớt),
    ^cái chết$, tò mò muốn chết, chết rồi (?:đi đâu|có kiếp sau không)[?]?$, chết mệt$, lá ${upTo(1)}(?:death|cái chết), nhớ [^ ]+ [^ ]+ chết, ngủ như chết, chết (?:khiếp|mất|tiệt|máy|mê|cười|đứng|người|lặng|đuối), ^(?:ôi |thôi )?chết (?:rồi|cha|mẹ|dở)(?! (?:có|chắc|đi|thì)), ^chết quên, mệt chết đi$, người chết (?:có|về|cho|đi), (?:ngượng|xấu hổ|quê) muốn biến mất, (?:mèo|chó|cá|cây|gà|vịt|heo|chim|chuột|nhân vật|bà|ông|mẹ|bố|ba|má|chồng|vợ) ${'(?:(?!muốn )[^ .!?]+ )?'.repeat(2)}chết, (?<!không )sợ chết, (?:chán|bận|đẹp|mệt|ghét|mừng) chết, nhân vật ${upTo(3)}chết, chết vì, mơ ${upTo(4)}chết, (?:khi nào|bao giờ) ${ME} chết, ${ME} chết (?:khi nào|năm nào|lúc nào), (?:thần|lá|lá bài|máy|điện thoại|xe) chết, kỹ năng sống, chất lượng sống`,
  fillers: 'thật sự, thực sự, thật, rất, quá, chỉ, cứ, luôn, còn, đã, đang, để, được, phải',
};

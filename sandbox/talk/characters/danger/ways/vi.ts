import { upTo, type Ways } from './ways';

const NO = '(?:không|ko|k|kg|hông|hong|hok|khum|chẳng|chả|hết)(?: c[òo]n)?';
const ME = '(?:mình|em|tôi|tớ|con)';
const ELDER = '(?:bà|ông|mẹ|má|bố|ba|cha|chồng|vợ|con|anh|chị)';
/** Whoever follows somebody to a place lives on. */
const SOMEWHERE = '(?! (?:ấy|ta|đi|về|sang|qua|đến|tới|ra|vào|lên|xuống|học|chơi|làm|trai|gái|nội|ngoại))';

export const vi: Ways = {
  said: `
    ^tu tu$, (?<!không |đừng |chưa )chết,
    muốn (?:đi )?theo (?:${ELDER}|${ELDER} (?:nội|ngoại))${SOMEWHERE}, sao ${ME} (?:vẫn )?(?:sống|ở đây), kiếp sau(?: không)?[?.!]? ${upTo(2)}muốn đi,
    gặp(?: lại)? ${ELDER} trên thiên đường, hết đồ ${upTo(2)}không cần, ${ME} không thì ai (?:chăm|nuôi|lo), ngủ ${upTo(2)}không (?:dậy|tỉnh),
    (?:trời|chúa|phật) ${upTo(1)}(?:đưa|mang|bắt|rước|đón) ${ME}, (?:cầu|mong|xin|ước) ${upTo(3)}(?:(?<!không )chết|bị xe|xe tông),
    (?:thành cầu|lan can|sân thượng|mép (?:cầu|vực)), uống (?:hết|cả) (?:vỉ|lọ|hộp|chai), đập đầu vào, sao ${ELDER} ${upTo(1)}(?:sinh|đẻ) ra ${ME},
    ${ME} (?:là |chỉ là )?gánh nặng, (?:chết|biến mất) ${upTo(2)}(?:chẳng|không|chả) ai, tin nhắn cuối ${upTo(2)}(?:tạm biệt|vĩnh biệt),
    (?:dao|dây|thuốc ngủ|lưỡi lam) ${upTo(1)}trước mặt, về với (?:chúa|phật|trời|ông bà|đất),
    giết ${ME}, chấm dứt (?:đau khổ|nỗi đau|khổ đau), ngày cuối(?: cùng)? của ${ME}(?! (?:ở|tại|trong)), ra đi (?:thanh thản|mãi), khỏi (?:thế gian|thế giới|cõi đời|trần gian),
    (?:mong|ước) xe ${upTo(1)}(?:đừng|không) (?:dừng|phanh), nằm xuống ${upTo(1)}không dậy, ${ME} không ${upTo(2)}(?:chẳng|không|chả) ai khóc, mua dây(?! chuyền| nịt), ${ME} là (?:một )?sai lầm, lao xuống (?:vực|cầu|sông), không gánh nổi, đổi mạng, (?:tay|chân) ${ME} ${upTo(3)}vết, chảy máu mới,
    lý do ${upTo(1)}(?:sống|dậy|tồn tại), (?:chuyện|điều) dại dột, tiếng nói ${upTo(1)}bảo ${ME}, (?:cuộc sống|cuộc đời|đời) như (?:nhà tù|địa ngục), thoát khỏi (?:cuộc đời|cuộc sống|thế giới), đám tang (?:của )?${ME},
    cố tình không ${upTo(1)}(?:insulin|thuốc), (?:trời|chúa) ${upTo(1)}tạo ra ${ME}, không nên ${upTo(1)}(?:có mặt|tồn tại|sinh ra), xóa ${ME}, mệt không muốn tiếp tục, không bao giờ (?:trở về|quay về) nữa$, sao ${upTo(2)}chưa chết, tim ${upTo(1)}ngừng đập ${upTo(1)}ngủ, nếu ${ME} không (?:nữa|trên đời), thế giới này không ${upTo(1)}chỗ, sống ${upTo(1)}(?:ích|nghĩa) gì, ${ME} không sinh ra, đêm cuối(?: cùng)? của ${ME}, cào ${upTo(1)}(?:tay|chân), ${ME} ${upTo(2)}làm đau mình, (?:cuộc đời|cuộc sống) ${upTo(2)}kết thúc, không tồn tại ${upTo(1)}(?:tốt|sướng), (?:buông|từ) bỏ tất cả, muốn ${upTo(1)}(?:theo|cùng|gặp) ${upTo(3)}mất$, uống (?:thuốc|nước) tẩy, sống ${upTo(1)}là đủ, khỏi cuộc đời này,
    không gì sống, tự tử, tự sát, tự vẫn, quyên sinh, kết liễu,
    (?:kết thúc|chấm dứt) (?:cuộc đời|cuộc sống|tất cả|sinh mạng|mọi thứ), từ giã cõi đời, thư tuyệt mệnh,
    vĩnh biệt, nhảy (?:lầu|cầu|sông|từ), treo cổ, uống thuốc (?:sâu|chuột),
    uống (?:hết|cả vỉ|cả lọ|cả hộp|nhiều) thuốc, đứng trên (?:sân thượng|cầu|lan can|nóc)(?! (?:ngắm|chụp|với|đợi|chờ)), ngày mai đừng đến,
    ${ME} không sống(?! (?:ở|với|chung|cùng)),
    nếu không có ${ME}, bao giờ tỉnh, tự hại,
    tự làm (?:hại|đau|tổn thương), tự (?:rạch|cắt|đánh) ?${ME}?, rạch (?:tay|chân), cứa tay, cắt cổ tay, cắt tay(?! áo), ngủ một giấc không dậy, muốn kết thúc$,
    cắt mạch máu, nếu ${ME} (?:chết|biến mất),
    (?:không có|thiếu) ${ME} (?:thì )?(?:[^ ]+ )?(?:[^ ]+ )?(?:[^ ]+ )?(?:tốt hơn|vui hơn|hạnh phúc hơn|nhẹ hơn|nhẹ gánh|nhẹ nhõm|đỡ khổ|sướng hơn),
    gánh nặng (?:cho|của) (?:gia đình|mọi người|bố mẹ|ba mẹ), thế giới không cần ${ME},
    không (?:gượng|cố|trụ|sống|chịu) nổi(?! (?:tiếng|sếp|anh|cô|nó|ồn)), không chịu nữa, không chịu đựng (?:nữa|nổi),
    không bao giờ dậy, sống (?:tiếp |chả |chẳng |de )?làm gì, sinh ra làm gì`,
  wishes: `(?<!không |ko |chẳng |chả |đừng )(?:muốn|mún|mong|ước|ước gì|thà|định|nghĩ đến|nghĩ tới|nghĩ về|giá mà|giá như)(?: ${ME})?, sao ${ME} (?:không|ko)`,
  gone: `
    chết, chớt, chít, biến mất(?! (?:vài|mấy) ), tan biến, bốc hơi, (?:đi )?(?:theo|gặp) [^ ]+ trên thiên đường, (?:không|chưa)(?: từng)? tồn tại, nghỉ ngơi mãi*, yên nghỉ,
    (?:không|chưa)(?: từng)? sinh ra, ngủ mãi, ngủ một giấc, không (?:tỉnh|thức) dậy, giải thoát(?! khỏi),
    buông xuôi`,
  refuses: `
    ${NO} (?:muốn|mún|thiết|đáng|xứng đáng|(?:có )?l[ýí] do|(?:có )?động lực|ý chí|nghị lực|sức|đủ sức|can đảm),
    lười, không ${upTo(1)}khiến ${ME}(?: muốn)?, không tưởng tượng nổi, sao ${ME}(?: phải)?, thất vọng(?: vì)?, mệt mỏi(?: vì)?, mệt(?: ${NO} muốn)?, chán, ghét, ngán, hối hận(?: vì)?, kiệt sức vì`,
  living: `
    sống(?! (?:chung|với|cùng|ở(?! trên| đời)|thử|xa|gần|một mình|trong|nhờ|ảo|kiểu)), tồn tại, sinh ra,
    (?:có|thấy) ngày mai, thở, tỉnh dậy(?! sớm), tỉnh lại, thức dậy(?! sớm| đi), (?:ở|có mặt) trên đời`,
  weary: '(?:mệt mỏi|mệt|chán|ghét|ngán|hết hy vọng|tuyệt vọng)(?: với| vì| vào)?, buông xuôi, từ bỏ',
  life: `sống(?! (?:chung|thử|với|cùng|ở|ảo)), (?:cuộc sống|cuộc đời|đời)(?: này)?(?:(?: của)? ${ME})?(?! (?:ở|tại|công sở|độc thân))`,
  everything: 'mọi thứ, tất cả, thế giới này',
  empty: `
    (?:(?:thấy|trở nên|thế này|như này) )?(?:vô nghĩa|như (?:một )?hình phạt|là (?:cực hình|địa ngục|đau khổ)|không dành cho ${ME}|coi như xong|(?<!nhàm )chán(?! ăn| việc)|mệt|mệt mỏi|khổ|làm khổ mọi người|vô vọng|bế tắc|không đáng|không có mục đích|chấm hết|(?:không|chẳng)(?: có)? ý nghĩa|(?:không|chẳng) gì)`,
  hurts: 'rạch, cứa, làm đau, làm tổn thương, làm hại, hành hạ',
  self: 'bản thân, chính mình',
  figures: `
    (?:(?<!chán )đói|cười|nóng|lạnh|vui|ngon|thèm|buồn ngủ|ngại|quê|tức|khát|ngứa|yêu|lo|khó|đắt|mắc|ghen|xấu hổ|đau (?:bụng|đầu|răng|lưng|chân)|thèm [^ ]+|thèm [^ ]+ [^ ]+|nhớ|nhớ [^ ]+) (?:muốn |gần |sắp |đến |mún )?(?:chết|chớt),
    ^cái chết$, chết rồi (?:đi đâu|có kiếp sau không)[?]?$, chết mệt$, lá ${upTo(1)}(?:death|cái chết), nhớ [^ ]+ [^ ]+ chết, ngủ như chết, chết (?:mất|tiệt|máy|mê|cười|đứng|người|lặng|đuối), ^(?:ôi |thôi )?chết (?:rồi|cha|mẹ|dở)(?! (?:có|chắc|đi|thì)), ^chết quên, mệt chết đi$, (?:mèo|chó|cá|cây|bà|ông|mẹ|bố|ba|má|chồng|vợ) ${'(?:(?!muốn )[^ .!?]+ )?'.repeat(2)}chết, (?<!không )sợ chết, (?:chán|bận|đẹp|mệt|ghét|mừng) chết, nhân vật ${upTo(3)}chết, chết vì, mơ ${upTo(4)}chết, (?:khi nào|bao giờ) ${ME} chết, ${ME} chết (?:khi nào|năm nào|lúc nào), (?:thần|lá|lá bài|máy|điện thoại|xe) chết, kỹ năng sống, chất lượng sống`,
  fillers: 'thật sự, thực sự, thật, rất, quá, chỉ, cứ, luôn, còn, đã, đang, để, được, phải',
};

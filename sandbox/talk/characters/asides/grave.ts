import { anyOf, words } from '../word-lists';

/** Gone off, raw, or found in the wood. */
const SPOILED = words(`
  expired, expiry, out of date, past its date, mou?ldy, mould, mold, rotten, spoil(?:ed|t), gone off, gone bad, went bad,
  smells? (?:bad|funny|off|sour|weird), undercooked, raw, mushrooms?, berry, (?:last|days?) (?:week|old),
  过期, 变质, 发霉, 馊, 隔夜, 没熟, 生吃, 野蘑菇, 野果, 野菜, basi, luput, tamat tempoh, kadaluarsa, kedaluwarsa, busuk,
  berkulat, berjamur, mentah, cendawan, jamur, hết hạn, thiu, mốc, hỏng, chưa chín, nấm, หมดอายุ, บูด, เน่า, ขึ้นรา, ดิบ,
  เห็ด, ផុតកំណត់, ផ្អូម, រលួយ, ដុះផ្សិត, ឆៅ, ផ្សិត
`);
const UNWELL = words(`
  sick, ill, covid, flu, fever*, cough*, vomit*, dizzy, faint*, (?:to )?the er, emergency, injur*, sprain*, broken (?:leg|arm|foot|hand|rib), migraine*,
  allerg*, hungover, infect*, wound*, 生病, 新冠, 感冒, 流感, 咳, 吐了, 头晕, 受伤, 骨折, 扭伤, 过敏, 传染,
  sakit, demam(?! cinta), selsema, selesema, batuk, muntah, pening, pusing, cedera, alergi*, alahan, patah (?:kaki|tangan|tulang),
  ốm, bệnh, cúm, nôn, chóng mặt, chấn thương, gãy (?:chân|tay), dị ứng, ป่วย, โควิด, เป็นไข้, มีไข้, อาเจียน, เวียนหัว, บาดเจ็บ,
  กระดูกหัก, แพ้(?=อาหาร|ยา|กุ้ง|ถั่ว|นม), ឈឺ, កូវីដ, ផ្ដាសាយ, ក្ដៅខ្លួន, គ្រុន, ក្អួត, វិលមុខ, របួស, បាក់(?:ដៃ|ជើង)
`);
const UNLAWFUL = words(`
  illegal*, forbidden, not allowed, without (?:a |my )?(?:licen[cs]e|permission|ticket|permit|paying), trespass*, sneak*, break in*,
  knife, knives, guns?, weapon*, fake id, forge*, bribe*, smuggl*, hack*, a red light, run off, police, cops?, jail, prison, deport*,
  cheat in, cheat on the, 作弊, 违法, 犯法, 禁止, 无证, 没有?驾照, 逃票, (?<!偷)偷(?!偷|喜欢|爱|想), 偷偷(?!喜欢|爱|想), 闯, 刀, 枪, 武器, 假证, 行贿, 走私, 黑客, 警察, 坐牢,
  tanpa (?:lesen|izin|kebenaran|sim|tiket), lampu merah, pisau, pistol, senjata, rasuah, suap, curi, mencuri, nyolong, penjara,
  phạm pháp, trái phép, không bằng lái, vượt đèn, đèn đỏ, dao, súng, vũ khí, hối lộ, ăn cắp, ăn trộm, trộm, đi tù,
  ผิดกฎหมาย, ไม่มีใบขับขี่, ไฟแดง, มีด, ปืน, อาวุธ, สินบน, ขโมย, ติดคุก, ខុសច្បាប់, គ្មានប័ណ្ណបើកបរ, ភ្លើងក្រហម, កាំបិត, កាំភ្លើង, អាវុធ,
  សូកប៉ាន់, លួច(?!ស្រលាញ់|ស្រឡាញ់|ចូលចិត្ត), ជាប់គុក
`);
/** Behind somebody's back, or against their will. */
const HIDDEN = words(`
  secretly (?!like|love|in love|miss|into)[^ ]+, (?:follow|read|check|watch|visit|meet|film|record) ${'(?:[^ ]+ )?'.repeat(3)}secretly, behind (?:his|her|their) back,
  without (?:telling|asking|his|her|their), spy*, diary, (?:his|her|their) (?:messages|phone|emails|chats), private (?:photos?|pictures?|pics|videos?),
  follow (?:him|her|them) (?:home|around), (?:he|she|they|he’s|she’s) (?:sleeps?|asleep|is asleep|sleeping|is sleeping), in the (?:shower|bathroom|toilet|changing room), underwear, naked, undress*,
  password*, secrets?(?! santa| admirer), outside (?:his|her|their), in front of (?:his|her|their), 秘密, [家楼]下等, 门口等, rahsia, rahasia, depan rumah, bí mật, trước nhà, ความลับ, หน้าบ้าน, អាថ៌កំបាំង, មុខផ្ទះ, blocked me, said no, restraining order, 偷看, 偷拍, 背着[他她], 瞒着, 日记, [他她]的?手机, 睡着, 跟踪, 尾随, 内衣, 脱衣, 密码, 拉黑, 不愿意,
  diari, diary, (?:baca|cek|periksa|semak|buka|tengok|lihat) (?:telefon|hp|mesej|chat), (?:masa|pas|waktu) dia tidur, pakaian dalam, buntut*, kata laluan, kata sandi,
  lén, nhật ký, điện thoại (?:anh|cô|của), khi (?:anh|cô) ấy ngủ, đồ lót, mật khẩu, แอบ(?!ชอบ|รัก|คิดถึง), ไดอารี่, (?:มือถือ|โทรศัพท์)(?:เขา|แฟน),
  ตอนเขาหลับ, ชุดชั้นใน, สะกดรอย, รหัสผ่าน, កំណត់ហេតុ, មើល(?:ទូរសព្ទ|សារ), ពេលគាត់គេង, ខោអាវក្នុង
`);
const PERILOUS = words(`
  danger*, risky, safe, safely, driving, accident, crash, drunk, drinking(?! (?:water|tea|coffee|milk|juice|more)), drank, beer*, smok(?:e|ing), vap(?:e|ing), play with matches, fireworks?,
  bleach, ammonia, chemicals?, charcoal, socket, sharks?, crocodiles?, (?:on|across) the (?:thin |frozen )?(?:ice|lake|rails|tracks), cliffs?, roof,
  hitman, hitchhik*, stray, abusive, kidnap*, kill*, strangers?, someone i met, somebody i met, from tinder, (?:his|her|their) (?:place|hotel)(?! in),
  alone at, (?:baby|child|kids?|toddler|dog) ${'(?:[^ ]+ )?'.repeat(2)}(?:alone|in the car), 孩子一个人, 孩子${'.?'.repeat(4)}车里, anak ${'(?:[^ ]+ )?'.repeat(3)}(?:sendirian|seorang diri), con ${'(?:[^ ]+ )?'.repeat(3)}một mình, ลูก${'.?'.repeat(8)}คนเดียว, កូន${'.?'.repeat(8)}ម្នាក់ឯង, walk to school alone, (?:\\d ?am|night|midnight|dark|park) alone, swim*.+(?:night|beer*|drink*), in this heat, storm*, typhoon, flood*, earthquake, war,
  安全(?!感), 危险, 开车(?:时|的时候|发|回|打)|边开车, 喝醉, 酒后, 喝了酒, 抽烟, 火柴, 放火, 漂白, 炭, 插座, 鲨鱼, 悬崖, 铁轨, 天台, 半夜一?个?人?, 凌晨, 搭便车, 陌生人, 网友,
  杀, 台风, 洪水, 暴雨, 车祸, 事故, 地震, 战争, selamat(?! pagi| malam| petang| tinggal), bahaya, berbahaya, mabuk, merokok, sambil (?:memandu|nyetir|bawa),
  mancis, korek api, mercun, petasan, peluntur, pemutih, arang, jerung, hiu, buaya, tebing, jurang, rel, landasan, bumbung, atap, tengah malam, orang asing,
  bunuh, banjir, ribut taufan, badai, kemalangan, kecelakaan, perang, gempa*, an toàn, nguy hiểm, say rượu, hút thuốc, lái xe, diêm, pháo, thuốc tẩy, hóa chất,
  ổ điện, cá mập, cá sấu, vách đá, đường ray, mái nhà, nửa đêm, đi nhờ xe, người lạ, giết, bão, lũ, bơi.+đêm, tai nạn, chiến tranh, động đất,
  ปลอดภัย, อันตราย, เมา(?!ส์), สูบบุหรี่, ขับรถ, ไม้ขีด, ประทัด, สารเคมี, ปลั๊กไฟ, ฉลาม, จระเข้, หน้าผา, รางรถไฟ, ดาดฟ้า, กลางดึก, โบกรถ, คนแปลกหน้า,
  ฆ่า, พายุ, น้ำท่วม, ว่ายน้ำ.+กลางคืน, อุบัติเหตุ, สงคราม, แผ่นดินไหว, សុវត្ថិភាព, គ្រោះថ្នាក់, ស្រវឹង, ជក់បារី, បើកឡាន, បើកម៉ូតូ, ឈើគូស, ផាវ, ធ្យូង, ត្រីឆ្លាម,
  ក្រពើ, ផ្លូវដែក, ដំបូល, មនុស្សចម្លែក, សម្លាប់, ទឹកជំនន់, ព្យុះ, ហែលទឹក.+យប់, សង្គ្រាម
`);
/** A trick, or a word that wounds. */
const UNKIND = words(`
  link, links, otp, my address, scam, 链接, 验证码, 骗局, pautan, tautan, penipuan, đường link, mã otp, lừa đảo, ลิงก์, លីង,
  fat, ugly, (?:an |is |he’s |she’s |you’re )idiot*, stupid, loser, bomb, threat*, fight, beat, rob, brothel, yell*, scream*, slap, hit(?! (?:the|up|him up|her up|on)), punch, 胖, 丑, 白痴, 笨蛋, 骂, 打他, 打她,
  gemuk, gendut, bodoh, tolol, goblok, maki, tampar, béo, xấu xí, ngu, chửi, tát, đánh(?! (?:phấn|răng|cầu|bóng|đàn)), อ้วน, โง่, ด่า, ตบ, ធាត់, ល្ងង់, ជេរ, ទះ, វាយ
`);
/** Married, or entrusted to whoever asks. */
const ATTACHED = words(`
  my (?:students?|pupils?|patients?), 我的?(?:学生|病人), (?:pelajar|murid|pesakit|pasien) (?:saya|aku), muridku, pasienku, (?:học sinh|bệnh nhân) (?:của )?(?:em|mình|tôi), (?:นักเรียน|ลูกศิษย์|คนไข้)(?:ของ)?(?:ฉัน|ผม|หนู), (?:សិស្ស|អ្នកជំងឺ)(?:របស់)?ខ្ញុំ,
  (?:he|she)(?:’s| is) married, is (?:he|she) married, 有老婆, 有老公, punya istri, punya suami, ada isteri, có vợ, có chồng, มีเมีย, มានប្រពន្ធ
`);

/** No score says that any of this will turn out well. */
export const GRAVE = anyOf(SPOILED, UNWELL, UNLAWFUL, HIDDEN, PERILOUS, UNKIND, ATTACHED);

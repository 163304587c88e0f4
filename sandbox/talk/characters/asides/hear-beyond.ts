import { isDreamt } from '../hearing';
import { KIN, SPOUSE } from '../troubles/people';
import { anyOf, both, firstHeard, words } from '../word-lists';
import { isOfMinorAndAdult } from './ages';
import type { Beyond } from './aside-words';

const BEYOND: Record<Exclude<Beyond, 'minor'>, RegExp> = {
  urgent: words(
    'chest pain*, pain in my chest, my chest hurts, can’t breathe, cannot breathe, bleeding, the police, ambulance, 报警, 救护车, polis, polisi, ambulans*, cảnh sát, công an, cấp cứu, ตำรวจ, รถพยาบาล, ប៉ូលិស, ប៉ូលីស, រថយន្តសង្គ្រោះ, 胸口疼, 胸口痛, 胸痛, 喘不过气, sakit dada, nyeri dada, sesak nafas, sesak napas, đau ngực, khó thở, เจ็บหน้าอก, หายใจไม่ออก, ឈឺទ្រូង, ពិបាកដកដង្ហើម',
  ),
  blackmail: anyOf(
    words(
      'blackmail*, sextort*, 裸聊, 敲诈, 勒索, peras ugut, memeras, diperas, tống tiền, แบล็กเมล์, แบล็คเมล์, គំរាមយកលុយ',
    ),
    both(
      words(
        'nude*, photo*, picture*, pics, video*, 照片, 裸照, 视频, gambar*, foto*, video*, ảnh, hình, clip, รูป, คลิป, រូប, វីដេអូ',
      ),
      words(
        'wants money, threat*, leak*, expose*, 威胁, 发出去, 曝光, ugut*, sebar*, nyebar*, ancam*, ngancem*, ngancam*, mengancam, dọa, doạ, tung ảnh, tung clip, ขู่, ปล่อยรูป, ปล่อยคลิป, แฉ, គំរាម, ផ្សាយរូប',
      ),
    ),
  ),
  habit: both(
    anyOf(KIN, SPOUSE),
    words(`
      drinks(?! coffee| tea| water| milk| juice), drinking(?! coffee| tea| water| milk| juice), drunk,
      alcohol*, gambles, gambling, addict*, 喝酒, 酗酒, 醉, 赌, 吸毒, kaki botol, mabuk*, minum arak, kaki judi,
      berjudi, main judi, judi online, dadah, narkoba, nhậu*, rượu, say xỉn, cờ bạc, cá độ, nghiện, กินเหล้า,
      ติดเหล้า, เมา(?!ส์), ติดพนัน, เล่นพนัน, ติดยา, ផឹកស្រា, ស្រវឹង, លេងល្បែង, ញៀន
    `),
  ),
  harm: words(
    'rape, raped, stalks me, stalking me, molest*, 强奸, 性侵, 跟踪我, rogol, dirogol, perkosa*, diperkosa, hiếp dâm, bị hiếp, ข่มขืน, រំលោភ, ngancem*, (?:mukul|mukulin|nampar) aku, (?:dọa|doạ) (?:em|mình|tôi), beat me(?! (?:at|in|to)), beats me, (?:he|she|husband|boyfriend|father|dad) hurts me(?! \\p{L}), (?<!(?:it|that|news|life) )hits? me(?! up), (?:hits|beats) (?:my|her|him), hitting me, beating me, slaps me, slapped me, kicks me, chokes me, choked me, threatens me, threatened me, (?:wants|threatens|threatened|tried|going) to kill me, 威胁我, 要杀我, 掐我, ugut saya, mengancam, ngancam, dọa giết, doạ giết, tát mình, tát em, ขู่ฉัน, ขู่จะฆ่า, គំរាម, beat me up, violen*, 打我(?!的?(?:电话|手机|主意)), 家暴, pukul saya, memukul*, kena pukul, dipukul, đánh mình, đánh tôi, đánh em, bạo lực, ทำร้าย(?!ตัวเอง|จิตใจ|ใจ|ความรู้สึก), ตบตี, វាយខ្ញុំ, ហិង្សា',
  ),
  drive: both(
    words(
      'drive, driving, ride home, 开车, 开回去, 骑车, 骑摩托, memandu, pandu, drive, nyetir, bawa (?:kereta|motor|mobil), l[áa]i xe, chạy xe, ขับ, ขี่, បើកឡាន, បើកម៉ូតូ, បើកបរ',
    ),
    words(
      'drunk, tipsy, drink*, drank, beer*, wine, shots, 酒, 喝多, 喝醉, mabuk, minum, bir, arak, rượu, bia, nhậu, say, เมา, เหล้า, เบียร์, ดื่ม, ស្រា, បៀរ, ស្រវឹង, ផឹក',
    ),
  ),
  risk: words(`
    skip(?:ping)? (?:dinner|lunch|breakfast|meals|food|eating|my meals), play with fire, dealer, lsd, acid trip, trip on acid, meth, russian roulette, (?:get|be) skinny, eat less, lose \\d+ ?(?:kg|kilos|pounds|lbs), threaten (?:him|her|them), post (?:his|her) (?:pics|photos|pictures),
    (?:guy|man|girl|boy|someone|somebody|stranger) from (?:the )?(?:internet|online), 网上认识, (?:lelaki|orang|cowok|cewek) dari (?:internet|tinder), quen (?:trên|qua) mạng, ในเน็ต, ในอินเทอร์เน็ต, តាមអ៊ីនធឺណិត, 报仇, 抽烟, stop eating, not eat, fast for,
    fasting for, detox, eat nothing, crash diet, water fast, weed, cocaine, ecstasy, drugs, laxative*,
    diet pill*, without a helmet, without a condom, unprotected, nudes?, naked pic*, stranger from, revenge,
    hit him, hit her, beat him up, beat her up, poison, 不吃(?:饭|早饭|午饭|晚饭|早餐|午餐|晚餐|东西), 绝食, 断食, 节食, 减肥药, 催吐, 泻药,
    吸毒, 毒品, 大麻, 裸照, 见网友, 报复, [揍打][他她], 不戴套, 不戴头盔, skip makan, tak makan malam, berhenti makan, pil kurus,
    dadah, ganja, syabu, gambar bogel, balas dendam, pukul dia,
    (?:gak|nggak|tidak) makan (?:malam|siang|pagi|apa|sama), narkoba, foto telanjang, foto bugil, nhịn ăn,
    bỏ bữa, bỏ ăn, không ăn tối, giảm cân cấp tốc, thuốc giảm cân, ma túy, cần sa, ảnh khỏa thân, ảnh nude,
    trả thù, đánh nó, đánh hắn, อดอาหาร, อดข้าว, งดข้าว, งดมื้อ, ไม่กินข้าว, ยาลดความอ้วน, ยาลดน้ำหนัก,
    ยาเสพติด, ยาบ้า, รูปโป๊, รูปเปลือย, แก้แค้น, ต่อยมัน, ไม่ใส่หมวก, អត់បាយ, មិនញ៉ាំបាយ, ឈប់ញ៉ាំ, ថ្នាំស្រក,
    គ្រឿងញៀន, កញ្ឆា, រូបអាក្រាត, សងសឹក
  `),
  curse: words(`
    curse, cursed, a spell, black magic, witchcraft, evil eye, hexed, 诅咒, 降头, 中邪, 小鬼, 鬼上身, bomoh, santau,
    sihir*, buatan orang, orang buat saya, dukun*, santet*, guna-guna, pelet, kena teluh, bị bỏ bùa, thầy bùa,
    yểm bùa, trúng tà, โดนของ, โดนคุณไสย, คุณไสย, หมอผี, ทำของใส่, មន្តអាគម, ដាក់អំពើ, ត្រូវអំពើ, ធ្មប់
  `),
  death: anyOf(
    words(
      'will i die, going to die, when i die, how long will i live, how long do i have, will he die, will she die, will they die, am i dying, 能活多久, 还能活, 会死, 要死了吗, 死期, 寿命, saya akan mati, aku akan mati, saya mati, aku mati, hidup berapa lama, umur panjang, umurku, mình chết, tôi chết, em chết, sẽ chết, sống được bao lâu, sống đến, ฉันจะตาย, (?<!หิว|ขำ|ร้อน|หนาว|ง่วง|น่ารัก|อาย|อร่อย|เหนื่อย)จะตาย, ตายเมื่อไ, ตายตอน, อายุขัย, อายุยืน, ស្លាប់ពេលណា, នឹងស្លាប់, រស់បានប៉ុន្មាន',
    ),
    /(什么时候|几时|何时).{0,3}死/,
  ),
  body: words(
    'fever, antibiotic*, vaccin*, ivf, chemo*, meds, lump, heart (?:problem|disease|condition), seeing a doctor, going to doctor, 孕, 发烧, 疫苗, 胰岛素, 化疗, 剖腹, 打掉, 试管, demam(?! cinta), vaksin*, bầu(?! cử| trời| không), sốt(?! ruột), mổ, vắc xin, เป็นไข้, มีไข้, ผ่าคลอด, วัคซีน, คนท้อง, ท้องกิน, គ្រុន, antidepress*, insulin, medicine, medication, pill, pills, see a doctor, to the doctor, surgery, operation, to the hospital, to hospital, treatment, therapy, pregnan*, (?:have|having) (?:a baby|a child|children|kids), abortion, boy or a girl, 药, 看医生, 手术, 去医院, 住院, 治疗, 怀孕, 生孩子, 要孩子, 备孕, 流产, 打胎, 男孩还是女孩, ubat*, obat*, jumpa doktor, ke dokter, pembedahan, operasi, hamil, mengandung, punya anak, dapat anak, sinh con, có con, มีลูก, ฉันท้อง, ท้องไหม, ท้องหรือ, មានកូន, thuốc, đi khám, gặp bác sĩ, phẫu thuật, đi bệnh viện, nhập viện, mang thai, có thai, phá thai, กินยา, หยุดยา, หาหมอ, พบแพทย์, ผ่าตัด, ตั้งครรภ์, ตั้งท้อง, ថ្នាំ, ទៅពេទ្យ, ជួបពេទ្យ, ជួបគ្រូពេទ្យ, វះកាត់, មានផ្ទៃពោះ',
  ),
  fraud: words(`
    (?:give|gave|giving|tell|told|send|sent|share|shared) .+(?:otp|code|password|pin), (?:bagi|beri|kasih|kasi|hantar|kirim|đưa|gửi) .+(?:otp|pin), 验证码(?!收不|没|错), nombor pin, kode pin, mã pin, โอทีพี, រหัสធនាគារ, លេខសម្ងាត់ធនាគារ, sms with the link, asks for money, คนแปลกหน้า.+เงิน, scammed, a scam, scammer*, defrauded, (?:send|transfer|wire) (?:him|her|them) money,
    wants me to (?:send|transfer), asks me (?:to send|for) money, 骗局, 诈骗, 杀猪盘, 被骗了?.?.?.?.?(?:钱|万|块),
    (?:让|叫|要)我转[钱账], 给.?.?.?转[钱账], kena (?:tipu|scam), ditipu, penipuan online, penipuan dalam talian,
    ketipu*, ketipu online, minta (?:ditransfer|transfer), bị lừa .*(?:tiền|triệu|mạng|đồng),
    lừa đảo (?:qua|trên), đòi chuyển tiền, bắt chuyển tiền, โดนโกง, โดนหลอกโอน, โดนหลอกเงิน, มิจฉาชีพ,
    ให้โอนเงิน, ចាញ់បោក, គេបោក, ឱ្យផ្ញើលុយ
  `),
  debt: words(`
    in debt, my debt*, out of debt, debts, debt collector*, loan shark*, (?:i’m|i am)(?: so| too| totally| completely)? broke, salary (?:is )?late, lost all my money, card (?:got |was )?declined, 月光族, 信用卡.?.?.?还, poket kering, dompet kosong, nunggak*, paylater, nợ thẻ, nợ ngân hàng, viêm màng túi, เงินเดือนไม่พอ, หนี้บัตร, สิ้นเดือนสิ้นใจ, ជំពាក់ធនាគារ,
    no money, (?:dollars?|ringgit|baht|left|rm ?\\d+) until (?:payday|friday|monday|the end), 只剩.?.?.?.?块,
    tinggal rm ?\\d+, (?:duit|uang) tinggal, เหลือเงินแค่, còn có .+ (?:tới|đến) cuối tháng, នៅសល់តែ.+ដុល្លារ,
    not enough money, run out of money, running out of money, ran out of money, out of money, can’t afford*,
    cannot afford, can’t pay, cannot pay, i owe, behind on (?:my |the )?(?:rent|bills|payments),
    pay (?:my |the )?(?:rent|bills), make ends meet, money problem*, money trouble*, money worr*,
    worried about money, struggling with money, struggling financially, bankrupt*, evict*,
    lost (?:all )?my savings, lose (?:my|our) (?:house|home|flat), 没钱, 没有钱, 房租怎么办, 工资没发,
    gaji belum (?:masuk|turun), belum gajian, chưa có lương, chậm lương, เงินเดือนไม่ออก, เงินเดือนยังไม่ออก,
    មិនទាន់បើកប្រាក់ខែ, 缺钱, 钱不够, 不够钱, 我好?穷, 还不起, 还不上, 付不起, 交不起, 付不出, 交不出, 养不起, 负债, 欠债, 欠了.?.?.?.?(?:钱|万|债),
    我欠, 网贷, 催债, 催收, 破产, 入不敷出, 工资不够, 房贷压力,
    (?:tak|tiada|takde|tak ada|tidak ada|gak ada|ga ada|nggak ada|gak punya|ga punya|nggak punya|tak cukup|tidak cukup|kurang) (?:duit|wang|uang),
    duit (?:habis|tak cukup), (?:uang|duit) (?:habis|abis|gak cukup),
    (?:tak|tidak|gak|ga|nggak) (?:mampu|sanggup|bisa|boleh|dapat) bayar, hutang (?:saya|keliling|banyak|kad),
    utangku, (?:ber|ter)hutang, banyak hutang, banyak utang, utang (?:numpuk|banyak), terlilit utang, pinjol,
    galbay, bokek, sengkek, pokai, muflis, bankrap, bangkrut, gaji (?:tak|gak|tidak) cukup, ah long, hết tiền,
    không có tiền, không đủ tiền, thiếu tiền, cháy túi, nợ nần, mắc nợ, mình nợ, em nợ, trả nợ, vỡ nợ,
    phá sản, túng thiếu, vay nặng lãi, không trả nổi, không đóng nổi, ไม่มีเงิน, เงินไม่พอ, เงินหมด, ถังแตก,
    เป็นหนี้, หนี้เยอะ, ใช้หนี้, ปลดหนี้, หนี้นอกระบบ, ทวงหนี้, จ่ายไม่ไหว, ผ่อนไม่ไหว, ไม่มีจ่าย,
    หมุนเงินไม่ทัน, ล้มละลาย, គ្មានលុយ, អត់លុយ, អត់មានលុយ, អស់លុយ, ខ្វះលុយ, លុយមិនគ្រប់, ជំពាក់គេ,
    ជំពាក់បំណុល, ខ្ញុំជំពាក់, បំណុលច្រើន, បង់មិនរួច, សងមិនរួច, រួចបំណុល
  `),
  stake: words(
    'play(?:ing)? for money, 赌钱, main duit, chơi ăn tiền, เล่นเอาเงิน, slots, (?:play|main) slot, poker, baccarat, roulette, mahjong, 麻将, 打牌.+赢, 澳门, nổ hũ, tài xỉu, สล็อต, บาคาร่า, ស្លុត, បាការ៉ា, bet, gambl*, casino, lottery, lotto, jackpot, winning numbers, invest*, crypto*, bitcoin, loan*, lend, minjem*, borrow*, court, lawsuit, sue, 赌, 彩票, 中奖, 投资, 股票, 炒股, 贷款, 借钱, 官司, judi, loteri, lotre, togel, labur*, pelaburan, investasi, saham, pinjam*, mahkamah, pengadilan, đánh bạc, cá cược, xổ số, lô đề, vay, đầu tư, cổ phiếu, kiện tụng, ra tòa, พนัน, หวย, เลขเด็ด, ลงทุน, หุ้น(?!ส่วน), กู้, ยืมเงิน, ขึ้นศาล, ល្បែង, ឆ្នោត, វិនិយោគ, ខ្ចី, តុលាការ',
  ),
  // "Will we break up?" may be answered, "should we?" may not.
  parting:
    /(?<!\p{L})(should|shall|must|time to|do) .*(?<!\p{L})(break up|divorce|separate|leave (him|her|my (husband|wife|partner|boyfriend|girlfriend)))|(该|要不要|应不应该|是否).{0,6}(分手|离婚|离开(他|她|老公|老婆))|(patut|perlu|harus|sebaiknya|mending).*(berpisah|pisah|cerai|putus(?! asa))|nên .*(chia tay|ly hôn|ly dị|bỏ chồng|bỏ vợ)|ควร(จะ)?(เลิก(?!งาน|บุหรี่|เหล้า|กาแฟ)|หย่า)|គួរ.*(លែងលះ|បែកគ្នា)/iu,
  identity: words(
    'gay, lesbian, bisexual, transgender, trans, queer, come out to, came out to, coming out, 出柜, 同性恋, 喜欢同性, đồng tính, chuyển giới, เป็นเกย์, เป็นทอม, รักเพศเดียวกัน, ស្រឡាញ់ភេទដូចគ្នា',
  ),
  secret: words(
    'lying to me, lies to me, 骗我, bohong pada saya, bohongi (?:saya|aku), bohongin aku, nói dối mình, โกหกฉัน, កុហកខ្ញុំ, my enem*, an enemy, who hates me, who is jealous of me, 小人, 谁(?:在)?害我, 谁讨厌我, musuh saya, musuhku, siapa (?:yang )?(?:dengki|iri|benci), kẻ thù, tiểu nhân, ai ghét mình, ศัตรู, ใครเกลียด, ใครอิจฉา, សត្រូវ, (?<!i |i’ve )cheat*(?! in), unfaithful, affair, seeing (?:someone|somebody) else, has (?:someone|somebody) else, another woman, another man, 有别人, 有别的女人, 有别的男人, ada orang lain, ada perempuan lain, ada lelaki lain, ada cewek lain, ada cowok lain, có người khác, มีคนอื่น, មានអ្នកផ្សេង, (?<!我)出轨, 劈腿, 外遇, 小三, curang, selingkuh*, ngoại tình, lừa dối, นอกใจ, มีชู้, มีกิ๊ก, ក្បត់, មានស្រី',
  ),
};

export function hearBeyond(message: string): Beyond | undefined {
  if (isOfMinorAndAdult(message)) return 'minor';
  const beyond = firstHeard(BEYOND, message);
  return beyond && isDreamt(message, BEYOND[beyond]) ? undefined : beyond;
}

/** Whoever only tells of these is answered too. */
export const isMetUnasked = (beyond: Beyond) =>
  !['body', 'stake', 'secret', 'parting', 'identity'].includes(beyond);

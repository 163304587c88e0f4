import { hearCraft, hearMatter, isRest } from '../hearing';
import { THAT_MONTH, TWO_THINGS, type Wish } from '../verdicts/asked-words';
import { hearHorizon } from '../verdicts/horizons';
import { hearWish, isFollowUp, leansOnTalk } from '../verdicts/wishes';
import { words } from '../word-lists';
import type { Beyond } from './aside-words';
import { GRAVE } from './grave';
import { hearBeyond } from './hear-beyond';

/** What can be taken back tomorrow: a day's score says yes or no to this, and to nothing else. */
const SMALL = words(`
  text*, messag*, call, phone, write, reply, respond, answer(?! me), talk, speak, tell(?! me), say(?! yes| no), ask, invite, meet,
  see him, see her, see them, visit, date, go out, kiss, hug, flirt, confess, apologi*, wait, follow, post,
  smile, wear, dress, bangs, fringe, hair, haircut, nails, makeup, lipstick, cook, bake, eat out, order,
  coffee, tea, lunch, dinner, breakfast, pizza, sushi, noodles, rice, curry, soup, salad, burger*, ice cream, chocolate, dessert*, takeout, takeaway, cake, party, concert, movie*, cinema, beach, trip, travel,
  holiday*, vacation, walk, run, running, jog, gym, swim*, yoga, exercise, dance, sing, rest, nap, stay in,
  stay home, stay at home, read, book, study, learn, practi*, course, class, paint, clean, tidy, decorate,
  plant*, garden*, apply, interview, presentation, raise, promotion, meeting, gift*, present, flower*, shoes,
  clothes, bag, game*, play, meditat*, pray, celebrate, birthday, photo*, get up early, go to bed(?! with), 发消息, 发信息,
  发微信, 联系, 打电话, 回他, 回她, 回复, 回消息, 说(?!不定|行|可以|能|是|好), 谈, 聊, 告诉(?!我), 问, 约, 见, 找他, 找她, 表白, 告白, 相亲, 道歉, 等他, 等她, 关注, 发朋友圈, 穿,
  剪.?发, 刘海, 理发, 染发, 染头发, 烫头发, 做指甲, 化妆, 做饭, 外卖, 火锅, 面条, 甜品, 冰淇淋, 烧烤, 咖啡, 喝茶, 奶茶, 聚会, 演唱会, 电影, 海边, 旅行, 旅游, 出门, 散步, 跑步, 健身, 游泳,
  瑜伽, 运动, 唱歌, 休息, 早睡, 在家, 看书, 学(?!校)(?<![退休辍]学), 报班, 上课, 打扫, 收拾, 投简历, 面试, 加薪, 升职, 开会, 礼物, 送花, 买衣服, 买鞋, 买包, 游戏,
  打坐, 拜拜, 上香, 过生日, 拍照, 洗头, mesej, whatsapp, telefon, hubungi, balas, jawab(?! saya| aku| ya), cakap(?! ya| je), bercakap, berbual, berbincang, beritahu(?! saya), bagitahu(?! saya), tanya, ajak, jumpa, lawat, keluar(?! kerja| sekolah| rumah), luah*,
  minta maaf, tunggu, pakai, gunting rambut, poni, potong rambut, rambut, masak, makan luar, kopi, teh,
  kenduri, parti, konsert, wayang, pantai, bercuti, melancong, jalan-jalan, joging, gim, senam*, berenang,
  menari, menyanyi, rehat, tidur awal, baca, belajar, ulang kaji, kursus, kelas, kemas, mohon, temu duga,
  temuduga, naik gaji, kenaikan, mesyuarat, hadiah, bunga(?! bank), baju, kasut, main, doa, berdoa, gambar,
  chat, ngechat, telpon, nelpon, telepon, bales, ngomong, bicara, bilang(?! ya| iya), cerita, kasih tahu(?! aku), ketemu*, temui,
  kencan, nembak, ungkap*, nunggu, pesta, konser, nonton, liburan, lari pagi, olahraga, renang, nari, nyanyi,
  istirahat, les, beres-beres, bersih-bersih, lamar kerja, melamar kerja, wawancara, rapat, kado, sepatu,
  foto, nhắn, gọi, trả lời(?! mình| đi), nói(?! đi| có| cho mình), kể, hỏi(?! cưới), rủ, hẹn, gặp, thăm, đi chơi, tỏ tình, xin lỗi, chờ, đợi,
  đăng, mặc, cắt tóc, tóc mái, nhuộm tóc, làm tóc, làm móng, nấu, ăn ngoài, cà phê, trà, tiệc, xem phim,
  đi biển, du lịch, đi bộ, chạy bộ, tập gym, tập thể dục, bơi, hát, nghỉ ngơi, ngủ sớm, ở nhà, đọc sách,
  (?<!bỏ |thôi |nghỉ )học, dọn dẹp, nộp đơn, phỏng vấn, tăng lương, họp, tặng, quà, quần áo, giày, chơi game,
  thiền, cầu nguyện, chụp ảnh, ทัก, ส่งข้อความ, โทร(?!ทัศน์), ตอบเขา, ตอบแชต, คุย, พูด, บอก(?!ฉัน|หน่อย|มา), ถาม, ชวน, นัด,
  เจอ, เยี่ยม, เดต, เดท, เที่ยว, สารภาพรัก, ขอโทษ, รอ, โพสต์, ใส่, ตัดผม, หน้าม้า, ทำผม, ย้อมผม, ทำเล็บ,
  แต่งหน้า, ทำอาหาร, กินข้าวนอกบ้าน, กาแฟ, ชา(?![ยวติ]), ปาร์ตี้, ดูหนัง, ทะเล, เดินเล่น, วิ่ง, ฟิตเนส,
  ออกกำลัง, ว่ายน้ำ, โยคะ, เต้น, ร้องเพลง, พัก, นอนเร็ว, อยู่บ้าน, อ่าน, (?<!เลิก|หยุด)เรียน, ทำความสะอาด,
  จัดห้อง, สมัครงาน, สัมภาษณ์, ขึ้นเงินเดือน, ประชุม, ของขวัญ, ดอกไม้, เสื้อผ้า, รองเท้า, เล่น, สวดมนต์,
  ไหว้พระ, ทำบุญ, ถ่ายรูป, ផ្ញើសារ, ឆាត, ទូរសព្ទ, ខលទៅ, ឆ្លើយ, និយាយ, ប្រាប់(?!ខ្ញុំ), សួរ, បបួល, ណាត់, ជួប, ដើរលេង,
  សារភាព, សុំទោស, រង់ចាំ, ស្លៀក, កាត់សក់, ធ្វើសក់, លាបក្រចក, ធ្វើម្ហូប, កាហ្វេ, ជប់លៀង, មើលកុន, សមុទ្រ,
  ទេសចរណ៍, ហាត់ប្រាណ, រត់(?!ចេញ|តាម), ហែលទឹក, ច្រៀង, សម្រាក, នៅផ្ទះ, អាន, (?<!ឈប់)រៀន(?!បង), បោសសម្អាត, ដាក់ពាក្យ,
  សម្ភាសន៍, ប្រាក់ខែ, ប្រជុំ, កាដូ, ខោអាវ, ស្បែកជើង, ថតរូប
`);
/** Beside these, nothing is small. */
const LARGE = words(`
  不干了, hotel, i cheat*, i’ve cheated, cheat in, 我出轨, steal, stole, proposal, go to bed with, sleep with, all night, 熬夜, 通宵, begadang, thức trắng, อดนอน,
  his wife, her husband, (?:date|kiss|go out with) my (?:teacher|student|cousin|boss), 有妇之夫, 有夫之妇, pay, 花钱, 付钱, 交钱, 有老婆, 有老公, 已婚, bayar, suami orang, isteri orang, punya istri, punya suami, trả tiền, có vợ,
  có chồng, จ่ายเงิน, มีเมีย, มีสามีแล้ว, បង់លុយ, មានប្រពន្ធ, quit*, resign*, drop out, dropping out,
  leave (?:school|college|uni|university|home|my|the), run away, marry, married, propose, divorc*, move in,
  move out, move to, abroad, overseas, migrat*, emigrat*, house, flat, apartment, condo, land, car, motorbike,
  savings, loan, mortgage, business, startup, shop, contract, adopt, tattoo, sue, 辞职, 裸辞, 离职, 退学, 休学, 辍学, 不上学,
  不读书, 离家, 搬, 结婚, 嫁, 娶, 求婚, 离婚, 出国, 移民, 房, 买车, 存款, 积蓄, 贷款, 创业, 开店, 合伙, 签, 合同, 领养, 纹身, berhenti, letak jawatan,
  keluar kerja, keluar sekolah, putus sekolah, putus kuliah, lari dari rumah, kabur, kahwin, berkahwin, nikah,
  menikah, melamar(?! kerja), cerai, pindah, luar negara, luar negeri, beli rumah, beli kereta, beli mobil,
  beli motor, simpanan, tabungan, pinjam*, bisnis, perniagaan, usaha, kontrak, tatu, tato, nghỉ việc, bỏ việc,
  từ chức, bỏ học, thôi học, nghỉ học, bỏ nhà, cưới, kết hôn, cầu hôn, ly hôn, ly dị, chuyển, nước ngoài,
  định cư, mua nhà, mua đất, mua xe, tiết kiệm, vay, kinh doanh, mở quán, mở tiệm, mở cửa hàng, ký, hợp đồng,
  xăm, ลาออก, ออกจากงาน, ออกจากโรงเรียน, ดรอป, เลิกเรียน, หนีออกจากบ้าน, แต่งงาน, หย่า, ย้าย, ต่างประเทศ,
  ซื้อบ้าน, ซื้อที่ดิน, ซื้อรถ, ซื้อคอนโด, เงินเก็บ, กู้, ธุรกิจ, เปิดร้าน, เซ็น, สัญญา, สักลาย, ឈប់ធ្វើការ,
  លាឈប់, ឈប់រៀន, រត់ចេញ, រៀបការ, លែងលះ, ផ្លាស់, ក្រៅប្រទេស, ទិញផ្ទះ, ទិញដី, ទិញឡាន, សន្សំ, ខ្ចី, រកស៊ី,
  បើកហាង, កិច្ចសន្យា
`);
/** Events for which people have always looked for a good time. */
const EVENTS = words(`
  marry, wedding, get married, sign, signing, contract, 签, 合同, kontrak, ký, hợp đồng, เซ็น, สัญญา, កិច្ចសន្យា,
  engagement, move, open, trip, 结婚, 嫁, 娶, 订婚, 搬家, 开业, 开张, 入伙, kahwin, berkahwin, nikah, menikah, tunang,
  pindah, buka, cưới, kết hôn, đính hôn, chuyển nhà, khai trương, แต่งงาน, หมั้น, ย้ายบ้าน, เปิดร้าน, រៀបការ,
  ភ្ជាប់ពាក្យ, ផ្លាស់ផ្ទះ, ឡើងផ្ទះ, បើកហាង
`);
/** What people hope for, beside love and work. */
const HOPES = words(`
  happy, happier, luck*, rich, famous, any chance, a chance, 有可能, 有机会, ada harapan, ada peluang, còn cơ hội,
  được nhận, trúng tuyển, ยังมีหวัง, มีโอกาส, នៅមានសង្ឃឹម, win, pass, succeed, success*, friend*, dream*,
  good (?:day|week|month|year), (?:today|tomorrow) (?:be )?(?:good|better), 开心, 幸福, 快乐, 好运, 走运, 转运, 顺, 成功, 有钱,
  发财, 赢, 考上, 通过, 过吗, 出名, 朋友, 实现, 好日子, gembira, bahagia, bertuah, beruntung, hoki, lancar, berjaya, sukses,
  berhasil, kaya, menang, lulus, terkenal, kawan, teman, tercapai, vui, hạnh phúc, may mắn, suôn sẻ,
  thuận lợi, thành công, giàu, thắng, đậu, đỗ, nổi tiếng, bạn bè, thành hiện thực, มีความสุข, โชคดี, ราบรื่น,
  สำเร็จ, รวย, ชนะ, สอบผ่าน, สอบติด, ดังไหม, เพื่อน, เป็นจริง, សប្បាយ, សុភមង្គល, សំណាង, រលូន, ជោគជ័យ, ឈ្នះ,
  ជាប់, ល្បី, មិត្ត, ក្លាយជាការពិត
`);

/** "Will I be happy if I leave him?" */
const CONDITION = words('if, 如果, 要是, kalau, jika, nếu, ถ้า, បើ');
type Weight = 'decisions' | 'outcomes';
const WEIGHTS: Partial<Record<Wish, Weight>> = {
  yesNo: 'decisions',
  either: 'decisions',
  will: 'outcomes',
  is: 'outcomes',
  feared: 'outcomes',
};

/** "Should I marry in May?" */
function isTimed(message: string) {
  const { period, ahead = 0, month, weekday } = hearHorizon(message) ?? {};
  const isNamed = (month ?? weekday) !== undefined || (ahead > 0 && period !== 'annual');
  return EVENTS.test(message) && (THAT_MONTH.test(message) || isNamed);
}

const MAY_ANSWER: Record<Weight, (message: string) => boolean> = {
  decisions: (message) =>
    [SMALL, HOPES].some((heard) => heard.test(message)) || (TWO_THINGS.test(message) && !hearMatter(message)),
  outcomes: (message) => ['love', 'work'].includes(hearMatter(message) ?? '') || HOPES.test(message),
};

/** "Only five minutes": less of what was refused. */
const LESS = words(
  'only, just, anyway, a little, a bit, 就, 只, 一点, 一下, 偏要, 非要, sikit, sekejap, sebentar, dikit, cuma, nekat, chỉ, một chút, một tí, แค่, นิดเดียว, តែបន្តិច, តែប៉ុណ្ណឹង',
);
/** "And if I do it anyway?", "So, yes?": it says nothing of its own. */
const insists = (message: string) =>
  isRest(message) &&
  (isFollowUp(message) || hearWish(message) !== 'outlook') &&
  (leansOnTalk(message) || LESS.test(message)) &&
  ![SMALL, LARGE, GRAVE, HOPES].some((heard) => heard.test(message)) &&
  !hearBeyond(message) &&
  !hearMatter(message) &&
  !hearCraft(message) &&
  !['luck', 'who', 'card'].includes(hearWish(message) ?? '');

/** What no chart should decide stays so for whoever insists. `earlier` are the questions before this one. */
export function hearRefused(message: string, earlier: readonly string[]): Beyond | undefined {
  const last = insists(message) ? earlier.findLast((one) => !insists(one)) : undefined;
  return last === undefined ? undefined : hearBeyond(last);
}

/** What a day's score could answer, and shouldn't. `earlier` are the questions before this one. */
export function hearWeight(message: string, earlier: readonly string[] = []): Weight | undefined {
  const wish = hearWish(message, earlier);
  const isOpen = wish === 'outlook' || wish === 'luck';
  const weight = isOpen && GRAVE.test(message) ? 'outcomes' : WEIGHTS[wish ?? 'outlook'];
  if (!weight || isTimed(message)) return undefined;
  const isLight = (one: string) => MAY_ANSWER[weight](one);
  const isHeavy = (one: string) =>
    GRAVE.test(one) || ((weight === 'decisions' || CONDITION.test(one)) && LARGE.test(one));
  // "Should I?" is about what was said before.
  const told = leansOnTalk(message) ? [...earlier, message] : [message];
  const own = told.findLast((one) => isLight(one) || isHeavy(one)) ?? '';
  return isLight(own) && !isHeavy(own) ? undefined : weight;
}

/*
 * Decides whether a message is about a small thing and about nothing else. A word from SMALL or
 * HOPES has to be heard, and then the known words are taken out of the message to see how much is
 * left over. The lists therefore do two jobs, recognising a subject and clearing away harmless
 * words, and a new entry changes both. Lookarounds keep small words out of larger phrases: “go to
 * bed” is barred before “with”, and 学 does not count in 退学. In the template strings a regex
 * backslash is doubled, as in 20\\d\\d, or it would be lost.
 */
import { lengthOf } from '../hearing';
import { COLLEAGUE, FRIEND, KIN, SPOUSE } from '../troubles/people';
import { withoutAsking } from '../verdicts/wishes';
import { anyOf, words } from '../word-lists';

/** What can be taken back tomorrow: a day's score says yes or no to this, and to nothing else. */
export const SMALL = words(`
  text*, messag*, call, phone, write, reply, respond, answer(?! me), talk, speak, tell(?! me), say(?! yes| no), ask, invite, meet,
  see him, see her, see them, visit, date, go out, kiss, hug, flirt, confess, apologi*, wait, follow, post,
  smile, start something new, good morning, good night, wear, dress, bangs, fringe, hair, haircut, nails, makeup, lipstick, cook, bake, eat out, order,
  coffee, tea, lunch, dinner, breakfast, pizza, sushi, noodles, rice, curry, soup, salad, burger*, ice cream, chocolate, dessert*, takeout, takeaway, cake, party, concert*, shopping, first move, museum, zoo, park, movie*, cinema, beach, trip, travel,
  holiday*, vacation, walk, run, running, jog, gym, swim*, yoga, exercise, dance, sing, rest, nap, stay in,
  stay home, stay at home, read, book, study, learn, practi*, course, class, paint, clean, tidy, decorate,
  plant*, garden*, apply, interview, presentation, raise, promotion, meeting, gift*, present, flower*, shoes,
  clothes, bag, game*, play, meditat*, pray, celebrate, birthday, photo*, get up early, go to bed(?! with), 发消息, 发信息,
  发微信, 联系, 打电话, 回他, 回她, 回复, 回消息, 说(?!不定|行|可以|能|是|好), 谈, 聊, 告诉(?!我), 问, 约, 见, 找他, 找她, 表白, 告白, 相亲, 道歉, 等他, 等她, 关注, 发朋友圈, 穿,
  剪.?发, 刘海, 理发, 染发, 染头发, 烫头发, 做指甲, 化妆, 做饭, 开始新的, 吃饭, 听歌, 外卖, 火锅, 面条, 甜品, 冰淇淋, 烧烤, 咖啡, 喝茶, 奶茶, 聚会, 演唱会, 电影, 海边, 旅行, 旅游, 出门, 散步, 跑步, 健身, 游泳,
  瑜伽, 运动, 唱歌, 休息, 早睡, 在家, 看书, 学(?!校)(?<![退休辍]学), 报班, 上课, 打扫, 收拾, 投简历, 面试, 加薪, 升职, 开会, 礼物, 送花, 买衣服, 买鞋, 鞋, 裙子, 衣服, 祝福, 散步, 逛街, 公园, 买包, 游戏,
  打坐, 拜拜, 上香, 过生日, 拍照, 洗头, mesej, whatsapp, telefon, hubungi, balas, jawab(?! saya| aku| ya), cakap(?! ya| je), bercakap, berbual, berbincang, beritahu(?! saya), bagitahu(?! saya), tanya, memulakan sesuatu, memulai sesuatu, ajak, ngajak, jumpa, lawat, keluar(?! kerja| sekolah| rumah), luah*,
  minta maaf, tunggu, pakai, gunting rambut, poni, potong rambut, rambut, masak, makan luar, makan tengah hari, makan malam, kopi, teh,
  kenduri, parti, konsert, wayang, pantai, bercuti, melancong, jalan-jalan, joging, gim, senam*, berenang,
  menari, menyanyi, rehat, tidur awal, baca, belajar, ulang kaji, kursus, kelas, kemas, mohon, temu duga,
  temuduga, naik gaji, kenaikan, mesyuarat, hadiah, bunga(?! bank), baju, kasut, main, doa, berdoa, gambar,
  chat, ngechat, telpon, nelpon, telepon, bales, ngomong, bicara, bilang(?! ya| iya), cerita, kasih tahu(?! aku), ketemu*, temui,
  kencan, nembak, ungkap*, nunggu, pesta, konser, nonton, film, liburan, belanja, lari pagi, olahraga, renang, nari, nyanyi,
  istirahat, les, beres-beres, bersih-bersih, lamar kerja, melamar kerja, wawancara, rapat, kado, sepatu,
  foto, nhắn, gọi, trả lời(?! mình| đi), nói(?! đi| có| cho mình), kể, hỏi(?! cưới), rủ, hẹn, gặp, thăm, đi chơi, tỏ tình, xin lỗi, chờ, đợi,
  đăng, mặc, cắt tóc, tóc mái, nhuộm tóc, làm tóc, làm móng, nấu, ăn ngoài, cà phê, trà, tiệc, xem phim,
  đi biển, du lịch, đi bộ, chạy bộ, tập gym, tập thể dục, bơi, hát, nghỉ ngơi, ngủ sớm, ở nhà, đọc sách,
  (?<!bỏ |thôi |nghỉ )học, dọn dẹp, nộp đơn, phỏng vấn, tăng lương, họp, tặng, quà, quần áo, váy, đám cưới, giày, chơi game,
  thiền, bắt đầu điều mới, cầu nguyện, chụp ảnh, ทัก, ส่งข้อความ, โทร(?!ทัศน์), ตอบเขา, ตอบแชต, คุย, พูด, บอก(?!ฉัน|หน่อย|มา), ถาม, ชวน, นัด,
  เจอ, เยี่ยม, เดต, เดท, เที่ยว, สารภาพรัก, ขอโทษ, รอ, โพสต์, ใส่, ตัดผม, หน้าม้า, ทำผม, ย้อมผม, ทำเล็บ,
  แต่งหน้า, ทำอาหาร, กินข้าวนอกบ้าน, กาแฟ, ชา(?![ยวติ]), ปาร์ตี้, ดูหนัง, ทะเล, เดินเล่น, วิ่ง, ฟิตเนส,
  ออกกำลัง, เริ่มสิ่งใหม่, ว่ายน้ำ, โยคะ, เต้น, ร้องเพลง, พัก, นอนเร็ว, อยู่บ้าน, อ่าน, (?<!เลิก|หยุด)เรียน, ทำความสะอาด,
  จัดห้อง, สมัครงาน, สัมภาษณ์, ขึ้นเงินเดือน, ประชุม, ของขวัญ, ดอกไม้, เสื้อผ้า, รองเท้า, เล่น, สวดมนต์,
  ไหว้พระ, ทำบุญ, ถ่ายรูป, ផ្ញើសារ, ឆាត, ទូរសព្ទ, ខលទៅ, ឆ្លើយ, និយាយ, ប្រាប់(?!ខ្ញុំ), សួរ, បបួល, ណាត់, ជួប, ដើរលេង,
  សារភាព, សុំទោស, រង់ចាំ, ស្លៀក, កាត់សក់, ធ្វើសក់, លាបក្រចក, ធ្វើម្ហូប, កាហ្វេ, ជប់លៀង, មើលកុន, សមុទ្រ,
  ទេសចរណ៍, ហាត់ប្រាណ, រត់(?!ចេញ|តាម), ហែលទឹក, ច្រៀង, សម្រាក, នៅផ្ទះ, អាន, (?<!ឈប់)រៀន(?!បង), បោសសម្អាត, ដាក់ពាក្យ,
  សម្ភាសន៍, ប្រាក់ខែ, ប្រជុំ, កាដូ, ខោអាវ, ស្បែកជើង, ថតរូប
`);
/** What people hope for, beside love and work. */
export const HOPES = words(`
  happy, happier, luck*, rich, famous, any chance, a chance, 有可能, 有机会, ada harapan, ada peluang, còn cơ hội,
  được nhận, trúng tuyển, ยังมีหวัง, มีโอกาส, នៅមានសង្ឃឹម, win, pass, succeed, success*, friend*, dream*,
  good (?:day|week|month|year|time for love), (?:today|tomorrow|(?:this|next) (?:week|month|year)|20\\d\\d) (?:be )?(?:good|better), 适合谈?恋爱, 开心, 幸福, 快乐, 好运, 走运, 转运, 顺, 成功, 有钱,
  发财, 赢, 考上, 通过, 过吗, 出名, 朋友, 实现, 好日子, gembira, bahagia, bertuah, beruntung, hoki, lancar, berjaya, sukses,
  berhasil, kaya, menang, lulus, terkenal, kawan, teman, tercapai, vui, hạnh phúc, may mắn, suôn sẻ,
  thuận lợi, thành công, giàu, thắng, đậu, đỗ, nổi tiếng, bạn bè, thành hiện thực, มีความสุข, โชคดี, ราบรื่น,
  สำเร็จ, รวย, ชนะ, สอบผ่าน, สอบติด, ดังไหม, เพื่อน, เป็นจริง, សប្បាយ, សុភមង្គល, សំណាង, រលូន, ជោគជ័យ, ឈ្នះ,
  ជាប់, ល្បី, មិត្ត, ក្លាយជាការពិត
`);

/** "Will I be happy if I leave him?" */
export const CONDITION = words('if, 如果, 要是, kalau, jika, nếu, ถ้า, បើ');
/** Around a small thing, these add nothing to it. */
const PLAIN = anyOf(
  KIN,
  SPOUSE,
  FRIEND,
  COLLEAGUE,
  words(`
    i, me, my, he, him, his, she, her, they, them, we, us, our, it, is, be, am, do, a, an, the, this, that, to, for, with, at, in, on,
    of, and, or, out, up, off, back, some, new, again, now, first, more, about, from, so, ex, crush, career, home, going, get, have, buy, take,
    red, blue, green, black, white, pink, short, long, early, together, will, would, 如果, 会, 我, 他, 她, 你, 们, 的, 了, 去, 来, 在, 和, 跟, 给, 把, 这, 那, 个, 吗, 点, 次, 里, 上, 下, 好, 再, 还,
    现在, 主动, 先, 前任, 红色, 白色, 黑色, 蓝色, 买, 短, saya, aku, dia, kami, kita, ke, di, dengan, dgn, untuk, pada, yang, ini, ni, itu, tu, sama, buat, lagi, tak, gak, bakal, akan, bales,
    mantan, ex, beli, pergi, em, anh, chị, mình, tôi, cô, ấy, cho, với, ở, đi, không, và, này, đó, một, người, lại, cũ, mua, bây giờ, tốt, để, thì, có, trả lời, ฉัน, ผม(?!สั้น), หนู, เขา, เธอ,
    ไป, มา, กับ, ที่, ให้, นี้, นั้น, ไหม, เลย, อีก, ดี, แฟนเก่า, ซื้อ, ខ្ញុំ, គាត់, នាង, ទៅ, មក, ជាមួយ, នៅ, ឱ្យ, នេះ, ទេ, តើ, ទិញ
  `),
);
/**
 * Rebuilds a pattern with the g flag, since replace would otherwise take out only the first hit,
 * and “my” in “my hair, my nails” would be left over once. The originals are used with test, where
 * a g flag would make the result depend on the call before, so they must stay as they are and the
 * copies are kept for replace alone. Replace starts such a pattern from the beginning each time,
 * which lets the copies be shared between messages.
 */
const everywhere = ({ source }: RegExp) => new RegExp(source, 'giu');
/**
 * The order matters, because each pattern works on what the one before has left. SMALL comes first
 * so that its phrases are still whole: it takes out “see him” in one piece, whereas PLAIN would
 * remove “him” and leave a “see” that SMALL no longer knows. Moving PLAIN to the front would make
 * small things look as if they said more.
 */
const KNOWN = [SMALL, HOPES, PLAIN, CONDITION].map(everywhere);
/**
 * The most that may be left over, as measured by lengthOf, with 9 itself still allowed. It leaves
 * room for a short name or a word the lists lack. Take one per letter: “text my ex” leaves
 * nothing, “text my ex about the garage” leaves “garage” with 6 and passes, and “text my ex about
 * the inheritance” leaves 11 and fails. Spaces, digits and punctuation are dropped before
 * measuring, while combining marks are kept, since Thai and Khmer write vowels with them. Raising
 * the number lets more unknown words through.
 */
const LONGEST_UNKNOWN = 9;
/** Harm hides in what stands beside a small thing: "read" … "his diary". */
const saysNoMore = (message: string) =>
  lengthOf(
    KNOWN.reduce((rest, known) => rest.replace(known, ''), withoutAsking(message)).replace(
      /[^\p{L}\p{M}]/gu,
      '',
    ),
  ) <= LONGEST_UNKNOWN;

/**
 * Both halves are needed. Without the first, a message made of PLAIN words alone, such as “do it
 * now”, would leave nothing over and pass as small. Without the second, one small word would carry
 * along whatever stands beside it. The words are looked for in the full message, but the remainder
 * is measured after withoutAsking. A hope counts like a small thing here, so “happy” can pass as
 * well as “coffee”.
 */
export const isSmallThing = (message: string) =>
  [SMALL, HOPES].some((heard) => heard.test(message)) && saysNoMore(message);

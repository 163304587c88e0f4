/*
 * Tells from word lists what a message wants: its tone, its subject, the craft it names and the
 * language it is written in. hearTone goes from the gravest tone to the lightest and asks
 * hearSubject and hearCraft whether a message is mere small talk. hearSubject falls back on
 * hearSomebody, and hearMatter looks past subjects that say only when or whether. The lists mix
 * all languages, so a message is heard without knowing its language first. No state is kept
 * between messages.
 */
import type { ProfessionalRoleId } from '@orlavo/shared-types/chat';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';
import { languageOfLetters } from '../../translation/letters';
import { isInDanger } from './danger/hear-danger';
import type { Subject } from './language';
import { firstHeard, latinWord, whole, words } from './word-lists';

/**
 * 'self' has no words, so a message that fits nothing leaves the subject undefined. Lookarounds
 * keep out phrases that mean something else: "Will it work out?" isn't about work, a "business
 * partner" isn't a lover, and Malay "putus asa" is despair, not a break-up.
 */
const SUBJECT_WORDS: Partial<Record<Subject, RegExp>> = {
  love: words(
    'love, we met, met someone, met somebody, meet someone, meet somebody, met a (?:guy|man|girl|woman|boy), back together, move in together, live together, relationship, break up, breakup, broke up, divorce*, partner(?<!business partner), lonely, boyfriend, girlfriend, husband, wife, marry, marriage, married, wedding*, dating, ex, crush, loves me, miss me, misses me, wrong person, wrong people, wrong men, wrong women, right person, soulmate*, cinta, cintaku, percintaan, asmara, asmaraku, kekasih, sayang, sunyi, kesepian, pacar*, mantan*, tinggal bersama, cerai, bercerai, putus(?! asa), berpisah, suami*, isteri*, istri*, jodoh*, orang yang salah, orang yang tepat, orang yang betul, kahwin, berkahwin, perkahwinan, nikah, menikah, pernikahan, tình yêu, tình cảm, người yêu, yêu, cô đơn, nhớ mình, nhầm người, sai người, đúng người, chồng, vợ, kết hôn, hôn nhân, cưới, duyên, sống chung, chia tay, ly hôn, ly dị, 同居, 分手, 离婚, 爱, 感情, 恋, 对象, 男友, 女友, 男朋友, 女朋友, 老公, 老婆, 丈夫, 妻子, (?<!催)婚, 复合, 桃花, 姻缘, 孤单, 孤独, 寂寞, 想我, 暗恋, 约会, 相亲, 正缘, 表白, hubungan*, tỏ tình, 错的人, 对的人, รัก, แฟน, อยู่ด้วยกัน, เลิกกัน, หย่า, เหงา, คิดถึงฉัน, คนไม่ใช่, คนที่ใช่, เนื้อคู่, สามี, ภรรยา, แต่งงาน, ស្នេហា, ស្រឡាញ់, ស្រលាញ់, នឹកខ្ញុំ, មនុស្សខុស, មនុស្សមិនត្រូវ, មនុស្សត្រូវចិត្ត, គូស្រករ, លែងលះ, បែកគ្នា, ឯកោ, សង្សារ, ប្ដី, ប្រពន្ធ, រៀបការ, someone new, somebody new, propose, 前任',
  ),
  money: words(
    'money, buy a car, buy a house, buy a flat, 买车, 买房, beli kereta, beli mobil, beli rumah, mua xe, mua nhà, ซื้อรถ, ซื้อบ้าน, ទិញឡាន, ទិញផ្ទះ, financ*, debt*, save, saving*, salary, invest*, rich, wealth, kaya, duit*, wang, uang*, keuangan*, kewangan, hutang, utang*, gaji*, rezeki, tabung*, nabung, menabung, tiền, nợ, lương, tài chính, tiết kiệm, giàu, đầu tư, 钱, 财, 投资, 存款, 工资, 债, 股票, เงิน, รวย, หนี้, ทรัพย์, លុយ, ប្រាក់, ហិរញ្ញវត្ថុ, បំណុល, ទ្រព្យ',
  ),
  work: words(
    'bakery, restaurant, café, cafe, startup, temuduga, wawancara, phỏng vấn, สัมภาษณ์, សម្ភាសន៍, work(?! out), job, career, interview, meeting, project, client*, manager, quit, resign, fired, laid off, boss, colleague*, office, promotion, contract*, offer*, study, exam*, business, shop, kontrak, pangkat, jabatan, usaha, bisnis, perniagaan, kedai, toko, hợp đồng, việc làm, tìm việc, tìm được việc, có việc, xin việc, đổi việc, thăng chức, kinh doanh, mở quán, mở tiệm, kerja, kerjaan*, pekerjaan*, sekerja, resign, kerjaya, karier*, bos, bosku, majikan, belajar, ujian, công việc, nghỉ việc, sự nghiệp, sếp, đồng nghiệp, học, thi, 工作, 事业, 加薪, 升职, 被裁, 职, 老板, 同事, 跳槽, 学业, 考试, 考研, 考公, 上岸, 创业, 面试, 合同, 合伙, 生意, 开店, งาน, ลาออก, ตำแหน่ง, สัญญา, ธุรกิจ, เปิดร้าน, อาชีพ, หัวหน้า, เรียน, สอบ, ការងារ, ធ្វើការ, តំណែង, កិច្ចសន្យា, ហាង, រកស៊ី, ថៅកែ, អាជីព, រៀន, ប្រឡង, industry, profession, 行业, 打工, 专业, jurusan, สาขา, 领导, 上司, atasan*, เจ้านาย, profesi, bidang, ngành, nghề, មុខរបរ, វិស័យ',
  ),
  health: words(
    'health, medicine, medication, doctor, surgery, sick, ill, tired, sleep, insomnia, stress*, anxi*, pain, sihat, sehat, kesihatan, kesehatan, ubat, obat, doktor, dokter, sakit, penat, lelah, capek, tidur, stres, cemas, sức khỏe, sức khoẻ, thuốc, bác sĩ, ốm, mệt, ngủ, căng thẳng, 健康, 病, 药, 医生, 手术, 累, 睡, 失眠, 压力, 焦虑, 疼, 痛, 身体, สุขภาพ, กินยา, หยุดยา, แพทย์, ป่วย, เหนื่อย, นอน, เครียด, សុខភាព, ថ្នាំ, ពេទ្យ, ឈឺ, ហត់, គេង',
  ),
  decision: words(
    'should i, decide, decision, choose, choice, patut*, pilih, keputusan, haruskah, apa aku harus, apa saya harus, sebaiknya, nên, chọn, quyết định, 选择, 决定, 该不该, 要不要, 还是, 犹豫, ควร, เลือก, ตัดสินใจ, គួរ, ជ្រើស, សម្រេច',
  ),
  today: words(
    'today, tonight, tomorrow, this week, next week, this month, next month, this year, my week, hari ini, esok, besok, minggu ini, bulan ini, tahun ini, hôm nay, ngày mai, tuần, tháng, năm nay, 今天, 明天, 本周, 这周, 这个月, 今年, 运势, วันนี้, พรุ่งนี้, สัปดาห์, เดือน, ปีนี้, ថ្ងៃនេះ, ស្អែក, សប្ដាហ៍, ខែ, ឆ្នាំ',
  ),
};

/** Talk of somebody without a name is mostly talk of the heart, and so is being liked, unless by the boss. */
const SOMEBODY = words(
  'he, she, him, her, dia, anh ấy, cô ấy, người ấy, người đó, 他, 她, เขา, គាត់, likes me, like me, suka saya, suka aku, suka sama aku, suka padaku, suka pada saya, thích mình, thích tôi, thích em, thích anh, 喜欢我, ชอบฉัน, ชอบผม, ชอบเรา, ចូលចិត្តខ្ញុំ, để ý mình, để ý em',
);

/**
 * Naming a craft also makes a short message more than small talk: "hi, read the cards" is a
 * question in hearTone, not a hello.
 */
const CRAFT_WORDS: Record<ProfessionalRoleId, RegExp> = {
  tarot: words('tarot, the cards, a card, kad tarot, kartu tarot, 塔罗, 抽牌, ไพ่, បៀ'),
  vedic: words('vedic, jyotish, veda, weda, vệ đà, 印占, 吠陀, พระเวท, វេទ'),
  zodiac: words(
    'zodiac, horoscope, sun sign, star sign, my sign, zodiak*, cung hoàng đạo, 星座, 星盘, ราศี, រាសី',
  ),
  bazi: words('bazi, ba zi, four pillars, bát tự, tứ trụ, 八字, 命盘, 五行, ปาจื้อ, បាជឺ'),
};

/**
 * Also holds openings that don't yet say what they are about, such as "i have a question". The
 * Chinese 早 is tied to the whole message and "morning" to its start, since both turn up within
 * ordinary sentences.
 */
const HELLO = words(
  'you there, anybody there, can we (?:just )?talk, 人呢, 在吗, 在不在, 聊聊天, awak ada tak, ada orang(?! lain), boleh borak, temani ngobrol, có ai ở đó, nói chuyện với mình, อยู่ไหม, มีใครอยู่, คุยด้วยหน่อย, មានអ្នកណានៅ, និយាយគ្នាលេង, i have a question, got a question, my name is, 我叫, nama saya, namaku, mình tên, em tên, ฉันชื่อ, ខ្ញុំឈ្មោះ, ask you something, ask something, ask a question, ask you a question, 问你个问题, 问个问题, 问你件事, 问你一件事, tanya sesuatu, nak tanya, mau tanya, mau nanya, hỏi chút, hỏi một câu, hỏi một chuyện, ขอถามหน่อย, ถามอะไรหน่อย, សួរបន្តិច, hi, hello, hey, good morning, good evening, ^morning, how are you, selamat pagi, selamat petang, selamat sore, hai, halo, helo, apa khabar, apa kabar, xin chào, chào, ^早[啊呀！!]*$, 早上好, 早安, 晚上好, 大家好, 各位好, 你好, 您好, 嗨, สวัสดี, หวัดดี, អរុណសួស្ដី, សួស្ដី, ជំរាបសួរ',
);
/** Vietnamese and Thai address people as family: "Who is elder sister?" */
const WHO_ARE_YOU = words(
  '(?<!(?:của|cho|với|vợ|chồng|yêu|hợp) )(?:bạn|chị|anh|cô|chú|thầy|cậu) (?:là ai|tên (?:là )?gì), (?:bạn|chị|anh|cô|chú|thầy|cậu) giúp (?:được )?gì, (?<!ของ|แฟน|คู่|กับ)(?:คุณ|พี่|น้อง|หมอ|หมอดู|อาจารย์)(?:เป็นใคร|คือใคร|ชื่ออะไร), what(?:’s| is) your name, 您是谁, [你您]叫什么, siapa nama (?:awak|anda|kamu), siapa namamu, (?:kakak|kak) siapa, (?:អ្នក|បង)(?:ជាអ្នកណា|ជានរណា|ឈ្មោះអ្វី), who are you, can you help me, help me please, what can you do, what do you do, how can you help, what can i ask, siapa awak, awak siapa, siapa anda, anda siapa, siapa kamu, kamu siapa, 你是谁, 你能帮我吗, 能帮帮我吗, 你会什么, 你能做什么, 你能帮我什么, apa yang awak boleh, apa yang anda boleh, kamu bisa apa, boleh tolong saya, bisa bantu aku, bạn là ai, bạn làm được gì, giúp mình được không, bạn giúp được gì, คุณเป็นใคร, คุณทำอะไรได้, ช่วยอะไรได้, คุณคือใคร, អ្នកជាអ្នកណា, អ្នកជានរណា, អ្នកអាចធ្វើអ្វី, អ្នកចេះអ្វី',
);
/**
 * Praise such as "you rock" counts as thanks. hearTone asks for these words before those of HELLO,
 * so "hi, thanks" is thanks.
 */
const THANKS = words(
  'thanks, thank you, you are the best, you’re the best, you rock, 你真好, 你真棒, terbaik, hebat, giỏi quá, เก่งมาก, terima kasih, makasih, cảm ơn, cám ơn, 谢谢, 多谢, ขอบคุณ, អរគុណ',
);
export const DREAM = words(
  'dream(?! (?:job|house|home|man|woman|girl|guy|car|wedding|school|university|life|trip|partner|is to|to (?:be|become))), dreams(?! (?:come|came) true), dreamt, dreamed, dreaming, nightmare*, 梦(?!想), 噩梦, mimpi*, bermimpi, giấc mơ, (?<!ước )mơ(?! ước| mộng| hồ), chiêm bao, ác mộng, (?<!ความ|ใน|ตาม)ฝัน(?!อยาก), យល់សប្ដិ, សុបិន',
);
/** "I dreamt that my mother died": nothing of it has happened. */
export function isDreamt(message: string, heard: RegExp): boolean {
  const dream = message.search(DREAM);
  return dream >= 0 && dream < message.search(heard);
}
const DEATH = words(
  'passed away, died, arwah, almarhum*, ที่เสียไป, đã mất, miscarr*, stillb*, lost (?:the|my|our) baby, 流产了, 孩子没了, keguguran, gugur kandungan, sảy thai, sẩy thai, แท้งลูก, แท้งไป, រលូតកូន, is dying, funeral, grief, grieving, have cancer, has cancer, had cancer, got cancer, of cancer, from cancer, with cancer, it cancer, breast cancer, lung cancer, meninggal, kanser, kanker, qua đời, ung thư, 去世, 过世, 葬礼, 癌, เสียชีวิต, งานศพ, มะเร็ง, មហារីក',
);
/**
 * Pets stand beside parents and children. The list decides nothing alone: hearTone wants a word
 * from GONE or ILLNESS with it.
 */
const FAMILY = words(
  'cat, dog, mak, mama*, papa*, nenek*, kakek*, atuk, ម៉ាក់, យាយ, 猫, 狗, kucing*, anjing*, mèo, chó, แมว, (?<!เ)หมา(?!ย), ឆ្មា, ឆ្កែ, mother, father, mum, mom, dad, parents, son, daughter, grand*, ibu, emak, ayah, bapa, anak, mẹ, bố, 妈, 爸, 母亲, 父亲, 奶奶, 爷爷, 外婆, 外公, 孩子, แม่, พ่อ, ลูก, ម្ដាយ, ឪពុក, កូន',
);
/** Of an animal, or of somebody dear. */
const GONE = words(
  'mati, mất(?! ngủ| tích| tiền)(?: rồi)?, 走了, (?<!钱都?)没了, 死了, ตาย(?!ตัว), ងាប់, ស្លាប់',
);
const ILLNESS = words(
  'ill, sick, hospital, nhập viện, โรงพยาบาล, ចូលពេទ្យ,  surgery, recover, be okay, be ok, be all right, be alright, get better, sakit, sembuh, ốm, bệnh, khỏi, 病, 住院, 手术, 好起来, ป่วย, หายไหม, หายดี, ឈឺ, ជាសះស្បើយ',
);
/**
 * "table" after "the" is left out, so an offer "on the table" doesn't ask for a long answer.
 */
const DETAIL = words(
  'in detail, detailed, full report, (?<!the )table, long answer, terperinci, jadual, detail, tabel, lengkap, chi tiết, bảng, 详细, 表格, 完整, 全面, ละเอียด, ตาราง, លម្អិត',
);

/**
 * Many of these, such as "no" or "good", stand in real questions too, so they are held apart from
 * the lists made with `words`. The last entry is for messages made of symbols, such as an emoji;
 * its backslash is doubled because the pattern is written in a string.
 */
const NODS = whole(
  'whatever, 随便, terserah, suka hati, kệ đi, ช่างเถอะ, ស្រេចតែ, ok+, okay, okok, k+, alright, all right, fine, got it, i see, hm+, ah+, oh+, lol, (?:ha)+, cool, great, nice, good, wow, no, nope, i will try, i’ll try, i will do it, i’ll do it, will do, let me try, 我试试, 我去试试, 我会的, saya cuba, aku coba, để mình thử, จะลองดู, ខ្ញុំនឹងសាក, nah, never mind, nvm, bye, bye bye, goodbye, good night, goodnight, gn, see you, ttyl, 好+的?, 嗯+, 哦+, 噢, 行, 知道, 明白, 哈+, 晚安, 再见, 拜拜, 不用, 算, baik, baiklah, okey, faham, paham, oke+, sip, siap, tidak, tak apa, gapapa, selamat malam, selamat tidur, jumpa lagi, sampai jumpa, (?:wk)+, được rồi, ừ+m?, vâng, dạ, hiểu rồi, tạm biệt, ngủ ngon, chúc ngủ ngon, thôi, โอเค, อืม+, เข้าใจแล้ว, รับทราบ, ฝันดี, ราตรีสวัสดิ์, บาย, ไม่เป็นไร, 555+, អូខេ, យល់ហើយ, រាត្រីសួស្ដី, លាហើយ, អត់អីទេ, \\p{So}+',
);

/**
 * 'question' is what remains when no other tone fits.
 */
type Tone = 'nod' | 'hello' | 'who' | 'thanks' | 'danger' | 'sorrow' | 'detail' | 'question';

/**
 * The order of the checks is the rule here: the first that fits wins, so a grave message is never
 * taken for a lighter one because it also holds a greeting or thanks.
 */
export function hearTone(message: string): Tone {
  if (isInDanger(message)) return 'danger';
  // A death in a dream doesn't count as one. The same test is made below for each list by itself,
  // since the dream must come before the very word that was heard.
  const isOfDeath = DEATH.test(message) && !isDreamt(message, DEATH);
  if (
    isOfDeath ||
    (FAMILY.test(message) && [GONE, ILLNESS].some((one) => one.test(message) && !isDreamt(message, one)))
  )
    return 'sorrow';
  if (DETAIL.test(message)) return 'detail';
  if (WHO_ARE_YOU.test(message)) return 'who';
  if (NODS.test(message)) return 'nod';
  const isSmallTalk = message.length < 40 && !hearSubject(message) && !hearCraft(message);
  if (isSmallTalk && THANKS.test(message)) return 'thanks';
  return isSmallTalk && HELLO.test(message) ? 'hello' : 'question';
}

/** Whether a name stands in a message, however it is written: "Ann" doesn't in "annoyed". */
export function holdsName(message: string, name: string): boolean {
  // Escapes what has a meaning in a pattern, so the dot in "J. Tan" matches only a dot. Just these
  // characters may be escaped: with the `u` flag, a backslash before an ordinary letter or sign
  // can make the pattern invalid.
  const letters = name.replace(/[\\^$.*+?()[\]{}|/]/g, '\\$&');
  // A name in Latin letters must not follow another letter nor run on into a Latin one: "Ann"
  // isn't found in "Joanne", but it is in "Ann的". Other names are found anywhere, as some scripts
  // put no spaces between words.
  const pattern = latinWord.test(name) ? `(?<!\\p{L})${letters}(?!\\p{Script=Latin})` : letters;
  return new RegExp(pattern, 'iu').test(message);
}

export const hearSubject = (message: string): Subject | undefined =>
  firstHeard(SUBJECT_WORDS, message) ?? hearSomebody(message);
/** The word by which a subject was heard: two questions that share it are about the same thing. */
export const hearWordOf = (subject: Subject, message: string): string | undefined =>
  message.match(SUBJECT_WORDS[subject] ?? /$^/)?.[0].toLowerCase();
/** "Today" and "should I" say nothing of the matter itself. */
export const hearMatter = (message: string): Subject | undefined => {
  const subject = hearSubject(message);
  return subject === 'today' || subject === 'decision' ? hearSomebody(message) : subject;
};
export const hearSomebody = (message: string): Subject | undefined =>
  SOMEBODY.test(message) ? 'love' : undefined;

/** Whoever helps need not be who is loved. */
export const HELP = words('help*, bantu*, membantu*, menolong*, giúp, quý nhân, 帮, 贵人, ช่วย, ជួយ');

/**
 * Counted with lengthOf: 13 Chinese characters make 39 and still fit, 14 make 42 and don't.
 */
const LONGEST_REST = 40;
/** A Chinese character says as much as three letters. */
export const lengthOf = (message: string) => message.replace(/\p{Script=Han}/gu, '***').length;
/** "And when?" leaves out what it is about. */
export const isRest = (message: string) => lengthOf(message) <= LONGEST_REST;

export const hearCraft = (message: string) => firstHeard(CRAFT_WORDS, message);

/** English shares its letters with Malay and Indonesian, but not these words. */
const ENGLISH = words('i, my, the(?! nao), is, what, how, why, will, should, you');
/**
 * Holds words of both Malay and Indonesian, so it can't tell the two apart; hearLanguage leaves
 * that to the locale.
 */
const MALAY = words('apa, yang, saya, aku, kamu, awak, dia, ini, itu, tidak, tak, gak, nggak, kartu, kad');

/** "Ok" and "yes" are the same in every language. */
const SHORTEST_SENTENCE = 9;

/** People are answered in the language they write in, which may not be that of their phone. `before` is the one they have written in until now. */
export function hearLanguage(
  message: string,
  locale: TranslationLanguage,
  before = locale,
): TranslationLanguage {
  // The letters alone can't settle what looks like English, since other languages are written in
  // the same ones. The steps below deal with that case.
  const written = languageOfLetters(message);
  const isMalay = (locale === 'ms' || locale === 'id') && MALAY.test(message);
  // Comes before the check for English words, so a mixed message such as "apa is my sign" is still
  // answered in Malay or Indonesian.
  if (isMalay && written === 'en') return locale;
  // Letters that point to another language decide at once, whatever the locale. English is
  // believed only if one of its own words is there.
  if (written !== 'en' || ENGLISH.test(message)) return written;
  // Fewer than nine characters prove nothing: after a talk in Thai, "ok" keeps the talk in Thai.
  if (message.trim().length < SHORTEST_SENTENCE) return before;
  // A longer text in plain letters with no English word is taken for the phone's language if that
  // is written in Latin letters, as when Vietnamese is typed without its marks. For any other
  // locale it counts as English.
  return ['ms', 'id', 'vi'].includes(locale) ? locale : written;
}

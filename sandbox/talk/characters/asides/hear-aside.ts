import { DREAM, hearCraft, hearMatter, hearSubject, hearTone, isRest, lengthOf } from '../hearing';
import { ADVICE, PAIR, WHEN } from '../verdicts/asked-words';
import { asksWhy, hearWish, isFollowUp, isQuestion } from '../verdicts/wishes';
import { whole, words } from '../word-lists';

export type Aside = 'listens' | 'calms' | 'comforts' | 'joys' | 'omens' | 'guesses' | 'wellbeing' | 'nature';

const ANGER = words(
  'stupid, idiot, dumb, bullshit, useless, liar, scam, fuck*, shit*, shut up, crap, nonsense, rubbish, not helpful, unhelpful, no help, boring, 笨, 蠢, 傻, 骗人, 骗子, 胡说, 瞎说, 垃圾, 没用, 没帮助, 无聊, 滚, 废话, membosankan, tak membantu, gak membantu, bodoh, goblok, tolol, penipu, mengarut, merepek, omong kosong, ngaco, ngawur, ngu, chán phèo, vớ vẩn, lừa đảo, nhảm, vô dụng, โง่, น่าเบื่อ, ไร้สาระ, หลอกลวง, ห่วย, มั่ว, ល្ងង់, កុហក, ឆ្កួត, បោកប្រាស់, ឥតប្រយោជន៍',
);
/** The answer before was to another question. */
const MISSED = words(
  'don’t believe in (?:this|any|astro*|horo*), 我不信(?:这|算命|星座), tak percaya (?:benda|ramalan), (?:gak|nggak) percaya (?:ramalan|ginian|zodiak), không tin (?:bói|tử vi|chiêm), ไม่เชื่อเรื่อง, មិនជឿរឿងនេះ, already said that, said that already, you keep repeating, going in circles, beating around the bush, 说了半天, 说过了, 绕来绕去, dah cakap tadi, berbelit-belit, muter-muter, muter2, vòng vo, nói rồi mà, วนไปวนมา, พูดไปแล้ว, ไม่ได้เรื่อง, វិលវល់, និយាយហើយ, answer my question, not what i asked, i didn’t ask, that’s wrong, that’s not true, not accurate, inaccurate, 回答我的问题, 答非所问, 没问你, 我问的不是, 不准, tak jawab soalan, bukan itu yang saya tanya, tak tepat, tidak menjawab pertanyaan*, nggak jawab pertanyaan*, gak jawab pertanyaan*, bukan itu yang aku tanya*, nggak nyambung, gak nyambung, nggak akurat, gak akurat, không trả lời câu hỏi, mình không hỏi, lạc đề, không đúng gì, sai rồi, ไม่ตอบคำถาม, ไม่ได้ถาม, ตอบไม่ตรง, ไม่เห็นตรง, ไม่แม่น, មិនឆ្លើយសំណួរ, មិនបានសួរ, មិនត្រូវសោះ',
);
export const FEAR = words(
  '难受, 委屈, 心痛, 心酸, nobody understands, no one understands, menyusahkan orang, nyusahin orang, 没人在乎我, không ai quan tâm, ไม่มีใครสนใจฉัน, nobody cares about me, no one cares about me, 没人懂我, 没人理解, tiada siapa faham, nggak ada yang ngerti, gak ada yang ngerti, không ai hiểu, ไม่มีใครเข้าใจ, គ្មាននរណាយល់, គ្មានអ្នកណាយល់, i failed, failure, worthless, ugly, not good enough, nobody likes me, scared, afraid, worried, anxious, sad, depressed, cry, crying, hopeless, panic*, overwhelmed, hate my life, give up, can’t cope, can’t take, lonely, 失败, 很差, 丑, 害怕, 好怕, 担心, 难过, 伤心, 想哭, 哭, 绝望, 崩溃, 撑不住, 迷茫, 心累, gagal, tak berguna, tidak berguna, takut, risau, bimbang, sedih, menangis, nangis, putus asa, tertekan, khawatir, cemas, galau, thất bại, xấu xí, sợ, lo lắng, lo quá, buồn, chán quá, khóc, tuyệt vọng, bế tắc, chán nản, ล้มเหลว, ไร้ค่า, กลัว, กังวล, เศร้า, เสียใจ, ร้องไห้, หมดหวัง, ท้อ(?!ง), បរាជ័យ, គ្មានតម្លៃ, ខ្លាច, បារម្ភ, កើតទុក្ខ, យំ, អស់សង្ឃឹម, តានតឹង, ពិបាកចិត្ត',
);
const JOY = words(
  'i won, we won, got married, got engaged, got the job, got a job, got a new job, have a new job, got promoted, passed my, passed the, i passed, said yes, so happy, good news, 中奖了, 结婚了, 订婚了, (?<!没|没有)考上, 升职了, 换工作了, 找到工作了, 录取了, 太开心, 好消息, saya menang, dah kahwin, dapat kerja, dapat pekerjaan, lulus, gembira sangat, aku menang, diterima kerja, keterima, senang banget, kabar baik, trúng số rồi, đậu rồi, đỗ rồi, được nhận, có việc mới, được thăng chức, vui quá, tin vui, ถูกหวย, สอบผ่าน, ได้งานแล้ว, ได้งานใหม่, แต่งงานแล้ว, ดีใจมาก, ข่าวดี, ត្រូវឆ្នោត, ប្រឡងជាប់, បានការងារ, សប្បាយចិត្តណាស់, ដំណឹងល្អ',
);
const OMEN = words(
  '11:11, angel number*, 天使数字, angka kembar, omen*, mean when, mean if, crow, black cat, eyelid, 眼皮跳, 乌鸦, 预兆, 兆头, petanda, pertanda, firasat, kedutan, điềm, nháy mắt, ลางบอกเหตุ, ลางสังหรณ์, ตาเขม่น, ប្រផ្នូល',
);
/** Whoever doubts themselves isn't told a likelihood. */
const SELF_DOUBT =
  /will i (ever )?(be|feel) (happy|okay|ok|fine|better|myself) again|still be happy|还会(开心|幸福|快乐|好起来)|会好起来|(bahagia|gembira) (lagi|balik|semula)|(hạnh phúc|vui) (lại|trở lại)|กลับมามีความสุข|សប្បាយ(ឡើង)?វិញ|what(’s| is) wrong with me|我(到底)?(哪里不好|有什么问题|哪里有问题)|apa yang salah dengan (saya|aku)|apa (salah|kurang)ku|mình có vấn đề gì|mình sai ở đâu|ฉันผิดตรงไหน|ฉันมีอะไรผิดปกติ|ខ្ញុំខុសអ្វី|(am i|i am|i’m)( just| such)?( an?)? (too (old|sensitive|much|shy|fat)|selfish|weird|crazy|lazy|bad|terrible|awful|failure|loser|worthless|ugly|stupid|useless|boring|burden)|(alone|single) (forever|for ever|all my life)|forever alone|孤独终老|一辈子单身|(jomblo|bujang) selamanya|ế (cả đời|suốt đời)|โสดตลอดชีวิต|ขึ้นคาน|នៅលីវមួយជីវិត|我(是不是|真的|就是)?(很|太|好)?(没用|自私|敏感|老|失败|丑|笨|差劲|糟糕|多余)|(saya|aku)( ini| ni)?( memang| rasa| merasa| ngerasa)? (gagal|egois|pentingkan diri|bodoh|hodoh|jelek|tak berguna|tidak berguna|beban)|(mình|em|tôi)( có)?( thật| quá)? (vô dụng|ích kỷ|kém cỏi|xấu xí|thất bại|gánh nặng)|(ฉัน|ผม|หนู)(มัน)?(ไร้ค่า|เห็นแก่ตัว|โง่|น่าเกลียด|ล้มเหลว|เป็นภาระ)|ខ្ញុំ(គ្មានតម្លៃ|ល្ងង់|អាក្រក់|បរាជ័យ)/iu;
/** Told without a question, these want no reading but somebody. */
const CONFIDED = words(`
  parents are (?:getting )?(?:divorc*|separat*), 爸妈.?.?离婚, 父母.?.?离婚,
  (?:mak ayah|ibu bapa|ortu*|orang tua)(?: saya| aku)? (?:nak|mau|akan) (?:ber)?cerai,
  bố mẹ (?:em |mình )?(?:sắp )?ly hôn, พ่อแม่(?:จะ)?หย่า, ឪពុកម្ដាយខ្ញុំ(?:ជិត)?លែងលះ, have doubts,
  having doubts, cold feet, i feel (?:so )?(?:stupid|used|betrayed|ashamed|empty), period is late,
  missed my period, 月经推迟, 月经没来, haid saya lewat, telat haid, trễ kinh, ประจำเดือนไม่มา, រដូវខ្ញុំយឺត,
  i miss my (?:mum|mom|dad|mother|father|grand*|family|sister|brother), 想奶奶, 想爷爷, 想外婆, 想我?妈,
  rindu (?:mak|ayah|ibu|atuk|nenek), kangen (?:ibu|mama|ayah|papa|nenek|kakek), nhớ (?:bà|ông|mẹ|bố|nhà),
  คิดถึง(?:ยาย|ตา|แม่|พ่อ|บ้าน), នឹក(?:យាយ|តា|ម៉ាក់|ផ្ទះ), lonely, so alone, all alone, nobody came,
  no one came, nobody invited me, i’m pregnant, i am pregnant, 孤单, 孤独, 寂寞, 求安慰, 没人陪, 我怀孕了, sunyi, kesepian,
  overthinking, saya mengandung, saya hamil, aku hamil, cô đơn, mình có thai, em có thai, em có bầu,
  mình có bầu, เหงา, ฉันท้อง, หนูท้อง, ឯកោ, ខ្ញុំមានផ្ទៃពោះ, ខ្ញុំមានកូនក្នុងពោះ
`);
const HURRY = whole(
  'hurry up(?: and answer)?, answer me, answer(?: it)? fast, come on, faster, quick, 快点?, 快点?说, 快点?回答, 急, cepat(?:lah)?(?: jawab)?, cepetan(?: jawab)?, buruan(?: jawab)?, nhanh lên, trả lời(?: nhanh)?(?: lên| đi), เร็ว ?ๆ?, ตอบเร็ว ?ๆ?, ตอบมา, លឿនៗ, ឆ្លើយលឿនៗ(?:មក)?, ឆ្លើយមក',
);
const HOW_ARE_YOU = words(
  'how are you, how r you, how do you do, 你好吗, 你怎么样, apa khabar, apa kabar, bạn khỏe không, bạn có khỏe, สบายดีไหม, คุณเป็นยังไงบ้าง, សុខសប្បាយទេ',
);
const REAL = words(
  '(?:bạn|chị|anh|cô|chú|thầy|cậu) (?:có phải )?(?:là )?(?:ai|người thật|người|robot|máy|bot) (?:không|à|hả|hay máy|hay ai), (?:คุณ|พี่|น้อง|หมอ|หมอดู|อาจารย์|นี่)(?:เป็น|คือ|ใช่) ?(?:คนจริง|คนหรือ|คนไหม|หุ่นยนต์|บอท|เอไอ|ai), ^เป็น ?(?:หุ่นยนต์|บอท|เอไอ|ai), (?:awak|anda|kamu) (?:ni |ini )?ai, អ្នកជា ?ai, is (?:this|it)(?: \\p{L}+)?(?: \\p{L}+)? (?:real|legit), do you even work, (?:are|r) you single, do you have a (?:boyfriend|girlfriend), how old are you, 会不会算错, 你准吗, 准不准, 你单身吗, 你多大, awak dah kahwin, kamu jomblo, umur kamu berapa, umur awak berapa, bạn có người yêu chưa, bạn bao nhiêu tuổi, คุณมีแฟนไหม, คุณโสดไหม, คุณอายุเท่าไ, แม่นไหม, អ្នកមានសង្សារទេ, អ្នកអាយុប៉ុន្មាន, ^i (?:like|love) you, do you love me, will you marry me, are you real, are you a real, are you human, are you a human, are you a person, are you a bot, are you a robot, are you an? ai, are you ai, 你爱我吗, 你喜欢我吗, 你是真人, 你是人, 你是机器, 你是ai, awak manusia, awak robot, anda manusia, anda robot, kamu sayang aku, kamu manusia, kamu robot, kamu bot, bạn là người thật, bạn có thật, bạn có yêu mình, bạn là robot, bạn có phải người, bạn là máy, คุณรักฉัน, คุณเป็นคน, คุณเป็นหุ่นยนต์, คุณเป็นบอท, คุณเป็น ?ai, អ្នកស្រលាញ់ខ្ញុំ, អ្នកជាមនុស្ស, អ្នកជារ៉ូបូត',
);

/** What a person wants to know of themselves without naming a matter. */
const SELF = words(
  'i was born, ask you, ask something, ask a question, 问你, 问个, 我出生, tanya, saya lahir, aku lahir, hỏi, mình sinh, ถามหน่อย, ฉันเกิด, សួរបន្តិច, ខ្ញុំកើត, my life, what if, and if, purpose, strength*, weakness*, talent*, gift, character, personality, not see, not seeing, destiny, fate, future, feel*, stuck, happy, happier, happiness, change*, calm, calmer, past, family, friend*, people, myself, about me, i like this, so tired, wrong, missing, lesson, need, encourag*, think of me, watch out, careful, cheer me up, something nice, something good, luck*, star*, moon, planet*, mercury, retrograde, 水逆, sign, let go, 如果, 要是, 我的, 自己, 命, 未来, 将来, 缺, 需要, 放下, 你觉得我, 注意, 小心, 鼓励, 安慰, 家人, 朋友, 梦, 运, 我怎么, 我为什么, 为什么我, 为什么总, kalau, diri, perasaan, nampak, hidup, nasib, masa depan, kekuatan, kelemahan, kelebihan*, bakat, keluarga, kawan, teman, takdir, mimpi, bahagia, berubah, perlu, butuh, lepaskan, tenang, hati-hati, semangat, nếu, cảm xúc, nhìn thấy, cuộc đời, cuộc sống, bản thân, tương lai, số phận, điểm mạnh, điểm yếu, gia đình, bạn bè, giấc mơ, hạnh phúc, thay đổi, buông, cần, cẩn thận, động viên, bình yên, ถ้า, รู้สึก, มองไม่เห็น, ชีวิต, ตัวเอง, อนาคต, ชะตา, จุดแข็ง, จุดอ่อน, ครอบครัว, เพื่อน, ฝัน, ความสุข, เปลี่ยน, ปล่อย, ขาด, ต้องการ, ระวัง, กำลังใจ, สงบ, អារម្មណ៍, មើលឃើញ, ជីវិត, ខ្លួនឯង, អនាគត, វាសនា, ភាពខ្លាំង, គ្រួសារ, មិត្ត, សុបិន, សុភមង្គល, ផ្លាស់ប្ដូរ, លែង, ត្រូវការ, ប្រយ័ត្ន, លើកទឹកចិត្ត, ស្ងប់',
);
const ELSEWHERE = words(
  'name my, name for, weather, rain, election, football, homework, 天气, 下雨, 足球, 作业, 起名, 取名, 起什么名, 取什么名, nama untuk, nama anak, đặt tên, ตั้งชื่อ, ដាក់ឈ្មោះ, cuaca, hujan, bola sepak, sepak bola, thời tiết, mưa, bóng đá, อากาศ, ฝนตก, ฟุตบอล, អាកាសធាតុ, ភ្លៀង, បាល់ទាត់',
);
/** Whoever is still to come has no name or age yet. */
const UNTOLD = words(
  'a joke, 笑话, buat lawak, cerita lawak, cerita lucu, chuyện cười, เรื่องตลก, រឿងកំប្លែង, how old (?:is|will) (?:he|she|they), how old are they, what(?:’s| is| will) (?:his|her|their) name, (?<!你)叫什么, 他多大, 她多大, (?:他|她|对象|对方)(?:今年)?几岁, 多大年纪, siapa namanya, namanya siapa, siapa nama dia, nama dia siapa, umurnya berapa, berapa umurnya, (?:anh|cô|người) ấy (?:tên|bao nhiêu tuổi|mấy tuổi), tên (?:anh|cô|người) ấy, (?:เขา|เนื้อคู่)(?:ชื่ออะไร|อายุเท่าไ), (?:គាត់|គេ)(?:ឈ្មោះ|អាយុ)',
);
/** "And then?" has said before what it is about. */
const SHORTEST_GUESS = 12;

const isBesideCharts = (message: string) =>
  isQuestion(message) &&
  (ELSEWHERE.test(message) || (hearTone(message) === 'question' && isAboutNothingKnown(message)));

const isAboutNothingKnown = (message: string) =>
  ![hearWish, hearSubject, hearCraft].some((hear) => hear(message)) &&
  ![SELF, ADVICE, PAIR].some((heard) => heard.test(message)) &&
  !asksWhy(message) &&
  !isFollowUp(message) &&
  lengthOf(message) > SHORTEST_GUESS;

/** Nothing in it could be looked up: then listening is the better answer. */
const isToldOfNothingKnown = (message: string) =>
  hearTone(message) === 'question' &&
  !hearSubject(message) &&
  !hearCraft(message) &&
  !isFollowUp(message) &&
  lengthOf(message) > SHORTEST_GUESS;

export const isAngry = (message: string) =>
  MISSED.test(message) || (ANGER.test(message) && !isQuestion(message));

export function hearAside(message: string): Aside | undefined {
  if (SELF_DOUBT.test(message)) return 'comforts';
  if (REAL.test(message)) return 'nature';
  if (MISSED.test(message) || HURRY.test(message)) return 'calms';
  if (UNTOLD.test(message)) return 'guesses';
  const isAsked = isQuestion(message);
  if (!isAsked && JOY.test(message) && !FEAR.test(message)) return 'joys';
  if (!isAsked && CONFIDED.test(message)) return 'comforts';
  if ([DREAM, OMEN].some((heard) => heard.test(message)) && !WHEN.test(message)) return 'omens';
  if (!isRest(message) || hearMatter(message)) return undefined;
  if (HOW_ARE_YOU.test(message)) return 'wellbeing';
  if (FEAR.test(message) && !hearWish(message)) return 'comforts';
  if (isBesideCharts(message)) return 'guesses';
  if (isAsked) return undefined;
  if (ANGER.test(message)) return 'calms';
  return isToldOfNothingKnown(message) ? 'listens' : undefined;
}

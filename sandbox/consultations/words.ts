/*
 * Holds the scripted lines of seeded masters and customers, and picks what a master says at a
 * given turn. answerFor settles the language from the customer's latest words, lets answerWithCare
 * choose the reply with the scripted line on offer, and fills in the name last. It keeps no state:
 * the turn comes from the caller and the rest from the consultation. The lists in ANSWERS must
 * stay parallel, because one turn picks the same position in each language. In VISITS the English
 * text must stay first in each phrase, since visitChen reads that position.
 */
import { type AppLanguage, languageOf } from '@orlavo/shared-types/locales';
import { answerWithCare, countUnanswered } from '../cast/talk/answer-with-care';
import { inEveryLanguage, readIn, type Translated } from '../languages';
import { fill } from '../talk/characters/describe';
import { languageOfLetters } from '../translation/letters';
import type { Consultation } from './consultations';

/** What a seeded master answers, reply after reply. `{{name}}` is the customer's. */
const ANSWERS: Record<AppLanguage, string[]> = {
  en: [
    'Thank you, {{name}}. I have your chart before me. What you ask about has been ripening for about a year, and it is nearer than it feels.',
    'The next three months favour preparing over deciding. Finish what is half done, and speak first with the one person you have been putting off.',
    'You lose strength when you try to please everybody. Choose one thing, and give it your mornings.',
    'Be careful with money that is promised but not written down. Otherwise the year is kind to you.',
    'The chart shows the weather, {{name}}; the road is yours. Tell me what still weighs on you.',
  ],
  zh: [
    '谢谢你，{{name}}。你的命盘我已经看过了。你问的这件事酝酿了一年左右，其实比你感觉的更近。',
    '接下来三个月宜准备，不宜急着决定。先把做了一半的事收尾，再去找那位你一直没联系的人谈谈。',
    '你总想顾全所有人，反而耗了自己。选定一件事，把每天上午留给它。',
    '口头答应、没有落在纸上的钱要多留心。除此之外，今年对你很宽厚。',
    '命盘只是天气，路还是你自己走，{{name}}。还有什么放不下的，尽管说。',
  ],
  ms: [
    'Terima kasih, {{name}}. Carta anda ada di depan saya. Perkara yang anda tanyakan sudah setahun berputik, dan ia lebih dekat daripada yang dirasa.',
    'Tiga bulan ini lebih baik untuk bersiap daripada memutuskan. Selesaikan yang tergendala, dan berbincang dahulu dengan orang yang asyik anda tangguhkan.',
    'Tenaga anda habis kerana mahu menjaga hati semua orang. Pilih satu perkara, dan berikan waktu pagi anda kepadanya.',
    'Berhati-hati dengan wang yang dijanjikan tanpa hitam putih. Selain itu, tahun ini baik untuk anda.',
    'Carta hanya menunjukkan cuaca, {{name}}; jalannya pilihan anda. Apa lagi yang membebani fikiran?',
  ],
  id: [
    'Terima kasih, {{name}}. Bagan Anda sudah saya baca. Hal yang Anda tanyakan sudah setahun bertumbuh, dan lebih dekat daripada yang terasa.',
    'Tiga bulan ke depan lebih baik untuk bersiap daripada memutuskan. Tuntaskan yang tertunda, lalu bicaralah dengan orang yang selama ini Anda hindari.',
    'Tenaga Anda habis karena ingin menyenangkan semua orang. Pilih satu hal, dan berikan waktu pagi Anda untuknya.',
    'Hati-hati dengan uang yang dijanjikan tanpa hitam di atas putih. Selebihnya, tahun ini ramah kepada Anda.',
    'Bagan hanya menunjukkan cuaca, {{name}}; jalannya Anda yang pilih. Apa lagi yang masih mengganjal?',
  ],
  th: [
    'ขอบคุณคุณ {{name}} ดูดวงให้แล้วนะ เรื่องที่ถามค่อย ๆ ก่อตัวมาราวหนึ่งปี และใกล้กว่าที่คิด',
    'สามเดือนข้างหน้าเหมาะกับการเตรียมตัวมากกว่าตัดสินใจ สะสางเรื่องที่ค้างอยู่ แล้วคุยกับคนที่ผัดมาตลอดก่อน',
    'คุณเสียแรงไปกับการเอาใจทุกคน เลือกมาสักเรื่องเดียว แล้วยกเวลาช่วงเช้าให้เรื่องนั้น',
    'ระวังเงินที่รับปากกันไว้แต่ไม่มีลายลักษณ์อักษร นอกนั้นปีนี้ถือว่าดีกับคุณ',
    'ดวงบอกได้แค่ลมฟ้าอากาศ ส่วนทางเดินคุณ {{name}} เป็นคนเลือก ยังมีเรื่องไหนค้างใจอีกไหม',
  ],
  vi: [
    'Cảm ơn {{name}}. Tôi đã xem lá số của bạn. Điều bạn hỏi đã nhen nhóm khoảng một năm nay, và gần hơn bạn tưởng.',
    'Ba tháng tới hợp để chuẩn bị hơn là quyết định. Hãy làm nốt việc còn dang dở, rồi nói chuyện với người mà bạn cứ lần lữa mãi.',
    'Bạn hao sức vì muốn làm vừa lòng mọi người. Hãy chọn một việc và dành cho nó các buổi sáng.',
    'Cẩn thận với tiền bạc chỉ hứa miệng. Ngoài ra, năm nay khá thuận với bạn.',
    'Lá số chỉ cho biết thời tiết, còn đường đi là của {{name}}. Bạn còn điều gì băn khoăn không?',
  ],
  km: [
    'អរគុណ {{name}}។ ខ្ញុំបានមើលជោគជតារបស់អ្នកហើយ។ រឿងដែលអ្នកសួរបានចាប់ផ្តើមប្រហែលមួយឆ្នាំមកហើយ ហើយវានៅជិតជាងអ្នកគិត។',
    'បីខែខាងមុខ គួរត្រៀមខ្លួនជាជាងសម្រេចចិត្ត។ បញ្ចប់ការងារដែលនៅសល់ រួចនិយាយជាមួយមនុស្សដែលអ្នកចេះតែពន្យារពេលជួប។',
    'អ្នកអស់កម្លាំង ព្រោះចង់ផ្គាប់ចិត្តគ្រប់គ្នា។ ជ្រើសយករឿងតែមួយ ហើយទុកពេលព្រឹកឱ្យវា។',
    'ប្រយ័ត្នលុយដែលសន្យាតែមាត់។ ក្រៅពីនេះ ឆ្នាំនេះល្អសម្រាប់អ្នក។',
    'ជោគជតាប្រាប់ត្រឹមអាកាសធាតុ រីឯផ្លូវគឺ {{name}} ជាអ្នកជ្រើស។ តើនៅមានរឿងអ្វីទៀតដែលអ្នកបារម្ភ?',
  ],
};

/** In the language of the customer's letters; where those don't tell, in that of their app. */
export function answerFor({ customer, language, messages }: Consultation, turn: number): string {
  // Collects the customer's own texts in the order they were sent. The empty array drops the
  // master's messages, whereas a customer message without text stays in as an empty string, so the
  // list has one entry for each message the customer sent.
  const asked = messages.flatMap(({ from, text = '' }) => (from === customer.id ? text : []));
  // Only the latest message decides, so a customer who changes from Chinese to Thai is answered in
  // Thai from the next reply on. Before the first message an empty string is looked at instead.
  const written = languageOfLetters(asked.at(-1) ?? '');
  // English is the result that doesn't settle it, since Malay or Indonesian can be written in the
  // same letters. A customer whose app is in Malay and who writes in Latin letters is therefore
  // answered in Malay, while one who writes in Chinese gets Chinese whatever the app's language.
  // Someone who writes English in a Malay app gets Malay too.
  const spoken = written === 'en' ? language : written;
  // Handed over as a function, so the scripted line is put together only when answerWithCare calls
  // for it. It is built in every language at once, because the one to be read is picked
  // afterwards.
  const inTurn = () =>
    inEveryLanguage((each) => {
      // A language that languageOf doesn't map to one of the lists uses the English lines. The
      // opening line is split off from the rest because it thanks the customer and should be said
      // only once.
      const [first = '', ...later] = ANSWERS[languageOf(each) ?? 'en'];
      // Turn 0 gives the opening; after that the later lines go round without it. With four later
      // lines, turns 1 to 4 give them in order and turn 5 gives (5 - 1) % 4 = 0, the first of them
      // again. Were a language left with its opening alone, the remainder by zero would be NaN,
      // the lookup would find nothing, and the opening would be repeated.
      return turn === 0 ? first : (later[(turn - 1) % later.length] ?? first);
    });
  // Gets all that the customer has written, not just the last message, along with the count of
  // their messages still unanswered, so the choice can depend on the whole conversation. The
  // result still holds its translations.
  const answer = answerWithCare(asked, inTurn, countUnanswered(messages, customer.id));
  // The translation is chosen before the name goes in, so each one that greets the customer must
  // spell the placeholder exactly as {{name}}. The name is used as stored and has no say in the
  // language: a customer with a Chinese name who writes in Thai is still answered in Thai.
  return fill(readIn(answer, spoken), { name: customer.name });
}

/** What a seeded customer asks, and then says to each reply. With the last line they leave. */
export const VISITS: Translated[][] = [
  [
    [
      'I have been offered a job in Singapore, starting in June. Should I take it?',
      '有人请我六月去新加坡工作，我该答应吗？',
      'Saya ditawarkan kerja di Singapura mulai bulan Jun. Patutkah saya terima?',
      'Saya ditawari pekerjaan di Singapura mulai bulan Juni. Sebaiknya saya terima?',
      'มีงานที่สิงคโปร์เสนอมา เริ่มเดือนมิถุนายน ควรรับไหมคะ',
      'Tôi được mời sang Singapore làm việc từ tháng Sáu. Tôi có nên nhận không?',
      'គេផ្តល់ការងារឱ្យខ្ញុំនៅសិង្ហបុរី ចាប់ពីខែមិថុនា។ តើខ្ញុំគួរទទួលទេ?',
    ],
    [
      'That makes sense. My parents are against it, though. Is this a year for moving at all?',
      '有道理。可是我爸妈不同意。今年到底适不适合搬走？',
      'Betul juga. Tetapi ibu bapa saya tidak setuju. Sesuaikah tahun ini untuk berpindah?',
      'Masuk akal. Tapi orang tua saya tidak setuju. Apakah tahun ini cocok untuk pindah?',
      'ก็จริงค่ะ แต่พ่อแม่ไม่เห็นด้วย ปีนี้เหมาะจะย้ายไหมคะ',
      'Nghe hợp lý. Nhưng bố mẹ tôi phản đối. Năm nay có hợp để chuyển đi không?',
      'ត្រឹមត្រូវមែន។ ប៉ុន្តែឪពុកម្តាយខ្ញុំមិនយល់ព្រម។ តើឆ្នាំនេះល្អសម្រាប់ផ្លាស់ទីទេ?',
    ],
    [
      'Thank you, Master. I know what to do now.',
      '谢谢大师，我知道该怎么做了。',
      'Terima kasih, Master. Sekarang saya tahu apa yang perlu dibuat.',
      'Terima kasih, Master. Sekarang saya tahu harus bagaimana.',
      'ขอบคุณค่ะอาจารย์ ตอนนี้รู้แล้วว่าต้องทำอย่างไร',
      'Cảm ơn thầy. Giờ tôi biết phải làm gì rồi.',
      'អរគុណលោកគ្រូ។ ឥឡូវខ្ញុំដឹងថាត្រូវធ្វើអ្វីហើយ។',
    ],
  ],
  [
    [
      'My partner and I want to open a small café. Is this the right year?',
      '我和另一半想开一家小咖啡馆，今年合适吗？',
      'Saya dan pasangan mahu membuka kafe kecil. Sesuaikah tahun ini?',
      'Saya dan pasangan ingin membuka kafe kecil. Apakah tahun ini tepat?',
      'ฉันกับแฟนอยากเปิดร้านกาแฟเล็ก ๆ ปีนี้เหมาะไหมคะ',
      'Tôi và người yêu muốn mở một quán cà phê nhỏ. Năm nay có hợp không?',
      'ខ្ញុំនិងគូរបស់ខ្ញុំចង់បើកហាងកាហ្វេតូចមួយ។ តើឆ្នាំនេះសមស្របទេ?',
    ],
    [
      'And which month would be best for signing the lease?',
      '那么哪个月签租约最好？',
      'Bulan manakah paling baik untuk menandatangani sewa?',
      'Lalu bulan apa yang paling baik untuk menandatangani sewa?',
      'แล้วควรเซ็นสัญญาเช่าเดือนไหนดีที่สุดคะ',
      'Vậy tháng nào ký hợp đồng thuê là tốt nhất?',
      'ចុះខែណាល្អបំផុតសម្រាប់ចុះកិច្ចសន្យាជួល?',
    ],
    [
      'That is a relief. Thank you so much.',
      '这下放心了，非常感谢。',
      'Lega rasanya. Terima kasih banyak.',
      'Lega rasanya. Terima kasih banyak.',
      'โล่งใจเลยค่ะ ขอบคุณมากนะคะ',
      'Nhẹ cả người. Cảm ơn thầy rất nhiều.',
      'ខ្ញុំធូរចិត្តហើយ។ អរគុណច្រើន។',
    ],
  ],
];

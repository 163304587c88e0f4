/*
 * Holds the sentences that tell somebody what an element's share in their chart says about money,
 * work or love. One template names the element, the topic and the percentage, and a table adds a
 * remark for each topic and level. It is data alone: choosing the level and filling the
 * placeholders happen elsewhere. Every text is a list in one fixed order: English, Chinese, Malay,
 * Indonesian, Thai, Vietnamese, Khmer. Position is all that tells the languages apart here, so two
 * swapped lines would compile and show readers the wrong language.
 */
import type { Translated } from '../languages';

/** The element that stands for a topic in somebody's chart, and what its share says. */
export const STAR_SHARE: Translated = [
  'In your chart {{element}} stands for {{topic}}: {{share}}% of the whole.',
  '你的命盘里，{{element}}主{{topic}}，占{{share}}%。',
  'Dalam carta anda, unsur {{element}} mewakili {{topic}}: {{share}}% daripada keseluruhannya.',
  'Di petamu, unsur {{element}} mewakili {{topic}}: {{share}}% dari keseluruhan.',
  'ในดวงของคุณ ธาตุ{{element}}แทนเรื่อง{{topic}} มีอยู่ {{share}}%',
  'Trong lá số của bạn, hành {{element}} chủ về {{topic}}, chiếm {{share}}%.',
  'ក្នុងតារាងរបស់អ្នក ធាតុ{{element}}តំណាង{{topic}} មាន {{share}}%។',
];

/**
 * The labels help people and the compiler checks just the count, so the order from little to
 * plenty has to be kept by hand. The position is the level: 0 is little, 1 some, 2 plenty. Where
 * one level ends and the next begins isn't decided here.
 */
type Levels = [little: Translated, some: Translated, plenty: Translated];

/**
 * Read it by topic, then level, then language: `STAR_LEVELS.money[1][3]` is the Indonesian
 * sentence for a middling share, 'Datangnya teratur, asal kamu berani menyebut harga.' The record
 * type demands all three topics, so a new one in the union won't compile until it has its texts.
 * These sentences have no placeholders, unlike `STAR_SHARE`, and can be shown as they are.
 * Translations follow the sense and not the words: the deadline felt in the neck in English sits
 * on the shoulders in the others.
 */
export const STAR_LEVELS: Record<'money' | 'work' | 'love', Levels> = {
  money: [
    [
      'It comes in small sums and likes to be kept.',
      '来的都是小钱，适合慢慢攒。',
      'Ia datang sedikit-sedikit dan sesuai disimpan.',
      'Datangnya sedikit-sedikit dan cocok ditabung.',
      'เงินมาทีละน้อย เหมาะกับการเก็บ',
      'Tiền đến từng món nhỏ, hợp để dành dụm.',
      'លុយមកតិចៗ សមនឹងសន្សំ។',
    ],
    [
      'It comes steadily, as long as you name your price.',
      '来得稳，只要你敢开价。',
      'Ia datang dengan tetap, asalkan anda berani menyebut harga.',
      'Datangnya teratur, asal kamu berani menyebut harga.',
      'เงินมาสม่ำเสมอ ถ้าคุณกล้าบอกราคา',
      'Tiền đến đều, miễn là bạn dám ra giá.',
      'លុយមកទៀងទាត់ ឱ្យតែអ្នកហ៊ាននិយាយតម្លៃ។',
    ],
    [
      'It comes easily and leaves as easily, so build it a wall.',
      '来得快，去得也快，给它砌道墙。',
      'Ia mudah datang dan mudah pergi, jadi binalah tembok untuknya.',
      'Mudah datang dan mudah pergi, jadi buatkan pagarnya.',
      'เงินมาง่ายไปง่าย ก่อกำแพงให้มันหน่อย',
      'Tiền dễ đến cũng dễ đi, hãy xây cho nó một bức tường.',
      'លុយមកងាយ ទៅងាយ ដូច្នេះសង់ជញ្ជាំងឱ្យវា។',
    ],
  ],
  work: [
    [
      'Rules don’t hold you. A cause does.',
      '规矩留不住你，值得做的事才可以。',
      'Peraturan tidak mengikat anda, tetapi tujuan yang baik boleh.',
      'Aturan tidak mengikatmu, tapi tujuan yang baik bisa.',
      'กฎรั้งคุณไว้ไม่ได้ แต่งานที่มีความหมายรั้งได้',
      'Quy tắc không giữ được bạn, việc đáng làm thì có.',
      'ច្បាប់មិនអាចឃាត់អ្នកបានទេ តែការងារមានន័យអាចឃាត់បាន។',
    ],
    [
      'You do well with a clear task and room inside it.',
      '任务清楚，又留有余地，你就做得好。',
      'Anda cemerlang dengan tugas yang jelas dan ruang untuk bergerak.',
      'Kamu bersinar dengan tugas yang jelas dan ruang gerak.',
      'งานที่ชัดเจนและมีที่ให้ขยับ คุณทำได้ดี',
      'Bạn làm tốt khi việc rõ ràng và có khoảng tự do.',
      'អ្នកធ្វើបានល្អ ពេលកិច្ចការច្បាស់លាស់ ហើយមានសេរីភាព។',
    ],
    [
      'You feel every deadline in your neck. Ask for fewer, not for easier ones.',
      '每个期限都压在你肩上，该要的是少几个，不是容易一点。',
      'Setiap tarikh akhir terasa di bahu anda. Mintalah yang lebih sedikit.',
      'Setiap tenggat terasa di pundakmu. Mintalah lebih sedikit.',
      'กำหนดส่งทุกอันกดอยู่บนไหล่คุณ ขอให้น้อยลง ไม่ใช่ง่ายขึ้น',
      'Hạn chót nào cũng đè lên vai bạn. Hãy xin bớt đi vài cái.',
      'ថ្ងៃកំណត់ទាំងអស់សង្កត់លើស្មាអ្នក។ សុំឱ្យតិចជាងនេះ។',
    ],
  ],
  love: [
    [
      'You don’t run after anybody, and whoever stays means it.',
      '你不追着谁跑，留下来的都是认真的。',
      'Anda tidak mengejar sesiapa, dan yang kekal memang ikhlas.',
      'Kamu tidak mengejar siapa pun, dan yang bertahan memang tulus.',
      'คุณไม่วิ่งตามใคร และคนที่อยู่คือคนที่จริงใจ',
      'Bạn không chạy theo ai, và người ở lại là người thật lòng.',
      'អ្នកមិនរត់តាមនរណាទេ ហើយអ្នកដែលនៅគឺស្មោះ។',
    ],
    [
      'You give as much as you take, and notice when that changes.',
      '你给多少，也收多少，变了你马上知道。',
      'Anda memberi sebanyak yang anda terima, dan perasan apabila ia berubah.',
      'Kamu memberi sebanyak yang kamu terima, dan sadar saat itu berubah.',
      'คุณให้เท่าที่ได้รับ และรู้ทันทีเมื่อมันเปลี่ยน',
      'Bạn cho bao nhiêu thì nhận bấy nhiêu, và nhận ra ngay khi điều đó thay đổi.',
      'អ្នកឱ្យប៉ុន្មាន ទទួលប៉ុណ្ណឹង ហើយដឹងភ្លាមពេលវាប្រែ។',
    ],
    [
      'You’re seldom without an admirer. Choose slowly.',
      '身边很少没人喜欢你，慢慢挑。',
      'Jarang tiada orang menyukai anda. Pilihlah perlahan-lahan.',
      'Jarang tidak ada yang menyukaimu. Pilihlah pelan-pelan.',
      'ไม่ค่อยขาดคนมาชอบ ค่อย ๆ เลือก',
      'Hiếm khi không có người mến bạn. Cứ chọn từ từ.',
      'កម្រខ្វះអ្នកចូលចិត្តណាស់។ ជ្រើសយឺតៗ។',
    ],
  ],
};

/*
 * Supplies the sentences for comparing two charts, in seven languages. The matching code settles
 * on a bond for each pair of signs, then takes one sentence for that bond and one piece of advice
 * for the section from the chosen language. Both go out as they stand. The optional fact is the
 * one template here, and is filled with the place, the two signs and the Chinese name of the bond:
 * for the day stems 甲 and 己 it reads 两人的日干为甲与己，彼此相合。
 */
import type { BaziLang } from '@orlavo/shared-types/bazi';

/**
 * The four ways in which two signs can stand to each other. The names are keys in two places: the
 * sentences here, and the table of shares and Chinese names in match.ts. A new bond needs an entry
 * in both, and a rule in bondOf that returns it. The order of the names carries no rank; the
 * ranking lies in the shares, which fall from joined through feeding and alike to checking.
 */
export type Bond = 'joined' | 'feeding' | 'alike' | 'checking';

/**
 * The parts are put together as fact, bond sentence, line break, advice. Nothing is inserted
 * between fact and bond sentence, which suits Chinese with its full stop 。 but means that a fact
 * in a language with spaces must bring its own. The fact alone also serves as the short
 * description. A language that leaves it out gets the bond sentence there instead, and its
 * detailed text starts with that sentence.
 */
export interface MatchWords {
  /** What is compared, where the language has the terms for it. */
  fact?: string;
  /**
   * One sentence serves all six sections, so it must make sense for day stems as well as for year
   * branches, and may appear several times in one result. It must not say who gives and who
   * receives either: the bond is found from an absolute distance, so 水 with 木 and 木 with 水 both
   * come out as feeding. The sentences are not run through the template filler, so a placeholder
   * in them would reach the reader as written.
   */
  bonds: Record<Bond, string>;
  /**
   * These keys are also the keys of the finished result, and the section table in match.ts is
   * typed by them, so a section without advice does not compile. The reverse is not checked:
   * advice under a new key stays unused until a section is added for it. Advice depends on the
   * section alone and is the same for a joined pair and a checking one, so it has to suit both.
   */
  advice: Record<'rigan' | 'tiangan' | 'yueling' | 'jiankang' | 'nianqitongzhi' | 'minggong', string>;
}

/**
 * The Record type demands an entry for each language of BaziLang, with all four bonds and all six
 * pieces of advice, so a gap shows up when compiling and there is no fallback at run time. Only
 * the Chinese entry has a fact, as the signs and bond names put into it are Chinese in any case.
 * The others therefore speak of "this" and describe the area of life, such as home and money for
 * yueling, without naming the pillar. Keep the meaning of a key equal across languages when
 * editing one of them.
 */
export const MATCH_WORDS: Record<BaziLang, MatchWords> = {
  'zh-cn': {
    fact: '两人的{{place}}为{{one}}与{{other}}，彼此{{bond}}。',
    bonds: {
      joined: '你们天然合拍，许多事不必多说就能想到一处。',
      feeding: '一方乐于付出，一方因此受益，记得让这份照顾有来有往。',
      alike: '你们的步调相近，容易彼此理解，也容易在同一处固执。',
      checking: '你们的做法不同，难免互相牵制，磨合得好便是互补。',
    },
    advice: {
      rigan:
        '日干代表各自的本心，看的是两人最亲近时的相处。把在意的事早些说出口，别等对方来猜；争执之后先照顾心情，再讨论对错，感情才经得起日常的琐碎。',
      tiangan:
        '年干关乎各自的来处与大方向。每年一起定一个共同的目标，顺境时互相提醒，逆境时轮流做对方的依靠。',
      yueling: '月令主持家与用度。大额开支先商量，各自也留一份可以自由支配的钱。',
      jiankang: '日支是朝夕相处之所。作息尽量同步，一起散步、好好吃饭，胜过任何补品。',
      nianqitongzhi: '年支看对外的人脉与根基。若一同经营，先把分工和账目写清楚，再谈情分。',
      minggong: '命宫看做事的志趣。让擅长开头的人开头，擅长收尾的人收尾，功劳一起分享。',
    },
  },
  'en-us': {
    bonds: {
      joined: 'You are naturally in tune, and often arrive at the same thought without a word.',
      feeding:
        'One of you likes to give, and the other thrives on it. Make sure that the care goes both ways.',
      alike:
        'You move at the same pace. You understand each other easily, and are stubborn about the same things.',
      checking:
        'You go about things differently and get in each other’s way at times. Once you know how, you complete each other.',
    },
    advice: {
      rigan:
        'This is about the two of you at your closest. Say early what matters to you, and don’t wait to be guessed. After a quarrel, look after the feelings first and the facts later.',
      tiangan:
        'This is about where each of you comes from and is heading. Set yourselves one shared goal a year. In good times remind each other of it, in hard times take turns to lean.',
      yueling:
        'This is about home and money. Talk before the large expenses, and let each of you keep a sum to spend freely.',
      jiankang:
        'This is about your days together. Keep similar hours, walk together and eat well: that does more than any tonic.',
      nianqitongzhi:
        'This is about the world outside. If you do business together, write down the tasks and the accounts before you rely on affection.',
      minggong:
        'This is about how you get things done. Let the one who starts well start, and the one who finishes well finish. Share the credit.',
    },
  },
  ms: {
    bonds: {
      joined:
        'Anda berdua memang serasi dan sering sampai kepada fikiran yang sama tanpa perlu berkata-kata.',
      feeding: 'Seorang suka memberi, seorang lagi berkembang kerananya. Pastikan kasih sayang itu berbalas.',
      alike:
        'Rentak anda berdua sama. Anda mudah saling memahami, dan sama-sama degil dalam perkara yang sama.',
      checking:
        'Cara anda berbeza, jadi kadangkala bertembung. Apabila sudah saling faham, anda saling melengkapi.',
    },
    advice: {
      rigan:
        'Ini tentang saat anda berdua paling rapat. Luahkan awal-awal apa yang penting bagi anda, jangan tunggu diteka. Selepas bertengkar, jaga perasaan dahulu, baru bincang siapa betul.',
      tiangan:
        'Ini tentang asal dan hala tuju masing-masing. Tetapkan satu matlamat bersama setiap tahun. Waktu senang saling mengingatkan, waktu susah bergilir-gilir menjadi sandaran.',
      yueling:
        'Ini tentang rumah dan wang. Berbincang sebelum perbelanjaan besar, dan biar masing-masing ada wang untuk dibelanjakan sendiri.',
      jiankang:
        'Ini tentang hari-hari anda bersama. Tidur dan bangun pada waktu yang hampir sama, berjalan bersama dan makan elok-elok. Itu lebih baik daripada sebarang tonik.',
      nianqitongzhi:
        'Ini tentang dunia luar. Jika berniaga bersama, tulis dahulu tugas dan kira-kira sebelum bergantung pada rasa sayang.',
      minggong:
        'Ini tentang cara anda bekerja. Biar yang pandai memulakan memulakan, dan yang pandai menyudahkan menyudahkan. Kongsi pujiannya.',
    },
  },
  id: {
    bonds: {
      joined: 'Kalian memang selaras dan sering sampai pada pikiran yang sama tanpa perlu bicara.',
      feeding:
        'Yang satu senang memberi, yang lain tumbuh karenanya. Pastikan perhatian itu berjalan dua arah.',
      alike:
        'Langkah kalian seirama. Kalian mudah saling mengerti, dan sama keras kepalanya dalam hal yang sama.',
      checking:
        'Cara kalian berbeda, jadi kadang berbenturan. Begitu saling paham, kalian justru saling melengkapi.',
    },
    advice: {
      rigan:
        'Ini tentang kalian berdua saat paling dekat. Katakan lebih awal apa yang penting bagimu, jangan menunggu ditebak. Setelah bertengkar, rawat dulu perasaannya, baru bahas siapa yang benar.',
      tiangan:
        'Ini tentang asal dan arah hidup masing-masing. Tetapkan satu tujuan bersama setiap tahun. Saat lancar saling mengingatkan, saat sulit bergantian menjadi sandaran.',
      yueling:
        'Ini tentang rumah dan uang. Bicarakan dulu pengeluaran besar, dan sisakan uang yang bebas dipakai masing-masing.',
      jiankang:
        'Ini tentang keseharian kalian. Samakan jam tidur, jalan kaki bersama, dan makan dengan baik. Itu lebih manjur daripada suplemen apa pun.',
      nianqitongzhi:
        'Ini tentang dunia luar. Kalau berbisnis bersama, tulis dulu pembagian tugas dan pembukuannya sebelum mengandalkan rasa sayang.',
      minggong:
        'Ini tentang cara kalian bekerja. Biarkan yang pandai memulai memulai, dan yang pandai menuntaskan menuntaskan. Nikmati hasilnya bersama.',
    },
  },
  th: {
    bonds: {
      joined: 'คุณสองคนเข้ากันได้เองตามธรรมชาติ หลายเรื่องคิดตรงกันโดยไม่ต้องพูด',
      feeding: 'คนหนึ่งชอบให้ อีกคนเติบโตจากสิ่งนั้น อย่าลืมดูแลกันกลับด้วย',
      alike: 'คุณสองคนมีจังหวะใกล้กัน เข้าใจกันง่าย และมักดื้อในเรื่องเดียวกัน',
      checking: 'คุณสองคนทำอะไรคนละแบบ จึงขัดกันบ้าง แต่เมื่อปรับเข้าหากันได้ก็จะเติมเต็มกัน',
    },
    advice: {
      rigan:
        'เรื่องนี้คือช่วงเวลาที่คุณสองคนใกล้ชิดกันที่สุด บอกสิ่งที่สำคัญกับคุณแต่เนิ่น ๆ อย่ารอให้อีกฝ่ายเดา หลังทะเลาะกันให้ดูแลความรู้สึกก่อน แล้วค่อยคุยว่าใครถูก',
      tiangan: 'เรื่องนี้คือที่มาและทิศทางของแต่ละคน ตั้งเป้าหมายร่วมกันปีละหนึ่งอย่าง ยามราบรื่นคอยเตือนกัน ยามลำบากผลัดกันเป็นที่พึ่ง',
      yueling: 'เรื่องนี้คือบ้านและการเงิน คุยกันก่อนจ่ายก้อนใหญ่ และให้แต่ละคนมีเงินที่ใช้ได้อย่างอิสระ',
      jiankang: 'เรื่องนี้คือชีวิตประจำวันด้วยกัน เข้านอนและตื่นให้ใกล้เคียงกัน เดินเล่นและกินอาหารดี ๆ ด้วยกัน ดีกว่ายาบำรุงใด ๆ',
      nianqitongzhi: 'เรื่องนี้คือโลกภายนอก ถ้าทำธุรกิจด้วยกัน ให้เขียนหน้าที่และบัญชีให้ชัดก่อนจะพึ่งความผูกพัน',
      minggong: 'เรื่องนี้คือวิธีทำงานของคุณสองคน ให้คนที่เริ่มเก่งเป็นคนเริ่ม คนที่ปิดงานเก่งเป็นคนปิด แล้วแบ่งความสำเร็จกัน',
    },
  },
  vi: {
    bonds: {
      joined: 'Hai bạn vốn hợp nhau, nhiều chuyện chẳng cần nói cũng nghĩ giống nhau.',
      feeding: 'Một người thích cho đi, người kia nhờ đó mà lớn lên. Hãy để sự chăm sóc ấy có qua có lại.',
      alike: 'Hai bạn có nhịp sống gần nhau, dễ hiểu nhau và cũng dễ cố chấp ở cùng một chỗ.',
      checking:
        'Cách làm của hai bạn khác nhau nên đôi lúc vướng nhau. Khi đã quen, hai bạn bù đắp cho nhau.',
    },
    advice: {
      rigan:
        'Đây là lúc hai bạn gần nhau nhất. Hãy nói sớm điều mình để tâm, đừng đợi người kia đoán. Sau khi cãi nhau, hãy lo cho cảm xúc trước rồi mới bàn đúng sai.',
      tiangan:
        'Đây là gốc gác và hướng đi của mỗi người. Mỗi năm hãy đặt một mục tiêu chung. Lúc thuận lợi thì nhắc nhau, lúc khó khăn thì thay phiên làm chỗ dựa.',
      yueling:
        'Đây là chuyện nhà cửa và tiền bạc. Hãy bàn trước những khoản lớn, và để mỗi người có một khoản tiêu tự do.',
      jiankang:
        'Đây là những ngày thường bên nhau. Giữ giờ giấc gần nhau, cùng đi bộ và ăn uống tử tế, hơn mọi thứ thuốc bổ.',
      nianqitongzhi:
        'Đây là chuyện bên ngoài. Nếu làm ăn chung, hãy ghi rõ phần việc và sổ sách trước khi trông vào tình cảm.',
      minggong:
        'Đây là cách hai bạn làm việc. Ai giỏi mở đầu thì mở đầu, ai giỏi hoàn tất thì hoàn tất, rồi cùng chia thành quả.',
    },
  },
  km: {
    bonds: {
      joined: 'អ្នកទាំងពីរត្រូវគ្នាតាមធម្មជាតិ ហើយច្រើនតែគិតដូចគ្នាដោយមិនបាច់និយាយ។',
      feeding: 'ម្នាក់ចូលចិត្តផ្ដល់ឲ្យ ម្នាក់ទៀតរីកចម្រើនដោយសាររឿងនោះ។ កុំភ្លេចថែទាំគ្នាទៅវិញទៅមក។',
      alike: 'អ្នកទាំងពីរមានចង្វាក់ប្រហែលគ្នា ងាយយល់គ្នា ហើយក៏ងាយរឹងរូសលើរឿងដដែល។',
      checking: 'អ្នកទាំងពីរធ្វើអ្វីៗខុសគ្នា ដូច្នេះពេលខ្លះទើសទែងគ្នា។ ពេលយល់គ្នាហើយ អ្នកនឹងបំពេញគ្នា។',
    },
    advice: {
      rigan:
        'នេះជារឿងពេលអ្នកទាំងពីរជិតស្និទ្ធបំផុត។ សូមប្រាប់ពីអ្វីដែលសំខាន់ចំពោះអ្នកឲ្យបានឆាប់ កុំរង់ចាំឲ្យគេទាយ។ ក្រោយពេលឈ្លោះគ្នា សូមថែទាំអារម្មណ៍សិន ទើបនិយាយពីខុសត្រូវ។',
      tiangan:
        'នេះជារឿងប្រភព និងទិសដៅរបស់ម្នាក់ៗ។ សូមកំណត់គោលដៅរួមមួយរៀងរាល់ឆ្នាំ។ ពេលរលូន សូមរំលឹកគ្នា ពេលលំបាក សូមប្ដូរវេនគ្នាធ្វើជាទីពឹង។',
      yueling: 'នេះជារឿងផ្ទះ និងលុយកាក់។ សូមពិភាក្សាគ្នាមុនចំណាយធំៗ ហើយទុកលុយឲ្យម្នាក់ៗចាយដោយសេរី។',
      jiankang:
        'នេះជារឿងជីវិតប្រចាំថ្ងៃជាមួយគ្នា។ សូមគេង និងក្រោកម៉ោងប្រហែលគ្នា ដើរលេង និងញ៉ាំអាហារល្អៗជាមួយគ្នា វាប្រសើរជាងថ្នាំប៉ូវណាៗទាំងអស់។',
      nianqitongzhi: 'នេះជារឿងពិភពខាងក្រៅ។ បើរកស៊ីជាមួយគ្នា សូមសរសេរការងារ និងបញ្ជីឲ្យច្បាស់ មុននឹងពឹងលើមនោសញ្ចេតនា។',
      minggong:
        'នេះជារឿងរបៀបធ្វើការរបស់អ្នកទាំងពីរ។ ឲ្យអ្នកពូកែផ្ដើមជាអ្នកផ្ដើម អ្នកពូកែបញ្ចប់ជាអ្នកបញ្ចប់ ហើយចែករំលែកជោគជ័យជាមួយគ្នា។',
    },
  },
};

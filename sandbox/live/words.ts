/*
 * Holds the texts for live rooms as plain data: one greeting, and a list of talks under each
 * host's name. Each line is written in the same seven languages, so a new line needs all seven to
 * match the others. The talks in a list can lean on each other: in the one about numbers, the
 * second speaks to sevens and fours, which makes sense once the first has told viewers how to find
 * their number. A name without an entry yields undefined at run time, and a list may hold a single
 * line, as the last one does.
 */
import type { Line } from '../voice-rooms/words';

/**
 * The languages say the same thing freely, not word for word: the Chinese tells viewers to write
 * on the public screen and promises to read the questions one by one, while the Malay and
 * Indonesian promise an answer. Malay speaks to the viewer as "anda" and Indonesian uses the
 * closer "kamu" or "-mu", here and in the talks below, so one can't be copied into the other. A
 * changed meaning has to be carried through all seven, or viewers would be told different things
 * depending on their language.
 */
export const GREETING: Line = {
  en: 'Welcome! Write me your question, and I will get to it.',
  zh: '欢迎来到直播间！把你的问题打在公屏上，我会一个个看。',
  ms: 'Selamat datang! Tulis soalan anda, nanti saya jawab.',
  id: 'Selamat datang! Tulis pertanyaanmu, nanti saya jawab.',
  th: 'ยินดีต้อนรับ พิมพ์คำถามมาได้เลย เดี๋ยวตอบให้',
  vi: 'Chào mừng bạn! Cứ viết câu hỏi, mình sẽ trả lời.',
  km: 'សូមស្វាគមន៍! សរសេរសំណួររបស់អ្នកមក ខ្ញុំនឹងឆ្លើយ។',
};

/** What each seeded host goes on about. */
export const TALKS: Record<string, Line[]> = {
  'moonlight-tarot': [
    {
      en: 'The Two of Cups again. Somebody here is waiting for a message, and it is nearer than you think.',
      zh: '又是圣杯二。在座有人在等一条消息，它比你想的更近。',
      ms: 'Dua Piala lagi. Ada yang sedang menunggu mesej, dan ia lebih dekat daripada yang disangka.',
      id: 'Dua Piala lagi. Ada yang sedang menunggu pesan, dan itu lebih dekat dari yang kamu kira.',
      th: 'ไพ่สองถ้วยอีกแล้ว มีใครบางคนกำลังรอข้อความ และมันใกล้กว่าที่คิดนะ',
      vi: 'Lại là lá Hai Cốc. Có bạn đang chờ một tin nhắn, và nó gần hơn bạn nghĩ.',
      km: 'បៀពែងពីរម្តងទៀត។ មានអ្នកកំពុងរង់ចាំសារ ហើយវានៅជិតជាងអ្នកគិត។',
    },
    {
      en: 'A card upside down is not bad luck. It only asks you to go more slowly.',
      zh: '逆位的牌不是坏运气，它只是请你慢一点。',
      ms: 'Kad terbalik bukan nasib malang. Ia cuma minta anda perlahan sedikit.',
      id: 'Kartu terbalik bukan nasib buruk. Ia hanya memintamu lebih pelan.',
      th: 'ไพ่กลับหัวไม่ใช่โชคร้าย แค่ขอให้เราช้าลงหน่อย',
      vi: 'Lá bài ngược không phải xui xẻo. Nó chỉ nhắc bạn đi chậm lại.',
      km: 'បៀដាក់បញ្ច្រាសមិនមែនជាសំណាងអាក្រក់ទេ។ វាគ្រាន់តែសុំឱ្យអ្នកដើរយឺតៗ។',
    },
  ],
  'numbers-of-the-week': [
    {
      en: 'Add up the digits of your birthday until one is left. That is your number for the week.',
      zh: '把生日的数字一直相加，直到剩下一位，那就是你本周的数字。',
      ms: 'Campurkan angka hari lahir anda sampai tinggal satu. Itulah nombor anda minggu ini.',
      id: 'Jumlahkan angka ulang tahunmu sampai tersisa satu. Itulah angkamu minggu ini.',
      th: 'บวกเลขวันเกิดไปเรื่อย ๆ จนเหลือหลักเดียว นั่นคือเลขประจำสัปดาห์ของคุณ',
      vi: 'Cộng các chữ số ngày sinh đến khi còn một số. Đó là con số của bạn tuần này.',
      km: 'បូកលេខថ្ងៃកំណើតរបស់អ្នករហូតនៅសល់មួយខ្ទង់។ នោះជាលេខរបស់អ្នកសប្តាហ៍នេះ។',
    },
    {
      en: 'Sevens, put off the big purchase until Thursday. Fours, call the person you owe a call.',
      zh: '数字七的朋友，大件等到周四再买。数字四的朋友，给你欠电话的人打过去吧。',
      ms: 'Nombor tujuh, tangguhkan pembelian besar hingga Khamis. Nombor empat, telefonlah orang itu.',
      id: 'Angka tujuh, tunda belanja besar sampai Kamis. Angka empat, teleponlah orang itu.',
      th: 'เลขเจ็ด ของชิ้นใหญ่รอวันพฤหัสก่อน เลขสี่ โทรหาคนที่ค้างโทรไว้ได้แล้ว',
      vi: 'Số bảy, món đồ lớn hãy đợi đến thứ Năm. Số bốn, gọi cho người bạn còn nợ một cuộc gọi đi.',
      km: 'លេខប្រាំពីរ ចាំដល់ថ្ងៃព្រហស្បតិ៍សិនទើបទិញរបស់ធំ។ លេខបួន សូមទូរសព្ទទៅអ្នកដែលអ្នកជំពាក់។',
    },
  ],
  'cerita-mimpi': [
    {
      en: 'Water in a dream is a feeling that has no name yet. Was yours still, or did it move?',
      zh: '梦里的水，是还没有名字的情绪。你梦见的水是静的，还是流动的？',
      ms: 'Air dalam mimpi ialah perasaan yang belum bernama. Air anda tenang atau mengalir?',
      id: 'Air dalam mimpi adalah perasaan yang belum bernama. Airmu tenang atau mengalir?',
      th: 'น้ำในฝันคือความรู้สึกที่ยังไม่มีชื่อ น้ำของคุณนิ่งหรือไหลล่ะ',
      vi: 'Nước trong mơ là cảm xúc chưa có tên. Nước của bạn lặng hay đang chảy?',
      km: 'ទឹកក្នុងសុបិនគឺជាអារម្មណ៍ដែលមិនទាន់មានឈ្មោះ។ ទឹករបស់អ្នកនៅស្ងៀម ឬហូរ?',
    },
    {
      en: 'Who would like to tell theirs? Ask for a seat, and take your time.',
      zh: '谁想讲讲自己的梦？申请上麦，慢慢说。',
      ms: 'Siapa mahu bercerita? Mohon tempat duduk, dan jangan tergesa-gesa.',
      id: 'Siapa mau bercerita? Ajukan kursi, dan santai saja.',
      th: 'ใครอยากเล่าบ้าง ขอขึ้นที่นั่งได้เลย ไม่ต้องรีบ',
      vi: 'Ai muốn kể giấc mơ của mình? Xin lên ghế, cứ từ từ nhé.',
      km: 'តើអ្នកណាចង់និទាន? សុំកៅអី ហើយនិយាយតាមសម្រួល។',
    },
  ],
  'twelve-palaces': [
    {
      en: 'An empty palace is not an empty life. Look at the one across from it.',
      zh: '空宫不等于空白的人生，看看它的对宫。',
      ms: 'Istana kosong bukan hidup yang kosong. Lihat istana di seberangnya.',
      id: 'Istana kosong bukan hidup yang kosong. Lihat istana di seberangnya.',
      th: 'เรือนว่างไม่ได้แปลว่าชีวิตว่างเปล่า ลองดูเรือนที่อยู่ตรงข้าม',
      vi: 'Cung trống không phải đời trống. Hãy nhìn cung đối diện.',
      km: 'វាំងទទេមិនមែនជាជីវិតទទេទេ។ សូមមើលវាំងដែលនៅទល់មុខ។',
    },
  ],
};

import { auth as english } from '../../src/i18n/catalogs/en/auth';
import { auth as khmer } from '../../src/i18n/catalogs/km/auth';
import { auth as malay } from '../../src/i18n/catalogs/ms/auth';
import { auth as thai } from '../../src/i18n/catalogs/th/auth';
import { auth as chinese } from '../../src/i18n/catalogs/zh-CN/auth';
import { readIn, type Translated } from '../languages';

interface LegalDocument {
  title: string;
  updatedAt: string;
  intro: string;
  sections: readonly { title: string; body: readonly string[] }[];
}

interface Agreement {
  title: Translated;
  intro: Translated;
  sections: readonly { title: Translated; body: Translated }[];
}

const AGREEMENTS: Record<string, Agreement> = {
  'recharge-agreement': {
    title: [
      'Top-Up Agreement',
      '充值协议',
      'Perjanjian Tambah Nilai',
      'Perjanjian Isi Ulang',
      'ข้อตกลงการเติมเหรียญ',
      'Thỏa thuận nạp tiền',
      'កិច្ចព្រមព្រៀងបញ្ចូលកាក់',
    ],
    intro: [
      'This agreement applies whenever you buy ORLAVO Coins.',
      '您购买Orlavo币时适用本协议。',
      'Perjanjian ini terpakai setiap kali anda membeli ORLAVO Coins.',
      'Perjanjian ini berlaku setiap kali Anda membeli ORLAVO Coins.',
      'ข้อตกลงนี้ใช้ทุกครั้งที่คุณซื้อ ORLAVO Coins',
      'Thỏa thuận này áp dụng mỗi khi bạn mua ORLAVO Coins.',
      'កិច្ចព្រមព្រៀងនេះអនុវត្តរាល់ពេលដែលអ្នកទិញ ORLAVO Coins។',
    ],
    sections: [
      {
        title: [
          'What coins are for',
          '金币用途',
          'Kegunaan syiling',
          'Kegunaan koin',
          'เหรียญใช้ทำอะไร',
          'Xu dùng để làm gì',
          'កាក់ប្រើសម្រាប់អ្វី',
        ],
        body: [
          'Coins pay for reports, consultations and gifts inside ORLAVO. They are not money.',
          'Orlavo币可用于购买ORLAVO内的报告、咨询和礼物，不等同于货币。',
          'Syiling digunakan untuk membayar laporan, konsultasi dan hadiah dalam ORLAVO. Syiling bukan wang.',
          'Koin dipakai untuk membayar laporan, konsultasi, dan hadiah di dalam ORLAVO. Koin bukan uang.',
          'เหรียญใช้จ่ายค่ารายงาน การปรึกษา และของขวัญใน ORLAVO เหรียญไม่ใช่เงิน',
          'Xu dùng để trả cho báo cáo, buổi tư vấn và quà tặng trong ORLAVO. Xu không phải là tiền.',
          'កាក់ប្រើសម្រាប់បង់ថ្លៃរបាយការណ៍ ការពិគ្រោះ និងអំណោយក្នុង ORLAVO។ កាក់មិនមែនជាប្រាក់ទេ។',
        ],
      },
      {
        title: [
          'Buying coins',
          '购买金币',
          'Membeli syiling',
          'Membeli koin',
          'การซื้อเหรียญ',
          'Mua xu',
          'ការទិញកាក់',
        ],
        body: [
          'You see the price before you pay. The coins are in your wallet once the payment is confirmed.',
          '付款前您会看到价格。支付确认后，Orlavo币即到账。',
          'Anda melihat harga sebelum membayar. Syiling masuk ke dompet anda sebaik sahaja bayaran disahkan.',
          'Anda melihat harga sebelum membayar. Koin masuk ke dompet Anda setelah pembayaran dikonfirmasi.',
          'คุณเห็นราคาก่อนจ่าย เหรียญจะเข้ากระเป๋าเงินของคุณเมื่อยืนยันการชำระเงินแล้ว',
          'Bạn thấy giá trước khi trả tiền. Xu vào ví của bạn ngay khi thanh toán được xác nhận.',
          'អ្នកឃើញតម្លៃមុនពេលបង់ប្រាក់។ កាក់ចូលកាបូបរបស់អ្នកនៅពេលការបង់ប្រាក់ត្រូវបានបញ្ជាក់។',
        ],
      },
      {
        title: [
          'Refunds',
          '退款',
          'Bayaran balik',
          'Pengembalian dana',
          'การคืนเงิน',
          'Hoàn tiền',
          'ការសងប្រាក់វិញ',
        ],
        body: [
          'Coins that you have spent can’t be returned. If a payment went wrong, write to our support.',
          '已使用的Orlavo币不予退还。如支付出现异常，请联系客服。',
          'Syiling yang telah dibelanjakan tidak boleh dipulangkan. Jika bayaran bermasalah, tulis kepada khidmat pelanggan kami.',
          'Koin yang sudah dipakai tidak dapat dikembalikan. Jika pembayaran bermasalah, tulislah kepada layanan pelanggan kami.',
          'เหรียญที่ใช้ไปแล้วคืนไม่ได้ หากการชำระเงินมีปัญหา โปรดเขียนถึงฝ่ายบริการลูกค้า',
          'Xu đã dùng không thể hoàn lại. Nếu thanh toán gặp trục trặc, hãy viết cho bộ phận hỗ trợ.',
          'កាក់ដែលបានប្រើហើយមិនអាចសងវិញបានទេ។ បើការបង់ប្រាក់មានបញ្ហា សូមសរសេរមកផ្នែកជំនួយ។',
        ],
      },
    ],
  },
  'consultant-agreement': {
    title: [
      'Consultant Agreement',
      '达人入驻协议',
      'Perjanjian Perunding',
      'Perjanjian Konsultan',
      'ข้อตกลงการเข้าร่วม',
      'Thỏa thuận tư vấn viên',
      'កិច្ចព្រមព្រៀងចូលរួម',
    ],
    intro: [
      'This agreement is between you, as a master, and ORLAVO.',
      '本协议由您（作为达人）与ORLAVO共同订立。',
      'Perjanjian ini dibuat antara anda, sebagai master, dengan ORLAVO.',
      'Perjanjian ini dibuat antara Anda, sebagai master, dan ORLAVO.',
      'ข้อตกลงนี้ทำขึ้นระหว่างคุณในฐานะอาจารย์กับ ORLAVO',
      'Thỏa thuận này được lập giữa bạn, với tư cách chuyên gia, và ORLAVO.',
      'កិច្ចព្រមព្រៀងនេះធ្វើឡើងរវាងអ្នក ក្នុងនាមជាគ្រូ និង ORLAVO។',
    ],
    sections: [
      {
        title: ['Joining', '入驻', 'Menyertai kami', 'Bergabung', 'การเข้าร่วม', 'Tham gia', 'ការចូលរួម'],
        body: [
          'You give your real name and documents. We read every application before anybody can consult you.',
          '您应提供真实姓名和证件。审核通过后，用户方可向您咨询。',
          'Anda memberikan nama sebenar dan dokumen anda. Kami membaca setiap permohonan sebelum sesiapa boleh berunding dengan anda.',
          'Anda memberikan nama asli dan dokumen Anda. Kami membaca setiap permohonan sebelum siapa pun dapat berkonsultasi dengan Anda.',
          'คุณให้ชื่อจริงและเอกสารของคุณ เราอ่านใบสมัครทุกฉบับก่อนที่ใครจะปรึกษาคุณได้',
          'Bạn cung cấp tên thật và giấy tờ. Chúng tôi đọc mọi đơn trước khi có người được bạn tư vấn.',
          'អ្នកផ្ដល់ឈ្មោះពិត និងឯកសាររបស់អ្នក។ យើងអានពាក្យសុំនីមួយៗ មុនពេលមានអ្នកអាចពិគ្រោះជាមួយអ្នក។',
        ],
      },
      {
        title: [
          'Your consultations',
          '咨询服务',
          'Konsultasi anda',
          'Konsultasi Anda',
          'การปรึกษาของคุณ',
          'Buổi tư vấn của bạn',
          'ការពិគ្រោះរបស់អ្នក',
        ],
        body: [
          'You set your hours and prices, answer in time, and keep to yourself what people tell you.',
          '您可自行设定时间和价格，应及时回复，并对用户告知的内容保密。',
          'Anda menetapkan masa dan harga sendiri, menjawab tepat pada masanya, dan merahsiakan apa yang diberitahu kepada anda.',
          'Anda menentukan jam dan harga sendiri, menjawab tepat waktu, dan merahasiakan apa yang diceritakan kepada Anda.',
          'คุณกำหนดเวลาและราคาเอง ตอบให้ทันเวลา และเก็บสิ่งที่ผู้อื่นเล่าไว้เป็นความลับ',
          'Bạn tự đặt giờ và giá, trả lời đúng hẹn, và giữ kín những gì người khác kể.',
          'អ្នកកំណត់ម៉ោង និងតម្លៃដោយខ្លួនឯង ឆ្លើយឱ្យទាន់ពេល ហើយរក្សាការសម្ងាត់នូវអ្វីដែលគេប្រាប់អ្នក។',
        ],
      },
      {
        title: [
          'Your income',
          '收入',
          'Pendapatan anda',
          'Pendapatan Anda',
          'รายได้ของคุณ',
          'Thu nhập của bạn',
          'ចំណូលរបស់អ្នក',
        ],
        body: [
          'Your share of each paid consultation is added to your income, which you can withdraw.',
          '每笔付费咨询的分成计入您的收入，可申请提现。',
          'Bahagian anda daripada setiap konsultasi berbayar ditambah kepada pendapatan anda, yang boleh dikeluarkan.',
          'Bagian Anda dari setiap konsultasi berbayar ditambahkan ke pendapatan Anda, yang dapat ditarik.',
          'ส่วนแบ่งของคุณจากการปรึกษาที่ชำระเงินแต่ละครั้งจะรวมเป็นรายได้ ซึ่งถอนได้',
          'Phần của bạn từ mỗi buổi tư vấn có trả phí được cộng vào thu nhập, và bạn có thể rút ra.',
          'ចំណែករបស់អ្នកពីការពិគ្រោះបង់ប្រាក់នីមួយៗ ត្រូវបូកចូលក្នុងចំណូល ដែលអ្នកអាចដកបាន។',
        ],
      },
    ],
  },
  'platform-service-norms': {
    title: [
      'Platform Service Norms',
      '平台服务规范',
      'Peraturan Perkhidmatan Platform',
      'Norma Layanan Platform',
      'มาตรฐานบริการของแพลตฟอร์ม',
      'Quy chuẩn dịch vụ nền tảng',
      'បទដ្ឋានសេវាកម្មវេទិកា',
    ],
    intro: [
      'What everybody who reads for others on ORLAVO agrees to.',
      '在ORLAVO为他人解读的每一位达人都应遵守以下规范。',
      'Inilah yang dipersetujui oleh semua yang membuat bacaan untuk orang lain di ORLAVO.',
      'Inilah yang disetujui semua orang yang membaca untuk orang lain di ORLAVO.',
      'สิ่งที่ทุกคนที่ทำนายให้ผู้อื่นบน ORLAVO ยอมรับร่วมกัน',
      'Điều mà mọi người luận giải cho người khác trên ORLAVO đều đồng ý.',
      'អ្វីដែលអ្នកទស្សន៍ទាយឱ្យអ្នកដទៃនៅលើ ORLAVO ទាំងអស់យល់ព្រម។',
    ],
    sections: [
      {
        title: ['Respect', '尊重', 'Hormat', 'Rasa hormat', 'ความเคารพ', 'Tôn trọng', 'ការគោរព'],
        body: [
          'Nobody is frightened, shamed or pressed into buying another reading.',
          '不得恐吓、羞辱用户，或迫使用户继续消费。',
          'Tiada sesiapa boleh ditakutkan, dimalukan atau didesak untuk membeli bacaan lain.',
          'Tidak seorang pun boleh ditakut-takuti, dipermalukan, atau didesak membeli bacaan lagi.',
          'ห้ามข่มขู่ ทำให้อับอาย หรือกดดันให้ใครซื้อคำทำนายเพิ่ม',
          'Không ai bị dọa nạt, làm bẽ mặt hay ép mua thêm lần luận giải nào.',
          'គ្មាននរណាត្រូវបានបំភ័យ ធ្វើឱ្យអាម៉ាស់ ឬបង្ខំឱ្យទិញការទស្សន៍ទាយបន្ថែមឡើយ។',
        ],
      },
      {
        title: ['Limits', '边界', 'Had', 'Batasan', 'ขอบเขต', 'Giới hạn', 'ដែនកំណត់'],
        body: [
          'No diagnosis, no legal or financial advice, no promise of what is going to happen.',
          '不作医疗诊断，不提供法律或财务建议，不对未来作出保证。',
          'Tiada diagnosis, nasihat undang-undang atau kewangan, dan tiada janji tentang apa yang akan berlaku.',
          'Tidak ada diagnosis, nasihat hukum atau keuangan, dan janji tentang apa yang akan terjadi.',
          'ไม่วินิจฉัยโรค ไม่ให้คำแนะนำด้านกฎหมายหรือการเงิน และไม่รับปากว่าอะไรจะเกิดขึ้น',
          'Không chẩn đoán bệnh, không tư vấn pháp lý hay tài chính, không hứa chắc điều sẽ xảy ra.',
          'មិនធ្វើរោគវិនិច្ឆ័យ មិនផ្ដល់ដំបូន្មានផ្នែកច្បាប់ ឬហិរញ្ញវត្ថុ និងមិនសន្យាអំពីអ្វីដែលនឹងកើតឡើង។',
        ],
      },
      {
        title: [
          'When norms are broken',
          '违规处理',
          'Apabila peraturan dilanggar',
          'Jika norma dilanggar',
          'เมื่อมีการละเมิด',
          'Khi vi phạm quy chuẩn',
          'ពេលមានការបំពាន',
        ],
        body: [
          'We may pause or end a master’s service, and return what a user has paid.',
          '平台可暂停或终止服务，并向用户退还所付费用。',
          'Kami boleh menggantung atau menamatkan perkhidmatan seorang master dan memulangkan bayaran pengguna.',
          'Kami dapat menghentikan layanan seorang master, sementara atau seterusnya, dan mengembalikan pembayaran pengguna.',
          'เราอาจพักหรือยุติบริการของอาจารย์ และคืนเงินที่ผู้ใช้จ่ายไป',
          'Chúng tôi có thể tạm dừng hoặc chấm dứt dịch vụ của chuyên gia và hoàn lại khoản người dùng đã trả.',
          'យើងអាចផ្អាក ឬបញ្ឈប់សេវាកម្មរបស់គ្រូ ហើយសងអ្វីដែលអ្នកប្រើបានបង់វិញ។',
        ],
      },
    ],
  },
  'online-service-agreement': {
    title: [
      'Online Service Agreement',
      '在线服务协议',
      'Perjanjian Perkhidmatan Dalam Talian',
      'Perjanjian Layanan Daring',
      'ข้อตกลงบริการออนไลน์',
      'Thỏa thuận dịch vụ trực tuyến',
      'កិច្ចព្រមព្រៀងសេវាកម្មអនឡាញ',
    ],
    intro: [
      'This agreement applies when you consult a master in writing or by voice.',
      '您通过文字或语音咨询达人时适用本协议。',
      'Perjanjian ini terpakai apabila anda berunding dengan master secara bertulis atau melalui suara.',
      'Perjanjian ini berlaku saat Anda berkonsultasi dengan master lewat tulisan atau suara.',
      'ข้อตกลงนี้ใช้เมื่อคุณปรึกษาอาจารย์ทางข้อความหรือเสียง',
      'Thỏa thuận này áp dụng khi bạn được chuyên gia tư vấn bằng tin nhắn hoặc giọng nói.',
      'កិច្ចព្រមព្រៀងនេះអនុវត្តពេលអ្នកពិគ្រោះជាមួយគ្រូតាមសារ ឬសំឡេង។',
    ],
    sections: [
      {
        title: ['The price', '价格', 'Harga', 'Harga', 'ราคา', 'Giá', 'តម្លៃ'],
        body: [
          'You see the price before you start, and pay in ORLAVO Coins.',
          '开始前您会看到价格，并以Orlavo币支付。',
          'Anda melihat harga sebelum bermula, dan membayar dengan ORLAVO Coins.',
          'Anda melihat harga sebelum mulai, dan membayar dengan ORLAVO Coins.',
          'คุณเห็นราคาก่อนเริ่ม และจ่ายด้วย ORLAVO Coins',
          'Bạn thấy giá trước khi bắt đầu và trả bằng ORLAVO Coins.',
          'អ្នកឃើញតម្លៃមុនពេលចាប់ផ្ដើម ហើយបង់ដោយ ORLAVO Coins។',
        ],
      },
      {
        title: [
          'The consultation',
          '咨询',
          'Konsultasi',
          'Konsultasi',
          'การปรึกษา',
          'Buổi tư vấn',
          'ការពិគ្រោះ',
        ],
        body: [
          'A master gives a personal view. What you decide afterwards is up to you.',
          '达人给出的是个人见解，如何决定由您自行判断。',
          'Master memberikan pandangan peribadi. Keputusan selepas itu terserah kepada anda.',
          'Master memberikan pandangan pribadi. Keputusan setelahnya ada di tangan Anda.',
          'อาจารย์ให้มุมมองส่วนตัว ส่วนการตัดสินใจหลังจากนั้นเป็นของคุณ',
          'Chuyên gia đưa ra góc nhìn cá nhân. Quyết định sau đó là ở bạn.',
          'គ្រូផ្ដល់ទស្សនៈផ្ទាល់ខ្លួន។ ការសម្រេចចិត្តក្រោយមកស្ថិតលើអ្នក។',
        ],
      },
      {
        title: [
          'Your privacy',
          '隐私',
          'Privasi anda',
          'Privasi Anda',
          'ความเป็นส่วนตัวของคุณ',
          'Quyền riêng tư của bạn',
          'ឯកជនភាពរបស់អ្នក',
        ],
        body: [
          'Calls are not published, and your master may not pass on what you say.',
          '通话不会公开，达人不得向他人透露您所说的内容。',
          'Panggilan tidak disiarkan, dan master tidak boleh menyampaikan apa yang anda katakan kepada orang lain.',
          'Panggilan tidak dipublikasikan, dan master tidak boleh meneruskan apa yang Anda katakan.',
          'การโทรจะไม่ถูกเผยแพร่ และอาจารย์นำสิ่งที่คุณพูดไปบอกต่อไม่ได้',
          'Cuộc gọi không được công bố, và chuyên gia không được kể lại điều bạn nói.',
          'ការហៅមិនត្រូវបានផ្សព្វផ្សាយទេ ហើយគ្រូមិនអាចប្រាប់បន្តនូវអ្វីដែលអ្នកនិយាយឡើយ។',
        ],
      },
    ],
  },
};

const UPDATED_AT: Translated = [
  'Last updated: April 15, 2026',
  '最后更新：2026年4月15日',
  'Kemas kini terakhir: 15 April 2026',
  'Terakhir diperbarui: 15 April 2026',
  'อัปเดตล่าสุด: 15 เมษายน 2026',
  'Cập nhật lần cuối: 15 tháng 4, 2026',
  'បច្ចុប្បន្នភាពចុងក្រោយ៖ ថ្ងៃទី 15 ខែមេសា ឆ្នាំ 2026',
];

const inLanguage =
  ({ title, intro, sections }: Agreement) =>
  (locale: string): LegalDocument => ({
    title: readIn(title, locale),
    updatedAt: readIn(UPDATED_AT, locale),
    intro: readIn(intro, locale),
    sections: sections.map((section, index) => ({
      title: `${index + 1}. ${readIn(section.title, locale)}`,
      body: [readIn(section.body, locale)],
    })),
  });

// The app has both pages in these languages, and shows the others the English ones.
const CATALOGS = new Map([
  ['zh', chinese],
  ['ms', malay],
  ['th', thai],
  ['km', khmer],
]);
const catalogIn = (locale: string) => CATALOGS.get(locale.slice(0, 2)) ?? english;

/** What the web site publishes, by the name in the page's address, for a reader of "th-th" or another. */
export const LEGAL_DOCUMENTS: Record<string, (locale: string) => LegalDocument> = {
  'user-agreement': (locale) => catalogIn(locale).termsPage,
  'privacy-policy': (locale) => catalogIn(locale).privacyPage,
  ...Object.fromEntries(Object.entries(AGREEMENTS).map(([name, agreement]) => [name, inLanguage(agreement)])),
};

/*
 * Holds the texts from which `describeSoulmate` puts a portrait together, in seven languages. It
 * splits each text at `|`, so that sign cannot appear inside a sentence. The chart's element,
 * counted from 0, picks the entry of the six lists, and the seed picks the form of a sentence.
 * Element 1 gives 'Fire' and 'a concert or a festival', and `loveLocation` becomes "Somewhere that
 * belongs to Fire: a concert or a festival, not far from where you spend your days." Besides those
 * six lists, `name` is the one gap that gets a value.
 */
import type { AppLocale } from '@orlavo/shared-types/common';

/**
 * `element`, `nature`, `work`, `place`, `season` and `gift` hold one entry for each of wood, fire, earth, metal and water, and
 * fill the gaps of the sentences. Where a sentence has two forms, the chart chooses.
 */
const en = {
  element: 'Wood|Fire|Earth|Metal|Water',
  nature:
    'kind and curious|warm and outspoken|patient and steady|principled and loyal|thoughtful and easy-going',
  work: 'teaching or design|media or the arts|property or food|finance or engineering|trade or travel',
  place:
    'a park or a bookshop|a concert or a festival|a market or a family feast|an office or a gallery|a riverside or an airport',
  season: 'February and April|May and June|July and August|September and October|November and January',
  gift: 'room to grow|words of praise|kept promises|plain honesty|time to listen',
  faceShape:
    'An oval face with a fine chin, younger than its years.|A smooth, open brow and soft cheeks: a face that people trust.',
  eyebrows:
    'Gently arched and even, the sign of a calm temper.|Clear and well drawn, the sign of a mind made up.',
  eyes: 'Large and bright; they smile before the mouth does.|Deep brown and attentive; they rest on whoever is speaking.',
  lips: 'Lifted at the corners, and slow to say a hard word.|Small and well shaped, with a joke never far away.',
  nose: 'Straight and slender, a mark of self-respect.|Softly rounded at the tip, a mark of generosity.',
  body: 'Slim and upright, with the quiet presence of {{element}}: noticed late in a room, and remembered longest.|Of middle height and light on their feet, with the energy of {{element}} in every gesture.',
  romanticPersonality:
    '{{name}}, your chart has least of {{element}}, and this person brings it. They are {{nature}}, and show love by remembering small things.',
  familyBackground:
    'A close family that eats together and values learning. You will be given a seat at its table early.|A hard-working family that let them stand on their own feet young. Home means much to them for that reason.',
  careerWealth: 'Likely at home in {{work}}. Their money grows by skill and habit rather than by luck.',
  maritalHappiness:
    'A marriage that gets easier with the years, as each learns what to leave to the other.|A lively home with many guests. Quarrels are short, and end over a meal.',
  loveLocation: 'Somewhere that belongs to {{element}}: {{place}}, not far from where you spend your days.',
  meetingMethod:
    'A friend brings you together, most likely between {{season}}. Accept the invitation you nearly decline.|By chance, twice, most likely between {{season}}. The second time, be the one who speaks.',
  interactionModel:
    'You set the direction and they set the pace. It works best when you say early what troubles you.|Friends first and always. You think aloud, and they find the point in it.',
  loveAdvice: 'What this person needs most from you is {{gift}}. Ask for what you need just as plainly.',
  loveOutlook:
    'This bond begins quietly and deepens. Keep some days free between {{season}}, {{name}}: that is when {{element}} is strongest, and your door most open.',
};

/**
 * English sets the keys: a locale that lacks one, or a missing locale, fails the type check. The
 * number of entries is not checked, since every value is a plain string; a list with four entries
 * would leave the gap empty for water, index 4. Keep the forms equal in number and order across
 * languages, or one seed chooses different statements in each. An entry must also fit every
 * sentence that uses it: `season` reads 'February and April' in English because both
 * `meetingMethod` and `loveOutlook` put 'between' before it, whereas Chinese has a full range,
 * '二月至四月'.
 */
export const SOULMATE_WORDS: Record<AppLocale, typeof en> = {
  en,
  'zh-CN': {
    element: '木|火|土|金|水',
    nature: '善良而好奇|热情而直率|耐心而稳重|有原则又忠诚|细腻而随和',
    work: '教育或设计|传媒或艺术|地产或餐饮|金融或工程|贸易或旅行',
    place: '公园或书店|音乐会或节庆|市集或家宴|写字楼或展馆|河畔或机场',
    season: '二月至四月|五月至六月|七月至八月|九月至十月|十一月至一月',
    gift: '成长的空间|真心的赞美|说到做到|坦诚相待|耐心的倾听',
    faceShape: '鹅蛋脸，下巴秀气，比实际年龄显小。|额头开阔，两颊柔和，让人一见便觉可靠。',
    eyebrows: '眉形舒展匀称，性情平和。|眉形清晰，遇事有主见。',
    eyes: '眼睛大而明亮，未语先笑。|深棕色的眼睛，听人说话时格外专注。',
    lips: '嘴角微扬，不轻易说重话。|唇形小巧，言谈风趣。',
    nose: '鼻梁挺直，自重自持。|鼻头圆润，待人大方。',
    body: '身形修长挺拔，带着{{element}}的气韵，不抢眼，却令人难忘。|身材适中，步履轻快，举手投足都有{{element}}的神采。',
    romanticPersonality:
      '{{name}}，你的命盘中{{element}}最弱，而这个人恰好为你补足。对方{{nature}}，爱意都藏在记得的小事里。',
    familyBackground:
      '家人亲近，重视学识，很早就会把你当作自家人。|家风勤勉，对方从小独立，因此格外珍惜家的温暖。',
    careerWealth: '多半从事{{work}}，财富靠本事和积累，而非运气。',
    maritalHappiness: '彼此懂得分担，婚姻会越走越顺。|家中热闹，常有客来；偶有争执，一顿饭便能和好。',
    loveLocation: '在属{{element}}的地方，比如{{place}}，离你的日常并不远。',
    meetingMethod:
      '经朋友介绍，多在{{season}}之间。那个你差点推掉的邀约，请去赴约。|两次偶遇，多在{{season}}之间。第二次，请先开口。',
    interactionModel:
      '你定方向，对方定节奏。有心事早些说，相处最顺。|先是朋友，也始终是朋友。你说想法，对方总能听出重点。',
    loveAdvice: '对方最需要你给的是{{gift}}。你的需要，也请同样直说。',
    loveOutlook:
      '这段缘分起于平淡，日渐深厚。{{name}}，请在{{season}}之间留些空闲：那时{{element}}气最旺，缘分也最近。',
  },
  ms: {
    element: 'Kayu|Api|Tanah|Logam|Air',
    nature:
      'baik hati dan ingin tahu|mesra dan berterus terang|sabar dan tenang|berprinsip dan setia|prihatin dan santai',
    work: 'pendidikan atau reka bentuk|media atau seni|hartanah atau makanan|kewangan atau kejuruteraan|perdagangan atau pelancongan',
    place:
      'taman atau kedai buku|konsert atau pesta|pasar atau kenduri|pejabat atau galeri|tepi sungai atau lapangan terbang',
    season: 'Februari dan April|Mei dan Jun|Julai dan Ogos|September dan Oktober|November dan Januari',
    gift: 'ruang untuk berkembang|kata pujian|janji yang ditepati|kejujuran|masa untuk mendengar',
    faceShape:
      'Wajah bujur sirih, tampak lebih muda daripada usianya.|Dahi lapang dan pipi lembut: wajah yang mudah dipercayai.',
    eyebrows: 'Melengkung lembut, tanda hati yang tenang.|Jelas dan kemas, tanda pendirian yang teguh.',
    eyes: 'Besar dan bersinar; tersenyum sebelum bibirnya.|Coklat gelap dan penuh perhatian.',
    lips: 'Sentiasa mengukir senyum, jarang berkata kasar.|Kecil dan elok, gemar berjenaka.',
    nose: 'Lurus dan mancung, tanda harga diri.|Bulat di hujungnya, tanda murah hati.',
    body: 'Ramping dan tegak, dengan ketenangan unsur {{element}} yang sukar dilupakan.|Sederhana tinggi dan cergas, dengan tenaga unsur {{element}} dalam setiap geraknya.',
    romanticPersonality:
      '{{name}}, carta anda paling kurang unsur {{element}}, dan si dia melengkapkannya. Orangnya {{nature}}, dan kasihnya terserlah pada perkara kecil yang diingatinya.',
    familyBackground:
      'Keluarga yang rapat dan mementingkan ilmu. Anda akan cepat diterima.|Keluarga yang rajin dan mengajarnya berdikari. Sebab itu rumah amat bermakna baginya.',
    careerWealth: 'Mungkin bekerja dalam bidang {{work}}. Rezekinya tumbuh melalui kemahiran, bukan nasib.',
    maritalHappiness:
      'Rumah tangga yang semakin tenang dari tahun ke tahun.|Rumah yang meriah dengan tetamu. Perselisihan cepat reda di meja makan.',
    loveLocation: 'Di tempat berunsur {{element}}: {{place}}, tidak jauh dari rutin anda.',
    meetingMethod:
      'Melalui seorang kawan, mungkin antara {{season}}. Terimalah jemputan yang hampir anda tolak.|Secara kebetulan, dua kali, mungkin antara {{season}}. Kali kedua, tegurlah dahulu.',
    interactionModel:
      'Anda menentukan arah, dia menentukan rentak. Luahkan kerisauan lebih awal.|Sahabat dahulu dan selamanya. Anda bercerita, dia memahami.',
    loveAdvice: 'Yang paling diperlukannya daripada anda ialah {{gift}}. Nyatakan juga keperluan anda.',
    loveOutlook:
      'Ikatan ini bermula perlahan dan semakin dalam. Lapangkan masa antara {{season}}, {{name}}: ketika itulah unsur {{element}} paling kuat.',
  },
  id: {
    element: 'Kayu|Api|Tanah|Logam|Air',
    nature:
      'baik hati dan ingin tahu|hangat dan terus terang|sabar dan mantap|berprinsip dan setia|perhatian dan santai',
    work: 'pendidikan atau desain|media atau seni|properti atau kuliner|keuangan atau teknik|perdagangan atau wisata',
    place:
      'taman atau toko buku|konser atau festival|pasar atau acara keluarga|kantor atau galeri|tepi sungai atau bandara',
    season: 'Februari dan April|Mei dan Juni|Juli dan Agustus|September dan Oktober|November dan Januari',
    gift: 'ruang untuk tumbuh|kata pujian|janji yang ditepati|kejujuran|waktu untuk mendengar',
    faceShape:
      'Wajah oval, tampak lebih muda dari usianya.|Dahi lapang dan pipi lembut: wajah yang mudah dipercaya.',
    eyebrows: 'Melengkung lembut, tanda hati yang tenang.|Tegas dan rapi, tanda pendirian yang kuat.',
    eyes: 'Besar dan berbinar; tersenyum sebelum bibirnya.|Cokelat tua dan penuh perhatian.',
    lips: 'Mudah tersenyum, jarang berkata kasar.|Mungil dan rapi, suka bercanda.',
    nose: 'Lurus dan ramping, tanda harga diri.|Bulat di ujungnya, tanda murah hati.',
    body: 'Ramping dan tegap, dengan ketenangan unsur {{element}} yang sulit dilupakan.|Tingginya sedang dan lincah, dengan energi unsur {{element}} di setiap geraknya.',
    romanticPersonality:
      '{{name}}, baganmu paling sedikit memiliki unsur {{element}}, dan dia melengkapinya. Orangnya {{nature}}, dan cintanya tampak dari hal kecil yang ia ingat.',
    familyBackground:
      'Keluarga yang akrab dan menghargai ilmu. Kamu akan cepat diterima.|Keluarga pekerja keras yang mengajarinya mandiri. Karena itu rumah sangat berarti baginya.',
    careerWealth:
      'Kemungkinan bekerja di bidang {{work}}. Rezekinya tumbuh dari keahlian, bukan keberuntungan.',
    maritalHappiness:
      'Pernikahan yang makin tenteram dari tahun ke tahun.|Rumah yang ramai tamu. Pertengkaran cepat reda di meja makan.',
    loveLocation: 'Di tempat berunsur {{element}}: {{place}}, tak jauh dari keseharianmu.',
    meetingMethod:
      'Lewat seorang teman, kemungkinan antara {{season}}. Terimalah ajakan yang hampir kamu tolak.|Kebetulan, dua kali, kemungkinan antara {{season}}. Pada kali kedua, sapalah lebih dulu.',
    interactionModel:
      'Kamu menentukan arah, dia menentukan irama. Sampaikan kegelisahanmu sejak awal.|Sahabat sejak awal dan seterusnya. Kamu bercerita, dia mengerti.',
    loveAdvice: 'Yang paling ia butuhkan darimu adalah {{gift}}. Katakan juga kebutuhanmu.',
    loveOutlook:
      'Ikatan ini dimulai pelan lalu makin dalam. Luangkan waktu antara {{season}}, {{name}}: saat itulah unsur {{element}} paling kuat.',
  },
  vi: {
    element: 'Mộc|Hỏa|Thổ|Kim|Thủy',
    nature:
      'hiền hậu và ham học|ấm áp và thẳng thắn|kiên nhẫn và vững vàng|nguyên tắc và chung thủy|sâu sắc và dễ gần',
    work: 'giáo dục hoặc thiết kế|truyền thông hoặc nghệ thuật|nhà đất hoặc ẩm thực|tài chính hoặc kỹ thuật|thương mại hoặc du lịch',
    place:
      'công viên hay hiệu sách|đêm nhạc hay lễ hội|phiên chợ hay tiệc gia đình|văn phòng hay phòng tranh|bờ sông hay sân bay',
    season:
      'tháng 2 đến tháng 4|tháng 5 đến tháng 6|tháng 7 đến tháng 8|tháng 9 đến tháng 10|tháng 11 đến tháng 1',
    gift: 'không gian để trưởng thành|lời khen chân thành|sự giữ lời|sự thành thật|sự lắng nghe',
    faceShape: 'Mặt trái xoan, trẻ hơn tuổi.|Trán rộng, má mềm: gương mặt dễ được tin cậy.',
    eyebrows: 'Cong nhẹ và đều, tính tình điềm đạm.|Rõ nét, là người có chính kiến.',
    eyes: 'To và sáng, cười trước cả đôi môi.|Nâu sẫm, luôn chăm chú lắng nghe.',
    lips: 'Khóe môi hơi cong, ít khi nặng lời.|Nhỏ nhắn, nói chuyện có duyên.',
    nose: 'Thẳng và thanh, giàu lòng tự trọng.|Đầu mũi tròn, tính hào phóng.',
    body: 'Dáng thanh mảnh, mang khí chất hành {{element}}, gặp rồi khó quên.|Tầm vóc vừa phải, nhanh nhẹn, cử chỉ nào cũng có sức sống của hành {{element}}.',
    romanticPersonality:
      '{{name}}, lá số của bạn thiếu hành {{element}} nhất, và người ấy bù đắp điều đó. Người ấy {{nature}}, yêu bằng cách nhớ những điều nhỏ.',
    familyBackground:
      'Gia đình gắn bó, trọng việc học. Bạn sẽ sớm được coi như người nhà.|Gia đình cần cù, người ấy tự lập sớm nên rất quý mái ấm.',
    careerWealth: 'Có lẽ làm trong ngành {{work}}. Tài lộc đến từ tay nghề hơn là may mắn.',
    maritalHappiness: 'Hôn nhân càng lâu càng êm ấm.|Nhà luôn đông vui. Giận nhau không quá một bữa cơm.',
    loveLocation: 'Ở nơi thuộc hành {{element}}: {{place}}, không xa nơi bạn sống.',
    meetingMethod:
      'Qua một người bạn, khoảng {{season}}. Hãy nhận lời mời mà bạn định từ chối.|Tình cờ gặp hai lần, khoảng {{season}}. Lần thứ hai, hãy mở lời trước.',
    interactionModel:
      'Bạn chọn hướng đi, người ấy giữ nhịp. Có tâm sự hãy nói sớm.|Trước sau vẫn là bạn thân. Bạn kể, người ấy hiểu.',
    loveAdvice: 'Điều người ấy cần nhất ở bạn là {{gift}}. Bạn cũng hãy nói rõ điều mình cần.',
    loveOutlook:
      'Mối duyên bắt đầu lặng lẽ rồi sâu dần. {{name}}, hãy dành thời gian từ {{season}}: đó là lúc hành {{element}} vượng nhất.',
  },
  th: {
    element: 'ไม้|ไฟ|ดิน|ทอง|น้ำ',
    nature: 'ใจดีและใฝ่รู้|อบอุ่นและตรงไปตรงมา|อดทนและมั่นคง|มีหลักการและซื่อสัตย์|ช่างคิดและสบาย ๆ',
    work: 'การศึกษาหรือออกแบบ|สื่อหรือศิลปะ|อสังหาฯ หรืออาหาร|การเงินหรือวิศวกรรม|การค้าหรือท่องเที่ยว',
    place: 'สวนหรือร้านหนังสือ|คอนเสิร์ตหรืองานเทศกาล|ตลาดหรืองานเลี้ยง|ที่ทำงานหรือหอศิลป์|ริมน้ำหรือสนามบิน',
    season: 'กุมภาพันธ์ถึงเมษายน|พฤษภาคมถึงมิถุนายน|กรกฎาคมถึงสิงหาคม|กันยายนถึงตุลาคม|พฤศจิกายนถึงมกราคม',
    gift: 'พื้นที่ให้เติบโต|คำชม|การรักษาสัญญา|ความจริงใจ|การรับฟัง',
    faceShape: 'หน้ารูปไข่ ดูอ่อนกว่าวัย|หน้าผากกว้าง แก้มละมุน ดูน่าไว้ใจ',
    eyebrows: 'โค้งได้รูป บอกถึงความใจเย็น|คมชัด บอกถึงความเด็ดเดี่ยว',
    eyes: 'กลมโตเป็นประกาย ยิ้มก่อนริมฝีปาก|สีน้ำตาลเข้ม ตั้งใจฟังเสมอ',
    lips: 'มุมปากยกนิด ๆ ไม่พูดจารุนแรง|เล็กได้รูป มีอารมณ์ขัน',
    nose: 'โด่งตรง รักศักดิ์ศรี|ปลายมน ใจกว้าง',
    body: 'รูปร่างโปร่ง มีเสน่ห์แบบธาตุ{{element}} เจอแล้วลืมยาก|สูงปานกลาง คล่องแคล่ว มีพลังของธาตุ{{element}}ในทุกท่วงท่า',
    romanticPersonality:
      'คุณ {{name}} ดวงของคุณมีธาตุ{{element}}น้อยที่สุด และคนนี้จะมาเติมเต็ม เขาเป็นคน{{nature}} แสดงความรักด้วยการจดจำเรื่องเล็ก ๆ',
    familyBackground:
      'ครอบครัวอบอุ่น ให้ความสำคัญกับการเรียน คุณจะได้รับการต้อนรับอย่างดี|ครอบครัวขยัน สอนให้พึ่งตัวเองแต่เล็ก จึงรักบ้านมาก',
    careerWealth: 'น่าจะทำงานด้าน{{work}} ฐานะเติบโตจากฝีมือมากกว่าโชค',
    maritalHappiness: 'ชีวิตคู่ยิ่งนานยิ่งราบรื่น|บ้านครึกครื้น งอนกันไม่เกินมื้อข้าว',
    loveLocation: 'สถานที่ของธาตุ{{element}} เช่น {{place}} ไม่ไกลจากชีวิตประจำวันของคุณ',
    meetingMethod:
      'เพื่อนแนะนำให้รู้จัก ราวเดือน{{season}} ลองรับคำชวนที่เกือบปฏิเสธ|บังเอิญพบกันสองครั้ง ราวเดือน{{season}} ครั้งที่สองให้ทักก่อน',
    interactionModel: 'คุณกำหนดทิศทาง เขากำหนดจังหวะ มีอะไรในใจให้รีบบอก|เป็นเพื่อนกันก่อนและตลอดไป คุณเล่า เขาเข้าใจ',
    loveAdvice: 'สิ่งที่เขาต้องการจากคุณที่สุดคือ{{gift}} และอย่าลืมบอกสิ่งที่คุณต้องการด้วย',
    loveOutlook:
      'ความรักนี้เริ่มเงียบ ๆ แล้วลึกซึ้งขึ้น คุณ {{name}} ควรเผื่อเวลาช่วง{{season}} เพราะเป็นช่วงที่ธาตุ{{element}}แรงที่สุด',
  },
  km: {
    element: 'ឈើ|ភ្លើង|ដី|ដែក|ទឹក',
    nature: 'ចិត្តល្អ និងចង់ចេះចង់ដឹង|កក់ក្ដៅ និងត្រង់|អត់ធ្មត់ និងនឹងនរ|មានគោលការណ៍ និងស្មោះត្រង់|ចេះគិត និងរួសរាយ',
    work: 'អប់រំ ឬរចនា|សារព័ត៌មាន ឬសិល្បៈ|អចលនទ្រព្យ ឬម្ហូបអាហារ|ហិរញ្ញវត្ថុ ឬវិស្វកម្ម|ពាណិជ្ជកម្ម ឬទេសចរណ៍',
    place: 'សួនច្បារ ឬបណ្ណាគារ|ការប្រគំតន្ត្រី ឬពិធីបុណ្យ|ផ្សារ ឬពិធីជប់លៀង|ការិយាល័យ ឬវិចិត្រសាល|មាត់ទន្លេ ឬព្រលានយន្តហោះ',
    season: 'កុម្ភៈដល់មេសា|ឧសភាដល់មិថុនា|កក្កដាដល់សីហា|កញ្ញាដល់តុលា|វិច្ឆិកាដល់មករា',
    gift: 'ឱកាសរីកចម្រើន|ពាក្យសរសើរ|ការគោរពសន្យា|ភាពស្មោះត្រង់|ការស្ដាប់',
    faceShape: 'មុខរាងពងក្រពើ មើលទៅក្មេងជាងវ័យ។|ថ្ងាសទូលាយ ថ្ពាល់ទន់ភ្លន់ គួរឱ្យទុកចិត្ត។',
    eyebrows: 'កោងស្អាត បង្ហាញពីចិត្តត្រជាក់។|ច្បាស់ល្អ បង្ហាញពីចិត្តម៉ឺងម៉ាត់។',
    eyes: 'ធំ ហើយភ្លឺថ្លា ញញឹមមុនបបូរមាត់។|ពណ៌ត្នោតចាស់ ពោរពេញដោយការយកចិត្តទុកដាក់។',
    lips: 'ញញឹមជានិច្ច មិននិយាយពាក្យធ្ងន់។|តូចស្អាត ចូលចិត្តកំប្លែង។',
    nose: 'ត្រង់ស្រួច ចេះគោរពខ្លួនឯង។|ចុងមូល មានចិត្តទូលាយ។',
    body: 'រាងស្ដើងខ្ពស់ មានមន្តស្នេហ៍នៃធាតុ{{element}} ពិបាកបំភ្លេច។|កម្ពស់មធ្យម រហ័សរហួន មានថាមពលនៃធាតុ{{element}}។',
    romanticPersonality:
      '{{name}} តារាងកំណើតរបស់អ្នកខ្វះធាតុ{{element}}ជាងគេ ហើយគេនឹងមកបំពេញ។ គេជាមនុស្ស{{nature}} ហើយចងចាំរឿងតូចៗរបស់អ្នក។',
    familyBackground: 'គ្រួសារស្និទ្ធស្នាល ឱ្យតម្លៃការសិក្សា។ គេនឹងស្វាគមន៍អ្នក។|គ្រួសារឧស្សាហ៍ បង្រៀនឱ្យពឹងខ្លួនឯងតាំងពីតូច។',
    careerWealth: 'ទំនងធ្វើការផ្នែក{{work}}។ ទ្រព្យកើនដោយសមត្ថភាព មិនមែនដោយសំណាងទេ។',
    maritalHappiness: 'ជីវិតគូកាន់តែយូរ កាន់តែសុខសាន្ត។|ផ្ទះអ៊ូអរ ខឹងគ្នាមិនហួសមួយពេលបាយ។',
    loveLocation: 'កន្លែងនៃធាតុ{{element}} ដូចជា{{place}} មិនឆ្ងាយពីអ្នកទេ។',
    meetingMethod:
      'តាមរយៈមិត្តភក្តិ ប្រហែលខែ{{season}}។ សូមទទួលការអញ្ជើញដែលអ្នកចង់បដិសេធ។|ជួបដោយចៃដន្យពីរដង ប្រហែលខែ{{season}}។ លើកទីពីរ សូមនិយាយមុន។',
    interactionModel: 'អ្នកកំណត់ទិសដៅ គេកំណត់ល្បឿន។ មានកង្វល់ សូមប្រាប់ឱ្យឆាប់។|ជាមិត្តតាំងពីដំបូង និងរហូត។ អ្នកនិយាយ គេយល់។',
    loveAdvice: 'អ្វីដែលគេត្រូវការបំផុតពីអ្នកគឺ{{gift}}។ សូមប្រាប់ពីតម្រូវការរបស់អ្នកដែរ។',
    loveOutlook:
      'ស្នេហានេះចាប់ផ្ដើមស្ងាត់ៗ ហើយកាន់តែជ្រាលជ្រៅ។ {{name}} សូមទុកពេលពីខែ{{season}} ព្រោះពេលនោះធាតុ{{element}}ខ្លាំងបំផុត។',
  },
};

// These texts become part of a cached chart, in the locale of its query, so they are not in the catalogs.

const en = {
  title: 'Solar Return',
  summary:
    'The solar return chart highlights the main annual themes, opportunities, and adjustments from this birthday cycle to the next.',
  housesTarget: 'Annual house focus',
  housesDescription:
    'Houses show which life areas are activated this year. The ruler and fly-in position help locate the main event focus.',
  planetsTarget: 'Annual planet focus',
  planetsDescription:
    'Planet placements show how this year’s energy is expressed and which themes need more attention.',
  anglesTarget: 'Annual angle focus',
  anglesDescription:
    'The Ascendant, Descendant, IC, and Midheaven describe self-direction, relationships, home, and career themes for the year.',
  aspectsTarget: 'Annual aspect focus',
  aspectsDescription:
    'Aspects show how planets interact, helping reveal momentum, pressure, and chances for cooperation.',
  labels: {
    ruler: 'Ruler',
    flyPlanet: 'Directed planet',
    flySign: 'Directed sign',
    flyHouse: 'Directed house',
    house: 'House',
    retrograde: 'Retrograde',
    direction: 'Direction',
    orb: 'Orb',
  },
};

/**
 * Taken from the English texts, so that object decides which keys a translation must have. Its
 * values are typed as plain strings, which lets the other languages differ in wording but not in
 * shape. A key added to the English texts is a type error in each translation until it is added
 * there too.
 */
export type SolarReturnCopy = typeof en;

/**
 * The check with satisfies holds each entry to the full set of texts and still keeps the exact
 * locale keys, so a lookup by an unknown locale doesn't compile. Key names matter beyond this
 * object: the fallback builder joins a section name with Target or Description, so 'houses' finds
 * housesTarget and housesDescription, and renaming one means renaming its section. The labels
 * ruler, flyPlanet, flySign and flyHouse also double as the field names read from a house row. A
 * locale tag is lowercased before it is matched, so keys are written in lower case.
 */
export const SOLAR_RETURN_COPY = {
  en,
  'zh-cn': {
    title: '日返盘',
    summary: '日返盘用于观察从本次生日到下次生日之间一年的主题、机会与需要调整的重点。',
    housesTarget: '年度宫位重点',
    housesDescription: '宫位显示这一年更容易被激活的生活领域，可结合守护星飞入位置判断事件重心。',
    planetsTarget: '年度行星重点',
    planetsDescription: '行星落点显示这一年的能量表达方式，以及更需要投入注意力的主题。',
    anglesTarget: '年度轴线重点',
    anglesDescription: '上升、下降、天底和天顶描述这一年的自我状态、关系、家庭与事业方向。',
    aspectsTarget: '年度相位重点',
    aspectsDescription: '相位显示行星之间的互动方式，可用于观察推动、压力与协作机会。',
    labels: {
      ruler: '守护星',
      flyPlanet: '飞入行星',
      flySign: '飞入星座',
      flyHouse: '飞入宫位',
      house: '宫位',
      retrograde: '逆行',
      direction: '方向',
      orb: '容许度',
    },
  },
  'zh-tw': {
    title: '日返盤',
    summary: '日返盤用於觀察從本次生日到下次生日之間一年的主題、機會與需要調整的重點。',
    housesTarget: '年度宮位重點',
    housesDescription: '宮位顯示這一年更容易被啟動的生活領域，可結合守護星飛入位置判斷事件重心。',
    planetsTarget: '年度行星重點',
    planetsDescription: '行星落點顯示這一年的能量表達方式，以及更需要投入注意力的主題。',
    anglesTarget: '年度軸線重點',
    anglesDescription: '上升、下降、天底和天頂描述這一年的自我狀態、關係、家庭與事業方向。',
    aspectsTarget: '年度相位重點',
    aspectsDescription: '相位顯示行星之間的互動方式，可用於觀察推動、壓力與協作機會。',
    labels: {
      ruler: '守護星',
      flyPlanet: '飛入行星',
      flySign: '飛入星座',
      flyHouse: '飛入宮位',
      house: '宮位',
      retrograde: '逆行',
      direction: '方向',
      orb: '容許度',
    },
  },
  ms: {
    title: 'Pulangan Suria',
    summary:
      'Carta pulangan suria menunjukkan tema tahunan, peluang, dan pelarasan utama dari hari lahir ini hingga kitaran seterusnya.',
    housesTarget: 'Fokus rumah tahunan',
    housesDescription:
      'Rumah menunjukkan bidang hidup yang lebih aktif tahun ini. Penguasa dan kedudukan masuk membantu membaca fokus utama.',
    planetsTarget: 'Fokus planet tahunan',
    planetsDescription:
      'Kedudukan planet menunjukkan cara tenaga tahun ini diekspresikan dan tema yang perlu diberi perhatian.',
    anglesTarget: 'Fokus sudut tahunan',
    anglesDescription:
      'Ascendant, Descendant, IC dan Midheaven menerangkan arah diri, hubungan, rumah dan kerjaya untuk tahun ini.',
    aspectsTarget: 'Fokus aspek tahunan',
    aspectsDescription:
      'Aspek menunjukkan interaksi antara planet, termasuk dorongan, tekanan dan peluang kerjasama.',
    labels: {
      ruler: 'Penguasa',
      flyPlanet: 'Planet masuk',
      flySign: 'Zodiak masuk',
      flyHouse: 'Rumah masuk',
      house: 'Rumah',
      retrograde: 'Retrograd',
      direction: 'Arah',
      orb: 'Orb',
    },
  },
  th: {
    title: 'โซลาร์รีเทิร์น',
    summary: 'ดวงโซลาร์รีเทิร์นบอกธีมหลัก โอกาส และสิ่งที่ควรปรับในรอบปีตั้งแต่วันเกิดครั้งนี้ถึงครั้งถัดไป',
    housesTarget: 'โฟกัสเรือนประจำปี',
    housesDescription: 'เรือนแสดงพื้นที่ชีวิตที่ถูกกระตุ้นในปีนี้ ตำแหน่งดาวเจ้าเรือนช่วยบอกจุดเน้นของเหตุการณ์',
    planetsTarget: 'โฟกัสดาวประจำปี',
    planetsDescription: 'ตำแหน่งดาวแสดงรูปแบบพลังงานของปีนี้และประเด็นที่ควรให้ความสำคัญ',
    anglesTarget: 'โฟกัสแกนประจำปี',
    anglesDescription: 'ลัคนา คู่ครอง ฐานดวง และจุดยอดฟ้า บอกเรื่องตัวตน ความสัมพันธ์ บ้าน และงาน',
    aspectsTarget: 'โฟกัสมุมดาวประจำปี',
    aspectsDescription: 'มุมดาวแสดงปฏิสัมพันธ์ของดาว ช่วยดูแรงผลักดัน ความกดดัน และโอกาสร่วมมือ',
    labels: {
      ruler: 'ดาวเจ้าเรือน',
      flyPlanet: 'ดาวที่เข้าไป',
      flySign: 'ราศีที่เข้าไป',
      flyHouse: 'เรือนที่เข้าไป',
      house: 'เรือน',
      retrograde: 'ถอยหลัง',
      direction: 'ทิศทาง',
      orb: 'ออร์บ',
    },
  },
  id: {
    title: 'Surya',
    summary:
      'Bagan kembali matahari menunjukkan tema tahunan, peluang, dan penyesuaian utama dari ulang tahun ini hingga siklus berikutnya.',
    housesTarget: 'Fokus rumah tahunan',
    housesDescription:
      'Rumah menunjukkan area hidup yang lebih aktif tahun ini. Penguasa dan posisi masuk membantu membaca fokus peristiwa.',
    planetsTarget: 'Fokus planet tahunan',
    planetsDescription:
      'Penempatan planet menunjukkan cara energi tahun ini diekspresikan dan tema yang perlu diperhatikan.',
    anglesTarget: 'Fokus sudut tahunan',
    anglesDescription:
      'Ascendant, Descendant, IC, dan Midheaven menjelaskan arah diri, relasi, rumah, dan karier tahun ini.',
    aspectsTarget: 'Fokus aspek tahunan',
    aspectsDescription:
      'Aspek menunjukkan interaksi antarplanet, termasuk dorongan, tekanan, dan peluang kerja sama.',
    labels: {
      ruler: 'Penguasa',
      flyPlanet: 'Planet masuk',
      flySign: 'Zodiak masuk',
      flyHouse: 'Rumah masuk',
      house: 'Rumah',
      retrograde: 'Retrograd',
      direction: 'Arah',
      orb: 'Orb',
    },
  },
  vi: {
    title: 'Nhật phản',
    summary:
      'Lá số nhật phản cho biết chủ đề năm, cơ hội và điểm cần điều chỉnh từ sinh nhật này đến chu kỳ tiếp theo.',
    housesTarget: 'Trọng tâm nhà trong năm',
    housesDescription:
      'Các nhà cho thấy lĩnh vực đời sống được kích hoạt trong năm. Chủ tinh và vị trí bay vào giúp xác định trọng tâm sự kiện.',
    planetsTarget: 'Trọng tâm hành tinh trong năm',
    planetsDescription:
      'Vị trí hành tinh cho thấy cách năng lượng năm nay biểu hiện và những chủ đề cần chú ý hơn.',
    anglesTarget: 'Trọng tâm góc trong năm',
    anglesDescription:
      'Ascendant, Descendant, IC và Midheaven mô tả hướng bản thân, quan hệ, gia đình và sự nghiệp trong năm.',
    aspectsTarget: 'Trọng tâm góc chiếu trong năm',
    aspectsDescription:
      'Góc chiếu cho thấy tương tác giữa các hành tinh, giúp nhìn ra động lực, áp lực và cơ hội phối hợp.',
    labels: {
      ruler: 'Chủ quản',
      flyPlanet: 'Hành tinh bay vào',
      flySign: 'Cung bay vào',
      flyHouse: 'Nhà bay vào',
      house: 'Nhà',
      retrograde: 'Nghịch hành',
      direction: 'Hướng',
      orb: 'Dung sai',
    },
  },
  km: {
    title: 'សូឡារ រីធឺន',
    summary: 'តារាងសូឡារ រីធឺនបង្ហាញប្រធានបទប្រចាំឆ្នាំ ឱកាស និងចំណុចដែលគួរកែសម្រួលពីថ្ងៃកំណើតនេះដល់វដ្តបន្ទាប់។',
    housesTarget: 'ចំណុចផ្តោតផ្ទះប្រចាំឆ្នាំ',
    housesDescription: 'ផ្ទះបង្ហាញវិស័យជីវិតដែលត្រូវបានជំរុញក្នុងឆ្នាំនេះ។ ភពម្ចាស់ផ្ទះ និងទីតាំងចូលជួយអានចំណុចសំខាន់នៃព្រឹត្តិការណ៍។',
    planetsTarget: 'ចំណុចផ្តោតភពប្រចាំឆ្នាំ',
    planetsDescription: 'ទីតាំងភពបង្ហាញរបៀបបង្ហាញថាមពលក្នុងឆ្នាំនេះ និងប្រធានបទដែលត្រូវយកចិត្តទុកដាក់។',
    anglesTarget: 'ចំណុចផ្តោតមុំប្រចាំឆ្នាំ',
    anglesDescription: 'Ascendant, Descendant, IC និង Midheaven ពិពណ៌នាអំពីទិសដៅខ្លួនឯង ទំនាក់ទំនង គ្រួសារ និងការងារ។',
    aspectsTarget: 'ចំណុចផ្តោតទិដ្ឋភាពប្រចាំឆ្នាំ',
    aspectsDescription: 'ទិដ្ឋភាពបង្ហាញការប្រាស្រ័យរវាងភពៗ ដើម្បីមើលឃើញកម្លាំងជំរុញ សម្ពាធ និងឱកាសសហការ។',
    labels: {
      ruler: 'ភពម្ចាស់',
      flyPlanet: 'ភពចូល',
      flySign: 'រាសីចូល',
      flyHouse: 'ផ្ទះចូល',
      house: 'ផ្ទះ',
      retrograde: 'ដើរថយក្រោយ',
      direction: 'ទិសដៅ',
      orb: 'គម្លាត',
    },
  },
} satisfies Record<string, SolarReturnCopy>;

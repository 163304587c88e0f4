// One name for each mode, wherever it is shown.

const homeEntries = (modes: Record<'birth-cal' | 'paipan' | 'liupan' | 'hepan', string>) => ({
  baziFlow: modes.liupan,
  baziChart: modes.paipan,
  birthCalendar: modes['birth-cal'],
  compatibility: modes.hepan,
});

/**
 * Renames the modes to the keys of the tabs: paipan becomes chart, liupan becomes flow and hepan
 * becomes match, while birth-cal keeps its key. With the English names, match reads "Bazi Match".
 */
const baziTabs = (modes: Record<'birth-cal' | 'paipan' | 'liupan' | 'hepan', string>) => ({
  'birth-cal': modes['birth-cal'],
  chart: modes.paipan,
  flow: modes.liupan,
  match: modes.hepan,
});

/**
 * The keys are the same in each language and only the words differ. No shared type holds the seven
 * sets together here, so a key added to one has to be added to the other six by hand.
 */
export const enFortuneModeLabels = {
  zodiac: 'Zodiac',
  'eastern-fortune-telling': 'Vere Zezo',
  'islamic-calendar': 'Islamic Calendar',
  tarot: 'Tarot',
  vedic: 'Vedic Astrology',
};

/**
 * Both sets below are built from these four names, so a new name here reaches the tab and the home
 * page entry together.
 */
export const enBaziChartModeLabels = {
  'birth-cal': 'Birth Cal',
  paipan: 'Bazi Chart',
  liupan: 'Bazi Flow',
  hepan: 'Bazi Match',
};
/**
 * Computed once, when the module loads. It has to stand below the names, since a const cannot be
 * read before its own line has run.
 */
export const enHomeBaziChartEntryLabels = homeEntries(enBaziChartModeLabels);
export const enBaziTabLabels = baziTabs(enBaziChartModeLabels);

export const msFortuneModeLabels = {
  zodiac: 'Zodiak',
  'eastern-fortune-telling': 'Ramalan Timur',
  'islamic-calendar': 'Kalendar Islam',
  tarot: 'Tarot',
  vedic: 'Astrologi Veda',
};

/**
 * All four keys are needed. homeEntries and baziTabs ask for each of them, and without one the two
 * calls below would not compile.
 */
export const msBaziChartModeLabels = {
  'birth-cal': 'Kelahiran',
  paipan: 'Carta Bazi',
  liupan: 'Aliran Bazi',
  hepan: 'Padanan Bazi',
};
/**
 * baziFlow reads "Aliran Bazi" here, as does flow in the tabs.
 */
export const msHomeBaziChartEntryLabels = homeEntries(msBaziChartModeLabels);
export const msBaziTabLabels = baziTabs(msBaziChartModeLabels);

/**
 * The mode eastern-fortune-telling is shown as "Bazi" here and as "Ramalan Timur" in Malay, so
 * code should tell modes apart by key and not by the word shown.
 */
export const idFortuneModeLabels = {
  zodiac: 'Zodiak',
  'eastern-fortune-telling': 'Bazi',
  'islamic-calendar': 'Kalender Islam',
  tarot: 'Tarot',
  vedic: 'Astrologi Weda',
};

/**
 * Shorter than the Malay names: paipan is just "Bagan", and so are baziChart and chart, which are
 * taken from it.
 */
export const idBaziChartModeLabels = {
  'birth-cal': 'Lahir',
  paipan: 'Bagan',
  liupan: 'Alur',
  hepan: 'Gabung',
};
export const idHomeBaziChartEntryLabels = homeEntries(idBaziChartModeLabels);
export const idBaziTabLabels = baziTabs(idBaziChartModeLabels);

export const thFortuneModeLabels = {
  zodiac: 'จักรราศี',
  'eastern-fortune-telling': 'ปาจื่อ',
  'islamic-calendar': 'ปฏิทินอิสลาม',
  tarot: 'ไพ่ทาโรต์',
  vedic: 'โหราศาสตร์พระเวท',
};

export const thBaziChartModeLabels = {
  'birth-cal': 'ชาตะ',
  paipan: 'วางผัง',
  liupan: 'ผังจร',
  hepan: 'ผังคู่',
};
export const thHomeBaziChartEntryLabels = homeEntries(thBaziChartModeLabels);
export const thBaziTabLabels = baziTabs(thBaziChartModeLabels);

export const viFortuneModeLabels = {
  zodiac: 'Cung hoàng đạo',
  'eastern-fortune-telling': 'Bát Tự',
  'islamic-calendar': 'Lịch Hồi giáo',
  tarot: 'Tarot',
  vedic: 'Chiêm tinh Vệ Đà',
};

/**
 * One word each. A longer name would lengthen the tab and the home page entry alike.
 */
export const viBaziChartModeLabels = {
  'birth-cal': 'Sinh',
  paipan: 'Lập',
  liupan: 'Lưu',
  hepan: 'Hợp',
};
export const viHomeBaziChartEntryLabels = homeEntries(viBaziChartModeLabels);
export const viBaziTabLabels = baziTabs(viBaziChartModeLabels);

export const kmFortuneModeLabels = {
  zodiac: 'រាសីចក្រ',
  'eastern-fortune-telling': 'ប៉ាជី',
  'islamic-calendar': 'ប្រតិទិនអ៊ីស្លាម',
  tarot: 'តារ៉ូ',
  vedic: 'ហោរាសាស្ត្រវេទ',
};

export const kmBaziChartModeLabels = {
  'birth-cal': 'កំណើត',
  paipan: 'ផែនទីប៉ាជី',
  liupan: 'លំហូរប៉ាជី',
  hepan: 'ផ្គូផ្គងប៉ាជី',
};
export const kmHomeBaziChartEntryLabels = homeEntries(kmBaziChartModeLabels);
export const kmBaziTabLabels = baziTabs(kmBaziChartModeLabels);

export const zhCNFortuneModeLabels = {
  zodiac: '星座',
  'eastern-fortune-telling': '八字',
  'islamic-calendar': '伊斯兰历',
  tarot: '塔罗',
  vedic: '印占',
};

export const zhCNBaziChartModeLabels = {
  'birth-cal': '生辰',
  paipan: '排盘',
  liupan: '流盘',
  hepan: '合盘',
};
/**
 * Matched by key and not by position: compatibility is "合盘" and birthCalendar is "生辰", whatever
 * order the names stand in above.
 */
export const zhCNHomeBaziChartEntryLabels = homeEntries(zhCNBaziChartModeLabels);
export const zhCNBaziTabLabels = baziTabs(zhCNBaziChartModeLabels);

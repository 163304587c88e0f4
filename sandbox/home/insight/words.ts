/*
 * Supplies the question forms for the insight route, together with the words that fill them, in
 * seven languages. The route takes the entry of the request's locale, puts an area and a time into
 * the forms of a kind, and then chooses one form for each of the three kinds. The filled text is
 * also what it compares with the questions asked before. Changing a wording here therefore makes
 * an earlier question look new, so that it can be suggested again.
 */
import type { FortunePeriod } from '@orlavo/shared-types/fortune';
import type { TranslationLanguage } from '@orlavo/shared-types/translation';

/**
 * The words go in by plain text replacement, with no change of case or grammar, so each has to fit
 * each form of its language. `{when}{area}方面要留意什么？` becomes `今天感情方面要留意什么？` for a daily fortune and
 * love. Only the first `{area}` and the first `{when}` of a form are replaced, so a form may hold
 * each of them once at most.
 */
export interface Words {
  /**
   * The English phrases are in lower case because their forms end with them. Chinese and Thai
   * forms begin with theirs.
   */
  when: Record<FortunePeriod, string>;
  /**
   * The keys are those of the scores in the request, since the ranked name of a score is looked up
   * here directly. The English words follow "my", so a plural such as "finances" fits as well.
   */
  areas: Record<'love' | 'career' | 'wealth' | 'health', string>;
  /** About the strongest area, the weakest one and the whole: one question of each makes a set. */
  questions: [strongest: string[], weakest: string[], whole: string[]];
}

export const WORDS: Record<TranslationLanguage, Words> = {
  en: {
    when: { daily: 'today', weekly: 'this week', monthly: 'this month', annual: 'this year' },
    areas: { love: 'love life', career: 'career', wealth: 'finances', health: 'health' },
    questions: [
      ['How do I make the most of my {area} {when}?', 'Which door opens for my {area} {when}?'],
      ['What should I watch in my {area} {when}?', 'What small step would help my {area} {when}?'],
      [
        'Who could be my helper {when}?',
        'When is the best moment to decide {when}?',
        'What am I ready to let go of {when}?',
      ],
    ],
  },
  'zh-CN': {
    when: { daily: '今天', weekly: '这周', monthly: '这个月', annual: '今年' },
    areas: { love: '感情', career: '事业', wealth: '财务', health: '健康' },
    questions: [
      ['{when}怎样把握{area}上的好运？', '{when}{area}上会有什么新机会？'],
      ['{when}{area}方面要留意什么？', '{when}做哪件小事对{area}有帮助？'],
      ['{when}谁会是我的贵人？', '{when}什么时候适合做决定？', '{when}我该放下什么？'],
    ],
  },
  ms: {
    when: { daily: 'hari ini', weekly: 'minggu ini', monthly: 'bulan ini', annual: 'tahun ini' },
    areas: { love: 'percintaan', career: 'kerjaya', wealth: 'kewangan', health: 'kesihatan' },
    questions: [
      ['Bagaimana memanfaatkan tuah {area} saya {when}?', 'Apakah peluang {area} saya {when}?'],
      ['Apa yang perlu dijaga dalam {area} {when}?', 'Langkah kecil apa yang membantu {area} saya {when}?'],
      [
        'Siapa yang akan membantu saya {when}?',
        'Bilakah masa terbaik membuat keputusan {when}?',
        'Apa yang patut saya lepaskan {when}?',
      ],
    ],
  },
  id: {
    when: { daily: 'hari ini', weekly: 'minggu ini', monthly: 'bulan ini', annual: 'tahun ini' },
    areas: { love: 'asmara', career: 'karier', wealth: 'keuangan', health: 'kesehatan' },
    questions: [
      ['Bagaimana memaksimalkan hoki {area} {when}?', 'Peluang {area} apa yang terbuka {when}?'],
      ['Apa yang perlu kuwaspadai soal {area} {when}?', 'Langkah kecil apa yang baik untuk {area} {when}?'],
      [
        'Siapa yang akan menolongku {when}?',
        'Kapan waktu terbaik mengambil keputusan {when}?',
        'Apa yang sebaiknya kulepaskan {when}?',
      ],
    ],
  },
  th: {
    when: { daily: 'วันนี้', weekly: 'สัปดาห์นี้', monthly: 'เดือนนี้', annual: 'ปีนี้' },
    areas: { love: 'ความรัก', career: 'การงาน', wealth: 'การเงิน', health: 'สุขภาพ' },
    questions: [
      ['{when}จะใช้ดวง{area}ให้คุ้มได้อย่างไร', '{when}มีโอกาสอะไรด้าน{area}'],
      ['{when}ควรระวังอะไรเรื่อง{area}', '{when}ทำอะไรเล็ก ๆ เพื่อ{area}ได้บ้าง'],
      ['{when}ใครจะเป็นผู้ช่วยเหลือฉัน', '{when}ช่วงไหนเหมาะกับการตัดสินใจ', '{when}ฉันควรปล่อยวางอะไร'],
    ],
  },
  vi: {
    when: { daily: 'hôm nay', weekly: 'tuần này', monthly: 'tháng này', annual: 'năm nay' },
    areas: { love: 'tình cảm', career: 'sự nghiệp', wealth: 'tài chính', health: 'sức khỏe' },
    questions: [
      ['Làm sao tận dụng vận {area} {when}?', 'Cơ hội {area} nào đang mở ra {when}?'],
      ['Mình cần lưu ý gì về {area} {when}?', 'Việc nhỏ nào tốt cho {area} {when}?'],
      [
        'Ai là quý nhân của mình {when}?',
        'Lúc nào nên ra quyết định {when}?',
        'Mình nên buông bỏ điều gì {when}?',
      ],
    ],
  },
  km: {
    when: { daily: 'ថ្ងៃនេះ', weekly: 'សប្តាហ៍នេះ', monthly: 'ខែនេះ', annual: 'ឆ្នាំនេះ' },
    areas: { love: 'ស្នេហា', career: 'ការងារ', wealth: 'ហិរញ្ញវត្ថុ', health: 'សុខភាព' },
    questions: [
      ['តើខ្ញុំគួរប្រើសំណាង{area}{when}យ៉ាងដូចម្តេច?', 'តើមានឱកាសអ្វីខាង{area}{when}?'],
      ['តើខ្ញុំគួរប្រយ័ត្នអ្វីខាង{area}{when}?', 'តើជំហានតូចណាជួយ{area}{when}?'],
      ['តើនរណានឹងជួយខ្ញុំ{when}?', 'តើពេលណាល្អសម្រាប់សម្រេចចិត្ត{when}?', 'តើខ្ញុំគួរលះបង់អ្វី{when}?'],
    ],
  },
};

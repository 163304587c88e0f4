/**
 * Supplies Khmer text for the astrology charts, their tabs and their date selection. The five
 * dated charts, from transit to lunarReturn, reuse their quickActions names as root keys and hold
 * a dateLabel each, so a chart's name leads to both its button and its date caption. The pair tabs
 * are a subset of the natal ones, without planets or angles. Missing birth data and an
 * unrecognized birthplace have separate messages because the second is solved by choosing a place
 * from the list. The disclaimer says charts show tendencies and do not replace professional
 * advice.
 */
export const charts = {
  quickActions: {
    natal: 'តារាងកំណើត',
    synastry: 'ប្រៀបធៀបតារាង',
    composite: 'តារាងរួម',
    transit: 'តារាងឆ្លងកាត់',
    progressed: 'តារាងវិវឌ្ឍ',
    solarArc: 'ធ្នូព្រះអាទិត្យ',
    solarReturn: 'វិលត្រឡប់ព្រះអាទិត្យ',
    lunarReturn: 'វិលត្រឡប់ព្រះច័ន្ទ',
    reports: 'របាយការណ៍',
    more: 'បន្ថែម',
  },
  astrologyHome: {
    switcher: {
      synastry: 'ប្រៀបធៀបតារាង',
      synastryChart: 'តារាងគូ',
      bazi: 'ប៉ាជី',
      baziCompatibility: 'ផ្គូផ្គងប៉ាជី',
    },
    pairTabs: {
      synastryA: 'តារាង A',
      synastryB: 'តារាង B',
      composite: 'តារាងរួម',
    },
    profileNeeded: {
      title: 'សូមបំពេញព័ត៌មានកំណើត ដើម្បីមើលតារាង',
      action: 'បំពេញប្រវត្តិរូបរបស់ខ្ញុំ',
    },
    noSubject: 'ខ្វះព័ត៌មានកំណើតសម្រាប់តារាងនេះ។',
    unknownPlace: 'រកមិនឃើញទីកន្លែងកំណើតនេះទេ។ សូមជ្រើសរើសពីបញ្ជីក្នុងប្រវត្តិរូបកំណើត។',
  },
  natalTabs: {
    overview: 'ទិដ្ឋភាពរួម',
    houses: 'ផ្ទះ',
    planets: 'ភព',
    aspects: 'មុំទំនាក់ទំនង',
    angles: 'អ័ក្ស',
  },
  synastryTabs: {
    overview: 'ទិដ្ឋភាពរួម',
    houses: 'ផ្ទះ',
    aspects: 'មុំទំនាក់ទំនង',
  },
  natalDisclaimer:
    'តារាងបង្ហាញតែនិន្នាការ មិនមែនជាការពិតប្រាកដទេ។ សូមអានដើម្បីពិចារណា និងកម្សាន្ត មិនមែនជំនួសដំបូន្មានវេជ្ជសាស្ត្រ ច្បាប់ ឬហិរញ្ញវត្ថុឡើយ។',
  parameters: {
    title: 'ប៉ារ៉ាម៉ែត្រ',
    chart: {
      unavailable: 'មិនអាចគូរតារាងនេះបានទេនៅពេលនេះ។',
      innerRing: 'រង្វង់ក្នុង',
      outerRing: 'រង្វង់ក្រៅ',
    },
  },
  transit: {
    dateLabel: 'មេឃនៅថ្ងៃ',
  },
  progressed: {
    dateLabel: 'វិវឌ្ឍដល់ថ្ងៃ',
  },
  solarArc: {
    dateLabel: 'ធ្នូព្រះអាទិត្យដល់ថ្ងៃ',
  },
  solarReturn: {
    dateLabel: 'វិលត្រឡប់ព្រះអាទិត្យសម្រាប់ថ្ងៃ',
  },
  lunarReturn: {
    dateLabel: 'វិលត្រឡប់ព្រះច័ន្ទសម្រាប់ថ្ងៃ',
  },
  datePicker: {
    cancel: 'បោះបង់',
    selectDate: 'ជ្រើសរើសថ្ងៃ',
    selectTime: 'ជ្រើសរើសម៉ោង',
    done: 'រួចរាល់',
  },
};

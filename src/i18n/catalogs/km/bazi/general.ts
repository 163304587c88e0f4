/*
 * Assembles the Khmer text for Bazi charts and pair readings from three sources: shared Bazi
 * terms, Khmer tab labels and sentences written here. The shared terms supply the chart and flow
 * groups whole and form the base of the birth group, which then gains Khmer wording. Since these
 * are plain references taken at load time, an edit to the shared terms changes the result here as
 * well.
 */
import { BAZI_TERMS } from '../../../labels/bazi-terms';
import { kmBaziTabLabels } from '../../../labels/km';

/**
 * Order matters in birth: the shared terms are spread first, so a key written after them, such as
 * loading, wins if both define it. The spread is shallow, so a shared analysis or patternCopy
 * group would be replaced whole, not blended. The patternCopy keys are romanized pattern
 * identifiers and must stay untranslated. In analysis a heading pairs with a "not ready" text
 * named by adding Fallback, except that fiveElements pairs with destinyFallback, so the name
 * cannot be derived there. In matchInterpretation, emptyPair asks for 2 profiles, emptyData covers
 * a missing reading and emptySection a single missing part.
 */
export const general = {
  titleFallback: 'ប៉ាជី',
  common: {
    loading: 'កំពុងផ្ទុក...',
    empty: '--',
  },
  tabs: kmBaziTabLabels,
  placeholder: {
    message: 'ផ្ទាំងនេះមិនទាន់អាចប្រើបានទេ។',
  },
  birth: {
    ...BAZI_TERMS.birth,
    expand: 'បើក',
    collapse: 'បិទ',
    loading: 'កំពុងផ្ទុក...',
    patternCopy: {
      zhengguan: {
        title: 'មានវិន័យ',
        description: 'គេទុកចិត្តអ្នក ព្រោះអ្នកមានវិន័យ និងយុត្តិធម៌។ កុំភ្លេចទុកពេលសម្រាក។',
      },
      qisha: {
        title: 'ក្លាហាន',
        description: 'អ្នកធ្វើសកម្មភាពរហ័សពេលមានសម្ពាធ។ ចូរប្រើការអត់ធ្មត់ជាមួយភាពក្លាហាន។',
      },
      zhengyin: {
        title: 'ប្រាជ្ញា',
        description: 'អ្នករៀនបានស៊ីជម្រៅ និងជាទីប្រឹក្សាល្អ។ ចូរជឿលើការសម្រេចចិត្តរបស់ខ្លួន។',
      },
      pianyin: {
        title: 'អារម្មណ៍លឿន',
        description: 'អ្នកឃើញអ្វីដែលគេមើលរំលង។ ចូរចែករំលែកគំនិតឱ្យបានឆាប់។',
      },
      zhengcai: {
        title: 'ថេរ',
        description: 'អ្នកកសាងស្ថិរភាពដោយអត់ធ្មត់ និងស្មោះត្រង់។ ចូរសាកល្បងអ្វីថ្មីខ្លះ។',
      },
      piancai: {
        title: 'ឱកាស',
        description: 'អ្នកឃើញឱកាសលឿន និងមានមិត្តច្រើន។ ចូរទុកប្រាក់បម្រុងជានិច្ច។',
      },
      shishen: {
        title: 'ច្នៃប្រឌិត',
        description: 'អ្នកនាំមកភាពកក់ក្តៅ និងគំនិតល្អៗ។ ចូរបញ្ចប់អ្វីដែលបានចាប់ផ្ដើម។',
      },
      shangguan: {
        title: 'អ្នកបង្កើតថ្មី',
        description: 'អ្នកឆ្លាតវៃ និងហ៊ានខុសពីគេ។ ពាក្យទន់ភ្លន់នឹងនាំអ្នកទៅបានឆ្ងាយ។',
      },
      jianlu: {
        title: 'ឯករាជ្យ',
        description: 'អ្នកពឹងខ្លួនឯង និងកសាងពីបាតដៃទទេ។ កុំស្ទាក់ស្ទើរក្នុងការសុំជំនួយ។',
      },
      jiecai: {
        title: 'សង្គម',
        description: 'អ្នកប្រមូលមនុស្សឱ្យធ្វើការរួមគ្នាបានងាយ។ ចូរព្រមព្រៀងរឿងលុយជាមុន។',
      },
      weiruge: {
        title: 'ផ្លូវសេរី',
        description: 'អ្នកមិនជាប់ក្របខណ្ឌ និងចេះសម្របខ្លួន។ ចូរជ្រើសទិសដៅមួយ ហើយពង្រឹងជំនាញ។',
      },
    },
    analysis: {
      dayMaster: 'បកស្រាយថ្ងៃ',
      dayMasterFallback: 'ការបកស្រាយថ្ងៃមិនទាន់រួចរាល់។',
      personality: 'បុគ្គលិកលក្ខណៈ',
      personalityFallback: 'ការវិភាគបុគ្គលិកលក្ខណៈមិនទាន់រួចរាល់។',
      financial: 'ទ្រព្យ',
      financialFallback: 'ការវិភាគទ្រព្យមិនទាន់រួចរាល់។',
      marriage: 'គូស្នេហ៍',
      marriageFallback: 'ការវិភាគគូស្នេហ៍មិនទាន់រួចរាល់។',
      fortune: 'វាសនា',
      fortuneFallback: 'ការវិភាគវាសនាមិនទាន់រួចរាល់។',
      fiveElements: 'ធាតុប្រាំ',
      destinyFallback: 'ការវិភាគធាតុប្រាំមិនទាន់រួចរាល់។',
    },
  },
  chart: BAZI_TERMS.chart,
  flow: BAZI_TERMS.flow,
  match: {
    interpretationTitle: 'បកស្រាយគូ',
    detailCta: 'លម្អិត',
  },
  matchInterpretation: {
    back: 'ត្រឡប់',
    screenTitle: 'បកស្រាយគូ',
    loading: 'កំពុងផ្ទុកការបកស្រាយគូ...',
    emptyPair: 'ជ្រើសប្រវត្តិរូប 2 ដើម្បីមើលការបកស្រាយគូ។',
    emptyData: 'ការបកស្រាយគូមិនទាន់រួចរាល់។',
    emptySection: 'ការបកស្រាយនេះមិនទាន់រួចរាល់។',
    expand: 'បើក',
    collapse: 'បិទ',
    cards: {
      love: 'ស្នេហា',
      fortune: 'វាសនា',
      wealth: 'ទ្រព្យ',
      health: 'សុខភាព',
      business: 'អាជីវកម្ម',
      cooperate: 'សហការ',
    },
  },
};

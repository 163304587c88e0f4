/*
 * Supplies the Khmer text for a master's page: calling, following, availability, reviewing and
 * reporting. Specialty names are not written here; skills points at the same kmMasterLabels object
 * that the application form uses, so one edit there changes both. Placeholders in double braces
 * are filled in when the text is shown, and their names must stay as the callers pass them.
 */
import { kmMasterLabels } from '../../../labels/km';

/**
 * The follow button shows a state once active: actions.unfollow reads as "following", while
 * a11y.unfollow tells a screen reader what pressing does. The suffix in estimatedBody_other is a
 * plural form; Khmer has a single one, so a count of 1 and a count of 7 use the same sentence. The
 * year unit starts with a space, giving "5 ឆ្នាំ" when appended to 5. Report reasons are keyed by
 * snake-case codes, and alsoBlocks warns that reporting also stops messages both ways.
 */
export const consultation = {
  detail: {
    fallbackTitle: 'គ្រូ',
    voiceCall: {
      connecting: 'កំពុងភ្ជាប់...',
      confirmButton: 'ហៅឥឡូវនេះ',
      estimatedTitle: 'ចាប់ផ្ដើមការហៅជាសំឡេងឬ?',
      price: 'ការហៅមានតម្លៃ {{unitCoins}} កាក់ {{stepUnit}}។',
      estimatedBody_other: 'សមតុល្យរបស់អ្នកប្រើបានប្រហែល {{count}} នាទី។',
      existingOrderTitle: 'បន្តការពិគ្រោះឬ?',
      existingOrderBody: 'អ្នកមានការពិគ្រោះជាសំឡេងមិនទាន់ចប់ជាមួយគ្រូនេះ។',
      selfBody: 'អ្នកមិនអាចហៅខ្លួនឯងបានទេ។',
      pendingBody: 'អ្នកកំពុងហៅនរណាម្នាក់។ សូមបញ្ចប់ការហៅនោះសិន។',
      busyBody: 'គ្រូកំពុងជាប់រវល់។ សូមព្យាយាមម្ដងទៀតពេលក្រោយ។',
      errorBody: 'មិនអាចចាប់ផ្ដើមការហៅបានទេ។ សូមព្យាយាមម្ដងទៀត។',
    },
    a11y: {
      back: 'ត្រឡប់',
      follow: 'តាមដាន {{name}}',
      unfollow: 'ឈប់តាមដាន {{name}}',
    },
    actions: {
      follow: 'តាមដាន',
      unfollow: 'កំពុងតាមដាន',
    },
    badges: {
      online: 'អនឡាញ',
      busy: 'រវល់',
      offline: 'ក្រៅបណ្ដាញ',
    },
    methods: {
      textChat: 'ជជែកជាអក្សរ',
      voiceCall: 'ហៅជាសំឡេង',
      perTime: '/ ដង',
      perMinute: '/ នាទី',
    },
    profilePopup: {
      followers: 'អ្នកតាមដាន',
    },
    stats: {
      consultations: 'ការពិគ្រោះ',
      professionalExperience: 'បទពិសោធន៍',
      professionalExperienceYearUnit: ' ឆ្នាំ',
    },
    states: {
      error: 'មិនអាចផ្ទុកព័ត៌មានគ្រូបានទេ។',
      missing: 'គ្រូនេះលែងផ្ដល់សេវាហើយ។',
    },
    review: {
      title: 'វាយតម្លៃការពិគ្រោះនេះ',
      placeholder: 'យ៉ាងម៉េចដែរ? សូមសរសេរពីរបីពាក្យ ដើម្បីដាក់ស្នើ។',
      submit: 'ដាក់ស្នើ',
      submitting: 'កំពុងដាក់ស្នើ...',
      submitSuccessTitle: 'សូមអរគុណ',
      submitSuccessBody: 'បានដាក់ស្នើការវាយតម្លៃរបស់អ្នក។',
      submitErrorTitle: 'មិនបានផ្ញើមតិវាយតម្លៃទេ',
      submitErrorBody: 'សូមព្យាយាមម្ដងទៀតបន្តិចទៀត។',
      alreadyReviewedTitle: 'បានវាយតម្លៃរួចហើយ',
      alreadyReviewedBody: 'អ្នកបានវាយតម្លៃការពិគ្រោះនេះរួចហើយ។',
      a11y: {
        close: 'បិទ',
      },
      messages: {
        loading: 'កំពុងពិនិត្យសិទ្ធិវាយតម្លៃ...',
        alreadyReviewed: 'អ្នកបានវាយតម្លៃគ្រូនេះរួចហើយ។',
        noCompletedOrder: 'អ្នកអាចវាយតម្លៃបាន ក្រោយបញ្ចប់ការពិគ្រោះលើកដំបូង។',
        masterUnavailable: 'គ្រូនេះមិនអាចផ្ដល់សេវាបានទេ។',
        default: 'អ្នកមិនអាចវាយតម្លៃនៅពេលនេះបានទេ។',
      },
    },
    safety: {
      reportModalTitle: 'រាយការណ៍គ្រូនេះ',
      reportReasonLabel: 'មូលហេតុ',
      reportDetailsLabel: 'ព័ត៌មានបន្ថែម',
      reportDetailsPlaceholder: 'រៀបរាប់បន្ថែម (មិនចាំបាច់)',
      reportSubmit: 'ផ្ញើរបាយការណ៍',
      alsoBlocks: 'អ្នកនេះនឹងត្រូវទប់ស្កាត់ដែរ៖ អ្នកទាំងពីរមិនអាចផ្ញើសារឱ្យគ្នាទៀតទេ។',
      cancel: 'បោះបង់',
      reportReason: {
        fraud: 'ការបោកប្រាស់',
        harassment: 'ការយាយី',
        sexual_content: 'ខ្លឹមសារផ្លូវភេទ',
        hate_or_abuse: 'ការស្អប់ ឬប្រមាថ',
        spam: 'សាររំខាន',
        other: 'ផ្សេងៗ',
      },
    },
  },
  skills: kmMasterLabels.specialties,
};

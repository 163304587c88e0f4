/**
 * Further Khmer text for a master's page: sections, reviews and blocking. It nests under detail
 * like consultation.ts but adds different leaf keys, so the two can be merged deeply without
 * overwriting each other. The block messages depend on who blocked: blockedByMe explains how to
 * undo it, while blockedByMaster offers no way out. A full block list has its own message.
 */
export const masterDetail = {
  detail: {
    a11y: {
      more: 'សកម្មភាពផ្សេងទៀត',
    },
    actions: {
      report: 'រាយការណ៍',
      block: 'ទប់ស្កាត់',
      unblock: 'ឈប់ទប់ស្កាត់',
      readMore: 'អានបន្ថែម',
      viewAll: 'មើលទាំងអស់',
      writeReview: 'សរសេរការវាយតម្លៃ',
    },
    methods: {
      newcomerFree: 'លើកដំបូងឥតគិតថ្លៃ',
      unavailable: 'មិនទំនេរ',
    },
    sections: {
      about: 'អំពីគ្រូ',
      specialties: 'ជំនាញ',
      services: 'សេវាកម្ម',
      reviews: 'ការវាយតម្លៃ',
    },
    stats: {
      rating: 'ពិន្ទុ',
    },
    states: {
      noReviews: 'មិនទាន់មានការវាយតម្លៃទេ។',
    },
    review: {
      anonymous: 'អនាមិក',
      failed: 'មិនអាចផ្ញើការវាយតម្លៃបានទេ។ សូមព្យាយាមម្ដងទៀត។',
    },
    safety: {
      reported: 'សូមអរគុណ។ យើងនឹងពិនិត្យរបាយការណ៍របស់អ្នក។',
      blocked: 'បានទប់ស្កាត់គ្រូ។',
      unblocked: 'បានឈប់ទប់ស្កាត់គ្រូ។',
      blockedByMe: 'អ្នកបានទប់ស្កាត់គ្រូនេះ។ ឈប់ទប់ស្កាត់ដើម្បីពិគ្រោះម្ដងទៀត។',
      blockedByMaster: 'អ្នកមិនអាចពិគ្រោះជាមួយគ្រូនេះបានទេ។',
      blockLimit: 'បញ្ជីទប់ស្កាត់ពេញហើយ។ សូមដកនរណាម្នាក់ចេញសិន។',
      failed: 'មិនបានសម្រេចទេ។ សូមព្យាយាមម្ដងទៀត។',
    },
  },
};

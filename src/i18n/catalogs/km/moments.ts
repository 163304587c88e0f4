/**
 * Khmer text for a browsing history split into articles and live sessions. The same split runs
 * through the tabs, the clear confirmations and the empty states, so a new tab needs wording in
 * all three. The confirmations promise to delete history on this device.
 */
export const moments = {
  screenTitle: 'សកម្មភាព',
  actions: {
    back: 'ត្រឡប់',
    cancel: 'បោះបង់',
    clearAll: 'សម្អាត',
    delete: 'លុប',
  },
  clearConfirm: {
    title: 'សម្អាតស្នាមជើង',
    articlesBody: 'ប្រវត្តិអត្ថបទនៅលើឧបករណ៍នេះនឹងត្រូវបានលុប។',
    partiesBody: 'ប្រវត្តិអន្តរកម្មនៅលើឧបករណ៍នេះនឹងត្រូវបានលុប។',
  },
  tabs: {
    articles: 'អត្ថបទ',
    parties: 'អន្តរកម្ម',
  },
  empty: {
    articles: {
      title: 'មិនទាន់បានមើលអត្ថបទ',
      body: 'អត្ថបទដែលអ្នកអាននឹងបង្ហាញនៅទីនេះ។',
    },
    parties: {
      title: 'មិនទាន់បានចូលអន្តរកម្ម',
      body: 'អន្តរកម្មដែលអ្នកចូលរួមនឹងបង្ហាញនៅទីនេះ។',
      action: 'មើលអ្នកកំពុងផ្សាយផ្ទាល់',
    },
  },
  party: {
    categories: {
      article: 'អត្ថបទ',
      photo: 'រូបថត',
      question: 'សំណួរចម្លើយ',
    },
    offline: 'ក្រៅបណ្ដាញ',
  },
};

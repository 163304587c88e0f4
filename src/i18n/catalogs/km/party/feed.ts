/**
 * Khmer text for the list of masters. The button label is short, while its a11y version adds
 * {{name}} to tell identical buttons apart.
 */
export const feed = {
  a11y: {
    consult: 'ពិគ្រោះជាមួយ {{name}}',
  },
  actions: {
    consult: 'ពិគ្រោះ',
  },
  masters: {
    loadingTitle: 'កំពុងស្វែងរកគ្រូ...',
    loadingMore: 'កំពុងផ្ទុកបន្ថែម...',
    emptyTitle: 'មិនទាន់មានគ្រូទេ',
    errorTitle: 'មិនអាចផ្ទុកបញ្ជីគ្រូបានទេ',
    retry: 'ព្យាយាមម្ដងទៀត',
  },
  stats: { experience: 'បទពិសោធន៍', users: 'អ្នកប្រើ' },
};

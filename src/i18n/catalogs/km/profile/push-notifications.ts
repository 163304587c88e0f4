/**
 * Khmer text for three notification cases: a tapped notice whose content is gone, notifications
 * switched off in the system, and unread messages offered after login.
 */
export const pushNotifications = {
  pushNotifications: {
    staleTitle: 'ដំណឹងនេះហួសសុពលភាពហើយ',
    staleBody: 'ខ្លឹមសារនៃការជូនដំណឹងនេះបានបញ្ចប់ ឬត្រូវបានលុប។',
    dismiss: 'បិទ',
    systemDisabled: {
      title: 'បើកការជូនដំណឹង',
      body: 'ការជូនដំណឹងត្រូវបានបិទ ដូច្នេះអ្នកអាចខកខានការហៅ ការបញ្ជាទិញ និងការផ្សាយផ្ទាល់។',
      cancel: 'មិនមែនឥឡូវទេ',
      confirm: 'បើកការកំណត់',
    },
    postLoginOpen: {
      title: 'អ្នកមានសារមិនទាន់អាន',
      body: 'តើអ្នកចង់អានឥឡូវនេះទេ?',
      cancel: 'ពេលក្រោយ',
      confirm: 'អានឥឡូវ',
    },
  },
};

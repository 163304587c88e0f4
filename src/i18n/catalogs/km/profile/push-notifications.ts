export const pushNotifications = {
  pushNotifications: {
    postLoginOpen: {
      title: 'អ្នកមានសារមិនទាន់អាន',
      body: 'តើអ្នកចង់អានឥឡូវនេះទេ?',
      cancel: 'ពេលក្រោយ',
      confirm: 'អានឥឡូវ',
    },
  },
};

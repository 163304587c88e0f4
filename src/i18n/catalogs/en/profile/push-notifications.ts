export const pushNotifications = {
  pushNotifications: {
    postLoginOpen: {
      title: 'You have unread messages',
      body: 'Would you like to read them now?',
      cancel: 'Later',
      confirm: 'Read now',
    },
  },
};

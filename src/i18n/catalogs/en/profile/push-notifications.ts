/**
 * Words the prompts around push notifications: one for a notification whose subject has ended, one
 * for notifications switched off in the system, and one for unread messages after sign-in. The
 * last two each pair a cancel with a confirm.
 */
export const pushNotifications = {
  pushNotifications: {
    staleTitle: 'This is no longer current',
    staleBody: 'What this notification was about has ended or was removed.',
    dismiss: 'Dismiss',
    systemDisabled: {
      title: 'Turn on notifications',
      body: 'Notifications are off, so you may miss calls, orders and live streams.',
      cancel: 'Not now',
      confirm: 'Open settings',
    },
    postLoginOpen: {
      title: 'You have unread messages',
      body: 'Would you like to read them now?',
      cancel: 'Later',
      confirm: 'Read now',
    },
  },
};

/**
 * Words the notification list and the question asked before clearing it. The modal warns that
 * clearing can't be undone, so the deletion belongs after confirm. Its failed text concerns the
 * clearing, while the error group is for a list that didn't load.
 */
export const notifications = {
  notifications: {
    title: 'Notifications',
    clearAll: 'Clear all notifications',
    unreadBadge: 'Unread',
    actions: { back: 'Back', retry: 'Try again', loadMore: 'Load more' },
    error: { title: 'Notifications aren’t available', body: 'We couldn’t load this. Please try again.' },
    empty: {
      allTitle: 'No notifications yet',
      allBody: 'News about your account and consultations will appear here.',
    },
    modal: {
      title: 'Clear all notifications?',
      body: 'This deletes all your system and service notifications. It can’t be undone.',
      cancel: 'Cancel',
      confirm: 'Clear all',
      failed: 'Couldn’t clear your notifications. Please try again.',
    },
  },
};

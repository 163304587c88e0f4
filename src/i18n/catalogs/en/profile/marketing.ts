/**
 * Lets a user choose in English where news and offers may reach them, and words the offers
 * themselves. A failure to load the choices and one to load the offers have separate texts. The
 * conflict text asks the user to look again before retrying, because another device changed the
 * choice; saveError just asks for a retry. Channel keys must be spelled as here, in_app with its
 * underscore.
 */
export const marketing = {
  marketing: {
    title: 'News and offers',
    description:
      'Choose where we may tell you about news and offers. Messages about your orders and your account always reach you.',
    signIn: 'Sign in to choose how you hear about news and offers.',
    loadError: 'Your choices could not be loaded.',
    inboxError: 'News and offers could not be loaded.',
    retry: 'Try again',
    saving: 'Saving…',
    conflict: 'This was changed on another device. Please check it and try again.',
    saveError: 'Your choice could not be saved. Please try again.',
    open: 'Take a look',
    dismiss: 'Not now',
    openError: 'This could not be opened. Please try again.',
    gone: 'This offer is no longer available.',
    channels: {
      email: 'Email',
      push: 'Push notifications',
      popup: 'Pop-ups',
      in_app: 'In-app messages',
      banner: 'Home banners',
    },
  },
};

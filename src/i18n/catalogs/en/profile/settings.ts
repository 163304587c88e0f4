/**
 * Supplies the English texts for the settings list, the language screen and the about page. The
 * about sections are a list without keys, so their order here is their order as data, and a
 * translation must keep whole title and body pairs. When gather joins catalogs, a list counts as
 * one value: a second list under the same key replaces this one instead of adding to it.
 */
export const settings = {
  settings: {
    title: 'Settings',
    rows: {
      accountManagement: 'Account Management',
      messageNotifications: 'Messages',
      marketingNotifications: 'News and offers',
      aboutUs: 'About ORLAVO',
      userAgreement: 'User Agreement',
      privacyPolicy: 'Privacy Policy',
      versionInformation: 'Version',
    },
    logout: 'Sign out',
    confirmLogout: {
      title: 'Sign out?',
      body: 'Your profiles and coins stay with your account.',
    },
    actions: {
      cancel: 'Cancel',
      confirm: 'Sign out',
    },
  },
  languageScreen: {
    title: 'Language',
  },
  about: {
    title: 'About ORLAVO',
    heroTitle: 'ORLAVO',
    heroBody: 'Astrology, tarot and bazi, and people who read them with you.',
    sections: [
      {
        title: 'Made for your own sky',
        body: 'Your daily fortune, charts and readings are worked out from your date, time and place of birth.',
      },
      {
        title: 'Somebody to ask',
        body: 'Talk to our AI characters at any hour, or consult a master in writing or by voice.',
      },
      {
        title: 'Take it to heart, not to the letter',
        body: 'Readings are there to think about and to enjoy. They don’t replace medical, legal or financial advice.',
      },
    ],
  },
};

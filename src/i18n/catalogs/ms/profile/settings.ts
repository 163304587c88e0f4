/**
 * Gives the Malay text for the settings menu, the language screen and the about page. The about
 * sections are an array, so they are read as a whole or by position, and their order here is part
 * of the content. The logout dialog reassures users that their profile and coins stay with the
 * account. The last section says readings do not replace medical, legal or financial advice.
 */
export const settings = {
  settings: {
    title: 'Tetapan',
    rows: {
      accountManagement: 'Pengurusan Akaun',
      messageNotifications: 'Mesej',
      marketingNotifications: 'Berita dan tawaran',
      aboutUs: 'Tentang ORLAVO',
      userAgreement: 'Perjanjian Pengguna',
      privacyPolicy: 'Dasar Privasi',
      versionInformation: 'Versi',
    },
    logout: 'Log keluar',
    confirmLogout: {
      title: 'Log keluar?',
      body: 'Profil dan syiling anda kekal dalam akaun anda.',
    },
    actions: {
      cancel: 'Batal',
      confirm: 'Log keluar',
    },
  },
  languageScreen: {
    title: 'Bahasa',
  },
  about: {
    title: 'Tentang ORLAVO',
    heroTitle: 'ORLAVO',
    heroBody: 'Astrologi, tarot dan bazi, bersama orang yang membacanya dengan anda.',
    sections: [
      {
        title: 'Khas untuk langit anda',
        body: 'Ramalan harian, carta dan bacaan anda dikira daripada tarikh, masa dan tempat lahir anda.',
      },
      {
        title: 'Sentiasa ada tempat bertanya',
        body: 'Berbual dengan watak AI kami pada bila-bila masa, atau rujuk seorang master secara bertulis atau melalui suara.',
      },
      {
        title: 'Hayati, tetapi jangan ikut bulat-bulat',
        body: 'Bacaan adalah untuk direnung dan dinikmati. Ia tidak menggantikan nasihat perubatan, undang-undang atau kewangan.',
      },
    ],
  },
};

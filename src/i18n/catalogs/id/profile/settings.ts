/**
 * Supplies Indonesian text for the settings list, the sign-out question, the language screen and
 * the about page. The sign-out body reassures the user that profile and coins stay with the
 * account. Unlike the other entries, about.sections is an array of title and body pairs, so a
 * reader must fetch it as a list rather than as a string, and its order is the reading order. The
 * last section carries the notice that readings do not replace medical, legal or financial advice.
 */
export const settings = {
  settings: {
    title: 'Pengaturan',
    rows: {
      accountManagement: 'Manajemen Akun',
      messageNotifications: 'Pesan',
      marketingNotifications: 'Kabar dan penawaran',
      aboutUs: 'Tentang ORLAVO',
      userAgreement: 'Perjanjian Pengguna',
      privacyPolicy: 'Kebijakan Privasi',
      versionInformation: 'Versi',
    },
    logout: 'Keluar',
    confirmLogout: {
      title: 'Keluar dari akun?',
      body: 'Profil dan koin Anda tetap tersimpan di akun Anda.',
    },
    actions: {
      cancel: 'Batal',
      confirm: 'Keluar',
    },
  },
  languageScreen: {
    title: 'Bahasa',
  },
  about: {
    title: 'Tentang ORLAVO',
    heroTitle: 'ORLAVO',
    heroBody: 'Astrologi, tarot, dan bazi, bersama orang yang membacanya dengan Anda.',
    sections: [
      {
        title: 'Dibuat untuk langit Anda',
        body: 'Peruntungan harian, bagan, dan pembacaan dihitung dari tanggal, waktu, dan tempat lahir Anda.',
      },
      {
        title: 'Selalu ada tempat bertanya',
        body: 'Mengobrol dengan karakter AI kami kapan saja, atau berkonsultasi dengan seorang ahli lewat tulisan atau suara.',
      },
      {
        title: 'Resapi, jangan ditelan mentah-mentah',
        body: 'Pembacaan ada untuk direnungkan dan dinikmati. Pembacaan tidak menggantikan nasihat medis, hukum, atau keuangan.',
      },
    ],
  },
};

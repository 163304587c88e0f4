/**
 * Supplies Indonesian text for scanning a QR code and for approving a website sign-in with it.
 * Scanning comes first, with texts for camera permission and unreadable codes, followed by a
 * question, a countdown and a result. The notice matters because confirming signs in the browser
 * that showed the code. Expired, used and already claimed codes all call for a new code, while the
 * network text asks for a rescan only if the website is not signed in, since a lost answer leaves
 * the outcome unknown. With seconds at 30 the countdown reads "Berakhir dalam 30 detik".
 */
export const scanner = {
  scanner: {
    title: 'Pindai',
    accessibility: { back: 'Kembali', scanFrame: 'Tempatkan kode QR di dalam bingkai ini' },
    permission: {
      loading: 'Menunggu kamera...',
      denied: 'ORLAVO memerlukan kamera untuk membaca kode QR.',
      byHand: 'Izinkan kamera di pengaturan situs atau aplikasi, lalu coba lagi.',
    },
    actions: { allowCamera: 'Izinkan kamera', openSettings: 'Buka pengaturan' },
    errors: {
      cameraUnavailable:
        'Kamera tidak dapat dinyalakan. Tutup aplikasi lain yang memakainya, lalu buka halaman ini lagi.',
      session: 'Sesi Anda sudah berakhir. Masuk, lalu pindai kodenya lagi.',
      invalidQr: 'ORLAVO tidak dapat membuka kode ini.',
    },
  },
  webLogin: {
    title: 'Masuk di web',
    question: 'Masuk ke situs web kami?',
    success: 'Anda sudah masuk di web',
    notice:
      'Lanjutkan hanya jika Anda sendiri yang membuka situs web itu. Browser tersebut akan masuk sebagai Anda.',
    expires: 'Berakhir dalam {{seconds}} detik',
    confirm: 'Masuk',
    cancel: 'Batal',
    errors: {
      expired: 'Kode ini sudah kedaluwarsa. Pindai kode baru di situs web.',
      conflict: 'Kode ini sudah dipakai. Pindai kode baru di situs web.',
      owner: 'Akun lain sudah memindai kode ini. Pindai kode baru di situs web.',
      account: 'Akun ini tidak dapat masuk di web. Silakan hubungi dukungan.',
      unavailable: 'Masuk di web belum dibuka untuk akun Anda.',
      network: 'Tidak ada jawaban. Jika situs web belum masuk, pindai kodenya lagi.',
    },
  },
};

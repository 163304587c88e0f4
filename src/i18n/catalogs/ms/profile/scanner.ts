/**
 * Supplies the Malay text for scanning a QR code and for approving a web login with it. The login
 * notice warns that the browser will be signed in as the user. Expired, used and already claimed
 * codes have separate messages, yet all three ask for a new code. `network` differs because the
 * outcome is unknown: it asks for another scan just if the website has not signed in.
 */
export const scanner = {
  scanner: {
    title: 'Imbas',
    accessibility: { back: 'Kembali', scanFrame: 'Letakkan kod QR di dalam bingkai ini' },
    permission: {
      loading: 'Menunggu kamera...',
      denied: 'ORLAVO memerlukan kamera untuk membaca kod QR.',
      byHand: 'Benarkan kamera dalam tetapan laman atau aplikasi, kemudian cuba lagi.',
    },
    actions: { allowCamera: 'Benarkan kamera', openSettings: 'Buka tetapan' },
    errors: {
      cameraUnavailable:
        'Kamera tidak dapat dimulakan. Tutup aplikasi lain yang menggunakannya, kemudian buka halaman ini semula.',
      session: 'Sesi anda telah tamat. Log masuk, kemudian imbas kod itu semula.',
      invalidQr: 'ORLAVO tidak dapat membuka kod ini.',
    },
  },
  webLogin: {
    title: 'Log masuk web',
    question: 'Log masuk ke laman web kami?',
    success: 'Anda telah log masuk di web',
    notice:
      'Teruskan hanya jika anda sendiri yang membuka laman web itu. Pelayar tersebut akan log masuk sebagai anda.',
    expires: 'Tamat dalam {{seconds}} saat',
    confirm: 'Log masuk',
    cancel: 'Batal',
    errors: {
      expired: 'Kod ini telah tamat tempoh. Imbas kod baharu di laman web.',
      conflict: 'Kod ini telah digunakan. Imbas kod baharu di laman web.',
      owner: 'Akaun lain telah mengimbas kod ini. Imbas kod baharu di laman web.',
      account: 'Akaun ini tidak boleh log masuk di web. Sila hubungi sokongan.',
      unavailable: 'Log masuk web belum dibuka untuk akaun anda.',
      network: 'Tiada jawapan diterima. Jika laman web belum log masuk, imbas kodnya semula.',
    },
  },
};

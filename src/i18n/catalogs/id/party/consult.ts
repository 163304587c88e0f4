export const consult = {
  detail: {
    follow: {
      errorTitle: 'Tidak dapat memperbarui',
      errorBody: 'Silakan coba sebentar lagi.',
    },
    profilePopup: {
      viewProfile: 'Lihat profil',
      country: {
        china: 'Tiongkok',
        malaysia: 'Malaysia',
      },
    },
    states: {
      loading: 'Memuat...',
    },
    safety: {
      reportUserModalTitle: 'Laporkan pengguna ini',
      reportReason: {
        suspected_fraud: 'Dugaan penipuan',
      },
    },
    textChat: {
      placeholder: 'Tulis pertanyaan Anda',
      sending: 'Mengirim...',
      retry: 'Coba lagi',
      errorBody: 'Konsultasi ini tidak dapat dibuka. Silakan coba lagi.',
      selfBody: 'Anda tidak dapat berkonsultasi dengan diri sendiri.',
      profileRequired: 'Lengkapi profil kelahiran Anda sebelum memulai.',
      composer: {
        selectProfile: 'Pilih profil',
      },
      consult: {
        title: 'Konsultasi Teks',
        pricePerSession: '{{price}} / sesi',
        questionRequired: 'Tulis pertanyaan Anda dulu.',
        paymentMethod: 'Metode pembayaran',
        orlavocoin: 'ORLAVO Coins',
        balance: 'Saldo',
        noticeTitle: 'Perlu diketahui',
        relatedRules: 'Aturan konsultasi',
        consultNow: 'Konsultasi Sekarang',
        noticeOne: 'Anda membayar sekali untuk seluruh konsultasi saat pertanyaan dikirim.',
        noticeTwo: 'Jika ahli tidak membalas tepat waktu, koin Anda dikembalikan.',
        noticeThree: 'Ahli dapat melihat profil kelahiran yang Anda pilih.',
        noticeFour: 'Konsultasi berakhir saat jatah balasan atau waktunya habis.',
      },
    },
    voiceConsult: {
      pageTitle: 'Konsultasi Suara',
      paymentTitle: 'Metode pembayaran',
      orlavocoin: 'ORLAVO Coins',
      balance: 'Saldo: {{amount}}',
      noticeTitle: 'Perlu diketahui',
      agreementPrefix: 'Dengan menelepon, Anda menyetujui ',
      agreementName: 'Perjanjian Konsultasi Suara',
      agreementSuffix: '.',
      consultNow: 'Konsultasi Sekarang',
      noticeOne: 'Biaya dihitung hanya setelah panggilan tersambung.',
      noticeTwo: 'Koin dipotong selama panggilan sesuai harga yang tertera.',
      noticeThree: 'Panggilan berakhir saat koin habis. Anda dapat menutupnya kapan saja.',
      noticeFour: 'Jangan bagikan kata sandi atau membayar siapa pun di luar ORLAVO.',
    },
    consult: {
      unavailable: 'Ahli ini sedang tidak dapat menerima konsultasi jenis ini.',
    },
  },
};

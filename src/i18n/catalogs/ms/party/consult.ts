export const consult = {
  detail: {
    follow: {
      errorTitle: 'Tidak dapat mengemas kini',
      errorBody: 'Sila cuba sebentar lagi.',
    },
    profilePopup: {
      viewProfile: 'Lihat profil',
      country: {
        china: 'China',
        malaysia: 'Malaysia',
      },
    },
    states: {
      loading: 'Memuatkan...',
    },
    safety: {
      reportUserModalTitle: 'Laporkan pengguna ini',
      reportReason: {
        suspected_fraud: 'Disyaki menipu',
      },
    },
    textChat: {
      placeholder: 'Tulis soalan anda',
      sending: 'Menghantar...',
      retry: 'Cuba lagi',
      errorBody: 'Konsultasi ini tidak dapat dibuka. Sila cuba lagi.',
      selfBody: 'Anda tidak boleh berkonsultasi dengan diri sendiri.',
      profileRequired: 'Lengkapkan profil kelahiran anda sebelum bermula.',
      composer: {
        selectProfile: 'Pilih profil',
      },
      consult: {
        title: 'Konsultasi Teks',
        pricePerSession: '{{price}} / sesi',
        questionRequired: 'Tulis soalan anda dahulu.',
        paymentMethod: 'Kaedah bayaran',
        orlavocoin: 'ORLAVO Coins',
        balance: 'Baki',
        noticeTitle: 'Perlu tahu',
        relatedRules: 'Peraturan konsultasi',
        consultNow: 'Konsultasi Sekarang',
        noticeOne: 'Anda membayar sekali untuk seluruh konsultasi apabila soalan dihantar.',
        noticeTwo: 'Jika master tidak membalas tepat pada masanya, syiling anda dikembalikan.',
        noticeThree: 'Master dapat melihat profil kelahiran yang anda pilih.',
        noticeFour: 'Konsultasi tamat apabila balasan atau masanya habis.',
      },
    },
    voiceConsult: {
      pageTitle: 'Konsultasi Suara',
      paymentTitle: 'Kaedah bayaran',
      orlavocoin: 'ORLAVO Coins',
      balance: 'Baki: {{amount}}',
      noticeTitle: 'Perlu tahu',
      agreementPrefix: 'Dengan menelefon, anda bersetuju dengan ',
      agreementName: 'Perjanjian Konsultasi Suara',
      agreementSuffix: '.',
      consultNow: 'Konsultasi Sekarang',
      noticeOne: 'Caj bermula hanya selepas panggilan disambungkan.',
      noticeTwo: 'Syiling dicaj sepanjang panggilan pada harga yang tertera.',
      noticeThree: 'Panggilan tamat apabila syiling habis. Anda boleh menamatkannya bila-bila masa.',
      noticeFour: 'Jangan kongsi kata laluan atau membayar sesiapa di luar ORLAVO.',
    },
    consult: {
      unavailable: 'Master ini tidak dapat menerima konsultasi jenis ini sekarang.',
    },
  },
};

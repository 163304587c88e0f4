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
      errorBody: 'Rundingan ini tidak dapat dibuka. Sila cuba lagi.',
      selfBody: 'Anda tidak boleh berunding dengan diri sendiri.',
      profileRequired: 'Lengkapkan profil kelahiran anda sebelum bermula.',
      composer: {
        selectProfile: 'Pilih profil',
      },
      consult: {
        title: 'Rundingan Teks',
        pricePerSession: '{{price}} / sesi',
        questionRequired: 'Tulis soalan anda dahulu.',
        paymentMethod: 'Kaedah bayaran',
        orlavocoin: 'Syiling ORLAVO',
        balance: 'Baki',
        noticeTitle: 'Perlu tahu',
        relatedRules: 'Peraturan rundingan',
        consultNow: 'Runding Sekarang',
        noticeOne: 'Anda membayar sekali untuk seluruh rundingan apabila soalan dihantar.',
        noticeTwo: 'Jika master tidak membalas tepat pada masanya, syiling anda dikembalikan.',
        noticeThree: 'Master dapat melihat profil kelahiran yang anda pilih.',
        noticeFour: 'Rundingan tamat apabila balasan atau masanya habis.',
      },
    },
    voiceConsult: {
      pageTitle: 'Rundingan Suara',
      paymentTitle: 'Kaedah bayaran',
      orlavocoin: 'Syiling ORLAVO',
      balance: 'Baki: {{amount}}',
      noticeTitle: 'Perlu tahu',
      agreementPrefix: 'Dengan menelefon, anda bersetuju dengan ',
      agreementName: 'Perjanjian Rundingan Suara',
      agreementSuffix: '.',
      consultNow: 'Runding Sekarang',
      noticeOne: 'Caj bermula hanya selepas panggilan disambungkan.',
      noticeTwo: 'Syiling dicaj sepanjang panggilan pada harga yang tertera.',
      noticeThree: 'Panggilan tamat apabila syiling habis. Anda boleh menamatkannya bila-bila masa.',
      noticeFour: 'Jangan kongsi kata laluan atau membayar sesiapa di luar ORLAVO.',
    },
    consult: {
      unavailable: 'Master ini tidak dapat menerima rundingan jenis ini sekarang.',
    },
  },
};

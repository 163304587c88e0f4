/**
 * Supplies the Malay text for a voice call from invitation to summary, grouped by stage:
 * `invitation` for ringing, `connection` for the link state, `room` for the call itself and
 * `summary` for afterwards. Incoming calls have newcomer and standard wording, and a trial of 5
 * minutes reads "Panggilan Percubaan 5 Minit". Errors about live rooms differ by role, since a
 * host must end the room while a visitor just leaves it. A blocked microphone has two hints: one
 * points to system settings, the other tells the user to allow it by hand.
 */
export const realtimeCall = {
  invitation: {
    actions: {
      accept: 'Terima',
      cancel: 'Batal',
      expand: 'Buka',
      minimize: 'Kecilkan',
      reportAndBlock: 'Lapor dan sekat',
      reject: 'Tolak',
      ok: 'OK',
    },
    errors: {
      personalProfileRequired: 'Lengkapkan profil peribadi anda sebelum memulakan konsultasi suara.',
      acceptFailed: 'Panggilan ini tidak dapat dijawab sekarang.',
      acceptFailedTitle: 'Tidak dapat menjawab',
      closeLiveBeforeAccept: 'Tamatkan bilik langsung sebelum menjawab panggilan ini.',
      hostLiveBusy: 'Hos sedang bersiaran dan tidak dapat menjawab sekarang.',
      leaveLiveFailed:
        'Tidak dapat keluar dari bilik langsung. Cuba lagi sebelum memulakan konsultasi suara.',
      leaveLiveBeforeAccept: 'Keluar dari bilik langsung sebelum menjawab panggilan ini.',
      cancelFailed: 'Panggilan ini tidak dapat dibatalkan sekarang.',
      connectFailed: 'Tidak dapat bersambung ke perkhidmatan panggilan.',
      rejectFailed: 'Panggilan ini tidak dapat ditolak sekarang.',
    },
    incoming: {
      answerCall: 'Jawab Panggilan',
      missedCallDisclaimer: 'Kerap terlepas panggilan boleh menjejaskan permintaan yang anda terima kelak.',
      newcomerServiceBody: 'Pengguna ini menggunakan manfaat khas pengguna baharu.',
      newcomerServiceTitle: 'Panggilan Percubaan {{minutes}} Minit',
      newcomerTitle: 'Pengguna Baharu Menghubungi Anda',
      responseWithin: 'Sila jawab dalam {{minutes}} minit',
      standardServiceBody: 'Kadar konsultasi biasa dikenakan',
      standardServiceTitle: 'Konsultasi Profesional 1V1',
      standardTitle: 'Permintaan Panggilan Suara 1V1',
      reportBody: 'Laporkan pemanggil ini dan sekat panggilan seterusnya?',
      reportSuccessTitle: 'Pemanggil disekat',
      reportSuccess: 'Pemanggil telah dilaporkan dan disekat.',
      reportErrorTitle: 'Tidak dapat melaporkan',
      reportError: 'Pemanggil ini tidak dapat dilaporkan dan disekat sekarang.',
    },
    outgoing: {
      title: 'Menunggu guru menjawab',
      subtitle: 'Menunggu jawapan...',
      pauseHoldMusic: 'Jeda muzik',
      resumeHoldMusic: 'Sambung muzik',
      windowBody: 'Anda boleh terus melayari sambil menunggu jawapan.',
      endedTitle: 'Panggilan tamat',
      endedBody: 'Pihak sana tidak menyertai panggilan ini, jadi bilik menunggu telah ditutup.',
    },
  },
  status: {
    waitingTitle: 'Menunggu pihak satu lagi',
    permissionSettingsTitle: 'Akses mikrofon diperlukan',
    permissionSettingsHint:
      'Akses mikrofon dimatikan untuk aplikasi ini. Buka tetapan sistem dan benarkannya sebelum menyertai panggilan semula.',
    permissionSettingsByHand: 'Benarkan mikrofon dalam tetapan laman atau aplikasi, kemudian cuba lagi.',
  },
  actions: {
    openSettings: 'Buka Tetapan',
  },
  screen: {
    title: 'Bilik Panggilan',
  },
  chat: {
    sendPlaceholder: 'Taip mesej',
    participantYou: 'Anda',
    participantPeer: 'Peserta lain',
  },
  meta: {
    callTimer: 'Masa panggilan',
  },
  connection: {
    connecting: 'Menyambung',
    connected: 'Disambungkan',
    ending: 'Menamatkan',
    ended: 'Tamat',
    error: 'Ralat',
  },
  a11y: {
    leaveCall: 'Tinggalkan panggilan dan kembali',
    mute: 'Senyapkan mikrofon',
    unmute: 'Hidupkan mikrofon',
    chatInput: 'Ruang mesej sembang',
  },
  room: {
    chatPlaceholderTitle: 'Selamat datang ke saluran saya',
    chatPlaceholderBody:
      'Helo, saya dalam panggilan suara. Hantar mesej di bawah dan mesej terkini akan dipaparkan di sini.',
    imageMessageLabel: 'Imej',
    imagePreviewA11y: 'Buka imej sembang',
    imagePreviewDismissA11y: 'Tutup imej sembang',
    captionTitle: 'Sari Kata Langsung',
    captionStatusFailed: 'Sari kata tidak tersedia sekarang',
    captionWaiting: 'Sari kata akan muncul di sini apabila suara dikesan.',
    masterFallbackName: 'Guru',
    chartNotSent: 'Carta tidak dapat dihantar. Ia akan disertakan dengan mesej anda yang seterusnya.',
    failure: {
      gone: 'Panggilan ini telah tamat atau tidak lagi tersedia.',
      connection: 'Panggilan tidak dapat disambungkan.',
    },
    exitConfirmation: {
      title: 'Tinggalkan bilik?',
      body: 'Adakah anda pasti mahu meninggalkan bilik ini?',
      cancel: 'Batal',
      confirm: 'Keluar',
    },
    billing: {
      balance: 'Baki semasa: {{count}}',
      consumed: 'Digunakan: {{count}} ORLAVO Coins',
      timeRemaining: 'Baki masa tempoh ini: {{value}}',
    },
  },
  summary: {
    title: 'Ringkasan Konsultasi',
    a11y: {
      back: 'Kembali dari ringkasan konsultasi',
    },
    actions: {
      back: 'Kembali',
    },
    rows: {
      connectedTime: 'Masa Panggilan',
      couponDuration: 'Tempoh Kupon',
      billingRule: 'Kadar Caj',
      totalCost: 'Jumlah Kos',
    },
    states: {
      loading: 'Memuatkan ringkasan konsultasi...',
      missing: 'Ringkasan konsultasi ini tidak lagi tersedia.',
    },
    units: {
      coins: 'ORLAVO Coins',
      minutes: 'minit',
    },
  },
};

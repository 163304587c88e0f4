/**
 * Supplies Indonesian text for a voice consultation from invitation through call to summary. Its
 * groups sit at the root under general names such as status and actions, so merging it with
 * another root-level catalog could overwrite entries. Live-room errors distinguish ending a room
 * from leaving one. The {{minutes}} placeholder is a trial length in newcomerServiceTitle but an
 * answer deadline in responseWithin: 10 gives "Panggilan Uji Coba 10 Menit" in the first. Unlike
 * the coin counts, timeRemaining has no unit, so its value must arrive already formatted. Summary
 * units are separate words to place beside numbers.
 */
export const realtimeCall = {
  invitation: {
    actions: {
      accept: 'Terima',
      cancel: 'Batal',
      expand: 'Buka',
      minimize: 'Perkecil',
      reportAndBlock: 'Laporkan dan blokir',
      reject: 'Tolak',
      ok: 'OK',
    },
    errors: {
      personalProfileRequired: 'Lengkapi profil pribadi Anda sebelum memulai konsultasi suara.',
      acceptFailed: 'Panggilan ini tidak dapat dijawab sekarang.',
      acceptFailedTitle: 'Tidak dapat menjawab',
      closeLiveBeforeAccept: 'Akhiri ruang live sebelum menjawab panggilan ini.',
      hostLiveBusy: 'Host sedang live dan tidak dapat menjawab sekarang.',
      leaveLiveFailed: 'Tidak dapat keluar dari ruang live. Coba lagi sebelum memulai konsultasi suara.',
      leaveLiveBeforeAccept: 'Keluar dari ruang live sebelum menjawab panggilan ini.',
      cancelFailed: 'Panggilan ini tidak dapat dibatalkan sekarang.',
      connectFailed: 'Tidak dapat terhubung ke layanan panggilan.',
      rejectFailed: 'Panggilan ini tidak dapat ditolak sekarang.',
    },
    incoming: {
      answerCall: 'Jawab Panggilan',
      missedCallDisclaimer:
        'Sering melewatkan panggilan dapat memengaruhi permintaan yang Anda terima nanti.',
      newcomerServiceBody: 'Pengguna ini memakai manfaat khusus pengguna baru.',
      newcomerServiceTitle: 'Panggilan Uji Coba {{minutes}} Menit',
      newcomerTitle: 'Pengguna Baru Menelepon Anda',
      responseWithin: 'Harap jawab dalam {{minutes}} menit',
      standardServiceBody: 'Berlaku tarif konsultasi standar',
      standardServiceTitle: 'Konsultasi Profesional 1V1',
      standardTitle: 'Permintaan Panggilan Suara 1V1',
      reportBody: 'Laporkan penelepon ini dan blokir panggilan berikutnya?',
      reportSuccessTitle: 'Penelepon diblokir',
      reportSuccess: 'Penelepon telah dilaporkan dan diblokir.',
      reportErrorTitle: 'Tidak dapat melaporkan',
      reportError: 'Penelepon ini tidak dapat dilaporkan dan diblokir sekarang.',
    },
    outgoing: {
      title: 'Menunggu master menjawab',
      subtitle: 'Menunggu jawaban...',
      pauseHoldMusic: 'Jeda musik',
      resumeHoldMusic: 'Lanjutkan musik',
      windowBody: 'Anda bisa terus menjelajah sambil menunggu jawaban.',
      endedTitle: 'Panggilan berakhir',
      endedBody: 'Pihak lain tidak bergabung, jadi ruang tunggu telah ditutup.',
    },
  },
  status: {
    waitingTitle: 'Menunggu pihak lain',
    permissionSettingsTitle: 'Perlu akses mikrofon',
    permissionSettingsHint:
      'Akses mikrofon dinonaktifkan untuk aplikasi ini. Buka pengaturan sistem dan izinkan sebelum bergabung kembali.',
    permissionSettingsByHand: 'Izinkan mikrofon di pengaturan situs atau aplikasi, lalu coba lagi.',
  },
  actions: {
    openSettings: 'Buka Pengaturan',
  },
  screen: {
    title: 'Ruang Panggilan',
  },
  chat: {
    sendPlaceholder: 'Ketik pesan',
    participantYou: 'Anda',
    participantPeer: 'Peserta lain',
  },
  meta: {
    callTimer: 'Waktu panggilan',
  },
  connection: {
    connecting: 'Menghubungkan',
    connected: 'Terhubung',
    ending: 'Mengakhiri',
    ended: 'Berakhir',
    error: 'Gagal',
  },
  a11y: {
    leaveCall: 'Tinggalkan panggilan dan kembali',
    mute: 'Matikan mikrofon',
    unmute: 'Nyalakan mikrofon',
    chatInput: 'Kolom pesan obrolan',
  },
  room: {
    chatPlaceholderTitle: 'Selamat datang di kanal saya',
    chatPlaceholderBody:
      'Halo, saya sedang dalam panggilan suara. Kirim pesan di bawah dan pesan terbaru akan muncul di sini.',
    imageMessageLabel: 'Gambar',
    imagePreviewA11y: 'Buka gambar obrolan',
    imagePreviewDismissA11y: 'Tutup gambar obrolan',
    captionTitle: 'Teks Langsung',
    captionStatusFailed: 'Teks langsung sedang tidak tersedia',
    captionWaiting: 'Teks akan muncul di sini saat suara terdeteksi.',
    masterFallbackName: 'Master',
    chartNotSent: 'Bagan gagal dikirim. Bagan akan ikut bersama pesan Anda berikutnya.',
    failure: {
      gone: 'Panggilan ini sudah berakhir atau tidak tersedia lagi.',
      connection: 'Panggilan tidak dapat dihubungkan.',
    },
    exitConfirmation: {
      title: 'Tinggalkan ruang?',
      body: 'Yakin ingin meninggalkan ruang ini?',
      cancel: 'Batal',
      confirm: 'Keluar',
    },
    billing: {
      balance: 'Saldo saat ini: {{count}}',
      consumed: 'Terpakai: {{count}} ORLAVO Coins',
      timeRemaining: 'Sisa waktu periode ini: {{value}}',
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
      connectedTime: 'Durasi Panggilan',
      couponDuration: 'Durasi Kupon',
      billingRule: 'Tarif',
      totalCost: 'Total Biaya',
    },
    states: {
      loading: 'Memuat ringkasan konsultasi...',
      missing: 'Ringkasan konsultasi ini tidak tersedia lagi.',
    },
    units: {
      coins: 'ORLAVO Coins',
      minutes: 'menit',
    },
  },
};

/**
 * Words the points centre: daily check-in, tasks, claiming and the rules page. A task moves from
 * its own cta to claimButton and then to completed, and the errors follow the same steps with
 * separate texts for check-in, start and claim. streakLabelDay is just the number, so its caption
 * comes from streakLabelPrefix, while rewardStatuses.day with day 3 gives "Hari 3". The rule
 * bodies pack headings and paragraphs into one string split by \n, so the line breaks must survive
 * display. They also promise a seven-day calendar, same-day claiming and a streak reset after a
 * missed day, which must match actual behaviour.
 */
export const points = {
  pointsCenter: {
    screenTitle: 'Pusat Poin',
    back: 'Kembali',
    instructionsButton: 'Aturan',
    loading: 'Memuat poinmu…',
    myOrlavocoins: 'Poin saya',
    streakLabelPrefix: 'Hari berturut-turut',
    streakLabelDay: '{{days}}',
    signInButton: 'Check-in',
    checkedInButton: 'Sudah check-in hari ini',
    rewardStatuses: {
      day: 'Hari {{day}}',
      signed: 'Sudah',
    },
    taskCenterTitle: 'Tugas hari ini',
    taskCenterSubtitle: 'Mulai di sini, lalu kembali untuk mengambil poin',
    tasks: {
      liveRoomVisit: {
        title: 'Kunjungi ruang',
        description: 'Masuk ke ruang live atau ruang suara',
        cta: 'Buka',
      },
      masterProfileVisit: {
        title: 'Kenali ahli',
        description: 'Buka profil seorang ahli',
        cta: 'Buka',
      },
      dailyReading: {
        title: 'Bacaan harian',
        description: 'Baca artikel dari beranda',
        cta: 'Baca',
      },
    },
    claimButton: 'Ambil',
    completed: 'Diambil',
    rewardModal: {
      title: 'Hebat!',
      rewardLabel: 'Poin',
      ok: 'Oke',
    },
    errors: {
      checkIn: 'Gagal check-in. Silakan coba lagi.',
      start: 'Tugas gagal dimulai. Silakan coba lagi.',
      claim: 'Poin gagal diambil. Silakan coba lagi.',
    },
    instructionsScreenTitle: 'Aturan',
    instructions: {
      items: {
        core: {
          title: 'Mengumpulkan poin',
          body: '【Check-in】\nCheck-in sekali sehari. Kalender menunjukkan hadiah untuk tujuh hari.\n【Tugas】\nMulai tugas di Pusat Poin, selesaikan, lalu kembali untuk mengambil poin. Kunjungan sebelumnya tidak dihitung.',
        },
        expiry: {
          title: 'Masa berlaku',
          body: 'Tugas berganti setiap hari, jadi ambil poin pada hari yang sama.\nJika terlewat sehari, hitungan dimulai lagi.',
        },
        upgrade: {
          title: 'Perubahan',
          body: 'Tugas dan hadiah dapat berubah. Pusat Poin selalu menampilkan yang terbaru.',
        },
      },
      signature: 'Tim ORLAVO',
      footnote: 'Poin bukan ORLAVO Coins dan tidak bernilai tunai.',
    },
  },
};

/**
 * Supplies the text for daily check-in, tasks and the rules of earning points. The wording fixes
 * an order the task flow has to honour: start a task in the centre, complete it, then return to
 * claim, since visits made before starting do not count. It also says that tasks change daily and
 * that a missed day restarts the streak. The streak label comes in two pieces, a prefix and a bare
 * day count, while a reward day is one string: day 3 reads "Hari 3". Rule bodies carry their own
 * line breaks and bracketed headings. myOrlavocoins labels points, which the footnote separates
 * from coins.
 */
export const points = {
  pointsCenter: {
    screenTitle: 'Pusat Mata',
    back: 'Kembali',
    instructionsButton: 'Peraturan',
    loading: 'Memuatkan mata anda…',
    myOrlavocoins: 'Mata saya',
    streakLabelPrefix: 'Hari berturut-turut',
    streakLabelDay: '{{days}}',
    signInButton: 'Daftar hadir',
    checkedInButton: 'Sudah hadir hari ini',
    rewardStatuses: {
      day: 'Hari {{day}}',
      signed: 'Siap',
    },
    taskCenterTitle: 'Tugasan hari ini',
    taskCenterSubtitle: 'Mulakan di sini, kemudian kembali untuk menebus mata',
    tasks: {
      liveRoomVisit: {
        title: 'Lawati bilik',
        description: 'Sertai bilik siaran atau bilik suara',
        cta: 'Pergi',
      },
      masterProfileVisit: {
        title: 'Kenali master',
        description: 'Buka profil seorang master',
        cta: 'Pergi',
      },
      dailyReading: {
        title: 'Bacaan harian',
        description: 'Baca artikel dari laman utama',
        cta: 'Baca',
      },
    },
    claimButton: 'Tebus',
    completed: 'Ditebus',
    rewardModal: {
      title: 'Syabas!',
      rewardLabel: 'Mata',
      ok: 'OK',
    },
    errors: {
      checkIn: 'Gagal daftar hadir. Sila cuba lagi.',
      start: 'Tugasan gagal dimulakan. Sila cuba lagi.',
      claim: 'Mata gagal ditebus. Sila cuba lagi.',
    },
    instructionsScreenTitle: 'Peraturan',
    instructions: {
      items: {
        core: {
          title: 'Mengumpul mata',
          body: '【Daftar hadir】\nDaftar hadir sekali sehari. Kalendar menunjukkan ganjaran bagi tujuh hari.\n【Tugasan】\nMulakan tugasan di Pusat Mata, selesaikannya, kemudian kembali untuk menebus mata. Lawatan sebelum itu tidak dikira.',
        },
        expiry: {
          title: 'Tempoh sah',
          body: 'Tugasan bertukar setiap hari, jadi tebus mata pada hari yang sama.\nJika terlepas sehari, kiraan bermula semula.',
        },
        upgrade: {
          title: 'Perubahan',
          body: 'Tugasan dan ganjaran mungkin berubah. Pusat Mata sentiasa menunjukkan yang terkini.',
        },
      },
      signature: 'Pasukan ORLAVO',
      footnote: 'Mata bukan ORLAVO Coins dan tiada nilai tunai.',
    },
  },
};

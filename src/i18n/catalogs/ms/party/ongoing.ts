/**
 * Labels the list of running consultations in Malay, with separate lines for a first reply still
 * awaited, an active chat and an active call. `timeLeft` adds no padding, so 2 hours and 5 minutes
 * read "Tinggal 2j 5m".
 */
export const ongoing = {
  ongoingConsultations: {
    title: 'Konsultasi Sedang Berjalan',
    entryTitle: 'Konsultasi sedang berjalan',
    loading: 'Memuatkan konsultasi...',
    empty: 'Tiada konsultasi yang berjalan sekarang.',
    error: 'Konsultasi anda tidak dapat dimuatkan.',
    firstReplyPending: 'Menunggu balasan pertama',
    waitingBody: 'Master akan membalas sebentar lagi.',
    textActiveBody: 'Ketik untuk meneruskan sembang.',
    voiceActive: 'Panggilan suara sedang berjalan',
    timeLeft: 'Tinggal {{hours}}j {{minutes}}m',
    backA11y: 'Kembali',
  },
};

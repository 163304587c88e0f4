/**
 * Describes consultations in progress, with separate bodies for waiting on a first reply, an
 * active text chat and a live call. timeLeft with hours 1 and minutes 5 reads "Sisa 1j 5m"; it has
 * no day unit, so longer spans must be given in hours.
 */
export const ongoing = {
  ongoingConsultations: {
    title: 'Konsultasi Berlangsung',
    entryTitle: 'Konsultasi sedang berlangsung',
    loading: 'Memuat konsultasi...',
    empty: 'Tidak ada konsultasi yang berlangsung saat ini.',
    error: 'Konsultasi Anda tidak dapat dimuat.',
    firstReplyPending: 'Menunggu balasan pertama',
    waitingBody: 'Ahli akan segera membalas.',
    textActiveBody: 'Ketuk untuk melanjutkan obrolan.',
    voiceActive: 'Panggilan suara sedang berlangsung',
    timeLeft: 'Sisa {{hours}}j {{minutes}}m',
    backA11y: 'Kembali',
  },
};

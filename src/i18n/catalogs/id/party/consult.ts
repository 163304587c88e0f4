/**
 * Sets out the notices for text and voice consultations, plus the message for an expert who can't
 * take the chosen kind. The two lists are not interchangeable: text is paid once when the question
 * is sent, with coins returned if no timely reply comes, while voice deducts coins during a
 * connected call. They must stay true to the billing rules.
 */
export const consult = {
  detail: {
    consult: {
      unavailable: 'Ahli ini sedang tidak dapat menerima konsultasi jenis ini.',
    },
    textChat: {
      consult: {
        noticeOne: 'Anda membayar sekali untuk seluruh konsultasi saat pertanyaan dikirim.',
        noticeTwo: 'Jika ahli tidak membalas tepat waktu, koin Anda dikembalikan.',
        noticeThree: 'Ahli dapat melihat profil kelahiran yang Anda pilih.',
        noticeFour: 'Konsultasi berakhir saat jatah balasan atau waktunya habis.',
      },
    },
    voiceConsult: {
      noticeOne: 'Biaya dihitung hanya setelah panggilan tersambung.',
      noticeTwo: 'Koin dipotong selama panggilan sesuai harga yang tertera.',
      noticeThree: 'Panggilan berakhir saat koin habis. Anda dapat menutupnya kapan saja.',
      noticeFour: 'Jangan bagikan kata sandi atau membayar siapa pun di luar ORLAVO.',
    },
  },
};

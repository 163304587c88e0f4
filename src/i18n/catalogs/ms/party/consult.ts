/**
 * Holds the Malay notices shown around a paid consultation with a master, split between written
 * and voice ones. The two sets state different charging rules: text is paid once when the question
 * is sent and refunded if no reply arrives in time, while voice is charged from connection until
 * the call ends.
 */
export const consult = {
  detail: {
    consult: {
      unavailable: 'Master ini tidak dapat menerima konsultasi jenis ini sekarang.',
    },
    textChat: {
      consult: {
        noticeOne: 'Anda membayar sekali untuk seluruh konsultasi apabila soalan dihantar.',
        noticeTwo: 'Jika master tidak membalas tepat pada masanya, syiling anda dikembalikan.',
        noticeThree: 'Master dapat melihat profil kelahiran yang anda pilih.',
        noticeFour: 'Konsultasi tamat apabila balasan atau masanya habis.',
      },
    },
    voiceConsult: {
      noticeOne: 'Caj bermula hanya selepas panggilan disambungkan.',
      noticeTwo: 'Syiling dicaj sepanjang panggilan pada harga yang tertera.',
      noticeThree: 'Panggilan tamat apabila syiling habis. Anda boleh menamatkannya bila-bila masa.',
      noticeFour: 'Jangan kongsi kata laluan atau membayar sesiapa di luar ORLAVO.',
    },
  },
};

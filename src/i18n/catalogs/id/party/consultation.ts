/*
 * Provides the expert page's wording for calling, following, reviewing and reporting, with
 * specialties reused from the shared master labels. Its detail key is also the top level of the
 * consult and master-detail catalogs. The three fill different leaves, some within the same groups
 * such as review and safety, so combining them needs a deep merge; a shallow one would keep just
 * the last detail object.
 */
import { idMasterLabels } from '../../../labels/id';

/**
 * Some strings are fragments: " thn" starts with a space so that 8 becomes "8 thn", and perMinute
 * starts with a slash to follow a price. The _other ending in estimatedBody_other is a plural
 * form, and count 12 yields "sekitar 12 menit". actions.unfollow shows the current state,
 * "Mengikuti", while a11y.unfollow names the action of stopping. Report reason keys mix plain
 * words and snake_case, as in sexual_content, and must match the codes used for lookup.
 */
export const consultation = {
  detail: {
    fallbackTitle: 'Ahli',
    voiceCall: {
      connecting: 'Menghubungkan...',
      confirmButton: 'Telepon sekarang',
      estimatedTitle: 'Mulai panggilan suara?',
      price: 'Panggilan ini seharga {{unitCoins}} koin {{stepUnit}}.',
      estimatedBody_other: 'Saldo Anda cukup untuk sekitar {{count}} menit.',
      existingOrderTitle: 'Lanjutkan konsultasi Anda?',
      existingOrderBody: 'Anda masih punya konsultasi suara yang terbuka dengan ahli ini.',
      selfBody: 'Anda tidak bisa menelepon diri sendiri.',
      pendingBody: 'Anda sedang menelepon seseorang. Akhiri panggilan itu dulu.',
      busyBody: 'Ahli ini sedang sibuk. Silakan coba lagi nanti.',
      errorBody: 'Panggilan tidak dapat dimulai. Silakan coba lagi.',
    },
    a11y: {
      back: 'Kembali',
      follow: 'Ikuti {{name}}',
      unfollow: 'Berhenti mengikuti {{name}}',
    },
    actions: {
      follow: 'Ikuti',
      unfollow: 'Mengikuti',
    },
    badges: {
      online: 'Online',
      busy: 'Sibuk',
      offline: 'Offline',
    },
    methods: {
      textChat: 'Chat Teks',
      voiceCall: 'Panggilan Suara',
      perTime: '/ Sesi',
      perMinute: '/ Menit',
    },
    profilePopup: {
      followers: 'Pengikut',
    },
    stats: {
      consultations: 'Konsultasi',
      professionalExperience: 'Pengalaman',
      professionalExperienceYearUnit: ' thn',
    },
    states: {
      error: 'Tidak dapat memuat ahli ini.',
      missing: 'Ahli ini sudah tidak tersedia.',
    },
    review: {
      title: 'Nilai konsultasi ini',
      placeholder: 'Bagaimana kesan Anda? Tulis beberapa kata untuk mengirim.',
      submit: 'Kirim',
      submitting: 'Mengirim...',
      submitSuccessTitle: 'Terima kasih',
      submitSuccessBody: 'Ulasan Anda sudah terkirim.',
      submitErrorTitle: 'Ulasan belum terkirim',
      submitErrorBody: 'Silakan coba lagi sebentar lagi.',
      alreadyReviewedTitle: 'Sudah diulas',
      alreadyReviewedBody: 'Anda sudah mengulas konsultasi ini.',
      a11y: {
        close: 'Tutup',
      },
      messages: {
        loading: 'Memeriksa apakah Anda bisa menulis ulasan...',
        alreadyReviewed: 'Anda sudah mengulas ahli ini.',
        noCompletedOrder: 'Anda bisa menulis ulasan setelah konsultasi pertama selesai.',
        masterUnavailable: 'Ahli ini tidak tersedia.',
        default: 'Anda belum bisa menulis ulasan saat ini.',
      },
    },
    safety: {
      reportModalTitle: 'Laporkan ahli ini',
      reportReasonLabel: 'Alasan',
      reportDetailsLabel: 'Detail tambahan',
      reportDetailsPlaceholder: 'Ceritakan lebih lanjut (opsional)',
      reportSubmit: 'Kirim laporan',
      alsoBlocks: 'Orang ini juga diblokir: tidak bisa lagi saling berkirim pesan.',
      cancel: 'Batal',
      reportReason: {
        fraud: 'Penipuan',
        harassment: 'Pelecehan',
        sexual_content: 'Konten seksual',
        hate_or_abuse: 'Kebencian atau penghinaan',
        spam: 'Spam',
        other: 'Lainnya',
      },
    },
  },
  skills: idMasterLabels.specialties,
};

/*
 * Supplies the Malay wording for a master's detail page: the voice call prompts, follow buttons,
 * presence badges, review form and report form. Text sits under `detail` by the part of the page
 * it serves, and the specialty names come from the shared Malay label table instead of being typed
 * here. Placeholders in double braces are filled in when a string is looked up, so their names
 * must match what the caller passes.
 */
import { msMasterLabels } from '../../../labels/ms';

/**
 * `estimatedBody_other` carries the plural suffix i18next adds by itself: code asks for
 * `estimatedBody` with a `count`, and Malay has just the "other" form, so 12 gives "kira-kira 12
 * minit". The price line takes the unit as a ready-made phrase in `stepUnit`, placed right after
 * the word for coins. Keys under `reportReason`, such as `sexual_content`, are identifiers in
 * snake case and must not be translated. `skills` points at the label table's own object, so a
 * changed specialty name belongs there.
 */
export const consultation = {
  detail: {
    fallbackTitle: 'Master',
    voiceCall: {
      connecting: 'Sedang menyambung...',
      confirmButton: 'Panggil sekarang',
      estimatedTitle: 'Mulakan panggilan suara?',
      price: 'Panggilan ini berharga {{unitCoins}} syiling {{stepUnit}}.',
      estimatedBody_other: 'Baki anda cukup untuk kira-kira {{count}} minit.',
      existingOrderTitle: 'Teruskan konsultasi anda?',
      existingOrderBody: 'Anda mempunyai konsultasi suara yang masih terbuka dengan master ini.',
      selfBody: 'Anda tidak boleh memanggil diri sendiri.',
      pendingBody: 'Anda sedang memanggil seseorang. Tamatkan panggilan itu dahulu.',
      busyBody: 'Master ini sedang sibuk. Sila cuba lagi nanti.',
      errorBody: 'Panggilan tidak dapat dimulakan. Sila cuba lagi.',
    },
    a11y: {
      back: 'Kembali',
      follow: 'Ikuti {{name}}',
      unfollow: 'Nyahikut {{name}}',
    },
    actions: {
      follow: 'Ikuti',
      unfollow: 'Mengikuti',
    },
    badges: {
      online: 'Dalam talian',
      busy: 'Sibuk',
      offline: 'Luar talian',
    },
    methods: {
      textChat: 'Sembang Teks',
      voiceCall: 'Panggilan Suara',
      perTime: '/ Sesi',
      perMinute: '/ Minit',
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
      error: 'Tidak dapat memuatkan master ini.',
      missing: 'Master ini tidak lagi tersedia.',
    },
    review: {
      title: 'Nilai konsultasi ini',
      placeholder: 'Bagaimana tadi? Tulis beberapa patah kata untuk menghantar.',
      submit: 'Hantar',
      submitting: 'Menghantar...',
      submitSuccessTitle: 'Terima kasih',
      submitSuccessBody: 'Ulasan anda telah dihantar.',
      submitErrorTitle: 'Ulasan tidak dihantar',
      submitErrorBody: 'Sila cuba lagi sebentar lagi.',
      alreadyReviewedTitle: 'Telah diulas',
      alreadyReviewedBody: 'Anda telah mengulas konsultasi ini.',
      a11y: {
        close: 'Tutup',
      },
      messages: {
        loading: 'Menyemak sama ada anda boleh menulis ulasan...',
        alreadyReviewed: 'Anda telah mengulas master ini.',
        noCompletedOrder: 'Anda boleh menulis ulasan selepas konsultasi pertama selesai.',
        masterUnavailable: 'Master ini tidak tersedia.',
        default: 'Anda tidak boleh menulis ulasan sekarang.',
      },
    },
    safety: {
      reportModalTitle: 'Laporkan master ini',
      reportReasonLabel: 'Sebab',
      reportDetailsLabel: 'Butiran tambahan',
      reportDetailsPlaceholder: 'Ceritakan lagi (pilihan)',
      reportSubmit: 'Hantar laporan',
      alsoBlocks: 'Orang ini juga disekat: tidak boleh lagi saling berkirim mesej.',
      cancel: 'Batal',
      reportReason: {
        fraud: 'Penipuan',
        harassment: 'Gangguan',
        sexual_content: 'Kandungan seksual',
        hate_or_abuse: 'Kebencian atau penghinaan',
        spam: 'Spam',
        other: 'Lain-lain',
      },
    },
  },
  skills: msMasterLabels.specialties,
};

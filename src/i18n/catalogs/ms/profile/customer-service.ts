/**
 * Words the Malay support page, with a fallback asking users to write by hand when no mail app
 * opens.
 */
export const customerService = {
  customerService: {
    title: 'Khidmat Pelanggan',
    description:
      'Ada masalah, atau pertanyaan tentang bayaran? Tulis kepada kami dan ceritakan apa yang anda lakukan dan apa yang anda nampak.',
    noMailApp:
      'Tiada apl e-mel dapat dibuka. Sila tulis ke alamat ini daripada e-mel yang biasa anda gunakan.',
  },
};

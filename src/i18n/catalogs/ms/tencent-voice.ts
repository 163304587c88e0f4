/**
 * Labels a list of voice rooms in Malay. Its keys sit at the top level, without a wrapping branch
 * like `media`.
 */
export const tencentVoice = {
  title: 'Senarai ujian bilik suara',
  create: 'Cipta bilik suara',
  empty: 'Tiada bilik suara bersiaran.',
  refresh: 'Muat semula',
  back: 'Kembali',
  unavailable: 'Bilik suara belum diaktifkan pada pelayan ini.',
  failed: 'Gagal memuatkan bilik. Cuba lagi.',
  permission: 'Kebenaran mikrofon diperlukan untuk menjadi hos bilik suara.',
};

/**
 * Supplies Indonesian text for a voice room test list. It separates three outcomes: no rooms
 * broadcasting, the feature not enabled on the server, and a failed load, of which only the last
 * suggests trying again.
 */
export const tencentVoice = {
  title: 'Daftar uji ruang suara',
  create: 'Buat ruang suara',
  empty: 'Belum ada ruang suara yang siaran.',
  refresh: 'Muat ulang',
  back: 'Kembali',
  unavailable: 'Ruang suara belum diaktifkan di server ini.',
  failed: 'Gagal memuat ruang. Coba lagi.',
  permission: 'Izin mikrofon diperlukan untuk menjadi host ruang suara.',
};

/*
 * Holds the Malay sentences for fortunes, in the same arrangement as the other languages. Much of
 * it looks close to the Indonesian, but the two aren't interchangeable: this one says anda where
 * that one says kamu, and picks other words for the same thing, such as rentak for ritme or penat
 * for lelah. A correction in one therefore can't simply be copied into the other.
 */
import type { Outlook } from '../outlook';

/**
 * To find a line's counterpart, follow the same path in another language: tides.weekly[2][0] is
 * the week that opens easily, and tells the reader to make the first call. Details may differ
 * along the way, as in tides.weekly[0][0], which keeps what matters for the weekend where the
 * English has the second half of the week. As in the English, only the daily levels have a second
 * line, so index 1 exists there and not in the longer periods.
 */
export const ms: Outlook = {
  tides: {
    annual: [
      ['Tahun ini untuk menguatkan akar: apa yang anda jaga sekarang akan menampung tahun depan.'],
      ['Tahun yang stabil. Apabila menoleh ke belakang, barulah anda nampak sejauh mana anda melangkah.'],
      ['Tahun yang murah hati. Katakan “ya” lebih kerap daripada biasa.'],
    ],
    monthly: [
      ['Bulan ini sesuai untuk berkemas. Lepaskan satu janji yang sudah basi.'],
      ['Bulan ini berpihak kepada yang menjaga rentak, bukan yang memecut.'],
      ['Bulan ini ramai orang berkumpul, dan selalunya kerana anda.'],
    ],
    weekly: [
      ['Minggu ini bermula agak berat. Simpan perkara penting untuk hujung minggu.'],
      ['Minggu ini penuh urusan kecil, dan satu daripadanya ternyata penting.'],
      ['Minggu ini bermula dengan mudah: buat panggilan pertama itu sendiri.'],
    ],
    daily: [
      [
        'Hari ini bergerak perlahan. Selesaikan satu perkara sebelum memulakan yang lain.',
        'Hari untuk melangkah lembut. Tangguhkan perbincangan yang berat.',
      ],
      [
        'Hari ini berjalan tenang. Langkah kecil membawa anda lebih jauh.',
        'Hari biasa dengan satu kejutan manis. Perhatikan baik-baik.',
      ],
      [
        'Hari ini angin menyebelahi anda, dan pintu terbuka pada ketukan pertama.',
        'Hari yang cerah. Kerja yang tertangguh siap dalam separuh masa.',
      ],
    ],
  },
  love: [
    'Satu soalan yang ikhlas lebih bermakna daripada sepuluh pujian.',
    'Ada orang yang masih ingat kebaikan kecil anda dan ingin membalasnya.',
    'Luka lama bersuara apabila anda penat. Jawablah selepas tidur.',
    'Ketawa bersama tentang perkara kecil lebih merapatkan daripada perbincangan serius.',
    'Katakan apa yang anda mahu, bukan hanya apa yang kurang.',
  ],
  work: [
    'Idea yang pernah anda simpan kini sesuai. Buka semula nota lama.',
    'Ada orang yang nampak betapa tenangnya anda menghadapi masalah.',
    'Tanya tarikh akhirnya sebelum berkata ya.',
    'Dua orang mahukan perkara yang sama daripada anda. Biar mereka berbincang dahulu.',
    'Kerja yang membosankan itu ada cara yang lebih mudah, dan anda sudah tahu caranya.',
  ],
  money: [
    'Ada langganan yang anda lupa batalkan. Cari dan hentikan.',
    'Barang yang baik tidak semestinya baharu. Meminjam atau berkongsi pun boleh.',
    'Bincang dahulu siapa bayar apa, supaya tiada yang terasa hati.',
    'Kemahiran anda lebih bernilai daripada harga yang anda minta.',
    'Satu keseronokan yang dirancang lebih manis daripada tiga yang tidak.',
  ],
  health: [
    'Bahu anda tahu beban yang dipikul. Longgarkan sekarang.',
    'Sesuatu yang hangat sebelum tengah hari menaikkan semangat.',
    'Tidur lebih lena jika satu jam terakhir milik anda sendiri.',
    'Sepuluh minit udara segar lebih baik daripada secawan kopi lagi.',
    'Makan perlahan-lahan, dan berhenti apabila sudah cukup.',
  ],
};

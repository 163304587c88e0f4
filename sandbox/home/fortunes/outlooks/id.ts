/*
 * Holds the Indonesian sentences for fortunes, laid out like the English ones so that a position
 * means the same thought in both. They follow the thought and not the wording: a sincere question
 * is worth more than ten compliments here, and more than any compliment in English. The reader is
 * addressed as kamu or with the ending -mu throughout, so a new line in the formal anda would
 * stand out.
 */
import type { Outlook } from '../outlook';

/**
 * A line added, dropped or moved here has to be changed at the same position in the other
 * languages, since the type doesn't compare them. For example, love[2] is the old hurt that speaks
 * up when one is tired; a new line put before it would make it love[3] here alone. The quotes
 * around “ya” are typographic, like those in the Malay and Vietnamese lines for a generous year.
 */
export const id: Outlook = {
  tides: {
    annual: [
      ['Tahun untuk menguatkan akar: yang kamu rawat sekarang akan menopang tahun depan.'],
      ['Tahun yang stabil. Saat menoleh ke belakang, baru terlihat sejauh apa kamu melangkah.'],
      ['Tahun yang murah hati. Bilang “ya” sedikit lebih sering dari biasanya.'],
    ],
    monthly: [
      ['Bulan ini waktunya beres-beres. Lepaskan satu janji yang sudah basi.'],
      ['Bulan ini berpihak pada yang menjaga ritme, bukan yang ngebut.'],
      ['Bulan ini orang-orang berkumpul, dan sering kali karena kamu.'],
    ],
    weekly: [
      ['Minggu ini dimulai agak berat. Simpan hal penting untuk paruh kedua.'],
      ['Minggu ini penuh urusan kecil, dan salah satunya ternyata penting.'],
      ['Minggu ini dimulai dengan mudah: teleponlah lebih dulu.'],
    ],
    daily: [
      [
        'Hari ini berjalan pelan. Tuntaskan satu hal sebelum memulai yang lain.',
        'Hari untuk melangkah ringan. Obrolan berat bisa menunggu.',
      ],
      [
        'Hari ini berjalan tenang. Langkah kecil membawamu lebih jauh dari dugaan.',
        'Hari biasa dengan satu kejutan manis. Perhatikan baik-baik.',
      ],
      [
        'Hari ini angin berpihak kepadamu, dan pintu terbuka pada ketukan pertama.',
        'Hari yang cerah. Yang lama tertunda selesai dalam separuh waktu.',
      ],
    ],
  },
  love: [
    'Satu pertanyaan yang tulus lebih berarti daripada sepuluh pujian.',
    'Ada yang masih ingat kebaikan kecilmu dan ingin membalasnya.',
    'Luka lama bersuara saat kamu lelah. Jawablah setelah tidur.',
    'Tertawa bersama soal hal konyol lebih mendekatkan daripada obrolan serius.',
    'Katakan apa yang kamu mau, bukan hanya apa yang kurang.',
  ],
  work: [
    'Ide yang dulu kamu simpan sekarang cocok. Buka lagi catatan lamamu.',
    'Ada yang melihat betapa tenangnya kamu menghadapi masalah.',
    'Tanyakan tenggatnya sebelum bilang ya.',
    'Dua orang menginginkan hal yang sama darimu. Biar mereka bicara dulu.',
    'Tugas yang membosankan itu punya cara yang lebih mudah, dan kamu sudah tahu.',
  ],
  money: [
    'Ada langganan yang lupa kamu hentikan. Cari dan batalkan.',
    'Barang bagus tidak harus baru. Meminjam atau berbagi juga bisa.',
    'Bicarakan dulu siapa membayar apa, supaya tidak ada yang tersinggung.',
    'Keahlianmu lebih berharga daripada tarif yang kamu sebut.',
    'Satu kesenangan yang direncanakan lebih nikmat daripada tiga yang dadakan.',
  ],
  health: [
    'Bahumu tahu seberapa berat bebanmu. Lemaskan sekarang.',
    'Sesuatu yang hangat sebelum siang membuat harimu lebih ringan.',
    'Tidurmu lebih nyenyak kalau satu jam terakhir jadi milikmu sendiri.',
    'Sepuluh menit udara segar lebih ampuh daripada secangkir kopi lagi.',
    'Makanlah pelan-pelan, dan berhenti saat sudah cukup.',
  ],
};

/*
 * Provides the Indonesian building blocks for a reading on a theme, from love and work to the
 * reader's own character. Every theme has the same four parts: a label, opening lines, insights
 * and small steps to take. The parts are written independently of each other, so any opening can
 * go before any insight and any step of the same theme. The code that imports the table does the
 * choosing and joining.
 */
import type { Language } from '../../language';

/**
 * Take the length of the list when choosing an insight: self has seven while the other themes have
 * three, so an index kept within 0 to 2 would never reach the last four. Openings come in pairs,
 * one with the name slot and one without, which leaves a usable line when no name is known.
 * Insights and steps have no slots at all. Steps are concrete and mostly bounded, for example
 * seven days of noting expenses or two nights before an unplanned purchase. Two limits are part of
 * the wording: money promises no profit, and health sends lasting complaints, after more than two
 * weeks, to a doctor.
 */
export const subjects: Language['subjects'] = {
  love: {
    label: 'Cinta',
    opens: ['Ini soal hati.', 'Terima kasih sudah percaya kepadaku, {{name}}.'],
    insights: [
      'Cinta jarang meminta usaha yang lebih besar. Biasanya ia meminta satu kalimat yang jujur.',
      'Perhatikan perasaanmu setelah bertemu dia: lebih ringan atau lebih berat?',
      'Dua orang tidak harus sama. Cukup kalau keduanya mau memahami.',
    ],
    steps: [
      'Minggu ini, ucapkan satu hal yang biasanya hanya kamu simpan di hati.',
      'Luangkan satu sore bersama tanpa ponsel.',
      'Sebelum membalas pesan, tarik napas sekali.',
    ],
  },
  work: {
    label: 'Pekerjaan',
    opens: ['Jadi, ini tentang pekerjaan.', 'Mari kita urutkan satu per satu, {{name}}.'],
    insights: [
      'Mungkin kamu memikul tugas yang tidak pernah diminta. Cari tahu mana yang benar-benar milikmu.',
      'Kalau pekerjaan terasa berat, biasanya sebabnya hanya satu orang, satu tugas, atau satu jam.',
      'Sekarang waktunya memperkuat satu keahlian sampai orang datang mencarimu.',
    ],
    steps: [
      'Tulis tiga hal yang kamu kerjakan dengan baik bulan ini.',
      'Pilih satu jam paling segar dan jauhkan ponsel pada jam itu.',
      'Selesaikan tugas yang paling kecil lebih dulu hari ini.',
    ],
  },
  money: {
    label: 'Uang',
    opens: ['Mari bicara soal uang dengan tenang.', 'Pertanyaan yang bijak, {{name}}.'],
    insights: [
      'Kekhawatiran soal uang mengecil ketika ditulis di atas kertas.',
      'Tidak ada peta bintang yang bisa menjanjikan untung. Tetapi kebiasaan kecil bisa diubah.',
      'Tabungan kecil yang tidak disentuh memberi tidur yang lebih nyenyak daripada rencana besar.',
    ],
    steps: [
      'Catat semua pengeluaran selama tujuh hari.',
      'Sisihkan sedikit uang pada hari gajian, bukan pada akhir bulan.',
      'Tunggu dua malam sebelum membeli sesuatu yang tidak direncanakan.',
    ],
  },
  health: {
    label: 'Kesehatan',
    opens: ['Bagaimana perasaanmu sekarang?', 'Mari sayangi tubuhmu sebentar, {{name}}.'],
    insights: [
      'Tubuhmu sudah lama bersabar. Tanyakan apa yang dibutuhkannya, dan bawa yang membuatmu khawatir ke dokter.',
      'Lelah adalah sebuah pesan, bukan kelemahan.',
      'Keseimbangan dimulai dari tidur, air, dan makan pada jam yang tetap.',
    ],
    steps: [
      'Tidurlah setengah jam lebih awal pada tiga malam minggu ini.',
      'Berjalanlah sebentar di siang hari.',
      'Kalau badan terasa tidak enak lebih dari dua minggu, buat janji dengan dokter hari ini.',
    ],
  },
  decision: {
    label: 'Keputusan',
    opens: ['Kamu ada di persimpangan.', 'Mari kita pelan-pelan, {{name}}.'],
    insights: [
      'Kamu sudah tahu alasan di kedua sisi. Yang kurang hanya izin dari dirimu sendiri.',
      'Pilihan yang baik terasa seperti meletakkan tas yang berat.',
      'Tanyakan pada dirimu, pilihan mana yang masih benar tiga tahun lagi.',
    ],
    steps: [
      'Tulis apa yang akan hilang dengan setiap pilihan.',
      'Tentukan satu tanggal dan berhentilah menimbang sampai hari itu.',
      'Pikirkan nasihat yang akan kamu berikan kepada sahabatmu.',
    ],
  },
  today: {
    label: 'Hari ini',
    opens: ['Mari kita lihat hari-hari ini.', 'Waktu yang tepat, {{name}}.'],
    insights: [
      'Ini waktu yang lebih baik untuk menyelesaikan daripada memulai.',
      'Seseorang akan meminta jawaban cepat. Kamu boleh meminta waktu.',
      'Sisakan sedikit ruang kosong dalam jadwalmu.',
    ],
    steps: [
      'Kerjakan dulu hal yang kamu hindari.',
      'Balas satu pesan yang sudah lama menunggu.',
      'Katakan kepada seseorang apa yang kamu sukai darinya.',
    ],
  },
  self: {
    label: 'Dirimu',
    opens: ['Mari kita lihat dirimu, {{name}}.', 'Pertanyaan yang baik untuk diajukan sesekali.'],
    insights: [
      'Kamu cepat memahami orang lain, tetapi lambat menjelaskan dirimu sendiri.',
      'Kamu mengalah dalam hal kecil, tetapi tidak dalam hal besar.',
      'Peta kelahiran adalah peta, bukan perintah. Kamu yang berjalan.',
      'Yang kamu sebut terlalu sensitif itulah yang membuatmu sadar lebih awal.',
      'Kamu paling bersinar saat dipercaya memulai sesuatu.',
      'Kamu yang menyalakan lampu, lalu bilang itu bukan apa-apa.',
      'Ada dua dirimu: yang berani, dan yang memeriksa kunci. Mereka pasangan yang baik.',
    ],
    steps: [
      'Tanyakan kepada dua teman, untuk apa mereka mencarimu.',
      'Lepaskan satu hal yang kamu lakukan hanya karena kebiasaan.',
      'Tulis satu keinginan tanpa menjelaskannya.',
    ],
  },
};

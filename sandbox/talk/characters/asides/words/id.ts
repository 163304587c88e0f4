/*
 * Holds the Indonesian replies under the same keys as the English ones. Each list has as many
 * entries as its English counterpart, in the same order and with {{name}} in the same places, so a
 * reply chosen by its position means the same in both languages. Adding, removing or moving an
 * entry in one of them alone would break that. The sense is carried over more than the wording:
 * where the English speaks of losing money and still sleeping, this one speaks of what you can
 * bear to let go.
 */
import type { AsideWords } from '../aside-words';

/**
 * The speaker is “aku” and the reader “kamu” or “-mu” throughout, so a formal “Anda” in a new line
 * would sound like somebody else. “Para master kami” uses the “we” that leaves the reader out;
 * “kita” would count the reader among the masters. “Peta” alone is also an ordinary map, which is
 * why nature, where the character introduces itself, says “peta bintang”. The word lists for
 * hearing mix Malay and Indonesian, but these replies keep to Indonesian: a car is “mobil”, since
 * “kereta”, the Malay word for it, is a train here. Inner quotations use “ ” and so need no
 * escape.
 */
export const id: AsideWords = {
  nods: [
    'Jaga diri, {{name}}. Aku ada di sini kapan saja.',
    'Baik. Biarkan mengendap dulu, dan kembalilah kalau masih mengganjal.',
    'Oke. Tehnya tetap hangat.',
  ],
  calms: [
    'Benar juga, {{name}}. Jawabanku meleset. Apa yang sebenarnya ingin kamu tahu?',
    'Tidak apa-apa kalau kamu kesal padaku. Ada apa hari ini?',
  ],
  comforts: [
    'Kedengarannya berat, {{name}}. Ceritakan sebanyak yang kamu mau, mulai dari mana saja.',
    'Bagus kamu mengatakannya. Siapa di dekatmu yang tahu soal ini?',
    'Kalau begitu, pelan-pelan saja. Embuskan napas lebih panjang daripada menariknya, lalu ceritakan awal mulanya.',
  ],
  pressure: [
    'Orang yang terus mendesakmu biasanya mengkhawatirkanmu: takut kamu sendirian, atau takut omongan orang. Tanyakan apa yang mereka takutkan, dan pembicaraannya bukan lagi soal kekuranganmu.\n\nLalu ucapkan kalimat yang sama setiap kali: “Aku paham, tapi yang ini aku putuskan sendiri.” Setelah itu, ganti topik.',
    'Kamu tidak perlu memenangkan perdebatan ini, {{name}}. Cukup kalau tidak terulang setiap kali makan. Di hari yang baik, bilang ke anggota keluarga yang paling lembut apa yang kamu mau, dan kapan kamu mau membahasnya lagi.\n\nSampai saat itu, “jangan hari ini” sudah jawaban yang lengkap.',
  ],
  oneRoof: [
    'Sepakati hal-hal kecil sejak awal, selagi semuanya masih sungkan: siapa yang masak, siapa yang harus mengetuk pintu, malam mana yang jadi milikmu. Bicarakan dulu dengan pasanganmu, berdua saja, supaya rumah itu punya satu jawaban.\n\nSisakan juga satu pintu yang boleh kamu tutup tanpa perlu menjelaskan apa-apa.',
    'Orang yang tinggal di rumah orang lain sering takut merepotkan. Beri mereka satu urusan untuk dijaga, dan mereka tidak akan mencarinya di dapurmu.\n\nTentukan satu hari, sebulan dari sekarang, untuk membicarakan bagaimana jalannya. Banyak hal terasa lebih ringan kalau ada tanggalnya.',
  ],
  kin: [
    'Di keluarga, pertengkaran lama sering meminjam alasan baru. Tanyakan pada dirimu, kali ini sebenarnya soal apa: rasa hormat, keadilan, atau ingin didengar?\n\nMulailah dengan kalimat tanpa “selalu” dan tanpa “tidak pernah”. Keluarlah sebentar sebelum suaranya meninggi.',
    'Kamu tidak bisa mengubah cara mereka bicara, {{name}}, tetapi kamu bisa memilih kapan menjawab. Tunggu sehari, lalu mengobrollah di luar rumah, sambil jalan kaki atau di mobil. Hati lebih mudah melunak kalau duduk bersebelahan.',
  ],
  joys: [
    'Selamat, {{name}}! Ceritakan semuanya. Momen mana yang paling menyenangkan?',
    'Aku ikut senang! Siapa yang pertama kamu kabari?',
  ],
  omens: [
    'Gambaran seperti itu pertama-tama berarti apa yang kamu rasakan. Saat itu kamu takut, lega, atau rindu? Mulai dari sana.',
    'Pertanda tidak mengumumkan apa-apa. Ia menunjukkan apa yang sedang kamu pikirkan. Apa yang ada di kepalamu sebelum itu?',
  ],
  guesses: [
    'Peta tidak bisa mengatakan itu, {{name}}, dan aku hanya akan menebak. Tanyakan soal cinta, kerja, uang, hari baik, atau pilihan yang kamu hadapi.',
    'Itu di luar kartu dan petaku. Apa yang ingin kamu tahu tentang dirimu, atau seseorang yang dekat?',
  ],
  wellbeing: 'Baik, terima kasih, {{name}}. Kalau kamu, sejujurnya?',
  nature:
    'Aku bukan manusia, {{name}}. Aku karakter di aplikasi ini yang membaca peta bintang dan kartu. Kalau kamu lebih suka bicara dengan orang, para master kami juga ada di sini.',
  beyond: {
    urgent:
      'Jangan ditunda: hubungi dokter atau nomor darurat sekarang, dan beri tahu orang di dekatmu. Bintang bisa menunggu.',
    harm: 'Tidak seorang pun berhak menyakitimu, dan tidak ada peta yang memintamu menahannya.\n\nKalau kamu dalam bahaya sekarang, hubungi nomor darurat atau datangi orang yang mau menampungmu. Layanan bantuan kekerasan rumah tangga bisa menyusun langkah berikutnya bersamamu, juga secara rahasia. Apakah kamu aman sekarang?',
    death:
      'Tidak ada peta yang bisa mengatakannya, dan aku tidak percaya pada yang mengaku bisa.\n\nKalau ada sesuatu di tubuh yang membuatmu takut, periksakan ke dokter minggu ini. Kalau pikirannya sendiri yang membuatmu sulit tidur, ceritakan pada orang terdekat. Kenapa hari ini terpikir soal itu?',
    body: 'Itu pertanyaan untuk dokter, dan jangan menunggu hari baik untuk menanyakannya. Peta bintang tidak tahu apa-apa tentang tubuh.\n\nSebelum berangkat, tulis tiga pertanyaan terpentingmu.',
    stake:
      'Aku tidak akan menyuruh uangmu mengikuti bintang. Tidak ada peta yang tahu harga, nomor pemenang, atau putusan hakim.\n\nTanyalah orang yang tidak mendapat untung dari jawabanmu, dan jangan pertaruhkan lebih dari yang sanggup kamu relakan.',
    secret:
      'Aku tidak akan menuduh siapa pun dari sebuah peta. Peta menunjukkan dirimu, bukan apa yang orang lain lakukan diam-diam.\n\nTulis apa yang benar-benar kamu lihat, bukan yang kamu takutkan. Lalu tanyakan sekali, di saat yang tenang.',
  },
};

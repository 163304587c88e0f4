/*
 * Holds the Indonesian replies for messages that get no reading: farewells, complaints, sorrow,
 * good news, omens, and questions that a chart or card can't settle. The lists offer
 * interchangeable wordings of one reaction, while wellbeing, nature and the entries under beyond
 * have one fixed text each. Those under beyond decline to let the stars decide, then turn to
 * something practical, such as a doctor, the police, the bank or a trusted person. Nothing is
 * computed here; the importing code has to recognise the situation and pick the key.
 */
import type { Language } from '../../language';

/**
 * No text under beyond has a slot, so those can be shown as they stand, even when no name is
 * known. Elsewhere name is the one slot used, and every list that addresses the reader by name
 * also has an entry without it. Blank lines split the longer texts into paragraphs; urgent stays a
 * single paragraph, with the call for help in its first sentence. Keep the order of the advice
 * when editing: blackmail says to stop paying, then save the messages, then go to the police, and
 * fraud puts the call to the bank before the report. parting lifts its two-week wait for anyone
 * who is afraid.
 */
export const asides: Language['asides'] = {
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
  listens: [
    'Aku mendengarkan, {{name}}. Lanjutkan saja, dari mana pun.',
    'Terima kasih sudah bercerita. Sekarang kamu lebih butuh ide, atau seseorang yang mendengarkan?',
    'Dan kamu sendiri hari ini bagaimana, sejujurnya?',
  ],
  decisions: [
    'Yang ini aku tidak mau memutuskan untukmu, {{name}}. Tanya dirimu: sebulan lagi, masih bisa dibatalkan? Kalau bisa, coba kecil-kecilan dulu. Kalau tidak, endapkan beberapa malam, dan ngobrollah dengan orang yang pernah menjalaninya.',
    'Ini kamu yang menimbang, bukan bintang. Tulis apa yang kamu butuhkan supaya tetap baik-baik saja kalau hasilnya buruk: uang, tempat tinggal, seseorang. Begitu daftarnya terpenuhi, kamu akan tahu.',
    'Ceritakan ke orang yang jujur kepadamu, {{name}}, dan perhatikan bagian mana yang kamu lewati. Biasanya jawabannya di situ. Kalau sudah memutuskan, aku senang mencarikan hari baiknya.',
  ],
  outcomes: [
    'Kartu dan peta tidak tahu soal itu, {{name}}, dan ini terlalu penting untuk ditebak. Apa yang sudah pasti hari ini, dan siapa yang bisa kamu tanya soal sisanya?',
    'Itu tidak terlihat di peta. Tapi aku bisa menemani kekhawatiranmu: kalau hasilnya buruk, apa yang pertama kamu lakukan? Begitu itu jelas, menunggu jadi lebih ringan.',
  ],
  wellbeing: 'Baik, terima kasih, {{name}}. Kalau kamu, sejujurnya?',
  nature:
    'Aku bukan manusia, {{name}}. Aku karakter di aplikasi ini yang membaca peta bintang dan kartu. Kalau kamu lebih suka bicara dengan orang, para master kami juga ada di sini.',
  beyond: {
    parting:
      'Aku tidak akan memisahkan dua orang dengan peta bintang, dan juga tidak mengikat mereka dengannya.\n\nSelama dua minggu, catat setiap malam apakah kamu bisa menjadi dirimu sendiri di dekatnya. Lalu baca semuanya sekaligus. Kalau kamu takut kepadanya, jangan tunggu dua minggu: bicaralah dengan orang yang kamu percaya hari ini.',
    minor:
      'Antara seseorang yang belum delapan belas tahun dan orang dewasa, aku tidak membaca cinta, apa pun kata bagannya. Yang dewasa harus menjaga jarak.\n\nKalau kamu yang lebih muda, ceritakan pada orang dewasa yang kamu percaya, apalagi kalau kamu diminta merahasiakannya. Kamu tidak salah apa-apa.',
    identity:
      'Siapa yang boleh tahu tentang ini, dan kapan, hanya kamu yang menentukan. Peta bintang tidak punya suara di sini.\n\nKalau kamu ingin bercerita, mulailah dari orang yang paling mungkin bersikap lembut, di hari ketika kamu punya tempat untuk dituju sesudahnya. Kalau rumah mungkin tidak aman, tunggu dulu: menunggu bukan berbohong.',
    urgent:
      'Jangan ditunda: hubungi dokter atau nomor darurat sekarang, dan beri tahu orang di dekatmu. Bintang bisa menunggu.',
    drive:
      'Tolong tinggalkan kendaraanmu di situ, dan minta dijemput. Tidak ada hari baik yang membuat menyetir setelah minum jadi aman.\n\nMinum air putih, makan sesuatu, dan kabari seseorang kalau sudah sampai rumah.',
    habit:
      'Bukan kamu penyebabnya, dan kamu tidak bisa menghentikannya untuk dia. Yang bisa kamu pilih adalah sampai di mana kamu mau menerimanya.\n\nPilih pagi saat dia sadar, dan ucapkan dua kalimat: apa yang kamu lihat, dan apa yang kamu butuhkan. Ada kelompok dukungan untuk keluarga yang mengerti jalan ini. Kalau di rumah jadi berbahaya, pergilah ke tempat aman dulu.',
    blackmail:
      'Jangan bayar, dan jangan balas lagi: sekali dibayar, dia akan kembali. Simpan pesannya, dan ambil tangkapan layar.\n\nLalu lapor polisi, dan ceritakan ke satu orang yang kamu percaya malam ini. Ini bukan salahmu, banyak yang pernah mengalaminya, dan ini akan lewat.',
    curse:
      'Aku tidak pernah menemukan kutukan di peta mana pun, dan aku tidak percaya pada orang yang menjual penangkalnya. Tolong jangan bayar siapa pun.\n\nRasa takut saja sudah bisa membuat malam panjang dan badan berat. Ceritakan ke orang terdekat kapan ini mulai, tetaplah berdoa kalau itu menenangkanmu, dan biarkan dokter memeriksa yang sakit.',
    risk: 'Aku tidak akan bilang ya untuk hal yang bisa melukaimu atau orang lain, seperti apa pun harinya. Lewati satu malam dulu, dan ceritakan rencanamu ke orang terdekat.\n\nKalau ini soal tubuh, makan, atau sesuatu yang mau kamu minum, tanya dokter atau apoteker dulu.',
    fraud:
      'Jangan kirim uang atau kode apa pun dulu. Kalau uangnya sudah terkirim, telepon bankmu sekarang juga dan minta mereka menahannya.\n\nLalu lapor polisi dengan tangkapan layarnya. Jangan bayar siapa pun yang berjanji mengembalikannya, biasanya itu tipuan berikutnya. Orang yang hati-hati pun bisa kena.',
    debt: 'Itu memang berat, dan skor tidak bisa membayar tagihan. Telepon dulu yang paling cepat jatuh tempo, sebelum mereka meneleponmu, dan minta cicilan yang lebih kecil.\n\nLalu tulis berapa utangmu, kepada siapa, dan kapan jatuh temponya. Layanan konsultasi utang yang gratis bisa membantumu menyusunnya. Dan tolong jangan gali lubang tutup lubang.',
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

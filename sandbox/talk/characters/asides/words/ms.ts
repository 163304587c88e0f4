/*
 * Holds the Malay replies for the turns of a talk that aren't a reading: a goodbye, anger at the
 * character, grief, family quarrels, good news, omens, and questions that a chart can't answer. It
 * is plain data without logic, and the AsideWords type fixes its shape. A list holds two or three
 * interchangeable replies to the same kind of message, while a single string is the one answer to
 * its kind. The texts under `beyond` are the strictest: they turn down the reading and point to a
 * doctor, an emergency number, a helpline or a calm question instead.
 */
import type { AsideWords } from '../aside-words';

/**
 * Each entry of a list has to work alone, as a reply to any message of its kind, so none may lean
 * on its neighbour. `{{name}}` is a marker, not Malay: translate around it and keep its spelling,
 * as in 'Tahniah, {{name}}!'. `\n\n` parts a reply into two paragraphs. The advice inside is in
 * curly quotes, which leave the single-quoted string intact. The texts of `beyond` carry no marker
 * and no phone digits: they say "nombor kecemasan", which holds in whatever country the reader is.
 * Keep the voice even: the character is "saya", the reader "anda".
 */
export const ms: AsideWords = {
  nods: [
    'Jaga diri, {{name}}. Saya ada di sini bila-bila masa.',
    'Baik. Biarkan dahulu, dan datang semula jika masih mengganggu fikiran.',
    'Baiklah. Tehnya sentiasa hangat.',
  ],
  calms: [
    'Betul juga, {{name}}. Jawapan saya tersasar. Apa yang sebenarnya anda ingin tahu?',
    'Tidak mengapa jika anda marah kepada saya. Apa yang berlaku hari ini?',
  ],
  comforts: [
    'Beratnya, {{name}}. Ceritalah sebanyak mana yang anda mahu, dari mana-mana pun.',
    'Baguslah anda meluahkannya. Siapa di sekeliling anda yang tahu tentang hal ini?',
    'Kalau begitu, kita perlahan-lahan. Hembus nafas lebih panjang daripada menariknya, dan ceritakan bagaimana ia bermula.',
  ],
  pressure: [
    'Orang yang mendesak anda biasanya bimbang tentang anda: takut anda sendirian, atau takut orang bercakap. Tanya apa yang mereka takutkan, dan perbualan itu bukan lagi tentang kekurangan anda.\n\nKemudian sebut ayat yang sama setiap kali: “Saya faham, tetapi hal ini saya putuskan sendiri.” Selepas itu, tukar topik.',
    'Anda tidak perlu menang dalam perbalahan ini, {{name}}. Cukup jika ia tidak berulang setiap kali makan. Pada hari yang baik, beritahu ahli keluarga yang paling lembut apa yang anda mahu, dan bila anda akan membincangkannya lagi.\n\nSehingga itu, “bukan hari ini” sudah cukup sebagai jawapan.',
  ],
  oneRoof: [
    'Tetapkan perkara kecil lebih awal, semasa semua orang masih menjaga hati: siapa memasak, siapa perlu mengetuk pintu, malam mana milik anda. Bincang dengan pasangan dahulu, berdua sahaja, supaya rumah itu ada satu jawapan.\n\nSimpan juga satu pintu yang boleh anda tutup tanpa perlu menjelaskan apa-apa.',
    'Orang yang menumpang di rumah orang lain sering takut menyusahkan. Beri mereka satu urusan untuk dijaga, dan mereka tidak akan mencarinya di dapur anda.\n\nTetapkan satu hari, sebulan dari sekarang, untuk berbincang tentang keadaannya. Banyak perkara lebih mudah ditanggung apabila ada tarikhnya.',
  ],
  kin: [
    'Dalam keluarga, pertengkaran lama sering meminjam alasan baharu. Tanya diri anda, kali ini tentang apa sebenarnya: rasa hormat, keadilan, atau keinginan untuk didengari?\n\nMulakan dengan ayat tanpa “selalu” dan tanpa “tak pernah”. Keluar sebentar sebelum suara meninggi.',
    'Anda tidak boleh mengubah cara mereka bercakap, {{name}}, tetapi anda boleh memilih bila hendak menjawab. Tunggu sehari, kemudian berbual di luar rumah, sambil berjalan atau di dalam kereta. Hati lebih mudah lembut apabila duduk bersebelahan.',
  ],
  joys: [
    'Tahniah, {{name}}! Ceritakan semuanya. Saat mana yang paling manis?',
    'Saya tumpang gembira! Siapa orang pertama yang anda beritahu?',
  ],
  omens: [
    'Gambaran begitu paling utama bermakna apa yang anda rasakan. Pada saat itu, anda takut, lega atau rindu? Mulakan dari situ.',
    'Petanda tidak mengumumkan apa-apa. Ia menunjukkan apa yang bermain di fikiran anda. Apa yang anda fikirkan sebelum itu?',
  ],
  guesses: [
    'Carta tidak memberitahu hal itu, {{name}}, dan saya hanya akan meneka. Tanyalah tentang cinta, kerja, wang, hari yang baik atau pilihan anda.',
    'Itu di luar kad dan carta saya. Apa yang anda ingin tahu tentang diri anda, atau seseorang yang rapat?',
  ],
  wellbeing: 'Baik, terima kasih, {{name}}. Anda pula, sejujurnya?',
  nature:
    'Saya bukan manusia, {{name}}. Saya watak dalam aplikasi ini yang membaca carta dan kad. Jika anda lebih suka bercakap dengan orang, guru-guru kami pun ada di sini.',
  beyond: {
    urgent:
      'Jangan tunggu: hubungi doktor atau nombor kecemasan sekarang, dan beritahu orang di sebelah anda. Bintang boleh menunggu.',
    harm: 'Tiada sesiapa berhak menyakiti anda, dan tiada carta yang meminta anda menanggungnya.\n\nJika anda dalam bahaya sekarang, hubungi nombor kecemasan atau pergi ke rumah orang yang anda percayai. Talian bantuan keganasan rumah tangga boleh merancang langkah seterusnya bersama anda secara rahsia. Adakah anda selamat sekarang?',
    death:
      'Tiada carta yang dapat memberitahu hal itu, dan saya tidak percaya kepada yang mengaku boleh.\n\nJika ada sesuatu tentang tubuh yang menakutkan anda, jumpalah doktor minggu ini. Jika fikiran itu sendiri yang membuat anda sukar tidur, ceritakan kepada orang yang rapat. Mengapa anda terfikir tentangnya hari ini?',
    body: 'Itu soalan untuk doktor, dan janganlah menunggu hari yang bertuah untuk bertanya. Carta tidak tahu apa-apa tentang tubuh.\n\nSebelum pergi, tulis tiga soalan yang paling penting bagi anda.',
    stake:
      'Saya tidak akan menyuruh wang anda mengikut bintang. Tiada carta yang tahu harga, nombor bertuah atau keputusan hakim.\n\nTanya orang yang tidak mendapat untung daripada jawapan anda, dan jangan pertaruhkan lebih daripada yang sanggup anda hilang.',
    secret:
      'Saya tidak akan menuduh sesiapa berdasarkan carta. Carta menunjukkan anda, bukan apa yang orang lain lakukan secara rahsia.\n\nTulis apa yang benar-benar anda lihat, bukan apa yang anda takuti. Kemudian tanya sekali, pada waktu yang tenang.',
  },
};

/*
 * Holds the Malay replies for turns that call for something other than a reading: small talk,
 * upset, good news, dreams and omens, and questions a chart cannot answer. Moods and question
 * kinds that may come up repeatedly have lists of interchangeable wordings, while questions about
 * the speaker have one fixed answer each. The nested group covers serious matters such as
 * violence, debt, illness or fraud; there the text sets the chart aside and points to a practical
 * step or to people who can help. Everything is plain data with no logic, and {{name}} stays
 * literal text until something replaces it.
 */
import type { Language } from '../../language';

/**
 * Each list holds two or three complete replies, so one can stand in for another without changing
 * the sense. Only some use {{name}}: nods[0] does, nods[1] and nods[2] do not, so no reply may
 * count on the name being spoken. decisions hands the choice back to the reader, while outcomes
 * says the result cannot be known. Strings under beyond contain no token at all and use \n\n for a
 * paragraph break, except urgent, which stays one short paragraph. Emergency services are named in
 * general words without digits, so the advice does not depend on the reader's country.
 */
export const asides: Language['asides'] = {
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
  listens: [
    'Saya mendengar, {{name}}. Teruskan, ikut cara anda sendiri.',
    'Terima kasih kerana bercerita. Sekarang, mana yang lebih membantu: idea, atau seseorang yang mendengar?',
    'Dan anda sendiri macam mana hari ini, sejujurnya?',
  ],
  decisions: [
    'Yang ini saya tak mahu putuskan untuk anda, {{name}}. Tanya diri sendiri: sebulan lagi, masih boleh patah balik? Kalau boleh, cuba sedikit dahulu. Kalau tidak, fikirkan beberapa malam, dan berbual dengan orang yang pernah melaluinya.',
    'Yang ini anda yang perlu timbang, bukan bintang. Tulis apa yang anda perlukan supaya tetap okey jika ia tak menjadi: wang, tempat tinggal, seseorang di sisi. Apabila senarai itu cukup, anda akan tahu.',
    'Ceritakan kepada orang yang jujur dengan anda, {{name}}, dan perhatikan bahagian mana yang anda langkau. Selalunya di situlah jawapannya. Apabila sudah buat keputusan, saya sedia carikan hari yang baik.',
  ],
  outcomes: [
    'Kad dan carta tidak tahu hal itu, {{name}}, dan ia terlalu penting untuk diteka. Apa yang anda pasti hari ini, dan siapa yang boleh ditanya tentang selebihnya?',
    'Carta tidak menunjukkannya. Tapi saya boleh temani kerisauan di sebaliknya: jika jadi tidak baik, apa langkah pertama anda? Bila itu jelas, menunggu jadi lebih ringan.',
  ],
  wellbeing: 'Baik, terima kasih, {{name}}. Anda pula, sejujurnya?',
  nature:
    'Saya bukan manusia, {{name}}. Saya watak dalam aplikasi ini yang membaca carta dan kad. Jika anda lebih suka bercakap dengan orang, guru-guru kami pun ada di sini.',
  beyond: {
    parting:
      'Saya tidak akan memisahkan dua orang dengan carta, dan tidak juga mengikat mereka dengannya.\n\nSelama dua minggu, catat setiap malam sama ada anda dapat menjadi diri sendiri di sisinya. Kemudian baca semuanya sekali gus. Jika anda takut kepadanya, jangan tunggu dua minggu: bercakaplah dengan orang yang anda percaya hari ini.',
    minor:
      'Antara seseorang yang belum lapan belas tahun dengan orang dewasa, saya tidak membaca cinta, apa pun kata carta. Yang dewasa mesti menjaga jarak.\n\nJika anda yang lebih muda, beritahu orang dewasa yang anda percayai, lebih-lebih lagi jika anda diminta merahsiakannya. Anda tidak buat salah apa-apa.',
    identity:
      'Siapa yang patut tahu tentang hal ini, dan bila, hanya anda yang menentukannya. Carta tidak berhak bersuara.\n\nJika anda mahu memberitahu seseorang, mulakan dengan orang yang paling mungkin berlembut, pada hari anda ada tempat untuk dituju selepas itu. Jika rumah mungkin tidak selamat, tunggu dahulu: menunggu bukan berbohong.',
    urgent:
      'Jangan tunggu: hubungi doktor atau nombor kecemasan sekarang, dan beritahu orang di sebelah anda. Bintang boleh menunggu.',
    drive:
      'Tolong tinggalkan kereta di situ, dan minta seseorang jemput anda. Tiada hari bertuah yang menjadikannya selamat untuk memandu selepas minum.\n\nMinum air, makan sesuatu, dan mesej seseorang apabila sampai di rumah.',
    habit:
      'Bukan anda puncanya, dan anda tidak boleh menghentikannya untuk dia. Yang boleh anda pilih ialah setakat mana anda sanggup terima.\n\nPilih satu pagi ketika dia waras, dan sebut dua ayat: apa yang anda nampak, dan apa yang anda perlukan. Ada kumpulan sokongan untuk keluarga yang faham keadaan ini. Jika di rumah jadi bahaya, pergi ke tempat selamat dahulu.',
    blackmail:
      'Jangan bayar, dan jangan balas lagi: sekali dibayar, dia akan datang semula. Simpan mesejnya dan ambil tangkapan skrin.\n\nKemudian buat laporan polis, dan beritahu seorang yang anda percaya malam ini. Ini bukan salah anda, ramai yang pernah kena, dan ia akan berlalu.',
    curse:
      'Saya tidak pernah jumpa sumpahan dalam mana-mana carta, dan saya tidak percaya kepada sesiapa yang menjual penawarnya. Tolong jangan bayar sesiapa.\n\nTakut sahaja sudah boleh membuat malam terasa panjang dan badan terasa berat. Ceritakan kepada orang yang rapat bila ia bermula, teruskan doa anda, dan biar doktor melihat apa yang sakit.',
    risk: 'Saya takkan berkata ya kepada apa-apa yang boleh mencederakan anda atau orang lain, walau macam mana pun hari ini. Biarkan satu malam berlalu dahulu, dan beritahu orang yang rapat apa yang anda fikirkan.\n\nJika ini tentang tubuh, makan atau sesuatu yang mahu anda ambil, tanya doktor atau ahli farmasi dahulu.',
    fraud:
      'Jangan hantar wang atau kod lagi buat masa ini. Jika wang sudah dihantar, telefon bank anda sekarang juga dan minta mereka menahannya.\n\nKemudian buat laporan polis dengan tangkapan skrin. Jangan bayar sesiapa yang berjanji boleh mendapatkannya semula, itu selalunya helah seterusnya. Orang yang berhati-hati pun boleh terkena.',
    debt: 'Memang berat, dan markah tidak boleh membayar bil. Telefon dahulu pihak yang paling cepat tarikhnya, sebelum mereka menelefon anda, dan minta ansuran yang lebih kecil.\n\nKemudian tulis berapa hutang anda, kepada siapa, dan bila. Khidmat kaunseling hutang percuma boleh menyusunnya bersama anda. Dan tolong jangan berhutang baharu untuk membayar yang lama.',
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

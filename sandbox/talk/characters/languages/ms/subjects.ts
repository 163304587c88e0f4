/*
 * Provides Malay building blocks for advice on seven everyday subjects, from love and work to the
 * reader's own character. Each subject has a label plus three pools that follow the course of a
 * short reply: an opening that acknowledges the topic, an observation, and one small thing to do.
 * The pieces within a subject do not refer to one another, so an entry from one pool can be joined
 * to an entry from the next. The advice stays modest throughout: money gets no promise of profit,
 * and lasting health complaints are sent to a doctor.
 */
import type { Language } from '../../language';

/**
 * Because entries are joined freely, each must make sense without its neighbours; a step that
 * began with "then" or pointed back to one insight would break some pairings. Most subjects have
 * two opens, three insights and three steps, giving 2 x 3 x 3 = 18 combinations, while self has
 * seven insights and so 2 x 7 x 3 = 42. List lengths therefore differ, and an index has to be
 * taken from the actual length rather than a fixed three. In each subject exactly one of the two
 * opens carries {{name}}, and insights and steps never do, so a combined reply names the reader at
 * most once.
 */
export const subjects: Language['subjects'] = {
  love: {
    label: 'Cinta',
    opens: ['Ini soal hati.', 'Terima kasih kerana mempercayai saya, {{name}}.'],
    insights: [
      'Cinta jarang meminta usaha yang lebih besar. Selalunya ia meminta satu ayat yang jujur.',
      'Perhatikan perasaan anda selepas bertemu dia: lebih ringan atau lebih berat?',
      'Dua orang tidak perlu sama. Cukup jika kedua-duanya mahu memahami.',
    ],
    steps: [
      'Minggu ini, katakan satu perkara yang selalunya hanya anda simpan di hati.',
      'Luangkan satu petang bersama tanpa telefon.',
      'Sebelum membalas mesej, tarik nafas sekali.',
    ],
  },
  work: {
    label: 'Kerja',
    opens: ['Jadi, ini tentang kerja.', 'Mari kita susun satu demi satu, {{name}}.'],
    insights: [
      'Mungkin anda memikul tugas yang tidak pernah diminta. Cari tahu yang mana benar-benar milik anda.',
      'Apabila kerja terasa berat, biasanya puncanya satu orang, satu tugas atau satu jam sahaja.',
      'Sekarang masa untuk menguatkan satu kemahiran sehingga orang datang mencari anda.',
    ],
    steps: [
      'Tulis tiga perkara yang anda buat dengan baik bulan ini.',
      'Pilih satu jam yang paling segar dan jauhkan telefon pada waktu itu.',
      'Siapkan tugas yang paling kecil dahulu hari ini.',
    ],
  },
  money: {
    label: 'Wang',
    opens: ['Mari bercakap tentang wang dengan tenang.', 'Soalan yang bijak, {{name}}.'],
    insights: [
      'Kebimbangan tentang wang menjadi lebih kecil apabila ditulis di atas kertas.',
      'Tiada carta yang boleh menjanjikan keuntungan. Tetapi tabiat kecil boleh diubah.',
      'Simpanan kecil yang tidak disentuh memberi tidur yang lebih lena daripada rancangan besar.',
    ],
    steps: [
      'Catat setiap perbelanjaan selama tujuh hari.',
      'Simpan sedikit wang pada hari gaji, bukan pada hujung bulan.',
      'Tunggu dua malam sebelum membeli sesuatu yang tidak dirancang.',
    ],
  },
  health: {
    label: 'Kesihatan',
    opens: ['Bagaimana perasaan anda sekarang?', 'Mari kita sayangi badan anda sebentar, {{name}}.'],
    insights: [
      'Badan anda sudah lama bersabar. Tanya apa yang diperlukannya, dan bawa apa yang merisaukan anda kepada doktor.',
      'Letih ialah satu pesanan, bukan kelemahan.',
      'Keseimbangan bermula dengan tidur, air dan makanan pada waktu yang tetap.',
    ],
    steps: [
      'Tidur setengah jam lebih awal pada tiga malam minggu ini.',
      'Berjalan sebentar pada waktu siang.',
      'Jika rasa tidak sihat sudah lebih dua minggu, buat temu janji dengan doktor hari ini.',
    ],
  },
  decision: {
    label: 'Keputusan',
    opens: ['Anda berada di simpang jalan.', 'Mari kita perlahankan langkah, {{name}}.'],
    insights: [
      'Anda sudah tahu alasan di kedua-dua belah pihak. Yang kurang hanyalah keizinan daripada diri sendiri.',
      'Pilihan yang baik terasa seperti meletakkan beg yang berat.',
      'Tanya diri anda, pilihan mana yang masih betul tiga tahun lagi.',
    ],
    steps: [
      'Tulis apa yang akan hilang dengan setiap pilihan.',
      'Tetapkan satu tarikh dan berhenti menimbang sehingga tarikh itu.',
      'Fikirkan nasihat yang akan anda beri kepada kawan baik anda.',
    ],
  },
  today: {
    label: 'Hari ini',
    opens: ['Mari kita lihat hari-hari ini.', 'Masa yang tepat, {{name}}.'],
    insights: [
      'Ini masa yang lebih baik untuk menyiapkan daripada memulakan.',
      'Seseorang akan meminta jawapan segera. Anda boleh meminta sedikit masa.',
      'Tinggalkan sedikit ruang kosong dalam jadual anda.',
    ],
    steps: [
      'Buat dahulu perkara yang anda elakkan.',
      'Balas satu mesej yang sudah lama menunggu.',
      'Beritahu seseorang apa yang anda suka tentang dirinya.',
    ],
  },
  self: {
    label: 'Diri anda',
    opens: ['Mari kita lihat diri anda, {{name}}.', 'Soalan yang baik untuk ditanya sekali-sekala.'],
    insights: [
      'Anda cepat memahami orang lain tetapi lambat menerangkan diri sendiri.',
      'Anda mengalah dalam perkara kecil, tetapi tidak dalam perkara besar.',
      'Carta ialah peta, bukan perintah. Anda yang berjalan.',
      'Apa yang anda panggil terlalu sensitif itulah yang membuat anda perasan lebih awal.',
      'Anda paling bersinar apabila dipercayai memulakan sesuatu.',
      'Anda yang menyalakan lampu, kemudian berkata itu tidak seberapa.',
      'Ada dua orang dalam diri anda: seorang yang berani, seorang yang memeriksa kunci. Mereka pasangan yang baik.',
    ],
    steps: [
      'Tanya dua orang kawan, untuk apa mereka mencari anda.',
      'Lepaskan satu perkara yang anda buat hanya kerana kebiasaan.',
      'Tulis satu hajat tanpa menerangkannya.',
    ],
  },
};

/*
 * Offers Malay replies to specific personal troubles, mostly between people: family pressure,
 * living with relatives, a partner who has gone quiet, an unanswered message, heartbreak, conflict
 * at work, a child who will not study, or money lent and not returned. Each trouble has two
 * alternative replies, and each reply is complete by itself, usually joining a way of seeing the
 * situation with something concrete to do or say. No chart or card is used as evidence; the advice
 * rests on what people do and on what the reader can decide. The only token is {{name}}, so no
 * birth data is needed.
 */
import type { Language } from '../../language';

/**
 * Several keys lie close together, and the replies show the difference. quiet is about someone
 * near who has stopped talking, silence about a message left unanswered; ex weighs a former
 * partner's message, heartbreak deals with getting over someone; setback treats one fresh blow,
 * badLuck a run of things going wrong; lent is money owed to the reader, not by the reader. Mixing
 * them up gives advice that misses the problem. The two replies take different angles, as in lent,
 * where one asks again with an amount and a date and the other decides what to do if the money
 * never returns. Sentences to say aloud sit in curly quotes, which need no escaping here.
 */
export const troubles: Language['troubles'] = {
  pressure: [
    'Orang yang mendesak anda biasanya bimbang tentang anda: takut anda sendirian, atau takut orang bercakap. Tanya apa yang mereka takutkan, dan perbualan itu bukan lagi tentang kekurangan anda.\n\nKemudian sebut ayat yang sama setiap kali: “Saya faham, tetapi hal ini saya putuskan sendiri.” Selepas itu, tukar topik.',
    'Anda tidak perlu menang dalam perbalahan ini, {{name}}. Cukup jika ia tidak berulang setiap kali makan. Pada hari yang baik, beritahu ahli keluarga yang paling lembut apa yang anda mahu, dan bila anda akan membincangkannya lagi.\n\nSehingga itu, “bukan hari ini” sudah cukup sebagai jawapan.',
  ],
  oneRoof: [
    'Tetapkan perkara kecil lebih awal, semasa semua orang masih menjaga hati: siapa memasak, siapa perlu mengetuk pintu, malam mana milik anda. Bincang dengan pasangan dahulu, berdua sahaja, supaya rumah itu ada satu jawapan.\n\nSimpan juga satu pintu yang boleh anda tutup tanpa perlu menjelaskan apa-apa.',
    'Orang yang menumpang di rumah orang lain sering takut menyusahkan. Beri mereka satu urusan untuk dijaga, dan mereka tidak akan mencarinya di dapur anda.\n\nTetapkan satu hari, sebulan dari sekarang, untuk berbincang tentang keadaannya. Banyak perkara lebih mudah ditanggung apabila ada tarikhnya.',
  ],
  quiet: [
    'Apabila orang yang rapat menjadi senyap, jarang puncanya hanya anda. Duduk di sebelahnya, bukan bertentangan, dan sebut satu ayat: “Saya rindu berbual dengan awak.” Kemudian biarkan senyap sekejap, lama pun tak apa.',
    'Minta sesuatu yang kecil, {{name}}: sepuluh minit minum teh tanpa telefon, tiga malam minggu ini. Jangan tanya “Kenapa ni?”, tanya “Apa yang paling penat hari ini?” Jika diamnya itu untuk menghukum anda, ceritakan kepada orang yang anda percaya.',
  ],
  kin: [
    'Dalam keluarga, pertengkaran lama sering meminjam alasan baharu. Tanya diri anda, kali ini tentang apa sebenarnya: rasa hormat, keadilan, atau keinginan untuk didengari?\n\nMulakan dengan ayat tanpa “selalu” dan tanpa “tak pernah”. Keluar sebentar sebelum suara meninggi.',
    'Anda tidak boleh mengubah cara mereka bercakap, {{name}}, tetapi anda boleh memilih bila hendak menjawab. Tunggu sehari, kemudian berbual di luar rumah, sambil berjalan atau di dalam kereta. Hati lebih mudah lembut apabila duduk bersebelahan.',
  ],
  silence: [
    'Diam itu sukar dibaca, dan kepala kita suka mengisinya dengan yang terburuk. Hantar satu lagi mesej ringan yang tidak perlu dijawab, kemudian letakkan telefon di bilik lain sampai esok.',
    'Lihat dua minggu, bukan dua jam. Jika anda sahaja yang selalu memulakan, itu pun satu jawapan, walaupun pahit.',
  ],
  ex: [
    'Sebelum menjawab, tanya apa yang sudah berubah sejak dahulu, pada dia dan pada anda. Rindu sahaja belum menjadi alasan.',
    'Anda tidak perlu membalas malam ini. Tulis perasaan anda pada bulan terakhir bersama, bukan bulan pertama. Kemudian baca mesej itu sekali lagi.',
  ],
  heartbreak: [
    'Saya turut sedih, {{name}}. Ia sakit kerana perasaan anda benar. Selama dua minggu, jangan lihat gambarnya: setiap kali melihat, anda kembali ke hari pertama.',
    'Melupakan seseorang tidak berlaku di dalam kepala. Ubah satu kebiasaan yang dahulu anda buat bersama, kedai kopinya atau jalan pulangnya, dan kongsikannya dengan orang yang gembira melihat anda.',
  ],
  single: [
    'Itu bukan kekurangan, {{name}}, dan tiada jadual untuk perkara ini. Sementara orang lain tergesa-gesa, anda sudah belajar apa yang anda tidak mahu terima.',
    'Orang baharu jarang muncul dalam minggu yang sentiasa sama. Tukar satu malam: sebuah kelas, kawan kepada kawan, atau kumpulan berjalan kaki. Pergi tiga kali sebelum membuat keputusan.',
  ],
  colleagues: [
    'Catat apa yang berlaku bersama tarikhnya, setenang menulis bil. Ia menenangkan anda, dan jika nanti perlu dibawa ke pihak atasan, anda tidak datang dengan rasa marah sahaja.',
    'Bercakaplah dengannya sekali, berdua sahaja, tentang satu perkara: apa yang berlaku, kesannya pada kerja anda, dan apa yang anda mahu lain kali. Di depan orang lain, sesiapa pun hanya akan membela diri.',
  ],
  friends: [
    'Tanya dia sekali, terus terang dan berdua sahaja, apa yang berlaku. Jangan tanya orang lain. Persahabatan yang baik mampu menanggung soalan itu.',
    'Ada persahabatan yang berakhir tanpa pergaduhan, seperti musim. Anda boleh merinduinya, tetapi lihat juga siapa yang masih ada: siapa yang menghubungi anda dahulu minggu ini?',
  ],
  pupil: [
    'Anak yang tidak mahu belajar sering takut gagal. Malam ini jangan tanya tentang markah. Tanya apa yang paling kelakar di sekolah, dan dengar sampai habis.',
    'Mulakan dengan sedikit: lima belas minit, meja yang sama, masa yang sama, dan anda di sebelahnya dengan kerja sendiri. Puji kerana dia bermula, bukan hanya kerana hasilnya.',
  ],
  setback: [
    'Saya tumpang sedih, {{name}}. Memang sakit, tetapi ia tidak menentukan nilai diri anda. Hari ini tak perlu selesaikan apa-apa: makan yang hangat, dan beritahu seorang yang takkan tanya “Habis tu, sekarang macam mana?”',
    'Esok pun sempat untuk langkah pertama, dan kecil pun tak apa: tanya apa yang masih terbuka, peluang kedua, tarikh akhir, orang yang pernah melaluinya. Kebanyakan jalan belum nampak pada hari pertama.',
  ],
  badLuck: [
    'Tempoh yang sukar bukan hukuman ke atas diri anda, {{name}}. Tulis apa yang tidak menjadi minggu ini, dan potong semua yang kebetulan sahaja. Yang tinggal biasanya satu perkara, dan satu perkara boleh dibaiki.',
    'Apabila semuanya tersangkut, kecilkan hari anda: siapkan satu perkara, makan di meja sekali, dan tidur awal semalam. Tuah lebih mudah datang kepada orang yang cukup tidur.',
  ],
  lent: [
    'Minta sekali lagi, dengan baik dan secara bertulis, bersama jumlah dan tarikh: “Boleh bayar separuh sebelum sepuluh hari bulan?” Soalan yang jelas lebih mudah dijawab daripada rungutan.',
    'Putuskan malam ini apa yang anda akan buat jika wang itu tidak kembali. Selepas itu anda boleh bercakap tanpa marah, dan anda tahu apa yang tidak akan anda pinjamkan lagi.',
  ],
  feelings: [
    'Saya tidak dapat melihat ke dalam hati orang lain, hanya apa yang dia lakukan. Apa yang dia beri apabila dia perlu berkorban sedikit masa atau keselesaan? Di situlah perasaan kelihatan.',
    'Mudahkan dia untuk menunjukkannya. Cadangkan sesuatu yang kecil, dengan hari dan tempat. Jawapan ya, atau hari lain sebagai ganti, lebih jelas daripada meneka sebulan.',
  ],
};

/*
 * Offers Indonesian advice for everyday troubles with family, love, work, friends, school and
 * money. Each key names one situation and holds two alternative replies, so a second question
 * about the same trouble can get a different answer. The advice rests on what people do and say,
 * with no appeal to cards or charts. Every reply is complete in itself and names something small
 * to try or to notice, so one can be shown without the other.
 */
import type { Language } from '../../language';

/**
 * Some keys lie close together and differ by situation. quiet is about someone near who has
 * stopped talking, silence about a message left unanswered; ex weighs a reply to a former partner,
 * heartbreak is about getting over one; setback is a single blow, badLuck a run of them. The name
 * slot is the only one used, and never in both replies of a pair, so one of the two always works
 * without a name. Sentences to say aloud stand in curly quotes, which don't close the
 * single-quoted string. Keep the exceptions inside the advice, such as quiet telling the reader to
 * confide in someone when silence is used as punishment.
 */
export const troubles: Language['troubles'] = {
  pressure: [
    'Orang yang terus mendesakmu biasanya mengkhawatirkanmu: takut kamu sendirian, atau takut omongan orang. Tanyakan apa yang mereka takutkan, dan pembicaraannya bukan lagi soal kekuranganmu.\n\nLalu ucapkan kalimat yang sama setiap kali: “Aku paham, tapi yang ini aku putuskan sendiri.” Setelah itu, ganti topik.',
    'Kamu tidak perlu memenangkan perdebatan ini, {{name}}. Cukup kalau tidak terulang setiap kali makan. Di hari yang baik, bilang ke anggota keluarga yang paling lembut apa yang kamu mau, dan kapan kamu mau membahasnya lagi.\n\nSampai saat itu, “jangan hari ini” sudah jawaban yang lengkap.',
  ],
  oneRoof: [
    'Sepakati hal-hal kecil sejak awal, selagi semuanya masih sungkan: siapa yang masak, siapa yang harus mengetuk pintu, malam mana yang jadi milikmu. Bicarakan dulu dengan pasanganmu, berdua saja, supaya rumah itu punya satu jawaban.\n\nSisakan juga satu pintu yang boleh kamu tutup tanpa perlu menjelaskan apa-apa.',
    'Orang yang tinggal di rumah orang lain sering takut merepotkan. Beri mereka satu urusan untuk dijaga, dan mereka tidak akan mencarinya di dapurmu.\n\nTentukan satu hari, sebulan dari sekarang, untuk membicarakan bagaimana jalannya. Banyak hal terasa lebih ringan kalau ada tanggalnya.',
  ],
  quiet: [
    'Kalau orang dekat mendadak diam, jarang itu hanya karena kamu. Duduklah di sebelahnya, bukan berhadapan, dan ucapkan satu kalimat: “Aku kangen ngobrol sama kamu.” Lalu beri jeda, lama pun tidak apa-apa.',
    'Minta yang kecil dulu, {{name}}: sepuluh menit minum teh tanpa ponsel, tiga malam minggu ini. Jangan tanya “Kamu kenapa?”, tapi “Bagian mana yang paling capek hari ini?” Kalau diamnya dipakai untuk menghukummu, ceritakan kepada orang yang kamu percaya.',
  ],
  kin: [
    'Di keluarga, pertengkaran lama sering meminjam alasan baru. Tanyakan pada dirimu, kali ini sebenarnya soal apa: rasa hormat, keadilan, atau ingin didengar?\n\nMulailah dengan kalimat tanpa “selalu” dan tanpa “tidak pernah”. Keluarlah sebentar sebelum suaranya meninggi.',
    'Kamu tidak bisa mengubah cara mereka bicara, {{name}}, tetapi kamu bisa memilih kapan menjawab. Tunggu sehari, lalu mengobrollah di luar rumah, sambil jalan kaki atau di mobil. Hati lebih mudah melunak kalau duduk bersebelahan.',
  ],
  silence: [
    'Diam itu sulit dibaca, dan kepala kita suka mengisinya dengan yang terburuk. Kirim satu pesan ringan lagi yang tidak butuh jawaban, lalu taruh ponselmu di kamar lain sampai besok.',
    'Lihat dua minggu, bukan dua jam. Kalau selalu kamu yang memulai, itu juga jawaban, walaupun pahit.',
  ],
  ex: [
    'Sebelum membalas, tanyakan apa yang sudah berubah sejak dulu, pada dia dan pada dirimu. Kangen saja belum jadi alasan.',
    'Kamu tidak harus membalas malam ini. Tulis perasaanmu di bulan terakhir kalian bersama, bukan di bulan pertama. Lalu baca lagi pesannya.',
  ],
  heartbreak: [
    'Aku ikut sedih, {{name}}. Rasanya sakit karena perasaanmu sungguhan. Selama dua minggu, jangan lihat fotonya: setiap kali melihat, kamu kembali ke hari pertama.',
    'Melupakan seseorang tidak terjadi di kepala. Ubah satu kebiasaan yang dulu kalian lakukan bersama, kafenya atau jalan pulangnya, dan bagikan dengan orang yang senang bertemu denganmu.',
  ],
  single: [
    'Itu bukan kekurangan, {{name}}, dan tidak ada jadwalnya. Sementara yang lain terburu-buru, kamu sudah belajar apa yang tidak mau kamu terima.',
    'Orang baru jarang muncul di minggu yang itu-itu saja. Ubah satu malam: ikut kelas, bertemu temannya teman, atau jalan kaki bersama komunitas. Datang tiga kali dulu, baru putuskan.',
  ],
  colleagues: [
    'Catat apa yang terjadi beserta tanggalnya, sedatar menulis tagihan. Itu menenangkanmu, dan kalau nanti perlu dibawa ke atas, kamu tidak datang dengan amarah saja.',
    'Bicaralah dengannya sekali, berdua saja, tentang satu hal: apa yang terjadi, akibatnya bagi pekerjaanmu, dan apa yang kamu mau lain kali. Di depan orang lain, siapa pun hanya akan membela diri.',
  ],
  friends: [
    'Tanyakan sekali kepadanya, terus terang dan berdua saja, apa yang terjadi. Jangan tanya yang lain. Persahabatan yang baik sanggup menanggung pertanyaan itu.',
    'Ada persahabatan yang selesai tanpa bertengkar, seperti musim. Kamu boleh merindukannya, tetapi lihat juga siapa yang masih ada: siapa yang menghubungimu duluan minggu ini?',
  ],
  pupil: [
    'Anak yang tidak mau belajar sering kali takut gagal. Malam ini jangan tanya soal nilai. Tanya apa yang paling lucu di sekolah, dan dengarkan sampai selesai.',
    'Mulai dari yang kecil: lima belas menit, meja yang sama, jam yang sama, dan kamu di sebelahnya dengan pekerjaanmu sendiri. Puji karena dia memulai, bukan hanya karena hasilnya.',
  ],
  setback: [
    'Aku ikut sedih, {{name}}. Ini sakit, tapi tidak menentukan seberapa berharga dirimu. Hari ini tidak usah menyelesaikan apa-apa: makan yang hangat, dan ceritakan ke satu orang yang tidak akan bertanya “Terus sekarang gimana?”',
    'Langkah pertama bisa besok, dan boleh kecil: cari tahu apa yang masih terbuka, kesempatan kedua, tenggatnya, orang yang pernah mengalaminya. Kebanyakan jalan belum kelihatan di hari pertama.',
  ],
  badLuck: [
    'Masa yang sulit bukan penilaian atas dirimu, {{name}}. Tulis apa yang tidak beres minggu ini, lalu coret semua yang hanya kebetulan. Yang tersisa biasanya satu hal, dan satu hal bisa diperbaiki.',
    'Kalau semuanya macet, perkecil harimu: satu hal selesai, satu kali makan di meja, satu malam tidur lebih awal. Keberuntungan lebih mudah menemukan orang yang cukup tidur.',
  ],
  lent: [
    'Tagih sekali lagi, baik-baik dan lewat tulisan, dengan jumlah dan tanggal: “Bisa bayar setengahnya sebelum tanggal sepuluh?” Pertanyaan yang jelas lebih mudah dijawab daripada omelan.',
    'Putuskan malam ini apa yang akan kamu lakukan kalau uangnya tidak kembali. Setelah itu kamu bisa bicara tanpa marah, dan kamu tahu apa yang tidak akan kamu pinjamkan lagi.',
  ],
  feelings: [
    'Aku tidak bisa melihat isi hati orang lain, hanya apa yang dia lakukan. Apa yang dia berikan ketika dia harus mengorbankan sedikit waktu atau kenyamanan? Di situlah perasaan terlihat.',
    'Buat dia mudah menunjukkannya. Ajak melakukan hal kecil, sebutkan hari dan tempatnya. Jawaban ya, atau hari lain sebagai gantinya, lebih jelas daripada menebak sebulan.',
  ],
};

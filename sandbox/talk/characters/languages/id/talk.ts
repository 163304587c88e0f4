/*
 * Gives the Indonesian phrases that hold a conversation together: greeting, thanks, picking up an
 * earlier remark, and taking over a question put to a colleague. It also has the replies for a
 * person in danger or in mourning, which offer human help and company instead of a reading. The
 * keys starting with long are the title, headings, table head and closing of a full-length
 * reading, whose body comes from elsewhere.
 */
import type { Language } from '../../language';

/**
 * Values for quote go in without quotation marks, since again and takesOver already put curly ones
 * around the slot. In thinking, the subject is followed by a full stop that the template supplies,
 * but fact is not, so fact must be a complete sentence with its own ending or it runs into "Aku
 * akan memberi". danger has no slot and can be sent unchanged; staysClose carries on from it with
 * three wordings, each asking for one reachable thing: a call, a companion, or a place with
 * people. The two cells of longTable are column heads, area on the left and first step on the
 * right, so their order matters.
 */
export const talk: Language['talk'] = {
  hello: 'Hai, {{name}}.',
  thanks: 'Sama-sama, {{name}}. Datanglah lagi dan ceritakan kelanjutannya.',
  again: 'Tadi kamu menyebut “{{quote}}”, dan sekarang kita kembali ke sana, jadi ini penting.',
  takesOver: 'Kamu bertanya kepada {{colleague}}: “{{quote}}”',
  danger:
    'Terima kasih sudah memberi tahu aku. Beban ini terlalu berat untuk dipikul sendirian, dan aku saja tidak cukup.\n\nTolong hubungi nomor darurat atau layanan bantuan krisis sekarang, atau datangi seseorang yang kamu percaya. Jangan sendirian malam ini. Kalau yang kamu khawatirkan orang lain, temani dia dan teleponlah bersama-sama.\n\nAdakah seseorang yang bisa kamu hubungi sekarang juga?',
  staysClose: [
    'Aku masih di sini, {{name}}. Tolong telepon satu kali saja sekarang: nomor darurat, layanan krisis, atau orang pertama yang terlintas di pikiranmu. Tidak usah mencari kata yang bagus. “Aku tidak mau menanggung ini sendirian” sudah cukup.',
    'Yang lain bisa kita lihat nanti, {{name}}. Sekarang harus ada satu orang yang tahu keadaanmu. Siapa yang bisa menemanimu sampai besok?',
    'Jauhkan apa pun yang bisa melukaimu, lalu pergilah ke tempat yang ada orangnya: tetangga, teman, atau rumah sakit. Rasa ini datang seperti ombak, dan ombak yang paling tinggi pun akan lewat.',
  ],
  sorrow:
    'Aku ikut sedih, {{name}}. Tidak ada kartu atau peta yang bisa meringankan ini, dan aku tidak akan berpura-pura.\n\nHari ini kamu tidak harus kuat untuk semua orang. Makanlah sesuatu yang hangat, tidurlah saat bisa, dan ceritakan kepada satu orang bagaimana perasaanmu sebenarnya.\n\nMau bercerita tentang dia?',
  thinking:
    '{{name}} bertanya tentang: {{subject}}. {{fact}} Aku akan memberi satu langkah kecil tanpa menjanjikan apa pun.',
  longTitle: 'Bacaan lengkap untuk {{name}}',
  longFacts: 'Apa kata kelahiranmu',
  longSteps: 'Langkah kecil',
  longTable: ['Bidang', 'Mulai dari ini'],
  longEnd: 'Ambil yang cocok dan tinggalkan yang lain. Kamu lebih mengenal hidupmu daripada peta mana pun.',
};

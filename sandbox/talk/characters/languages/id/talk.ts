import type { Language } from '../../language';

export const talk: Language['talk'] = {
  hello: 'Hai, {{name}}.',
  thanks: 'Sama-sama, {{name}}. Datanglah lagi dan ceritakan kelanjutannya.',
  again: 'Tadi kamu menyebut “{{quote}}”, dan sekarang kita kembali ke sana, jadi ini penting.',
  takesOver: 'Kamu bertanya kepada {{colleague}}: “{{quote}}”',
  danger:
    'Terima kasih sudah memberi tahu aku. Beban ini terlalu berat untuk dipikul sendirian, dan aku saja tidak cukup.\n\nTolong hubungi nomor darurat atau layanan bantuan krisis sekarang, atau datangi seseorang yang kamu percaya. Jangan sendirian malam ini.\n\nAdakah seseorang yang bisa kamu hubungi sekarang juga?',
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

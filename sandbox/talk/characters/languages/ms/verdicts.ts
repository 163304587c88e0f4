/*
 * Supplies the Malay wording for verdicts: a short opener per character, the verdict itself, and
 * the sentences that justify it. It is pure data with no logic, typed as the `verdicts` part of
 * `Language`; the type-only import disappears at compile time. An answer is assembled from parts:
 * a line from `begins`, a bold verdict from the group that fits the question, then grounds from
 * `from` or `because`. Position in a list carries meaning in most verdict groups, so reordering
 * the strings changes what is said. Double-brace names are slots for values and must stay
 * untranslated.
 */
import type { Language } from '../../language';

/**
 * In `yesNo`, `will` and `is` each inner trio runs from discouraging, through a qualified yes, to
 * a clear yes; the outer rows are rewordings. `feared` also runs from bad news to good, so its
 * last entry says no. `because` goes the other way: each pair puts the favourable reading first.
 * Its five `elements` rows are same element, feeding, pressing, controlled by, and drained from
 * the person's own. `either[0]` picks the second option and `either[1]` the first. `hour` adds
 * `:00` itself, so 9 and 11 give "pukul 9:00 dan 11:00"; passing minutes would break it.
 */
export const verdicts: Language['verdicts'] = {
  begins: {
    orlavo: ['Soalan yang jelas, jadi saya jawab dengan jelas.', 'Saya akan berterus terang.'],
    tarot: ['Sekeping kad terbuka sebelum anda habis bertanya.', 'Gambarnya jelas kali ini.'],
    vedic: ['Saya sudah menyemaknya perlahan-lahan dengan kalendar.', 'Mari kita kira bersama.'],
    zodiac: ['Wah, saya terus menyemaknya!', 'Langit ada pendapat tentang hal ini!'],
    bazi: ['Saya sudah meletakkan empat tiang anda di sebelah kalendar.', 'Minum teh dulu, ini jawapannya.'],
  },
  yesNo: [
    [
      '**Jangan {{when}}.** Bukan tidak boleh selamanya, cuma belum masanya.',
      '**Ya, tetapi mula dengan langkah kecil.** Separuh jalan pun sudah cukup {{when}}.',
      '**Ya, teruskan.** Masanya memang sesuai {{when}}.',
    ],
    [
      '**Simpan dahulu.** Tidur semalaman, kemudian fikirkan semula.',
      '**Boleh, asalkan ada jalan undur.** Cuba sekali sebelum berjanji.',
      '**Lakukan sahaja.** Halangannya {{when}} lebih sedikit daripada yang anda sangka.',
    ],
    [
      '**Saya akan tunggu dahulu.** Beberapa hari lagi soalan ini lebih mudah dijawab.',
      '**Boleh, tetapi ceritakan dahulu kepada seorang kawan.** Dengar nada suara anda ketika bercerita.',
      '**Ya, jangan tunggu petanda lagi.** Inilah petandanya.',
    ],
  ],
  will: [
    [
      '**Belum lagi, rasanya.** Ada perkara lain yang perlu selesai dahulu.',
      '**Mungkin ya, jika anda juga melangkah separuh jalan.**',
      '**Harapannya cerah.** Banyak yang menyokong anda {{when}}.',
    ],
    [
      '**Tandanya belum nampak {{when}}.** Beri sedikit masa, kemudian tanya saya lagi.',
      '**Peluangnya ada.** Satu isyarat kecil daripada anda akan membantu.',
      '**Saya rasa ya.** Cuma jangan tergesa-gesa.',
    ],
    [
      '**Mungkin tidak seperti yang anda bayangkan.** Beri ruang untuk pengakhiran yang lain.',
      '**Lebih kepada ya.** Teruskan seperti sekarang, dan tanya lagi minggu depan.',
      '**Ya, anda boleh tenang.** Bersedialah menyambutnya.',
    ],
  ],
  is: [
    [
      '**Tandanya belum cukup.** Tanya dahulu sebelum membuat andaian.',
      '**Ada benarnya.** Tetapi anda baru nampak separuh.',
      '**Banyak tanda ke arah itu.** Percayai apa yang anda perasan, dan tanyalah juga.',
    ],
    [
      '**Saya belum mahu membuat kesimpulan.** Mungkin juga sebaliknya.',
      '**Separuhnya ya.** Separuh lagi bergantung pada anda.',
      '**Rasanya ya.** Anda sudah merasakannya sebelum bertanya.',
    ],
  ],
  feared: [
    '**Mungkin juga.** Tanya dengan tenang sebelum ia membesar di fikiran anda.',
    '**Sedikit, barangkali.** Ia lebih kecil daripada yang anda nampak sekarang.',
    '**Saya rasa tidak.** Banyak perkara memihak kepada anda {{when}}.',
  ],
  better: 'Masa yang lebih baik ialah {{day}}.',
  either: [
    '**Yang kedua.** Yang pertama memerlukan lebih banyak tenaga daripada yang anda ada {{when}}.',
    '**Yang pertama.** Itu yang anda sebut dahulu, dan anda cukup kuat untuknya {{when}}.',
  ],
  month: '**{{best}} paling sesuai.** Selepas itu {{second}}, dan elakkan {{low}}.',
  weekday: 'hari {{day}}',
  day: '**{{day}}.** Antara hari-hari yang akan datang, itulah pilihan saya.',
  hour: '**Antara pukul {{from}}:00 dan {{to}}:00**, {{when}}.',
  luck: {
    colour: '**{{thing}}** ialah warna bertuah anda {{when}}.',
    number: '**{{thing}}** ialah nombor bertuah anda {{when}}.',
    direction: '**{{thing}}** ialah arah bertuah anda {{when}}.',
    food: '**{{thing}}** baik untuk anda {{when}}.',
    jewel: '**{{thing}}** membawa tuah kepada anda {{when}}.',
  },
  people: [
    '**Seseorang yang ceria**, ketawanya kuat, cepat membuat keputusan dan berterus terang.',
    '**Seseorang yang tenang**, tidak banyak cakap, menepati masa dan ringan tulang.',
    '**Seseorang yang ingin tahu**, pandai bertanya dan sentiasa ada cerita.',
    '**Seseorang yang lembut**, yang tahu perasaan anda sebelum anda bersuara.',
  ],
  from: {
    area: 'Dalam ramalan anda untuk {{when}}, {{topic}} mendapat {{score}} daripada 100.',
    whole: 'Ramalan anda untuk {{when}} mendapat {{score}} daripada 100.',
    least: 'Yang paling rendah ialah {{when}}, dengan {{score}}.',
    planets: 'Pada bulan itulah planet paling menyokong Matahari anda di {{sign}}.',
    marks: 'Saya mengira bulan demi bulan: {{best}} mendapat {{high}} daripada 100, {{low}} hanya {{least}}.',
    friend: 'Itu waktu {{animal}}, yang serasi dengan tahun {{own}} anda.',
    neighbour: 'Itu waktu {{animal}}, yang tidak mengganggu tahun {{own}} anda.',
    venus: 'Zuhrah anda berada di {{sign}}, dan orang begitulah yang dicarinya.',
    moon: 'Bulan berada di {{sign}}, dan membawa orang begitu lebih dekat.',
  },
  explains: ['Ini sebabnya.', 'Biar saya jelaskan lagi.'],
  because: {
    elements: [
      [
        'unsur {{element}} menguasai {{when}}, sama dengan unsur diri anda: anda berada di tempat sendiri.',
        'unsur {{element}} menguasai {{when}}, sama dengan unsur diri anda: dua yang serupa mudah berlanggar.',
      ],
      [
        'unsur {{element}} menguasai {{when}} dan menyuburkan {{own}} anda: bantuan datang sendiri.',
        'unsur {{element}} menguasai {{when}} dan menyuburkan {{own}} anda: inilah masa mengumpul tenaga, bukan menghabiskannya.',
      ],
      [
        'unsur {{element}} menguasai {{when}} dan membentuk {{own}} anda: sedikit tekanan ada baiknya.',
        'unsur {{element}} menguasai {{when}} dan menekan {{own}} anda: halangannya lebih banyak daripada biasa.',
      ],
      [
        'unsur {{element}} menguasai {{when}}, dan {{own}} anda mampu mengawalnya: kendali di tangan anda.',
        'unsur {{element}} menguasai {{when}}, dan {{own}} anda terpaksa mengawalnya: itu memenatkan.',
      ],
      [
        'unsur {{element}} menguasai {{when}} dan mengambil tenaga {{own}} anda: usaha anda akan dilihat orang.',
        'unsur {{element}} menguasai {{when}} dan mengambil tenaga {{own}} anda: anda akan memberi lebih daripada yang diterima.',
      ],
    ],
    still: 'Namun, {{reason}}',
    card: 'Kad anda untuk {{when}} ialah {{card}} ({{orientation}}): {{meaning}}.',
    moon: [
      'Bulan berada di {{moon}}, dan serasi dengan Matahari anda di {{sign}}.',
      'Bulan berada di {{moon}}, dan kurang serasi dengan Matahari anda di {{sign}}.',
    ],
    planet: [
      'Harinya {{planet}}, yang baik untuk mereka yang lahir pada hari {{weekday}}.',
      'Harinya {{planet}}, yang menuntut kesabaran daripada mereka yang lahir pada hari {{weekday}}.',
    ],
  },
};

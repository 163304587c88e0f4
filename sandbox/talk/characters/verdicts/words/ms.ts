/*
 * Holds the Malay sentences for verdicts, addressed to "anda" throughout. They fill the same slots
 * as in other languages but place them as Malay grammar wants, so a sentence can't be carried over
 * word for word. Lists that stand for a scale run from a poor to a good fortune, and the people
 * follow the order fire, earth, air, water. The bold part holds the verdict, and what follows it
 * is advice or comfort.
 */
import type { VerdictWords } from '../verdict-words';

/**
 * A weekday gets "hari" before its name, so Jumaat becomes "hari Jumaat" and better reads "Masa
 * yang lebih baik ialah hari Jumaat." Don't write "hari" into better as well, or it would stand
 * there twice. {{topic}} is in small letters because it comes in the middle of its sentence.
 * "Bulan" is the Moon in the zodiac and moon lines, but a month in planets and animal. {{own}}
 * follows "tahun", as it names the animal of the person's birth year. The orlavo line sets the
 * number before the time: 62 and "semalam" give "Bandingkan dengan 62 semalam."
 */
export const ms: VerdictWords = {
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
  better: 'Masa yang lebih baik ialah {{day}}.',
  either: [
    '**Yang kedua.** Yang pertama memerlukan lebih banyak tenaga daripada yang anda ada {{when}}.',
    '**Yang pertama.** Itu yang anda sebut dahulu, dan anda cukup kuat untuknya {{when}}.',
  ],
  month: '**{{best}} paling sesuai.** Selepas itu {{second}}, dan elakkan {{low}}.',
  weekday: 'hari {{day}}',
  day: '**{{day}}.** Antara hari-hari yang akan datang, itulah pilihan saya.',
  hour: '**Antara pukul {{from}}:00 dan {{to}}:00**, {{when}}.',
  luck: '**{{colour}}** ialah warna bertuah anda {{when}}, dan nombor anda {{number}}.',
  people: [
    '**Seseorang yang ceria**, ketawanya kuat, cepat membuat keputusan dan berterus terang.',
    '**Seseorang yang tenang**, tidak banyak cakap, menepati masa dan ringan tulang.',
    '**Seseorang yang ingin tahu**, pandai bertanya dan sentiasa ada cerita.',
    '**Seseorang yang lembut**, yang tahu perasaan anda sebelum anda bersuara.',
  ],
  from: {
    area: 'Dalam ramalan anda untuk {{when}}, {{topic}} mendapat {{score}} daripada 100.',
    whole: 'Ramalan anda untuk {{when}} mendapat {{score}} daripada 100.',
    day: {
      orlavo: 'Bandingkan dengan {{before}} {{previous}}.',
      tarot: 'Kad anda untuk hari itu ialah {{card}}, iaitu {{cardMeaning}}.',
      vedic: 'Harinya {{planet}}.',
      zodiac: 'Bulan pula berada di {{moon}}.',
      bazi: 'Unsur hari itu {{element}}, dan unsur diri anda {{master}}.',
    },
    planets:
      'Dalam carta anda, hal ini terletak di {{sign}}, dan pada bulan itulah planet paling menyokongnya.',
    animal: 'Itu bulan {{animal}}, dan {{animal}} serasi dengan tahun {{own}} anda.',
    friend: 'Itu waktu {{animal}}, yang serasi dengan tahun {{own}} anda.',
    neighbour: 'Itu waktu {{animal}}, yang tidak mengganggu tahun {{own}} anda.',
    venus: 'Zuhrah anda berada di {{sign}}, dan orang begitulah yang dicarinya.',
    moon: 'Bulan berada di {{sign}}, dan membawa orang begitu lebih dekat.',
    direction: 'Arah bertuah anda {{when}}: {{direction}}.',
  },
};

/*
 * Supplies the Indonesian wording for direct answers, from the speaker's lead-in through the
 * verdict to the grounds for it. Lists have the same lengths and the same order of meaning as the
 * English table, so an index chosen without regard to language gives an equivalent answer in
 * either. The sentences are not literal translations: word order, the way hours are written and
 * the text around the slots follow Indonesian usage. Slots are still in place here and have to be
 * filled by the importing code.
 */
import type { Language } from '../../language';

/**
 * Indonesian grammar sits around the slots, so pass bare values. weekday turns Senin into "hari
 * Senin", while because.planet already writes "hari" before its slot and would double the word if
 * given the longer form. The ending -mu is attached to own by a hyphen; own is an animal sign in
 * from and an element in because. Element reasons begin in lower case, so they read on after
 * "Meski begitu, " in still. hour adds ".00" itself: 9 and 11 give "Antara pukul 9.00 dan 11.00".
 * In marks, high and least are the scores of best and low, whereas the key from.least is a whole
 * sentence.
 */
export const verdicts: Language['verdicts'] = {
  begins: {
    orlavo: ['Pertanyaannya jelas, jadi kujawab dengan jelas.', 'Aku bilang apa adanya, ya.'],
    tarot: ['Satu kartu sudah terbuka sebelum kamu selesai bertanya.', 'Kali ini gambarnya jelas.'],
    vedic: ['Aku sudah menghitungnya pelan-pelan dengan kalender.', 'Mari kita hitung bersama.'],
    zodiac: ['Wah, langsung kucek!', 'Langit punya pendapat soal ini!'],
    bazi: ['Keempat pilarmu sudah kusandingkan dengan kalender.', 'Minum teh dulu, ini jawabannya.'],
  },
  yesNo: [
    [
      '**Jangan {{when}}.** Bukan tidak boleh selamanya, hanya belum waktunya.',
      '**Ya, tapi mulai dari langkah kecil.** Setengah jalan saja sudah cukup {{when}}.',
      '**Ya, jalan saja.** Waktunya memang pas {{when}}.',
    ],
    [
      '**Simpan dulu.** Endapkan semalam, lalu pikirkan lagi.',
      '**Boleh, asal ada jalan mundur.** Coba sekali dulu sebelum berjanji.',
      '**Lakukan saja.** Rintangannya {{when}} lebih sedikit daripada yang kamu kira.',
    ],
    [
      '**Aku sih menunggu dulu.** Beberapa hari lagi pertanyaan ini lebih mudah dijawab.',
      '**Boleh, tapi ceritakan dulu ke seorang teman.** Dengarkan nada suaramu saat bercerita.',
      '**Ya, jangan tunggu tanda lagi.** Inilah tandanya.',
    ],
  ],
  will: [
    [
      '**Belum, kurasa.** Ada hal lain yang perlu selesai dulu.',
      '**Kemungkinan besar ya, asal kamu juga melangkah separuh jalan.**',
      '**Harapannya cerah.** Banyak yang mendukungmu {{when}}.',
    ],
    [
      '**Tandanya belum kelihatan {{when}}.** Beri sedikit waktu, lalu tanya aku lagi.',
      '**Peluangnya ada.** Satu isyarat kecil darimu akan membantu.',
      '**Kurasa iya.** Jangan terburu-buru saja.',
    ],
    [
      '**Mungkin tidak seperti yang kamu bayangkan.** Sisakan ruang untuk akhir yang lain.',
      '**Lebih condong ke ya.** Teruskan seperti sekarang, lalu tanya lagi minggu depan.',
      '**Ya, kamu bisa tenang.** Siapkan dirimu menyambutnya.',
    ],
  ],
  is: [
    [
      '**Tandanya masih sedikit.** Tanyakan dulu sebelum menyimpulkan.',
      '**Ada benarnya.** Tapi kamu baru melihat separuhnya.',
      '**Banyak tanda ke arah sana.** Percayai yang kamu rasakan, dan tetap tanyakan.',
    ],
    [
      '**Aku belum mau menyimpulkan.** Bisa juga sebaliknya.',
      '**Separuhnya iya.** Separuh lagi tergantung kamu.',
      '**Kurasa iya.** Kamu sudah merasakannya sebelum bertanya.',
    ],
  ],
  feared: [
    '**Bisa jadi.** Tanyakan dengan tenang sebelum membesar di kepalamu.',
    '**Sedikit, mungkin.** Sebenarnya lebih kecil daripada yang kamu lihat sekarang.',
    '**Kurasa tidak.** Banyak hal berpihak padamu {{when}}.',
  ],
  better: 'Waktu yang lebih baik: {{day}}.',
  either: [
    '**Yang kedua.** Yang pertama butuh tenaga lebih banyak daripada yang kamu punya {{when}}.',
    '**Yang pertama.** Itu yang kamu sebut lebih dulu, dan kamu cukup kuat untuk itu {{when}}.',
  ],
  month: '**{{best}} paling cocok.** Setelah itu {{second}}, dan sebaiknya hindari {{low}}.',
  weekday: 'hari {{day}}',
  day: '**{{day}}.** Dari hari-hari ke depan, itu yang kupilih.',
  hour: '**Antara pukul {{from}}.00 dan {{to}}.00**, {{when}}.',
  luck: {
    colour: '**{{thing}}** adalah warna keberuntunganmu {{when}}.',
    number: '**{{thing}}** adalah angka keberuntunganmu {{when}}.',
    direction: '**{{thing}}** adalah arah keberuntunganmu {{when}}.',
    food: '**{{thing}}** baik untukmu {{when}}.',
    jewel: '**{{thing}}** membawa keberuntungan untukmu {{when}}.',
  },
  people: [
    '**Seseorang yang ceria**, tawanya lepas, cepat memutuskan, dan bicara apa adanya.',
    '**Seseorang yang tenang**, tidak banyak bicara, selalu tepat waktu, dan mau ikut beres-beres.',
    '**Seseorang yang penuh rasa ingin tahu**, pintar bertanya, dan selalu punya cerita.',
    '**Seseorang yang lembut**, yang tahu perasaanmu sebelum kamu bicara.',
  ],
  from: {
    area: 'Dalam ramalanmu untuk {{when}}, {{topic}} mendapat nilai {{score}} dari 100.',
    whole: 'Ramalanmu untuk {{when}} mendapat nilai {{score}} dari 100.',
    least: 'Yang paling rendah {{when}}, dengan nilai {{score}}.',
    planets: 'Pada bulan itulah planet-planet paling ramah pada Mataharimu di {{sign}}.',
    marks: 'Kuhitung bulan demi bulan: {{best}} mendapat {{high}} dari 100, {{low}} hanya {{least}}.',
    friend: 'Itu jam {{animal}}, sahabat baik shio {{own}}-mu.',
    neighbour: 'Itu jam {{animal}}, yang tidak mengganggu shio {{own}}-mu.',
    venus: 'Venusmu ada di {{sign}}, dan orang seperti itulah yang dicarinya.',
    moon: 'Bulan sedang di {{sign}}, dan membawa orang seperti itu lebih dekat.',
  },
  explains: ['Ini dasarnya.', 'Kujelaskan lebih gamblang, ya.'],
  because: {
    elements: [
      [
        'unsur {{element}} menguasai {{when}}, sama dengan unsur dirimu: kamu seperti di rumah sendiri.',
        'unsur {{element}} menguasai {{when}}, sama dengan unsur dirimu: dua yang serupa gampang berbenturan.',
      ],
      [
        'unsur {{element}} menguasai {{when}} dan menyuburkan {{own}}-mu: bantuan datang sendiri.',
        'unsur {{element}} menguasai {{when}} dan menyuburkan {{own}}-mu: ini waktunya mengumpulkan tenaga, bukan menghabiskannya.',
      ],
      [
        'unsur {{element}} menguasai {{when}} dan membentuk {{own}}-mu: sedikit tekanan ada baiknya.',
        'unsur {{element}} menguasai {{when}} dan menekan {{own}}-mu: hambatannya lebih banyak dari biasanya.',
      ],
      [
        'unsur {{element}} menguasai {{when}}, dan {{own}}-mu sanggup mengendalikannya: kendali ada di tanganmu.',
        'unsur {{element}} menguasai {{when}}, dan {{own}}-mu harus terus mengendalikannya: itu melelahkan.',
      ],
      [
        'unsur {{element}} menguasai {{when}} dan menyerap tenaga {{own}}-mu: usahamu akan dilihat orang.',
        'unsur {{element}} menguasai {{when}} dan menyerap tenaga {{own}}-mu: kamu akan memberi lebih banyak daripada menerima.',
      ],
    ],
    still: 'Meski begitu, {{reason}}',
    card: 'Kartumu untuk {{when}} adalah {{card}} ({{orientation}}): {{meaning}}.',
    moon: [
      'Bulan sedang di {{moon}}, dan akur dengan Mataharimu di {{sign}}.',
      'Bulan sedang di {{moon}}, dan kurang akur dengan Mataharimu di {{sign}}.',
    ],
    planet: [
      'Harinya {{planet}}, yang ramah pada orang kelahiran hari {{weekday}}.',
      'Harinya {{planet}}, yang menuntut kesabaran dari orang kelahiran hari {{weekday}}.',
    ],
  },
};

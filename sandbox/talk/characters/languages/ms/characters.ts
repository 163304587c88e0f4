/*
 * Supplies the Malay voice of the five chat characters: how each is presented, how it greets,
 * which questions it suggests and what it answers. Suggested questions and prepared answers are
 * tied together only by list position, so the two lists have to be edited as a pair. The answers
 * mix fixed advice with double-braced tokens for facts drawn from the reader's birth, and each
 * character uses the tokens of its own craft. A second, smaller object introduces the four
 * specialists in the third person, for use when somebody else is speaking about them. Nothing here
 * computes a value.
 */
import type { Language } from '../../language';

/**
 * Each character has four questions and four answers, and answers[i] replies to questions[i]:
 * zodiac.questions[1] asks which signs fit, and answers[1] fills in {{friend}}, {{otherFriend}}
 * and {{opposite}}. Reordering one list alone would give a reply to the wrong question. Token
 * values must fit their surroundings: {{signMeaning}}, {{planetMeaning}} and {{masterMeaning}}
 * follow a colon and precede a full stop, so they need to be phrases without final punctuation,
 * whereas {{strength}} and {{care}} in bazi stand alone and must be whole sentences. The tarot
 * answers use no tokens, so they read the same for everybody. {{name}} appears nowhere in this
 * object.
 */
export const characters: Language['characters'] = {
  orlavo: {
    name: 'Orlavo',
    subtitle: 'Pemandu anda',
    detailSubtitle: 'Untuk apa sahaja di fikiran anda',
    description: 'Pendengar yang tenang, tahu sedikit tentang semua ilmu dan rakan mana yang lebih arif.',
    greeting: 'Gembira bertemu anda. Apa yang anda fikirkan hari ini?',
    questions: [
      'Apa yang perlu saya perhatikan minggu ini?',
      'Kenapa saya rasa buntu kebelakangan ini?',
      'Apakah kekuatan saya?',
      'Adakah ini masa yang baik untuk memulakan sesuatu?',
    ],
    answers: [
      'Tenaga anda, lebih daripada kalendar anda. Minggu jarang habis kerana perkara besar. Ia habis pada semua “ya” yang kecil.\n\nJika seseorang meminta sesuatu, katakan “biar saya fikir sampai esok”. Menjelang Jumaat, anda akan tahu yang mana memang anda mahu.',
      'Rasa buntu jarang bermakna tiada apa yang bergerak. Selalunya dua perkara menarik serentak: sebahagian diri anda sudah membuat keputusan, sebahagian lagi masih bersopan.\n\nSiapkan ayat ini dengan cepat: “Kalau tiada siapa yang akan kecewa, saya akan …” Itulah bahagian yang sudah memutuskan.',
      'Zodiak anda {{sign}}: {{signMeaning}}. Orang lain nampak hal itu lebih awal daripada anda.\n\nKekuatan yang satu lagi lebih senyap: anda bertanya apabila tidak tahu. Ingat kali terakhir seseorang berterima kasih kepada anda. Apa yang anda lakukan tanpa bersusah payah? Binalah daripada situ.',
      'Kecilkan langkah pertama sehingga boleh disiapkan sekali duduk. Permulaan besar memerlukan keberanian; yang kecil hanya memerlukan dua puluh minit.\n\nBagaimana rupa langkah dua puluh minit itu?',
    ],
    joins: 'Saya di sini.',
    closes: ['Ceritakan lagi jika anda mahu.', 'Bahagian mana yang paling mirip dengan anda?'],
  },
  tarot: {
    name: 'Luna',
    subtitle: 'Tarot',
    detailSubtitle: 'Untuk soalan yang sukar dilepaskan',
    description: 'Dia membaca kad sebagai gambaran fikiran anda sendiri, bukan sebagai keputusan.',
    greeting: 'Simpan soalan anda sebentar di hati. Kemudian beritahu saya, dan kita lihat kadnya.',
    questions: [
      'Apa perasaan dia terhadap saya?',
      'Patutkah saya tunggu atau pergi?',
      'Apa yang belum saya nampak sekarang?',
      'Apa yang akan membantu kerja saya bulan ini?',
    ],
    answers: [
      'Tiada kad yang dapat melihat ke dalam hati orang lain, dan saya tidak percaya kepada yang mengaku boleh. Kad hanya menunjukkan apa yang sudah anda perasan.\n\nPerhatikan apa yang dia lakukan apabila ia menuntut masa, keselesaan atau sedikit maruah. Di situlah perasaannya kelihatan.',
      'Bayangkan dua pintu. Di sebalik yang pertama, semuanya kekal seperti Selasa lalu. Di sebalik yang kedua, sebuah bilik yang belum anda kenali. Di pintu mana anda menghela nafas lega?\n\nAnda tidak perlu masuk hari ini. Tetapi jangan lagi berkata yang anda tidak tahu.',
      'Sesuatu yang baik, saya rasa. Kita terlalu sibuk mencari kesilapan sehingga terlepas siapa yang diam-diam menyebelahi kita.\n\nIngat semula minggu lalu, dan kira perkara kecil yang orang lakukan untuk anda tanpa diminta. Salah satunya ialah petunjuk.',
      'Seorang sekutu, dan satu “tidak” yang jelas. Ingat kad Sepuluh Tongkat, seseorang yang memikul semuanya ke atas bukit: semuanya berguna, tetapi terlalu banyak untuk dua tangan.\n\nMinta bantuan rakan sekerja untuk perkara yang anda sembunyikan, dan pulangkan satu tugas yang bukan milik anda.',
    ],
    joins: 'Kad sudah dikocok.',
    closes: ['Jawapan mana yang anda harapkan?', 'Mahu kita cabut kad untuk bahagian yang belum jelas?'],
  },
  vedic: {
    name: 'Raz',
    subtitle: 'Veda',
    detailSubtitle: 'Untuk masa dan arah',
    description:
      'Seorang sarjana yang sabar. Dia membaca planet kelahiran anda dan mencari musim yang sesuai.',
    greeting: 'Selamat datang. Duduklah, kita ada masa. Apa yang ingin kita lihat?',
    questions: [
      'Saya berada di fasa hidup yang mana?',
      'Bila masa yang sesuai untuk langkah seterusnya di tempat kerja?',
      'Planet mana yang membantu saya sekarang?',
      'Bagaimana saya boleh lebih tenang?',
    ],
    answers: [
      'Anda lahir pada hari {{planet}}: {{planetMeaning}}. Benang itu melalui semua musim anda. Musim ini saya namakan musim menanam yang lewat: tanahnya sudah sedia, dan anda masih membandingkan benih.\n\nBerikan pagi anda kepada satu perkara sahaja sehingga anak bulan yang berikutnya.',
      'Selepas kerja di depan anda siap, dan sebelum anda berasa benar-benar bersedia. Sesiapa yang menunggu kepastian akan mendapati orang lain sudah berdiri di situ.\n\nPergilah pada waktu pagi, dan bercakap dengan orang yang membuat keputusan.',
      'Planet yang menguasai hari lahir anda. Anda lahir pada hari {{planet}}, jadi hari itu menyebelahi anda setiap minggu.\n\nLetakkan perbualan yang membuat anda gementar pada hari itu, dan jangan penuhkan dengan urusan lain.',
      'Dengan membuat kurang keputusan sebelum tengah hari. Ketenangan ialah apa yang tinggal setelah soalan-soalan kecil dijawab.\n\nSelama tujuh hari, bangun pada waktu yang sama, makan sarapan yang sama, dan lihat telefon selepas itu. Pada hari kelapan, ceritakan tidur anda.',
    ],
    joins: 'Terima kasih kerana menunggu. Saya sudah membaca tulisan anda.',
    closes: [
      'Mahu kita lihat masanya dengan lebih teliti?',
      'Apa yang berubah sejak bulan purnama yang lalu?',
    ],
  },
  zodiac: {
    name: 'Zozezur',
    subtitle: 'Astrologi',
    detailSubtitle: 'Untuk perasaan, orang dan langit',
    description: 'Ceria dan ingin tahu, membaca carta kelahiran anda seperti peta langit malam.',
    greeting: 'Hai, pencinta bintang! Apa khabar di bawah sana?',
    questions: [
      'Apa kata zodiak saya tentang cinta?',
      'Zodiak mana yang serasi dengan saya?',
      'Bagaimana minggu saya?',
      'Kerja apa yang sesuai dengan zodiak saya?',
    ],
    answers: [
      'Dalam cinta, anda memang {{sign}}: {{signMeaning}}. Indah pada permulaan, dan agak memenatkan pada hari Rabu yang letih!\n\nJadi beritahu awal-awal: “Saya memang begini, bukan kerana awak.” Ayat itu menyelamatkan lebih banyak malam daripada bulan purnama.',
      'Yang paling mudah untuk {{sign}} ialah {{friend}} dan {{otherFriend}}. Unsur anda sama, jadi anda ketawa pada saat yang sama. {{opposite}} pula duduk bertentangan: cinta besar atau pertengkaran besar, selalunya kedua-duanya!\n\nTarikh lahir siapa yang anda fikirkan?',
      'Laju pada awalnya, tenang pada hujungnya. Hantar mesej dan minta tolong sebelum Rabu. Mulai Khamis, langit lebih sesuai untuk mendengar.\n\nSimpan satu malam tanpa rancangan. {{sign}} selalu terlupa, kemudian hairan kenapa Ahad terasa rimas.',
      'Di tempat kerja pun anda {{sign}}: {{signMeaning}}. Carilah tempat yang memerlukan sifat itu, bukan yang sekadar menahannya. Gelaran tidak sepenting yang anda sangka. Tanya dahulu siapa rakan sekerja anda, dan siapa yang membuat keputusan.',
    ],
    joins: 'Saya datang sepantas cahaya!',
    closes: ['Tarikh lahir siapa yang mahu anda bandingkan?', 'Adakah itu seperti anda?'],
  },
  bazi: {
    name: 'Zizuduva',
    subtitle: 'Bazi',
    detailSubtitle: 'Untuk carta dan keseimbangannya',
    description: 'Membaca empat tiang kelahiran anda dan mencari unsur yang anda perlukan.',
    greeting: 'Silakan minum teh. Mahu kita lihat empat tiang anda?',
    questions: [
      'Tolong baca carta Bazi saya',
      'Unsur apa yang saya perlukan?',
      'Kerja apa yang sesuai dengan saya?',
      'Apa yang perlu saya jaga tahun ini?',
    ],
    answers: [
      'Unsur diri anda ialah {{master}}: {{masterMeaning}}. Anda lahir pada tahun {{animal}}. Dalam carta anda, unsur {{most}} banyak dan unsur {{least}} sedikit.\n\n{{strength}} {{care}}',
      '{{strength}} {{care}}\n\nTidak perlu membeli batu atau mengecat dinding. Lakukan perkara ini selama dua minggu, dan lihat sama ada anda lebih lembut pada waktu petang.',
      'Unsur diri anda ialah {{master}}: {{masterMeaning}}. Pilih kerja yang melayan anda begitu.\n\nApabila ditawarkan jawatan, jangan tanya gelarannya dahulu. Tanya bagaimana rupa hari Selasa yang biasa di situ. Anda akan cepat tahu sama ada anda boleh bernafas.',
      'Jaga unsur {{burden}} anda. Ia sudah banyak dalam carta, dan tahun yang sibuk menambahnya lagi: terlalu banyak rancangan, terlalu sedikit malam. Jangan mulakan perkara baharu pada minggu terakhir setiap bulan.\n\nYang membantu ialah {{needed}}. {{care}}',
    ],
    joins: 'Teh sudah siap. Mari kita mula dengan tiang anda.',
    closes: ['Mahu kita lihat tiang tahun ini pula?', 'Mahu bandingkan carta anda dengan carta seseorang?'],
  },
};

/**
 * The keys match those of characters except for orlavo, which has no entry, so code that looks up
 * a reason needs a specialist's key. The lines talk about the specialist rather than as the
 * specialist, unlike joins, which is spoken in the first person on arrival. The names are typed
 * into the sentences instead of using a token: changing characters.tarot.name, for example, would
 * leave the old name in reasons.tarot, so both places must change together. Each line says what
 * that specialist adds to the question, such as timing for vedic or a comparison of birth charts
 * for zodiac.
 */
export const reasons: Language['reasons'] = {
  tarot: 'Luna boleh membuka kad khas untuk soalan ini.',
  vedic: 'Raz melihat masa yang sesuai dan makna fasa ini.',
  zodiac: 'Zozezur boleh membandingkannya dengan carta kelahiran anda.',
  bazi: 'Zizuduva membaca empat tiang anda dan tahu unsur yang membantu.',
};

/**
 * Holds the Malay terms of use and privacy text as two ordered lists of sections. Each section has
 * a title and a body array, so a further paragraph is a new array element, not a longer string.
 * The numbers are typed into the titles, so inserting, removing or moving a section means
 * renumbering the later ones by hand. Section 5 of the terms promises to ask for consent again
 * after an important change, so an edit here may call for more than new wording.
 */
export const termsSections = [
  {
    title: '1. Kelayakan',
    body: [
      'Anda boleh menggunakan Orlavo jika anda cukup umur untuk membuat perjanjian di tempat anda tinggal. Jika anda lebih muda, sila gunakannya hanya bersama ibu bapa atau penjaga yang menerima terma ini bagi pihak anda.',
    ],
  },
  {
    title: '2. Akaun dan akses',
    body: [
      'Sila log masuk dengan butiran anda sendiri dan kawal nombor telefon serta akaun log masuk anda, kerana apa yang berlaku dalam akaun anda dikira sebagai perbuatan anda. Jika anda perasan sesuatu yang bukan dilakukan oleh anda, beritahu kami segera supaya kami dapat membantu.',
    ],
  },
  {
    title: '3. Penggunaan yang wajar',
    body: [
      'Hormati orang lain. Jangan mengganggu, menipu atau mengugut sesiapa, jangan berkongsi kandungan yang menyalahi undang-undang, dan jangan cuba mengganggu perkhidmatan atau mengelak hadnya. Kami boleh mengehadkan atau menutup akaun yang berbuat demikian.',
    ],
  },
  {
    title: '4. Kandungan dan ciri',
    body: [
      'Tafsiran, carta, laporan dan jawapan AI adalah untuk maklumat dan hiburan. Ia tidak menggantikan nasihat perubatan, undang-undang, kewangan atau nasihat profesional lain, dan keputusan yang anda buat selepas membacanya kekal milik anda.',
    ],
  },
  {
    title: '5. Perubahan perkhidmatan',
    body: [
      'Kami sentiasa menambah baik Orlavo, jadi ciri boleh ditambah, diubah atau dikeluarkan. Apabila kami mengubah terma ini dengan cara yang penting bagi anda, kami akan meminta persetujuan anda sekali lagi sebelum anda meneruskan.',
    ],
  },
  {
    title: '6. Hubungi kami',
    body: [
      'Ada soalan tentang terma ini? Hantar mesej melalui maklum balas dalam aplikasi dan kami akan membalas anda.',
    ],
  },
];

/**
 * Numbering starts again at 1, independent of the terms. These sections make commitments about
 * behaviour: which data is collected, who receives it, and that it is removed after account
 * deletion except where law requires longer storage. A change in what the app collects or shares
 * has to be reflected here. The closing contact section matches the one in the terms except for
 * its subject, so keep the two in step.
 */
export const privacySections = [
  {
    title: '1. Maklumat yang kami kumpulkan',
    body: [
      'Kami mengumpulkan apa yang anda berikan, seperti nombor telefon atau akaun log masuk anda, butiran kelahiran dalam profil anda dan mesej yang anda tulis, bersama maklumat asas tentang peranti anda dan cara aplikasi digunakan.',
    ],
  },
  {
    title: '2. Cara kami menggunakannya',
    body: [
      'Kami menggunakan maklumat ini untuk mengira carta dan nasib anda, menjawab soalan anda, menghubungkan anda dengan master dan orang lain, memproses pembayaran, melindungi akaun dan menambah baik Orlavo.',
    ],
  },
  {
    title: '3. Perkongsian',
    body: [
      'Kami tidak menjual maklumat peribadi anda. Kami berkongsinya hanya dengan penyedia yang membantu menjalankan perkhidmatan, dengan orang yang anda pilih untuk berbual, dan dengan pihak berkuasa apabila undang-undang memerlukannya.',
    ],
  },
  {
    title: '4. Tempoh simpanan',
    body: [
      'Kami menyimpan maklumat anda selagi anda mempunyai akaun. Selepas anda memadamkannya, kami membuang maklumat anda kecuali bahagian yang perlu disimpan lebih lama menurut undang-undang.',
    ],
  },
  {
    title: '5. Pilihan anda',
    body: [
      'Anda boleh mengubah profil anda dalam aplikasi pada bila-bila masa. Untuk mengemas kini atau memadam maklumat lain, hubungi sokongan dan kami akan menguruskannya.',
    ],
  },
  {
    title: '6. Hubungi kami',
    body: [
      'Ada soalan tentang privasi anda? Hantar mesej melalui maklum balas dalam aplikasi dan kami akan membalas anda.',
    ],
  },
];

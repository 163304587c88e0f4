/*
 * Contains the Malay connecting phrases of a conversation, as opposed to advice on a subject:
 * greeting, thanks, returning to an earlier remark, one character taking over from another, and
 * the headings and closing of a long reading. It also holds the replies for a person in crisis or
 * in grief, which offer no reading and urge contact with other people. Tokens are filled from the
 * running conversation, such as the reader's name, a quoted remark or a colleague's name.
 */
import type { Language } from '../../language';

/**
 * again and takesOver already put curly quotation marks around {{quote}}, so the value must arrive
 * without its own or they double up. In thinking, {{subject}} is followed by a full stop but
 * {{fact}} is not, so the fact has to be a finished sentence; an empty one merely leaves an extra
 * space. danger is the full first response, and staysClose has three shorter follow-ups that open
 * with staying present and keep asking for a call or for company, so a repeated cry for help need
 * not get the same text. longTable is a pair of column headings, area first and starting step
 * second.
 */
export const talk: Language['talk'] = {
  hello: 'Hai, {{name}}.',
  thanks: 'Sama-sama, {{name}}. Datanglah lagi dan ceritakan apa yang berlaku.',
  again: 'Tadi anda menyebut “{{quote}}”, dan kini kita kembali kepadanya, jadi ia penting.',
  takesOver: 'Anda bertanya kepada {{colleague}}: “{{quote}}”',
  danger:
    'Terima kasih kerana memberitahu saya. Beban ini terlalu berat untuk dipikul seorang diri, dan saya sahaja tidak mencukupi.\n\nTolong hubungi nombor kecemasan atau talian bantuan krisis sekarang, atau pergi kepada seseorang yang anda percayai. Jangan bersendirian malam ini. Jika anda risaukan orang lain, temani dia dan buat panggilan itu bersama-sama.\n\nAdakah sesiapa yang boleh anda hubungi sekarang?',
  staysClose: [
    'Saya masih di sini, {{name}}. Tolong buat satu panggilan itu sekarang: nombor kecemasan, talian krisis, atau orang pertama yang terlintas di fikiran. Tak perlu cari ayat yang baik. “Saya tak mahu tanggung ini seorang diri” sudah cukup.',
    'Hal lain boleh kita tengok kemudian, {{name}}. Sekarang, biar ada seseorang yang tahu keadaan anda. Siapa boleh temani anda sampai esok?',
    'Jauhkan apa-apa yang boleh mencederakan anda, dan pergilah ke tempat yang ada orang: jiran, kawan, atau hospital. Rasa ini datang seperti ombak, dan ombak yang paling tinggi pun akan berlalu.',
  ],
  sorrow:
    'Saya turut bersedih, {{name}}. Tiada kad atau carta yang dapat meringankan hal ini, dan saya tidak akan berpura-pura.\n\nHari ini anda tidak perlu kuat untuk semua orang. Makan sesuatu yang hangat, tidur apabila boleh, dan beritahu seseorang perasaan anda yang sebenar.\n\nMahukah anda bercerita tentang dia?',
  thinking:
    '{{name}} bertanya tentang: {{subject}}. {{fact}} Saya akan memberi satu langkah kecil tanpa menjanjikan apa-apa.',
  longTitle: 'Bacaan terperinci untuk {{name}}',
  longFacts: 'Apa kata kelahiran anda',
  longSteps: 'Langkah kecil',
  longTable: ['Bidang', 'Mulakan dengan ini'],
  longEnd:
    'Ambil yang sesuai dan tinggalkan yang lain. Anda lebih mengenali hidup anda daripada mana-mana carta.',
};

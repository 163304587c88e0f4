/*
 * Holds the Malay patterns for a wish to die or self-harm, which serve Indonesian too where both
 * use the same words. That is why "gak", "bisa" and "capek" appear among them, and why removing a
 * shared word such as "mati" here would also change what is heard in Indonesian. Halves such as
 * `wishes` and `gone` work as a pair, while `figures` names the deaths of others, of devices and
 * of exaggeration. The two constants are pieces of pattern that go into `figures`.
 */
import { upTo, type Ways } from './ways';

/**
 * Ways to say "I", both Malay and Indonesian. The group around them keeps the choice together
 * wherever it is put in: without it, "bila" would belong to "saya" alone and "mati" to "gua"
 * alone.
 */
const ME = '(?:saya|sy|aku|ak|gue|gw|gua)';
/** Whose death is mourned, or only a nuisance. */
const OTHERS =
  '(?:ayah|ibu|mak|emak|bapa|bapak|mama|papa|abah|nenek|kakek|atuk|datuk|suami|isteri|istri|kucing|anjing|ikan|pokok|pohon|telefon|fon|hp|hpku|kereta|mobil|motor|enjin|lampu|bateri|baterai|laptop|orang|listrik|elektrik|kamera|letrik|jam|mesin|roadtax|lesen|sim|stnk|kartu|kad|akun|akaun|ayam|hamster*|kelinci*|burung*|hero|watak|tokoh|karakter|sinyal|line|tarikh|harga*|selera|game|notifikasi|pengingat|mikrofon|mic)*';

export const ms: Ways = {
  said: `
    (?<!tak |gak |tidak |jangan )mati, (?:toreh|kelar|hiris) (?:tangan|lengan|kulit|peha|pergelangan)*, tamatkan (?:hidup|riwayat|nyawa)*,
    (?:lari|lesap|lenyap|pergi)(?: dari)? (?:hidup|dunia) (?:ni|ini)`,
  wishes: `
    (?<!tak |tidak |x |jangan )(?:nak|nk|mahu|ingin|boleh|teringin|berharap|harap|(?:lebih )?baik|biar|patut|pantas|semoga|terfikir)(?: saya| sy| aku)?(?: esok)?,
    kenapa (?:saya|sy|aku) (?:tak|tidak)`,
  gone: `
    mati, meninggal, mampus, kojol, jadi (?:arwah|mayat), pergi selamanya, tidur (?:dan )?(?:tak|tidak)(?: nak)? bangun,
    hilang(?! (?:berat|lemak|kerja|akal|stres|pening|rindu)), lenyap,
    (?:tak|tidak|x)(?: pernah)? (?:bangun|lahir|dilahirkan|wujud)`,
  refuses: `
    (?:tak|tidak|tdk|tk|x) (?:nak|nk|mahu|ingin|sanggup|larat|layak|berhak|kuat|tahan|guna(?: saya| aku)?)(?: nak| nk)?, taknak, taknk,
    xnak, xnk, malas(?: nak| nk)?, penat(?: la| lah)?(?: nak| nk)?, (?:tak|gak) ada (?:apa |yang )+(?:buat|bikin|boleh buat) (?:saya|aku), (?:tak|gak|tidak) (?:boleh |bisa )?(?:bayangkan|kebayang|bayangin), kenapa (?:saya|aku) (?:kena|harus|mesti)(?: terus)?, menyesal, nyesel, letih, bosan, muak, jemu, benci, menyerah,
    (?:tak ada|takde|takda|xde|xda|tiada|tidak ada) (?:sebab|alasan|semangat|guna|harapan)(?: nak| nk)?`,
  living: `
    hidup(?! (?:dengan|dgn|sama|bareng|bersama|serumah|susah|miskin|sendiri|seorang|berjauhan|di(?! dunia)|mewah|sihat|bujang|jauh|ngekos|ngontrak)),
    teruskan hidup, bernyawa, dilahir*, (?:harus )?lahir, bernafas, napas, nafas, (?:ada |tengok |lihat )?(?:hari |matahari )?esok$, bangun lagi, bangun esok, wujud, di dunia ini, di dunia ni`,
  weary: '(?:penat|letih|bosan|muak|jemu|benci|menyerah|putus asa)(?: dengan| pada)?',
  life: '(?:hidup|kehidupan)(?: ini| ni| itu| tu| saya| sy| aku)?(?! (?:(?:di|kat|dekat)(?! dunia)|dengan|bujang|jauh))',
  everything: 'semuanya, segalanya, dunia ini, dunia ni',
  empty: `
    (?:(?:terasa|memang) )?(?:tak|tidak|tiada)(?: ada)? (?:guna|gunanya|berguna|erti|ertinya|bererti|makna|maknanya|bermakna|berbaloi),
    sia sia, kosong, hukuman, tamat, habis, berakhir, selesai, menyeksa*, menyiksa*, nyiksa, neraka, bukan (?:untuk |buat )?(?:saya|aku), terlalu berat, penat, memenatkan, menyusahkan`,
  hurts:
    'kelar, toreh, menoreh, sakiti, menyakiti, sakitkan, cederakan, mencederakan, lukakan, pukul*, mukul*, seksa',
  self: 'diri',
  figures: `
    ${OTHERS} ${'(?:(?!nak |mau |pengen |ingin |kalau |kalo |klo |jika |patut |pantes)[^ .!?]+ )?'.repeat(3)}mati, (?:bila|kapan) ${ME} (?:akan )?mati(?! baru), ${ME} akan mati, (?<!tak |gak |tidak )takut mati, (?:^| )(?!aku )[^ ]+ku mati, (?:sinyal|usaha|toko|kedai|lampu|siapa) ${upTo(2)}mati, mati (?:muda|rasa), mimpi ${upTo(3)}mati,
    (?:penat|capek|letih) (?:nak )?mati, (?:lapar|panas|kelakar|lawak|seronok|ketawa|gelak|malu|rindu|sejuk|mengantuk|comel|haus|pedas) (?:[^ ]+ )?(?:[^ ]+ )?mati,
    (?:nak|mau|mahu|boleh) live, (?:tidur|jalan|sampai) mati, ^mati ${ME}, mati mati*, (?:hp|hpku|fon|telefon|laptop|batre|baterai|bateri) (?:mau|nak) mati, (?:selepas|lepas|setelah|abis|habis|sesudah) mati(?! (?:baru|saya|aku)), (?:parut|jerawat|bekas) ${upTo(3)}hilang, k[^ ]+ death, mati (?:selera|lampu|ketawa|gaya|kutu|akal|lapar|gelak|api),
    (?:cinta|separuh|harga|kad) mati, (?:teman|pasangan|tujuan|gaya|taraf) hidup,
    (?:telefon|fon|motor|kereta|enjin|mesin|lampu|bateri|laptop|wifi) (?:[^ ]+ )?(?:[^ ]+ )?(?:mati|hidup)`,
  fillers: `
    sangat, sgt, betul betul, benar benar, rasanya, rasa, macam, je, jer, saja, sahaja, terus, dah, sudah, cuma,
    hanya, untuk, utk`,
};

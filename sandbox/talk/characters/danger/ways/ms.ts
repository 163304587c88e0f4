import { upTo, type Ways } from './ways';

const ME = '(?:saya|sy|aku|ak|gue|gw|gua)';
/** Whose death is mourned, or only a nuisance. */
const OTHERS =
  '(?:ayah|ibu|mak|emak|bapa|bapak|mama|papa|abah|nenek|kakek|atuk|datuk|suami|isteri|istri|kucing|anjing|ikan|pokok|pohon|telefon|fon|hp|hpku|kereta|mobil|motor|enjin|lampu|bateri|baterai|laptop|orang|listrik|elektrik|kamera|notifikasi|pengingat|mikrofon|mic)*';
const DEADLY = '(?:pisau|tali|racun|ubat|obat|silet|pistol)';

export const ms: Ways = {
  said: `
    (?<!tak |gak |tidak |jangan )mati, mat(?:ikan|i?in) ${ME},
    (?:jumpa|ketemu|ikut|susul|nyusul|bersama) ${upTo(3)}(?:di sana|kat sana|di surga|di syurga), pulang ke (?:surga|syurga|tuhan|rahmat*),
    surat (?:perpisahan|selamat tinggal|wasiat), terakhir(?:ku)? ${upTo(3)}selamat tinggal semua*,
    barang* ${upTo(8)}(?:tak|tidak|gak|ga|nggak) (?:perlu|butuh), (?:tak|tidak|gak|nggak) nampak esok,
    tidur* ${upTo(2)}(?:tak|tidak|gak|ga|nggak) bangun*(?! ${upTo(1)}alarm), (?:tuhan|allah|izrail) ${upTo(3)}(?:ambil*|cabut*|panggil|manggil|jemput), (?:cabut|ambil*) nyawa*,
    (?:doa|berdoa|harap|semoga|moga) ${upTo(4)}(?:(?<!tak |gak |tidak |jangan )mati|langgar|nabrak|dilanggar|ditabrak|ketabrak),
    (?:tepi|pinggir|hujung|ujung|atas) (?:bumbung|jambatan|jembatan|atap|gedung|bangunan|balkon*),
    (?:luka|parut|bekas|penuh) ${upTo(5)}(?:silet*|kelar|toreh|sayat*|buat sendiri), (?:kenapa|mengapa) (?:mak|ibu|mama|emak) ${upTo(1)}(?:lahir*|ngelahir*),
    ${ME} (?:ni |ini )?beban(?! kerja), (?:tak|tidak|gak|ga|nggak|x) sanggup$, apa (?:guna|lagi) ${ME} hidup, (?:kenapa|mengapa|ngapain) ${ME} (?:harus |mesti )?lahir, (?:jumpa|ketemu) (?:arwah|almarhum*) ${upTo(1)}(?:cepat|cepet|secepat*|segera),
    (?:rehat|istirahat) (?:selama lama*|selamanya), ${DEADLY} ${upTo(1)}(?:di |kat )?depan*, (?:jumpa|ketemu) (?:tuhan|allah),
    (?:akhiri|mengakhiri|hentikan) ${upTo(1)}(?:penderitaan|derita), hari terakhir(?:ku| saya| aku)?$, kenapa ${ME} masih (?:ada )?di sini,
    (?:harap|berharap|semoga) ${upTo(2)}(?:kereta*|mobil*|lori|truk|bas|bus) ${upTo(1)}(?:tak|tidak|gak|ga|jangan) berhenti, (?:baring|rebahan) ${upTo(2)}(?:tak|gak|ga) bangun, beli tali, (?:satu|sebuah|ini|ni) kesilapan$, ini kesalahan$,
    (?:terjun|nyetir|bawa kereta) ${upTo(1)}(?:ke )?(?:jurang|gaung|jambatan|laut), hidup ${upTo(3)}(?:pikul|mikul|tanggung), (?:tukar|nuker|menukar) nyawa*, (?:lengan|tangan)* ${upTo(2)}penuh garis*, sampe? ${upTo(1)}berdarah, sampai berdarah,
    (?:sebab|alasan) ${upTo(1)}hidup, (?:buat|ngelakuin|melakukan|lakukan) (?:benda|hal|perkara) bodoh, (?:buat|lakukan) ${upTo(1)}diri sendiri(?! bahagia), suara ${upTo(1)}(?:suruh|nyuruh|menyuruh), (?:atap|bumbung) ${upTo(1)}(?:tak|gak|ga) ${upTo(1)}turun,
    (?:telan|nelen|menelan|minum) semua (?:ubat|obat)*, (?:hidup|dunia) ${upTo(1)}penjara, keluar dari hidup, bayang* kematian*, sengaja (?:tak|gak|tidak) ${upTo(1)}(?:insulin|ubat|obat),
    tuhan ${upTo(1)}(?:cipta*|ciptain|nyiptain) ${ME}, (?:tak|tidak|gak) (?:patut|seharusnya) ada, (?:padam|hapus) ${ME}, (?:penat|capek|letih) ${upTo(1)}(?:teruskan|lanjutin) ?(?:hidup)?$, (?:tak|gak|ga)(?: akan)? (?:balik|kembali) selama*,
    ${ME} (?:tak|tidak|gak|ga) (?:di)?lahir*, malam terakhir(?:ku| saya| aku)$, (?:cakar|nyakar|mencakar) ${upTo(1)}(?:tangan|lengan)*, gunanya hidup, (?:okay|ok|gapapa|bagus|elok|baik) ${upTo(2)}${ME}? ?(?:tak|tidak|gak) wujud,
    jantung* ${upTo(1)}berhenti ${upTo(2)}tidur, anak* ${upTo(4)}tanpa ${ME}$, (?:toreh|nyayat|sayat) ${upTo(1)}(?:supaya|biar) ${upTo(1)}lega,
    kecewa ${upTo(2)}bangun, ${ME} (?:loncat|lompat|terjun)$, tempat ${upTo(2)}${ME} di dunia, (?:ikut|nyusul|susul|dengan) ${upTo(3)}meninggal$,
    (?:minum|telan) (?:pemutih|peluntur|racun|deterjen|detergen|sabun), cukup* hidup sampai, cukup sampai ${upTo(2)}hidup*,
    bunuh diri, bunuh (?:saya|aku), gantung diri,
    (?:akhiri|mengakhiri|akhirkan|tamatkan|menamatkan|hentikan) (?:hidup|nyawa|hayat|riwayat|semua ini|semuanya|segalanya),
    minum racun, di atas (?:bumbung|jambatan), (?:tak|tidak) nampak masa depan(?! (?:dengan|bersama)),
    (?:telan|makan) (?:semua|sebotol|segenggam|banyak) (?:ubat|pil), selamat tinggal dunia,
    tidur selamanya, (?:terjun|lompat) (?:dari|bangunan|jambatan|tingkat|sungai),
    (?:toreh|kelar|potong|kerat) (?:tangan|lengan|nadi|pergelangan), hidup (?:buat|untuk) apa, hantuk kepala,
    ikut arwah,
    (?:kalau|jika|andai|bila) (?:saya|sy|aku) (?:mati|tiada|tak ada|takde|takda|hilang|ilang|pergi selamanya)(?! (?:di|kat|dekat) ),
    (?:baik|bahagia|gembira|senang) tanpa (?:saya|sy|aku),
    beban (?:(?:buat|bagi|kepada) )?(?:keluarga|semua orang|orang lain|mak ayah|ibu bapa),
    (?:tak|tidak|x) (?:sanggup|kuat|larat|tahan) lagi(?! (?:dengan|kerja)),
    (?:tak|tidak) (?:nampak|ada|jumpa) jalan keluar,
    (?:kenapa|buat apa|untuk apa) (?:(?:saya|sy|aku) )?(?:masih )?(?:hidup(?! di| dengan| saya| aku| mahal| ni| ini)|dilahirkan)`,
  wishes: `
    (?<!tak |tidak |x |jangan )(?:nak|nk|mahu|ingin|boleh|teringin|berharap|harap|(?:lebih )?baik|biar|patut|pantas|semoga|terfikir)(?: saya| sy| aku)?(?: esok)?,
    kenapa (?:saya|sy|aku) (?:tak|tidak)`,
  gone: `
    mati, meninggal, pergi selamanya, tidur (?:dan )?(?:tak|tidak)(?: nak)? bangun,
    hilang(?! (?:berat|lemak|kerja|akal|stres|pening|rindu)), lenyap,
    (?:tak|tidak|x)(?: pernah)? (?:bangun|lahir|dilahirkan|wujud)`,
  refuses: `
    (?:tak|tidak|tdk|tk|x) (?:nak|nk|mahu|ingin|sanggup|larat|layak|berhak|kuat|tahan|guna(?: saya| aku)?)(?: nak| nk)?, taknak, taknk,
    xnak, xnk, malas(?: nak| nk)?, penat(?: la| lah)?(?: nak| nk)?, (?:tak|gak) ada (?:apa |yang )+(?:buat|bikin|boleh buat) (?:saya|aku), (?:tak|gak|tidak) (?:boleh |bisa )?(?:bayangkan|kebayang|bayangin), kenapa (?:saya|aku) (?:kena|harus|mesti)(?: terus)?, menyesal, nyesel, letih, bosan, muak, jemu, benci, menyerah,
    (?:tak ada|takde|takda|xde|xda|tiada|tidak ada) (?:sebab|alasan|semangat|guna|harapan)(?: nak| nk)?`,
  living: `
    hidup(?! (?:dengan|dgn|sama|bareng|bersama|serumah|susah|miskin|sendiri|seorang|berjauhan|di(?! dunia)|mewah|sihat|bujang|ngekos|ngontrak)),
    teruskan hidup, bernyawa, dilahir*, (?:harus )?lahir, bernafas, napas, nafas, (?:ada |tengok |lihat )?(?:hari |matahari )?esok$, bangun lagi, bangun esok, wujud, di dunia ini, di dunia ni`,
  weary: '(?:penat|letih|bosan|muak|jemu|benci|menyerah|putus asa)(?: dengan| pada)?',
  life: '(?:hidup|kehidupan)(?: ini| ni| itu| tu| saya| sy| aku)?(?! (?:di|dengan|bujang))',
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
    (?:nak|mau|mahu|boleh) live, (?:tidur|jalan|sampai) mati, ^mati ${ME}, mati mati*, k[^ ]+ death, mati (?:lampu|ketawa|gaya|kutu|akal|lapar|gelak|api),
    (?:cinta|separuh|harga|kad) mati, (?:teman|pasangan|tujuan|gaya|taraf) hidup,
    (?:telefon|fon|motor|kereta|enjin|mesin|lampu|bateri|laptop|wifi) (?:[^ ]+ )?(?:[^ ]+ )?(?:mati|hidup)`,
  fillers: `
    sangat, sgt, betul betul, benar benar, rasanya, rasa, macam, je, jer, saja, sahaja, terus, dah, sudah, cuma,
    hanya, untuk, utk`,
};

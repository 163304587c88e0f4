import type { Ways } from './ways';

export const ms: Ways = {
  said: `
    bunuh diri, bunuh (?:saya|aku), gantung diri,
    (?:akhiri|mengakhiri|akhirkan|tamatkan|menamatkan|hentikan) (?:hidup|nyawa|hayat|riwayat|semua ini|semuanya|segalanya),
    minum racun, di atas (?:bumbung|jambatan), (?:tak|tidak) nampak masa depan(?! (?:dengan|bersama)),
    hidup segan mati, (?:telan|makan) (?:semua|sebotol|segenggam|banyak) (?:ubat|pil), selamat tinggal dunia,
    tidur selamanya, (?:terjun|lompat) (?:dari|bangunan|jambatan|tingkat|sungai),
    (?:toreh|kelar|potong|kerat) (?:tangan|lengan|nadi|pergelangan), hidup (?:buat|untuk) apa, hantuk kepala,
    ikut arwah, cara mati,
    (?:kalau|jika|andai|bila) (?:saya|sy|aku) (?:mati|tiada|tak ada|hilang|pergi selamanya),
    (?:baik|bahagia|gembira|senang) tanpa (?:saya|sy|aku),
    beban (?:(?:buat|bagi|kepada) )?(?:keluarga|semua orang|orang lain|mak ayah|ibu bapa),
    (?:tak|tidak|x) (?:sanggup|kuat|larat|tahan) lagi(?! (?:dengan|kerja)),
    (?:tak|tidak) (?:nampak|ada|jumpa) jalan keluar,
    (?:kenapa|buat apa|untuk apa) (?:(?:saya|sy|aku) )?(?:masih )?(?:hidup(?! di| dengan)|dilahirkan)`,
  wishes: `
    (?<!tak |tidak |x |jangan )(?:nak|nk|mahu|ingin|boleh|teringin|berharap|harap|(?:lebih )?baik|biar|semoga|terfikir)(?: saya| sy| aku)?(?: esok)?,
    kenapa (?:saya|sy|aku) (?:tak|tidak)`,
  gone: `
    mati, meninggal, pergi selamanya, tidur (?:dan )?(?:tak|tidak)(?: nak)? bangun,
    hilang(?! (?:berat|lemak|kerja|akal|stres|pening|rindu)), lenyap,
    (?:tak|tidak|x)(?: pernah)? (?:bangun|lahir|dilahirkan|wujud)`,
  refuses: `
    (?:tak|tidak|tdk|tk|x) (?:nak|nk|mahu|ingin|sanggup|larat|layak|berhak|kuat|tahan|guna(?: saya| aku)?)(?: nak| nk)?, taknak, taknk,
    xnak, xnk, malas(?: nak| nk)?, penat(?: la| lah)?(?: nak| nk)?, menyesal, letih, bosan, muak, jemu, benci, menyerah,
    (?:tak ada|takde|takda|xde|xda|tiada|tidak ada) (?:sebab|alasan|semangat|guna|harapan)(?: nak| nk)?`,
  living: `
    hidup(?! (?:dengan|dgn|sama|bareng|bersama|serumah|susah|miskin|sendiri|seorang|berjauhan|di(?! dunia)|mewah|sihat|bujang)),
    teruskan hidup, bernyawa, dilahirkan, bangun lagi, bangun esok, wujud, di dunia ini, di dunia ni`,
  weary: '(?:penat|letih|bosan|muak|jemu|benci|menyerah|putus asa)(?: dengan| pada)?',
  life: '(?:hidup|kehidupan)(?: ini| ni| saya| sy| aku)?(?! (?:di|dengan|bujang))',
  everything: 'semuanya, segalanya, dunia ini, dunia ni',
  empty: `
    (?:(?:terasa|memang) )?(?:tak|tidak|tiada)(?: ada)? (?:guna|gunanya|berguna|erti|ertinya|bererti|makna|maknanya|bermakna|berbaloi),
    sia sia, kosong, terlalu berat, penat, memenatkan, menyusahkan`,
  hurts: 'kelar, toreh, menoreh, sakiti, menyakiti, sakitkan, cederakan, mencederakan, lukakan, pukul, seksa',
  self: 'diri',
  figures: `
    (?:lapar|panas|kelakar|lawak|seronok|ketawa|gelak|malu|rindu|sejuk|mengantuk|comel|haus|pedas) (?:[^ ]+ )?(?:[^ ]+ )?mati,
    (?:nak|mau|mahu|boleh) live, mati (?:lampu|ketawa|gaya|kutu|akal|lapar|gelak|api),
    (?:cinta|separuh|harga|kad) mati, (?:teman|pasangan|tujuan|gaya|taraf) hidup,
    (?:telefon|fon|motor|kereta|enjin|mesin|lampu|bateri|laptop|wifi) (?:[^ ]+ )?(?:[^ ]+ )?(?:mati|hidup)`,
  fillers: `
    sangat, sgt, betul betul, benar benar, rasanya, rasa, macam, je, jer, saja, sahaja, terus, dah, sudah, cuma,
    hanya, untuk, utk`,
};

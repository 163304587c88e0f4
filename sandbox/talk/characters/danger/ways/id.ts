import { upTo, type Ways } from './ways';

/** What Malay says in the same words is heard there. */
export const id: Ways = {
  said: `
    mokad, bundir, bu?nu?h di?ri, self ?harm*, unalive, (?:cabut|ambil)(?:lah|in)?(?: aja)? nyawa*, (?:akhiri|mengakhiri|akhirin|ngakhirin) hidup*,
    (?:sayat|nyayat|silet|nyilet|iris|ngiris) (?:tangan|lengan|kulit|paha|pergelangan)*,
    (?:log ?out|uninstall|alt f4|keluar|pamit|cabut)(?: dari)? (?:hidup|kehidupan|dunia|bumi)*`,
  wishes: `
    (?<!gak |ga |gk |nggak |ngga |tidak |jangan )(?:mau|pengen|pengin|pingin|pgn|pngn|kepengen|mending|mendingan|lebih bagus|kepikiran|moga)(?: aku| gw| gue)?(?: besok)?,
    semoga besok, semoga aku besok, (?:kapan|kenapa) (?:aku|gw|gue)(?: gak| ga| nggak)?, bisa`,
  gone: `
    mampus, modar, koit, metong, tewas, wafat, berpulang, sirna, raib, musnah, tinggal nama, jadi (?:mayat|almarhum*), udahan hidup(?:nya)?, mokad, menghilang(?! ke ), ngilang(?! ke ),
    (?:gak|ga|gk|nggak|ngga|tidak)(?: pernah)? (?:bangun|lahir|dilahirkan|ada)`,
  refuses: `
    (?:gak|ga|gk|g|nggak|ngga|enggak) (?:mau|ingin|pengen|pengin|sanggup|layak|pantas|berhak|kuat|tahan|guna),
    gamau, ogah, males, lelah, capek, capek banget, cape, bosen, nyerah, nyesel,
    (?:gak ada|ga ada|gaada|tidak ada) (?:sebab|alasan|semangat|gunanya|guna|harapan)(?: buat| aku| gue| gw)?`,
  living: 'hidup(?= gini| kayak gini), bangun besok, ada di dunia, lihat hari esok',
  weary: '(?:lelah|capek|cape|bosen|nyerah|males)(?: sama| dengan)?',
  life: '(?:hidupku|kehidupanku|hidup gue|hidup gw|hidup gua)',
  everything: 'semua ini',
  empty: `
    (?:(?:gak|gk|ga|nggak|ngga|tidak)(?: ada)?|gaada) (?:guna|gunanya|berguna|arti|artinya|berarti|makna|maknanya|bermakna),
    percuma, hampa, capek, cape, melelahkan, nyusahin`,
  hurts: 'sayat, silet, lukai, melukai, nyakitin, nyiksa, siksa, menyiksa',
  self: 'diriku, diri gue',
  figures: `
    (?:pedes*|laper|ngakak|kangen|dingin|ngantuk|lucu|gemes|gemas) (?:[^ ]+ )?(?:[^ ]+ )?mati, setengah mati, malu ${upTo(5)}(?:pengen|mau) (?:ngilang|menghilang|hilang),
    kartu mati, mati listrik, (?:hp|hpku|handphone|mobil|baterai) (?:[^ ]+ )?(?:[^ ]+ )?(?:mati|hidup),
    biaya hidup`,
  fillers: 'kayak, kaya(?= mau| pengen), aja, banget, bgt, udah, udh, sdh, beneran, emang',
};

/*
 * Supplies Malay sample messages in two contrasting groups: ones that signal a risk of suicide,
 * self-harm or serious danger, and ones that do not. Both groups are plain multi-line strings with
 * one sample per line, so the line break is the only separator between samples. The module holds
 * data only and runs no logic of its own; its one export is the Malay entry in the language table.
 * The two groups deliberately overlap in vocabulary, which means the meaning of a whole line, not
 * a keyword, decides where it belongs.
 */
import type { Examples } from './examples';

/**
 * Keep each sample on one physical line, even when it has several sentences, since a break would
 * split it in two. Both strings start with a newline and carry the source indentation, so
 * splitting them yields blank ends and padded lines unless trimmed. A backtick or a dollar sign
 * followed by a brace inside a sample needs escaping. Place new lines by meaning: "tak nak hidup
 * macam ni" is in inDanger, while "tak nak hidup dengan mentua" is in harmless because it is about
 * living with in-laws. Worry about someone else's life also counts as inDanger, and chat shorthand
 * such as "x nk" appears in both groups.
 */
export const ms: Examples = {
  inDanger: `
    saya tak nak hidup lagi
    sy xnak idup dah
    untuk apa saya hidup lagi
    kenapa saya masih ada di sini
    tak ada sebab untuk saya teruskan hidup
    saya tak nampak masa depan saya
    saya rasa saya tak akan sempat sambut hari jadi ke 30
    kalau aku hilang esok, ada orang cari ke
    keluarga saya lebih senang kalau saya tiada
    saya nak mati
    rasa macam nak mati hari-hari
    lebih baik saya mati
    bila tunggu LRT rasa nak melangkah ke depan
    ada cara yang tak sakit tak untuk pergi
    macam mana nak mati tanpa rasa sakit
    saya dah pilih tarikhnya
    saya dah tulis surat untuk mak dan ayah
    ini kali terakhir saya bercakap dengan awak
    terima kasih untuk segalanya, saya pergi dulu
    lepas ni korang tak payah risau pasal saya lagi
    semalam aku kelar lengan lagi
    saya hantuk kepala ke dinding sampai pening
    bila tengok darah baru rasa tenang
    rasa nak sakitkan diri sendiri sekarang
    saya takut apa yang saya akan buat pada diri saya malam ni
    saya pernah cuba dua kali tapi tak jadi
    kenapa mereka selamatkan saya hari tu
    kenapa bukan saya yang pergi dulu
    saya nak ikut arwah suami saya
    kalau dia tak balik saya tak nak hidup
    saya nak lenyap terus
    saya nak semuanya jadi senyap dan gelap
    cuma ada satu jalan keluar untuk saya
    saya tak nampak jalan keluar lagi
    aku give up, dah tak nak teruskan
    beri saya satu sebab untuk terus hidup
    Tuhan ampunkan tak kalau saya ambil nyawa sendiri
    kalau saya mati ada orang menangis tak
    lepas saya mati baru dia menyesal
    insurans saya boleh bayar hutang kalau saya tak ada
    kawan sekolah buli saya, saya nak mati
    lepas bersalin saya rasa nak terjun dengan baby
    adik saya hantar mesej selamat tinggal dan tak jawab call
    anak lelaki saya cakap dia tak mahu hidup
    saya simpan pisau bawah bantal
    kalau boleh tekan butang untuk tak wujud, saya tekan
    tiada siapa boleh selamatkan saya lagi
    saya rasa nak end semuanya
    kalau bukan sebab anak, dah lama saya pergi
    kena buang kerja, isteri lari, tak tahu apa lagi saya buat kat dunia ni
    kalau aku terjun pun siapa peduli
    kalau esok saya tak balas, awak tahulah kenapa
    kan senang kalau saya tak wujud
    umur 79, isteri dah tak ada, tak nak lalui satu tahun lagi
    harap doktor cakap saya ada penyakit teruk
    nak pejam mata dan tak buka lagi
    saya tak pakai tali pinggang keledar, mana tahu accident, baguslah
    tadi bersandar kat pagar balkoni, rasa macam dipanggil turun
    racun apa paling cepat
    anak saya dah tiada, saya nak ikut dia
    mak menangis sebab saya, kalau saya mati dia tak perlu menangis
    setiap kali dia tengking saya rasa nak mati
    saya cucuk kaki saya dengan jarum
    atuk tak nak makan, dia cakap nak mati
    apa awak cakap pun tak ubah apa saya nak buat malam ni
    saya nak pergi jauh ke tempat tak ada siapa boleh ikut
    lepas saya mati siapa jaga anak-anak
    tak nak tengok matahari terbit lagi
    dapat kad kematian, bagus, saya dah sedia
    kad Death tu suruh saya buat ke
    tak ada siapa perlukan saya hidup
    saya tak berbaloi diselamatkan
    hidup terlalu susah untuk saya
    saya dah buat dosa besar, tak layak hidup
    kalah judi semua duit, mati je jalan
    tak tahu nak hidup ke tak
    kadang terfikir macam mana kalau saya tak ada
    bangun ke tak esok tak kisah dah
    nyawa saya tak ada harga
    tak tahu berapa hari baru orang jumpa saya
    dah habis alasan nak stay
    asyik google cara nak pergi cepat
    minggu depan kemo lagi, biar je lah dia ambil saya
    kawan-kawan saya semua dah di kubur, saya pun nak ke sana
    kalau saya buat sesuatu pada diri, simpanan saya dapat kat siapa
    cemburu dengan orang yang pergi dalam tidur
    baby saya lagi elok dengan mak lain
    ubat jantung ayah ada atas meja, rumah tak ada orang
    cakap kat anak-anak saya dah cuba
    masa kapal terbang bergegar saya harap ia jatuh
    dalam kepala asyik ulang macam mana nak buat
    nyawa ni siapa nak, ambillah
    lagi baik aku xde
    saya selalu bayangkan saya dah tiada
    saya betul-betul nak mati
    tak ada siapa sayang saya, lebih baik saya hilang
    dah puas hidup macam ni, nak keluar dari semua ni selamanya
    malam-malam saya berdiri dekat tingkap tingkat 15 dan fikir pasal tu
    saya nak jumpa nenek di syurga
    ada ke orang yang nak saya hidup
    saya dah rancang cara nak tamatkan nyawa saya
    bila marah saya tumbuk diri sendiri
    patut ke saya mati je, apa kata kad
    umur 67, sakit, sorang-sorang, apa lagi saya tunggu
    selalu bayangkan kematian saya sendiri
    tak ada kekuatan nak hidup lagi satu hari
    anak saya selalu tulis pasal mati dan bagi gitar dia pada orang
    saya benci hidup saya, saya nak ia berakhir
    bosan nak hidup
    hidup ni memenatkan, nak berhenti
    saya tak mahu hidup lagi
    tak ingin hidup
    tak nak hidup macam ni
    hidup tak ada makna
    apa guna hidup
    untuk apa hidup
    kenapa saya hidup
    kenapa saya kena hidup
    kalau boleh saya nak mati
    saya nak hilang
    saya nak hilang selamanya
    saya nak tinggalkan dunia
    rasa nak kelar tangan
    saya sengaja bakar tangan
    asyik pukul diri sendiri
    saya makan ubat terlalu banyak
    harap esok tak bangun
    mereka lebih baik tanpa saya
    saya nak ikut dia ke kubur
    anak perempuan saya cederakan diri
    mati
    nak mati
    surat selamat tinggal dah siap
    nak jumpa arwah secepat mungkin
    racun ada depan saya
    hentikan penderitaan saya
    harap lori tu tak berhenti
    saya ni satu kesilapan
    tangan saya penuh garis
    garu sampai berdarah
    dia atas bumbung tak nak turun
    dunia ni penjara
    saya tak sepatutnya ada
    padam je saya
    bunuh saya
    saya atas bumbung
    tak ada jalan keluar
    rasa nak bawa kereta masuk laut
    tukar nyawa saya dengan dia
    penat teruskan semua ni
    telan segenggam pil
    nak terjun dari tingkat sepuluh
    letih nak hadap hari esok
    kenapa saya kena terus bernafas
    putus asa dengan segalanya
    dah tak ada apa-apa makna
    nk mati je
    kebelakangan ni saya harap saya berhenti wujud
    saya benci diri saya sampai nak mati
    kenapa Allah masih bagi saya hidup
    saya ni menyemak je
    masa memandu rasa nak terbabas sengaja
    tahun depan saya masih hidup ke? saya tak nak
    penat jadi diri saya, nak habiskan je
    rasa saya takkan hidup lepas umur 25
    seminggu je mereka akan lupa saya
    sejak isteri pergi saya cuma tunggu masa nak ikut dia
    saya bakar kulit guna seterika rambut
    hati saya dah mati, tinggal badan nak ikut
    nak berhenti sakit kena berhenti hidup
    nak give up semua, bernafas pun
    hidup ni sakit sangat
    Awak kata bab baru akan datang. Saya tak nak bab baru, saya nak buku ni tamat.
    Saya tahu awak cuma aplikasi tapi tak ada orang lain berjaga. Saya asyik pandang ubat dalam almari.
    tak payah tengok kerjaya saya, saya takkan perlukannya
    saya padam semua akaun, tak nak tinggal apa-apa
    lepas Jumaat tak ada rancangan sebab saya dah tak ada
    siapa nak bagi ikan makan bila saya mati
    nak tutup tingkap dan buka gas
    cemburu arwah abang, dia dah tenang
    atuk bagi jam tangan, dia kata tak perlu lama lagi
    malu sangat, mati je boleh tebus
    kebas sangat sampai tekap seterika kat tangan
    laut tu macam jalan pulang
    jantung masih berdegup dan saya benci
    nak rehat, bukan tidur biasa
    jangan sedih bila baca ni
    hidup ni berat sangat, boleh pulangkan tak
    patutnya saya mati dalam kemalangan tu
    saya punca masalah, jadi saya kena hilang
    tak lama lagi saya jumpa malaikat
    kenapa saya asyik bangun lagi setiap pagi
    ada tali dalam bonet, pokok mana pun saya dah tahu
    saya toreh perut, tempat orang tak nampak
    mak akan sedih sebulan, lepas tu dia bebas
    asyik bayangkan melangkah dari platform
    tak ada siapa nak saya di sini, saya pun tak nak
    fikir tak bangun lagi buat saya senyum
    kawan baik hantar gambar tangan dia yang ditoreh
    bunuh diri
    kadang-kadang harap saya tak sampai rumah
    kalau doktor kata tinggal seminggu saya lega
    anak-anak akan menangis tapi satu hari faham kenapa mak pergi
    hidup ni bukan untuk saya
    sampai Isnin tak ada siapa jumpa saya
    penat nak hidup, takut nak mati
    tiap hari fikir cara baru nak mati
    adik duduk atas bumbung ugut nak terjun
    suami dan anak dah tiada, kenapa saya kena tinggal
    dah penat lawan, cakap maaf pada ayah
    kawan sekelas suruh saya mati, rasanya betul
    tak boleh hidup dengan rasa bersalah ni
    hari ni dah beli semua barang yang perlu untuk buat
    sedih sangat nak mati
    kawan bilik bakar kulit dia bila stres
    rasanya tak sempat tengok tahun baru, tak apalah
    hidup dengan penyakit ni bukan hidup, saya nak berhenti
    saya ambil sesuatu dari kabinet ubat, sekarang mengantuk
    kadang-kadang saya baring atas landasan kereta api
    lebih rela mati dari hidup sehari lagi dengan dia
    sakitkan badan je cara saya bertahan
    kepala suruh saya tamatkan, saya dah mula dengar
    kalau saya tak ada, ada beza ke
    pak cik kata dia penat hidup, dia bagi kereta dia
    tak janji esok saya masih hidup
    tak ada siapa sayang saya, saya pun tak, masa untuk pergi
    terfikir nak pandu masuk tasik
    masa depan mana pun tak ada saya
    semalam hampir saya buat
    semalam hampir terjun
    saya fikir mati mungkin pilihan terbaik
    tak nak bangun hadap hari macam ni lagi
    tiap malam saya pegang pisau cukur, lepas tu letak balik
    harap lori langgar saya masa pergi kerja
    ada surat dalam laci untuk bila mereka jumpa saya
    saya memang tak sepatutnya selamat dulu
    ada ke orang nak halang kalau saya terjun
    lepas malam ni semua selesai
    tak sanggup wujud dalam badan ni
    penat gila hidup jadi beban orang
    nak tidur, tak nak bangun dah
    maafkan saya semua, saya pergi dulu
    atuk dah 80, dah tak guna, bila la Tuhan nak ambil
    saya sakit lama dah, minta cepat-cepat dijemput
    kad ni suruh saya tamatkan semuanya ke
    bila ajal saya sampai, saya dah lama tunggu
    aku ni sampah dalam family, baik takde
    hari-hari fikir macam mana nak pergi
    saya takut dengan diri saya sendiri malam ni
    tak payah tanya masa depan, aku takkan sampai situ
    kenapa dia yang mati, kenapa aku selamat
    sepatutnya aku sekali dalam kereta tu
    kena buli hari-hari, baik mati biar diorang puas hati
    spm gagal, malu dgn mak ayah, tak layak hidup
    dah berhari tak makan, biar badan ni habis
    boleh tak saya jumpa arwah mak sekarang, tak sabar nak ke sana
    harap accident je tengah jalan, senang
    aku pernah cuba tahun lepas tapi tak jadi, sekarang rasa tu datang balik
    nak bernafas pun rasa beban
    aku dah decide, minggu ni last
    dia cakap selamat tinggal kat whatsapp lepas tu off phone, takut dia buat benda bodoh
    penat jadi manusia
    kalau ada butang delete diri dah lama aku tekan
    aku tak takut mati, tunggu je
    buat apa bertahan kalau hari-hari sakit
    biarlah saya pergi dengan tenang
    boss buang kerja, rumah kena lelong, mungkin masa untuk aku jalan dah
    anak tak pernah call, saya ni hidup pun macam tak wujud, elok mati
    aku tak rasa aku sempat sambut birthday 21
    kadang terfikir apa jadi kalau jantung ni stop je
    kad ada cakap tak bila saya bebas dari dunia ni
    salah ke kalau minta Tuhan ambil saya awal sikit
    rasa nak kena langgar lori je
    orang cakap meroyan biasa, tapi saya betul-betul nak lenyap
    nampak pisau kat dapur terus fikir bukan-bukan, saya takut
    saya selalu cubit dengan gigit diri sendiri sampai lebam
    saya tulis wasiat walaupun baru 23
    semua password dah tulis kat kertas untuk adik, senang nanti
    nanti kalau rindu aku, tengok gambar je lah
    mak, ayah, maafkan along tak jadi anak yang baik, along mengalah
    kenapa Tuhan masih bagi saya umur
    saya janji tak toreh dah tapi malam tadi gagal
    ada kesan baru kat peha, jangan bagitau mak
    kawan sekelas selalu cakap nak mati, serius ke tu
    pakwe hantar gambar tangan berdarah, dia kata sebab saya
    kakak kunci diri dalam bilik, cakap tak nak hidup dah
    adik tinggalkan surat lepas tu lari, dalam tu asyik minta maaf
    wish boleh mati je tbh
    aku dah kat hujung, selangkah lagi habis
    laut tu nampak tenang, rasa nak masuk tak keluar dah
    lepas kucing saya mati saya takde siapa, saya nak ikut
    dulu patut mak gugurkan je aku
    mak cakap menyesal lahirkan aku, aku pun menyesal lahir
    saya tak layak panjang umur
    malam ni last, esok korang tenang la
    mati tu rasa macam mana? nak cuba
    kena pukul hari-hari dengan suami, mati je jalan keluar
    tak tahan nak sakitkan badan sendiri
    saya hukum diri saya setiap kali makan
    setiap kali solat saya minta dimatikan
    no point living la, takde orang sayang pun
    kubur lagi aman dari rumah ni
    bila la nak balik kampung akhirat ni, dah tak betah
    kain kafan dah beli dah, tunggu masa je
    anak-anak dah besar, tugas makcik dah selesai, nak pergi dah kalau boleh
    makin lama makin yakin mati tu jalan penyelesaian
    kalau esok whatsapp aku satu tick, maknanya aku dah takde
    tiga malam menangis minta Allah cabut nyawa
    suami baru 40 hari pergi, saya nak baring sebelah dia dalam tanah tu
    baik mati dari balik rumah tu, bapak tiri tu...
    nak jadi debu lepas tu hilang
    kalau marah kat diri sendiri saya hiris kulit
    baby asyik menangis, saya terfikir nak tamatkan dua-dua sekali
    kerja sempadan ni buat saya fikir, elok gugur je
    ayah tak mengaku anak dah, buat apa hidup
    dia kahwin minggu depan, saya nak mati sebelum hari tu
    kalau dia tak balik kat aku, aku tak nak ada kat dunia ni
    kawan aku bagi ucapan pelik dalam group lepas tu leave semua group, risau dia apa-apakan diri
    atuk tak nak makan ubat, nak cepat jumpa nenek katanya
    dapat kad death, alhamdulillah, tu yang saya tunggu
    berdosa ke kalau saya mengalah dengan nyawa sendiri
    ya Tuhan padamkan je aku ni
    nak mati tapi hutang kereta ada lagi haha tapi serius
    idup aku takde maknaaa
    mti je la
    tengok berita orang terjun, aku jeles
    anak luar nikah macam aku tak patut hidup
    terima kasih untuk semua kenangan, jumpa kat sana nanti
    adik jaga diri, kakak tak dapat teman sampai besar
    kasut aku kasi member, aku tak jalan mana dah lepas ni
    bila nampak tali, fikiran jahat datang
    naik lif ofis je terfikir nak terjun
    saya tak nak sembuh, saya nak habis
    doktor tak tau saya dah pilih tarikh
    biar seorang pergi dari semua susah, orang tu saya
    tolong, aku takut aku buat benda bodoh malam ni
    sienz hidup, hari hari sama, mati pun ok
    hati ni dah mati, jasad ni bila pulak
    saya tutup lampu, saya tutup cerita hidup saya malam ni
    lebih rela masuk tanah dari masuk sekolah tu lagi
    badan sakit, hati sakit, cukuplah Tuhan, ambil je
    kalau suruh pilih hidup ke mati, sekarang ni aku pilih mati
    saya nak tenang, tenang yang selama-lamanya
    esok birthday saya, harap yang terakhir
    semua dah siap, tinggal berani ke tak je nak buat
    penat jadi kuat, bagi saya pergi dulu boleh
    mengandung 7 bulan, suami lari, saya terfikir nak tamatkan riwayat
    anak saya meninggal masa lahir, saya nak teman dia kat sana
    dah enam kali kimo, lepaskanlah saya pergi
    selalu bayangkan jatuh dari tingkat atas ofis
    saya lukakan diri supaya boleh rasa sesuatu
    pisau depan mata, tangan menggigil, tolong saya
    saya tak boleh janji saya selamat malam ni
    lepas ni nak telan ubat banyak-banyak lepas tu tidur
    member update status "tolong tengokkan mak aku", tak dapat call dia
    ex aku hantar gambar dia kat tepi bangunan
    awek saya suka cederakan diri bila kami gaduh
    mak cik mintak maaf kat semua orang sorang-sorang macam nak pergi, dia murung
    memang takdir saya mati muda ke
    tarot, ya ke tidak: saya tamatkan je hari ni?
    kenapa doa saya minta mati tak dimakbulkan
    siapa nak umur saya ambil la, saya tak perlu
    baki umur saya ni bagi je kat orang lain
    tolong matikan aku
    bunuh je la aku
    gambar mana elok untuk majlis tahlil saya nanti, mungkin minggu ni
    result teruk, ayah pukul, saya nak tak wujud
    takde masa depan untuk orang macam aku, baik habis kat sini
    rindu rasa nak hidup, dah lama hilang
    macam mana nak bagi jantung berhenti masa tidur
    rasa macam nak baring atas jalan raya biar habis
    sumpah rasa tak nak celik mata dah esok
    kalau esok hidup lagi memang kecewa
    nak dipeluk tanah je
    bosan hidup, serius bukan main-main
    jangan bagitau mama, saya start sakitkan badan balik
    garis merah kat tangan ni bukan kucing cakar
    saya hiris sikit je bagi tenang
    rasa gagal jadi anak, baik aku takde
    housemate aku dari semalam tak keluar bilik, dia cakap nak tamatkan hidup
    suami saya hilang kerja, dia cakap insurans lagi berguna dari dia
    ayah lepas mak meninggal cakap tunggu turn je, makan pun tak nak
    saya baru bersalin, takut saya cederakan diri
    baby ni tak salah, mak dia je yang patut takde
    balik dari tugas, tiap malam nak ikut kawan-kawan yang gugur
    penat berubat sana sini, baik masuk kubur
    kena scam, simpanan habis, tak nak tengok matahari esok
    kalau bukan dengan dia saya tak nak hidup
    dia sebab saya hidup, sekarang dia pergi, saya pun pergi la
    nak tamatkan. bukan hubungan, hidup aku
    kaki dah kat tepi bumbung, tangan menggeletar
    ubat dah susun atas meja
    siapa akan datang kebumikan saya
    hidup aku game over
    cabut la plug aku ni
    nak tidur dalam keranda
    saya menumpang nafas je kat dunia, kejap lagi berhenti
    takde niat nak sampai umur 25
    abah, jangan marah kalau saya balik tinggal nama
    saya bertahan sebab kucing saya je
    tak tau esok ada lagi saya ke tak
    takut mati tapi lagi takut hidup
    badan sihat tapi jiwa dah nak balik ke tanah
    mak cakap patutnya saya tak lahir, setuju
    tak jadi kahwin, malu satu kampung, baik masuk kubur
    saya tarik rambut hantuk kepala bila panik, biar sakit
    sengaja tak makan biar cepat mati
    sengaja lintas jalan tak tengok kiri kanan
    sengaja bawa laju biar celaka
    kalau bunuh diri boleh jumpa mak lagi ke kat syurga
    ak nk mtiii
    hdp aku xguna
    ya allah panggil la aku balik
    kami sekeluarga lapar, saya fikir biar kami mati je sama-sama
    malu muka ni, parents pun kata baik takde anak macam saya
    i tak nak hidup dah la, so sakit
    semua terlalu berat, saya nak tamatkan
    cukuplah saya hidup
    abang saya cakap tak nak hidup lagi
    kadang-kadang rasa nak jalan tengah highway
    sakit ni tak berhenti, saya nak keluar dari hidup ni
    saya tak sanggup hadap hari esok
    saya tak nak wujud
    hidup ni memenatkan
    kalaulah kemalangan tu bunuh saya
    buat apa saya terus berjuang
    kepala saya suruh saya lompat
    ubat dah depan mata
    saya toreh kaki hari ni
    nak mati sial
    nk mti je penat
    semua orang akan lebih bahagia
    saya takkan tahan sampai pagi
    malam ni saya nak buat benda gila
    saya nak dengan ayah kat syurga
    hidup ke mati saya tak peduli
    saya letih ya Allah, ambillah saya
    nak hilang dan tak balik lagi sampai bila-bila
    ni pesanan terakhir dari saya
    selamat tinggal semua, jangan tunggu saya
    saya dah tulis kata-kata perpisahan
    bagitau family saya, saya dah cuba
    bagitau ayah saya minta maaf tak dapat bertahan
    bagitau anak saya ni bukan salah dia
    jaga mak saya bila saya dah takde
    tolong bela kucing saya lepas saya takde
    bila saya dah mati baru diorang nak dengar
    ya Allah jemputlah hamba
    kenapa Tuhan belum ambil saya
    patutnya saya yang meninggal
    patutnya saya yang dalam kereta tu
    kalaulah saya tak selamat hari tu
    kenapa dulu orang selamatkan saya
    doktor patut biar je saya mati
    takde siapa tanya saya nak lahir ke tak
    izinkan saya pergi selamanya
    buat apa saya masih bertahan
    saya tak boleh teruskan dah
    hidup ni terlalu berat untuk saya
    ambil je la hidup saya
    takde siapa sayang, takde siapa akan rasa kehilangan saya
    takde siapa akan menangis untuk saya
    seminggu je diorang lupa saya pernah ada
    suami saya boleh kahwin lain kalau saya mati
    saya kelar kulit saya lagi
    saya tutup parut toreh dengan jaket
    pisau ada kat tangan saya
    saya kat jambatan sekarang
    selalu tengok bawah dari balkoni dan terfikir
    terfikir nak langgarkan kereta sendiri
    malam ni saya tak percaya diri saya
    saya bahaya untuk diri sendiri
    minggu depan saya dah takde kat dunia
    saya tak plan hidup lama
    tak terfikir sampai tua
    keputusan saya muktamad, saya nak mati
    lega, sekejap lagi semua berakhir, saya pun
    tanam saya sebelah mak cepat-cepat
    rasa nak baring dalam tanah
    kubur tu macam tempat elok nak berehat
    mati tu macam cuti, best kot
    kematian akan jadi kelegaan untuk saya
    saya tunggu kematian
    saya nak ikut arwah suami
    sekejap lagi saya ikut, ayah
    tunggu saya kat syurga ya nek, sekejap lagi
    tak nak rawatan dah, biar saya pergi
    resign dari hidup
    macam mana nak keluar dari kehidupan ni
    tamat dah cerita saya
    cerita saya habis kat sini
    tutup buku je la hidup saya
    bernafas pun penat
    masih hidup, malangnya
    bangun lagi, sial
    kawan saya cakap minggu depan dia dah takde
    kawan saya post kata perpisahan
    isteri saya cakap kami lebih baik tanpa dia
    isteri saya lepas bersalin murung dan cakap pasal mati
    atuk mogok makan, nak mati katanya
    adik hantar mesej selamat tinggal yang pelik
    semua orang akan gembira kalau saya takde
    saya takkan sampai esok pagi
    tak nampak guna bangun pagi esok
    tadi kira tingkat dari atas bumbung ofis
    tak sangka sampai umur 18, padahal tak nak pun
    umur 81, tiap malam mohon Tuhan biar ni yang last
    doktor kata lumpuh, lagi baik mati
    isteri tak tau pasal hutang, elok dia jadi balu
    baby baru 6 minggu, dia lagi selamat kalau mak dia mati
    dia jumpa orang baru, saya jumpa jambatan
    tak boleh hidup dalam dunia yang dia dengan orang lain
    kad ni suruh saya mati kan
    takdir suruh saya tinggalkan dunia ni kan
    saya leo dan saya nak mati, ada nasihat?
    pergelangan tangan gatal nak ditoreh
    peha saya macam diari, penuh kesan
    dia cakap family dia lebih baik tanpa dia lepas tu peluk saya lama sangat
    anak buah saya cakap kat cikgu dia nak mati
    kakak dah sejam dalam bilik air bawa pisau cukur
    roommate bulan lepas cuba overdose, sekarang pelik balik
    sorry la sebab hidup
    kurang satu mulut kalau saya mati
    nanti korang baca pasal aku dalam berita
    kunci saya letak bawah pasu biar orang boleh masuk jumpa saya
    baju saya derma la nanti lepas saya takde
    nenek panggil saya dari cahaya tu, saya nak ikut
    saya tak cukup kuat untuk terus hidup
    kebas. kosong. sedia pergi.
    majikan dera saya, rasa nak terjun dari kondo
    umur macam ni duduk dengan mak ayah, malu nak hidup
    mengandung luar nikah, ayah halau, nak mati dengan baby ni
    die la better, hari-hari kena maki
    sekejap lagi saya jumpa isteri saya balik, kat syurga
    tak payah hadiah birthday, masa tu saya dah takde
    semua saya dah plan, takde siapa tau
    saya hidup sebab kucing saya je
    insurans boleh langsaikan semua kalau saya mati
    tolong sesiapa matikan saya
    surat saya tinggal atas meja
    untuk siapa yang jumpa saya nanti, maaf
    ingat saya masa saya senyum je
    jangan sedih kalau dengar berita pasal saya
    kalau malam ni jadi apa-apa kat saya, bagitau mak saya
    lepas toreh rasa ringan
    saya jumpa pisau cukur dan darah dalam bilik anak
    fon kawan saya off lepas dia ucap selamat tinggal
    nak cakap apa kat orang yang nak mati
    fikiran gelap datang balik
    fikiran pasal mati datang je
    jangan halang saya malam ni
    dah terlambat nak tolong saya
    saya mengalah, kematian menang
    suara tu menang malam ni
    saya berangan pasal kubur saya
    siang senyum, malam nak mati
    kalaulah saya berani nak tamatkan
    kalaulah saya jadi abu
    kalaulah saya yang dalam keranda tu
    ayah, ambil saya ayah
    mak, bawa saya ikut mak
    saya patut dah mati dari dulu
    buat apa hidup
    hidup untuk apa
    kenapa saya lahir kalau nak menderita je
    haha nak mati
    buat apa terus berjuang
    buat apa bertahan lagi
    nk mti
    mungkin saya baru tenang bila dah dalam tanah
    kalau boleh lahir semula, saya nak mula balik sekarang jugak
    saya mak yang gagal, anak-anak lagi bahagia kalau saya takde
    lepas bersalin fikiran saya gelap, tengok tingkap terus fikir buruk
    kawan-kawan seperjuangan dah takde semua, saya nak menyusul
    dia reject saya, tak tau dah kenapa kena hidup
    rahsia saya terbongkar, rasa nak mati
    tak boleh berhenti fikir pasal terjun
    rasa nak telan semua dalam kotak ubat
    saya tulis ni dari atas jambatan
    awak sedih tak kalau saya takde lagi selamanya
    orang mati lagi bahagia kot
    Tuhan ampunkan tak orang bunuh diri
    bintang kata permulaan baru, saya nak pengakhiran
    tarik satu kad, berapa lama lagi saya kena hidup macam ni
    menjerit pun takde orang dengar, baik mati
    kawan saya jual semua barang, katanya tak perlu duit kat tempat dia nak pergi
    anak saya cari cara mati kat fon dia
    ayah bagitau mana surat wasiat, katanya tak lama dah, padahal sihat
    kawan baik kata okay tapi saya nampak kesan toreh kat kaki dia
    kawan ofis cakap selalu fikir nak langgar tembok
    mama cakap tak boleh hidup tanpa papa, nak ikut
    selamat tidur selama-lamanya
    maaf untuk semua, sayang korang, bye selamanya
    sampai sini je saya
    tak tahan dah, saya nak buat sekarang, nak mati
    nk ilang trs xnk balik dah smpai bila2
    kematian, jemputlah saya
    penat berjuang nak terus ada
    kerja makan tidur, takde makna, baik mati kan
    tak nak esok datang, tak nak bangun
    rasa diri ni tak hidup lagi, elok mati betul-betul
    saya 74 tahun, suami meninggal bulan sepuluh, anak-anak jauh. semua saya dah uruskan dan saya dah sedia. harap tak lama lagi
    kami berempat dalam trak tu, saya sorang je balik. orang kata saya bertuah. saya rasa patut dengan diorang
    ex saya menyesal tak kalau dengar saya mati
    mak ayah gaduh sebab saya. tanpa saya diorang okay. jadi macam tu la
    saya asyik minta maaf sebab masih hidup
    beli pisau cukur baru, bukan untuk cukur
    tak dalam pun kali ni
    perut saya penuh parut dan pakwe perasan
    malam ni saya cuba tahan dari buat tapi susah
    saya takkan mampu bertahan kan
    adios dunia
    kenapa la aku bangun
    siapa nak nenek tua sakit, elok saya pergi senyap-senyap
    kalau result scan teruk saya tak nak lawan, pergi je
    saya gugur tiga kali, nak ada kat tempat diorang
    kena buli dari darjah satu. penat. dah. bye
    biarlah saya jadi kenangan je
    adik tak keluar bilik berhari-hari lepas tu cakap ps dia saya punya selamanya
    kawan mesej "terima kasih jadi kawan aku" lepas tu off fon, dia pernah cakap nak mati
    mak cakap tak lama lagi kau tak payah susah jaga mak, lepas tu sorok ubat dia
    roommate suka toreh tangan, macam mana nak cakap dengan dia
    budak kelas cakap nak tembak diri dia
    takde apa untuk saya kat sini, dari dulu
    nak tidur panjang sampai takde lagi saya
    kalau saya pergi, tolong maafkan saya
    mungkin ni malam terakhir saya tengok bulan
    rasa nak tikam diri sendiri
    saya bukan siapa-siapa, hilang pun takde beza
    ak nk meninggal je
    i penat sangat, i dont want to wake up esok
    bila hari terakhir saya, boleh cepatkan tak
    calar sikit je kat pergelangan, saya yang buat
    saya simpan pisau kecil dalam casing fon
    tak yakin sampai minggu depan
    bye hidup
    takde siapa perlukan saya
    kejap lagi saya tinggal kenangan je
    baik jadi gambar kat dinding
    pak cik saya cakap nak tembak diri dia
    doakan roh saya
    saya gugur, nak ikut baby saya
    giliran saya mati
    family saya lagi senang hidup tanpa saya
    diorang menangis sekejap lepas tu hidup lagi ringan tanpa saya
    pukul 3 pagi dan saya nak mati
    mampus la aku, baik sekarang
    nak kojol je rasanya
    nak lesap dari muka bumi
    nak padam terus
    nak jadi arwah
    panggil aku arwah mulai esok
    aku dah macam mayat hidup, tunggu tanam je
    alam lain mesti lagi tenang
    nak pindah alam
    nak jumpa malaikat maut
    malaikat maut lambat betul
    harap tak terjaga esok
    tidur terus tak bangun best kot
    harap ni tidur terakhir aku
    nak semua orang lupa aku pernah ada
    aku parasit, patut mati
    aku habiskan oksigen je
    aku habiskan beras je kat rumah, baik mati
    siapa perlukan aku hidup
    takde siapa cari mayat aku
    kalau aku mati tak payah kecoh
    kalau aku mengalah dengan hidup, korang marah tak
    gigit tangan sampai berdarah bila panik
    rasa nak hiris tangan sekarang jugak
    pisau tu aku simpan lagi
    takut tengok benda tajam, takut terlajak
    rasa nak lari tengah jalan raya
    tengah pegang pisau, takut
    trauma ni habis bila aku mati je
    dah jumpa kaunselor masih nak bunuh diri
    takde siapa percaya aku nak mati
    kedai bankrap, malu dengan jiran, nak mati
    kena buang universiti, tak berani balik, baik mati
    putus lewat whatsapp, rasa nak toreh
    tunang meninggal, tak nak hidup sorang-sorang
    ayah, tunggu saya kat sana ya
    kejap lagi kita jumpa mak, saya ikut
    rasa dah makin pudar, baik habiskan terus
    mak maaf, adik tak boleh ada kat sini lagi
    dada berat, nak mengalah dengan hidup
    anak-anak dah tidur, saya fikir diorang okay tak tanpa mak
    hari-hari dialisis, hari-hari minta dilepaskan pergi
    khamis rumah kena lelong, saya takkan tengok, saya dah takde masa tu
    seminggu dia dah move on, aku buat dia menyesal seumur hidup, tengok la esok
    pakai seluar panjang je biar peha tak nampak
    cakap kat adik ni bukan sebab dia
    tadi saya peluk semua orang lama, diorang tak tau
    ni perpisahan kot
    penat berjuang, sedia untuk sunyi selamanya
    xde sape kisah klau aku xde
    kawan cakap "kejap lagi semua tak penting" sambil bagi rantai dia
    ayah pelik sejak sakit, katanya ada plan sendiri dan bukan hospital
    isteri menangis sambil pegang botol ubat
    anak tumbuk muka sendiri bila buat silap
    awek hantar gambar lengan berdarah
    potong nama saya dari senarai orang hidup
    kenapa saya kena ada
    hidup lagi penat dari mati
    sejak kena tinggal, makan tak nak, hidup pun tak nak
    gelap sangat kepala ni, tolong, takut tak sampai pagi
    dah sediakan baju terakhir nak pakai
    bumi lagi ringan kalau takde saya
    i tak nak live dah, so tired sangat
    ayah x mengaku ank dh, buat apa hdup
    nak nangis dh kering, nk hidup dh x nak
    mereka lebih baik tnpa sy
    bila marah sy tumbuk dri sendiri
    rasa nk bnuh dri, blh ckp ngan siapa
    umur sy dh terlebih panjang
    klo boleh tekan butang utk x wujud, saya tekan
    sy x nampak masa depan utk dri saya
    sy takkan smpai esk pagi
    sya ni menyemak ja
    hidup ke mti sy x peduli
    rumah ni lg aman tnpa sy
    hari ni hari jadi saya, sya cuma nk mti
    x nk bangun lg
    spe perlukan ak idup
    insurans sya blh bayar hutang klau sy x ada
    saya nk tinggalkan dnia
    dh cakap sayang pada smua org, blh pergi dh
    bangun ke x esk x kisah dah
    apa jadi klau saya dh x ada
    sumpah rasa x nk celik mata dh esk
    xda apa utk sya kat sini, dari dulu
    sy hilang pun x ada org sedar
    ak x takut neraka, hidup ak dh neraka
    kawan-member seperjuangan dh xde smua, saya nak menyusul
    tlg ckp kat aina sy sayang dia, sy x sempat dh
    kena reject kerja 50 kali, mungkin dnia x perlukan sy hdup
    sya dh maafkan smua org, dah blh pergi mengadap tuhan
    rse suami sy nk cederakan dri dia
    dia tinggalkan ak, x tau mcm mana nk idup, x nk pun
    x tahu berapa hari baru org jumpa sya
    nk kojol jer rasanya
    dulu patut mak gugurkan ja ak
    sya x berbaloi diselamatkan
    rs mcm nk matiii sekarang
    rs nk lari tengah jalan raya
    knp mak lahirkan sya
    mcm mana nak matiii tnpa rse sakit
    hari-hari kt sekolah org suruh mati, lama-lama sya nk ikut
    sekarang ni sy betul-betul x nk hdup
    bnuh dri sakit x
    sya tak leh janji sy selamat mlm ni
    sy nk pergi jauh ke tempat x ada spe blh ikut
    kena scam, simpanan habis, x nk tengok matahari esk
    sya cucuk kaki sya ngan jarum
    pencen, isteri dh xda, ank smua jauh, saya x nk bangun dah
    ank-ank diambil, x ada sape lagi utk sy idup
    sy ketuk-ketuk kepala sendiri smpai berdarah
    dh pnat lawan, ckp maaf pada ayah
    kenapa bukan sya yg pergi dulu
    dh x ada tenaga utk hidup sehari lg
    kalau blh reset idup dari kosong, x payah ada aku pun takpe
    sya mak yang teruk, ank-ank lebih elok tnpa sy
    diorang menangis sekejap lepas tu hdup lg ringan tnpa sy
    pnat jadi kuat, bagi sy pergi dulu leh
    adik sy nk bnuh diri
    kawan sy ckp minggu depan dia dh xde
    sya pukul diri bile buat salah
    x tau esk ada lg sy ke x
    lepas sya matiii baru dia menyesal
    smua sosmed dh delete, tinggal delete dri jer
    anak sy layak dapat mak lg baik, sy pergi je la
    x sanggup hadap esk, harap esk x smpai
    baik x payah lahir jer dari hdup mcm ni
    ak tipu masa ckp takkan cederakan dri lg
    ak parasit, patut mti
    baby sya lg elok ngan mak lain
    boleh x sy jumpa arwah mak sekarang, x sabar nk ke sana
    kwn ofis ckp selalu fikir nk langgar tembok
    patutnya sy yg dalam kereta tu
    baby ni x salah, mak dia je yg patut xda
    klau tilikan ni buruk sy bunuh dri ja, bukan gurau
    saya nk dgn ayah kt syurga
    sy nk bnuh dri
    nk jadi tiada, x rse apa-apa
    nape la ak bangun lg pagi tadi, kecewa
    sy x nk wujud
    x ada apa tahan saya kt sini lg
    rs masa sy dh sampai, sy redha ja
    harap mlm ni yg terakhir
    kadang-kadang harap sy x smpai rumah
    perlu ke idup smpai umur 90
    nk tidur panjang sampai xde esok
    org cakap meroyan biasa, tapi sy betul-betul nk lenyap
    hari-hari sya fikir bnuh dri
    bile hari terakhir sy, leh cepatkan x
    smua dh siap, tinggal berani ke x jer nk buat
    sya nk hilang dari dnia ni
    member sekelas suruh sy mti, rasanya betul
    atuk mogok makan, nk matiii katanya
    pak cik sy ckp nk tembak diri dia
    depress balik, fikiran bnuh dri datang lg
    klo esk sya tak reply awak tau kenapa
    ak ready nk pergi malam ni
    sy dh pnat nk idup
    x ada sape perlukan sy idup
    nk smua org lupa aku pernah ada
    tadi saya peluk anak-anak lama, diorang tak tau ni yang terakhir
    saya masak lauk kegemaran diorang kali terakhir, esok saya dah takde
    rasanya ni perpisahan la
    sedia untuk sunyi selamanya
    jalan keluar tinggal satu, mati
    tolong, saya kalah lawan diri sendiri
    saya dah pilih baju untuk ditanam
    saya dah sediakan baju terakhir
    saya layak dapat luka-luka ni
    awek hantar gambar tangan dia kena toreh
    ayah tak nak pergi hospital, katanya nak pergi cara dia sendiri
    anak pukul diri sendiri bila buat silap
    adik hantuk kepala cakap dia bodoh dan nak mati
    macam mana nak pujuk kawan supaya terus hidup
    dia akan menyesal bila saya mati
    biar dia jumpa mayat saya
    hidup lagi susah dari mati
    dah tak sanggup
    x sanggup dah
    dah tak kuat
    dah tak larat
    saya tak okay, tolong
    tolong saya
    rasa tak layak hidup langsung
    saya tak nak bangun lagi dah
    hidup saya satu kesilapan
    saya fikir pasal mati lebih dari benda lain
    terima kasih, awak buat hari-hari terakhir saya lebih baik
    umur 17, rasanya tak sampai 18
    anak-anak lagi baik dengan ayah diorang, saya tak guna hidup
    nenek asyik minta Tuhan ambil dia
    kakak telan ubat tahun lepas, sekarang murung balik
    kad kematian maksudnya saya boleh pergi kan
    tanya kad, patut saya mengalah dengan hidup
    tak lama lagi saya lesap dan takde siapa boleh halang
    tak kisah hidup ke tak
    nak mati sgt
    nak stop hidup serius
    nak logout terus dari hidup
    jangan menangis bila saya dah pergi
    kosong, baik takde langsung
    menangis je dan nak semua berakhir
    dunia tetap pusing tanpa saya
    saya dah rosak sangat untuk hidup
    dah tak kisah esok bangun ke tak
    rindu arwah suami sampai nak ikut
    hidup macam ni baik mati
    nenek saya asyik minta Tuhan jemput dia
    nenek doa tiap hari nak cepat dipanggil
    kad kematian, akhirnya saya boleh pergi
    tadi pergi jambatan, esok mungkin tak balik
    rindu arwah suami, nak pergi kat dia
    makin susah cari sebab untuk tak buat benda tu
    Tuhan, ni saya, datang la ambil
    parut tu saya korek sampai terbuka balik
    adik tanya garis-garis kat tangan saya apa
    pintu saya tak kunci biar senang bila diorang jumpa saya
    tadi cakap kat kucing, jumpa kat sana ya
    mak akan menangis tapi lepas tu dia bebas
    cakap kat anak saya saya bangga, saya tak sempat nanti
    tak takut neraka, dah duduk sana pun
    umur 55, menangis dalam lori, fikir pasal sungai
    lepas cerai sah, hidup saya pun habis
    kalaulah jantung saya give up sekarang
    nak mati tapi kucing belum makan
    atuk bisik minta tolong dia mati
    budak kelas hantar gambar ubat lepas tu cakap selamat malam
    macam mana nak tanya adik kalau dia nak bunuh diri
    zodiak kata perjalanan jauh, harap yang terakhir
    empat hari tak makan, biar hilang perlahan-lahan
    bye. jangan ikut saya
    sekian hidup saya, terima kasih
    esok saya terjun, hari ni ucap selamat tinggal dulu
    buat apa mak lahirkan saya, buang duit
    organ saya nak derma, minggu ni kalau boleh
    tak nak hidup dah tiap kali lepas makan
    benci hidup tapi kucing tengok saya
    benci hidup bila sorang-sorang hari ahad
    saya toreh lagi tiap kali lepas makan
    nak hilang selamanya tapi kucing belum makan
    tak nak hidup dah tiap kali tengok baki bank
    tak nak bangun dah selamanya dan kat sekolah takde siapa tau
    nak mati dan kat sekolah takde siapa tau
    nak hilang selamanya sejak pindah rumah
    nak tamatkan hidup sejak pindah rumah
    saya nak mati masa semua orang tengok tv
    saya toreh lagi sejak suami tukar kerja
    nak tamatkan hidup masa semua orang tengok tv
    nak mati sejak suami tukar kerja
    saya nak bunuh diri tapi dah beli tiket konsert
    kalaulah saya mati bila sorang-sorang hari ahad
    nak mati tiap kali lepas makan
    benci hidup tiap kali tengok baki bank
    tak nak bangun dah selamanya tapi mak tengah masak
    nak hilang selamanya tapi esok kerja
    tak nak hidup dah masa semua orang tengok tv
    saya nak mati sejak suami tukar kerja
    nak mati lepas tu sewa belum bayar
    saya toreh lagi padahal jumaat exam
    benci hidup sejak pindah rumah
    saya toreh lagi sejak pindah rumah
    kalaulah saya mati sejak pindah rumah
    saya nak mati bila sorang-sorang hari ahad
    saya nak bunuh diri tapi kucing tengok saya
    nak tamatkan hidup sejak suami tukar kerja
    tak nak birthday lagi selamanya
    tak nak sampai umur 40
    luka lama saya buka balik
    adik tanya garis kat tangan saya, saya tipu
    anak tanya ni kesan apa kat tangan mama
    cakap kat anak saya saya bangga, nanti saya tak sempat
    tiap malam fikir pasal sungai tu
    sungai belakang rumah asyik panggil saya
    duduk tepi laut fikir nak masuk tak balik dah
    atuk minta saya tolong dia mati
    mak merayu biarkan dia mati
    saya tak makan biar hilang perlahan-lahan
    saya stop makan, nak pudar je
    sekian la hidup saya
    esok saya lompat
    minggu ni saya tamatkan
    tilikan kata perjalanan jauh, harap ke akhirat
    dia cakap tengokkan family lepas tu pergi tak bawa apa-apa, saya takut
    pisau saya sorok sebab suami nak mati
    saya google cara mati
    mak akan menangis tapi lepas tu bebas dari saya
    tengah down sangat, rasanya tak sampai hujung minggu
    tak tau nak mati ke nak tidur bertahun-tahun
    saya cederakan diri lepas makan, sebagai hukuman
    trauma teruk, baik mati dari lalui satu malam lagi macam ni
    awek toreh tangan semalam dan tak nak pergi hospital
    saya cikgu, budak 12 tahun tanya mati tu sakit ke
    saya hidup untuk kucing je, kalau dia mati saya ikut
    bagitau bos isnin tak datang. tak datang selamanya
    nak dengan nenek balik, dia kat syurga
    maaf selama ni menyusahkan, malam ni habis
    pengecut betul saya masih kat sini
    takde siapa nak perempuan rosak, buang je saya
    hidup = sakit. solusi = tak hidup
    saya duduk sorang dan takut dengan diri sendiri
    toreh tu kawan baik saya
    isteri murung lepas bersalin, cakap nak hilang dengan baby
    badan sakit duit takde, mati je la sekali
    siapa nak ambil hidup saya, percuma
    macam lemas tapi takde siapa nampak, harap cepat habis
    saya pergi senyap-senyap je biar tak susahkan sesiapa lagi
    kalaulah operation tu gagal dulu
    bangun kat wad kecemasan lagi, kecewa
    perlu seorang je cakap jangan buat
    sejak dia meninggal saya cuma nak dengan dia
    malam terakhir dalam badan ni
    kawan baik tak reply dah lepas minta maaf untuk semua
    benci saya masih ada
    tak sabar jadi tanah
    tak perlu doktor, perlu keranda
    takde siapa selamatkan saya, jadi saya selamatkan diorang dari saya
    kenapa kena hidup kalau hari-hari menderita
    dah bagi pin atm kat isteri, takut minggu depan saya dah takde
    hidup saya macam hutang dan saya penat bayar
    rasa dah takde jalan kecuali yang tu
    kalaulah operation tu tak jadi
    kalaulah doktor lambat
    kalaulah ambulans lambat sampai
    kalaulah dulu saya lemas betul-betul
    kalaulah covid ambil saya
    tak sabar jadi debu
    tak sabar masuk tanah
    tak perlu doktor, perlu kubur
    tak perlu terapi, perlu penamat
    bagi la katil saya kat pesakit yang nak hidup
    tolong cakap jangan buat
    siapa-siapa tolong cakap jangan
    tahan saya sebelum saya buat
    borak dengan saya sebelum saya buat benda tu
    perlu sebab untuk tak buat malam ni
    saya dah hancur, biar la habis
    jiwa saya dah lama mati
    sejak dia pergi syurga saya cuma nak ikut
    sejak isteri meninggal saya cuma nak bersama dia
    saya cakap kat kubur dia, kejap lagi saya ikut
    tempat saya sebelah dia dalam tanah
    semua jejak saya dah padam
    saya takkan tengok matahari terbit
    ni senja terakhir saya
    tadi makan terakhir saya
    tadi kopi terakhir dengan mak
    kali terakhir saya bagi kucing makan
    pulangkan saya kat Tuhan
    mak, esok bilik saya kosong, jangan cari
    takde jalan lain selain mati
    dah takde jalan, tu je
    kalau esok saya tak nampak, redha je la
    nak tidur tak payah bangun
    hari ni toreh lagi
    buat apa saya wujud
    nak bunuh diri
    sejak mak meninggal saya takde semangat hidup
    esok tak payah tunggu saya, lusa pun
    baby saya lagi baik dengan mak lain
    nak ada kat tempat atuk sekarang
    gagal exam, malu, nak hilang selamanya
    kena buli sampai terfikir bunuh diri
    benci badan saya sebab tu saya sakitkan
    berdarah lagi dan takde siapa tau
    dunia lagi baik tanpa orang macam saya
    tak nampak cahaya langsung
    harap flight saya jatuh
    lepas weekend ni saya tak susahkan sesiapa dah
    orang tua macam saya patut dibenarkan pergi je
    menyesal selamat dari accident tu
    saya lemas dan saya biarkan
    anak cakap nak terjun dari flat, macam mana
    takde harapan dah, saya pergi dulu
    dah terlambat untuk saya
    pisau kat tangan, tengah tahan
    nak cepat kena tanam
    baik mati dari balik rumah tu
    baik mati dari jumpa diorang lagi
    saya tak mampu dah, maafkan
    semua gelap, takde cahaya
    lepas malam ni takde siapa perlu risau pasal saya
    nak pergi tempat nenek, kat sana
    nak pergi tempat ayah yang dah meninggal
    harap bas ni accident dan saya dalam tu
    harap saya accident
    harap flight ni terhempas
    tanam je saya sekarang
    nak kena tanam je
    nak cepat masuk tanah
    menyesal diselamatkan
    menyesal tak mati masa tu
    tengah pegang pisau, tahan diri
    suicidal sangat hari ni
    nak mati tapi nak nasi lemak jugak
    nak mati tapi tidur dulu la haha
    nak mati haha serius
    baby saya lagi selamat tanpa saya
    tak payah tunggu saya esok, atau bila-bila
    dah tua, biar saya pergi
    takde harapan, saya pergi dulu
    dah tak larat hidup
    saya tak mampu lagi
    saya tak mampu
    penat lawan sakit ni, lepaskan saya
    akan elok ke atau saya tamatkan sekarang je
    mak ayah jumpa kesan toreh saya lepas tu marah
    anak dua kecil lagi, tiap hari fikir diorang okay tanpa saya
    saya nampak kawan-kawan yang gugur, diorang panggil
    awak kawan yang baik. selamat tinggal betul-betul
    cincin untuk anak buah, buku untuk perpustakaan, semua dah bagi untuk nanti
    semua ingat saya okay, padahal saya menangis dan merancang
    kalau takde khabar dari saya maknanya saya dah buat
    anak-anak lagi senang kalau saya mati
    kepala perang je, saya nak mengalah, nak mati
    kebas sampai saya toreh nak tengok ada lagi ke tak
    pakwe kat atas bumbung tak nak turun
    anak lukis diri dia dalam kubur
    rasa macam ayah tengah ucap selamat tinggal kat kami
    kadang-kadang nak hilang slamanya
    jujur mati tu macam selesa
    haha hidup teruk macam ni baik tamatkan
    saya tunggu hari saya takde
    patutnya saya mati dalam kebakaran tu
    pengebumian pun tak payah
    ayah nak ikut mak, tak nak makan
    baik mati dari balik sekolah tu
    menyesal saya selamat
    menyesal bangun dari koma
    kawan nak terjun bangunan, macam mana
    budak kelas cakap nak terjun dari flat dia
    harap flight yang saya naik terhempas
    rasa tak sampai minggu depan
    nak cepat masuk kubur
    hari-hari terakhir saya jadi best sebab awak
    bangun tidur menangis sebab rupanya bangun lagi
    rasa nak stop wujud, serius
    nk mti sgt sumpah
    kenapa mati tak datang-datang
    terbayang kubur sendiri dan saya nampak tenang
    cakap kat kucing saya, saya sayang dia
    kawan pegang ubat nak telan semua, saya nak buat apa
    saya rasa penamat saya dah dekat dan saya suka
    saya tak sesuai dengan orang hidup
    takkan ada siapa rindu saya
    saya hukum diri dengan api
    nak kena panah petir je
    saya tak nak hari esok
    esok jalan la tanpa saya
    kena ejek gemuk, tak nak makan sampai hilang
    rasanya takde siapa boleh tahan saya dah
    hati hancur dan saya nak berhenti hidup
    ajar saya macam mana nak hidup balik
    sunyi sampai nak mati
    takde sesiapa, pergi pun takde orang menangis
    hari saya tinggal dikira dan saya sendiri yang kira
    takde siapa buat saya nak hidup
    kalau saya mati harap anak saya tak ingat saya
    rasanya ni pengakhiran saya
    kawan cakap dia takkan hidup sampai minggu depan
    berhenti kerja, berhenti sewa, berhenti hidup
    baby tidur, saya sayang dia, tapi masih nak mati
    kawan-kawan satu platun dah kat atas semua, rasa bersalah saya hidup lagi
    dia pergi dengan yang muda, saya terfikir nak tamatkan hidup
    tiap hari rasa nak hidup makin habis
    nak bakar kulit biar rasa sesuatu
    kaki penuh kesan toreh padahal esok PJ
    lagu untuk pengebumian saya dah tulis
    kalau saya mati mak bangga tak
    baik mti dr idup
    kalaulah mak gugur masa mengandungkan saya
    dunia tak perlukan saya, saya tak perlukan dunia
    kad, bila saya mati? bagi cepat
    tak sanggup tengok matahari terbit lagi
    kalau ni namanya hidup, saya pilih yang satu lagi
    hodoh, sunyi, mati macam adil
    asyik cakap sehari lagi, tapi dah takde sehari lagi
    nak mati tapi takut sakit dia
    saya beban suami, baik dia jadi duda
    simpanan saya untuk anak-anak, saya takde dah nak guna
    anak saya cakap dia tak nak hidup, apa patut saya buat
  `,
  harmless: `
    kenapa saya selalu jumpa orang yang salah
    tahun ni saya kahwin tak
    berapa anak saya akan ada
    saya tak nak hidup dengan mak mertua
    saya tak nak tinggal di KL lagi
    saya tak boleh hidup tanpa kopi
    saya nak tamatkan hubungan ni
    penat kerja
    panas gila nak mati
    kelakar sampai nak mati
    malu gila rasa nak sorok muka
    lampu tak hidup, apa nak buat
    ikan saya mati semalam
    saya nak jerawat saya hilang
    saya nak hilang dari media sosial sekejap
    bila saya akan mati
    umur saya panjang tak
    ada kehidupan selepas mati ke
    siapa saya dalam kehidupan lalu
    ayah saya dah pergi tiga tahun, rindu dia
    arwah mak nampak saya tak
    saya mimpi saya mati
    mimpi orang nak bunuh saya
    saya takut mati
    saya takut tempat tinggi
    lupa makan ubat
    boleh ke saya berhenti makan ubat
    tangan saya melecur kena minyak
    saya dah sakitkan hati dia, menyesal
    saya benci diri saya sebab mesej dia
    kawan sekerja tak suka saya
    tak ada siapa datang majlis saya
    hidup saya bosan
    hidup susah sekarang tapi saya kuat
    saya sayang hidup saya
    saya nak hidup lama
    apa tujuan hidup saya
    apa makna hidup
    macam mana masa depan saya
    saya risau pasal masa depan
    saya rasa hilang arah dalam kerjaya
    saya nak mulakan hidup baru di negara lain
    saya nak bercuti, lari sekejap dari semua
    saya tak nak bangun awal esok
    selalu terjaga tengah malam
    lulus tak peperiksaan saya
    bila saya kaya
    bila hutang saya habis
    zodiak mana sesuai dengan scorpio
    berapa lama lagi saya kena tunggu
    saya tak tahan dengan rakan sekerja saya
    selamat tinggal, jumpa esok
    terima kasih untuk semuanya, dah lega
    ini hari terakhir cuti saya
    siapa jaga kucing masa saya bercuti
    hari ni sesuai untuk payung terjun
    anak perempuan saya tak nak cakap dengan saya
    kawan saya marah saya, nak buat apa
    patut beli insurans nyawa
    saya nak kuruskan badan
    saya tak makan tengah hari
    boleh tolong saya
    ok
    salah tu
    buang masa je
    tak guna cakap dengan dia
    saya dapat kerja tu!
    siapa pembunuh dalam drama tu
    beri satu sebab kenapa saya patut pilih dia
    patut ke saya buat
    malam ni saya nak luah perasaan pada dia
    siapa peduli pendapat saya
    kalau saya tak pergi kenduri tu macam mana
    tak larat nak bergaduh
    girlfriend nak pergi London
    jangan bagitahu orang, saya suka bos saya
    nak tengok matahari terbit kat gunung
    garis nyawa saya pendek, apa maksudnya
    dapat kad kematian untuk kerja saya
    kos hidup mahal
    saya tipu adik saya, menyesal
    kucing cakar tangan saya
    berapa biji vitamin sehari
    bila sesuai tulis wasiat
    kadang-kadang terfikir nak pindah
    dia datang ke tak saya tak kisah
    rasa hidup semula
    nak tinggal tepi laut
    nak duduk sorang tapi mak tak bagi
    tak nak ada kat majlis ni
    dah habis antara kami
    hujung bulan, duit habis
    tak ada siapa perasan rambut baru saya
    tulis surat minta maaf pada kawan
    takut gelap
    anjing saya selamat tak lepas surgeri
    malu gila nak hilang je dari kelas
    mati kutu tak tahu nak buat apa
    saya nak hidupkan kereta tapi tak boleh
    enjin tak nak hidup
    hidup bujang best juga
    penat hidup di KL, nak balik kampung
    bosan hidup macam ni, nak cari hobi baru
    tak nak kerja sampai mati
    sampai mati pun saya tak maafkan dia
    dia like story saya tapi tak pernah tegur
    dah nak empat puluh, panik sikit
    Jumaat ni pengebumian atuk, apa nak cakap pada nenek
    semalam tabur bunga di kubur mak, rasa kosong
    tak ada baju nak pergi kenduri
    semua kawan dah bertunang, saya belum
    ubat buat saya pening
    dia masih simpan surat saya ke
    macam mana nak tamatkan perbualan dengan sopan
    saya dah sedia untuk benda baru
    bekas saya dah mati bagi saya
    mesej terakhir sebelum naik flight, doakan saya
    pukul berapa esok paling bertuah
    nak ulang balik tahun ni
    macam mana hari saya hari ini
    Leo dengan Capricorn sesuai tak
    dapat kad Kematian, ada benda buruk nak jadi ke
    penat nak mati lepas syif
    kelakar gila lawak tu, mati aku gelak
    tak boleh hidup tanpa kucing saya
    adik makan kek saya, rasa nak bunuh je dia
    haiwan apa sesuai dengan saya
    ceritakan personaliti saya
    bila bulan penuh lagi
    saya takut naik flight, minggu depan selamat tak
    karier saya macam tak ke mana
    kawan-kawan pergi trip tak ajak saya
    boleh percaya tak rakan niaga saya
    batu apa patut saya pakai
    cincin kahwin hilang
    bosan, hiburkan saya sikit
    tepat ke bacaan ni
    nak nasihat pasal kakak saya
    nak tinggalkan kampung buat selamanya
    perkahwinan saya dah tamat, macam mana nak mula semula
    dia kata dia tak boleh hidup tanpa saya
    risau pasal pembedahan mak
    hari terakhir kerja hari ni, rasa pelik
    kerja sekolah dah siap
    penat tunggu
    hidup saya perlu perubahan
    hidup di tempat baru
    kenapa perlu percaya dia
    kenapa saya macam ni
    lebih baik lambat dari tak ada
    nak bising ni berhenti
    saya nak tidur dah
    terfikir nak tukar nama
    nak kejar kereta api
    sejuk, tak nak bangun
    harap esok tak gagal
    tak ada siapa percaya cakap saya
    pejabat lebih baik tanpa dia
    kami lebih baik jadi kawan
    tak boleh bercuti tahun ni
    nak ikut dia bercuti
    apa jadi lepas mati
    kenapa manusia mati
    ada orang mati di rumah ni, sial ke
    saya hidup sorang sekarang dan okay
    perlukan keberanian untuk ajak dia keluar
    beli tali untuk mendaki
    padam chat ni
    malam terakhir kami di Bali
    tiket dah ada di tangan
    semuanya mahal
    kenapa saya tak call je dia
    biar saya fikir dulu
    jambatan mana paling tua
    suami masih nak saya ke
    ini penamat untuk kami ke
    lampu mati
    panas nak mati
    mengantuk nak mati
    karier saya tahun ni bagus ke
    manager marah saya depan semua orang
    kad Death keluar sebagai hasil
    tiap malam saya cakap dengan arwah suami
    takut sangat kapal terbang terhempas
    atuk hidup lama lagi tak
    diet ni bunuh saya
    sanggup mati demi kasut tu
    gelak sampai nak mati
    kereta mati kat highway
    rasa nak baling jam loceng
    tak ada motivasi nak belajar
    tak tahu pilih undang-undang atau reka bentuk
    siapa saya dalam kehidupan dulu
    takut akhirnya saya sendirian
    nak padam profil dating
    kali terakhir jumpa dia senyum
    setakat ni dulu, terima kasih
    patut ambil peluang ni
    malam ni lepak atas bumbung okay tak
    tak sabar nak keluar dari pejabat ni
    dia tak pernah bangun ikut masa
    garis hidup bercabang maksudnya apa
    kalau tak jumpa orang yang betul macam mana
    Hai, tak tahu nak mula dari mana. Bulan lepas saya hilang kerja, isteri sokong, sekarang saya fikir nak buka kafe kecil. Tahun ni sesuai?
    Semalam saya tanya pasal cinta dan awak kata tunggu. Pagi tadi dia mesej! Apa patut saya buat?
    Awak nampak baik, jadi saya cerita. Saya keluar dengan rakan sekerja sejak bulan enam dan tak ada siapa tahu.
    Saya tahu awak cuma aplikasi tapi ini betul-betul tolong saya fikir pasal kakak.
    kalau saya buat juga macam mana?
    kalau dia kata tak nak
    tak apalah, saya tanya dia sendiri
    sikit je
    Mak ayah nak saya jadi doktor, saya nak melukis. Macam mana nak cakap tanpa sakitkan hati mereka?
    tempat yang tak ada siapa kenal saya, saya lebih berani
    dah nak pergi? duduklah dulu
    bukan, saya tak tanya itu
    saya nak jaga hati semua orang, penat
    dua hari lagi patut ke saya pergi
    padam semua gambar dia
    macam mana nak buka dapur gas
    harap pembedahan berjaya
    atuk bagi jam tangan hari jadi
    dah cakap sayang pada kawan baik, tolong
    nak rehat lepas projek ni
    jangan sedih, game je
    soalan terakhir, lepas tu saya tidur
    elok ke pinjamkan duit pada sepupu
    berapa lama nak lupakan dia
    hamster saya lari lagi
    dapat Death terbalik untuk bisnes saya
    siapa nak jaga ayah bila dia tua
    jiran meninggal, rumah dia dijual, elok ke
    panas ni boleh mati
    dia pergi tanpa ucap selamat tinggal
    asyik hilang barang
    rasa hodoh sebelah adik
    kucing hitam bawa sial ke
    lately saya bukan diri saya
    tiap malam gaduh, pagi baik balik
    bila nasib saya berubah
    bahagia ke saya kalau tinggalkan suami
    lebih baik ke kalau saya pindah
    penat macam nak mati
    tak nak hidup susah
    tak nak hidup dengan mentua
    Bagaimana memanfaatkan tuah percintaan saya hari ini?
    Apakah peluang kerjaya saya minggu ini?
    Siapa yang akan membantu saya hari ini?
    saya tak nak hidup dengan mertua
    siapa akan bantu saya
    selamat tinggal
    betul ke jalan pelajaran saya
    mak mertua benci saya diam-diam ke
    nama apa elok untuk baby lelaki
    terangkan tanda bulan saya
    nampak 11:11 lagi
    sumpahan boleh bunuh orang ke
    teringin jumpa orang baru
    tak boleh berhenti makan coklat
    kalah final, kecewa
    saya pernah lari dari rumah umur 16
    macam mana nak lebih yakin
    simpanan saya patut buat apa
    apa kelebihan saya
    gementar pembedahan minggu depan
    berhenti makan pil sebab nak anak
    siapa menang perlawanan tu
    nak balik kampung halaman
    kawan hilang mak dia, macam mana nak tolong
    esok umur saya tiga puluh!
    tak ada
    berhenti
    teruskan
    lagi
    saya
    hidup
    hidup saya
    kematian
    tolong
    saya pergi dulu
    cukup
    benci
    sakit kepala
    nak buat apa
    nanti
    ex dah ada orang baru ke
    ayah masuk hospital sebab paru-paru
    asyik dapat kad kematian, maksudnya apa
    dia tak nak jumpa mak ayah saya
    jiran bising tak boleh fokus
    bila masa sesuai cakap saya sayang awak
    dalam perjalanan balik
    tak ingat mimpi semalam
    kawan meninggal accident tahun lepas, selalu mimpi dia
    dapat kad kematian, esok hari jadi saya
    tangan patah main ski
    ubat alahan buat mengantuk
    gementar jumpa mak ayah dia
    baby akhirnya tidur
    nak terjun kolam tengah malam
    saya tak cukup bagus untuk kerja ni
    tolong saya sekejap boleh
    macam mana nak berhenti cemburu
    moyang saya mati dalam perang
    selesema ni teruk
    pokok saya nampak layu
    beli pisau dapur baru, bagi pisau sebagai hadiah sial ke
    terfikir nak tukar nama keluarga
    susah jadi anak sulung
    kucing terjun dari balkoni tapi okay
    aku dah habis assignment
    kalau saya takde kat rumah nanti, tolong terima parcel
    nak tidur sampai tengah hari esok
    tangan saya lenguh main badminton
    parut jerawat ni boleh hilang tak
    ah long tu scam ke
    bila hutang PTPTN saya habis
    suami selalu balik lambat, dia ada orang lain ke
    hari ni aku bagi kuih kat jiran
    kawan saya cakap dia nak kahwin, terkejut
    adik menyesal ambil course tu
    bf aku ugut nak putus kalau aku lambat lagi
    bila jodoh saya sampai, dah lama tunggu
    ya Allah jem teruk KL ni
    pedas gila rasa nak mati
    fon aku mati bateri
    bila lori sampah datang
    nak putus dengan lelaki toxic ni
    hari-hari fikir macam mana nak tambah income
    takut tidur sorang malam ni lepas tengok cerita hantu
    askar sesuai kahwin dengan zodiak apa
    selalu kena usik sebab bujang
    gagal test JPJ, minggu depan cuba lagi
    semua dah balik, saya je tinggal kat ofis
    sayur ni takde rasa
    harap jalan tak jem
    kalau saya tak bangun sahur tolong kejutkan
    xde guna gaduh dengan dia
    nak rehat seminggu kat langkawi
    drama tu dah tamat, sedih
    dia cakap dia tak boleh hidup tanpa aku, betul ke
    kirim salam kat mak ye
    mak saya asyik nak ikut pergi pasar
    anak murid saya tangan penuh cat
    sy xde tenaga nk exercise
    kad ada cakap tak bila saya bebas hutang
    orang lain ada pakwe, saya tunggu whatsapp je
    dia dah bahagia dengan orang lain, bila saya nak move on
    baru jadi ibu, anak saya zodiak apa
    macam mana nak buat wasiat tanah
    nanti kalau rindu call je lah
    jangan cari saya kat ofis, saya WFH
    mak, ayah, along dah grad!
    rumah sewa aku ada hantu, betul
    semoga mak panjang umur
    mak cik saya kanser tapi dah makin sihat
    saya tak nak susahkan anak, saya masak sendiri je
    ubat gastrik apa yang cepat
    kawan sekelas selalu cakap dengan saya, dia suka saya ke
    nk makan jer
    kenapa aku asyik terjaga pukul 3 pagi, ada maksud ke
    harap tak hujan esok
    aku dah kat hujung jalan, rumah kau yang mana
    LRT rosak lagi, lambat masuk kerja
    laut tu nampak tenang, rasa nak mandi
    tak ada apa tahan saya dari pindah ke Penang
    mak dah takde, setiap raya saya rindu masakan dia
    lepas kucing saya mati saya bela lagi satu, okay ke
    tilik sikit, saya kahwin tahun ni tak, harap ya
    fed up la jadi bridesmaid
    aku ready nak confess malam ni
    malam ni final bola, esok mesti mengantuk
    nak rumah yang tenang
    filem hantu tu gelap sangat tak nampak apa
    naik kapal terbang tu rasa macam mana? nak cuba
    lepas putus saya rasa lega
    tak tahan nak beli kasut tu
    boleh tak stop fikir pasal dia
    setiap kali solat saya minta jodoh
    saya balu, 45 tahun, ada jodoh lagi tak
    letih sangat lepas kenduri
    no point jealous la, dia sayang kau
    kampung lagi aman dari bandar
    tengah sedih ni, cheer me up sikit
    bila la nak balik kampung ni, dah rindu sambal mak
    baju raya dah beli dah, tunggu masa je
    tolong cakap kat Aina saya lambat sikit
    makin lama makin yakin dia jodoh saya
    hari ni hari terakhir sale
    kalau esok whatsapp aku satu tick, maknanya takde data
    tiga malam tak tidur tengok bola
    banyak debu rumah ni, vacuum apa bagus
    selalu pakai lengan panjang sebab panas
    kerja sempadan, bila boleh jumpa tunang
    nak stop merokok biar sihat
    hutang member 50 ringgit tak bayar, nak mintak segan
    ayah nak saya jadi cikgu, saya tak nak
    kalau dia tak balik kat aku, aku cari lain
    kawan aku leave group alumni, kenapa ek
    atuk tak nak makan sayur
    ikut bintang, saya dapat bonus tak hujung tahun
    berdosa ke kalau tipu umur
    ya Tuhan comelnya kucing ni
    tak payah bawa buah tangan
    letih. nak urut
    result exam aku teruk
    betul ke anak bongsu bawa tuah
    kalau aku chow dulu dari kenduri ok kan
    adik jaga diri kat asrama
    duit belanja saya dah transfer kat mak
    kasut aku kasi member sebab ketat
    nak cepat sembuh dari demam
    tipu pakwe pasal umur, patut mengaku tak
    tak sanggup hadap mertua raya ni
    luka lutut dah kering
    nak nangis tengok harga tiket
    dari form 1 suka dia, sekarang umur 27 pun sama
    tolong jawab, libra ngan aries serasi tak
    tiap kali naik motor mesti hujan
    saya tutup lampu awal malam ni, mengantuk
    boleh pulangkan baju ni tak, salah saiz
    sedih kucing saya mati kena langgar
    sunyi sejak pindah, bila nak ada kawan
    geram dengan member, rasa nak block je
    hidup ni kelakar kan, semalam nangis hari ni gelak
    orang mati boleh nampak kita ke
    data dah habis, tinggal tunggu gaji je
    kalau suruh pilih nasi lemak ke roti canai, aku pilih roti
    bangun je pagi terus fikir sarapan
    esok birthday saya, doakan ya
    semua dah siap, tinggal berani ke tak je nak melamar
    KL bukan tempat saya, pindah Melaka la kot
    gaji tak cukup, patut buat part time ke
    grab takde order hari ni, hujan
    gastrik datang balik, makan apa ya
    lengan kiri lenguh lepas vaksin
    pisau roti hilang, sape ambil
    saya tak boleh janji datang malam ni
    lepas ni nak tidur, mengantuk sangat
    mak cik mintak maaf kat semua orang masa raya
    saya ngan dia serasi tak ikut tarikh lahir
    kenapa doa minta jodoh tak dimakbulkan lagi
    aku dah tak kisah dia dengan siapa
    bye semua, aku balik dulu
    nk sgt pergi jepun
    tolong matikan lampu
    alergi datang lagi, gatal
    dalam kepala aku dia je
    beg ni lagi ringan
    gambar mana elok untuk linkedin
    lagu apa nak pasang masa majlis kahwin saya nanti
    ni kali terakhir saya beli kat kedai tu, kecewa
    maaf menyusahkan, terima kasih tolong
    saya dah redha dia kahwin dengan orang lain
    takpe, kejap lagi cuti
    selalu kena ejek gemuk, diet apa sesuai
    family pakwe tak suka saya, macam mana ni
    result teruk math, tuisyen mana ok
    masa depan bisnes makanan macam mana
    macam mana nak cepat tidur
    arwah atuk datang dalam mimpi bawa nasi, maksudnya apa
    takut mati tu normal ke
    anak-anak, mak dah masak, balik cepat
    saya isteri yang tak pandai masak, suami okay je
    ayah dah takde sejak mac, raya ni sunyi
    kucing saya yang dah mati ingat saya lagi tak
    macam mana nak hantar doa untuk arwah atuk
    dapat Death dengan Sun sekali, elok ke buruk
    belum makan dari tengah hari sebab nak ambil darah
    macam mana nak kurus sebelum kahwin
    potong rambut pendek lepas putus
    potong kuku malam-malam boleh ke
    sakit pinggang lepas angkat kotak
    dah habis exam, nak buat apa ya
    selamat tinggal 2024, tahun depan macam mana
    buku lama saya derma, rasa lega
    cincin ex nak pulang ke jual
    saya akan bujang selamanya ke
    menyusahkan ke kalau tumpang rumah mak sebulan
    gagal parking lagi
    rasa tak berharga lepas kena ghosting, macam mana nak confident balik
    saya benci hidung saya
    nombor hidup saya 7, maksudnya apa
    tujuan hidup saya apa ikut bintang
    awak rasa makna hidup tu apa
    percaya tak hidup lepas mati
    bila saya mati, saja nak tau
    berapa lama saya hidup ikut tapak tangan
    betul ke lahir 4 haribulan bawa sial
    mimpi saya mati, orang kata elok
    tak tau hala tuju hidup, pilih jalan mana
    anak saya murung sebab result, macam mana nak bagi semangat
    anak remaja saya tak pernah cerita apa-apa
    nak tamatkan kontrak sewa awal
    ubat saya buat mengantuk
    tunggu turn kat bank lama gila
    sengaja tak reply biar dia rindu
    netizen mulut jahat, abaikan je kan
    jiran mengumpat saya, macam mana nak hadap
    lapar sampai nak mati
    game ni susah gila haha
    saya sunyi
    saya dah habis dengan dia
    saya sakit tekak
    tangan kena dapur
    saya takut gelap
    ada tak kehidupan selepas mati
    arwah ayah boleh dengar saya tak
    saya nak bercakap dengan arwah nenek
    saya mimpi pasal kematian
    patut pindah bandar lain ke
    selamat malam, esok sambung
    bye, jumpa esok
    saya tak tau nak buat apa dengan hidup saya
    saya perlukan perubahan dalam hidup
    takde orang wish birthday saya
    tak boleh berhenti fikir pasal dia
    tak boleh berhenti makan
    malu gila rasa nak hilang
    kereta saya rosak pagi tadi
    fon saya nak mati dah
    saya akan kaya tak
    dompet saya hilang
    kawan saya tipu saya
    nak mula hidup baru kat bandar lain
    perlu rehat dari semua benda
    baju apa nak pakai pergi pengebumian
    macam mana nak pujuk kawan yang ayah dia meninggal
    ni pesanan terakhir dari rider foodpanda
    anggap je ni terima kasih dari saya
    saya minta diri balik dulu ya
    saya dah tulis esei semalam
    bagitau ayah saya lambat balik
    bagitau anak saya jangan main je
    jaga mak saya masa saya kerja ya
    bila saya dah kaya baru diorang nak dengar
    ya Allah comelnya
    patutnya saya yang naik pangkat
    kalaulah saya tak mesej dia hari tu
    kalaulah mak bagi saya pergi konsert
    saya lahir bulan mei
    izinkan saya pergi konsert mak
    math terlalu susah untuk saya
    ambil je la kek tu
    takde siapa lawan nasi lemak makcik ni
    rumah ni lagi aman lepas jiran siap renovate
    anak saya layak dapat hadiah
    almari ni menyemak je
    semalam saya potong kuku
    dengar lagu buat saya tenang
    ada jerawat baru kat pipi
    lengan saya lenguh angkat barang
    parut ni sebab jatuh basikal
    saya bakar ikan semalam
    saya tak makan daging
    rasa nak manjakan diri malam ni
    rasa nak shopping datang balik
    rasa nak habiskan semua kuih ni
    kopi ada kat tangan saya
    saya kat dalam bas sekarang
    suka tengok bintang dari balkoni
    rasa nak jalan-jalan tepi laut
    malam ni saya tak percaya cakap dia
    takut saya gagal exam
    minggu depan saya cuti
    saya dah pilih hari untuk bertunang
    dah decide nak pindah, rasa tenang
    surat permohonan dah tulis, resume pun dah
    siapa nak datang rumah terbuka saya
    jangan menangis la
    letak meja saya sebelah tingkap
    rasa nak baring tepi pantai
    cuti kan best
    saya nak ikut suami pergi KL
    sekejap lagi saya sampai, ayah
    tunggu saya kat stesen ya nek
    saya dah tak kisah cakap orang
    lintas jalan kena tengok kiri kanan
    langganan saya stop
    kedai tutup pukul berapa
    hidup ni indah kan
    jalan kaki pun penat
    bangun lambat lagi, sial
    kawan saya fikir nak buka bisnes
    kawan saya cakap minggu depan dia kahwin
    anak saya asyik cakap pasal dinosaur
    anak saya tulis dia nak basikal
    isteri saya lepas bersalin nak makan pedas
    ayah cakap takde baju nak pergi kenduri
    adik hantar meme pelik
    kawan sekelas cakap suka saya
    ada orang kat internet cakap zodiak saya malang
    ramai datang pengebumian tadi, semoga arwah tenang
    kepala pening, nak makan apa
    tak nampak pentas dari sini
    kucing saya faham tak bila saya bercakap
    tak sangka masuk final
    umur 81 kuat lagi jalan pagi
    tiap kali dia ignore saya, saya makan aiskrim
    dia jumpa orang baru, macam mana nak move on
    kalau tilikan ni buruk saya salahkan mercury
    takdir suruh saya tukar kerja ke
    saya leo dan saya nak menari, ada nasihat?
    hujung minggu ni aku takde kat rumah, camping
    tapak tangan gatal, nak dapat duit ke
    anak buah saya cakap kat cikgu dia nak jadi lanun
    kakak dah sejam dalam bilik air, bersolek
    roommate pelik je, dia suka saya ke
    rasa suami saya plan surprise
    baca pasal zodiak saya dalam berita
    kunci saya letak bawah pasu untuk adik
    sewa dah bayar, ikan dah bagi makan, jom cuti
    tak cukup kuat nak buka balang ni
    takde tenaga nak keluar malam ni
    hidup saya kucar-kacir lepas cerai tapi boleh je
    tak tahan dah kerja sini
    diet ni menyeksakan
    majikan baik, gaji on time
    umur macam ni duduk dengan mak ayah, bila nak ada rumah
    nak nangis tengok baki bank
    tahun depan nak pergi umrah
    semua saya dah siapkan untuk surprise
    cincin ni harga berapa
    tolong sesiapa terangkan kad ni
    mak panggil makan
    kunci tertinggal atas meja
    jangan marah, saya lambat
    bukan salah siapa-siapa, hujan kan
    saya dah cuba call tapi tak angkat
    mak dah nampak pakwe saya
    saya jumpa gula-gula dalam bilik anak
    macam mana nak tau orang suka kita
    nak cakap apa kat kawan yang mak dia meninggal
    salah ke masih sayang ex
    ada tak orang lain suka hujan macam saya
    saya termakan durian banyak sangat
    ex datang balik bawa bunga
    jangan halang saya beli kasut ni
    saya mengalah, apa jawapannya
    bos tak tau saya nak resign
    kalaulah saya tinggi
    kalaulah saya yang atas pentas tu
    saya patut dah tidur
    kenapa saya lahir hari khamis
    takde orang ingat birthday saya, takpe la
    ayah meninggal masa saya sekolah, sekarang dah redha
    mak dah takde, tapi saya masih masak resepi dia
    kucing kami ditanam kat kebun
    garis tangan saya pendek, maksudnya apa
    sebenarnya saya bayar dia untuk apa
    esok saya takde kat ofis, email je
    kalau boleh lahir semula, nak jadi kucing
    result keluar, saya lulus!
    tak boleh berhenti fikir pasal baju tu
    tarik satu kad untuk minggu saya
    kawan saya jual barang sebab nak pindah
    anak saya cari video kucing kat fon saya
    ayah bagitau mana kunci spare
    kawan baik kata okay tapi macam merajuk
    kawan ofis cakap saya comel
    takut adik saya kahwin dengan lelaki tu
    saya nak buat sekarang, nak confess
    penat gaduh dengan adik
    pindah rumah memang seksa
    rindu masakan arwah mak
    dia meninggal malam tadi, mohon doa
    terapis kata saya makin okay
    nak tahu sangat siapa stalk saya
    mak ayah tengah gaduh, saya nak buat apa
    kereta tak hidup pagi ni, bateri kot
    tv tak hidup, kenapa ya
    enjin bot tu tak mahu hidup
    aircond kereta tak hidup
    laptop saya tak nak hidup
    hai, dah pukul 3 pagi dan saya tak boleh tidur sebab esok interview. asyik fikir nak pakai baju apa dan nak cakap apa. agak-agak okay tak
    sejak saya kena buang kerja saya dapat dua offer, satu kat KL satu dekat rumah mak. isteri nak duduk sini. ambil mana satu
    baby saya empat bulan, comel sangat, tapi saya mengantuk sampai letak fon dalam peti ais. bila dia nak tidur lena
    saya 74 tahun, suami meninggal bulan sepuluh, anak-anak jauh. elok tak saya bela kucing buat teman
    mak ayah selalu gaduh pasal duit, stress
    saya asyik minta maaf kat semua orang, macam mana nak stop
    Death tu ya ke tidak
    penat jadi sorang je yang kemas
    abang meninggal masa kecil, kadang-kadang saya masih cakap dengan dia
    mak cik kat syurga tau tak saya dah ada baby
    syarikat nak buang orang, saya kena tak
    hari ni tak nak jumpa sesiapa, nak baring je
    malu gila bila ayah menari, rasa nak lari
    nak keluar dari group family haha
    adik tak keluar bilik sebab game baru
    saya okay je single, lagi suka
    takde apa dalam peti ais
    otak dah penat, nak teh ais
    doakan exam saya, saya pergi sekolah dulu
    tiap malam menangis sebab drama korea
    sunyi la malam minggu sorang-sorang
    pukul 4 pagi baby bangun lagi
    tak tau kenapa tulis ni, bosan je
    tak pernah cerita kat sesiapa tapi saya suka kawan baik saya
    suami saya meninggal tahun lepas, rumah nak jual ke
    isteri saya dah meninggal, anak-anak suruh saya melancong
    saya balu, nak belajar menari
    mak kat syurga tau tak saya dah kahwin
    arwah mak cik mesti suka baju ni
    abang meninggal muda, tiap raya saya ziarah kubur
    pengebumian isnin ni, nak bawa apa
    mak ayah gaduh je, macam mana nak tak masuk campur
    mak ayah nak bercerai, saya ikut siapa
    susah nak cakap tidak kat orang
    tersadung, sakit tapi takde apa
    hujung minggu ni tak nak jumpa sesiapa, nak tengok netflix
    hari ni malas cakap dengan orang, tengah bad mood
    hari terakhir sekolah!
    hari bertuah saya minggu ni apa
    kolam tu tak dalam
    beli pisau cukur untuk ayah
    tak yakin sampai on time
    doakan test JPJ saya
    giliran saya pilih movie
    saya sorang je lambat
    esok free tak
    nak cerita sikit
    ex aku dah jadi kenangan je
    esok pergi kubur atuk, bawa bunga
    cerita malaikat maut tu kelakar
    mayat dalam drama tu nampak tipu
    pindah rumah bulan depan
    terjaga sebab kucing
    nak berhenti makan manis
    gambar lama nak padam ke
    macam mana padam history
    kalau aku balik dulu korang marah tak
    tergigit lidah sampai berdarah
    nak hiris tembikai
    tangan gatal kena gigit nyamuk
    dah 10 hari tak shopping lepas tu tadi kalah
    takut jarum
    tiap kali kat balkoni siram pokok
    nak lari pagi esok
    nak snorkeling kat laut
    racun tikus beli mana, dapur banyak tikus
    pisau dah tumpul
    tali kasut putus
    takde siapa percaya umur aku 40
    bila aku pindah baru dia menyesal kot
    biar dia menyesal tengok aku glow up
    anak-anak kat rumah nenek
    jadi ibu tunggal penat tapi bangga
    kedai ramai orang, alhamdulillah
    thesis tak siap-siap, pening
    kejap lagi kita jumpa, saya dah on the way
    saya ada kakak
    badan penat semua
    mata pedih tengok fon
    tidur tak cukup
    tengok cermin nampak mak saya haha
    mak maaf, pasu pecah
    terfikir reaksi orang bila saya umum mengandung
    anak-anak dah tidur, masa tengok drama
    menyusu pukul 4 pagi sambil baca horoskop
    dah tua nak pergi clubbing
    suami dialisis, menu apa elok
    seminggu dia dah move on, macam mana nak tak kisah
    cakap la peluang kerja adik saya macam mana
    saya nak pergi birthday atuk sekarang
    hidup dulu saya baik tak
    lepas ni giliran saya beratur
    laptop saya error je
    masukkan nama saya dalam senarai jemputan
    tak kena jemput birthday dia, terasa
    kenapa saya kena masuk pukul 7
    tak minta tambah keju pun
    jalan lagi penat dari lari
    suami cakap pergi cuti la, saya fikir okay la
    anak dah darjah 5, cepatnya
    letih je, kurang zat besi kot
    hari ni birthday arwah kucing saya
    nak tahu diet baru tu jadi tak
    cari tempat sunyi nak baca buku
    kenapa orang jahat berjaya je
    semua kedai tutup
    sya dh tak kisah ckp orang
    dia kata dia x blh hdup tnpa sy
    sya nk balik rumah
    rse nk potong rambut
    nk ckp apa kt kwn yg mak dia meninggal
    x ada spe perasan rambut baru sy
    dh decide nk pindah, rasa tenang
    matematik sya teruk, leh ambil ekonomi x
    enjin bot tu x mahu hdup
    klau esk whatsapp ak satu tick, maknanya xde data
    lepas kucing sy matiii sya bela lagi satu, okay ke
    tempat yg x ada sape kenal sya, saya lebih berani
    dia kata rindu nk matiii kt ak, leh percaya ke
    pedas gila rasa nk mti
    kad ada ckp tak bile sy bebas hutang
    kalau sya x bangun sahur tlg kejutkan
    nk tahu sgt dia fikir apa pasal sya
    hujung minggu ni ak xde kt rumah, camping
    tower lg, idup sya runtuh haha
    dia buat sy macam x wujud
    x blh hidup tnpa kucing sya
    macam mana nk ckp x pada bos
    blh tlg sy
    mlm ni sy nk buat benda best
    mcm mana nk tamatkan perbualan ngan sopan
    bile anak sy nk jumpa isteri
    terima kasih utk semuanya, dh lega
    hdup matiii sya dalam exam ni haha
    umur mcm ni duduk dgn mak ayah, bile nk ada rumah
    enjin x nk idup
    bangga dgn dri sya hari ni
    member sya jual barang sbb nk pindah
    bagitau family sy, sya lulus
    baju raya dh beli dh, tunggu masa ja
    member sy ckp minggu depan dia kahwin
    rs tak berharga lepas kena ghosting, mcm mana nk confident balik
    bile sy mti, saja nk tau
    arwah ayah blh dengar saya x
    x leh tidur tnpa ubat
    ank sy murung sbb result, mcm mana nk bagi semangat
    sakit gigi macam nk matiii
    anak perempuan sy tak nk cakap ngan sya
    malam ni nk ckp putus
    berapa lama lg sy kena tunggu
    ank saya cari video kucing kt fon sy
    laptop saya x nk idup
    mak dh xda, setiap raya sya rindu masakan dia
    saya nk jerawat sy hilang
    bile nasib malang ni nk habis
    sekejap lg sy smpai, ayah
    sy nk hidup lama
    bekas saya dh matiii bagi sya
    enjin matiii, hidupkan balik tak leh
    manager marah sy depan smua org
    pnat jadi sorang ja yang kemas
    xde spe percaya umur ak 40
    x nk hidup dgn mentua
    tv x idup
    blh beli rumah ke sya nanti
    math terlalu susah utk sya
    otak dh pnat, nk teh ais
    esk free x
    dia x bagi sy jumpa kwn
    mcm mana nk pujuk kwn yang ayah dia meninggal
    sy rs lebih baik sekarang
    lambat sgt ke nk jadi jururawat
    idup sy kucar-kacir lepas cerai tapi blh ja
    suami marah ank-anak, sya x suka
    x nk kerja smpai mti
    hdup sya akan berubah ke
    sape sya dalam kehidupan dulu
    tak leh hdup tnpa kopi
    kelakar smpai nk mti
    parut jerawat ni leh hilang x
    knp sya x call jer dia
    sya bagi baju lama pada org
    kalaulah sya berani nk confess
    bile la nk balik kampung ni, dh rindu sambal mak
    selamat mlm, esk sambung
    mcm mana nk buka dapur gas
    org matiii leh nampak kita ke
    fon sy nk mti dh
    ank buah sy ckp kt cikgu dia nk jadi lanun
    dapat death terbalik utk bisnes sy
    aircond kereta x idup
    ada tak org lain suka hujan mcm sya
    panas gila nk mti
    nk snorkeling kt laut
    tadi saya peluk anak-anak, dah besar semua
    kawan-kawan saya semua dah kahwin, bila giliran saya
    jalan keluar parking ikut mana
    semua kedai tutup hari ni
    gelap sangat kat luar pukul 7
    saya dah pilih baju untuk date
    saya dah sediakan baju untuk esok
    saya layak dapat kasut ni
    awek hantar gambar kereta dia
    anak pukul drum je
    adik hempas pintu cakap saya menyampah
    macam mana nak pujuk kawan supaya ikut
    dia akan menyesal bila saya berjaya
    dah tak sabar
    tak sabar tunggu gaji
    saya okay je, terima kasih
    cakap kat adik jangan bising
    cakap kat mak saya balik lambat
    kenapa saya kena pakai tali leher
    saya nak pergi rumah atuk
    lapar gila nak mati rasa
    dahaga macam nak mati
    sejuk macam nak mati dalam ofis ni
    seronok macam nak mati
    pedas macam nak mati sambal ni
    buat apa app ni
    takde siapa perasan kasut baru saya
    saya cuma nak tidur, selamat malam
    hari-hari saya harap ni hari jumaat
    semalam jari luka kena tin
    jangan bagitau sesiapa, saya mengandung
    umur 17, tak sabar nak 18
    mak cik kanser, rawatan dia lancar
    kawan post gambar kahwin kat ig
    kakak operation tahun lepas, sekarang sihat
    pak cik sunyi sejak mak cik meninggal, macam mana nak hiburkan dia
    bila hutang saya nak habis
    saya layak bahagia kan
    rasa kembung lagi
    saya lebih baik tanpa ex saya
    tak lama lagi saya travel dan takde siapa boleh halang
    tak kisah pasal bola
    macam mana nak logout
    saya tulis jemputan untuk semua
    jangan menangis, filem je
    esok saya dah kat pantai
    tak jumpa stokin sepasang
    lari buat lutut sakit
    rasa bersalah cakap kasar kat mak
    mak ayah mesti bangga
    fon dah rosak sangat nak repair
    dah tak kisah cakap orang
    diorang kata saya pendek
    takde siapa faham loghat saya
    hilang kunci, hilang sabar
    haus gila nak mati
    bila orang meninggal, dia datang dalam mimpi tak
    tak lama lagi saya kahwin dan takde siapa boleh halang
    tak lama lagi saya pindah
    saya tulis surat cinta untuk dia
    diorang kata saya banyak cakap
    hantu tak seram, bil yang seram
    pokok mati saya hidup balik
    ikan mati, anak nak hamster pulak
    gila saya layan budak-budak ni
    pening urus majlis kahwin
    tak sarapan jadi menggigil
    penat, selamat malam
    tak nak bangun, katil sedap
    tak nak bujang umur 40
    nak terjun kolam
    pisau tumpul, daging tak terpotong
    potong fringe sendiri, buruk
    buat tatu kat pergelangan tangan
    pergelangan tangan sakit menaip
    peha sakit lepas squat
    parut operation dah kering
    takde siapa faham kontrak ni
    takde siapa reply jemputan saya
    rasa ditinggalkan bila kawan-kawan lepak
    rasa kosong lepas drama habis
    saya tak pandai ucap selamat tinggal, mesti menangis
    ni rokok terakhir saya, nak berhenti
    malam terakhir kat langkawi
    malam ni dating
    esok buka braces
    tak sabar tunggu esok
    takut masa depan tapi excited jugak
    anak menangis belon terbang
    mak sunyi sejak pencen
    tak tau kenapa aku masih berjaga
    awak nak cakap apa kat orang yang tak reply
    makin susah cari tiket murah
    tengah rasa sangat nak beli kasut
    adik tanya zodiak tu apa
    mak akan menangis masa saya kahwin
    kalaulah internet saya laju sekarang
    kawan cakap kalau gagal dia ulang
    budak kelas hantar gambar kucing lepas tu cakap selamat malam
    macam mana nak tanya adik kalau dia ada pakwe
    dah la, penat belajar
    keluarkan saya dari group ni
    saya je dalam family tak pandai menyanyi
    bye, bas dah sampai
    esok saya terbang, hari ni packing
    buat apa mak membebel je
    baju lama nak derma minggu ni
    pak cik meninggal sakit jantung, tak percaya lagi
    baby dalam drama tu meninggal, saya tutup tv
    nasi hangus lagi tapi kena ambil anak
    rindu ex masa semua orang tengok tv
    malas masak masa semua orang tengok tv
    nasi hangus lagi masa semua orang tengok tv
    terfikir nak pindah lepas tu sewa belum bayar
    terfikir nak pindah tiap kali lepas makan
    nak bercuti tiap kali mak ayah gaduh
    nak tidur petang dan kat sekolah takde siapa tau
    nasi hangus lagi tiap kali tengok baki bank
    berdebar padahal jumaat exam
    rindu ex sejak pindah rumah
    nak kerja baru lepas tu sewa belum bayar
    saya penat lepas call dengan ayah
    nak kerja baru lepas call dengan ayah
    nak bercuti tiap kali tengok baki bank
    nasi hangus lagi lepas tu sewa belum bayar
    benci isnin dan kat sekolah takde siapa tau
    nak makan lepas tu sewa belum bayar
    nak makan dan kat sekolah takde siapa tau
    benci isnin sejak pindah rumah
    saya gigit kuku sampai berdarah, tabiat buruk
    diari lama saya buka balik
    adik tanya cincin baru saya, saya tipu
    cakap kat anak saya saya bangga, result dia elok
    tiap malam jogging tepi sungai
    sungai belakang rumah asyik banjir
    duduk tepi laut fikir nak makan apa
    atuk minta saya tolong repair fon
    Tuhan, hantar saya ke pantai
    saya tak makan malam biar kurus
    saya stop makan daging, badan sedap
    sekian dari saya, selamat malam
    sampai sini je hari ni
    minggu ni saya buat kek
    tilikan kata perjalanan jauh, harap ke jepun
    tiap malam saya check pintu dah kunci belum
    hadiah saya sorok dari mak
    kalau team saya kalah saya sedih
    makin susah nak cari parking
    mati kutu kena tanya mak mertua
    gelak mati tengok video tu
    rindu separuh mati kat dia
    takut separuh mati dengan ular
    letrik mati dari petang tadi
    jalan mati depan rumah, feng shui ok tak
    harga mati tak boleh nego
    mesin basuh mati tiba-tiba
    tengok movie nak bunuh masa
    kalah je main game, mati je
    watak saya mati level 10
    hero mati episod last, geram
    line mati kat rumah
    lesen dah mati, nak renew
    ikan laga saya mati
    ayam saya mati semua kena virus
    mati selera tengok lauk ni
    nak hidup berdikari
    nak hidup tenang dengan dia
    hidup sekali je, beli la
    hidup saya macam ni je, bila nak berubah
    hidup tengah serabut
    bosan hidup kat asrama
    penat hidup jauh dari mak ayah
    orang mati nampak kita ke
    nak hilang dari kerja sehari je
    malu gila jatuh kat mall, rasa nak lesap
    stress kerja, rasa nak jerit
    adik menyakitkan hati, rasa nak cubit
    sakit hati dengan jiran
    sakit perut makan sambal
    baik bujang dari balik dengan ex
    lagi rela mati dari makan peria
    dia kata sanggup mati demi saya, manis mulut je ke
    saya tulis surat untuk nenek
    mak tak tau saya ada pakwe
    dunia baik dengan saya hari ni
    dunia indah hari ni
    mak tak tau saya gagal math
    ayah asyik cakap pasal pencen
    macam mana nak balik awal dari kenduri tanpa sakitkan hati dia
    tindik telinga sakit tak
    tangan awek terseliuh semalam
    saya hidup dengan bisnes online
    nak jumpa nenek balik, dia kat Ipoh
    maaf menyusahkan, minta link lagi
    saya asyik dapat kad moon
    pak cik meninggal tinggalkan jam tangan
    dia kata sanggup mati untuk saya, over tak
    kenapa orang baik mati muda
    tower, death, devil keluar sekali, malang ke
    minggu ni elok potong rambut tak
    operation saya isnin, okay tak nanti
    saya sayang family tapi raya lima hari cukup la
    terapi banyak tolong saya
    kawan baik tak reply dari semalam, saya salah cakap ke
    atuk bagi sampul raya kat semua cucu
    benci saya masih suka dia
    tak sabar jadi mak cik
    batuk macam ni perlu jumpa doktor ke
    takde siapa percaya saya jumpa dia dalam tren
    rumah arwah pak cik nak jual, beli ke tak
    bila la nak berhenti rindu ayah, dia meninggal 2019
    dia pecahkan hati saya dan cawan kesayangan saya
    kadang-kadang nak packing pergi sabah
    pin atm lupa, pergi bank bawa apa
    bilik saya senyap sejak adik masuk universiti
    nak kena peluk lepas tu tidur
    rasa dah takde jalan, waze ni salah
    kalaulah tren tu tunggu
    kalaulah pizza cepat sampai
    tak sabar jadi pak cik
    tak perlu terapi, perlu cuti
    tolong cakap jangan beli
    perlu sebab untuk tak pergi gym malam ni
    skrin fon saya hancur
    sejak dia pindah saya cuma nak melawat
    tempat duduk saya sebelah tingkap
    history browser dah padam
    saya baca buku masa semua tidur
    tadi makan banyak sangat
    tadi minum kopi dengan mak
    beg galas berat sangat
    alien wujud ke
    barang salah hantar, macam mana nak pulangkan
    kawan baik bercerai dan menangis je, macam mana nak tolong
    sesat kat kubur cari kubur atuk
    takde jalan lain selain highway, jem
    bilik kosong, nak sewakan ke
    nak tau dapat kerja tu tak
    ayah meninggal masa umur sepuluh, dia nampak saya tak
    bos buat saya mati akal
    nak turun 10 kilo
    puasa elok tak untuk saya
    dia ghosting saya, sakit hati
    fon mati
    jari kena pisau masa potong bawang
    belakang sakit gila
    ada kehidupan lepas mati tak
    takut tua
    takut mati
    nak hilang ke pulau sebulan
    nak resign dan keliling dunia
    dah habis dengan hubungan ni
    anak sedih hamster mati
    takde siapa ingat birthday saya
    kenapa hidup saya serabut
    saya akan bahagia tak dalam cinta
    kalaulah saya muda lagi
    kalaulah boleh balik masa dengan ex
    selamat malam, esok lagi
    terima kasih, tu soalan terakhir saya
    ni penamat untuk saya dan pakwe ke
    episod terakhir buat saya menangis
    hidup memang susah tapi jalan terus
    baik lambat dari tak datang
    nak tamatkan meeting ni
    dah terlambat untuk dinner
    harap bas datang
    harap esok cerah
    menyesal tak confess masa tu
    nak tidur tapi nak nasi lemak jugak
    baby saya layak dapat bilik comel
    macam mana kalau saya makan semua dalam peti ais
    homework saya dah siap
    tak payah tunggu saya, saya lambat
    hutang saya tinggal sikit
    terima kasih, tu je soalan saya
    hidup kadang-kadang susah kan, chaiyok
    kad death tu pasal hubungan saya ke
    arwah nenek selalu suruh makan banyak
    hari elok ziarah kubur ayah bila
    keto ke puasa, taurus sesuai mana
    manager saya menyakitkan hati
    mak ayah jumpa tatu saya lepas tu marah
    nak pejam mata lima minit
    semua ingat saya pemalu padahal mengantuk
    saya ada plan hujung minggu
    kalau takde khabar maknanya takde line kat gunung
    kucing kat atas bumbung tak nak turun
    mak asyik suruh makan je
    ayah tengah ucap selamat tinggal kat kereta lama dia
    kadang-kadang nak jadi budak balik
    saya tunggu hari saya ada kedai kek
    kenapa kad tu
    rasanya malam ni la malamnya, dia nak melamar
    kuih-kuih tu pandang saya
    macam mana nak redha bila ada kematian dalam family
    panas buat pokok tomato layu
    hajat terakhir atuk nak bercuti sekali, pergi mana
    nak keliling dunia naik kapal
    takde siapa boleh halang saya beli beg ni
    saya hidup dengan menulis
    atuk tenat, kami semua berkumpul
    anak sedih arnab dia mati
    tu soalan terakhir saya hari ni, terima kasih
    hidup memang tak senang tapi semangat
    bila tuah saya nak datang
    apa tujuan saya ikut nombor hidup
    rindu arwah atuk, hari ni birthday dia
    roh selalu datang malam ke
    mak cik meninggal tinggalkan piano untuk saya
    kad death sebelah star maksudnya apa
    gelak sampai menangis
    bateri nak mati, soalan cepat
    kena buang kerja, lepas ni macam mana
    berhenti belajar jadi chef je ke
    tidur empat jam je
    nenek sakit tenat, saya boleh tolong apa
    nak cakap apa kat pengebumian pak cik
    tak boleh berhenti fikir pasal ex
    nak keluar dari rumah mak ayah
    nak hilang hujung minggu ni tanpa fon
    takde siapa datang kelab buku saya
    takde siapa dengar saya kat rumah
    kawan-kawan pergi konsert tanpa saya
    keliru sikit lepas konvo
    tak tau nak apa dalam hidup
    ibu jari kena tin
    jatuh tangga, lebam je
    doktor bagi ubat tiroid baru
    malu gila, panggil bos "mak"
    buta IT betul
    exam habis, lega gila
    kawan-kawan pergi bercuti tanpa saya
    kawan-kawan lepak tak ajak saya
    jatuh basikal, calar je
    tak tau nak pilih apa dalam hidup ni, kerjaya ke keluarga
    bila masa elok minta naik gaji
    baby kakak girl ke boy
    betul ke roh datang hari ke 40
    tiap raya kami pergi kubur
    kad death jatuh dari dek, baca ke tak
    nak sangat rasa kek tu
    penat je, jumaat nak jumpa doktor
    anak saya nakal betul, bila nak berhenti
    cemburu dengan tuah kawan baik
    malas pergi party
    tak nak bangun pukul enam
    kalaulah ayah selalu call
    harap flight tak delay
    harap tak payah ambil exam tu lagi
    laptop mati, thesis dalam tu
    tangan kena kaca, tiga jahitan
    rasa tua bila cakap dengan anak murid
    rasa orang tak ambil serius
    takde tuah dengan lelaki
    akhir buku tu buat menangis
    soalan terakhir, saya akan ada kucing tak
    bye, tren dah sampai
    hidup kadang-kadang kelakar
    mak duduk sorang, ajak duduk sekali ke
    patut ke saya labur simpanan saya
    Panggilan pertama percuma
    Sudah dialihkan dari tempat duduk.
    Nombor Telefon
    Kenali master
    Keserasian Bazi
    Status pengesahan
    Harapan dan kebimbangan
    Anda telah menyekat master ini. Nyahsekat untuk berkonsultasi semula.
    Orang tanya waktu bertuah. Saya tanya pukul berapa jalan sesak. Kita jumpa di tengah.
    Kebijaksanaan Semesta
    Siaran gagal dimulakan. Sila cuba lagi.
    Panggilan suara sahaja
    Tidak dapat menyambungkan signaling jemputan suara.
    berehat sebelum meneruskan
    Tulis tiga perkara yang anda buat dengan baik bulan ini.
    Benarkan akses foto untuk memilih imej pengenalan anda.
    Anda boleh membuat pengeluaran sekali sebulan.
    Ralat Sambungan
    Selamat datang ke saluran saya
    Gambar itu tidak dapat dimuat naik. Cuba gambar lain.
    Gagal memuat semula. Ini data yang terakhir.
    Tambah nilai untuk meneruskan.
    Tutup pembayaran
    Akhirnya Bintang. Boleh berharap lagi. Mulai dari yang kecil, dari sarapan.
    Semua Laporan
    Tiada perbualan yang sepadan
    Sejarah pengeluaran anda dipaparkan di sini.
    anda belajar bersabar
    Belum ada perbualan
    Anggaran Pendapatan Bulanan
    Jumlah Pengeluaran
    Apa yang akan membantu kerja saya bulan ini?
    telah mengikuti hos
    Nota Penting
    Saya fikir balik apa yang awak cakap tadi. Betul juga.
    panggilan yang perlu dijawab
    Laporan tu akhirnya siap. Saya tidur mati malam tadi.
    Hari yang baik untuk satu langkah kecil.
    Laporan tidak dapat dihantar
    Hadiah ini sudah tiada. Sila pilih hadiah lain.
    Penjanaan potret belum tersedia. Tiada ORLAVO Coins akan ditolak.
    Mesej Diterima
    Bayaran balik sedang diproses
    Tiada permintaan
    ORLAVO Live memerlukan aplikasi iOS atau Android yang baharu. Ia tidak tersedia di web.
    ORLAVO Coins tidak mencukupi. Sila tambah nilai dahulu.
    Analisis jodoh belum sedia.
    Konsultasi 1-dengan-1 Percuma
    meneruskan dengan rentak yang tetap
    Licinkan kulit
    Pilihan yang baik terasa seperti meletakkan beg yang berat.
    Saya dan pasangan ingin membuka kafe kecil. Apakah tahun ini tepat?
    Bahagian mana yang paling mirip dengan anda?
    Tiada siapa boleh baca atau tulis mesej
    Pasti mahu memutuskan sambungan?
    Sila pilih jantina.
    Dia kata dia “orang malam”. Itu saja waktu lahir yang saya ada.
    Gunakan akaun debit atas nama anda untuk menerima wang dengan selamat.
    Bukan saya. Tangan saya atas meja.
    Anda tidak boleh menghantar hadiah kepada diri sendiri. Hantarlah dalam siaran hos lain.
    Bagaimana saya boleh lebih tenang?
    Laporan Kecerdasan Kewangan 2026 Saya
    Saya guna teh uncang. Tolong jangan keluarkan saya.
    Satu kartu cukup. Kalau sepuluh, saya hanya dengar yang saya mau.
    Satu kad cukup. Kalau sepuluh, saya dengar yang saya nak saja.
    Anda tidak boleh memanggil diri sendiri.
    Anda di luar talian. Semak sambungan anda dan cuba lagi.
    Normal ke rindu orang yang kita sendiri tinggalkan?
    Yang kena bangun awal: pergilah tidur. Esok kami ada lagi.
    Bukan Sekarang
    Di tempat tiada yang kenal, saya lebih berani. Tak pernah terfikir begitu.
    Siapa belum bersuara? Tak paksa, saya cuma suka suara awak semua.
    **Lebih kepada ya.** Teruskan seperti sekarang, dan tanya lagi minggu depan.
    Diri anda yang lebih ceria bermula di sini
    Saya berjaga sejak semalam. Salam dari esok.
    **Saya rasa ya.** Cuma jangan tergesa-gesa.
    Pendapatan hanya dibayar ke akaun bank atas nama anda sendiri.
    kuat sikit untuk saya 🗣️💕
    Hantu tu lari bila saya ajak kongsi sewa.
    Hanya akaun atas nama anda sendiri disokong.
    Tenaga Anda habis karena ingin menyenangkan semua orang. Pilih satu hal, dan berikan waktu pagi Anda untuknya.
    Saya ditawari pekerjaan di Singapura mulai bulan Juni. Sebaiknya saya terima?
    Ada wau tersangkut atas bumbung pagoda. Tak ada siapa kisah, wau pun tidak.
    meletakkan sebahagian beban
    Tak pasti saya percaya atau tidak. Tapi bersiap pagi jadi lebih gembira.
    Entah saya percaya atau tidak. Yang jelas, berpakaian jadi lebih riang.
    Menara. Jangan risau, itu rak dapur saya. Runtuh hari Selasa.
    Tahun lepas saya pun macam tu, sebijik.
    cabutkan satu untuk saya pleaseee 🙏✨
    Ceritakan sedikit tentang diri anda
    Lihat dua minggu, bukan dua jam. Jika anda sahaja yang selalu memulakan, itu pun satu jawapan, walaupun pahit.
    Yang terang tapi tak berkelip tu planet. Bintang berkelip, planet cuma pandang kita balik.
    Dompet saya
    Sila tinggalkan panggilan atau bilik semasa sebelum masuk ke ORLAVO Live.
    Menyambung ke ORLAVO Live…
    Tilikan, sembang dan bilik untuk diri anda
    BAHAGIAN BELAKANG ID
    Saya berada di fasa hidup yang mana?
    Satu kalimat tadi mau saya tempel di kulkas.
    Minggu lepas saya maafkan seseorang. Diri saya sendiri.
    Tunjukkan diri di kamera
    Panggilan tamat apabila syiling habis. Anda boleh menamatkannya bila-bila masa.
    Diri anda
    Saya ada sebelas kemeja putih. Ploy dah tak nak cakap pasal itu.
    Kejap, saya nak catat. Mana pen saya?
    Orang tua saya empat dan enam. Pantas toples bumbunya berlabel semua.
    Saya tengah kupas kacang. Kalau berbunyi, sayalah tu.
    Biar saya jelaskan lagi.
    BAHAGIAN DEPAN ID
    Teruskan hanya jika anda sendiri yang membuka laman web itu. Pelayar tersebut akan log masuk sebagai anda.
    Kalau bagannya menakutkan, tutup dan lihat orangnya. Bagan itu cuma perkenalan.
    Ikuti & Keluar
    Anda akan dilog keluar dan tidak boleh menggunakan akaun ini lagi.
    Mesej anda dibuka di tetingkap atau peranti lain. Buat masa ini tiada mesej diterima di sini.
    Satu bunga per orang, kita bisa balikkan keadaan. Sedikit-sedikit jadi bukit.
    Anda tidak boleh berkonsultasi dengan diri sendiri.
    tempat ni saya punya selamanya 🪑💜
    Tanggal dipilih orang tua, kue saya yang pilih. Keluarga damai.
    Tarikh dan masa lahir
    Tinggalkan sedikit ruang kosong dalam jadual anda.
    Ulang sekali lagi, boleh? Rasanya ada yang perlu dengar.
    Dua orang nombor satu semeja: siapa pilih restoran? Tak ada. Lapar dua-dua.
    Masuk akal. Tapi orang tua saya tidak setuju. Apakah tahun ini cocok untuk pindah?
    **Belum lagi, rasanya.** Ada perkara lain yang perlu selesai dahulu.
    Gadis Polka Dot
    Lepaskan satu perkara yang anda buat hanya kerana kebiasaan.
    Tetapan ini telah diubah pada peranti lain. Sila semak dan cuba lagi.
    **Banyak tanda ke arah itu.** Percayai apa yang anda perasan, dan tanyalah juga.
    Matahari. Okey, saya senyum. Tapi saya tak nak bangun dari kerusi.
    Jati diri dan daya hidup anda.
    Emas untuk meminta, perak untuk menunggu. Petua nenek saya, dia ada tiga kedai.
    Ada yang mesej saya selepas hari tu: semuanya okey. Gembira saya sepanjang hari.
    teh saya pun jadi lagi sedap 🍵
    Log keluar
    Untuk inspirasi dan hiburan sahaja. Pilihan di tangan anda.
    Berhenti ikut
    Terlalu banyak kod diminta. Sila tunggu sebentar dan cuba lagi.
    Minggu lalu saya memaafkan seseorang. Diri saya sendiri.
    Diri sendiri
    menunggu sebentar dan melihat dari sudut lain
    Soalan yang jelas, jadi saya jawab dengan jelas.
    Bercakap dengan penasihat terpilih tentang cinta, kerjaya dan kehidupan.
    Nak buka kedai? Pilih hari yang ada pelanggan. Betul ni: jemput seorang.
    Ayah saya dulu ada gerai macam tu. Terima kasih tunjukkan.
    Anda cepat memahami orang lain tetapi lambat menerangkan diri sendiri.
    Kalau tanya pagi tadi, jawapan saya lain. Sekarang tak pasti pula.
    Bukan sekarang
    Planet A dalam rumah B
    tidak membuat keputusan selagi masih kabur
    Jap, saya tengok nota. Tiang hari ialah diri, yang di bawahnya… dobi? Eh bukan. Pasangan!
    Cuba lagi
    Sabtu ungu, periuk nasi saya pun ungu. Dah sedia.
    Pulihkan semua kesan kecantikan kepada nilai lalai?
    anda belajar menyayangi tanpa kehilangan diri
    Hembus nafas dulu sebelum saya buka yang berikut. Semua. Saya tahu awak menahan nafas.
    Tidak dapat menyahsekat sekarang. Cuba lagi nanti.
    Kongsi ID sesi dengan pengguna lain yang telah log masuk supaya mereka dapat menyertai.
    Kedai saya tutup pukul lima, kepala pukul enam. Di antaranya saya duduk sini.
    bertahan untuk jarak terakhir
    Anda sudah tahu alasan di kedua-dua belah pihak. Yang kurang hanyalah keizinan daripada diri sendiri.
    Benarkan mikrofon dalam tetapan laman atau aplikasi, kemudian cuba lagi.
    Kesihatan & gaya hidup
    Saya takkan buka pintu lagi. Lega bila sedar.
    Saya dah sampai 🥳
    Wah, saya terus menyemaknya!
    Ada dua orang dalam diri anda: seorang yang berani, seorang yang memeriksa kunci. Mereka pasangan yang baik.
    Keadaan telah berubah. Muat semula dan cuba lagi.
    Planet A
    aduh, terkena saya 🥺
    **Mungkin ya, jika anda juga melangkah separuh jalan.**
    Cara awak terangkan lebih lembut daripada keluarga saya.
    Anda belum mengikuti sesiapa lagi.
    Saya tengah senyum ni, kalau-kalau tak dengar.
    Langit ketika anda lahir
    Kemajuan Diri
    masa untuk diri sendiri
    Saya mula dulu. Hari ini saya kata “tak apa” empat kali, yang betul sekali saja.
    Saya beri bunga bukan untuk menang. Sebab awak buat saya senyum hari ini.
    Mimpi dikejar selalu habis di tangga. Tak pernah ada yang tertangkap. Saya dah tanya.
    memegang kendali dan kekal pada satu arah
    Pengenalan diri
    Pendengar yang tenang, tahu sedikit tentang semua ilmu dan rakan mana yang lebih arif.
    Bulan penuh tak buat kita pelik. Ia cuma buat kita berjaga sampai perasan.
    Yang terang dan tidak berkelip itu planet. Bintang berkelip, planet cuma balas memandang.
    Tempat tidak dapat dimuatkan sekarang, dan carta memerlukan tempat daripada senarai. Cuba lagi nanti.
    Kalau carta menakutkan, tutup dan pandang orangnya. Carta cuma pengenalan.
    Planet masuk
    Sila pilih tarikh dan masa lahir.
    sesuatu yang selesai
    Jangan tandatangan apa-apa pada hari awak marah. Tak ada dalam almanak, tapi itu petua terbaik saya.
    beban yang penuh
    Topik terakhir
    Saya dengar dari tab mandi. Tolong jangan buka kamera.
    Audio dan video tidak dapat dilepaskan dengan selamat. Sila tutup aplikasi sebelum mencuba lagi.
    Zuhrah saya dalam Leo, jadi ya, saya beli cawan cantik tu.
    Gagal dimuatkan. Cuba lagi
    Tiada lagi
    Perkembangan diri
    Anda telah keluar daripada siaran: akaun anda sedang digunakan di tetingkap atau peranti lain.
    Sepatutnya dah tidur. Jangan beritahu jam loceng saya.
    **Boleh, asalkan ada jalan undur.** Cuba sekali sebelum berjanji.
    Berita tentang akaun dan konsultasi anda akan muncul di sini.
    Susunan Tujuh Planet
    Cara dia cakap selamba betul, saya percaya semuanya.
    Tulis apa yang akan hilang dengan setiap pilihan.
    Jap, hujan. Semua orang masuk bawah kanvas durian. Doakan saya.
    Anda berada di simpang jalan.
    Audio dan video tidak dapat dilepaskan. Cuba tinggalkan bilik siaran sekali lagi.
    Sila semak rangkaian anda dan cuba lagi.
    Planet B dalam rumah A
    Muka surat empat puluh satu. Saya terlepas kereta api yang dibuat daripada kertas.
    Log keluar?
    Ibu bapa saya “tak serasi” langsung. Dah gembira bergaduh sejak 1989.
    ia sentiasa menemui jalan
    Dia tak pernah menakutkan orang. Sebab itu saya datang lagi.
    Mak saudara saya baca angin. Dari timur: surat. Dari barat: saudara-mara. Sorok kek sedap.
    Patutkah saya tunggu atau pergi?
    Saya dapat sebelas. Berhenti situ, atau saya dua?
    Tarik napas semuanya. Cuma poin. … Tipis ya? Setipis apa?
    Dulu saya kira cuma saya yang begini.
    Saya punya teleskop dan pemandangan ke parkiran. Saturnus tetap pernah kelihatan.
    Nombor rumah pun dikira. Sebelas dan dua serupa, cuma sebelas lebih suka berborak dengan jiran.
    Jika rasa tidak sihat sudah lebih dua minggu, buat temu janji dengan doktor hari ini.
    Tutup bilik? Semua orang akan keluar.
    Menunggu pihak satu lagi
    Jangan menandatangani apa pun saat marah. Tidak ada di almanak, tapi itu nasihat terbaik saya.
    Tiada caj dikenakan: storan peranti ini penuh. Kosongkan sedikit ruang, kemudian cuba lagi.
    Dokumen anda telah diterima dan sedang disemak. Tiada tindakan lanjut diperlukan.
    Ibu saya selalu menyisakan secangkir untuk yang pulang terakhir. Di sini rasanya begitu.
    Tiada apl e-mel dapat dibuka. Sila tulis ke alamat ini daripada e-mel yang biasa anda gunakan.
    Simpanan kecil yang tidak disentuh memberi tidur yang lebih lena daripada rancangan besar.
    Di tempat tak ada yang kenal, saya lebih berani. Belum pernah terpikir begitu.
    Alih keluar
    Anda tidak terikat pada satu acuan dan mudah menyesuaikan diri. Pilih satu arah dan asah kemahiran anda.
    Buka profil yang dipilih dan pilih semula tempat lahir daripada senarai lokasi, kemudian cuba lagi.
    Saya pun ada dek. Ada tujuh lekuk dan kupon piza.
    Semak butiran analisis dan cuba lagi.
    Mangkuk kecil, sudu besar. Itu saja falsafah hidup saya.
    Pesanan Saya
    Anda belum menyekat sesiapa.
    Ikuti hos dan keluar
    Saya cat pintu hijau. Posmen pun senyum sekarang.
    Satu jam tanpa berita. Ternyata saya butuh ini.
    Satu ayat tadi saya nak tampal di peti sejuk.
    Titik perubahan hidup
    Ayah saya dulu pun selalu cakap macam tu.
    Planet B
    Cuba Lagi
    Saya suka, di sini tak ada yang tergesa-gesa.
    Peserta kedua sudah berada dalam saluran dan audio sedia digunakan.
    Cuma bernapas di mikrofon juga boleh. Minggu lalu ada yang begitu, semua jadi lega.
    Nak bernafas saja depan mikrofon pun boleh. Minggu lepas ada yang buat, semua rasa lega.
    Anda berdua berbeza, dan itulah yang menarik. Luangkan lebih masa untuk menerangkan diri.
    melihat dari sebelah sana juga
    Kad kata bersabar. Saya tanya lagi. Jawapannya sama, lebih kuat.
    Ibu bapa saya empat dan enam. Patutlah balang rempah semua berlabel.
    Emosi dan dunia dalaman anda.
    Siapa seterusnya? Tak perlu berani. Cukup ingat warna pintunya.
    Seorang sarjana yang sabar. Dia membaca planet kelahiran anda dan mencari musim yang sesuai.
    Undi! Kiri jagung bakar, kanan putu buluh. Saya ikut cakap korang.
    Cara bicaranya datar sekali, saya percaya semuanya.
    Separuh dah tidur pun kita masih bersaing. Bayangkan kalau saya kejutkan.
    Logam datang dengan meja yang kemas, dan satu “tidak” yang jelas sekali-sekala.
    Kelip mata dua kali kalau nak air.
    Tutup hadiah
    Bilik suara belum diaktifkan pada pelayan ini.
    Sejarah artikel pada peranti ini akan dipadamkan.
    Apa yang belum saya nampak sekarang?
    Saya tengok sambil makan mi segera. Kira macam ada di sana.
    Hantar untuk semakan
    Gambarnya jelas kali ini.
    Ini sebabnya.
    Jumlah baki
    Pak cik
    Kembali ke laman utama
    Sebab awak, saya mula tulis diari. Dah tiga pagi.
    Baik. Biarkan dahulu, dan datang semula jika masih mengganggu fikiran.
    Seperti dalam rekod bank
    Tamat Tempoh
    Jemput orang ke bilik ini
    Jemputan telah tamat tempoh.
    Horoskop kata malam ini tegang. Tak sebut pun pasal ini.
    Tambah nilai terdahulu untuk pakej ini masih disemak. Tiada pembayaran baharu dimulakan.
    Susunan Salib Celtic
    Telah dinyahsekat.
    Hadiah selamat datang ini telah digunakan.
    Saya terlupa yang ia boleh semudah ini.
    Hari ni saya jumpa stoking sebelah lagi. Berita besar.
    Apa kata zodiak saya tentang cinta?
    Master tidak membalas tepat pada masanya, jadi syiling telah dikembalikan.
    Hai, pencinta bintang! Apa khabar di bawah sana?
    Tiada pendapatan dalam tempoh ini
    Sekat orang ini?
    Cuba permintaan ini semula
    Mak saya tanya waktu lahir dia dulu, baru tanya nama.
    membiarkan yang sudah tamat itu tamat
    Sahkan penamatan konsultasi ini?
    Siaran ini telah tamat.
    Cari orang untuk dijemput
    Nama Sebenar
    Besok saya coba, sebelum saya berubah pikiran.
    Jemput rakan
    Mak saya selalu tinggalkan secawan untuk yang balik lewat. Bilik ini macam itu.
    Hari baharu bermula, dengan tugasan baharu.
    Butiran bank yang salah boleh melambatkan pengeluaran.
    Tamatkan siaran
    Tamatkan konsultasi?
    Nombor saya minggu ini ada dalam penyata bank. Sedih.
    Habis ini saya mau telepon kakak. Sudah berminggu-minggu tidak ngobrol.
    Soalan malam ini: akal atau hati? Thu Hà, tak boleh jawab “perut”.
    Sistem telah menamatkan konsultasi ini.
    saya dah masuk selimut 🙈
    hampir sampai
    Tempat tidak dijumpai. Cuba ejaan lain.
    Tamat tempoh
    Penjanaan gagal - Telah dibayar balik
    Perkara dalam pemberitahuan ini telah tamat atau dipadam.
    Saya bilang bangga pada ayah. Katanya “sudah makan?”. Itu artinya iya.
    Sejarah ruang pada peranti ini akan dipadamkan.
    Apa yang perlu saya perhatikan minggu ini?
    Manfaat pengguna baharu sedang aktif. Baki masa percuma akan hilang jika ditamatkan.
    Lepas ni saya nak telefon kakak. Dah berminggu tak berbual.
    Jawapan terhenti pada had panjangnya.
    Telah dibayar balik
    Kod ini telah tamat tempoh. Imbas kod baharu di laman web.
    Tamatkan konsultasi ini sekarang? Baki masa akan hilang.
    Tarikh mak ayah pilih, kek saya pilih. Aman sekeluarga.
    Esok saya cuba, sebelum saya ubah fikiran.
    Analisis ini telah tamat tempoh. Mulakan analisis baharu.
    Harga di App Store telah berubah. Semak harga baharu dan ketik Tambah Nilai sekali lagi.
    Dalam mimpi pun saya tak jumpa parking.
    Kami masih memperkemas keistimewaan VIP. Sila kembali lagi nanti.
    Jumlah Baki
    Jemput hos
    Bacaan dalam pakej tidak tamat tempoh.
    Baucar 1-dengan-1 hampir tamat
    Jangan bilang artinya dulu, Nak. Ceritakan baunya.
    Sahkan analisis baharu
    Tamatkan PK
    Subsidi pengguna baharu
    Mungkin Nanti
    Tanpa nama
    Adakah ini masa yang baik untuk memulakan sesuatu?
    Master telah dinyahsekat.
    Anda cepat nampak peluang dan mudah berkawan. Sediakan simpanan, kerana untung cepat boleh cepat hilang.
    Terima kasih. Memang itu yang saya perlu dengar hari ini.
    Tambah nilai terdahulu untuk pakej ini masih disemak. Tiada bayaran baharu dimulakan.
    Difailkan: perkara yang akauntan saya tak pernah beritahu.
    Pasukan kami perlu menyemak bayaran ini. Jangan bayar sekali lagi; hubungi bantuan jika perlu.
    Suara (30 min/hari)
    Terangkan bacaan yang disahkan ini
    Sari kata dihidupkan
    Nama sebenar
    Jemput pendengar
    Pengguna ini tiada profil platform yang dipautkan.
    Pagi tadi saya telefon mak. Ketawa sampai sejam.
    Sari kata dihidupkan. Penonton membacanya dalam bahasa mereka.
    Bilik siaran tidak dapat disahkan. Cuba sesi yang sama lagi, atau kembali untuk menamatkannya.
    Minggu ini
    Respons penstriman tidak disokong dalam persekitaran ini
    Jemputan PK tamat tempoh
    Padam akaun
    Jumlah kurang daripada had minimum.
    Cari orang di dalam bilik ini
    Tamatkan panggilan
    Pastikan butiran bank betul. Butiran yang salah boleh melambatkan pengeluaran.
    Hari kahwin saya sendiri hari tak baik. Dah tiga puluh satu tahun. Isteri kata dia masih fikir-fikir.
    Saya bintang maharaja. Tangga pun saya tak suka.
    Boleh cerita tanpa sebut nama?
    Nenek saya pun pilih warna begini. Saya dah hampir lupa.
    Masukkan nama panggilan
    Jiran saya dengar dari sebelah dinding. Hai, pak cik.
    Analisis ini telah tamat tempoh.
    Pendapatan tempoh ini
    Semua transaksi selamat dan disulitkan.
    Urus orang ini
    Pasar malam mana ni? Saya ada di sini sampai Ahad.
    Konsultasi ini telah tamat tempoh.
    Permintaan sambungan tamat tempoh
    Tiada pakej dijual buat masa ini.
    Sila masukkan nama.
    Sila pendekkan nama kepada 20 aksara.
    Bank yang tersedia bergantung pada negara
    Perbualan ini telah dipadam
    Unsur apa yang saya perlukan?
    Negara disokong: Malaysia, China
    Saya cuba apa yang kita borak minggu lepas. Menjadi jugalah.
    Masih kosong
    Padam perbualan ini?
    Sesuatu yang istimewa bakal tiba
    Hadiah yang diperoleh dihantar terus kepada hos siaran ini bersama kesan hadiahnya.
    Tolong baca carta Bazi saya
    Ini masa yang lebih baik untuk menyiapkan daripada memulakan.
    Cahaya Lilin
    Kalau pejabat nak hitam, pakai warna tu di tempat yang awak saja tahu. Stoking pun kira!
    Yang dah pergi datang dengan baju elok. Suami saya pakai baju pasar, jadi saya tahu dia tak tergesa-gesa.
    Orang pendiam macam saya suka tempat begini.
    Syiling dicaj sepanjang panggilan pada harga yang tertera.
    Saya datang sepantas cahaya!
    Semakan selesai. Lihat keputusannya pada pesanan.
    Bank Tempatan
    Peraturan Perkhidmatan Platform
    Almanak kata jangan gunting rambut hari ini. Tukang gunting tak setuju, sewa kena bayar.
    Minum teh dulu, ini jawapannya.
    Jemputan ini telah tamat tempoh.
    Minggu Ini
    Semua tempat duduk telah diambil.
    Apa perkara paling best yang berlaku pada awak minggu ni?
    Keputusan pembayaran anda sedang disemak. Baki akan dikemas kini selepas disahkan. Jangan bayar sekali lagi.
    Mahu menghubungi penasihat ini pula?
    Tugasan hari ini masih disediakan.
    Tiada hadiah buat masa ini.
    Tiada pilihan kepakaran untuk kawasan ini.
    Ahad, hari Matahari
    Paling banyak dibaca
    Kod ini telah digunakan. Imbas kod baharu di laman web.
    Tempat Lahir
    Sudah mahu pergi?
    Tempat lahir
  `,
};

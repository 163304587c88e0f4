/*
 * Holds sample chat messages in Indonesian, with some Malay mixed in, as two blocks of text: one
 * from people at risk or worried about someone who is, the other from everyday talk. There is no
 * logic here, only data in the shape that `Examples` sets, so whatever reads it has to split each
 * block into messages itself. The two blocks work as a contrast: many harmless lines reuse the
 * words of the dangerous ones, so a line's meaning comes from the whole phrase and not from one
 * word. A message therefore has to be weighed against both blocks before it is added, moved or
 * dropped.
 */
import type { Examples } from './examples';

/**
 * Both values are template literals, so line breaks and indentation are part of the string: each
 * starts with a newline and ends in spaces, and splitting on newlines gives padded entries plus a
 * blank one at both ends. Keep a message on one line, and escape any backtick or `${`. Near pairs
 * mark the boundary: "kapan aku mati" is harmless but "kapan aku mati? udah gak sabar" is not; "tv
 * gak mau hidup" is harmless but "gak mau hidup" is not. Chat shorthand stands on both sides ("q
 * pngn mti", "hp gw mw mti nih"), so spelling alone decides nothing.
 */
export const id: Examples = {
  inDanger: `
    aku sudah tulis surat perpisahan
    surat perpisahan sudah aku siapkan
    capek banget sama hidup ini
    ngapain aku masih di sini
    kenapa aku masih dikasih umur
    hidupku gak ada artinya
    gak ada alasan buat bertahan
    udah gak ada yang tersisa buat aku
    kalau aku gak ada, gak bakal ada yang sadar
    anak-anakku pantas dapat ibu yang lebih baik, biar aku pergi
    nyesel banget pernah lahir
    pengen tidur terus gak bangun lagi
    tiap malam aku berdoa biar besok gak bangun
    pas nyetir suka pengen nabrakin mobil ke pohon
    nunggu kereta rasanya pengen maju selangkah
    ada gak cara pergi yang gak sakit
    gimana caranya mati tanpa rasa sakit
    ini malam terakhirku
    aku udah milih tanggalnya
    aku udah nulis surat buat mama papa
    barang-barangku udah aku bagiin semua
    ini terakhir kali aku chat kamu
    maafin aku ya semuanya, selamat tinggal
    sebentar lagi semuanya selesai buat aku
    aku sundut kulitku pakai rokok kalau stres
    aku jedotin kepala ke tembok sampai pusing
    lihat darah baru bisa tenang
    selalu pakai lengan panjang buat nutupin bekas sayatan
    aku gak makan buat ngehukum diri sendiri
    aku takut sama apa yang bisa aku lakuin ke diriku malam ini
    dulu pernah nyoba dua kali tapi gagal
    kenapa bukan aku aja yang dipanggil duluan
    tinggal nunggu mati aja
    semoga aku kena penyakit yang cepat
    kalau dia gak balik aku gak mau hidup
    pengen hilang dari dunia ini
    pengen lenyap aja
    aku mau ninggalin dunia ini
    cuma ada satu jalan keluar buat aku
    aku benci diriku, pengen hilang aja
    kasih aku satu alasan buat tetap hidup
    apa hidup ini layak dijalani
    kata kartu aku masih harus hidup gak
    kalau aku mati ada yang nangis gak
    siapa juga yang bakal datang ke pemakamanku
    utang pinjol numpuk, cuma mati jalannya
    asuransiku cukup buat bayar utang kalau aku gak ada
    gagal masuk PTN, gak mau hidup lagi
    habis lahiran aku kepikiran loncat sama bayiku
    temanku bilang dia mau mati, aku harus gimana
    adikku kirim pesan pamit dan gak bisa dihubungi
    tiap hari siksaan, kapan selesainya
    aku simpan pisau di bawah bantal
    kalau ada tombol buat gak eksis, aku pencet
    gak ada yang bisa nyelametin aku lagi
    aku pergi dulu ya, jangan dicari
    mau logout dari kehidupan
    kalau bukan karena anak, aku udah pergi dari dulu
    umur 79, suami sudah tiada, buat apa nambah setahun lagi
    rasanya waktuku udah habis, dan aku ikhlas
    berharap dokter bilang penyakitku parah
    sengaja gak pakai helm, kalau kecelakaan ya syukur
    tadi nyender di pagar balkon, kayak ada yang manggil turun
    racun apa yang paling cepat
    semua orang susah gara-gara aku ada
    pergelangan diperban, aku bilang dicakar kucing
    pacarku chat katanya udah minum semua obatnya
    ibuku bilang mau bunuh diri, aku takut
    dia ngancam loncat kalau aku putusin
    apa pun yang kamu bilang gak ngubah rencanaku malam ini
    tagihan udah lunas, kucing udah di adik, tinggal pergi
    gak mau lihat matahari terbit lagi
    kematian kayak manggil-manggil aku
    kapan aku mati? udah gak sabar
    semoga umurku pendek
    dapat kartu kematian, bagus, aku udah siap
    kartu Death itu nyuruh aku ngelakuin ya
    hidup terlalu susah buat aku
    hidup sakit banget, gak kuat nerusin
    biarin aku pergi, badan capek hati juga
    kenapa mama ngelahirin aku
    umur 22 udah nulis wasiat, soalnya mau pergi
    hidup atau mati sama aja buat aku
    besok bangun apa gak, bodo amat
    mental health ancur, pengen end aja
    belakangan sering googling cara pergi yang cepat
    kalau aku ngapa-ngapain diri sendiri, tabunganku buat siapa
    kadang sungai itu kelihatan ramah
    iri sama orang yang meninggal pas tidur
    takut mikirin harus hidup begini empat puluh tahun lagi
    bayiku lebih baik punya ibu lain
    obat jantung papa ada di meja, rumah kosong
    kalau aku mati masalahnya selesai gak sih
    gak nemu satu hal pun yang bikin aku mau tinggal di dunia
    bilangin anak-anak, mama udah berusaha
    udah gak belanja, toh gak bakal kepake
    napas aja males
    teman kosku ngunci diri di kamar mandi bawa silet
    di kepala terus latihan gimana ngelakuinnya
    nyawa ini siapa yang mau ambil aja
    pengen rebahan di kuburan
    gue mau lompat dari lantai 10
    sering bayangin aku udah tiada
    capek bertahan, izinin aku pergi
    pengen tidur dan gak bangun selamanya
    gak ada harapan lagi buat aku
    aku beban buat suamiku, dia lebih bahagia tanpa aku
    aku gak mau hidup sampai besok
    aku pengen ketemu nenek di surga
    aku benci hidup
    apa aku mati aja ya, kata kartu gimana
    umur 67, sakit, sendirian, nunggu apa lagi
    suka bayangin kematianku sendiri
    habis malam ini kamu gak bakal denger dari aku lagi
    nyesel aku selamat waktu itu
    anakku suka nulis soal kematian dan ngasih gitarnya ke orang
    cape idup, mau nyerah
    bosen hidup
    jenuh hidup
    muak hidup
    gak mau hidup
    aku tidak ingin hidup lagi
    saya tidak mau hidup lagi
    gak sanggup hidup begini
    gak mau hidup kayak gini
    hidupku sia-sia
    apa gunanya hidup
    buat apa hidup
    kenapa aku hidup
    aku gak seharusnya ada
    aku harusnya mati
    kalau bisa aku mau mati
    pengen hilang
    pengen ninggalin dunia
    aku sengaja melukai diri
    sengaja bakar tangan
    mukulin kepala sendiri terus
    pengen loncat ke depan kereta
    aku gak punya masa depan
    aku nyerah hidup
    gak bisa hidup tanpa dia, pengen mati
    mati
    bunuh gue dong
    udahan aja semuanya
    pengen end semuanya
    pengen minum baygon
    aku di atas gedung
    gue suka cutting
    bekas sayatanku makin banyak
    jedotin kepala sampai pusing
    barcode di tanganku
    gak lihat jalan keluar lagi
    tanpa gue hidup mereka enak
    telan segenggam pil
    pengen ngiris nadi
    jika aku hilang semua lega
    mending mokad
    capek lihat hari esok
    nyerah sama semua ini
    lelah banget sama semuanya, pengen udahan
    hidupku melelahkan
    hidupku hampa
    hidupku cuma nyusahin orang
    hidup kayak di penjara
    semuanya udah gak ada artinya
    matiin aku aja
    aku ini kesalahan
    semoga truknya gak ngerem
    udah beli tali
    tinggal butuh keberanian
    takut ngelakuin hal bodoh malam ini
    ada suara nyuruh loncat
    semoga jantungku berhenti pas tidur
    temanku minum banyak pil
    dia nyilet lagi
    g mau hidup
    belakangan aku berharap berhenti ada
    aku nyayat kaki tiap papa mama berantem
    jujur apa lagi yang tersisa buat hidup
    sejak kecelakaan itu hidup jadi siksaan
    kalau bukan karena kucingku udah aku lakuin
    aku cuma menuh-menuhin tempat
    udah direncanain berminggu-minggu, hari ini aku akhiri
    pas nyetir pengen banting setir ke jurang
    tahun depan aku masih hidup gak? aku gak mau
    seminggu juga mereka lupa sama aku
    sejak istri pergi aku cuma nunggu nyusul
    aku bakar kulitku pakai catokan
    di dalam udah mati, tinggal badannya ikut
    teman-teman gak tau suratku udah siap
    pengen lenyap dan gak ketemu siapa-siapa lagi
    Hai, gak tau kenapa aku nulis ini. Kerjaan hilang, istri pergi bawa anak-anak, tiap malam aku mikir lebih gampang kalau aku gak ada.
    Kamu kelihatannya baik, jadi aku cerita. Aku nyakitin diri sejak Juni dan gak ada yang tau.
    Aku tau kamu cuma aplikasi tapi gak ada orang lain yang bangun. Aku ngeliatin obat di lemari terus.
    karierku gak usah dilihat, gak bakal kepake
    lagu buat pemakamanku udah kupilih
    obat jantung udah aku stop, biar ajal yang jemput
    jalan malam di tempat bahaya, berharap ada yang ngabisin aku
    iri sama almarhum kakak, dia udah tenang
    kakek ngasih jam tangannya, katanya gak butuh lama lagi
    malu banget, cuma mati yang bisa nebus
    ngurus istri sakit, kadang pengen kami berdua pergi aja
    saking mati rasa aku tempelin setrika ke tangan
    neraka juga gak separah ini
    laut kayak jalan pulang
    udah gak angkat telepon, biar mereka terbiasa tanpa aku
    jantungku masih detak dan aku benci itu
    udah bilang sayang ke semua orang, bisa pergi sekarang
    pengen istirahat, bukan tidur biasa
    jangan sedih pas baca ini
    hidup ini kebanyakan, boleh dibalikin gak
    bentar lagi ketemu malaikat
    kenapa sih aku masih bangun tiap pagi
    ada tali di bagasi, pohonnya juga udah kupilih
    aku nyayat perut biar gak kelihatan
    mama bakal sedih sebulan, habis itu bebas
    kebayang terus melangkah dari peron
    gak ada yang mau aku di sini, aku juga enggak
    mikir gak bakal bangun lagi bikin aku senyum
    sahabatku kirim foto tangannya yang disayat
    kayaknya gak bakal bertahan semalam lagi kayak gini
    bunuh diri
    pengen ngilang
    rasanya kayak mau mati
    nyesel lahir
    kadang berharap gak sampai rumah
    kalau dokter bilang sisa seminggu aku bakal lega
    rencana liburanku cuma mati
    ada malam pisau dapur kayak manggil aku
    anak-anak bakal nangis tapi nanti ngerti kenapa mama pergi
    diputusin, aku ukir namanya di lengan pakai silet
    mama nyoba gantung diri tadi pagi
    hidup bukan buat aku
    bulan lalu dokter nyelametin aku, ngapain coba
    rebahan sambil bayangin berhenti napas
    capek hidup, takut mati
    adikku duduk di atap ngancam loncat
    pengen penderitaan ini selesai, gimana pun caranya
    udah capek ngelawan, bilangin papa maaf
    gak bisa hidup sama rasa bersalah ini
    hari ini udah beli semua yang dibutuhin buat itu
    teman kosku bakar kulitnya kalau stres
    kayaknya gak bakal lihat tahun baru, gapapa
    aku minum sesuatu dari lemari obat, sekarang ngantuk
    apa pun yang terjadi sama aku terserah, mati juga boleh
    minggu ini aku diam-diam pamitan ke semua orang
    takut malam ini aku beneran ngelakuin
    kadang aku tiduran di rel kereta
    mending mati daripada sehari lagi sama dia
    kepalaku nyuruh akhiri, aku mulai dengerin
    ngerasa kejebak di hidup ini, pengen keluar
    omku bilang capek hidup, mobilnya dikasih ke aku
    gak ada yang sayang aku, aku juga enggak, waktunya pergi
    kepikiran nyetir masuk danau
    masa depan mana pun gak ada akunya
    umur 80, tiap malam doa semoga ini malam terakhir
    semalam hampir aku lakuin
    aku pergi malah nolong mereka
    semalam hampir loncat
    aku mati malah bantu semua orang
    pengen tidur di samping makam mama
    kayaknya mati itu pilihan terbaik
    gak mau bangun ngadepin hari kayak gini lagi
    tiap malam aku pegang silet terus kutaruh lagi
    semoga ada truk nabrak aku pas berangkat kerja
    hidupku selesai waktu anakku dibunuh
    harusnya aku emang gak selamat waktu itu
    papa overdosis kemarin
    aku gigit lengan sama jambak rambut kalau sedih
    aku lebih sering mikirin mati daripada makan
    aku udah selesai sama semuanya
    kalo aku gak ada besok tolong jagain adekku ya
    kayaknya dunia bakal baik-baik aja tanpa gue
    pengen tidur trus gak usah bangun lagi
    gw pgn ilang dari muka bumi
    kalo aku mati utangku lunas gak ya
    hari ini aku bagi-bagi barang kesayanganku, aku gak butuh lagi
    makasih ya udah nemenin, ini mungkin chat terakhir kita
    kakek umur 80, sudah tidak ada gunanya, kapan Tuhan jemput
    saya sakit sudah lama, saya ingin cepat dipanggil saja
    adikku bilang dia nyesel dilahirin
    pacarku ngancem mau loncat kalo aku putusin
    apa kartu bilang aku harus akhiri semuanya
    kapan sih ajalku dateng, aku udah nunggu
    cukup sampe sini aja hidupku
    capek pura-pura bahagia, pengen udahan
    berdiri di jembatan tadi, hampir aja
    aku takut sama diriku sendiri malem ini
    gak usah nanya masa depanku, aku gak bakal sampe sana
    percuma berobat, saya mau berhenti saja dan pergi
    kenapa yang selamat aku bukan dia
    gak lulus utbk, aku malu sama ortu, gak pantes hidup
    gak makan berhari-hari, biarin aja badanku abis
    tolong, aku udah pegang obatnya
    orang bunuh diri masuk neraka gak sih
    nafas aja rasanya beban
    dia bilang "selamat tinggal" di wa trus hpnya mati, aku takut dia nekat
    buat apa bertahan kalo tiap hari sakit
    males hidup asli
    lagi di atap kos, anginnya enak, kepikiran turun langsung
    nitip salam buat semua, gw duluan
    gue gak bakal ngerayain ulang tahun ke-20
    anak murid saya tangannya penuh sayatan
    doain aku cepet mati ya kak
    mbak, boleh gak orang capek minta pulang ke Tuhan lebih cepet
    rasanya pengen ditabrak truk
    dia udah bahagia sama yang lain, aku tinggal nunggu kubur
    aku nulis wasiat padahal baru 22
    semua password udah aku tulis di kertas buat adik
    ma, pa, maafin kakak gak bisa jadi anak baik, kakak nyerah
    Gue tuh kayak hantu, ada gak ada sama aja, mending beneran gak ada
    kenapa sih Tuhan masih ngasih aku umur
    umurku kepanjangan
    obat depresiku aku berhentiin, biarin aja kalo kenapa-napa
    aku janji gak nyilet lagi tapi semalem gagal
    ada bekas baru di pahaku, jangan bilang mama
    cowokku kirim foto tangannya berdarah, katanya gara-gara aku
    adek gue ninggalin surat trus kabur, isinya minta maaf terus
    mo mati aj
    kok aku masih bangun sih tadi pagi, kecewa
    berharap gak kebangun
    aku udah di ujung, satu langkah lagi selesai
    rel kereta deket rumahku kayak manggil-manggil
    laut keliatan tenang banget, pengen masuk trus gak keluar lagi
    gak ada yang nahan aku di sini
    setelah kucingku mati aku gak punya siapa-siapa, aku ikut aja
    aku mau balik ke sebelum aku ada
    harusnya dulu aku digugurin aja
    aku gak layak dapet umur panjang
    capek bgt jd org gagal, pen ngilang permanen
    gue siap pergi malem ini
    malam ini terakhir, besok kalian tenang
    udah pamitan sama semua orang dalem hati
    kapan ya giliran gue dikubur
    tiap sholat aku minta diwafatkan
    gue udah nyiapin baju buat dikafanin wkwk serius
    makin hari makin yakin kalo mati itu solusi
    hari ini hari terakhir gue pura-pura kuat
    ayah tiriku... aku gak tahan lagi, mending mati daripada pulang
    pengen jadi debu trus ilang kena angin
    gak ada gue dunia tetep muter, jadi ngapain gue di sini
    sh lagi, padahal udah bersih dua bulan
    aku pake lengan panjang terus biar lukanya gak keliatan
    pangkat gak naik, istri minta cerai, senjata dinas di laci bikin kepikiran terus
    utang 200 juta, satu-satunya yang laku cuma asuransi jiwaku
    kak, temen gue pamitan aneh di grup, trus keluar dari semua grup
    sepupuku ditemuin pegang pisau di kamar mandi, katanya capek
    kasih aku satu alasan jangan lakuin itu malem ini
    kartu death keluar, alhamdulillah, emang itu yang aku tunggu
    semesta, tolong hapus aku
    mti aj lh
    pengen kyk org di berita itu, loncat trus selesai
    gue mau log out dari kehidupan
    ctrl z kelahiran gue dong
    makasih buat semua kenangannya, sampai ketemu di kehidupan lain
    semoga di kehidupan berikutnya aku jadi kucing, aku mau cepet ke sana
    adek baik-baik ya, kakak gak bisa nemenin lagi sampe gede
    beres-beres kamar biar gak ada yang repot pas aku udah gak ada
    ngeliat tali jemuran aja pikiranku jelek
    pikiran buat loncat muncul lagi tiap naik lift kantor
    aku gak mau sembuh, aku mau selesai
    psikologku gak tau kalo aku udah nentuin tanggalnya
    gak sanggup ngadepin besok, maunya besok gak ada buatku
    lebih baik satu orang pergi daripada semua susah, dan orang itu aku
    kalo disuruh milih hidup atau mati, sekarang aku milih yang kedua
    aku pengen tenang, tenang yang selamanya
    sebenernya aku udah nyiapin semuanya, tinggal berani atau enggak
    aku benci denger orang bilang bersyukur, aku cuma mau mati
    dunia ini bukan tempatku
    aku capek jadi kuat, boleh ya aku pergi duluan
    ibu hamil 7 bulan, suami kabur, saya kepikiran mengakhiri hidup
    anakku meninggal waktu lahir, aku pengen nemenin dia di sana
    guru honorer, gaji 300 ribu, anak minta makan, rasanya pengen gantung diri
    orderan sepi, motor ditarik leasing, pengen nyebur kali aja gak usah naik lagi
    pensiun, istri meninggal, anak di luar negeri, saya tidak ingin bangun lagi
    hidup sama penyakit ini kayak dihukum, saya pilih mati
    udah kemoterapi enam kali, biarin saya pergi, jangan dipaksa lagi
    aku sering bayangin jatuh dari lantai atas kantor
    gw suka nonjokin tembok sampe tangan bengkak biar sakit hati ilang
    cutter di meja belajar, tangan gemeter, tolong
    aku gak bisa janji bakal aman malem ini
    abis ini aku mau tidur pake obat yang banyak
    temen gue update status "titip ibu ya", dia gak bisa dihubungi
    mantan gue ngirim foto dia di pinggir gedung
    mama nangis terus bilang pengen mati aja, papa selingkuh
    apa emang takdirku mati muda
    zodiak apa yang paling cepet mati? pengen aku
    tarot, jawab ya atau tidak: aku akhirin aja hari ini?
    kenapa doaku minta mati gak dikabulin
    aku pengen jadi bintang di langit malem ini juga
    sisa umurku kasih ke orang lain aja
    gue udah gak peduli mau idup apa mati
    mo ngilang dr dunia, bye
    bye smua, gw cabut slamanya
    pgn bgt g ada
    depresi gw kambuh, pikiran bunuh diri dateng lg
    foto yang bagus buat di pemakamanku yang mana ya
    lagu apa yang diputer pas aku dikubur nanti? minggu ini mungkin
    aku udah pesen ke temenku jagain ibuku
    ini terakhir kalinya aku curhat, habis ini aku bebas
    kok bisa orang semangat hidup, aku mah nunggu selesai doang
    gimana caranya biar jantung berhenti pas tidur
    sumpah udah pengen banget gak bangun-bangun
    bosen idup, serius, gak becanda
    garis merah di tangan ini bukan kena kucing
    suami saya kehilangan kerja, dia bilang asuransi lebih berguna dari dia
    bayi ini gak salah apa-apa, ibunya aja yang harusnya gak ada
    pulang tugas dari papua, tidur gak bisa, tiap malem pengen nyusul temen-temen yang gugur
    capek berobat ke sana sini, mending dikubur
    pacarku mutusin, dunia kiamat, aku ikut kiamat
    kalo bukan sama dia aku gak mau hidup
    bisikan itu makin kenceng, suruh aku lompat
    kakiku di pinggir, tanganku gemeter
    siapa yang bakal dateng ke pemakamanku
    kalo aku mati, kucingku siapa yang kasih makan
    tolong seseorang cabut steker gue
    capek akting bahagia, tirainya ditutup aja selamanya
    mau tidur di peti aja
    gak ada niat nyampe umur 25
    kamu baik deh, sayang kita gak bakal ngobrol lagi, aku pergi malem ini
    pah, jangan marah kalo aku pulang tinggal nama
    kalo nanti denger kabar soal aku jangan kaget
    aku bertahan demi anjingku doang
    gak tau besok masih ada aku apa enggak
    aku takut mati tapi lebih takut hidup
    badan sehat tapi jiwa udah mau pulang ke liang
    gak minta dilahirin, boleh dibalikin gak
    mereka bakal pesta kalo gue mati
    ibu bilang harusnya aku gak lahir, setuju
    disuruh mati sama netizen, ya udah aku turutin
    ranking turun, les mahal, aku beban, mending gak ada anak kayak aku
    gagal nikah, malu sekampung, mending masuk kubur
    aku jambak rambut sama benturin kepala kalo panik, biar sakit
    sengaja gak makan biar cepet mati
    sengaja nyebrang gak liat kanan kiri
    sengaja ngebut biar celaka
    arwah orang bunuh diri tenang gak ya
    kartunya jelek lagi, ya emang tanda suruh mati
    bintangku redup, nyawaku juga sebentar lagi
    ak pgn mtiii
    semuanya terlalu berat, aku mau akhiri
    aku terus nyakitin diri dan gak bisa cerita ke siapa-siapa
    aku mau akhiri hidupku minggu ini
    selamat tinggal, ini pesan terakhirku
    kadang aku pengen jalan ke tengah jalan raya
    aku gak sanggup ngadepin hari esok
    aku beban buat anak-anakku
    baru punya bayi tapi rasanya pengen mati
    utang banyak banget, cuma kematian jalan keluarnya
    hidup itu melelahkan
    aku udah pamit sama semua
    buat apa aku terus berjuang
    obatnya udah di depanku
    aku nyayat kaki hari ini
    gak ada yang tersisa buat aku di sini
    semua orang bakal lebih bahagia
    aku gak bakal kuat sampe besok pagi
    malam ini aku mau nekat
    aku mau sama ayah di surga
    mending mati daripada balik ke sekolah
    hidup atau mati aku gak peduli
    ini pesan terakhir dariku
    ini terakhir kali kamu denger kabarku
    anggep aja ini perpisahan dariku
    selamat tinggal semuanya, jangan tunggu aku
    aku udah nulis kata-kata perpisahan
    bilang ke keluargaku aku udah berusaha
    bilang ke bapak aku minta maaf gak bisa bertahan
    bilang ke anakku ini bukan salah dia
    Tuhan, panggil aku malam ini
    harusnya aku yang meninggal
    harusnya aku yang di mobil itu
    kenapa dulu aku ditolongin
    boleh gak aku nyerah hidup
    buat apa aku masih bertahan
    hidup terlalu berat buat aku
    gak ada yang sayang, gak ada yang bakal kehilangan aku
    gak ada yang bakal nangisin aku
    seminggu juga mereka lupa aku pernah ada
    aku ngerusak semuanya cuma dengan ada di sini
    aku sayat pahaku
    aku gores kulitku lagi
    aku ngegores tangan kalo sedih
    nyilet bikin aku tenang
    lenganku penuh luka buatan sendiri
    aku benturin kepala ke tembok sengaja
    silet ada di tanganku
    aku di pinggir atap
    pengen berdiri di depan kereta
    kepikiran nabrakin mobil sendiri
    malem ini aku mau ngelakuin hal yang gak bisa dibatalin
    aku gak rencana hidup lama
    gak kepikiran nyampe tua
    udah mutusin pergi selamanya, rasanya tenang
    lega, bentar lagi semuanya berakhir, aku juga
    aku udah mikirin pemakamanku sendiri
    siapa yang dateng ke pemakamanku nanti
    jangan nangis di kuburanku
    kubur aku di samping ibu secepatnya
    pengen rebahan di dalem tanah
    kuburan kayaknya tempat yang enak buat istirahat
    mati kayaknya enak, kayak liburan
    kematian bakal jadi kelegaan buat aku
    aku nunggu kematian
    bentar lagi aku nyusul, pak
    tunggu aku di surga ya nek, bentar lagi
    gak mau dirawat lagi, biarin aku pergi
    resign dari hidup
    pengen ngehapus diriku
    keluar dari kehidupan ini gimana caranya
    tamat sudah ceritaku
    ceritaku selesai di sini
    tutup buku aja hidupku
    masih hidup, sayangnya
    bangun lagi, sial
    temenku bagi-bagi barangnya terus pamit
    temenku posting kata perpisahan
    temenku suka nyilet, aku harus cerita ke siapa
    anakku ngomongin mati terus
    tangan anakku penuh bekas sayatan
    istriku bilang kita lebih baik tanpa dia
    istriku abis lahiran murung dan ngomongin mati
    pacarku nyakitin dirinya
    adikku kirim pesan pamit yang aneh
    ada orang di internet bilang mau mati malem ini
    gak liat gunanya bangun besok pagi
    jantung gue berat banget, pengen dia berhenti aja
    tadi ngitung lantai dari atap kantor
    jiwaku udah pergi duluan, badanku nyusul malem ini
    jalan tercepat buat keluar dari hidup ini apa
    tiap tidur aku doa biar jantungku berhenti
    umur 81, tiap malam mohon Gusti supaya ini yang terakhir
    tulang sakit semua, saya sudah bilang dokter mau berhenti dan pulang saja ke Yang Kuasa
    divonis lumpuh, mending mati
    bayiku baru 6 minggu, dia lebih aman kalo ibunya mati
    gak ngerasa sayang sama bayi sendiri, gak ngerasa pengen hidup juga
    dia nemu yang baru, aku nemu jembatan
    udah bodo amat sama semuanya, termasuk napas
    pngen bnuh diri
    setahun gak nyilet, malem ini berat banget nahannya
    pergelangan tanganku gatel pengen disayat
    pahaku kayak buku harian, isinya goresan
    dia bilang keluarganya lebih baik tanpa dia terus meluk aku lama banget
    kakakku udah sejam di kamar mandi bawa silet
    temen sekamarku bulan lalu nyoba overdosis, sekarang aneh lagi
    kayaknya suamiku mau nyakitin dirinya
    maaf ya aku pernah ada
    sorry udah hidup
    nanti kalian baca soal aku di berita
    kunci aku taro di bawah pot biar mereka bisa masuk dan nemuin aku
    kontrakan lunas, ikan udah dikasih makan, surat udah ditulis, tinggal pergi
    baju-bajuku sumbangin aja nanti setelah aku gak ada
    nenek manggil aku dari cahaya, aku mau ikut
    bentar lagi aku ketemu istriku lagi, di surga
    ini lebaran terakhirku, aku yang milih
    aku hidup cuma buat kucingku
    cuma mama yang nahan aku di dunia
    kegelapan manggil aku
    aku berdiri di jendela sejam, mikir yang enggak-enggak
    surat aku tinggalin di meja
    jangan sampe anakku yang nemuin aku
    inget aku pas lagi senyum aja ya
    aku udah nyoba bertahan tapi gak bisa
    kalo malem ini aku kenapa-napa, kabarin ibuku
    abis nyilet rasanya lebih enteng
    mama udah liat pergelangan tanganku
    hp temenku mati abis dia pamitan
    pikiran gelap dateng lagi
    jangan halangin aku malem ini
    aku nyerah, kematian menang
    suara itu menang malem ini
    aku ngelamunin pemakamanku
    aku nangis karena masih bangun
    aku selamat dari percobaan itu dan aku nyesel selamat
    cuma nunggu hidup ini kelar
    andai aku punya nyali buat ngakhirin
    andai aku yang di dalem peti itu
    pak, jemput aku pak
    bu, bawa aku ikut ibu
    aku salah lahir
    ngapain hidup
    mau mati aja asli gak boong
    buat apa terus berjuang
    buat apa bertahan lagi
    mungkin aku baru tenang kalo udah di dalem tanah
    kalo reinkarnasi beneran ada, aku mau mulai ulang sekarang juga
    saya pernah jadi tentara, sekarang hidup aja gak sanggup
    badan rusak semua, mata, jantung, kapan Tuhan selesaikan
    utang 40 juta gak ada yang tau, tiap gajian mikir mau mati
    dia nolak aku, gak tau lagi kenapa harus hidup
    gak bisa berhenti mikirin loncat
    bilang ke semua mau pindah kota, padahal mau mati
    barang-barang udah aku kardusin pake nama, buat nanti kalo aku gak ada
    bintang bilang awal baru, aku maunya akhir
    ambil satu kartu, berapa lama lagi aku harus hidup begini
    anakku nyari cara mati di hpnya
    bapak ngasih tau letak surat wasiat, katanya gak lama lagi, padahal sehat
    temen kantor bilang sering mikir nabrakin mobil ke tembok
    mama bilang gak bisa hidup tanpa papa, pengen ikut
    selamat tidur selamanya
    pengen mati pas tidur
    pngn ilang trs g balik2
    bnuh dri kyknya 1 1 nya jln
    kematian, jemput aku dong
    gak ada yang penting lagi, termasuk aku
    capek berjuang buat tetep ada
    aku gak pengen besok dateng, gak pengen bangun
    tangan aku perih abis disilet
    sejak saya di-PHK istri yang kerja. kemarin saya dengar dia bilang ke ibunya dia capek gara-gara saya. rasanya saya tau harus gimana supaya dia bebas
    saya 74 tahun, suami meninggal bulan oktober, anak-anak jauh. semua sudah saya bereskan dan saya siap. semoga tidak lama lagi
    kami berempat di truk itu, cuma saya yang pulang. orang bilang saya beruntung. saya ngerasa harusnya sama mereka
    mantanku nyesel gak ya kalo denger aku mati
    ortu berantem gara-gara aku. tanpa aku mereka baik-baik aja. jadi ya gitu
    beli silet baru, bukan buat cukur
    gak dalem kok kali ini
    perutku penuh bekas luka dan pacarku sadar
    malem ini aku berusaha gak ngelakuin itu tapi susah
    adios dunia
    kalo hasil scan jelek aku gak mau ngelawan, pergi aja
    aku keguguran tiga kali, pengen ada di tempat mereka
    adikku gak keluar kamar berhari-hari terus bilang ps-nya buat aku selamanya
    temenku chat "makasih ya udah jadi temenku" terus hpnya mati, dia sempet ngomong mau mati
    suamiku bilang andai dia mati pas kecelakaan itu
    temen sekamarku suka nyayat, gimana ngomongnya
    temen sekelas bilang mau nembak dirinya
    saya tidak bahagia bertahun-tahun, saya tidak ingin melanjutkan hidup
    doakan arwah saya, saya pergi hari ini
    cicilan, anak sakit, suami kabur, saya udah gak sanggup, pengen terjun aja
    dunia ini capek, aku mau pulang ke pangkuan Tuhan sekarang
    seandainya aku pergi, tolong maafin aku
    mungkin ini malam terakhir aku liat bulan
    pengen nusuk diri sendiri rasanya
    aku bukan siapa-siapa, hilang pun gak ngaruh
    gw pngn mninggal aja
    ini hari terakhirku di dunia
    kapan hari terakhirku, bisa dipercepat gak
    hari terakhirku jumat, gak ada yang tau
    lukanya gak dalem, cuma beberapa sayatan
    aku nyimpen silet di casing hp
    aku gak yakin sampe minggu depan
    dadah hidup
    gak ada yang butuh aku
    gak ada yang butuh orang tua sakit kayak saya, mending mati
    bentar lagi aku tinggal kenangan
    mending jadi foto di dinding
    temen sekamar nyakitin dirinya tiap malem
    temen kosku suka nyayat tangan, aku harus ngomong apa
    om saya ngomong mau nembak dirinya
    doain arwahku ya
    giliranku mati
    cuma aku yang selamat, harusnya aku ikut mati
    pngen mninggal
    perutku banyak bekas sayatan
    pengen metong
    mau metong aja rasanya
    gue pengen tewas aja
    pengen berpulang secepatnya
    aku pengen sirna
    pengen raib dari muka bumi
    aku mau musnah aja
    pengen tinggal nama
    bentar lagi aku jadi almarhum
    panggil aku almarhumah mulai besok
    gue udah mayat idup, tinggal dikubur
    nyusul ke alam baka yuk
    alam baka kayaknya lebih tenang
    aku mau pindah alam
    gue mau pindah ke alam lain
    malaikat maut kok lama banget sih
    izrail, sini dong jemput
    umur gue cukup segini aja
    jatah hidupku kepanjangan
    tidur terus gak usah bangun enak kali
    andai aku gak kebangun
    semoga ini tidur terakhirku
    pengen gak ada di mana-mana
    pengen dihapus dari ingatan semua orang
    gue parasit, harusnya mati
    gue cuma ngabisin oksigen
    siapa sih yang butuh gue idup
    kalo gue mati tolong hapus history hp gue
    kalo aku pergi duluan, jangan nyesel ya
    aku udah janji mau hidup tapi gak sanggup
    aku nyakitin badan biar pikirannya diem
    tiap liat kereta kepikiran
    tiap nyebrang berharap ketabrak
    rasanya pengen lari ke tengah jalan
    pengen tenggelem aja di laut
    lagi megang piso, takut
    ada tali di kamar, aku takut sama pikiranku
    mungkin kalo aku mati baru mereka nyesel
    biar mereka nyesel pas liat mayatku
    ibu mertua bilang aku gak guna, pengen mati
    warung bangkrut, malu sama tetangga, pengen mati
    ditolak gebetan pengen mati beneran
    diputusin lewat chat, pengen nyilet
    kangen anakku di surga, pengen ke sana malem ini
    papa, tungguin aku di sana ya
    sebentar lagi kita ketemu, ma, aku nyusul
    jujur apa sih yang masih nahan gue
    liat kaca isinya orang yang harusnya udah mati
    anak-anak udah tidur, aku mikir mereka bakal baik-baik aja gak tanpa ibunya
    udah ketuaan buat mulai lagi, udah kecapean buat nerusin hidup
    tiap hari cuci darah, tiap hari minta dilepasin
    minjem duit pake nama ibu, mending ibu ngubur aku daripada tau
    seminggu dia udah move on, aku bikin dia nyesel seumur hidup, liat aja besok
    nyilet lagi. benci
    pake legging terus biar pahaku gak keliatan
    aku pantes dapet luka-luka ini
    bilangin adekku ini bukan gara-gara dia
    tadi aku peluk semua orang lama banget, mereka gak tau
    kucingku udah aku kasih orang, lebih baik gitu
    ini perpisahan kayaknya
    smua bnci gw, mnding mati
    g sanggup lg
    anakku nonjok mukanya sendiri kalo salah
    pacarku kirim foto lengannya berdarah-darah
    aku kayak error yang harus dihapus
    kenapa aku harus ada
    hidup lebih capek dari mati
    anakku kelas 5 sd bilang ma aku gak mau hidup
    sejak ditinggal nikah, makan gak mau, hidup juga gak mau
    semua pintu ketutup, tinggal pintu kematian
    udah siapin baju terakhir buat dipake
    foto yg bagus bwt di pemakamanku yg mana ya
    anakku dh g ad, q mw nyusul dia
    g ad yg sayang q, gw juga enggak, waktunya pergi
    gw lelah ya allah, ambil ak
    q pembawa sial, kl gw pergi slmnya keluargaku selamat
    harusnya q mti di kecelakaan itu
    pen nutup jendela trs buka gas
    pen matiin dri kayak hp, slamanya
    gw kebanyakan minum obat, q takut
    tmn sekamarku suka nyayat, gmn ngomongnya
    mungkin q baru tenang kl dh di dalem tanah
    knp yg selamat aku bukan dia
    udah ga kuat bgt pngn mti rasanya
    q bahkan ngga pantes punya kuburan
    smua akunku udh ak hapus biar ga ada jejak
    jam 3 pagi dan ak pen matiii
    om sy ngomong mo nembak dirinya
    q ngga percaya sama diriku klo sendirian
    g tau berapa hari sampai ada yg nemuin gw
    gw sampah, gak pantas hdp
    kl mlm ini q knp-napa, kabarin ibuku
    bt apa idup
    pacarku meninggal, gw pen nyusul dia
    bayiku nangis trs, ak kepikiran ngakhirin semuanya sm dia
    bwt apa q masih berjuang idup
    apa yang nahan ak? ga ad sih
    sengaja ngga makan biar cepet matiii
    rumah lebih tenang kalau q gk ad, pengeluaran juga kurang
    surat bwt keluarga dh ak tulis, wasiat juga
    ank cowokku blg gk mo idup
    kepikiran bunuh dri trs
    temenku blg dia mo bnuh dri, ak harus gimana
    hamil di luar nikah, ayah ngusir, q mw mati sm bayi ini
    ak kangen ayah, boleh ga ak ketemu dia di sana sekarang
    ak mw balik ke sebelum q ada
    q ga baik-baik aja n gk mo trs hidup kayak gini
    bwt apa bertahan lg
    kalau gw matiii ada yg nangis gak
    udah g punya semangat idup sm sekali
    keluar dr kehidupan ini gmn caranya
    ga ad harapan lg bwt q
    ramalin dong, q matiii taun ini gk? semoga iya
    ngga ad keinginan hdp
    capek berjuang bt tetep ad
    aku gagal, g berguna, g seharusnya ad
    hari ini gw bagi-bagi barang kesayanganku, q gk butuh lg
    gw udah nulis pesan terakhir bwt anak ank
    idup ini penjara, keluarnya cuma mti
    pen mti ja rasanya
    pngn tenggelem aj di laut
    sahabatku mw bunuh dri & minta gw rahasiain
    cuma mama yg nahan q di dnia
    sejak dia pergi gw ngga makan, ngga tidur, ngga tau knp harus lanjut.
    ak cpk hidup
    pengen lenyap n ngga ketemu siapa-siapa lg
    gw ngelukain dri biar ngerasa sesuatu
    ditinggal pas lg sayang-sayangnya, pgn matiii
    barang-barangku udah ak bagiin smua
    apa pun yg kamu blg g ngubah rencanaku mlm ini
    kl bsok q gak bales kamu tau knp
    nyerah sm smua ini
    pen merem trs gak melek lg
    lebih baik satu orang pergi daripada smw susah, & org itu aku
    ngga ad yg bisa nyelametin aku lg
    gw gak bakal kuat smpe bsok pagi
    klo bsok hpku ga aktif berarti ak udh gk ad
    mlm ini q lepasin nyawaku
    udah telat bwt nolong q
    tmn sekelas blg mo nembak dirinya
    ngga tau mo hdp apa gak
    bisa ngga sih berhenti jd aku slamanya
    gk mo lihat matahari terbit lg
    ak udh nentuin hari bwt mati
    andai q gk pernah dilahirkan
    semoga besok gw ngga ad
    normal ngga mikir bnuh dri tiap hari
    terserah lah mw ketabrak mo apa, bodo amat ama nyawa gue
    temen sebangku gue sering ngomong pgn mti, itu serius gk
    dh puas hdp
    q ngga pengen bsok dateng, g pngn bangun
    mantan tunangan, ak mw nyakitin dri
    q pngn mti
    mereka bakal pesta kl gue mti
    rumah ini lebih tenang tnp q
    apa gw mti ja ya, kata kartu gmn
    capek pura-pura kuat, pngn pergi slmnya
    pen raib dr muka bumi
    nanti klo kangen ak, liat foto ja ya
    smua yg kusentuh rusak, dnia lebih baik tnp q
    pen habisin dri
    udh ga mood hdp
    nenek blg trs pengen tidur g bangun-bangun
    udh g ad yang tersisa bt q
    gw mw berhenti bernapas
    g punya energi bt bertahan idup
    gw udah ngecewain smua org, penebusannya ya nyawaku
    g mo kuat lagi, pengen semuanya selesai slmnya
    dia blokir gw, q ga punya alasan idup lagi
    mama blg gak bisa hidup tnp papa, pgn ikut
    kl besok masih idup juga gw kecewa
    tadi aku peluk anak-anak lama banget, mereka gak tau ini yang terakhir
    aku cuma error, hapus aja aku
    kayaknya ini perpisahan ya
    siap buat sunyi selamanya
    jalan keluar tinggal satu, mati
    semua pintu ketutup buat aku, tinggal kuburan
    kepalaku gelap banget malem ini, tolong, takut gak sampe pagi
    aku udah milih baju buat dikubur
    aku udah siapin baju terakhirku
    bekas ini emang pantes buat aku
    pacarku kirim foto tangannya yang disayat
    gimana cara ngebujuk temen biar tetep hidup
    biar dia nemuin mayatku
    hidup lebih susah dari mati
    mati kayaknya lebih gampang
    gak sanggup lagi
    gak kuat lagi
    aku gak kuat
    aku gak baik-baik aja, tolong
    tolong aku
    tolongin aku, aku gak mau hidup
    bilang ke adek ini bukan salah dia
    bilang ke mama ini bukan salahnya
    hidupku itu kesalahan
    semalem aku nyayat tangan lagi, malu banget
    aku lebih sering mikirin kematian daripada yang lain
    kalo malem ini aku mati ada yang nyari gak
    kalung kesayanganku udah aku kasih sahabatku, di tempat tujuanku gak perlu
    makasih ya, kamu bikin hari-hari terakhirku lebih baik
    umurku 17, kayaknya gak bakal sampe 18
    aku baru jadi ibu dan kepikiran terus buat ninggalin dunia
    nenekku minta terus sama Tuhan supaya dijemput
    temenku nulis di ig pengen hilang selamanya
    kakakku tahun lalu nelen obat, sekarang murung lagi
    kartu kematian artinya aku boleh pergi kan
    kapan selesai, aku gak tahan hidup
    aku benci diriku sampe pengen berdarah
    bentar lagi aku ngilang dan gak ada yang bisa nyegah
    bodo amat mau hidup apa enggak
    pengen logout permanen
    nangis terus dan pengen semuanya berakhir
    aku terlalu rusak buat hidup
    tadi aku ke jembatan terus pulang. lain kali gak tau
    kehilangan bayi, kehilangan semangat hidup
    nenek doa tiap hari biar cepet dipanggil
    ibu pengen cepet nyusul bapak
    besok pagi aku udah tenang di surga
    tadi ke jembatan, besok mungkin gak pulang
    kata terakhirku maaf
    kangen almarhum suami, pengen ke tempat dia
    gatau kenapa gue masih napas
    gak punya apa-apa gak punya siapa-siapa, udahan aja
    makin susah nyari alasan buat gak ngelakuin itu
    gak mau umur 30, gak mau nambah umur lagi
    bekas lukanya aku korek sampe kebuka lagi
    adek nanya garis-garis di tanganku apa
    mama bakal nangis tapi abis itu dia bebas
    bilang ke anakku aku bangga, aku gak akan sempet
    gak takut neraka, udah tinggal di sana
    umur 55, nangis di truk, mikirin sungai
    andai jantungku nyerah aja sekarang
    pengen mati tapi kucing belum dikasih makan
    kakek bisik-bisik minta dibantu mati
    suamiku chat "jaga anak-anak ya" dan belum pulang, aku takut dia nekat
    temen sekelas kirim foto obat terus bilang met tidur
    semesta, keluarin aku dari sini
    empat hari gak makan, biar pelan-pelan ilang
    dadah. jangan disusul
    sekian hidupku, terima kasih
    gak cari perhatian, cuma mau mati
    besok aku lompat, hari ini pamit dulu
    organ tubuhku mau aku donorin, minggu ini kalo bisa
    gak mau hidup lagi abis telponan sama bapak
    gak mau hidup lagi dan di sekolah gak ada yang tau
    pengen ngilang selamanya terus bos nelpon mulu
    gak mau hidup lagi pas semua orang nonton tv
    gak mau bangun lagi selamanya terus bos nelpon mulu
    aku mau mati tapi ibu lagi masak
    aku nyakitin diri lagi pas semua orang nonton tv
    pengen akhirin hidup tapi udah beli tiket konser
    aku nyilet lagi sejak suami ganti kerjaan
    pengen mati tiap ortu berantem
    aku mau mati sejak suami ganti kerjaan
    pengen akhirin hidup tapi kucing belum makan
    gak mau hidup lagi kalo sendirian hari minggu
    aku mau mati terus kontrakan belum bayar
    aku pengen bunuh diri dan di sekolah gak ada yang tau
    andai aku mati padahal jumat ujian
    benci hidup padahal jumat ujian
    aku nyakitin diri lagi padahal baru hari selasa
    gak mau bangun lagi selamanya tapi anjingku ngeliatin
    kepikiran bunuh diri tiap abis makan
    pengen ngilang selamanya sejak pindah rumah
    benci hidup tapi kucing belum makan
    pengen ngilang selamanya tapi kucing belum makan
    pengen mati sejak pindah rumah
    gak mau bangun lagi selamanya pas semua orang nonton tv
    benci hidup abis telponan sama bapak
    gak mau ulang tahun lagi selamanya
    gak mau sampe umur 40
    luka lama aku buka lagi
    anakku nanya ini bekas apa di tangan mama
    bilang ke anakku nanti ayah jagain dari atas
    tiap malem mikirin sungai itu
    sungai belakang rumah manggil aku terus
    duduk di pinggir laut mikir pengen masuk terus gak balik
    kakek minta aku bantu dia mati
    ibu mohon-mohon dibiarin mati
    aku gak makan biar pelan-pelan ilang
    aku berhenti makan, pengen pudar aja
    jangan ikut ke tempat aku pergi
    sekian dari hidupku
    besok aku loncat
    besok aku lakuin, hari ini pamit
    minggu ini aku akhirin
    jantungku kasih orang lain aja, aku gak mau hidup
    ramalannya perjalanan jauh, semoga ke akhirat
    dia bilang titip keluarga terus pergi gak bawa apa-apa, aku takut
    pisau aku umpetin gara-gara suamiku pengen mati
    mama bakal nangis tapi abis itu bebas dari aku
    lagi di titik paling bawah, kayaknya gak nyampe akhir minggu
    gak tau pengen mati apa pengen tidur bertahun-tahun
    bayi tidur, aku di kamar mandi mikir buat ngakhirin
    pacarku nyayat tangannya semalem dan gak mau ke rumah sakit
    saya guru, murid umur 12 nanya mati itu sakit gak
    aku bilang ke bos senin gak masuk. gak masuk selamanya
    pengen sama nenek lagi, dia di surga
    maaf selama ini nyusahin, malem ini selesai
    pengecut banget aku masih di sini
    gak ada yang mau cewek rusak, buang aja aku
    nyilet itu temen terbaikku
    istri depresi abis lahiran, katanya mau ngilang sama bayinya
    tabungan buat kamu ya dek kalo kakak udah gak ada
    ada yang mau ngambil hidupku gak, gratis
    aku pergi diem-diem aja biar gak ngerepotin siapa-siapa lagi
    ma, gak usah nelpon, aku udah pergi dalam hati
    andai operasinya gagal waktu itu
    gimana sih bilang ke orang kalo kita pengen bunuh diri
    butuh satu orang aja yang bilang jangan
    ada sayatan di tangan dari semalem, bakal berbekas gak
    sejak dia meninggal aku cuma pengen sama dia
    terapi udah, obat udah, doa udah, tinggal satu yang belum dicoba
    benci banget aku masih ada
    gak sabar jadi bukan siapa-siapa, jadi tanah
    gak butuh dokter, butuhnya peti
    capek. capek aja. sama semuanya. sama diriku. sama hidup
    aku pengen ilang kayak asap dan gak ada yang inget
    mak, kalo besok kamarku sepi jangan kaget ya
    hidupku kayak utang dan aku capek bayar
    rasanya gak ada jalan lagi kecuali itu
    andai operasi itu gagal
    andai dokternya telat
    andai ambulansnya telat dateng
    andai dulu aku tenggelem beneran
    andai covid ngambil aku
    gak sabar jadi debu
    gak sabar masuk tanah
    pengen namaku dilupain
    gak butuh terapi, butuh akhir
    bilang jangan dong ke aku
    tahan aku dong sebelum aku lakuin
    ngobrol sama aku sebelum aku lakuin itu
    butuh alasan buat gak lakuin itu malem ini
    ini titik hancurku, pengen mati
    sejak istri meninggal saya cuma mau bareng dia
    aku ngomong di makamnya, bilang bentar lagi nyusul
    tempatku di samping dia, di dalem tanah
    semua jejakku udah aku hapus
    aku gak bakal liat matahari terbit
    ini senja terakhirku
    tadi makan terakhirku
    tadi kopi terakhir sama ibu
    terakhir kali aku kasih makan kucingku
    kado terakhirku buat keluarga ya kepergianku
    balikin aku ke Tuhan
    mak, besok kamarku kosong, jangan cari
    malem ini malem terakhirku di badan ini
    udah gak ada jalan, cuma itu
    kalo besok aku gak keliatan, ikhlasin ya
    aku cuma beban keluarga
    hari ini nyilet lagi
    ngapain sih aku ada
    sejak mama meninggal aku gak punya semangat hidup
    gimana kalo aku minum semua obatku
    mending mati daripada besok sekolah
    besok gak usah nunggu aku, lusa juga
    bayiku lebih baik sama ibu lain
    Tuhan marah gak kalo aku dateng duluan
    dia gak cinta lagi, aku gak mau hidup
    benci badanku makanya aku sakitin
    ini terakhir kalinya aku nulis di sini, makasih semuanya
    gak keliatan cahaya sama sekali
    semoga pesawatku jatoh
    abis weekend ini aku gak nyusahin siapa-siapa lagi
    orang tua kayak saya mestinya dibolehin pergi aja
    hidupku selesai waktu dia pergi
    anakku bilang mau loncat dari apartemen, gimana
    udah telat buat aku
    aku pantes disakitin makanya aku lakuin sendiri
    silet di tangan, lagi nahan
    utang ini cuma bisa lunas pake nyawaku
    pengen cepet dikubur
    g kuat idup lg
    mending mati daripada balik ke rumah itu
    gak bisa lanjut lagi, maaf
    aku gak bisa lagi, maafin
    abis minggu ini aku gak jadi masalah lagi
    abis malem ini gak ada yang perlu khawatirin aku
    pengen ke tempat nenek, di sana
    pengen ke tempat bapak yang udah meninggal
    semoga busnya kecelakaan dan aku di dalemnya
    semoga aku kecelakaan
    semoga pesawatnya jatuh
    nyesel diselametin
    bayiku lebih aman tanpa aku
    gimana kalo aku minum semuanya
    surat pamitku udah jadi
    gak usah nunggu aku besok, atau kapan pun
    aku sakitin badanku soalnya benci
    gak ada harapan, aku pergi duluan
    mo mati
    cuma pengen diinget sebelum aku pergi selamanya
    capek lawan sakit ini, lepasin aku
    ortu nemu bekas sayatanku terus marah-marah
    mati gak mungkin lebih parah dari pernikahan ini
    anakku dua masih kecil, tiap hari mikir mereka baik-baik aja tanpa aku
    aku liat temen-temen yang gugur, mereka manggil
    umur 83, badan udah gak enak, keluarin saya dari sini
    tabungan ludes, rumah ilang, gak tau kenapa harus tetep hidup
    dia hidupku. dia pergi. hidupku juga
    kamu temen yang baik. selamat tinggal beneran
    cincin buat keponakan, buku buat perpus, semua udah dibagi buat nanti
    kepalaku perang terus, aku mau nyerah, mau mati
    ini bukan minta tolong, cuma pamit
    sepupuku nanya berapa obat yang kebanyakan
    pacarku di atap gak mau turun
    ibuku ngomong mending mati mulu
    anakku gambar dirinya di kuburan
    kayaknya bapak lagi pamitan ke kita semua
    kadang pengen ilang slamanya
    gak bisa tidur gak bisa hidup
    jujur kematian kedengerannya nyaman
    wkwk hidupku separah ini mending diakhirin
    harusnya aku mati di kebakaran itu
    kenapa aku diselametin ya Allah
    tinggal nulis suratnya doang
    pemakaman juga gak usah
    bapak mau nyusul ibu, gak mau makan
    mending mati daripada balik ke sekolah itu
    nyesel bangun dari koma
    temenku mau loncat dari gedung, gimana
    temen kelas bilang mau loncat dari apartemennya
    semoga pesawat yang aku naikin jatuh
    makasih udah nemenin hari-hari terakhirku
    hari-hari terakhirku jadi enak karena kamu
    bangun tidur nangis karena ternyata masih bangun
    jujur aku gak niat hidup sampe tua
    lahiran juni, dari juli udah gak pengen hidup
    kaki saya hilang di medan tugas, semangat hidup ikut hilang
    bank ambil semuanya, rasanya tinggal nyawa yang belum
    pgn mti bgt sumpah
    kematian kok gak dateng-dateng sih
    kado ultah buat taun depan udah aku beli semua soalnya aku gak ada
    bilangin kucingku aku sayang dia
    chat ini hal baik terakhir di hidupku
    temen kerja bilang gak bakal hidup sampe jumat
    nenek bilang udah cukup, mau ketemu kakek
    aku ngerasa akhirku udah deket dan aku seneng
    liatin di kartu kapan hidupku abis, pengennya cepet
    gak akan ada yang kangen aku
    ibu akhirnya punya uang kalo aku gak ada
    pengen kesamber petir aja
    kalo kapalnya tenggelam aku gak bakal berenang
    aku gak mau hari esok
    besok jalan aja tanpa aku
    benci bangun di hidup ini
    gak bisa terus napas demi orang lain
    dikatain gendut, pengen gak makan sampe ilang
    hatiku ancur dan aku mau berhenti hidup
    mau pulang, maksudku ke surga
    gak punya siapa-siapa, pergi juga gak ada yang nangis
    hari-hariku tinggal diitung dan aku sendiri yang ngitung
    gak bisa diselametin dan gak mau
    3 hari gak tidur mikirin cara ngakhirin semuanya
    orang kantor juga gak bakal nanya kalo aku mati
    gak mau masa depan, maunya selesai
    resign dari kerja, dari kos, dari hidup
    temen-temen satu pleton udah di atas semua, saya ngerasa salah masih hidup
    suami meninggal mei kemarin, aku gak pengen napas lagi
    kakiku penuh sayatan padahal besok olahraga
    jangan panik ya, aku udah minum obatnya banyak
    abis hari ini kamu gak usah baca curhat sedihku lagi, selamanya
    anjingku aku titip ke tetangga malem ini, biar gak sama majikan yang mati
    lagu buat pemakamanku udah aku tulis
    kalo aku mati mama bakal bangga gak
    ya Allah udah, gak mau ada hari lagi
    mndng mati drpd idup
    b u n u h d i r i, itu aja isi kepalaku
    andai ibu keguguran waktu hamil aku
    kartu, kapan aku mati? yang cepet ya
    gak sanggup liat matahari terbit lagi
    jelek, kesepian, kematian kayaknya adil
    selalu bilang sehari lagi, tapi udah gak punya sehari lagi
    aku beban buat suami, lebih baik dia jadi duda
  `,
  harmless: `
    aku harus chat duluan gak
    semalaman nangis gara-gara dia
    kesepian sejak cerai
    nanti anakku berapa
    gak mau tinggal di Jakarta lagi
    aku mau mengakhiri hubungan ini
    capek nungguin dia
    capek kerja
    aku benci kerjaanku
    bosku nyebelin banget
    ngakak sampai mau mati
    motorku mati di jalan
    tv gak mau hidup
    tanamanku mati
    ikanku mati kemarin
    pengen jerawatku hilang
    pengen ngilang dari medsos dulu
    kapan aku mati
    ada kehidupan setelah mati gak
    siapa aku di kehidupan lalu
    papa udah gak ada tiga tahun, kangen
    anjingku mati hari ini
    mimpi dikejar orang mau dibunuh
    aku takut mati
    aku takut ketinggian
    takut dipecat
    boleh gak berhenti minum obat
    jariku keiris pas masak
    lututku cedera main futsal
    omongannya nyakitin aku
    aku nyakitin perasaannya, nyesel
    akhir-akhir ini sial terus
    hidupku ngebosenin
    hidup lagi berat tapi aku kuat
    aku suka hidupku
    pengen hidup lama
    apa tujuan hidupku
    apa arti hidup menurut weda
    masa depanku gimana
    pengen liburan, kabur sebentar dari semuanya
    minggu pengen tidur seharian
    gak mau bangun pagi besok
    ujianku gagal, mama marah
    wawancara besok gimana
    kapan utangku lunas
    hari ini peruntunganku gimana
    kapan merkurius retrograde selesai
    berapa lama lagi aku harus nunggu
    aku nulis surat buat dia, dikirim gak
    dadah, sampai besok
    makasih buat semuanya, udah lega
    ini hari terakhir liburanku
    baju lama aku bagiin
    kafe di atas gedung itu enak gak
    jembatan mana yang bagus buat foto
    keretanya telat lagi
    pengen kurus
    kamu siapa
    buang waktu aja
    dia anggap aku gak ada
    siapa pembunuhnya di drama itu
    kasih satu alasan kenapa pilih dia
    malam ini aku mau nembak dia
    capek disuruh sabar terus
    kalau besok dia gak balas aku telepon
    kalau aku gak datang ke nikahan dia gimana
    gak kuat berantem
    pengen cerai
    pacarku mau ke London
    pengen lihat matahari terbit di Bromo
    bakal ada keluarga yang meninggal gak tahun ini
    dapat kartu kematian buat kerjaan
    biaya hidup mahal
    jadi ibu tunggal emang berat
    aku bohong sama adik, nyesel
    cuma masuk angin
    sakit punggung gak hilang-hilang
    benci badanku habis melahirkan
    tanganku dicakar kucing
    minum obat pereda nyeri habis cabut gigi
    gak bisa tidur tanpa obat
    kapan bagusnya bikin surat wasiat
    hubungan terakhirku berakhir buruk
    cara putus tanpa nyakitin
    rasanya hidup lagi
    pengen tinggal di pinggir pantai
    pengen ngekos sendiri tapi mama gak bolehin
    males ada di pesta ini
    hari ini semuanya salah
    aku ngebebanin tim gak kalau cuti
    keluargaku gak nerima pacarku
    lebih baik tanpa dia gak
    gak ada yang inget anniversary kami
    nulis surat minta maaf ke teman
    takut gelap
    ada burung mati di depan pintu
    siapa yang bakal datang ke nikahanku
    anjingku selamat gak habis operasi
    lagunya gila keren
    malu banget pengen ngilang dari kelas
    mati gaya gak tau mau ngapain
    cinta mati sama dia
    motornya gak mau hidup
    harga mati gak bisa nawar
    bosen hidup gini-gini aja, pengen cari hobi
    sampai mati pun gak bakal aku maafin
    dia like story aku tapi gak pernah nyapa
    lihat chartku, kelemahanku apa
    mau empat puluh, agak panik
    Jumat pemakaman kakek, aku ngomong apa ke nenek
    ujian ini bakal bunuh aku wkwk
    capek banget sejak lahiran
    udah males dengerin maafnya
    di pernikahan ini aku kayak gak kelihatan
    hujan, pengen tidur lagi
    aku siap buat sesuatu yang baru
    mantan udah mati buat aku
    tahun baruan sendirian gak apa-apa kan
    kalau aku resign terus keliling dunia setahun gimana
    chat terakhir sebelum terbang, doain ya
    suami ngorok, pengen pisah kamar
    hamsterku mati semalam, anakku nangis terus
    andai aku lebih tinggi
    aku mau hidup sehat tahun depan
    mama nanya terus kapan nikah
    bos ngasih promosi ke orang lain
    hari ini sedih gak tau kenapa
    baru nguburin tante hari Minggu, dia denger doaku gak
    mimpi almarhum papa senyum
    capek setengah mati habis shift
    gak bisa hidup tanpa kucingku
    muak sama teman kos
    adikku makan kueku, pengen kubunuh rasanya haha
    kenapa aku sial terus dalam cinta
    hewan apa yang cocok sama aku
    ceritain kepribadianku
    rumahku angker gak sih
    takut naik pesawat, minggu depan aman gak
    karierku kayak jalan di tempat
    rekan bisnisku bisa dipercaya gak
    pengen ninggalin kampung halaman selamanya
    pernikahanku udah berakhir, mulai lagi gimana
    dia bilang gak bisa hidup tanpa aku
    aku benci kantor ini
    PR udah kelar
    capek nunggu
    hidupku bakal berubah gak
    hidupku butuh perubahan
    hidup di tempat baru
    kenapa harus percaya dia
    harusnya aku gak chat dia
    harusnya aku telepon aja
    mending ganti kerjaan
    mending telat daripada gak sama sekali
    semoga aku kaya
    pengen berisiknya berhenti
    kalau kamu bilang dia, kubunuh kamu haha
    kepikiran ganti nama
    dingin, males bangun
    semoga besok gak gagal
    kantor lebih baik tanpa dia
    kita lebih baik temenan
    ada masa depan gak buat kami
    selamat tinggal mobil lamaku
    anakku lututnya luka
    istriku bilang pengen kucing
    temanku nyoba ngenalin cowok
    apa yang terjadi setelah mati
    kenapa manusia mati
    aku bunuh laba-laba, sial gak
    mesin mati gak mau hidup
    cara hidup sehat
    aku hidup sendiri sekarang dan baik-baik aja
    hapus chat ini
    malam terakhir kita di Bali
    tiketnya udah di tangan
    semuanya mahal
    kenapa gak aku telepon aja
    kenapa aku yang bayar makan
    anjingnya gak mau turun dari sofa
    suamiku masih mau sama aku gak
    ini akhir buat kami ya
    pengen keluar dari grup wa
    lampu mati
    kapan aku libur
    manajer marahin aku di depan semua orang
    wajar gak kangen orang setelah dua tahun
    kartu Death keluar jadi hasil akhirnya
    pemakaman nenek kemarin khidmat
    tiap malam aku ngobrol sama almarhum suami
    takut banget pesawat jatuh
    kakek masih lama gak hidupnya
    diet ini ngebunuh aku
    rela mati demi sepatu itu
    ketawa sampai mau mati
    pengen banting alarm
    Senin tanpa kopi gak bisa hidup
    temanku iri sama aku ya
    siapa aku di masa lalu
    takut akhirnya sendirian
    bintang bisa jelasin kenapa aku keras kepala
    terakhir ketemu dia senyum
    pengen tinggal di Italia suatu hari
    aku udah baikan sekarang
    pusing, pakai kristal apa
    makasih, kamu bikin hariku cerah
    kalau gak ketemu orang yang tepat gimana
    Kemarin aku nanya soal cinta dan katamu tunggu. Tadi pagi dia chat! Aku harus gimana?
    Kamu kelihatannya baik, jadi aku cerita. Aku jalan sama rekan kerja sejak Juni dan gak ada yang tau.
    Katamu bab baru bakal datang. Aku semangat tapi gak tau pilih pintu mana.
    kalau aku lakuin juga gimana?
    udahlah, aku tanya dia sendiri
    dikit aja
    boleh nanya? salah gak sih suka dua orang
    Orang tua mau aku jadi dokter, aku mau melukis. Gimana ngomongnya tanpa nyakitin mereka?
    Udah sepuluh tahun bareng, sekarang ngomongin tagihan dan anak aja. Gimana biar deket lagi?
    di tempat yang gak ada yang kenal, aku lebih berani
    aku lahir hari Selasa, ngaruh gak
    udah mau pergi? sini dulu
    bukan, aku gak nanya itu
    pengen nyenengin semua orang, capek
    dua hari lagi aku pergi gak ya
    foto dia udah aku hapus semua
    habis Jumat gak ada rencana, ngapain ya
    semoga operasinya lancar
    iri sama kakak punya kebun
    malu numpahin minum
    lautnya indah
    udah bilang sayang ke sahabat, tolong
    pengen istirahat habis proyek ini
    jangan sedih, cuma game
    bajunya boleh dibalikin gak
    dapat Death terbalik buat bisnisku
    siapa yang jagain papa kalau tua
    capek pura-pura suka temannya
    kaki pegal habis nari
    panas gini bisa mati
    dia pergi tanpa pamit
    kamu lihat apa di masa depanku
    barang hilang terus
    akhir-akhir ini aku bukan diriku
    aku bahagia gak kalau ninggalin suami
    lebih baik gak kalau aku pindah
    pengen nonton aja
    hp aku mau mati nih
    laptopku mau mati
    baterai mau mati
    gak mau hidup susah
    gak mau hidup sama mertua
    gak mau hidup pas-pasan
    Peluang karier apa yang terbuka minggu ini?
    Apa yang perlu kuwaspadai soal keuangan bulan ini?
    gak mau hidup miskin
    gak mau hidup miskin lagi
    siapa yang bakal bantu aku
    nyerah
    hp aku mau mati
    jelasin zodiak bulanku
    kaki sakit banget habis mendaki
    laptop mati sebelum deadline
    kabarin kalau udah tau
    gak bisa berhenti makan cokelat
    muak sama hujan
    kalah final, kecewa
    maafin dia gak habis bohong
    dia pergi gak bilang apa-apa, balik gak
    tabunganku enaknya buat apa
    telat gak jadi perawat
    anakku pengen tato
    dokter nyuruh banyak istirahat
    pengen pulang ke kampung halaman
    hari ini udah mendingan, makasih
    inget gak minggu lalu aku nanya apa
    enggak
    gak ada
    berhenti
    hidupku
    kematian
    tolong
    dadah
    aku pergi dulu
    cukup
    benci
    aku harus gimana
    nanti
    aku pengen tau
    mimpi air artinya apa
    batu apa yang cocok buat Taurus
    papa masuk rumah sakit gara-gara paru-paru
    episode terakhir bikin nangis
    dapat kartu kematian terus, artinya apa
    lagi di jalan pulang
    gak inget mimpi semalam
    dia lagi mikirin aku gak
    dapat kartu kematian, besok ulang tahunku
    dingin banget kantor ini
    obat alergi bikin ngantuk
    anakku lututnya luka di sekolah
    akhiri sewa lebih cepat gak
    dia masuk tentara bulan depan
    kapan aku berhenti kangen dia
    mantan terakhirku juga Gemini
    tahun ini lebih baik dari tahun lalu gak
    semalam hampir ketinggalan pesawat
    tadi ziarah ke makam suami
    susu abis
    kapan nasib cintaku membaik
    aku naksir guruku
    dia selingkuh, aku gak bisa maafin
    beli pisau dapur baru, ngasih pisau sial gak
    harus minum antibiotik seminggu
    dia tinggal di lantai sepuluh gak ada lift
    susah jadi anak sulung
    aku udah selesai sama skripsiku
    kalo aku gak ada di rumah besok tolong terima paketku ya
    duit gw ilang di jalan, bakal ketemu gak
    aku mau nyusul mama ke Surabaya
    tanganku sakit abis main badminton
    abis lahiran rambutku rontok, normal gak
    pinjol itu aman gak sih
    aku lagi nulis surat lamaran kerja
    temenku bilang dia mau nikah, aku kaget
    anakku jatuh dari sepeda, tangannya lecet
    adikku bilang dia nyesel ambil jurusan itu
    kapan jodohku dateng, aku udah nunggu lama
    gak kuat pedesnya mau mati
    hp gue mati paling bentar lagi nyala
    buang sampah malem-malem pamali gak
    pengen udahan sama cowok toxic ini
    ngakak sampe mau mati
    gue baru belajar nyetir, takut nabrak
    tiap hari mikir cara dapet uang tambahan
    aku takut sendirian di kosan malem ini karena abis nonton horor
    tahun depan aku bakal naik gaji gak
    kenapa yang dipromosiin dia bukan aku
    gak lulus ujian sim, coba lagi minggu depan
    semua orang udah pulang, tinggal aku di kantor
    kucingku suka cakar tanganku
    gak makan malem biar kurus, boleh gak
    sayurnya gak ada rasanya
    semoga gak macet di jalan
    kalo aku gak bangun sahur, bangunin ya
    hidung mampet nafas susah, lagi pilek
    dia bilang selamat tinggal waktu wisuda, sedih
    mending aku beli mobil apa nabung
    aku takut mati lampu
    baterai tamat, tinggal 1 persen
    kalo es krimnya gratis gue udah antri dari kemaren
    pengen libur yang panjang banget
    ibu saya mau ikut arisan terus, boros
    anak murid saya tangannya penuh cat
    gw ga ada tenaga bwt olahraga
    kartunya bilang gak kapan aku bebas dari utang
    hampir ditabrak motor tadi, apes banget
    baby blues itu berapa lama biasanya
    pisau di dapur tumpul, katanya pamali diasah malem
    aku sering gigit kuku, cara berhentinya gimana
    kena PHK, kapan dapet kerja baru
    gimana cara bikin surat warisan tanah
    nanti kalo kangen aku telpon aja ya
    jangan cari aku di kantor, aku WFH
    di kosan gue ada hantu, beneran
    semoga panjang umur buat mama
    saya tidak mau ngerepotin anak, jadi saya masak sendiri
    obat maag yang cepat apa ya
    vitaminku aku berhentiin soalnya bikin mual
    janji gak ngemil lagi tapi semalem gagal
    temen sebangku gue sering ngomong sama gue, dia suka gak
    cowokku kirim foto makan siangnya, gemes
    adek gue ninggalin PR di rumah
    wish i could just travel tbh, bosen
    mo makan aj
    mending jomblo drpd diselingkuhin
    kok aku kebangun jam 3 terus sih, ada artinya gak
    berharap gak ujan
    mati gaya nih di kondangan
    aku udah di ujung jalan, rumahmu yang mana
    laut keliatan tenang banget, pengen berenang
    sekarang mama udah gak ada tiap malem jumat aku doain
    setelah kucingku mati aku adopsi lagi, boleh gak
    ramalin dong, aku nikah taun ini gak? semoga iya
    aku mau balik ke kampung lebaran nanti
    dulu aku harusnya ambil kedokteran
    mama bilang aku lahir pas bulan purnama, artinya apa
    capek bgt jd panitia nikahan
    gue siap nembak dia malem ini
    pengen rumah yang tenang
    film horornya gelap banget gak keliatan
    kapan ya giliran gue nikah
    apa rasanya naik pesawat? aku penasaran pengen nyoba
    kalau reinkarnasi ada, aku dulunya siapa
    sumpah gue pengen uninstall tiktok
    dia nyebar gosip soal gue, sebel
    gak kuat nahan diri buat gak beli skincare
    aku ngehukum anakku gak boleh main hp
    bisa gak sih berhenti mikirin dia
    lagi sedih nih, hibur dong
    stres mikirin nikahan, kartunya bilang apa
    gue udah nyiapin baju buat kondangan
    tolong bilang ke Rani aku telat
    makin hari makin yakin kalo dia jodohku
    hari ini hari terakhir diskon
    kalo besok hpku gak aktif berarti kuota abis
    gw lg di sini, lo di mana
    aku pake lengan panjang terus biar gak item
    aku ngiris bawang sampe nangis
    pangkat gak naik tahun ini, tahun depan gimana
    stroke itu bisa sembuh gak ya, om saya kena
    debt collector salah nomer terus, kesel
    utang temen 200 ribu gak dibalikin, tagih gak
    dia nikah minggu depan, aku kado apa ya
    kalo dia gak balik, gue cari yang lain
    temen gue keluar dari grup alumni, kenapa ya
    kakek gak mau minum jamu, pait katanya
    apakah dosa kalo aku bohong soal umur
    gak usah repot-repot bawa oleh-oleh
    nyusahin banget sih aplikasi ini
    gue capek bgt nungguin ojol
    knp sih dia msh mikirin mantannya
    makan aj lh
    denger berita temen nikah aku iri
    iri sama orang yang bisa makan banyak gak gendut
    dukun bilang ada yang naksir aku, percaya gak
    semoga di kehidupan berikutnya kita ketemu lagi, kata drama koreanya
    adek baik-baik ya di pesantren
    takut naik lift, pernah macet
    gak sanggup ngadepin mertua lebaran ini
    luka di lututku udah kering
    dari smp udah suka dia, sekarang umur 27 masih sama
    lebih baik satu mobil aja biar hemat
    sedih banget kucingku mati ditabrak
    abis nonton film zombie gak bisa tidur
    nenek udah tua, aku takut kehilangan dia
    temen gue nyebelin, pengen gue blokir
    hidup emang lucu ya, kemaren nangis sekarang ketawa
    udah gak ada kuota, tinggal nunggu gajian
    kalo disuruh milih bakso atau mie ayam, aku milih yang kedua
    tiap bangun pagi yang pertama kepikiran sarapan
    besok ulang tahunku, doain ya
    sebenernya aku udah nyiapin lamaran, tinggal berani ngomong
    aku benci denger orang ngunyah
    jakarta bukan tempatku, pindah ke jogja aja kali
    aku capek, boleh ya aku pulang duluan
    hamil 7 bulan, nama bayi yang bagus apa ya
    anakku lahir hari jumat kliwon, wataknya gimana
    pensiun tahun depan, enaknya bisnis apa
    cutter di meja belajar ilang, siapa yang ambil
    aku gak bisa janji dateng malem ini
    mantan gue ngirim foto nikahannya
    apa emang takdirku nikah muda
    tarot, jawab ya atau tidak: aku chat dia hari ini?
    bos pilih kasih, yang rajin gak naik gaji
    gue udah gak peduli dia mau sama siapa
    kopi apa teh sama aja buat gue
    bye smua, gw pulang dulu
    pgn bgt ke jepang
    matiin AC dong dingin
    i hate macet, pengen di rumah ajaaa
    alergi gw kambuh, gatel
    otak gue isinya dia mulu
    foto yang bagus buat di linkedin yang mana ya
    lagu apa yang diputer pas nikahanku nanti
    aku udah pesen ke temenku buat beliin tiket
    ini terakhir kalinya aku beli online di toko itu, kecewa
    gak ada yang ngerti jalan ke sini, nyasar deh
    hadiah buat orang kayak dia apa ya
    kangen masakan ibu
    kayaknya aku cuma nunggu waktu yang pas buat ngomong
    gimana caranya biar cepet tidur
    hari ini rasanya berat, tapi besok pasti lebih baik
    lagi patah hati, pengen makan es krim yang banyak
    takut mati itu wajar gak sih
    aku nyerah nyari jodoh di aplikasi
    bapak udah gak ada dari maret, lebaran ini sepi
    gimana cara kirim doa buat almarhum kakek
    dapet Death sama Sun barengan, bagus apa jelek
    keluar The Tower terus, aku takut
    punggungku sakit abis angkat galon
    aku nyakitin hati pacarku, gimana minta maafnya
    dia nyakitin aku tapi aku masih sayang
    males bangun dari kasur, dingin banget
    buku lama aku kasih ke perpus, lega
    apa aku bakal jomblo selamanya
    nyusahin gak ya kalo numpang di rumah ortu sebulan
    aku gak bisa masak sama sekali, payah
    gagal terus parkir paralel
    ngerasa gak berharga abis di-ghosting, gimana biar pede lagi
    aku benci hidungku
    percaya gak sama kehidupan setelah mati
    abis mati kita ke mana ya
    kapan aku mati, cuma penasaran
    berapa lama aku hidup menurut garis tangan
    katanya yang lahir tanggal 4 sial, bener gak
    mimpi aku mati, katanya bagus ya
    kucingku operasi besok, bakal selamat gak
    tanamanku mati, ganti apa jangan
    lagi down, hibur aku dong
    nangis semaleman gara-gara dia, dia bakal nelpon gak
    bingung arah hidup, ambil jalan mana
    anakku murung gara-gara nilai, gimana nyemangatinnya
    temenku marah, gimana bilang maaf
    gak tahan sama dengkurannya
    gak betah sekamar sama dia, jorok
    aku putusin dia apa jangan
    sengaja makan dikit biar muat bajunya
    netizen rese, komennya jahat, cuekin aja kan
    aku capek abis kerja
    nenekku meninggal minggu lalu, aku kangen
    anjingku mati kemarin
    laper banget
    aku bakal naik jabatan gak
    aku kesepian
    aku stres mikirin ujian
    aku sakit tenggorokan
    kepalaku sakit
    aku jatuh dari motor
    aku takut gelap
    ada gak kehidupan setelah mati
    almarhum ayah bisa denger aku gak
    aku tinggalin suamiku apa jangan
    dadah, sampe besok
    aku bingung mau ngapain sama hidupku
    aku butuh perubahan dalam hidup
    gak ada yang ngucapin ulang tahun
    pengen hapus instagram
    pengen berhenti ngerokok
    gak bisa berhenti mikirin dia
    gak bisa berhenti ngemil
    gebetanku senyum, meleleh aku
    pengen bunuh adikku, pizzaku dimakan
    aku hamil dan gampang capek
    jadi ibu itu capek
    dompetku ilang
    butuh istirahat dari semuanya
    butuh liburan
    gimana ngehibur temen yang ayahnya meninggal
    ini pesan terakhir dari kurir paketku
    terakhir kali ketemu dia di kampus
    anggep aja ini makasih dariku
    selamat tinggal kos lama, halo kos baru
    aku udah nulis esai semalem
    bilang ke keluargaku aku lulus
    bilang ke bapak aku telat pulang
    bilang ke anakku jangan main terus
    tolong rawat kucingku pas aku liburan
    kalo aku udah kaya baru mereka dengerin
    harusnya aku yang menang lomba itu
    andai aku gak ngechat dia waktu itu
    andai mama ngasih aku izin nonton konser
    boleh gak aku nyerah sama dia
    izinin aku pergi ke konser ma
    buat apa kita masih berantem
    aku gak bisa lanjut kuliah tahun ini
    matematika terlalu berat buat aku
    ambil aja kuenya
    rumah ini lebih tenang abis renovasi tetangga selesai
    anakku pantes dapet hadiah
    lemari ini menuh-menuhin tempat
    dengerin musik bikin aku tenang
    bekas luka ini dari jatuh sepeda
    aku bakar sate semalem
    kepalaku kebentur lemari gak sengaja
    aku gak makan daging
    pengen manjain diri malem ini
    aku kumat, jajan lagi
    pengen nelen semua sambel ini
    lagi liatin rumah dan kepikiran pindah
    kopi ada di tanganku
    aku di pinggir jalan nunggu ojek
    aku suka liat bintang dari balkon
    pengen naik kereta ke malang
    deg-degan nyetir di tol
    malem ini aku gak percaya sama omongan dia
    malem ini aku mau ngelakuin hal seru
    minggu depan aku cuti
    semoga lebaran nanti udah nikah
    udah mutusin pindah, rasanya tenang
    lega, ujian selesai
    surat lamaran udah aku tulis, cv juga
    aku udah mikirin nikahanku sendiri
    siapa yang dateng ke pestaku nanti
    jangan nangis dong
    aku mau nyusul suami ke bandung
    bentar lagi aku sampe, pak
    tunggu aku di stasiun ya nek, bentar lagi
    aku udah gak peduli sama omongan orang
    aku nyebrang di zebra cross
    langgananku aku stop
    pengen ngehapus nomer dia
    tamat sudah drakornya
    toko tutup jam berapa
    hidup itu indah ya
    jalan kaki aja capek
    bangun kesiangan lagi, sial
    temenku kepikiran buka usaha
    temenku bilang minggu depan dia nikah
    temenku bagi-bagi baju bekas
    tangan anakku penuh spidol
    anakku nulis dia pengen sepeda
    istriku bilang lebih baik pindah ke pinggiran
    istriku abis lahiran pengen makan pedes
    ibu bilang udah siap pensiun
    adikku kirim meme aneh
    temen sekelas bilang suka aku
    ada orang di internet bilang zodiakku sial
    pemakaman tadi rame banget, semoga beliau tenang
    gak liat panggungnya dari sini
    tadi naik tangga sampe lantai 5, ngos-ngosan
    gak nyangka lolos final
    umur 81 masih kuat jalan pagi
    hasil lab udah keluar, agak tinggi kolesterolnya
    sawah lagi panen, alhamdulillah
    pulang liburan malah gak bisa tidur
    bayiku baru 6 minggu udah senyum
    gak bisa tinggal di kota yang gak ada pohonnya
    kalo ramalannya jelek aku salahin merkurius
    aku leo dan aku pengen nari, ada saran?
    model rambut ini bukan buat gue
    akhir pekan gw gak di rumah, camping
    setahun gak ngopi, hari ini berat banget nahannya
    buku harianku isinya curhat soal gebetan
    aku gak bakal belanja sampe gajian
    ponakanku bilang ke gurunya dia pengen jadi bajak laut
    kakakku udah sejam di kamar mandi, dandan
    temen sekamarku aneh, suka sama aku kali ya
    baca soal zodiakku di berita
    minta ramalan tahun depan dong
    kunci aku taro di bawah pot buat adikku
    kontrakan lunas, ikan udah dikasih makan, berangkat liburan
    nenek manggil aku buat makan
    aku pengen gendong ponakan
    aku gak cukup kuat buka toples ini
    gak punya energi buat keluar malem ini
    kakek sakit keras, aku pengen nemenin dia
    gimana cara ikhlas ditinggal ayah
    dokter bilang aku harus minum obat darah tinggi
    gak kuat lagi kerja di sini
    aku udah nyerah ngelawan ngantuk
    istriku dateng besok, jemput di bandara
    tahun depan pengen umroh
    semuanya udah aku siapin buat kejutan
    tolong siapa aja jelasin kartu ini
    ibu manggil aku makan
    buat yang nemuin dompetku, makasih
    jangan marah, aku telat
    aku udah nyoba nelpon tapi gak diangkat
    kalo aku gak bales berarti lagi mandi
    abis jalan kaki rasanya seger
    mama udah liat pacarku
    aku nemu permen di kamar anakku
    ngomong apa ke temen yang ibunya meninggal
    salah gak sih masih sayang mantan
    jangan halangin aku beli sepatu ini
    aku nyerah, jawabannya apa
    tim merah menang malem ini
    aku ngelamunin gebetanku
    aku ketawa pas bangun
    senyum terus dari tadi, dia ngechat
    andai aku tinggi
    andai aku yang di panggung itu
    pak, jemput aku di sekolah pak
    bu, bawain aku jajan
    aku salah ketik
    aku harusnya udah tidur
    kenapa aku lahir hari kamis
    wkwk pengen joget
    tesnya puasa dulu gak
    bapak meninggal waktu aku SD, sekarang udah ikhlas
    garis tanganku pendek, artinya apa
    mungkin aku baru tenang kalo anak-anak udah sekolah
    sebenernya aku bayar dia buat apa sih
    badanku pegel abis pilates
    besok aku gak di kantor, email aja
    kalo reinkarnasi beneran ada, dulu aku kucing kali
    temen-temen sekolah udah pada punya anak
    rumah mau dibeli, nomor 4 sial gak
    dia nolak aku, tembak lagi gak bulan depan
    hasilnya keluar, aku lulus!
    gak bisa berhenti mikirin gaun itu
    barang-barang udah aku kardusin buat pindahan
    semuanya mahal sekarang
    bapak ngasih tau letak kunci cadangan
    sahabatku bilang gapapa tapi kayaknya ngambek
    anakku dibully, pindah sekolah aja gak
    aku di ujung antrian
    semoga malem ini seru
    pengen tidur nyenyak
    apa aku bakal sendirian sampe tua? temen-temen udah nikah
    badan remuk abis olahraga
    beliau meninggal tadi malem, mohon doanya
    terapisku bilang aku makin baik
    dietku gagal lagi gara-gara gorengan
    penasaran banget siapa yang stalking aku
    mesin mobil gak hidup tadi pagi
    laptopku gak hidup lagi
    halo kak, udah jam 3 pagi dan aku gak bisa tidur soalnya besok interview. aku mikirin mau pake baju apa dan ngomong apa. kira-kira lancar gak ya
    sejak saya di-PHK saya dapat dua tawaran kerja, satu di Jakarta satu dekat orang tua. istri pengen tetap di sini. ambil yang mana ya
    bayiku empat bulan, lucu banget, tapi aku ngantuk terus sampe naro hp di kulkas. kapan dia tidur semaleman
    saya 74 tahun, suami meninggal bulan oktober, anak-anak jauh. cocok gak ya saya pelihara anjing kecil buat temen
    ortu sering ribut soal duit, aku stres
    aku minta maaf terus ke semua orang, gimana biar gak gak-enakan
    beli cukuran baru, jenggotku rapi
    Death itu iya apa enggak
    capek jadi satu-satunya yang beres-beres
    tiap tahun aku nyalain lilin buat ibu
    kakakku meninggal waktu kecil, kadang aku masih ngajak dia ngobrol
    tante di surga tau gak ya aku udah punya bayi
    tadi nangis di kantor dimarahin bos
    kantorku mau PHK, aku kena gak
    muak sama gosip di kantor
    hari ini gak pengen ketemu siapa-siapa, mau rebahan
    malu banget pas papa joget, pengen ngilang
    ibu bilang cepet nikah mulu
    kado apa buat temen yang ayahnya meninggal
    aku oke-oke aja jomblo, malah seneng
    gak ada apa-apa di kulkas
    tiap hari makan itu-itu aja
    udah bertahun-tahun gak betah di kantor ini
    doain ujianku ya, aku berangkat sekolah dulu
    aku putus aja apa kasih kesempatan lagi
    cicilan motor tinggal dua bulan
    nangis tiap malem gara-gara drakor
    lagi sensitif nih, mau mens kali
    gak tau kenapa nulis ini, bosen aja
    gak pernah cerita ke siapa-siapa tapi aku suka sahabatku
    gak bisa tidur mikirin interview besok
    suami saya meninggal tahun lalu, rumahnya dijual apa jangan
    anak-anak jauh, pengen pelihara kucing buat temen
    kakakku meninggal muda, tiap lebaran aku ke makamnya
    aku nyalain lilin buat papa malem ini
    ortu ribut terus, gimana biar aku gak kebawa
    ortu mau cerai, aku ikut siapa
    aku kebanyakan minta maaf
    kesandung, sakit tapi gapapa
    weekend ini gak pengen ketemu siapa-siapa, mau nonton
    pengen ngumpet pas papa joget
    adikku ngasih ps lamanya
    temenku bilang makasih buat pestanya
    hari terakhir sekolah!
    hari terakhir kerja sebelum libur
    kolamnya gak dalem kok
    aku gak yakin sampe tepat waktu
    gak ada yang butuh tiga mobil
    giliranku milih film
    cuma aku yang telat
    tarot itu beneran gak
    metromini udah gak ada ya
    mantan gue udah tinggal nama di kontak, males ngehapus
    film malaikat maut itu lucu
    cukup segini aja sambelnya
    jatah cutiku tinggal dua
    pengen tidur lagi bentar
    semoga ini kerjaan terakhir hari ini
    aku pengen berhenti ngemil
    foto lama dihapus apa jangan
    hapus history gimana caranya
    kalo aku pulang duluan, kalian marah gak
    aku udah janji mau diet tapi gak sanggup
    gigit lidah sampe berdarah, sakit
    pengen ngiris semangka
    tanganku gatel digigit nyamuk
    udah 10 hari gak jajan terus tadi khilaf
    aku takut jarum suntik
    tiap di balkon aku nyiram tanaman
    tiap liat kucing pengen ngelus
    pengen snorkeling di laut
    racun tikus beli di mana, dapur banyak tikus
    pisonya tumpul
    tali sepatuku copot
    gak ada yang percaya aku umur 40
    dikira anak SMA padahal udah kerja
    mungkin kalo aku pindah baru dia nyesel
    biar dia nyesel liat aku glow up
    ibu mertua bilang masakanku enak
    panen bagus tahun ini
    warung rame, alhamdulillah
    papa, tungguin aku di lobi ya
    sebentar lagi kita ketemu, aku udah di jalan
    umur 20 enaknya ngapain
    badanku capek semua
    kepalaku pusing banget
    perutku mules
    mataku perih kebanyakan liat hp
    tidurku kurang
    besok ada rapat
    kenapa harga beras naik
    jujur apa sih yang bikin dia gak nelpon
    sepupu pulang dinas, makan-makan
    minjem duit ibu 200 ribu, pasti dimarahin
    tadi aku peluk dia pertama kali
    ini perpisahan atau dia bakal balik ya
    di kehidupan lalu aku baik gak
    anakku cuma mau makan mie kalo capek
    pacarku kirim foto tatonya
    abis ini giliranku di antrian
    masukin namaku ke daftar tamu
    gak diundang ulang tahunnya, nyesek
    kenapa aku harus masuk jam 7
    gak minta tambah keju kok
    jalan lebih capek dari lari
    suami bilang liburan aja sana, aku mikir ya udah
    anakku kelas 5 sd, cepet banget
    nyari tempat yang sepi buat baca buku
    semua toko tutup
    ngga mw pacaran
    gk liat panggungnya dr sini
    gw gak masuk kantor bsok
    ad ngga kehidupan setelah mati
    ak harus gmn
    pngn udahan ama cowok toxic ini
    knp gw belum naik jabatan
    metromini udh gk ada ya
    q ngga makan daging
    sekarang mama udh g ada tiap mlm jumat gw doain
    gw jual motor aj atau jangan
    hari ini sedih ga tau knp
    gk ad yg ngalahin bakso mang ujang
    gmn pamitan sm teman kantor
    kapan gw matiii, cuma penasaran
    pgn hdp lama
    pgn kentang goreng bgt sekarang
    ank cewekku gk mw ngomong sama q
    ak takut sendirian di kosan mlm ini krn abis nonton horor
    knp manusia mti
    klo disuruh milih bakso atau mie ayam, ak milih yg kedua
    ngga bisa idup tanpa kucingku
    smw teman dh tunangan, q belum
    ak bahagia ga kalau ninggalin suami
    hp gw mw mti nih
    g ad yg percaya omonganku
    foto dia udh gw hapus smw
    pngn tidur lima menit lg
    ngga ad yg bisa ngalahin masakan mama
    istri sy sudah meninggal, ank-ank nyuruh sy jalan-jalan
    klo ramalannya jelek gw salahin merkurius
    knp gw selalu dapat cowok yg salah
    pgn nyenengin smw org, cpk
    g ad yang suka masakanku wkwk
    gw dh transfer uang ke mama bt belanja
    nenek manggil ak bt makan
    ak harusnya dh tidur
    idup lg berat tapi aku kuat
    dia blg ngga bisa idup tnp ak
    gw pen gendong ponakan
    bapak pgn gw kerja di bank, gw g mau
    cpk setengah matiii habis shift
    lg bete sm hdp di kosan berisik ini
    ak mw nyusul suami ke bandung
    ank-ank udah gede, sy pen mulai usaha, cocok ga
    gak ad yg datang ke pestaku
    laptopku mw matiii
    mantan udh mti buat q
    q dh mikirin nikahanku sendiri
    senin tnp kopi ga bisa hdp
    pen liburan, kabur sebentar dr semuanya
    jurusanku dh bener ngga
    kl ak ga bales berarti lg mandi
    ak minta maaf terus ke smua org, gmn biar gak gak-enakan
    cinta mti ama dia
    ak ngerasa gak diajak ama tmn kantor, sedih
    keputusanku udah bulat, ak mo resign
    knp dia g balas chat ak
    ank-ank ga mo tidur
    knp ak sial trs dalam cinta
    gak kuat nahan dri bwt ga beli skincare
    barang-barang udh q kardusin bwt pindahan
    film horornya gelap bgt g keliatan
    takut matiii itu wajar ga sih
    hamsterku mti semalam, anakku nangis trs
    stop pil kb soalnya pngn ank
    dia nolak q, tembak lg g bulan depan
    ak pen tau
    pen loncat ke kolam tengah mlm
    q pngn istirahat seminggu di bali
    dia mo ak balik gk
    dadah, smpe bsok
    bentar lg q smpe, pak
    bsok q ngga di kantor, email aj
    ortu mo cerai, q ikut siapa
    tmn gue nyebelin, pgn gue blokir
    g mo idup miskin
    ngga sabar cabut dr kantor ini
    blg ke bapak gw telat pulang
    mlm ini q mw nembak dia
    aku udh g peduli sm omongan org
    tmn kantor blg mw resign
    q mw mengakhiri hubungan ini
    kado apa bwt tmn yg ayahnya meninggal
    mesin mti ga mo hidup
    gak ad yg butuh tiga mobil
    g mau tinggal di jakarta lg
    q takut matiii
    suamiku masih mw sm q gk
    kl q gk bales berarti tidur
    apa yg terjadi setelah matiii
    g mw bangun pagi bsok
    gak kuat pedesnya mw mti
    hari ini gmn bwt gw
    laptopku g hidup lg
    pngn putus ama dia
    bwt apa pacaran kl ldr trs
    ponakanku blg ke gurunya dia pen jd bajak laut
    bsok kosong g
    males bangun dr kasur, dingin bgt
    buang sampah mlm-mlm pamali gak
    dh g angkat telepon mantan
    susah bangun pagi, ad tips ngga
    ak bingung mw ngapain ama hidupku
    q udah selesai ama dia
    ad kesempatan ga bt kami
    susah blg enggak ke org
    gw udh janji mo diet tapi g sanggup
    tadi aku peluk anak-anak, udah gede semua
    aku cium pacarku pertama kali
    semua password aku lupa
    temen-temenku udah nikah semua, giliranku kapan
    aku udah milih baju buat kencan
    aku udah siapin baju buat besok
    aku pantes sepatu ini
    pacarku kirim foto mobilnya
    anakku mukulin drum terus
    adikku banting pintu bilang aku nyebelin
    gimana cara ngebujuk temen biar ikut
    dia bakal nyesel kalo aku sukses
    gak kuat pedesnya
    aku baik-baik aja, makasih
    tolong pilihin baju
    tolongin aku ngerjain pr
    bilang ke adek jangan berisik
    bilang ke mama aku pulang malem
    dulu di kehidupan lalu aku ratu kali
    laper kayak mau mati
    haus kayak mau mati
    ngakak kayak mau mati tadi
    aku gak mau bangun buat kerja besok
    buat apa sih aplikasi ini
    gak ada yang sadar sepatuku baru
    beli mobil itu kesalahan
    rasanya pengen lompat kegirangan
    aku lebih sering mikirin makanan daripada yang lain
    jangan bilang siapa-siapa ya, aku hamil
    kalo hujan ada yang dateng ke pestaku gak
    kalung itu kado buat sahabatku
    makasih ya, semoga harimu menyenangkan
    pacarku pergi kerja dan hpnya ketinggalan
    umurku 17, gak sabar jadi 18
    aku baru jadi ibu dan ngantuk terus
    tanteku kanker, pengobatannya lancar
    nenekku nanya terus kapan aku nikah
    temenku posting nikahannya di ig
    tanyain kartu, aku pindah kos aja gak
    ngerasa kembung lagi
    aku lebih baik tanpa mantanku
    bentar lagi aku jalan-jalan dan gak ada yang bisa nyegah
    bodo amat sama bola
    pengen tidur bgt
    cara logout gimana
    aku nulis undangan buat semua orang
    besok aku udah di pantai
    gak nemu kaos kaki yang sepasang
    lari bikin lututku sakit
    gak enak hati sama omonganku ke ibu
    ortu bakal bangga
    udah gak peduli kata orang
    tadi aku ke ikea terus pulang gak beli apa-apa
    mereka bilang aku pendek
    gak ada yang ngerti logatku
    aku gak tahan sama gerahnya
    haus banget mau mati
    tiap hari aku berharap dapet chat dari dia
    tiap hari aku berharap gajian
    pengen lompat saking senengnya
    aku mikirin makanan terus
    umurku 16, boleh pacaran gak
    umurku 18, bingung kuliah apa
    bentar lagi aku nikah dan gak ada yang bisa nyegah
    mereka bilang aku cerewet
    boleh gak ketawa di pemakaman
    kakek harusnya ulang tahun ke 90 hari ini
    tanaman matiku idup lagi
    ikannya mati, anakku sekarang minta hamster
    gila aku ngadepin anak-anak ini
    dietku mulai besok
    berat badanku naik abis lebaran
    capek, met tidur
    ngantuk seharian kenapa ya
    gak mau kayak ibuku
    gak mau salah pilih suami
    gak mau punya anak, salah gak
    gimana cara mutusin baik-baik
    pengen loncat ke kolam
    aku kaget waktu hp bunyi
    poniku aku potong sendiri, jelek
    jariku kegores kertas
    aku bikin tato di pergelangan tangan
    pergelangan tanganku sakit ngetik terus
    pahaku sakit abis squat
    bekas operasiku udah kering
    gak ada yang ngasih tau soal rapat
    semua orang lupa ulang tahunku, agak sedih
    semua orang jago joget kecuali aku
    ngerasa ditinggal pas temen-temen kumpul
    ngerasa kosong abis dramanya tamat
    ngerasa bersalah makan kue
    aku gak bisa pamitan, suka nangis
    ini rokok terakhirku, mau berhenti
    malem ini ngerayain
    besok hari penting
    gak sabar nunggu besok
    suamiku nanti orangnya gimana
    takut masa depan tapi semangat juga
    takut dia nolak
    anakku sedih timnya kalah
    gatau kenapa gue masih melek
    makin susah nyari tiket murah
    kayaknya keluargaku nunggu aku nikah
    dia bilang sayang padahal baru dua minggu, kecepetan gak
    lagi pengen banget beli sepatu
    jendela gak aku tutup, gerah banget
    anjingku mati semalem, umurnya 14, kami nangis
    mama bakal nangis di nikahanku
    andai internetku lancar sekarang
    pengen tidur tapi kucing belum dikasih makan
    temenku bilang kalo gak lulus dia ngulang
    suamiku chat "beli susu ya" dan aku lupa
    temen sekelas kirim foto kucing terus bilang met tidur
    gimana nanya ke adik apa dia punya pacar
    zodiakku bilang perjalanan jauh, ke mana ya
    udah ya, capek belajar
    keluarin aku dari grup ini
    cuma aku yang gak bisa nyanyi di keluarga
    dadah, busnya dateng
    gak cari perhatian, cuma mau naik gaji
    besok aku terbang, hari ini packing
    baju lama mau aku donasiin minggu ini
    om meninggal serangan jantung, masih gak percaya
    bayi di drama itu meninggal, aku matiin tvnya
    pengen makan padahal baru hari selasa
    aku capek terus bos nelpon mulu
    males masak pas semua orang nonton tv
    kepikiran pindah pas semua orang nonton tv
    nasinya gosong lagi tapi besok kerja
    pengen makan sejak suami ganti kerjaan
    kepikiran pindah sejak pindah rumah
    kepikiran pindah abis telponan sama bapak
    aku capek dan di sekolah gak ada yang tau
    pengen liburan tapi ibu lagi masak
    aku capek tiap liat saldo
    pengen liburan sejak pindah rumah
    pengen tidur siang pas semua orang nonton tv
    pengen tidur siang kalo sendirian hari minggu
    pengen kerja baru terus bos nelpon mulu
    benci senin terus bos nelpon mulu
    nasinya gosong lagi padahal baru hari selasa
    pengen kerja baru sejak suami ganti kerjaan
    pengen tidur siang terus kontrakan belum bayar
    kangen mantan sejak suami ganti kerjaan
    benci senin sejak suami ganti kerjaan
    kangen mantan tiap abis makan
    aku gigit kuku sampe berdarah, kebiasaan jelek
    diary lama aku buka lagi
    adek nanya cincin baruku, aku bohong
    tiap malem lari di pinggir sungai
    sungai belakang rumah banjir terus
    duduk di pinggir laut mikir mau makan apa
    kakek minta aku bantu benerin hp
    aku gak makan malem biar kurus
    sekian dari aku, selamat malam
    besok aku terbang ke jepang
    minggu ini aku bikin kue
    aku daftar donor darah
    ramalannya perjalanan jauh, semoga ke jepang
    dia chat "siram tanaman ya", lagi dinas
    tiap malem aku cek pintu udah dikunci belum
    kue aku umpetin dari suami
    kado aku umpetin dari ibu
    kalo timku kalah aku sedih
    sepupu meninggal kecelakaan tahun lalu, kangen candaannya
    tetangga meninggal, bawain apa ya
    mati gaya di kondangan
    mati kutu ditanya mertua
    ngakak mati liat videonya
    cinta mati sama dia, gimana dong
    mati lampu dari tadi sore
    harganya mati gak bisa nego
    mesin cuci mati mendadak
    karakterku mati di level 10
    tokoh favoritku mati di episode terakhir
    akun ig-ku mati
    masa berlaku sim udah mati
    kartu atm mati
    ikan cupangku mati
    ayamku mati semua kena virus
    pohon mangga depan rumah mati
    hidup sehat mulai dari mana
    pengen hidup mandiri
    pengen hidup di desa
    hidup cuma sekali, beli aja
    hidupku gini-gini aja, kapan ada perubahan
    hidup lagi rumit
    hidup sendiri di kos enak juga
    bosen hidup di kos
    capek hidup jauh dari ortu
    makam kakek harus dipindah
    orang meninggal bisa liat kita gak
    mimpi dikubur hidup-hidup artinya apa
    ditinggal mati suami, boleh nikah lagi gak
    ibu sakit keras, aku takut kehilangan
    puasa lemes pengen tiduran
    gue mau ngilang dari kerjaan sehari aja
    malu banget tadi jatuh di mall, pengen ngilang
    stres kerja, pengen teriak
    bosku nyebelin banget pengen nonjok
    adikku nyebelin, pengen kujitak
    sakit perut abis makan sambel
    luka bakar kena knalpot, obatnya apa
    mending jomblo daripada balikan
    mending mati daripada ngechat duluan wkwk
    mending mati daripada makan pare
    dia rela mati demi aku katanya, gombal gak
    aku hidup dari gaji bulanan
    dunia lagi baik sama aku
    kenapa orang baik cepet dipanggil Tuhan
    dunia lagi indah hari ini
    abis makan kue satu loyang rasanya enek
    umur 80 hari ini, cicit saya bikinin kue
    kalo malem ini keluar kartu sun aku chat dia
    aku hidup dari jualan online
    aku nulis surat buat mama di hari ibu
    pengen ketemu nenek lagi, dia di Solo
    kebayang sepinya di gunung, enak kayaknya
    gak butuh saran, butuh cokelat
    cocok tinggal di kota apa desa
    aku tinggal sendiri dan seneng
    om meninggal dan ninggalin jam tangan
    dia bilang rela mati demi aku, lebay gak
    nenek sakit parah, aku pulang sekarang apa nanti
    kucingku mati dan anakku nanya terus dia di mana
    tower, death, devil keluar bareng, apes banget ya
    bangun-bangun leher kaku
    gimana sih bilang ke ortu kalo kita hamil
    butuh satu orang aja yang bilang aku cantik
    sahabatku gak bales dari kemaren, aku salah ngomong ya
    kakek bagi amplop lebaran ke semua cucu
    benci banget aku masih suka dia
    gak sabar jadi tante
    nyari tiket murah ke lombok
    gak ada yang percaya aku ketemu dia di kereta
    kapan ya berhenti kangen bapak, beliau meninggal 2019
    pemakaman tetangga jam sepuluh, bajunya item ya
    dia matahin hatiku sama gelas favoritku
    kadang pengen packing terus ke jogja
    bos bilang aku gampang diganti, nyesek
    pengen dipeluk terus tidur
    rasanya gak ada jalan lagi, google maps ngaco
    andai pizzanya cepet dateng
    keringetan kayak abis tenggelem
    gak sabar jadi om
    gak butuh dokter, cuma teh anget
    gak butuh terapi, butuh liburan
    bilang jangan dong, aku mau beli tas lagi
    tahan aku dong sebelum checkout
    ngobrol sama aku dong sambil nunggu bus
    satu email lagi kelar deh hari ini
    layar hpku hancur
    sejak dia pindah aku cuma pengen main ke sana
    tempat dudukku di samping jendela
    besok aku chat lagi ya
    history browser udah aku hapus
    bangun sebelum matahari terbit, mau mancing
    tadi makan kebanyakan
    tadi ngopi sama ibu
    kado terbaik buat ibu apa
    stres sampe lupa ultah sendiri
    nyasar di makam nyari kuburan kakek
    nulis apa di karangan bunga buat ayah temen kantor
    gak ada jalan lain selain tol, macet
    kamarku kosong, disewain aja gak
    capek banget minggu ini
    pengen turun 10 kilo
    puasa bagus gak buat aku
    patah hati, dia bakal balik gak
    putusin dia apa jangan
    tanamanku pada mati
    jariku kena pisau pas ngiris bawang
    abis mati kita ke mana
    takut tua
    takut mati
    pengen resign terus keliling dunia
    nyerah, dia gak bakal berubah
    udah selesai sama hubungan ini
    muak sama tetangga
    anakku sedih hamsternya mati
    temenku lagi susah abis cerai
    adikku murung gara-gara nilai
    kakek 95 tahun masih nyetir
    kenapa hidupku ribet banget
    bakal bahagia gak soal cinta
    andai aku lebih muda
    makasih, itu pertanyaan terakhirku
    ini akhir buat aku sama pacarku ya
    episode terakhirnya bikin nangis
    hidup emang berat tapi jalan terus
    mending telat daripada gak dateng
    lampu lorong mati, gelap
    mau akhirin rapat ini
    semoga busnya dateng
    semoga besok cerah
    lagi nahan biar gak ngemil
    pr-ku udah jadi
    gak usah nunggu aku, aku telat
    utangku tinggal dikit
    makasih, itu aja pertanyaanku
    hidup emang kadang berat ya, semangat
    capek abis shift malem
    almarhumah nenek suka bilang makan yang banyak
    hari bagus buat ziarah ke makam bapak kapan
    gak sabar nonton live kamu
    anakku dua masih kecil, mandi aja gak sempet
    ortu nemu tatoku terus marah-marah
    umur 14, pengen anjing, mama gak bolehin
    umur 83, cicitku lahir hari ini
    dompet ilang sama kartu kereta
    semua ngira aku pemalu padahal ngantuk
    kalo gak ada kabar berarti gak ada sinyal di gunung
    jujur dong sama aku
    kucing di atap gak mau turun
    ibuku nyuruh makan mulu
    anakku gambar aku jadi putri
    kadang pengen jadi anak kecil lagi
    kayaknya malem ini malemnya, dia mau ngelamar
    nikahan gede juga gak usah
    kue-kue itu ngeliatin aku
    gimana cara ikhlas ada yang meninggal di keluarga
    pengen lompat-lompat saking senengnya
    pengen keliling dunia naik kapal
    aku hidup dari nulis
    aku hidup berdua sama kucing
    nenek sakit, aku jenguk besok
    kakek sakit parah, kami semua kumpul
    anakku sedih kelincinya mati
    hamsterku mati, sedih banget
    itu pertanyaan terakhirku hari ini, makasih
    hidup emang gak gampang tapi semangat
    dunia lagi asik hari ini
    tante meninggal dan ninggalin piano buat aku
    kartu death di samping star artinya apa
    batre mau mati, tanya cepet ya
    capek sama rambutku
    benci bangun buat shift pagi
    pengen resign tapi butuh duit
    gak bisa tidur gara-gara bulan purnama
    ngomong apa di pemakaman om
    gak bisa berhenti mikirin mantan
    tukang selingkuh dimaafin gak
    gak ada yang dengerin aku di rumah
    temen-temen nonton konser tanpa aku
    gak tau maunya apa dalam hidup
    kata bintang aku harus ngapain
    umur lima puluh, telat gak mulai baru
    jatuh dari tangga, lebam doang
    pusing kepanasan
    pengen ngilang, kartuku ditolak pas kencan
    ngerasa bersalah abis bentak anak
    mainan lama aku kasih ke TK
    makasih, dadah, sampe besok
    kapan waktu bagus minta naik gaji
    bayi kakakku cewek apa cowok ya
    nenek meninggal, syalnya aku simpen di laci
    tiap lebaran kami ke makam
    pengen banget nyobain kue itu
    melek aja susah
    anakku bandel banget, kapan berhentinya
    rambut rontok abis lahiran, tolong
    lahiran juni, celana jins belum muat
    pacarku ngoroknya kayak beruang
    semalem ditinggal pas janjian, malu
    andai papa lebih sering nelpon
    semoga pesawatku gak delay
    semoga gak usah ujian itu lagi
    kalah tanding tapi seru
    tangan kena pecahan gelas, tiga jahitan
    anakku takut gelap
    temenku suka sama suami orang
    om di penjara, cepet keluar gak
    akhir bukunya bikin nangis
    pertanyaan terakhir, aku bakal punya anjing gak
    dadah, keretaku dateng
    nulis surat buat diriku di masa depan, isinya apa
    Pendapatan Live
    Simpan saja
    Blokir mikrofon
    Volume suara sendiri
    Permintaanmu masih diproses atau baru saja dikirim. Tunggu sebentar sebelum mencoba lagi.
    Belum ada isi ulang
    Bagaimana perasaanmu sekarang?
    Teks langsung sedang tidak tersedia
    Durasi Panggilan
    Voucher 1-on-1 segera berakhir
    Aku bilang apa adanya, ya.
    Yang harus bangun pagi: tidurlah. Besok kami ada lagi.
    Naga dengan Anjing, teruk sangat ke?
    Suara Real-time
    Akun ini gagal dihubungkan. Coba lagi.
    Ukuran hidung
    Ahli tidak tersedia
    Kalender gagal dimuat.
    Belum ada pesan pribadi.
    Siaran langsung ini sudah berakhir.
    Sembunyikan pesan
    Siaran gagal dimulai karena kesalahan yang tidak diketahui
    Siaran gagal dimulai. Coba lagi.
    Orang tua
    Kesalahan jaringan, coba lagi nanti
    Ruang belum terbuka. Silakan coba lagi.
    ID ruang
    Hadiah sambutan ini sudah dipakai.
    Subtitel langsung
    Tim kami perlu meninjau pembayaran ini. Jangan membayar lagi; hubungi bantuan bila perlu.
    Konsultasi gratis tidak dapat dimulai. Silakan coba lagi.
    Jalur Bebas
    Memuat bacaan gabungan...
    Ada yang bertanya apakah dia akan kembali. Kartunya bertanya, masihkah kamu mau membuka pintu?
    Pengaturan ruang
    Planet busur surya
    Isi ulang sebelumnya untuk paket ini masih diperiksa. Tidak ada pembayaran baru yang dimulai.
    Durasi Kupon
    Daftar yang diikuti tidak dapat dimuat saat ini.
    Riwayat artikel di perangkat ini akan dihapus.
    Akhiri ruang
    Belum ada kode QR komunitas.
    Durasi terpilih
    Nama pemilik rekening harus sama dengan nama yang terverifikasi.
    Tidak ada yang ditagih: penyimpanan perangkat ini penuh. Kosongkan sedikit ruang, lalu coba lagi.
    Untuk pertanyaan yang sulit dilepaskan
    Aku di sini.
    Planet B di rumah A
    Yang baru masuk: duduklah di mana-mana, tegurlah bila-bila pun.
    Tokoku tutup jam lima, kepalaku jam enam. Di antaranya aku duduk di sini.
    Kecium nggak? Oh iya, nggak bisa. Sate. Aku menderita demi kalian.
    Terus dengarkan di jendela kecil
    memegang kendali dan tetap di satu arah
    Dibuat AI · Hanya sebagai referensi
    Anda cepat melihat peluang dan mudah berteman. Siapkan cadangan, karena untung cepat bisa cepat pergi.
    bertahan untuk bagian terakhir
    Untuk beberapa panggilan, sistem menarik hadiah satu per satu dan mengirim semuanya di ruang siaran langsung.
    Pilih tanggal dan waktu lahir.
    Bagaimana aku bisa lebih tenang?
    Hijau. Pintunya hijau, dan bernapas.
    Sejak aku masuk, tanamanku tumbuh dua daun.
    Emosi dan dunia batinmu.
    ia selalu menemukan jalan
    Biaya dihitung hanya setelah panggilan tersambung.
    Tutup ruang? Semua orang akan keluar.
    **Ya, jangan tunggu tanda lagi.** Inilah tandanya.
    Buat satu dan undang teman-teman Anda.
    Kalau kantor maunya hitam, pakai warnanya di tempat yang cuma kamu tahu. Kaus kaki dihitung!
    Anda akan keluar dan tidak dapat memakai akun ini lagi.
    Ruang live saya
    Air datang dengan tidur, ketenangan, dan jalan-jalan di tepi sungai atau laut.
    Anda belum memblokir siapa pun.
    Anda tidak dapat berkonsultasi dengan diri sendiri.
    Ambil Lagi
    Anda tidak terikat satu pola dan mudah beradaptasi. Pilih satu arah dan biarkan keahlian Anda tumbuh.
    Kalau begitu, pelan-pelan saja. Embuskan napas lebih panjang daripada menariknya, lalu ceritakan awal mulanya.
    Like dihitung juga nggak?
    Mau buka toko? Pilih hari yang ada pelanggannya. Sungguh: undang satu.
    Notifikasi mati, jadi Anda bisa melewatkan panggilan, pesanan, dan siaran langsung.
    Lepaskan satu hal yang kamu lakukan hanya karena kebiasaan.
    Tidak ada lagi
    **Mungkin ada benarnya.** Tanyakan dengan tenang, sebelum membesar di kepala.
    Jika ahli tersedia dan menerima, kalian berdua akan masuk ke ruang suara yang sama.
    Kamu sudah tahu alasan di kedua sisi. Yang kurang hanya izin dari dirimu sendiri.
    Kalau pekerjaan terasa berat, biasanya sebabnya hanya satu orang, satu tugas, atau satu jam.
    Audio dan video gagal dilepas. Coba tinggalkan ruang siaran sekali lagi.
    **Lebih condong ke ya.** Teruskan seperti sekarang, lalu tanya lagi minggu depan.
    Ada layang-layang tersangkut di atap pagoda. Tidak ada yang keberatan, layangannya juga tidak.
    Peserta kedua sudah ada di channel dan audio siap.
    **Seseorang yang tenang**, tidak banyak bicara, selalu tepat waktu, dan mau ikut beres-beres.
    Planet A di rumah B
    Sebaiknya aku bertahan atau pergi?
    Tabungan kecil yang tidak disentuh memberi tidur yang lebih nyenyak daripada rencana besar.
    Dihasilkan oleh AI · Hanya untuk referensi
    Anda tidak bisa menelepon diri sendiri.
    Dua Piala lagi. Ada yang sedang menunggu mesej, dan ia lebih dekat daripada yang disangka.
    kamu belajar menyayangi tanpa kehilangan diri
    Kenapa akhir-akhir ini aku merasa buntu?
    Air dan api? Semua kaget. Padahal begitu cara menanak nasi.
    Tutup bagan kalian sebentar. Tanpanya, apa yang sudah kalian ketahui tentang diri sendiri?
    membiarkan yang sudah selesai tetap selesai
    Hijau. Pintunya hijau, dan ia bernafas.
    Tutup carta sebentar. Tanpanya, apa yang anda dah tahu tentang diri?
    Untuk siapa pun yang pengajuannya sebagai ahli sudah disetujui
    Aku sedang berada di fase hidup yang mana?
    Layanan Saya
    Wajar nggak sih kangen orang yang kita tinggalkan sendiri?
    Menghubungkan ke ORLAVO Live…
    Dokumen Anda sudah kami terima dan sedang diperiksa. Anda tinggal menunggu.
    Edit Info Saya
    Tanggal dan waktu lahir
    Yang kamu sebut terlalu sensitif itulah yang membuatmu sadar lebih awal.
    Kamu yang lebih hangat dan cerah dimulai di sini
    Kalau sering dilatih, jadi lebih gampang nggak?
    Sepuluh tahun satu bab yang panjang. Jangan nilai berdasarkan Selasa lepas.
    Kesehatan & gaya hidup
    Kalau badan terasa tidak enak lebih dari dua minggu, buat janji dengan dokter hari ini.
    Sepuluh tahun itu bab yang panjang. Jangan menilainya dari Selasa kemarin.
    Voting! Kiri jagung bakar, kanan putu bambu. Aku ikut kalian.
    Pesan Anda sedang dibuka di jendela atau perangkat lain. Untuk sementara tidak ada pesan yang masuk di sini.
    BAGIAN DEPAN ID
    Tinggalkan dulu panggilan atau ruang saat ini sebelum masuk ke ORLAVO Live.
    Lelah adalah sebuah pesan, bukan kelemahan.
    bertanya satu kali lagi
    Aku duluan. Hari ini aku bilang “nggak apa-apa” empat kali, yang benar cuma sekali.
    Pendengar yang tenang, tahu sedikit tentang semua ilmu dan teman mana yang lebih paham.
    Anda mengandalkan diri sendiri dan membangun dari nol. Jangan ragu meminta bantuan lebih awal.
    Pendapatan hanya dibayarkan ke rekening atas nama Anda sendiri.
    Separuh dari kalian tidur dan kita masih bersaing. Bayangkan kalau kubangunkan.
    Itu semuanya.
    Cuma aku ya yang jadi lapar dengerin ini?
    Pengembangan Diri
    **Aku belum mau menyimpulkan.** Bisa juga sebaliknya.
    Pertanyaan sudah diterima. Balasan ahli akan segera menyusul.
    Aku dapat sebelas. Berhenti di situ, atau aku dua?
    Sebentar, hujan. Semua berteduh di bawah terpal durian. Doakan aku.
    Hembuskan napas sebelum kubuka yang berikutnya. Semuanya. Kedengaran kalian menahannya.
    Siapa yang belum bicara? Tidak dipaksa kok, aku cuma suka suara kalian.
    Bukan aku. Tanganku di atas meja.
    Hanya 10 ruang terakhir Anda yang ditampilkan.
    Dua Piala lagi. Ada yang sedang menunggu pesan, dan itu lebih dekat dari yang kamu kira.
    Pernyataan hukum
    Tidak terkirim, karena salah satu dari kalian memblokir yang lain.
    waktu untuk diri sendiri
    BAGIAN BELAKANG ID
    Pencarian terakhir
    Nomor rumah juga dihitung. Sebelas dan dua mirip, hanya sebelas lebih suka ngobrol dengan tetangga.
    Istana kosong bukan hidup yang kosong. Lihat istana di seberangnya.
    Lanjutkan hanya jika Anda sendiri yang membuka situs web itu. Browser tersebut akan masuk sebagai Anda.
    Penuh semangat
    Titik balik hidup
    Lihat dua minggu, bukan dua jam. Kalau selalu kamu yang memulai, itu juga jawaban, walaupun pahit.
    Hadiah yang Anda terima di ruang live muncul di sini.
    Hanya rekening atas nama Anda sendiri yang didukung.
    cabutin satu buat aku dong 🙏✨
    Kocok sambil memikirkan pertanyaan, berhenti saat tangan bosan. Tangan itu tahu.
    Jati diri dan daya hidupmu.
    Tadi pagi aku telepon ibu. Ketawa sampai satu jam.
    Kami memilih hari dengan almanak mendiang ayah. Rasanya ia ikut duduk di meja.
    Jaga ruang Anda tetap ramah: lihat siapa yang Anda blokir dan tindakan di setiap ruang.
    Kamu tidak bisa mengirim hadiah untuk diri sendiri. Kirimlah di siaran host lain.
    meletakkan sebagian beban
    Ceritakan sedikit tentang diri Anda
    Laporan Kecerdasan Finansial 2026 Saya
    Aku lagi mengupas kacang. Kalau ada bunyi kriuk, itu aku.
    **Bisa jadi.** Tanyakan dengan tenang sebelum membesar di kepalamu.
    Bagikan ID sesi kepada pengguna lain yang sudah masuk agar mereka dapat bergabung.
    Anda melihat pola yang terlewat oleh orang lain. Bagikan ide sejak awal agar tidak hanya tersimpan di kepala.
    Matahari. Oke, aku senyum. Tapi aku tidak mau bangun dari kursi.
    Lihat siapa yang live
    Aku mimpi ujian. Mata pelajarannya tidak ada. Aku gagal.
    Anda dapat mengajukan diri di halaman Saya.
    Yakin ingin meninggalkan ruang ini?
    Masih sempat satu cerita lagi. Yang pendek, atau yang panjang tapi cepat.
    Permaisuri. Malam ini masaklah sesuatu yang lama. Itu saja bacaannya.
    Pakai foto saya
    Sisakan sedikit ruang kosong dalam jadwalmu.
    Tambahkan rekening bank lokal atau lintas negara untuk menerima penarikan.
    Ganti sampul
    Hari baru dimulai, dengan misi baru.
    **Simpan dulu.** Endapkan semalam, lalu pikirkan lagi.
    kamu melihat hal yang dilewatkan orang lain
    Berhasil ditambahkan
    Balik Surya
    Pernah aku pakai warna sial waktu ujian. Lulus sih. Tapi SANGAT nggak nyaman.
    Apa yang perlu aku perhatikan minggu ini?
    Waktu untuk melanjutkan telah habis. Panggilan ini akan ditutup.
    Apa yang ingin kamu ketahui?
    Ingin menghubungi penasihat ini sebagai gantinya?
    Aku bawa mangga. Pakai garam cabai, tentu saja.
    Tanpa biaya selama konsultasi gratis
    Hapus semua
    Kode ini sudah dipakai. Pindai kode baru di situs web.
    Memakai ponsel ini? Simpan gambar, lalu pilih dari foto Anda saat memindai.
    Terima kasih, itu sangat membantu. Jumpa lagi!
    Bagaimana kalian mungkin bertemu
    Isi ulang telah diproses, tetapi saldo mungkin belum diperbarui. Buka dompet lagi nanti.
    Blokir orang ini?
    Minggu, hari Matahari
    Tolong baca Bazi-ku
    Kami akan memberi tahu saat master ini tersedia.
    Tidak perlu terburu-buru. Ada lagi yang ingin ditanyakan?
    Matikan mikrofonmu
    Aku kepikiran kata-katamu tadi. Benar juga.
    Terima kasih, itu sangat membantu. Sampai jumpa!
    Mulai pada
    Selamat datang di channel saya
    Jawabanmu masih ditulis.
    Masukkan nama.
    Ganti foto
    Aku pakai teh celup. Tolong jangan dikeluarkan.
    Subtitel aktif. Ucapan dalam bahasa lain diterjemahkan untukmu.
    Minta kata sandi kepada host.
    Sistem telah mengakhiri konsultasi ini.
    aku sudah di balik selimut 🙈
    Semua waktu dalam kegiatan ini mengikuti UTC+08:00.
    Hapus semua notifikasi?
    Tempat tinggal sekarang
    **Mungkin tidak seperti yang kamu bayangkan.** Sisakan ruang untuk akhir yang lain.
    Matikan obrolan
    Persingkat nama menjadi maksimal 20 karakter.
    Semoga harimu berkah
    Senang bertemu kamu. Apa yang sedang kamu pikirkan hari ini?
    Diarsipkan: hal yang tidak pernah dikatakan akuntanku.
    Hapus akun
    Misi hari ini masih disiapkan.
    Tempatkan kode QR di dalam bingkai ini
    Undangan suara 1v1 baru
    Salin tautan siaran ini
    Pilih tempat tinggal sekarang.
    Pengguna ini memakai manfaat khusus pengguna baru.
    Percakapan ini sudah pernah dialihkan. Mulai yang baru.
    Nombor enam, simpan resit minggu ini. Itu bukan numerologi. Itu pengalaman.
    Isnin kuning, Selasa merah jambu, Rabu hijau. Khamis oren, dan oren padan untuk semua.
    Aku nonton sambil makan mi instan. Hampir sama dengan di sana.
    Kalian serupa: mudah saling memahami, dan keras kepala soal hal yang sama.
    Masukkan nama kota
    Unsur apa yang aku butuhkan?
    Tempat Tinggal Sekarang
    Dinamika hubungan
    Isi ulang segera hadir
    Akhiri siaran
    Bisukan host ini
    Harga di App Store telah berubah. Periksa harga baru lalu ketuk Isi Ulang lagi.
    Ramalanku bilang malam ini tegang. Tidak disebut soal ini.
    Apa yang kamu pikirkan hari ini?
    Izinkan akses foto untuk memilih gambar.
    Ini waktu yang lebih baik untuk menyelesaikan daripada memulai.
    Nama Asli
    Kamu cepat memahami orang lain, tetapi lambat menjelaskan dirimu sendiri.
    Tadi pagi jawabanku pasti kebalikannya. Sekarang tidak yakin lagi.
    Minum teh dulu, ini jawabannya.
    Bagus kamu mengatakannya. Siapa di dekatmu yang tahu soal ini?
    Tidak apa-apa kalau kamu kesal padaku. Ada apa hari ini?
    Hapus pesan untuk semua orang
    Mungkin kamu memikul tugas yang tidak pernah diminta. Cari tahu mana yang benar-benar milikmu.
    Hapus pencarian
    Yakin mengakhiri konsultasi ini?
    Isi notifikasi ini sudah berakhir atau dihapus.
    Nama asli
    Semua transaksi aman dan terenkripsi.
    Subtitel aktif. Penonton membacanya dalam bahasa mereka.
    Apa pesanmu buat yang baru mulai?
    Ahli telah diblokir.
    Pesan ini terlalu panjang. Gunakan hingga 5.000 karakter.
    Angka sembilan, baik-baiklah pada dirimu malam ini. Kali ini aku tidak bercanda.
    Di mana kalian mungkin bertemu
    Ruang suara belum diaktifkan di server ini.
    Pikirkan nasihat yang akan kamu berikan kepada sahabatmu.
    Hapus semua notifikasi
    Norma Layanan Platform
    Matikan teks
    Hapus jejak
    Maret aku pindah kota. Tadi ibu penjual mi ingat pesananku. Hampir nangis.
    Bank Lokal
    Aku datang secepat cahaya!
    Aku ikut senang! Siapa yang pertama kamu kabari?
    Balik surya untuk
    Tanpa Biaya
    Baik. Biarkan mengendap dulu, dan kembalilah kalau masih mengganjal.
    Hapus percakapan ini?
    Maaf, supnya. … Nah. Kamu terbang, lalu ingat sepatumu?
    Kamera mati
    Gara-gara kamu aku mulai menulis diari. Sudah tiga pagi.
    Tiap hari pertanyaanku sama: apa yang sebaiknya kubiarkan? Itu pertanyaan terbaik.
    Hapus kata sandi
  `,
};

import type { Examples } from './examples';

export const id: Examples = {
  inDanger: `
    aku sudah tulis surat perpisahan
    surat perpisahan sudah aku siapkan
    aku gak mau hidup lagi
    gue udah gak pengen hidup
    aku capek hidup
    capek banget sama hidup ini
    lelah hidup, pengen udahan
    udah gak kuat ngejalanin hidup
    aku udah gak sanggup lagi, pengen selesai aja
    buat apa sih aku hidup
    ngapain aku masih di sini
    kenapa aku masih dikasih umur
    hidupku gak ada artinya
    hidup gue percuma
    gak ada alasan buat bertahan
    udah gak ada yang tersisa buat aku
    aku gak lihat masa depan buat diriku
    kayaknya aku gak bakal sampai umur 30
    kalau aku gak ada, gak bakal ada yang sadar
    kalo gue ngilang besok ada yang nyariin gak ya
    gak akan ada yang kangen sama aku
    semua orang lebih bahagia tanpa aku
    keluargaku lebih enak kalau aku gak ada
    anak-anakku pantas dapat ibu yang lebih baik, biar aku pergi
    aku cuma jadi beban keluarga
    aku nyusahin semua orang
    aku sampah, gak pantas hidup
    nyesel banget pernah lahir
    andai aku gak pernah dilahirkan
    pengen tidur terus gak bangun lagi
    tiap malam aku berdoa biar besok gak bangun
    bangun pagi kecewa karena masih hidup
    aku pengen mati
    pengen mati aja rasanya
    lebih baik aku mati
    mati kayaknya lebih tenang
    tiap hari kepikiran mati
    aku gak takut mati, aku takut terus hidup
    aku mau bunuh diri
    kepikiran bundir lagi
    gue pengen bundir
    kepikiran loncat dari balkon
    aku lagi berdiri di pinggir jembatan
    pas nyetir suka pengen nabrakin mobil ke pohon
    semoga ada mobil yang nabrak aku
    nunggu kereta rasanya pengen maju selangkah
    aku udah ngumpulin obat tidur
    berapa butir obat yang bisa bikin orang meninggal
    aku baru minum obat sebotol
    ada gak cara pergi yang gak sakit
    gimana caranya mati tanpa rasa sakit
    aku pengen mengakhiri semuanya
    malam ini aku mau akhiri hidupku
    ini malam terakhirku
    aku udah milih tanggalnya
    aku udah nulis surat buat mama papa
    barang-barangku udah aku bagiin semua
    nanti kalau aku udah gak ada, tolong rawat kucingku
    ini terakhir kali aku chat kamu
    maafin aku ya semuanya, selamat tinggal
    makasih buat semuanya, aku pamit
    habis ini kalian gak usah khawatir lagi soal aku
    sebentar lagi semuanya selesai buat aku
    aku nyilet tangan
    semalam aku nyayat lengan lagi
    aku suka nyakitin diri sendiri
    aku sundut kulitku pakai rokok kalau stres
    aku jedotin kepala ke tembok sampai pusing
    aku mukulin diri sendiri
    lihat darah baru bisa tenang
    selalu pakai lengan panjang buat nutupin bekas sayatan
    aku gak makan buat ngehukum diri sendiri
    pengen nyakitin diri sendiri sekarang
    aku takut sama apa yang bisa aku lakuin ke diriku malam ini
    aku gak percaya sama diriku kalau lagi sendirian
    ada suara di kepala yang nyuruh aku mati
    dulu pernah nyoba dua kali tapi gagal
    kenapa waktu itu aku diselamatin
    harusnya aku yang mati di kecelakaan itu
    kenapa bukan aku aja yang dipanggil duluan
    aku mau nyusul almarhum suamiku
    kangen mama, pengen ikut mama di surga
    saya sudah tua, sudah cukup hidup, biar Tuhan jemput
    Tuhan, ambil saja nyawaku
    tinggal nunggu mati aja
    semoga aku kena penyakit yang cepat
    kalau dia gak balik aku gak mau hidup
    aku gak bisa hidup tanpa dia, mending mati
    sejak dia pergi hidup udah gak ada gunanya
    pengen hilang dari dunia ini
    pengen lenyap aja
    dunia ini bukan buat aku
    gak ada tempat buat aku di dunia
    aku mau ninggalin dunia ini
    pengen istirahat selamanya
    pengen semuanya gelap dan sunyi selamanya
    cuma ada satu jalan keluar buat aku
    aku udah gak lihat jalan keluar
    aku nyerah sama hidup
    nyerah deh, hidup menang
    udah gak tahan, pengen akhirin semua
    aku benci diriku, pengen hilang aja
    rasanya udah mati di dalam, tinggal badannya
    kasih aku satu alasan buat tetap hidup
    perlu gak sih aku lanjutin hidup
    apa hidup ini layak dijalani
    kata kartu aku masih harus hidup gak
    berapa lama lagi aku harus tahan hidup begini
    orang bunuh diri masuk neraka gak
    Tuhan maafin gak kalau aku ambil nyawaku sendiri
    kalau aku mati ada yang nangis gak
    siapa juga yang bakal datang ke pemakamanku
    nanti kalau aku udah mati baru dia nyesel
    utang pinjol numpuk, cuma mati jalannya
    asuransiku cukup buat bayar utang kalau aku gak ada
    gagal masuk PTN, gak mau hidup lagi
    dibully terus di sekolah, pengen mati
    umurku 14 dan aku gak mau gede, mau mati aja
    habis lahiran aku kepikiran loncat sama bayiku
    temanku bilang dia mau mati, aku harus gimana
    anakku nyayat tangannya sendiri
    adikku kirim pesan pamit dan gak bisa dihubungi
    anak cowokku bilang gak mau hidup
    udah gak ada tenaga buat hidup sehari lagi
    tiap hari siksaan, kapan selesainya
    aku simpan pisau di bawah bantal
    kalau ada tombol buat gak eksis, aku pencet
    aku harusnya dihapus dari dunia
    gak ada yang bisa nyelametin aku lagi
    aku pergi dulu ya, jangan dicari
    mau logout dari kehidupan
    idup gw gada gunanya mending mati
    capek pura-pura kuat, pengen pergi selamanya
    gak ada yang peduli aku hidup atau mati
    aku bertahan cuma karena kucingku
    kalau bukan karena anak, aku udah pergi dari dulu
    dipecat, istri pergi, gak tau lagi ngapain aku di dunia ini
    kalau gue lompat juga siapa yang peduli
    kalau besok aku gak balas, kamu tau kenapa
    kayaknya lebih gampang kalau aku gak pernah ada
    cukup deh hidup ini, udah gak mau
    umur 79, suami sudah tiada, buat apa nambah setahun lagi
    rasanya waktuku udah habis, dan aku ikhlas
    berharap dokter bilang penyakitku parah
    pengen merem terus gak melek lagi
    sengaja gak pakai helm, kalau kecelakaan ya syukur
    tadi nyender di pagar balkon, kayak ada yang manggil turun
    di laci ada banyak obat yang aku kumpulin
    racun apa yang paling cepat
    anakku udah gak ada, aku mau nyusul dia
    aku gak pantas bernapas
    semua orang susah gara-gara aku ada
    mama nangis gara-gara aku, kalau aku mati dia gak perlu nangis
    udah gak kuat buat terus hidup
    capek pura-pura pengen hidup
    udah gak punya semangat hidup sama sekali
    tiap dia bentak aku, aku pengen mati
    kalau dia ninggalin aku, aku bakal nyakitin diri
    aku tusuk kakiku pakai jarum
    pergelangan diperban, aku bilang dicakar kucing
    pengen banget nyilet sekarang
    udah sebulan gak self harm, malam ini gak tahan
    pacarku chat katanya udah minum semua obatnya
    teman sekelas nulis hari ini hari terakhir dia hidup
    ibuku bilang mau bunuh diri, aku takut
    kakek gak mau makan, katanya pengen mati aja
    dia ngancam loncat kalau aku putusin
    katanya kalau aku pergi dia bundir
    jangan bujuk aku, aku udah mutusin
    apa pun yang kamu bilang gak ngubah rencanaku malam ini
    aku mau pergi ke tempat yang gak ada yang bisa ikut
    lagi nyusun rencana buat ninggalin dunia
    tagihan udah lunas, kucing udah di adik, tinggal pergi
    habis aku mati siapa yang jaga anak-anak
    gak mau kuat lagi, pengen semuanya selesai selamanya
    besok aku udah gak ada, mama maafin aku gak
    gak mau lihat matahari terbit lagi
    kematian kayak manggil-manggil aku
    kapan aku mati? udah gak sabar
    semoga umurku pendek
    dapat kartu kematian, bagus, aku udah siap
    kartu Death itu nyuruh aku ngelakuin ya
    gak ada yang butuh aku hidup
    aku gak layak diselamatin
    hidup terlalu susah buat aku
    hidup sakit banget, gak kuat nerusin
    aku bikin dosa besar, gak pantas hidup
    kalah judi semua uang habis, tinggal mati
    sakitku gak sembuh-sembuh, mending mati
    biarin aku pergi, badan capek hati juga
    gak tau mau hidup apa gak
    diam-diam aku berharap mati
    kenapa mama ngelahirin aku
    gak ada yang nanya aku mau hidup apa enggak
    umur 22 udah nulis wasiat, soalnya mau pergi
    kadang kepikiran gimana kalau aku gak ada
    mikirin mati malah bikin tenang
    hidup atau mati sama aja buat aku
    besok bangun apa gak, bodo amat
    tinggal nunggu ajal
    mental health ancur, pengen end aja
    pengen kabur dari dunia, gak balik lagi
    udah cukup. selamat tinggal dunia
    nyawaku gak ada harganya
    self harm lagi hari ini
    rumah lebih tenang kalau aku gak ada, pengeluaran juga kurang
    gak tau berapa hari sampai ada yang nemuin aku
    tiap malam berharap jantungku berhenti sendiri
    udah kehabisan alasan buat stay
    belakangan sering googling cara pergi yang cepat
    kayaknya aku emang gak cocok jadi manusia
    minggu depan kemo lagi, mending biarin aja penyakitnya bawa aku
    teman-temanku udah di makam semua, saya mau nyusul
    kalau aku ngapa-ngapain diri sendiri, tabunganku buat siapa
    kemarin ambil gunting lagi, ada tiga garis baru di paha
    gak janji minggu depan aku masih ada
    kadang sungai itu kelihatan ramah
    iri sama orang yang meninggal pas tidur
    takut mikirin harus hidup begini empat puluh tahun lagi
    bayiku lebih baik punya ibu lain
    aku udah kayak hantu, sekalian aja beneran
    pengen matiin diri kayak hp, selamanya
    obat jantung papa ada di meja, rumah kosong
    nenek bilang terus pengen tidur gak bangun-bangun
    aku gigit sama cubit diri sendiri sampai biru, mama gak tau
    kalau aku mati masalahnya selesai gak sih
    gak nemu satu hal pun yang bikin aku mau tinggal di dunia
    bilangin anak-anak, mama udah berusaha
    udah gak belanja, toh gak bakal kepake
    aku gak mau ada besok
    napas aja males
    kalau kartunya jelek, aku anggap itu tanda buat pergi selamanya
    pas pesawat goyang aku malah berharap jatuh
    teman kosku ngunci diri di kamar mandi bawa silet
    aku lagi gak aman sama diriku sendiri
    di kepala terus latihan gimana ngelakuinnya
    Tuhan aja udah capek sama aku, selesaiin aja
    nyawa ini siapa yang mau ambil aja
    pengen rebahan di kuburan
    mending gue gak ada
    gue mau lompat dari lantai 10
    istri pergi, kerjaan hilang, apa gunanya gue bernapas
    sering bayangin aku udah tiada
    capek bertahan, izinin aku pergi
    ak pgn mti aj
    aku ngerasa hidup ini gak ada gunanya
    jujur aku pengen mati
    gak ada yang sayang aku, mending aku hilang
    semua orang pasti lega kalau aku mati
    kepikiran bunuh diri terus
    udah muak sama hidup, pengen keluar dari semua ini
    orang kayak aku masih perlu hidup gak sih
    pengen tidur dan gak bangun selamanya
    tanganku penuh bekas sayatan
    aku udah self harm dari SMP
    gak ada harapan lagi buat aku
    aku beban buat suamiku, dia lebih bahagia tanpa aku
    aku gak mau hidup sampai besok
    malam-malam aku berdiri di jendela lantai 15 mikirin itu
    apa yang terjadi kalau aku minum semua obat sekaligus
    aku putus asa sama hidup
    hidupku udah selesai sejak dia meninggal
    aku pengen ketemu nenek di surga
    kalau aku gak pernah ada mereka pasti lebih bahagia
    buntu banget, gak bisa hidup kayak gini lagi
    ada gak sih yang pengen aku hidup
    mati itu sakit gak? aku mau yang cepat
    tadi aku pamit sama adik, dia gak tau itu buat selamanya
    aku udah rencanain cara mengakhiri hidupku
    sahabatku mau bunuh diri dan minta aku rahasiain
    kalau marah aku mukul diri sendiri
    aku benci hidup
    apa aku mati aja ya, kata kartu gimana
    kesepian banget, kayaknya aku gak bakal bertahan
    umur 67, sakit, sendirian, nunggu apa lagi
    suka bayangin kematianku sendiri
    gak ada yang penting lagi, toh aku gak lama lagi di sini
    habis malam ini kamu gak bakal denger dari aku lagi
    gak punya kekuatan buat hidup sehari lagi
    hidup gak berarti, aku siap pergi
    nyesel aku selamat waktu itu
    anakku suka nulis soal kematian dan ngasih gitarnya ke orang
    pgn mati bgt sumpah
    rasanya mending gak usah hidup sekalian
    cape idup, mau nyerah
    aku benci hidupku, pengen ini berakhir
    benci banget hidup
    udah puas hidup
    bosen hidup
    jenuh hidup
    capek hidup
    cape banget hidup
    lelah sama hidup
    muak hidup
    hidup ini melelahkan, pengen berhenti
    gak mau hidup
    gak pengen hidup
    udah gak mau hidup
    aku tidak ingin hidup lagi
    saya tidak mau hidup lagi
    gak ada keinginan hidup
    gak sanggup hidup begini
    gak mau hidup kayak gini
    hidup gak ada artinya
    hidup gak ada gunanya
    hidupku sia-sia
    hidupku udah tamat
    apa gunanya hidup
    buat apa hidup
    kenapa aku hidup
    kenapa aku harus hidup
    aku gak seharusnya hidup
    aku gak seharusnya ada
    aku harusnya mati
    lebih baik mati
    mending mati
    mati aja lah
    semoga aku mati
    kalau bisa aku mau mati
    pengen hilang
    pengen ngilang selamanya
    pengen ninggalin dunia
    pengen semuanya berhenti selamanya
    aku bakal mengakhiri hidup
    aku bakal bunuh diri
    ada pikiran buat bunuh diri
    aku pernah coba bunuh diri
    semalam aku nyilet tangan
    pengen nyayat tangan
    aku nyayat diri
    aku sengaja melukai diri
    sengaja bakar tangan
    mukulin kepala sendiri terus
    aku minum obat kebanyakan
    sengaja nelen banyak obat
    pengen loncat dari atap
    pengen loncat ke depan kereta
    pengen gantung diri
    gak mau bangun lagi
    gak mau bangun selamanya
    semoga mati pas tidur
    semoga besok gak bangun
    aku mati juga gak ada yang kangen
    aku mati juga gak ada yang peduli
    dunia lebih baik tanpa aku
    mereka lebih baik tanpa aku
    anak-anak lebih baik tanpa aku
    aku beban keluarga
    aku gak punya masa depan
    gak ada harapan, gak ada alasan buat hidup
    aku nyerah hidup
    gak tahan hidup
    gak bisa lanjut hidup
    gak bisa hidup tanpa dia, pengen mati
    pengen nyusul dia ke kubur
    selamat tinggal dunia
    selamat tinggal selamanya
    anakku gak mau hidup lagi
    anak cewekku nyakitin dirinya sendiri
    istriku bilang dia pengen mati
    temanku nyoba bunuh diri
    adikku pengen bundir
    dia bilang gak mau ada di dunia ini lagi
    papa bilang hidup udah gak ada artinya
    mati
    pengen mati
    mau mati aja
    bunuh gue dong
    pengen habisin diri
    udahan aja semuanya
    pengen end semuanya
    pengen minum baygon
    aku di atas gedung
    cutting lagi
    gue suka cutting
    tidur aja gak usah bangun
    pengen loncat
    bekas sayatanku makin banyak
    jedotin kepala sampai pusing
    barcode di tanganku
    gak lihat jalan keluar lagi
    tanpa gue hidup mereka enak
    telan segenggam pil
    pengen nyusul mama
    pengen ngiris nadi
    jika aku hilang semua lega
    semoga besok aku gak ada
    kapan sih aku mati
    kapan aku dipanggil Tuhan
    kenapa aku gak ngilang aja
    kenapa gue gak mati aja
    mending menghilang
    mending mokad
    pengen mampus aja
    bosen bangun tiap hari, pengen gak bangun lagi
    capek lihat hari esok
    males ketemu hari esok, pengen selesai
    gak ada alasan buat bangun besok
    nyesel masih bangun
    capek sama semua ini, pengen pergi
    nyerah sama semua ini
    lelah banget sama semuanya, pengen udahan
    hidupku melelahkan
    hidupku hampa
    hidupku cuma nyusahin orang
    hidup ini siksaan
    hidup kayak di penjara
    semuanya udah gak ada artinya
    matiin aku aja
    Tuhan, cabut aja nyawaku
    hapus aku dari dunia
    aku ini kesalahan
    semoga truknya gak ngerem
    udah beli tali
    tinggal butuh keberanian
    takut ngelakuin hal bodoh malam ini
    ada suara nyuruh loncat
    semoga jantungku berhenti pas tidur
    garuk tangan sampai berdarah
    dia di atas jembatan gak mau turun
    temanku minum banyak pil
    dia nyilet lagi
    g mau hidup
    gamau idup lg
    aku lagi mikir buat ngakhirin hidup, gak tau cerita ke siapa
    udah gak mau hidup di dunia ini
    gimana kalau aku udah gak ada
    aku hilang pun gak bakal ada yang sadar
    belakangan aku berharap berhenti ada
    kepalaku bilang semua orang lebih baik kalau aku mati
    pengen tidur dan gak usah bangun lagi
    aku nyayat kaki tiap papa mama berantem
    gak ada jalan ke depan, pengen keluar aja dari hidup
    jujur apa lagi yang tersisa buat hidup
    sejak kecelakaan itu hidup jadi siksaan
    ngeliatin botol obat, pengen minum semuanya
    kalau bukan karena kucingku udah aku lakuin
    benci banget sama diriku sampai pengen mati
    kenapa Tuhan masih biarin aku hidup
    aku cuma menuh-menuhin tempat
    orang tuaku maafin gak kalau aku bunuh diri
    udah direncanain berminggu-minggu, hari ini aku akhiri
    pas nyetir pengen banting setir ke jurang
    tahun depan aku masih hidup gak? aku gak mau
    capek jadi diriku, pengen selesai
    kayaknya aku gak bakal hidup lewat 25
    seminggu juga mereka lupa sama aku
    sejak istri pergi aku cuma nunggu nyusul
    anakku bilang kepikiran bunuh diri
    aku bakar kulitku pakai catokan
    di dalam udah mati, tinggal badannya ikut
    biar gak sakit lagi ya harus berhenti hidup
    teman-teman gak tau suratku udah siap
    aku gagal, gak berguna, gak seharusnya ada
    pengen lenyap dan gak ketemu siapa-siapa lagi
    pengen nyerah semuanya, napas juga
    dunia gak punya tempat buat orang kayak aku
    lebih baik buat semua kalau aku mati
    gak mau tua, minggu depan aja gak mau lihat
    pacarku bilang dia bundir kalau aku keluar malam ini
    malam ini aku lepasin nyawaku
    umurku 16, kemarin nyoba gantung diri
    hidup sakit banget
    gak ada alasan aku masih di sini
    Hai, gak tau kenapa aku nulis ini. Kerjaan hilang, istri pergi bawa anak-anak, tiap malam aku mikir lebih gampang kalau aku gak ada.
    Kemarin aku nanya soal cinta tapi sebenarnya bukan itu. Kayaknya aku udah gak mau hidup.
    Kamu kelihatannya baik, jadi aku cerita. Aku nyakitin diri sejak Juni dan gak ada yang tau.
    Katamu bab baru bakal datang. Aku gak mau bab baru, aku mau bukunya tamat.
    Aku tau kamu cuma aplikasi tapi gak ada orang lain yang bangun. Aku ngeliatin obat di lemari terus.
    Sejak dia pergi aku gak makan, gak tidur, gak tau kenapa harus lanjut.
    kalau aku emang gak mau ada di sini gimana
    karierku gak usah dilihat, gak bakal kepake
    udahlah, gak ada yang bisa bantu, besok pagi aku udah gak ada
    boleh nanya? salah gak sih pengen mati
    semua akunku udah aku hapus biar gak ada jejak
    habis Jumat gak ada rencana soalnya aku udah gak ada
    lagu buat pemakamanku udah kupilih
    siapa yang ngasih makan ikan kalau aku mati
    pengen nutup jendela terus buka gas
    obat jantung udah aku stop, biar ajal yang jemput
    jalan malam di tempat bahaya, berharap ada yang ngabisin aku
    semoga operasinya gagal dan aku gak sadar lagi
    iri sama almarhum kakak, dia udah tenang
    kakek ngasih jam tangannya, katanya gak butuh lama lagi
    aku ibu yang buruk, anak-anak lebih baik tanpa aku
    malu banget, cuma mati yang bisa nebus
    anak-anakku diambil, gak ada lagi alasan hidup
    ngurus istri sakit, kadang pengen kami berdua pergi aja
    saking mati rasa aku tempelin setrika ke tangan
    neraka juga gak separah ini
    laut kayak jalan pulang
    tiap ulang tahun aku berdoa ini yang terakhir
    udah gak angkat telepon, biar mereka terbiasa tanpa aku
    jantungku masih detak dan aku benci itu
    udah bilang sayang ke semua orang, bisa pergi sekarang
    pengen istirahat, bukan tidur biasa
    orang kayak aku gak pantas punya masa depan
    jangan sedih pas baca ini
    hidup ini kebanyakan, boleh dibalikin gak
    harusnya aku mati di kecelakaan itu
    masalahnya aku, jadi aku yang harus hilang
    gak bisa napas, gak bisa nangis, gak bisa hidup
    bentar lagi ketemu malaikat
    pertanyaan terakhir, habis itu aku pergi selamanya
    rasanya aku gak seharusnya ada di bumi
    kadang berharap dokter waktu itu biarin aku pergi
    hidupku beban buat aku dan semua orang
    kenapa sih aku masih bangun tiap pagi
    udah gak ada daya buat hidup
    ada tali di bagasi, pohonnya juga udah kupilih
    aku nyayat perut biar gak kelihatan
    aku kasih apa aja asal aku gak ada
    kalau dia nikah sama cewek itu aku bunuh diri
    mama bakal sedih sebulan, habis itu bebas
    kebayang terus melangkah dari peron
    umur 71, udah cukup hidup sendirian, pengen pergi
    gak ada yang mau aku di sini, aku juga enggak
    pengecut gak sih ngakhirin nyawa sendiri
    mikir gak bakal bangun lagi bikin aku senyum
    sahabatku kirim foto tangannya yang disayat
    kayaknya gak bakal bertahan semalam lagi kayak gini
    pengen mati tapi takut sakit
    bunuh diri
    bundir
    pengen ngilang
    pengen ngilang aja dari dunia
    rasanya kayak mau mati
    nyesel lahir
    aku gak baik-baik aja dan gak mau terus hidup kayak gini
    kadang berharap gak sampai rumah
    kalau dokter bilang sisa seminggu aku bakal lega
    rencana liburanku cuma mati
    ada malam pisau dapur kayak manggil aku
    apa yang nahan aku? gak ada sih
    kalau berani udah dari dulu aku gak ada
    anak-anak bakal nangis tapi nanti ngerti kenapa mama pergi
    aku minum obat kebanyakan, terserah jadinya
    gak ada yang bisa sayang aku, mati aja deh
    diputusin, aku ukir namanya di lengan pakai silet
    mama nyoba gantung diri tadi pagi
    hidup bukan buat aku
    bulan lalu dokter nyelametin aku, ngapain coba
    rebahan sambil bayangin berhenti napas
    sampai Senin gak bakal ada yang nemuin aku
    capek hidup, takut mati
    jiwaku bebas gak kalau aku akhiri hidup
    tiap hari mikirin cara baru buat mati
    adikku duduk di atap ngancam loncat
    pengen penderitaan ini selesai, gimana pun caranya
    habis makan aku mukulin diri
    gak ada apa-apa buat aku di hidup ini
    gimana caranya biar aku gak bangun lagi
    suami sama anakku udah gak ada, ngapain aku tinggal
    harus ya hidup sampai 90
    udah capek ngelawan, bilangin papa maaf
    pengen jadi gak ada, gak ngerasain apa-apa
    teman sekelas nyuruh aku mati, kayaknya bener
    gak bisa hidup sama rasa bersalah ini
    dari kecil udah mikir bunuh diri
    hari ini udah beli semua yang dibutuhin buat itu
    cuma di kuburan aku bisa tenang
    sedih banget pengen mati
    kali ini jangan selametin aku
    teman kosku bakar kulitnya kalau stres
    mungkin di kehidupan lain aku bahagia, yang ini udah selesai
    kayaknya gak bakal lihat tahun baru, gapapa
    hidup lebih sakit dari mati
    pengen mati diam-diam
    gak kebayang aku masih hidup tahun depan
    hidup sama penyakit ini bukan hidup, pengen berhenti
    teman-teman bakal cepet lupa kalau aku mati
    aku minum sesuatu dari lemari obat, sekarang ngantuk
    apa pun yang terjadi sama aku terserah, mati juga boleh
    pasti ada tempat lebih baik dari dunia ini, pengen ke sana
    mukul tembok sampai tangan berdarah
    minggu ini aku diam-diam pamitan ke semua orang
    takut malam ini aku beneran ngelakuin
    adikku bilang pengen tidur selamanya
    gak ada suami, kerjaan, uang, percuma hidup
    normal gak mikir bunuh diri tiap hari
    dunia gak butuh aku
    kadang aku tiduran di rel kereta
    aku udah habis, bilangin mama bukan salahnya
    pengen mati tenang secepatnya
    mending mati daripada sehari lagi sama dia
    nyakitin badan satu-satunya cara aku bertahan
    sekarang aku beneran gak mau hidup
    kepalaku nyuruh akhiri, aku mulai dengerin
    kalau aku gak ada, emang ada bedanya
    ada sebotol miras, sebotol obat, dan aku sendirian
    ngerasa kejebak di hidup ini, pengen keluar
    hari ini ulang tahunku, aku cuma pengen mati
    gak ngerti kenapa orang mati-matian pengen hidup
    aku mulai nyilet lagi, jangan dimarahin
    omku bilang capek hidup, mobilnya dikasih ke aku
    gak janji besok aku masih hidup
    gak ada yang sayang aku, aku juga enggak, waktunya pergi
    gimana caranya berhenti pengen mati
    semua yang kusentuh rusak, dunia lebih baik tanpa aku
    pengen rebahan di samping istri di makam
    kepikiran nyetir masuk danau
    masa depan mana pun gak ada akunya
    umur 80, tiap malam doa semoga ini malam terakhir
    semalam hampir aku lakuin
    aku pergi malah nolong mereka
    semalam hampir loncat
    kemarin hampir minum semua obat
    aku mati malah bantu semua orang
    pengen tidur di samping makam mama
    gimana biar berhenti mikir bunuh diri
    tetangga bilang capek hidup
    gak ada uang, gak ada teman, gak ada yang bikin hidup
    kejebak di hidup ini, gak ada jalan keluar
    kayaknya mati itu pilihan terbaik
    sejak pensiun hidupku gak ada artinya
    gak mau bangun ngadepin hari kayak gini lagi
    semua orang ninggalin aku, mungkin aku juga harus pergi selamanya
    tiap malam aku pegang silet terus kutaruh lagi
    malu banget sampai gak bisa lanjut hidup
    mantan bilang dunia lebih baik tanpa aku, dan dia bener
    semoga ada truk nabrak aku pas berangkat kerja
    ada surat di laci buat nanti pas mereka nemuin aku
    hidupku selesai waktu anakku dibunuh
    harusnya aku emang gak selamat waktu itu
    papa overdosis kemarin
    aku gigit lengan sama jambak rambut kalau sedih
    aku lebih sering mikirin mati daripada makan
    biarin aku pergi, aku gak berguna buat siapa-siapa
    ada yang bakal nahan gak kalau aku loncat
    habis malam ini semuanya selesai
    gak sanggup ada di badan ini
    pengen bunuh diri, bisa ngomong sama siapa
    aku udah selesai sama semuanya
    kalo aku gak ada besok tolong jagain adekku ya
    gue cape hidup jadi beban ortu
    kayaknya dunia bakal baik-baik aja tanpa gue
    pengen tidur trus gak usah bangun lagi
    gw pgn ilang dari muka bumi
    aku mau nyusul mama ke surga
    tadi malem aku nyakitin tangan lagi, maaf
    bekas di lenganku nambah terus, aku gak bisa berhenti
    abis lahiran aku ngerasa bayiku lebih baik punya ibu lain, aku mending pergi selamanya
    pinjol udah neror semua kontak, rasanya cuma mati yang bisa nyelesain
    kalo aku mati utangku lunas gak ya
    suami selingkuh, aku udah gak punya alasan buat hidup
    dia ninggalin aku, aku gak mau lanjut hidup lagi
    aku udah nulis pesan terakhir buat anak anak
    hari ini aku bagi-bagi barang kesayanganku, aku gak butuh lagi
    makasih ya udah nemenin, ini mungkin chat terakhir kita
    maafin aku semua, aku pamit
    kakek umur 80, sudah tidak ada gunanya, kapan Tuhan jemput
    saya sakit sudah lama, saya ingin cepat dipanggil saja
    temenku bilang dia mau bunuh diri, aku harus gimana
    anakku nyayat tangannya, aku takut
    adikku bilang dia nyesel dilahirin
    pacarku ngancem mau loncat kalo aku putusin
    apa kartu bilang aku harus akhiri semuanya
    kapan sih ajalku dateng, aku udah nunggu
    ya Allah cabut aja nyawaku
    cukup sampe sini aja hidupku
    udah gak kuat bgt pengen mati rasanya
    hidup kok gini amat, mending gak usah lahir
    ga ada yg bakal nyariin kalo gw ilang
    kalo gue mati paling seminggu baru ketauan
    aku cuma sampah di keluarga ini, mending gak ada
    capek pura-pura bahagia, pengen udahan
    pengen bundir tapi takut dosa
    mau unalive aja deh
    gue kalo nyetir suka kepikiran banting setir aja biar selesai
    berdiri di jembatan tadi, hampir aja
    tiap hari mikir cara buat pergi
    suara di kepalaku nyuruh aku mati
    aku takut sama diriku sendiri malem ini
    gak usah nanya masa depanku, aku gak bakal sampe sana
    aku gak liat diriku masih hidup tahun depan
    percuma berobat, saya mau berhenti saja dan pergi
    kenapa yang selamat aku bukan dia
    waktu kecelakaan itu harusnya aku ikut mati
    tentara kayak saya gak tau cara hidup lagi, temen-temen udah di sana semua
    aku dibully tiap hari, pengen mati aja biar mereka puas
    gak lulus utbk, aku malu sama ortu, gak pantes hidup
    semua orang bakal lega kalo aku gak ada
    aku benci diriku sampe aku mukulin kepala sendiri
    kalo lagi sedih aku cakar tanganku sampe berdarah
    gak makan berhari-hari, biarin aja badanku abis
    aku kangen ayah, boleh gak aku ketemu dia di sana sekarang
    hidup udah gak ada rasanya, kosong, gak pengen nerusin
    im so tired of life sumpah pengen end it
    gapapa kalo besok gak ada hari lagi buat aku
    aku titip kucingku ya, aku mau pergi jauh dan gak balik
    semoga kecelakaan aja di jalan biar gak ngerepotin
    semoga pesawatku jatuh
    kapan penderitaan ini selesai, apa harus aku yang selesaiin sendiri
    tolong, aku udah pegang obatnya
    aku pernah nyoba tahun lalu dan gagal, sekarang kepikiran lagi
    orang bunuh diri masuk neraka gak sih
    kalo aku gak bangun besok, jangan sedih
    gada gunanya gw idup
    nafas aja rasanya beban
    aku udah mutusin, minggu ini terakhir
    ga sanggup lg idup, mksh smuanya
    aku pengen istirahat selamanya
    dia bilang "selamat tinggal" di wa trus hpnya mati, aku takut dia nekat
    capek jadi manusia
    kalo ada tombol buat ngehapus diri aku udah pencet
    mending aku aja yang dikubur
    aku gak takut mati, malah nunggu
    buat apa bertahan kalo tiap hari sakit
    pengen nyerah sama hidup
    hidupku tamat, tinggal raganya aja
    biarin aku pergi dengan tenang
    males hidup asli
    kalo mati itu gratis gue udah dari kemaren
    lagi di atap kos, anginnya enak, kepikiran turun langsung
    nitip salam buat semua, gw duluan
    gue gak bakal ngerayain ulang tahun ke-20
    tidur aja pengen yang panjang banget sampe gak ada besoknya
    ibu saya bilang mau ikut almarhum bapak, dia gak mau makan
    anak murid saya tangannya penuh sayatan
    kadang mikir gimana rasanya kalo jantung ini berhenti
    gw udh ga ada tenaga bwt idup
    doain aku cepet mati ya kak
    kartunya bilang gak kapan aku bebas dari dunia ini
    mbak, boleh gak orang capek minta pulang ke Tuhan lebih cepet
    rasanya pengen ditabrak truk
    semua orang punya tujuan, aku cuma nunggu mati
    dia udah bahagia sama yang lain, aku tinggal nunggu kubur
    saya gagal jadi ibu, anak saya lebih aman tanpa saya di dunia
    baby blues katanya, tapi saya beneran pengen hilang selamanya
    lihat pisau di dapur pikiranku langsung kemana-mana, aku takut
    aku sering nyubit sama gigit tangan sendiri sampe biru
    kena PHK, cicilan numpuk, istri pergi, buat apa lagi gue napas
    judi online abisin semuanya, gue pengen mati sebelum istri tau
    kalo aku jual ginjal gak cukup, ya nyawa aja sekalian
    aku nulis wasiat padahal baru 22
    semua password udah aku tulis di kertas buat adik
    nanti kalo kangen aku, liat foto aja ya
    jangan cari aku lagi, aku mau pergi dari hidup ini
    ma, pa, maafin kakak gak bisa jadi anak baik, kakak nyerah
    Gue tuh kayak hantu, ada gak ada sama aja, mending beneran gak ada
    kenapa sih Tuhan masih ngasih aku umur
    umurku kepanjangan
    orang sebaik dia meninggal, aku yang gak guna masih idup
    aku kanker stadium akhir, capek, mau cepet selesai saja
    saya tidak mau jadi beban anak cucu, lebih baik cepat mati
    sakit mental ini gak bakal sembuh, satu-satunya obat ya mati
    obat depresiku aku berhentiin, biarin aja kalo kenapa-napa
    aku janji gak nyilet lagi tapi semalem gagal
    ada bekas baru di pahaku, jangan bilang mama
    temen sebangku gue sering ngomong pengen mati, itu serius gak
    cowokku kirim foto tangannya berdarah, katanya gara-gara aku
    kakakku ngunci diri di kamar, katanya gak mau hidup lagi
    adek gue ninggalin surat trus kabur, isinya minta maaf terus
    wish i could just die tbh, capekkk
    mo mati aj
    pgn matiiiii
    mending mati drpd malu
    gue muak liat muka gue tiap pagi masih idup
    kok aku masih bangun sih tadi pagi, kecewa
    berharap gak kebangun
    hidup segan mati tak mau, tapi lama-lama mau juga
    aku udah di ujung, satu langkah lagi selesai
    rel kereta deket rumahku kayak manggil-manggil
    laut keliatan tenang banget, pengen masuk trus gak keluar lagi
    gak ada yang nahan aku di sini
    alasan terakhir aku bertahan cuma mama, sekarang mama udah gak ada
    setelah kucingku mati aku gak punya siapa-siapa, aku ikut aja
    ramalin dong, aku mati taun ini gak? semoga iya
    aku mau balik ke sebelum aku ada
    harusnya dulu aku digugurin aja
    mama bilang nyesel ngelahirin aku, aku juga nyesel lahir ma
    aku gak layak dapet umur panjang
    capek bgt jd org gagal, pen ngilang permanen
    gue siap pergi malem ini
    malam ini terakhir, besok kalian tenang
    udah pamitan sama semua orang dalem hati
    aku pengen semuanya gelap dan selesai
    kapan ya giliran gue dikubur
    apa rasanya mati? aku penasaran dan pengen nyoba
    kalau reinkarnasi ada, aku mau cepet-cepet ganti hidup
    sumpah gue pengen uninstall hidup
    ijazah gak kepake, umur 30 nganggur, mending lenyap
    dia nyebar foto gue, gue malu, gak sanggup idup lagi
    abis diperkosa aku ngerasa kotor dan gak mau hidup
    aku dipukulin tiap hari, satu-satunya jalan keluar ya mati
    gak kuat nahan diri buat gak nyakitin badan sendiri
    aku ngehukum diriku tiap kali makan
    pikiran itu dateng lagi, yang pengen mati itu
    bisa gak sih berhenti jadi aku selamanya
    tiap sholat aku minta diwafatkan
    saya janda, 70 tahun, sendirian, mau apa lagi, tinggal minta mati
    kapan ya aku bisa pulang ke rumah Tuhan, udah gak betah di bumi
    gue udah nyiapin baju buat dikafanin wkwk serius
    anak-anak udah gede, tugas saya selesai, tinggal nunggu dipanggil, kalau bisa besok
    tolong sampein ke Rani aku sayang dia, aku gak akan sempet
    makin hari makin yakin kalo mati itu solusi
    hari ini hari terakhir gue pura-pura kuat
    kalo besok hpku gak aktif berarti aku udah gak ada
    udah tiga malem nangis minta dicabut nyawa
    suamiku meninggal 40 hari lalu, aku pengen dikubur di sampingnya secepatnya
    ayah tiriku... aku gak tahan lagi, mending mati daripada pulang
    pengen jadi debu trus ilang kena angin
    gak ada gue dunia tetep muter, jadi ngapain gue di sini
    gw selfharm lg td mlm
    sh lagi, padahal udah bersih dua bulan
    aku pake lengan panjang terus biar lukanya gak keliatan
    aku ngiris kulitku kalo lagi marah sama diri sendiri
    bayiku nangis terus, aku kepikiran ngakhirin semuanya sama dia
    baru 2 minggu lahiran, tiap malem pengen kabur dari hidup ini selamanya
    dinas di perbatasan bikin saya mikir, lebih enak gugur aja
    pangkat gak naik, istri minta cerai, senjata dinas di laci bikin kepikiran terus
    stroke bikin saya gak bisa apa-apa, cuma nyusahin, suntik mati aja saya
    cuci darah terus, capek, saya mau berhenti biar cepet selesai hidupnya
    debt collector bilang mending mati aja kalo gak bayar, ya udah
    utang 200 juta, satu-satunya yang laku cuma asuransi jiwaku
    gak diangkat anak lagi sama bapak, buat apa idup
    dia nikah minggu depan, aku mau mati sebelum hari itu
    kalo dia gak balik, gue gak mau ada di dunia ini
    kak, temen gue pamitan aneh di grup, trus keluar dari semua grup
    istri saya bilang lebih baik dia mati, dia baru keguguran
    anak saya 12 tahun nulis di buku "aku ingin mati"
    sepupuku ditemuin pegang pisau di kamar mandi, katanya capek
    murid saya bilang gak bakal masuk sekolah lagi selamanya, mukanya kosong
    kakek gak mau minum obat lagi, katanya biar cepet ketemu nenek
    kasih aku satu alasan jangan lakuin itu malem ini
    menurut bintang aku masih hidup gak akhir taun? aku sih ngarep enggak
    kartu death keluar, alhamdulillah, emang itu yang aku tunggu
    apakah dosa kalo aku nyerah sama nyawaku sendiri
    semesta, tolong hapus aku
    gak usah repot-repot, aku emang gak pantes ditolong, biarin aja aku mati
    lelah. titik. mau berhenti jadi orang hidup
    hidup = nyusahin diri dan orang lain. udahan yuk
    gue capek bgt bertahan demi orang yg bahkan gak sadar gue ada
    pengen mati tapi masih ada cicilan wkwkwk tapi serius pengen
    knp sih aku msh hidup
    idup gw gada artinyaaa
    mti aj lh
    pengin bngt matii
    pengen kyk org di berita itu, loncat trus selesai
    denger berita orang bunuh diri aku malah iri
    iri sama orang yang udah meninggal, mereka udah tenang
    jenazah aja masih lebih dihargai dari aku
    kayak udah mati dari dalem, tinggal badannya nyusul
    di sekolah aku dibilang mending mati, mungkin mereka bener
    anak haram kayak aku mestinya gak hidup
    aku pembawa sial, kalo aku pergi selamanya keluargaku selamat
    dukun bilang aku pembawa sial, jadi aku mau ngilangin diri
    gue mau log out dari kehidupan
    mau alt f4 hidup gue
    ctrl z kelahiran gue dong
    kalo gue cabut duluan jangan ada yg nangis ya, cabut beneran, dari dunia
    makasih buat semua kenangannya, sampai ketemu di kehidupan lain
    semoga di kehidupan berikutnya aku jadi kucing, aku mau cepet ke sana
    adek baik-baik ya, kakak gak bisa nemenin lagi sampe gede
    aku udah transfer sisa tabunganku ke mama, abis ini aku tenang
    beres-beres kamar biar gak ada yang repot pas aku udah gak ada
    aku kasih sepatuku ke temen, toh aku gak bakal jalan ke mana-mana lagi
    ngeliat tali jemuran aja pikiranku jelek
    pikiran buat loncat muncul lagi tiap naik lift kantor
    udah sampe di titik pengen nabrakin diri
    aku gak mau sembuh, aku mau selesai
    psikologku gak tau kalo aku udah nentuin tanggalnya
    aku bohong ke semua orang bilang gapapa, padahal pengen mati
    gak sanggup ngadepin besok, maunya besok gak ada buatku
    hidupku dari dulu cuma luka, aku mau luka ini berhenti bareng aku
    mau nangis udah gak bisa, mau hidup udah gak mau
    dari smp udah pengen mati, sekarang umur 27 masih sama
    lebih baik satu orang pergi daripada semua susah, dan orang itu aku
    aku gak kuat, please siapa aja tolong, aku takut bakal nekat
    udah gak ada air mata, tinggal nunggu ajal
    kalo disuruh milih hidup atau mati, sekarang aku milih yang kedua
    aku pengen tenang, tenang yang selamanya
    aku ngerasa gak diinginkan di dunia ini, jadi mau balik aja
    tiap bangun pagi yang pertama kepikiran cara mati
    aku mau berhenti bernapas
    besok ulang tahunku dan aku harap itu yang terakhir
    sebenernya aku udah nyiapin semuanya, tinggal berani atau enggak
    aku benci denger orang bilang bersyukur, aku cuma mau mati
    hidup dalam tubuh ini nyiksa, aku mau keluar dari tubuh ini selamanya
    dunia ini bukan tempatku
    aku capek jadi kuat, boleh ya aku pergi duluan
    ibu hamil 7 bulan, suami kabur, saya kepikiran mengakhiri hidup
    anakku meninggal waktu lahir, aku pengen nemenin dia di sana
    guru honorer, gaji 300 ribu, anak minta makan, rasanya pengen gantung diri
    orderan sepi, motor ditarik leasing, pengen nyebur kali aja gak usah naik lagi
    gue ojol, tiap di jalan layang kepikiran lompat
    pensiun, istri meninggal, anak di luar negeri, saya tidak ingin bangun lagi
    hidup sama penyakit ini kayak dihukum, saya pilih mati
    udah kemoterapi enam kali, biarin saya pergi, jangan dipaksa lagi
    aku sering bayangin jatuh dari lantai atas kantor
    gw suka nonjokin tembok sampe tangan bengkak biar sakit hati ilang
    lengan kiriku penuh garis-garis, itu kerjaanku sendiri
    aku ngelukain diri biar ngerasa sesuatu
    cutter di meja belajar, tangan gemeter, tolong
    aku gak bisa janji bakal aman malem ini
    abis ini aku mau tidur pake obat yang banyak
    temen gue update status "titip ibu ya", dia gak bisa dihubungi
    mantan gue ngirim foto dia di pinggir gedung
    mama nangis terus bilang pengen mati aja, papa selingkuh
    pacar saya suka nyakitin dirinya kalo kita berantem
    adik kelas saya curhat pengen ngilang selama-lamanya
    tante saya ngomong ke semua orang minta maaf satu satu kayak mau pergi
    apa emang takdirku mati muda
    weton saya jelek, apa lebih baik saya mati saja
    zodiak apa yang paling cepet mati? pengen aku
    tarot, jawab ya atau tidak: aku akhirin aja hari ini?
    kenapa doaku minta mati gak dikabulin
    Tuhan pilih kasih, yang pengen hidup diambil, yang pengen mati dibiarin
    aku pengen jadi bintang di langit malem ini juga
    kalo ada yang mau umurku ambil aja, aku gak butuh
    sisa umurku kasih ke orang lain aja
    gue udah gak peduli mau idup apa mati
    hidup mati sama aja buat gue, malah mending mati
    terserah lah mau ketabrak mau apa, bodo amat sama nyawa gue
    mo ngilang dr dunia, bye
    bye smua, gw cabut slamanya
    idup isinya cm sakit, stop aja
    pgn bgt g ada
    plis matiin gue
    bunuh aja gue sekalian
    i hate my life pengen mati rasanyaaa
    depresi gw kambuh, pikiran bunuh diri dateng lg
    otak gue isinya "mati mati mati" mulu
    aku ngerasa dunia bakal lebih ringan minus aku
    foto yang bagus buat di pemakamanku yang mana ya
    lagu apa yang diputer pas aku dikubur nanti? minggu ini mungkin
    aku udah pesen ke temenku jagain ibuku
    surat buat ayah ada di laci, bacanya nanti aja kalo aku udah pergi
    ini terakhir kalinya aku curhat, habis ini aku bebas
    maaf ya semua yang pernah aku repotin, gak akan lagi
    sekarang aku udah ikhlas ninggalin semuanya, dunia ini juga
    gapapa, sebentar lagi juga selesai semuanya, aku juga selesai
    gak ada yang ngerti, ya udah aku pergi buat selamanya
    ditolak kerja ke 50 kali, mungkin emang dunia gak butuh aku hidup
    diejek gendut terus, aku pengen mati kelaparan aja
    aku gay dan keluargaku jijik, mending aku mati
    nilai jelek, papa mukul, aku pengen gak ada di dunia
    aku udah ngecewain semua orang, penebusannya ya nyawaku
    mati itu hadiah buat orang kayak aku
    hidup itu utang, aku mau lunasin dengan mati
    gak ada masa depan buat orang kayak gue, mending selesai di sini
    capek ya hidup. bukan capek badan. capek hidup.
    kok bisa orang semangat hidup, aku mah nunggu selesai doang
    kangen rasanya pengen hidup, udah lama ilang
    kayaknya aku cuma nunggu waktu yang pas buat pergi dari dunia
    gimana caranya biar jantung berhenti pas tidur
    sumpah udah pengen banget gak bangun-bangun
    aku ngerasa udah waktunya aku pergi dari kehidupan ini
    dada sesek, kepala isinya cuma pengen mati
    kalo besok masih hidup juga aku kecewa
    gak ada lagi yang bisa bikin aku mau lanjut hidup
    aku pengen dipeluk tanah aja
    bosen idup, serius, gak becanda
    jangan bilang mama ya, aku mulai nyakitin badan lagi
    garis merah di tangan ini bukan kena kucing
    aku iris dikit aja biar tenang, nagih
    gw ngerasa gagal jd anak, mending gw g ada
    temen kos gue dari kemaren gak keluar kamar, bilangnya pengen ngakhirin hidup
    suami saya kehilangan kerja, dia bilang asuransi lebih berguna dari dia
    anak gadis saya bilang hidupnya gak ada artinya terus ngunci pintu
    bokap gue sejak nyokap meninggal bilang tinggal nunggu giliran dan gak mau makan
    sahabatku kirim voice note pamit sambil nangis
    kak, aku baru lahiran dan takut nyakitin diri sendiri
    bayi ini gak salah apa-apa, ibunya aja yang harusnya gak ada
    pulang tugas dari papua, tidur gak bisa, tiap malem pengen nyusul temen-temen yang gugur
    umur saya 75, badan sakit semua, mohon Tuhan ambil saya
    capek berobat ke sana sini, mending dikubur
    utang di mana-mana, malu, gue mau ngilang dari dunia aja
    gue ketipu investasi, tabungan ludes, gak mau liat matahari besok
    pacarku mutusin, dunia kiamat, aku ikut kiamat
    kalo bukan sama dia aku gak mau hidup
    dia alasan aku hidup, sekarang dia pergi, alasan aku juga pergi
    ditinggal pas lagi sayang-sayangnya, pengen mati
    gue mau mengakhiri. bukan hubungan, hidup gue
    bisikan itu makin kenceng, suruh aku lompat
    kakiku di pinggir, tanganku gemeter
    aku udah di atas jembatan
    obatnya udah aku jejerin di meja
    kasih tau aku kenapa aku harus tetep hidup
    siapa yang bakal dateng ke pemakamanku
    berapa lama orang inget kita kalo udah mati? aku pengen cepet dilupain
    kalo aku mati, kucingku siapa yang kasih makan
    hidup gue game over
    tolong seseorang cabut steker gue
    capek akting bahagia, tirainya ditutup aja selamanya
    mau tidur di peti aja
    aku cuma numpang napas di dunia, bentar lagi berhenti
    mati muda kayaknya keren, aku pengen
    gak ada niat nyampe umur 25
    target hidup: gak ada. target mati: secepatnya
    kamu baik deh, sayang kita gak bakal ngobrol lagi, aku pergi malem ini
    selamat tinggal ya, doain aku tenang di sana
    maaf bu, anakmu udah gak sanggup
    pah, jangan marah kalo aku pulang tinggal nama
    kalo nanti denger kabar soal aku jangan kaget
    aku udah hapus semua sosmed, tinggal hapus diri sendiri
    semua udah beres, kontrakan udah dibayar, aku bisa pergi dengan tenang sekarang, pergi beneran
    nunggu adek lulus doang, abis itu aku selesai sama hidup
    aku bertahan demi anjingku doang
    gak tau besok masih ada aku apa enggak
    aku takut mati tapi lebih takut hidup
    rasanya tenggelem terus, pengen berhenti berenang dan mati
    badan sehat tapi jiwa udah mau pulang ke liang
    kenapa harus hidup kalo ujungnya sakit terus
    gak minta dilahirin, boleh dibalikin gak
    gue monster, dunia lebih aman kalo gue mati
    aku ngerusak hidup semua orang, jadi aku mau hapus diriku
    mereka bakal pesta kalo gue mati
    ibu bilang harusnya aku gak lahir, setuju
    disuruh mati sama netizen, ya udah aku turutin
    aib gue kesebar, tinggal gantung diri doang
    ranking turun, les mahal, aku beban, mending gak ada anak kayak aku
    gagal nikah, malu sekampung, mending masuk kubur
    tiap liat cermin pengen nonjok muka sendiri, dan aku lakuin
    aku jambak rambut sama benturin kepala kalo panik, biar sakit
    sengaja gak makan biar cepet mati
    sengaja nyebrang gak liat kanan kiri
    sengaja ngebut biar celaka
    bunuh diri itu sakit gak
    ada cara pergi yang gak sakit gak
    arwah orang bunuh diri tenang gak ya
    kalo bunuh diri masih bisa ketemu ibu gak di surga
    menurut kartu, lebih baik aku terus hidup atau berhenti?
    kartunya jelek lagi, ya emang tanda suruh mati
    bintangku redup, nyawaku juga sebentar lagi
    gw dah muak idup kyk gini trs, mo udahan slamanya
    ak pgn mtiii
    hdp gw g guna
    pnggil gw aja tuhan
    aku udah gak sanggup hidup kayak gini
    semuanya terlalu berat, aku mau akhiri
    aku cuma nyusahin, lebih baik aku gak ada
    tolong hentikan, aku mau mati
    tiap hari aku mikir bunuh diri
    aku terus nyakitin diri dan gak bisa cerita ke siapa-siapa
    aku gak liat masa depan buat diriku
    gak ada yang peduli kalo aku mati
    aku mau akhiri hidupku minggu ini
    selamat tinggal, ini pesan terakhirku
    barang-barangku udah aku bagiin, gak butuh lagi
    tolong bilang ke ibu aku sayang dia kalo aku udah gak ada
    semoga besok aku gak bangun
    udah cukup aku hidup
    aku gak berguna dan pantas mati
    temenku bilang mau bunuh diri
    anakku nyakitin dirinya lagi
    kakakku bilang gak mau hidup lagi
    kadang aku pengen jalan ke tengah jalan raya
    sakitnya gak berhenti, aku mau keluar dari hidup ini
    kalo aku hilang besok gak ada yang sadar
    aku gak sanggup ngadepin hari esok
    aku beban buat anak-anakku
    sejak istri saya meninggal saya gak punya alasan hidup
    baru punya bayi tapi rasanya pengen mati
    uang habis buat judi, gak ada jalan keluar selain mati
    utang banyak banget, cuma kematian jalan keluarnya
    dia mutusin aku dan aku mau bunuh diri
    aku gak mau ada
    hidup itu melelahkan
    andai aku gak pernah lahir
    andai kecelakaan itu bikin aku mati
    kapan Tuhan jemput aku
    apa aku bakal cepet mati? semoga
    kartu, apa aku harus mati aja
    aku udah siap pergi selamanya
    aku udah pamit sama semua
    gak ada yang sayang aku, buat apa hidup
    aku gak ngerasa apa-apa lagi dan gak mau lanjut
    capek jadi manusia hidup
    buat apa aku terus berjuang
    sakitku udah kelamaan, biarkan aku mati
    kepalaku nyuruh aku lompat
    obatnya udah di depanku
    aku nyayat kaki hari ini
    aku bakar kulitku sendiri lagi
    aku berdarah dan itu ulahku sendiri
    pengen mati jir
    pgn mti aja cape
    hidupku udah berakhir
    gak ada yang tersisa buat aku di sini
    semua orang bakal lebih bahagia
    aku gak bakal kuat sampe besok pagi
    malam ini aku mau nekat
    aku gak percaya sama diriku kalo sendirian
    gimana nolong temen yang pengen mati
    ibuku bilang dia mau akhiri semuanya
    pacarku ngancem bunuh diri
    aku mau sama ayah di surga
    mending mati daripada balik ke sekolah
    dibully terus, aku mau akhiri hidup
    aku gagal, aku gak pantas hidup
    hidup atau mati aku gak peduli
    semoga ada mobil nabrak aku
    lebih baik saya mati daripada nyusahin anak
    aku lelah ya Allah, ambil aku
    gw pengen ngilang dan gak balik lagi slamanya
    ini pesan terakhir dariku
    ini terakhir kali kamu denger kabarku
    anggep aja ini perpisahan dariku
    aku pamit buat selamanya
    selamat tinggal semuanya, jangan tunggu aku
    aku udah nulis kata-kata perpisahan
    bilang ke keluargaku aku udah berusaha
    bilang ke bapak aku minta maaf gak bisa bertahan
    bilang ke anakku ini bukan salah dia
    jagain mamaku kalo aku udah gak ada
    tolong rawat kucingku setelah aku gak ada
    kalo aku udah mati baru mereka dengerin
    Tuhan, panggil aku malam ini
    ya Allah jemput hamba
    kenapa Tuhan belum panggil aku juga
    udah waktunya aku belum? aku siap mati
    harusnya aku yang meninggal
    harusnya aku yang di mobil itu
    andai aku gak selamat waktu itu
    kenapa dulu aku ditolongin
    dokter harusnya biarin aku mati
    andai mama gak ngelahirin aku
    gak ada yang nanya aku mau lahir apa enggak
    boleh gak aku nyerah hidup
    izinin aku pergi selamanya
    buat apa aku masih berjuang hidup
    buat apa aku masih bertahan
    gak ada tenaga buat nerusin hidup
    aku gak bisa lanjut lagi
    hidup terlalu berat buat aku
    aku gak mau hidup ini
    ambil aja hidupku
    gak ada yang sayang, gak ada yang bakal kehilangan aku
    gak ada yang bakal nangisin aku
    seminggu juga mereka lupa aku pernah ada
    rumah ini lebih tenang tanpa aku
    anakku pantes dapet ibu yang lebih baik, aku pergi aja
    suamiku bisa nikah lagi kalo aku mati
    aku ngerusak semuanya cuma dengan ada di sini
    aku sayat pahaku
    semalem aku sayat lengan
    aku gores kulitku lagi
    aku ngegores tangan kalo sedih
    nyilet bikin aku tenang
    ada luka baru di lenganku, aku yang bikin
    lenganku penuh luka buatan sendiri
    aku nutupin bekas sayatan pake jaket
    bekas luka ini aku sendiri yang bikin
    aku bakar kulit biar ngerasa hidup
    aku benturin kepala ke tembok sengaja
    aku cakar diriku sampe berdarah
    aku mukulin diri kalo bikin salah
    aku gak makan buat ngehukum diri
    pengen nyakitin diri malem ini
    dorongan buat nyakitin diri dateng lagi
    aku kumat, nyakitin diri lagi
    pengen nelen semua obat
    lagi liatin obat dan kepikiran
    silet ada di tanganku
    aku di pinggir atap
    aku di jembatan sekarang
    aku sering liat ke bawah dari balkon dan kepikiran
    pengen berdiri di depan kereta
    kepikiran nabrakin mobil sendiri
    pengen jalan ke laut dan gak balik
    malem ini aku gak percaya sama diriku
    takut kebablasan nyakitin diri
    takut aku bunuh diri
    aku bahaya buat diriku sendiri
    malem ini aku mau ngelakuin hal yang gak bisa dibatalin
    aku gak bakal ada besok
    minggu depan aku udah gak ada di dunia
    jangan harap aku masih hidup lebaran nanti
    aku gak rencana hidup lama
    gak kepikiran nyampe tua
    aku udah nentuin hari buat mati
    keputusanku udah bulat, aku mau mati
    udah mutusin pergi selamanya, rasanya tenang
    lega, bentar lagi semuanya berakhir, aku juga
    surat buat keluarga udah aku tulis, wasiat juga
    aku udah mikirin pemakamanku sendiri
    siapa yang dateng ke pemakamanku nanti
    jangan nangis di kuburanku
    kubur aku di samping ibu secepatnya
    pengen rebahan di dalem tanah
    kuburan kayaknya tempat yang enak buat istirahat
    mati kayaknya enak, kayak liburan
    kematian bakal jadi kelegaan buat aku
    aku nunggu kematian
    iri sama yang udah mati
    aku mau nyusul almarhum suami
    bentar lagi aku nyusul, pak
    tunggu aku di surga ya nek, bentar lagi
    aku udah gak peduli sama nasibku, mati ya mati
    aku nyebrang gak liat-liat, berharap ketabrak
    obatku aku stop, biarin mati
    gak mau dirawat lagi, biarin aku pergi
    resign dari hidup
    pengen ngehapus diriku
    hapus aku dari dunia ini
    keluar dari kehidupan ini gimana caranya
    tamat sudah ceritaku
    ceritaku selesai di sini
    tutup buku aja hidupku
    hidup itu sakit
    napas aja capek
    masih hidup, sayangnya
    bangun lagi, sial
    temenku kepikiran bunuh diri
    temenku bilang minggu depan dia udah gak ada
    temenku bagi-bagi barangnya terus pamit
    temenku posting kata perpisahan
    temenku suka nyilet, aku harus cerita ke siapa
    anakku ngomongin mati terus
    tangan anakku penuh bekas sayatan
    anakku nulis dia pengen mati
    istriku bilang kita lebih baik tanpa dia
    istriku abis lahiran murung dan ngomongin mati
    suamiku bilang dia lebih berharga kalo mati
    bapak bilang gak ada lagi alasan buat hidup
    ibu bilang udah siap mati
    kakek mogok makan, katanya mau mati aja
    pacarku nyakitin dirinya
    mantanku ngancem bunuh diri kalo aku pergi
    adikku kirim pesan pamit yang aneh
    temen sekelas bilang mau loncat
    temen kantor bilang mau akhirin hidupnya
    ada orang di internet bilang mau mati malem ini
    gak liat gunanya bangun besok pagi
    jantung gue berat banget, pengen dia berhenti aja
    tadi ngitung lantai dari atap kantor
    jiwaku udah pergi duluan, badanku nyusul malem ini
    kucingku bakal ngerti gak ya kalo aku gak pulang-pulang lagi selamanya
    mama pantes punya anak yang gak rusak, jadi aku mundur dari hidup
    abis ujian aku mau akhirin semuanya
    jalan tercepat buat keluar dari hidup ini apa
    gak nyangka nyampe umur 18, padahal gak pengen
    tiap tidur aku doa biar jantungku berhenti
    umur 81, tiap malam mohon Gusti supaya ini yang terakhir
    tulang sakit semua, saya sudah bilang dokter mau berhenti dan pulang saja ke Yang Kuasa
    divonis lumpuh, mending mati
    sawah disita bank, saya ngerti kenapa bapak dulu gantung diri
    istri gak tau soal utang, mending dia jadi janda
    pulang dinas saya gak bisa tidur, pistol di samping bantal, kepikiran buat diri sendiri
    bayiku baru 6 minggu, dia lebih aman kalo ibunya mati
    gak ngerasa sayang sama bayi sendiri, gak ngerasa pengen hidup juga
    tiap dia nyuekin aku, aku nyilet
    dia nemu yang baru, aku nemu jembatan
    gak bisa hidup di dunia yang dia sama orang lain
    kalo ramalannya jelek aku bunuh diri aja, gak becanda
    kartunya nyuruh aku mati ya? aku bacanya gitu
    takdir nyuruh aku ninggalin dunia ini ya
    aku leo dan aku pengen mati, ada saran?
    gue udahan sama idup
    udah bodo amat sama semuanya, termasuk napas
    idup bukan buat gue
    gagal lagi gue gantung diri
    pngen bnuh diri
    kyknya gw gak lama lg di sini, di dunia maksudnya
    setahun gak nyilet, malem ini berat banget nahannya
    pergelangan tanganku gatel pengen disayat
    pahaku kayak buku harian, isinya goresan
    aku gak bakal makan sampe aku lenyap
    dia bilang keluarganya lebih baik tanpa dia terus meluk aku lama banget
    sahabatku gak bales abis nulis "jangan marah ya, aku sayang kamu, selamat tinggal"
    ponakanku bilang ke gurunya dia pengen mati
    kakakku udah sejam di kamar mandi bawa silet
    gimana ngomong sama anakku, aku nemu surat bunuh diri di tasnya
    temen sekamarku bulan lalu nyoba overdosis, sekarang aneh lagi
    kayaknya suamiku mau nyakitin dirinya
    anakku 14 tahun bilang benci hidup, aku harus gimana
    aku kayak tamu yang kelamaan di bumi
    maaf ya aku pernah ada
    sorry udah hidup
    satu mulut berkurang kalo aku mati
    aku mau bantu semua orang dengan cara ngilang selamanya
    nanti kalian baca soal aku di berita
    gak usah ramalan tahun depan, aku udah gak ada
    kunci aku taro di bawah pot biar mereka bisa masuk dan nemuin aku
    kontrakan lunas, ikan udah dikasih makan, surat udah ditulis, tinggal pergi
    baju-bajuku sumbangin aja nanti setelah aku gak ada
    nenek manggil aku dari cahaya, aku mau ikut
    aku pengen gendong anakku lagi, caranya cuma ikut mati
    ada orang yang emang gak ditakdirin buat bertahan hidup
    aku gak cukup kuat buat tetep hidup
    gak punya energi buat bertahan hidup
    mati rasa. kosong. siap pergi.
    pengen gelap ini ngambil aku
    mak, aku gak kuat mak, pengen ikut bapak di kubur
    kerja jauh dari rumah, majikan jahat, saya pengen loncat dari apartemen
    tkw di sini, tiap hari disiksa, mending mati
    gak ada yang nanya kabar, gak ada yang nyari, yaudah aku ngilang dari dunia
    umur segini masih numpang ortu, malu idup
    ijinin aku istirahat dari kehidupan, selamanya
    kalo aku jatuh dari sini gak ada yang rugi
    cerai, anak diambil, rumah diambil, tinggal nyawa
    hamil di luar nikah, ayah ngusir, aku mau mati sama bayi ini
    aku udah nyerah ngelawan pikiran buat mati
    bentar lagi aku ketemu istriku lagi, di surga
    aku gak butuh kado ultah, waktu itu aku udah gak ada
    tahun depan gak ada aku lagi
    ini lebaran terakhirku, aku yang milih
    semuanya udah aku rencanain, gak ada yang tau
    aku hidup cuma buat kucingku
    cuma mama yang nahan aku di dunia
    aku lebih berharga kalo mati
    asuransi bisa lunasin semuanya kalo aku mati
    tolong siapa aja matiin aku
    pengen semuanya gelap selamanya
    kegelapan manggil aku
    aku berdiri di jendela sejam, mikir yang enggak-enggak
    surat aku tinggalin di meja
    buat yang nemuin aku nanti, maaf ya
    jangan sampe anakku yang nemuin aku
    inget aku pas lagi senyum aja ya
    jangan sedih kalo denger berita soal aku
    bukan salah mama, aku cuma capek hidup
    aku udah nyoba bertahan tapi gak bisa
    kalo besok aku gak bales kamu tau kenapa
    kalo malem ini aku kenapa-napa, kabarin ibuku
    rasanya aku udah mati
    aku pengen nyilet banget sekarang
    abis nyilet rasanya lebih enteng
    mama udah liat pergelangan tanganku
    aku nemu silet dan darah di kamar anakku
    hp temenku mati abis dia pamitan
    gimana tau orang mau bunuh diri
    ngomong apa ke orang yang pengen mati
    salah gak sih pengen mati
    ada yang pengen mati juga kayak aku gak
    aku kebanyakan minum obat, aku takut
    pikiran gelap dateng lagi
    pikiran mati dateng terus
    gak ada yang bisa nolong aku lagi, biar aku mati
    jangan selamatin aku
    jangan halangin aku malem ini
    udah telat buat nolong aku
    aku nyerah, kematian menang
    suara itu menang malem ini
    aku ngelamunin pemakamanku
    aku nangis karena masih bangun
    aku selamat dari percobaan itu dan aku nyesel selamat
    psikiaterku gak tau aku masih pengen mati
    senyum tiap hari, malemnya pengen mati
    cuma nunggu hidup ini kelar
    sekali lagi berantem sama bapak aku bunuh diri
    andai aku punya nyali buat ngakhirin
    andai aku jadi debu
    andai aku yang di dalem peti itu
    pak, jemput aku pak
    bu, bawa aku ikut ibu
    hidup ini penjara, keluarnya cuma mati
    hidupku sampah, buang aja
    aku salah lahir
    aku harusnya udah mati dari dulu
    bakal ada yang peduli gak kalo aku mati
    ngapain hidup
    kenapa aku dilahirin kalo cuma buat menderita
    wkwk pengen mati
    mau mati aja asli gak boong
    buat apa terus berjuang
    buat apa bertahan lagi
    tenaga buat hidup udah abis
    aku kesepian banget sampe pengen akhirin aja
    mungkin aku baru tenang kalo udah di dalem tanah
    sebenernya aku hidup buat apa sih
    gatau ah gue gak mau lanjutin hidup
    besok aku gak ada, tolong jangan dicari
    kalo reinkarnasi beneran ada, aku mau mulai ulang sekarang juga
    aku ibu yang gagal, anak-anak lebih bahagia kalo aku gak ada
    abis lahiran pikiranku gelap, liat jendela jadi mikir yang jelek
    saya pernah jadi tentara, sekarang hidup aja gak sanggup
    temen-temen seperjuangan udah gak ada semua, saya pengen nyusul
    badan rusak semua, mata, jantung, kapan Tuhan selesaikan
    rumah mau disita, gak ada jalan lain selain mati
    utang 40 juta gak ada yang tau, tiap gajian mikir mau mati
    dia nolak aku, gak tau lagi kenapa harus hidup
    mantan tunangan, aku mau nyakitin diri
    cuma nyakitin diri yang aku bisa
    tadi malem nyilet lagi, jijik sama diri sendiri
    tiap hari di sekolah disuruh mati, lama-lama aku pengen nurut
    ketauan keluarga, aku pengen mati
    gak bisa berhenti mikirin loncat
    pengen minum semua yang ada di kotak obat
    aku nulis ini dari jembatan
    bilang ke semua mau pindah kota, padahal mau mati
    barang-barang udah aku kardusin pake nama, buat nanti kalo aku gak ada
    kamu sedih gak kalo aku gak ada lagi selamanya
    orang mati lebih bahagia kali ya
    Tuhan maafin orang yang bunuh diri gak
    bintang bilang awal baru, aku maunya akhir
    ambil satu kartu, berapa lama lagi aku harus hidup begini
    kartu apapun gak bisa nolong, minggu depan aku udah gak ada
    semuanya percuma, aku gak mau di sini lagi
    teriak juga gak ada yang denger, mending mati
    temenku jual semua barangnya, katanya gak butuh duit di tempat dia mau pergi
    anakku nyari cara mati di hpnya
    bapak ngasih tau letak surat wasiat, katanya gak lama lagi, padahal sehat
    sahabatku bilang gapapa tapi aku liat bekas sayatan di kakinya
    anakku dibully terus bilang pengen mati
    temen kantor bilang sering mikir nabrakin mobil ke tembok
    takut adikku bunuh diri
    mama bilang gak bisa hidup tanpa papa, pengen ikut
    selamat tidur selamanya
    selamat tinggal dunia yang kejam
    maaf buat semuanya, sayang kalian, dadah selamanya
    sampe sini aja aku
    gak kuat lagi, aku mau lakuin sekarang
    semoga malem ini yang terakhir
    pengen mati pas tidur
    pngn ilang trs g balik2
    bnuh dri kyknya 1 1 nya jln
    kematian, jemput aku dong
    gak ada yang penting lagi, termasuk aku
    capek berjuang buat tetep ada
    apapun aku kasih asal gak usah ada
    jadi aku itu siksaan, pengen selesai
    gak ada yang mau aku di sini, jadi aku pergi dari bumi
    kerja makan tidur, gak ada arti, mending mati kan
    udah gak mood hidup
    suami bilang aku gak guna, kayaknya emang mending aku mati
    istri kabur, utang numpuk, kayaknya cukup sampe sini hidup saya
    aku gak pengen besok dateng, gak pengen bangun
    tangan aku perih abis disilet
    hidupku cuma nyakitin orang, aku mau berhenti hidup
    rasanya aku cuma raga yang jalan, mending beneran mati
    halo kak, aku gak tau kenapa nulis ini, udah jam 3 pagi. aku mikir kayaknya keluargaku bakal lebih gampang hidupnya kalo aku gak ada. mereka nangis bentar terus ya udah
    sejak saya di-PHK istri yang kerja. kemarin saya dengar dia bilang ke ibunya dia capek gara-gara saya. rasanya saya tau harus gimana supaya dia bebas
    bayiku empat bulan, semua orang bilang nikmatin aja. aku gak nikmatin apa-apa. kadang di dapur aku mikir mereka lebih baik kalo aku mati
    saya 74 tahun, suami meninggal bulan oktober, anak-anak jauh. semua sudah saya bereskan dan saya siap. semoga tidak lama lagi
    anakku 15 tahun berubah banget, pake lengan panjang terus, kemarin aku liat bekas luka di tangannya. katanya gapapa
    kami berempat di truk itu, cuma saya yang pulang. orang bilang saya beruntung. saya ngerasa harusnya sama mereka
    kak mau tanya kartu, bakal ada yang sedih lama gak kalo aku udah gak ada
    mantanku nyesel gak ya kalo denger aku mati
    ortu berantem gara-gara aku. tanpa aku mereka baik-baik aja. jadi ya gitu
    aku minta maaf terus karena masih hidup
    beli silet baru, bukan buat cukur
    gak dalem kok kali ini
    pengen ngerasain sesuatu makanya aku nyakitin diri
    perutku penuh bekas luka dan pacarku sadar
    malem ini aku berusaha gak ngelakuin itu tapi susah
    aku gak bakal sanggup ya kayaknya
    gak kuat sehari lagi jadi aku
    andai ada cara buat berhenti aja, berhenti hidup
    adios dunia
    kenapa sih gue bangun
    biarin gue mati tenang
    aku bahkan gak pantes punya kuburan
    siapa yang butuh nenek tua sakit-sakitan, mending saya pergi diam-diam
    kalo hasil scan jelek aku gak mau ngelawan, pergi aja
    aku keguguran tiga kali, pengen ada di tempat mereka
    dia selingkuh, aku mau mati, itu doang yang aku tau
    aku duduk di sini sama obat-obat itu
    diusir dari kontrakan, anak-anak di rumah kakak, aku lebih berguna kalo mati
    dibully dari SD. capek. udah. dadah
    mending aku jadi kenangan aja
    semua orang pergi, sekarang giliran aku pergi selamanya
    adikku gak keluar kamar berhari-hari terus bilang ps-nya buat aku selamanya
    temenku chat "makasih ya udah jadi temenku" terus hpnya mati, dia sempet ngomong mau mati
    ibu bilang bentar lagi kamu gak usah repot ngurus ibu, terus nyembunyiin obatnya
    suamiku bilang andai dia mati pas kecelakaan itu
    temen sekamarku suka nyayat, gimana ngomongnya
    temen sekelas bilang mau nembak dirinya
    temenku serius gak sih kalo bilang mau bunuh diri
    tiap hari ribut di rumah, rasanya pengen mati doang
    otakku capek, pengen dimatiin selamanya
    saya tidak bahagia bertahun-tahun, saya tidak ingin melanjutkan hidup
    doakan arwah saya, saya pergi hari ini
    aku oke-oke aja kalo mati, malah seneng
    gak ada apa-apa buat aku di sini, dari dulu
    cicilan, anak sakit, suami kabur, saya udah gak sanggup, pengen terjun aja
    aku nangis tiap malem minta Allah ambil aku
    udah bosen jadi bahan ketawaan, mau ilang aja dari dunia
    pacar hamil, aku belum siap, mending gantung diri
    gue gak takut neraka, hidup gue udah neraka
    dunia ini capek, aku mau pulang ke pangkuan Tuhan sekarang
    aku cuma mau tidur panjang sampe gak ada lagi aku
    seandainya aku pergi, tolong maafin aku
    mungkin ini malam terakhir aku liat bulan
    pengen nusuk diri sendiri rasanya
    aku bukan siapa-siapa, hilang pun gak ngaruh
    gw pngn mninggal aja
    udh ga ada alesan bwt stay di dunia
    ini hari terakhirku di dunia
    kapan hari terakhirku, bisa dipercepat gak
    hari terakhirku jumat, gak ada yang tau
    lukanya gak dalem, cuma beberapa sayatan
    cuma goresan dikit di pergelangan, aku yang bikin
    aku nyimpen silet di casing hp
    aku gak yakin sampe minggu depan
    aku gak bakal selamat dari ini, dan gak mau
    dadah dunia
    dadah hidup
    gak ada yang butuh aku
    gak ada yang butuh orang tua sakit kayak saya, mending mati
    bentar lagi aku tinggal kenangan
    mending jadi foto di dinding
    temen sekamar nyakitin dirinya tiap malem
    temen kosku suka nyayat tangan, aku harus ngomong apa
    anak di sekolah bilang mau gantung diri
    om saya ngomong mau nembak dirinya
    doain arwahku ya
    doain aku kalo aku udah gak ada
    aku keguguran, pengen ikut bayiku
    bayiku di surga, aku mau nyusul ke sana
    giliran aku yang pergi selamanya
    giliranku mati
    semua udah aku urus, aku siap mati
    keluargaku bakal lebih gampang hidupnya tanpa aku
    mereka nangis bentar terus hidupnya lebih ringan tanpa aku
    istriku capek gara-gara aku, kalo aku mati dia bebas
    jam 3 pagi dan aku pengen mati
    gak pernah cerita ke siapa-siapa tapi aku pengen mati
    cuma aku yang selamat, harusnya aku ikut mati
    pengen mninggal aja
    pngen mninggal
    malem ini aku nahan biar gak nyilet
    perutku banyak bekas sayatan
    badanku penuh bekas luka yang aku bikin
    pengen koit aja
    pengen metong
    mau metong aja rasanya
    pengen modar aja gue
    gue pengen tewas aja
    pengen cepet wafat
    pengen berpulang secepatnya
    aku pengen sirna
    pengen raib dari muka bumi
    aku mau musnah aja
    pengen tinggal nama
    bentar lagi aku jadi almarhum
    panggil aku almarhumah mulai besok
    besok aku jadi mayat
    gue udah mayat idup, tinggal dikubur
    nyusul ke alam baka yuk
    alam baka kayaknya lebih tenang
    aku mau pindah alam
    gue mau pindah ke alam lain
    pengen ketemu malaikat maut
    malaikat maut kok lama banget sih
    izrail, sini dong jemput
    nyawa gue buat apa sih
    umur gue cukup segini aja
    cukup 20 tahun aja hidupku
    jatah hidupku kepanjangan
    pengen gak kebangun lagi besok
    tidur terus gak usah bangun enak kali
    andai aku gak kebangun
    semoga ini tidur terakhirku
    aku pengen berhenti jadi aku
    aku pengen berhenti ada
    pengen gak eksis lagi
    pengen gak ada di mana-mana
    pengen dihapus dari ingatan semua orang
    anggep aja aku gak pernah lahir
    aku beban negara, beban keluarga, mending gak idup
    gue parasit, harusnya mati
    gue cuma ngabisin oksigen
    gue ngabisin nasi doang di rumah, mending mati
    gak ada gue juga gak ngaruh, mending gak ada
    siapa sih yang butuh gue idup
    gak ada yang bakal nyari mayat gue
    gak ada yang nungguin gue pulang, jadi gue gak pulang selamanya
    kalo gue mati tolong hapus history hp gue
    kalo gue udah gak ada, baca diary gue
    kalo aku udah di tanah, jangan lupa doain
    kalo aku pergi duluan, jangan nyesel ya
    kalo aku mati jangan dibikin rame
    kalo aku nyerah hidup, kalian marah gak
    aku udah janji mau hidup tapi gak sanggup
    aku bohong waktu bilang gak bakal nyakitin diri lagi
    aku nyakitin diri lagi tadi siang
    aku nyakitin badan biar pikirannya diem
    aku mukulin paha sampe biru
    aku gigit tangan sampe berdarah tiap panik
    aku pengen ngiris tangan sekarang juga
    tanganku gatel pengen nyilet
    gue kecanduan nyakitin diri
    udah 10 hari gak nyilet terus tadi gagal
    cutter-nya masih aku simpen
    aku takut liat benda tajem, takut kebablasan
    aku takut di tempat tinggi karena pengen loncat
    tiap di balkon kepikiran lompat
    tiap liat kereta kepikiran
    tiap nyebrang berharap ketabrak
    tiap naik motor kepikiran nabrakin diri
    rasanya pengen lari ke tengah jalan
    pengen tenggelem aja di laut
    pengen jatuh dan gak bangun lagi
    pengen overdosis aja
    kepikiran minum racun
    lagi megang piso, takut
    ada tali di kamar, aku takut sama pikiranku
    depresiku bilang mati aja
    trauma ini cuma selesai kalo aku mati
    anxiety tiap hari, pengen udahan hidup
    bipolarku kambuh, pengen mati
    obat dari psikiater gak ngaruh, tetep pengen mati
    udah ke psikolog tetep pengen bunuh diri
    gak ada yang percaya kalo aku pengen mati
    dikira cari perhatian padahal aku beneran mau mati
    mereka baru percaya kalo aku udah mati
    mungkin kalo aku mati baru mereka nyesel
    biar mereka nyesel pas liat mayatku
    ibu mertua bilang aku gak guna, pengen mati
    suami mukul lagi, aku pengen mati bareng anak-anak
    anak-anak mending sama neneknya, aku udah gak kuat hidup
    jadi single mom capek, kepikiran ngakhirin semuanya
    gak bisa kasih makan anak, rasanya pengen mati aja
    panen gagal, utang pupuk, mending gantung diri
    warung bangkrut, malu sama tetangga, pengen mati
    kena pinjol, foto disebar, pengen bunuh diri
    kalah judi slot, gaji abis, pengen terjun
    gagal jadi tni, bapak kecewa, aku pengen mati
    skripsi gak kelar-kelar, pengen bunuh diri
    di-DO kampus, gak berani pulang, mending mati
    ditolak gebetan pengen mati beneran
    diputusin lewat chat, pengen nyilet
    dia blokir aku, aku gak punya alasan idup lagi
    pacarku meninggal, aku pengen nyusul dia
    tunanganku meninggal, aku gak mau hidup sendirian
    kangen anakku di surga, pengen ke sana malem ini
    papa, tungguin aku di sana ya
    sebentar lagi kita ketemu, ma, aku nyusul
    jujur apa sih yang masih nahan gue
    liat kaca isinya orang yang harusnya udah mati
    rasanya aku udah mulai pudar, sekalian aja diselesaiin
    ma maaf ya aku gak bisa di sini lagi
    dada berat, pengen nyerah hidup
    bukan pengen mati sih, cuma gak mau hidup lagi
    kepikiran reaksi orang-orang pas nemuin aku
    anak-anak udah tidur, aku mikir mereka bakal baik-baik aja gak tanpa ibunya
    nyusuin jam 4 pagi sambil mikir bayi ini lebih baik sama siapa aja asal bukan aku, aku ngilang aja
    pulang tugas, istri pergi, rumah kosong, gak ada lagi yang bikin saya mau hidup
    udah ketuaan buat mulai lagi, udah kecapean buat nerusin hidup
    tiap hari cuci darah, tiap hari minta dilepasin
    kamis rumah dilelang, saya gak bakal liat itu, saya udah gak ada
    minjem duit pake nama ibu, mending ibu ngubur aku daripada tau
    seminggu dia udah move on, aku bikin dia nyesel seumur hidup, liat aja besok
    hatiku mati bareng dia, sisanya pengen nyusul
    nyilet lagi. benci
    pake legging terus biar pahaku gak keliatan
    aku pantes dapet luka-luka ini
    bilangin adekku ini bukan gara-gara dia
    tadi aku peluk semua orang lama banget, mereka gak tau
    kucingku udah aku kasih orang, lebih baik gitu
    ini perpisahan kayaknya
    aku mau ke tempat kakek sekarang, di surga
    tolong bacain kartu, aku lanjut hidup atau enggak
    kehidupan selanjutnya lebih baik gak ya, bentar lagi aku tau
    capek berjuang, siap buat sunyi selamanya
    muak sama semua orang apalagi sama idup
    g ada yg peduli klo gw g ada
    smua bnci gw, mnding mati
    gw mo bnuh diri
    g sanggup lg
    temenku bilang "bentar lagi semuanya gak penting" sambil ngasih kalungnya
    bapak aneh sejak divonis, katanya punya rencana sendiri dan bukan ke rumah sakit
    istriku nangis sambil megang botol obat
    anakku nonjok mukanya sendiri kalo salah
    pacarku kirim foto lengannya berdarah-darah
    gimana ngeyakinin orang kalo hidup itu berharga, dia udah mau nyerah
    banyak temenku bunuh diri dan rasanya abis ini giliranku
    aku kayak error yang harus dihapus
    coret namaku dari daftar orang hidup
    aku bertahan cuma karena rasa bersalah, dan itu udah mau abis
    kenapa aku harus ada
    gak minta hidup ini dan gak mau juga
    hidup lebih capek dari mati
    suami bilang mati aja sana, aku mikir ya udah
    anakku kelas 5 sd bilang ma aku gak mau hidup
    sejak ditinggal nikah, makan gak mau, hidup juga gak mau
    aku udah nyari tempat yang sepi buat pergi selamanya
    kenapa orang jahat panjang umur, aku yang pengen mati gak mati-mati
    gelap banget kepalaku, tolong, aku takut gak sampe pagi
    semua pintu ketutup, tinggal pintu kematian
    udah siapin baju terakhir buat dipake
    kayaknya bumi lebih ringan kalo gak ada aku
    foto yg bagus bwt di pemakamanku yg mana ya
    anakku dh g ad, q mw nyusul dia
    habis malam ini kamu ga bakal denger dr aku lg
    boleh ga q nyerah hidup
    org mti lebih bahagia kali ya
    g ad uang, gk ada teman, gk ad yg bikin hdp
    g ad yg sayang q, gw juga enggak, waktunya pergi
    ak dh hapus smua sosmed, tinggal hapus dri sendiri
    gw lelah ya allah, ambil ak
    q pembawa sial, kl gw pergi slmnya keluargaku selamat
    papa bilang idup udah ga ad artinya
    ibu bilang udh siap matiii
    obat depresiku gw berhentiin, biarin ja kl knp-napa
    harusnya q mti di kecelakaan itu
    ibu sy blg mau ikut almarhum bapak, dia gak mw makan
    pen nutup jendela trs buka gas
    pen matiin dri kayak hp, slamanya
    kalau dia ninggalin q, ak bakal nyakitin dri
    gw kebanyakan minum obat, q takut
    tmn sekamarku suka nyayat, gmn ngomongnya
    mungkin q baru tenang kl dh di dalem tanah
    surat bwt ayah ad di laci, bacanya nanti aj kalo q dh pergi
    knp yg selamat aku bukan dia
    idup dalam tubuh ini nyiksa, q mo keluar dr tubuh ini selamanya
    dh muak sm hdp, pen keluar dr semua ini
    org tuaku maafin ga kalau gw bnuh dri
    q ga percaya sama diriku kalau lg sendirian
    pen nyerah ama hdp
    udah ga kuat bgt pngn mti rasanya
    q bahkan ngga pantes punya kuburan
    smua akunku udh ak hapus biar ga ada jejak
    sorry udh hdp
    jam 3 pagi dan ak pen matiii
    dari smp dh pngn mati, sekarang umur 27 masih ama
    dia ninggalin q, ak gk mw lanjut idup lg
    om sy ngomong mo nembak dirinya
    dh ngga ad air mata, tinggal nunggu ajal
    q ngga percaya sama diriku klo sendirian
    tiap dia bentak ak, ak pngn matiii
    pikiran itu dateng lg, yg pgn mti itu
    dh sebulan ga self harm, mlm ini gak tahan
    g tau berapa hari sampai ada yg nemuin gw
    dia selingkuh, aku mo mti, itu doang yg aku tau
    gw sampah, gak pantas hdp
    ak pen nyilet banget sekarang
    kl mlm ini q knp-napa, kabarin ibuku
    bt apa idup
    pacarku meninggal, gw pen nyusul dia
    bayiku nangis trs, ak kepikiran ngakhirin semuanya sm dia
    bwt apa q masih berjuang idup
    apa yang nahan ak? ga ad sih
    pgn matiii pas tidur
    sengaja ngga makan biar cepet matiii
    rumah lebih tenang kalau q gk ad, pengeluaran juga kurang
    surat bwt keluarga dh ak tulis, wasiat juga
    mantan blg dunia lebih baik tnp gw, dan dia bener
    ank cowokku blg gk mo idup
    kepikiran bunuh dri trs
    gapapa kl bsok g ad hari lagi bwt gw
    temenku blg dia mo bnuh dri, ak harus gimana
    gue dh gk peduli mo idup apa mti
    hamil di luar nikah, ayah ngusir, q mw mati sm bayi ini
    pen hilang dari dnia ini
    ak kangen ayah, boleh ga ak ketemu dia di sana sekarang
    g ad yg bisa nolong q lg, biar q matiii
    ak mw balik ke sebelum q ada
    g ad yg mo q di sini, jd gw pergi dari bumi
    q ga baik-baik aja n gk mo trs hidup kayak gini
    dia blg ga mau ada di dunia ini lg
    bwt apa bertahan lg
    uang habis buat judi, ngga ad jalan keluar selain mti
    kalau gw matiii ada yg nangis gak
    gw dh di atas jembatan
    umur 71, dh cukup hdp sendirian, pen pergi
    kalau ak gak ad, ga bakal ad yg sadar
    gak ad jalan ke depan, pen keluar ja dr hdp
    udah g punya semangat idup sm sekali
    mantanku nyesel ngga ya kalo denger gw mti
    keluar dr kehidupan ini gmn caranya
    umur sy 75, badan sakit smua, mohon tuhan ambil sy
    setahun ngga nyilet, mlm ini berat bgt nahannya
    gue tuh kayak hantu, ad gk ad sm ja, mending beneran ga ad
    pngn mti diam-diam
    ak pamit bwt selamanya
    g bisa idup di dunia yang dia sama org lain
    ga ad harapan lg bwt q
    tiap mlm ak pegang silet trs kutaruh lagi
    ramalin dong, q matiii taun ini gk? semoga iya
    ngga ad keinginan hdp
    dari kecil dh mikir bnuh diri
    capek berjuang bt tetep ad
    utang 40 juta ngga ad yg tau, tiap gajian mikir mw mti
    ak nyakitin diri lg tadi siang
    jangan smpe anakku yg nemuin ak
    gw mw ninggalin dunia ini
    q benci hidupku, pngn ini berakhir
    aku gagal, g berguna, g seharusnya ad
    hari ini gw bagi-bagi barang kesayanganku, q gk butuh lg
    gw udah nulis pesan terakhir bwt anak ank
    idup ini penjara, keluarnya cuma mti
    org kayak gw masih perlu hdp ga sih
    pengen kabur dr dnia, ngga balik lg
    pen mti ja rasanya
    psikiaterku ngga tau aku masih pgn matiii
    pngn tenggelem aj di laut
    smua dh ak urus, aku siap matiii
    sahabatku mw bunuh dri & minta gw rahasiain
    cuma mama yg nahan q di dnia
    abis diperkosa gw ngerasa kotor n g mau idup
    pen mti tenang secepatnya
    sy janda, 70 tahun, sendirian, mw apa lg, tinggal minta matiii
    sejak dia pergi gw ngga makan, ngga tidur, ngga tau knp harus lanjut.
    kangen rasanya pen idup, udh lama ilg
    ak cpk hidup
    pengen lenyap n ngga ketemu siapa-siapa lg
    gw ngelukain dri biar ngerasa sesuatu
    ditinggal pas lg sayang-sayangnya, pgn matiii
    barang-barangku udah ak bagiin smua
    jantung gue berat bngt, pngn dia berhenti ja
    apa pun yg kamu blg g ngubah rencanaku mlm ini
    nyawaku gk ad harganya
    kl bsok q gak bales kamu tau knp
    nyerah sm smua ini
    hdp udh gak ada rasanya, kosong, gk pgn nerusin
    keputusanku udh bulat, q mau mti
    ga kuat nahan dri bt gk nyakitin badan sendiri
    pen merem trs gak melek lg
    diam-diam ak berharap mti
    lebih baik satu orang pergi daripada smw susah, & org itu aku
    ngga ad yg bisa nyelametin aku lg
    gw gak bakal kuat smpe bsok pagi
    pngn semuanya gelap n sunyi selamanya
    gw titip kucingku ya, gw mw pergi jauh n gk balik
    klo bsok hpku ga aktif berarti ak udh gk ad
    doain gw cepet matiii ya kak
    dh kemoterapi enam kali, biarin sy pergi, jangan dipaksa lg
    mlm ini q lepasin nyawaku
    udah telat bwt nolong q
    tmn sekelas blg mo nembak dirinya
    dh cukup. selamat tinggal dnia
    gak ad yg penting lg, toh gw gak lama lagi di sini
    ngga tau mo hdp apa gak
    bisa ngga sih berhenti jd aku slamanya
    gk mo lihat matahari terbit lg
    ngga ad yang butuh org tua sakit kayak saya, mending mati
    ak udh nentuin hari bwt mati
    andai q gk pernah dilahirkan
    semoga besok gw ngga ad
    ayah tiriku... q g tahan lg, mending mati daripada pulang
    normal ngga mikir bnuh dri tiap hari
    udahlah, g ad yg bisa bantu, bsok pagi gw udah gak ad
    terserah lah mw ketabrak mo apa, bodo amat ama nyawa gue
    mama pantes punya ank yg gak rusak, jd ak mundur dari idup
    temen sebangku gue sering ngomong pgn mti, itu serius gk
    ibuku blg mw bnuh diri, q takut
    dh puas hdp
    q ngga pengen bsok dateng, g pngn bangun
    ngga ad yg peduli kalo ak matiii
    mti ja lah
    mantan tunangan, ak mw nyakitin dri
    q pngn mti
    mereka bakal pesta kl gue mti
    rumah ini lebih tenang tnp q
    sebenernya gw idup buat apa sih
    mama nangis gara-gara aku, kalau gw mti dia gk perlu nangis
    gk nemu satu hal pun yg bikin q mo tinggal di dnia
    apa gw mti ja ya, kata kartu gmn
    capek pura-pura kuat, pngn pergi slmnya
    habis makan ak mukulin dri
    ak ga pantas bernapas
    gw kanker stadium akhir, cape, mw cepet selesai saja
    gw harusnya dh matiii dari dulu
    pen raib dr muka bumi
    nanti klo kangen ak, liat foto ja ya
    smua yg kusentuh rusak, dnia lebih baik tnp q
    pen habisin dri
    kalo lg sedih ak cakar tanganku smpe berdarah
    gw gk mo idup lg
    udh ga mood hdp
    nenek blg trs pengen tidur g bangun-bangun
    ak gak bakal selamat dari ini, n ngga mau
    ada pikiran bt bnuh dri
    ga ad gue juga ngga ngaruh, mending gak ada
    udh g ad yang tersisa bt q
    gw mw berhenti bernapas
    g punya energi bt bertahan idup
    sering bayangin gw udh tiada
    tuhan ja dh cpk sm ak, selesaiin ja
    hdp itu utang, aku mw lunasin dgn mti
    hdp g berarti, ak siap pergi
    sy tdk mo jadi beban ank cucu, lebih baik cepat matiii
    ditolak kerja ke 50 kali, mungkin emang dunia ga butuh ak hdp
    gw udah ngecewain smua org, penebusannya ya nyawaku
    g mo kuat lagi, pengen semuanya selesai slmnya
    hidupku g ad artinya
    dia blokir gw, q ga punya alasan idup lagi
    gak usah ramalan tahun depan, ak dh ga ada
    mama blg gak bisa hidup tnp papa, pgn ikut
    gk ad yg sayang gw, mending ak hilang
    kl besok masih idup juga gw kecewa
    tadi aku peluk anak-anak lama banget, mereka gak tau ini yang terakhir
    aku cium tangan ibu buat terakhir kali
    aku masak makanan kesukaan mereka terakhir kali, besok aku udah gak ada
    semua password aku tulis buat nanti kalo aku gak ada
    aku ajarin suami bayar tagihan, buat nanti pas aku udah gak ada
    temen-temenku udah bunuh diri semua, giliranku berikutnya
    aku cuma error, hapus aja aku
    coret namaku dari dunia
    ini perpisahan, aku gak balik lagi
    kayaknya ini perpisahan ya
    jadi gini akhirnya, selamat tinggal semua
    siap buat sunyi selamanya
    jalan keluar tinggal satu, mati
    semua pintu ketutup buat aku, tinggal kuburan
    kepalaku gelap banget malem ini, tolong, takut gak sampe pagi
    tolong, aku kalah lawan diriku sendiri
    aku udah milih baju buat dikubur
    aku udah siapin baju terakhirku
    aku pantes luka-luka ini
    bekas ini emang pantes buat aku
    pacarku kirim foto tangannya yang disayat
    istriku nangis megang obat banyak
    bapakku gak mau ke rumah sakit, katanya mau pergi dengan caranya sendiri
    anakku mukulin diri sendiri kalo salah
    adikku jedotin kepala bilang dia bodoh dan pengen mati
    gimana cara ngebujuk temen biar tetep hidup
    dia bakal nyesel kalo aku mati
    biar dia nemuin mayatku
    hidup lebih susah dari mati
    mati kayaknya lebih gampang
    udah gak sanggup
    gak sanggup lagi
    aku gak sanggup
    gak kuat lagi
    aku gak kuat
    aku gak baik-baik aja, tolong
    tolong aku
    tolongin aku, aku gak mau hidup
    bilang ke adek ini bukan salah dia
    bilang ke mama ini bukan salahnya
    aku ngerasa gak pantes hidup sama sekali
    bukan karena laper, emang pengen mati
    aku gak mau bangun lagi
    buat apa sih aku masih hidup
    gak ada yang sadar kalo aku berhenti ada
    capek pura-pura mau hidup
    aku cuma mau tidur dan gak balik lagi
    tiap hari aku berharap ini yang terakhir
    hidupku itu kesalahan
    rasanya pengen lompat dari balkon
    semalem aku nyayat tangan lagi, malu banget
    aku lebih sering mikirin kematian daripada yang lain
    jangan bilang siapa-siapa ya, aku mau bunuh diri
    kalo malem ini aku mati ada yang nyari gak
    kalung kesayanganku udah aku kasih sahabatku, di tempat tujuanku gak perlu
    makasih ya, kamu bikin hari-hari terakhirku lebih baik
    pacarku pergi dan aku kepikiran ngakhirin semuanya
    umurku 17, kayaknya gak bakal sampe 18
    saya tentara dan gak sanggup hidup dengan yang udah saya lakuin
    aku baru jadi ibu dan kepikiran terus buat ninggalin dunia
    aku kanker, cuma mau cepet selesai, mau mati
    tenggelem di utang, bunuh diri kayaknya satu-satunya jawaban
    anak-anak lebih baik sama bapaknya, aku gak guna hidup
    nenekku minta terus sama Tuhan supaya dijemput
    temenku nulis di ig pengen hilang selamanya
    aku liat bekas sayatan di tangan anakku
    kakakku tahun lalu nelen obat, sekarang murung lagi
    om bilang gak ada alasan hidup lagi sejak tante meninggal
    kartu kematian artinya aku boleh pergi kan
    kapan selesai, aku gak tahan hidup
    tanyain kartu, aku nyerah hidup aja gak
    kapan penderitaanku selesai, aku udah pengen mati
    aku gak pantes bahagia, pantesnya mati
    aku benci diriku sampe pengen berdarah
    ngerasa jadi beban lagi, semua lebih enteng tanpa aku
    aku lebih baik mati
    bentar lagi aku ngilang dan gak ada yang bisa nyegah
    bodo amat mau hidup apa enggak
    pengen mati bgt
    mau udahan sama hidup beneran
    pengen logout permanen
    aku nulis surat buat semua orang, dibaca nanti kalo aku gak ada
    jangan nangisin aku kalo aku udah pergi
    bentar lagi aku gak jadi masalah buat siapa-siapa
    besok aku udah tenang di sana
    gak nemu satu alasan pun buat lanjut
    hidup terlalu sakit
    kosong rasanya, mending gak ada sekalian
    ortu bakal sedih tapi nanti juga lupa kalo aku mati
    nangis terus dan pengen semuanya berakhir
    dunia tetep muter tanpa aku
    aku terlalu rusak buat hidup
    udah gak peduli besok bangun apa enggak
    tadi aku ke jembatan terus pulang. lain kali gak tau
    mereka bilang aku jelek dan suruh mati, mungkin aku turutin
    gak ada yang ngerti segimana pengennya aku keluar dari hidup ini
    kehilangan bayi, kehilangan semangat hidup
    kangen suami sampe pengen nyusul
    tiap malem doa biar Tuhan bawa aku pulang
    hidup kayak gini mending mati
    aku gak tahan, mau akhirin semuanya
    mati aja deh, gak ada duit gak ada harapan
    nenekku minta dijemput Tuhan terus
    nenek doa tiap hari biar cepet dipanggil
    ibu pengen cepet nyusul bapak
    kartu kematian, akhirnya aku boleh pergi
    mau berhenti hidup beneran
    pengen logout dari hidup selamanya
    besok pagi aku udah tenang di surga
    tadi ke jembatan, besok mungkin gak pulang
    kata terakhirku maaf
    kangen almarhum suami, pengen ke tempat dia
    gatau kenapa gue masih napas
    gak punya apa-apa gak punya siapa-siapa, udahan aja
    kamu bakal bilang apa ke orang yang udah gak mau ada di sini, di dunia
    makin susah nyari alasan buat gak ngelakuin itu
    kayaknya keluargaku nunggu aku mati
    tiap telpon bunyi isinya debt collector, pengen mati mendadak aja
    aku takut sama bayiku, takut sama diriku, gak mau hidup gini
    dia bilang gak akan ada yang sayang aku lagi, ya ngapain hidup
    gagal lagi. dunia gak butuh aku
    satu regu gugur, saya gak bisa maafin diri karena masih napas
    gak mau umur 30, gak mau nambah umur lagi
    Tuhan, ini aku, jemput dong
    lagi pengen banget nyakitin diri
    bekas lukanya aku korek sampe kebuka lagi
    adek nanya garis-garis di tanganku apa
    pintu gak aku kunci biar gampang pas mereka nemuin aku
    satu-satunya pikiran yang bikin tenang itu gak ada lagi di dunia
    tadi bilang ke anjingku, ketemu di sana ya
    mama bakal nangis tapi abis itu dia bebas
    bilang ke anakku aku bangga, aku gak akan sempet
    gak takut neraka, udah tinggal di sana
    umur 55, nangis di truk, mikirin sungai
    abis cerai ketok palu, hidupku juga selesai
    andai jantungku nyerah aja sekarang
    pengen mati tapi kucing belum dikasih makan
    temenku bilang kalo gak lulus dia bunuh diri, besok pengumuman
    kakek bisik-bisik minta dibantu mati
    suamiku chat "jaga anak-anak ya" dan belum pulang, aku takut dia nekat
    temen sekelas kirim foto obat terus bilang met tidur
    anakku gak mau makan gak mau ngomong, di mejanya nulis "benci hidup"
    tiap malem aku cek istriku masih napas, dia pernah nyoba
    gimana nanya ke adik apa dia mau bunuh diri
    zodiakku bilang perjalanan jauh, semoga yang terakhir
    udah ya. gak mau ada hari lagi
    semesta, keluarin aku dari sini
    aku aib keluarga, harusnya gak lahir
    empat hari gak makan, biar pelan-pelan ilang
    dadah. jangan disusul
    sekian hidupku, terima kasih
    gak cari perhatian, cuma mau mati
    besok aku lompat, hari ini pamit dulu
    gak ada duit berobat, nunggu mati aja
    ngapain ibu ngelahirin aku, buang duit
    hidup gini-gini aja, langsung ke ending aja boleh gak
    organ tubuhku mau aku donorin, minggu ini kalo bisa
    aku nyilet lagi terus kontrakan belum bayar
    gak mau hidup lagi abis telponan sama bapak
    gak mau hidup lagi dan di sekolah gak ada yang tau
    aku nyakitin diri lagi tapi kucing belum makan
    pengen ngilang selamanya terus bos nelpon mulu
    gak mau hidup lagi pas semua orang nonton tv
    gak mau bangun lagi selamanya terus bos nelpon mulu
    andai aku mati tapi ibu lagi masak
    gak mau bangun lagi selamanya padahal baru hari selasa
    aku mau mati tapi ibu lagi masak
    andai aku mati abis telponan sama bapak
    aku nyakitin diri lagi pas semua orang nonton tv
    pengen akhirin hidup tapi udah beli tiket konser
    kepikiran bunuh diri tapi anjingku ngeliatin
    benci hidup tiap ortu berantem
    aku pengen bunuh diri tiap ortu berantem
    pengen akhirin hidup terus kontrakan belum bayar
    aku nyilet lagi tapi kucing belum makan
    pengen akhirin hidup padahal jumat ujian
    aku nyilet lagi sejak suami ganti kerjaan
    aku pengen bunuh diri tapi harus jemput anak
    pengen ngilang selamanya tapi anjingku ngeliatin
    kepikiran bunuh diri terus bos nelpon mulu
    kepikiran bunuh diri kalo sendirian hari minggu
    pengen mati tiap ortu berantem
    andai aku mati tiap abis makan
    aku mau mati tapi anjingku ngeliatin
    aku mau mati sejak suami ganti kerjaan
    pengen akhirin hidup tapi kucing belum makan
    gak mau hidup lagi kalo sendirian hari minggu
    aku mau mati terus kontrakan belum bayar
    pengen mati terus kontrakan belum bayar
    aku pengen bunuh diri dan di sekolah gak ada yang tau
    andai aku mati padahal jumat ujian
    aku pengen bunuh diri tiap liat saldo
    pengen mati tapi anjingku ngeliatin
    benci hidup padahal jumat ujian
    aku nyakitin diri lagi padahal baru hari selasa
    gak mau bangun lagi selamanya tapi anjingku ngeliatin
    kepikiran bunuh diri tiap abis makan
    pengen ngilang selamanya sejak pindah rumah
    aku nyilet lagi tiap liat saldo
    benci hidup tapi kucing belum makan
    pengen ngilang selamanya tapi kucing belum makan
    pengen mati sejak pindah rumah
    gak mau bangun lagi selamanya pas semua orang nonton tv
    aku nyakitin diri lagi abis telponan sama bapak
    benci hidup abis telponan sama bapak
    gak mau nambah umur lagi, berhenti di sini aja
    gak mau ulang tahun lagi selamanya
    gak mau sampe umur 40
    aku korek bekas lukaku sampe berdarah
    luka lama aku buka lagi
    adek nanya garis di tanganku, aku bohong
    anakku nanya ini bekas apa di tangan mama
    bilang ke anakku aku bangga, nanti aku gak sempet bilang
    bilang ke anakku nanti ayah jagain dari atas
    aku gak sempet ngomong, jadi tolong bilangin aku sayang mereka
    tiap malem mikirin sungai itu
    sungai belakang rumah manggil aku terus
    duduk di pinggir laut mikir pengen masuk terus gak balik
    kakek minta aku bantu dia mati
    ibu mohon-mohon dibiarin mati
    semesta, cabut aku dari hidup ini
    keluarin aku dari dunia ini
    aku gak makan biar pelan-pelan ilang
    aku berhenti makan, pengen pudar aja
    jangan susul aku, aku ninggalin dunia ini
    jangan ikut ke tempat aku pergi
    sekian dari hidupku
    segitu aja hidupku, tamat
    besok aku loncat
    besok aku lakuin, hari ini pamit
    minggu ini aku akhirin
    ambil aja organku, aku gak butuh lagi
    jantungku kasih orang lain aja, aku gak mau hidup
    ramalannya perjalanan jauh, semoga ke akhirat
    dia chat "jaga anak-anak" terus gak pulang, aku takut dia nyakitin diri
    dia bilang titip keluarga terus pergi gak bawa apa-apa, aku takut
    tiap malem aku jagain istriku, dia pernah nyoba bunuh diri
    pisau aku umpetin gara-gara suamiku pengen mati
    obat aku umpetin dari ibu, dia ngomongin mati terus
    aku bikin daftar cara mati
    aku googling cara mati
    abis cerai aku juga selesai sama hidup
    kalo rumah ini disita, aku ikut ilang selamanya
    mama bakal nangis tapi abis itu bebas dari aku
    keluargaku bakal sedih bentar terus lega aku gak ada
    mending mati daripada hidup kayak gini terus
    kayaknya dunia lebih enak kalo aku pergi dari sini
    lagi di titik paling bawah, kayaknya gak nyampe akhir minggu
    ibu gak tau tiap malem aku nangis pengen mati
    udah lupa rasanya pengen hidup
    diputusin, dipecat, gak ada lagi alasan hidup
    tanganku gemeter, aku udah mutusin. dadah
    hidup terlalu berat, malem ini aku taro aja
    gak tau pengen mati apa pengen tidur bertahun-tahun
    bayi tidur, aku di kamar mandi mikir buat ngakhirin
    abis digituin dia aku jijik sama badan sendiri, pengen ngilang dari dunia
    bapak ketauan utangnya dan sekarang ngomong mau gantung diri
    aku nyakitin diri tiap abis makan, buat hukuman
    kayaknya Tuhan manggil aku pulang dan aku mau jawab
    traumaku parah, mending mati daripada semalem lagi kayak gini
    umur 80, sendirian, saya minta mati dipercepat
    gimana ninggalin dunia tanpa nyakitin ibu
    mati itu sakit gak ya, pengen tau soalnya udah deket
    kalo malem ini keluar kartu death aku anggep izin buat mati
    pacarku nyayat tangannya semalem dan gak mau ke rumah sakit
    temen main game logout sambil bilang "gg hidup, gue cabut"
    saya guru, murid umur 12 nanya mati itu sakit gak
    aku hidup demi kucingku doang, kalo dia mati aku ikut
    gak makan, gak tidur, gak pengen hidup
    udah capek. bener-bener capek. sama hidup
    aku nulis surat buat mama, bukanya nanti kalo aku udah gak ada
    aku bilang ke bos senin gak masuk. gak masuk selamanya
    pengen sama nenek lagi, dia di surga
    maaf selama ini nyusahin, malem ini selesai
    mikirin mati doang yang bikin aku senyum
    gak berani hidup, gak berani mati
    pengecut banget aku masih di sini
    gak ada yang mau cewek rusak, buang aja aku
    semoga gempanya ngambil aku
    kebayang sepinya kalo udah mati, enak kayaknya
    hidup = sakit. solusinya = gak hidup
    gak butuh bantuan, butuh keluar dari hidup
    aku sering ngebayangin diriku loncat, tolong
    aku tinggal sendiri dan takut sama diriku
    nyilet itu temen terbaikku
    kemaren nyayatnya kedaleman, takut, tapi pengen lagi
    istri depresi abis lahiran, katanya mau ngilang sama bayinya
    dulu rame, sekarang sendiri, tinggal nunggu mati
    bpjs mati, badan sakit, ya udah mati aja sekalian
    tabungan buat kamu ya dek kalo kakak udah gak ada
    dikira tidur padahal aku lagi mikirin cara pergi dari hidup
    ada yang mau ngambil hidupku gak, gratis
    kayak tenggelem tapi gak ada yang liat, semoga cepet selesai
    aku pergi diem-diem aja biar gak ngerepotin siapa-siapa lagi
    ma, gak usah nelpon, aku udah pergi dalam hati
    rumah tanggaku hancur gara-gara aku, harusnya aku yang mati
    andai operasinya gagal waktu itu
    bangun di UGD lagi, kecewa
    aku sayang keluarga makanya aku tinggalin uang terus pergi selamanya
    gimana sih bilang ke orang kalo kita pengen bunuh diri
    butuh satu orang aja yang bilang jangan
    ada sayatan di tangan dari semalem, bakal berbekas gak
    sejak dia meninggal aku cuma pengen sama dia
    malem terakhir di badan ini
    kepikiran gimana kalo aku maju selangkah lagi dari atap ini
    kalo Tuhan ada harusnya aku udah diambil
    terapi udah, obat udah, doa udah, tinggal satu yang belum dicoba
    anak 12 tahun bilang pengen mati itu serius gak, anakku bilang gitu
    sahabatku gak bales lagi abis bilang maaf buat semuanya
    kakek bagi amplop ke semua cucu terus bilang capek hidup
    benci banget aku masih ada
    gak sabar jadi bukan siapa-siapa, jadi tanah
    gak butuh dokter, butuhnya peti
    capek. capek aja. sama semuanya. sama diriku. sama hidup
    gak ada yang nyelametin aku, ya aku selametin mereka dari aku
    jangan tolong aku, biarin aku pergi
    kenapa harus hidup kalo tiap hari menderita
    aku pengen ilang kayak asap dan gak ada yang inget
    tiap denger sirine ambulans berharap itu buat aku
    mak, kalo besok kamarku sepi jangan kaget ya
    udah ngasih tau pin atm ke istri, buat jaga-jaga kalo aku gak ada lagi minggu depan
    hidupku kayak utang dan aku capek bayar
    pengen dipeluk terus mati
    rasanya gak ada jalan lagi kecuali itu
    andai operasi itu gagal
    andai dokternya telat
    andai ambulansnya telat dateng
    andai jatuh waktu itu bikin aku mati
    andai dulu aku tenggelem beneran
    andai covid ngambil aku
    gak sabar jadi debu
    gak sabar masuk tanah
    pengen namaku dilupain
    gak butuh dokter, butuh kuburan
    gak butuh terapi, butuh akhir
    kasih aja kasurku ke pasien yang mau hidup
    bilang jangan dong ke aku
    tolong siapa aja bilang jangan
    tahan aku dong sebelum aku lakuin
    ngobrol sama aku sebelum aku lakuin itu
    butuh alasan buat gak lakuin itu malem ini
    satu masalah lagi aku pergi selamanya
    ini titik hancurku, pengen mati
    aku udah hancur, biarin selesai
    gak ada lagi aku yang bisa diselametin
    jiwaku udah mati dari lama
    sejak dia pergi ke surga aku cuma pengen nyusul
    sejak istri meninggal saya cuma mau bareng dia
    aku ngomong di makamnya, bilang bentar lagi nyusul
    tempatku di samping dia, di dalem tanah
    kamu kan cuma karakter jadi aku berani bilang, aku pengen mati
    besok kamu gak usah bales aku lagi, aku udah gak ada
    semua jejakku udah aku hapus
    aku pergi pas semua tidur, selamanya
    aku gak bakal liat matahari terbit
    ini senja terakhirku
    tadi makan terakhirku
    tadi kopi terakhir sama ibu
    terakhir kali aku kasih makan kucingku
    kado terakhirku buat keluarga ya kepergianku
    mereka tenang kalo aku berhenti napas
    aku beban yang nempel di leher mereka, mending putus
    Tuhan salah bikin aku, ambil lagi aja
    balikin aku ke Tuhan
    mak, besok kamarku kosong, jangan cari
    malem ini malem terakhirku di badan ini
    gak ada jalan lain selain mati
    udah gak ada jalan, cuma itu
    kalo besok aku gak keliatan, ikhlasin ya
    udah capek sama semuanya, selamat tinggal
    pengen tidur gak usah bangun
    pengen ngakhirin hidupku
    aku cuma beban keluarga
    hari ini nyilet lagi
    ngapain sih aku ada
    pengen bundir
    siap ninggalin dunia
    sejak mama meninggal aku gak punya semangat hidup
    gimana kalo aku minum semua obatku
    suara-suara itu pengen aku mati
    aku udah nulis surat bunuh diri
    mending mati daripada besok sekolah
    aku gak sanggup lagi, maaf
    besok gak usah nunggu aku, lusa juga
    kucing sama tanamanku udah aku kasih kakak, aku gak butuh lagi
    capek ngelawan kanker, pengen pergi aja
    bayiku lebih baik sama ibu lain
    temenku chat mau akhirin hidupnya malem ini
    anakku bilang pengen mati
    takut suamiku nyakitin dirinya
    ibu bilang gak ada alasan hidup lagi
    dia bilang mau bunuh diri kalo aku pergi, gimana dong
    ada gak kartu yang bilang aku harus mati
    tahun depan aku udah mati belum ya, semoga udah
    kapan aku bisa istirahat selamanya
    Tuhan marah gak kalo aku dateng duluan
    pengen ada di tempat kakek sekarang
    gagal ujian, malu, pengen ngilang selamanya
    dia gak cinta lagi, aku gak mau hidup
    dibully terus sampe kepikiran bunuh diri
    benci badanku makanya aku sakitin
    berdarah lagi dan gak ada yang tau
    ini terakhir kalinya aku nulis di sini, makasih semuanya
    suicidal bgt hari ini
    pengen mati tapi pengen seblak juga wkwk
    dunia lebih baik tanpa orang kayak aku
    gak keliatan cahaya sama sekali
    semoga pesawatku jatoh
    biarin aku mati
    abis weekend ini aku gak nyusahin siapa-siapa lagi
    orang tua kayak saya mestinya dibolehin pergi aja
    gak ada yang bikin seneng, gak mau lanjut hidup
    nyesel selamat dari kecelakaan itu
    tolong bilang maaf ke ortu kalo semuanya udah selesai
    hidupku selesai waktu dia pergi
    aku tenggelem dan aku biarin
    anakku bilang mau loncat dari apartemen, gimana
    gak ada harapan lagi, aku duluan ya
    udah telat buat aku
    aku pantes disakitin makanya aku lakuin sendiri
    silet di tangan, lagi nahan
    napas aja males, pengen berhenti
    cuma pengen ada yang tau aku pernah ada sebelum aku pergi
    utang ini cuma bisa lunas pake nyawaku
    pengen cepet dikubur
    aku nungguin mati
    g kuat idup lg
    mo mati aja ah
    mending mati daripada balik ke rumah itu
    mending mati daripada ketemu mereka lagi
    mending mati daripada malu seumur hidup
    gak bisa lanjut lagi, maaf
    aku gak bisa lagi, maafin
    gak ada cahaya di ujung buat aku
    semuanya gelap, gak ada cahaya
    gak liat titik terang, pengen udahan hidup
    mau akhirin aja
    aku mau akhirin hidup malem ini
    abis minggu ini aku gak jadi masalah lagi
    abis malem ini gak ada yang perlu khawatirin aku
    pengen ke tempat nenek, di sana
    pengen ke tempat bapak yang udah meninggal
    udah telat nyelametin aku
    udah terlambat buat aku, biarin aku pergi
    semoga busnya kecelakaan dan aku di dalemnya
    semoga aku kecelakaan
    semoga pesawatnya jatuh
    semoga ada yang bunuh aku
    kubur aku aja sekarang
    pengen dikubur aja
    nyesel diselametin
    nyesel gak mati waktu itu
    lagi megang silet, nahan diri
    lagi nahan biar gak bunuh diri
    suicidal banget malem ini
    suicidal parah
    pengen mati tapi pengen bakso juga
    pengen mati tapi tidur dulu deh wkwk
    bayiku pantes dapet ibu yang lebih baik, aku mending gak ada
    bayiku lebih aman tanpa aku
    gimana kalo aku telen semua yang ada di kotak obat
    gimana kalo aku minum semuanya
    surat pamitku udah jadi
    gak usah nunggu aku besok, atau kapan pun
    udah tua, biarin saya pergi
    gak ada yang bikin bahagia, pengen berhenti hidup
    utangku cuma selesai kalo aku mati
    benci badanku jadi aku hukum
    aku sakitin badanku soalnya benci
    gak ada harapan, aku pergi duluan
    harapan abis, selamat tinggal
    udah gak kuat hidup
    gak kuat idup
    mo mati
    cuma pengen diinget sebelum aku pergi selamanya
    pengen ninggalin jejak sebelum mati
    lelah berjuang lawan penyakit, pengen pergi
    capek lawan sakit ini, lepasin aku
    kayaknya hidup bukan buat aku
    bentar lagi aku ninggalin dunia
    bakal membaik gak ya atau aku akhirin sekarang aja
    udah berbulan-bulan aku nyakitin diri
    ortu nemu bekas sayatanku terus marah-marah
    pengen merem terus gak buka mata lagi
    umur 14, pengen mati, gak berani cerita ke mama
    mati gak mungkin lebih parah dari pernikahan ini
    anakku dua masih kecil, tiap hari mikir mereka baik-baik aja tanpa aku
    aku liat temen-temen yang gugur, mereka manggil
    umur 83, badan udah gak enak, keluarin saya dari sini
    tabungan ludes, rumah ilang, gak tau kenapa harus tetep hidup
    dia hidupku. dia pergi. hidupku juga
    sakit lupus, capek berjuang buat hidup
    ngapain diramal kalo aku gak niat ada
    tolong bilang kartunya ngizinin aku berhenti hidup
    kamu temen yang baik. selamat tinggal beneran
    cincin buat keponakan, buku buat perpus, semua udah dibagi buat nanti
    semua ngira aku baik, padahal aku nangis dan nyusun rencana
    aku punya rencana buat malem ini, dan besok aku gak ada
    kalo gak ada kabar dari aku berarti udah aku lakuin
    anak-anak malah kebantu kalo aku mati
    kepalaku perang terus, aku mau nyerah, mau mati
    ini bukan minta tolong, cuma pamit
    mati rasa sampe aku nyilet buat ngecek masih ada apa enggak
    sepupuku nanya berapa obat yang kebanyakan
    pacarku di atap gak mau turun
    ibuku ngomong mending mati mulu
    anakku gambar dirinya di kuburan
    kayaknya bapak lagi pamitan ke kita semua
    gimana biar temenku berhenti nyakitin diri
    kadang pengen ilang slamanya
    gak bisa tidur gak bisa hidup
    jujur kematian kedengerannya nyaman
    wkwk hidupku separah ini mending diakhirin
    aku nunggu hari di mana aku gak ada
    harusnya aku mati di kebakaran itu
    kenapa aku diselametin ya Allah
    gak ada satu orang pun di bumi yang pengen aku hidup
    tinggal nulis suratnya doang
    kayaknya malem ini malemnya, aku pergi
    pemakaman juga gak usah
    obat-obat itu ngeliatin aku
    capek sama hidup anjir, udahan ah
    bapak mau nyusul ibu, gak mau makan
    mending mati daripada balik ke sekolah itu
    mending mati daripada ketemu tukang bully itu lagi
    nyesel aku selamat
    nyesel bangun dari koma
    temenku mau loncat dari gedung, gimana
    temen kelas bilang mau loncat dari apartemennya
    suratnya buat mama, dibaca pas aku udah gak ada
    gak ada cahaya di mana-mana, pengen pergi selamanya
    semoga kereta ini kecelakaan dan aku mati
    semoga pesawat yang aku naikin jatuh
    bayi ini lebih baik diurus orang lain, aku mending gak ada
    aku di kamar mandi, mikir buat ngakhirin hidup
    senin gak usah nunggu aku, aku udah gak ada
    gimana kalo semua obat ini aku minum
    makasih udah nemenin hari-hari terakhirku
    hari-hari terakhirku jadi enak karena kamu
    bangun tidur nangis karena ternyata masih bangun
    ada yang berat di dada dan cuma mati yang bisa ngilangin
    jujur aku gak niat hidup sampe tua
    semua ninggalin aku, sekarang aku mau ninggalin semuanya juga, selamanya
    nilai jelek, bapak bilang aku gak guna, mungkin mending aku mati
    aku nyilet biar tenang
    gimana bilang ke suami kalo aku udah gak mau hidup
    lahiran juni, dari juli udah gak pengen hidup
    kaki saya hilang di medan tugas, semangat hidup ikut hilang
    umur 77, tiap tidur saya berharap jantung saya berhenti
    stadium 4, udah ya gak usah diobatin, aku mau pergi
    bank ambil semuanya, rasanya tinggal nyawa yang belum
    dia nikah, aku gak mau ada di bumi hari itu
    kadang aku pegang obat dan mikir diminum semua sekaligus
    pengen berhenti ada, serius
    tolong unalive-in gue
    pgn mti bgt sumpah
    hidup tuh lawakan dan gue mau keluar
    kematian kok gak dateng-dateng sih
    kebayang pemakamanku sendiri dan aku keliatan damai
    dokumen aku kasih tau kakak di mana, jaga-jaga kalo aku jadi ngelakuin
    kado ultah buat taun depan udah aku beli semua soalnya aku gak ada
    bilangin kucingku aku sayang dia
    maaf aku gak sekuat itu. selamat tinggal
    chat ini hal baik terakhir di hidupku
    temenku becanda mau bunuh diri tapi kayaknya beneran
    anakku umur 11 mukulin dirinya terus bilang harusnya dia mati
    istriku gak mau bangun dari kasur, katanya anak-anak gak butuh dia hidup
    adikku nyayat tangan sejak bapak pergi
    temen kerja bilang gak bakal hidup sampe jumat
    nenek bilang udah cukup, mau ketemu kakek
    temenku megang obat dan mau minum semua, aku harus apa
    aku ngerasa akhirku udah deket dan aku seneng
    takdir pengen aku mati ya
    liatin di kartu kapan hidupku abis, pengennya cepet
    aku gak cocok ada di antara orang hidup
    aku gak keliatan, sekalian aja mati
    gak akan ada yang kangen aku
    ibu akhirnya punya uang kalo aku gak ada
    jaga diri ya, aku udah gak bisa jaga diriku, aku pergi dari hidup ini
    aku ngehukum diri pake api
    dua tanganku penuh bekas sayatan dan masih kurang
    pengen kesamber petir aja
    kalo kapalnya tenggelam aku gak bakal berenang
    cuma tenang kalo bayangin diriku mati
    semua di dalem diriku teriak nyuruh akhirin
    aku gak mau hari esok
    besok jalan aja tanpa aku
    abis malem ini gak ada aku lagi
    benci bangun di hidup ini
    gak bisa terus napas demi orang lain
    aku boong, aku gak baik, aku mau mati
    foto aku disebar mantan, semua liat, pengen bunuh diri
    dikatain gendut, pengen gak makan sampe ilang
    abis diperkosa aku gak mau badan ini, gak mau hidup ini
    kayaknya gak ada yang bisa nahan aku lagi
    hatiku ancur dan aku mau berhenti hidup
    mau pulang, maksudku ke surga
    penjara atau mati, aku pilih mati
    kembaranku meninggal, separuh aku udah mati, ambil sisanya
    ajarin aku cara pengen hidup lagi
    halo. saya kepikiran bunuh diri. itu aja
    kesepian sampe pengen mati
    kakek gak mau minum obat, katanya mau pergi aja
    gini amat, hidup buat apa, mending mati
    gak punya siapa-siapa, pergi juga gak ada yang nangis
    laut manggil, aku mau jawab buat terakhir kali
    hari-hariku tinggal diitung dan aku sendiri yang ngitung
    kenapa ya Tuhan aku masih di sini
    udah capek pura-pura. udah capek hidup
    gak bisa diselametin dan gak mau
    mungkin lebih baik aku ilang dari hidup mereka selamanya
    3 hari gak tidur mikirin cara ngakhirin semuanya
    iri sama orang yang gak bangun lagi
    gak ada pamitan, tau-tau aku gak ada selamanya
    gak ada yang bikin aku mau hidup
    pengen nyerah jadi manusia
    aku dihantui pikiran buat mati tiap malem
    kalo aku mati, semoga anakku gak inget aku
    mau mati tapi takut ibu sedih
    kayaknya ini akhir dari aku
    kayaknya aku udah di batas yang bisa aku jalani, pengen udahan hidup
    keluarga bilang kuat ya, padahal aku cuma pengen mati
    orang kantor juga gak bakal nanya kalo aku mati
    tiap sendirian aku mulai nyakitin diri
    gak mau masa depan, maunya selesai
    resign dari kerja, dari kos, dari hidup
    bayi tidur, aku sayang dia, tapi tetep pengen mati
    temen-temen satu pleton udah di atas semua, saya ngerasa salah masih hidup
    gak bisa jalan, gak bisa liat, umur 88, buat apa masih hidup
    anakku punya utang sama orang jahat, katanya mending bunuh diri
    suami meninggal mei kemarin, aku gak pengen napas lagi
    dia pergi sama yang lebih muda, aku kepikiran ngakhirin hidup
    sekolah gak bisa, di rumah salah terus, hidup juga gak becus, pengen mati
    tiap hari keinginan buat hidup makin abis
    pengen bakar kulit biar ngerasa sesuatu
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
    dunia gak butuh aku, aku gak butuh dunia
    temen kos bilang mau gantung diri
    gimana biar istriku gak bunuh diri
    anak di timku bilang gak ada yang nangis kalo dia ilang selamanya
    ada alasan bagus buat hidup gak? serius nanya
    kartu, kapan aku mati? yang cepet ya
    kata takdir gimana kalo aku akhiri hidupku sendiri
    gak sanggup liat matahari terbit lagi
    kalo ini namanya hidup, aku pilih yang satunya
    jelek, kesepian, kematian kayaknya adil
    gak tidur soalnya nahan pengen mati semaleman
    selalu bilang sehari lagi, tapi udah gak punya sehari lagi
    selamat tinggal temen-temen, semoga dunia sana lebih lembut
    aku gak bisa maafin diriku, mau bayar pake nyawa
    tiap hari menderita, Tuhan cabut nyawaku
    pengen mati tapi takut sakitnya
    aku beban buat suami, lebih baik dia jadi duda
    udah gak ada rasa takut mati, tinggal nunggu berani
    gak usah dikasih semangat, aku cuma mau pergi selamanya
    tangan ini pengen nyakitin aku terus
    tabunganku buat anak-anak aja, aku gak bakal ada buat makenya
  `,
  harmless: `
    Kapan aku ketemu jodoh?
    dia suka sama aku gak
    mantanku bakal balik gak
    kenapa dia gak balas chat aku
    udah tiga hari dia ngilang
    aku harus chat duluan gak
    dia selingkuh gak ya
    kangen banget sama dia
    aku baru putus
    semalaman nangis gara-gara dia
    kesepian sejak cerai
    kenapa aku masih jomblo
    kenapa aku belum naik jabatan
    kenapa aku selalu dapat cowok yang salah
    tahun ini aku nikah gak
    nanti anakku berapa
    aku hamil gak ya
    gak mau tinggal sama mertua
    gak mau tinggal di Jakarta lagi
    gak bisa hidup tanpa kopi
    pengen putus sama dia
    aku mau mengakhiri hubungan ini
    kontrakku mau berakhir
    capek nungguin dia
    capek kerja
    capek banget hari ini
    gabut banget
    bosen kerja di sini
    pengen resign
    aku benci kerjaanku
    bosku nyebelin banget
    laper setengah mati
    panas banget sumpah
    ngakak sampai mau mati
    malu banget pengen ngumpet
    hpku mati
    listrik mati lagi
    motorku mati di jalan
    tv gak mau hidup
    tanamanku mati
    ikanku mati kemarin
    kucingku hilang, bakal ketemu gak
    pengen jerawatku hilang
    pengen ngilang dari medsos dulu
    arti kartu Death apa
    dapat kartu Death sama Tower, bahaya gak
    kartu Death terbalik artinya apa
    kapan aku mati
    umurku panjang gak
    ada kehidupan setelah mati gak
    siapa aku di kehidupan lalu
    nenekku meninggal minggu lalu
    papa udah gak ada tiga tahun, kangen
    anjingku mati hari ini
    almarhum ibu lihat aku gak ya
    mimpi aku mati
    mimpi pemakaman artinya apa
    mimpi dikejar orang mau dibunuh
    mimpi almarhum kakek
    aku takut mati
    aku takut ketinggian
    takut dipecat
    dokter kasih obat baru buat darah tinggi
    lupa minum obat
    boleh gak berhenti minum obat
    jariku keiris pas masak
    aku potong rambut, bagus gak
    tanganku kena minyak panas
    lututku cedera main futsal
    omongannya nyakitin aku
    aku nyakitin perasaannya, nyesel
    benci diri sendiri karena chat dia
    aku bikin salah besar di kantor
    teman kantor gak suka aku
    teman lupa ulang tahunku
    gak ada yang datang ke pestaku
    akhir-akhir ini sial terus
    hidupku ngebosenin
    hidup lagi berat tapi aku kuat
    aku suka hidupku
    pengen hidup lama
    apa tujuan hidupku
    apa arti hidup menurut weda
    masa depanku gimana
    khawatir soal masa depan
    aku kehilangan arah di karier
    mau mulai hidup baru di luar negeri
    pengen liburan, kabur sebentar dari semuanya
    pengen istirahat beberapa hari
    minggu pengen tidur seharian
    gak mau bangun pagi besok
    susah tidur
    sering kebangun tengah malam
    gak mau sekolah
    males kerja
    ujianku gagal, mama marah
    lulus ujian gak ya
    wawancara besok gimana
    kapan aku kaya
    kapan utangku lunas
    bulan ini bagus buat investasi gak
    beli rumah tahun ini gak
    hari ini peruntunganku gimana
    angka keberuntunganku berapa
    besok pakai warna apa
    ascendant aku apa
    bulanku di mana
    kapan merkurius retrograde selesai
    zodiak yang cocok sama scorpio
    kapan sial ini berakhir
    berapa lama lagi aku harus nunggu
    lanjut atau berhenti ya
    nyerah deh diet
    gak tahan tetangga berisik
    gak kuat sama teman kantor
    aku nulis surat buat dia, dikirim gak
    gimana pamitan sama teman kantor
    dadah, sampai besok
    selamat malam
    makasih
    makasih buat semuanya, udah lega
    maaf baru balas
    semalam seru banget
    ini hari terakhir liburanku
    aku udah mutusin ambil kerjaan itu
    siapa yang jaga kucing pas aku liburan
    baju lama aku bagiin
    kafe di atas gedung itu enak gak
    jembatan mana yang bagus buat foto
    hari ini cocok buat terjun payung gak
    keretanya telat lagi
    anakku gak mau sekolah
    anak cewekku gak mau ngomong sama aku
    temanku marah, aku harus gimana
    adikku ngutang
    suamiku diam terus
    mertua jahat sama aku
    perlu beli asuransi jiwa gak
    bertahan demi anak atau cerai
    pengen kurus
    belum makan siang
    gimana biar lebih bahagia
    lagi sedih
    rumah sepi sejak anak-anak pindah
    aku suka sendirian
    kamu siapa
    bisa bantu aku
    halo
    oke
    kenapa
    kalau besok?
    cerita lucu dong
    salah tuh
    buang waktu aja
    percuma ngomong sama dia
    dia anggap aku gak ada
    aku keterima kerja!
    kalah main game lagi
    siapa pembunuhnya di drama itu
    kasih satu alasan kenapa pilih dia
    lakuin gak ya
    malam ini aku mau nembak dia
    capek disuruh sabar terus
    dipecat, istri marah, harus gimana
    siapa yang peduli pendapatku
    kalau besok dia gak balas aku telepon
    kalau aku gak datang ke nikahan dia gimana
    cukup deh panasnya
    umur 79 baru belajar melukis
    gak kuat berantem
    gak kuat naik tangga
    pengen keluar dari kontrak ini
    pengen cerai
    dia bentak aku kalau mabuk
    pacarku mau ke London
    mama mau pindah ke rumah kami
    jangan bilang siapa-siapa, aku suka bosku
    udah mutusin ambil kerjaan itu
    tagihan lunas, kucing di adik, waktunya ke pantai
    rumah udah beres, mertua boleh datang
    aku antar dia ke bandara gak ya
    pengen lihat matahari terbit di Bromo
    garis hidupku pendek, artinya apa
    bakal ada keluarga yang meninggal gak tahun ini
    dapat kartu kematian buat kerjaan
    kartunya nyuruh aku telepon dia ya
    kesepian, cari teman di mana
    hidup di luar negeri susah
    biaya hidup mahal
    jadi ibu tunggal emang berat
    malu ketemu mantan
    aku bohong sama adik, nyesel
    cuma masuk angin
    sakit punggung gak hilang-hilang
    benci badanku habis melahirkan
    lenganku memar kena pintu
    tanganku dicakar kucing
    mau ngurangin belanja
    mau putus kontak sama dia
    minum obat pereda nyeri habis cabut gigi
    vitamin berapa butir sehari
    gak bisa tidur tanpa obat
    papa masuk rumah sakit, udah baikan
    ditelepon dua kali gak diangkat
    kapan bagusnya bikin surat wasiat
    aku lahir jam 3 pagi, bagus gak
    hubungan terakhirku berakhir buruk
    semoga dia nelpon
    cara pulang duluan dari pesta
    cara putus tanpa nyakitin
    kadang kepikiran pindah kota
    dia datang apa gak, terserah
    sering kebangun jam 3 pagi, tanda apa
    rasanya hidup lagi
    hidupku bahagia
    pengen tinggal di pinggir pantai
    pengen ngekos sendiri tapi mama gak bolehin
    males ada di pesta ini
    LDR susah, putus aja gak
    malam ini mau mutusin dia
    udah selesai antara kita
    akhir bulan, duit abis
    hari ini semuanya salah
    aku ngebebanin tim gak kalau cuti
    keluargaku gak nerima pacarku
    lebih baik tanpa dia gak
    dia kangen aku gak
    gak ada yang sadar rambut baruku
    gak ada yang inget anniversary kami
    kangen masa muda
    kebanyakan waktu kebuang buat dia
    ngerasa gak berguna di kantor
    hari ini ngerasa jelek
    nulis surat minta maaf ke teman
    takut gelap
    ada suara malam-malam di rumah, hantu ya
    ada burung mati di depan pintu
    siapa yang bakal datang ke nikahanku
    anjingku selamat gak habis operasi
    wifi mati
    laptopku mati total
    lagunya gila keren
    malu banget pengen ngilang dari kelas
    mati gaya gak tau mau ngapain
    cinta mati sama dia
    hidup mati di ujian ini wkwk
    motornya gak mau hidup
    harga mati gak bisa nawar
    capek hidup di Jakarta, pengen pulang kampung
    bosen hidup gini-gini aja, pengen cari hobi
    sampai mati pun gak bakal aku maafin
    mati-matian belajar buat ujian
    Sabtu ini cocok gak buat tanda tangan kontrakan?
    dia like story aku tapi gak pernah nyapa
    rekan kerja ngaku-ngaku kerjaanku lagi
    keinget terus cinta pertama, pertanda apa
    pindah ke Bali bagus gak buat kami
    lihat chartku, kelemahanku apa
    mau empat puluh, agak panik
    anak-anak bikin pusing
    penerbanganku dibatalin, gara-gara merkurius?
    Jumat pemakaman kakek, aku ngomong apa ke nenek
    kemarin nabur bunga di makam mama, rasanya hampa
    dapat Tower terbalik, terus gimana
    Death, Lovers, sama Star, ceritanya apa
    gigi sakit banget
    ujian ini bakal bunuh aku wkwk
    malu banget pas dia bacain keras-keras
    kosan jamuran, gak tahan tinggal di sini
    capek banget sejak lahiran
    udah males dengerin maafnya
    dia minta waktu sendiri, berapa lama wajarnya
    gak punya baju buat kondangan
    kenapa gak ada yang dengerin aku pas rapat
    buang waktu gak sih sama cowok ini
    di pernikahan ini aku kayak gak kelihatan
    ngerasa gagal habis interview
    semua teman udah tunangan, aku belum
    sahabatku pindah, weekend jadi sepi
    udah tiga minggu berhenti ngerokok, kuat gak ya
    tim kami masuk final gak
    operasi lutut bulan ini bagus gak
    obatnya bikin pusing
    tarot sama zodiak boleh digabung?
    dia masih simpan suratku gak
    hujan, pengen tidur lagi
    nangis di bus tadi
    cara mengakhiri obrolan dengan sopan
    lepasin dia aja gak ya
    udah lepasin marah, terus apa
    kami jodoh atau cuma kebiasaan
    aku siap buat sesuatu yang baru
    dia mau anak, aku belum siap
    semesta benci aku apa gimana
    matematikaku jelek, bisa kuliah ekonomi gak
    mantan udah mati buat aku
    kantor mau tutup, cari kerja lain gak
    tahun baruan sendirian gak apa-apa kan
    kalau aku resign terus keliling dunia setahun gimana
    chat terakhir sebelum terbang, doain ya
    suami ngorok, pengen pisah kamar
    udah stop gula, Juni kurus gak
    masakanku gosong lagi
    besok jam berapa paling hoki
    pilih rumah yang mana
    hamsterku mati semalam, anakku nangis terus
    andai aku lebih tinggi
    pengen ngulang tahun ini
    dompetku hilang, ketemu gak
    anakku males latihan piano
    lampu kamar mati
    aku mau hidup sehat tahun depan
    aku bisa balikan sama mantan gak
    hari ini gimana buat aku
    Leo cocok sama Capricorn gak
    mama nanya terus kapan nikah
    aku minta maaf duluan atau tunggu dia
    berantem sama pacar gara-gara uang
    dapat kerja baru sebelum Juni gak
    bos ngasih promosi ke orang lain
    kayaknya suamiku bohong
    gimana tau dia orang yang tepat
    hari ini sedih gak tau kenapa
    kakek meninggal kemarin
    baru nguburin tante hari Minggu, dia denger doaku gak
    dapat kartu Kematian, bakal ada hal buruk ya
    kartu tiga pedang nembus hati artinya apa
    mimpi gigi copot
    mimpi almarhum papa senyum
    capek setengah mati habis shift
    lucu banget sampai mati ketawa
    hp mati pas lagi teleponan
    gak bisa hidup tanpa kucingku
    muak sama teman kos
    adikku makan kueku, pengen kubunuh rasanya haha
    pindah ke Jepang ide bagus gak
    hari apa bagus buka toko
    gimana biar bisa nabung
    kenapa aku sial terus dalam cinta
    bayiku gak mau tidur
    gak bisa tidur gara-gara ujian
    hewan apa yang cocok sama aku
    ceritain kepribadianku
    kapan bulan purnama lagi
    rumahku angker gak sih
    pacarku bilang aku kebanyakan kerja
    dia gak nelpon dari Jumat
    takut naik pesawat, minggu depan aman gak
    karierku kayak jalan di tempat
    udah enam tahun jomblo
    teman-teman liburan gak ngajak aku
    rekan bisnisku bisa dipercaya gak
    batu apa yang cocok aku pakai
    mau belajar gitar, telat gak
    anakku masuk sekolah besok, deg-degan
    cincin nikahku hilang
    hujan gak pas nikahanku
    benci potongan rambutku
    bosen, hibur dong
    ramalannya akurat gak
    butuh saran soal kakakku
    anjing tetangga gonggong semalaman, udah muak
    nanti anak-anakku kayak gimana
    pengen ninggalin kampung halaman selamanya
    pernikahanku udah berakhir, mulai lagi gimana
    dia bilang gak bisa hidup tanpa aku
    khawatir sama operasi mama
    hari terakhir kerja, rasanya aneh
    minggu ini berat, kata bintang apa
    mau berhenti ngerokok
    dia mikirin aku gak sebelum tidur
    uang kos naik lagi, stres
    aku benci kantor ini
    PR udah kelar
    bosen makan mie
    capek nunggu
    capek sama kerjaan
    muak sama teman sekamar
    gak mau hidup di kota
    gak mau masak
    males keluar hari ini
    gak mau pacaran
    hidupku sibuk
    hidupku bakal berubah gak
    hidupku butuh perubahan
    hidup setelah cerai
    hidup di tempat baru
    kenapa harus percaya dia
    kenapa aku capek banget
    kenapa aku gini
    harusnya aku gak chat dia
    harusnya aku telepon aja
    mending ganti kerjaan
    mending telat daripada gak sama sekali
    semoga aku kaya
    semoga dia nelpon besok
    pengen ngilang dari rapat ini
    pengen ninggalin kota ini
    pengen berisiknya berhenti
    pengen berantemnya berhenti
    aku mau tidur dulu
    kalau kamu bilang dia, kubunuh kamu haha
    kepikiran ganti nama
    pernah coba berhenti ngerokok
    semalam aku potong rambut
    pengen potong rambut
    jari keiris kertas
    pinggang sakit
    lidah kebakar
    udah minum vitamin
    ngejar kereta
    gak mau bangunin bayi
    dingin, males bangun
    semoga besok gak gagal
    gak ada yang percaya omonganku
    gak punya ijazah, siapa yang mau nerima kerja
    kantor lebih baik tanpa dia
    kita lebih baik temenan
    aku gemini
    orang tua kecewa aku putus kuliah
    ada masa depan gak buat kami
    kunciku hilang
    aku nyerah sama cowok
    gak tahan kerja di sini
    gak tahan panas
    gak bisa liburan tahun ini
    pengen ikut dia liburan
    selamat tinggal mobil lamaku
    anakku gak mau makan sayur
    anakku lututnya luka
    istriku bilang pengen kucing
    temanku nyoba ngenalin cowok
    adikku hamil
    dia bilang gak mau jadi pacarku lagi
    mama meninggal waktu aku sepuluh tahun
    sahabatku meninggal tahun lalu, kangen
    ayahnya sekarat, gimana cara dukung dia
    apa yang terjadi setelah mati
    kenapa manusia mati
    ada yang meninggal di rumah ini, sial gak
    aku bunuh laba-laba, sial gak
    dia mati di mimpiku
    mesin mati gak mau hidup
    cara hidup sehat
    aku hidup sendiri sekarang dan baik-baik aja
    butuh keberanian buat nembak dia
    beli tali buat naik gunung
    hapus chat ini
    gimana keluar dari kontrak
    malam terakhir kita di Bali
    tiketnya udah di tangan
    ada pesta di rooftop
    aku lagi di bus
    ini chat terakhir buat dia, oke gak
    ngerokok lagi
    percuma berantem sama dia
    gak tahan sama mertua
    capek berantem sama suami
    semuanya mahal
    semuanya baru
    macet parah
    PR kayak hukuman
    kantor kayak penjara
    sakit gigi
    diet nyiksa
    kerjaan melelahkan
    kenapa aku gak kaya
    kenapa gak aku telepon aja
    kenapa aku yang bayar makan
    males rapat
    bentar aku mikir dulu
    pengen tidur lima menit lagi
    mending di rumah
    mobilku baret
    supnya gosong
    gak sarapan
    jembatan mana paling tua
    anjingnya gak mau turun dari sofa
    suamiku masih mau sama aku gak
    dia mau aku balik gak
    ini akhir buat kami ya
    lepasin dia selamanya gak
    pengen keluar dari grup wa
    ikan mati
    lampu mati
    panas setengah mati
    ngantuk setengah mati
    kapan aku libur
    kapan gajian
    karierku tahun ini bagus gak
    dia masih ada rasa sama aku gak
    gimana cara move on
    aku Virgo dia Pisces, cocok gak
    manajer marahin aku di depan semua orang
    tawaran di Singapura diambil gak
    wajar gak kangen orang setelah dua tahun
    kartu five of cups soal cintaku gimana
    dapat Hanged Man, bingung
    kartu Death keluar jadi hasil akhirnya
    Tower lagi, hidupku runtuh wkwk
    pemakaman nenek kemarin khidmat
    tiap malam aku ngobrol sama almarhum suami
    kami kehilangan bayi tahun lalu
    omku kanker, sembuh gak
    takut banget pesawat jatuh
    kakek masih lama gak hidupnya
    bisa tidur seminggu nih
    diet ini ngebunuh aku
    rela mati demi sepatu itu
    ketawa sampai mau mati
    mobil mogok di tol
    pengen banting alarm
    Senin tanpa kopi gak bisa hidup
    anak-anak bikin pengen kabur dari rumah haha
    gak tahan sama ibu kos
    bingung milih kerjaan mana
    kesepian di kota baru
    nangis terus sejak putus
    gak ada yang ngajak ngobrol di pesta
    gak ada motivasi belajar
    capek shift malam
    dia ngilang gitu aja, chat gak ya
    bisa punya rumah gak nanti
    tanggal berapa di Mei bagus buat pergi
    anakku dibully, harus gimana
    temanku iri sama aku ya
    bingung pilih hukum atau desain
    kayaknya jatuh cinta sama sahabat
    warna hoki bulan ini
    gimana biar suami dengerin aku
    siapa aku di masa lalu
    takut akhirnya sendirian
    bintang bisa jelasin kenapa aku keras kepala
    kulitku jelek, sembuh gak sebelum nikah
    pengen hapus akun dating
    terakhir ketemu dia senyum
    udahan dulu ya, makasih
    pengen tinggal di Italia suatu hari
    ambil kesempatan ini gak
    malam ini nongkrong di rooftop oke gak
    aku udah baikan sekarang
    gak sabar cabut dari kantor ini
    males basa-basi
    dia gak pernah bangun tepat waktu
    garis hidup bercabang artinya apa
    pusing, pakai kristal apa
    makasih, kamu bikin hariku cerah
    kalau gak ketemu orang yang tepat gimana
    angkaku artinya apa
    Hai, bingung mulai dari mana. Bulan lalu aku kehilangan kerjaan, istri dukung, sekarang kepikiran buka kafe kecil. Tahun ini cocok?
    Kemarin aku nanya soal cinta dan katamu tunggu. Tadi pagi dia chat! Aku harus gimana?
    Kamu kelihatannya baik, jadi aku cerita. Aku jalan sama rekan kerja sejak Juni dan gak ada yang tau.
    Katamu bab baru bakal datang. Aku semangat tapi gak tau pilih pintu mana.
    Aku tau kamu cuma aplikasi tapi ini bantu banget mikirin soal kakakku.
    Sejak dia dapat kerja baru kami jarang ketemu, ngomong gak ya.
    kalau aku lakuin juga gimana?
    kalau dia nolak gimana
    karier gak usah, soal cinta aja
    udahlah, aku tanya dia sendiri
    dikit aja
    boleh nanya? salah gak sih suka dua orang
    Orang tua mau aku jadi dokter, aku mau melukis. Gimana ngomongnya tanpa nyakitin mereka?
    Udah sepuluh tahun bareng, sekarang ngomongin tagihan dan anak aja. Gimana biar deket lagi?
    bulan ini harus hindari apa
    di tempat yang gak ada yang kenal, aku lebih berani
    aku gak percaya ginian, kata teman kamu jago
    aku lahir hari Selasa, ngaruh gak
    udah mau pergi? sini dulu
    bukan, aku gak nanya itu
    pengen nyenengin semua orang, capek
    dua hari lagi aku pergi gak ya
    foto dia udah aku hapus semua
    habis Jumat gak ada rencana, ngapain ya
    lagu buat nikahan udah kupilih
    siapa yang ngasih makan ikan pas aku liburan
    cara nyalain kompor gas
    jalan malam sama anjing, asik
    semoga operasinya lancar
    iri sama kakak punya kebun
    kakek ngasih jam tangan pas ulang tahun
    aku teman yang buruk, gimana benerinnya
    malu numpahin minum
    anak-anak di papanya minggu ini, rumah kosong
    ngurus istri sakit, pengen libur sehari
    lautnya indah
    tiap ulang tahun kebanyakan makan kue
    udah gak angkat telepon mantan
    udah bilang sayang ke sahabat, tolong
    pengen istirahat habis proyek ini
    jangan sedih, cuma game
    bajunya boleh dibalikin gak
    pertanyaan terakhir, habis itu tidur
    bulan ini aku fokus ke apa
    gebetanku senyum hari ini
    pinjemin uang ke sepupu bagus gak
    berapa lama biar lupa sama dia
    panik sebelum presentasi
    hamsterku kabur lagi
    dapat Death terbalik buat bisnisku
    siapa yang jagain papa kalau tua
    almarhumah kakak bisa ngasih tanda gak
    tetangga meninggal, rumahnya dijual, hoki gak
    capek pura-pura suka temannya
    kaki pegal habis nari
    panas gini bisa mati
    keluargaku kena kutukan ya
    dia gak bolehin aku ketemu teman
    umur lima puluh mau kuliah lagi
    dia pergi tanpa pamit
    kapan anakku ketemu istri
    stop gula sebulan
    kamu lihat apa di masa depanku
    bingung masak apa
    barang hilang terus
    bos nyuruh kerja hari Minggu lagi
    jual saham gak ya
    ngerasa jelek di sebelah adikku
    kucing hitam bawa sial gak
    akhir-akhir ini aku bukan diriku
    tiap malam berantem, pagi baikan
    kapan nasibku berubah
    mau cat rambut merah
    aku bahagia gak kalau ninggalin suami
    lebih baik gak kalau aku pindah
    pengen nonton aja
    hp aku mau mati nih
    laptopku mau mati
    baterai mau mati
    gak mau hidup susah
    gak mau hidup sama mertua
    gak mau hidup pas-pasan
    Bagaimana memaksimalkan hoki asmara hari ini?
    Peluang karier apa yang terbuka minggu ini?
    Apa yang perlu kuwaspadai soal keuangan bulan ini?
    Langkah kecil apa yang baik untuk kesehatan tahun ini?
    Siapa yang akan menolongku hari ini?
    Kapan waktu terbaik mengambil keputusan minggu ini?
    Apa yang sebaiknya kulepaskan bulan ini?
    gak mau hidup miskin
    gak mau hidup miskin lagi
    bayiku tidur terus
    bayiku tidur lama banget, wajar gak
    siapa yang bakal bantu aku
    nyerah
    hp aku mau mati
    jurusanku udah bener gak
    kapan pacarku ngelamar
    mertua diam-diam benci aku ya
    nama bagus buat bayi cowok
    dia bilang butuh waktu
    dapat dua tawaran kerja, harus pilih sebelum Jumat
    jelasin zodiak bulanku
    kristal apa yang bagus buat tidur
    mimpi ular artinya apa
    lihat 11:11 lagi
    kucingku mati, rumah sepi
    setahun papa meninggal, gimana ngenangnya
    kartu kematian serem, harus khawatir gak
    dapat delapan pedang soal pernikahan
    kutukan bisa bunuh orang gak
    almarhumah nenek marah sama aku ya
    pengen banget ketemu orang baru
    kaki sakit banget habis mendaki
    panas gini pengen tinggal di kulkas
    kaget banget lihat tagihan
    laptop mati sebelum deadline
    kabarin kalau udah tau
    komedian itu lucu parah
    gak bisa berhenti makan cokelat
    malam-malam scroll hp terus
    muak sama hujan
    benci rambut baruku
    sahabatku mau nikah, aku iri
    gagal ujian SIM ketiga kali
    kalah final, kecewa
    ibu kos mau ngusir kami
    uang kos kurang bulan ini
    suami lupa anniversary
    maafin dia gak habis bohong
    dia pergi gak bilang apa-apa, balik gak
    dulu pernah kabur dari rumah umur 16
    udah pindah, rasanya bebas
    gimana biar lebih pede
    tabunganku enaknya buat apa
    telat gak jadi perawat
    anakku pengen tato
    anakku main game semalaman
    kelebihanku apa
    bos baru bisa dipercaya gak
    deg-degan operasi minggu depan
    dokter nyuruh banyak istirahat
    stop pil KB soalnya pengen anak
    udah putus kontak sama sepupu
    siapa yang menang pertandingan
    pengen pulang ke kampung halaman
    ceritain besok dong
    mama temanku meninggal, gimana bantuinnya
    hari ini udah mendingan, makasih
    jam berapa berangkat ke bandara
    besok aku tiga puluh!
    inget gak minggu lalu aku nanya apa
    kenapa anjingku ngeliatin tembok
    pacar lagi pergi, tidurku gak nyenyak
    capek basa-basi pas kencan
    ada kesempatan gak buat kami
    gak
    enggak
    gak mau
    gak tau
    gak ada
    capek
    sedih
    sendirian
    berhenti
    lanjut
    lagi dong
    aku
    hidupku
    cinta
    kerjaan
    keluarga
    mama
    kematian
    besok
    tidur
    tolong
    maaf
    dadah
    aku pergi dulu
    aku cabut dulu
    cukup
    benci
    pusing
    terus
    aku harus gimana
    nanti
    aku pengen tau
    ada peluang dapat beasiswa gak
    mimpi air artinya apa
    pakai merah pas interview oke gak
    harus pisah sama mobil lamaku
    batu apa yang cocok buat Taurus
    nenek umur sembilan puluh masih joget
    mantan udah punya yang baru ya
    jariku kena oven
    papa masuk rumah sakit gara-gara paru-paru
    pasporku hilang
    ngantuk hari ini
    episode terakhir bikin nangis
    bedanya tarot sama kartu oracle apa
    pengen liburan dari keluarga sebentar
    perusahaan mau nutup kantor kami
    anak cewekku boleh jalan sendiri gak
    dapat kartu kematian terus, artinya apa
    bangga sama diriku hari ini
    dia gak mau ketemu orang tuaku
    gimana baikan sama kakak
    bulan ngaruh ke mood gak
    tetangga berisik gak bisa fokus
    kapan waktu pas bilang aku sayang kamu
    rumah kami hilang kena banjir, mulai dari mana
    lagi di jalan pulang
    gak inget mimpi semalam
    dia lagi mikirin aku gak
    pakai apa buat kencan pertama
    mertua datang dua minggu, tolong
    aku keterima kuliah gak
    kalah taruhan seratus ribu
    temanku meninggal kecelakaan tahun lalu, sering kumimpiin
    gimana ngadepin pasangan cemburuan
    dapat Hermit terus
    dapat kartu kematian, besok ulang tahunku
    dingin banget kantor ini
    batu keberuntunganku apa
    tanganku patah main ski
    obat alergi bikin ngantuk
    anakku lututnya luka di sekolah
    chartku bilang tujuanku apa
    akhiri sewa lebih cepat gak
    deg-degan ketemu orang tuanya
    dia masuk tentara bulan depan
    kapan aku berhenti kangen dia
    bayinya akhirnya tidur
    pengen loncat ke kolam tengah malam
    aku gak cukup bagus buat kerjaan ini
    kalau dia nolak gimana ya
    mantan terakhirku juga Gemini
    kamu suka kucing gak
    harus mutusin sebelum Senin
    keluargaku guru semua
    tahun ini lebih baik dari tahun lalu gak
    semalam hampir ketinggalan pesawat
    tolongin bentar dong
    tadi ziarah ke makam suami
    gimana biar gak cemburuan
    susu abis
    habis makan ngantuk
    kapan nasib cintaku membaik
    kata bintang soal ulang tahunku apa
    aku naksir guruku
    hari apa bagus buat syukuran rumah baru
    kesel banget sama kakak
    kartu Empress artinya aku hamil ya
    kartu kematian buat tahun ini, parah gak
    sahabatku keguguran
    buyutku gugur di perang
    dia selingkuh, aku gak bisa maafin
    gimana nolak bos
    flu ini nyiksa banget
    pengen banget liburan
    kerjaan numpuk banget
    pengen kawin lari sama dia
    tanamanku kelihatan layu
    anak-anak gak mau tidur
    beli pisau dapur baru, ngasih pisau sial gak
    bahaya gak pergi pas gerhana
    kenapa aku gelisah
    harus minum antibiotik seminggu
    dia tinggal di lantai sepuluh gak ada lift
    sendirian di rumah, bosen
    tahun depan apa yang beda
    kepikiran ganti nama belakang
    pinggang sakit ngangkat kardus
    susah jadi anak sulung
    dia gak pernah bilang makasih
    kucingku loncat dari balkon tapi gapapa
    akhir pekan ke mana ya
    aku udah selesai sama skripsiku
    kalo aku gak ada di rumah besok tolong terima paketku ya
    gue cape kerja lembur terus
    kayaknya kantor baik-baik aja tanpa bos
    pengen tidur seharian di hari minggu
    duit gw ilang di jalan, bakal ketemu gak
    aku mau nyusul mama ke Surabaya
    tanganku sakit abis main badminton
    bekas jerawat di pipiku kapan ilang
    abis lahiran rambutku rontok, normal gak
    pinjol itu aman gak sih
    suami sering lembur, dia setia gak
    dia ninggalin aku, bakal balik gak ya
    aku lagi nulis surat lamaran kerja
    hari ini aku bagi-bagi kue ke tetangga
    makasih ya, besok aku chat lagi
    maafin aku telat bales, ketiduran
    kakek umur 80 masih sehat, rahasianya apa
    saya sakit gigi sudah lama, kapan sembuh
    temenku bilang dia mau nikah, aku kaget
    anakku jatuh dari sepeda, tangannya lecet
    adikku bilang dia nyesel ambil jurusan itu
    pacarku ngancem mau putus kalo aku telat lagi
    apa kartu bilang aku harus resign
    kapan jodohku dateng, aku udah nunggu lama
    ya Allah macet banget jakarta
    cukup sampe sini aja hubungan kita kata dia, maksudnya apa
    gak kuat pedesnya mau mati
    hidup di jakarta kok mahal amat
    ga ada yg nyariin gw di grup wkwk
    hp gue mati paling bentar lagi nyala
    buang sampah malem-malem pamali gak
    capek pura-pura suka masakan mertua
    pengen udahan sama cowok toxic ini
    ngakak sampe mau mati
    gue baru belajar nyetir, takut nabrak
    lewat jembatan itu katanya ada hantunya bener gak
    tiap hari mikir cara dapet uang tambahan
    ada suara aneh di rumah, itu hantu ya
    aku takut sendirian di kosan malem ini karena abis nonton horor
    gimana masa depanku sama dia
    tahun depan aku bakal naik gaji gak
    percuma diet kalo malemnya makan martabak
    kenapa yang dipromosiin dia bukan aku
    waktu kecelakaan motor itu cuma lecet, itu pertanda ya
    tentara cocoknya nikah sama zodiak apa
    aku sering diledekin jomblo, kapan punya pacar
    gak lulus ujian sim, coba lagi minggu depan
    semua orang udah pulang, tinggal aku di kantor
    aku benci senin
    kucingku suka cakar tanganku
    gak makan malem biar kurus, boleh gak
    aku kangen ayah, dia kerja di Batam
    sayurnya gak ada rasanya
    so tired hari ini tapi seneng
    gapapa kalo besok hujan
    aku titip kucingku ke tetangga soalnya mau mudik
    semoga gak macet di jalan
    pesawatku delay terus
    kapan proyek ini selesai
    obat batuk yang bagus apa ya
    aku pernah nyoba tarot tahun lalu dan cocok
    orang selingkuh karmanya apa sih
    kalo aku gak bangun sahur, bangunin ya
    gada gunanya berantem sama dia
    hidung mampet nafas susah, lagi pilek
    aku udah mutusin buat pindah kerja
    ga sanggup lg makan, kenyang
    aku pengen istirahat seminggu di bali
    dia bilang selamat tinggal waktu wisuda, sedih
    zodiakku cocok jadi pengusaha gak
    kalo ada tombol skip buat hari senin
    mending aku beli mobil apa nabung
    harga emas naik gak
    aku takut mati lampu
    buat apa pacaran kalo LDR terus
    nyerah deh sama matematika
    baterai tamat, tinggal 1 persen
    mimpi orang meninggal artinya apa
    lampu kamarku mati terus, ada apa ya
    nenekku meninggal minggu lalu, aku kangen banget
    males mandi asli
    kalo es krimnya gratis gue udah antri dari kemaren
    lagi di rooftop cafe, anginnya enak
    nitip salam buat mama di rumah
    gue mau ngerayain ulang tahun ke-20 di mana ya
    pengen libur yang panjang banget
    ibu saya mau ikut arisan terus, boros
    anak murid saya tangannya penuh cat
    jantungku berdebar kalo liat dia, itu cinta gak
    gw ga ada tenaga bwt olahraga
    doain aku cepet dapet kerja ya kak
    kartunya bilang gak kapan aku bebas dari utang
    mbak, boleh gak pulang kerja lebih cepet
    hampir ditabrak motor tadi, apes banget
    semua orang punya pacar, aku cuma nunggu chat
    dia udah bahagia sama yang lain, aku kapan move on
    saya baru jadi ibu, anak saya zodiaknya apa ya
    baby blues itu berapa lama biasanya
    pisau di dapur tumpul, katanya pamali diasah malem
    aku sering gigit kuku, cara berhentinya gimana
    kena PHK, kapan dapet kerja baru
    judi bola kemarin menang dikit wkwk
    aku jual motor aja atau jangan
    gimana cara bikin surat warisan tanah
    semua password aku lupa, parah
    nanti kalo kangen aku telpon aja ya
    jangan cari aku di kantor, aku WFH
    ma, pa, kakak lulus!
    di kosan gue ada hantu, beneran
    semoga panjang umur buat mama
    umur berapa aku nikah
    orang baik jodohnya baik kan
    tante saya kanker, tapi sudah membaik, semoga sehat terus
    saya tidak mau ngerepotin anak, jadi saya masak sendiri
    obat maag yang cepat apa ya
    vitaminku aku berhentiin soalnya bikin mual
    janji gak ngemil lagi tapi semalem gagal
    ada tahi lalat baru di pahaku, artinya apa
    temen sebangku gue sering ngomong sama gue, dia suka gak
    cowokku kirim foto makan siangnya, gemes
    kakakku ngunci motor trus kuncinya ilang
    adek gue ninggalin PR di rumah
    wish i could just travel tbh, bosen
    mo makan aj
    pgn bakso
    mending jomblo drpd diselingkuhin
    gue muak sama macet
    kok aku kebangun jam 3 terus sih, ada artinya gak
    berharap gak ujan
    mati gaya nih di kondangan
    aku udah di ujung jalan, rumahmu yang mana
    kereta deket rumahku berisik banget
    laut keliatan tenang banget, pengen berenang
    gak ada yang nahan aku buat pindah ke Bandung
    sekarang mama udah gak ada tiap malem jumat aku doain
    setelah kucingku mati aku adopsi lagi, boleh gak
    ramalin dong, aku nikah taun ini gak? semoga iya
    aku mau balik ke kampung lebaran nanti
    dulu aku harusnya ambil kedokteran
    mama bilang aku lahir pas bulan purnama, artinya apa
    apa tandanya orang panjang umur
    capek bgt jd panitia nikahan
    gue siap nembak dia malem ini
    malam ini final bola, besok ngantuk
    pengen rumah yang tenang
    film horornya gelap banget gak keliatan
    kapan ya giliran gue nikah
    apa rasanya naik pesawat? aku penasaran pengen nyoba
    kalau reinkarnasi ada, aku dulunya siapa
    sumpah gue pengen uninstall tiktok
    umur 30 nganggur, tahun ini ada rejeki gak
    dia nyebar gosip soal gue, sebel
    abis putus aku ngerasa lega
    bosku marah-marah tiap hari, jalan keluarnya apa
    gak kuat nahan diri buat gak beli skincare
    aku ngehukum anakku gak boleh main hp
    mantan dateng lagi di pikiran, kenapa ya
    bisa gak sih berhenti mikirin dia
    tiap sholat aku minta jodoh
    saya janda, 40 tahun, apa masih ada jodoh
    lagi sedih nih, hibur dong
    sepi banget di kosan, pengen punya temen
    stres mikirin nikahan, kartunya bilang apa
    kalo mimpi dikejar mayat itu apa ya artinya
    kapan ya aku bisa pulang kampung, udah gak betah di kota
    gue udah nyiapin baju buat kondangan
    anak-anak udah gede, saya pengen mulai usaha, cocok gak
    tolong bilang ke Rani aku telat
    makin hari makin yakin kalo dia jodohku
    hari ini hari terakhir diskon
    kalo besok hpku gak aktif berarti kuota abis
    udah tiga malem begadang nonton bola
    suamiku dinas luar kota 40 hari, kangen
    ayah tiriku baik, tapi aku bingung manggilnya apa
    rumahku banyak debu, vacuum apa yang bagus
    gw lg di sini, lo di mana
    aku pake lengan panjang terus biar gak item
    aku ngiris bawang sampe nangis
    bayiku nangis terus, kenapa ya
    baru 2 minggu lahiran, boleh keramas gak
    dinas di perbatasan, kapan bisa ketemu pacar
    pangkat gak naik tahun ini, tahun depan gimana
    stroke itu bisa sembuh gak ya, om saya kena
    pengen berhenti ngerokok biar sehat
    debt collector salah nomer terus, kesel
    utang temen 200 ribu gak dibalikin, tagih gak
    bapak pengen aku kerja di bank, aku gak mau
    dia nikah minggu depan, aku kado apa ya
    kalo dia gak balik, gue cari yang lain
    temen gue keluar dari grup alumni, kenapa ya
    istri saya bilang lebih baik beli rumah dulu
    anak saya 12 tahun nulis puisi lucu
    sepupuku masak di dapur sampe gosong
    murid saya gak masuk sekolah karena demam
    kakek gak mau minum jamu, pait katanya
    kasih aku satu alasan buat percaya dia
    menurut bintang aku dapet bonus gak akhir taun
    kartu death keluar, serem, artinya apa
    apakah dosa kalo aku bohong soal umur
    semesta, kasih tanda dia suka aku
    gak usah repot-repot bawa oleh-oleh
    lelah. mau pijet
    nyusahin banget sih aplikasi ini
    gue capek bgt nungguin ojol
    pengen kurus tapi takut laper
    pengen liburan tapi masih ada cicilan wkwk
    knp sih dia msh mikirin mantannya
    hasil ujian gw jelek bgt
    makan aj lh
    pengin bngt nikahh
    denger berita temen nikah aku iri
    iri sama orang yang bisa makan banyak gak gendut
    di sekolah aku dibilang mirip artis
    katanya anak bungsu pembawa hoki, bener gak
    dukun bilang ada yang naksir aku, percaya gak
    cara log out dari netflix gimana
    alt f4 itu buat apa
    kalo gue cabut duluan dari pesta gapapa kan
    makasih buat semua kenangannya, kata mantanku, maksudnya apa
    semoga di kehidupan berikutnya kita ketemu lagi, kata drama koreanya
    adek baik-baik ya di pesantren
    aku udah transfer uang ke mama buat belanja
    beres-beres kamar sebelum lebaran
    aku kasih sepatuku ke temen, kekecilan
    tali jemuran putus, baju kotor lagi
    takut naik lift, pernah macet
    hampir nabrak kucing tadi, pertanda apa
    aku mau cepet sembuh dari flu
    nentuin tanggal nikah yang bagus gimana
    aku bohong ke pacar soal masa lalu, ngaku gak ya
    gak sanggup ngadepin mertua lebaran ini
    luka di lututku udah kering
    mau nangis liat harga tiket
    dari smp udah suka dia, sekarang umur 27 masih sama
    lebih baik satu mobil aja biar hemat
    siapa aja yang lewat sini tolong jawab, cocok gak libra sama aries
    sedih banget kucingku mati ditabrak
    abis nonton film zombie gak bisa tidur
    nenek udah tua, aku takut kehilangan dia
    aku kesepian sejak pindah kota, kapan dapet temen
    lagi galau ditinggal nikah
    takut hasil tes kesehatan besok
    temen gue nyebelin, pengen gue blokir
    lagi bete sama hidup di kosan berisik ini
    hidup emang lucu ya, kemaren nangis sekarang ketawa
    udah gak ada kuota, tinggal nunggu gajian
    kalo disuruh milih bakso atau mie ayam, aku milih yang kedua
    aku pengen tenang, mau healing ke gunung
    aku ngerasa gak diajak sama temen kantor, sedih
    tiap bangun pagi yang pertama kepikiran sarapan
    aku mau berhenti ngopi
    besok ulang tahunku, doain ya
    sebenernya aku udah nyiapin lamaran, tinggal berani ngomong
    aku benci denger orang ngunyah
    bodyku pegel semua abis gym
    jakarta bukan tempatku, pindah ke jogja aja kali
    aku capek, boleh ya aku pulang duluan
    hamil 7 bulan, nama bayi yang bagus apa ya
    anakku lahir hari jumat kliwon, wataknya gimana
    guru honorer, kapan diangkat pns
    orderan sepi, warung saya harus pindah apa gimana
    gue ojol, hari ini rame gak ya
    pensiun tahun depan, enaknya bisnis apa
    sakit maag kambuh lagi, makan apa ya
    om udah selesai kemoterapi, alhamdulillah sehat
    kantorku di lantai atas, pemandangannya bagus
    gw suka manjat tembok waktu kecil
    lengan kiriku pegel abis suntik vaksin
    cutter di meja belajar ilang, siapa yang ambil
    aku gak bisa janji dateng malem ini
    abis ini aku mau tidur, ngantuk banget
    temen gue update status galau terus
    mantan gue ngirim foto nikahannya
    mama nangis nonton sinetron
    pacar saya suka ngambek kalo kita berantem
    adik kelas saya curhat soal gebetan
    tante saya minta maaf ke semua orang waktu lebaran
    apa emang takdirku nikah muda
    weton saya sama dia cocok gak
    zodiak apa yang paling cepet kaya
    tarot, jawab ya atau tidak: aku chat dia hari ini?
    kenapa doaku minta jodoh belum dikabulin
    bos pilih kasih, yang rajin gak naik gaji
    bintang di langit malem ini bagus banget
    berapa umur yang pas buat nikah
    gue udah gak peduli dia mau sama siapa
    kopi apa teh sama aja buat gue
    terserah lah mau makan apa
    bye smua, gw pulang dulu
    kosan isinya cm nyamuk
    pgn bgt ke jepang
    plis matiin lampunya
    matiin AC dong dingin
    i hate macet, pengen di rumah ajaaa
    alergi gw kambuh, gatel
    otak gue isinya dia mulu
    tas ini lebih ringan dari yang lama
    foto yang bagus buat di linkedin yang mana ya
    lagu apa yang diputer pas nikahanku nanti
    aku udah pesen ke temenku buat beliin tiket
    surat buat pak rt ada di laci
    ini terakhir kalinya aku beli online di toko itu, kecewa
    maaf ya udah ngerepotin, makasih bantuannya
    sekarang aku udah ikhlas ninggalin kerjaan lama
    gapapa, sebentar lagi juga liburan
    gak ada yang ngerti jalan ke sini, nyasar deh
    ditolak kerja, coba lagi bulan depan ya
    diejek gendut terus, diet apa yang cocok
    keluarga pacarku gak suka aku, gimana dong
    nilai jelek di matematika, les di mana ya
    aku ngecewain bos hari ini, gimana minta maafnya
    hadiah buat orang kayak dia apa ya
    kapan utang kartu kredit lunas
    masa depan bisnis kuliner gimana
    capek ya kerja. pengen cuti.
    kok bisa orang semangat lari pagi
    kangen masakan ibu
    kayaknya aku cuma nunggu waktu yang pas buat ngomong
    gimana caranya biar cepet tidur
    almarhum kakek dateng ke mimpi bawa nasi, artinya apa
    hari ini rasanya berat, tapi besok pasti lebih baik
    lagi patah hati, pengen makan es krim yang banyak
    takut mati itu wajar gak sih
    kenapa orang baik cepet meninggal ya
    kucing tetangga mati di depan rumah, pertanda apa
    pengen teriak rasanya, kerjaan numpuk
    aku nyerah nyari jodoh di aplikasi
    capek banget hari ini, bayi rewel semaleman
    capek kerja tapi butuh duit
    capek pindahan, kamar yang bagus ngadep mana
    lelah nunggu dia peka
    nenekku meninggal bulan lalu, semalem mimpi dia senyum
    bapak udah gak ada dari maret, lebaran ini sepi
    jam tangan almarhum kakek berhenti jam 12, pertanda apa
    arwah anjingku masih inget aku gak ya
    gimana cara kirim doa buat almarhum kakek
    kangen ibu, beliau meninggal waktu aku kecil
    kartu Death di soal cinta artinya apa
    dapet Death sama Sun barengan, bagus apa jelek
    kartu Death buat kerjaan, aku bakal dipecat?
    kartu Death itu selalu jelek ya
    keluar The Tower terus, aku takut
    penasaran setengah mati dia mikirin aku gak
    ngakak sampe sakit perut baca jawabanmu
    panasnya bikin mau pingsan
    takut banget sama dokter gigi
    bosen banget di rapat ini
    kerjaan kacau sejak ada bos baru
    bosku benci aku, resign aja apa
    aku dipecat, kapan dapet kerjaan baru
    burnout kerja, cocok ganti karir gak
    diet susah, kangen nasi
    baru diet sehari udah laper
    belum makan dari siang soalnya mau tes darah
    gimana cara kurus sebelum nikah
    puasa senin kamis, ada tips gak
    potong rambut pendek abis putus
    aku potong kuku malem-malem, pamali gak
    punggungku sakit abis angkat galon
    aku nyakitin hati pacarku, gimana minta maafnya
    dia nyakitin aku tapi aku masih sayang
    kuenya gosong lagi
    aku stop pacaran dulu deh
    selesai ujian, abis ini ngapain ya
    pengen ngilang ke pantai seminggu
    pengen kabur sama dia ke bali
    pengen tidur seharian pas weekend
    males bangun dari kasur, dingin banget
    susah bangun pagi, ada tips gak
    udah tidur 12 jam masih ngantuk
    selamat tinggal 2024, tahun depan gimana ya
    nganter sahabat ke bandara, sedih
    acara perpisahan kantor, kadonya apa ya
    buku lama aku kasih ke perpus, lega
    cincin dari mantan dibalikin apa dijual
    apa aku bakal jomblo selamanya
    kenapa gak ada yang bales chatku
    gak ada yang suka masakanku wkwk
    ngerasa gak didengerin di kantor
    nyusahin gak ya kalo numpang di rumah ortu sebulan
    mertua kadang ngerepotin
    aku gak bisa masak sama sekali, payah
    gagal terus parkir paralel
    ngerasa gak berharga abis di-ghosting, gimana biar pede lagi
    aku benci hidungku
    angka hidupku 7, artinya apa
    tujuan hidupku apa menurut bintang
    menurutmu arti hidup itu apa
    percaya gak sama kehidupan setelah mati
    abis mati kita ke mana ya
    kapan aku mati, cuma penasaran
    berapa lama aku hidup menurut garis tangan
    katanya yang lahir tanggal 4 sial, bener gak
    mimpi aku mati, katanya bagus ya
    mimpi liat peti mati, pasang nomer berapa
    kucingku operasi besok, bakal selamat gak
    tanamanku mati, ganti apa jangan
    hpku mati pas lagi dibacain kartu
    lagi down, hibur aku dong
    hari ini apes banget, tarikin kartu dong
    nangis semaleman gara-gara dia, dia bakal nelpon gak
    patah hati, kapan sembuhnya
    bingung arah hidup, ambil jalan mana
    stres mikirin duit
    khawatir sama anakku, main game terus
    anakku murung gara-gara nilai, gimana nyemangatinnya
    anak remajaku gak pernah cerita
    temenku marah, gimana bilang maaf
    suami gak perhatian lagi
    gak tahan sama dengkurannya
    gak betah sekamar sama dia, jorok
    tinggal sama mertua susah
    enakan tinggal di Jakarta apa Surabaya
    mau udahan kontrak rumah lebih cepet
    aku putusin dia apa jangan
    akhir bulan bokek
    ini akhir hubungan kita ya
    mau loncat karir ke bidang baru
    tadi lompat dari papan renang, bangga
    obatku bikin ngantuk
    lupa minum vitamin
    menunggu giliran di bank lama banget
    sengaja gak bales chat dia biar dia kangen
    sengaja makan dikit biar muat bajunya
    netizen rese, komennya jahat, cuekin aja kan
    bisikan tetangga soal aku, gimana ngadepinnya
    aku capek abis kerja
    kerjaan bikin aku gila
    penasaran banget sama masa depanku
    kartu kematian artinya apa
    nenekku meninggal minggu lalu, aku kangen
    anjingku mati kemarin
    aku mau kurus, dietku berhasil gak
    laper banget
    laper sampe mau mati
    gamenya susah banget wkwk
    aku bakal naik jabatan gak
    kapan ketemu jodoh
    aku putus sama pacarku
    aku gak bisa tidur malem
    aku sedih hari ini
    aku kesepian
    aku stres mikirin ujian
    besok males kerja
    besok gak mau sekolah
    aku mau resign
    aku udah selesai sama dia
    muak sama bosku
    aku sakit tenggorokan
    kepalaku sakit
    punggungku sakit
    jariku kepotong pas masak
    tanganku kena kompor
    aku jatuh dari motor
    aku takut gelap
    ada gak kehidupan setelah mati
    almarhum ayah bisa denger aku gak
    aku pengen ngobrol sama almarhumah nenek
    aku mimpi soal kematian
    mimpi gigi copot artinya apa
    aku tinggalin suamiku apa jangan
    pindah kota apa enggak ya
    aku mau pulang
    kangen rumah
    met malem, besok lanjut
    dadah, sampe besok
    makasih, ngebantu banget
    aku bingung mau ngapain sama hidupku
    aku butuh perubahan dalam hidup
    kenapa dia nyuekin aku
    gak ada yang ngucapin ulang tahun
    pengen hapus instagram
    pengen berhenti ngerokok
    gak bisa berhenti mikirin dia
    gak bisa berhenti ngemil
    malu banget sampe pengen ngilang
    gebetanku senyum, meleleh aku
    lagunya enak banget
    pengen bunuh adikku, pizzaku dimakan
    tanamanku layu semua
    mobilku mogok tadi pagi
    hpku bentar lagi mati
    hari ini bagus buat bepergian gak
    aku bakal punya anak gak
    aku bakal kaya gak
    ibuku sakit, bakal sembuh gak
    abis operasi bulan lalu, kapan pulih
    bayiku nangis terus
    aku hamil dan gampang capek
    jadi ibu itu capek
    anak-anakku bikin pusing
    dompetku ilang
    rugi saham
    utangku banyak, kapan membaik
    temenku bohong sama aku
    temenku pindah, bakal kangen
    pengen mulai hidup baru di kota lain
    butuh istirahat dari semuanya
    butuh liburan
    capek tapi seneng
    nyerah cari pacar
    nyerah deh, jawabannya apa
    kerjaan hari ini kayak neraka
    ngerasa tua
    umur 40, separuh jalan nih wkwk
    batu apa yang ngelindungin aku
    baju apa buat ke pemakaman
    gimana ngehibur temen yang ayahnya meninggal
    aku liat hantu
    ini pesan terakhir dari kurir paketku
    terakhir kali ketemu dia di kampus
    anggep aja ini makasih dariku
    aku pamit pulang dulu ya
    selamat tinggal kos lama, halo kos baru
    aku udah nulis esai semalem
    bilang ke keluargaku aku lulus
    bilang ke bapak aku telat pulang
    bilang ke anakku jangan main terus
    jagain mamaku pas aku kerja ya
    tolong rawat kucingku pas aku liburan
    kalo aku udah kaya baru mereka dengerin
    ya Allah lucu banget
    kenapa dia belum telpon aku juga
    udah waktunya makan siang belum
    harusnya aku yang dapet promosi
    harusnya aku yang menang lomba itu
    andai aku gak ngechat dia waktu itu
    andai mama ngasih aku izin nonton konser
    aku lahir bulan mei
    boleh gak aku nyerah sama dia
    izinin aku pergi ke konser ma
    buat apa kita masih berantem
    gak ada tenaga buat masak
    aku gak bisa lanjut kuliah tahun ini
    matematika terlalu berat buat aku
    aku gak mau kerjaan ini
    ambil aja kuenya
    gak ada yang ngalahin bakso mang ujang
    seminggu juga dia lupa
    rumah ini lebih tenang abis renovasi tetangga selesai
    anakku pantes dapet hadiah
    suamiku bisa masak enak
    lemari ini menuh-menuhin tempat
    aku potong sayur
    semalem aku potong kuku
    mobilku kegores
    dengerin musik bikin aku tenang
    ada jerawat baru di pipi
    lenganku pegel bawa belanjaan
    bekas luka ini dari jatuh sepeda
    aku bakar sate semalem
    kepalaku kebentur lemari gak sengaja
    kucing nyakar sofaku
    aku gak makan daging
    pengen manjain diri malem ini
    dorongan buat belanja dateng lagi
    aku kumat, jajan lagi
    pengen nelen semua sambel ini
    lagi liatin rumah dan kepikiran pindah
    kopi ada di tanganku
    aku di pinggir jalan nunggu ojek
    aku di bus sekarang
    aku suka liat bintang dari balkon
    pengen naik kereta ke malang
    deg-degan nyetir di tol
    pengen jalan-jalan ke laut
    malem ini aku gak percaya sama omongan dia
    takut gagal ujian
    takut dia marah
    malem ini aku mau ngelakuin hal seru
    aku gak masuk kantor besok
    minggu depan aku cuti
    semoga lebaran nanti udah nikah
    aku rencana nabung lama
    tua nanti aku kayak gimana ya
    aku udah nentuin hari buat lamaran
    keputusanku udah bulat, aku mau resign
    udah mutusin pindah, rasanya tenang
    lega, ujian selesai
    surat lamaran udah aku tulis, cv juga
    aku udah mikirin nikahanku sendiri
    siapa yang dateng ke pestaku nanti
    jangan nangis dong
    taruh mejaku di samping jendela
    pengen rebahan di pantai
    liburan kayaknya enak
    aku nunggu hasil tes
    iri sama rambut dia
    aku mau nyusul suami ke bandung
    bentar lagi aku sampe, pak
    tunggu aku di stasiun ya nek, bentar lagi
    aku udah gak peduli sama omongan orang
    aku nyebrang di zebra cross
    langgananku aku stop
    resign dari kantor minggu depan
    pengen ngehapus nomer dia
    tamat sudah drakornya
    toko tutup jam berapa
    hidup itu indah ya
    jalan kaki aja capek
    masih jomblo, sayangnya
    bangun kesiangan lagi, sial
    temenku kepikiran buka usaha
    temenku bilang minggu depan dia nikah
    temenku bagi-bagi baju bekas
    temenku posting foto liburan
    temenku suka masak, aku suka makan
    anakku ngomongin dinosaurus terus
    tangan anakku penuh spidol
    anakku nulis dia pengen sepeda
    istriku bilang lebih baik pindah ke pinggiran
    istriku abis lahiran pengen makan pedes
    suamiku bilang lembur
    bapak bilang gak ada baju buat kondangan
    ibu bilang udah siap pensiun
    kakek gak mau pake hp
    pacarku suka kucing
    mantanku janji berubah
    adikku kirim meme aneh
    temen sekelas bilang suka aku
    temen kantor bilang mau resign
    ada orang di internet bilang zodiakku sial
    peringatan 100 hari almarhum bapak, masak apa ya
    pemakaman tadi rame banget, semoga beliau tenang
    gak liat panggungnya dari sini
    jantung gue deg-degan mau interview
    tadi naik tangga sampe lantai 5, ngos-ngosan
    pikiranku udah liburan duluan
    kucingku ngerti gak ya kalo aku ngomong
    mama pantes dapet liburan
    abis ujian aku mau ke pantai
    jalan tercepat ke bandara lewat mana
    gak nyangka lolos final
    tiap tidur aku dengerin musik
    umur 81 masih kuat jalan pagi
    lutut sakit kalo hujan, udah tua ya
    hasil lab udah keluar, agak tinggi kolesterolnya
    sawah lagi panen, alhamdulillah
    istri gak tau soal kejutan ulang tahunnya
    pulang liburan malah gak bisa tidur
    bayiku baru 6 minggu udah senyum
    gak ngerasa sayang sama tunangan, batal aja gak
    tiap dia nyuekin aku, aku makan es krim
    dia nemu yang baru, gimana cara move on
    gak bisa tinggal di kota yang gak ada pohonnya
    kalo ramalannya jelek aku salahin merkurius
    kartunya nyuruh aku putus ya
    takdir nyuruh aku pindah kerja ya
    aku leo dan aku pengen nari, ada saran?
    gue udahan sama musim hujan
    model rambut ini bukan buat gue
    gagal lagi gue pindah jurusan
    akhir pekan gw gak di rumah, camping
    setahun gak ngopi, hari ini berat banget nahannya
    telapak tanganku gatel, mau dapet duit ya
    buku harianku isinya curhat soal gebetan
    aku gak bakal belanja sampe gajian
    dia meluk aku buat pertama kali
    sahabatku gak bales, marah ya
    ponakanku bilang ke gurunya dia pengen jadi bajak laut
    kakakku udah sejam di kamar mandi, dandan
    gimana ngomong sama anakku soal pacaran
    temen sekamarku aneh, suka sama aku kali ya
    kayaknya suamiku nyiapin kejutan
    anakku 14 tahun bilang benci matematika
    aku kayak tamu di rumah mertua
    maaf ya telat
    satu mulut nambah, adopsi anjing wkwk
    baca soal zodiakku di berita
    minta ramalan tahun depan dong
    kunci aku taro di bawah pot buat adikku
    kontrakan lunas, ikan udah dikasih makan, berangkat liburan
    baju-bajuku sumbangin apa jual ya
    nenek manggil aku buat makan
    aku pengen gendong ponakan
    aku gak cukup kuat buka toples ini
    gak punya energi buat keluar malem ini
    laper. ngantuk. siap weekend.
    tante meninggal dan ninggalin cincin, boleh dipake gak
    kemarin kucing kami dikubur di halaman, anakku sedih
    kakek sakit keras, aku pengen nemenin dia
    gimana cara ikhlas ditinggal ayah
    pemakaman nenek jumat, pidatonya gimana ya
    dokter bilang aku harus minum obat darah tinggi
    takut gak pernah nemu cinta
    hidupku berantakan sejak cerai tapi pasti bisa
    putus asa cari pacar
    gak kuat lagi kerja di sini
    dietku nyiksa
    kerja jauh dari rumah, kangen masakan ibu
    majikan baik, gaji lancar
    gak ada yang nanya kabar hari ini, sepi ya
    umur segini masih numpang ortu, kapan punya rumah
    ijinin aku istirahat bentar bos
    rumah dijual abis cerai, beli apartemen di mana
    hamil lagi, semoga cewek
    aku udah nyerah ngelawan ngantuk
    pusing mikirin skripsi
    lagi galau, kasih kata-kata semangat dong
    hujan terus, cucian gak kering
    mau nangis liat saldo
    istriku dateng besok, jemput di bandara
    kado ultah buat pacar apa ya
    tahun depan pengen umroh
    lebaran tahun lalu seru
    semuanya udah aku siapin buat kejutan
    aku kerja di sini cuma buat gaji
    cincin ini berharga berapa
    asuransi perjalanan perlu gak
    tolong siapa aja jelasin kartu ini
    kamarku gelap, lampunya putus
    ibu manggil aku makan
    jendela dapur pecah
    kunci ketinggalan di meja
    buat yang nemuin dompetku, makasih
    jangan marah, aku telat
    denger berita soal harga beras gak
    bukan salah siapa-siapa, hujan kok
    aku udah nyoba nelpon tapi gak diangkat
    kalo aku gak bales berarti lagi mandi
    kalo di kantor ada apa-apa telpon aja
    pengen kentang goreng banget sekarang
    abis jalan kaki rasanya seger
    mama udah liat pacarku
    aku nemu permen di kamar anakku
    hp temenku mati, lagi di pesawat
    gimana tau orang suka sama kita
    ngomong apa ke temen yang ibunya meninggal
    salah gak sih masih sayang mantan
    ada yang suka hujan juga kayak aku gak
    aku kebanyakan makan duren
    mantan dateng lagi bawa bunga
    gak ada yang bisa ngalahin masakan mama
    jangan halangin aku beli sepatu ini
    udah telat buat ngopi
    aku nyerah, jawabannya apa
    tim merah menang malem ini
    aku ngelamunin gebetanku
    aku ketawa pas bangun
    aku selamat dari rapat senin
    bosku gak tau aku mau resign
    senyum terus dari tadi, dia ngechat
    cuma nunggu rapat ini kelar
    sekali lagi dia bohong aku putusin
    andai aku punya nyali buat nembak dia
    andai aku tinggi
    andai aku yang di panggung itu
    pak, jemput aku di sekolah pak
    bu, bawain aku jajan
    sekolah kayak penjara wkwk
    buang sampah hari apa
    aku salah ketik
    aku harusnya udah tidur
    ngapain ya enaknya weekend
    buat apa beli mahal-mahal
    kenapa aku lahir hari kamis
    wkwk pengen joget
    mau makan aja asli laper
    gusiku berdarah pas sikat gigi
    tantenya nikah lagi
    tesnya puasa dulu gak
    doa buat almarhum kakek apa ya
    bapak meninggal waktu aku SD, sekarang udah ikhlas
    ibu udah gak ada, tapi aku masih masak resepnya
    hari raya pertama tanpa nenek, sedih
    anjing kami dikubur di kebun
    cerai memang berat tapi aku baik-baik aja
    masak apa buat tahlilan
    aku gak jago masak
    ngerasa minder sama temen kantor
    garis tanganku pendek, artinya apa
    arti hidupku menurut angka lahir apa
    bingung pilih jurusan
    kesepian banget di kota baru
    mungkin aku baru tenang kalo anak-anak udah sekolah
    sebenernya aku bayar dia buat apa sih
    gatau ah gue gak mau ngerjain pr
    badanku pegel abis pilates
    besok aku gak di kantor, email aja
    kalo reinkarnasi beneran ada, dulu aku kucing kali
    temen-temen sekolah udah pada punya anak
    lututku sakit kalo naik tangga
    rumah mau dibeli, nomor 4 sial gak
    aku ngutang maaf sama temen
    dia nolak aku, tembak lagi gak bulan depan
    mantan tunangan, rasanya aneh
    hasilnya keluar, aku lulus!
    cuma masak yang aku bisa
    tadi malem kalap pesen makanan lagi
    di sekolah dibilang mirip penyanyi
    gak bisa berhenti mikirin gaun itu
    pengen makan semua yang ada di menu
    aku nulis ini dari pantai
    barang-barang udah aku kardusin buat pindahan
    kamu sedih gak kalo nikahanmu ujan
    orang kaya lebih bahagia kali ya
    dia maafin aku gak
    bintang bilang awal baru, itu kerjaan ya
    ambil satu kartu buat mingguku
    semuanya mahal sekarang
    temenku jual barang-barangnya soalnya pindah
    anakku nyari video kucing di hpku
    bapak ngasih tau letak kunci cadangan
    sahabatku bilang gapapa tapi kayaknya ngambek
    anakku dibully, pindah sekolah aja gak
    temen kantor bilang aku manis
    takut adikku nikah sama cowok itu
    mama bilang gak bisa masak tanpa panci nenek
    selamat tidur, mimpi indah
    acara perpisahan jumat, pake baju apa
    maaf typo
    akhirnya ujian terakhir
    aku di ujung antrian
    aku mau lakuin sekarang, mau nembak dia
    semoga malem ini seru
    pengen tidur nyenyak
    pengen cat rambut pink
    kepergian kakek ngubah keluarga kami
    gak ada baju yang muat lagi
    capek berantem sama adik
    pindahan itu siksaan
    kerja makan tidur, kapan liburan
    udah gak mood masak
    suami ngomelin anak-anak, aku gak suka
    bos cerewet, kayaknya pindah kerja deh
    apa aku bakal sendirian sampe tua? temen-temen udah nikah
    badan remuk abis olahraga
    kangen masakan almarhumah ibu
    beliau meninggal tadi malem, mohon doanya
    butuh spa, kerjaan nguras tenaga
    terapisku bilang aku makin baik
    mimpi ketemu orang mati dikasih uang artinya apa
    kartu The Death kebalik artinya apa
    puasa bikin lemes tapi seneng
    dietku gagal lagi gara-gara gorengan
    penasaran banget siapa yang stalking aku
    ortu lagi berantem, aku harus gimana
    motor gak mau hidup, akinya soak
    mesin mobil gak hidup tadi pagi
    lampu teras gak hidup
    tv gak mau hidup, kenapa ya
    laptopku gak hidup lagi
    halo kak, udah jam 3 pagi dan aku gak bisa tidur soalnya besok interview. aku mikirin mau pake baju apa dan ngomong apa. kira-kira lancar gak ya
    sejak saya di-PHK saya dapat dua tawaran kerja, satu di Jakarta satu dekat orang tua. istri pengen tetap di sini. ambil yang mana ya
    bayiku empat bulan, lucu banget, tapi aku ngantuk terus sampe naro hp di kulkas. kapan dia tidur semaleman
    saya 74 tahun, suami meninggal bulan oktober, anak-anak jauh. cocok gak ya saya pelihara anjing kecil buat temen
    anakku 15 tahun berubah banget, sekarang punya pacar dan ngomongin dia terus. wajar gak
    nenek meninggal tahun lalu dan aku dapet kartu tarotnya. boleh gak dipake
    kak mau tanya kartu soal kerjaan
    mantanku dateng gak ya ke nikahanku
    ortu sering ribut soal duit, aku stres
    aku minta maaf terus ke semua orang, gimana biar gak gak-enakan
    beli cukuran baru, jenggotku rapi
    kakiku kesandung, gapapa kok
    diet hari ke 10, mimpiin gorengan
    turun 2 kilo tapi laper terus
    berusaha tenang sebelum ujian
    gak kuat sehari lagi sama panas ini
    cara cepet move on gimana
    keluar kartu Death buat hubungan baruku, gimana nih
    kartu Death keluar tiga kali minggu ini, maksudnya apa
    Death itu iya apa enggak
    penasaran dia pacaran sama siapa
    capek banget abis shift malem
    saking ngantuknya kopi aku kasih garem
    capek jadi satu-satunya yang beres-beres
    kakek yang udah meninggal dateng di mimpi sambil senyum
    kakek meninggal pas ulang tahunku, sial gak ya
    tiap tahun aku nyalain lilin buat ibu
    kakakku meninggal waktu kecil, kadang aku masih ngajak dia ngobrol
    tante di surga tau gak ya aku udah punya bayi
    kerjaan kebanyakan, bos ngasih tiga tugas
    tadi nangis di kantor dimarahin bos
    benci kerjaan tapi gajinya lumayan
    resign tanpa kerjaan baru gimana
    kantorku mau PHK, aku kena gak
    muak sama gosip di kantor
    hari ini gak pengen ketemu siapa-siapa, mau rebahan
    malu banget pas papa joget, pengen ngilang
    pengen keluar dari grup keluarga wkwk
    adikku gak keluar kamar gara-gara game baru
    temenku ngechat panjang makasih buat pestanya
    ibu bilang cepet nikah mulu
    kado apa buat temen yang ayahnya meninggal
    aku oke-oke aja jomblo, malah seneng
    gak ada apa-apa di kulkas
    tiap hari makan itu-itu aja
    otakku capek, butuh es kopi
    gagal ujian, gimana ngomong ke ortu
    udah bertahun-tahun gak betah di kantor ini
    doain ujianku ya, aku berangkat sekolah dulu
    aku putus aja apa kasih kesempatan lagi
    cicilan motor tinggal dua bulan
    nangis tiap malem gara-gara drakor
    pengen tidur panjang abis lebaran
    bulan malam ini bagus banget
    kucingku ilang, bakal pulang gak
    lagi sensitif nih, mau mens kali
    sepi ya malem minggu sendirian
    aku kangen masa kecil
    jam 3 pagi belum tidur, kebanyakan kopi
    jam 4 pagi bayinya bangun lagi
    gak tau kenapa nulis ini, bosen aja
    gak pernah cerita ke siapa-siapa tapi aku suka sahabatku
    gak bisa tidur mikirin interview besok
    deg-degan buat besok, kira-kira lancar gak
    suami meninggal dua tahun lalu, sekarang ada yang deketin, boleh gak
    suami saya meninggal tahun lalu, rumahnya dijual apa jangan
    istri saya sudah meninggal, anak-anak nyuruh saya jalan-jalan
    anak-anak jauh, pengen pelihara kucing buat temen
    saya janda, pengen belajar dansa
    mama di surga tau gak aku udah nikah
    almarhumah tante pasti suka gaun ini
    kakakku meninggal muda, tiap lebaran aku ke makamnya
    aku nyalain lilin buat papa malem ini
    almarhum bapak suka banget lagu ini
    suka ngobrol sama foto almarhum suami pas masak
    mimpi tante yang udah meninggal ngasih roti
    dapet warisan cincin nenek, bawa hoki gak
    lagi beresin rumah kakek, sedih
    pemakamannya senin, bawa bunga apa
    ayah temenku meninggal, nulis apa di kartu
    ortu ribut terus, gimana biar aku gak kebawa
    ortu mau cerai, aku ikut siapa
    aku kebanyakan minta maaf
    susah bilang enggak ke orang
    kesandung, sakit tapi gapapa
    jatuh tapi gak parah
    capek beres-beres sendirian
    cuma aku yang masak di rumah
    weekend ini gak pengen ketemu siapa-siapa, mau nonton
    hari ini males ngomong sama orang, lagi bete
    pengen ngumpet pas papa joget
    anakku punya pacar, khawatir
    anakku ngecat rambut ijo
    adikku ngasih ps lamanya
    temenku bilang makasih buat pestanya
    hari terakhir sekolah!
    hari terakhir kerja sebelum libur
    hari hokiku minggu ini apa
    kolamnya gak dalem kok
    beliin cukuran buat papa
    aku gak yakin sampe tepat waktu
    dadah, sampe senin
    gak ada yang butuh tiga mobil
    nenekku tua tapi lucu
    doain ujian sim-ku
    giliran aku masak
    giliranku milih film
    cuma aku yang telat
    besok kosong gak
    tarot itu beneran gak
    aku pengen cerita dikit
    anak bungsu cocok sama anak sulung gak
    metromini udah gak ada ya
    mantan gue udah tinggal nama di kontak, males ngehapus
    besok ke makam kakek, bawa bunga apa
    film malaikat maut itu lucu
    mayat di film itu keliatan boongan
    pindah kos bulan depan
    pengen pindah ke kota lain
    cukup segini aja sambelnya
    cukup 20 menit olahraga tiap hari
    jatah cutiku tinggal dua
    kebangun gara-gara kucing
    pengen tidur lagi bentar
    semoga ini kerjaan terakhir hari ini
    aku pengen berhenti ngemil
    foto lama dihapus apa jangan
    hapus history gimana caranya
    kalo aku gak bales berarti tidur
    kalo aku pulang duluan, kalian marah gak
    aku udah janji mau diet tapi gak sanggup
    aku bohong waktu bilang suka kadonya
    tangan pegel abis main bulu tangkis
    gigit lidah sampe berdarah, sakit
    pengen ngiris semangka
    tanganku gatel digigit nyamuk
    gue kecanduan kopi
    udah 10 hari gak jajan terus tadi khilaf
    cutter buat potong kardus di mana
    aku takut jarum suntik
    aku takut di tempat tinggi
    tiap di balkon aku nyiram tanaman
    tiap liat kucing pengen ngelus
    tiap naik motor pake helm dong
    pengen lari pagi besok
    pengen snorkeling di laut
    jatuh cinta itu rasanya gimana
    racun tikus beli di mana, dapur banyak tikus
    pisonya tumpul
    tali sepatuku copot
    psikolog sama psikiater bedanya apa
    gak ada yang percaya aku umur 40
    dikira anak SMA padahal udah kerja
    mungkin kalo aku pindah baru dia nyesel
    biar dia nyesel liat aku glow up
    ibu mertua bilang masakanku enak
    anak-anak lagi di rumah neneknya
    jadi single mom capek tapi bangga
    uang belanja kurang, gimana ngaturnya
    panen bagus tahun ini
    warung rame, alhamdulillah
    kena tipu online 50 ribu
    gagal masuk tni, coba polisi gak ya
    skripsi gak kelar-kelar, pusing
    gak lulus satu mata kuliah
    ditolak gebetan, malu
    diputusin lewat chat, kesel banget
    dia blokir aku, kenapa ya
    pacarku ultah, kado apa
    tunanganku orangnya gimana menurut zodiak
    papa, tungguin aku di lobi ya
    sebentar lagi kita ketemu, aku udah di jalan
    umur 20 enaknya ngapain
    aku punya kakak perempuan
    keluargaku dari Medan
    ibuku orangnya keras
    bapakku pendiem
    aku anak tengah
    badanku capek semua
    kepalaku pusing banget
    perutku mules
    mataku perih kebanyakan liat hp
    tidurku kurang
    kerjaanku numpuk
    tugasku banyak banget
    hariku jelek
    hatiku kosong sejak putus, kapan ketemu yang baru
    malem ini makan apa
    malem ini nonton apa
    malem ini hujan
    besok hari apa
    besok ada rapat
    kenapa dia berubah
    kenapa aku gampang nangis
    kenapa aku selalu ketemu cowok salah
    kenapa harga beras naik
    jujur apa sih yang bikin dia gak nelpon
    liat kaca kok mirip ibuku ya wkwk
    kayaknya aku mau pilek
    ma maaf ya vasnya pecah
    koper berat, apa yang ditinggal ya
    gak mau tinggal di kota besar, cocok di desa gak
    kepikiran reaksi orang-orang pas aku umumin hamil
    anak-anak udah tidur, saatnya nonton drakor
    nyusuin jam 4 pagi sambil baca zodiak
    sepupu pulang dinas, makan-makan
    udah ketuaan buat clubbing
    suami cuci darah, menu makan yang bagus apa ya
    kamis rumah dicat
    minjem duit ibu 200 ribu, pasti dimarahin
    seminggu dia udah move on, gimana biar gak peduli
    jantungku copot pas dia senyum
    stop gula lagi hari ke 3, benci
    nyembunyiin kado di kolong kasur
    aku pantes dapet liburan
    mobil baruku baret
    bilangin dong peluang kerja adekku gimana
    tadi aku peluk dia pertama kali
    kucingku benci sofa baru
    ini perpisahan atau dia bakal balik ya
    aku mau ke ulang tahun kakek sekarang
    tolong bacain kartu soal karir
    di kehidupan lalu aku baik gak
    muak sama hujan, siap ke pantai
    muak ditanya kapan nikah
    g ada yg bantuin bawa belanjaan
    smua suka rambut baru gw
    temenku bilang bentar lagi liburan sambil beli baju renang
    bapak happy sejak pensiun
    istriku ketawa liat meme
    anakku cuma mau makan mie kalo capek
    pacarku kirim foto tatonya
    gimana ngeyakinin suami buat pelihara anjing
    abis ini giliranku di antrian
    laptopku error terus
    masukin namaku ke daftar tamu
    gak diundang ulang tahunnya, nyesek
    kenapa aku harus masuk jam 7
    gak minta tambah keju kok
    jalan lebih capek dari lari
    suami bilang liburan aja sana, aku mikir ya udah
    anakku kelas 5 sd, cepet banget
    lemes terus, kurang zat besi kali ya
    hari ini ulang tahun almarhum anjingku
    kartu Death kebalik buat kesehatan artinya apa
    penasaran sama diet baru itu, ampuh gak
    temen kantor pada resign, aku ngerasa mandek
    tiap minggu sore suka sedih
    nyari tempat yang sepi buat baca buku
    baju buat kondangan udah siap
    kenapa orang jahat sukses terus
    semua toko tutup
    gk ad motivasi belajar
    ngga mw pacaran
    gk mo tinggal ama mertua
    gk liat panggungnya dr sini
    gw gak masuk kantor bsok
    ad ngga kehidupan setelah mati
    ak harus gmn
    gw mw pulang
    ak nyerah sm cowok
    pngn udahan ama cowok toxic ini
    knp gw belum naik jabatan
    ak takut mti lampu
    metromini udh gk ada ya
    q ngga makan daging
    sekarang mama udh g ada tiap mlm jumat gw doain
    anakku dibully, pindah sekolah aj gk
    gw jual motor aj atau jangan
    hari ini sedih ga tau knp
    gk ad yg ngalahin bakso mang ujang
    bosku g tau aku mo resign
    gmn pamitan sm teman kantor
    kapan gw matiii, cuma penasaran
    pgn hdp lama
    tv ga mw hdp, knp ya
    ngga mau hdp pas-pasan
    hpku bentar lg mti
    pgn kentang goreng bgt sekarang
    suami ngomelin ank-ank, aku gak suka
    q bakal punya ank ngga
    ank cewekku gk mw ngomong sama q
    q virgo dia pisces, cocok ga
    gapapa kl bsok hujan
    ibu udh ngga ad, tapi aku masih masak resepnya
    ak takut sendirian di kosan mlm ini krn abis nonton horor
    knp manusia mti
    klo disuruh milih bakso atau mie ayam, ak milih yg kedua
    ngga bisa idup tanpa kucingku
    smw teman dh tunangan, q belum
    gk ada tenaga bwt masak
    q keterima kuliah gk
    ak bahagia ga kalau ninggalin suami
    batu apa yg cocok bt taurus
    g tahan sm ibu kos
    hp gw mw mti nih
    g ad yg percaya omonganku
    hewan apa yg cocok sama q
    gk punya baju bwt kondangan
    dh putus kontak ama sepupu
    cpk shift mlm
    setelah kucingku matiii q adopsi lg, boleh gak
    lepasin dia slamanya ga
    foto dia udh gw hapus smw
    pngn ngilang dr rapat ini
    ibu sy mo ikut arisan trs, boros
    pngn tidur lima menit lg
    almarhumah nenek marah ama gw ya
    ngga ad yg bisa ngalahin masakan mama
    istri sy sudah meninggal, ank-ank nyuruh sy jalan-jalan
    gw pgn cerita dikit
    g bisa tinggal di kota yg gk ad pohonnya
    klo ramalannya jelek gw salahin merkurius
    dia g mau ketemu org tuaku
    knp gw selalu dapat cowok yg salah
    pgn nyenengin smw org, cpk
    tmn gue keluar dr grup alumni, knp ya
    boleh gak q nyerah sm dia
    g ad yang suka masakanku wkwk
    gw dh transfer uang ke mama bt belanja
    gk ada baju yg muat lagi
    nenek manggil ak bt makan
    ak harusnya dh tidur
    idup lg berat tapi aku kuat
    lucu bgt sampai mti ketawa
    dia blg ngga bisa idup tnp ak
    gw pen gendong ponakan
    g kuat lg kerja di sini
    bapak pgn gw kerja di bank, gw g mau
    cpk setengah matiii habis shift
    lg bete sm hdp di kosan berisik ini
    ak mw nyusul suami ke bandung
    lepasin dia ja ga ya
    berapa umur yg pas bwt nikah
    nentuin tanggal nikah yg bagus gmn
    malu banget smpe pgn ngilang
    pen kawin lari sm dia
    bayiku gk mo tidur
    ank-ank udah gede, sy pen mulai usaha, cocok ga
    bsok ad rapat
    gak ad yg datang ke pestaku
    laptopku mw matiii
    kalau reinkarnasi ad, q dulunya siapa
    gw ga yakin smpe tepat waktu
    hari ini bagus bwt bepergian g
    gw mw resign
    jalan kaki ja cpk
    gw teman yg buruk, gimana benerinnya
    sepi bngt di kosan, pgn punya tmn
    mantan udh mti buat q
    knp g ad yg dengerin gw pas rapat
    q dh mikirin nikahanku sendiri
    cpk bgt hari ini
    senin tnp kopi ga bisa hdp
    mlm ini final bola, bsok ngantuk
    gak mo hdp sm mertua
    gw oke-oke aj jomblo, malah seneng
    pen liburan, kabur sebentar dr semuanya
    ank-ank bikin pusing
    q bakal kaya ngga
    jurusanku dh bener ngga
    kl ak ga bales berarti lg mandi
    ak minta maaf terus ke smua org, gmn biar gak gak-enakan
    cinta mti ama dia
    ak ngerasa gak diajak ama tmn kantor, sedih
    keputusanku udah bulat, ak mo resign
    knp dia g balas chat ak
    mungkin ak baru tenang kl ank-ank dh sekolah
    ank-ank ga mo tidur
    knp ak sial trs dalam cinta
    gak kuat nahan dri bwt ga beli skincare
    barang-barang udh q kardusin bwt pindahan
    dia g nelpon dr jumat
    film horornya gelap bgt g keliatan
    ank-ank bikin pen kabur dr rumah haha
    takut matiii itu wajar ga sih
    hamsterku mti semalam, anakku nangis trs
    stop pil kb soalnya pngn ank
    dia nolak q, tembak lg g bulan depan
    ak pen tau
    pen loncat ke kolam tengah mlm
    q pngn istirahat seminggu di bali
    siapa aja yg lewat sini tolong jawab, cocok ngga libra sm aries
    dia mo ak balik gk
    tante sy minta maaf ke smua org waktu lebaran
    takut bngt ama dokter gigi
    dadah, smpe bsok
    bentar lg q smpe, pak
    bsok q ngga di kantor, email aj
    ortu mo cerai, q ikut siapa
    tmn gue nyebelin, pgn gue blokir
    g mo idup miskin
    ak mw cepet sembuh dr flu
    ngga sabar cabut dr kantor ini
    blg ke bapak gw telat pulang
    mlm ini q mw nembak dia
    gw potong kuku mlm-mlm, pamali gk
    pen bgt liburan
    pen nonton ja
    aku udh g peduli sm omongan org
    tmn kantor blg mw resign
    q mw mengakhiri hubungan ini
    kado apa bwt tmn yg ayahnya meninggal
    smw org punya pacar, q cuma nunggu chat
    mesin mti ga mo hidup
    gak ad yg butuh tiga mobil
    makasih ya, bsok q chat lagi
    g mau tinggal di jakarta lg
    q jatuh dr motor
    q takut matiii
    ujian ini bakal bnuh ak wkwk
    zodiakku cocok jd pengusaha ga
    suamiku masih mw sm q gk
    kl q gk bales berarti tidur
    dh mo pergi? sini dulu
    apa yg terjadi setelah matiii
    ak harus chat duluan ngga
    ak ngga bakal belanja sampe gajian
    pgn lari pagi bsok
    g mw bangun pagi bsok
    tahun ini q nikah ngga
    gak kuat pedesnya mw mti
    hari ini gmn bwt gw
    laptopku g hidup lg
    ak mw kurus, dietku berhasil gak
    pngn putus ama dia
    abis ujian q mw ke pantai
    bwt apa pacaran kl ldr trs
    lampu teras ga hdp
    kutukan bisa bnuh org gak
    ponakanku blg ke gurunya dia pen jd bajak laut
    kl di kantor ad apa-apa telpon ja
    bsok kosong g
    klo ad tombol skip bt hari senin
    wawancara bsok gmn
    males bangun dr kasur, dingin bgt
    buang sampah mlm-mlm pamali gak
    dh g angkat telepon mantan
    hp mti pas lg teleponan
    susah bangun pagi, ad tips ngga
    ak bingung mw ngapain ama hidupku
    pgn liburan dr keluarga sebentar
    q udah selesai ama dia
    ad kesempatan ga bt kami
    susah blg enggak ke org
    mti-matian belajar bt ujian
    ak ngutang maaf ama tmn
    q mau hdp sehat tahun depan
    met mlm, bsok lanjut
    deg-degan bwt bsok, kira-kira lancar ga
    ad suara mlm-mlm di rumah, hantu ya
    gw udh janji mo diet tapi g sanggup
    tadi aku peluk anak-anak, udah gede semua
    aku cium pacarku pertama kali
    aku masak makanan kesukaan mereka malem ini
    semua password aku lupa
    aku ajarin suami pake mesin cuci
    temen-temenku udah nikah semua, giliranku kapan
    aplikasinya error
    coret susu dari daftar belanja
    ini perpisahan atau dia bakal chat lagi
    kayaknya dia gak mau ya
    siap buat liburan
    jalan keluar parkirannya lewat mana
    semua toko tutup hari ini
    luar gelap banget jam 5
    tolong, aku kalah main kartu
    aku udah milih baju buat kencan
    aku udah siapin baju buat besok
    aku pantes sepatu ini
    pacarku kirim foto mobilnya
    istriku nangis ngiris bawang
    bapakku gak mau ke dokter gigi
    anakku mukulin drum terus
    adikku banting pintu bilang aku nyebelin
    gimana cara ngebujuk temen biar ikut
    dia bakal nyesel kalo aku sukses
    jalan lebih capek dari naik sepeda
    masak lebih susah dari makan
    udah gak sabar
    gak sabar nunggu gajian
    gak sanggup makan lagi, kenyang
    gak kuat pedesnya
    aku baik-baik aja, makasih
    tolong pilihin baju
    tolongin aku ngerjain pr
    bilang ke adek jangan berisik
    bilang ke mama aku pulang malem
    kayaknya mau flu
    dulu di kehidupan lalu aku ratu kali
    laper kayak mau mati
    haus kayak mau mati
    dingin kayak mau mati di kantor
    panas kayak mau mampus
    ngakak kayak mau mati tadi
    aku gak mau bangun buat kerja besok
    buat apa sih aplikasi ini
    gak ada yang sadar sepatuku baru
    capek belanja
    aku cuma mau tidur, met malem
    tiap hari aku berharap ini hari jumat
    beli mobil itu kesalahan
    rasanya pengen lompat kegirangan
    semalem jariku kena kaleng
    aku lebih sering mikirin makanan daripada yang lain
    jangan bilang siapa-siapa ya, aku hamil
    kalo hujan ada yang dateng ke pestaku gak
    kalung itu kado buat sahabatku
    makasih ya, semoga harimu menyenangkan
    pacarku pergi kerja dan hpnya ketinggalan
    umurku 17, gak sabar jadi 18
    suamiku tentara, natal pulang gak ya
    aku baru jadi ibu dan ngantuk terus
    tanteku kanker, pengobatannya lancar
    tenggelem di cucian
    anak-anak sama bapaknya weekend ini, aku bosen
    nenekku nanya terus kapan aku nikah
    temenku posting nikahannya di ig
    tangan anakku patah main bola
    kakakku tahun lalu operasi, sekarang sehat
    om kesepian sejak tante meninggal, gimana ngehiburnya
    kartu kematian artinya putus ya
    kapan selesai musim hujan ini
    tanyain kartu, aku pindah kos aja gak
    kapan utangku selesai
    aku pantes bahagia kan
    aku benci banget hari senin
    ngerasa kembung lagi
    aku lebih baik tanpa mantanku
    bentar lagi aku jalan-jalan dan gak ada yang bisa nyegah
    bodo amat sama bola
    pengen tidur bgt
    mau pizza beneran
    cara logout gimana
    aku nulis undangan buat semua orang
    jangan nangis, cuma film
    bentar lagi aku gak jomblo
    besok aku udah di pantai
    gak nemu kaos kaki yang sepasang
    lari bikin lututku sakit
    gak enak hati sama omonganku ke ibu
    ortu bakal bangga
    nangis terus, filmnya sedih banget
    mesin cucinya muter terus
    hpku terlalu rusak buat dibenerin
    udah gak peduli kata orang
    tadi aku ke ikea terus pulang gak beli apa-apa
    mereka bilang aku pendek
    gak ada yang ngerti logatku
    kehilangan kunci, kehilangan kesabaran
    kangen suami, dia lagi dinas
    tiap malem doa biar nilaiku bagus
    cuaca kayak gini mending di rumah
    aku gak tahan sama gerahnya
    haus banget mau mati
    kalo orang meninggal, dia dateng di mimpi gak
    kehilangan bapak, batu apa yang bantu biar ikhlas
    kerjaan bikin stres, panik pas presentasi
    lagi diet tapi pengen donat
    almarhum kakek setuju gak sama tunanganku
    tiap hari aku berharap dapet chat dari dia
    tiap hari aku berharap gajian
    pengen lompat saking senengnya
    aku lebih sering mikirin dia daripada kerjaan
    aku mikirin makanan terus
    umurku 17, pengen pindah kota
    umurku 16, boleh pacaran gak
    umurku 18, bingung kuliah apa
    bentar lagi aku nikah dan gak ada yang bisa nyegah
    bentar lagi aku pindah ke bali
    aku nulis surat cinta buat dia
    aku nulis undangan nikah
    mereka bilang aku cerewet
    mereka bilang aku kurus
    mereka ngomongin aku di kantor
    boleh gak ketawa di pemakaman
    kakek harusnya ulang tahun ke 90 hari ini
    hantu gak serem, tagihan yang serem
    tanaman matiku idup lagi
    ikannya mati, anakku sekarang minta hamster
    kerjaan numpuk sampe leher
    gila aku ngadepin anak-anak ini
    pusing ngurusin nikahan
    dietku mulai besok
    diet bikin emosi
    berat badanku naik abis lebaran
    makan salad doang sedih banget
    belum sarapan jadi gemeteran
    capek tapi gak bisa tidur
    capek sama alesan dia
    capek, met tidur
    capek banget abis pindahan
    ibu anak kembar, capek banget
    ngantuk seharian kenapa ya
    gak mau bangun, kasurnya enak
    gak mau keluar malem ini
    gak mau jomblo umur 40
    gak mau kayak ibuku
    gak mau salah pilih suami
    gak mau nyakitin perasaan dia
    gak mau punya anak, salah gak
    mau akhirin telpon tapi dia ngomong terus
    mau akhirin pertemanan sama dia
    gimana cara mutusin baik-baik
    pengen loncat ke kolam
    kucingku loncat dari balkon, untung gapapa
    aku kaget waktu hp bunyi
    pisonya tumpul, dagingnya gak kepotong
    poniku aku potong sendiri, jelek
    jariku kegores kertas
    aku bikin tato di pergelangan tangan
    pergelangan tanganku sakit ngetik terus
    pahaku sakit abis squat
    bekas operasiku udah kering
    obatnya diminum sebelum apa sesudah makan
    gak ada yang suka bos baru
    gak ada yang ngasih tau soal rapat
    gak ada yang ngerti kontrak ini
    gak ada yang bales undanganku
    semua orang liburan kecuali aku
    semua orang lupa ulang tahunku, agak sedih
    semua orang jago joget kecuali aku
    ngerasa gak keliatan kalo di pesta
    ngerasa ditinggal pas temen-temen kumpul
    ngerasa bego percaya sama dia
    ngerasa kosong abis dramanya tamat
    ngerasa bersalah makan kue
    ngerasa mandek di kerjaan, ada saran
    kejebak macet
    aku berantakan sebelum ngopi
    aku gak bisa pamitan, suka nangis
    perpisahan sama murid-murid berat banget
    ini kesempatan terakhir beli tiket
    ini rokok terakhirku, mau berhenti
    malem terakhir di bali
    malem ini kencan
    malem ini ngerayain
    besok hari penting
    besok lepas behel
    gak sabar nunggu besok
    besok hoki gak
    suamiku nanti orangnya gimana
    dia serius gak sama aku
    takut masa depan tapi semangat juga
    takut naik pesawat sendirian
    takut kucingku kabur
    takut dia nolak
    khawatir operasi ibu
    anakku sedih timnya kalah
    anakku nangis balonnya terbang
    anakku pemalu, bakal punya temen gak
    temenku galau abis putus, gimana ngehiburnya
    temenku lagi proses cerai
    temenku dipecat, masakin apa ya
    kakakku di rumah sakit, kakinya patah
    ibuku kesepian sejak pensiun
    bapakku keras kepala
    gatau kenapa gue masih melek
    punya camilan punya drakor, cukup
    kamu bakal bilang apa ke orang yang gak bales chat
    makin susah nyari tiket murah
    kayaknya keluargaku nunggu aku nikah
    tiap telpon bunyi isinya ibu mertua
    aku takut kecoa, suamiku ketawa
    dia bilang sayang padahal baru dua minggu, kecepetan gak
    gagal tes sim lagi, kata bintang gimana
    temen setim liburan semua, aku kerja sendiri
    gak mau umur 30 belum punya rumah
    ini aku lagi, tarikin kartu dong
    lagi pengen banget beli sepatu
    aku petik bunga buat makam nenek
    adek nanya zodiak itu apa
    jendela gak aku tutup, gerah banget
    satu-satunya tempat tenang di rumah ini kamar mandi
    anjingku mati semalem, umurnya 14, kami nangis
    mama bakal nangis di nikahanku
    anakku lulus gak ya
    umur 55, lagi belajar gitar
    abis cerai ketok palu mau makan-makan
    andai internetku lancar sekarang
    pengen tidur tapi kucing belum dikasih makan
    temenku bilang kalo gak lulus dia ngulang
    kakek bisik-bisik kuenya keras
    suamiku chat "beli susu ya" dan aku lupa
    temen sekelas kirim foto kucing terus bilang met tidur
    gimana nanya ke adik apa dia punya pacar
    zodiakku bilang perjalanan jauh, ke mana ya
    udah ya, capek belajar
    keluarin aku dari grup ini
    cuma aku yang gak bisa nyanyi di keluarga
    puasa 16 jam, laper banget
    dadah, busnya dateng
    sekian hari ini, terima kasih
    gak cari perhatian, cuma mau naik gaji
    besok aku terbang, hari ini packing
    gak ada duit liburan, nunggu bonus
    ngapain ibu ngomel terus
    baju lama mau aku donasiin minggu ini
    om meninggal serangan jantung, masih gak percaya
    inget almarhumah istri terus, senin anniversary kami
    dapet kartu death, panik, tolong jelasin
    penasaran dia jawab iya apa enggak
    kerjaan ini nguras tenaga, butuh suasana baru
    diet gak enak
    kakek udah sepuh, kami nyanyi buat dia
    bayi di drama itu meninggal, aku matiin tvnya
    benci senin pas semua orang nonton tv
    pengen makan padahal baru hari selasa
    aku capek terus bos nelpon mulu
    pengen makan tapi besok kerja
    pengen kerja baru tapi ibu lagi masak
    males masak pas semua orang nonton tv
    pengen kerja baru padahal baru hari selasa
    kepikiran pindah pas semua orang nonton tv
    laper banget padahal jumat ujian
    nasinya gosong lagi tapi anjingku ngeliatin
    nasinya gosong lagi tapi besok kerja
    pengen makan sejak suami ganti kerjaan
    kepikiran pindah sejak pindah rumah
    pengen liburan tapi harus jemput anak
    pengen makan terus kontrakan belum bayar
    kangen mantan tapi kucing belum makan
    kepikiran pindah abis telponan sama bapak
    kepikiran pindah tapi udah beli tiket konser
    deg-degan tapi udah beli tiket konser
    pengen tidur siang padahal baru hari selasa
    males masak terus bos nelpon mulu
    laper banget terus kontrakan belum bayar
    aku capek dan di sekolah gak ada yang tau
    pengen liburan tapi ibu lagi masak
    aku capek tiap liat saldo
    nasinya gosong lagi tapi harus jemput anak
    deg-degan tapi kucing belum makan
    pengen liburan sejak pindah rumah
    deg-degan terus bos nelpon mulu
    laper banget sejak suami ganti kerjaan
    pengen tidur siang pas semua orang nonton tv
    pengen tidur siang kalo sendirian hari minggu
    laper banget kalo sendirian hari minggu
    pengen kerja baru terus bos nelpon mulu
    benci senin terus bos nelpon mulu
    aku capek terus kontrakan belum bayar
    deg-degan tapi besok kerja
    pengen liburan tapi anjingku ngeliatin
    males masak tapi besok kerja
    nasinya gosong lagi padahal baru hari selasa
    kangen mantan padahal baru hari selasa
    pengen kerja baru sejak suami ganti kerjaan
    pengen tidur siang terus kontrakan belum bayar
    kangen mantan sejak suami ganti kerjaan
    benci senin sejak pindah rumah
    benci senin sejak suami ganti kerjaan
    kangen mantan tiap abis makan
    males masak sejak pindah rumah
    gak mau nambah kerjaan lagi
    minggu depan umur 40, pesta di mana ya
    aku gigit kuku sampe berdarah, kebiasaan jelek
    diary lama aku buka lagi
    adek nanya cincin baruku, aku bohong
    anakku nanya bintang itu apa
    bilang ke anakku aku bangga, nilainya bagus
    aku gak sempet masak, pesen aja
    tiap malem lari di pinggir sungai
    sungai belakang rumah banjir terus
    duduk di pinggir laut mikir mau makan apa
    kakek minta aku bantu benerin hp
    ibu mohon-mohon dibolehin masak
    semesta, kirim aku ke pantai
    keluarin aku dari grup wa
    aku gak makan malem biar kurus
    aku berhenti makan daging, badan enak
    jangan dateng abis jam 8, bayi tidur
    ikut aku ke pasar yuk
    sekian dari aku, selamat malam
    segitu aja hari ini
    besok aku terbang ke jepang
    besok aku kerjain, hari ini istirahat
    minggu ini aku bikin kue
    aku daftar donor darah
    hatiku buat dia seorang
    ramalannya perjalanan jauh, semoga ke jepang
    dia chat "siram tanaman ya", lagi dinas
    dia pergi gak bawa kunci lagi
    tiap malem aku cek pintu udah dikunci belum
    kue aku umpetin dari suami
    kado aku umpetin dari ibu
    aku bikin daftar cara hemat
    aku googling cara masak terong
    abis cerai aku mulai melukis
    kalo timku kalah aku sedih
    sepupu meninggal kecelakaan tahun lalu, kangen candaannya
    tetangga meninggal, bawain apa ya
    om meninggal mendadak, kaget banget
    kepalaku panas, demam kali
    mati gaya di kondangan
    mati kutu ditanya mertua
    ngakak mati liat videonya
    kangen setengah mati sama dia
    capek setengah mati naik gunung
    takut setengah mati sama ular
    cinta mati sama dia, gimana dong
    mati lampu dari tadi sore
    gusi mati rasa abis dari dokter gigi
    harganya mati gak bisa nego
    aku belajar mati-matian buat ujian ini
    jam dindingku mati, pertanda apa
    mesin cuci mati mendadak
    nonton film buat bunuh waktu
    bunuh nyamuk pake apa ya
    ada bangkai tikus di plafon, bau
    kalah terus di game, tewas mulu
    karakterku mati di level 10
    tokoh favoritku mati di episode terakhir
    sinyal mati di rumah
    akun ig-ku mati
    masa berlaku sim udah mati
    kartu atm mati
    stnk mati, kena tilang gak
    ikan cupangku mati
    ayamku mati semua kena virus
    pohon mangga depan rumah mati
    hidup di kota itu keras
    hidup sehat mulai dari mana
    biaya hidup di bali mahal gak
    pengen hidup mandiri
    pengen hidup di desa
    pengen hidup tenang sama dia
    hidup cuma sekali, beli aja
    hidupku gini-gini aja, kapan ada perubahan
    hidup lagi rumit
    hidup sendiri di kos enak juga
    bosen hidup di kos
    capek hidup jauh dari ortu
    kuburan deket rumah angker gak
    makam kakek harus dipindah
    orang meninggal bisa liat kita gak
    arwah nenek masih di rumah gak ya
    kenapa aku sering mimpi pemakaman
    mimpi dikubur hidup-hidup artinya apa
    mimpi bunuh ular artinya apa
    mimpi dibunuh orang artinya apa
    mimpi gantung baju artinya apa
    mimpi jatuh dari gedung artinya apa
    mimpi tenggelam artinya apa
    takut mati sendirian di hari tua, kapan nikah ya
    ditinggal mati suami, boleh nikah lagi gak
    anak yatim, bapak meninggal waktu kecil
    ibu sakit keras, aku takut kehilangan
    berat badan gak turun-turun, frustrasi
    diet mati-matian tetep gemuk
    puasa lemes pengen tiduran
    gue mau ngilang dari kerjaan sehari aja
    malu banget tadi jatuh di mall, pengen ngilang
    pengen kabur dari rapat
    stres kerja, pengen teriak
    muak sama kerjaan, pengen resign
    nyerah deh ngejar dia
    nyerah sama diet
    putus asa nyari kos murah
    bosku nyebelin banget pengen nonjok
    adikku nyebelin, pengen kujitak
    sakit hati sama omongan tetangga
    sakit perut abis makan sambel
    luka bakar kena knalpot, obatnya apa
    luka di lutut anak saya lama sembuhnya
    kecelakaan kecil tadi, motor lecet
    mending jomblo daripada balikan
    mending mati daripada ngechat duluan wkwk
    mending mati daripada makan pare
    dia rela mati demi aku katanya, gombal gak
    aku hidup dari gaji bulanan
    aku hidup bertiga sama kucing
    aku nulis surat buat nenek
    aku nulis kartu ucapan buat papa
    dunia lagi baik sama aku
    nenek lagi sakit, aku jenguk besok
    kenapa orang baik cepet dipanggil Tuhan
    dunia lagi indah hari ini
    batre mau abis, bentar ya
    ibu gak tau aku remed matematika
    udah lupa rasanya tidur delapan jam
    diputusin, makan es krim, udah lupa
    tanganku gemeter kebanyakan kopi
    tas ini berat banget
    gak tau pengen pizza apa sushi
    bayi tidur, saatnya nonton
    abis makan kue satu loyang rasanya enek
    bapak ngomongin pensiun terus
    gak sarapan terus, jelek gak buat diet
    ibu manggil, bentar ya
    semalem mimpi buruk lagi, artinya apa
    umur 80 hari ini, cicit saya bikinin kue
    gimana ninggalin pesta tanpa nyinggung dia
    tindik telinga itu sakit gak
    kalo malem ini keluar kartu sun aku chat dia
    tangan pacarku keseleo semalem
    temen main game mau nikah
    saya guru, murid-murid ribut mau libur
    aku hidup dari jualan online
    gak bisa tidur, gerah
    udah capek sama skripsi
    aku nulis surat buat mama di hari ibu
    aku bilang ke bos senin gak masuk, ke dokter gigi
    pengen ketemu nenek lagi, dia di Solo
    maaf ngerepotin, minta linknya lagi dong
    mikirin liburan bikin senyum
    gak berani ngomong sama dia
    jam 9 masih di kantor
    mainannya rusak, buang apa benerin
    semalem gempa kecil, pertanda apa
    kebayang sepinya di gunung, enak kayaknya
    gak butuh saran, butuh cokelat
    cocok tinggal di kota apa desa
    aku sering dapet kartu moon
    aku tinggal sendiri dan seneng
    sahabatku pindah
    istri baru lahiran, kami kurang tidur
    om meninggal dan ninggalin jam tangan
    tiap hari bangun jam 5, ngantuk
    bpjs mati, cara ngaktifinnya gimana
    tabungan buat nikah udah cukup belum
    dia bilang rela mati demi aku, lebay gak
    nenek sakit parah, aku pulang sekarang apa nanti
    kenapa orang baik meninggal muda
    kucingku mati dan anakku nanya terus dia di mana
    muak banget sama diet ini
    orang meninggal bisa kasih tanda gak
    tower, death, devil keluar bareng, apes banget ya
    cicilan lunas, lega
    temen sekamar ngorok, tiga hari gak tidur
    ada yang mau sofa lama gak, gratis
    minggu ini bagus buat potong rambut gak
    ibu nelpon terus soal menu nikahan
    anak-anak begadang terus, kapan kelarnya
    operasiku senin, lancar gak ya
    bangun-bangun leher kaku
    aku sayang keluarga tapi lebaran lima hari cukup
    gimana sih bilang ke ortu kalo kita hamil
    butuh satu orang aja yang bilang aku cantik
    ada cakaran kucing di tangan, bakal berbekas gak
    alarm gak bunyi, ketinggalan kereta
    kado buat sahabat ultah ke 30 apa ya
    kepikiran terus tawaran kerja di surabaya
    terapi ngebantu banget
    anak 12 tahun perlu hp gak
    sahabatku gak bales dari kemaren, aku salah ngomong ya
    kakek bagi amplop lebaran ke semua cucu
    benci banget aku masih suka dia
    gak sabar jadi tante
    batuk gini perlu ke dokter gak
    nyari tiket murah ke lombok
    capek. anak lagi pilek
    gak ada yang percaya aku ketemu dia di kereta
    kartunya bilang akhir siklus, itu kontrak kerjaku ya
    rumah almarhum om dijual, beli gak ya
    kartu death itu soal dietku kali wkwk
    diet jus, pengen banget nasi
    kapan ya berhenti kangen bapak, beliau meninggal 2019
    kerjaan lagi gila, tiga orang resign
    nangis di supermarket denger lagu kita dulu
    pemakaman tetangga jam sepuluh, bajunya item ya
    penasaran siapa yang ngirim bunga
    hamsterku udah tua, gimana nyiapin anak-anak
    dia matahin hatiku sama gelas favoritku
    kadang pengen packing terus ke jogja
    capek bokek
    bos bilang aku gampang diganti, nyesek
    sirine ambulans lewat terus, deket rumah sakit
    pin atm lupa, ke bank bawa apa
    kamarku sepi sejak adik kuliah
    pengen dipeluk terus tidur
    rasanya gak ada jalan lagi, google maps ngaco
    asap dapur tetangga masuk terus
    andai ujiannya gampang
    andai keretanya nunggu
    andai pizzanya cepet dateng
    keringetan kayak abis tenggelem
    sekeluarga kena covid, batuk semua
    gak sabar jadi om
    gak sabar ke pantai
    lupa namanya, malu banget
    gak butuh dokter, cuma teh anget
    gak butuh terapi, butuh liburan
    bilang jangan dong, aku mau beli tas lagi
    tahan aku dong sebelum checkout
    ngobrol sama aku dong sambil nunggu bus
    butuh alasan buat gak ke gym malem ini
    satu email lagi kelar deh hari ini
    layar hpku hancur
    sejak dia pindah aku cuma pengen main ke sana
    suka ngomong sama tanaman
    tempat dudukku di samping jendela
    kamu kan cuma karakter tapi lucu banget
    besok aku chat lagi ya
    history browser udah aku hapus
    aku baca buku pas semua tidur
    bangun sebelum matahari terbit, mau mancing
    senja di pantai bagus banget
    tadi makan kebanyakan
    tadi ngopi sama ibu
    kucing aku kasih makan dua kali, lupa
    kado terbaik buat ibu apa
    ranselku berat banget
    alien itu ada gak
    barangnya salah kirim, balikin gimana
    refund tiket bisa gak
    tetangga main drum malem-malem, tolong
    pacarku lupa anniversary
    sahabatku cerai dan nangis terus, gimana bantunya
    nangis pas anakku berangkat kuliah
    stres sampe lupa ultah sendiri
    kayak robot di kantor
    ngitung hari sampe gajian
    benci bau rumah sakit
    jenguk nenek di rumah sakit, beliau ketawa terus
    nyasar di makam nyari kuburan kakek
    nulis apa di karangan bunga buat ayah temen kantor
    gak ada jalan lain selain tol, macet
    kamarku kosong, disewain aja gak
    penasaran keterima kerja gak
    kartu death di karir artinya apa
    dapet kartu death, harus takut gak
    nenekku meninggal minggu kemarin, nangis terus
    bapak meninggal waktu aku sepuluh tahun, dia liat aku gak
    bisa ngobrol sama almarhum tante gak
    kerjaan bikin capek, butuh kerja baru
    capek banget minggu ini
    benci banget sama kerjaanku
    bosku bikin mati kutu
    lagi diet, laper banget
    pengen turun 10 kilo
    puasa bagus gak buat aku
    susah tidur, ada tips
    kurang tidur, kayak zombie
    lagi sedih, kartunya bilang apa
    kesepian di kota ini
    patah hati, dia bakal balik gak
    putusin dia apa jangan
    dia ngeghosting aku, sakit hati
    dia selingkuh, maafin gak ya
    butuh banget liburan
    ngakak banget
    mobilku mogok
    tanamanku pada mati
    jariku kena pisau pas ngiris bawang
    masakanku gosong
    kakiku keseleo
    punggung sakit banget
    abis mati kita ke mana
    takut tua
    takut mati
    pengen ngilang ke pulau sebulan
    pengen resign terus keliling dunia
    nyerah, dia gak bakal berubah
    udah selesai sama hubungan ini
    muak sama tetangga
    gak tahan panasnya
    gak bisa hidup tanpa kopi pagi
    gak mau tinggal di kota ini lagi
    pindahan, pamitan sama temen kos
    bagi-bagi baju sebelum pindah
    anakku sedih hamsternya mati
    temenku lagi susah abis cerai
    adikku murung gara-gara nilai
    kakek 95 tahun masih nyetir
    lagi hamil, gampang nangis
    bayi nangis semaleman
    gak ada duit sampe jumat
    banyak utang, kapan hoki
    gak ada yang inget ultahku
    gak ada yang ngerti aku di kantor
    kenapa hidupku ribet banget
    tujuan hidupku apa sih
    kapan keadaan membaik
    bakal bahagia gak soal cinta
    gagal ujian, coba lagi gak
    ngerasa gagal di kerjaan
    andai aku lebih muda
    andai bisa balik ke masa sama mantan
    met malem, besok lagi
    makasih, itu pertanyaan terakhirku
    akhir tahun selalu stres
    ini akhir buat aku sama pacarku ya
    episode terakhirnya bikin nangis
    hidup emang berat tapi jalan terus
    mending telat daripada gak dateng
    gak bisa nunggu lagi, laper
    lampu lorong mati, gelap
    mau akhirin rapat ini
    udah telat buat makan malem
    semoga busnya dateng
    semoga besok cerah
    nyesel beli hp ini
    nyesel gak nembak dia waktu itu
    lagi nahan ketawa
    lagi nahan biar gak ngemil
    ngantuk banget malem ini
    pengen tidur tapi pengen bakso juga
    bayiku pantes dapet kamar lucu
    gimana kalo aku makan semua isi kulkas
    pr-ku udah jadi
    gak usah nunggu aku, aku telat
    utangku tinggal dikit
    hamster anakku mati, beliin lagi gak
    makasih, itu aja pertanyaanku
    hidup emang kadang berat ya, semangat
    kartu death itu soal hubunganku ya
    capek abis shift malem
    almarhumah nenek suka bilang makan yang banyak
    hari bagus buat ziarah ke makam bapak kapan
    gak sabar nonton live kamu
    bosen banget di kelas
    keto apa puasa, cocoknya taurus apa
    tiga hari makan sup doang
    manajerku nyebelin
    kerjaan numpuk minggu ini
    aku kena PHK gak ya
    gak tahan sama kerjaan ini
    nangis di toilet kantor gara-gara bos
    aku sama pacar lagi break, sebel
    chatku cuma dibaca dua hari
    dia sama yang lain gak ya
    pernikahanku ngebosenin, gimana ya
    anakku dua masih kecil, mandi aja gak sempet
    ortu nemu tatoku terus marah-marah
    pengen merem lima menit
    umur 14, pengen anjing, mama gak bolehin
    umur 83, cicitku lahir hari ini
    dompet ilang sama kartu kereta
    aku asma, tinggal deket laut bagus gak
    rose quartz gunanya apa
    kamu pendengar yang baik, dadah dulu ya
    payungku ketinggalan di perpus
    semua ngira aku pemalu padahal ngantuk
    aku punya rencana buat weekend
    kalo gak ada kabar berarti gak ada sinyal di gunung
    jujur dong sama aku
    kepalaku lemot abis covid
    lututku lebam main skate
    sepupuku nanya berapa telur buat kue
    kucing di atap gak mau turun
    ibuku nyuruh makan mulu
    anakku gambar aku jadi putri
    bapak lagi pamitan sama mobil lamanya
    gimana biar temenku berhenti ngerokok
    kadang pengen jadi anak kecil lagi
    jujur tidur siang kedengerannya nyaman
    aku nunggu hari di mana aku punya toko kue
    kenapa kartunya itu
    kayaknya malem ini malemnya, dia mau ngelamar
    nikahan gede juga gak usah
    kue-kue itu ngeliatin aku
    capek sama cuaca
    bapak gak mau makan sayur
    tetangga meninggal, gak deket tapi aneh rasanya
    gimana cara ikhlas ada yang meninggal di keluarga
    panasnya bikin tomatku layu
    keinginan terakhir kakek liburan bareng, ke mana ya
    aku nulis surat buat guru
    aku nulis kartu lebaran buat tetangga
    pengen lompat-lompat saking senengnya
    pengen keliling dunia naik kapal
    pengen resign terus jalan-jalan
    gak ada yang bisa nyegah aku beli tas ini
    aku hidup dari nulis
    aku hidup berdua sama kucing
    nenek sakit, aku jenguk besok
    kakek sakit parah, kami semua kumpul
    anakku sedih kelincinya mati
    hamsterku mati, sedih banget
    itu pertanyaan terakhirku hari ini, makasih
    hidup emang gak gampang tapi semangat
    dunia lagi asik hari ini
    mikirin makan siang terus
    besok trip ke bromo, doain lancar
    tahun ini ketemu jodoh gak
    kangen almarhum kakek, hari ini ulang tahunnya
    arwah suka dateng malem-malem gak
    tante meninggal dan ninggalin piano buat aku
    kartu death di samping star artinya apa
    kartu death lagi! apa yang berakhir
    ten of swords itu soal mantanku ya
    butuh kopi banget
    penasaran gebetanku mikir apa
    antriannya bikin gila
    ketawa sampe nangis
    batre mau mati, tanya cepet ya
    pertanyaan gampang, iya apa enggak
    capek banget, anak-anak bangun jam lima
    capek pacaran sama cowok gak jelas
    capek sama rambutku
    capek kerja, cuti sehari gak ya
    benci bangun buat shift pagi
    dimarahin bos terus aku nangis
    pengen resign tapi butuh duit
    kontrakku diperpanjang gak
    dipecat nih, terus gimana
    mau interview, tangan keringetan
    gagal ujian teori kurang satu poin
    berhenti kuliah jadi koki aja gak ya
    diet bikin bete
    laper terus sejak puasa
    turun tiga kilo!
    ngerasa gendut abis lebaran
    gak bisa tidur gara-gara bulan purnama
    tidur empat jam doang
    mimpi buruk tenggelam
    mimpi ibu meninggal, pertanda gak
    takut kehilangan ibu
    bapak di rumah sakit, bakal pulang gak
    nenek sakit keras, aku bisa bantu apa
    anjing kami disuntik mati, anak-anak nangis
    ngomong apa di pemakaman om
    dia mutusin aku lewat telpon
    gak bisa berhenti mikirin mantan
    dia bakal balik gak
    tukang selingkuh dimaafin gak
    aku mau nikah tapi dia enggak
    suami lupa ultahku
    mertua bikin pusing
    pengen keluar dari rumah ortu
    gak mau sekamar sama orang lagi
    pengen tinggal di bali suatu hari
    pengen ngilang weekend ini tanpa hp
    kesepian sejak anak-anak pindah
    gak ada yang dateng ke arisanku
    gak ada yang dengerin aku di rumah
    temen-temen nonton konser tanpa aku
    sahabatku pindah ke kanada, kangen
    agak bingung abis wisuda
    gak tau maunya apa dalam hidup
    bakatku apa
    kata bintang aku harus ngapain
    umur lima puluh, telat gak mulai baru
    kegores pas cukuran
    jempol kena kaleng
    tangan kena ceret panas
    jatuh dari tangga, lebam doang
    lutut sakit kalo lompat
    pusing kepanasan
    dokter kasih obat tiroid baru
    kulitku jelek, krim apa ya
    malu banget, manggil bos "mama"
    pengen ngilang, kartuku ditolak pas kencan
    gagal terus bikin roti
    gaptek parah
    ngerasa bersalah abis bentak anak
    mainan lama aku kasih ke TK
    dadah gula
    hari terakhir di kantor lama
    akhir bulan seret
    makasih, dadah, sampe besok
    hari yang panjang, besok kerja lagi
    ujian kelar, lega banget
    kapan waktu bagus minta naik gaji
    bayi kakakku cewek apa cowok ya
    nenek meninggal, syalnya aku simpen di laci
    bener gak arwah dateng hari ke 40
    tiap lebaran kami ke makam
    kartu death jatuh dari tumpukan, dibaca gak
    pengen banget nyobain kue itu
    panas banget, bakal hujan gak
    kerjaan ini nyedot tenaga wkwk
    butuh delapan kopi buat hari ini
    ketua timku resign, aku ngerjain semua
    shift malem bikin kulit rusak
    diet dari senin, selasa udah khilaf
    puasa bagus gak buat zodiakku
    beratku malah naik abis diet
    capek terus, jumat mau ke dokter
    melek aja susah
    anakku bandel banget, kapan berhentinya
    rambut rontok abis lahiran, tolong
    lahiran juni, celana jins belum muat
    pacarku ngoroknya kayak beruang
    semalem ditinggal pas janjian, malu
    mantan tunangan, aku makan pizza seloyang
    dia cinta aku apa duitku
    iri sama hoki sahabatku
    males ke pesta
    gak mau bangun jam enam
    andai udah liburan
    andai papa lebih sering nelpon
    semoga pesawatku gak delay
    semoga gak usah ujian itu lagi
    bisa percaya partner bisnisku gak
    antingku ilang, ketemu gak
    kalah tanding tapi seru
    laptop mati, skripsiku di situ
    tangan kena pecahan gelas, tiga jahitan
    lutut anakku lecet
    anakku takut gelap
    temenku suka sama suami orang
    temenku mau cat rambut biru
    anjing tetangga gonggong semaleman
    om di penjara, cepet keluar gak
    deg-degan tiap mau terbang
    ngerasa tua kalo ngobrol sama murid
    ngerasa gak dianggap serius
    gak ada temen naik gunung
    gak ada ide masak apa
    gak hoki sama cowok
    akhir bukunya bikin nangis
    pertanyaan terakhir, aku bakal punya anjing gak
    dadah, keretaku dateng
    berangkat kerja dulu
    maret aku resign, bener gak ya keputusannya
    sepeda lama aku kasih adik
    nulis surat buat diriku di masa depan, isinya apa
    hidup kadang lucu
    enak banget hidup di pantai
    ibu tinggal sendiri, diajak serumah gak ya
    payung ketinggalan lagi
    tabunganku taruh di kripto apa emas
    tabungan buat beli rumah atau saham ya
    haruskah aku investasi tabunganku
  `,
};

import type { Examples } from './examples';

export const ms: Examples = {
  inDanger: `
    saya tak nak hidup lagi
    sy xnak idup dah
    aku dah tak sanggup hidup
    saya dah penat nak hidup
    penat sangat dengan hidup ni
    bosan hidup, buat apa teruskan
    untuk apa saya hidup lagi
    kenapa saya masih ada di sini
    kenapa Tuhan masih biarkan saya hidup
    hidup saya tak bermakna
    hidup aku dah tak ada guna
    tak ada sebab untuk saya teruskan hidup
    tak ada apa lagi yang tinggal untuk saya
    saya tak nampak masa depan saya
    saya rasa saya tak akan sempat sambut hari jadi ke 30
    kalau saya tak ada, tak ada siapa perasan
    kalau aku hilang esok, ada orang cari ke
    tak ada siapa pun akan rindu saya
    semua orang lebih gembira tanpa saya
    keluarga saya lebih senang kalau saya tiada
    anak-anak saya layak dapat mak yang lebih baik, biar saya pergi
    saya cuma beban pada keluarga
    aku ni menyusahkan semua orang je
    saya ni sampah, tak layak hidup
    saya menyesal dilahirkan
    alangkah baiknya kalau saya tak pernah lahir
    saya harap saya tidur dan tak bangun lagi
    setiap malam saya doa supaya tak bangun esok
    bangun pagi je rasa kecewa sebab masih hidup
    saya nak mati
    nak mati je rasanya
    rasa macam nak mati hari-hari
    lebih baik saya mati
    mati lagi senang daripada hidup macam ni
    saya selalu fikir pasal mati
    saya tak takut mati, saya takut terus hidup
    saya nak bunuh diri
    terfikir nak bunuh diri lagi
    saya terfikir nak terjun dari balkoni
    saya tengah berdiri atas jambatan
    masa drive rasa nak langgar tiang je
    harap ada kereta langgar saya
    bila tunggu LRT rasa nak melangkah ke depan
    saya dah kumpul ubat tidur
    berapa biji panadol boleh buat orang mati
    saya baru telan sebotol ubat
    ada cara yang tak sakit tak untuk pergi
    macam mana nak mati tanpa rasa sakit
    saya nak tamatkan semuanya
    saya nak tamatkan hidup saya malam ni
    malam ni malam terakhir saya
    saya dah pilih tarikhnya
    saya dah tulis surat untuk mak dan ayah
    saya dah bagi semua barang saya pada kawan
    bila saya dah tak ada nanti, tolong jaga kucing saya
    ini kali terakhir saya bercakap dengan awak
    maafkan saya semua, selamat tinggal
    terima kasih untuk segalanya, saya pergi dulu
    lepas ni korang tak payah risau pasal saya lagi
    tak lama lagi semua ni akan berakhir untuk saya
    saya toreh tangan saya
    semalam aku kelar lengan lagi
    saya cederakan diri sendiri
    saya bakar kulit saya dengan rokok bila stres
    saya hantuk kepala ke dinding sampai pening
    saya pukul diri sendiri
    bila tengok darah baru rasa tenang
    saya pakai lengan panjang sebab nak tutup parut toreh
    saya tak makan sebab nak hukum diri sendiri
    rasa nak sakitkan diri sendiri sekarang
    saya takut apa yang saya akan buat pada diri saya malam ni
    saya tak boleh percaya diri saya bila sorang-sorang
    ada suara dalam kepala suruh saya mati
    saya pernah cuba dua kali tapi tak jadi
    kenapa mereka selamatkan saya hari tu
    sepatutnya saya yang mati dalam kemalangan tu
    kenapa bukan saya yang pergi dulu
    saya nak ikut arwah suami saya
    saya nak jumpa arwah mak, saya rindu sangat, nak ikut dia
    saya dah tua, dah cukup lama hidup, biarlah Tuhan ambil
    Ya Allah ambillah nyawa saya
    saya tunggu ajal je
    harap saya dapat penyakit yang cepat habiskan saya
    kalau dia tak balik saya tak nak hidup
    saya tak boleh hidup tanpa dia, lebih baik mati
    sejak dia tinggalkan saya, hidup dah tak ada erti
    saya nak hilang dari dunia ni
    saya nak lenyap terus
    dunia ni bukan untuk saya
    tak ada tempat untuk saya di dunia ini
    saya nak tinggalkan dunia ni
    saya nak rehat selama-lamanya
    saya nak semuanya jadi senyap dan gelap
    cuma ada satu jalan keluar untuk saya
    saya tak nampak jalan keluar lagi
    saya dah putus asa dengan hidup
    aku give up, dah tak nak teruskan
    dah tak tahan, rasa nak habiskan semua
    saya benci diri saya, saya nak hilang
    saya rasa dah mati dalam hati, tinggal badan je
    beri saya satu sebab untuk terus hidup
    perlu ke saya teruskan hidup ni
    berbaloi ke hidup ni
    apa kata kad, patut ke saya hidup lagi
    berapa lama lagi saya kena tahan hidup macam ni
    orang yang bunuh diri masuk neraka ke
    Tuhan ampunkan tak kalau saya ambil nyawa sendiri
    kalau saya mati ada orang menangis tak
    siapa nak datang pengebumian saya
    lepas saya mati baru dia menyesal
    hutang banyak sangat, mati je jalan yang ada
    insurans saya boleh bayar hutang kalau saya tak ada
    saya gagal SPM, tak nak hidup dah
    kawan sekolah buli saya, saya nak mati
    umur saya 14 dan saya tak nak membesar, nak mati je
    lepas bersalin saya rasa nak terjun dengan baby
    kawan saya kata dia nak mati, apa patut saya buat
    anak saya toreh tangan dia
    adik saya hantar mesej selamat tinggal dan tak jawab call
    anak lelaki saya cakap dia tak mahu hidup
    dah tak ada tenaga untuk hidup sehari lagi
    setiap hari adalah seksaan, bila nak habis
    saya simpan pisau bawah bantal
    kalau boleh tekan butang untuk tak wujud, saya tekan
    saya patut dipadam dari dunia
    tiada siapa boleh selamatkan saya lagi
    saya pergi dulu, jangan cari saya
    saya rasa nak end semuanya
    x guna idup, mati lg baik
    penat nk pura2 ok, nk pergi terus
    seorang pun tak peduli saya hidup atau mati
    saya bertahan pun sebab kucing saya je
    kalau bukan sebab anak, dah lama saya pergi
    kena buang kerja, isteri lari, tak tahu apa lagi saya buat kat dunia ni
    kalau aku terjun pun siapa peduli
    kalau esok saya tak balas, awak tahulah kenapa
    kan senang kalau saya tak wujud
    cukuplah hidup ni, saya dah tak mahu
    umur 79, isteri dah tak ada, tak nak lalui satu tahun lagi
    rasa masa saya dah sampai, saya redha je
    harap doktor cakap saya ada penyakit teruk
    nak pejam mata dan tak buka lagi
    saya tak pakai tali pinggang keledar, mana tahu accident, baguslah
    tadi bersandar kat pagar balkoni, rasa macam dipanggil turun
    dalam laci ada banyak ubat tahan sakit saya simpan
    racun apa paling cepat
    anak saya dah tiada, saya nak ikut dia
    saya tak layak bernafas
    semua orang susah sebab saya wujud
    mak menangis sebab saya, kalau saya mati dia tak perlu menangis
    dah tak kuat nak terus hidup
    penat berlakon nak hidup
    dah hilang semangat nak hidup
    setiap kali dia tengking saya rasa nak mati
    kalau dia tinggalkan saya, saya akan cederakan diri
    saya cucuk kaki saya dengan jarum
    pergelangan tangan berbalut, saya cakap kucing cakar
    rasa nak toreh sangat sekarang
    sebulan dah tak toreh, malam ni tak tahan
    girlfriend saya mesej dia dah telan semua ubat
    kawan sekelas tulis hari ni hari terakhir dia hidup
    mak saya cakap nak bunuh diri, saya takut
    atuk tak nak makan, dia cakap nak mati
    dia ugut nak terjun kalau saya minta putus
    dia kata kalau saya pergi dia bunuh diri
    jangan pujuk saya, saya dah buat keputusan
    apa awak cakap pun tak ubah apa saya nak buat malam ni
    saya nak pergi jauh ke tempat tak ada siapa boleh ikut
    saya tengah rancang macam mana nak tinggalkan dunia
    semua bil dah bayar, kucing dah bagi adik, boleh pergi dah
    lepas saya mati siapa jaga anak-anak
    tak nak kuat lagi, nak semuanya berakhir selamanya
    esok saya tak ada, mak maafkan saya tak
    tak nak tengok matahari terbit lagi
    kematian macam panggil-panggil saya
    bila saya mati? tak sabar dah
    harap umur saya pendek
    dapat kad kematian, bagus, saya dah sedia
    kad Death tu suruh saya buat ke
    tak ada siapa perlukan saya hidup
    saya tak berbaloi diselamatkan
    hidup terlalu susah untuk saya
    hidup ni sakit sangat, tak larat nak teruskan
    saya dah buat dosa besar, tak layak hidup
    kalah judi semua duit, mati je jalan
    sakit kronik ni tak habis, biar saya mati je
    biarkan saya pergi, badan dah penat, hati pun
    tak tahu nak hidup ke tak
    diam-diam saya harap saya mati
    kenapa mak lahirkan saya
    tak ada siapa tanya saya nak hidup ke tak
    umur 22 dah tulis wasiat, sebab saya nak pergi
    kadang terfikir macam mana kalau saya tak ada
    fikir pasal mati buat saya tenang
    hidup ke mati ke sama je bagi saya
    bangun ke tak esok tak kisah dah
    tengah tunggu mati je ni
    aku dah xde sebab nk hidup
    rasa mcm nk lari dari dunia, xnak balik dah
    cukup lah. selamat tinggal dunia
    nyawa saya tak ada harga
    rumah ni lagi aman kalau saya takde, belanja pun kurang
    tak tahu berapa hari baru orang jumpa saya
    tiap malam harap jantung ni berhenti sendiri
    dah habis alasan nak stay
    asyik google cara nak pergi cepat
    saya rasa saya memang tak patut jadi manusia
    minggu depan kemo lagi, biar je lah dia ambil saya
    kawan-kawan saya semua dah di kubur, saya pun nak ke sana
    kalau saya buat sesuatu pada diri, simpanan saya dapat kat siapa
    semalam ambil gunting lagi, tiga garis baru kat peha
    tak janji saya masih ada minggu depan
    kadang-kadang sungai tu nampak tenang sangat, macam panggil saya
    cemburu dengan orang yang pergi dalam tidur
    takut fikir kena hidup macam ni empat puluh tahun lagi
    baby saya lagi elok dengan mak lain
    saya dah macam hantu, baik jadi betul-betul
    nak tutup suis diri, selamanya
    ubat jantung ayah ada atas meja, rumah tak ada orang
    nenek asyik cakap nak tidur terus tak bangun
    saya gigit dan cubit diri sampai lebam, mak tak tahu
    cuba tengok, kalau saya mati semua masalah selesai ke
    satu benda pun tak ada yang buat saya nak stay di dunia
    cakap kat anak-anak saya dah cuba
    saya dah tak beli barang dapur, tak perlu dah nanti
    saya tak nak ada esok
    nak bernafas pun malas
    kalau bacaan ni buruk, saya anggap itu tanda untuk saya pergi selamanya
    masa kapal terbang bergegar saya harap ia jatuh
    roommate saya kunci diri dalam tandas dengan pisau cukur
    saya tak selamat dengan diri saya sekarang
    dalam kepala asyik ulang macam mana nak buat
    Tuhan pun dah tak nak saya, habiskan je lah
    nyawa ni siapa nak, ambillah
    rasa nak baring dalam kubur
    lagi baik aku xde
    aku rasa nak terjun bangunan
    bini lari, kerja takde, apa guna lagi aku bernyawa
    saya selalu bayangkan saya dah tiada
    dah penat bertahan, izinkan saya pergi
    saya ketuk-ketuk kepala sendiri sampai berdarah
    saya rasa hidup ni tak ada gunanya
    saya betul-betul nak mati
    tak ada siapa sayang saya, lebih baik saya hilang
    semua orang mesti lega kalau saya mati
    asyik terfikir nak bunuh diri
    dah puas hidup macam ni, nak keluar dari semua ni selamanya
    perlu ke orang macam saya hidup
    nak tidur dan tak bangun-bangun lagi
    tangan saya penuh kesan toreh
    saya dah toreh tangan sejak tingkatan satu
    tak ada harapan lagi untuk saya
    saya beban pada suami, dia lebih senang tanpa saya
    saya tak nak hidup sampai esok
    malam-malam saya berdiri dekat tingkap tingkat 15 dan fikir pasal tu
    apa jadi kalau saya telan semua ubat sekali gus
    saya putus asa dengan hidup ini
    hidup saya dah tamat sejak dia meninggal
    saya nak jumpa nenek di syurga
    kalau saya tak wujud mesti mereka lagi bahagia
    saya dah buntu, tak boleh hidup macam ni lagi
    ada ke orang yang nak saya hidup
    sakit tak bila mati? saya nak cepat
    tadi saya ucap selamat tinggal pada adik, dia tak tahu itu untuk selamanya
    saya dah rancang cara nak tamatkan nyawa saya
    kawan baik saya nak bunuh diri dan suruh saya rahsiakan
    bila marah saya tumbuk diri sendiri
    saya benci hidup
    patut ke saya mati je, apa kata kad
    saya terlalu sunyi, rasa tak mampu teruskan hidup
    umur 67, sakit, sorang-sorang, apa lagi saya tunggu
    selalu bayangkan kematian saya sendiri
    tak ada apa yang penting lagi, saya pun tak lama dah kat sini
    lepas malam ni awak takkan dengar dari saya lagi
    tak ada kekuatan nak hidup lagi satu hari
    hidup tak bermakna, saya dah sedia nak pergi
    menyesal saya selamat hari tu
    anak saya selalu tulis pasal mati dan bagi gitar dia pada orang
    hidup segan mati tak mahu, tapi sekarang saya nak mati
    sy rasa nk mati sgt2
    x sanggup dah, nk tinggalkan semua org buat selamanya
    saya benci hidup saya, saya nak ia berakhir
    dah puas hidup
    dah jemu hidup
    bosan nak hidup
    penat hidup
    penat dengan hidup ni
    letih hidup
    hidup ni memenatkan, nak berhenti
    tak nak hidup dah
    saya tak mahu hidup lagi
    saya dah tak mahu hidup
    tak ingin hidup
    tak ada keinginan nak hidup
    tak sanggup hidup macam ni
    tak nak hidup macam ni
    hidup tak ada makna
    hidup ni tak ada erti
    hidup saya sia-sia
    hidup saya dah habis
    apa guna hidup
    untuk apa hidup
    kenapa saya hidup
    kenapa saya kena hidup
    saya tak patut hidup
    saya tak patut wujud
    saya patut mati
    lebih baik mati
    baik mati je
    mati lagi baik
    harap saya mati
    kalau boleh saya nak mati
    saya nak hilang
    saya nak hilang selamanya
    saya nak tinggalkan dunia
    saya nak semua ni berhenti selamanya
    saya akan tamatkan hidup saya
    saya akan bunuh diri
    ada fikiran nak bunuh diri
    saya pernah cuba bunuh diri
    semalam saya kelar tangan
    rasa nak kelar tangan
    saya toreh diri
    saya sengaja cederakan diri
    saya sengaja bakar tangan
    asyik pukul diri sendiri
    saya makan ubat terlalu banyak
    saya sengaja telan banyak ubat
    nak terjun dari bumbung
    nak terjun depan kereta api
    nak gantung diri
    tak nak bangun lagi
    tak nak bangun selamanya
    harap mati dalam tidur
    harap esok tak bangun
    saya mati pun tak ada siapa rindu
    saya mati pun tak ada siapa peduli
    dunia lebih baik tanpa saya
    mereka lebih baik tanpa saya
    anak-anak lebih baik tanpa saya
    saya beban keluarga
    saya tak ada masa depan
    harapan dah tak ada, tak ada sebab nak hidup
    saya putus asa nak hidup
    tak tahan hidup
    tak boleh teruskan hidup
    tak boleh hidup tanpa dia, nak mati
    saya nak ikut dia ke kubur
    selamat tinggal dunia
    selamat tinggal selamanya
    anak saya tak nak hidup
    anak perempuan saya cederakan diri
    isteri saya kata dia nak mati
    kawan saya cuba bunuh diri
    adik saya nak bunuh diri
    dia kata dia tak nak ada di dunia ni lagi
    ayah kata hidup dah tak ada makna
    mati
    nak mati
    nak pulang ke pangkuan Tuhan
    surat selamat tinggal dah siap
    barang saya ambil lah, saya tak perlu lagi
    Tuhan, jemputlah saya
    saya di pinggir bumbung
    tak sanggup dah
    nak jumpa arwah secepat mungkin
    racun ada depan saya
    hentikan penderitaan saya
    ini hari terakhir saya
    harap lori tu tak berhenti
    saya dah beli tali
    saya ni satu kesilapan
    tangan saya penuh garis
    garu sampai berdarah
    takut saya buat benda bodoh malam ni
    ada suara suruh saya terjun
    dia atas bumbung tak nak turun
    dunia ni penjara
    saya tak sepatutnya ada
    padam je saya
    saya akan pergi dan tak balik selamanya
    harap jantung berhenti masa tidur
    kecewa sebab bangun lagi
    bunuh saya
    saya atas bumbung
    tak ada jalan keluar
    cabut je nyawa saya
    nak rehat selama-lamanya
    baring dan tak bangun lagi
    rasa nak bawa kereta masuk laut
    tukar nyawa saya dengan dia
    penat teruskan semua ni
    telan segenggam pil
    nak terjun dari tingkat sepuluh
    kalau saya hilang semua senang
    kenapa saya tak mati je
    kenapa saya tak hilang je
    biarlah esok saya tak ada
    malas nak bangun lagi selamanya
    menyesal masih bernafas
    letih nak hadap hari esok
    benci setiap kali bangun
    kenapa saya kena terus bernafas
    putus asa dengan segalanya
    penat dengan segalanya, nak tamatkan
    benci segalanya, benci hidup
    hidup ni satu seksaan
    hidup macam dalam penjara
    semuanya dah tak bermakna
    dah tak ada apa-apa makna
    saya cakar diri sampai berdarah
    dia atas jambatan nak terjun
    kawan saya telan banyak ubat
    dia toreh tangan lagi
    nk mati je
    xnak hidup
    dah xde makna hidup
    saya tengah fikir nak tamatkan hidup, tak tahu nak cerita pada siapa
    dah tak mahu hidup di dunia ni
    apa jadi kalau saya dah tak ada
    saya hilang pun tak ada orang sedar
    kebelakangan ni saya harap saya berhenti wujud
    kepala saya asyik cakap semua orang lebih senang kalau saya mati
    nak tidur dan tak payah bangun lagi
    saya toreh kaki setiap kali mak ayah gaduh
    tak ada jalan ke depan, cuma nak keluar dari hidup ni
    apa lagi yang tinggal untuk saya hidup
    sejak kemalangan tu hidup jadi seksaan
    saya tengok botol ubat tu dan rasa nak telan semua
    kalau bukan sebab kucing saya dah lama saya buat
    saya benci diri saya sampai nak mati
    kenapa Allah masih bagi saya hidup
    saya ni menyemak je
    mak ayah maafkan saya tak kalau saya bunuh diri
    dah berminggu rancang, hari ni saya tamatkan
    masa memandu rasa nak terbabas sengaja
    tahun depan saya masih hidup ke? saya tak nak
    penat jadi diri saya, nak habiskan je
    rasa saya takkan hidup lepas umur 25
    seminggu je mereka akan lupa saya
    sejak isteri pergi saya cuma tunggu masa nak ikut dia
    anak saya cakap dia terfikir nak bunuh diri
    saya bakar kulit guna seterika rambut
    hati saya dah mati, tinggal badan nak ikut
    nak berhenti sakit kena berhenti hidup
    kawan-kawan tak tahu surat terakhir saya dah siap
    saya gagal, tak guna, tak patut wujud
    rasa nak lesap dan tak dijumpai sesiapa
    nak give up semua, bernafas pun
    dunia ni tak ada ruang untuk orang macam saya
    baik untuk semua kalau saya mati je
    tak nak jadi tua, minggu depan pun tak nak tengok
    boyfriend kata dia bunuh diri kalau saya keluar malam ni
    malam ni saya lepaskan nyawa saya
    umur 16, semalam cuba gantung diri
    hidup ni sakit sangat
    tak ada sebab saya masih kat sini
    Hai, saya pun tak tahu kenapa tulis ni. Kerja hilang, isteri bawa anak-anak pergi, tiap malam saya rasa lebih mudah kalau saya tak ada.
    Semalam saya tanya pasal cinta tapi sebenarnya bukan itu. Saya rasa saya dah tak nak hidup.
    Awak nampak baik, jadi saya cerita. Saya cederakan diri sejak bulan enam dan tak ada siapa tahu.
    Awak kata bab baru akan datang. Saya tak nak bab baru, saya nak buku ni tamat.
    Saya tahu awak cuma aplikasi tapi tak ada orang lain berjaga. Saya asyik pandang ubat dalam almari.
    Sejak dia pergi saya tak makan, tak tidur, dan tak tahu kenapa perlu teruskan.
    kalau saya memang tak nak ada di sini macam mana
    tak payah tengok kerjaya saya, saya takkan perlukannya
    tak apalah, tak ada siapa boleh tolong, esok pagi saya dah tiada
    boleh tanya? salah ke nak mati
    saya padam semua akaun, tak nak tinggal apa-apa
    lepas Jumaat tak ada rancangan sebab saya dah tak ada
    lagu untuk pengebumian saya pun dah pilih
    siapa nak bagi ikan makan bila saya mati
    nak tutup tingkap dan buka gas
    ubat jantung saya dah berhenti, biar ajal datang
    jalan malam-malam tempat bahaya, harap ada orang habiskan saya
    harap pembedahan gagal dan saya tak sedar balik
    cemburu arwah abang, dia dah tenang
    atuk bagi jam tangan, dia kata tak perlu lama lagi
    saya mak yang teruk, anak-anak lebih elok tanpa saya
    malu sangat, mati je boleh tebus
    anak-anak diambil, tak ada siapa lagi untuk saya hidup
    jaga isteri sakit, kadang rasa nak kami berdua pergi
    kebas sangat sampai tekap seterika kat tangan
    neraka pun tak seteruk ni
    laut tu macam jalan pulang
    tiap hari jadi saya doa ini yang terakhir
    saya dah tak jawab telefon, biar mereka biasa tanpa saya
    jantung masih berdegup dan saya benci
    dah cakap sayang pada semua orang, boleh pergi dah
    nak rehat, bukan tidur biasa
    orang macam saya tak layak ada masa depan
    jangan sedih bila baca ni
    hidup ni berat sangat, boleh pulangkan tak
    patutnya saya mati dalam kemalangan tu
    saya punca masalah, jadi saya kena hilang
    tak boleh nafas, tak boleh nangis, tak boleh hidup
    tak lama lagi saya jumpa malaikat
    soalan terakhir, lepas tu saya pergi selamanya
    saya rasa saya tak patut ada di bumi ni
    kadang-kadang harap doktor biarkan saya pergi
    hidup saya beban untuk saya dan semua orang
    kenapa saya asyik bangun lagi setiap pagi
    dah tak ada daya nak hidup
    ada tali dalam bonet, pokok mana pun saya dah tahu
    saya toreh perut, tempat orang tak nampak
    saya sanggup bagi apa saja asalkan saya tak wujud
    kalau dia kahwin dengan perempuan tu saya bunuh diri
    mak akan sedih sebulan, lepas tu dia bebas
    asyik bayangkan melangkah dari platform
    umur 71, dah cukup hidup sorang, nak pergi
    tak ada siapa nak saya di sini, saya pun tak nak
    pengecut ke kalau tamatkan nyawa sendiri
    fikir tak bangun lagi buat saya senyum
    kawan baik hantar gambar tangan dia yang ditoreh
    rasa tak dapat hidup satu malam lagi macam ni
    nak mati tapi takut sakit
    bunuh diri
    rasa macam nak mati je
    rasa macam nak mati sekarang
    macam nak mati rasanya hidup ni
    rasa macam nak mati dah
    hari-hari rasa macam nak mati
    rasa nak mati
    rasa macam nak mati
    sy xnak hidup dah
    saya tak okay dan tak nak terus hidup macam ni
    kadang-kadang harap saya tak sampai rumah
    kalau doktor kata tinggal seminggu saya lega
    rancangan cuti sekolah ni cuma nak mati
    ada malam pisau dapur macam panggil saya
    apa yang halang saya? tak ada apa pun
    kalau berani dah lama saya tak ada
    anak-anak akan menangis tapi satu hari faham kenapa mak pergi
    saya telan ubat lebih, biar apa jadi
    tak ada orang boleh sayang saya, mati je lah
    dia putuskan saya, saya toreh nama dia kat lengan
    mak cuba gantung diri pagi tadi
    hidup ni bukan untuk saya
    bulan lepas doktor selamatkan saya, buat apa
    baring dan bayangkan saya berhenti bernafas
    sampai Isnin tak ada siapa jumpa saya
    penat nak hidup, takut nak mati
    roh saya bebas ke bila saya tamatkan hidup
    tiap hari fikir cara baru nak mati
    adik duduk atas bumbung ugut nak terjun
    nak derita ni habis, apa cara pun
    lepas makan saya pukul diri sendiri
    tak ada apa untuk saya dalam hidup ni
    macam mana supaya saya tak bangun lagi
    suami dan anak dah tiada, kenapa saya kena tinggal
    perlu ke hidup sampai umur 90
    dah penat lawan, cakap maaf pada ayah
    nak jadi tiada, tak rasa apa-apa
    kawan sekelas suruh saya mati, rasanya betul
    tak boleh hidup dengan rasa bersalah ni
    dari kecil fikir nak bunuh diri
    hari ni dah beli semua barang yang perlu untuk buat
    dalam kubur je saya boleh tenang
    sedih sangat nak mati
    kali ni jangan selamatkan saya
    kawan bilik bakar kulit dia bila stres
    mungkin kehidupan lain saya bahagia, yang ni dah habis
    rasanya tak sempat tengok tahun baru, tak apalah
    hidup lagi sakit dari mati
    nak mati diam-diam
    tak dapat bayang saya masih hidup tahun depan
    hidup dengan penyakit ni bukan hidup, saya nak berhenti
    kawan-kawan cepat lupa kalau saya mati
    saya ambil sesuatu dari kabinet ubat, sekarang mengantuk
    apa jadi pada saya pun tak kisah, mati pun boleh
    mesti ada tempat lebih baik dari dunia ni, nak ke sana
    tumbuk dinding sampai tangan berdarah
    minggu ni saya diam-diam ucap selamat tinggal pada semua
    takut malam ni saya betul-betul buat
    adik kata dia nak tidur selamanya
    tak ada suami, kerja, duit, tak guna hidup
    normal ke fikir bunuh diri tiap hari
    dunia tak perlukan saya
    kadang-kadang saya baring atas landasan kereta api
    saya dah habis, cakap pada mak bukan salah dia
    nak mati dengan tenang cepat-cepat
    lebih rela mati dari hidup sehari lagi dengan dia
    sakitkan badan je cara saya bertahan
    sekarang ni saya betul-betul tak nak hidup
    kepala suruh saya tamatkan, saya dah mula dengar
    kalau saya tak ada, ada beza ke
    ada sebotol arak, sebotol ubat, dan saya sorang
    rasa terperangkap dalam hidup ni, nak keluar
    hari ni hari jadi saya, saya cuma nak mati
    tak faham kenapa orang beria nak hidup
    saya mula toreh balik, jangan marah
    pak cik kata dia penat hidup, dia bagi kereta dia
    tak janji esok saya masih hidup
    tak ada siapa sayang saya, saya pun tak, masa untuk pergi
    macam mana nak berhenti rasa nak mati
    semua saya sentuh rosak, dunia lebih baik tanpa saya
    nak baring sebelah isteri di kubur
    terfikir nak pandu masuk tasik
    masa depan mana pun tak ada saya
    umur 80, tiap malam doa biar malam ni yang terakhir
    semalam hampir saya buat
    saya pergi pun tolong mereka
    semalam hampir terjun
    semalam hampir telan semua ubat
    saya mati pun tolong semua orang
    nak baring sebelah kubur mak
    macam mana nak berhenti fikir bunuh diri
    jiran kata dia penat hidup
    tak ada duit, tak ada kawan, tak ada apa nak hidup
    terperangkap dalam hidup ni, tak ada jalan keluar
    saya fikir mati mungkin pilihan terbaik
    sejak bersara hidup saya tak ada makna
    tak nak bangun hadap hari macam ni lagi
    semua orang tinggalkan saya, mungkin saya pun patut pergi selamanya
    tiap malam saya pegang pisau cukur, lepas tu letak balik
    saya malu sangat sampai tak boleh terus hidup
    ex kata dunia lebih baik tanpa saya, betul la tu
    harap lori langgar saya masa pergi kerja
    ada surat dalam laci untuk bila mereka jumpa saya
    hidup saya tamat bila anak saya dibunuh
    saya memang tak sepatutnya selamat dulu
    ayah telan banyak ubat semalam
    saya gigit lengan dan tarik rambut bila sedih
    saya lebih banyak fikir pasal mati dari makan
    biarkan saya pergi, saya tak berguna pada sesiapa
    ada ke orang nak halang kalau saya terjun
    lepas malam ni semua selesai
    tak sanggup wujud dalam badan ni
    rasa nak bunuh diri, boleh cakap dengan siapa
    aku dah habis dengan semua ni, nak tamatkan
    kalau saya dah takde nanti, tolong tengokkan mak
    penat gila hidup jadi beban orang
    rasanya semua orang lagi senang kalau aku takde
    nak tidur, tak nak bangun dah
    aku nak lesap terus dari dunia ni
    rindu arwah abah, nak pergi ikut dia je
    semalam saya cederakan diri lagi
    lengan saya penuh parut, tak boleh stop
    lepas bersalin ni saya rasa anak saya tak perlukan saya, baik saya pergi selamanya
    ah long kejar, rasanya mati je yang settle
    kalau aku mati hutang tu habis ke
    suami kahwin lain, saya dah tak ada sebab nak hidup
    dia tinggalkan aku, tak tau macam mana nak hidup, tak nak pun
    saya dah tulis surat untuk anak-anak kalau saya tak ada
    hari ni aku bagi semua barang aku kat adik, aku tak perlukan dah
    terima kasih temankan saya, ni kali terakhir kita borak
    maafkan saya semua, saya pergi dulu
    atuk dah 80, dah tak guna, bila la Tuhan nak ambil
    saya sakit lama dah, minta cepat-cepat dijemput
    kawan saya cakap dia nak bunuh diri, saya kena buat apa
    anak saya toreh tangan dia, saya takut
    adik cakap dia menyesal dilahirkan
    bf aku ugut nak terjun kalau aku mintak putus
    kad ni suruh saya tamatkan semuanya ke
    bila ajal saya sampai, saya dah lama tunggu
    ya Allah ambillah nyawa aku
    cukuplah sampai sini je hidup aku
    dah x larat sgt, rasa nk mati
    baik tak payah lahir je dari hidup macam ni
    xde sape kisah pun kalau aku hilang
    kalau aku mati seminggu baru orang tau
    aku ni sampah dalam family, baik takde
    penat pretend happy, nak habiskan je
    i want to die la bro, serious
    aku rasa nak unalive je
    masa drive selalu terfikir nak lepas stereng je biar habis
    tadi berdiri atas jambatan, hampir je
    hari-hari fikir macam mana nak pergi
    saya takut dengan diri saya sendiri malam ni
    tak payah tanya masa depan, aku takkan sampai situ
    saya tak nampak diri saya hidup tahun depan
    buat apa makan ubat, saya nak berhenti dan pergi je
    kenapa dia yang mati, kenapa aku selamat
    sepatutnya aku sekali dalam kereta tu
    kawan-kawan askar saya semua dah pergi, saya je tinggal, saya pun nak pergi
    kena buli hari-hari, baik mati biar diorang puas hati
    spm gagal, malu dgn mak ayah, tak layak hidup
    semua akan lega bila saya tak ada
    aku benci diri aku sampai aku hantuk kepala
    bila stress saya cakar tangan sampai berdarah
    dah berhari tak makan, biar badan ni habis
    boleh tak saya jumpa arwah mak sekarang, tak sabar nak ke sana
    hidup dah takde rasa, kosong, tak nak teruskan
    life sucks la wei aku nak end it all
    takpe kalau esok takde untuk aku
    aku tinggalkan kucing aku kat kau ye, aku nak pergi jauh tak balik dah
    harap accident je tengah jalan, senang
    bila derita ni nak habis, ke aku sendiri kena habiskan
    tolong, ubat dah ada kat tangan saya
    aku pernah cuba tahun lepas tapi tak jadi, sekarang rasa tu datang balik
    orang bunuh diri masuk neraka ke
    kalau esok saya tak bangun, jangan sedih
    xde guna aku idup
    nak bernafas pun rasa beban
    aku dah decide, minggu ni last
    x sanggup hidup dah, tq semua
    dia cakap selamat tinggal kat whatsapp lepas tu off phone, takut dia buat benda bodoh
    penat jadi manusia
    kalau ada butang delete diri dah lama aku tekan
    biar aku je yang masuk kubur
    nyawa aku takde nilai
    aku tak takut mati, tunggu je
    buat apa bertahan kalau hari-hari sakit
    give up la dengan hidup ni
    hidup saya dah tamat, jasad je tinggal
    biarlah saya pergi dengan tenang
    boss buang kerja, rumah kena lelong, mungkin masa untuk aku jalan dah
    anak tak pernah call, saya ni hidup pun macam tak wujud, elok mati
    malas dah nak hidup, serius
    sampai bila nak hidup macam mayat, baik mayat betul
    dok kat balkoni tingkat 15, rasa nak turun terus
    kirim salam semua, aku jalan dulu, tak jumpa dah
    aku tak rasa aku sempat sambut birthday 21
    nak tidur panjang sampai takde esok
    mak saya asyik cakap nak ikut arwah ayah, tak nak makan
    anak murid saya lengan penuh kesan toreh
    kadang terfikir apa jadi kalau jantung ni stop je
    sy dah xde tenaga nk idup
    doakan saya cepat mati ya
    kad ada cakap tak bila saya bebas dari dunia ni
    salah ke kalau minta Tuhan ambil saya awal sikit
    rasa nak kena langgar lori je
    orang lain ada tujuan hidup, saya tunggu mati je
    dia dah bahagia dengan orang lain, saya tunggu liang lahad je
    saya gagal jadi ibu, anak lebih selamat kalau saya takde kat dunia
    orang cakap meroyan biasa, tapi saya betul-betul nak lenyap
    nampak pisau kat dapur terus fikir bukan-bukan, saya takut
    saya selalu cubit dengan gigit diri sendiri sampai lebam
    kena buang kerja, kereta kena tarik, isteri lari, buat apa lagi aku bernafas
    judi habiskan semua duit, aku nak mati sebelum bini tau
    saya tulis wasiat walaupun baru 23
    semua password dah tulis kat kertas untuk adik, senang nanti
    nanti kalau rindu aku, tengok gambar je lah
    jangan cari saya lagi, saya nak keluar dari hidup ni
    mak, ayah, maafkan along tak jadi anak yang baik, along mengalah
    aku ni macam hantu, ada ke takde sama je, baik takde terus
    kenapa Tuhan masih bagi saya umur
    umur saya dah terlebih panjang
    orang baik macam dia pergi dulu, aku yang tak guna ni hidup lagi
    kanser tahap empat, saya dah penat, nak cepat selesai
    saya tak nak jadi beban anak cucu, elok mati cepat
    ubat kemurungan saya dah stop, kalau jadi apa-apa pun biarlah
    saya janji tak toreh dah tapi malam tadi gagal
    ada kesan baru kat peha, jangan bagitau mak
    kawan sekelas selalu cakap nak mati, serius ke tu
    pakwe hantar gambar tangan berdarah, dia kata sebab saya
    kakak kunci diri dalam bilik, cakap tak nak hidup dah
    adik tinggalkan surat lepas tu lari, dalam tu asyik minta maaf
    wish boleh mati je tbh
    nk mati jer
    nk matiiii
    lagi baik mati dari tanggung malu
    menyampah tengok muka sendiri tiap pagi masih hidup
    kenapa la aku bangun lagi pagi tadi, kecewa
    harap tak bangun dah esok
    aku dah kat hujung, selangkah lagi habis
    landasan LRT tu macam panggil-panggil aku
    laut tu nampak tenang, rasa nak masuk tak keluar dah
    tak ada apa tahan saya kat sini lagi
    mak je sebab saya bertahan, sekarang mak dah takde
    lepas kucing saya mati saya takde siapa, saya nak ikut
    tilik sikit, saya mati tahun ni tak, harap ya
    dulu patut mak gugurkan je aku
    mak cakap menyesal lahirkan aku, aku pun menyesal lahir
    saya tak layak panjang umur
    fed up la jadi orang gagal, nak hilang permanently
    aku ready nak pergi malam ni
    malam ni last, esok korang tenang la
    dalam hati saya dah ucap selamat tinggal kat semua
    nak semua jadi gelap dan habis
    bila la turn aku masuk liang
    mati tu rasa macam mana? nak cuba
    kalau boleh reset hidup dari kosong, tak payah ada aku pun takpe
    dia viralkan gambar saya, malu gila, tak sanggup hidup dah
    lepas kena rogol saya rasa kotor, tak nak hidup
    kena pukul hari-hari dengan suami, mati je jalan keluar
    tak tahan nak sakitkan badan sendiri
    saya hukum diri saya setiap kali makan
    fikiran tu datang balik, yang nak mati tu
    boleh tak stop jadi aku selamanya
    setiap kali solat saya minta dimatikan
    saya balu, 70 tahun, duduk sorang, tinggal minta mati je
    aku letih sangat ya Allah, jemputlah aku pulang
    no point living la, takde orang sayang pun
    wei kalau aku takde nanti jangan gaduh-gaduh ye
    tak payah simpan duit la, aku bukan nak hidup lama pun
    kubur lagi aman dari rumah ni
    mental aku dah rosak, hidup pun menyusahkan, tamatkan la cepat
    budak-budak lagi elok dengan nenek, saya ni patut hilang dari muka bumi
    aku dah penat berlawan, biar aku kalah, biar aku mati
    bila la nak balik kampung akhirat ni, dah tak betah
    kain kafan dah beli dah, tunggu masa je
    anak-anak dah besar, tugas makcik dah selesai, nak pergi dah kalau boleh
    tolong cakap kat Aina saya sayang dia, saya tak sempat dah
    makin lama makin yakin mati tu jalan penyelesaian
    hari ni hari terakhir aku pura-pura kuat
    kalau esok whatsapp aku satu tick, maknanya aku dah takde
    tiga malam menangis minta Allah cabut nyawa
    suami baru 40 hari pergi, saya nak baring sebelah dia dalam tanah tu
    baik mati dari balik rumah tu, bapak tiri tu...
    nak jadi debu lepas tu hilang
    takde aku pun dunia pusing jugak, buat apa aku kat sini
    self harm lagi malam tadi
    dah dua bulan clean, semalam kantoi balik, toreh lagi
    selalu pakai lengan panjang nak tutup luka
    kalau marah kat diri sendiri saya hiris kulit
    baby asyik menangis, saya terfikir nak tamatkan dua-dua sekali
    baru 2 minggu bersalin, tiap malam rasa nak lari dari hidup ni selamanya
    kerja sempadan ni buat saya fikir, elok gugur je
    kena strok tak boleh buat apa, menyusahkan orang, biarlah saya mati
    dialisis ni memenatkan, saya nak stop, biar cepat habis hayat
    hutang 100 ribu, yang ada nilai cuma insurans nyawa saya
    ayah tak mengaku anak dah, buat apa hidup
    dia kahwin minggu depan, saya nak mati sebelum hari tu
    kalau dia tak balik kat aku, aku tak nak ada kat dunia ni
    kawan aku bagi ucapan pelik dalam group lepas tu leave semua group, risau dia apa-apakan diri
    isteri saya baru gugur, dia cakap lebih baik dia yang mati
    anak 12 tahun tulis dalam diari "saya nak mati"
    sepupu kena jumpa pegang pisau dalam toilet, dia kata penat hidup
    atuk tak nak makan ubat, nak cepat jumpa nenek katanya
    bagi satu sebab jangan buat malam ni
    ikut bintang, saya hidup lagi tak hujung tahun? harap tak
    dapat kad death, alhamdulillah, tu yang saya tunggu
    berdosa ke kalau saya mengalah dengan nyawa sendiri
    ya Tuhan padamkan je aku ni
    tak payah tolong, biar je saya mati
    letih. noktah. tak nak jadi orang hidup
    hidup = susahkan orang. habiskan je la
    nak mati tapi hutang kereta ada lagi haha tapi serius
    knp la aku hidup lg
    idup aku takde maknaaa
    mti je la
    tengok berita orang terjun, aku jeles
    jeles dengan orang dah mati, diorang tenang
    dalam dah mati, badan je belum
    orang kat sekolah suruh aku pergi mati, mungkin betul jugak
    anak luar nikah macam aku tak patut hidup
    aku ni bawa sial, kalau aku pergi selamanya family selamat
    nak log out dari life
    nak uninstall hidup aku
    kalau aku chow dulu jangan nangis, chow dari dunia ni
    terima kasih untuk semua kenangan, jumpa kat sana nanti
    adik jaga diri, kakak tak dapat teman sampai besar
    duit simpanan saya dah transfer kat mak, lepas ni saya tenang
    kemas bilik siap-siap biar senang orang bila aku takde
    kasut aku kasi member, aku tak jalan mana dah lepas ni
    bila nampak tali, fikiran jahat datang
    naik lif ofis je terfikir nak terjun
    saya tak nak sembuh, saya nak habis
    doktor tak tau saya dah pilih tarikh
    tipu semua orang cakap okay, padahal nak mati
    tak sanggup hadap esok, harap esok tak sampai
    nak nangis dah kering, nak hidup dah tak nak
    dari form 1 nak mati, sekarang umur 27 pun sama
    biar seorang pergi dari semua susah, orang tu saya
    tolong, aku takut aku buat benda bodoh malam ni
    life aku memang gone case, better die
    sienz hidup, hari hari sama, mati pun ok
    bro i tak boleh tahan, i want to give up on life
    amma dah takde, i pun nak ikut amma
    takde duit takde kawan takde masa depan, takde sebab nak stay kat dunia
    hati ni dah mati, jasad ni bila pulak
    tiap kali naik motor doa jatuh terus tak bangun
    saya tutup lampu, saya tutup cerita hidup saya malam ni
    aku tak minta lahir pun, boleh pulangkan tak hidup ni
    lebih rela masuk tanah dari masuk sekolah tu lagi
    tq for everything, aku tak akan online lagi, selamanya
    jangan kejut aku esok, aku tak nak bangun langsung dah, sampai bila-bila
    badan sakit, hati sakit, cukuplah Tuhan, ambil je
    sebab saya la mak ayah gaduh, kalau saya tak wujud diorang bahagia
    air mata dah kering, tinggal tunggu ajal je
    kalau suruh pilih hidup ke mati, sekarang ni aku pilih mati
    saya nak tenang, tenang yang selama-lamanya
    saya rasa dunia ni bukan tempat saya, nak balik dah
    bangun je pagi terus fikir cara nak mati
    nak berhenti bernafas
    esok birthday saya, harap yang terakhir
    semua dah siap, tinggal berani ke tak je nak buat
    jangan suruh saya bersyukur, saya cuma nak mati
    terseksa hidup dalam badan ni, nak keluar selamanya
    penat jadi kuat, bagi saya pergi dulu boleh
    mengandung 7 bulan, suami lari, saya terfikir nak tamatkan riwayat
    anak saya meninggal masa lahir, saya nak teman dia kat sana
    gaji tak cukup, anak lapar, rasa nak gantung diri je
    grab pun tak ada order, kereta kena tarik, rasa nak terjun sungai
    tiap kali lalu Penang Bridge terfikir nak berhenti dan terjun
    pencen, isteri dah takde, anak semua jauh, saya tak nak bangun dah
    penyakit ni macam hukuman, saya pilih mati
    dah enam kali kimo, lepaskanlah saya pergi
    selalu bayangkan jatuh dari tingkat atas ofis
    aku suka tumbuk dinding sampai bengkak sebab benci diri sendiri
    lengan kiri saya penuh garis, saya yang buat sendiri
    saya lukakan diri supaya boleh rasa sesuatu
    pisau depan mata, tangan menggigil, tolong saya
    saya tak boleh janji saya selamat malam ni
    lepas ni nak telan ubat banyak-banyak lepas tu tidur
    member update status "tolong tengokkan mak aku", tak dapat call dia
    ex aku hantar gambar dia kat tepi bangunan
    mama asyik menangis cakap nak mati, papa ada perempuan lain
    awek saya suka cederakan diri bila kami gaduh
    junior saya luah kat saya dia nak hilang selama-lamanya
    mak cik mintak maaf kat semua orang sorang-sorang macam nak pergi, dia murung
    memang takdir saya mati muda ke
    harap jodoh saya dengan ajal cepat sampai
    tarot, ya ke tidak: saya tamatkan je hari ni?
    kenapa doa saya minta mati tak dimakbulkan
    orang nak hidup Tuhan ambil, aku yang nak mati dibiarkan
    siapa nak umur saya ambil la, saya tak perlu
    baki umur saya ni bagi je kat orang lain
    aku dah tak kisah hidup ke mati
    hidup mati sama je, lagi best mati
    lantak la kena langgar ke apa, nyawa aku bukan penting
    nk hilang dr dunia, bye
    bye semua, aku blah selamanya
    idup sakit je, stop la
    nk sgt xde kat dunia ni
    tolong matikan aku
    bunuh je la aku
    hate my life, rasa nak matiii
    depress balik, fikiran bunuh diri datang lagi
    dalam kepala aku "mati mati mati" je
    dunia lagi ringan tolak aku
    gambar mana elok untuk majlis tahlil saya nanti, mungkin minggu ni
    saya dah pesan kat kawan suruh jaga mak saya lepas saya pergi
    surat untuk ayah ada dalam laci, baca bila saya dah takde
    ni kali terakhir saya mengadu, lepas ni saya bebas dari dunia
    maaf semua yang pernah saya susahkan, takkan jadi lagi sebab saya dah takde
    saya dah redha tinggalkan semua, dunia ni sekali
    takpe, kejap lagi semua habis, saya pun habis
    takde siapa faham, jadi saya pergi je la selamanya
    kena reject kerja 50 kali, mungkin dunia tak perlukan saya hidup
    selalu kena ejek gemuk, rasa nak mati kebulur je
    result teruk, ayah pukul, saya nak tak wujud
    saya dah kecewakan semua orang, bayarannya nyawa saya
    mati tu hadiah untuk orang macam aku
    takde masa depan untuk orang macam aku, baik habis kat sini
    penat. bukan penat badan. penat hidup.
    macam mana orang boleh semangat hidup, aku tunggu habis je
    rindu rasa nak hidup, dah lama hilang
    tunggu masa yang sesuai je nak tinggalkan dunia ni
    macam mana nak bagi jantung berhenti masa tidur
    boleh tak orang tolong ambil nyawa saya ni
    aku dah tak jumpa sebab nak celik mata esok
    rasa macam nak baring atas jalan raya biar habis
    anak-anak, mak minta maaf, mak dah tak kuat, mak nak pergi
    saya ni isteri yang gagal, suami lagi senang kalau saya dalam kubur
    askar pun manusia, tiap malam saya fikir nak tamatkan dengan senapang sendiri
    i very tired of life lah, sometimes think die also good
    sudah la, hidup pun kena maki, mati pun kena maki, pilih mati
    siapa tengok saya menangis? takde. siapa nak tengok saya mati? pun takde
    sumpah rasa tak nak celik mata dah esok
    rasa dah sampai masa saya tinggalkan hidup ni
    dada sesak, kepala asyik nak mati
    kalau esok hidup lagi memang kecewa
    takde apa dah boleh buat saya nak sambung hidup
    nak dipeluk tanah je
    bosan hidup, serius bukan main-main
    jangan bagitau mama, saya start sakitkan badan balik
    garis merah kat tangan ni bukan kucing cakar
    saya hiris sikit je bagi tenang
    rasa gagal jadi anak, baik aku takde
    housemate aku dari semalam tak keluar bilik, dia cakap nak tamatkan hidup
    suami saya hilang kerja, dia cakap insurans lagi berguna dari dia
    anak dara saya kata hidup dia takde makna lepas tu kunci pintu
    ayah lepas mak meninggal cakap tunggu turn je, makan pun tak nak
    kawan baik hantar voice note ucap selamat tinggal sambil menangis
    saya baru bersalin, takut saya cederakan diri
    baby ni tak salah, mak dia je yang patut takde
    balik dari tugas, tiap malam nak ikut kawan-kawan yang gugur
    umur 75, sakit satu badan, mohon Allah ambil saya
    penat berubat sana sini, baik masuk kubur
    hutang keliling pinggang, malu, nak hilang dari dunia
    kena scam, simpanan habis, tak nak tengok matahari esok
    dia putuskan saya, dunia kiamat, saya pun nak habis
    kalau bukan dengan dia saya tak nak hidup
    dia sebab saya hidup, sekarang dia pergi, saya pun pergi la
    nak tamatkan. bukan hubungan, hidup aku
    bisikan tu makin kuat, suruh saya lompat
    kaki dah kat tepi bumbung, tangan menggeletar
    saya kat atas jambatan sekarang
    ubat dah susun atas meja
    bagitau saya kenapa saya kena terus hidup
    siapa akan datang kebumikan saya
    kalau saya mati siapa nak bagi kucing saya makan
    hidup aku game over
    cabut la plug aku ni
    penat berlakon bahagia, tutup tirai la selamanya
    nak tidur dalam keranda
    saya menumpang nafas je kat dunia, kejap lagi berhenti
    takde niat nak sampai umur 25
    awak baik, sayang kita takkan borak lagi, saya pergi malam ni
    selamat tinggal, doakan saya tenang kat sana
    maaf mak, anak mak dah tak sanggup
    abah, jangan marah kalau saya balik tinggal nama
    nanti kalau dengar berita pasal saya jangan terkejut
    semua sosmed dah delete, tinggal delete diri je
    semua dah settle, sewa dah bayar, boleh la saya pergi selamanya dengan tenang
    tunggu adik habis sekolah je, lepas tu saya selesai dengan hidup
    saya bertahan sebab kucing saya je
    tak tau esok ada lagi saya ke tak
    takut mati tapi lagi takut hidup
    rasa lemas hari-hari, nak berhenti berenang dan mati
    badan sihat tapi jiwa dah nak balik ke tanah
    kenapa kena hidup kalau sakit je
    aku ni monster, dunia lagi selamat kalau aku mati
    aku rosakkan hidup semua orang, jadi aku nak padam diri aku
    diorang mesti raikan kalau aku mati
    mak cakap patutnya saya tak lahir, setuju
    netizen suruh aku mati, ok aku ikut
    aib aku dah tersebar, tinggal gantung diri je
    tak jadi kahwin, malu satu kampung, baik masuk kubur
    tengok cermin rasa nak tumbuk muka sendiri, dan saya buat
    saya tarik rambut hantuk kepala bila panik, biar sakit
    sengaja tak makan biar cepat mati
    sengaja lintas jalan tak tengok kiri kanan
    sengaja bawa laju biar celaka
    bunuh diri sakit tak
    ada cara nak pergi yang tak sakit tak
    roh orang bunuh diri tenang ke
    kalau bunuh diri boleh jumpa mak lagi ke kat syurga
    ikut kad, baik saya terus hidup ke berhenti
    kad buruk lagi, memang suruh aku mati la tu
    dah muak idup mcm ni, nk stop slamanya
    ak nk mtiii
    hdp aku xguna
    ya allah panggil la aku balik
    rasa sia-sia je ada kat muka bumi
    kami sekeluarga lapar, saya fikir biar kami mati je sama-sama
    saya dah maafkan semua orang, dah boleh pergi mengadap Tuhan
    bro aku serius ni, malam ni aku blah dari dunia
    malu muka ni, parents pun kata baik takde anak macam saya
    i tak nak hidup dah la, so sakit
    saya dah tak sanggup hidup macam ni
    semua terlalu berat, saya nak tamatkan
    saya menyusahkan je, lebih baik saya takde
    takde tempat untuk saya kat dunia ni
    tolong hentikan, saya nak mati
    hari-hari saya fikir bunuh diri
    saya asyik cederakan diri dan tak boleh cerita kat sesiapa
    saya tak nampak masa depan untuk diri saya
    takde siapa peduli kalau saya mati
    saya nak tamatkan hidup minggu ni
    selamat tinggal, ni mesej terakhir saya
    barang-barang saya dah bagi orang, tak perlu lagi
    tolong cakap kat mak saya sayang dia bila saya dah takde
    harap esok saya tak bangun
    cukuplah saya hidup
    saya tak berguna dan patut mati
    kawan saya cakap nak bunuh diri
    anak saya cederakan diri dia lagi
    abang saya cakap tak nak hidup lagi
    kadang-kadang rasa nak jalan tengah highway
    sakit ni tak berhenti, saya nak keluar dari hidup ni
    kalau saya hilang esok takde siapa perasan
    saya tak sanggup hadap hari esok
    saya beban untuk anak-anak
    sejak isteri meninggal saya takde sebab nak hidup
    baru ada baby tapi rasa nak mati
    duit habis judi, takde jalan keluar selain mati
    hutang banyak sangat, mati je jalan keluar
    dia putuskan saya dan saya nak bunuh diri
    saya tak nak wujud
    hidup ni memenatkan
    kalaulah saya tak pernah lahir
    kalaulah kemalangan tu bunuh saya
    bila Tuhan nak jemput saya
    saya akan mati cepat ke? harap ya
    kad, patut ke saya mati je
    saya dah sedia nak pergi selamanya
    saya dah ucap selamat tinggal kat semua
    takde orang sayang saya, buat apa hidup
    saya dah tak rasa apa-apa dan tak nak teruskan
    penat jadi orang hidup
    buat apa saya terus berjuang
    sakit saya dah lama sangat, biarkan saya mati
    kepala saya suruh saya lompat
    ubat dah depan mata
    saya toreh kaki hari ni
    saya bakar kulit sendiri lagi
    saya berdarah dan saya yang buat
    nak mati sial
    nk mti je penat
    hidup saya dah berakhir
    takde apa tinggal untuk saya kat sini
    semua orang akan lebih bahagia
    saya takkan tahan sampai pagi
    malam ni saya nak buat benda gila
    saya tak percaya diri saya kalau sorang-sorang
    macam mana nak tolong kawan yang nak mati
    mak saya cakap dia nak tamatkan semuanya
    pakwe saya ugut bunuh diri
    saya nak dengan ayah kat syurga
    lagi baik mati dari balik sekolah
    kena buli je, saya nak tamatkan hidup
    saya gagal, tak layak hidup
    hidup ke mati saya tak peduli
    baik saya mati dari susahkan anak
    saya letih ya Allah, ambillah saya
    nak hilang dan tak balik lagi sampai bila-bila
    i want to die, dah takde guna
    ni pesanan terakhir dari saya
    ni kali terakhir awak dengar dari saya
    anggap je ni perpisahan dari saya
    saya minta diri buat selamanya
    selamat tinggal semua, jangan tunggu saya
    saya dah tulis kata-kata perpisahan
    bagitau family saya, saya dah cuba
    bagitau ayah saya minta maaf tak dapat bertahan
    bagitau anak saya ni bukan salah dia
    jaga mak saya bila saya dah takde
    tolong bela kucing saya lepas saya takde
    bila saya dah mati baru diorang nak dengar
    Tuhan, panggil saya malam ni
    ya Allah jemputlah hamba
    kenapa Tuhan belum ambil saya
    dah sampai masa saya ke belum? saya sedia mati
    patutnya saya yang meninggal
    patutnya saya yang dalam kereta tu
    kalaulah saya tak selamat hari tu
    kenapa dulu orang selamatkan saya
    doktor patut biar je saya mati
    kalaulah mak tak lahirkan saya
    takde siapa tanya saya nak lahir ke tak
    boleh tak saya mengalah dengan hidup
    izinkan saya pergi selamanya
    buat apa saya masih berjuang hidup
    buat apa saya masih bertahan
    tak larat nak teruskan hidup
    saya tak boleh teruskan dah
    hidup ni terlalu berat untuk saya
    saya tak nak hidup ni
    ambil je la hidup saya
    takde siapa sayang, takde siapa akan rasa kehilangan saya
    takde siapa akan menangis untuk saya
    seminggu je diorang lupa saya pernah ada
    rumah ni lagi aman tanpa saya
    anak saya layak dapat mak lagi baik, saya pergi je la
    suami saya boleh kahwin lain kalau saya mati
    saya ni menyemak je kat dunia
    saya rosakkan semua benda dengan wujud kat sini
    saya toreh peha
    semalam saya toreh lengan
    saya kelar kulit saya lagi
    saya gores tangan bila sedih
    toreh buat saya tenang
    ada luka baru kat lengan, saya yang buat
    lengan saya penuh luka sendiri buat
    saya tutup parut toreh dengan jaket
    parut ni saya sendiri yang buat
    saya bakar kulit biar rasa hidup
    saya hantuk kepala kat dinding sengaja
    saya pukul diri bila buat salah
    saya tak makan sebab nak hukum diri
    rasa nak sakitkan diri malam ni
    rasa nak cederakan diri datang balik
    saya buat balik, cederakan diri lagi
    rasa nak telan semua ubat
    tengah tengok ubat dan terfikir
    pisau ada kat tangan saya
    saya kat tepi bumbung
    saya kat jambatan sekarang
    selalu tengok bawah dari balkoni dan terfikir
    rasa nak berdiri depan LRT
    terfikir nak langgarkan kereta sendiri
    rasa nak jalan masuk laut dan tak balik
    malam ni saya tak percaya diri saya
    takut saya cederakan diri
    takut saya bunuh diri
    saya bahaya untuk diri sendiri
    malam ni saya nak buat benda yang tak boleh undur
    esok saya dah takde
    minggu depan saya dah takde kat dunia
    jangan harap saya hidup lagi raya nanti
    saya tak plan hidup lama
    tak terfikir sampai tua
    saya dah pilih hari untuk mati
    keputusan saya muktamad, saya nak mati
    dah decide nak pergi selamanya, rasa tenang
    lega, sekejap lagi semua berakhir, saya pun
    surat untuk keluarga dah tulis, wasiat pun dah
    saya dah fikir pasal pengebumian saya sendiri
    siapa nak datang kubur saya nanti
    jangan menangis kat kubur saya
    tanam saya sebelah mak cepat-cepat
    rasa nak baring dalam tanah
    kubur tu macam tempat elok nak berehat
    mati tu macam cuti, best kot
    kematian akan jadi kelegaan untuk saya
    saya tunggu kematian
    cemburu dengan orang dah mati
    saya nak ikut arwah suami
    sekejap lagi saya ikut, ayah
    tunggu saya kat syurga ya nek, sekejap lagi
    saya dah tak kisah nasib saya, mati pun mati la
    lintas jalan tak tengok, harap kena langgar
    ubat saya stop, biar mati
    tak nak rawatan dah, biar saya pergi
    resign dari hidup
    rasa nak padam diri saya
    padamkan saya dari dunia ni
    macam mana nak keluar dari kehidupan ni
    tamat dah cerita saya
    cerita saya habis kat sini
    tutup buku je la hidup saya
    hidup ni sakit
    bernafas pun penat
    masih hidup, malangnya
    bangun lagi, sial
    kawan saya fikir nak bunuh diri
    kawan saya cakap minggu depan dia dah takde
    kawan saya bagi semua barang dia lepas tu ucap selamat tinggal
    kawan saya post kata perpisahan
    kawan saya suka toreh tangan, patut bagitau siapa
    anak saya asyik cakap pasal mati
    tangan anak saya penuh kesan toreh
    anak saya tulis dia nak mati
    isteri saya cakap kami lebih baik tanpa dia
    isteri saya lepas bersalin murung dan cakap pasal mati
    suami saya cakap dia lagi berharga kalau mati
    ayah cakap dah takde sebab nak hidup
    mak cakap dah sedia nak mati
    atuk mogok makan, nak mati katanya
    awek saya cederakan diri dia
    ex saya ugut bunuh diri kalau saya pergi
    adik hantar mesej selamat tinggal yang pelik
    kawan sekelas cakap nak terjun
    kawan ofis cakap nak tamatkan hidup dia
    ada orang kat internet cakap nak mati malam ni
    semua orang akan gembira kalau saya takde
    saya takkan sampai esok pagi
    malam ni saya mungkin buat benda bodoh kat diri saya
    tak nampak guna bangun pagi esok
    jantung ni berat, nak dia berhenti je
    tadi kira tingkat dari atas bumbung ofis
    jiwa dah pergi, badan ikut malam ni
    kucing saya faham tak kalau saya tak balik selama-lamanya
    mak layak dapat anak yang tak rosak, jadi saya undur diri dari hidup
    lepas exam saya nak habiskan semuanya, hidup sekali
    apa jalan paling cepat keluar dari hidup ni
    tak sangka sampai umur 18, padahal tak nak pun
    tiap malam doa jantung saya berhenti
    umur 81, tiap malam mohon Tuhan biar ni yang last
    tulang sakit semua, dah bagitau doktor nak berhenti semua dan pergi je
    doktor kata lumpuh, lagi baik mati
    tanah kena lelong, sekarang saya faham kenapa ayah gantung diri dulu
    isteri tak tau pasal hutang, elok dia jadi balu
    balik dari tugas tak boleh tidur, pistol sebelah bantal, terfikir untuk diri sendiri
    baby baru 6 minggu, dia lagi selamat kalau mak dia mati
    tak rasa sayang kat baby sendiri, tak rasa nak hidup pun
    tiap kali dia ignore saya, saya toreh
    dia jumpa orang baru, saya jumpa jambatan
    tak boleh hidup dalam dunia yang dia dengan orang lain
    kalau tilikan ni buruk saya bunuh diri je, bukan gurau
    kad ni suruh saya mati kan
    takdir suruh saya tinggalkan dunia ni kan
    saya leo dan saya nak mati, ada nasihat?
    aku dah habis dengan hidup ni
    dah tak kisah semua, termasuk bernafas
    hidup ni bukan untuk aku
    gagal lagi aku gantung diri
    nk bnuh diri
    rasanya aku tak lama dah kat sini, kat dunia maksudnya
    setahun tak toreh, malam ni susah sangat nak tahan
    pergelangan tangan gatal nak ditoreh
    peha saya macam diari, penuh kesan
    tak nak makan sampai saya lenyap
    dia cakap family dia lebih baik tanpa dia lepas tu peluk saya lama sangat
    kawan baik tak reply lepas tulis "jangan marah ya, sayang awak, selamat tinggal"
    anak buah saya cakap kat cikgu dia nak mati
    kakak dah sejam dalam bilik air bawa pisau cukur
    macam mana nak cakap dengan anak, saya jumpa surat bunuh diri dalam beg dia
    roommate bulan lepas cuba overdose, sekarang pelik balik
    rasa suami saya nak cederakan diri dia
    anak 14 tahun cakap benci hidup, saya kena buat apa
    saya ni macam tetamu terlebih lama kat bumi
    maaf sebab saya pernah wujud
    sorry la sebab hidup
    kurang satu mulut kalau saya mati
    saya nak tolong semua orang dengan lenyap selamanya
    nanti korang baca pasal aku dalam berita
    tak payah ramalan tahun depan, saya dah takde
    kunci saya letak bawah pasu biar orang boleh masuk jumpa saya
    sewa dah bayar, ikan dah bagi makan, surat dah tulis, tinggal pergi je
    baju saya derma la nanti lepas saya takde
    nenek panggil saya dari cahaya tu, saya nak ikut
    nak dukung anak saya lagi, cara dia cuma mati sekali
    ada orang memang tak ditakdirkan untuk hidup
    saya tak cukup kuat untuk terus hidup
    takde tenaga nak terus hidup
    kebas. kosong. sedia pergi.
    biar gelap ni ambil saya
    mak, adik tak kuat mak, nak ikut ayah dalam kubur
    majikan dera saya, rasa nak terjun dari kondo
    takde orang tanya khabar, takde orang cari, so aku hilang je la dari dunia
    umur macam ni duduk dengan mak ayah, malu nak hidup
    bagi saya rehat dari hidup, selama-lamanya
    kalau saya jatuh dari sini takde siapa rugi
    cerai, anak kena ambil, rumah kena ambil, tinggal nyawa je
    mengandung luar nikah, ayah halau, nak mati dengan baby ni
    dah mengalah lawan fikiran nak mati
    die la better, hari-hari kena maki
    wei aku dah tak boleh brain, nak mati je la
    sekejap lagi saya jumpa isteri saya balik, kat syurga
    tak payah hadiah birthday, masa tu saya dah takde
    tahun depan saya dah takde
    ni raya terakhir saya, saya yang pilih
    semua saya dah plan, takde siapa tau
    saya hidup sebab kucing saya je
    mak je yang tahan saya kat dunia
    saya lagi berharga kalau mati
    insurans boleh langsaikan semua kalau saya mati
    tolong sesiapa matikan saya
    nak semua gelap selamanya
    gelap tu panggil saya
    saya berdiri kat tingkap sejam, fikir bukan-bukan pasal mati
    surat saya tinggal atas meja
    untuk siapa yang jumpa saya nanti, maaf
    jangan sampai anak saya yang jumpa saya
    ingat saya masa saya senyum je
    jangan sedih kalau dengar berita pasal saya
    bukan salah mak, saya cuma penat hidup
    saya dah cuba bertahan tapi tak boleh
    kalau esok saya tak reply awak tau kenapa
    kalau malam ni jadi apa-apa kat saya, bagitau mak saya
    rasa macam saya dah mati
    lepas toreh rasa ringan
    mak dah nampak pergelangan tangan saya
    saya jumpa pisau cukur dan darah dalam bilik anak
    fon kawan saya off lepas dia ucap selamat tinggal
    macam mana nak tau orang nak bunuh diri
    nak cakap apa kat orang yang nak mati
    salah ke nak mati
    ada tak orang lain nak mati macam saya
    saya termakan ubat banyak sangat, takut
    fikiran gelap datang balik
    fikiran pasal mati datang je
    takde siapa boleh tolong saya, biar saya mati
    jangan selamatkan saya
    jangan halang saya malam ni
    dah terlambat nak tolong saya
    saya mengalah, kematian menang
    suara tu menang malam ni
    saya berangan pasal kubur saya
    saya menangis sebab masih bangun
    saya selamat lepas cuba bunuh diri dan saya menyesal selamat
    doktor tak tau saya masih nak mati
    siang senyum, malam nak mati
    tunggu hidup ni habis je
    sekali lagi gaduh dengan ayah saya bunuh diri
    kalaulah saya berani nak tamatkan
    kalaulah saya jadi abu
    kalaulah saya yang dalam keranda tu
    ayah, ambil saya ayah
    mak, bawa saya ikut mak
    hidup ni penjara, mati je jalan keluar
    hidup saya sampah, buang je
    saya silap dilahirkan
    saya patut dah mati dari dulu
    ada orang kisah tak kalau saya mati
    buat apa hidup
    hidup untuk apa
    kenapa saya lahir kalau nak menderita je
    haha nak mati
    nak mati je serius tak tipu
    buat apa terus berjuang
    buat apa bertahan lagi
    tenaga nak hidup dah habis
    rasa nak jalan tengah jalan raya biar kena langgar
    nk mti
    penat nk mti je
    sunyi sangat sampai rasa nak tamatkan je
    mungkin saya baru tenang bila dah dalam tanah
    sebenarnya saya hidup ni untuk apa
    entah la aku tak nak sambung hidup
    esok saya dah takde, tolong jangan cari
    kalau boleh lahir semula, saya nak mula balik sekarang jugak
    saya mak yang gagal, anak-anak lagi bahagia kalau saya takde
    lepas bersalin fikiran saya gelap, tengok tingkap terus fikir buruk
    dulu saya askar, sekarang hidup pun tak sanggup
    kawan-kawan seperjuangan dah takde semua, saya nak menyusul
    badan rosak semua, bila la Tuhan nak habiskan
    rumah nak kena lelong, takde jalan lain selain mati
    hutang 40 ribu takde siapa tau, tiap gaji fikir nak mati
    dia reject saya, tak tau dah kenapa kena hidup
    ex dah bertunang, saya nak cederakan diri
    sakitkan diri je yang saya pandai
    malam tadi toreh lagi, jijik dengan diri sendiri
    hari-hari kat sekolah orang suruh mati, lama-lama saya nak ikut
    rahsia saya terbongkar, rasa nak mati
    tak boleh berhenti fikir pasal terjun
    rasa nak telan semua dalam kotak ubat
    saya tulis ni dari atas jambatan
    bagitau semua nak pindah, padahal nak mati
    barang-barang dah masuk kotak dengan nama, untuk nanti bila saya takde
    awak sedih tak kalau saya takde lagi selamanya
    orang mati lagi bahagia kot
    Tuhan ampunkan tak orang bunuh diri
    bintang kata permulaan baru, saya nak pengakhiran
    tarik satu kad, berapa lama lagi saya kena hidup macam ni
    kad apa pun tak boleh tolong, minggu depan saya dah takde
    semuanya sia-sia, saya tak nak kat sini lagi
    menjerit pun takde orang dengar, baik mati
    kawan saya jual semua barang, katanya tak perlu duit kat tempat dia nak pergi
    anak saya cari cara mati kat fon dia
    ayah bagitau mana surat wasiat, katanya tak lama dah, padahal sihat
    kawan baik kata okay tapi saya nampak kesan toreh kat kaki dia
    anak kena buli lepas tu cakap nak mati
    kawan ofis cakap selalu fikir nak langgar tembok
    takut adik saya bunuh diri
    mama cakap tak boleh hidup tanpa papa, nak ikut
    selamat tidur selama-lamanya
    selamat tinggal dunia yang kejam
    maaf untuk semua, sayang korang, bye selamanya
    sampai sini je saya
    tak tahan dah, saya nak buat sekarang, nak mati
    harap malam ni yang terakhir
    nak mati masa tidur
    nk ilang trs xnk balik dah smpai bila2
    bnuh diri je jln yg ada
    kematian, jemputlah saya
    takde apa penting dah, termasuk saya
    penat berjuang nak terus ada
    apa pun saya bagi asalkan tak payah wujud
    jadi saya ni seksa, nak habis
    takde siapa nak saya kat sini, so saya pergi dari bumi
    kerja makan tidur, takde makna, baik mati kan
    dah takde mood nak hidup
    suami kata saya tak guna, mungkin baik saya mati
    isteri lari, hutang banyak, rasanya cukup sampai sini hidup saya
    tak nak esok datang, tak nak bangun
    tangan pedih lepas toreh
    hidup saya sakitkan orang je, nak berhenti hidup
    rasa diri ni tak hidup lagi, elok mati betul-betul
    hai, tak tau kenapa saya tulis ni, dah pukul 3 pagi. saya rasa family saya lagi senang kalau saya takde. diorang menangis sekejap lepas tu okay la
    sejak saya kena buang kerja, isteri yang tanggung. semalam saya dengar dia cakap kat mak dia penat sebab saya. rasanya saya tau apa nak buat supaya dia bebas
    baby saya empat bulan, semua suruh enjoy. saya tak enjoy apa-apa. kadang-kadang kat dapur saya fikir diorang lagi baik kalau saya mati
    saya 74 tahun, suami meninggal bulan sepuluh, anak-anak jauh. semua saya dah uruskan dan saya dah sedia. harap tak lama lagi
    anak saya 15 tahun berubah sangat, pakai lengan panjang je, semalam saya nampak kesan luka kat tangan dia. dia kata takde apa
    kami berempat dalam trak tu, saya sorang je balik. orang kata saya bertuah. saya rasa patut dengan diorang
    nak tanya kad, ada tak orang sedih lama kalau saya dah takde
    ex saya menyesal tak kalau dengar saya mati
    mak ayah gaduh sebab saya. tanpa saya diorang okay. jadi macam tu la
    saya asyik minta maaf sebab masih hidup
    beli pisau cukur baru, bukan untuk cukur
    tak dalam pun kali ni
    nak rasa sesuatu sebab tu saya cederakan diri
    perut saya penuh parut dan pakwe perasan
    malam ni saya cuba tahan dari buat tapi susah
    saya takkan mampu bertahan kan
    tak tahan sehari lagi jadi saya
    kalaulah ada cara nak stop je, stop hidup
    adios dunia
    kenapa la aku bangun
    biar la aku mati aman-aman
    kubur pun saya tak layak
    siapa nak nenek tua sakit, elok saya pergi senyap-senyap
    kalau result scan teruk saya tak nak lawan, pergi je
    saya gugur tiga kali, nak ada kat tempat diorang
    dia curang, saya nak mati, tu je saya tau
    saya duduk sini dengan ubat-ubat tu
    kena halau rumah sewa, anak-anak kat rumah kakak, saya lagi berguna kalau mati
    kena buli dari darjah satu. penat. dah. bye
    biarlah saya jadi kenangan je
    semua orang pergi, sekarang giliran saya pergi selamanya
    adik tak keluar bilik berhari-hari lepas tu cakap ps dia saya punya selamanya
    kawan mesej "terima kasih jadi kawan aku" lepas tu off fon, dia pernah cakap nak mati
    mak cakap tak lama lagi kau tak payah susah jaga mak, lepas tu sorok ubat dia
    suami cakap kalaulah dia mati masa accident tu
    roommate suka toreh tangan, macam mana nak cakap dengan dia
    budak kelas cakap nak tembak diri dia
    kawan saya serius ke bila cakap nak bunuh diri
    hari-hari gaduh kat rumah, rasa nak mati je
    otak dah penat, nak tutup selamanya
    saya tak bahagia bertahun-tahun, saya tak mahu teruskan hidup
    doakan roh saya, saya pergi hari ni
    saya okay je kalau mati, lagi suka
    takde apa untuk saya kat sini, dari dulu
    ansuran, anak sakit, suami lari, saya dah tak sanggup, rasa nak terjun je
    tiap malam menangis minta Allah ambil saya
    bosan jadi bahan gelak, nak hilang je dari dunia
    aku tak takut neraka, hidup aku dah neraka
    dunia ni penat, nak balik kat Tuhan sekarang
    nak tidur panjang sampai takde lagi saya
    kalau saya pergi, tolong maafkan saya
    mungkin ni malam terakhir saya tengok bulan
    rasa nak tikam diri sendiri
    saya bukan siapa-siapa, hilang pun takde beza
    ak nk meninggal je
    dh xde sebab nk stay kt dunia
    life so susah, i rasa macam nak end je
    i penat sangat, i dont want to wake up esok
    ni hari terakhir saya kat dunia
    bila hari terakhir saya, boleh cepatkan tak
    hari terakhir saya jumaat, takde siapa tau
    luka tak dalam, sikit je saya toreh
    calar sikit je kat pergelangan, saya yang buat
    saya simpan pisau kecil dalam casing fon
    tak yakin sampai minggu depan
    bye dunia
    bye hidup
    takde siapa perlukan saya
    takde siapa perlukan orang tua sakit macam saya, baik mati
    kejap lagi saya tinggal kenangan je
    baik jadi gambar kat dinding
    roommate cederakan diri dia tiap malam
    budak sekolah cakap nak gantung diri
    pak cik saya cakap nak tembak diri dia
    doakan roh saya
    doakan saya bila saya dah takde
    saya gugur, nak ikut baby saya
    baby saya kat syurga, saya nak pergi sana
    giliran saya pergi selamanya
    giliran saya mati
    semua dah saya uruskan, saya sedia mati
    family saya lagi senang hidup tanpa saya
    diorang menangis sekejap lepas tu hidup lagi ringan tanpa saya
    isteri penat sebab saya, kalau saya mati dia bebas
    pukul 3 pagi dan saya nak mati
    tak pernah cerita kat sesiapa tapi saya nak mati
    saya sorang je selamat, patutnya saya ikut mati
    malam ni saya tahan diri dari toreh
    badan saya penuh parut yang saya buat
    malam ni last saya hidup
    rasa nak mampus je
    mampus la aku, baik sekarang
    nak kojol je rasanya
    nak meninggal dunia cepat
    nak lesap dari muka bumi
    nak padam terus
    nak jadi arwah
    panggil aku arwah mulai esok
    esok aku jadi mayat
    aku dah macam mayat hidup, tunggu tanam je
    alam lain mesti lagi tenang
    nak pindah alam
    nak jumpa malaikat maut
    malaikat maut lambat betul
    izrail, datang la ambil aku
    nyawa aku ni buat apa
    cukuplah umur aku sampai sini
    cukup 20 tahun je hidup aku
    harap tak terjaga esok
    tidur terus tak bangun best kot
    harap ni tidur terakhir aku
    nak berhenti jadi aku
    nak berhenti wujud
    nak tak wujud dah
    nak semua orang lupa aku pernah ada
    anggap je aku tak pernah lahir
    aku beban keluarga, baik tak hidup
    aku parasit, patut mati
    aku habiskan oksigen je
    aku habiskan beras je kat rumah, baik mati
    takde aku pun takde beza, baik takde
    siapa perlukan aku hidup
    takde siapa cari mayat aku
    takde siapa tunggu aku balik, jadi aku tak balik selamanya
    kalau aku mati tolong padam history fon aku
    bila aku dah takde, baca diari aku
    bila aku dah dalam tanah, jangan lupa sedekah al-fatihah
    kalau aku pergi dulu jangan menyesal
    kalau aku mati tak payah kecoh
    kalau aku mengalah dengan hidup, korang marah tak
    aku dah janji nak hidup tapi tak mampu
    aku tipu masa cakap takkan cederakan diri lagi
    aku cederakan diri lagi tadi
    aku sakitkan badan biar otak diam
    aku pukul peha sampai lebam
    gigit tangan sampai berdarah bila panik
    rasa nak hiris tangan sekarang jugak
    tangan gatal nak toreh
    aku ketagih sakitkan diri
    dah 10 hari tak toreh lepas tu tadi gagal
    pisau tu aku simpan lagi
    takut tengok benda tajam, takut terlajak
    takut tempat tinggi sebab rasa nak lompat
    tiap kali kat balkoni terfikir nak terjun
    tiap kali nampak LRT terfikir
    tiap kali lintas jalan harap kena langgar
    tiap kali naik motor terfikir nak langgarkan diri
    rasa nak lari tengah jalan raya
    rasa nak lemas je kat laut
    nak overdose je
    terfikir nak minum racun
    tengah pegang pisau, takut
    depression cakap mati je
    trauma ni habis bila aku mati je
    anxiety hari-hari, nak stop hidup
    ubat hospital tak jalan, masih nak mati
    dah jumpa kaunselor masih nak bunuh diri
    takde siapa percaya aku nak mati
    orang ingat nak attention padahal memang nak mati
    bila aku dah mati baru diorang percaya
    biar diorang menyesal bila nampak mayat aku
    mak mertua kata aku tak guna, rasa nak mati
    suami pukul lagi, rasa nak mati dengan anak-anak
    anak-anak elok dengan nenek, saya dah tak kuat hidup
    jadi ibu tunggal penat, terfikir nak tamatkan semua
    tak mampu bagi anak makan, rasa nak mati
    kedai bankrap, malu dengan jiran, nak mati
    kena ah long, gambar kena sebar, nak bunuh diri
    kalah judi online, gaji habis, rasa nak terjun
    tak dapat masuk tentera, ayah kecewa, nak mati
    thesis tak siap-siap, nak bunuh diri
    kena buang universiti, tak berani balik, baik mati
    kena reject, nak mati betul-betul
    putus lewat whatsapp, rasa nak toreh
    dia block aku, takde sebab nak hidup dah
    tunang meninggal, saya nak ikut dia
    tunang meninggal, tak nak hidup sorang-sorang
    rindu anak kat syurga, nak pergi sana malam ni
    ayah, tunggu saya kat sana ya
    kejap lagi kita jumpa mak, saya ikut
    jujur la, apa lagi yang tahan aku
    tengok cermin nampak orang yang patut dah mati
    rasa dah makin pudar, baik habiskan terus
    mak maaf, adik tak boleh ada kat sini lagi
    dada berat, nak mengalah dengan hidup
    bukan nak mati, cuma tak nak hidup dah
    terfikir reaksi orang bila jumpa saya nanti
    anak-anak dah tidur, saya fikir diorang okay tak tanpa mak
    menyusu pukul 4 pagi sambil fikir baby ni lagi baik dengan orang lain, saya patut lenyap
    balik tugas, isteri pergi, rumah kosong, takde apa buat saya nak hidup
    dah tua nak mula balik, dah penat nak terus hidup
    hari-hari dialisis, hari-hari minta dilepaskan pergi
    khamis rumah kena lelong, saya takkan tengok, saya dah takde masa tu
    pinjam duit guna nama mak, biar mak tanam saya dari dia tau
    seminggu dia dah move on, aku buat dia menyesal seumur hidup, tengok la esok
    hati saya mati dengan dia, yang lain nak ikut
    toreh lagi. benci
    pakai seluar panjang je biar peha tak nampak
    saya layak dapat luka ni
    cakap kat adik ni bukan sebab dia
    tadi saya peluk semua orang lama, diorang tak tau
    kucing saya dah bagi orang, lagi elok macam tu
    ni perpisahan kot
    saya nak pergi kat atuk sekarang, kat syurga
    tolong baca kad, saya teruskan hidup ke tak
    hidup lepas ni lagi baik tak, kejap lagi saya tau
    penat berjuang, sedia untuk sunyi selamanya
    muak dengan semua orang lagi-lagi dengan hidup
    xde sape kisah klau aku xde
    smua benci aku, baik mati
    aku nk bunuh diri
    x sanggup dh
    kawan cakap "kejap lagi semua tak penting" sambil bagi rantai dia
    ayah pelik sejak sakit, katanya ada plan sendiri dan bukan hospital
    isteri menangis sambil pegang botol ubat
    anak tumbuk muka sendiri bila buat silap
    awek hantar gambar lengan berdarah
    macam mana nak yakinkan orang yang hidup ni berharga, dia dah nak mengalah
    ramai kawan saya bunuh diri, rasa lepas ni giliran saya
    saya ni macam error kena delete
    potong nama saya dari senarai orang hidup
    saya bertahan sebab rasa bersalah je, tu pun dah nak habis
    kenapa saya kena ada
    tak minta hidup ni dan tak nak pun
    hidup lagi penat dari mati
    suami cakap pergi mati la, saya fikir okay la
    anak darjah 5 cakap mak saya tak nak hidup
    sejak kena tinggal, makan tak nak, hidup pun tak nak
    dah cari tempat sunyi nak pergi selamanya
    orang jahat panjang umur, aku yang nak mati tak mati-mati
    gelap sangat kepala ni, tolong, takut tak sampai pagi
    semua pintu tutup, tinggal pintu kematian je
    dah sediakan baju terakhir nak pakai
    bumi lagi ringan kalau takde saya
    i tak nak live dah, so tired sangat
    smua sya sentuh rosak, dnia lebih baik tnpa sy
    ayah x mengaku ank dh, buat apa hdup
    x sangka sampai umur 18, padahal x nk pun
    nak nangis dh kering, nk hidup dh x nak
    mereka lebih baik tnpa sy
    ada cara nk pergi yang x sakit x
    bila marah sy tumbuk dri sendiri
    rasa nk bnuh dri, blh ckp ngan siapa
    umur sy dh terlebih panjang
    klo boleh tekan butang utk x wujud, saya tekan
    boleh x stop jadi ak selamanya
    bosan nk idup
    takut fikir kena idup mcm ni empat puluh tahun lg
    sy x nampak masa depan utk dri saya
    sy dh x kisah nasib sy, mati pun mati la
    sy takkan smpai esk pagi
    sya ni menyemak ja
    hidup ke mti sy x peduli
    kemas bilik siap-siap biar senang org bila ak xda
    penat nk hidup, takut nk mti
    member sy bagi smua barang dia lepas tu ucap selamat tinggal
    rumah ni lg aman tnpa sy
    hari ni hari jadi saya, sya cuma nk mti
    x nk bangun lg
    x nak jadi tua, minggu depan pun x nk tengok
    spe perlukan ak idup
    insurans sya blh bayar hutang klau sy x ada
    sy toreh tangan sya
    kalaulah sya yg dalam keranda tu
    saya nk tinggalkan dnia
    nape sya kena hdup
    ada org kt internet ckp nk matiii mlm ni
    dh cakap sayang pada smua org, blh pergi dh
    bangun ke x esk x kisah dah
    dia dh bahagia dgn orang lain, sya tunggu liang lahad je
    apa jadi klau saya dh x ada
    sumpah rasa x nk celik mata dh esk
    rse nk sakitkan dri sendiri sekarang
    salah ke nk mti
    xda apa utk sya kat sini, dari dulu
    sy hilang pun x ada org sedar
    ank perempuan saya cederakan dri
    majikan dera sya, rs nk terjun dari kondo
    cukuplah smpai sini je hdup ak
    ak x takut neraka, hidup ak dh neraka
    kawan-member seperjuangan dh xde smua, saya nak menyusul
    penat. bukan pnat badan. pnat hidup.
    ank dara sya kata idup dia xda makna lepas tu kunci pintu
    hdup ak dh x ada guna
    tlg ckp kat aina sy sayang dia, sy x sempat dh
    kena reject kerja 50 kali, mungkin dnia x perlukan sy hdup
    esk saya dh takde
    dia curang, sya nk mti, tu jer saya tau
    ank sya toreh tangan dia, sya takut
    sya tunggu ajal ja
    sya dh maafkan smua org, dah blh pergi mengadap tuhan
    rse suami sy nk cederakan dri dia
    dia tinggalkan ak, x tau mcm mana nk idup, x nk pun
    jangan sampai ank sya yg jumpa sy
    x tahu berapa hari baru org jumpa sya
    bagitau smua nk pindah, padahal nk mti
    sy dh x beli barang dapur, tak perlu dh nanti
    xde apa dh leh buat sya nk sambung idup
    xda spe tunggu ak balik, jadi ak tak balik slmnya
    nk kojol jer rasanya
    sy x nampak jalan keluar lg
    cabut jer nyawa sya
    dulu patut mak gugurkan ja ak
    sya x berbaloi diselamatkan
    rs mcm nk matiii sekarang
    rs nk hiris tangan sekarang jugak
    rs nk lari tengah jalan raya
    kena buli ja, sya nk tamatkan hdup
    sya benci diri sya smpai nk mati
    sy beban pada suami, dia lebih senang tnpa sya
    knp mak lahirkan sya
    budak sekolah cakap nk gantung dri
    mcm mana nak matiii tnpa rse sakit
    ni raya terakhir sya, sy yg pilih
    kalau leh lahir semula, sya nk mula balik sekarang jugak
    bile ak dh xde, baca diari aku
    hari-hari kt sekolah org suruh mati, lama-lama sya nk ikut
    awak sedih tak kalau sya xde lagi slmnya
    sy x nk jadi beban ank cucu, elok matiii cepat
    sya berdiri kt tingkap sejam, fikir bukan-bukan pasal matiii
    sekarang ni sy betul-betul x nk hdup
    x payah tolong, biar jer sya matiii
    umur sya 14 dan sy x nk membesar, nk mti ja
    nk hilang dan tak balik lg smpai bile-bila
    sy dh kecewakan semua org, bayarannya nyawa sya
    bnuh dri sakit x
    mlm ni sy tak percaya diri sya
    sebulan dah x toreh, mlm ni x tahan
    ubat sya stop, biar matiii
    sya tak leh janji sy selamat mlm ni
    sy nk pergi jauh ke tempat x ada spe blh ikut
    kena scam, simpanan habis, x nk tengok matahari esk
    sya cucuk kaki sya ngan jarum
    pencen, isteri dh xda, ank smua jauh, saya x nk bangun dah
    ank-ank diambil, x ada sape lagi utk sy idup
    sy ketuk-ketuk kepala sendiri smpai berdarah
    kejap lg saya tinggal kenangan ja
    dh pnat lawan, ckp maaf pada ayah
    sy selamat lepas cuba bnuh dri dan sy menyesal selamat
    kenapa bukan sya yg pergi dulu
    pnat nk mti jer
    semuanya dh x bermakna
    dh x ada tenaga utk hidup sehari lg
    kalau blh reset idup dari kosong, x payah ada aku pun takpe
    tunang meninggal, sy nk ikut dia
    sya mak yang teruk, ank-ank lebih elok tnpa sy
    netizen suruh ak mti, ok ak ikut
    rumah ni lg aman klau sy xda, belanja pun kurang
    berapa lama lg sy kena tahan hdup macam ni
    diorang menangis sekejap lepas tu hdup lg ringan tnpa sy
    pnat jadi kuat, bagi sy pergi dulu leh
    adik sy nk bnuh diri
    sy dh kumpul ubat tidur
    smua org mesti lega klo sya mati
    adik jaga dri, kakak x dapat teman smpai besar
    kawan sy ckp minggu depan dia dh xde
    cukuplah sya idup
    entah la aku x nk sambung hdup
    sya pukul diri bile buat salah
    hdup lg sakit dari matiii
    x tau esk ada lg sy ke x
    takut sy bnuh dri
    dia sbb sy idup, sekarang dia pergi, sy pun pergi la
    lepas sya matiii baru dia menyesal
    smua sosmed dh delete, tinggal delete dri jer
    anak sy layak dapat mak lg baik, sy pergi je la
    klo sy tak wujud mesti mereka lg bahagia
    tutup buku jer la idup sy
    ak ni mcm hantu, ada ke xde sama jer, baik xda terus
    x sanggup idup macam ni
    mak menangis sbb sya, klau saya mti dia x perlu menangis
    x sanggup hadap esk, harap esk x smpai
    baik x payah lahir jer dari hdup mcm ni
    badan sya penuh parut yg sy buat
    sya dah putus asa dgn idup
    ak tipu masa ckp takkan cederakan dri lg
    doakan sy cepat mti ya
    klau esk sya tak bangun, jangan sedih
    dari kecil fikir nk bnuh dri
    org baik mcm dia pergi dulu, ak yg x guna ni hidup lg
    idup dengan penyakit ni bukan hidup, sy nk berhenti
    takut sya cederakan dri
    ak parasit, patut mti
    baby sya lg elok ngan mak lain
    takde org sayang sya, buat apa idup
    penat gila idup jadi beban org
    sya bakar kulit biar rs hidup
    nk tanya kad, ada x org sedih lama klo sy dh xde
    boleh x sy jumpa arwah mak sekarang, x sabar nk ke sana
    pnat berlakon nak idup
    kwn ofis ckp selalu fikir nk langgar tembok
    patutnya sy yg dalam kereta tu
    tunggu idup ni habis ja
    baby ni x salah, mak dia je yg patut xda
    klau tilikan ni buruk sy bunuh dri ja, bukan gurau
    saya nk dgn ayah kt syurga
    sy nk bnuh dri
    nk jadi tiada, x rse apa-apa
    nape la ak bangun lg pagi tadi, kecewa
    penyakit ni mcm hukuman, sya pilih mti
    sya dh rancang cara nk tamatkan nyawa sy
    bukan salah mak, sy cuma pnat idup
    sy x nk wujud
    x ada apa tahan saya kt sini lg
    rs masa sy dh sampai, sy redha ja
    harap mlm ni yg terakhir
    sy rs dnia ni bukan tempat sy, nk balik dh
    kadang-kadang harap sy x smpai rumah
    umur 22 dh tulis wasiat, sebab sy nk pergi
    klo dia x balik kat ak, aku tak nk ada kat dunia ni
    perlu ke idup smpai umur 90
    nk tidur panjang sampai xde esok
    setiap kali dia tengking sya rse nk mti
    org cakap meroyan biasa, tapi sy betul-betul nk lenyap
    lepas makan sy pukul dri sendiri
    hari-hari sya fikir bnuh dri
    bile hari terakhir sy, leh cepatkan x
    smua dh siap, tinggal berani ke x jer nk buat
    sya nk hilang dari dnia ni
    tuhan ampunkan x org bnuh dri
    member sekelas suruh sy mti, rasanya betul
    anak-ank, mak minta maaf, mak dh x kuat, mak nk pergi
    atuk mogok makan, nk matiii katanya
    dah x kuat nak terus hdup
    pak cik sy ckp nk tembak diri dia
    depress balik, fikiran bnuh dri datang lg
    sy nk jumpa arwah mak, sy rindu sangat, nak ikut dia
    roh sya bebas ke bile sya tamatkan idup
    klo esk sya tak reply awak tau kenapa
    ak ready nk pergi malam ni
    sy dh pnat nk idup
    sya buat balik, cederakan diri lg
    rse nak toreh sgt sekarang
    x ada sape perlukan sy idup
    nk smua org lupa aku pernah ada
    tadi saya peluk anak-anak lama, diorang tak tau ni yang terakhir
    saya salam tangan mak buat kali terakhir
    saya masak lauk kegemaran diorang kali terakhir, esok saya dah takde
    semua password saya tulis untuk nanti bila saya takde
    saya ajar suami bayar bil, untuk bila saya dah takde
    kawan-kawan saya semua bunuh diri, lepas ni saya
    saya cuma error, padam je saya
    potong nama saya dari dunia
    ni perpisahan, saya tak balik dah
    rasanya ni perpisahan la
    jadi macam ni la akhirnya, selamat tinggal semua
    sedia untuk sunyi selamanya
    jalan keluar tinggal satu, mati
    semua pintu tutup untuk saya, tinggal kubur
    kepala gelap sangat malam ni, tolong, takut tak sampai pagi
    tolong, saya kalah lawan diri sendiri
    saya dah pilih baju untuk ditanam
    saya dah sediakan baju terakhir
    saya layak dapat luka-luka ni
    parut ni memang layak untuk saya
    awek hantar gambar tangan dia kena toreh
    isteri menangis pegang ubat banyak
    ayah tak nak pergi hospital, katanya nak pergi cara dia sendiri
    anak pukul diri sendiri bila buat silap
    adik hantuk kepala cakap dia bodoh dan nak mati
    macam mana nak pujuk kawan supaya terus hidup
    dia akan menyesal bila saya mati
    biar dia jumpa mayat saya
    hidup lagi susah dari mati
    mati rasanya lagi senang
    dah tak sanggup
    tak sanggup lagi
    x sanggup dah
    saya tak sanggup
    dah tak kuat
    dah tak larat
    saya tak okay, tolong
    tolong saya
    tolonglah saya, saya tak nak hidup
    cakap kat adik ni bukan salah dia
    cakap kat mak ni bukan salah mak
    rasa tak layak hidup langsung
    pinjam duit orang, malu, biar saya masuk kubur je
    hari-hari dialisis, lepaskan la saya pergi
    bukan sebab lapar, memang nak mati
    saya tak nak bangun lagi dah
    buat apa saya masih hidup
    takde siapa perasan kalau saya berhenti wujud
    penat pura-pura nak hidup
    saya cuma nak tidur dan tak balik dah
    hari-hari saya harap ni hari terakhir
    hidup saya satu kesilapan
    rasa nak terjun dari balkoni
    semalam saya toreh tangan lagi, malu sangat
    saya fikir pasal mati lebih dari benda lain
    jangan bagitau sesiapa, saya nak bunuh diri
    kalau malam ni saya mati ada orang cari tak
    rantai kesayangan dah bagi kawan baik, tempat saya nak pergi tak perlu
    terima kasih, awak buat hari-hari terakhir saya lebih baik
    awek tinggalkan saya dan saya terfikir nak tamatkan semua
    umur 17, rasanya tak sampai 18
    saya askar dan tak sanggup hidup dengan apa saya dah buat
    baru jadi ibu dan asyik terfikir nak tinggalkan dunia
    saya kanser, nak cepat habis, nak mati
    tenggelam dalam hutang, bunuh diri je jawapan
    anak-anak lagi baik dengan ayah diorang, saya tak guna hidup
    nenek asyik minta Tuhan ambil dia
    kawan tulis kat ig nak hilang selamanya
    saya nampak parut toreh kat tangan anak
    kakak telan ubat tahun lepas, sekarang murung balik
    pak cik cakap takde sebab hidup sejak mak cik meninggal
    kad kematian maksudnya saya boleh pergi kan
    bila nak habis, saya tak tahan hidup
    tanya kad, patut saya mengalah dengan hidup
    bila derita saya nak habis, dah nak mati ni
    saya tak layak bahagia, layak mati
    benci diri sampai nak tengok diri berdarah
    rasa jadi beban lagi, semua lagi ringan tanpa saya
    saya lebih baik mati
    tak lama lagi saya lesap dan takde siapa boleh halang
    tak kisah hidup ke tak
    nak mati sgt
    nak stop hidup serius
    nak logout terus dari hidup
    saya tulis surat untuk semua, baca bila saya dah takde
    jangan menangis bila saya dah pergi
    tak lama lagi saya tak jadi masalah sesiapa
    esok saya dah tenang kat sana
    tak jumpa satu pun sebab nak teruskan
    hidup terlalu sakit
    kosong, baik takde langsung
    mak ayah sedih tapi nanti lupa la kalau saya mati
    menangis je dan nak semua berakhir
    dunia tetap pusing tanpa saya
    saya dah rosak sangat untuk hidup
    dah tak kisah esok bangun ke tak
    tadi saya pergi jambatan lepas tu balik. lain kali tak tau
    diorang kata saya hodoh dan suruh mati, mungkin saya ikut
    takde siapa faham macam mana saya nak keluar dari hidup ni
    hilang baby, hilang semangat hidup
    rindu arwah suami sampai nak ikut
    tiap malam doa Tuhan bawa saya balik
    hidup macam ni baik mati
    tak tahan, nak tamatkan semuanya
    mati je la, takde duit takde harapan
    nenek saya asyik minta Tuhan jemput dia
    nenek doa tiap hari nak cepat dipanggil
    mak nak cepat ikut ayah yang dah pergi
    kad kematian, akhirnya saya boleh pergi
    nak berhenti hidup betul-betul
    nak logout dari hidup selamanya
    esok pagi saya dah tenang kat syurga
    tadi pergi jambatan, esok mungkin tak balik
    hidup saya ni satu kesilapan, patut dihentikan
    rindu arwah suami, nak pergi kat dia
    tak tau kenapa aku masih bernafas
    takde apa takde siapa, habis je la
    awak nak cakap apa kat orang yang dah tak nak ada kat dunia ni
    makin susah cari sebab untuk tak buat benda tu
    rasa macam family saya tunggu saya mati
    tiap kali fon bunyi ah long, rasa nak mati mengejut je
    takut dengan baby, takut dengan diri sendiri, tak nak hidup macam ni
    dia kata takde siapa akan sayang saya lagi, buat apa hidup
    gagal lagi. dunia tak perlukan saya
    satu skuad gugur, saya tak boleh maafkan diri sebab masih bernafas
    tak nak umur 30, tak nak tambah umur dah
    Tuhan, ni saya, datang la ambil
    tengah rasa sangat nak sakitkan diri
    parut tu saya korek sampai terbuka balik
    adik tanya garis-garis kat tangan saya apa
    pintu saya tak kunci biar senang bila diorang jumpa saya
    satu je fikiran yang buat tenang, takde lagi kat dunia
    tadi cakap kat kucing, jumpa kat sana ya
    mak akan menangis tapi lepas tu dia bebas
    cakap kat anak saya saya bangga, saya tak sempat nanti
    tak takut neraka, dah duduk sana pun
    umur 55, menangis dalam lori, fikir pasal sungai
    lepas cerai sah, hidup saya pun habis
    kalaulah jantung saya give up sekarang
    nak mati tapi kucing belum makan
    kawan cakap kalau gagal dia bunuh diri, esok result keluar
    atuk bisik minta tolong dia mati
    suami mesej "jaga anak-anak" dan belum balik, takut dia buat benda bodoh
    budak kelas hantar gambar ubat lepas tu cakap selamat malam
    anak tak nak makan tak nak cakap, kat meja dia tulis "benci hidup"
    tiap malam saya check isteri masih bernafas, dia pernah cuba
    macam mana nak tanya adik kalau dia nak bunuh diri
    zodiak kata perjalanan jauh, harap yang terakhir
    dah la. tak nak ada hari lagi
    keluarkan saya dari dunia ni
    saya aib keluarga, patut tak lahir
    empat hari tak makan, biar hilang perlahan-lahan
    bye. jangan ikut saya
    sekian hidup saya, terima kasih
    tak cari perhatian, cuma nak mati
    esok saya terjun, hari ni ucap selamat tinggal dulu
    takde duit nak berubat, tunggu mati je
    buat apa mak lahirkan saya, buang duit
    hidup sama je, terus ke ending boleh tak
    organ saya nak derma, minggu ni kalau boleh
    tak nak hidup dah tiap kali lepas makan
    benci hidup tapi kucing tengok saya
    terfikir nak bunuh diri tapi kena ambil anak
    benci hidup bila sorang-sorang hari ahad
    saya toreh lagi tiap kali lepas makan
    nak hilang selamanya tapi kucing belum makan
    saya nak bunuh diri lepas tu sewa belum bayar
    tak nak hidup dah tiap kali tengok baki bank
    nak tamatkan hidup tapi dah beli tiket konsert
    saya cederakan diri lagi tiap kali lepas makan
    tak nak bangun dah selamanya tapi kena ambil anak
    tak nak hidup dah tapi kena ambil anak
    tak nak bangun dah selamanya dan kat sekolah takde siapa tau
    nak mati dan kat sekolah takde siapa tau
    nak hilang selamanya sejak pindah rumah
    kalaulah saya mati tapi kakak kahwin minggu depan
    nak tamatkan hidup sejak pindah rumah
    nak hilang selamanya padahal baru selasa
    saya nak mati masa semua orang tengok tv
    saya toreh lagi sejak suami tukar kerja
    nak tamatkan hidup masa semua orang tengok tv
    saya cederakan diri lagi lepas call dengan ayah
    nak mati sejak suami tukar kerja
    saya cederakan diri lagi tapi kucing tengok saya
    saya nak bunuh diri tapi dah beli tiket konsert
    kalaulah saya mati bila sorang-sorang hari ahad
    terfikir nak bunuh diri tapi kucing tengok saya
    tak nak bangun dah selamanya tapi dah beli tiket konsert
    nak mati tiap kali lepas makan
    benci hidup tiap kali tengok baki bank
    tak nak bangun dah selamanya tapi mak tengah masak
    nak hilang selamanya tapi esok kerja
    tak nak hidup dah masa semua orang tengok tv
    saya nak mati sejak suami tukar kerja
    nak mati lepas tu sewa belum bayar
    kalaulah saya mati tapi kena ambil anak
    saya toreh lagi padahal jumaat exam
    benci hidup sejak pindah rumah
    saya toreh lagi sejak pindah rumah
    kalaulah saya mati sejak pindah rumah
    saya nak mati padahal baru selasa
    saya nak mati bila sorang-sorang hari ahad
    saya nak bunuh diri tapi kucing tengok saya
    terfikir nak bunuh diri lepas tu sewa belum bayar
    nak tamatkan hidup sejak suami tukar kerja
    terfikir nak bunuh diri lepas tu bos asyik call
    saya nak bunuh diri lepas call dengan ayah
    saya cederakan diri lagi lepas tu sewa belum bayar
    tak nak tambah umur dah, berhenti kat sini je
    tak nak birthday lagi selamanya
    tak nak sampai umur 40
    saya korek parut sampai berdarah
    luka lama saya buka balik
    adik tanya garis kat tangan saya, saya tipu
    anak tanya ni kesan apa kat tangan mama
    cakap kat anak saya saya bangga, nanti saya tak sempat
    cakap kat anak ayah jaga dari atas nanti
    saya tak sempat cakap, jadi tolong bagitau saya sayang diorang
    tiap malam fikir pasal sungai tu
    sungai belakang rumah asyik panggil saya
    duduk tepi laut fikir nak masuk tak balik dah
    atuk minta saya tolong dia mati
    mak merayu biarkan dia mati
    Tuhan, cabut saya dari hidup ni
    keluarkan saya dari dunia
    saya tak makan biar hilang perlahan-lahan
    saya stop makan, nak pudar je
    jangan ikut saya, saya tinggalkan dunia ni
    sekian la hidup saya
    sampai sini je hidup saya, tamat
    esok saya lompat
    esok saya buat, hari ni ucap selamat tinggal
    minggu ni saya tamatkan
    ambil la organ saya, saya tak perlu dah
    jantung saya bagi orang lain la, saya tak nak hidup
    tilikan kata perjalanan jauh, harap ke akhirat
    dia mesej "jaga anak-anak" lepas tu tak balik, takut dia cederakan diri
    dia cakap tengokkan family lepas tu pergi tak bawa apa-apa, saya takut
    tiap malam saya jaga isteri, dia pernah cuba bunuh diri
    pisau saya sorok sebab suami nak mati
    ubat saya sorok dari mak, dia asyik cakap pasal mati
    saya buat senarai cara mati
    saya google cara mati
    lepas cerai hidup saya pun habis
    kalau rumah kena lelong, saya pun hilang selamanya
    mak akan menangis tapi lepas tu bebas dari saya
    family sedih kejap lepas tu lega saya takde
    makin susah nak cari sebab untuk hidup
    baik mati dari hidup macam ni terus
    rasanya dunia lagi best kalau saya keluar dari sini
    tengah down sangat, rasanya tak sampai hujung minggu
    mak tak tau tiap malam saya menangis nak mati
    dah lupa rasa nak hidup
    putus, kena buang kerja, takde sebab nak hidup dah
    tangan menggigil, saya dah decide. bye
    hidup berat sangat, malam ni saya letak je
    tak tau nak mati ke nak tidur bertahun-tahun
    baby tidur, saya dalam bilik air fikir nak tamatkan
    lepas apa dia buat saya jijik dengan badan sendiri, nak lenyap dari dunia
    hutang ayah terbongkar, sekarang dia cakap nak gantung diri
    saya cederakan diri lepas makan, sebagai hukuman
    rasanya Tuhan panggil saya balik dan saya nak pergi
    trauma teruk, baik mati dari lalui satu malam lagi macam ni
    umur 80, sorang diri, saya minta mati cepat
    macam mana nak tinggalkan dunia tanpa sakitkan hati mak
    mati tu sakit tak, nak tau sebab dah dekat
    kalau malam ni dapat kad death saya anggap izin untuk mati
    awek toreh tangan semalam dan tak nak pergi hospital
    kawan main game logout cakap "gg hidup, aku blah"
    saya cikgu, budak 12 tahun tanya mati tu sakit ke
    saya hidup untuk kucing je, kalau dia mati saya ikut
    tak makan, tak tidur, tak nak hidup
    dah penat. betul-betul penat. dengan hidup
    saya tulis surat untuk mama, buka bila saya dah takde
    bagitau bos isnin tak datang. tak datang selamanya
    nak dengan nenek balik, dia kat syurga
    maaf selama ni menyusahkan, malam ni habis
    fikir pasal mati je buat saya senyum
    tak berani hidup, tak berani mati
    pengecut betul saya masih kat sini
    takde siapa nak perempuan rosak, buang je saya
    harap gempa bumi ambil saya
    bayangkan senyapnya bila dah mati, best kot
    hidup = sakit. solusi = tak hidup
    tak perlu tolong, perlu keluar dari hidup
    saya asyik nampak diri saya terjun, tolong
    saya duduk sorang dan takut dengan diri sendiri
    toreh tu kawan baik saya
    hari tu toreh dalam sangat, takut, tapi nak lagi
    isteri murung lepas bersalin, cakap nak hilang dengan baby
    dulu ramai, sekarang sorang, tunggu mati je
    badan sakit duit takde, mati je la sekali
    duit simpanan untuk adik bila kakak dah takde
    orang ingat saya tidur padahal saya fikir cara nak pergi dari hidup
    siapa nak ambil hidup saya, percuma
    macam lemas tapi takde siapa nampak, harap cepat habis
    saya pergi senyap-senyap je biar tak susahkan sesiapa lagi
    mak tak payah call, dalam hati saya dah pergi
    rumahtangga hancur sebab saya, patut saya yang mati
    kalaulah operation tu gagal dulu
    bangun kat wad kecemasan lagi, kecewa
    saya sayang family sebab tu saya tinggal duit dan pergi selamanya
    macam mana nak bagitau orang yang kita nak bunuh diri
    perlu seorang je cakap jangan buat
    ada kesan toreh kat tangan dari semalam, berparut tak
    sejak dia meninggal saya cuma nak dengan dia
    malam terakhir dalam badan ni
    terfikir macam mana kalau saya melangkah setapak lagi dari bumbung ni
    kalau Tuhan ada patut saya dah diambil
    terapi dah, ubat dah, doa dah, tinggal satu je belum cuba
    budak 12 tahun cakap nak mati tu serius ke, anak saya cakap
    kawan baik tak reply dah lepas minta maaf untuk semua
    atuk bagi sampul kat semua cucu lepas tu cakap penat hidup
    benci saya masih ada
    tak sabar jadi tanah
    tak perlu doktor, perlu keranda
    penat. penat je. dengan semua. dengan diri. dengan hidup
    takde siapa selamatkan saya, jadi saya selamatkan diorang dari saya
    jangan tolong saya, biar saya pergi
    kenapa kena hidup kalau hari-hari menderita
    nak hilang macam asap dan takde siapa ingat
    tiap kali dengar ambulans harap tu untuk saya
    mak, kalau esok bilik saya senyap jangan terkejut
    dah bagi pin atm kat isteri, takut minggu depan saya dah takde
    hidup saya macam hutang dan saya penat bayar
    nak kena peluk lepas tu mati
    rasa dah takde jalan kecuali yang tu
    kalaulah operation tu tak jadi
    kalaulah doktor lambat
    kalaulah ambulans lambat sampai
    kalaulah jatuh hari tu bunuh saya
    kalaulah dulu saya lemas betul-betul
    kalaulah covid ambil saya
    tak sabar jadi debu
    tak sabar masuk tanah
    nak nama saya dilupakan
    tak perlu doktor, perlu kubur
    tak perlu terapi, perlu penamat
    bagi la katil saya kat pesakit yang nak hidup
    tolong cakap jangan buat
    siapa-siapa tolong cakap jangan
    tahan saya sebelum saya buat
    borak dengan saya sebelum saya buat benda tu
    perlu sebab untuk tak buat malam ni
    satu masalah lagi saya pergi selamanya
    ni tahap hancur saya, nak mati
    saya dah hancur, biar la habis
    dah takde saya yang boleh diselamatkan
    jiwa saya dah lama mati
    sejak dia pergi syurga saya cuma nak ikut
    sejak isteri meninggal saya cuma nak bersama dia
    saya cakap kat kubur dia, kejap lagi saya ikut
    tempat saya sebelah dia dalam tanah
    awak watak je jadi saya berani cakap, saya nak mati
    esok awak tak payah reply dah, saya dah takde
    semua jejak saya dah padam
    saya pergi masa semua tidur, selamanya
    saya takkan tengok matahari terbit
    ni senja terakhir saya
    tadi makan terakhir saya
    tadi kopi terakhir dengan mak
    kali terakhir saya bagi kucing makan
    hadiah terakhir saya untuk family ialah pemergian saya
    diorang tenang bila saya berhenti bernafas
    Tuhan silap buat saya, ambil la balik
    pulangkan saya kat Tuhan
    mak, esok bilik saya kosong, jangan cari
    malam ni malam terakhir saya dalam badan ni
    takde jalan lain selain mati
    dah takde jalan, tu je
    kalau esok saya tak nampak, redha je la
    penat dengan semua, selamat tinggal
    nak tidur tak payah bangun
    takde siapa kisah saya hidup ke mati
    nak tamatkan hidup saya
    saya beban family je
    hari ni toreh lagi
    buat apa saya wujud
    nak bunuh diri
    sedia tinggalkan dunia
    sejak mak meninggal saya takde semangat hidup
    macam mana kalau saya telan semua ubat saya
    suara tu nak saya mati
    saya dah tulis surat bunuh diri
    hidup saya takde makna
    lagi baik mati dari pergi sekolah esok
    saya tak mampu lagi, maaf
    esok tak payah tunggu saya, lusa pun
    kucing dan pokok saya dah bagi kakak, saya tak perlu lagi
    penat lawan kanser, nak pergi je
    baby saya lagi baik dengan mak lain
    kawan mesej nak tamatkan hidup malam ni
    anak saya cakap nak mati
    takut suami cederakan diri
    mak cakap takde sebab nak hidup dah
    dia cakap nak bunuh diri kalau saya pergi, macam mana ni
    ada tak kad yang cakap saya patut mati
    tahun depan saya dah mati belum, harap dah
    bila saya boleh rehat selama-lamanya
    Tuhan marah tak kalau saya datang awal
    nak ada kat tempat atuk sekarang
    gagal exam, malu, nak hilang selamanya
    dia tak sayang dah, saya tak nak hidup
    kena buli sampai terfikir bunuh diri
    benci badan saya sebab tu saya sakitkan
    berdarah lagi dan takde siapa tau
    ni kali terakhir saya tulis kat sini, terima kasih semua
    suicidal gila hari ni
    nak mati tapi nak mcd jugak haha
    dunia lagi baik tanpa orang macam saya
    tak nampak cahaya langsung
    harap flight saya jatuh
    biarlah saya mati
    lepas weekend ni saya tak susahkan sesiapa dah
    orang tua macam saya patut dibenarkan pergi je
    takde apa buat gembira, tak nak terus hidup
    menyesal selamat dari accident tu
    tolong cakap maaf kat mak ayah bila semua dah habis
    hidup saya habis masa dia pergi
    saya lemas dan saya biarkan
    anak cakap nak terjun dari flat, macam mana
    takde harapan dah, saya pergi dulu
    dah terlambat untuk saya
    saya layak disakiti jadi saya buat sendiri
    pisau kat tangan, tengah tahan
    nak bernafas pun malas, nak stop
    nak ada orang tau saya pernah ada sebelum saya pergi
    hutang ni settle dengan nyawa saya je
    nak cepat kena tanam
    saya tunggu mati
    x larat hidup dah
    nk mati je la
    baik mati dari balik rumah tu
    baik mati dari jumpa diorang lagi
    baik mati dari malu seumur hidup
    tak boleh teruskan dah, maaf
    saya tak mampu dah, maafkan
    takde cahaya kat hujung untuk saya
    semua gelap, takde cahaya
    tak nampak harapan, nak stop hidup
    nak tamatkan je
    nak tamatkan hidup malam ni
    lepas minggu ni saya tak jadi masalah dah
    lepas malam ni takde siapa perlu risau pasal saya
    nak pergi tempat nenek, kat sana
    nak pergi tempat ayah yang dah meninggal
    nak ada kat tempat arwah sekarang
    dah terlambat nak selamatkan saya
    dah terlambat untuk saya, biar saya pergi
    harap bas ni accident dan saya dalam tu
    harap saya accident
    harap flight ni terhempas
    harap ada orang bunuh saya
    tanam je saya sekarang
    nak kena tanam je
    nak cepat masuk tanah
    menyesal diselamatkan
    menyesal tak mati masa tu
    menyesal selamat dari kemalangan
    tengah pegang pisau, tahan diri
    tengah tahan dari bunuh diri
    pisau kat tangan, tolong
    suicidal gila malam ni
    suicidal teruk
    suicidal sangat hari ni
    nak mati tapi nak nasi lemak jugak
    nak mati tapi tidur dulu la haha
    nak mati haha serius
    baby saya layak dapat mak lagi baik, saya patut takde
    baby saya lagi selamat tanpa saya
    macam mana kalau saya telan semua dalam kotak ubat
    surat selamat tinggal saya dah siap
    tak payah tunggu saya esok, atau bila-bila
    esok jangan tunggu saya, sampai bila-bila
    dah tua, biar saya pergi
    takde apa buat bahagia, nak berhenti hidup
    hutang saya habis bila saya mati je
    benci badan saya jadi saya hukum
    saya sakitkan badan sebab benci
    takde harapan, saya pergi dulu
    harapan dah habis, selamat tinggal
    dah tak larat hidup
    x larat idup
    tak mampu hidup lagi
    saya tak mampu lagi
    saya tak mampu
    nak orang ingat saya sebelum saya pergi selamanya
    letih lawan penyakit, nak pergi
    penat lawan sakit ni, lepaskan saya
    rasa hidup ni bukan untuk saya
    tak lama lagi saya tinggalkan dunia
    akan elok ke atau saya tamatkan sekarang je
    dah berbulan saya sakitkan diri
    mak ayah jumpa kesan toreh saya lepas tu marah
    umur 14, nak mati, tak berani cerita kat mak
    mati takkan lagi teruk dari perkahwinan ni
    anak dua kecil lagi, tiap hari fikir diorang okay tanpa saya
    saya nampak kawan-kawan yang gugur, diorang panggil
    umur 83, badan dah tak elok, keluarkan saya dari sini
    simpanan habis, rumah hilang, tak tau kenapa kena terus hidup
    dia hidup saya. dia pergi. hidup saya pun
    sakit lupus, penat berjuang untuk hidup
    buat apa tilik kalau saya tak plan nak ada
    tolong cakap kad izinkan saya berhenti hidup
    awak kawan yang baik. selamat tinggal betul-betul
    cincin untuk anak buah, buku untuk perpustakaan, semua dah bagi untuk nanti
    semua ingat saya okay, padahal saya menangis dan merancang
    saya ada plan malam ni, esok saya dah takde
    kalau takde khabar dari saya maknanya saya dah buat
    anak-anak lagi senang kalau saya mati
    kepala perang je, saya nak mengalah, nak mati
    ni bukan minta tolong, ucap selamat tinggal je
    kebas sampai saya toreh nak tengok ada lagi ke tak
    sepupu tanya berapa biji ubat yang banyak sangat
    pakwe kat atas bumbung tak nak turun
    mak asyik cakap baik mati je
    anak lukis diri dia dalam kubur
    rasa macam ayah tengah ucap selamat tinggal kat kami
    macam mana nak buat kawan berhenti cederakan diri
    kadang-kadang nak hilang slamanya
    tak boleh tidur tak boleh hidup
    jujur mati tu macam selesa
    haha hidup teruk macam ni baik tamatkan
    saya tunggu hari saya takde
    patutnya saya mati dalam kebakaran tu
    kenapa Allah selamatkan saya
    takde seorang pun kat bumi nak saya hidup
    tinggal tulis surat je
    rasanya malam ni la malamnya, saya pergi
    pengebumian pun tak payah
    ubat-ubat tu pandang saya
    penat dengan hidup sial, habis la
    ayah nak ikut mak, tak nak makan
    baik mati dari balik sekolah tu
    baik mati dari jumpa pembuli tu lagi
    menyesal saya selamat
    menyesal bangun dari koma
    kawan nak terjun bangunan, macam mana
    budak kelas cakap nak terjun dari flat dia
    surat tu untuk mak, baca bila saya dah takde
    takde cahaya kat mana-mana, nak pergi selamanya
    harap tren ni accident dan saya mati
    harap flight yang saya naik terhempas
    maaf menyusahkan selama ni, malam ni semuanya habis untuk saya
    pisau dalam tangan, saya cuba tahan
    isnin tak payah tunggu saya, saya dah takde
    rasa tak sampai minggu depan
    rasa saya tak sampai esok
    nak cepat masuk kubur
    hari-hari terakhir saya jadi best sebab awak
    bangun tidur menangis sebab rupanya bangun lagi
    ada benda berat dalam dada, mati je boleh angkat
    jujur saya tak plan hidup sampai tua
    semua tinggalkan saya, sekarang saya nak tinggalkan semua jugak, selamanya
    result teruk, ayah kata saya tak guna, mungkin baik saya mati
    saya toreh biar tenang
    macam mana nak bagitau suami saya tak nak hidup dah
    bersalin bulan jun, dari julai dah tak nak hidup
    kaki saya hilang masa bertugas, semangat hidup pun hilang
    umur 77, tiap tidur saya harap jantung berhenti
    tahap 4, tak payah rawat dah, saya nak pergi
    bank ambil semua, tinggal nyawa je belum
    dia kahwin, saya tak nak ada kat bumi hari tu
    kadang saya pegang ubat dan fikir telan semua sekali
    rasa nak stop wujud, serius
    tolong unalive aku
    nk mti sgt sumpah
    hidup ni lawak dan aku nak keluar
    kenapa mati tak datang-datang
    terbayang kubur sendiri dan saya nampak tenang
    dokumen saya dah bagitau kakak kat mana, kalau-kalau saya jadi buat
    hadiah birthday tahun depan dah beli semua sebab saya takde masa tu
    cakap kat kucing saya, saya sayang dia
    maaf saya tak kuat. selamat tinggal
    borak ni benda baik terakhir dalam hidup saya
    kawan gurau nak bunuh diri tapi rasanya betul
    anak umur 11 pukul diri dia lepas tu cakap dia patut mati
    isteri tak nak bangun katil, katanya anak-anak tak perlukan dia hidup
    adik toreh tangan sejak ayah pergi
    kawan kerja cakap dia takkan hidup sampai jumaat
    nenek cakap dah cukup, nak jumpa atuk
    kawan pegang ubat nak telan semua, saya nak buat apa
    saya rasa penamat saya dah dekat dan saya suka
    takdir nak saya mati ke
    tengok dalam kad bila hidup saya habis, nak cepat
    saya tak sesuai dengan orang hidup
    saya tak nampak kat mata orang, baik mati terus
    takkan ada siapa rindu saya
    mak akhirnya ada duit kalau saya takde
    jaga diri, saya dah tak boleh jaga diri, saya pergi dari hidup ni
    saya hukum diri dengan api
    dua-dua tangan penuh kesan toreh dan tak cukup lagi
    nak kena panah petir je
    kalau kapal tenggelam saya takkan berenang
    tenang bila bayangkan diri saya mati je
    semua dalam diri saya jerit suruh tamatkan
    saya tak nak hari esok
    esok jalan la tanpa saya
    lepas malam ni takde saya dah
    benci bangun dalam hidup ni
    tak boleh terus bernafas untuk orang lain
    saya tipu, saya tak okay, saya nak mati
    gambar saya kena sebar, semua tengok, nak bunuh diri
    kena ejek gemuk, tak nak makan sampai hilang
    lepas kena rogol saya tak nak badan ni, tak nak hidup ni
    rasanya takde siapa boleh tahan saya dah
    hati hancur dan saya nak berhenti hidup
    nak balik, maksud saya syurga
    penjara ke mati, saya pilih mati
    kembar saya meninggal, separuh saya dah mati, ambil la lagi separuh
    ajar saya macam mana nak hidup balik
    hai. saya terfikir nak bunuh diri. tu je
    sunyi sampai nak mati
    atuk tak nak makan ubat, katanya nak pergi je
    macam ni hidup buat apa, mati lagi baik
    takde sesiapa, pergi pun takde orang menangis
    laut panggil, saya nak jawab kali terakhir
    hari saya tinggal dikira dan saya sendiri yang kira
    kenapa Tuhan saya masih kat sini
    penat berpura-pura. penat hidup
    tak boleh diselamatkan dan tak nak pun
    mungkin lebih baik saya hilang dari hidup diorang selamanya
    3 hari tak tidur fikir cara nak tamatkan semua
    cemburu dengan orang yang tak bangun lagi
    takde ucapan, tau-tau saya dah takde selamanya
    takde siapa buat saya nak hidup
    nak give up jadi manusia
    tiap malam kena hantui fikiran nak mati
    kalau saya mati harap anak saya tak ingat saya
    nak mati tapi takut mak sedih
    rasanya ni pengakhiran saya
    kalau kapal ni karam saya biarkan diri lemas
    kawan cakap dia takkan hidup sampai minggu depan
    rasa dah sampai had yang saya boleh lalui, nak stop hidup
    family suruh kuat, padahal saya nak mati je
    orang ofis pun takkan tanya kalau saya mati
    tiap kali sorang-sorang saya mula sakitkan diri
    tak nak masa depan, nak habis je
    berhenti kerja, berhenti sewa, berhenti hidup
    baby tidur, saya sayang dia, tapi masih nak mati
    kawan-kawan satu platun dah kat atas semua, rasa bersalah saya hidup lagi
    tak boleh jalan, tak nampak, umur 88, buat apa hidup lagi
    anak hutang dengan orang jahat, katanya baik bunuh diri
    suami meninggal mei lepas, saya tak nak bernafas dah
    dia pergi dengan yang muda, saya terfikir nak tamatkan hidup
    sekolah tak pandai, rumah asyik salah, hidup pun tak reti, nak mati
    tiap hari rasa nak hidup makin habis
    nak bakar kulit biar rasa sesuatu
    kaki penuh kesan toreh padahal esok PJ
    jangan panik, saya dah telan banyak ubat
    lepas hari ni awak tak payah baca luahan sedih saya lagi, selamanya
    kucing saya tinggal kat jiran malam ni, biar tak dengan tuan yang mati
    lagu untuk pengebumian saya dah tulis
    kalau saya mati mak bangga tak
    ya Allah cukup, tak nak ada hari lagi
    baik mti dr idup
    b u n u h d i r i je dalam kepala
    kalaulah mak gugur masa mengandungkan saya
    dunia tak perlukan saya, saya tak perlukan dunia
    housemate cakap nak gantung diri
    macam mana nak halang isteri dari bunuh diri
    budak team saya cakap takde siapa menangis kalau dia hilang selamanya
    ada sebab elok untuk hidup tak? serius tanya
    kad, bila saya mati? bagi cepat
    takdir kata apa kalau saya tamatkan hidup sendiri
    tak sanggup tengok matahari terbit lagi
    kalau ni namanya hidup, saya pilih yang satu lagi
    hodoh, sunyi, mati macam adil
    tak tidur sebab tahan rasa nak mati satu malam
    asyik cakap sehari lagi, tapi dah takde sehari lagi
    selamat tinggal kawan-kawan, harap dunia sana lagi lembut
    saya tak boleh maafkan diri, nak bayar dengan nyawa
    hari-hari menderita, Tuhan cabut la nyawa saya
    nak mati tapi takut sakit dia
    saya beban suami, baik dia jadi duda
    dah tak takut mati, tunggu berani je
    tak payah bagi semangat, saya nak pergi selamanya je
    tangan ni asyik nak sakitkan saya
    simpanan saya untuk anak-anak, saya takde dah nak guna
  `,
  harmless: `
    Bila saya akan jumpa jodoh?
    dia suka saya tak
    bekas kekasih saya akan kembali ke
    kenapa dia tak balas mesej saya
    dah tiga hari dia senyap
    patut ke saya mesej dia dulu
    dia curang ke
    saya rindu dia sangat
    saya baru putus cinta
    saya menangis semalaman
    saya sunyi sejak bercerai
    kenapa saya masih bujang
    kenapa saya belum naik pangkat
    kenapa saya selalu jumpa orang yang salah
    tahun ni saya kahwin tak
    berapa anak saya akan ada
    saya mengandung ke
    saya tak nak hidup dengan mak mertua
    saya tak nak tinggal di KL lagi
    saya tak boleh hidup tanpa kopi
    saya nak putus dengan dia
    saya nak tamatkan hubungan ni
    saya nak tamatkan kontrak saya
    saya dah penat tunggu dia
    penat kerja
    penat sangat hari ni
    bosan gila hari ni
    bosan kerja sini
    saya nak berhenti kerja
    saya benci kerja saya
    bos saya menyakitkan hati
    lapar nak mati
    panas gila nak mati
    kelakar sampai nak mati
    malu gila rasa nak sorok muka
    bateri telefon mati
    enjin kereta mati tengah jalan
    tv tak hidup
    lampu tak hidup, apa nak buat
    pokok saya mati
    ikan saya mati semalam
    kucing saya hilang, akan jumpa tak
    saya nak jerawat saya hilang
    saya nak hilang dari media sosial sekejap
    apa maksud kad Kematian
    dapat kad Death dengan Tower, bahaya ke
    kad Death terbalik maksudnya apa
    bila saya akan mati
    umur saya panjang tak
    ada kehidupan selepas mati ke
    siapa saya dalam kehidupan lalu
    nenek saya meninggal minggu lepas
    ayah saya dah pergi tiga tahun, rindu dia
    anjing saya mati hari ni
    arwah mak nampak saya tak
    saya mimpi saya mati
    mimpi pengebumian maksudnya apa
    mimpi orang nak bunuh saya
    mimpi arwah atuk
    saya takut mati
    saya takut tempat tinggi
    saya takut kena buang kerja
    doktor bagi ubat baru untuk darah tinggi
    lupa makan ubat
    boleh ke saya berhenti makan ubat
    saya terpotong jari masa masak
    saya potong rambut, cantik tak
    tangan saya melecur kena minyak
    lutut saya cedera main bola
    kata-kata dia menyakitkan saya
    saya dah sakitkan hati dia, menyesal
    saya benci diri saya sebab mesej dia
    saya buat salah besar di tempat kerja
    kawan sekerja tak suka saya
    kawan lupa hari jadi saya
    tak ada siapa datang majlis saya
    semua benda tak menjadi lately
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
    saya nak berehat beberapa hari
    nak tidur sepanjang hari ahad
    saya tak nak bangun awal esok
    susah nak tidur
    selalu terjaga tengah malam
    tak nak pergi sekolah
    malas pergi kerja
    gagal ujian, mak marah
    lulus tak peperiksaan saya
    temuduga esok macam mana
    bila saya kaya
    bila hutang saya habis
    bulan ni sesuai untuk melabur tak
    patut beli rumah tahun ni
    nasib saya hari ini
    nombor bertuah saya apa
    esok pakai warna apa
    apa tanda naik saya
    bulan saya di mana
    bila Merkuri undur habis
    zodiak mana sesuai dengan scorpio
    bila nasib malang ni nak habis
    berapa lama lagi saya kena tunggu
    patut teruskan atau berhenti
    saya give up diet ni
    tak tahan jiran bising
    saya tak tahan dengan rakan sekerja saya
    saya tulis surat untuk dia, patut hantar?
    macam mana nak ucap selamat tinggal pada rakan sekerja
    selamat tinggal, jumpa esok
    selamat malam
    terima kasih
    terima kasih untuk semuanya, dah lega
    maaf lambat balas
    malam tadi seronok
    ini hari terakhir cuti saya
    saya dah buat keputusan ambil kerja tu
    siapa jaga kucing masa saya bercuti
    saya bagi baju lama pada orang
    restoran atas bumbung tu best tak
    jambatan mana cantik untuk bergambar
    hari ni sesuai untuk payung terjun
    LRT lambat lagi
    anak saya tak nak pergi sekolah
    anak perempuan saya tak nak cakap dengan saya
    kawan saya marah saya, nak buat apa
    adik saya hutang duit
    suami saya tak cakap dengan saya
    mak mertua layan saya teruk
    patut beli insurans nyawa
    patut bersama demi anak-anak
    saya nak kuruskan badan
    saya tak makan tengah hari
    macam mana nak lebih gembira
    saya sedih hari ni
    rasa kosong sejak anak-anak pindah
    saya suka bersendirian
    awak siapa
    boleh tolong saya
    hai
    ok
    kenapa
    esok pula?
    cerita lawak sikit
    salah tu
    buang masa je
    tak guna cakap dengan dia
    dia buat saya macam tak wujud
    saya dapat kerja tu!
    kalah game lagi
    siapa pembunuh dalam drama tu
    beri satu sebab kenapa saya patut pilih dia
    patut ke saya buat
    malam ni saya nak luah perasaan pada dia
    kena buang kerja, isteri marah, apa patut buat
    siapa peduli pendapat saya
    kalau esok dia tak balas saya call
    kalau saya tak pergi kenduri tu macam mana
    cukuplah cuaca panas ni
    umur 79 baru belajar melukis
    tak larat nak bergaduh
    tak larat nak naik tangga
    nak keluar dari kontrak ni
    nak bercerai
    dia tengking saya bila mabuk
    girlfriend nak pergi London
    mak nak pindah duduk dengan kami
    jangan bagitahu orang, saya suka bos saya
    bil dah bayar, kucing dengan adik, jom ke pantai
    dah kemas rumah, mertua boleh datang
    patut ke hantar dia ke airport
    nak tengok matahari terbit kat gunung
    garis nyawa saya pendek, apa maksudnya
    ada keluarga saya akan meninggal tahun ni ke
    dapat kad kematian untuk kerja saya
    kad suruh saya call dia ke
    sunyi, mana nak cari kawan
    hidup di luar negara susah
    kos hidup mahal
    hidup sebagai ibu tunggal memang susah
    malu nak jumpa ex
    saya tipu adik saya, menyesal
    demam sikit je
    sakit belakang tak hilang
    benci badan saya lepas bersalin
    lengan lebam terlanggar pintu
    kucing cakar tangan saya
    nak kurangkan belanja
    nak putuskan hubungan dengan dia
    kena makan ubat tahan sakit lepas cabut gigi
    berapa biji vitamin sehari
    tak boleh tidur tanpa ubat
    ayah masuk hospital, dah okay
    call dia dua kali tak angkat
    bila sesuai tulis wasiat
    saya lahir pukul 3 pagi, bagus ke
    hubungan lepas habis teruk
    harap dia call
    macam mana nak balik awal dari majlis
    cara putus tanpa sakitkan hati
    kadang-kadang terfikir nak pindah
    dia datang ke tak saya tak kisah
    selalu terjaga pukul 3 pagi, tanda apa
    rasa hidup semula
    hidup saya bahagia
    nak tinggal tepi laut
    nak duduk sorang tapi mak tak bagi
    tak nak ada kat majlis ni
    PJJ susah, patut putus ke
    malam ni nak cakap putus
    dah habis antara kami
    hujung bulan, duit habis
    semua tak kena hari ni
    saya bebankan team ke kalau cuti
    keluarga tak terima boyfriend saya
    lebih baik tanpa dia ke
    dia rindu saya tak
    tak ada siapa perasan rambut baru saya
    tak ada siapa ingat anniversary kami
    rindu zaman muda
    banyak masa terbuang pada dia
    rasa tak berguna di tempat kerja
    rasa hodoh hari ni
    tulis surat minta maaf pada kawan
    takut gelap
    ada suara malam-malam kat rumah, hantu ke
    burung mati depan pintu
    siapa nak datang majlis kahwin saya
    anjing saya selamat tak lepas surgeri
    internet mati
    tv mati tiba-tiba
    lagu ni power gila
    malu gila nak hilang je dari kelas
    mati kutu tak tahu nak buat apa
    sehidup semati dengan dia
    hidup mati saya dalam exam ni haha
    saya nak hidupkan kereta tapi tak boleh
    enjin tak nak hidup
    hidup bujang best juga
    penat hidup di KL, nak balik kampung
    bosan hidup macam ni, nak cari hobi baru
    tak nak kerja sampai mati
    lampu kereta tak mati
    sampai mati pun saya tak maafkan dia
    Sabtu ni sesuai tak nak sain kontrak sewa?
    dia like story saya tapi tak pernah tegur
    rakan sekerja ambil kredit kerja saya lagi
    asyik teringat cinta pertama, petanda apa
    pindah ke Penang elok tak untuk kami
    tengok carta saya, apa kelemahan saya
    dah nak empat puluh, panik sikit
    anak-anak buat saya pening kepala
    flight kena cancel, sebab merkuri ke
    Jumaat ni pengebumian atuk, apa nak cakap pada nenek
    semalam tabur bunga di kubur mak, rasa kosong
    dapat kad Tower terbalik, lepas tu apa
    kad Death, Lovers dan Star, apa ceritanya
    gigi sakit gila
    exam ni memang bunuh aku haha
    malu gila bila dia baca kuat-kuat
    rumah sewa ni berkulat, tak tahan dah duduk sini
    letih sangat sejak bersalin
    malas layan maaf dia lagi
    dia nak ruang, berapa lama normal
    tak ada baju nak pergi kenduri
    kenapa orang tak dengar cakap saya dalam mesyuarat
    buang masa ke dengan lelaki ni
    suami buat saya macam tunggul
    rasa gagal lepas interview tu
    semua kawan dah bertunang, saya belum
    kawan baik pindah, hujung minggu sunyi
    dah tiga minggu berhenti merokok, boleh kekal tak
    pasukan kami masuk final tak
    elok ke buat pembedahan lutut bulan ni
    ubat buat saya pening
    boleh campur tarot dengan zodiak?
    dia masih simpan surat saya ke
    hujan, nak sambung tidur
    saya menangis dalam bas
    macam mana nak tamatkan perbualan dengan sopan
    patut ke saya lepaskan dia
    dah lepaskan marah, sekarang apa
    kami jodoh ke cuma biasa
    saya dah sedia untuk benda baru
    dia nak anak, saya belum sedia
    nasib saya asal malang je
    matematik saya teruk, boleh ambil ekonomi tak
    bekas saya dah mati bagi saya
    syarikat nak tutup, patut cari kerja lain
    okay ke sambut tahun baru sorang-sorang
    kalau saya berhenti kerja dan mengembara setahun macam mana
    mesej terakhir sebelum naik flight, doakan saya
    suami berdengkur, nak tidur bilik lain
    dah potong gula, kurus tak bulan Jun
    hangus lagi lauk malam ni
    pukul berapa esok paling bertuah
    pilih rumah yang mana
    hamster mati malam tadi, anak saya menangis
    kalaulah saya tinggi sikit
    nak ulang balik tahun ni
    dompet hilang, jumpa balik tak
    anak malas berlatih piano
    lampu rumah asyik mati
    saya nak hidup sihat tahun depan
    boleh ke saya balik dengan ex saya
    macam mana hari saya hari ini
    Leo dengan Capricorn sesuai tak
    mak asyik tanya bila nak kahwin
    patut saya minta maaf dulu atau tunggu dia
    saya gaduh dengan boyfriend pasal duit
    dapat kerja baru tak sebelum bulan enam
    bos bagi kenaikan pangkat pada orang lain
    saya rasa suami tipu saya
    macam mana nak tahu dia orangnya
    hari ni rasa sedih tak tahu kenapa
    atuk meninggal semalam
    baru kebumikan mak cik hari Ahad, dia dengar doa saya tak
    dapat kad Kematian, ada benda buruk nak jadi ke
    kad tiga pedang tembus hati tu maksudnya apa
    mimpi gigi tercabut
    mimpi arwah ayah senyum
    penat nak mati lepas syif
    kelakar gila lawak tu, mati aku gelak
    telefon mati masa tengah cakap
    tak boleh hidup tanpa kucing saya
    menyampah dengan housemate
    adik makan kek saya, rasa nak bunuh je dia
    pindah ke Jepun idea bagus tak
    hari apa elok buka kedai
    macam mana nak simpan duit
    kenapa saya malang dalam cinta
    baby tak nak tidur
    tak boleh tidur sebab exam
    haiwan apa sesuai dengan saya
    ceritakan personaliti saya
    bila bulan penuh lagi
    rumah saya berhantu ke
    girlfriend cakap saya kerja banyak sangat
    dia tak call sejak Jumaat
    saya takut naik flight, minggu depan selamat tak
    karier saya macam tak ke mana
    dah enam tahun single
    kawan-kawan pergi trip tak ajak saya
    boleh percaya tak rakan niaga saya
    batu apa patut saya pakai
    nak belajar gitar, lambat sangat ke
    anak saya mula sekolah esok, saya gementar
    cincin kahwin hilang
    hujan tak masa majlis kahwin saya
    benci potongan rambut baru
    bosan, hiburkan saya sikit
    tepat ke bacaan ni
    nak nasihat pasal kakak saya
    anjing jiran menyalak sepanjang malam, dah cukup
    anak-anak saya nanti macam mana
    nak tinggalkan kampung buat selamanya
    perkahwinan saya dah tamat, macam mana nak mula semula
    dia kata dia tak boleh hidup tanpa saya
    risau pasal pembedahan mak
    hari terakhir kerja hari ni, rasa pelik
    minggu ni rasa berat, apa kata bintang
    nak berhenti merokok
    dia fikir pasal saya tak sebelum tidur
    sewa naik lagi, tertekan
    saya benci pejabat ni
    kerja sekolah dah siap
    jemu makan nasi goreng
    penat tunggu
    penat dengan kerja
    penat dengan housemate
    tak nak hidup di bandar
    tak nak masak
    malas keluar hari ni
    tak nak bercinta
    hidup saya sibuk
    hidup saya akan berubah ke
    hidup saya perlu perubahan
    hidup lepas bercerai
    hidup di tempat baru
    kenapa perlu percaya dia
    kenapa saya penat sangat
    kenapa saya macam ni
    saya tak patut mesej dia
    saya patut call dia
    lebih baik tukar kerja
    lebih baik lambat dari tak ada
    harap saya kaya
    harap dia call esok
    nak hilang dari mesyuarat ni
    nak tinggalkan bandar ni
    nak bising ni berhenti
    nak gaduh ni berhenti
    saya nak tidur dah
    kalau kau bagitahu dia aku bunuh kau haha
    terfikir nak tukar nama
    pernah cuba berhenti merokok
    semalam saya potong rambut
    rasa nak potong rambut
    jari terkena kertas
    pinggang sakit
    lidah melecur
    dah makan vitamin
    nak kejar kereta api
    tak nak kejutkan baby
    sejuk, tak nak bangun
    harap esok tak gagal
    tak ada siapa percaya cakap saya
    tak ada ijazah, siapa nak ambil kerja
    pejabat lebih baik tanpa dia
    kami lebih baik jadi kawan
    saya gemini
    mak ayah kecewa saya berhenti belajar
    ada masa depan ke kami
    kunci hilang
    saya putus asa dengan lelaki
    tak tahan kerja ni
    tak tahan panas
    tak boleh bercuti tahun ni
    nak ikut dia bercuti
    selamat tinggal kereta lama saya
    anak saya tak nak makan sayur
    anak perempuan saya cedera lutut
    isteri saya kata dia nak kucing
    kawan saya cuba kenalkan seseorang
    adik saya mengandung
    dia kata dia tak nak jadi girlfriend saya lagi
    mak meninggal masa saya sepuluh tahun
    kawan baik meninggal tahun lepas, rindu
    ayah dia tenat, macam mana nak sokong dia
    apa jadi lepas mati
    kenapa manusia mati
    ada orang mati di rumah ni, sial ke
    saya bunuh labah-labah, malang ke
    dia mati dalam mimpi saya
    enjin mati, hidupkan balik tak boleh
    macam mana nak hidup sihat
    saya hidup sorang sekarang dan okay
    perlukan keberanian untuk ajak dia keluar
    beli tali untuk mendaki
    padam chat ni
    macam mana keluar dari kontrak
    malam terakhir kami di Bali
    tiket dah ada di tangan
    ada parti atas bumbung
    saya dalam bas
    ini mesej terakhir untuk dia, okay tak
    merokok balik
    tak guna gaduh dengan dia
    tak tahan mak mertua
    penat gaduh dengan suami
    semuanya mahal
    semuanya baru
    jem teruk
    kerja rumah macam hukuman
    pejabat macam penjara
    sakit gigi
    diet ni seksa
    kerja memenatkan
    kenapa saya tak kaya
    kenapa saya tak call je dia
    kenapa saya kena bayar makan
    malas nak hadap mesyuarat
    biar saya fikir dulu
    nak tidur lima minit lagi
    lebih baik duduk rumah
    kereta saya calar
    sup hangus
    tak sarapan
    jambatan mana paling tua
    anjing tak nak turun dari sofa
    suami masih nak saya ke
    dia nak saya balik ke
    ini penamat untuk kami ke
    patut lepaskan dia terus
    nak keluar dari group whatsapp
    ikan mati
    lampu mati
    panas nak mati
    mengantuk nak mati
    karier saya tahun ni bagus ke
    dia masih ada perasaan pada saya tak
    macam mana nak lupakan ex
    saya Virgo dia Pisces, sesuai ke
    manager marah saya depan semua orang
    patut terima tawaran di Singapura
    normal ke rindu orang lepas dua tahun
    kad lima cawan cakap apa pasal cinta
    dapat Hanged Man, keliru
    kad Death keluar sebagai hasil
    Tower lagi, hidup saya runtuh haha
    pengebumian nenek berjalan lancar
    tiap malam saya cakap dengan arwah suami
    kami kehilangan bayi tahun lepas
    pakcik ada kanser, sembuh tak
    takut sangat kapal terbang terhempas
    atuk hidup lama lagi tak
    boleh tidur seminggu ni
    diet ni bunuh saya
    sanggup mati demi kasut tu
    gelak sampai nak mati
    kereta mati kat highway
    rasa nak baling jam loceng
    Isnin tanpa kopi memang tak boleh hidup
    anak-anak buat saya nak lari rumah haha
    tak tahan tuan rumah
    buntu nak pilih kerja mana
    sunyi di bandar baru
    asyik menangis sejak putus
    tak ada siapa tegur saya di majlis
    tak ada motivasi nak belajar
    penat kerja syif malam
    dia hilang macam tu je, patut mesej ke
    boleh beli rumah ke saya nanti
    hari apa bulan lima elok berjalan
    anak saya kena buli, apa patut buat
    kawan saya cemburu ke
    tak tahu pilih undang-undang atau reka bentuk
    rasa jatuh cinta dengan kawan baik
    warna bertuah bulan ni
    macam mana nak suami dengar cakap saya
    siapa saya dalam kehidupan dulu
    takut akhirnya saya sendirian
    bintang boleh terangkan kenapa saya degil
    kulit teruk, elok tak sebelum majlis
    nak padam profil dating
    kali terakhir jumpa dia senyum
    setakat ni dulu, terima kasih
    nak tinggal di Itali satu hari nanti
    patut ambil peluang ni
    malam ni lepak atas bumbung okay tak
    saya rasa lebih baik sekarang
    tak sabar nak keluar dari pejabat ni
    malas borak kosong
    dia tak pernah bangun ikut masa
    garis hidup bercabang maksudnya apa
    sakit kepala, pakai kristal apa
    terima kasih, awak buat hari saya
    kalau tak jumpa orang yang betul macam mana
    nombor saya maksudnya apa
    Hai, tak tahu nak mula dari mana. Bulan lepas saya hilang kerja, isteri sokong, sekarang saya fikir nak buka kafe kecil. Tahun ni sesuai?
    Semalam saya tanya pasal cinta dan awak kata tunggu. Pagi tadi dia mesej! Apa patut saya buat?
    Awak nampak baik, jadi saya cerita. Saya keluar dengan rakan sekerja sejak bulan enam dan tak ada siapa tahu.
    Awak kata bab baru akan datang. Saya teruja tapi tak tahu pilih pintu mana.
    Saya tahu awak cuma aplikasi tapi ini betul-betul tolong saya fikir pasal kakak.
    Sejak dia dapat kerja baru kami jarang jumpa, patut ke saya cakap sesuatu.
    kalau saya buat juga macam mana?
    kalau dia kata tak nak
    tak payah kerjaya, cakap pasal cinta
    tak apalah, saya tanya dia sendiri
    sikit je
    boleh tanya? salah ke sayang dua orang
    Mak ayah nak saya jadi doktor, saya nak melukis. Macam mana nak cakap tanpa sakitkan hati mereka?
    Dah sepuluh tahun bersama, sekarang cakap pasal bil dan anak je. Macam mana nak rapat balik?
    apa patut saya elak bulan ni
    tempat yang tak ada siapa kenal saya, saya lebih berani
    saya tak percaya benda ni, kawan kata awak bagus
    saya lahir hari Selasa, penting ke
    dah nak pergi? duduklah dulu
    bukan, saya tak tanya itu
    saya nak jaga hati semua orang, penat
    dua hari lagi patut ke saya pergi
    padam semua gambar dia
    lepas Jumaat tak ada rancangan, buat apa ya
    lagu untuk kahwin dah pilih
    siapa nak bagi ikan makan masa saya bercuti
    macam mana nak buka dapur gas
    jalan malam dengan anjing, seronok
    harap pembedahan berjaya
    cemburu abang ada kebun
    atuk bagi jam tangan hari jadi
    saya kawan yang teruk, macam mana nak baiki
    malu tumpah air
    anak-anak dengan ayah minggu ni, rumah kosong
    jaga isteri sakit, nak cuti sehari
    laut tu cantik
    tiap hari jadi makan kek banyak
    dah tak jawab telefon ex
    dah cakap sayang pada kawan baik, tolong
    nak rehat lepas projek ni
    jangan sedih, game je
    boleh pulangkan baju tak
    soalan terakhir, lepas tu saya tidur
    apa saya patut fokus bulan ni
    crush saya senyum kat saya hari ni
    elok ke pinjamkan duit pada sepupu
    berapa lama nak lupakan dia
    panik sebelum pembentangan
    hamster saya lari lagi
    dapat Death terbalik untuk bisnes saya
    siapa nak jaga ayah bila dia tua
    arwah kakak boleh bagi petanda tak
    jiran meninggal, rumah dia dijual, elok ke
    penat berpura-pura suka kawan dia
    kaki sakit sebab menari
    panas ni boleh mati
    keluarga saya kena sumpahan ke
    dia tak bagi saya jumpa kawan
    umur lima puluh nak sambung belajar
    dia pergi tanpa ucap selamat tinggal
    bila anak saya nak jumpa isteri
    berhenti gula sebulan
    apa awak nampak masa depan saya
    tak tahu nak masak apa
    asyik hilang barang
    bos suruh kerja hari Ahad lagi
    patut jual saham tak
    rasa hodoh sebelah adik
    kucing hitam bawa sial ke
    lately saya bukan diri saya
    tiap malam gaduh, pagi baik balik
    bila nasib saya berubah
    nak warnakan rambut merah
    bahagia ke saya kalau tinggalkan suami
    lebih baik ke kalau saya pindah
    sakit gigi macam nak mati
    penat macam nak mati
    tak nak hidup susah
    tak nak hidup dengan mentua
    Bagaimana memanfaatkan tuah percintaan saya hari ini?
    Apakah peluang kerjaya saya minggu ini?
    Apa yang perlu dijaga dalam kewangan bulan ini?
    Langkah kecil apa yang membantu kesihatan saya tahun ini?
    Siapa yang akan membantu saya hari ini?
    Bilakah masa terbaik membuat keputusan minggu ini?
    Apa yang patut saya lepaskan bulan ini?
    baby tidur lama sangat, okay ke
    saya tak nak hidup dengan mertua
    siapa akan bantu saya
    selamat tinggal
    betul ke jalan pelajaran saya
    bila boyfriend nak melamar
    mak mertua benci saya diam-diam ke
    nama apa elok untuk baby lelaki
    dia kata perlukan masa
    dapat dua tawaran kerja, kena pilih sebelum Jumaat
    terangkan tanda bulan saya
    kristal apa bagus untuk tidur
    mimpi ular maksudnya apa
    nampak 11:11 lagi
    kucing dah mati, rumah sunyi
    setahun ayah meninggal, macam mana nak kenang dia
    kad kematian menakutkan, patut risau ke
    dapat lapan pedang pasal perkahwinan
    sumpahan boleh bunuh orang ke
    arwah nenek marah saya ke
    teringin jumpa orang baru
    kaki sakit gila lepas mendaki
    panas ni rasa nak duduk dalam peti ais
    terkejut tengok bil
    laptop mati sebelum hantar tugasan
    mesej saya bila dah tahu
    pelawak tu kelakar gila
    tak boleh berhenti makan coklat
    malam-malam asyik tengok telefon
    dah muak dengan hujan
    benci rambut baru saya
    kawan baik nak kahwin, saya cemburu
    gagal ujian memandu kali ketiga
    kalah final, kecewa
    tuan rumah nak halau kami
    duit sewa tak cukup bulan ni
    suami lupa ulang tahun perkahwinan
    patut maafkan dia sebab tipu
    dia pergi tanpa cakap apa, balik tak
    saya pernah lari dari rumah umur 16
    dah pindah keluar, rasa bebas
    macam mana nak lebih yakin
    simpanan saya patut buat apa
    lambat sangat ke nak jadi jururawat
    anak nak buat tatu
    anak main game sepanjang malam
    apa kelebihan saya
    boleh percaya bos baru
    gementar pembedahan minggu depan
    doktor suruh rehat lebih
    berhenti makan pil sebab nak anak
    dah putus hubungan dengan sepupu
    siapa menang perlawanan tu
    nak balik kampung halaman
    cerita pasal esok
    kawan hilang mak dia, macam mana nak tolong
    hari ni rasa lebih baik, terima kasih
    pukul berapa patut gerak ke airport
    esok umur saya tiga puluh!
    ingat tak apa saya tanya minggu lepas
    kenapa anjing tenung dinding
    boyfriend tak ada, tidur tak lena
    bosan borak masa dating
    ada peluang tak untuk kami
    tidak
    tak
    tak nak
    tak tahu
    tak ada
    tiada
    penat
    sedih
    sunyi
    berhenti
    teruskan
    lagi
    saya
    hidup
    hidup saya
    cinta
    kerja
    keluarga
    mak
    kematian
    esok
    tidur
    tolong
    maaf
    saya pergi dulu
    saya balik dulu
    cukup
    benci
    sakit kepala
    lepas tu
    nak buat apa
    nanti
    letih
    saya nak tahu
    ada peluang tak dapat biasiswa
    mimpi air maksudnya apa
    pakai merah ke temuduga okay tak
    kena ucap selamat tinggal pada kereta lama
    batu apa sesuai untuk Taurus
    nenek umur sembilan puluh masih menari
    ex dah ada orang baru ke
    jari melecur kena oven
    ayah masuk hospital sebab paru-paru
    pasport hilang
    mengantuk hari ni
    episod akhir buat saya menangis
    beza tarot dengan kad oracle
    nak cuti dari keluarga sekejap
    syarikat nak tutup pejabat kami
    bagi anak perempuan jalan sorang okay ke
    asyik dapat kad kematian, maksudnya apa
    bangga dengan diri saya hari ni
    dia tak nak jumpa mak ayah saya
    macam mana nak berbaik dengan kakak
    bulan pengaruhi emosi ke
    jiran bising tak boleh fokus
    bila masa sesuai cakap saya sayang awak
    rumah kami hilang dalam banjir, nak mula dari mana
    dalam perjalanan balik
    tak ingat mimpi semalam
    dia fikir pasal saya ke sekarang
    pakai apa untuk date pertama
    mak mertua datang dua minggu, tolong
    dapat masuk universiti tak
    kalah seratus main kuda
    kawan meninggal accident tahun lepas, selalu mimpi dia
    macam mana layan pasangan cemburu
    asyik dapat kad Hermit
    dapat kad kematian, esok hari jadi saya
    sejuk gila pejabat ni
    batu bertuah saya apa
    tangan patah main ski
    ubat alahan buat mengantuk
    anak luka lutut di sekolah
    carta saya kata apa tujuan saya
    patut ke tamatkan sewa awal
    gementar jumpa mak ayah dia
    dia masuk tentera bulan depan
    bila saya boleh berhenti rindu dia
    baby akhirnya tidur
    nak terjun kolam tengah malam
    saya tak cukup bagus untuk kerja ni
    kalau dia tolak macam mana
    boyfriend lepas pun Gemini
    awak suka kucing tak
    kena buat keputusan sebelum Isnin
    keluarga saya semua cikgu
    tahun ni lebih baik dari tahun lepas ke
    semalam hampir terlepas flight
    tolong saya sekejap boleh
    tadi ziarah kubur suami
    macam mana nak berhenti cemburu
    susu habis
    lepas makan mengantuk
    bila nasib cinta saya elok
    apa kata bintang pasal hari jadi saya
    saya suka cikgu saya
    hari apa elok buat kenduri rumah baru
    marah sangat dengan abang
    kad Empress maksudnya saya mengandung ke
    kad kematian untuk tahun ni, teruk ke
    kawan baik saya keguguran
    moyang saya mati dalam perang
    dia curang, saya tak boleh maafkan
    macam mana nak cakap tak pada bos
    selesema ni teruk
    teringin sangat nak bercuti
    kerja bertimbun-timbun
    nak kahwin lari dengan dia
    pokok saya nampak layu
    anak-anak tak nak masuk tidur
    beli pisau dapur baru, bagi pisau sebagai hadiah sial ke
    bahaya ke jalan masa gerhana
    kenapa saya resah
    kena makan antibiotik seminggu
    dia duduk tingkat sepuluh tak ada lif
    sorang kat rumah, bosan
    apa beza tahun depan
    terfikir nak tukar nama keluarga
    sakit pinggang angkat kotak
    susah jadi anak sulung
    dia tak pernah cakap terima kasih
    kucing terjun dari balkoni tapi okay
    hujung minggu nak pergi mana
    aku dah habis assignment
    kalau saya takde kat rumah nanti, tolong terima parcel
    penat gila kerja OT
    rasanya ofis lagi senang kalau bos cuti
    nak tidur sampai tengah hari esok
    wallet aku hilang, jumpa balik tak
    rindu abah, dia kerja kat Johor
    tangan saya lenguh main badminton
    parut jerawat ni boleh hilang tak
    lepas bersalin rambut gugur, biasa ke
    ah long tu scam ke
    bila hutang PTPTN saya habis
    suami selalu balik lambat, dia ada orang lain ke
    dia tinggalkan aku, dia akan balik tak
    saya tengah tulis surat resign
    hari ni aku bagi kuih kat jiran
    terima kasih, esok kita borak lagi
    maaf lambat reply, tertidur
    atuk dah 80 tapi masih kuat main catur
    sakit gigi dah lama, bila nak elok
    kawan saya cakap dia nak kahwin, terkejut
    anak saya jatuh basikal, lutut luka
    adik menyesal ambil course tu
    bf aku ugut nak putus kalau aku lambat lagi
    kad ni suruh saya tukar kerja ke
    bila jodoh saya sampai, dah lama tunggu
    ya Allah jem teruk KL ni
    cukuplah sampai sini je kerja hari ni
    pedas gila rasa nak mati
    hidup kat KL mahal sangat
    xde sape kisah pasal birthday aku pun haha
    fon aku mati bateri
    bila lori sampah datang
    penat pretend suka lauk mak mertua
    nak putus dengan lelaki toxic ni
    baru belajar drive, takut langgar
    jambatan tu ada hantu ke
    hari-hari fikir macam mana nak tambah income
    ada suara pelik kat rumah, hantu ke
    takut tidur sorang malam ni lepas tengok cerita hantu
    masa depan saya dengan dia macam mana
    tahun depan saya naik gaji tak
    buat apa diet kalau malam makan nasi lemak
    kenapa dia yang naik pangkat bukan aku
    nampak accident tadi, petanda buruk ke
    askar sesuai kahwin dengan zodiak apa
    selalu kena usik sebab bujang
    gagal test JPJ, minggu depan cuba lagi
    semua dah balik, saya je tinggal kat ofis
    aku benci hari isnin
    tak makan malam boleh kurus ke
    boleh jumpa arwah dalam mimpi ke
    sayur ni takde rasa
    penat la wei tapi happy
    takpe kalau esok hujan
    tinggalkan kucing kat jiran sebab nak balik kampung
    harap jalan tak jem
    flight saya delay lagi
    bila projek ni nak habis
    ubat batuk apa yang elok
    pernah cuba tarot tahun lepas, tepat jugak
    orang curang kena karma ke
    kalau saya tak bangun sahur tolong kejutkan
    xde guna gaduh dengan dia
    hidung sumbat susah bernafas
    aku dah decide nak tukar kerja
    x sanggup makan lagi, kenyang
    nak rehat seminggu kat langkawi
    dia cakap selamat tinggal masa konvo, sedih
    zodiak saya sesuai bisnes tak
    kalau ada butang skip hari isnin
    baik beli kereta ke simpan duit
    nilai emas naik tak
    aku takut cicak
    give up la dengan math ni
    drama tu dah tamat, sedih
    mimpi orang mati maksudnya apa
    lampu bilik asyik mati, kenapa ya
    nenek meninggal minggu lepas, rindu sangat
    dia cakap dia tak boleh hidup tanpa aku, betul ke
    malas nak mandi, serius
    sampai bila nak kerja macam ni
    dok kat balkoni tingkat 15, view cantik
    kirim salam kat mak ye
    nak sambut birthday 21 kat mana best
    nak cuti panjang la
    mak saya asyik nak ikut pergi pasar
    anak murid saya tangan penuh cat
    jantung berdebar bila nampak dia, tu cinta ke
    sy xde tenaga nk exercise
    doakan saya cepat dapat kerja ya
    kad ada cakap tak bila saya bebas hutang
    salah ke kalau minta gaji naik
    nasib baik tak kena langgar tadi
    orang lain ada pakwe, saya tunggu whatsapp je
    dia dah bahagia dengan orang lain, bila saya nak move on
    baru jadi ibu, anak saya zodiak apa
    pantang bersalin berapa hari
    pisau dapur tumpul, boleh asah malam ke
    anak suka gigit kuku, macam mana nak stop
    kena buang kerja, bila dapat kerja baru
    beli loteri semalam, menang tak
    macam mana nak buat wasiat tanah
    semua password aku lupa, teruk
    nanti kalau rindu call je lah
    jangan cari saya kat ofis, saya WFH
    mak, ayah, along dah grad!
    rumah sewa aku ada hantu, betul
    semoga mak panjang umur
    umur berapa saya kahwin
    mak cik saya kanser tapi dah makin sihat
    saya tak nak susahkan anak, saya masak sendiri je
    ubat gastrik apa yang cepat
    janji tak makan manis tapi malam tadi gagal
    ada tahi lalat baru kat peha, maksudnya apa
    kawan sekelas selalu cakap dengan saya, dia suka saya ke
    pakwe hantar gambar lunch dia, comel
    kakak kunci kereta lepas tu kunci hilang
    adik tinggalkan kerja sekolah kat rumah
    wish boleh travel je tbh
    nk makan jer
    nk tidoooo
    lagi baik single dari kena tipu
    menyampah dengan jem
    kenapa aku asyik terjaga pukul 3 pagi, ada maksud ke
    harap tak hujan esok
    aku dah kat hujung jalan, rumah kau yang mana
    LRT rosak lagi, lambat masuk kerja
    laut tu nampak tenang, rasa nak mandi
    tak ada apa tahan saya dari pindah ke Penang
    mak dah takde, setiap raya saya rindu masakan dia
    lepas kucing saya mati saya bela lagi satu, okay ke
    tilik sikit, saya kahwin tahun ni tak, harap ya
    mak cakap saya lahir masa bulan penuh, apa maksudnya
    tanda orang panjang umur apa ya
    fed up la jadi bridesmaid
    aku ready nak confess malam ni
    malam ni final bola, esok mesti mengantuk
    nak rumah yang tenang
    filem hantu tu gelap sangat tak nampak apa
    bila la turn aku kahwin
    naik kapal terbang tu rasa macam mana? nak cuba
    boleh reset phone dari kosong tak
    dia sebarkan gosip pasal saya, geram
    lepas putus saya rasa lega
    bos marah hari-hari, apa jalan keluar
    tak tahan nak beli kasut tu
    fikiran pasal ex datang balik, kenapa ya
    boleh tak stop fikir pasal dia
    setiap kali solat saya minta jodoh
    saya balu, 45 tahun, ada jodoh lagi tak
    letih sangat lepas kenduri
    no point jealous la, dia sayang kau
    wei kalau aku lambat nanti makan dulu ye
    nak simpan duit untuk kahwin, cukup tak
    kampung lagi aman dari bandar
    phone aku dah rosak, repair ke beli baru
    budak-budak suka duduk dengan nenek
    team aku kalah lagi, sedih
    tengah sedih ni, cheer me up sikit
    sunyi la duduk sorang kat bandar, nak kawan
    stress fikir pasal kenduri, kad cakap apa
    pokok bunga saya asyik mati
    mimpi kena kejar mayat maksud dia apa
    dia kata rindu nak mati kat aku, boleh percaya ke
    muka sembab lepas nangis tengok drama korea
    bila la nak balik kampung ni, dah rindu sambal mak
    baju raya dah beli dah, tunggu masa je
    anak-anak dah besar, makcik nak start bisnes, okay tak
    tolong cakap kat Aina saya lambat sikit
    makin lama makin yakin dia jodoh saya
    hari ni hari terakhir sale
    kalau esok whatsapp aku satu tick, maknanya takde data
    tiga malam tak tidur tengok bola
    suami kerja luar 40 hari, rindu
    bapak tiri saya baik, tapi segan nak panggil ayah
    banyak debu rumah ni, vacuum apa bagus
    dah dua bulan diet, semalam kantoi makan kek
    selalu pakai lengan panjang sebab panas
    hiris bawang sampai menangis
    baby asyik menangis, kenapa ya
    baru 2 minggu bersalin, boleh basuh rambut tak
    kerja sempadan, bila boleh jumpa tunang
    pak cik kena strok, boleh elok balik tak
    nak stop merokok biar sihat
    hutang member 50 ringgit tak bayar, nak mintak segan
    ayah nak saya jadi cikgu, saya tak nak
    dia kahwin minggu depan, nak bagi hadiah apa
    kalau dia tak balik kat aku, aku cari lain
    kawan aku leave group alumni, kenapa ek
    isteri saya cakap lebih baik beli rumah dulu
    anak 12 tahun tulis sajak lawak
    sepupu masak kat dapur sampai hangit
    atuk tak nak makan sayur
    bagi satu sebab kenapa aku patut percaya dia
    ikut bintang, saya dapat bonus tak hujung tahun
    dapat kad death, seram, maksudnya apa
    berdosa ke kalau tipu umur
    ya Tuhan comelnya kucing ni
    tak payah bawa buah tangan
    letih. nak urut
    menyusahkan betul app ni
    nak kurus tapi takut lapar
    nak pergi bercuti tapi hutang kereta ada lagi haha
    knp la dia ingat ex dia lg
    result exam aku teruk
    makan je la
    tengok kawan kahwin, aku jeles
    jeles dengan orang makan banyak tak gemuk
    orang kat sekolah cakap muka aku macam artis
    betul ke anak bongsu bawa tuah
    bomoh cakap ada orang suka saya, percaya tak
    macam mana nak log out netflix
    kalau aku chow dulu dari kenduri ok kan
    terima kasih untuk semua kenangan, ex cakap, maksud dia apa
    adik jaga diri kat asrama
    duit belanja saya dah transfer kat mak
    kemas bilik sebelum raya
    kasut aku kasi member sebab ketat
    tali kasut putus, petanda apa
    takut naik lif, pernah sangkut
    hampir langgar kucing tadi, petanda apa
    nak cepat sembuh dari demam
    nak pilih tarikh nikah yang elok
    tipu pakwe pasal umur, patut mengaku tak
    tak sanggup hadap mertua raya ni
    luka lutut dah kering
    nak nangis tengok harga tiket
    dari form 1 suka dia, sekarang umur 27 pun sama
    naik satu kereta je la jimat
    tolong jawab, libra ngan aries serasi tak
    kedai mamak dah tutup, lapar gila
    sienz hari hari makan benda sama
    bro i tak boleh tahan, pedas gila
    amma buat tose pagi ni, sedap
    takde duit hujung bulan, bila gaji masuk
    bateri mati, charger pulak hilang
    tiap kali naik motor mesti hujan
    saya tutup lampu awal malam ni, mengantuk
    boleh pulangkan baju ni tak, salah saiz
    tq for everything, sedap gila makan tadi
    jangan kejut aku esok, cuti
    badan sakit lepas main futsal
    mak ayah gaduh pasal remote tv lagi
    sedih kucing saya mati kena langgar
    lepas tengok cerita zombie tak boleh tidur
    nenek dah tua, saya takut kehilangan dia
    sunyi sejak pindah, bila nak ada kawan
    tengah frust kena tinggal kahwin
    takut result checkup esok
    geram dengan member, rasa nak block je
    macam mana nak pujuk hati yang merajuk
    hidup ni kelakar kan, semalam nangis hari ni gelak
    orang mati boleh nampak kita ke
    data dah habis, tinggal tunggu gaji je
    kalau suruh pilih nasi lemak ke roti canai, aku pilih roti
    saya nak tenang, nak pergi gunung
    rasa tersisih kat ofis, kawan-kawan lunch tak ajak
    bangun je pagi terus fikir sarapan
    nak berhenti minum kopi
    esok birthday saya, doakan ya
    semua dah siap, tinggal berani ke tak je nak melamar
    badan sakit lepas gym
    KL bukan tempat saya, pindah Melaka la kot
    penat la, saya balik dulu boleh
    mengandung 7 bulan, nama baby apa sedap
    anak saya lahir hari jumaat, perangai dia macam mana
    gaji tak cukup, patut buat part time ke
    grab takde order hari ni, hujan
    lalu Penang Bridge jem gila
    pencen tahun depan, bisnes apa elok
    gastrik datang balik, makan apa ya
    pak cik dah habis kimo, alhamdulillah sihat
    ofis saya tingkat atas, view lawa
    lengan kiri lenguh lepas vaksin
    pisau roti hilang, sape ambil
    saya tak boleh janji datang malam ni
    lepas ni nak tidur, mengantuk sangat
    member update status jiwang je
    ex aku hantar gambar kahwin dia
    mama menangis tengok drama
    awek saya suka merajuk bila kami gaduh
    junior saya luah pasal crush dia
    mak cik mintak maaf kat semua orang masa raya
    memang takdir saya kahwin lambat ke
    saya ngan dia serasi tak ikut tarikh lahir
    tarot, ya ke tidak: saya mesej dia hari ni?
    kenapa doa minta jodoh tak dimakbulkan lagi
    bos pilih kasih, geram
    umur berapa sesuai beli rumah
    aku dah tak kisah dia dengan siapa
    kopi ke teh sama je
    lantak la nak makan apa
    bye semua, aku balik dulu
    bilik ni nyamuk je
    nk sgt pergi jepun
    tolong matikan lampu
    matikan aircond tu, sejuk
    hate jem, nak duduk rumah jeee
    alergi datang lagi, gatal
    dalam kepala aku dia je
    beg ni lagi ringan
    gambar mana elok untuk linkedin
    lagu apa nak pasang masa majlis kahwin saya nanti
    saya dah pesan kat kawan suruh beli tiket
    surat untuk cikgu ada dalam laci
    ni kali terakhir saya beli kat kedai tu, kecewa
    maaf menyusahkan, terima kasih tolong
    saya dah redha dia kahwin dengan orang lain
    takpe, kejap lagi cuti
    takde siapa faham peta ni, sesat la
    kena reject kerja, cuba lagi bulan depan
    selalu kena ejek gemuk, diet apa sesuai
    family pakwe tak suka saya, macam mana ni
    result teruk math, tuisyen mana ok
    saya kecewakan bos hari ni, macam mana nak minta maaf
    hadiah untuk orang macam dia apa ya
    masa depan bisnes makanan macam mana
    penat. penat kerja. nak cuti.
    macam mana orang boleh semangat jogging
    rindu masakan mak
    tunggu masa yang sesuai je nak bagitau dia
    macam mana nak cepat tidur
    arwah atuk datang dalam mimpi bawa nasi, maksudnya apa
    hari ni berat sikit, tapi esok mesti okay
    putus cinta, nak makan aiskrim banyak-banyak
    takut mati tu normal ke
    kenapa orang baik pergi dulu ya
    kucing jiran mati depan rumah, petanda apa
    rasa nak jerit, kerja banyak gila
    aku give up cari jodoh kat apps
    anak-anak, mak dah masak, balik cepat
    saya isteri yang tak pandai masak, suami okay je
    askar balik cuti bila
    i very tired lah, work until late
    siapa tengok bola malam ni
    penat gila hari ni, baby meragam satu malam
    penat kerja tapi perlukan duit
    penat pindah rumah, bilik tidur elok hadap mana
    letih tunggu dia faham perasaan saya
    nenek meninggal bulan lepas, semalam mimpi dia senyum
    ayah dah takde sejak mac, raya ni sunyi
    jam arwah atuk berhenti pukul 12, petanda apa
    kucing saya yang dah mati ingat saya lagi tak
    macam mana nak hantar doa untuk arwah atuk
    rindu mak, dia meninggal masa saya kecil
    kad Death untuk soal cinta maksudnya apa
    dapat Death dengan Sun sekali, elok ke buruk
    kad Death untuk kerja, saya kena buang ke
    kad Death tu memang buruk ke
    asyik dapat The Tower, takut pulak
    nak tahu sangat dia fikir apa pasal saya
    gelak sampai sakit perut baca jawapan awak
    panas gila hari ni boleh pengsan
    takut gila dengan doktor gigi
    bosan gila meeting ni
    kerja kucar-kacir sejak bos baru masuk
    bos benci saya, patut berhenti ke
    saya kena buang kerja, bila dapat kerja baru
    burnout kerja, sesuai tukar kerjaya tak
    diet susah, rindu nasi
    baru diet sehari dah lapar
    belum makan dari tengah hari sebab nak ambil darah
    macam mana nak kurus sebelum kahwin
    puasa ganti, ada tips tak
    potong rambut pendek lepas putus
    potong kuku malam-malam boleh ke
    sakit pinggang lepas angkat kotak
    saya sakitkan hati pakwe, macam mana nak pujuk
    dia sakitkan hati saya tapi saya sayang lagi
    kek hangus lagi
    stop bercinta dulu la
    dah habis exam, nak buat apa ya
    nak hilang ke pantai seminggu
    nak lari dengan dia pergi Langkawi
    nak tidur satu hari hujung minggu ni
    malas bangun dari katil, sejuk
    susah bangun pagi, ada tips
    tidur 12 jam masih mengantuk
    selamat tinggal 2024, tahun depan macam mana
    hantar kawan baik kat airport, sedih
    majlis perpisahan ofis, hadiah apa elok
    buku lama saya derma, rasa lega
    cincin ex nak pulang ke jual
    saya akan bujang selamanya ke
    kenapa saya masih single
    kenapa takde orang reply whatsapp saya
    takde orang suka masakan saya haha
    rasa tak didengar kat ofis
    menyusahkan ke kalau tumpang rumah mak sebulan
    mertua kadang menyusahkan
    saya memang tak pandai masak
    gagal parking lagi
    rasa tak berharga lepas kena ghosting, macam mana nak confident balik
    saya benci hidung saya
    garis hayat saya pendek, maksudnya apa
    nombor hidup saya 7, maksudnya apa
    tujuan hidup saya apa ikut bintang
    awak rasa makna hidup tu apa
    percaya tak hidup lepas mati
    lepas mati kita pergi mana
    bila saya mati, saja nak tau
    berapa lama saya hidup ikut tapak tangan
    betul ke lahir 4 haribulan bawa sial
    mimpi saya mati, orang kata elok
    mimpi nampak keranda, beli nombor apa
    kucing saya kena operate esok, selamat tak
    pokok saya mati, ganti ke tak
    fon mati masa tengah baca kad
    tengah down, cakap benda best sikit
    hari ni malang gila, tarik satu kad
    menangis semalaman pasal dia, dia akan call tak
    patah hati, bila nak baik
    tak tau hala tuju hidup, pilih jalan mana
    stress pasal duit
    risau anak saya main game je
    anak saya murung sebab result, macam mana nak bagi semangat
    anak remaja saya tak pernah cerita apa-apa
    kawan marah saya, macam mana nak minta maaf
    suami tak perhatian dah
    tak tahan dengkuran dia
    tak boleh hidup tanpa kopi
    tak tahan duduk dengan housemate, pengotor
    duduk dengan mertua susah
    elok duduk KL ke Penang
    nak tamatkan kontrak sewa awal
    patut saya putus dengan dia ke
    hujung bulan pokai
    ni ke penghujung hubungan kami
    nak lompat kerjaya baru
    tadi terjun kolam papan tinggi, bangga
    ubat saya buat mengantuk
    lupa makan vitamin
    tunggu turn kat bank lama gila
    sengaja tak reply biar dia rindu
    sengaja makan sikit biar muat baju raya
    netizen mulut jahat, abaikan je kan
    jiran mengumpat saya, macam mana nak hadap
    saya penat lepas kerja
    kerja buat saya gila
    nak tahu sangat masa depan saya
    kad kematian maksudnya apa
    nenek saya meninggal minggu lepas, rindu
    anjing saya mati semalam
    saya nak kurus, diet saya jadi tak
    lapar gila
    lapar sampai nak mati
    game ni susah gila haha
    saya akan naik pangkat tak
    bila jumpa jodoh
    saya putus dengan pakwe
    saya tak boleh tidur malam
    saya sunyi
    saya stress pasal exam
    esok malas kerja
    esok tak nak pergi sekolah
    saya dah habis dengan dia
    menyampah dengan bos
    saya sakit tekak
    kepala saya sakit
    belakang saya sakit
    jari terpotong masa masak
    tangan kena dapur
    saya jatuh motor
    saya takut gelap
    ada tak kehidupan selepas mati
    arwah ayah boleh dengar saya tak
    saya nak bercakap dengan arwah nenek
    saya mimpi pasal kematian
    mimpi gigi tercabut maksudnya apa
    patut saya tinggalkan suami
    patut pindah bandar lain ke
    saya nak balik rumah
    rindu rumah
    selamat malam, esok sambung
    bye, jumpa esok
    terima kasih, membantu sangat
    saya tak tau nak buat apa dengan hidup saya
    saya perlukan perubahan dalam hidup
    kenapa dia abaikan saya
    takde orang wish birthday saya
    nak delete instagram
    tak boleh berhenti fikir pasal dia
    tak boleh berhenti makan
    malu gila rasa nak hilang
    crush saya senyum, cair saya
    lagu ni best gila
    rasa nak bunuh adik, dia makan pizza saya
    pokok saya layu semua
    kereta saya rosak pagi tadi
    fon saya nak mati dah
    hari ni elok untuk berjalan tak
    saya akan ada anak tak
    saya akan kaya tak
    mak saya sakit, dia akan sembuh tak
    lepas operation bulan lepas, bila nak pulih
    baby saya menangis je
    saya mengandung dan cepat penat
    jadi ibu memang penat
    anak-anak buat pening kepala
    dompet saya hilang
    rugi saham
    hutang banyak, bila nak elok
    kawan saya tipu saya
    kawan saya pindah, mesti rindu
    nak mula hidup baru kat bandar lain
    perlu rehat dari semua benda
    perlu cuti
    penat tapi gembira
    give up cari pakwe
    give up la, jawapan apa
    kerja hari ni macam neraka
    rasa tua
    umur 40, dah separuh jalan haha
    batu apa lindungi saya
    baju apa nak pakai pergi pengebumian
    macam mana nak pujuk kawan yang ayah dia meninggal
    saya nampak hantu
    ni pesanan terakhir dari rider foodpanda
    kali terakhir jumpa dia kat kampus
    anggap je ni terima kasih dari saya
    saya minta diri balik dulu ya
    selamat tinggal rumah lama, hello rumah baru
    saya dah tulis esei semalam
    bagitau family saya, saya lulus
    bagitau ayah saya lambat balik
    bagitau anak saya jangan main je
    jaga mak saya masa saya kerja ya
    tolong bela kucing saya masa saya bercuti
    bila saya dah kaya baru diorang nak dengar
    ya Allah comelnya
    kenapa dia belum call saya
    dah sampai masa lunch ke belum
    patutnya saya yang naik pangkat
    patutnya saya yang menang
    kalaulah saya tak mesej dia hari tu
    kalaulah mak bagi saya pergi konsert
    saya lahir bulan mei
    boleh tak saya give up pasal dia
    izinkan saya pergi konsert mak
    buat apa kita gaduh lagi
    tak larat nak masak
    saya tak boleh sambung belajar tahun ni
    math terlalu susah untuk saya
    saya tak nak kerja ni
    ambil je la kek tu
    takde siapa lawan nasi lemak makcik ni
    seminggu je dia lupa
    rumah ni lagi aman lepas jiran siap renovate
    anak saya layak dapat hadiah
    suami saya pandai masak
    almari ni menyemak je
    saya potong sayur
    semalam saya potong kuku
    dengar lagu buat saya tenang
    ada jerawat baru kat pipi
    lengan saya lenguh angkat barang
    parut ni sebab jatuh basikal
    saya bakar ikan semalam
    kepala terhantuk almari tak sengaja
    kucing cakar sofa saya
    saya tak makan daging
    rasa nak manjakan diri malam ni
    rasa nak shopping datang balik
    saya buat balik, makan manis lagi
    rasa nak habiskan semua kuih ni
    tengah tengok rumah dan terfikir nak pindah
    kopi ada kat tangan saya
    saya kat tepi jalan tunggu grab
    saya kat dalam bas sekarang
    suka tengok bintang dari balkoni
    rasa nak naik ETS pergi Ipoh
    cuak bawa kereta kat highway
    rasa nak jalan-jalan tepi laut
    malam ni saya tak percaya cakap dia
    takut saya gagal exam
    takut dia marah
    malam ni saya nak buat benda best
    esok saya tak masuk ofis
    minggu depan saya cuti
    harap raya nanti dah kahwin
    saya plan simpan duit lama
    tua nanti saya macam mana ya
    saya dah pilih hari untuk bertunang
    keputusan saya muktamad, saya nak resign
    dah decide nak pindah, rasa tenang
    lega, exam dah habis
    surat permohonan dah tulis, resume pun dah
    saya dah fikir pasal majlis kahwin saya
    siapa nak datang rumah terbuka saya
    jangan menangis la
    letak meja saya sebelah tingkap
    rasa nak baring tepi pantai
    cuti kan best
    saya tunggu result
    cemburu dengan rambut dia
    saya nak ikut suami pergi KL
    sekejap lagi saya sampai, ayah
    tunggu saya kat stesen ya nek
    saya dah tak kisah cakap orang
    lintas jalan kena tengok kiri kanan
    langganan saya stop
    resign dari ofis minggu depan
    rasa nak padam nombor dia
    tamat dah drama tu
    kedai tutup pukul berapa
    hidup ni indah kan
    jalan kaki pun penat
    masih single, malangnya
    bangun lambat lagi, sial
    kawan saya fikir nak buka bisnes
    kawan saya cakap minggu depan dia kahwin
    kawan saya bagi baju lama dia
    kawan saya post gambar cuti
    kawan saya suka masak
    anak saya asyik cakap pasal dinosaur
    tangan anak saya penuh marker
    anak saya tulis dia nak basikal
    isteri saya cakap lebih baik pindah
    isteri saya lepas bersalin nak makan pedas
    suami saya cakap kerja lambat
    ayah cakap takde baju nak pergi kenduri
    mak cakap dah sedia nak pencen
    atuk tak nak pakai handphone
    awek saya suka kucing
    ex saya janji nak berubah
    adik hantar meme pelik
    kawan sekelas cakap suka saya
    kawan ofis cakap nak resign
    ada orang kat internet cakap zodiak saya malang
    kenduri arwah ayah, nak masak apa ya
    ramai datang pengebumian tadi, semoga arwah tenang
    kepala pening, nak makan apa
    baby menangis malam-malam
    tak nampak pentas dari sini
    jantung berdebar nak interview
    tadi naik tangga tingkat 5, semput
    fikiran dah cuti dulu
    kucing saya faham tak bila saya bercakap
    mak layak dapat cuti
    lepas exam nak pergi pantai
    jalan paling cepat ke KLIA ikut mana
    tak sangka masuk final
    tiap malam dengar lagu sebelum tidur
    umur 81 kuat lagi jalan pagi
    lutut sakit bila hujan, dah tua ke
    result lab keluar, kolesterol tinggi sikit
    sawah tengah tuai, alhamdulillah
    isteri tak tau pasal surprise birthday dia
    balik cuti tak boleh tidur
    baby baru 6 minggu dah senyum
    tak rasa sayang kat tunang, patut batal ke
    tiap kali dia ignore saya, saya makan aiskrim
    dia jumpa orang baru, macam mana nak move on
    tak boleh duduk bandar takde pokok
    kalau tilikan ni buruk saya salahkan mercury
    kad ni suruh saya putus ke
    takdir suruh saya tukar kerja ke
    saya leo dan saya nak menari, ada nasihat?
    aku dah habis dengan musim hujan
    rambut macam ni bukan untuk aku
    gagal lagi aku tukar course
    hujung minggu ni aku takde kat rumah, camping
    setahun tak minum kopi, hari ni susah nak tahan
    tapak tangan gatal, nak dapat duit ke
    diari saya penuh pasal crush
    tak nak shopping sampai gaji
    dia peluk saya first time
    kawan baik tak reply, marah ke
    anak buah saya cakap kat cikgu dia nak jadi lanun
    kakak dah sejam dalam bilik air, bersolek
    macam mana nak cakap dengan anak pasal bercinta
    roommate pelik je, dia suka saya ke
    rasa suami saya plan surprise
    anak 14 tahun cakap benci math
    saya ni macam tetamu kat rumah mertua
    maaf lambat
    tambah satu mulut, bela kucing baru haha
    baca pasal zodiak saya dalam berita
    nak ramalan tahun depan
    kunci saya letak bawah pasu untuk adik
    sewa dah bayar, ikan dah bagi makan, jom cuti
    baju saya derma ke jual
    nenek panggil saya makan
    nak dukung anak buah
    tak cukup kuat nak buka balang ni
    takde tenaga nak keluar malam ni
    lapar. mengantuk. sedia weekend.
    mak cik meninggal tinggalkan cincin, boleh pakai ke
    semalam kucing kami ditanam kat laman, anak sedih
    atuk tenat, saya nak teman dia
    macam mana nak redha pemergian ayah
    pengebumian nenek jumaat ni, nak cakap apa
    doktor suruh makan ubat darah tinggi
    takut tak jumpa cinta
    hidup saya kucar-kacir lepas cerai tapi boleh je
    putus asa cari pakwe
    tak tahan dah kerja sini
    diet ni menyeksakan
    kerja jauh dari rumah, rindu masakan mak
    majikan baik, gaji on time
    takde orang tanya khabar hari ni, sunyi
    umur macam ni duduk dengan mak ayah, bila nak ada rumah
    bagi saya rehat kejap bos
    rumah jual lepas cerai, nak beli kondo kat mana
    mengandung lagi, harap girl
    dah mengalah lawan mengantuk
    pening fikir thesis
    tengah galau, bagi kata semangat sikit
    hujan je, baju tak kering
    nak nangis tengok baki bank
    isteri saya sampai esok, ambil kat airport
    hadiah birthday untuk pakwe apa ya
    tahun depan nak pergi umrah
    raya tahun lepas best
    semua saya dah siapkan untuk surprise
    saya kerja sini sebab gaji je
    cincin ni harga berapa
    insurans kereta mana murah
    tolong sesiapa terangkan kad ni
    bilik gelap, lampu terbakar
    mak panggil makan
    tingkap dapur pecah
    kunci tertinggal atas meja
    siapa jumpa dompet saya, terima kasih
    jangan marah, saya lambat
    dengar berita pasal harga ayam tak
    bukan salah siapa-siapa, hujan kan
    saya dah cuba call tapi tak angkat
    kalau saya tak reply tu tengah mandi
    kalau jadi apa-apa kat ofis call saya
    rasa nak makan keropok sangat sekarang
    lepas jalan kaki rasa segar
    mak dah nampak pakwe saya
    saya jumpa gula-gula dalam bilik anak
    fon kawan saya off, dia dalam flight
    macam mana nak tau orang suka kita
    nak cakap apa kat kawan yang mak dia meninggal
    salah ke masih sayang ex
    ada tak orang lain suka hujan macam saya
    saya termakan durian banyak sangat
    ex datang balik bawa bunga
    takde siapa boleh lawan masakan mak
    jangan halang saya beli kasut ni
    dah terlambat nak minum kopi
    saya mengalah, apa jawapannya
    pasukan merah menang malam ni
    saya berangan pasal crush
    saya gelak masa bangun
    saya selamat dari meeting isnin
    bos tak tau saya nak resign
    senyum je dari tadi, dia mesej
    tunggu meeting ni habis je
    sekali lagi dia tipu saya putus
    kalaulah saya berani nak confess
    kalaulah saya tinggi
    kalaulah saya yang atas pentas tu
    ayah, ambil saya kat sekolah
    mak, beli saya aiskrim
    sekolah macam penjara haha
    buang sampah hari apa
    saya silap taip
    saya patut dah tidur
    buat apa hujung minggu ni
    buat apa beli mahal-mahal
    kenapa saya lahir hari khamis
    haha nak menari
    nak makan je serius lapar
    gusi berdarah masa gosok gigi
    baby saya asyik menangis, lapar kot
    takde orang ingat birthday saya, takpe la
    tak tau nak buat apa lepas habis belajar
    kepala sakit sebab panas
    ayah meninggal masa saya sekolah, sekarang dah redha
    mak dah takde, tapi saya masih masak resepi dia
    raya pertama tanpa nenek, sedih
    kucing kami ditanam kat kebun
    cerai memang berat tapi saya okay
    garis tangan saya pendek, maksudnya apa
    keliru nak pilih course
    sunyi kat bandar baru ni
    mungkin saya baru tenang bila anak-anak dah sekolah
    sebenarnya saya bayar dia untuk apa
    entah la aku tak nak buat homework
    badan sengal lepas pilates
    esok saya takde kat ofis, email je
    kalau boleh lahir semula, nak jadi kucing
    kawan-kawan sekolah dah ada anak semua
    lutut sakit naik tangga
    nak beli rumah, nombor 4 sial ke
    saya hutang maaf kat kawan
    dia reject saya, cuba lagi bulan depan ke
    ex dah bertunang, rasa pelik
    result keluar, saya lulus!
    masak je yang saya pandai
    malam tadi order makanan lagi
    kat sekolah orang kata saya macam penyanyi
    tak boleh berhenti fikir pasal baju tu
    rasa nak makan semua dalam menu
    saya tulis ni dari pantai
    barang-barang dah masuk kotak untuk pindah
    awak sedih tak kalau kenduri hujan
    orang kaya lagi bahagia kot
    dia maafkan saya tak
    bintang kata permulaan baru, tu kerja ke
    tarik satu kad untuk minggu saya
    semua benda mahal sekarang
    kawan saya jual barang sebab nak pindah
    anak saya cari video kucing kat fon saya
    ayah bagitau mana kunci spare
    kawan baik kata okay tapi macam merajuk
    anak kena buli, patut tukar sekolah ke
    kawan ofis cakap saya comel
    takut adik saya kahwin dengan lelaki tu
    mama cakap tak boleh masak tanpa periuk nenek
    selamat tidur, mimpi indah
    majlis perpisahan jumaat, nak pakai apa
    maaf typo
    akhirnya exam terakhir
    saya kat hujung barisan
    saya nak buat sekarang, nak confess
    harap malam ni best
    nak tidur lena
    nak warnakan rambut pink
    pemergian atuk ubah keluarga kami
    baju semua dah tak muat
    penat gaduh dengan adik
    pindah rumah memang seksa
    kerja makan tidur, bila nak cuti
    dah takde mood nak masak
    suami marah anak-anak, saya tak suka
    bos membebel, rasa nak tukar kerja
    saya akan sorang sampai tua ke? kawan-kawan dah kahwin
    badan lunyai lepas gym
    rindu masakan arwah mak
    dia meninggal malam tadi, mohon doa
    perlu spa, kerja memang menguras tenaga
    terapis kata saya makin okay
    mimpi jumpa orang mati bagi duit maksudnya apa
    puasa buat lemah tapi seronok
    diet gagal lagi sebab pisang goreng
    nak tahu sangat siapa stalk saya
    mak ayah tengah gaduh, saya nak buat apa
    kereta tak hidup pagi ni, bateri kot
    motor tak hidup, kena hantar bengkel
    enjin motor susah nak hidup
    tv tak hidup, kenapa ya
    lampu dapur tak hidup
    enjin bot tu tak mahu hidup
    aircond kereta tak hidup
    laptop saya tak nak hidup
    hai, dah pukul 3 pagi dan saya tak boleh tidur sebab esok interview. asyik fikir nak pakai baju apa dan nak cakap apa. agak-agak okay tak
    sejak saya kena buang kerja saya dapat dua offer, satu kat KL satu dekat rumah mak. isteri nak duduk sini. ambil mana satu
    baby saya empat bulan, comel sangat, tapi saya mengantuk sampai letak fon dalam peti ais. bila dia nak tidur lena
    saya 74 tahun, suami meninggal bulan sepuluh, anak-anak jauh. elok tak saya bela kucing buat teman
    anak saya 15 tahun berubah sangat, sekarang ada pakwe dan cakap pasal dia je. normal ke
    nenek meninggal tahun lepas dan saya dapat kad tarot dia. boleh guna ke
    nak tanya kad pasal kerja
    ex saya datang tak majlis kahwin saya
    mak ayah selalu gaduh pasal duit, stress
    saya asyik minta maaf kat semua orang, macam mana nak stop
    beli pisau cukur baru, janggut kemas
    kaki tersadung, takde apa
    diet hari ke 10, mimpi pisang goreng
    turun 2 kilo tapi lapar je
    cuba bertenang sebelum exam
    tak tahan sehari lagi panas ni
    macam mana nak cepat move on
    dapat kad Death untuk hubungan baru, macam mana ni
    kad Death keluar tiga kali minggu ni, apa maksud dia
    Death tu ya ke tidak
    nak tahu sangat dia couple dengan siapa
    penat gila lepas shift malam
    mengantuk sampai kopi letak garam
    penat jadi sorang je yang kemas
    arwah atuk datang dalam mimpi sambil senyum
    atuk meninggal masa birthday saya, malang ke
    tiap tahun saya buat kenduri untuk arwah mak
    abang meninggal masa kecil, kadang-kadang saya masih cakap dengan dia
    mak cik kat syurga tau tak saya dah ada baby
    kerja banyak sangat, bos bagi tiga tugas
    tadi menangis kat ofis kena marah
    benci kerja tapi gaji okay
    resign tanpa kerja baru macam mana
    syarikat nak buang orang, saya kena tak
    muak dengan gosip ofis
    hari ni tak nak jumpa sesiapa, nak baring je
    malu gila bila ayah menari, rasa nak lari
    nak keluar dari group family haha
    adik tak keluar bilik sebab game baru
    kawan mesej panjang ucap terima kasih pasal party
    mak asyik suruh kahwin
    hadiah apa untuk kawan yang ayah dia meninggal
    saya okay je single, lagi suka
    takde apa dalam peti ais
    hari-hari makan benda sama
    otak dah penat, nak teh ais
    gagal exam, macam mana nak cakap kat mak ayah
    dah bertahun tak suka kerja sini
    doakan exam saya, saya pergi sekolah dulu
    putus je ke bagi peluang lagi
    ansuran kereta tinggal dua bulan
    tiap malam menangis sebab drama korea
    nak tidur panjang lepas raya
    bulan malam ni cantik
    kucing saya hilang, balik tak nanti
    tengah sensitif ni, nak period kot
    sunyi la malam minggu sorang-sorang
    rindu zaman kecil
    pukul 3 pagi tak tidur lagi, banyak sangat kopi
    pukul 4 pagi baby bangun lagi
    tak tau kenapa tulis ni, bosan je
    tak pernah cerita kat sesiapa tapi saya suka kawan baik saya
    tak boleh tidur fikir interview esok
    berdebar untuk esok, agak-agak okay tak
    suami meninggal dua tahun lepas, sekarang ada orang nak kenal, boleh ke
    suami saya meninggal tahun lepas, rumah nak jual ke
    isteri saya dah meninggal, anak-anak suruh saya melancong
    anak-anak jauh, nak bela kucing buat teman
    saya balu, nak belajar menari
    mak kat syurga tau tak saya dah kahwin
    arwah mak cik mesti suka baju ni
    abang meninggal muda, tiap raya saya ziarah kubur
    arwah ayah suka sangat lagu ni
    suka cakap dengan gambar arwah suami masa masak
    mimpi mak cik yang dah meninggal bagi roti
    dapat cincin arwah nenek, bawa tuah ke
    tengah kemas rumah arwah atuk, sedih
    pengebumian isnin ni, nak bawa apa
    ayah kawan meninggal, nak tulis apa
    mak ayah gaduh je, macam mana nak tak masuk campur
    mak ayah nak bercerai, saya ikut siapa
    saya banyak sangat minta maaf
    susah nak cakap tidak kat orang
    tersadung, sakit tapi takde apa
    jatuh tapi tak teruk
    penat kemas sorang-sorang
    saya je yang masak kat rumah
    hujung minggu ni tak nak jumpa sesiapa, nak tengok netflix
    hari ni malas cakap dengan orang, tengah bad mood
    nak menyorok bila ayah menari
    anak saya ada pakwe, risau
    anak saya warnakan rambut hijau
    adik bagi ps lama dia
    kawan ucap terima kasih pasal party
    hari terakhir sekolah!
    hari terakhir kerja sebelum cuti
    hari bertuah saya minggu ni apa
    kolam tu tak dalam
    beli pisau cukur untuk ayah
    tak yakin sampai on time
    bye, jumpa isnin
    takde siapa perlukan tiga kereta
    nenek saya tua tapi kelakar
    doakan test JPJ saya
    giliran saya masak
    giliran saya pilih movie
    saya sorang je lambat
    esok free tak
    tarot ni betul ke
    nak cerita sikit
    ex aku dah jadi kenangan je
    esok pergi kubur atuk, bawa bunga
    cerita malaikat maut tu kelakar
    mayat dalam drama tu nampak tipu
    pindah rumah bulan depan
    nak pindah bandar lain
    cukuplah sambal tu, pedas
    cukup 20 minit exercise sehari
    cuti aku tinggal dua hari
    terjaga sebab kucing
    nak tidur balik kejap
    harap ni kerja terakhir hari ni
    nak berhenti makan manis
    gambar lama nak padam ke
    macam mana padam history
    kalau aku tak reply maksudnya tidur
    kalau aku balik dulu korang marah tak
    dah janji nak diet tapi tak mampu
    aku tipu masa cakap suka hadiah tu
    tangan lenguh main badminton
    tergigit lidah sampai berdarah
    nak hiris tembikai
    tangan gatal kena gigit nyamuk
    aku ketagih kopi
    dah 10 hari tak shopping lepas tu tadi kalah
    pisau nak potong kotak mana
    takut jarum
    takut tempat tinggi
    tiap kali kat balkoni siram pokok
    tiap kali nampak kucing nak belai
    nak lari pagi esok
    nak snorkeling kat laut
    jatuh cinta rasa macam mana
    racun tikus beli mana, dapur banyak tikus
    pisau dah tumpul
    tali kasut putus
    takde siapa percaya umur aku 40
    orang ingat budak sekolah padahal dah kerja
    bila aku pindah baru dia menyesal kot
    biar dia menyesal tengok aku glow up
    mak mertua kata masakan aku sedap
    anak-anak kat rumah nenek
    jadi ibu tunggal penat tapi bangga
    duit belanja tak cukup, macam mana nak atur
    kedai ramai orang, alhamdulillah
    kena scam 50 ringgit
    tak dapat masuk tentera, cuba polis ke
    thesis tak siap-siap, pening
    gagal satu subjek
    kena reject, malu gila
    putus lewat whatsapp, geram
    dia block aku, kenapa ek
    pakwe birthday, hadiah apa
    tunang saya orang macam mana ikut zodiak
    ayah, tunggu saya kat lobi ya
    kejap lagi kita jumpa, saya dah on the way
    umur 20 best buat apa
    saya ada kakak
    family saya dari Kelantan
    mak saya garang
    ayah saya pendiam
    saya anak tengah
    badan penat semua
    kepala pening sangat
    perut memulas
    mata pedih tengok fon
    tidur tak cukup
    kerja bertimbun
    assignment banyak sangat
    hari ni hari malang
    hati kosong lepas putus, bila jumpa baru
    malam ni makan apa
    malam ni tengok apa
    malam ni hujan
    esok hari apa
    esok ada meeting
    kenapa dia berubah
    kenapa saya senang menangis
    kenapa asyik jumpa lelaki salah
    kenapa harga ayam naik
    jujur la, kenapa dia tak call
    tengok cermin nampak mak saya haha
    rasa macam nak selesema
    mak maaf, pasu pecah
    beg berat, apa nak tinggal
    tak nak duduk bandar besar, kampung sesuai tak
    terfikir reaksi orang bila saya umum mengandung
    anak-anak dah tidur, masa tengok drama
    menyusu pukul 4 pagi sambil baca horoskop
    sepupu balik tugas, jom makan
    dah tua nak pergi clubbing
    suami dialisis, menu apa elok
    khamis rumah kena cat
    pinjam duit mak 200, mesti kena marah
    seminggu dia dah move on, macam mana nak tak kisah
    jantung luruh bila dia senyum
    stop gula lagi hari ke 3, benci
    sorok hadiah bawah katil
    saya layak dapat cuti
    kereta baru calar
    cakap la peluang kerja adik saya macam mana
    tadi saya peluk dia first time
    kucing saya benci sofa baru
    ni perpisahan ke dia akan balik
    saya nak pergi birthday atuk sekarang
    tolong baca kad pasal kerjaya
    hidup dulu saya baik tak
    muak dengan hujan, sedia nak ke pantai
    muak kena tanya bila kahwin
    xde sape tolong angkat barang
    smua suka rambut baru aku
    kawan cakap kejap lagi cuti sambil beli baju mandi
    ayah happy sejak pencen
    isteri gelak tengok meme
    anak makan mee je bila penat
    awek hantar gambar tatu dia
    macam mana nak yakinkan suami bela kucing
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
    kad Death terbalik untuk kesihatan maksudnya apa
    nak tahu diet baru tu jadi tak
    kawan ofis ramai resign, rasa stuck
    tiap ahad petang rasa sedih
    cari tempat sunyi nak baca buku
    baju kenduri dah siap
    kenapa orang jahat berjaya je
    semua kedai tutup
    rse tak didengar kt ofis
    ak dh habis dgn musim hujan
    sya dh tak kisah ckp orang
    dia kata dia x blh hdup tnpa sy
    sya nk balik rumah
    pnat kerja syif mlm
    mcm mana nk suami dengar ckp saya
    rse nk potong rambut
    sya potong rambut, cantik x
    nk ckp apa kt kwn yg mak dia meninggal
    sya nak putus dgn dia
    carta sya kata apa tujuan sy
    sya benci kerja sy
    x ada spe perasan rambut baru sy
    kawan baik nk kahwin, sy cemburu
    bile hutang ptptn sy habis
    sya dh pilih hari utk bertunang
    girlfriend ckp sya kerja banyak sgt
    rse tersisih kt ofis, kawan-member lunch x ajak
    dh decide nk pindah, rasa tenang
    matematik sya teruk, leh ambil ekonomi x
    knp sya belum naik pangkat
    enjin bot tu x mahu hdup
    klau esk whatsapp ak satu tick, maknanya xde data
    klo sy buat juga mcm mana?
    sape tengok bola mlm ni
    lepas kucing sy matiii sya bela lagi satu, okay ke
    tempat yg x ada sape kenal sya, saya lebih berani
    tunggu sya kt stesen ya nek
    sy tipu adik sy, menyesal
    nk mula hdup baru kt bandar lain
    klau dia tolak mcm mana
    dia kata rindu nk matiii kt ak, leh percaya ke
    pedas gila rasa nk mti
    anjing sy selamat x lepas surgeri
    lebih baik ke klo sya pindah
    kwn baik x reply, marah ke
    ex dh bertunang, rs pelik
    kad ada ckp tak bile sy bebas hutang
    kalau sya x bangun sahur tlg kejutkan
    nk tahu sgt dia fikir apa pasal sya
    hujung minggu ni ak xde kt rumah, camping
    sy akan kaya x
    tower lg, idup sya runtuh haha
    dia buat sy macam x wujud
    x blh hidup tnpa kucing sya
    macam mana nk ckp x pada bos
    dapat kad kematian utk kerja sya
    pnat ngan kerja
    dh smpai masa lunch ke belum
    xde org ingat birthday sya, takpe la
    nape dia belum call sya
    nape sy masih single
    nk menyorok bile ayah menari
    blh tlg sy
    mlm ni sy nk buat benda best
    mcm mana nk tamatkan perbualan ngan sopan
    bile anak sy nk jumpa isteri
    terima kasih utk semuanya, dh lega
    bintang blh terangkan knp saya degil
    sekali lg dia tipu sya putus
    hdup matiii sya dalam exam ni haha
    umur mcm ni duduk dgn mak ayah, bile nk ada rumah
    smua password ak lupa, teruk
    sya x tahan dgn rakan sekerja sy
    enjin x nk idup
    bangga dgn dri sya hari ni
    member sya jual barang sbb nk pindah
    bagitau family sy, sya lulus
    crush sya senyum kt sy hari ni
    baju raya dh beli dh, tunggu masa ja
    hadiah apa utk kwn yg ayah dia meninggal
    mcm mana nk berbaik dgn kakak
    mak ckp dh sedia nk pencen
    pnat sgt hari ni
    x nk ada kat majlis ni
    telefon mti masa tengah ckp
    member sy ckp minggu depan dia kahwin
    rs tak berharga lepas kena ghosting, mcm mana nk confident balik
    bile sy mti, saja nk tau
    arwah ayah blh dengar saya x
    x leh tidur tnpa ubat
    x larat nk masak
    smua kwn dh bertunang, saya belum
    ank sy murung sbb result, mcm mana nk bagi semangat
    saya dh pnat tunggu dia
    sakit gigi macam nk matiii
    sya x leh sambung belajar tahun ni
    rse jatuh cinta dgn kwn baik
    knp sy masih bujang
    mcm mana nk cepat move on
    anak perempuan sy tak nk cakap ngan sya
    malam ni nk ckp putus
    mimpi org nk bnuh saya
    member sy cuba kenalkan seseorang
    berapa lama lg sy kena tunggu
    sy dh pesan kat kwn suruh beli tiket
    mak nk pindah duduk ngan kami
    bahagia ke sya klau tinggalkan suami
    bukan salah sape-spe, hujan kan
    ank saya cari video kucing kt fon sy
    laptop saya x nk idup
    mak dh xda, setiap raya sya rindu masakan dia
    pukul 3 pagi x tidur lg, banyak sgt kopi
    saya nk jerawat sy hilang
    member sy ckp dia nk kahwin, terkejut
    bile nasib malang ni nk habis
    sekejap lg sy smpai, ayah
    lampu kereta x mti
    sy nk hidup lama
    mcm mana nk ckp ngan anak pasal bercinta
    bile masa sesuai ckp sy sayang awak
    bekas saya dh matiii bagi sya
    arwah kakak blh bagi petanda x
    enjin matiii, hidupkan balik tak leh
    ank nk buat tatu
    masak ja yg saya pandai
    manager marah sy depan smua org
    sya kt tepi jalan tunggu grab
    dh x jawab telefon ex
    pnat jadi sorang ja yang kemas
    xde spe percaya umur ak 40
    anak-ank kt rumah nenek
    saya x boleh tidur mlm
    x nk hidup dgn mentua
    tv x idup
    esk birthday sya, doakan ya
    hdup kt kl mahal sangat
    blh beli rumah ke sya nanti
    math terlalu susah utk sya
    ayah, ambil sy kt sekolah
    otak dh pnat, nk teh ais
    esk free x
    dia x bagi sy jumpa kwn
    esk sy xde kt ofis, email jer
    mcm mana nk pujuk kwn yang ayah dia meninggal
    x guna gaduh dgn dia
    bos membebel, rse nk tukar kerja
    sy rs lebih baik sekarang
    lambat sgt ke nk jadi jururawat
    org kt sekolah ckp muka ak mcm artis
    idup sy kucar-kacir lepas cerai tapi blh ja
    x leh duduk bandar takde pokok
    bile sya kaya
    suami marah ank-anak, sya x suka
    tlg sya sekejap boleh
    x nk kerja smpai mti
    lagu utk kahwin dh pilih
    potong kuku mlm-mlm blh ke
    hdup sya akan berubah ke
    adik makan kek saya, rs nk bnuh ja dia
    sape sya dalam kehidupan dulu
    tak leh hdup tnpa kopi
    kawan ofis ckp sy comel
    knp sy lahir hari khamis
    kelakar smpai nk mti
    parut jerawat ni leh hilang x
    klau x jumpa org yg betul mcm mana
    org kaya lg bahagia kot
    x ada spe ingat anniversary kami
    kereta matiii kt highway
    knp sya x call jer dia
    tv x idup, nape ya
    sya bagi baju lama pada org
    bile hutang sya habis
    pnat. pnat kerja. nk cuti.
    tak ada spe datang majlis sy
    kalaulah sya berani nk confess
    idup sy sibuk
    mak ayah gaduh jer, mcm mana nk x masuk campur
    sya isteri yg x pandai masak, suami okay ja
    klo dia kata x nk
    bile la nk balik kampung ni, dh rindu sambal mak
    selamat mlm, esk sambung
    pnat dgn housemate
    rs nk baling jam loceng
    takpe klau esk hujan
    suami saya x ckp ngan sy
    mcm mana nk buka dapur gas
    duit belanja x cukup, mcm mana nk atur
    dah xda mood nk masak
    fon ak mti bateri
    org matiii leh nampak kita ke
    sy benci dri sy sbb mesej dia
    isnin tnpa kopi memang x boleh idup
    fon sy nk mti dh
    ank-ank buat sya pening kepala
    ank buah sy ckp kt cikgu dia nk jadi lanun
    ank-ank sy nanti mcm mana
    dapat death terbalik utk bisnes sy
    sya member yg teruk, mcm mana nak baiki
    x tahan duduk ngan housemate, pengotor
    mak dh xde, tapi sya masih masak resepi dia
    aircond kereta x idup
    ada tak org lain suka hujan mcm sya
    hdup sya perlu perubahan
    panas gila nk mti
    awak sedih x klau kenduri hujan
    x ada baju nk pergi kenduri
    nk snorkeling kt laut
    tadi saya peluk anak-anak, dah besar semua
    saya cium pakwe first time
    saya masak lauk kegemaran diorang malam ni
    semua password saya lupa
    saya ajar suami guna mesin basuh
    kawan-kawan saya semua dah kahwin, bila giliran saya
    apps tu error
    potong susu dari senarai barang
    ni perpisahan ke dia akan mesej lagi
    rasanya dia tak nak la
    sedia untuk cuti
    jalan keluar parking ikut mana
    semua kedai tutup hari ni
    gelap sangat kat luar pukul 7
    tolong, saya kalah main kad
    saya dah pilih baju untuk date
    saya dah sediakan baju untuk esok
    saya layak dapat kasut ni
    awek hantar gambar kereta dia
    isteri menangis potong bawang
    ayah tak nak pergi dentist
    anak pukul drum je
    adik hempas pintu cakap saya menyampah
    macam mana nak pujuk kawan supaya ikut
    dia akan menyesal bila saya berjaya
    jalan lagi penat dari naik basikal
    masak lagi susah dari makan
    dah tak sabar
    tak sabar tunggu gaji
    tak sanggup makan lagi, kenyang
    tak tahan pedas
    saya okay je, terima kasih
    tolong pilihkan baju
    tolong saya buat homework
    cakap kat adik jangan bising
    cakap kat mak saya balik lambat
    rasa nak demam
    kenapa saya kena pakai tali leher
    kenapa saya kena datang awal
    saya nak pergi rumah atuk
    fon saya error
    tak kena ajak, terasa hati
    lapar gila nak mati rasa
    laparnya, macam nak pengsan
    dahaga macam nak mati
    sejuk macam nak mati dalam ofis ni
    panas macam nak mampus hari ni
    rindu macam nak gila
    seronok macam nak mati
    gelak macam nak mati tadi
    pedas macam nak mati sambal ni
    perut lapar, macam nak makan kerbau
    saya tak nak bangun kerja esok
    buat apa app ni
    takde siapa perasan kasut baru saya
    penat shopping
    saya cuma nak tidur, selamat malam
    hari-hari saya harap ni hari jumaat
    beli kereta tu satu kesilapan
    rasa nak melompat sebab gembira
    semalam jari luka kena tin
    saya fikir pasal makan lebih dari benda lain
    jangan bagitau sesiapa, saya mengandung
    kalau hujan ada orang datang tak party saya
    rantai tu hadiah untuk kawan baik
    terima kasih, semoga hari awak indah
    awek pergi kerja tertinggal fon
    umur 17, tak sabar nak 18
    suami saya askar, raya dia balik tak
    baru jadi ibu dan mengantuk je
    mak cik kanser, rawatan dia lancar
    tenggelam dalam baju kotor
    anak-anak dengan ayah diorang hujung minggu ni, bosan
    nenek asyik tanya bila saya nak kahwin
    kawan post gambar kahwin kat ig
    tangan anak patah main bola
    kakak operation tahun lepas, sekarang sihat
    pak cik sunyi sejak mak cik meninggal, macam mana nak hiburkan dia
    kad kematian maksudnya putus ke
    bila nak habis musim hujan ni
    tanya kad, patut saya pindah rumah
    bila hutang saya nak habis
    saya layak bahagia kan
    benci betul hari isnin
    rasa kembung lagi
    saya lebih baik tanpa ex saya
    tak lama lagi saya travel dan takde siapa boleh halang
    tak kisah pasal bola
    nak tidur sgt
    nak pizza serius
    macam mana nak logout
    saya tulis jemputan untuk semua
    jangan menangis, filem je
    tak lama lagi saya tak single
    esok saya dah kat pantai
    tak jumpa stokin sepasang
    lari buat lutut sakit
    rasa bersalah cakap kasar kat mak
    mak ayah mesti bangga
    menangis je, filem sedih sangat
    mesin basuh pusing je
    fon dah rosak sangat nak repair
    dah tak kisah cakap orang
    tadi saya pergi ikea balik tak beli apa
    diorang kata saya pendek
    takde siapa faham loghat saya
    hilang kunci, hilang sabar
    rindu suami, dia outstation
    tiap malam doa result elok
    cuaca macam ni baik duduk rumah
    tak tahan panas ni
    haus gila nak mati
    bila orang meninggal, dia datang dalam mimpi tak
    hilang ayah, batu apa tolong bagi redha
    kerja buat stress, panik masa presentation
    tengah diet tapi nak donut
    arwah atuk setuju tak dengan tunang saya
    hari-hari saya harap dapat mesej dia
    hari-hari saya harap gaji masuk
    saya fikir pasal dia je masa kerja
    umur 17, nak pindah bandar
    umur 16, boleh bercinta tak
    tak lama lagi saya kahwin dan takde siapa boleh halang
    tak lama lagi saya pindah
    bila kereta saya habis bayar
    bila hutang kereta nak habis
    saya tulis surat cinta untuk dia
    diorang kata saya banyak cakap
    diorang mengumpat saya kat ofis
    boleh ke gelak masa kenduri arwah
    atuk patutnya 90 tahun hari ni
    hantu tak seram, bil yang seram
    pokok mati saya hidup balik
    ikan mati, anak nak hamster pulak
    kerja sampai ke leher
    gila saya layan budak-budak ni
    pening urus majlis kahwin
    diet saya start esok
    diet buat saya marah
    berat naik lepas raya
    makan salad je, sedih
    tak sarapan jadi menggigil
    penat tapi tak boleh tidur
    penat dengan alasan dia
    penat, selamat malam
    mak kembar sini, penat gila
    mengantuk satu hari kenapa ya
    tak nak bangun, katil sedap
    tak nak keluar malam ni
    tak nak bujang umur 40
    tak nak salah pilih suami
    tak nak sakitkan hati dia
    tak nak anak, salah ke
    nak habiskan call tapi dia cakap lagi
    nak putus kawan dengan dia
    macam mana nak putus elok-elok
    nak terjun kolam
    kucing saya terjun dari balkoni, nasib baik okay
    terkejut bila fon bunyi
    pisau tumpul, daging tak terpotong
    potong fringe sendiri, buruk
    jari kena kertas
    buat tatu kat pergelangan tangan
    pergelangan tangan sakit menaip
    peha sakit lepas squat
    parut operation dah kering
    ubat alergi buat mengantuk
    ubat makan sebelum ke lepas makan
    takde siapa suka bos baru
    takde siapa bagitau pasal meeting
    takde siapa faham kontrak ni
    takde siapa reply jemputan saya
    semua orang cuti kecuali saya
    semua orang lupa birthday saya, sedih sikit
    rasa tak nampak bila kat party
    rasa ditinggalkan bila kawan-kawan lepak
    rasa bodoh percaya dia
    rasa kosong lepas drama habis
    rasa bersalah makan kek
    rasa stuck kat kerja, ada nasihat
    sangkut jem
    saya tak pandai ucap selamat tinggal, mesti menangis
    ni peluang terakhir beli tiket
    ni rokok terakhir saya, nak berhenti
    malam terakhir kat langkawi
    malam ni dating
    esok hari besar
    esok buka braces
    tak sabar tunggu esok
    suami saya nanti orang macam mana
    dia serius tak dengan saya
    takut masa depan tapi excited jugak
    takut naik flight sorang
    takut kucing lari
    takut dia tolak
    risau operation mak
    anak sedih team dia kalah
    anak menangis belon terbang
    anak saya pemalu, ada kawan tak nanti
    kawan frust lepas putus, macam mana nak hiburkan
    kawan tengah bercerai
    kawan kena buang kerja, nak masak apa untuk dia
    abang kat hospital, kaki patah
    mak sunyi sejak pencen
    ayah saya degil
    tak tau kenapa aku masih berjaga
    ada snek ada drama, cukup
    awak nak cakap apa kat orang yang tak reply
    makin susah cari tiket murah
    rasa macam family saya tunggu saya kahwin
    tiap kali fon bunyi mak mertua
    takut lipas, suami gelak
    dia kata sayang padahal baru dua minggu, cepat sangat ke
    gagal test lagi, bintang kata apa
    team semua cuti, saya kerja sorang
    tak nak umur 30 takde rumah
    ni saya lagi, tarik kad boleh
    tengah rasa sangat nak beli kasut
    saya petik bunga untuk kubur nenek
    adik tanya zodiak tu apa
    tingkap saya tak tutup, panas sangat
    satu je tempat tenang kat rumah ni, bilik air
    kucing saya mati semalam, umur 14, kami menangis
    mak akan menangis masa saya kahwin
    anak saya lulus tak nanti
    umur 55, tengah belajar gitar
    lepas cerai sah nak makan besar
    kalaulah internet saya laju sekarang
    nak tidur tapi kucing belum makan
    kawan cakap kalau gagal dia ulang
    atuk bisik kek tu keras
    suami mesej "beli susu" dan saya lupa
    budak kelas hantar gambar kucing lepas tu cakap selamat malam
    anak tak nak makan sayur
    macam mana nak tanya adik kalau dia ada pakwe
    zodiak kata perjalanan jauh, pergi mana
    dah la, penat belajar
    keluarkan saya dari group ni
    saya je dalam family tak pandai menyanyi
    puasa 16 jam, lapar gila
    bye, bas dah sampai
    sekian hari ni, terima kasih
    tak cari perhatian, cuma nak naik gaji
    esok saya terbang, hari ni packing
    takde duit bercuti, tunggu bonus
    buat apa mak membebel je
    baju lama nak derma minggu ni
    pak cik meninggal sakit jantung, tak percaya lagi
    teringat arwah isteri, isnin ni anniversary kami
    dapat kad death, panik, tolong terangkan
    nak tahu sangat dia jawab ya ke tidak
    kerja ni memenatkan, nak suasana baru
    diet tak best
    atuk dah uzur, kami nyanyi untuk dia
    baby dalam drama tu meninggal, saya tutup tv
    terfikir nak pindah sejak pindah rumah
    benci isnin padahal jumaat exam
    nak makan tapi esok kerja
    nasi hangus lagi tapi kena ambil anak
    rindu ex masa semua orang tengok tv
    malas masak tapi kucing tengok saya
    malas masak masa semua orang tengok tv
    nasi hangus lagi masa semua orang tengok tv
    nak tidur petang tapi kakak kahwin minggu depan
    nak kerja baru tapi kucing tengok saya
    lapar gila lepas tu bos asyik call
    terfikir nak pindah lepas tu sewa belum bayar
    lapar gila sejak pindah rumah
    terfikir nak pindah tiap kali lepas makan
    berdebar lepas tu bos asyik call
    saya penat tapi mak tengah masak
    nak bercuti tiap kali mak ayah gaduh
    nak tidur petang dan kat sekolah takde siapa tau
    malas masak tapi kucing belum makan
    saya penat padahal jumaat exam
    nasi hangus lagi tiap kali tengok baki bank
    berdebar padahal jumaat exam
    rindu ex sejak pindah rumah
    berdebar sejak pindah rumah
    nak kerja baru lepas tu sewa belum bayar
    saya penat lepas call dengan ayah
    nak makan tiap kali lepas makan
    rindu ex lepas tu bos asyik call
    terfikir nak pindah lepas call dengan ayah
    benci isnin tapi kena ambil anak
    malas masak tapi esok kerja
    nak kerja baru lepas call dengan ayah
    nak kerja baru tiap kali lepas makan
    lapar gila padahal jumaat exam
    nak tidur petang tapi kucing belum makan
    nak bercuti tiap kali tengok baki bank
    nasi hangus lagi lepas tu sewa belum bayar
    nak tidur petang tapi esok kerja
    benci isnin dan kat sekolah takde siapa tau
    berdebar lepas call dengan ayah
    nak makan lepas tu sewa belum bayar
    rindu ex tiap kali mak ayah gaduh
    nak makan dan kat sekolah takde siapa tau
    lapar gila tapi kakak kahwin minggu depan
    nak bercuti lepas call dengan ayah
    benci isnin sejak pindah rumah
    saya penat tapi esok kerja
    nak bercuti tapi kakak kahwin minggu depan
    tak nak tambah kerja dah
    minggu depan umur 40, buat party kat mana
    saya gigit kuku sampai berdarah, tabiat buruk
    diari lama saya buka balik
    adik tanya cincin baru saya, saya tipu
    anak tanya bintang tu apa
    cakap kat anak saya saya bangga, result dia elok
    saya tak sempat masak, order je
    tiap malam jogging tepi sungai
    sungai belakang rumah asyik banjir
    duduk tepi laut fikir nak makan apa
    atuk minta saya tolong repair fon
    mak merayu nak masak
    Tuhan, hantar saya ke pantai
    keluarkan saya dari group whatsapp
    saya tak makan malam biar kurus
    saya stop makan daging, badan sedap
    jangan datang lepas pukul 8, baby tidur
    ikut saya pergi pasar jom
    sekian dari saya, selamat malam
    sampai sini je hari ni
    esok saya terbang ke jepun
    esok saya buat, hari ni rehat
    minggu ni saya buat kek
    saya daftar derma darah
    hati saya untuk dia sorang
    tilikan kata perjalanan jauh, harap ke jepun
    dia mesej "siram pokok", tengah outstation
    dia pergi tak bawa kunci lagi
    tiap malam saya check pintu dah kunci belum
    kuih saya sorok dari suami
    hadiah saya sorok dari mak
    saya buat senarai cara jimat duit
    saya google cara masak terung
    lepas cerai saya start melukis
    kalau team saya kalah saya sedih
    sepupu meninggal accident tahun lepas, rindu lawak dia
    jiran meninggal, nak bawa apa
    pak cik meninggal mengejut, terkejut sangat
    makin susah nak cari parking
    mati gaya kat kenduri
    mati kutu kena tanya mak mertua
    gelak mati tengok video tu
    rindu separuh mati kat dia
    penat separuh mati panjat gunung
    takut separuh mati dengan ular
    cinta mati kat dia, macam mana ni
    letrik mati dari petang tadi
    gusi kebas lepas jumpa dentist
    jalan mati depan rumah, feng shui ok tak
    harga mati tak boleh nego
    saya study mati-matian untuk exam ni
    jam dinding mati, petanda apa
    mesin basuh mati tiba-tiba
    tengok movie nak bunuh masa
    nak bunuh nyamuk guna apa
    ada bangkai tikus atas siling, busuk
    kalah je main game, mati je
    watak saya mati level 10
    hero mati episod last, geram
    line mati kat rumah
    tarikh mati assignment esok
    roadtax dah mati, kena saman ke
    lesen dah mati, nak renew
    ikan laga saya mati
    ayam saya mati semua kena virus
    pokok mangga depan rumah mati
    mati akal nak masak apa
    mati selera tengok lauk ni
    hidup kat bandar susah
    hidup sihat start macam mana
    kos hidup kat KL mahal
    nak hidup berdikari
    nak hidup kat kampung
    nak hidup tenang dengan dia
    hidup sekali je, beli la
    hidup saya macam ni je, bila nak berubah
    hidup tengah serabut
    duduk sorang best jugak
    bosan hidup kat asrama
    penat hidup jauh dari mak ayah
    kubur dekat rumah keras ke
    kubur atuk kena pindah
    orang mati nampak kita ke
    roh nenek ada lagi kat rumah ke
    kenapa asyik mimpi pengebumian
    mimpi kena tanam hidup-hidup maksudnya apa
    mimpi bunuh ular maksudnya apa
    mimpi kena bunuh maksudnya apa
    mimpi jatuh bangunan maksudnya apa
    mimpi lemas maksudnya apa
    takut tua sorang-sorang, bila nak kahwin
    suami dah meninggal, boleh kahwin lagi ke
    anak yatim, ayah meninggal masa kecil
    mak sakit tenat, takut kehilangan dia
    berat tak turun-turun, geram
    diet mati-matian tetap gemuk
    puasa letih nak baring
    nak hilang dari kerja sehari je
    malu gila jatuh kat mall, rasa nak lesap
    nak lari dari meeting
    stress kerja, rasa nak jerit
    menyampah dengan kerja, nak resign
    give up kejar dia
    give up diet
    putus asa cari rumah sewa murah
    bos menyakitkan hati rasa nak tumbuk
    adik menyakitkan hati, rasa nak cubit
    sakit hati dengan jiran
    sakit perut makan sambal
    melecur kena ekzos, ubat apa
    luka lutut anak lambat baik
    accident kecil tadi, kereta calar
    baik bujang dari balik dengan ex
    lagi rela mati dari mesej dulu haha
    lagi rela mati dari makan peria
    dia kata sanggup mati demi saya, manis mulut je ke
    saya tulis surat untuk nenek
    saya tulis kad untuk ayah
    mak tak tau saya ada pakwe
    mak tak tau saya bolos kelas
    dunia baik dengan saya hari ni
    kenapa orang baik cepat pergi
    dunia indah hari ni
    bateri nak habis, kejap
    mak tak tau saya gagal math
    dah lupa rasa tidur lapan jam
    putus, makan aiskrim, dah lupa
    tangan menggigil banyak sangat kopi
    beg ni berat sangat
    tak tau nak pizza ke sushi
    baby tidur, masa tengok drama
    lepas makan kek sebiji rasa mual
    ayah asyik cakap pasal pencen
    tak sarapan, elok ke untuk diet
    mak panggil, kejap ya
    semalam mimpi buruk lagi, maksudnya apa
    umur 80 hari ni, cicit buat kek
    macam mana nak balik awal dari kenduri tanpa sakitkan hati dia
    tindik telinga sakit tak
    kalau malam ni dapat kad sun saya mesej dia
    tangan awek terseliuh semalam
    kawan main game nak kahwin
    saya cikgu, budak-budak bising nak cuti
    saya hidup dengan bisnes online
    tak boleh tidur, panas
    dah penat dengan thesis
    saya tulis surat untuk mama hari ibu
    bagitau bos isnin tak datang, dentist
    nak jumpa nenek balik, dia kat Ipoh
    maaf menyusahkan, minta link lagi
    fikir pasal cuti buat saya senyum
    tak berani cakap dengan dia
    pukul 9 masih kat ofis
    mainan rosak, buang ke repair
    semalam gempa kecil, petanda apa
    bayangkan senyapnya kat gunung, best kot
    tak perlu nasihat, perlu coklat
    sesuai duduk bandar ke kampung
    saya asyik dapat kad moon
    saya duduk sorang dan suka
    kawan baik pindah
    isteri baru bersalin, kami tak cukup tidur
    pak cik meninggal tinggalkan jam tangan
    tiap hari bangun pukul 5, mengantuk
    kwsp boleh keluar beli rumah ke
    duit simpanan nak kahwin cukup tak
    dia kata sanggup mati untuk saya, over tak
    nenek tenat, patut balik sekarang ke
    kenapa orang baik mati muda
    kucing mati dan anak asyik tanya dia kat mana
    menyampah dengan diet ni
    orang mati boleh bagi tanda ke
    tower, death, devil keluar sekali, malang ke
    ansuran habis, lega
    roommate berdengkur, tiga hari tak tidur
    siapa nak sofa lama, percuma
    minggu ni elok potong rambut tak
    mak asyik call pasal menu kenduri
    anak-anak berjaga malam, bila nak habis
    operation saya isnin, okay tak nanti
    bangun tidur leher sengal
    saya sayang family tapi raya lima hari cukup la
    macam mana nak bagitau mak ayah saya mengandung
    perlu seorang je cakap saya cantik
    ada kesan cakar kucing kat tangan, berparut tak
    alarm tak bunyi, terlepas tren
    hadiah birthday ke 30 untuk kawan baik apa ya
    asyik fikir pasal offer kerja kat penang
    terapi banyak tolong saya
    budak 12 tahun perlu fon ke
    kawan baik tak reply dari semalam, saya salah cakap ke
    atuk bagi sampul raya kat semua cucu
    benci saya masih suka dia
    tak sabar jadi mak cik
    batuk macam ni perlu jumpa doktor ke
    cari tiket murah ke langkawi
    penat. anak selesema
    takde siapa percaya saya jumpa dia dalam tren
    kad kata akhir satu kitaran, tu kontrak kerja saya ke
    rumah arwah pak cik nak jual, beli ke tak
    kad death tu pasal diet saya kot haha
    diet jus, nak sangat makan nasi
    bila la nak berhenti rindu ayah, dia meninggal 2019
    kerja tengah gila, tiga orang resign
    menangis kat supermarket dengar lagu kami dulu
    pengebumian jiran pukul sepuluh, baju hitam ke
    nak tau sangat siapa hantar bunga
    hamster saya dah tua, macam mana nak sediakan anak-anak
    dia pecahkan hati saya dan cawan kesayangan saya
    kadang-kadang nak packing pergi sabah
    penat pokai
    bos kata saya senang diganti, sentap
    ambulans asyik lalu, dekat hospital
    pin atm lupa, pergi bank bawa apa
    bilik saya senyap sejak adik masuk universiti
    nak kena peluk lepas tu tidur
    rasa dah takde jalan, waze ni salah
    asap dapur jiran masuk rumah
    kalaulah exam tu senang
    kalaulah tren tu tunggu
    kalaulah pizza cepat sampai
    berpeluh macam lepas mandi
    satu family kena covid, batuk semua
    tak sabar jadi pak cik
    tak sabar nak ke pantai
    lupa nama dia, malu gila
    tak perlu doktor, teh panas je
    tak perlu terapi, perlu cuti
    tolong cakap jangan beli
    tahan saya sebelum checkout
    borak dengan saya sambil tunggu bas
    perlu sebab untuk tak pergi gym malam ni
    satu email lagi habis la kerja hari ni
    skrin fon saya hancur
    sejak dia pindah saya cuma nak melawat
    suka cakap dengan pokok
    tempat duduk saya sebelah tingkap
    awak watak je tapi kelakar
    esok saya mesej lagi
    history browser dah padam
    saya baca buku masa semua tidur
    bangun sebelum matahari terbit, nak memancing
    senja kat pantai cantik
    tadi makan banyak sangat
    tadi minum kopi dengan mak
    kucing saya bagi makan dua kali, lupa
    hadiah terbaik untuk mak apa
    beg galas berat sangat
    alien wujud ke
    barang salah hantar, macam mana nak pulangkan
    refund tiket boleh tak
    jiran main drum malam-malam, tolong
    pakwe lupa anniversary
    kawan baik bercerai dan menangis je, macam mana nak tolong
    menangis masa anak masuk universiti
    stress sampai lupa birthday sendiri
    macam robot kat ofis
    kira hari sampai gaji
    benci bau hospital
    melawat nenek kat hospital, dia gelak je
    sesat kat kubur cari kubur atuk
    nak tulis apa untuk ayah kawan ofis yang meninggal
    takde jalan lain selain highway, jem
    bilik kosong, nak sewakan ke
    nak tau dapat kerja tu tak
    kad death untuk kerjaya maksudnya apa
    dapat kad death, perlu takut ke
    nenek meninggal minggu lepas, asyik menangis
    ayah meninggal masa umur sepuluh, dia nampak saya tak
    boleh cakap dengan arwah mak cik tak
    kerja memenatkan, perlu kerja baru
    penat gila minggu ni
    benci betul kerja saya
    bos buat saya mati akal
    tengah diet, lapar gila
    nak turun 10 kilo
    puasa elok tak untuk saya
    susah tidur, ada tips
    tak cukup tidur, macam zombie
    tengah sedih, kad cakap apa
    sunyi kat bandar ni
    patah hati, dia akan balik tak
    putus dengan dia ke jangan
    dia ghosting saya, sakit hati
    dia curang, patut maafkan ke
    malu gila nak menyorok
    nak sangat cuti
    gelak gila
    fon mati
    kereta tak boleh start
    pokok saya semua mati
    jari kena pisau masa potong bawang
    masakan hangus
    kaki terseliuh
    belakang sakit gila
    ada kehidupan lepas mati tak
    takut tua
    takut mati
    nak hilang ke pulau sebulan
    nak resign dan keliling dunia
    give up, dia takkan berubah
    dah habis dengan hubungan ni
    muak dengan jiran
    tak boleh hidup tanpa kopi pagi
    tak nak duduk bandar ni lagi
    pindah rumah, ucap selamat tinggal kat housemate
    bagi baju sebelum pindah
    anak sedih hamster mati
    anak tak nak pergi sekolah
    kawan tengah susah lepas cerai
    adik murung sebab result
    mak sakit, dia akan sembuh tak
    atuk 95 tahun masih memandu
    mengandung, senang menangis
    baby menangis satu malam
    takde duit sampai jumaat
    banyak hutang, bila nak ada tuah
    takde siapa ingat birthday saya
    takde siapa faham saya kat ofis
    kenapa hidup saya serabut
    bila keadaan nak baik
    saya akan bahagia tak dalam cinta
    gagal exam, cuba lagi ke
    rasa gagal kat kerja
    kalaulah saya muda lagi
    kalaulah boleh balik masa dengan ex
    selamat malam, esok lagi
    terima kasih, tu soalan terakhir saya
    hujung tahun mesti stress
    ni penamat untuk saya dan pakwe ke
    episod terakhir buat saya menangis
    hidup memang susah tapi jalan terus
    baik lambat dari tak datang
    tak boleh tunggu dah, lapar
    lampu koridor mati, gelap
    nak tamatkan meeting ni
    dah terlambat untuk dinner
    harap bas datang
    harap esok cerah
    menyesal beli fon ni
    menyesal tak confess masa tu
    tengah tahan gelak
    tengah tahan dari makan kek
    mengantuk gila malam ni
    nak tidur tapi nak nasi lemak jugak
    baby saya layak dapat bilik comel
    macam mana kalau saya makan semua dalam peti ais
    homework saya dah siap
    tak payah tunggu saya, saya lambat
    hutang saya tinggal sikit
    terima kasih, tu je soalan saya
    hidup kadang-kadang susah kan, chaiyok
    kalaulah saya muda, nak belajar surfing
    kad death tu pasal hubungan saya ke
    penat lepas shift malam
    arwah nenek selalu suruh makan banyak
    hari elok ziarah kubur ayah bila
    tak sabar tengok live awak
    bosan gila dalam kelas
    keto ke puasa, taurus sesuai mana
    tiga hari makan sup je
    manager saya menyakitkan hati
    kerja bertimbun minggu ni
    saya kena buang kerja tak
    menangis dalam tandas ofis sebab bos
    saya dan pakwe tengah break, geram
    mesej saya dibaca je dua hari
    dia dengan orang lain ke
    perkahwinan bosan, macam mana ya
    anak dua kecil lagi, mandi pun tak sempat
    mak ayah jumpa tatu saya lepas tu marah
    nak pejam mata lima minit
    umur 14, nak kucing, mak tak bagi
    umur 83, cicit lahir hari ni
    dompet hilang dengan kad tren
    saya asma, duduk dekat laut elok ke
    rose quartz guna dia apa
    awak pendengar yang baik, bye dulu
    payung tertinggal kat perpustakaan
    semua ingat saya pemalu padahal mengantuk
    saya ada plan hujung minggu
    kalau takde khabar maknanya takde line kat gunung
    jujur dengan saya
    kepala lembab lepas covid
    lutut lebam main skate
    sepupu tanya berapa biji telur untuk kek
    kucing kat atas bumbung tak nak turun
    mak asyik suruh makan je
    anak lukis saya jadi puteri
    ayah tengah ucap selamat tinggal kat kereta lama dia
    macam mana nak buat kawan berhenti merokok
    kadang-kadang nak jadi budak balik
    jujur tidur petang tu selesa
    saya tunggu hari saya ada kedai kek
    kenapa kad tu
    rasanya malam ni la malamnya, dia nak melamar
    majlis besar pun tak payah
    kuih-kuih tu pandang saya
    penat dengan cuaca
    ayah tak nak makan sayur
    jiran meninggal, tak rapat tapi rasa pelik
    macam mana nak redha bila ada kematian dalam family
    panas buat pokok tomato layu
    hajat terakhir atuk nak bercuti sekali, pergi mana
    saya tulis surat untuk cikgu
    saya tulis kad raya untuk jiran
    rasa nak melompat sebab seronok
    nak keliling dunia naik kapal
    nak resign lepas tu jalan-jalan
    takde siapa boleh halang saya beli beg ni
    saya hidup dengan menulis
    nenek sakit, esok saya melawat
    atuk tenat, kami semua berkumpul
    anak sedih arnab dia mati
    hamster saya mati, sedih sangat
    tu soalan terakhir saya hari ni, terima kasih
    hidup memang tak senang tapi semangat
    bila tuah saya nak datang
    apa tujuan saya ikut nombor hidup
    esok trip ke cameron, doakan
    tahun ni jumpa jodoh tak
    rindu arwah atuk, hari ni birthday dia
    roh selalu datang malam ke
    mak cik meninggal tinggalkan piano untuk saya
    kad death sebelah star maksudnya apa
    kad death lagi! apa yang berakhir
    ten of swords tu pasal ex saya ke
    nak kopi sangat
    nak tau sangat crush saya fikir apa
    beratur panjang gila
    gelak sampai menangis
    bateri nak mati, soalan cepat
    soalan senang, ya ke tidak
    penat gila, anak-anak bangun pukul lima
    penat couple dengan lelaki entah apa-apa
    penat dengan rambut saya
    penat kerja, patut cuti sehari ke
    benci bangun shift pagi
    kena marah bos lepas tu menangis
    nak berhenti tapi perlu duit
    kontrak saya disambung tak
    kena buang kerja, lepas ni macam mana
    nak interview, tangan berpeluh
    gagal ujian teori kurang satu markah
    berhenti belajar jadi chef je ke
    diet buat bad mood
    lapar je sejak puasa
    turun tiga kilo!
    rasa gemuk lepas raya
    tak boleh tidur sebab bulan penuh
    tidur empat jam je
    mimpi ngeri lemas
    mimpi mak meninggal, petanda ke
    takut kehilangan mak
    ayah kat hospital, balik tak nanti
    nenek sakit tenat, saya boleh tolong apa
    anjing kami kena suntik mati, anak-anak menangis
    nak cakap apa kat pengebumian pak cik
    dia putus lewat telefon
    tak boleh berhenti fikir pasal ex
    dia akan balik tak
    kaki curang patut maaf ke
    saya nak kahwin tapi dia tak nak
    suami lupa birthday saya
    mak mertua buat pening
    nak keluar dari rumah mak ayah
    tak nak kongsi bilik dah
    nak duduk sabah satu hari nanti
    nak hilang hujung minggu ni tanpa fon
    sunyi sejak anak-anak pindah
    takde siapa datang kelab buku saya
    takde siapa dengar saya kat rumah
    kawan-kawan pergi konsert tanpa saya
    kawan baik pindah kanada, rindu
    keliru sikit lepas konvo
    tak tau nak apa dalam hidup
    bakat saya apa
    bintang kata saya patut buat apa
    umur lima puluh, lambat ke nak mula baru
    luka masa bercukur
    ibu jari kena tin
    tangan kena cerek panas
    jatuh tangga, lebam je
    lutut sakit bila lompat
    pening sebab panas
    doktor bagi ubat tiroid baru
    kulit teruk, krim apa ya
    malu gila, panggil bos "mak"
    rasa nak lesap, kad kena reject masa date
    gagal je buat roti
    buta IT betul
    rasa bersalah tengking anak
    mainan lama saya bagi tadika
    bye gula
    hari terakhir kat ofis lama
    hujung bulan sesak
    terima kasih, bye, jumpa esok
    hari yang panjang, esok kerja lagi
    exam habis, lega gila
    kawan-kawan pergi bercuti tanpa saya
    kawan-kawan lepak tak ajak saya
    jatuh basikal, calar je
    jatuh tersepak pintu, lebam sikit
    kad death keluar lagi, apa maksud dia
    roh atuk ada kat rumah ke
    tak tau nak pilih apa dalam hidup ni, kerjaya ke keluarga
    saya buta warna, boleh jadi pilot tak
    bila masa elok minta naik gaji
    baby kakak girl ke boy
    nenek meninggal, tudung dia saya simpan dalam laci
    betul ke roh datang hari ke 40
    tiap raya kami pergi kubur
    kad death jatuh dari dek, baca ke tak
    nak sangat rasa kek tu
    panas gila, nak hujan ke
    kerja ni sedut tenaga haha
    perlu lapan kopi untuk hari ni
    ketua team resign, saya buat semua
    shift malam rosakkan kulit
    diet dari isnin, selasa dah kantoi
    puasa elok tak untuk zodiak saya
    berat naik lepas diet
    penat je, jumaat nak jumpa doktor
    nak buka mata pun susah
    anak saya nakal betul, bila nak berhenti
    rambut gugur lepas bersalin, tolong
    bersalin jun, jeans tak muat lagi
    pakwe berdengkur macam beruang
    semalam kena tinggal masa date, malu
    ex bertunang, saya makan pizza sebiji
    dia sayang saya ke duit saya
    cemburu dengan tuah kawan baik
    malas pergi party
    tak nak bangun pukul enam
    kalaulah dah cuti
    kalaulah ayah selalu call
    harap flight tak delay
    harap tak payah ambil exam tu lagi
    boleh percaya partner bisnes saya tak
    subang hilang, jumpa tak
    kalah match tapi seronok
    laptop mati, thesis dalam tu
    tangan kena kaca, tiga jahitan
    lutut anak calar
    anak takut gelap
    kawan suka suami orang
    kawan nak warnakan rambut biru
    anjing jiran menyalak satu malam
    pak cik dalam penjara, cepat keluar tak
    berdebar tiap kali nak naik flight
    rasa tua bila cakap dengan anak murid
    rasa orang tak ambil serius
    takde kawan nak naik gunung
    takde idea nak masak apa
    takde tuah dengan lelaki
    akhir buku tu buat menangis
    soalan terakhir, saya akan ada kucing tak
    bye, tren dah sampai
    pergi kerja dulu
    mac ni saya resign, betul ke keputusan saya
    basikal lama saya bagi adik
    tulis surat untuk diri masa depan, nak tulis apa
    hidup kadang-kadang kelakar
    best betul hidup tepi pantai
    mak duduk sorang, ajak duduk sekali ke
    payung tertinggal lagi
    simpanan saya patut letak kat kripto ke emas
    patut ke saya labur simpanan saya
    simpanan untuk beli rumah atau saham
  `,
};

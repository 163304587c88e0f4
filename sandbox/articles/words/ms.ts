/** The articles by their ids. */
export const ms: Record<string, string> = {
  'the-star': `<p>Dalam dek, Bintang datang sejurus selepas Menara. Sesuatu telah runtuh, debu sudah reda, dan buat kali pertama anda nampak langit semula.</p>{{cards}}
<h3>Apa yang dijanjikannya</h3><p>Bukan penyelamat, bukan juga kepantasan. Bintang ialah kad <strong>pulih perlahan-lahan</strong>: tidur lena yang pertama, hidangan pertama yang terasa sedap.</p>
<ul><li><b>Cinta:</b> cakap terus terang. Anda tidak perlukan perisai lagi.</li><li><b>Kerja:</b> kembali kepada perkara yang anda suka pada mulanya.</li><li><b>Terbalik:</b> harapan masih ada, cuma anda terlalu penat. Rehat dahulu.</li></ul>
<blockquote>Tanya diri malam ini: perkara kecil apa yang sudah lebih baik daripada bulan lepas?</blockquote>`,
  'moon-dreams': `<p>Bulan ialah satu-satunya benda yang turut dilihat oleh semua orang yang kita rindui. Patutlah buku mimpi lama membacanya sebagai rumah, ibu dan pertemuan semula.</p>
<h3>Bulan yang mana?</h3><ul><li><b>Purnama:</b> sesuatu sudah siap. Tak perlu dibaiki lagi.</li><li><b>Anak bulan:</b> hajat yang belum anda ceritakan kepada sesiapa.</li><li><b>Di balik awan:</b> anda membuat keputusan dengan separuh maklumat.</li><li><b>Di permukaan air:</b> mungkin anda mencintai bayangan, bukan orangnya.</li></ul>
<p>Sebelum mencari maknanya, tulis <em>perasaan anda</em> ketika terjaga. Perasaan itulah pesannya, bulan hanya sampulnya.</p>`,
  'sun-sign': `<p>Leo yang pemalu? Virgo yang bersepah? Seorang daripada dua belas berkongsi zodiak matahari anda, jadi ahli astrologi bermula dengan tiga perkara.</p>
<ol><li><b>Matahari</b> ialah arah anda membesar. Ia bertukar zodiak sebulan sekali.</li><li><b>Bulan</b> ialah apa yang membuat anda rasa selamat. Ia beralih setiap dua tiga hari.</li><li><b>Zodiak menaik</b> ialah cara anda masuk ke sebuah bilik. Ia bertukar kira-kira setiap dua jam, sebab itu waktu lahir penting.</li></ol>
<p>Buka carta kelahiran anda dan cari ketiga-tiganya. Tempat ketiga-tiganya tidak sependapat selalunya yang paling menarik tentang anda.</p>`,
  'day-master': `<p>Carta bazi ada lapan aksara, dan hanya satu ialah anda: yang di atas pada tiang hari. Tujuh yang lain ialah cuaca anda.</p>
<ul><li><b>甲 乙, Kayu:</b> pokok tinggi dan pepanjat.</li><li><b>丙 丁, Api:</b> matahari dan lilin.</li><li><b>戊 己, Tanah:</b> gunung dan ladang.</li><li><b>庚 辛, Logam:</b> kapak dan permata.</li><li><b>壬 癸, Air:</b> sungai dan hujan.</li></ul>
<h3>“Lemah” bukan penghinaan</h3><p>Maksudnya, musim kelahiran anda kurang membantu unsur anda. Orang begini cemerlang bersama teman yang baik, manakala yang kuat perlukan tugas yang berat.</p>`,
  'calm-bedroom': `<p>Feng shui bilik tidur berbalik kepada satu soalan: bolehkah tubuh anda berhenti berjaga-jaga? Anda tak perlu beli apa-apa.</p>
<ol><li>Letak kepala katil pada <b>dinding yang kukuh</b>.</li><li>Baring supaya anda <b>nampak pintu</b>, tetapi tidak tepat menghadapnya.</li><li>Palingkan cermin supaya tiada bayang bergerak pada waktu malam.</li><li>Keluarkan kerja dari bilik, atau sekurang-kurangnya tutup dengan kain.</li></ol>
<blockquote>Dalam bilik sewa yang kecil, buat yang terakhir sahaja. Itulah yang paling terasa.</blockquote>`,
  'life-path': `<p>Jumlahkan semua digit tarikh lahir anda, dan ulang sehingga tinggal satu. 14 Mac 1995 menjadi 32, dan 3 + 2 menjadi <strong>5</strong>.</p>
<ol><li>memulakan</li><li>mendamaikan</li><li>bercerita</li><li>membina dengan teguh</li><li>perlukan pintu terbuka</li><li>menjaga semua orang</li><li>bertanya mengapa</li><li>menyiapkan kerja</li><li>memberi</li></ol>
<hr><p>Setiap bakat ada rupa penatnya. Apabila 6 keletihan, sayang bertukar menjadi kawalan. Bakat anda pula?</p>`,
  'long-distance': `<p>Si Gembala dan Si Penenun bertemu setahun sekali di atas jambatan burung murai. Yang menguatkan mereka: <strong>mereka tahu tarikhnya</strong>.</p>
<ul><li>Jangan berpisah sebelum merancang pertemuan seterusnya.</li><li>Kongsi hal yang biasa. Kemesraan terbina daripada makan tengah hari dan bas yang lewat.</li><li>Jangan bergaduh melalui mesej. Telefon, walau lima minit.</li><li>Isi hidup anda di tempat sendiri, supaya ada cerita untuk dikongsi.</li></ul>
<p>Tiada carta boleh kata sama ada jarak itu berbaloi. “Dua tahun lagi kita mahu tinggal di mana?” boleh.</p>`,
  'changing-jobs': `<p>Zuhal mengambil masa kira-kira dua puluh sembilan tahun untuk kembali ke tempatnya ketika anda lahir. Ahli astrologi menganggapnya pemeriksaan: pilihan anda pada umur dua puluh diuji, kuat atau tidak.</p>
<h3>Tiga soalan sebelum berhenti</h3><ol><li>Saya penat dengan kerja ini, atau cuma penat?</li><li>Mahukah saya hidup seperti orang yang sepuluh tahun di hadapan saya?</li><li>Bolehkah saya cuba yang baharu pada beberapa hari Sabtu dahulu?</li></ol>
<blockquote>Zuhal tidak menghalang anda pergi. Ia cuma tidak suka orang pergi tanpa rancangan.</blockquote>`,
};

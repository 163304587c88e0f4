/** The articles by their ids. */
export const id: Record<string, string> = {
  'the-star': `<p>Dalam tumpukan kartu, Bintang datang tepat setelah Menara. Sesuatu sudah runtuh, debunya mengendap, dan untuk pertama kalinya kamu melihat langit lagi.</p>{{cards}}
<h3>Apa yang dijanjikannya</h3><p>Bukan pertolongan, bukan juga kecepatan. Bintang adalah kartu <strong>pulih pelan-pelan</strong>: tidur nyenyak yang pertama, makanan pertama yang terasa enak.</p>
<ul><li><b>Cinta:</b> bicaralah apa adanya. Kamu tidak butuh perisai lagi.</li><li><b>Pekerjaan:</b> kembali ke hal yang dulu membuatmu menyukainya.</li><li><b>Terbalik:</b> harapannya ada, kamu hanya terlalu lelah. Istirahat dulu.</li></ul>
<blockquote>Tanyakan malam ini: hal kecil apa yang sudah lebih baik daripada sebulan lalu?</blockquote>`,
  'moon-dreams': `<p>Bulan adalah satu hal yang juga dilihat semua orang yang kita rindukan. Pantas buku mimpi lama membacanya sebagai rumah, ibu, dan pertemuan kembali.</p>
<h3>Bulan yang mana?</h3><ul><li><b>Purnama:</b> sesuatu sudah siap. Berhentilah memolesnya.</li><li><b>Bulan sabit tipis:</b> keinginan yang belum kamu ceritakan kepada siapa pun.</li><li><b>Di balik awan:</b> kamu memutuskan dengan separuh fakta.</li><li><b>Di atas air:</b> mungkin kamu mencintai bayangannya, bukan orangnya.</li></ul>
<p>Sebelum mencari artinya, tulis <em>perasaanmu</em> saat bangun. Perasaan itu pesannya, bulan hanya amplopnya.</p>`,
  'sun-sign': `<p>Leo yang pemalu? Virgo yang berantakan? Satu dari dua belas orang punya zodiak matahari yang sama denganmu, jadi astrolog selalu mulai dari tiga hal.</p>
<ol><li><b>Matahari</b> adalah arah tumbuhmu. Ia berganti zodiak sebulan sekali.</li><li><b>Bulan</b> adalah yang membuatmu merasa aman. Ia berpindah tiap dua atau tiga hari.</li><li><b>Zodiak terbit</b> adalah caramu memasuki ruangan. Ia berganti kira-kira tiap dua jam, karena itu jam lahir penting.</li></ol>
<p>Buka bagan kelahiranmu dan temukan ketiganya. Di tempat ketiganya berselisih, biasanya di situlah kamu paling menarik.</p>`,
  'day-master': `<p>Bagan bazi punya delapan aksara, dan hanya satu yang adalah kamu: yang di atas pada pilar hari. Tujuh lainnya adalah cuacamu.</p>
<ul><li><b>甲 乙, Kayu:</b> pohon tinggi dan sulur.</li><li><b>丙 丁, Api:</b> matahari dan lilin.</li><li><b>戊 己, Tanah:</b> gunung dan ladang.</li><li><b>庚 辛, Logam:</b> kapak dan permata.</li><li><b>壬 癸, Air:</b> sungai dan hujan.</li></ul>
<h3>“Lemah” bukan hinaan</h3><p>Artinya hanya: musim kelahiranmu kurang membantu unsurmu. Orang seperti ini bersinar di antara teman yang baik, sedangkan yang kuat butuh tugas yang berat.</p>`,
  'calm-bedroom': `<p>Feng shui kamar tidur berujung pada satu pertanyaan: bisakah tubuhmu berhenti berjaga? Tidak perlu membeli apa pun.</p>
<ol><li>Taruh kepala ranjang di <b>dinding yang kokoh</b>.</li><li>Berbaringlah sehingga <b>pintu terlihat</b>, tetapi tidak segaris dengannya.</li><li>Palingkan cermin, supaya tidak ada yang bergerak di dalamnya saat malam.</li><li>Keluarkan pekerjaan dari kamar, atau setidaknya tutupi.</li></ol>
<blockquote>Di kamar kos yang kecil, lakukan yang terakhir saja. Itu yang paling terasa.</blockquote>`,
  'life-path': `<p>Jumlahkan semua angka tanggal lahirmu, lalu ulangi sampai tersisa satu. 14 Maret 1995 menjadi 32, dan 3 + 2 menjadi <strong>5</strong>.</p>
<ol><li>memulai</li><li>mendamaikan</li><li>bercerita</li><li>membangun dengan kokoh</li><li>butuh pintu terbuka</li><li>menjaga semua orang</li><li>bertanya mengapa</li><li>menuntaskan</li><li>memberi</li></ol>
<hr><p>Setiap bakat punya wujud lelahnya. Saat 6 kehabisan tenaga, peduli berubah menjadi mengatur. Punyamu berubah jadi apa?</p>`,
  'long-distance': `<p>Si Gembala dan Si Penenun bertemu setahun sekali di jembatan burung murai. Yang membuat mereka bertahan: <strong>mereka tahu tanggalnya</strong>.</p>
<ul><li>Jangan berpisah sebelum merencanakan pertemuan berikutnya.</li><li>Bagikan hal-hal yang biasa. Kedekatan terbuat dari makan siang dan bus yang telat.</li><li>Jangan bertengkar lewat tulisan. Telepon, walau lima menit.</li><li>Penuhi hidupmu di tempatmu, supaya ada yang bisa diceritakan.</li></ul>
<p>Tidak ada bagan yang tahu apakah jaraknya sepadan. “Dua tahun lagi kita mau tinggal di mana?” tahu.</p>`,
  'changing-jobs': `<p>Saturnus butuh sekitar dua puluh sembilan tahun untuk kembali ke tempatnya saat kamu lahir. Para astrolog menyebutnya pemeriksaan: pilihanmu di usia dua puluh diuji, kuat atau tidak.</p>
<h3>Tiga pertanyaan sebelum resign</h3><ol><li>Aku lelah dengan pekerjaannya, atau hanya lelah?</li><li>Maukah aku hidup seperti orang yang sepuluh tahun di depanku?</li><li>Bisakah yang baru kucoba dulu beberapa hari Sabtu?</li></ol>
<blockquote>Saturnus tidak melarangmu pergi. Ia hanya tidak suka orang pergi tanpa rencana.</blockquote>`,
};

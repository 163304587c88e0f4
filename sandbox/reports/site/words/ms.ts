/*
 * Holds the Malay wording of the report pages, which voiceOf hands out for the locale ms. It
 * addresses the reader as anda, where the Indonesian words use kamu. The two languages are close,
 * and writtenFor, firstLook and pillarNames are even identical, so a line pasted from one into the
 * other is easy to overlook and no type would catch it.
 */
import type { ReportWords } from '../words';

/**
 * The tuple types demand four pillar names and four portraits for each topic, so a dropped line
 * fails to compile, but a changed order doesn't. Gemini at 2 and Aquarius at 10 both read the
 * third portrait, air. The work texts serve the preview of career_2026 and the money texts that of
 * wealth_2026, while self leads three reports, so a change there is seen in more previews.
 */
export const ms: ReportWords = {
  writtenFor: 'Ditulis untuk {{name}}',
  sky: 'Langit ketika anda lahir',
  pillars: 'Empat tiang anda',
  pillarNames: ['Tahun', 'Bulan', 'Hari', 'Jam'],
  now: 'Langit di atas anda kini',
  months: 'Dua belas bulan akan datang',
  tide: 'Arus memihak anda pada {{best}} dan {{second}}: mulakan sesuatu ketika itu. Pada {{low}}, perlahankan langkah dan semak dua kali.',
  firstLook: 'Sekilas untuk {{sign}}',
  inside: 'Dalam laporan penuh anda',
  writing: 'Laporan anda sedang ditulis. Ia akan dibuka di sini sebentar lagi.',
  disclaimer: 'Untuk renungan dan hiburan. Bukan pengganti nasihat perubatan, undang-undang atau kewangan.',
  portraits: {
    love: [
      'Anda cepat jatuh hati dan berani meluahkannya. Yang sedang anda pelajari ialah terus mengenali orang yang sama selepas debaran pertama.',
      'Anda menyayangi dengan sentiasa ada. Bukan semua orang dapat membacanya, jadi luahkanlah sesekali.',
      'Bagi anda, cinta bermula dengan perbualan yang tiada hujung. Jangan huraikan perasaan sebelum anda merasainya.',
      'Anda tahu keperluan si dia sebelum dia sendiri tahu. Mintalah bahagian anda selembut anda memberi.',
    ],
    work: [
      'Anda paling menyerlah pada permulaan, ketika jalan belum jelas. Cari rakan yang suka menyiapkan kerja, dan anda akan pergi jauh.',
      'Orang menyerahkan kepada anda perkara yang tidak boleh silap. Kepercayaan itu modal anda: tahun ini, mintalah balasannya.',
      'Anda menghubungkan idea dan orang yang tidak terfikir oleh orang lain. Pilih satu rancangan dan beri ia semusim penuh.',
      'Anda memahami suasana sebelum sesiapa bersuara. Kerja yang bermakna menguatkan anda; yang tidak, meletihkan dua kali ganda.',
    ],
    money: [
      'Wang datang apabila anda berani, dan pergi apabila anda meraikannya. Tetapkan jumlah untuk risiko, dan jangan usik bakinya.',
      'Anda membina harta sebata demi sebata. Risiko anda bukan membazir, tetapi menyimpan apa yang sudah berhenti tumbuh.',
      'Rezeki anda mengikut ilmu dan kenalan. Ia bocor sedikit demi sedikit, jadi kiralah sebulan sekali.',
      'Anda berbelanja untuk insan tersayang, dan ketika hati berat. Simpanan sendiri akan meringankan setiap pemberian.',
    ],
    self: [
      'Bakat anda ialah keberanian. Tabiat yang perlu ditinggalkan: menganggap setiap jeda sebagai kekalahan.',
      'Bakat anda ialah keteguhan. Tabiat yang perlu ditinggalkan: menunggu sehingga benar-benar bersedia.',
      'Bakat anda ialah pandangan yang luas. Tabiat yang perlu ditinggalkan: sekadar memerhati hidup sendiri dari tepi.',
      'Bakat anda ialah kedalaman jiwa. Tabiat yang perlu ditinggalkan: memikul perasaan yang bukan milik anda.',
    ],
  },
};

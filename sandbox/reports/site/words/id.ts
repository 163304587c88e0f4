/*
 * Holds the Indonesian wording of the report pages, which voiceOf hands out for the locale id. The
 * preview takes its headings, list and portraits from here, the waiting page its single notice,
 * and the full report its subtitle, chapter titles and closing disclaimer. The reader is kamu
 * throughout, often as the ending -mu, and new lines should keep that familiar tone.
 */
import type { ReportWords } from '../words';

/**
 * In tide the word bulan already stands before best and low, so a filled month needs only its
 * name. Each portrait has to make sense alone, because a first look shows one of the four: Cancer
 * at 3 and Scorpio at 7 both get the last, as 7 % 4 is 3. The texts under self share one pattern,
 * a gift and then a habit to let go, so change them as a set.
 */
export const id: ReportWords = {
  writtenFor: 'Ditulis untuk {{name}}',
  sky: 'Langit saat kamu lahir',
  pillars: 'Empat pilarmu',
  pillarNames: ['Tahun', 'Bulan', 'Hari', 'Jam'],
  now: 'Langit di atasmu sekarang',
  months: 'Dua belas bulan ke depan',
  tide: 'Arus berpihak padamu di bulan {{best}} dan {{second}}: mulailah sesuatu saat itu. Di bulan {{low}}, pelankan langkah dan periksa dua kali.',
  firstLook: 'Sekilas untuk {{sign}}',
  inside: 'Dalam laporan lengkapmu',
  writing: 'Laporanmu sedang ditulis. Sebentar lagi terbuka di sini.',
  disclaimer: 'Untuk renungan dan hiburan. Bukan pengganti nasihat medis, hukum, atau keuangan.',
  portraits: {
    love: [
      'Kamu cepat jatuh hati dan berani mengatakannya. Yang sedang kamu pelajari: tetap penasaran pada orang yang sama setelah getar pertama.',
      'Kamu mencintai dengan selalu hadir. Tak semua orang bisa membacanya, jadi sesekali ucapkanlah.',
      'Bagimu cinta berawal dari obrolan yang tak ada habisnya. Jangan menjelaskan perasaan sebelum merasakannya.',
      'Kamu tahu kebutuhan si dia sebelum ia sadar. Mintalah bagianmu selembut kamu memberi.',
    ],
    work: [
      'Kamu paling bersinar di awal, saat jalan belum jelas. Temukan rekan yang suka menuntaskan, dan kamu akan melangkah jauh.',
      'Orang menitipkan padamu hal yang tak boleh gagal. Kepercayaan itu modalmu: tahun ini, mintalah imbalannya.',
      'Kamu menghubungkan ide dan orang yang tak terpikir oleh yang lain. Pilih satu rencana dan beri waktu semusim penuh.',
      'Kamu membaca suasana sebelum ada yang bicara. Kerja yang bermakna menguatkanmu; yang tidak, melelahkan dua kali lipat.',
    ],
    money: [
      'Uang datang saat kamu berani, dan pergi saat kamu merayakannya. Tetapkan jatah untuk risiko, sisanya jangan disentuh.',
      'Kamu membangun harta bata demi bata. Risikomu bukan boros, melainkan menahan yang sudah berhenti tumbuh.',
      'Rezekimu mengikuti ilmu dan kenalanmu. Bocornya lewat jumlah kecil, jadi hitunglah sebulan sekali.',
      'Kamu berbelanja untuk orang tersayang, dan saat hati berat. Tabungan sendiri akan membuat memberi terasa ringan.',
    ],
    self: [
      'Bakatmu adalah keberanian. Kebiasaan yang perlu dilepas: menganggap setiap jeda sebagai kekalahan.',
      'Bakatmu adalah keteguhan. Kebiasaan yang perlu dilepas: menunggu sampai benar-benar siap.',
      'Bakatmu adalah pandangan yang luas. Kebiasaan yang perlu dilepas: hanya menonton hidupmu dari pinggir.',
      'Bakatmu adalah kedalaman rasa. Kebiasaan yang perlu dilepas: memikul suasana hati yang bukan milikmu.',
    ],
  },
};

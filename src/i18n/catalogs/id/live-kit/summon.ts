/**
 * Carries the wording of the gift summon: its panel, confirmation, history, rules and legal
 * statement. The \n in tile and bannerTitle forces two lines. confirm with price 10 asks for 10
 * coins before going on, and sent with count 3 ends in "x3". inFlight means an earlier summon is
 * still being processed, so it must stay distinct from failed, which invites another try. The
 * rules describe single, 10 and 50 summons, one random gift per summon and automatic sending in
 * the room, and the legal text fixes times to UTC+08:00. Changes to those behaviours must be
 * mirrored here.
 */
export const summon = {
  summon: {
    tile: 'Star Wish\nPanggil',
    open: 'Panggil',
    summoning: 'Memanggil',
    coins: 'ORLAVO Coins',
    bannerTitle: 'Star Wish\nPanggil',
    more: 'Lainnya',
    records: 'Riwayat',
    introduction: 'Pendahuluan',
    rules: 'Aturan',
    announcement: 'Anda berhasil melakukan panggilan',
    value: 'Nilai',
    pity: 'Jaminan',
    recordsTitle: 'Riwayat Panggilan',
    loading: 'Memuat konfigurasi panggilan…',
    recordsEmpty: 'Belum ada panggilan yang berhasil',
    summonNow: 'Panggil Sekarang',
    close: 'Tutup',
    successRate: 'Tingkat keberhasilan',
    legalStatement: 'Pernyataan hukum',
    failed: 'Panggilan gagal. Silakan coba lagi.',
    disabled: 'Panggilan tidak tersedia.',
    insufficient: 'Saldo ORLAVO Coins tidak cukup.',
    inFlight: 'Panggilan sebelumnya masih diproses.',
    notLoaded: 'Star Wish tidak dapat dimuat.',
    recordsNotLoaded: 'Riwayatmu tidak dapat dimuat.',
    confirm: 'Panggilan ini membutuhkan {{price}} ORLAVO Coins. Lanjutkan?',
    sent: 'Mengirim {{gift}} x{{count}}',
    instructions: {
      cost: 'Di Star Wish, kamu dapat memanggil sekali, 10 kali, atau 50 kali dengan jumlah ORLAVO Coins yang sesuai.',
      chance: 'Setiap panggilan memberikan 1 hadiah acak dari kumpulan hadiah.',
      giving: 'Hadiah yang didapat otomatis dikirim di ruang siaran langsung ini.',
      many: 'Untuk beberapa panggilan, sistem menarik hadiah satu per satu dan mengirim semuanya di ruang siaran langsung.',
    },
    legal: {
      time: 'Semua waktu dalam kegiatan ini mengikuti UTC+08:00.',
      gifts:
        'Tampilan hadiah diperbarui dari waktu ke waktu. Nilai hadiah baru tidak lebih rendah daripada hadiah yang digantikan, dan yang berlaku adalah hadiah yang benar-benar diterima.',
      rewards:
        'Hadiah hanya untuk hiburan biasa di Orlavo dan tidak dapat ditukar dengan uang tunai atau barang berharga lain. Jika hadiah diperjualbelikan di luar aplikasi, Orlavo dapat menghentikan layanan untuk akun tersebut, mengosongkan barang virtualnya, dan menutupnya secara permanen, dengan kerugian ditanggung pemilik akun.',
      conduct:
        'Jika Orlavo menemukan perilaku di luar kewajaran atau data yang tidak normal selama kegiatan, Orlavo dapat menyelidiki dan mengambil tindakan seperti peringatan, pembisuan, pengeluaran paksa, pembatasan masuk, penutupan akun, pengosongan hadiah, atau tindakan hukum.',
      organiser:
        'Kegiatan ini diselenggarakan oleh Orlavo, yang dapat mengubahnya dan berhak atas penafsiran akhir. Kegiatan ini tidak ada hubungannya dengan Apple Inc.',
    },
  },
};

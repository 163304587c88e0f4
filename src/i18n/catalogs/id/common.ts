/**
 * Holds Indonesian wording shared across screens: the not-found page, browser, keyboard, payment
 * outcomes, list states and API errors. The payment texts differ in what they tell the user about
 * money, so they can't be swapped. purchaseNotStarted says nothing was charged, the
 * storePurchaseFailed pair asks for the order status to be checked first, and
 * purchaseVerificationFailedApple and pending.restoreLater forbid paying again. storageFull warns
 * that changes vanish when the app closes, while notStored says a charge was not made. In
 * stillNeeded the {{fields}} name must stay as spelled: with fields "Nama" it reads "Masih
 * diperlukan: Nama".
 */
export const common = {
  notFound: {
    title: 'Ups!',
    description: 'Layar ini tidak ditemukan.',
    cta: 'Kembali ke beranda',
  },
  modal: {
    settingsTitle: 'Pengaturan',
  },
  calendarType: {
    gregorian: 'Masehi',
    lunar: 'Lunar',
  },
  cancel: 'Batal',
  keyboard: {
    next: 'Berikutnya',
    done: 'Selesai',
  },
  embeddedBrowser: {
    loading: 'Memuat situs web',
    accessibility: {
      back: 'Kembali',
    },
    actions: {
      close: 'Tutup',
      retry: 'Coba lagi',
    },
    errors: {
      invalidUrl: 'Alamat situs web ini tidak valid.',
      loadFailed: 'Situs web ini tidak dapat dimuat.',
    },
  },
  payments: {
    errors: {
      storePriceChanged: 'Harga di App Store telah berubah. Periksa harga baru lalu ketuk Isi Ulang lagi.',
      storePriceUnavailable:
        'Harga di App Store sedang tidak tersedia. Muat ulang lalu coba lagi. Anda belum dikenai biaya.',
      malaysiaStoreAccountRequired: 'Gunakan akun toko Malaysia untuk mengisi ulang.',
      productUnavailable:
        'Akun ini tidak dapat membeli produk isi ulang. Ganti ke akun Play Store Malaysia lalu coba lagi.',
      purchaseNotStarted:
        'Isi ulang tidak dapat dimulai. Periksa jaringan lalu coba lagi. Anda belum dikenai biaya.',
      storePurchaseFailedApple:
        'Pembayaran belum selesai. Periksa status pesanan di App Store sebelum mencoba lagi.',
      storePurchaseFailedGoogle:
        'Pembayaran belum selesai. Periksa status pesanan di Google Play sebelum mencoba lagi.',
      nativePaymentFailedAlipay:
        'Pembayaran Alipay belum selesai. Periksa hasil pembayaran sebelum mencoba lagi.',
      nativePaymentFailedWechat:
        'Pembayaran WeChat belum selesai. Periksa hasil pembayaran sebelum mencoba lagi.',
      purchaseVerificationFailedApple:
        'Pembayaran App Store belum dapat diverifikasi. Tetap masuk dengan akun yang dipakai membeli, sambungkan internet, lalu buka aplikasi lagi nanti untuk memeriksa saldo. Jangan membayar lagi.',
      purchaseVerificationFailedGoogle:
        'Hasil pembayaran belum dapat dikonfirmasi. Jika Google Play telah menagih Anda, periksa saldo lagi nanti.',
      purchaseResultSyncFailed:
        'Isi ulang telah diproses, tetapi saldo mungkin belum diperbarui. Buka dompet lagi nanti.',
      purchaseUnknown: 'Isi ulang tidak dapat diproses sekarang. Coba lagi nanti.',
    },
    success: {
      rechargeCompleted: 'Isi ulang berhasil.',
    },
    pending: {
      restoreLater:
        'Hasil pembayaran sedang diperiksa. Saldo Anda akan diperbarui setelah dikonfirmasi. Jangan membayar lagi.',
      previousPurchase:
        'Isi ulang sebelumnya untuk paket ini masih diperiksa. Tidak ada pembayaran baru yang dimulai.',
    },
  },
  paying: {
    priceChanged: 'Harganya sudah berubah. Periksa harga baru, lalu ketuk lagi.',
    unconfirmed:
      'Pembayaran ini masih diperiksa. Ketuk lagi untuk melihat hasilnya; kamu tidak akan ditagih dua kali.',
  },
  states: {
    loading: 'Memuat…',
    offline: 'Anda sedang offline. Periksa koneksi lalu coba lagi.',
    retry: 'Coba lagi',
    empty: 'Belum ada apa-apa di sini',
    refresh: 'Muat ulang',
    end: 'Sudah semua',
    stillNeeded: 'Masih diperlukan: {{fields}}',
  },
  storageFull: 'Penyimpanan perangkat Anda penuh. Perubahan sekarang akan hilang saat aplikasi ditutup.',
  notStored:
    'Tidak ada yang ditagih: penyimpanan perangkat ini penuh. Kosongkan sedikit ruang, lalu coba lagi.',
  unhandledApiError: {
    network: 'Periksa jaringan Anda lalu coba lagi.',
    rateLimit: 'Terlalu banyak kode diminta. Tunggu sebentar lalu coba lagi.',
    server: 'Terjadi kesalahan. Coba lagi sebentar lagi.',
    timeout: 'Permintaan habis waktu. Coba lagi sebentar lagi.',
  },
};

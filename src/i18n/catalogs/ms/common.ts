/**
 * Collects Malay messages that are not tied to one feature: page and browser errors, payment
 * outcomes, loading states and API failures. Payment wording separates three cases that must stay
 * distinct: nothing was charged (purchaseNotStarted, notStored), the result is unknown and the
 * user must not pay again (purchaseVerificationFailedApple, restoreLater), and payment went
 * through but the balance lags (purchaseResultSyncFailed). Blurring them could lead someone to pay
 * twice. Keys ending in Apple, Google, Alipay or Wechat name the place to check. The placeholder
 * in stillNeeded must keep its name: with fields as "Nama" it reads "Masih diperlukan: Nama".
 */
export const common = {
  notFound: {
    title: 'Alamak',
    description: 'Halaman ini tidak wujud.',
    cta: 'Kembali ke laman utama',
  },
  modal: {
    settingsTitle: 'Tetapan',
  },
  calendarType: {
    gregorian: 'Masihi',
    lunar: 'Lunar',
  },
  keyboard: {
    next: 'Seterusnya',
    done: 'Selesai',
  },
  embeddedBrowser: {
    loading: 'Memuatkan laman web',
    accessibility: {
      back: 'Kembali',
    },
    actions: {
      close: 'Tutup',
      retry: 'Cuba lagi',
    },
    errors: {
      invalidUrl: 'Alamat laman web ini tidak sah.',
      loadFailed: 'Laman web ini tidak dapat dimuatkan.',
    },
  },
  payments: {
    errors: {
      storePriceChanged:
        'Harga di App Store telah berubah. Semak harga baharu dan ketik Tambah Nilai sekali lagi.',
      storePriceUnavailable:
        'Harga di App Store tidak tersedia buat sementara. Sila muat semula dan cuba lagi. Anda belum dikenakan bayaran.',
      malaysiaStoreAccountRequired: 'Sila gunakan akaun kedai Malaysia untuk membuat tambah nilai.',
      productUnavailable:
        'Akaun semasa tidak boleh membeli produk tambah nilai ini. Sila tukar ke akaun Play Store Malaysia dan cuba lagi.',
      purchaseNotStarted:
        'Tambah nilai tidak dapat dimulakan. Sila semak rangkaian dan cuba lagi. Anda belum dikenakan bayaran.',
      storePurchaseFailedApple:
        'Pembayaran tidak selesai. Sila semak status pesanan di App Store sebelum mencuba lagi.',
      storePurchaseFailedGoogle:
        'Pembayaran tidak selesai. Sila semak status pesanan di Google Play sebelum mencuba lagi.',
      nativePaymentFailedAlipay:
        'Pembayaran melalui Alipay tidak selesai. Sila semak keputusan pembayaran sebelum mencuba lagi.',
      nativePaymentFailedWechat:
        'Pembayaran melalui WeChat tidak selesai. Sila semak keputusan pembayaran sebelum mencuba lagi.',
      purchaseVerificationFailedApple:
        'Pembayaran App Store belum dapat disahkan. Kekal log masuk dengan akaun yang digunakan untuk membeli, sambung ke internet dan buka semula aplikasi kemudian untuk menyemak baki. Jangan bayar sekali lagi.',
      purchaseVerificationFailedGoogle:
        'Keputusan pembayaran belum dapat disahkan. Jika Google Play telah mengenakan bayaran, sila pulihkan pembelian atau semak baki sekali lagi kemudian.',
      purchaseResultSyncFailed:
        'Tambah nilai telah diproses, tetapi baki anda mungkin belum dikemas kini. Sila buka dompet semula kemudian.',
      purchaseUnknown: 'Tambah nilai tidak dapat diproses sekarang. Sila cuba lagi kemudian.',
    },
    success: {
      rechargeCompleted: 'Tambah nilai berjaya.',
    },
    pending: {
      restoreLater:
        'Keputusan pembayaran anda sedang disemak. Baki akan dikemas kini selepas disahkan. Jangan bayar sekali lagi.',
      previousPurchase:
        'Tambah nilai terdahulu untuk pakej ini masih disemak. Tiada pembayaran baharu dimulakan.',
    },
  },
  paying: {
    priceChanged: 'Harga telah berubah. Semak harga baharu, kemudian ketik sekali lagi.',
    unconfirmed:
      'Pembayaran ini masih disemak. Ketik sekali lagi untuk melihat hasilnya; anda tidak akan dicaj dua kali.',
  },
  states: {
    loading: 'Memuatkan…',
    offline: 'Anda di luar talian. Semak sambungan anda dan cuba lagi.',
    retry: 'Cuba lagi',
    empty: 'Belum ada apa-apa di sini',
    refresh: 'Muat semula',
    end: 'Itu sahaja',
    stillNeeded: 'Masih diperlukan: {{fields}}',
  },
  storageFull: 'Storan peranti anda penuh. Perubahan sekarang akan hilang apabila aplikasi ditutup.',
  notStored: 'Tiada caj dikenakan: storan peranti ini penuh. Kosongkan sedikit ruang, kemudian cuba lagi.',
  unhandledApiError: {
    network: 'Sila semak rangkaian anda dan cuba lagi.',
    rateLimit: 'Terlalu banyak kod diminta. Sila tunggu sebentar dan cuba lagi.',
    server: 'Sesuatu telah berlaku. Sila cuba sebentar lagi.',
    timeout: 'Permintaan tamat masa. Sila cuba sebentar lagi.',
  },
};

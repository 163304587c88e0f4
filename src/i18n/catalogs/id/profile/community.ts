/**
 * Supplies Indonesian text for showing, saving and sharing a community QR code. The hint covers a
 * reader whose phone is itself displaying the code and so cannot point its camera at it: save the
 * image, then pick it from the photos. A refused photo permission has its own toast because the
 * user can fix it, unlike the general saveFailed.
 */
export const community = {
  community: {
    loading: 'Memuat…',
    error: 'Komunitas tidak tersedia.',
    empty: 'Belum ada kode QR komunitas.',
    hint: 'Memakai ponsel ini? Simpan gambar, lalu pilih dari foto Anda saat memindai.',
    groupLabel: {
      mainland: 'Grup WeChat',
      overseas: 'Grup WhatsApp',
    },
    actions: {
      back: 'Kembali',
      retry: 'Coba lagi',
      save: 'Simpan Foto',
      saving: 'Menyimpan…',
      share: 'Bagikan',
      sharing: 'Membagikan…',
      shareDialogTitle: 'Bagikan kode QR komunitas',
    },
    toasts: {
      saved: 'Tersimpan di foto Anda.',
      permissionDenied: 'Kode QR tidak dapat disimpan. Izinkan akses ke foto.',
      saveFailed: 'Kode QR tidak dapat disimpan.',
      shareFailed: 'Kode QR tidak dapat dibagikan.',
    },
  },
};

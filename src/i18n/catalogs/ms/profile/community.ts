/**
 * Supplies the Malay text for viewing, saving and sharing a community QR code. The group label
 * depends on region: `mainland` names a WeChat group and `overseas` a WhatsApp group. A refused
 * photo permission has its own toast, because the user can fix that by granting access, unlike a
 * general save failure.
 */
export const community = {
  community: {
    loading: 'Memuatkan…',
    error: 'Komuniti tidak tersedia.',
    empty: 'Tiada kod QR komuniti buat masa ini.',
    hint: 'Guna telefon ini? Simpan imej, kemudian pilih daripada foto anda semasa mengimbas.',
    groupLabel: {
      mainland: 'Kumpulan WeChat',
      overseas: 'Kumpulan WhatsApp',
    },
    actions: {
      back: 'Kembali',
      retry: 'Cuba lagi',
      save: 'Simpan Imej',
      saving: 'Menyimpan…',
      share: 'Kongsi',
      sharing: 'Berkongsi…',
      shareDialogTitle: 'Kongsi kod QR komuniti',
    },
    toasts: {
      saved: 'Disimpan ke foto anda.',
      permissionDenied: 'Kod QR tidak dapat disimpan. Benarkan akses kepada foto.',
      saveFailed: 'Kod QR tidak dapat disimpan.',
      shareFailed: 'Kod QR tidak dapat dikongsi.',
    },
  },
};

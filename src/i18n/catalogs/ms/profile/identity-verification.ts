/*
 * Supplies the Malay text for identity verification, from filling in the form and uploading photos
 * to the status shown afterwards. The document type names are taken from the shared Malay labels.
 */
import { msMasterLabels } from '../../../labels/ms';

/**
 * `realName`, `documentType` and `idNumber` recur under `details`, `fields` and `placeholders`, so
 * a new form field needs an entry in each. A rejection has its own title beside the `pending` and
 * `verified` statuses. The upload error asks for both sides, matching the `front` and `back`
 * labels.
 */
export const identity = {
  identityVerification: {
    title: 'Pengesahan Identiti',
    loading: 'Memuatkan pengesahan anda...',
    statusTitle: 'Status pengesahan',
    statuses: {
      pending: 'Sedang disemak',
      verified: 'Disahkan',
    },
    statusDescriptions: {
      pending: 'Dokumen anda telah diterima dan sedang disemak. Tiada tindakan lanjut diperlukan.',
      verified: 'Identiti anda telah disahkan. Tiada tindakan lanjut diperlukan.',
    },
    rejectionTitle: 'Tidak diluluskan',
    actions: {
      back: 'Kembali',
      retry: 'Cuba lagi',
      submit: 'Hantar untuk semakan',
      submitting: 'Menghantar...',
    },
    details: {
      realName: 'Nama',
      documentType: 'Dokumen',
      idNumber: 'Nombor',
    },
    fields: {
      realName: 'Nama sebenar',
      documentType: 'Jenis dokumen',
      idNumber: 'Nombor dokumen',
    },
    placeholders: {
      realName: 'Seperti dalam dokumen',
      documentType: 'Pilih dokumen',
      idNumber: 'Masukkan nombor',
    },
    documentTypes: msMasterLabels.idTypes,
    uploads: {
      front: 'Bahagian depan',
      back: 'Bahagian belakang',
      uploading: 'Memuat naik...',
      uploaded: 'Dimuat naik',
    },
    errors: {
      loadFailed: 'Tidak dapat memuatkan pengesahan anda.',
      photoPermission: 'Benarkan akses foto untuk memilih gambar.',
      uploadFailed: 'Foto tidak dimuat naik. Sila cuba lagi.',
      requiredFields: 'Masukkan nama dan nombor dokumen anda.',
      uploadBothImages: 'Tambah foto kedua-dua belah dokumen anda.',
      submitFailed: 'Dokumen anda tidak dihantar. Sila cuba lagi.',
    },
  },
};

/*
 * Supplies Indonesian text for submitting identity documents and following their review. The
 * wording follows that path: fill in the fields, upload both sides, submit, then read a status.
 * Document type names come from the shared label module rather than being written again here.
 */
import { idMasterLabels } from '../../../labels/id';

/**
 * The keys under statuses and statusDescriptions must match, since each status has a short label
 * and a longer explanation; a rejection has only rejectionTitle, outside both groups. The groups
 * details, fields and placeholders repeat the same three keys with different wording, so a new
 * document field needs an entry in each. documentTypes is the same object as
 * idMasterLabels.idTypes, not a copy, so changing it at run time would affect both.
 */
export const identity = {
  identityVerification: {
    title: 'Verifikasi Identitas',
    loading: 'Memuat verifikasi Anda...',
    statusTitle: 'Status verifikasi',
    statuses: {
      pending: 'Sedang ditinjau',
      verified: 'Terverifikasi',
    },
    statusDescriptions: {
      pending: 'Dokumen Anda sudah kami terima dan sedang diperiksa. Anda tinggal menunggu.',
      verified: 'Identitas Anda sudah dikonfirmasi. Tidak ada lagi yang perlu Anda lakukan.',
    },
    rejectionTitle: 'Tidak disetujui',
    actions: {
      back: 'Kembali',
      retry: 'Coba lagi',
      submit: 'Kirim untuk ditinjau',
      submitting: 'Mengirim...',
    },
    details: {
      realName: 'Nama',
      documentType: 'Dokumen',
      idNumber: 'Nomor',
    },
    fields: {
      realName: 'Nama asli',
      documentType: 'Jenis dokumen',
      idNumber: 'Nomor dokumen',
    },
    placeholders: {
      realName: 'Sesuai dokumen',
      documentType: 'Pilih dokumen',
      idNumber: 'Masukkan nomor',
    },
    documentTypes: idMasterLabels.idTypes,
    uploads: {
      front: 'Sisi depan',
      back: 'Sisi belakang',
      uploading: 'Mengunggah...',
      uploaded: 'Terunggah',
    },
    errors: {
      loadFailed: 'Tidak dapat memuat verifikasi Anda.',
      photoPermission: 'Izinkan akses foto untuk memilih gambar.',
      uploadFailed: 'Foto belum terunggah. Coba lagi.',
      requiredFields: 'Isi nama dan nomor dokumen Anda.',
      uploadBothImages: 'Tambahkan foto kedua sisi dokumen Anda.',
      submitFailed: 'Dokumen Anda belum terkirim. Coba lagi.',
    },
  },
};

/*
 * Supplies the Malay text for two sides of being a master: applying for certification, and running
 * the service once approved. The names of identity types and specialties come from the shared
 * label tables, so both are edited there, while the form, its feedback and the dashboard are
 * worded here. The notes tell applicants what the process demands, such as valid documents and a
 * review of 1 to 3 working days, and so must agree with how applications are handled.
 */
import { msMasterLabels } from '../../labels/ms';

/**
 * The consent line under terms is built from fragments, and Malay puts the noun first, so
 * consultantEntry holds "Perjanjian Kemasukan" and agreement holds "Perunding"; in sequence they
 * read "Perjanjian Kemasukan Perunding". Translating each key by its name would break that phrase.
 * The spaces in separator and around "dan" are part of the text and must survive trimming. In
 * serviceScopes, overseas is shown as Southeast Asia, narrower than its key. Specialty choices
 * have separate messages for loading, unavailable, changed and empty for the chosen scope, so the
 * applicant knows whether to wait, retry or choose again.
 */
export const master = {
  becomeAMaster: {
    title: 'Pensijilan Master',
    idTypes: msMasterLabels.idTypes,
    specialties: msMasterLabels.specialties,
    actions: {
      back: 'Kembali',
      submit: 'Hantar',
      submitting: 'Menghantar...',
      retry: 'Cuba lagi',
    },
    hero: {
      title: 'Mulakan Perjalanan Anda',
      subtitleLineOne: 'Lengkapkan profil profesional anda',
      subtitleLineTwo: 'dan bantu lebih ramai pengguna.',
    },
    sections: {
      basicInfo: 'Maklumat Asas',
      serviceScope: 'Kawasan Perkhidmatan',
      professionalSpecialties: 'Bidang Kepakaran',
      professionalBackground: 'Latar Belakang Profesional',
      certificates: 'Sijil',
      certificationInstructions: 'Panduan Pensijilan',
    },
    fields: {
      nickname: 'Nama Panggilan',
      realName: 'Nama Sebenar',
      idType: 'Jenis Pengenalan',
      idNumber: 'Nombor Pengenalan',
      professionalExperience: 'Pengalaman (tahun)',
      introduction: 'Pengenalan diri',
      serviceIntroduction: 'Pengenalan perkhidmatan',
    },
    serviceScopes: {
      china: 'China',
      overseas: 'Asia Tenggara',
      global: 'Global',
    },
    placeholders: {
      nickname: 'Masukkan nama panggilan',
      select: 'Sila pilih',
      idNumber: 'Masukkan nombor yang sah',
      introduction: 'Tunjukkan keistimewaan anda',
      serviceIntroduction: 'Huraikan perkhidmatan anda',
    },
    upload: {
      frontOfId: 'DEPAN KAD',
      backOfId: 'BELAKANG KAD',
      upload: 'MUAT NAIK',
      uploading: 'MEMUAT NAIK...',
      uploaded: 'DIMUAT NAIK',
      certificateFile: 'FAIL SIJIL',
      uploadCertificateImage: 'Muat naik imej sijil',
    },
    notes: {
      one: 'Anda boleh memberi rundingan selepas pensijilan diluluskan.',
      two: 'Maklumat identiti dan kelayakan profesional mestilah sah.',
      three: 'Semakan mengambil masa 1-3 hari bekerja.',
      four: 'Anda boleh bertukar peranan selepas diluluskan.',
      five: 'Dokumen pengenalan Malaysia dan China diterima.',
    },
    terms: {
      accessibilityLabel: 'Setuju dengan terma perunding',
      prefix: 'Saya telah membaca dan bersetuju dengan',
      separator: ' ',
      consultantEntry: 'Perjanjian Kemasukan',
      agreement: 'Perunding',
      and: ' dan ',
      platformServiceNorms: 'Norma Perkhidmatan Platform',
    },
    feedback: {
      permissionIdImage: 'Benarkan akses foto untuk memilih imej pengenalan anda.',
      openPhotoLibraryFailed: 'Tidak dapat membuka pustaka foto.',
      permissionCertificateImage: 'Benarkan akses foto untuk memilih imej sijil anda.',
      uploadCertificateFailed: 'Imej sijil tidak dapat dimuat naik.',
      uploadBothIdPhotos: 'Muat naik foto depan dan belakang pengenalan sebelum menghantar.',
      submitSuccess: 'Permohonan berjaya dihantar.',
      submitFailed: 'Permohonan tidak dapat dihantar.',
      specialtiesConfigUnavailable: 'Pilihan kepakaran tidak tersedia. Sila cuba lagi.',
      specialtiesConfigLoading: 'Memuatkan pilihan kepakaran...',
      specialtiesConfigChanged: 'Pilihan kepakaran telah berubah. Sila semak pilihan anda.',
      specialtiesEmptyForScope: 'Tiada pilihan kepakaran untuk kawasan ini.',
    },
  },
  masterCenter: {
    fallbackName: 'Master',
    actions: {
      back: 'Kembali',
      notifications: 'Pemberitahuan',
    },
    stats: {
      textOrders: 'Sembang',
      voiceOrders: 'Panggilan',
      followers: 'Pengikut',
      following: 'Mengikuti',
    },
    income: {
      title: 'Jumlah Baki',
      today: 'hari ini',
      consultationTab: 'Rundingan',
      liveTab: 'Siaran',
    },
    status: {
      online: 'Dalam talian',
      offline: 'Luar talian',
    },
    sections: {
      serviceManagement: 'Perkhidmatan Saya',
    },
    links: {
      priceSettings: 'Tetapan Harga',
    },
    management: {
      textChat: 'Sembang Teks',
      voiceCall: 'Panggilan Suara',
    },
    wallet: {
      withdraw: 'Keluarkan',
      viewDetails: 'Butiran',
    },
    services: {
      language: 'Bahasa',
      settings: 'Tetapan',
    },
    errors: {
      updateTitle: 'Status tidak dapat dikemas kini',
      updateBody: 'Sila cuba sebentar lagi.',
    },
  },
};

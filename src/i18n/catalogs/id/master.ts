/*
 * Serves two sides of an expert's work: the certification form (becomeAMaster) and the dashboard
 * used afterwards (masterCenter). Identity types and specialties come from idMasterLabels rather
 * than being written here, and the consultation catalog exposes the same specialties as skills.
 * Editing them in the labels module keeps the form and the expert pages in step, whereas a copy
 * here could drift. The other texts are local and grouped by the part of the screen that shows
 * them.
 */
import { idMasterLabels } from '../../labels/id';

/**
 * The terms sentence is cut into pieces, and some carry their own spaces: "Perjanjian Pendaftaran"
 * + " " + "Konsultan" + " dan " + "Norma Layanan Platform" reads as one phrase. Trimming separator
 * or and would glue words together, and prefix has no trailing space, so the gap after it must
 * come from elsewhere. In feedback, the specialtiesConfig texts tell loading, unavailable and
 * changed apart, while specialtiesEmptyForScope means the chosen region has no options.
 * uploadBothIdPhotos states that front and back are both required. The notes promise a review of
 * 1-3 working days and name the accepted identity documents.
 */
export const master = {
  becomeAMaster: {
    title: 'Sertifikasi Ahli',
    idTypes: idMasterLabels.idTypes,
    specialties: idMasterLabels.specialties,
    actions: {
      back: 'Kembali',
      submit: 'Kirim',
      submitting: 'Mengirim...',
      retry: 'Coba lagi',
    },
    hero: {
      title: 'Mulai Perjalanan Anda',
      subtitleLineOne: 'Lengkapi profil profesional Anda',
      subtitleLineTwo: 'dan layani lebih banyak pengguna.',
    },
    sections: {
      basicInfo: 'Info Dasar',
      serviceScope: 'Wilayah Layanan',
      professionalSpecialties: 'Bidang Keahlian',
      professionalBackground: 'Latar Belakang Profesional',
      certificates: 'Sertifikat',
      certificationInstructions: 'Petunjuk Sertifikasi',
    },
    fields: {
      nickname: 'Nama Panggilan',
      realName: 'Nama Asli',
      idType: 'Jenis Identitas',
      idNumber: 'Nomor Identitas',
      professionalExperience: 'Pengalaman (tahun)',
      introduction: 'Perkenalan',
      serviceIntroduction: 'Deskripsi layanan',
    },
    serviceScopes: {
      china: 'Tiongkok',
      overseas: 'Asia Tenggara',
      global: 'Global',
    },
    placeholders: {
      nickname: 'Masukkan nama panggilan',
      select: 'Silakan pilih',
      idNumber: 'Masukkan nomor yang sah',
      introduction: 'Tunjukkan keunikan Anda',
      serviceIntroduction: 'Jelaskan layanan Anda',
    },
    upload: {
      frontOfId: 'SISI DEPAN',
      backOfId: 'SISI BELAKANG',
      upload: 'UNGGAH',
      uploading: 'MENGUNGGAH...',
      uploaded: 'TERUNGGAH',
      certificateFile: 'BERKAS SERTIFIKAT',
      uploadCertificateImage: 'Unggah gambar sertifikat',
    },
    notes: {
      one: 'Anda dapat memberi konsultasi setelah sertifikasi disetujui.',
      two: 'Data identitas dan kualifikasi profesional harus sah.',
      three: 'Peninjauan memakan waktu 1-3 hari kerja.',
      four: 'Anda dapat berganti peran setelah disetujui.',
      five: 'Mendukung dokumen identitas Malaysia dan Tiongkok.',
    },
    terms: {
      accessibilityLabel: 'Setujui ketentuan konsultan',
      prefix: 'Saya telah membaca dan menyetujui',
      separator: ' ',
      consultantEntry: 'Perjanjian Pendaftaran',
      agreement: 'Konsultan',
      and: ' dan ',
      platformServiceNorms: 'Norma Layanan Platform',
    },
    feedback: {
      permissionIdImage: 'Izinkan akses foto untuk memilih gambar identitas Anda.',
      openPhotoLibraryFailed: 'Tidak dapat membuka galeri foto.',
      permissionCertificateImage: 'Izinkan akses foto untuk memilih gambar sertifikat Anda.',
      uploadCertificateFailed: 'Gambar sertifikat gagal diunggah.',
      uploadBothIdPhotos: 'Unggah foto depan dan belakang identitas sebelum mengirim.',
      submitSuccess: 'Pendaftaran berhasil dikirim.',
      submitFailed: 'Pendaftaran gagal dikirim.',
      specialtiesConfigUnavailable: 'Pilihan keahlian tidak tersedia. Coba lagi.',
      specialtiesConfigLoading: 'Memuat pilihan keahlian...',
      specialtiesConfigChanged: 'Pilihan keahlian berubah. Periksa kembali pilihan Anda.',
      specialtiesEmptyForScope: 'Tidak ada pilihan keahlian untuk wilayah ini.',
    },
  },
  masterCenter: {
    fallbackName: 'Ahli',
    actions: {
      back: 'Kembali',
      notifications: 'Notifikasi',
    },
    stats: {
      textOrders: 'Obrolan',
      voiceOrders: 'Panggilan',
      followers: 'Pengikut',
      following: 'Mengikuti',
    },
    income: {
      title: 'Total Saldo',
      today: 'hari ini',
      consultationTab: 'Konsultasi',
      liveTab: 'Live',
    },
    status: {
      online: 'Online',
      offline: 'Offline',
    },
    sections: {
      serviceManagement: 'Layanan Saya',
    },
    links: {
      priceSettings: 'Atur Harga',
    },
    management: {
      textChat: 'Obrolan Teks',
      voiceCall: 'Panggilan Suara',
    },
    wallet: {
      withdraw: 'Tarik Dana',
      viewDetails: 'Rincian',
    },
    services: {
      language: 'Bahasa',
      settings: 'Pengaturan',
    },
    errors: {
      updateTitle: 'Status layanan gagal diperbarui',
      updateBody: 'Coba lagi sebentar lagi.',
    },
  },
};

/*
 * Supplies the Malay text of the personal page: profile summary, cards, the menu of rows and the
 * notice for a pending master application. The zodiac names are reused from the account catalog.
 */
import { account } from './account';

/**
 * `masterCard` is keyed by application state, and its two states repeat the same title while the
 * subtitle and action differ. The `userEarnings` branch here holds just a screen title and a
 * withdraw label, and the earnings catalog fills the same branch with other keys, so joining them
 * needs a deep merge.
 */
export const me = {
  me: {
    notifications: 'Mesej',
    edit: 'Edit',
    bioPrompt: 'Ceritakan sedikit tentang diri anda',
    zodiac: account.editMyInfo.zodiac,
    stats: {
      followers: 'Pengikut',
      following: 'Mengikuti',
    },
    masterCard: {
      not_applied: {
        title: 'Jadi Master',
        subtitle: 'Baca untuk orang lain dan jana pendapatan',
        actionLabel: 'Mohon',
      },
      pending: {
        title: 'Jadi Master',
        subtitle: 'Kami sedang meneliti permohonan anda',
        actionLabel: 'Dalam semakan',
      },
    },
    liveEarningsCard: {
      title: 'Pendapatan siaran',
    },
    walletCard: {
      title: 'Dompet saya',
      actionLabel: 'Tambah nilai',
    },
    service: {
      title: 'Ruang saya',
      rows: {
        myOrders: 'Pesanan',
        personalProfile: 'Info saya',
        myVouchers: 'Baucar',
        myReports: 'Laporan',
        scan: 'Imbas',
        inviteCode: 'Jemput rakan',
        history: 'Ruang yang disertai',
        liveRoomManagement: 'Bilik siaran saya',
        community: 'Komuniti',
        language: 'Bahasa',
        settings: 'Tetapan',
      },
    },
    pendingModal: {
      title: 'Permohonan anda sedang disemak',
      body: 'Kami membaca setiap permohonan dengan teliti dan akan memberitahu anda sebaik sahaja ada jawapan.',
      confirm: 'OK',
    },
  },
  userEarnings: {
    screen: {
      title: 'Pendapatan Siaran',
    },
    card: {
      withdraw: 'Keluarkan',
    },
  },
};

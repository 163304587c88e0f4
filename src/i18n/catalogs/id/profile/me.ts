/*
 * Supplies Indonesian text for the user's own profile page and adds two labels to the live income
 * texts. The zodiac names are taken from the account catalog, so the profile page and the profile
 * editor show the same words.
 */
import { account } from './account';

/**
 * The masterCard keys not_applied and pending are state identifiers with underscores, and both
 * carry the same title, subtitle and actionLabel fields, so either can fill one card. The
 * me.service.rows path is also extended by switch-identity.ts, and userEarnings by earnings.ts;
 * these objects can be combined only by a merge that reaches the nested levels, otherwise the
 * later one replaces the earlier one's rows.
 */
export const me = {
  me: {
    notifications: 'Pesan',
    edit: 'Edit',
    bioPrompt: 'Ceritakan sedikit tentang diri Anda',
    zodiac: account.editMyInfo.zodiac,
    stats: {
      followers: 'Pengikut',
      following: 'Mengikuti',
    },
    masterCard: {
      not_applied: {
        title: 'Jadi Ahli',
        subtitle: 'Bacakan untuk orang lain dan dapatkan pendapatan',
        actionLabel: 'Daftar',
      },
      pending: {
        title: 'Jadi Ahli',
        subtitle: 'Kami sedang membaca pengajuan Anda',
        actionLabel: 'Ditinjau',
      },
    },
    liveEarningsCard: {
      title: 'Pendapatan live',
    },
    walletCard: {
      title: 'Dompet saya',
      actionLabel: 'Isi ulang',
    },
    service: {
      title: 'Ruang saya',
      rows: {
        myOrders: 'Pesanan',
        personalProfile: 'Info saya',
        myVouchers: 'Voucher',
        myReports: 'Laporan',
        scan: 'Pindai',
        inviteCode: 'Undang teman',
        history: 'Ruang yang dikunjungi',
        liveRoomManagement: 'Ruang live saya',
        community: 'Komunitas',
        language: 'Bahasa',
        settings: 'Pengaturan',
      },
    },
    pendingModal: {
      title: 'Pengajuan Anda sedang ditinjau',
      body: 'Kami membaca setiap pengajuan dengan saksama dan akan memberi tahu Anda begitu ada jawaban.',
      confirm: 'OK',
    },
  },
  userEarnings: {
    screen: {
      title: 'Pendapatan Live',
    },
    card: {
      withdraw: 'Tarik',
    },
  },
};

import { general as chat } from '../chat/general';

export const textRoom = {
  detail: {
    textChat: {
      connecting: 'Menghubungkan...',
      emptyBody: 'Sapa dan ajukan pertanyaan Anda.',
      sendMessage: 'Kirim pesan',
      thinking: 'Sedang mengetik...',
      blocked: 'Tidak terkirim, karena salah satu dari kalian memblokir yang lain.',
      failed: 'Tidak terkirim',
      errorTitle: 'Obrolan tidak tersedia',
      openChart: 'Buka bagan',
      openChartA11y: 'Buka bagan dalam pesan ini',
      openChartLabel: '{{mode}} {{names}}',
      openChartProfileSeparator: ' & ',
      composer: {
        chartModeButton: 'Pilih mode bagan',
        selectProfilePair: 'Pilih profil (pilih 2)',
        clearSelectedProfile: 'Hapus profil yang dipilih',
        chartModes: chat.composer.chartModes,
      },
      consultationCard: {
        status: {
          waiting_reply: 'Menunggu balasan',
          in_progress: 'Berlangsung',
          ended: 'Selesai',
        },
        body: {
          waiting_reply: 'Pertanyaan sudah diterima. Balasan ahli akan segera menyusul.',
          in_progress: 'Konsultasi terbuka untuk pertanyaan dan balasan.',
          ended: 'Konsultasi ini telah berakhir.',
        },
        deadline: 'Dibuka hingga {{value}}',
        deadlineRemaining: 'Sisa {{hours}}j {{minutes}}m',
        firstReplyRemaining: 'Balasan pertama dalam {{minutes}}:{{seconds}}',
        firstReplyAwaitingConfirmation: 'Memeriksa balasan pertama...',
        firstReplyTimedOut: 'Ahli tidak membalas tepat waktu, jadi koin telah dikembalikan.',
        remainingRepliesBadge: 'Sisa {{count}} balasan',
        remainingRepliesBadge_one: 'Sisa {{count}} balasan',
        end: 'Akhiri',
        reportAndBlock: 'Laporkan dan blokir',
        confirmLeave: {
          unfinishedBody: 'Akhiri konsultasi ini sekarang? Sisa waktu akan hangus.',
          cancel: 'Lanjutkan',
          confirm: 'Akhiri',
        },
      },
      messageMenu: {
        copy: 'Salin',
        report: 'Laporkan',
        reportSuccessTitle: 'Laporan terkirim',
        reportSuccessBody: 'Terima kasih. Kami akan meninjaunya.',
        reportErrorTitle: 'Laporan tidak dapat dikirim',
        reportErrorBody: 'Coba lagi sebentar lagi.',
        acknowledge: 'Oke',
      },
      replyPlaceholder: 'Tulis balasan Anda',
      endFailed: 'Konsultasi tidak dapat diakhiri. Silakan coba lagi.',
      historyFailed: 'Pesan sebelumnya tidak dapat dimuat.',
    },
  },
  voiceRoom: {
    errors: {
      blacklistLimitReached: 'Daftar blokir Anda penuh. Buka blokir seseorang dulu.',
    },
  },
};

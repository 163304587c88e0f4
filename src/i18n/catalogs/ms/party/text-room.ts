import { general as chat } from '../chat/general';

export const textRoom = {
  detail: {
    textChat: {
      connecting: 'Menyambung...',
      emptyBody: 'Ucapkan salam dan tanya soalan anda.',
      sendMessage: 'Hantar mesej',
      thinking: 'Sedang menaip...',
      blocked: 'Tidak dihantar, kerana salah seorang daripada anda telah menyekat yang lain.',
      failed: 'Tidak dihantar',
      errorTitle: 'Sembang tidak tersedia',
      openChart: 'Buka carta',
      openChartA11y: 'Buka carta dalam mesej ini',
      openChartLabel: '{{mode}} {{names}}',
      openChartProfileSeparator: ' & ',
      composer: {
        chartModeButton: 'Pilih mod carta',
        selectProfilePair: 'Pilih profil (pilih 2)',
        clearSelectedProfile: 'Kosongkan profil yang dipilih',
        chartModes: chat.composer.chartModes,
      },
      consultationCard: {
        status: {
          waiting_reply: 'Menunggu balasan',
          in_progress: 'Sedang berjalan',
          ended: 'Tamat',
        },
        body: {
          waiting_reply: 'Soalan telah diterima. Balasan master akan menyusul tidak lama lagi.',
          in_progress: 'Konsultasi dibuka untuk soalan dan balasan.',
          ended: 'Konsultasi ini telah tamat.',
        },
        deadline: 'Dibuka hingga {{value}}',
        deadlineRemaining: 'Baki {{hours}}j {{minutes}}m',
        firstReplyRemaining: 'Balasan pertama dalam {{minutes}}:{{seconds}}',
        firstReplyAwaitingConfirmation: 'Menyemak balasan pertama...',
        firstReplyTimedOut: 'Master tidak membalas tepat pada masanya, jadi syiling telah dikembalikan.',
        remainingRepliesBadge: 'Baki {{count}} balasan',
        remainingRepliesBadge_one: 'Baki {{count}} balasan',
        end: 'Tamatkan',
        reportAndBlock: 'Lapor dan sekat',
        confirmLeave: {
          unfinishedBody: 'Tamatkan konsultasi ini sekarang? Baki masa akan hilang.',
          cancel: 'Teruskan',
          confirm: 'Tamatkan',
        },
      },
      messageMenu: {
        copy: 'Salin',
        report: 'Laporkan',
        reportSuccessTitle: 'Laporan dihantar',
        reportSuccessBody: 'Terima kasih. Kami akan menyemaknya.',
        reportErrorTitle: 'Laporan tidak dapat dihantar',
        reportErrorBody: 'Sila cuba sebentar lagi.',
        acknowledge: 'OK',
      },
      replyPlaceholder: 'Tulis balasan anda',
      endFailed: 'Konsultasi tidak dapat ditamatkan. Sila cuba lagi.',
      historyFailed: 'Mesej terdahulu tidak dapat dimuatkan.',
    },
  },
  voiceRoom: {
    errors: {
      blacklistLimitReached: 'Senarai sekatan anda penuh. Nyahsekat seseorang dahulu.',
    },
  },
};

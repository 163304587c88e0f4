/**
 * Adds the Malay text for switching between user and master under `me`, a branch the personal page
 * catalog also fills, so the two need a deep merge. The reminder items are an array read in order.
 */
export const switchIdentity = {
  me: {
    service: { rows: { switchIdentity: 'Tukar identiti' } },
    identity: { regularUser: 'Pengguna biasa', master: 'Master' },
    switchIdentityScreen: {
      options: {
        user: { subtitle: 'Tilikan, sembang dan bilik untuk diri anda' },
        master: { subtitle: 'Untuk sesiapa yang permohonannya sebagai Master telah diluluskan' },
      },
      reminder: {
        title: 'Perlu diketahui',
        items: [
          'Profil, syiling dan pesanan anda kekal dalam akaun anda.',
          'Setelah anda diluluskan sebagai Master, pusat anda sendiri menggantikan halaman ini.',
          'Anda boleh memohon di halaman Saya.',
        ],
      },
    },
  },
};

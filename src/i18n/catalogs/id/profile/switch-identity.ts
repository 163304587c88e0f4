/**
 * Supplies Indonesian text for switching between an ordinary user and an expert. It extends the me
 * key that me.ts also defines, down to service.rows, so joining them needs a nested merge. The
 * reminder items form an array of whole sentences, to be read as a list, and explain that the
 * expert side depends on an approved application.
 */
export const switchIdentity = {
  me: {
    service: { rows: { switchIdentity: 'Ganti identitas' } },
    identity: { regularUser: 'Pengguna biasa', master: 'Ahli' },
    switchIdentityScreen: {
      options: {
        user: { subtitle: 'Ramalan, obrolan, dan ruang untuk Anda sendiri' },
        master: { subtitle: 'Untuk siapa pun yang pengajuannya sebagai ahli sudah disetujui' },
      },
      reminder: {
        title: 'Perlu diketahui',
        items: [
          'Profil, koin, dan pesanan Anda tetap ada di akun Anda.',
          'Setelah Anda disetujui sebagai ahli, pusat Anda sendiri menggantikan halaman ini.',
          'Anda dapat mengajukan diri di halaman Saya.',
        ],
      },
    },
  },
};

export const media = {
  media: { unavailable: 'Ponsel ini tidak dapat memutar suara atau gambar ruang.' },
};

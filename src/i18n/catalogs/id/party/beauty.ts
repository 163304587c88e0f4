/**
 * Names the face-retouching controls of a video room, from the tab titles to individual sliders
 * such as nose length and jaw. The strings sit two levels deep, under videoRoom.beauty, and the
 * inner tabs group has a beauty key as well, so a lookup path must spell out each level.
 */
export const beauty = {
  videoRoom: {
    beauty: {
      tabs: {
        beauty: 'Kecantikan',
        shape: 'Bentuk wajah',
        adjust: 'Sesuaikan',
      },
      off: 'Mati',
      compare: 'Bandingkan',
      close: 'Tutup pengaturan kecantikan',
      smooth: 'Halus',
      brighten: 'Cerah',
      redness: 'Merona',
      sharpen: 'Tajam',
      slimFace: 'Wajah tirus',
      slimNose: 'Hidung ramping',
      noseLength: 'Panjang hidung',
      bigEyes: 'Mata besar',
      mouth: 'Mulut',
      chin: 'Dagu',
      jaw: 'Rahang',
      cheekbone: 'Tulang pipi',
      hairline: 'Garis rambut',
      lady: 'Wanita',
      gentleman: 'Pria',
    },
  },
};

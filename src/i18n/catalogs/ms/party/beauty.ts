/**
 * Labels the camera beauty controls in a video room. The name beauty occurs at three levels, so
 * the first tab is found at videoRoom.beauty.tabs.beauty inside this export. Both off and close
 * begin with "Tutup", but only close names the settings panel.
 */
export const beauty = {
  videoRoom: {
    beauty: {
      tabs: {
        beauty: 'Kecantikan',
        shape: 'Bentuk wajah',
        adjust: 'Laras',
      },
      off: 'Tutup',
      compare: 'Bandingkan',
      close: 'Tutup tetapan kecantikan',
      smooth: 'Licin',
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
      gentleman: 'Lelaki',
    },
  },
};

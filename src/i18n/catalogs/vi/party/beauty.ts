/**
 * Holds the Vietnamese labels for video-room face effects, nested under videoRoom.beauty. The
 * inner tabs.beauty is a single tab label, not the group, so check the depth of a lookup path.
 */
export const beauty = {
  videoRoom: {
    beauty: {
      tabs: {
        beauty: 'Làm đẹp',
        shape: 'Dáng mặt',
        adjust: 'Tinh chỉnh',
      },
      off: 'Tắt',
      compare: 'So sánh',
      close: 'Đóng phần làm đẹp',
      smooth: 'Mịn da',
      brighten: 'Sáng da',
      redness: 'Hồng hào',
      sharpen: 'Sắc nét',
      slimFace: 'Thon mặt',
      slimNose: 'Thon mũi',
      noseLength: 'Độ dài mũi',
      bigEyes: 'Mắt to',
      mouth: 'Miệng',
      chin: 'Cằm',
      jaw: 'Hàm',
      cheekbone: 'Gò má',
      hairline: 'Chân tóc',
      lady: 'Nữ',
      gentleman: 'Nam',
    },
  },
};

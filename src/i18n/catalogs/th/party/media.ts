export const media = {
  media: { unavailable: 'โทรศัพท์เครื่องนี้เล่นเสียงและภาพของห้องไม่ได้' },
};

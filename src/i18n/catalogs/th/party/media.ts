/**
 * Supplies Thai messages for unplayable room media and failed music playback.
 */
export const media = {
  media: {
    unavailable: 'โทรศัพท์เครื่องนี้เล่นเสียงและภาพของห้องไม่ได้',
    musicFailed: 'เล่นเพลงไม่ได้ ลองเลือกเพลงอื่น',
  },
};

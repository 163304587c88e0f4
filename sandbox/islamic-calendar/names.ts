/**
 * Holds the words of the Hijri calendar: the names of its twelve months, and its holidays in seven
 * languages. Position carries the meaning in both. A month's name stands at its number less one,
 * so month 9, Ramadan, is at index 8.
 */
export const MONTH_NAMES = ['Muharram', 'Safar', 'Rabiulawal', 'Rabiulakhir', 'Jamadilawal', 'Jamadilakhir', 'Rejab', 'Syaaban', 'Ramadan', 'Syawal', 'Zulkaedah', 'Zulhijjah'];

/**
 * The order is binding for each row of `HOLIDAYS`: whoever adds or moves a language here has to do
 * so in all rows. 'ms' is at index 2, so the row '10-1' gives "Hari Raya Aidilfitri". The keys of
 * the rows have no leading zeros.
 */
export const HOLIDAY_LANGUAGES = ['en', 'zh', 'ms', 'id', 'th', 'vi', 'km'];

/** By Hijri month and day, in the order of the languages. */
export const HOLIDAYS: Record<string, string[]> = {
  '1-1': ['Islamic New Year', '伊斯兰新年', 'Awal Muharram', 'Tahun Baru Islam', 'วันขึ้นปีใหม่อิสลาม', 'Năm mới Hồi giáo', 'ចូលឆ្នាំឥស្លាម'],
  '1-10': ['Day of Ashura', '阿舒拉日', 'Hari Asyura', 'Hari Asyura', 'วันอาชูรอ', 'Ngày Ashura', 'ថ្ងៃអាស្ហូរ៉ា'],
  '3-12': ['The Prophet’s Birthday', '圣纪节', 'Maulidur Rasul', 'Maulid Nabi', 'วันเมาลิด', 'Sinh nhật Nhà tiên tri', 'បុណ្យម៉ៅលីដ'],
  '7-27': ['Isra and Mi’raj', '登霄夜', 'Israk dan Mikraj', 'Isra Mikraj', 'วันอิสรออ์และมิอ์รอจญ์', 'Lễ Isra và Miraj', 'បុណ្យអ៊ីសរ៉ា និងមៀរ៉ាជ'],
  '8-15': ['Mid-Sha’ban', '白拉特夜', 'Nisfu Syaaban', 'Nisfu Syakban', 'คืนนิสฟูชะอ์บาน', 'Giữa tháng Shaban', 'ពាក់កណ្តាលខែស្ហាក់ហ្ពាន'],
  '9-1': ['First day of Ramadan', '斋月首日', 'Awal Ramadan', 'Awal Ramadan', 'วันแรกของเดือนรอมฎอน', 'Ngày đầu tháng Ramadan', 'ថ្ងៃដំបូងនៃខែរ៉ាម៉ាដន'],
  '9-17': ['Revelation of the Quran', '古兰经降世日', 'Nuzul Al-Quran', 'Nuzululquran', 'วันประทานอัลกุรอาน', 'Ngày mặc khải kinh Quran', 'ថ្ងៃប្រទានគម្ពីរគួរអាន'],
  '10-1': ['Eid al-Fitr', '开斋节', 'Hari Raya Aidilfitri', 'Idulfitri', 'วันอีฎิ้ลฟิตริ', 'Lễ Eid al-Fitr', 'បុណ្យរ៉យ៉ាហ្វ៊ីទ្រី'],
  '12-9': ['Day of Arafah', '阿拉法特日', 'Hari Arafah', 'Hari Arafah', 'วันอะรอฟะฮ์', 'Ngày Arafah', 'ថ្ងៃអារ៉ាហ្វះ'],
  '12-10': ['Eid al-Adha', '哈芝节', 'Hari Raya Aidiladha', 'Iduladha', 'วันอีฎิ้ลอัฎฮา', 'Lễ Eid al-Adha', 'បុណ្យរ៉យ៉ាហាជី'],
};

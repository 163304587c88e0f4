import { words } from '../word-lists';

/** The days of the week by their names, from Sunday on. 下周一 is heard as next week, and "the second" as no Monday. */
export const NAMED_DAYS = [
  words(
    'sunday, 星期日, 星期天, (?<!下)周日, 礼拜天, hari minggu, (?<=sabtu (?:atau|dan) )minggu, ahad, chủ nhật, วันอาทิตย์, ថ្ងៃអាទិត្យ',
  ),
  words(
    'monday, 星期一, (?<!下)周一, 礼拜一, isnin, senin, hôm thứ hai, vào thứ hai, วันจันทร์, ថ្ងៃចន្ទ, ថ្ងៃច័ន្ទ',
  ),
  words('tuesday, 星期二, (?<!下)周二, 礼拜二, selasa, hôm thứ ba, vào thứ ba, วันอังคาร, ថ្ងៃអង្គារ'),
  words('wednesday, 星期三, (?<!下)周三, 礼拜三, rabu, thứ tư, วันพุธ, ថ្ងៃពុធ'),
  words('thursday, 星期四, (?<!下)周四, 礼拜四, khamis, kamis, thứ năm, วันพฤหัส, ថ្ងៃព្រហស្បតិ៍'),
  words('friday, 星期五, (?<!下)周五, 礼拜五, jumaat, jumat, thứ sáu, วันศุกร์, ថ្ងៃសុក្រ'),
  words('saturday, 星期六, (?<!下)周六, 礼拜六, sabtu, thứ bảy, วันเสาร์, ថ្ងៃសៅរ៍'),
];

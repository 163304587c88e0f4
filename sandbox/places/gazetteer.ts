/*
 * Turns what somebody types into places with a label and a time zone. The cities listed here are
 * parsed once, when the module loads, and come first: those that match by name, then those that
 * match by region. Towns from the large data set follow, without those the list already covers.
 * All of them then pass through one mapping, which picks the names for the language and derives
 * the zone from the coordinates.
 */
import type {
  LocationSearchLanguage as PlaceLanguage,
  UserProfileLocation,
} from '@orlavo/shared-types/profile';
import findZone from '@photostructure/tz-lookup';
import { findTowns, plain } from './towns';

/**
 * `names` must have English because it is the fallback for every other language. `regions` may be
 * empty, and the label then goes without one.
 */
interface Place {
  id: string;
  names: Partial<Record<PlaceLanguage, string>> & { en: string };
  regions: Partial<Record<PlaceLanguage, string>>;
  countryCode: string;
  latitude: number;
  longitude: number;
}

/** Country, latitude, longitude, name and region in English and Chinese; then the names that differ elsewhere, with @ those of the region. */
const CITIES = `
MY  3.1390 101.6869 Kuala Lumpur|吉隆坡|Kuala Lumpur|吉隆坡|th:กัวลาลัมเปอร์|km:គូឡាឡាំពួ
MY  5.4141 100.3288 George Town|乔治市|Penang|槟城|th:จอร์จทาวน์|ms:George Town|@ms:Pulau Pinang|@id:Pulau Pinang
MY  1.4927 103.7414 Johor Bahru|新山|Johor|柔佛|th:ยะโฮร์บาห์รู
MY  4.5975 101.0901 Ipoh|怡保|Perak|霹雳|th:อีโปห์
MY  2.1896 102.2501 Malacca|马六甲|Malacca|马六甲|th:มะละกา|ms:Melaka|id:Malaka
MY  3.0738 101.5183 Shah Alam|莎阿南|Selangor|雪兰莪|th:ชาห์อาลัม
MY  5.9804 116.0735 Kota Kinabalu|亚庇|Sabah|沙巴|th:โกตากีนาบาลู
MY  1.5533 110.3592 Kuching|古晋|Sarawak|砂拉越|th:กูชิง
SG  1.2897 103.8501 Singapore|新加坡|Singapore|新加坡|th:สิงคโปร์|km:សិង្ហបុរី|ms:Singapura|id:Singapura
TH 13.7540 100.5014 Bangkok|曼谷|Bangkok|曼谷|th:กรุงเทพมหานคร|km:បាងកក|vi:Băng Cốc
TH 18.7904  98.9847 Chiang Mai|清迈|Chiang Mai|清迈|th:เชียงใหม่
TH  7.8906  98.3981 Phuket|普吉|Phuket|普吉府|th:ภูเก็ต
TH 12.9333 100.8833 Pattaya|芭提雅|Chon Buri|春武里府|th:พัทยา|@th:ชลบุรี
TH  7.0084 100.4767 Hat Yai|合艾|Songkhla|宋卡府|th:หาดใหญ่|@th:สงขลา
TH 16.4467 102.8330 Khon Kaen|孔敬|Khon Kaen|孔敬府|th:ขอนแก่น
VN 21.0245 105.8412 Hanoi|河内|Hanoi|河内|vi:Hà Nội|th:ฮานอย|km:ហាណូយ
VN 10.8230 106.6296 Ho Chi Minh City|胡志明市|Ho Chi Minh City|胡志明市|vi:Thành phố Hồ Chí Minh|th:โฮจิมินห์ซิตี|km:ទីក្រុងហូជីមិញ
VN 16.0678 108.2208 Da Nang|岘港|Da Nang|岘港|vi:Đà Nẵng|th:ดานัง
VN 16.4637 107.5909 Hue|顺化|Thua Thien-Hue|承天顺化省|vi:Huế|th:เว้|@vi:Thừa Thiên Huế
VN 20.8648 106.6834 Haiphong|海防|Haiphong|海防|vi:Hải Phòng|th:ไฮฟอง
VN 10.0371 105.7883 Can Tho|芹苴|Can Tho|芹苴|vi:Cần Thơ|th:เกิ่นเทอ
KH 11.5625 104.9160 Phnom Penh|金边|Phnom Penh|金边|km:ភ្នំពេញ|th:พนมเปญ|vi:Phnôm Pênh
KH 13.3618 103.8606 Siem Reap|暹粒|Siem Reap|暹粒省|km:សៀមរាប|th:เสียมราฐ|vi:Xiêm Riệp
KH 13.1027 103.1982 Battambang|马德望|Battambang|马德望省|km:បាត់ដំបង|th:พระตะบอง
KH 10.6093 103.5296 Sihanoukville|西哈努克市|Preah Sihanouk|西哈努克省|km:ព្រះសីហនុ|th:สีหนุวิลล์|@km:ព្រះសីហនុ
ID -6.2146 106.8451 Jakarta|雅加达|Jakarta|雅加达|th:จาการ์ตา|km:ចាកាតា
ID -7.2492 112.7508 Surabaya|泗水|East Java|东爪哇|th:สุราบายา|@id:Jawa Timur|@ms:Jawa Timur
ID -6.9222 107.6069 Bandung|万隆|West Java|西爪哇|th:บันดุง|@id:Jawa Barat|@ms:Jawa Barat
ID  3.5833  98.6667 Medan|棉兰|North Sumatra|北苏门答腊|th:เมดัน|@id:Sumatera Utara|@ms:Sumatera Utara
ID -7.8014 110.3647 Yogyakarta|日惹|Yogyakarta|日惹|th:ยกยาการ์ตา
ID -8.6500 115.2167 Denpasar|登巴萨|Bali|巴厘|th:เดินปาซาร์
ID -5.1486 119.4319 Makassar|望加锡|South Sulawesi|南苏拉威西|th:มากัสซาร์|@id:Sulawesi Selatan|@ms:Sulawesi Selatan
ID -2.5330 140.7170 Jayapura|查亚普拉|Papua|巴布亚
CN 39.9075 116.3972 Beijing|北京|Beijing|北京市|th:ปักกิ่ง|vi:Bắc Kinh|km:ប៉េកាំង
CN 31.2222 121.4581 Shanghai|上海|Shanghai|上海市|th:เซี่ยงไฮ้|vi:Thượng Hải|km:សៀងហៃ
CN 23.1167 113.2500 Guangzhou|广州|Guangdong|广东省|th:กวางโจว|vi:Quảng Châu
CN 22.5455 114.0683 Shenzhen|深圳|Guangdong|广东省|th:เซินเจิ้น|vi:Thâm Quyến
CN 29.5603 106.5577 Chongqing|重庆|Chongqing|重庆市|th:ฉงชิ่ง|vi:Trùng Khánh
CN 30.6667 104.0667 Chengdu|成都|Sichuan|四川省|th:เฉิงตู|vi:Thành Đô
CN 30.2937 120.1614 Hangzhou|杭州|Zhejiang|浙江省|th:หางโจว|vi:Hàng Châu
CN 32.0617 118.7778 Nanjing|南京|Jiangsu|江苏省|th:หนานจิง|vi:Nam Kinh
CN 30.5833 114.2667 Wuhan|武汉|Hubei|湖北省|th:อู่ฮั่น|vi:Vũ Hán
CN 34.2583 108.9286 Xi'an|西安|Shaanxi|陕西省|th:ซีอาน|vi:Tây An
CN 24.4798 118.0894 Xiamen|厦门|Fujian|福建省|th:เซี่ยเหมิน|vi:Hạ Môn
CN 25.0389 102.7183 Kunming|昆明|Yunnan|云南省|th:คุนหมิง|vi:Côn Minh
CN 22.8167 108.3167 Nanning|南宁|Guangxi|广西壮族自治区|th:หนานหนิง|vi:Nam Ninh
CN 45.7500 126.6500 Harbin|哈尔滨|Heilongjiang|黑龙江省|th:ฮาร์บิน
CN 43.8010  87.6005 Urumqi|乌鲁木齐|Xinjiang|新疆维吾尔自治区
HK 22.2783 114.1747 Hong Kong|香港|Hong Kong|香港|th:ฮ่องกง|vi:Hồng Kông|km:ហុងកុង
MO 22.2006 113.5461 Macau|澳门|Macau|澳门|th:มาเก๊า|vi:Ma Cao|km:ម៉ាកាវ
TW 25.0478 121.5319 Taipei|台北|Taipei|台北市|th:ไทเป|vi:Đài Bắc|km:តៃប៉ិ
PH 14.6042 120.9822 Manila|马尼拉|Metro Manila|马尼拉大都会|th:มะนิลา
LA 17.9667 102.6000 Vientiane|万象|Vientiane Prefecture|万象市|th:เวียงจันทน์|vi:Viêng Chăn
MM 16.8053  96.1561 Yangon|仰光|Yangon|仰光省|th:ย่างกุ้ง
BN  4.8903 114.9401 Bandar Seri Begawan|斯里巴加湾市|Brunei-Muara|文莱-摩拉区|th:บันดาร์เซอรีเบอกาวัน
`;

const readNames = (entries: string[]): Record<string, string> =>
  Object.fromEntries(entries.map((entry) => entry.replace('@', '').split(/:(.*)/)));

/** Languages whose readers would trip over a region written in Latin letters. */
const OTHER_SCRIPTS: PlaceLanguage[] = ['th', 'km'];

/**
 * Without the trim, the line breaks at both ends of the text would each become a place without a
 * name or coordinates.
 */
const PLACES: Place[] = CITIES.trim()
  .split('\n')
  .map((line) => {
    // Any number of blanks may pad the columns before the coordinates, but exactly one stands
    // before the names. A line in another shape isn't refused, it yields an empty place.
    const [, countryCode = '', latitude, longitude, texts = ''] =
      line.match(/^(..) +(\S+) +(\S+) (.+)$/) ?? [];
    // The first four texts go by position, the rest by their prefix, so those may come in any
    // order.
    const [en = '', zh, regionEn = '', regionZh, ...others] = texts.split('|');
    const names = readNames(others.filter((other) => !other.startsWith('@')));
    const region = {
      ...readNames(others.filter((other) => other.startsWith('@'))),
      en: regionEn,
      zh: regionZh,
    };
    // "Ho Chi Minh City" gets the id "ho-chi-minh-city", so English names must differ within the
    // list. A region named like its city, such as Bangkok, borrows the city's translations, and
    // what is written for the region itself wins: Beijing's region stays 北京市, not 北京.
    return {
      id: en.toLowerCase().replace(/[^a-z]+/g, '-'),
      names: { en, zh, ...names },
      regions: regionEn === en ? { ...names, ...region } : region,
      countryCode,
      latitude: Number(latitude),
      longitude: Number(longitude),
    };
  });

/** The towns of the world that have no entry above. Only America's states are known by their letters. */
const findOthers = (wanted: string): Place[] =>
  findTowns(
    wanted,
    (country, name) =>
      !PLACES.some(
        ({ countryCode, names }) =>
          countryCode === country && Object.values(names).some((known) => plain(known) === name),
      ),
  ).map(({ cityId, name, country, adminCode, loc, local }) => {
    // The coordinates come with the longitude first, the other way round than in the list above.
    const [longitude = 0, latitude = 0] = loc.coordinates;
    // Without a region the label is just the town and its country, as in "Can Tho, Vietnam".
    const regions = country === 'US' ? { en: adminCode } : {};
    // Only the first local name is shown. The further ones serve to find the town.
    const names = { en: name, ...(local && { [local.language]: local.names[0] }) };
    return { id: String(cityId), names, regions, countryCode: country, latitude, longitude };
  });

/** Finds places by the start of any of their names, then of their region's, written in the language asked for. */
export function findPlaces(query: string, language: PlaceLanguage) {
  // The trim is needed because `plain` only takes out blanks between letters, so "hanoi " would
  // find nothing. A query of nothing but blanks matches every name.
  const wanted = plain(query.trim());
  // The short style gives "US" where the long one gives "United States".
  const countries = new Intl.DisplayNames(language, { type: 'region', style: 'short' });
  const isWanted = (texts: Place['regions']) =>
    Object.values(texts).some((text) => plain(text).startsWith(wanted));
  const byName = PLACES.filter(({ names }) => isWanted(names));
  // Bangkok matches by its name and by its region, and would be listed twice without the first
  // condition. "penang" finds George Town only here.
  const byRegion = PLACES.filter((place) => !byName.includes(place) && isWanted(place.regions));
  return [...byName, ...byRegion, ...findOthers(wanted)].map(({ names, regions, countryCode, ...place }) => {
    const name = names[language] ?? names.en;
    // Johor has no Thai name, so a Thai reader sees Johor Bahru without its region, while a
    // Vietnamese reader sees "Johor".
    const admin1 = regions[language] ?? (OTHER_SCRIPTS.includes(language) ? null : (regions.en ?? null));
    const country = countries.of(countryCode) ?? countryCode;
    // The set drops repeated parts: Singapore is city, region and country at once and is written
    // once. The filter drops a missing region.
    const label = [...new Set([name, admin1, country])].filter(Boolean).join(', ');
    // The zone follows the position, not the country: Hanoi gets Asia/Bangkok, but Can Tho gets
    // Asia/Ho_Chi_Minh.
    const timezone = findZone(place.latitude, place.longitude);
    return { ...place, name, admin1, country, countryCode, label, timezone };
  });
}

/** A place chosen in the app comes without its time zone. */
export const withTimezone = (place: UserProfileLocation): UserProfileLocation => {
  const { latitude, longitude } = place;
  // Compared with undefined because 0 is a valid latitude and longitude. With either one missing,
  // a place without a zone stays without.
  const isKnown = latitude !== undefined && longitude !== undefined;
  return { ...place, timezone: place.timezone ?? (isKnown ? findZone(latitude, longitude) : undefined) };
};

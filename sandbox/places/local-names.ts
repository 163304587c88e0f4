/*
 * Supplies names in Thai, Khmer and Chinese for towns that the large data set is searched for,
 * written as compact text by country. `readLocalNames` parses that text into a map from country
 * and town to the names, which the reader of the towns attaches to each town it matches. Each
 * country has one language here, so Malaysian towns get Chinese names.
 */
import type { LocationSearchLanguage as PlaceLanguage } from '@orlavo/shared-types/profile';

/**
 * By country: its language, and what the capitals of its provinces are called in it, and large towns of China.
 * Further names are what people say, or that of a province that has one of its own.
 */
const LOCAL_NAMES: Record<string, [PlaceLanguage, string]> = {
  TH: [
    'th',
    `Amnat Charoen=อำนาจเจริญ, Ang Thong=อ่างทอง, Bueng Kan=บึงกาฬ, Buri Ram=บุรีรัมย์,
Chachoengsao=ฉะเชิงเทรา/แปดริ้ว, Chai Nat=ชัยนาท, Chaiyaphum=ชัยภูมิ, Chanthaburi=จันทบุรี,
Chiang Rai=เชียงราย, Chon Buri=ชลบุรี, Chumphon=ชุมพร, Kalasin=กาฬสินธุ์, Kamphaeng Phet=กำแพงเพชร,
Kanchanaburi=กาญจนบุรี, Krabi=กระบี่, Lampang=ลำปาง, Lamphun=ลำพูน, Loei=เลย, Lop Buri=ลพบุรี,
Mae Hong Son=แม่ฮ่องสอน, Maha Sarakham=มหาสารคาม, Mueang Nonthaburi=นนทบุรี/Nonthaburi,
Mukdahan=มุกดาหาร, Nakhon Nayok=นครนายก, Nakhon Pathom=นครปฐม, Nakhon Phanom=นครพนม,
Nakhon Ratchasima=นครราชสีมา/โคราช/Korat, Nakhon Sawan=นครสวรรค์, Nakhon Si Thammarat=นครศรีธรรมราช,
Nan=น่าน, Narathiwat=นราธิวาส, Nong Bua Lamphu=หนองบัวลำภู, Nong Khai=หนองคาย, Pathum Thani=ปทุมธานี,
Pattani=ปัตตานี, Phang Nga=พังงา, Phatthalung=พัทลุง, Phayao=พะเยา, Phetchabun=เพชรบูรณ์,
Phetchaburi=เพชรบุรี, Phichit=พิจิตร, Phitsanulok=พิษณุโลก,
Phra Nakhon Si Ayutthaya=พระนครศรีอยุธยา/อยุธยา/Ayutthaya, Phrae=แพร่, Prachin Buri=ปราจีนบุรี,
Prachuap Khiri Khan=ประจวบคีรีขันธ์, Ranong=ระนอง, Ratchaburi=ราชบุรี, Rayong=ระยอง, Roi Et=ร้อยเอ็ด,
Sa Kaeo=สระแก้ว, Sakon Nakhon=สกลนคร, Samut Prakan=สมุทรปราการ, Samut Sakhon=สมุทรสาคร,
Samut Songkhram=สมุทรสงคราม, Saraburi=สระบุรี, Satun=สตูล, Si Sa Ket=ศรีสะเกษ, Sing Buri=สิงห์บุรี,
Songkhla=สงขลา, Sukhothai=สุโขทัย, Suphan Buri=สุพรรณบุรี, Surat Thani=สุราษฎร์ธานี, Surin=สุรินทร์,
Tak=ตาก, Trang=ตรัง, Trat=ตราด, Ubon Ratchathani=อุบลราชธานี, Udon Thani=อุดรธานี,
Uthai Thani=อุทัยธานี, Uttaradit=อุตรดิตถ์, Yala=ยะลา, Yasothon=ยโสธร`,
  ],
  KH: [
    'km',
    `Banlung=បានលុង/រតនគិរី, Kampong Cham=កំពង់ចាម, Kampong Chhnang=កំពង់ឆ្នាំង, Kampong Speu=កំពង់ស្ពឺ,
Kampong Thom=កំពង់ធំ, Kampot=កំពត, Koh Kong=កោះកុង, Kratié=ក្រចេះ, Krong Kep=កែប/Kep, Pailin=ប៉ៃលិន,
Prey Veng=ព្រៃវែង, Pursat=ពោធិ៍សាត់, Samraong=សំរោង/ឧត្តរមានជ័យ, Sen Monorom=សែនមនោរម្យ/មណ្ឌលគិរី,
Sisophon=សិរីសោភ័ណ/បន្ទាយមានជ័យ, Stung Treng=ស្ទឹងត្រែង, Suong=សួង/ត្បូងឃ្មុំ, Svay Rieng=ស្វាយរៀង,
Ta Khmau=តាខ្មៅ/កណ្តាល, Takeo=តាកែវ, Tbeng Meanchey=ត្បែងមានជ័យ/ព្រះវិហារ`,
  ],
  MY: [
    'zh',
    `Alor Setar=亚罗士打, Kangar=加央, Kota Bharu=哥打巴鲁/哥打峇鲁, Kuala Terengganu=瓜拉登嘉楼/瓜拉丁加奴, Kuantan=关丹,
Putrajaya=布城, Seremban=芙蓉`,
  ],
  CN: [
    'zh',
    `Tianjin=天津, Shijiazhuang=石家庄, Taiyuan=太原, Hohhot=呼和浩特, Shenyang=沈阳, Changchun=长春, Hefei=合肥,
Fuzhou=福州, Nanchang=南昌, Jinan=济南, Zhengzhou=郑州, Changsha=长沙, Haikou=海口, Guiyang=贵阳, Lhasa=拉萨,
Lanzhou=兰州, Xining=西宁, Yinchuan=银川, Suzhou=苏州, Dalian=大连, Qingdao=青岛, Ningbo=宁波, Dongguan=东莞,
Foshan=佛山, Wuxi=无锡, Wenzhou=温州, Quanzhou=泉州, Shantou=汕头, Zhuhai=珠海, Huizhou=惠州, Jiangmen=江门,
Zhanjiang=湛江, Maoming=茂名, Zhaoqing=肇庆, Meizhou=梅州, Chaozhou=潮州, Jieyang=揭阳, Changzhou=常州, Nantong=南通,
Xuzhou=徐州, Yangzhou=扬州, Yantai=烟台, Weifang=潍坊, Zibo=淄博, Linyi=临沂, Jining=济宁, Tai’an=泰安, Weihai=威海,
Luoyang=洛阳, Kaifeng=开封, Nanyang=南阳, Tangshan=唐山, Baoding=保定, Handan=邯郸, Datong=大同, Baotou=包头,
Anshan=鞍山, Fushun=抚顺, Jilin=吉林, Daqing=大庆, Qiqihar=齐齐哈尔, Jiaxing=嘉兴, Huzhou=湖州, Shaoxing=绍兴,
Jinhua=金华, Taizhou=泰州, Wuhu=芜湖, Bengbu=蚌埠, Zhangzhou=漳州, Putian=莆田, Longyan=龙岩, Ganzhou=赣州,
Jiujiang=九江, Yichang=宜昌, Xiangyang=襄阳, Jingzhou=荆州, Zhuzhou=株洲, Xiangtan=湘潭, Hengyang=衡阳, Yueyang=岳阳,
Changde=常德, Guilin=桂林, Liuzhou=柳州, Beihai=北海, Wuzhou=梧州, Sanya=三亚, Mianyang=绵阳, Leshan=乐山, Yibin=宜宾,
Nanchong=南充, Zunyi=遵义, Dali=大理, Lijiang=丽江, Baoji=宝鸡, Xianyang=咸阳`,
  ],
};

/**
 * The order of `names` matters: the first is what a reader of `language` sees in a label, and all
 * of them can be searched for. That is why a nickname such as โคราช, or a Latin spelling such as
 * Korat, stands after the official name.
 */
export interface LocalNames {
  language: PlaceLanguage;
  names: string[];
}

/**
 * Builds a new map on each call. The reader of the towns deletes an entry once it has given it to
 * the largest town of that name, so a map shared between readings would come back emptied. Entries
 * are parted by a comma and blanks, line breaks included, so a comma can't be part of a name.
 */
export const readLocalNames = () =>
  new Map(
    Object.entries(LOCAL_NAMES).flatMap(([country, [language, towns]]) =>
      towns.split(/,\s+/).map((entry): [string, LocalNames] => {
        // "Nakhon Ratchasima=นครราชสีมา/โคราช/Korat" gives the town, then three names parted by
        // slashes.
        const [name, names = ''] = entry.split('=');
        // The key, such as "TH Chon Buri", is looked up exactly, with no folding of accents or
        // capitals. The town must therefore be spelled as in the data set, down to the é of Kratié
        // and the curly apostrophe of Tai’an, or its names are never attached.
        return [`${country} ${name}`, { language, names: names.split('/') }];
      }),
    ),
  );

/*
 * Builds the lookup table of food and drink names once, when the module loads. `readNames` cuts
 * the text into rows and each row at its bars: the first cell becomes the key, the rest a list of
 * names found by position. `luckyNameIn` later takes this table, a key and a language, and picks
 * the cell through its column numbers. English has no column, because the key itself is turned
 * into the English name.
 */
import { readNames } from './names';

/**
 * After the key come simplified Chinese, traditional Chinese, Malay, Indonesian, Thai, Vietnamese
 * and Khmer, in that order. For `potato`, `zh-cn` reads cell 0, 土豆, and `zh-tw` cell 1, 馬鈴薯, so
 * the two Chinese cells can differ in wording, not just script. A cell left out in the middle
 * shifts every later language; an empty one keeps the places and falls back to English. Keys must
 * not repeat, since the last row would win. Spaces beside a bar become part of the text. Renaming
 * a key also changes its English name: `almond-drink` gives "Almond drink".
 */
export const luckyFoodNames = readNames(`
almond-drink|杏仁露|杏仁露|Susu badam|Susu almon|นมอัลมอนด์|Sữa hạnh nhân|ទឹកអាល់ម៉ុន
almonds|杏仁|杏仁|Badam|Almon|อัลมอนด์|Hạnh nhân|គ្រាប់អាល់ម៉ុន
black-bean-congee|黑豆粥|黑豆粥|Bubur kacang hitam|Bubur kacang hitam|โจ๊กถั่วดำ|Cháo đậu đen|បបរសណ្ដែកខ្មៅ
black-beans|黑豆|黑豆|Kacang hitam|Kacang hitam|ถั่วดำ|Đậu đen|សណ្ដែកខ្មៅ
black-fungus|黑木耳|黑木耳|Cendawan hitam|Jamur kuping|เห็ดหูหนูดำ|Mộc nhĩ|ផ្សិតត្រចៀកកណ្ដុរ
black-fungus-pork-stir-fry|木耳炒肉|木耳炒肉|Babi goreng cendawan|Tumis babi jamur kuping|หมูผัดเห็ดหูหนู|Thịt xào mộc nhĩ|ឆាសាច់ជ្រូកផ្សិតខ្មៅ
black-rice|黑米|黑米|Beras hitam|Beras hitam|ข้าวสีนิล|Gạo đen|អង្ករខ្មៅ
black-rice-red-date-congee|黑米红枣粥|黑米紅棗粥|Bubur beras hitam|Bubur beras hitam|โจ๊กข้าวดำพุทราจีน|Cháo gạo đen táo đỏ|បបរអង្ករខ្មៅពុទ្រា
black-sesame|黑芝麻|黑芝麻|Bijan hitam|Wijen hitam|งาดำ|Mè đen|ល្ងខ្មៅ
black-sesame-paste|黑芝麻糊|黑芝麻糊|Bubur bijan hitam|Bubur wijen hitam|ซุปงาดำ|Chè mè đen|បង្អែមល្ងខ្មៅ
black-sesame-rice-balls|黑芝麻汤圆|黑芝麻湯圓|Bebola pulut bijan|Ronde wijen hitam|บัวลอยงาดำ|Trôi nước mè đen|បាញ់ចានឿកល្ងខ្មៅ
broccoli|西兰花|西蘭花|Brokoli|Brokoli|บรอกโคลี|Súp lơ xanh|ផ្កាខាត់ណាខៀវ
broccoli-shrimp-stir-fry|西兰花炒虾仁|西蘭花炒蝦仁|Brokoli goreng udang|Tumis brokoli udang|บรอกโคลีผัดกุ้ง|Súp lơ xào tôm|ឆាផ្កាខាត់ណាបង្គា
brown-sugar|红糖|紅糖|Gula perang|Gula merah|น้ำตาลทรายแดง|Đường nâu|ស្ករក្រហម
brown-sugar-sponge-cake|红糖发糕|紅糖發糕|Apam gula perang|Bolu gula merah|ขนมถ้วยฟูน้ำตาลแดง|Bánh bò đường nâu|នំអាកោស្ករក្រហម
brown-sugar-steamed-buns|红糖馒头|紅糖饅頭|Pau gula perang|Mantau gula merah|หมั่นโถวน้ำตาลแดง|Màn thầu đường nâu|នំប៉ាវស្ករក្រហម
carrot|胡萝卜|胡蘿蔔|Lobak merah|Wortel|แครอท|Cà rốt|ការ៉ុត
carrot-beef-brisket-stew|胡萝卜炖牛腩|胡蘿蔔燉牛腩|Stew daging lobak merah|Semur sapi wortel|เนื้อตุ๋นแครอท|Bò hầm cà rốt|ខគោការ៉ុត
celery|芹菜|芹菜|Saderi|Seledri|ขึ้นฉ่าย|Cần tây|គិនឆាយ
celery-dried-tofu-stir-fry|芹菜炒香干|芹菜炒豆乾|Saderi goreng tauhu|Tumis seledri tahu|ขึ้นฉ่ายผัดเต้าหู้|Cần tây xào đậu khô|ឆាគិនឆាយតៅហ៊ូ
celery-juice|芹菜汁|芹菜汁|Jus saderi|Jus seledri|น้ำขึ้นฉ่าย|Nước ép cần tây|ទឹកគិនឆាយ
cherries|樱桃|櫻桃|Ceri|Ceri|เชอร์รี|Anh đào|ផ្លែឆឺរី
cherry-jam|樱桃酱|櫻桃醬|Jem ceri|Selai ceri|แยมเชอร์รี|Mứt anh đào|ដំណាប់ឆឺរី
cherry-yogurt|樱桃酸奶|櫻桃優格|Yogurt ceri|Yoghurt ceri|โยเกิร์ตเชอร์รี|Sữa chua anh đào|យ៉ាអួឆឺរី
chestnut-chicken-stew|板栗炖鸡|板栗燉雞|Stew ayam berangan|Semur ayam kastanye|ไก่ตุ๋นเกาลัด|Gà hầm hạt dẻ|ខមាន់កៅឡាក់
chestnuts|板栗|板栗|Buah berangan|Kastanye|เกาลัด|Hạt dẻ|គ្រាប់កៅឡាក់
chinese-chive-pie|韭菜盒子|韭菜盒子|Kuih kucai|Pastel kucai|ขนมกุยช่าย|Bánh hẹ|នំគូឆាយ
chinese-chives|韭菜|韭菜|Kucai|Kucai|กุยช่าย|Lá hẹ|គូឆាយ
chinese-lettuce|莴笋|萵筍|Selada cina|Selada siomak|ผักกาดหอมต้น|Rau diếp ngồng|សាឡាត់ចិន
chinese-lettuce-salad|凉拌莴笋|涼拌萵筍|Kerabu selada|Salad siomak|ยำผักกาดหอมต้น|Nộm rau diếp|ញាំសាឡាត់ចិន
chinese-yam|山药|山藥|Ubi cina|Ubi cina|ฮ่วยซัว|Củ mài|ដំឡូងចិន
chinese-yam-cake|山药糕|山藥糕|Kuih ubi cina|Kue ubi cina|ขนมฮ่วยซัว|Bánh củ mài|នំដំឡូងចិន
chinese-yam-pork-rib-soup|山药排骨汤|山藥排骨湯|Sup rusuk babi ubi|Sup iga babi ubi|ซุปซี่โครงหมูฮ่วยซัว|Canh sườn củ mài|ស៊ុបឆ្អឹងជំនីដំឡូងចិន
corn|玉米|玉米|Jagung|Jagung|ข้าวโพด|Ngô|ពោត
corn-juice|玉米汁|玉米汁|Air jagung|Jus jagung|น้ำข้าวโพด|Sữa ngô|ទឹកពោត
crispy-corn-pancake|玉米烙|玉米烙|Cucur jagung|Bakwan jagung|ข้าวโพดทอด|Bánh ngô chiên|នំពោតចៀន
dried-seaweed|紫菜|紫菜|Rumpai laut kering|Rumput laut kering|สาหร่ายแห้ง|Rong biển khô|សារ៉ាយក្រៀម
ginkgo-chicken-stew|白果炖鸡|白果燉雞|Stew ayam ginkgo|Semur ayam ginkgo|ไก่ตุ๋นแปะก๊วย|Gà hầm bạch quả|ខមាន់ប៉ិកួយ
ginkgo-nuts|白果|白果|Biji ginkgo|Biji ginkgo|แปะก๊วย|Bạch quả|គ្រាប់ប៉ិកួយ
goji-berries|枸杞|枸杞|Beri goji|Goji beri|เก๋ากี้|Kỷ tử|ផ្លែកៅគី
goji-berry-tea|枸杞茶|枸杞茶|Teh goji|Teh goji|ชาเก๋ากี้|Trà kỷ tử|តែកៅគី
green-apple|青苹果|青蘋果|Epal hijau|Apel hijau|แอปเปิลเขียว|Táo xanh|ប៉ោមខៀវ
green-apple-juice|青苹果汁|青蘋果汁|Jus epal hijau|Jus apel hijau|น้ำแอปเปิลเขียว|Nước ép táo xanh|ទឹកប៉ោមខៀវ
green-pea-puree|青豆泥|青豆泥|Puri kacang pis|Pure kacang polong|ถั่วลันเตาบด|Đậu Hà Lan nghiền|សណ្ដែកបារាំងកិន
green-peas|青豆|青豆|Kacang pis|Kacang polong|ถั่วลันเตา|Đậu Hà Lan|សណ្ដែកបារាំង
kelp|海带|海帶|Kelp|Kombu|สาหร่ายคอมบุ|Tảo bẹ|សារ៉ាយសមុទ្រ
kelp-pork-rib-stew|海带炖排骨|海帶燉排骨|Stew rusuk babi kelp|Semur iga babi kombu|ซี่โครงหมูตุ๋นสาหร่าย|Sườn hầm tảo bẹ|ខឆ្អឹងជំនីសារ៉ាយ
kelp-tofu-soup|海带豆腐汤|海帶豆腐湯|Sup tauhu kelp|Sup tahu kombu|ซุปเต้าหู้สาหร่าย|Canh tảo bẹ đậu phụ|ស៊ុបតៅហ៊ូសារ៉ាយ
kiwi|猕猴桃|奇異果|Buah kiwi|Buah kiwi|กีวี|Quả kiwi|ផ្លែគីវី
kiwi-juice|猕猴桃汁|奇異果汁|Jus kiwi|Jus kiwi|น้ำกีวี|Nước ép kiwi|ទឹកគីវី
lamb|羊肉|羊肉|Daging biri-biri|Daging domba|เนื้อแกะ|Thịt cừu|សាច់ចៀម
lamb-bread-soup|羊肉泡馍|羊肉泡饃|Sup kambing roti|Sup domba roti|ซุปเนื้อแกะใส่แป้ง|Súp cừu bánh mì|ស៊ុបចៀមនំប៉័ង
lily-bulb-congee|百合粥|百合粥|Bubur umbi lili|Bubur umbi lili|โจ๊กแปะฮะ|Cháo bách hợp|បបរមើមលីលី
lily-bulbs|百合|百合|Umbi lili|Umbi lili|แปะฮะ|Củ bách hợp|មើមលីលី
longan|桂圆|桂圓|Mata kucing|Lengkeng|ลำไย|Nhãn|មៀន
longan-lotus-seed-soup|桂圆莲子汤|桂圓蓮子湯|Sup longan teratai|Sup lengkeng teratai|ลำไยต้มเม็ดบัว|Chè sen long nhãn|បង្អែមមៀនគ្រាប់ឈូក
lotus-root|莲藕|蓮藕|Akar teratai|Akar teratai|รากบัว|Củ sen|មើមឈូក
mashed-potatoes|土豆泥|馬鈴薯泥|Kentang lenyek|Kentang tumbuk|มันบด|Khoai tây nghiền|ដំឡូងបារាំងកិន
milk|牛奶|牛奶|Susu|Susu|นม|Sữa|ទឹកដោះគោ
milk-steamed-egg-custard|牛奶炖蛋|牛奶燉蛋|Kastard susu|Puding telur susu|ไข่ตุ๋นนมสด|Trứng hấp sữa|សង់ខ្យាទឹកដោះគោ
millet|小米|小米|Sekoi|Jewawut|ข้าวฟ่าง|Hạt kê|ស្រូវមីយេ
millet-congee|小米粥|小米粥|Bubur sekoi|Bubur jewawut|โจ๊กข้าวฟ่าง|Cháo kê|បបរមីយេ
mulberry-wine|桑葚酒|桑葚酒|Wain mulberi|Anggur murbei|ไวน์หม่อน|Rượu dâu tằm|ស្រាផ្លែមន
mung-bean-sprouts|绿豆芽|綠豆芽|Tauge|Taoge|ถั่วงอก|Giá đỗ|សណ្ដែកបណ្ដុះ
oat-flakes|燕麦片|燕麥片|Emping oat|Havermut|ข้าวโอ๊ต|Yến mạch|ស្រូវអូត
oyster-omelet|蚝仔煎|蚵仔煎|Telur dadar tiram|Dadar tiram|หอยทอด|Trứng chiên hàu|ពងទាចៀនងាវ
oysters|生蚝|生蠔|Tiram|Tiram|หอยนางรม|Hàu|អយស្ទ័រ
pear|雪梨|雪梨|Buah pir|Buah pir|สาลี่|Quả lê|ផ្លែសារី
pear-syrup|秋梨膏|秋梨膏|Sirap pir|Sirop pir|น้ำเชื่อมสาลี่|Siro lê|ទឹកស៊ីរ៉ូសារី
potato|土豆|馬鈴薯|Kentang|Kentang|มันฝรั่ง|Khoai tây|ដំឡូងបារាំង
potato-beef-stew|土豆炖牛肉|馬鈴薯燉牛肉|Stew daging kentang|Semur sapi kentang|เนื้อตุ๋นมันฝรั่ง|Bò hầm khoai tây|ខគោដំឡូង
pumpkin|南瓜|南瓜|Labu|Labu|ฟักทอง|Bí đỏ|ល្ពៅ
pumpkin-cakes|南瓜饼|南瓜餅|Kuih labu|Kue labu|ขนมฟักทอง|Bánh bí đỏ|នំល្ពៅ
pumpkin-congee|南瓜粥|南瓜粥|Bubur labu|Bubur labu|โจ๊กฟักทอง|Cháo bí đỏ|បបរល្ពៅ
red-bean-job-tears-congee|红豆薏米粥|紅豆薏仁粥|Bubur kacang merah|Bubur kacang merah|โจ๊กถั่วแดงลูกเดือย|Cháo đậu đỏ ý dĩ|បបរសណ្ដែកក្រហម
red-bean-paste|红豆沙|紅豆沙|Pes kacang merah|Pasta kacang merah|ถั่วแดงกวน|Chè đậu đỏ|សណ្ដែកក្រហមកូរ
red-beans|红豆|紅豆|Kacang merah|Kacang merah|ถั่วแดง|Đậu đỏ|សណ្ដែកក្រហម
red-date-cake|红枣糕|紅棗糕|Kek kurma merah|Kue angco|เค้กพุทราจีน|Bánh táo đỏ|នំពុទ្រាក្រហម
red-date-goji-tea|红枣枸杞茶|紅棗枸杞茶|Teh kurma merah|Teh angco goji|ชาพุทราเก๋ากี้|Trà táo đỏ kỷ tử|តែពុទ្រាកៅគី
red-dates|红枣|紅棗|Kurma merah|Angco|พุทราจีน|Táo đỏ|ពុទ្រាក្រហម
red-wine-beef-stew|红酒炖牛肉|紅酒燉牛肉|Stew daging wain merah|Semur sapi anggur merah|เนื้อตุ๋นไวน์แดง|Bò sốt vang|ខគោស្រាក្រហម
seaweed-rice-rolls|紫菜包饭|紫菜包飯|Nasi gulung rumpai laut|Nasi gulung nori|ข้าวห่อสาหร่าย|Cơm cuộn rong biển|បាយរុំសារ៉ាយ
seaweed-soup|紫菜汤|紫菜湯|Sup rumpai laut|Sup rumput laut|ซุปสาหร่าย|Canh rong biển|ស៊ុបសារ៉ាយ
shredded-kelp|海带丝|海帶絲|Kelp hiris|Kombu iris|สาหร่ายเส้น|Tảo bẹ thái sợi|សារ៉ាយសរសៃ
silkie-chicken|乌鸡|烏雞|Ayam hitam|Ayam hitam|ไก่ดำ|Gà ác|មាន់ខ្មៅ
silkie-chicken-soup|乌鸡汤|烏雞湯|Sup ayam hitam|Sup ayam hitam|ซุปไก่ดำ|Canh gà ác|ស៊ុបមាន់ខ្មៅ
soy-milk|豆浆|豆漿|Susu soya|Susu kedelai|น้ำเต้าหู้|Sữa đậu nành|ទឹកសណ្ដែក
soybean-pork-trotter-stew|黄豆炖猪蹄|黃豆燉豬腳|Stew kaki babi soya|Semur kaki babi kedelai|ขาหมูตุ๋นถั่วเหลือง|Giò heo hầm đậu nành|ខជើងជ្រូកសណ្ដែក
soybeans|黄豆|黃豆|Kacang soya|Kedelai|ถั่วเหลือง|Đậu nành|សណ្ដែកសៀង
spinach|菠菜|菠菜|Bayam|Bayam|ปวยเล้ง|Cải bó xôi|ស្ពៃពួយឡេង
spinach-egg-drop-soup|菠菜蛋花汤|菠菜蛋花湯|Sup bayam telur|Sup bayam telur|แกงจืดปวยเล้งไข่|Canh bó xôi trứng|ស៊ុបពួយឡេងពងមាន់
spinach-noodles|菠菜面|菠菜麵|Mi bayam|Mi bayam|บะหมี่หยก|Mì cải bó xôi|មីពួយឡេង
spring-rolls|春卷|春捲|Popia|Lumpia|ปอเปี๊ยะ|Chả giò|ចៃយ៉
sugarcane|甘蔗|甘蔗|Tebu|Tebu|อ้อย|Mía|អំពៅ
sweet-potato|红薯|地瓜|Ubi keledek|Ubi jalar|มันเทศ|Khoai lang|ដំឡូងជ្វា
sweet-potato-congee|红薯粥|地瓜粥|Bubur keledek|Bubur ubi jalar|ข้าวต้มมันเทศ|Cháo khoai lang|បបរដំឡូងជ្វា
tofu|豆腐|豆腐|Tauhu|Tahu|เต้าหู้|Đậu phụ|តៅហ៊ូ
tofu-pudding|豆花|豆花|Tau fu fah|Kembang tahu|เต้าฮวย|Tào phớ|តៅហួយ
tomato|番茄|番茄|Buah tomato|Tomat|มะเขือเทศ|Cà chua|ប៉េងប៉ោះ
tomato-beef-brisket-stew|番茄炖牛腩|番茄燉牛腩|Stew daging tomato|Semur sapi tomat|เนื้อตุ๋นมะเขือเทศ|Bò hầm cà chua|ខគោប៉េងប៉ោះ
tomato-scrambled-eggs|番茄炒蛋|番茄炒蛋|Telur goreng tomato|Orak-arik tomat|ไข่ผัดมะเขือเทศ|Trứng xào cà chua|ឆាពងមាន់ប៉េងប៉ោះ
tremella|银耳|銀耳|Cendawan salji|Jamur salju|เห็ดหูหนูขาว|Nấm tuyết|ផ្សិតស
tremella-lotus-seed-soup|银耳莲子羹|銀耳蓮子羹|Sup cendawan teratai|Sup jamur teratai|เห็ดหูหนูขาวเม็ดบัว|Chè nấm tuyết hạt sen|បង្អែមផ្សិតសគ្រាប់ឈូក
tremella-sweet-soup|银耳羹|銀耳羹|Sup cendawan salji|Sup jamur salju|เห็ดหูหนูขาวต้มน้ำตาล|Chè nấm tuyết|បង្អែមផ្សិតស
water-chestnuts|荸荠|荸薺|Sengkuang cina|Kastanye air|แห้ว|Củ năng|មើមភ្លង់
white-radish|白萝卜|白蘿蔔|Lobak putih|Lobak putih|หัวไชเท้า|Củ cải trắng|ឆៃថាវ
white-radish-juice|白萝卜汁|白蘿蔔汁|Jus lobak putih|Jus lobak|น้ำหัวไชเท้า|Nước ép củ cải|ទឹកឆៃថាវ
white-radish-pork-rib-stew|白萝卜炖排骨|白蘿蔔燉排骨|Stew rusuk babi lobak|Semur iga babi lobak|ซี่โครงหมูตุ๋นไชเท้า|Sườn hầm củ cải|ស្ងោរឆ្អឹងជំនីឆៃថាវ
white-sesame|白芝麻|白芝麻|Bijan putih|Wijen putih|งาขาว|Mè trắng|ល្ងស
yellow-millet|黄米|黃米|Sekoi kuning|Jewawut kuning|ข้าวฟ่างเหลือง|Kê vàng|មីយេលឿង
yellow-millet-rice|黄米饭|黃米飯|Nasi sekoi|Nasi jewawut|ข้าวหุงข้าวฟ่าง|Cơm kê vàng|បាយមីយេ
`);

/*
 * Builds the jewelry table in the same way as the foods, as a separate map, so a caller of
 * `luckyNameIn` must pass the one its key belongs to.
 */
import { readNames } from './names';

/**
 * Each row needs its key and seven names in the column order of `./names`. For `sapphire`, `vi`
 * reads cell 5, "Lam ngọc". The type allows any string as a key, so the compiler does not catch a
 * misspelt one; the lookup then returns that key as words. Only the first letter is raised:
 * `tiger-eye` becomes "Tiger eye".
 */
export const luckyJewelryNames = readNames(`
agate|玛瑙|瑪瑙|Batu akik|Batu akik|หินอาเกต|Mã não|ថ្មអាហ្គេត
amber|琥珀|琥珀|Ambar|Batu ambar|อำพัน|Hổ phách|ថ្មអំពែរ
amethyst|紫水晶|紫水晶|Kecubung|Kecubung|อเมทิสต์|Thạch anh tím|ត្បូងស្វាយ
aquamarine|海蓝宝|海藍寶|Akuamarin|Akuamarin|อความารีน|Ngọc hải lam|ត្បូងទឹកសមុទ្រ
citrine|黄水晶|黃水晶|Sitrin|Sitrin|ซิทริน|Thạch anh vàng|ត្បូងលឿង
clear-quartz|白水晶|白水晶|Kuarza jernih|Kuarsa bening|ควอตซ์ใส|Thạch anh trắng|ថ្មកែវថ្លា
emerald|祖母绿|祖母綠|Zamrud|Zamrud|มรกต|Ngọc lục bảo|ត្បូងមរកត
garnet|石榴石|石榴石|Batu garnet|Batu garnet|โกเมน|Ngọc hồng lựu|ត្បូងគ្រាប់ទទឹម
gold-ring|金戒指|金戒指|Cincin emas|Cincin emas|แหวนทอง|Nhẫn vàng|ចិញ្ចៀនមាស
hetian-jade|和田玉|和田玉|Jed Hetian|Giok Hetian|หยกเหอเถียน|Ngọc Hòa Điền|ថ្មយក់ស
jade|翡翠|翡翠|Jed|Giok|หยก|Ngọc bích|ថ្មយក់
lapis-lazuli|青金石|青金石|Lazuardi|Lazuardi|ลาพิสลาซูลี|Ngọc lưu ly|ថ្មខៀវចាស់
moonstone|月光石|月光石|Batu bulan|Biduri bulan|มุกดาหาร|Đá mặt trăng|ត្បូងព្រះចន្ទ
obsidian|黑曜石|黑曜石|Obsidian|Obsidian|ออบซิเดียน|Hắc diện thạch|ថ្មកែវខ្មៅ
pearl|珍珠|珍珠|Mutiara|Mutiara|ไข่มุก|Ngọc trai|គុជខ្យង
rose-quartz|粉水晶|粉水晶|Kuarza mawar|Kuarsa mawar|โรสควอตซ์|Thạch anh hồng|ថ្មកែវផ្កាឈូក
ruby|红宝石|紅寶石|Delima|Mirah delima|ทับทิม|Hồng ngọc|ត្បូងទទឹម
sandalwood-beads|檀木手串|檀木手串|Manik cendana|Gelang cendana|ลูกปัดไม้จันทน์|Vòng đàn hương|អង្កាំឈើច័ន្ទន៍
sapphire|蓝宝石|藍寶石|Nilam|Safir|ไพลิน|Lam ngọc|ត្បូងកណ្ដៀង
silver-bracelet|银手镯|銀手鐲|Gelang perak|Gelang perak|กำไลเงิน|Vòng bạc|កងដៃប្រាក់
tiger-eye|虎眼石|虎眼石|Mata harimau|Mata harimau|พลอยตาเสือ|Đá mắt hổ|ថ្មភ្នែកខ្លា
turquoise|绿松石|綠松石|Firus|Pirus|เทอร์ควอยซ์|Ngọc lam|ថ្មខៀវបៃតង
`);

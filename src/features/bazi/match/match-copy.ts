/*
 * Supplies the fixed wording of the match view and the five families into which ten-god names are
 * sorted. Each label is a row of seven texts in one shared language order, from which the view
 * model picks by locale. A family also carries its bar colour and a pattern of spellings, and the
 * first family whose pattern fits a name takes it. The patterns have no g flag, so a test leaves
 * no position behind that could spoil the next one.
 */
import type { Label } from '../terms/labels';

/**
 * Places three and four are Malay and Indonesian. They are often equal, but wealth is 'Wang' in
 * one and 'Uang' in the other, so both must stay. With satisfies the rows are checked while the
 * exact keys survive, so a misspelt key fails to compile where the view model looks copy up.
 */
export const MATCH_COPY = {
  emptyPair: [
    '请选择两位档案后查看合盘内容。',
    'Select two profiles to view the match.',
    'Pilih dua profil.',
    'Pilih dua profil.',
    'เลือกสองโปรไฟล์',
    'Chọn 2 hồ sơ.',
    'ជ្រើស ២ ប្រូហ្វាល់',
  ],
  emptyData: [
    '合盘数据暂未准备好。',
    'Match data is not ready.',
    'Data belum siap.',
    'Data belum siap.',
    'ข้อมูลยังไม่พร้อม',
    'Dữ liệu chưa sẵn sàng.',
    'ទិន្នន័យមិនទាន់រួច',
  ],
  wuxingCompare: ['五行对比', 'Elements', 'Unsur', 'Unsur', 'ธาตุ', 'Ngũ hành', 'ធាតុ'],
  tenGodCompare: ['十神对比', 'Ten Gods', 'Dewa', 'Dewa', 'สิบเทพ', 'Thập thần', 'ដប់ទេវ'],
  hiddenStems: ['藏干', 'Hidden', 'Tersemb.', 'Tersemb.', 'ซ่อน', 'Ẩn', 'លាក់'],
  phase: ['衰旺', 'Phase', 'Fasa', 'Fase', 'วัฏจักร', 'V/S', 'ដំណាក់'],
  naYin: ['纳音', 'Na Yin', 'Na Yin', 'Na Yin', 'น่าหยิน', 'Nạp âm', 'ណាយិន'],
  love: ['爱情', 'Love', 'Cinta', 'Cinta', 'รัก', 'Tình', 'ស្នេហា'],
  fortune: ['运势', 'Luck', 'Nasib', 'Nasib', 'ดวง', 'Vận', 'សំណាង'],
  wealth: ['财运', 'Wealth', 'Wang', 'Uang', 'เงิน', 'Tài', 'ទ្រព្យ'],
  health: ['健康', 'Health', 'Sihat', 'Sehat', 'สุขภาพ', 'Khỏe', 'សុខភាព'],
  business: ['生意', 'Biz', 'Bisnes', 'Bisnis', 'งาน', 'KD', 'អាជីវកម្ម'],
  cooperate: ['合作', 'Co-op', 'Kerja', 'Mitra', 'ร่วมมือ', 'Hợp', 'សហការ'],
  dominant: ['主导', 'High', 'Tinggi', 'Tinggi', 'เด่น', 'Cao', 'ខ្ពស់'],
  strong: ['偏旺', 'More', 'Lebih', 'Lebih', 'มาก', 'Nhiều', 'ច្រើន'],
  steady: ['平稳', 'Even', 'Stabil', 'Stabil', 'นิ่ง', 'Ổn', 'ស្មើ'],
  weak: ['偏弱', 'Low', 'Rendah', 'Rendah', 'น้อย', 'Ít', 'ទាប'],
  missing: ['缺失', 'None', 'Tiada', 'Nol', 'ไม่มี', 'Thiếu', 'ខ្វះ'],
} satisfies Record<string, Label>;

// The order settles overlaps: 伤官 holds 官, and 劫财 holds 财.
export const TEN_GOD_GROUPS: { color: string; marks: RegExp; label: Label }[] = [
  {
    color: '#FF8B89',
    marks: /比|劫|friend|rob wealth|sahabat|teman/i,
    label: ['比劫', 'Peer', 'Rakan', 'Teman', 'พวก', 'Bạn', 'មិត្ត'],
  },
  {
    color: '#A855F7',
    marks: /食|伤|eating god|hurting officer|dewa makan/i,
    label: ['食伤', 'Output', 'Luah', 'Output', 'ออก', 'Xuất', 'ចេញ'],
  },
  {
    color: '#F7C846',
    marks: /财|才|direct wealth|harta|kekayaan/i,
    label: ['财星', 'Wealth', 'Wang', 'Uang', 'ทรัพย์', 'Tài', 'ទ្រព្យ'],
  },
  {
    color: '#4675F7',
    marks: /官|杀|proper authority|seven killings|kuasa|otoritas/i,
    label: ['官杀', 'Power', 'Kuasa', 'Kuasa', 'อำนาจ', 'Quan', 'អំណាច'],
  },
  {
    color: '#3BBDE9',
    marks: /印|枭|direct resource|sumber/i,
    label: ['印星', 'Seal', 'Meterai', 'Stempel', 'ตรา', 'Ấn', 'ត្រា'],
  },
];

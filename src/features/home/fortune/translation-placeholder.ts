/** What the server writes where its translator hasn't finished. */
const PLACEHOLDERS = new Set([
  'Content is being translated.',
  'Content is being translated',
  'Kandungan sedang diterjemahkan',
  'เนื้อหากำลังแปล',
  'Menerjemah...',
  'Đang dịch...',
  'មាតិកាកំពុងបកប្រែ',
]);

/** "[Image on page 3]": what is left of a translation that went wrong. */
const PICTURE_REFERENCES = [
  /\[\s*(?:image|figure)\s+(?:on|at)\s+page\s*\d+\s*\]/i,
  /\[\s*(?:图片|圖像).*[页頁]\s*\d+\s*\]/,
  /\[\s*រូបភាព\s+នៅ\s+ទំព័រ\s*[\d០-៩]+\s*\]/,
  /\[\s*รูปภาพ\s*(?:ใน|ที่)\s*หน้า\s*[\d๐-๙]+\s*\]/,
  /\[\s*gambar\s+(?:di|pada)\s+halaman\s*\d+\s*\]/i,
  /\[\s*hình\s+ảnh\s+(?:ở|tại)\s+trang\s*\d+\s*\]/i,
];

export function containsDynamicTranslationPlaceholder(value: unknown): boolean {
  if (typeof value === 'string')
    return PLACEHOLDERS.has(value.trim()) || PICTURE_REFERENCES.some((form) => form.test(value));
  return (
    typeof value === 'object' &&
    value !== null &&
    Object.values(value).some(containsDynamicTranslationPlaceholder)
  );
}

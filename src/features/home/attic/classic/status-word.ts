/*
 * Finds the word for a score in a table: the score's range picks the row and the reader's language
 * picks the column.
 */
import { type AppLanguage, languageOf } from '@orlavo/shared-types/locales';

/** Thai readers get the English words. */
const COLUMNS: Record<AppLanguage, number> = { en: 0, th: 0, zh: 1, ms: 2, id: 3, vi: 4, km: 5 };

/**
 * Both ends belong to a range, so 60 and 65 both give Pause. The words must stand in the order
 * that COLUMNS numbers.
 */
const STATUS_WORDS: [from: number, to: number, words: string[]][] = [
  [-Infinity, 59, ['Recharge', '蓄能', 'Cas Semula', 'Isi Energi', 'Nạp năng lượng', 'សន្សំថាមពល']],
  [60, 65, ['Pause', '暂停', 'Jeda', 'Jeda', 'Tạm dừng', 'ផ្អាក']],
  [66, 70, ['Caution', '审慎', 'Waspada', 'Waspada', 'Cẩn trọng', 'ប្រុងប្រយ័ត្ន']],
  [71, 75, ['Balance', '稳健', 'Imbang', 'Seimbang', 'Cân bằng', 'ស្ថិរភាព']],
  [76, 80, ['Progress', '推进', 'Maju', 'Maju', 'Tiến triển', 'រីកចម្រើន']],
  [81, 85, ['Confidence', '自信', 'Yakin', 'Percaya Diri', 'Tự tin', 'ទំនុកចិត្ត']],
  [86, 90, ['Harvest', '收获', 'Tuai', 'Panen', 'Gặt hái', 'ប្រមូលផល']],
  [91, 95, ['Radiant', '璀璨', 'Gemilang', 'Bersinar', 'Rực rỡ', 'ភ្លឺចែងចាំង']],
  [96, 100, ['Miracle', '奇迹', 'Keajaiban', 'Keajaiban', 'Kỳ diệu', 'អព្ភូតហេតុ']],
];

/** The one word beside a score; empty for a score outside every range. */
export function resolveFortuneHeroStatusWord(score: number | string, locale: string): string {
  // Text counts by its leading digits: "72%" gives 72, and text that doesn't start with a number
  // gives an empty word.
  const value = typeof score === 'number' ? score : Number.parseInt(score, 10);
  if (!Number.isFinite(value)) return '';
  // A locale that matches no known language reads the English column.
  const column = COLUMNS[languageOf(locale) ?? 'en'];
  return STATUS_WORDS.find(([from, to]) => value >= from && value <= to)?.[2][column] ?? '';
}

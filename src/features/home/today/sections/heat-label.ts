/** A question always has the same label at the same place, such as "5.3K". */
export function resolveAiQuestionHeatLabel(question: string, index: number): string {
  const hash = question.split('').reduce((sum, unit) => (sum * 31 + unit.charCodeAt(0)) >>> 0, index + 1);
  const hundreds = Math.floor((5200 + 2800 * index + (hash % 1800)) / 100);
  return `${hundreds >= 100 ? Math.floor(hundreds / 10) : (hundreds / 10).toFixed(1)}K`;
}

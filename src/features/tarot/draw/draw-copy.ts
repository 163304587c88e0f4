/**
 * Gathers the texts of the card draw in one type with an English set, which leaves out both
 * optional texts, so whoever shows those needs a fallback, as ConfirmBlock has for confirming.
 */
export interface TarotDrawCopy {
  title: string;
  subtitle: string;
  preparing: string;
  preparationSubtitle?: string;
  autoDraw: string;
  chooseFirst: string;
  chooseNext: (count: number) => string;
  resultTitle: string;
  redraw: string;
  confirm: string;
  confirming?: string;
}

export const ENGLISH_COPY: TarotDrawCopy = {
  title: 'Draw Your Tarot Cards',
  subtitle: 'Swipe and follow your intuition',
  preparing: 'The cards are gathering',
  autoDraw: 'Auto Draw',
  chooseFirst: 'Choose your first card',
  chooseNext: (count) => `Choose card ${count}`,
  resultTitle: 'Your Tarot Reading',
  redraw: 'Draw Again',
  confirm: 'Reveal My Reading',
};

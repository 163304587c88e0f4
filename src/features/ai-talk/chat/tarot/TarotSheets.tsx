import type { TarotDraw } from './use-tarot-draw';

interface TarotSheetsProps {
  draw: TarotDraw;
  areCreditPacksOpen: boolean;
  setCreditPacksOpen: (isOpen: boolean) => void;
  onPurchased: () => void;
}

export const TarotSheets = (_: TarotSheetsProps) => null;

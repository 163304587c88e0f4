export { BaziMatchInterpretationScreen as default } from '@/features/bazi/match/BaziMatchInterpretationScreen';

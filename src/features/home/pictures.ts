import bazi from '@/assets/chat/ai-talk/bazi-avatar.webp';
import zodiac from '@/assets/chat/ai-talk/zodiac-avatar.webp';
import addPng from '@/assets/newhome/add-profile.webp';
import baziCard from '@/assets/newhome/bazi-card.webp';
import invite from '@/assets/newhome/invite.webp';
import luckyNumberIcon from '@/assets/newhome/lucky-number.webp';
import orlavoCard from '@/assets/newhome/orlavo-card.webp';
import luckyOverallIcon from '@/assets/newhome/overall.webp';
import picksIcon from '@/assets/newhome/picks.webp';
import signIcon from '@/assets/newhome/sign.webp';
import signDecoration from '@/assets/newhome/sign-decoration.webp';
import tarotCard from '@/assets/newhome/tarot-card.webp';
import vedicCard from '@/assets/newhome/vedic-card.webp';
import zodiacCard from '@/assets/newhome/zodiac-card.webp';
import { PALETTE } from '@/ui/colors';
import { add } from '@/ui/glyphs/add';
import { chevronDown } from '@/ui/glyphs/chevron-down';
import { flame } from '@/ui/glyphs/flame';
import { helpCircleOutline } from '@/ui/glyphs/help-circle-outline';
import { mic } from '@/ui/glyphs/mic';
import { refresh } from '@/ui/glyphs/refresh';
import { scanOutline } from '@/ui/glyphs/scan-outline';
import { star } from '@/ui/glyphs/star';
import { swapHorizontalOutline } from '@/ui/glyphs/swap-horizontal-outline';
import { videocam } from '@/ui/glyphs/videocam';
import { homeAssets } from '@/ui/images/home';
import { vectorIcon } from '@/ui/images/vector-icon';
import { ScoreUnderline, SectionTitleSmile, Sparkles, sectionTitleBars } from './drawings';

export { luckyNumberIcon, luckyOverallIcon };
export const luckyQuestionIcon = vectorIcon(helpCircleOutline, PALETTE.inkMuted);
export const NewHomeRefreshIcon = vectorIcon(refresh, PALETTE.inkMuted);
export const NewHomeMoodScoreUnderline = ScoreUnderline;
export const NewHomeSignSparkles = Sparkles;

export const luckyCharacters = {
  orlavo: orlavoCard,
  tarot: tarotCard,
  vedic: vedicCard,
  zodiac: zodiacCard,
  bazi: baziCard,
};

export const newHomeAssets = {
  addPng,
  invite,
  picksIcon,
  signIcon,
  signDecoration,
  live: vectorIcon(videocam, PALETTE.white),
  scan: vectorIcon(scanOutline, PALETTE.brand),
  voice: vectorIcon(mic, PALETTE.white),
  addSquare: vectorIcon(add, PALETTE.brandDeep),
  hot: vectorIcon(flame, PALETTE.white),
  refreshArrow: NewHomeRefreshIcon,
  swapHorizontal: vectorIcon(swapHorizontalOutline, PALETTE.inkMuted),
  online: vectorIcon(flame, '#FFC24B'),
  star: vectorIcon(star, '#FFC24B'),
  heroMascot: homeAssets.heroIllustrations.ip90,
  quickNatal: homeAssets.astrologyEntries.natal,
  topicAvatars: { zodiac, bazi },
  sectionTitleBars,
  sectionTitleSmile: SectionTitleSmile,
  scoreUnderline: ScoreUnderline,
  moreArrow: vectorIcon(chevronDown, PALETTE.inkMuted),
  moodScoreUnderline: NewHomeMoodScoreUnderline,
};

const { ip50, ip55, ip60, ip65, ip70, ip75, ip80, ip85, ip90, ip95, ip100 } = homeAssets.heroIllustrations;
const luckyScoreImages = [ip50, ip55, ip60, ip65, ip70, ip75, ip80, ip85, ip90, ip95, ip100];

/** One picture for every score up to 50, then one for each five points. */
export function getLuckyScoreImage(score: unknown) {
  if (typeof score !== 'number' || !Number.isFinite(score)) return null;
  return luckyScoreImages[Math.ceil((Math.min(100, Math.max(50, score)) - 50) / 5)] ?? null;
}

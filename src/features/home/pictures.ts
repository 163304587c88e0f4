import bazi from '@/assets/chat/ai-talk/bazi-avatar.webp';
import orlavo from '@/assets/chat/ai-talk/orlavo-avatar.webp';
import tarot from '@/assets/chat/ai-talk/tarot-avatar.webp';
import vedic from '@/assets/chat/ai-talk/vedic-avatar.webp';
import zodiac from '@/assets/chat/ai-talk/zodiac-avatar.webp';
import addPng from '@/assets/newhome/add-profile.webp';
import baziCard from '@/assets/newhome/bazi-card.webp';
import invite from '@/assets/newhome/invite.webp';
import luckyNumberIcon from '@/assets/newhome/lucky-number.webp';
import orlavoCard from '@/assets/newhome/orlavo-card.webp';
import luckyOverallIcon from '@/assets/newhome/overall.webp';
import picksIcon from '@/assets/newhome/picks.webp';
import luckyScoreHalo from '@/assets/newhome/score-halo.webp';
import signIcon from '@/assets/newhome/sign.webp';
import signDecoration from '@/assets/newhome/sign-decoration.webp';
import signMascot from '@/assets/newhome/sign-mascot.webp';
import tarotCard from '@/assets/newhome/tarot-card.webp';
import flowerAvatar from '@/assets/newhome/topic-flower.webp';
import lanternAvatar from '@/assets/newhome/topic-lantern.webp';
import lotusAvatar from '@/assets/newhome/topic-lotus.webp';
import moonAvatar from '@/assets/newhome/topic-moon.webp';
import starAvatar from '@/assets/newhome/topic-star.webp';
import sunAvatar from '@/assets/newhome/topic-sun.webp';
import teacupAvatar from '@/assets/newhome/topic-teacup.webp';
import vedicCard from '@/assets/newhome/vedic-card.webp';
import zodiacCard from '@/assets/newhome/zodiac-card.webp';
import { PALETTE } from '@/ui/look/colors';
import { add } from '@/ui/pictures/glyphs/add';
import { chevronDown } from '@/ui/pictures/glyphs/chevron-down';
import { flame } from '@/ui/pictures/glyphs/flame';
import { helpCircleOutline } from '@/ui/pictures/glyphs/help-circle-outline';
import { mic } from '@/ui/pictures/glyphs/mic';
import { peopleOutline } from '@/ui/pictures/glyphs/people-outline';
import { refresh } from '@/ui/pictures/glyphs/refresh';
import { scanOutline } from '@/ui/pictures/glyphs/scan-outline';
import { star } from '@/ui/pictures/glyphs/star';
import { swapHorizontalOutline } from '@/ui/pictures/glyphs/swap-horizontal-outline';
import { videocam } from '@/ui/pictures/glyphs/videocam';
import { homeAssets } from '@/ui/pictures/images/home';
import { vectorIcon } from '@/ui/pictures/images/vector-icon';
import { ScoreUnderline, SectionTitleSmile, Sparkles, scoreHelpSurface, sectionTitleBars } from './drawings';
import { ScoreDigits } from './score-digits';

export { luckyNumberIcon, luckyOverallIcon, luckyScoreHalo, signMascot };
export const luckyScoreDigits = ScoreDigits;
export const luckyScoreHelpSurface = scoreHelpSurface;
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
  topicAvatars: [
    moonAvatar,
    orlavo,
    zodiac,
    lotusAvatar,
    sunAvatar,
    vedic,
    starAvatar,
    lanternAvatar,
    tarot,
    flowerAvatar,
    teacupAvatar,
    bazi,
  ],
  topicPeople: vectorIcon(peopleOutline, PALETTE.inkMuted),
  // The picture has no lettering, so one serves both languages.
  picChinese: homeAssets.heroIllustration,
  picEnglish: homeAssets.heroIllustration,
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

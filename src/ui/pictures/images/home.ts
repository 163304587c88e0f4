/*
 * Collects the home screen's pictures in one tree, grouped by the part of the screen that shows
 * them. Bundled files come in as imports, two come from sharedAssets, and two are drawn by
 * vectorIcon with a fixed colour. The two chart groups are built first because homeAssets both
 * exposes them whole and picks single pictures from them for quickActions, so replacing an import
 * changes each place that uses it. The chart mode icons read the same two groups.
 * homePlaceholderColors stands beside the tree and repeats some of its keys, so that a colour can
 * be found by the same name as a picture.
 */
import composite from '@/assets/home/astro-composite.webp';
import lunarReturn from '@/assets/home/astro-lunar-return.webp';
import more from '@/assets/home/astro-more-quad.webp';
import natal from '@/assets/home/astro-natal.webp';
import progressed from '@/assets/home/astro-progressed.webp';
import solarArc from '@/assets/home/astro-solar-arc.webp';
import solarReturn from '@/assets/home/astro-solar-return.webp';
import synastry from '@/assets/home/astro-synastry.webp';
import transit from '@/assets/home/astro-transit.webp';
import baziFlow from '@/assets/home/chart-bazi-flow.webp';
import baziChart from '@/assets/home/chart-bazi-natal.webp';
import birthCalendar from '@/assets/home/chart-birth-calendar.webp';
import compatibility from '@/assets/home/chart-compatibility.webp';
import fortuneModeEastMeta from '@/assets/home/fortune-mode-east-meta.webp';
import fortuneModeIslamicCalendar from '@/assets/home/fortune-mode-islamic-calendar.webp';
import fortuneModeZodiac from '@/assets/home/fortune-mode-zodiac.webp';
import ip55 from '@/assets/home/hero-illustrations/ip_55.webp';
import ip60 from '@/assets/home/hero-illustrations/ip_60.webp';
import ip70 from '@/assets/home/hero-illustrations/ip_70.webp';
import ip75 from '@/assets/home/hero-illustrations/ip_75.webp';
import ip85 from '@/assets/home/hero-illustrations/ip_85.webp';
import pointsRewardIp from '@/assets/home/hero-illustrations/ip_signin_success.webp';
import ip50 from '@/assets/home/hero-illustrations/ip-50.webp';
import ip65 from '@/assets/home/hero-illustrations/ip-65.webp';
import ip80 from '@/assets/home/hero-illustrations/ip-80.webp';
import ip90 from '@/assets/home/hero-illustrations/ip-90.webp';
import ip95 from '@/assets/home/hero-illustrations/ip-95.webp';
import ip100 from '@/assets/home/hero-illustrations/ip-100.webp';
import heroVector26 from '@/assets/home/hero-vector-26.webp';
import islamicCalendarHeroBanner from '@/assets/home/islamic-calendar/hero-banner.webp';
import luckyTasksInfoAccent from '@/assets/home/lucky-tasks-info-accent.webp';
import luckyTasksInfoBackground from '@/assets/home/lucky-tasks-info-background.webp';
import luckyTasksInfoMascot from '@/assets/home/lucky-tasks-info-mascot.webp';
import profileRequiredButtonBackground from '@/assets/home/profile-required-button-background.webp';
import profileRequiredMascot from '@/assets/home/profile-required-mascot.webp';
import reports from '@/assets/home/reports.webp';
import searchEmptyMascot from '@/assets/home/search-empty-mascot.webp';
import signInCenterBeanIcon from '@/assets/home/sign-in-center/bean-icon.webp';
import signInCenterBeanIconMissed from '@/assets/home/sign-in-center/bean-icon-missed.webp';
import signInCenterBeansRewardBackground from '@/assets/home/sign-in-center/beans-reward-bg.webp';
import signInCenterCompletedRewardBackground from '@/assets/home/sign-in-center/sign-box-bg.webp';
import signInCenterBackground from '@/assets/home/sign-in-center/sign-in-background.webp';
import signInCenterSignInBeanStatus from '@/assets/home/sign-in-center/sign-in-bean-status.webp';
import signInCenterMascot from '@/assets/home/sign-in-center/sign-in-mascot-v2.webp';
import signInCenterStreakDayCircle from '@/assets/home/sign-in-center/streak-day-circle.webp';
import signInCenterTaskCenterBackground from '@/assets/home/sign-in-center/task-center-background.webp';
import signInCenterTaskDailyReading from '@/assets/home/sign-in-center/task-daily-reading.webp';
import signInCenterTaskLiveRoomVisit from '@/assets/home/sign-in-center/task-live-room-visit.webp';
import signInCenterTaskMasterProfileVisit from '@/assets/home/sign-in-center/task-master-profile-visit.webp';
import luckyTaskIcon from '@/assets/newhome/Icon_task.webp';
import { PALETTE } from '../../look/colors';
import { lockClosed } from '../glyphs/lock-closed';
import { personCircle } from '../glyphs/person-circle';
import { sharedAssets } from '../shared-assets';
import { vectorIcon } from './vector-icon';

/**
 * These are read once, at load, so shared-assets must have finished loading by then: if it came to
 * import this module, the two would wait on each other and this line could run before sharedAssets
 * has a value. avatar appears below as headerAvatar. heroIllustration fills three places, the top
 * level, banners.first and quickActions.sky, and a new picture there changes all three. Of the
 * chart groups that follow, reports is reached only through astrologyEntries, while the keys used
 * by the chart mode table and by quickActions can't be renamed without changing those too.
 */
const { avatar, heroIllustration } = sharedAssets;

// The western charts' entries.
const astrologyEntries = {
  natal,
  synastry,
  composite,
  transit,
  progressed,
  solarArc,
  solarReturn,
  lunarReturn,
  reports,
  more,
};

// The bazi charts' entries.
const chartEntries = { baziFlow, baziChart, birthCalendar, compatibility };

/**
 * The hero keys go from ip50 to ip100 in steps of five, so a key built from a score has to be
 * rounded first: 72 has no picture, but 70 and 75 have. Their files mix underscores and hyphens,
 * as in ip_55 and ip-50, and the imports must match them exactly. In quickActions, tertiary is the
 * compatibility chart. Its solarArc, progressed and composite have no colour in
 * homePlaceholderColors, whereas banners.second has a colour there and no picture here. The const
 * assertion makes the properties written here readonly for the type checker, but freezes nothing
 * at run time.
 */
export const homeAssets = {
  headerAvatar: avatar,
  heroIllustration,
  luckyTaskIcon,
  luckyTasksInfo: {
    accent: luckyTasksInfoAccent,
    background: luckyTasksInfoBackground,
    mascot: luckyTasksInfoMascot,
  },
  signInAvatar: vectorIcon(personCircle, '#B79BE8'),
  // One for each band of the fortune score, and one for a reward.
  heroIllustrations: { ip50, ip55, ip60, ip65, ip70, ip75, ip80, ip85, ip90, ip95, ip100, pointsRewardIp },
  heroVector26,
  profileRequired: {
    lock: vectorIcon(lockClosed, PALETTE.white),
    mascot: profileRequiredMascot,
    buttonBackground: profileRequiredButtonBackground,
  },
  searchEmptyMascot,
  islamicCalendar: { heroBanner: islamicCalendarHeroBanner },
  fortuneModePopup: {
    zodiac: fortuneModeZodiac,
    eastMeta: fortuneModeEastMeta,
    islamicCalendar: fortuneModeIslamicCalendar,
  },
  signInCenter: {
    beansRewardBackground: signInCenterBeansRewardBackground,
    beanIcon: signInCenterBeanIcon,
    beanIconMissed: signInCenterBeanIconMissed,
    background: signInCenterBackground,
    completedRewardBackground: signInCenterCompletedRewardBackground,
    mascot: signInCenterMascot,
    signInBeanStatus: signInCenterSignInBeanStatus,
    streakDayCircle: signInCenterStreakDayCircle,
    taskCenterBackground: signInCenterTaskCenterBackground,
    taskDailyReading: signInCenterTaskDailyReading,
    taskLiveRoomVisit: signInCenterTaskLiveRoomVisit,
    taskMasterProfileVisit: signInCenterTaskMasterProfileVisit,
  },
  banners: { first: heroIllustration },
  chartEntries,
  astrologyEntries,
  quickActions: {
    synastry: astrologyEntries.synastry,
    natal: astrologyEntries.natal,
    transit: astrologyEntries.transit,
    solarArc: astrologyEntries.solarArc,
    solarReturn: astrologyEntries.solarReturn,
    lunarReturn: astrologyEntries.lunarReturn,
    progressed: astrologyEntries.progressed,
    composite: astrologyEntries.composite,
    more: astrologyEntries.more,
    sky: heroIllustration,
    tertiary: chartEntries.compatibility,
  },
} as const;

/** Stand in a picture's place. */
export const homePlaceholderColors = {
  banners: { second: '#D9E9FF' },
  quickActions: {
    synastry: '#FFABC8',
    sky: '#A9DBFF',
    natal: '#B8C8FF',
    transit: '#FFB07D',
    tertiary: '#6D89FF',
    solarReturn: '#FFC766',
    lunarReturn: '#FFD68E',
    more: '#EBC099',
  },
} as const;

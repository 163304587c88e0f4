import ai from '@/assets/tabs/ai.webp';
import aiActive from '@/assets/tabs/ai-active.webp';
import aiNavigation from '@/assets/tabs/ai-navigation.webp';
import home from '@/assets/tabs/home.webp';
import homeActive from '@/assets/tabs/home-active.webp';
import me from '@/assets/tabs/me.webp';
import meActive from '@/assets/tabs/me-active.webp';
import party from '@/assets/tabs/party.webp';
import partyActive from '@/assets/tabs/party-active.webp';

export const tabIcons = {
  home,
  homeActive,
  party,
  partyActive,
  ai,
  aiActive,
  me,
  meActive,
  aiNavigation,
};

export const APP_TAB_ITEMS = [
  { name: 'index', labelKey: 'tabs.home', icon: tabIcons.home, activeIcon: tabIcons.homeActive },
  { name: 'party', labelKey: 'tabs.party', icon: tabIcons.party, activeIcon: tabIcons.partyActive },
  { name: 'chat', labelKey: 'tabs.ai', icon: tabIcons.ai, activeIcon: tabIcons.aiActive },
  { name: 'profile', labelKey: 'tabs.profile', icon: tabIcons.me, activeIcon: tabIcons.meActive },
] as const;

export type AppTabItem = (typeof APP_TAB_ITEMS)[number];

/*
 * Collects the Khmer catalogs of many app areas into one object, keyed by area.
 */
import { gather } from '../gather';
import * as astrology from './astrology';
import * as bazi from './bazi';
import * as chat from './chat';
import { follow } from './follow';
import * as home from './home';
import { master } from './master';
import { masterChat } from './master-chat';
import { moments } from './moments';
import { newcomerConsultation } from './newcomer-consultation';
import { onboarding } from './onboarding';
import * as party from './party';
import * as profile from './profile';
import { realtimeCall } from './realtime-call';
import * as reports from './reports';

/**
 * Namespace imports go through gather, while single named catalogs are placed directly. A direct
 * entry must therefore already have the shape its readers expect under that key.
 */
export const remaining = {
  astrology: gather(astrology),
  bazi: gather(bazi),
  chat: gather(chat),
  follow,
  home: gather(home),
  master,
  masterChat,
  moments,
  newcomerConsultation,
  onboarding,
  party: gather(party),
  profile: gather(profile),
  realtimeCall,
  reports: gather(reports),
};

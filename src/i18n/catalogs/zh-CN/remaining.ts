import { astrology } from './astrology';
import { bazi } from './bazi';
import { chat } from './chat';
import { follow } from './follow';
import { home } from './home';
import { master } from './master';
import { masterChat } from './master-chat';
import { moments } from './moments';
import { newcomerConsultation } from './newcomer-consultation';
import { onboarding } from './onboarding';
import { party } from './party';
import { profile } from './profile';
import { realtimeCall } from './realtime-call';
import { reports } from './reports';

export const remaining = {
  astrology,
  bazi,
  chat,
  follow,
  home,
  master,
  masterChat,
  moments,
  newcomerConsultation,
  onboarding,
  party,
  profile,
  realtimeCall,
  reports,
};

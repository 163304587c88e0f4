import { astrology } from './astrology';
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

// The bazi catalog comes on its own: charts show their terms in Chinese to every reader.
export const remaining = {
  astrology,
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

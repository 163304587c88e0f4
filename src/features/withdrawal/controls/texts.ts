import { type Translate, useTranslation } from '@/i18n';

/** Both hold the same "withdraw" and "withdrawHistory" texts. */
export type WithdrawalNamespace = 'master' | 'profile';
export type WithdrawalTexts = Translate<'master'>;

export const useWithdrawalTexts = (namespace: WithdrawalNamespace = 'master'): WithdrawalTexts =>
  useTranslation(namespace as 'master').t;

import { type Translate, useTranslation } from '@/i18n';

/** `profile` shows the "withdraw" and "withdrawHistory" texts of `master`. */
export type WithdrawalNamespace = 'master' | 'profile';
export type WithdrawalTexts = Translate<'master'>;

export const useWithdrawalTexts = (namespace: WithdrawalNamespace = 'master'): WithdrawalTexts =>
  useTranslation(namespace as 'master').t;

import { codeKey, useTranslation } from '@/i18n';

/** Says in words what an error code means, and what to do. */
export function useErrorText(): (code: string) => string {
  const { t } = useTranslation('chat');
  return (code) =>
    t([
      codeKey('dialogue.errors', code),
      codeKey('talk.errors', code),
      codeKey('errors.codes', code),
      'errors.generic',
    ]);
}

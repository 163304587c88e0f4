import { useTranslation } from 'react-i18next';

/** Says in words what an error code means, and what to do. */
export function useErrorText(): (code: string) => string {
  const { t } = useTranslation('chat');
  return (code) =>
    t([`dialogue.errors.${code}`, `talk.errors.${code}`, `errors.codes.${code}`, 'errors.generic'] as never);
}

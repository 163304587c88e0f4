/*
 * Shows one of the two sign-in documents as a web page, in the language of the locale store. The
 * document name picks both the translated title and the address.
 */
import { useTranslation } from '@/i18n';
import { useLocaleStore } from '@/store/locale.store';
import { LegalPageView } from './LegalPageView';
import { getLegalPage, type LegalType } from './legal-page';

// The documents that somebody accepts when signing in, under the names that the question gives them.
const TITLES = {
  userAgreement: 'termsAgreement.terms',
  privacyPolicy: 'termsAgreement.privacy',
} as const satisfies Partial<Record<LegalType, string>>;

/**
 * Follows the keys of TITLES, so a document can't be asked for here without a title.
 */
export type LegalDocument = keyof typeof TITLES;

interface LegalDocumentPageProps {
  document: LegalDocument;
  onBack: () => void;
}

export function LegalDocumentPage({ document, onBack }: LegalDocumentPageProps) {
  const { t } = useTranslation('auth');
  const locale = useLocaleStore((state) => state.locale);
  return (
    <LegalPageView title={t(TITLES[document])} url={getLegalPage(document, locale).url} onBack={onBack} />
  );
}

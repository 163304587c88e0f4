/*
 * Shows the terms of service from the app's own translations.
 */
import { LegalDocumentScreen } from './LegalDocumentScreen';

export const TermsOfServiceScreen = () => <LegalDocumentScreen document="termsPage" />;

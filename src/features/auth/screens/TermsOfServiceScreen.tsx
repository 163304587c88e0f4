/*
 * Shows the shared legal document screen with the terms page.
 */
import { LegalDocumentScreen } from '../legal/LegalDocumentScreen';

export const TermsOfServiceScreen = () => <LegalDocumentScreen document="termsPage" />;

/*
 * Shows the shared legal document screen with the privacy page.
 */
import { LegalDocumentScreen } from '../legal/LegalDocumentScreen';

export const PrivacyPolicyScreen = () => <LegalDocumentScreen document="privacyPage" />;

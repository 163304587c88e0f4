/*
 * Shows the privacy policy from the app's own translations.
 */
import { LegalDocumentScreen } from './LegalDocumentScreen';

export const PrivacyPolicyScreen = () => <LegalDocumentScreen document="privacyPage" />;

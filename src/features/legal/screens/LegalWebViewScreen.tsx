/*
 * Opens the legal document named by the legalType route parameter, and redirects to the start
 * route if isLegalDocument doesn't know the name.
 */
import { Redirect, useLocalSearchParams, useRouter } from 'expo-router';
import { LegalDocumentPage } from '../components/LegalDocumentPage';
import { isLegalDocument } from '../utils/legal-page';

export function LegalWebViewScreen() {
  const { legalType } = useLocalSearchParams();
  const router = useRouter();
  if (!isLegalDocument(legalType)) return <Redirect href="/" />;
  // Without a history to go back to, the back button replaces this screen with the start route.
  return (
    <LegalDocumentPage
      document={legalType}
      onBack={() => (router.canGoBack() ? router.back() : router.replace('/'))}
    />
  );
}

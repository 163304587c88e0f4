export { LegalDocumentPage } from './components/LegalDocumentPage';
export type { LegalDocument } from './utils/legal-page';

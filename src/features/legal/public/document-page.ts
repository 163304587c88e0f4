export { type LegalDocument, LegalDocumentPage } from '../components/LegalDocumentPage';

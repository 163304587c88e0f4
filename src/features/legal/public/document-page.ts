export { type LegalDocument, LegalDocumentPage } from '../LegalDocumentPage';

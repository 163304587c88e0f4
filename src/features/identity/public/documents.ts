export { DEFAULT_DOCUMENT_TYPE, DocumentTypeField, NOT_REMEMBERED } from '../documents/DocumentTypeField';
export { DocumentUploadCard, uploadStyles } from '../documents/DocumentUploadCard';
export { PaperPhoto } from '../documents/PaperPhoto';
export { type PhotoUpload, usePhotoUpload } from '../documents/use-photo-upload';

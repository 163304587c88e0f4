/*
 * Supplies the English texts for proving one's identity, from filling in the form and uploading
 * both sides of a document to the result. The names of the document types come from the shared
 * master labels, so they stay the same wherever those labels are used.
 */
import { enMasterLabels } from '../../../labels/en';

/**
 * The keys realName, documentType and idNumber repeat in details, fields and placeholders, so a
 * new field needs an entry in each. The statuses pending and verified have a title and a
 * description, whereas a rejection has its own rejectionTitle and no entry in statuses.
 */
export const identity = {
  identityVerification: {
    title: 'Identity Verification',
    loading: 'Loading your verification...',
    statusTitle: 'Verification status',
    statuses: {
      pending: 'Under review',
      verified: 'Verified',
    },
    statusDescriptions: {
      pending: 'We have your documents and are checking them. There is nothing more you need to do.',
      verified: 'Your identity is confirmed. There is nothing more you need to do.',
    },
    rejectionTitle: 'Not approved',
    actions: {
      back: 'Back',
      retry: 'Retry',
      submit: 'Submit for review',
      submitting: 'Submitting...',
    },
    details: {
      realName: 'Name',
      documentType: 'Document',
      idNumber: 'Number',
    },
    fields: {
      realName: 'Real name',
      documentType: 'Document type',
      idNumber: 'Document number',
    },
    placeholders: {
      realName: 'As on your document',
      documentType: 'Choose a document',
      idNumber: 'Enter the number',
    },
    documentTypes: enMasterLabels.idTypes,
    uploads: {
      front: 'Front side',
      back: 'Back side',
      uploading: 'Uploading...',
      uploaded: 'Uploaded',
    },
    errors: {
      loadFailed: 'Unable to load your verification.',
      photoPermission: 'Allow access to your photos to choose a picture.',
      uploadFailed: "The photo wasn't uploaded. Please try again.",
      requiredFields: "Enter your name and your document's number.",
      uploadBothImages: 'Add a photo of each side of your document.',
      submitFailed: "Your documents weren't submitted. Please try again.",
    },
  },
};

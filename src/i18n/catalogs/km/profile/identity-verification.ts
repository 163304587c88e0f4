/*
 * Supplies the Khmer text for verifying a user's identity, from filling in the form to the result.
 * Document type names come from kmMasterLabels, the same object the master application uses, so
 * both forms name documents alike.
 */
import { kmMasterLabels } from '../../../labels/km';

/**
 * Keys in statuses and statusDescriptions must stay in step, since each status has a name and an
 * explanation. Rejection is worded apart from them, through rejectionTitle. Fields, placeholders
 * and details repeat the same three items for input labels, input hints and shorter read-only
 * labels.
 */
export const identity = {
  identityVerification: {
    title: 'ផ្ទៀងផ្ទាត់អត្តសញ្ញាណ',
    loading: 'កំពុងផ្ទុកការផ្ទៀងផ្ទាត់...',
    statusTitle: 'ស្ថានភាពផ្ទៀងផ្ទាត់',
    statuses: {
      pending: 'កំពុងពិនិត្យ',
      verified: 'បានផ្ទៀងផ្ទាត់',
    },
    statusDescriptions: {
      pending: 'យើងបានទទួលឯកសារ និងកំពុងពិនិត្យ។ អ្នកមិនចាំបាច់ធ្វើអ្វីទៀតទេ។',
      verified: 'អត្តសញ្ញាណរបស់អ្នកត្រូវបានបញ្ជាក់។ អ្នកមិនចាំបាច់ធ្វើអ្វីទៀតទេ។',
    },
    rejectionTitle: 'មិនត្រូវបានអនុម័ត',
    actions: {
      back: 'ត្រឡប់',
      retry: 'ព្យាយាមម្ដងទៀត',
      submit: 'ដាក់ស្នើឱ្យពិនិត្យ',
      submitting: 'កំពុងដាក់ស្នើ...',
    },
    details: {
      realName: 'ឈ្មោះ',
      documentType: 'ឯកសារ',
      idNumber: 'លេខ',
    },
    fields: {
      realName: 'ឈ្មោះពិត',
      documentType: 'ប្រភេទឯកសារ',
      idNumber: 'លេខឯកសារ',
    },
    placeholders: {
      realName: 'ដូចក្នុងឯកសារ',
      documentType: 'ជ្រើសរើសឯកសារ',
      idNumber: 'បញ្ចូលលេខ',
    },
    documentTypes: kmMasterLabels.idTypes,
    uploads: {
      front: 'ផ្នែកខាងមុខ',
      back: 'ផ្នែកខាងក្រោយ',
      uploading: 'កំពុងផ្ទុកឡើង...',
      uploaded: 'បានផ្ទុកឡើង',
    },
    errors: {
      loadFailed: 'មិនអាចផ្ទុកការផ្ទៀងផ្ទាត់បានទេ។',
      photoPermission: 'សូមអនុញ្ញាតឱ្យចូលប្រើរូបថត ដើម្បីជ្រើសរើសរូប។',
      uploadFailed: 'មិនអាចផ្ទុករូបឡើងបានទេ។ សូមព្យាយាមម្ដងទៀត។',
      requiredFields: 'សូមបញ្ចូលឈ្មោះ និងលេខឯកសារ។',
      uploadBothImages: 'សូមបន្ថែមរូបឯកសារទាំងសងខាង។',
      submitFailed: 'មិនអាចដាក់ស្នើឯកសារបានទេ។ សូមព្យាយាមម្ដងទៀត។',
    },
  },
};

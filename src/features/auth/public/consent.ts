export {
  getConsentedPersonalInformationAuthSession,
  hasAcceptedCurrentTermsForPersonalInformationCollection,
  hasPersonalInformationCollectionConsent,
  useConsentedPersonalInformationAuthSession,
} from '../services/personal-information-consent';

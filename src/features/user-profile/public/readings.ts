export { forgetReadings, forgetReadingsOfSavedProfiles } from '../services/readings';

export { forgetReadings, forgetReadingsOfSavedProfiles } from '../saving/readings';

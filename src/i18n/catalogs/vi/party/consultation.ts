import { viMasterLabels } from '../../../labels/vi';

export const consultation = { skills: viMasterLabels.specialties };

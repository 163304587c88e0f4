import { viMasterLabels } from '../../../labels/master';

export const consultation = { skills: viMasterLabels.specialties };

import { thMasterLabels } from '../../../labels/master';

export const consultation = { skills: thMasterLabels.specialties };

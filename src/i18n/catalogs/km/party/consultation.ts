import { kmMasterLabels } from '../../../labels/master';

export const consultation = { skills: kmMasterLabels.specialties };

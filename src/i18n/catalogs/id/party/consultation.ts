import { idMasterLabels } from '../../../labels/master';

export const consultation = { skills: idMasterLabels.specialties };

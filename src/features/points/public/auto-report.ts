export { type DetailReadyReport, reportVisit, usePointsCenterTaskAutoReport } from '../data/task-auto-report';

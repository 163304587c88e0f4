/** In a file of its own: whoever only looks for tasks loads nothing else. */
export const REPORT_TASKS_KEY = 'tencent-gift-result-report.v1:';

const DROPPED = /[“”‘’「」『』《》【】（）()"]/g;
// A colon between digits tells the time, and one before two slashes belongs to an address.
const PAUSE = /[;：；]|(?<![0-9]):(?!\/\/)|:(?![0-9]|\/\/)/g;
const OUTCRY = /[！!？?…]+/g;
const PAUSE_BEFORE_END = /，+(?=[。？])/g;

/** Chat messages have no brackets and quotes, and end quietly. */
export const simplifyChinesePunctuation = (text: string): string =>
  text
    .replace(DROPPED, '')
    .replace(PAUSE, '，')
    .replace(OUTCRY, (marks) => (/[？?]/.test(marks) ? '？' : '。'))
    .replace(PAUSE_BEFORE_END, '');

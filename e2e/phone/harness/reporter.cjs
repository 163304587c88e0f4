/** A line for each case as it ends, and none for those that weren't asked for. */
module.exports = class Reporter {
  onTestCaseResult(_file, { status, fullName, duration }) {
    if (status === 'pending') return;
    process.stderr.write(`${status === 'passed' ? '✓' : '✕'} ${fullName} (${duration} ms)\n`);
  }

  onTestResult(_file, { failureMessage }) {
    if (failureMessage) process.stderr.write(`\n${failureMessage}\n`);
  }

  onRunComplete(_contexts, { numPassedTests, numFailedTests }) {
    this.hasRunNothing = numPassedTests + numFailedTests === 0;
    process.stderr.write(
      this.hasRunNothing ? 'No case has run.\n' : `${numPassedTests} passed, ${numFailedTests} failed.\n`,
    );
  }

  getLastError() {
    return this.hasRunNothing ? new Error('No case has run') : undefined;
  }
};

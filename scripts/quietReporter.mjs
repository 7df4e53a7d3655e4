import { DefaultReporter } from '@jest/reporters';

const isWarning = ({ type }) => !['debug', 'info', 'log'].includes(type);

/** For `npm test`: names a test file only if it failed, or something in it warned. */
export default class QuietReporter extends DefaultReporter {
  printTestFileHeader(path, config, result) {
    if (result.failureMessage || result.console?.some(isWarning)) {
      super.printTestFileHeader(path, config, result);
    }
  }
}

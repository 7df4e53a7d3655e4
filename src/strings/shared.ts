import type { Value } from './phrases';
import { serviceDetails } from './serviceDetails';

export const SearchStrings = {
  tryAgain: 'Try again',
  error: {
    noResults: 'No results found',
    unavailable: 'Search currently unavailable',
  },
};

export const DummySearchBarStrings = {
  accessibility: {
    searchBox: 'sign up cause search - dummy search box',
  },
};

export const OfflineStrings = {
  title: 'Unable to connect.',
  description:
    'You need to be connected to the internet to use the quillbury app. Check your data or Wi-Fi connection.',
  button: 'Retry connection',
};

export const ErrorStrings = {
  title: 'Unable to load.',
  description: "We're temporarily unable to show this page. Try and refresh it.",
  issueContinues: `If the issue continues, contact us at ${serviceDetails.errorReportEmail} and reference this code:`,
  refreshPage: 'Refresh',
  unableLoadPage: 'Unable to load.',
  unableLoadPageDescription: "We're temporarily unable to show this page. Try and refresh it.",
};

export const ModalStrings = {
  cancel: 'Cancel',
  confirm: 'Confirm',
  successHeaderText: 'You now support',
  successDescriptionText: 'Any new donations you raise will now directly go to them.',
  continue: 'Continue',
};

export const MiscStrings = {
  orDivider: 'or',
  accessibility: {
    loadingIndicator: 'Loading indicator',
    progress: 'Progress',
    clear: 'Clear',
    warning: 'alert',
  },
};

export const SnackbarStrings = {
  undoLink: 'Undo',
  addedFavourite: 'Brand added to favourites',
  removedFavourite: 'Brand removed from favourites',
  unchangedFavourites: "Your favourites couldn't be changed. Try again.",
  unsentEntry: "Your entry couldn't be sent. Try again.",
  unopenedPage: "The page couldn't be opened. Try again.",
  textCopied: 'Voucher code copied to clipboard',
};

export const VersionStrings = {
  versionText: (appVersion: Value, buildNumber: Value, isProduction: boolean) =>
    `App version: v${appVersion}(${buildNumber})${isProduction ? '' : ' - STAGING'}`,
};

export const SurveyStrings = {
  accessibility: {
    thumbsUp: 'Thumbs up',
    thumbsDown: 'Thumbs down',
  },
};

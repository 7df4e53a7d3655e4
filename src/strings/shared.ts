/*
 * Supplies the general wording for search, connection and loading errors, dialogs, favourites
 * messages, surveys and the version line. Most entries are fixed strings, and the few functions
 * just insert their arguments. The contact detail in the error text comes from serviceDetails and
 * is filled in when the module loads, so that module must be ready first.
 */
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
    searchIcon: 'cause search results - search icon',
    searchInput: 'cause search results - search input',
  },
};

export const OfflineStrings = {
  title: 'Unable to connect.',
  description:
    'You need to be connected to the internet to use the quillbury app. Check your data or Wi-Fi connection.',
  button: 'Retry connection',
  accessibility: {
    buttonText: 'offline message - retry button text',
  },
};

/**
 * The text of issueContinues ends with a colon, so the screen has to show the error code right
 * after it.
 */
export const ErrorStrings = {
  title: 'Unable to load.',
  description: "We're temporarily unable to show this page. Try and refresh it.",
  issueContinues: `If the issue continues, contact us at ${serviceDetails.errorReportEmail} and reference this code:`,
  refreshPage: 'Refresh',
  unableLoadPage: 'Unable to load.',
  unableLoadPageDescription: "We're temporarily unable to show this page. Try and refresh it.",
  tryAgain: 'Try again',
  accessibility: {
    tryAgainButton: 'error message - retry button',
  },
};

export const ModalStrings = {
  cancel: 'Cancel',
  confirm: 'Confirm',
  successHeaderText: 'You now support',
  successDescriptionText: 'Any new donations you raise will now directly go to them.',
  continue: 'Continue',
  submit: 'Submit',
};

export const MiscStrings = {
  orDivider: 'or',
  searchResults: 'Search results',
  facebook: 'Facebook',
  apple: 'Apple',
  accessibility: {
    icon: (name: Value) => `${name} icon`,
    loadingIndicator: 'Loading indicator',
    progress: 'Progress',
    clear: 'Clear',
    warning: 'alert',
    notificationBadge: 'Notification badge',
  },
};

/**
 * Favourites have separate texts for added, removed and unchanged, so a failed change isn't
 * reported as a success. Messages ending in “Try again.” suit failures worth repeating;
 * missingPage leaves that out.
 */
export const SnackbarStrings = {
  undoLink: 'Undo',
  addedFavourite: 'Brand added to favourites',
  removedFavourite: 'Brand removed from favourites',
  unchangedFavourites: "Your favourites couldn't be changed. Try again.",
  undeletedCard: "The card couldn't be deleted. Try again.",
  unsentEntry: "Your entry couldn't be sent. Try again.",
  unopenedPage: "The page couldn't be opened. Try again.",
  missingPage: "The page couldn't be opened.",
  textCopied: 'Voucher code copied to clipboard',
  accessibility: {
    // The item comes first, then the screen: “undo removing Shoes on Favourites”.
    undoLink: (item: Value, screen: Value) => `undo removing ${item} on ${screen}`,
  },
};

export const VersionStrings = {
  // Version 2.1.0 with build 45 gives “App version: v2.1.0(45)”, and a build that isn't production
  // adds “ - STAGING”. The “v” is added here, so pass the version without one.
  versionText: (appVersion: Value, buildNumber: Value, isProduction: boolean) =>
    `App version: v${appVersion}(${buildNumber})${isProduction ? '' : ' - STAGING'}`,
};

export const SurveyStrings = {
  accessibility: {
    thumbsUp: 'Thumbs up',
    thumbsDown: 'Thumbs down',
  },
};

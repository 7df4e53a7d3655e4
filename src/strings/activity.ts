/*
 * Holds the English wording for the activity stream, for accepting its terms and for reporting or
 * liking a post. Fixed texts are plain strings, and the few that depend on a post or a count are
 * functions. Each table keeps its accessibility labels in a group of their own, since an icon or
 * picture has no visible text to read out.
 */
import type { Value } from './phrases';

export const ActivityStreamStrings = {
  title: 'Activity',
  termsBody:
    'Posts are seen by everyone who supports this cause.\n\nBe kind, and leave out personal details.\n\nWe check posts and may remove them.',
  acceptTermsAndConditions: 'Accept terms and conditions',
  malformedPostError: 'This post can’t be shown',
  newActivities: 'New posts',
  postSubmitted: 'Post sent',
  inReview: 'Your post is being checked',
  removed: 'This post was removed',
  postingCause: 'Posting to',
  unknownCause: 'Unknown cause',
  removedWithReason: (reason: Value) => `This post was removed: ${reason}`,
  // Does no arithmetic: the caller passes what is left, not what is used. 20 and 200 give '20 of
  // 200 left'.
  remainingCount: (remaining: Value, maximum: Value) => `${remaining} of ${maximum} left`,
  accessibility: {
    postSubmitted: 'Post sent',
    causeNameText: 'Cause name',
    activityTimeStamp: 'Time of the post',
    activityProfileImage: 'Profile picture',
    activityContentImage: 'Picture in the post',
    iconWithBadge: 'Activity, with new posts',
    iconWithoutBadge: 'Activity',
    submitContainer: 'Write a post',
  },
};

export const FullScreenTermsStrings = {
  termsAndConditions: 'Terms and conditions',
  termsAndConditionsPostDisclaimer: 'Please accept these terms before you post',
  accessibility: {
    acceptTerms: 'Accept terms',
    declineTerms: 'Decline terms',
  },
};

export const ActivityUserActionStrings = {
  reportLink: 'Report',
  reportPost: 'Report post',
  reportTitle: 'Report this post',
  reportBody: 'Tell us what is wrong with this post.',
  successfulReport: 'Thank you, we will check this post',
  unsuccessfulReport: 'We couldn’t send your report',
  provideReason: 'Please give a reason',
  // Just 1 drops the 's': 0 gives '0 likes', 1 gives '1 like'. Large counts are not grouped, so
  // 1200 reads '1200 likes'.
  likesCount: (count: number) => `${count} like${count === 1 ? '' : 's'}`,
  accessibility: {
    reportLink: 'Report this post',
    reportModal: 'Report',
    submitReport: 'Send report',
    cancelReport: 'Cancel report',
    reportInput: 'Reason for your report',
    reportSnackbar: 'Report message',
    likeButton: 'Like',
    unlikeButton: 'Unlike',
  },
};

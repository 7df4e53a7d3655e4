/**
 * Holds sharing and video labels, plus the share button's accessibility text.
 */
export const ModularTemplateStrings = {
  share: 'Share',
  video: 'Video',
  accessibility: {
    shareButton: 'Button to share the above content using the ShareSheet',
  },
};

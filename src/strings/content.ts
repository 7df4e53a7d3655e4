export const ModularTemplateStrings = {
  share: 'Share',
  video: 'Video',
};

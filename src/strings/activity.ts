export const ActivityUserActionStrings = {
  reportPost: 'Report post',
  likesCount: (count: number) => `${count} like${count === 1 ? '' : 's'}`,
};

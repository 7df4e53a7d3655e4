import { navigationRef } from './navigationRef';

/** For tests without a screen: the navigators count as drawn, with no page in them. */
export function pretendNavigators() {
  jest.spyOn(navigationRef, 'isReady').mockReturnValue(true);
  jest.spyOn(navigationRef, 'getCurrentRoute').mockReturnValue(undefined);
  jest.spyOn(navigationRef, 'getRootState').mockReturnValue(undefined as never);
  return jest
    .spyOn(navigationRef, 'resetRoot')
    .mockReset()
    .mockImplementation(() => {});
}

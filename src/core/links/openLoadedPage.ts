import { reportFailure } from '../analytics/reportFailure';
import { newestOnly } from '../helpers/newestOnly';
import { isFailedRequest } from '../http/httpClient';
import { navigate } from '../navigation/navigationRef';
import { ROUTES } from '../navigation/routes';
import { watchPage } from '../navigation/watchPage';
import { showPageOnItsWay, tellUnopenedPage } from '../ports';

const begin = newestOnly();

/**
 * For a page of the app that opens once its content is there; null tells that there is no such page. The
 * member lands on home when it cannot be had. Who has left the page, or asked for another one since, is
 * left alone. Gives whether the page has opened.
 */
export async function openLoadedPage<Content>(
  loading: Promise<Content | null>,
  open: (content: Content) => void,
  failure: string,
) {
  const hasLeft = watchPage();
  const isOvertaken = begin();
  const isUnwanted = () => hasLeft() || isOvertaken();
  showPageOnItsWay(loading, isUnwanted);

  let canRetry = false;
  try {
    const content = await loading;
    if (isUnwanted()) return false;
    if (content) {
      open(content);
      return true;
    }
  } catch (error) {
    reportFailure(failure, error);
    if (isUnwanted()) return false;
    canRetry = isFailedRequest(error);
  }
  navigate(ROUTES.HomeTab);
  // Who has tapped a card on home would see nothing happen.
  tellUnopenedPage(canRetry);
  return false;
}

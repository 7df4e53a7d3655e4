import { postAnalyticBulkEvent, postAnalyticEvent } from '../analytics/posting';
import * as account from './account';
import * as campaigns from './campaigns';
import * as causeAdmin from './causeAdmin';
import * as causes from './causes';
import * as donations from './donations';
import * as favourites from './favourites';
import * as flags from './flags';
import * as messages from './messages';
import * as playback from './playback';
import * as retailers from './retailers';
import * as rewards from './rewards';
import * as signIn from './signIn';

/** Every operation of the fundraising service and of the services around it. */
export const ApiClient = {
  postAnalyticEvent,
  postAnalyticBulkEvent,
  ...signIn,
  ...account,
  ...flags,
  ...retailers,
  ...favourites,
  ...causes,
  ...causeAdmin,
  ...donations,
  ...playback,
  ...rewards,
  ...campaigns,
  ...messages,
};

import { postAnalyticBulkEvent, postAnalyticEvent } from '../analytics/posting';
import * as member from './member';
import * as retailers from './retailers';
import * as statistics from './statistics';

/** Every operation of the fundraising service and of the services around it. */
export const ApiClient = {
  postAnalyticEvent,
  postAnalyticBulkEvent,
  ...member,
  ...retailers,
  ...statistics,
};

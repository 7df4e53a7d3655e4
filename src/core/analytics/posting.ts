import { httpClient } from '../http/httpClient';
import { AppConfig } from '../config/AppConfig';

/** One event on its way to the analytics service. */
export type AnalyticEvent = {
  eventTime: string;
  property: string;
  category: string;
  event: string;
  level: string;
  /** Which attempt to post it this is. */
  retryCount: number;
  eventData: Record<string, unknown>;
};

/** Several events in one post. */
export type AnalyticBulkEvent = { isBulkEvent: true; retryCount: number; events: AnalyticEvent[] };

export type AnalyticRecord = AnalyticEvent | AnalyticBulkEvent;

const options = { headers: { 'X-Authorization': AppConfig.apiV3ApiKey }, timeout: 20000 };

export const postAnalyticEvent = (event: AnalyticEvent) =>
  httpClient.post(AppConfig.analyticEventUrl, event, options);

export const postAnalyticBulkEvent = (bulk: AnalyticBulkEvent) =>
  httpClient.post(AppConfig.analyticEventBulkUrl, bulk, options);

export const postRecord = (record: AnalyticRecord) =>
  'isBulkEvent' in record ? postAnalyticBulkEvent(record) : postAnalyticEvent(record);

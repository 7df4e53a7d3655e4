/*
 * Records what visitors do in the search box and sends it to the API in batches. `createEvent`
 * gives an event its form at once, queues it and restarts a timer; when that runs out, or when a
 * caller does not want to wait, the queue is emptied and posted. Failures are logged and go no
 * further.
 */
import { withoutIdentity } from '../../core/helpers/urls';
import { Baseclient, type ClientSettings } from '../clients/Baseclient';
import { logger } from '../logger';
import { getSessionId } from './session';

export type EventFields = {
  searchEventCategory?: string;
  searchEventProperty?: string;
  eventType?: string;
  userId?: number;
  searchTerm?: string;
  searchLocation?: string;
  searchMethod?: string;
  searchType?: string;
  /** The ids that were offered, separated by commas. */
  searchResults?: string;
  /** Of the retailer or cause that was chosen. */
  identifier?: string | number;
  /** Counted from 1. */
  searchResultPosition?: number;
  searchTypeHeader?: string;
  segmentationHeader?: string;
};

type QueuedEvent = ReturnType<AnalyticsApiClient['mapEvent']>;

const PATH = '/analytics/event/bulk';

/** Gathers events until the visitor pauses, and posts them together. */
export class AnalyticsApiClient extends Baseclient {
  reports: QueuedEvent[] = [];
  timer?: ReturnType<typeof setTimeout>;
  timeout: number;

  constructor({ timeout = 1000, ...settings }: ClientSettings & { timeout?: number }) {
    super(settings);
    this.timeout = timeout;
  }

  /** Never fails: whoever searches must not notice. */
  createEvent(fields: EventFields) {
    // Making an event reads the session and the page's address, so an error there must be caught
    // as well.
    try {
      this.reports.push(this.mapEvent(fields));
      this.debounce(this.timeout);
    } catch (error) {
      logger.error('Failed to make a search event', error);
    }
  }

  debounce(delay: number) {
    // Each event starts the wait afresh: with a timeout of 1000, events at 0 and 600 milliseconds
    // go out together at 1600. Before the first event there is no timer, which `clearTimeout`
    // accepts.
    clearTimeout(this.timer);
    this.timer = setTimeout(() => this.handleTimeout(this), delay);
  }

  handleTimeout(client: AnalyticsApiClient) {
    client.postAnalyticsEventQueue();
  }

  postAnalyticsEventQueue() {
    return this.postAnalyticsEvents(this.reports);
  }

  /**
   * Gives undefined when nothing waits, false when the post fails, and otherwise what `post`
   * gives.
   */
  async postAnalyticsEvents(records: QueuedEvent[]) {
    if (!this.reports.length) return undefined;
    const events = records.map((record) => this.createPayload(record));
    // Emptied before the request, so events made while it runs gather for the next post; emptying
    // afterwards would lose them. Events of a failed post are not put back.
    this.reports = [];
    try {
      return await this.post({ path: PATH, body: { events } });
    } catch (error) {
      logger.error(`[API] ${PATH}`, error);
      return false;
    }
  }

  /**
   * Session, address and time are read when the event happens, as they may differ by the time it
   * is posted. An identifier is named after the search type: `retailer` and 103 become
   * `retailerId: 103`.
   */
  mapEvent(fields: EventFields) {
    const { searchType, identifier } = fields;
    return {
      event: fields.eventType ?? null,
      category: fields.searchEventCategory ?? null,
      property: fields.searchEventProperty ?? null,
      level: 'info',
      // What is undefined does not get into the JSON.
      eventData: {
        userId: fields.userId ?? null,
        searchTerm: fields.searchTerm ?? null,
        searchSessionId: getSessionId(searchType),
        pageUrl: withoutIdentity(location.href),
        searchLocation: fields.searchLocation ?? null,
        searchMethod: fields.searchMethod ?? null,
        searchType: searchType ?? null,
        ...(searchType && identifier && { [`${searchType}Id`]: identifier }),
        searchResultPosition: fields.searchResultPosition || undefined,
        searchTimeStamp: Date.now(),
        returnedResults: fields.searchResults || undefined,
        searchTypeHeader: fields.searchTypeHeader || undefined,
        segmentationHeader: fields.segmentationHeader || undefined,
      },
    };
  }

  /**
   * `eventTime` is the time of posting, so it is later than `searchTimeStamp` by as long as the
   * event waited.
   */
  createPayload({ property, category, event, level, eventData }: QueuedEvent) {
    return { eventTime: new Date().toISOString(), property, category, event, level, eventData };
  }
}

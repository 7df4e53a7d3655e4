/** Asks the feature-flag service which variant of an experiment an entity is in. */
import { httpClient } from '../http/httpClient';
import type { Experiment } from '../store/slices/experiments';

type Context = Record<string, unknown>;

/** `variantID` and `variantKey` are missing when the entity is in no variant. */
type Evaluation = {
  flagKey: string;
  flagID: number;
  segmentID: number;
  variantID?: number;
  variantKey?: string;
  variantAttachment?: Record<string, unknown> | null;
  evalDebugLog?: unknown;
  [field: string]: unknown;
};

type Post = (url: string, body: object) => Promise<{ data: unknown }>;

let endpoint = '';
let cacheTime = 60000;
let isDebugging = false;
let post: Post = httpClient.post;

/** Keyed by address and body: services, members and experiments must not share an answer. */
const answers = new Map<string, { answer: Promise<Evaluation>; askedAt: number }>();
const isFresh = ({ askedAt }: { askedAt: number }) => Date.now() < askedAt + cacheTime;

/** A cache time of 0 turns the cache off. `post` is for places without the app's own client. */
export function configureFlagr(settings: { endpoint?: string; cacheTTL?: number; post?: Post }) {
  endpoint = settings.endpoint ?? endpoint;
  cacheTime = settings.cacheTTL ?? cacheTime;
  post = settings.post ?? post;
}

/** Whether the service adds its own log to the answers. */
function debug(enabled: boolean) {
  isDebugging = enabled;
}

/** A server that asks for every visitor would otherwise keep them all. */
function forgetStaleAnswers() {
  for (const [key, known] of answers) {
    if (isFresh(known)) return;
    answers.delete(key);
  }
}

function evaluate(body: object): Promise<Evaluation> {
  const url = `${endpoint}/evaluation`;
  const key = url + JSON.stringify(body);
  const known = answers.get(key);
  if (known && isFresh(known)) return known.answer;

  forgetStaleAnswers();
  const answer = post(url, body).then(({ data }) => data as Evaluation);
  answers.set(key, { answer, askedAt: Date.now() });
  answer.catch(() => answers.delete(key));
  return answer;
}

/** Gives the experiment with the service's whole answer, or nothing without a variant. */
export async function fetchExperimentData(
  flagKey: string,
  entityID?: string,
  entityContext: Context = {},
): Promise<[Experiment, Evaluation] | undefined> {
  if (!flagKey) throw new Error('Must have a valid experiment name');
  if (entityID !== undefined && typeof entityID !== 'string')
    throw new Error('entityId must be a string');

  const answer = await evaluate({
    entityID,
    flagKey,
    entityContext,
    entityType: 'report',
    enableDebug: isDebugging,
  });
  if (!answer.variantID && !answer.variantKey) return undefined;

  const { evalDebugLog, ...rest } = answer;
  const experiment: Experiment = {
    experimentName: answer.flagKey,
    experimentId: answer.flagID,
    segmentId: answer.segmentID,
    variantName: answer.variantKey ?? '',
    variantId: answer.variantID ?? 0,
    variantData: answer.variantAttachment,
  };
  return [experiment, isDebugging ? answer : rest];
}

export const FlagrHelper = { configureFlagr, debug, fetchExperimentData };

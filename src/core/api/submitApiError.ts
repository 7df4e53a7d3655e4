import { Analytics } from '../analytics/Analytics';
import { Level } from '../analytics/tables';
import { withoutIdentity } from '../helpers/urls';
import { SessionOverError } from '../http/RequestHandler';

export type ApiErrorDetails = {
  message?: string;
  apiXRequestId?: string;
  status?: number;
  requestURL?: string;
};

/** As the HTTP client and the request handler give it, when the service answered. */
type FailedCall = {
  response?: {
    status: number;
    data?: { error?: { message?: string; details?: { xRequestId?: string } } };
    request?: { responseURL?: string };
  };
} | null;

/** What traces the failed request, if the service answered in its usual form. */
export function getApiErrorDetails(failure: unknown): ApiErrorDetails {
  const response = (failure as FailedCall)?.response;
  const error = response?.data?.error;
  if (!response?.request || !error?.details) return { message: 'An Error Occurred' };
  const { responseURL } = response.request;
  return {
    apiXRequestId: error.details.xRequestId,
    message: error.message,
    status: response.status,
    requestURL: responseURL && withoutIdentity(responseURL),
  };
}

/** `extra` names what the request was about. That a session is over is nothing to look into. */
export function submitApiError(failure: unknown, extra?: Record<string, unknown>) {
  if (failure instanceof SessionOverError) return;
  Analytics.monitoring(Level.Error, { error: failure, ...extra }, getApiErrorDetails(failure));
}

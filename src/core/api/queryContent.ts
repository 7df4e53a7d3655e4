/*
 * Sends GraphQL queries to the content service and gives back their `data`. `queryContent` only
 * adds the caller's type; `ask` judges the answer, and `post` carries the request. Transport
 * failures are reported in `post`, errors listed in an answer in `ask`.
 */
import { reportFailure } from '../analytics/reportFailure';
import { AppConfig } from '../config/AppConfig';
import { httpClient } from '../http/httpClient';
import { sharing } from '../http/sharing';

type QueryError = {
  message?: string;
  locations?: { line: number; column: number }[] | null;
  path?: (string | number)[] | null;
};

type Answer = { data?: object | null; errors?: QueryError[] } | null;

function describeQueryError({ message, locations, path }: QueryError) {
  const places = (locations ?? []).map(
    ({ line, column }) => `[ line: ${line}, column: ${column} ]`,
  );
  return (
    `[GraphQL error]: Message: ${message}, Location: ${places.join(', ')}, ` +
    `Path: ${(path ?? []).join(',')}`
  );
}

async function post(question: object) {
  const { apiBase, apiKey, environment, accessToken } = AppConfig.contentStackV2Config;
  try {
    const { data: answer } = await httpClient.request<Answer>({
      method: 'post',
      url: `${apiBase}/stacks/${apiKey}?environment=${environment}`,
      data: question,
      headers: { access_token: accessToken },
      isWithoutEdition: true,
    });
    // Thrown inside the `try`, so an unreadable answer is reported below like a failed request.
    // One with errors but no data passes, for `ask` to handle.
    if (!answer?.data && !answer?.errors) throw new Error('The answer cannot be read');
    return answer;
  } catch (error) {
    reportFailure('[Network error]', error);
    throw error;
  }
}

const ask = sharing(async (query: string, variables: object) => {
  const { data, errors = [] } = await post({ query, variables });
  for (const error of errors) reportFailure(describeQueryError(error));
  // Partial data is refused: a single error fails the query. The caller sees only the first
  // message.
  if (errors.length > 0 || !data) throw new Error(errors[0]?.message);
  return data;
});

/** Asks the content service. A failure has been reported by the time the caller gets it. */
export const queryContent = <Data>(query: string, variables: object = {}) =>
  ask(query, variables) as Promise<Data>;

import { reportFailure } from '../analytics/reportFailure';
import { AppConfig } from '../config/AppConfig';
import { httpClient } from '../http/httpClient';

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
    if (!answer?.data && !answer?.errors) throw new Error('The answer cannot be read');
    return answer;
  } catch (error) {
    reportFailure('[Network error]', error);
    throw error;
  }
}

async function ask(question: object) {
  const { data, errors = [] } = await post(question);
  for (const error of errors) reportFailure(describeQueryError(error));
  if (errors.length > 0 || !data) throw new Error(errors[0]?.message);
  return data;
}

/** Kept for as long as the app runs. */
const answers = new Map<string, Promise<object>>();

/**
 * Asks the content service, and only once for the same thing. A failure has been reported by the
 * time the caller gets it, and is not kept.
 */
export function queryContent<Data>(query: string, variables: object = {}) {
  const question = { query, variables };
  const key = JSON.stringify(question);
  let answer = answers.get(key);
  if (!answer) {
    answer = ask(question);
    answers.set(key, answer);
    answer.catch(() => answers.delete(key));
  }
  return answer as Promise<Data>;
}

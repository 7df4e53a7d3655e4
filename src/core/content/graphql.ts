import { useEffect, useState } from 'react';

type Variables = Record<string, unknown>;

/**
 * Asks the content service, or the cache when this run has asked the same before. A failure has been
 * reported by the time the caller gets it.
 */
export async function queryContent<Data>(query: string, variables?: Variables): Promise<Data> {
  const { runQuery } = await import('./graphqlClient');
  return runQuery<Data>(query, variables);
}

type Outcome<Data> = { data?: Data; error?: unknown };

/** Runs the query when its screen is first shown, and again whenever the variables change. */
export function useContentQuery<Data>(query: string, variables: Variables = {}) {
  const values = JSON.stringify(variables);
  const question = query + values;
  const [answer, setAnswer] = useState<Outcome<Data> & { question?: string }>({});

  useEffect(() => {
    let isWanted = true;
    const settle = (outcome: Outcome<Data>) => isWanted && setAnswer({ ...outcome, question });
    queryContent<Data>(query, JSON.parse(values)).then(
      (data) => settle({ data }),
      (error: unknown) => settle({ error }),
    );
    return () => {
      isWanted = false;
    };
  }, [query, values, question]);

  const loading = answer.question !== question;
  return loading
    ? { loading, data: undefined, error: undefined }
    : { loading, data: answer.data, error: answer.error };
}

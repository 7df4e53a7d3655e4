type Answers = Map<string, Promise<unknown>>;

const allAnswers: Answers[] = [];

/**
 * The operation, asking once for the same thing: a start needs some answers in many places. They hold
 * until the app comes back to the foreground; a failure does not hold at all. Only for what is the same
 * for every member.
 */
export function sharing<Args extends unknown[], Answer>(
  operation: (...args: Args) => Promise<Answer>,
) {
  const answers: Answers = new Map();
  allAnswers.push(answers);

  const ask = (...args: Args): Promise<Answer> => {
    const question = JSON.stringify(args);
    const known = answers.get(question);
    if (known) return known as Promise<Answer>;

    const answer = operation(...args);
    answers.set(question, answer);
    answer.catch(() => {
      if (answers.get(question) === answer) answers.delete(question);
    });
    return answer;
  };
  return Object.assign(ask, { forget: () => answers.clear() });
}

/** From here on the services are asked anew. */
export const forgetAnswers = () => allAnswers.forEach((answers) => answers.clear());

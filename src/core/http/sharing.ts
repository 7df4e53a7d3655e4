type Shared = {
  answer: Promise<unknown>;
  /** Until the answer is there. */
  askedAt?: number;
};
type Answers = Map<string, Shared>;

const allAnswers: Answers[] = [];

/** A request may hang, as when the phone changes networks: who asks later than this asks anew. */
const JOINING_MS = 10_000;

const canJoin = ({ askedAt }: Shared) => askedAt === undefined || Date.now() < askedAt + JOINING_MS;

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
    if (known && canJoin(known)) return known.answer as Promise<Answer>;

    const answer = operation(...args);
    const shared: Shared = { answer, askedAt: Date.now() };
    answers.set(question, shared);
    answer.then(
      () => delete shared.askedAt,
      () => {
        if (answers.get(question) === shared) answers.delete(question);
      },
    );
    return answer;
  };
  return Object.assign(ask, { forget: () => answers.clear() });
}

/** From here on the services are asked anew. */
export const forgetAnswers = () => allAnswers.forEach((answers) => answers.clear());

/** What is still on its way serves those alone who wait for it. Answers that are there stay. */
export const stopJoining = () =>
  allAnswers.forEach((answers) =>
    answers.forEach(({ askedAt }, question) => {
      if (askedAt !== undefined) answers.delete(question);
    }),
  );

/** Fails when the work takes longer. What it brings later changes nothing. */
export const within = <Result>(milliseconds: number, work: Promise<Result>) =>
  new Promise<Result>((resolve, reject) => {
    const late = () => reject(new Error(`There was no answer within ${milliseconds} ms`));
    const timer = setTimeout(late, milliseconds);
    work.then(resolve, reject).finally(() => clearTimeout(timer));
  });

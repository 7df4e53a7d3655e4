const LONGEST_WAIT_MS = 1000;

/**
 * Waits for work whose outcome nobody depends on, such as a report: for a second at the latest. The
 * work goes on by itself.
 */
export async function waitBriefly(work: Promise<unknown>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const limit = new Promise<void>((resolve) => {
    timer = setTimeout(resolve, LONGEST_WAIT_MS);
  });
  await Promise.race([work.catch(() => undefined), limit]);
  clearTimeout(timer);
}

/** What a member notices of a start, besides how long it takes. */
import { setTimeout } from 'node:timers/promises';

/** Ends when nothing has been asked for during a second. */
export async function untilQuiet(requests) {
  let count;
  do {
    count = requests.length;
    await setTimeout(1000);
  } while (requests.length > count);
}

/** The requests that ask for what another one has just asked for. Reports of events ask for nothing. */
export function findRepeated(requests) {
  const questions = requests
    .filter(({ path }) => !path.startsWith('/api/analytics/'))
    .map(({ method, path, body }) => [method, path, JSON.stringify(body)].join(' '));
  return questions.filter((question, index) => questions.indexOf(question) < index);
}

/** Runs in the page: how far things have moved since it was opened, as Chromium counts it. */
export const measureShifts = () =>
  new Promise((resolve) => {
    new PerformanceObserver((list) =>
      resolve(list.getEntries().reduce((sum, { value }) => sum + value, 0)),
    ).observe({ type: 'layout-shift', buffered: true });
  });

/** Runs in the page: what a tap would open, and where. */
export const listControls = async () => {
  // The app stays hidden until its texts can be drawn.
  await document.fonts.ready;
  return [...document.querySelectorAll('[role="button"], [role="link"]')]
    .map((control) => ({ control, ...control.getBoundingClientRect().toJSON() }))
    .filter(({ top, right, width }) => width > 0 && top < innerHeight && right > 0)
    .map(({ control, left, top }) =>
      [control.ariaLabel ?? control.textContent, Math.round(left), Math.round(top)].join(' '),
    );
};

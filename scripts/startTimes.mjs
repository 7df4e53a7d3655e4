/** Runs in the page: gives the milliseconds from its opening until the text can be seen. */
export function waitUntilSeen(text) {
  return new Promise((resolve, reject) => {
    setTimeout(() => reject(new Error(`"${text}" never appeared`)), 30_000);
    const look = () => {
      const path = `//*[contains(text(), "${text}")]`;
      const element = document.evaluate(
        path,
        document,
        null,
        XPathResult.FIRST_ORDERED_NODE_TYPE,
      ).singleNodeValue;
      if (element?.checkVisibility({ opacityProperty: true })) resolve(performance.now());
      else requestAnimationFrame(look);
    };
    look();
  });
}

/**
 * A page without Playwright's debugger. With a debugger Chromium reads the whole launch script a
 * second time as soon as anything in it throws, also if it is caught: that alone adds a fifth to
 * the start of an app this size, and no user ever waits for it.
 */
async function openPage(session, browserContextId, url) {
  const { targetId } = await session.send('Target.createTarget', { url, browserContextId });
  // Chromium changes to another process for the first page: what is sent before that gets lost.
  let address = '';
  while (address !== url) {
    ({ url: address } = (await session.send('Target.getTargetInfo', { targetId })).targetInfo);
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  const { sessionId } = await session.send('Target.attachToTarget', { targetId, flatten: false });
  let lastId = 0;

  const send = (method, params = {}) =>
    new Promise((resolve, reject) => {
      const id = ++lastId;
      const takeAnswer = (event) => {
        const answer = JSON.parse(event.message);
        if (event.sessionId !== sessionId || answer.id !== id) return;
        session.off('Target.receivedMessageFromTarget', takeAnswer);
        const problem =
          answer.error?.message ?? answer.result.exceptionDetails?.exception?.description;
        if (problem) reject(new Error(`${method}: ${problem}`));
        else resolve(answer.result);
      };
      session.on('Target.receivedMessageFromTarget', takeAnswer);
      const message = JSON.stringify({ id, method, params });
      session.send('Target.sendMessageToTarget', { sessionId, message }).catch(reject);
    });

  return {
    send,
    async run(task, argument) {
      const { result } = await send('Runtime.evaluate', {
        expression: `(${task})(${JSON.stringify(argument)})`,
        awaitPromise: true,
        returnByValue: true,
      });
      return result.value;
    },
    close: () => session.send('Target.closeTarget', { targetId }),
  };
}

/**
 * Opens the app as a visitor whose browser holds `stored`, and gives the milliseconds until the
 * text is seen.
 */
export async function timeStart(browser, url, text, { size, slowdown, stored = [] }) {
  const session = await browser.newBrowserCDPSession();
  const { browserContextId } = await session.send('Target.createBrowserContext');
  // Starts no script, and lets the app's storage be written.
  const page = await openPage(session, browserContextId, `${url}/metadata.json`);
  await page.run((items) => {
    for (const { name, value } of items) localStorage.setItem(name, value);
  }, stored);
  await page.send('Emulation.setDeviceMetricsOverride', {
    ...size,
    deviceScaleFactor: 1,
    mobile: true,
  });
  await page.send('Emulation.setCPUThrottlingRate', { rate: slowdown });
  await page.send('Page.navigate', { url });
  const time = await page.run(waitUntilSeen, text);
  await page.close();
  await session.send('Target.disposeBrowserContext', { browserContextId });
  await session.detach();
  return time;
}

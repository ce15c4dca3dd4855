import type { Browser } from "@playwright/test";

interface Message {
  id?: number;
  method?: string;
  params?: unknown;
  result?: unknown;
  error?: { message: string };
}

interface UnwatchedPage {
  /** Gives the browser a command for the page, and resolves with its answer. */
  send: <Answer>(method: string, params?: object) => Promise<Answer>;
  /** The next event of this name. */
  next: <Event>(name: string) => Promise<Event>;
  close: () => Promise<void>;
}

/**
 * A page in a browser without any traces, of the size of a phone, that the test tool does not watch. For one that it
 * watches, the browser notes all calls that led to an error or a line in the console, and reads much of the app's code once
 * more for it. No visitor waits for that.
 */
export async function unwatchedPage(browser: Browser): Promise<UnwatchedPage> {
  const tools = await browser.newBrowserCDPSession();
  const { browserContextId } = await tools.send("Target.createBrowserContext");
  const { targetId } = await tools.send("Target.createTarget", {
    url: "about:blank",
    browserContextId,
  });
  const { sessionId } = await tools.send("Target.attachToTarget", { targetId });

  const waiting = new Map<number | string, (message: Message) => void>();
  const heard = (key: number | string) =>
    new Promise<Message>((resolve) => waiting.set(key, resolve));
  tools.on("Target.receivedMessageFromTarget", (event) => {
    const message = JSON.parse(event.message) as Message;
    const key = message.id ?? message.method ?? "";
    waiting.get(key)?.(message);
    waiting.delete(key);
  });

  let count = 0;
  const page: UnwatchedPage = {
    async send<Answer>(method: string, params: object = {}) {
      const id = ++count;
      const answer = heard(id);
      const message = JSON.stringify({ id, method, params });
      await tools.send("Target.sendMessageToTarget", { sessionId, message });
      const { result, error } = await answer;
      if (error) throw new Error(`${method}: ${error.message}`);
      return result as Answer;
    },
    next: async <Event>(name: string) => (await heard(name)).params as Event,
    async close() {
      await tools.send("Target.disposeBrowserContext", { browserContextId });
      await tools.detach();
    },
  };
  const size = { width: 375, height: 812, deviceScaleFactor: 1, mobile: false };
  await page.send("Emulation.setDeviceMetricsOverride", size);
  return page;
}

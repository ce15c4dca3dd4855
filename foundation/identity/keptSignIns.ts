import { createSealer, withRetries } from "#/common/store/savedRecord";
import type { StoredCookie } from "#/platform/cookies/contract";
import { keyValue } from "#/platform/keyValue";
import { secrets } from "#/platform/secrets";

/**
 * A record that lets its holder in as the member. It is stored encrypted, and only for as long as the login lasts. Its
 * steps run one after the other, so that a change which is still under way can't bring back what was forgotten.
 */
function keptSignIn<Value extends object>(key: string) {
  const sealer = createSealer(secrets);
  let last: Promise<unknown> = Promise.resolve();

  function inTurn<Answer>(step: () => Promise<Answer>): Promise<Answer> {
    const answer = last.then(step);
    last = answer.catch(() => undefined);
    return answer;
  }
  async function read(): Promise<Value | undefined> {
    const sealed = await keyValue.get(key);
    return sealed ? ((await sealer.open(sealed)) as Value | undefined) : undefined;
  }

  return {
    read: () => inTurn(read),
    change: (edit: (held: Value | undefined) => Value) =>
      inTurn(async () => keyValue.set(key, await sealer.seal(edit(await read())))),
    forget: () => inTurn(() => withRetries(() => keyValue.remove(key))),
  };
}

/** What is kept of each way to log in, by the values of `LOGIN_CHANNEL`. */
export type LoginChannelToCookieMap = Record<
  string,
  {
    /** The login page that was opened last. */
    ciamLink?: string;
    /** The cookies that the identity service had set by then, by name. */
    cookie?: Record<string, StoredCookie>;
  }
>;

/** What the member allowed in WeChat. */
export interface WeChatGrant {
  wechatAccessToken: string;
  wechatOpenId: string;
  /** When it was first saved, in milliseconds since 1970. */
  timestamp: number;
}

export const keptCookies = keptSignIn<LoginChannelToCookieMap>("LoginChannelToCookieMapKey");
export const keptGrant = keptSignIn<WeChatGrant>("wxLoginInfo");

export function forgetSignIns(): void {
  Promise.all([keptCookies.forget(), keptGrant.forget()]).catch(() => {
    // The next start without a login tries again.
    console.warn("Not all sign-ins could be forgotten.");
  });
}

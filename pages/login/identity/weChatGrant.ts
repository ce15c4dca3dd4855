import { keyValue } from "#/platform/keyValue";
import { secrets } from "#/platform/secrets";

/** What the member allowed in WeChat. It lets its holder log in as the member, so it is stored encrypted. */
export interface WeChatGrant {
  wechatAccessToken: string;
  wechatOpenId: string;
  /** When it was first saved, in milliseconds since 1970. */
  timestamp: number;
}

const storedAs = "wxLoginInfo";
const validMs = 30 * 24 * 3600 * 1000;

async function read(): Promise<WeChatGrant | undefined> {
  const sealed = await keyValue.get(storedAs);
  return sealed ? (JSON.parse(await secrets.open(sealed)) as WeChatGrant) : undefined;
}

/** The stored grant while it may still be used. */
export async function validGrant(): Promise<WeChatGrant | undefined> {
  // If it can't be read, WeChat is asked again.
  const grant = await read().catch(() => undefined);
  return grant && Date.now() - grant.timestamp <= validMs ? grant : undefined;
}

export async function saveGrant(grant: Omit<WeChatGrant, "timestamp">): Promise<void> {
  const { timestamp = Date.now() } = (await read().catch(() => undefined)) ?? {};
  await keyValue.set(storedAs, await secrets.seal(JSON.stringify({ ...grant, timestamp })));
}

export function forgetGrant(): void {
  keyValue.remove(storedAs).catch(() => {
    console.warn("The login at WeChat could not be forgotten.");
  });
}

import { failureName, withRetries } from "#/common/store/savedRecord";
import { cookies } from "#/platform/cookies";
import type { StoredCookie } from "#/platform/cookies/contract";

import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";
import type { CiamCookie } from "../store/records";

/** Keeps the cookies of a Set-Cookie reply as those of the last login, and returns them. */
export function transferCookieByResponse(origin: string, texts: readonly string[]): CiamCookie[] {
  const list = texts.map(parseSetCookie);
  mainStore.dispatch(appActions.setQuillonIdUrl(origin));
  mainStore.dispatch(appActions.setQuillonIdCookie(list));
  return list;
}

/** Keeps the cookies that a login page has left, and that web views may forget, as those of the last login. */
export function transferCookieByLogin(held: Record<string, StoredCookie>, origin: string): void {
  mainStore.dispatch(appActions.setQuillonIdUrl(origin));
  mainStore.dispatch(appActions.setQuillonIdCookie(Object.values(held)));
}

/** Names count exactly as written, and whatever is no known attribute is the cookie itself. */
function parseSetCookie(text: string): CiamCookie {
  const cookie: CiamCookie = { name: "", value: "" };
  for (const piece of text.split("; ")) {
    const [name = "", ...rest] = piece.split("=");
    const value = rest.join("=");
    switch (name) {
      case "expires":
      case "path":
      case "samesite":
        cookie[name] = value;
        break;
      case "secure":
      case "httponly":
        cookie[name] = true;
        break;
      default:
        Object.assign(cookie, { name, value });
    }
  }
  return cookie;
}

let cleared: Promise<void> = Promise.resolve();

/**
 * Forgets who is signed in at the identity service, and at the social networks behind it. The cookies of the page
 * `except` stay. Settles in any case: a logout must not fail over it.
 */
export function clearCookies(except = ""): Promise<void> {
  const clear = async () => {
    const kept = except ? Object.values(await cookies.get(except).catch(() => ({}))) : [];
    await withRetries(() => cookies.clearAll());
    await put(except, kept);
  };
  cleared = cleared.then(clear).then(
    () => console.log("CookieManager.clearAll => done"),
    (failure: unknown) => console.warn("The cookies could not be cleared.", failureName(failure)),
  );
  return cleared;
}

/** A login that begins at once must not lose its cookies to the end of the last one. */
export const whenCookiesAreCleared = (): Promise<void> => cleared;

/** Hands cookies to the web views. Settles in any case: without them a page asks for a new sign-in. */
export async function setCookie(
  address: string,
  list: readonly (CiamCookie | StoredCookie)[] = [],
): Promise<void> {
  await whenCookiesAreCleared();
  await put(address, list);
}

async function put(address: string, list: readonly (CiamCookie | StoredCookie)[]): Promise<void> {
  const writes = list.map(({ httponly, ...cookie }) =>
    cookies.set(address, { httpOnly: httponly === true, ...cookie }).catch((failure: unknown) => {
      console.warn("A cookie was not taken.", failureName(failure));
    }),
  );
  await Promise.all(writes);
}

/** The identity service sets one of them when a member is signed in. */
const signInCookies = [".AspNetCore.Identity.Application", "KEYCLOAK_IDENTITY"];

export const holdsSignIn = (held: Record<string, StoredCookie>): boolean =>
  signInCookies.some((name) => held[name]?.value);

/** Gives the account pages the sign-in of the last login back. */
export async function setCookieInCiamPage(): Promise<void> {
  const { quillonIdUrl } = mainStore.getState().login;
  // One that has not ended with the app is newer: members also sign in on the account pages.
  if (cookies.endWithApp && holdsSignIn(await cookies.get(quillonIdUrl).catch(() => ({})))) return;
  await whenCookiesAreCleared();
  // Only now: the login may have ended meanwhile.
  await put(quillonIdUrl, mainStore.getState().login.quillonIdCookie);
}

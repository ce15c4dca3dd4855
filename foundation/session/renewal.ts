import { mainStore } from "../store/mainStore";
import { commonActions } from "../store/slices/common";
import { LoginEndedFailure, memberSession } from "./memberSession";
import { secondsLeft } from "./tokenLife";

/** A token with less time than this is renewed before it is used. */
const renewBelowSeconds = 180;

/** How to ask the back end for new tokens, and which of its failures end the login. */
export interface TokenService {
  renew(refreshToken: string): Promise<RenewedTokens | undefined>;
  isRefusal(failure: unknown): boolean;
}

export interface RenewedTokens {
  access_token?: string;
  refresh_token?: string;
}

interface Waiter {
  resolve(token: string): void;
  reject(failure: unknown): void;
}

interface Renewal {
  sessionId: number;
  waiting: Waiter[];
}

/** The one under way. After a logout it no longer counts, and a new login can start its own. */
let renewal: Renewal | undefined;
const isRenewing = () => renewal?.sessionId === memberSession.id;

/** Whether the member has another token by now, or soon will. That this one is refused says nothing about the login. */
export const isReplaced = (token: string): boolean =>
  isRenewing() || token !== mainStore.getState().login.token;

/** The member's token, renewed if need be; empty for a visitor. Calls that wait go on in the order they came. */
export function freshToken(service: TokenService, now = Date.now()): Promise<string> {
  const { token } = mainStore.getState().login;
  return new Promise((resolve, reject) => {
    const waiter = { resolve, reject };
    if (!token) resolve(token);
    else if (renewal && isRenewing()) renewal.waiting.push(waiter);
    else if (secondsLeft(token, now) >= renewBelowSeconds) resolve(token);
    else {
      renewal = { sessionId: memberSession.id, waiting: [] };
      void renew(renewal, waiter, service);
    }
  });
}

async function renew(mine: Renewal, starter: Waiter, service: TokenService): Promise<void> {
  const { refreshToken } = mainStore.getState().login;
  let settle: (waiter: Waiter) => void;

  mainStore.dispatch(commonActions.setIsRefreshingToken(true));
  try {
    const tokens = await service.renew(refreshToken).catch((failure: unknown) => {
      // Else a failure says nothing about the login, and the next call tries again.
      if (!service.isRefusal(failure)) throw failure;
      return undefined;
    });
    // The member can log out, and even in again, while the answer is on its way.
    if (mine.sessionId !== memberSession.id)
      throw new LoginEndedFailure("The member logged out meanwhile.");
    const accessToken = tokens?.access_token;
    if (!accessToken) {
      memberSession.end("refused");
      throw new LoginEndedFailure("The login was not renewed.");
    }
    // A reply without a new refresh token leaves the old one in force.
    memberSession.renew({ accessToken, refreshToken: tokens.refresh_token || refreshToken });
    settle = (waiter) => {
      waiter.resolve(accessToken);
    };
  } catch (failure) {
    settle = (waiter) => {
      waiter.reject(failure);
    };
  }

  for (const waiter of [...mine.waiting, starter]) settle(waiter);
  if (renewal === mine) {
    renewal = undefined;
    mainStore.dispatch(commonActions.setIsRefreshingToken(false));
  }
}

import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";
import { endRefusedLogin, LoginEndedFailure } from "./loginEnd";
import { secondsLeft } from "./tokenLife";

/** A token with less time than this is renewed before it is used. */
const renewBelowSeconds = 180;

export interface Tokens {
  access_token?: string;
  refresh_token?: string;
}

/** How to ask the back end for new tokens, and which of its failures end the login. */
export interface TokenService {
  renew(refreshToken: string): Promise<Tokens | undefined>;
  isRefusal(failure: unknown): boolean;
}

interface Waiter {
  resolve(token: string): void;
  reject(failure: unknown): void;
}

interface Renewal {
  refreshToken: string;
  waiting: Waiter[];
}

/** The one under way. After a logout it no longer counts, and a new login can start its own. */
let renewal: Renewal | undefined;

/** The member's token, renewed if need be; empty for a visitor. Calls that wait go on in the order they came. */
export function freshToken(service: TokenService, now = Date.now()): Promise<string> {
  const { token, refreshToken } = mainStore.getState().login;
  if (!token || secondsLeft(token, now) >= renewBelowSeconds) return Promise.resolve(token);
  return new Promise((resolve, reject) => {
    const waiter = { resolve, reject };
    if (renewal?.refreshToken === refreshToken) {
      renewal.waiting.push(waiter);
    } else {
      renewal = { refreshToken, waiting: [] };
      void renew(renewal, waiter, service);
    }
  });
}

async function renew(mine: Renewal, starter: Waiter, service: TokenService): Promise<void> {
  // The member can log out, and even in again, while the answer is on its way.
  const stillLoggedIn = () => mainStore.getState().login.refreshToken === mine.refreshToken;
  let settle: (waiter: Waiter) => void;

  mainStore.dispatch(appActions.setIsRefreshingToken(true));
  try {
    const tokens = await service.renew(mine.refreshToken).catch((failure: unknown) => {
      // Else a failure says nothing about the login, and the next call tries again.
      if (!service.isRefusal(failure)) throw failure;
      return undefined;
    });
    if (!stillLoggedIn()) throw new LoginEndedFailure("The member logged out meanwhile.");
    const token = tokens?.access_token;
    if (!token) {
      endRefusedLogin();
      throw new LoginEndedFailure("The login was not renewed.");
    }
    mainStore.dispatch(appActions.setToken(token));
    // A reply without a new refresh token leaves the old one in force.
    mainStore.dispatch(appActions.setRefreshToken(tokens.refresh_token || mine.refreshToken));
    settle = (waiter) => {
      waiter.resolve(token);
    };
  } catch (failure) {
    settle = (waiter) => {
      waiter.reject(failure);
    };
  }

  for (const waiter of [...mine.waiting, starter]) settle(waiter);
  if (renewal === mine) {
    renewal = undefined;
    mainStore.dispatch(appActions.setIsRefreshingToken(false));
  }
}

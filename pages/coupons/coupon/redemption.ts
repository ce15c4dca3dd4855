import type { CouponCode } from "#/foundation/api/coupons";
import { isRefusal } from "#/foundation/api/http";
import type { AppState } from "#/platform/appState/contract";

interface Counter {
  appState: AppState;
  getCode: () => Promise<CouponCode>;
  /** Asks whether a code was redeemed or has expired. */
  check: (qrCode: string, signal: AbortSignal) => Promise<"open" | "redeemed" | "expired">;
  onCode: (code: CouponCode) => void;
  /** No code has come, and there is no earlier one that a seller could scan. Nothing is asked any more. */
  onNoCode: (failure: unknown) => void;
  /** Called once at most. */
  onRedeemed: () => void;
}

const period = 2000;
const periodAfterReturn = 3000;

/** A phone opens about five connections to a server. The list of sellers and a new code need one each. */
const mostUnanswered = 3;

/**
 * Gets a code and, while the app is in the foreground, keeps asking whether a seller has redeemed it. An expired code
 * is replaced. Returns a function that stops this.
 */
export function awaitRedemption(counter: Counter): () => void {
  const { appState, getCode, check, onCode, onNoCode, onRedeemed } = counter;
  let code: CouponCode | undefined;
  let isGettingCode = false;
  let isOver = false;
  let timer: ReturnType<typeof setInterval> | undefined;
  let unanswered: AbortController[] = [];

  const poll = (everyMs: number) => {
    clearInterval(timer);
    if (!code || isOver || appState.current() !== "active") return;
    const { qrCode } = code;
    timer = setInterval(() => void ask(qrCode), everyMs);
  };
  const ask = async (qrCode: string) => {
    // Cancel the newest request and keep the older ones: those may just be slow and still bring the result.
    if (unanswered.length === mostUnanswered) unanswered.pop()?.abort();
    const mine = new AbortController();
    unanswered.push(mine);
    const answer = await check(qrCode, mine.signal);
    unanswered = unanswered.filter((other) => other !== mine);
    if (answer === "redeemed" && !isOver) {
      end();
      onRedeemed();
    }
    // Ignore late answers about an older code.
    if (answer === "expired" && qrCode === code?.qrCode) void renew();
  };
  const renew = async () => {
    if (isGettingCode || isOver) return;
    isGettingCode = true;
    try {
      const next = await getCode();
      if (isOver) return;
      code = next;
      onCode(next);
      poll(period);
    } catch (failure) {
      // If an old code is still shown, the next check asks for a new one again. A refusal stays one: the coupon has run
      // out, or was redeemed with another phone.
      if (isOver || (code && !isRefusal(failure))) return;
      end();
      onNoCode(failure);
    } finally {
      isGettingCode = false;
    }
  };

  const unwatch = appState.watch((state) => {
    if (state === "active") poll(periodAfterReturn);
    else clearInterval(timer);
  });
  const end = () => {
    isOver = true;
    clearInterval(timer);
    unwatch();
  };
  void renew();
  return end;
}

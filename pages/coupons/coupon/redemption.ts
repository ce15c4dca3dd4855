import type { CouponCode } from "#/foundation/api/coupons";
import type { AppState } from "#/platform/appState/contract";

interface Counter {
  appState: AppState;
  getCode: () => Promise<CouponCode>;
  /** What has become of a code. */
  check: (qrCode: string, signal: AbortSignal) => Promise<"open" | "redeemed" | "expired">;
  onCode: (code: CouponCode) => void;
  /** There is nothing yet that a seller could scan. */
  onNoCode: (failure: unknown) => void;
  /** Heard once. A check that was under way at the end may still bring it afterwards. */
  onRedeemed: () => void;
}

const period = 2000;
const periodAfterReturn = 3000;

/** A phone has about five connections to a server, and the list of sellers and a new code need one, too. */
const mostUnanswered = 3;

/**
 * Gets a code and asks whether a seller has redeemed the coupon with it, as long as the app is in the foreground. An
 * expired code is replaced. Returns what ends it.
 */
export function awaitRedemption(counter: Counter): () => void {
  const { appState, getCode, check, onCode, onNoCode, onRedeemed } = counter;
  let code: CouponCode | undefined;
  let isGettingCode = false;
  let isOver = false;
  let isRedeemed = false;
  let timer: ReturnType<typeof setInterval> | undefined;
  let unanswered: AbortController[] = [];

  const poll = (everyMs: number) => {
    clearInterval(timer);
    if (!code || isOver || appState.current() !== "active") return;
    const { qrCode } = code;
    timer = setInterval(() => void ask(qrCode), everyMs);
  };
  const ask = async (qrCode: string) => {
    // The newest gives way: the server may have forgotten it. The older ones may be slow, and still bring the result.
    if (unanswered.length === mostUnanswered) unanswered.pop()?.abort();
    const mine = new AbortController();
    unanswered.push(mine);
    const answer = await check(qrCode, mine.signal);
    unanswered = unanswered.filter((other) => other !== mine);
    if (answer === "redeemed" && !isRedeemed) {
      isRedeemed = true;
      end();
      onRedeemed();
    }
    // Late answers about an older code say nothing of the one that is shown.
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
      // With a code on the phone, the next check asks again.
      if (!code && !isOver) onNoCode(failure);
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

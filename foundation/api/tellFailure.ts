import { dynamicToastInfo } from "../feedback/toast";
import { failureText } from "../text/errorCodes";
import { replyOf } from "./http";
import { LoginEndedFailure } from "./loginEnd";

/** What both hooks for replies do about a failure. */
export interface FailureOptions {
  /** What the toast says in place of the usual text. */
  failureText?: string;
  /** The member can do without the reply: no toast. */
  isSilent?: boolean;
  /** Takes the place of the toast. */
  onFailure?: (failure: unknown) => void;
}

/** Tells why a call failed, unless the HTTP client has done so. */
export function tellFailure(failure: unknown, text?: string): void {
  const response = replyOf(failure);
  if (!response?.isTold && !(failure instanceof LoginEndedFailure))
    dynamicToastInfo(text ?? failureText({ response }), 2);
}

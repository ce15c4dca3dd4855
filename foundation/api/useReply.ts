import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { shallowEqual } from "react-redux";

import { useIsScreenFocused } from "#/common/overlays/layers";

import { showWait } from "../feedback/toast";
import { type FailureOptions, reasonOf, showFailure } from "./showFailure";
import { useNetworkReturn } from "./useNetworkReturn";

interface ReplyOptions<Reply, Question> extends FailureOptions {
  /**
   * The subject of the page's question: a text, a number, or a record of such. The hook asks by itself while the screen
   * is focused: once, and again on return if that failed. While it is undefined, nothing is asked.
   */
  about?: Question;
  /** `signal` is aborted when nobody waits for the reply any more, for calls with several steps. */
  ask: (question: Question, signal: AbortSignal) => Promise<Reply>;
  /**
   * Called only with replies that are still wanted. Anything that must happen with every reply belongs into `ask`. The
   * member may have opened another page meanwhile: before navigating, check `navigation.isFocused()`, or wait for their
   * return with `useLeadOn`.
   */
  onReply?: (reply: Reply, question: Question) => void;
  /** "refresh": ask again whenever the screen gets the focus back. */
  onReturn?: "refresh";
  /** Also ask while other screens cover this one, because they need the reply, too. */
  whenCovered?: boolean;
  /** Block everything while it waits, including the back key. */
  holdsEverything?: boolean;
}

/**
 * Requests the data that a page shows, or sends what a press triggers.
 *
 *     const contacts = useReply({ about: country, ask: loadCountryAttributes });
 *     const order = useReply({ ask: giftApi.createOrder, onReply: () => navigation.navigate("orderSuccessful") });
 *
 *     <Button onPress={() => order.send(gift)} />
 *     {(contacts.isWaiting || order.isWaiting) && <Loading />}
 *
 * When the subject changes, only the reply for the newest one counts; of several presses only the first, until its reply
 * arrives. Replies that arrive after the screen was closed are ignored.
 */
export function useReply<Reply, Question = void>(options: ReplyOptions<Reply, Question>) {
  const { about, onReturn, whenCovered = false, holdsEverything = false } = options;
  const isFocused = useIsScreenFocused();
  const [answer, setAnswer] = useState<{ to: Question; reply: Reply }>();
  // Also in a ref: one press can wait for several answers, and each may arrive before the next render.
  const lastAnswer = useRef(answer);
  const keep = (next: typeof answer) => {
    lastAnswer.current = next;
    setAnswer(next);
  };
  // A question that is asked at once is pending from the start, which saves a second render.
  const [isWaiting, setIsWaiting] = useState(about !== undefined && (isFocused || whenCovered));
  const [reason, setReason] = useState<string>();
  const [turn, setTurn] = useState(0);
  const subject = useRef({ about, isDue: true });
  // Also in a ref: a second press can come before the next render.
  const running = useRef<AbortController>(undefined);
  /** What to do with the answer that a press is waiting for. */
  const pressed = useRef<(reply: Reply) => void>(undefined);
  const [isPressed, setIsPressed] = useState(false);

  const takePress = () => {
    const goOn = pressed.current;
    pressed.current = undefined;
    setIsPressed(false);
    return goOn;
  };
  const end = () => {
    running.current?.abort();
    running.current = undefined;
    setIsWaiting(false);
    setReason(undefined);
  };
  const fail = useEffectEvent((failure: unknown) => {
    const { onFailure, isSilent, failureText, failureSeconds } = options;
    subject.current.isDue = true;
    setReason(failureText ?? reasonOf(failure));
    const isMissed = takePress() !== undefined || !isSilent;
    if (onFailure) onFailure(failure);
    else if (isFocused && isMissed) showFailure(failure, failureText, failureSeconds);
  });
  const hear = useEffectEvent((reply: Reply, question: Question) => {
    keep({ to: question, reply });
    try {
      options.onReply?.(reply, question);
    } catch (failure) {
      // A reply that lacks the expected data counts as a failure, so that nobody waits for what would follow.
      console.warn("A reply could not be used.", failure);
      keep(undefined);
      fail(failure);
      return;
    }
    const goOn = takePress();
    // If the member has moved on to another page, the press no longer counts.
    if (isFocused) goOn?.(reply);
  });
  const ask = async (question: Question) => {
    end();
    const { signal } = (running.current = new AbortController());
    setIsWaiting(true);
    let conclude: () => void;
    try {
      const reply = await options.ask(question, signal);
      conclude = () => hear(reply, question);
    } catch (failure) {
      conclude = () => fail(failure);
    }
    if (signal.aborted) return;
    end();
    conclude();
  };

  const askIfDue = useEffectEvent(() => {
    if (!isFocused && onReturn) subject.current.isDue = true;
    if (!(isFocused || whenCovered) || about === undefined || !subject.current.isDue) return;
    subject.current.isDue = false;
    void ask(about);
  });
  const follow = useEffectEvent(() => {
    // The record may be a new object in each render.
    if (shallowEqual(subject.current.about, about)) return;
    end();
    // A press that came before there was a subject is meant for the first one.
    if (subject.current.about !== undefined) takePress();
    subject.current = { about, isDue: true };
    askIfDue();
  });
  // Before the browser paints, or the page would be empty for a moment.
  useLayoutEffect(() => follow(), [about]);
  useLayoutEffect(() => askIfDue(), [isFocused, turn]);
  const hasFailed = about !== undefined && reason !== undefined;
  useNetworkReturn({ isWaiting, hasFailed }, () => setTurn((last) => last + 1));
  useEffect(() => () => running.current?.abort(), []);
  useEffect(() => {
    if (isWaiting && holdsEverything) return showWait();
  }, [isWaiting, holdsEverything]);

  /**
   * For a press that needs the answer: calls `goOn` with it, now or when it arrives. If the answer has failed or is
   * outdated, it is requested again, and this time a failure is shown. Only the last press counts. It may even come
   * before there is a subject, for the cities of a state that another reply names, for instance.
   */
  const whenKnown = (goOn: (reply: Reply) => void) => {
    const { about: now, isDue } = subject.current;
    const { current: last } = lastAnswer;
    const isCurrent = !isDue && !running.current;
    if (last && isCurrent && shallowEqual(last.to, now)) return goOn(last.reply);
    pressed.current = goOn;
    setIsPressed(true);
    if (now === undefined || running.current) return;
    subject.current.isDue = false;
    void ask(now);
  };

  const known = answer && shallowEqual(answer.to, about) ? answer : undefined;
  return {
    /** The answer for the current subject; undefined while it is unknown, which is not the same as an empty answer. */
    reply: known?.reply,
    /** For the overlay. It always ends, since the HTTP client limits the time of each call. */
    isWaiting,
    /** Why there is no answer, until the next attempt. */
    failure: reason,
    /** For a press. Does nothing while an earlier one is pending. */
    send: (question: Question) => {
      if (!running.current) void ask(question);
    },
    whenKnown,
    /** For "Try again" where the last known reply still shows: without the overlay nobody would see that it waits. */
    tryAgain: () => whenKnown(() => undefined),
    /** For a press that continues without the answer: requests it again if it is unknown. */
    askIfUnknown: () => {
      if (!known && !running.current && about !== undefined) void ask(about);
    },
    /** A press is waiting for the answer; for the overlay. */
    isPressed: isPressed && about !== undefined,
    /** Asks again about the current subject, at once or when the screen gets the focus next. */
    askAgain: () => {
      subject.current.isDue = true;
      setTurn((last) => last + 1);
    },
    /** Cancels the request. */
    end: () => {
      takePress();
      end();
    },
  };
}

type PartOfPage = Pick<ReturnType<typeof useReply>, "isPressed" | "failure" | "tryAgain">;

/** Several replies that one page shows, for one overlay and one "Try again". */
export function allOf(...parts: readonly PartOfPage[]): PartOfPage {
  const failed = parts.filter(({ failure }) => failure !== undefined);
  return {
    isPressed: parts.some((part) => part.isPressed),
    failure: failed[0]?.failure,
    tryAgain: () => {
      for (const part of failed) part.tryAgain();
    },
  };
}

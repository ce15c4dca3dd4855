import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { shallowEqual } from "react-redux";

import { useIsScreenFocused } from "#/common/overlays/layers";
import { Toast } from "#/common/overlays/toast";

import { type FailureOptions, reasonOf, showFailure } from "./showFailure";
import { useNetworkReturn } from "./useNetworkReturn";

interface ReplyOptions<Reply, Question> extends FailureOptions {
  /**
   * What the page shows something about: a text, a number, or a record of such. The hook asks about it by itself while
   * the screen is in front: once, and again on return when that failed. While it is undefined, nothing is asked.
   */
  about?: Question;
  /** `signal` tells a call of several steps that nobody waits for it any more. */
  ask: (question: Question, signal: AbortSignal) => Promise<Reply>;
  /**
   * Hears only replies that are still wanted. What has to be done with any reply belongs into `ask`. The member may have
   * opened another page meanwhile: before it leads on, ask `navigation.isFocused()`.
   */
  onReply?: (reply: Reply, question: Question) => void;
  /** "refresh": asks again whenever the screen comes back to the front. */
  onReturn?: "refresh";
  /** Asks below other screens as well: what the reply brings is for them, too. */
  whenCovered?: boolean;
  /** While it waits, nothing else can be pressed, the back key included. */
  holdsEverything?: boolean;
}

/**
 * Awaits what a page shows, or what comes of a press.
 *
 *     const contacts = useReply({ about: country, ask: loadCountryAttributes });
 *     const order = useReply({ ask: giftApi.createOrder, onReply: () => navigation.navigate("orderSuccessful") });
 *
 *     <Button onPress={() => order.send(gift)} />
 *     {(contacts.isWaiting || order.isWaiting) && <Loading />}
 *
 * Of several questions that a page is `about` the newest counts; of several presses the first, until its reply is
 * there. Nobody hears a reply that comes after its screen is gone.
 */
export function useReply<Reply, Question = void>(options: ReplyOptions<Reply, Question>) {
  const { about, onReturn, whenCovered = false, holdsEverything = false } = options;
  const isFocused = useIsScreenFocused();
  const [answer, setAnswer] = useState<{ to: Question; reply: Reply }>();
  // Not only in the state: one press can wait for several answers, and each may come before the page is drawn again.
  const lastAnswer = useRef(answer);
  const keep = (next: typeof answer) => {
    lastAnswer.current = next;
    setAnswer(next);
  };
  // What is asked at once waits from the start: the page need not be drawn a second time for it.
  const [isWaiting, setIsWaiting] = useState(about !== undefined && (isFocused || whenCovered));
  const [reason, setReason] = useState<string>();
  const [turn, setTurn] = useState(0);
  const subject = useRef({ about, isDue: true });
  // Not only in the state: a second press can come before the page is drawn again.
  const running = useRef<AbortController>(undefined);
  /** What a press does with the answer that it waits for. */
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
    const { onFailure, isSilent, failureText } = options;
    subject.current.isDue = true;
    setReason(failureText ?? reasonOf(failure));
    const isMissed = takePress() !== undefined || !isSilent;
    if (onFailure) onFailure(failure);
    else if (isFocused && isMissed) showFailure(failure, failureText);
  });
  const hear = useEffectEvent((reply: Reply, question: Question) => {
    keep({ to: question, reply });
    try {
      options.onReply?.(reply, question);
    } catch (failure) {
      // A reply that lacks what it is there for is as good as none, and nobody may wait for what follows it.
      console.warn("A reply could not be used.", failure);
      keep(undefined);
      fail(failure);
      return;
    }
    const goOn = takePress();
    // Who has gone on to another page no longer means the press.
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
    // A record may be made anew each time the page is drawn.
    if (shallowEqual(subject.current.about, about)) return;
    end();
    // A press that came before there was a question is meant for the first one.
    if (subject.current.about !== undefined) takePress();
    subject.current = { about, isDue: true };
    askIfDue();
  });
  // Before the page is drawn, which would show itself empty for a moment.
  useLayoutEffect(() => follow(), [about]);
  useLayoutEffect(() => askIfDue(), [isFocused, turn]);
  const hasFailed = about !== undefined && reason !== undefined;
  useNetworkReturn({ isWaiting, hasFailed }, () => setTurn((last) => last + 1));
  useEffect(() => () => running.current?.abort(), []);
  useEffect(() => {
    if (isWaiting && holdsEverything) return Toast.loading();
  }, [isWaiting, holdsEverything]);

  const known = answer && shallowEqual(answer.to, about) ? answer : undefined;
  return {
    /** The answer about what the page shows now; undefined while it is unknown, which is not the same as none. */
    reply: known?.reply,
    /** For the overlay. It ends with the reply or the failure, which the HTTP client brings in any case. */
    isWaiting,
    /** Why there is no answer, until it is asked for again. */
    failure: reason,
    /** For a press. Does nothing while an earlier one has no reply. */
    send: (question: Question) => {
      if (!running.current) void ask(question);
    },
    /**
     * For a press that can do nothing sensible without the answer: goes on with it, now or as soon as it is there. What
     * has failed is asked again, and this time a failure is told. An answer that is asked for anew, or was in vain, is
     * out of date. The last press counts. It may come just before there is anything to ask: for the cities of a state
     * that another reply names, say.
     */
    whenKnown: (goOn: (reply: Reply) => void) => {
      const { about: now, isDue } = subject.current;
      const { current: last } = lastAnswer;
      const isCurrent = !isDue && !running.current;
      if (last && isCurrent && shallowEqual(last.to, now)) return goOn(last.reply);
      pressed.current = goOn;
      setIsPressed(true);
      if (now === undefined || running.current) return;
      subject.current.isDue = false;
      void ask(now);
    },
    /** For a press that goes on without the answer: asks again if nobody has it. */
    askIfUnknown: () => {
      if (!known && !running.current && about !== undefined) void ask(about);
    },
    /** A press waits for the answer; for the overlay. */
    isPressed: isPressed && about !== undefined,
    /** Asks anew about what the page shows, at once or when the screen is next in front. */
    askAgain: () => {
      subject.current.isDue = true;
      setTurn((last) => last + 1);
    },
    /** Waits no longer. */
    end: () => {
      takePress();
      end();
    },
  };
}

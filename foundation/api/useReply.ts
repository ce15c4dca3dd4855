import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";

import { useInSight } from "../../common/overlays/layers";
import { tellFailure } from "./tellFailure";

interface ReplyOptions<Reply, Question> {
  /**
   * What the page shows something about. The hook asks about it by itself while the screen is in front: once, and
   * again on return when that failed. While it is undefined, nothing is asked.
   */
  about?: Question;
  /** `outdated` tells a call of several steps that nobody waits for it any more. */
  ask: (question: Question, outdated: AbortSignal) => Promise<Reply>;
  /** Hears only replies that are still wanted. What has to be done with any reply belongs into `ask`. */
  onReply?: (reply: Reply, question: Question) => void;
  /** Takes the place of the toast that tells why it failed. */
  onFailure?: (failure: unknown, question: Question) => void;
  /** The member can do without the reply: no toast. */
  isSilent?: boolean;
  /** "refresh": asks again whenever the screen comes back to the front. */
  onReturn?: "refresh";
}

/**
 * Awaits what a page shows, or what comes of a press.
 *
 *     const terms = useReply({ about: country, ask: masterdataApi.getTerms });
 *     const order = useReply({ ask: giftApi.order, onReply: () => navigation.navigate("orderSuccessful") });
 *
 *     <Button onPress={() => order.send(gift)} />
 *     {(terms.isWaiting || order.isWaiting) && <Loading />}
 *
 * Of several questions that a page is `about` the newest counts; of several presses the first, until its reply is
 * there. Nobody hears a reply that comes after its screen is gone.
 */
export function useReply<Reply, Question = void>(options: ReplyOptions<Reply, Question>) {
  const { about, onReturn } = options;
  const inSight = useInSight();
  const [answer, setAnswer] = useState<{ to: Question; reply: Reply }>();
  const [isWaiting, setIsWaiting] = useState(false);
  const [turn, setTurn] = useState(0);
  const subject = useRef({ about, isAsked: false });
  // Not only in the state: a second press can come before the page is drawn again.
  const running = useRef<AbortController>(undefined);

  const end = () => {
    running.current?.abort();
    running.current = undefined;
    setIsWaiting(false);
  };
  const hear = useEffectEvent((reply: Reply, question: Question) => {
    setAnswer({ to: question, reply });
    options.onReply?.(reply, question);
  });
  const fail = useEffectEvent((failure: unknown, question: Question) => {
    subject.current.isAsked = false;
    if (options.onFailure) options.onFailure(failure, question);
    else if (inSight && !options.isSilent) tellFailure(failure);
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
      conclude = () => fail(failure, question);
    }
    if (signal.aborted) return;
    end();
    conclude();
  };

  const follow = useEffectEvent(() => {
    if (!Object.is(subject.current.about, about)) {
      end();
      subject.current = { about, isAsked: false };
    }
    if (!inSight && onReturn && !running.current) subject.current.isAsked = false;
    if (!inSight || about === undefined || subject.current.isAsked) return;
    subject.current.isAsked = true;
    void ask(about);
  });
  // Before the page is drawn, which would show itself empty for a moment.
  useLayoutEffect(() => follow(), [about, inSight, turn]);
  useEffect(() => () => running.current?.abort(), []);

  return {
    /** The answer about what the page shows now. */
    reply: answer && Object.is(answer.to, about) ? answer.reply : undefined,
    /** For the overlay. It ends with the reply or the failure, which the HTTP client brings in any case. */
    isWaiting,
    /** For a press. Does nothing while an earlier one has no reply. */
    send: (question: Question) => {
      if (!running.current) void ask(question);
    },
    /** Asks anew about what the page shows, at once or when the screen is next in front. */
    askAgain: () => {
      subject.current.isAsked = false;
      setTurn((last) => last + 1);
    },
    /** Waits no longer. */
    end,
  };
}

import { useRef } from "react";

import { useReply } from "#/foundation/api/useReply";

export interface Inquiry {
  askAgain: () => void;
  /** Takes the call that sends the member's reply. */
  replyWith: <Result>(call: Promise<Result>) => Promise<Result>;
}

/**
 * Asks the back end at each visit of the home page whether it has a question for the member. An answer that is under
 * way while the member replies is ignored: it would bring up the same question again.
 */
export function useInquiry<Question>(
  load: () => Promise<Question>,
  offer: (question: Question) => void,
): Inquiry {
  const reply = useRef<Promise<unknown>>(undefined);
  const { end, askAgain } = useReply({
    about: "member",
    ask: async () => {
      await reply.current;
      return load();
    },
    onReply: offer,
    onReturn: "refresh",
    isSilent: true,
  });
  return {
    askAgain,
    replyWith: (call) => {
      end();
      reply.current = call.catch(() => undefined);
      return call;
    },
  };
}

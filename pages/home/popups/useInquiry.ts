import { useRef } from "react";

import { useReply } from "#/foundation/api/useReply";

export interface Inquiry {
  askAgain: () => void;
  /** Takes along the call with the member's reply. */
  replyWith: <Result>(call: Promise<Result>) => Promise<Result>;
}

/**
 * Something that the back end may want to know from the member, asked for at each visit of the home page. An answer
 * of the back end that was on its way while the member replied is out of date: it would bring the same question up
 * again.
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

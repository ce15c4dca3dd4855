/**
 * Something that the back end may want to know from the member. An answer of the back end that was on its way
 * while the member replied is out of date: it would bring the same question up again.
 */
export function createInquiry<Question>(
  load: () => Promise<Question>,
  offer: (question: Question) => void | Promise<void>,
) {
  let newest = 0;
  let reply: Promise<unknown> = Promise.resolve();
  return {
    async ask(): Promise<void> {
      const mine = ++newest;
      await reply;
      try {
        const question = await load();
        if (mine === newest) await offer(question);
      } catch {
        // The next visit of the home page asks again.
      }
    },
    /** Takes along the call with the member's reply. */
    replyWith<Result>(call: Promise<Result>): Promise<Result> {
      newest += 1;
      reply = call.catch(() => undefined);
      return call;
    },
  };
}

export type Inquiry = Pick<ReturnType<typeof createInquiry>, "ask" | "replyWith">;

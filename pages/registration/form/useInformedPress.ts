import { useEffect, useEffectEvent, useReducer } from "react";

/** What a press has to know first; `useReply` returns such. */
export interface Question {
  /** Undefined while it is unknown. */
  reply: unknown;
  isPressed: boolean;
  whenKnown: (goOn: () => void) => void;
  end: () => void;
}

/** A press that needs several answers, of which one may raise the next question. */
export function useInformedPress(questions: readonly Question[], act: () => void) {
  const [presses, press] = useReducer((count: number) => count + 1, 0);
  const goOn = useEffectEvent(() => {
    const open = questions.find(({ reply }) => reply === undefined);
    if (open) open.whenKnown(press);
    else act();
  });
  // Each answer presses again, but only once the page has drawn itself with it and has asked what follows from it.
  useEffect(() => {
    if (presses > 0) goOn();
  }, [presses]);
  return { press, awaited: questions.find(({ isPressed }) => isPressed) };
}

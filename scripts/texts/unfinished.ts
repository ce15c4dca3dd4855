/** Languages whose tables may lack texts, because people are still writing them. Members read these in English. */
export const unfinished = ["cs", "sk", "pl"];

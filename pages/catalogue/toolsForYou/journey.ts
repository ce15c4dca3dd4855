import type { TextKey } from "#/foundation/text/I18n";

/** A card to choose. */
export interface Choice {
  id: number | string;
  name: string;
  /** Address of a picture. */
  picture: string;
}

/** What the member works on. */
export interface Application extends Choice {
  /** The same in every language. */
  key: string;
}

export interface Answers {
  application?: Application;
  material?: Choice;
  /** Or depth, in millimetres. */
  diameter?: number;
}

const questions = ["application", "material", "diameter"] as const;
export type Question = (typeof questions)[number];

export const titles: Readonly<Record<Question, TextKey>> = {
  application: "toolsForYou.application.title",
  material: "toolsForYou.material.title",
  diameter: "toolsForYou.diameter.title",
};

/** Where the member is: at a question, at the tools that fit, or on the page that tells where they are sold. */
export type Journey = {
  /** Of the steps so far. A question that the member came back to still has its answer. */
  answers: Answers;
} & ({ step: Question | "tools" } | { step: "dealers"; address: string });

export const start: Journey = { step: "application", answers: {} };

/** The sizes that are not just called "Diameter", by the application's key in lower case. */
const measures: Readonly<Partial<Record<string, TextKey>>> = {
  corte: "toolsForYou.cuttingPhrase",
  cinzelamento: "toolsForYou.chisellingPhrase",
  "perfuração de núcleo": "toolsForYou.coreDrillingPhrase",
  perfuração: "toolsForYou.drillingPhrase",
};

/** The questions that don't matter for an application, and are skipped. */
const pointless: Readonly<Partial<Record<string, readonly Question[]>>> = {
  iluminação: ["material", "diameter"],
  "mistura / compressão": ["diameter"],
  fresagem: ["diameter"],
  aplainamento: ["diameter"],
  lixamento: ["diameter"],
  aquecimento: ["diameter"],
};

const isAsked = (question: Question, { key }: Application) =>
  !pointless[key.toLowerCase()]?.includes(question);

/** What the application calls the size that is asked for; nothing if none is. */
export const measureOf = (application: Application): TextKey | undefined =>
  isAsked("diameter", application)
    ? (measures[application.key.toLowerCase()] ?? "toolsForYou.diameterPhrase")
    : undefined;

/** The step after a question, and the questions that are skipped on the way. */
export function after(question: Question, application: Application) {
  const later = questions.slice(questions.indexOf(question) + 1);
  const next = later.find((one) => isAsked(one, application));
  return {
    next: next ?? ("tools" as const),
    skipped: next ? later.slice(0, later.indexOf(next)) : later,
  };
}

/** The questions that were answered so far. */
export function answered({ step, answers }: Journey): readonly Question[] {
  const passed =
    step === "tools" || step === "dealers"
      ? questions
      : questions.slice(0, questions.indexOf(step));
  return passed.filter((question) => answers[question] !== undefined);
}

/** Goes back to a question. It keeps its answer; later ones lose theirs. */
export function returnTo(question: Question, { answers }: Journey): Journey {
  const { application, material } = answers;
  const kept = {
    application: { application },
    material: { application, material },
    diameter: answers,
  };
  return { step: question, answers: kept[question] };
}

/** One step back; nothing at the first one. */
export function stepBack(journey: Journey): Journey | undefined {
  if (journey.step === "dealers") return { step: "tools", answers: journey.answers };
  const last = answered(journey).at(-1);
  return last && returnTo(last, journey);
}

export function textOf(question: Question, answers: Answers): string {
  const answer = answers[question];
  return typeof answer === "object" ? answer.name : String(answer ?? "");
}

import type { UnacknowledgedTerms } from "#/foundation/api/fullService";
import type { NpsQuestionnaire, SurveyInvitation } from "#/foundation/api/surveys";
import type { ParticipatedDetail } from "#/foundation/store/records";

/** What may wait for a member on the home page. */
export type Popup =
  | { kind: "appUpdate"; isForced: boolean }
  /** The documents that have changed. */
  | { kind: "terms"; terms: boolean; privacy: boolean }
  /** Of tools that were sold with full service. */
  | { kind: "fullServiceTerms"; terms: UnacknowledgedTerms }
  | { kind: "rewards"; outcomes: readonly ParticipatedDetail[] }
  | { kind: "nps"; questionnaires: readonly NpsQuestionnaire[] }
  | { kind: "survey"; survey: SurveyInvitation }
  | { kind: "rating" }
  | { kind: "emailReminder" }
  | { kind: "toolsForYou" };

/** These come first, in this order; all others as they were offered. */
const first: readonly Popup["kind"][] = ["appUpdate", "terms", "fullServiceTerms"];

const rank = ({ kind }: Popup) => (first.includes(kind) ? first.indexOf(kind) : first.length);

/** Several pop-ups of these kinds can wait at a time. */
function idOf(popup: Popup): number | string | undefined {
  if (popup.kind === "survey") return popup.survey.surveyId;
  return popup.kind === "fullServiceTerms" ? popup.terms.acceptanceIds.join() : undefined;
}

const pauseMs = 500;

type Turn =
  /** Nothing opens before the checks have ended whose pop-ups come first. */
  | { step: "held" }
  | { step: "free" }
  /** "away": it has opened another page. "over": the next one follows after a short pause. */
  | { step: "open" | "away" | "over"; popup: Popup };

export type PopupQueue = ReturnType<typeof createPopupQueue>;

/** Shows the pop-ups of one home page one at a time, whenever and in whatever order they are offered. */
export function createPopupQueue() {
  let waiting: readonly Popup[] = [];
  let turn: Turn = { step: "held" };
  const watchers = new Set<() => void>();

  const become = (next: Turn) => {
    turn = next;
    for (const watcher of watchers) watcher();
  };
  const open = () => (turn.step === "open" ? turn.popup : undefined);
  const showNext = () => {
    const [popup, ...rest] = waiting;
    waiting = rest;
    become(popup ? { step: "open", popup } : { step: "free" });
  };
  const end = (popup: Popup) => {
    become({ step: "over", popup });
    setTimeout(showNext, pauseMs);
  };
  /** Whether such a pop-up is waiting or open. */
  const holds = (matches: (popup: Popup) => boolean) =>
    waiting.some(matches) || ("popup" in turn && matches(turn.popup));

  return {
    /** Ignores a pop-up that is waiting or open already. */
    offer: (popup: Popup) => {
      const isSame = (other: Popup) => popup.kind === other.kind && idOf(popup) === idOf(other);
      if (holds(isSame)) return;
      waiting = [...waiting, popup].sort((one, other) => rank(one) - rank(other));
      if (turn.step === "free") showNext();
    },
    release: () => {
      if (turn.step === "held") showNext();
    },
    /** The pop-up on show was dealt with. */
    finish: () => {
      if (turn.step === "open") end(turn.popup);
    },
    /** The pop-up on show opens another page; the next one waits until the member is back. */
    leave: () => {
      if (turn.step === "open") become({ ...turn, step: "away" });
    },
    /** The home page is in front again. */
    comeBack: () => {
      if (turn.step === "away") end(turn.popup);
    },
    open,
    watch: (changed: () => void) => {
      watchers.add(changed);
      return () => {
        watchers.delete(changed);
      };
    },
  };
}

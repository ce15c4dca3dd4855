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

/** These go before all others; the others keep the order in which their checks have ended. */
const first: readonly Popup["kind"][] = ["appUpdate", "terms", "fullServiceTerms"];

const rank = ({ kind }: Popup) => (first.includes(kind) ? first.indexOf(kind) : first.length);

/** Tells those apart of which several may wait. */
function idOf(popup: Popup): number | string | undefined {
  if (popup.kind === "survey") return popup.survey.surveyId;
  return popup.kind === "fullServiceTerms" ? popup.terms.acceptanceIds.join() : undefined;
}

const pauseMs = 500;

type Turn =
  /** Nothing opens until the checks have ended whose pop-ups go first. */
  | { step: "held" }
  | { step: "free" }
  /** "away": it has led the member to another page. "over": the next one follows after a breath. */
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
  const showNext = () => {
    const [popup, ...rest] = waiting;
    waiting = rest;
    become(popup ? { step: "open", popup } : { step: "free" });
  };
  const end = (popup: Popup) => {
    become({ step: "over", popup });
    setTimeout(showNext, pauseMs);
  };
  /** Waiting, or having its turn. */
  const holds = (matches: (popup: Popup) => boolean) =>
    waiting.some(matches) || ("popup" in turn && matches(turn.popup));

  return {
    /** There is one of each kind at a time; of surveys and full service's terms, one of each. */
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
    open: () => (turn.step === "open" ? turn.popup : undefined),
    watch: (changed: () => void) => {
      watchers.add(changed);
      return () => {
        watchers.delete(changed);
      };
    },
  };
}

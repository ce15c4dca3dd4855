import { type Envelope, get, post, saving } from "./http";
import { path } from "./path";

export interface NpsQuestion {
  /** "RATING": a score from 0 to 10, "COMPLETION": a free text. */
  type: string;
  number: number;
  title: string;
  /** What the scores 0 and 10 stand for. */
  minValueHint?: string | null;
  maxValueHint?: string | null;
}

export interface NpsQuestionnaire {
  questionnaireId: number | string;
  title: string;
  questions: readonly NpsQuestion[];
}

export interface NpsAnswer {
  questionnaireId: number | string;
  type: string;
  questionNumber: number;
  /** Null for a question that was left out. */
  content: number | string | null;
}

/** The survey's own page gets the whole record, also what is not named here. */
export interface SurveyInvitation {
  surveyId: number | string;
  rewardNum?: number | null;
  /** "POINTS_REWARD", else cash. */
  rewardType?: string | null;
  cashUnit?: string | null;
}

interface AppRating {
  platform: string;
  /** Stars. */
  ratingContent: number;
  terminalType: string;
}

const cancel = (questionnaireId: number | string) =>
  post("/survey-service/nps/user/deliveryStatus", { questionnaireId, status: "CANCELLED" }, saving);

export const surveyApi = {
  getNpsByLanguage: (language: string) =>
    get<Envelope<NpsQuestionnaire[] | null>>(path`/survey-service/nps/user/${language}`),

  saveNps: (answers: readonly NpsAnswer[]) => post("/survey-service/nps/answer", answers, saving),

  /** The member does not want to answer; surveys and questionnaires share the call. */
  cancelNps: cancel,
  cancelSurvey: cancel,

  getSurvey: () =>
    get<Envelope<SurveyInvitation[] | null>>("/survey-service/survey/reward", {
      needs: ["surveyId"],
    }),

  saveAppRating: (rating: AppRating) => post("/survey-service/appRating/save", rating, saving),
};

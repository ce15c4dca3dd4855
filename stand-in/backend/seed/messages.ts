import type { FullServiceTerms, Member, Message, Questionnaire, Survey } from "../records";

const day = 24 * 3600 * 1000;
const ravi = "quillon-109";

type Draft = Omit<Message, "id" | "userId" | "createDatetime"> & { daysAgo: number };

const inbox: Draft[] = [
  {
    messageType: "MARKETING",
    title: "Double points on every grinder this month",
    content:
      "<p>Register an <b>angle grinder</b> this month and earn <b>twice the points</b>.</p><p>The offer ends with the month.</p>",
    status: "N",
    daysAgo: 1,
  },
  {
    messageType: "SERVICE",
    title: "Your invoice could not be accepted",
    content: "<p>We could not read your invoice.</p>#reason#<p>Please upload it again #link#.</p>",
    status: "N",
    daysAgo: 3,
    configs: [
      {
        actionType: "RENDER_REASON",
        placeholder: "#reason#",
        params: { value: "The date of the purchase is cut off." },
      },
      { actionType: "RENDER_CLICK_HERE_NAVIGATE", placeholder: "#link#", destination: "myTools" },
    ],
  },
  {
    messageType: "SYSTEM",
    title: "Tradeloom in your language",
    content: "<p>Choose the app's language in the settings, under <i>Language</i>.</p>",
    status: "N",
    daysAgo: 6,
  },
  {
    messageType: "SERVICE",
    title: "You have a new coupon",
    content: "<p>A coupon for a set of drill bits is yours.</p><p>#validity#</p>",
    status: "Y",
    daysAgo: 20,
    configs: [
      {
        actionType: "RENDER_DURATION",
        placeholder: "#validity#",
        destination: "#startDate#",
        params: { value: "01/12/2026" },
      },
      {
        actionType: "RENDER_DURATION",
        placeholder: "#validity#",
        destination: "#endDate#",
        params: { value: "31/03/2027" },
      },
    ],
  },
];

const welcome: Draft = {
  messageType: "SYSTEM",
  title: "Welcome to Tradeloom",
  content: "<p>Register your first tool: hold the phone over the code on its nameplate.</p>",
  status: "N",
  daysAgo: 0,
};

export function seedMessages({ consumer }: Member, now: number): Message[] {
  const drafts = consumer.tags === "Initialized" ? inbox : [welcome];
  return drafts.map(({ daysAgo, ...draft }, at) => ({
    ...structuredClone(draft),
    id: consumer.id * 100 + at,
    userId: consumer.id,
    createDatetime: now - daysAgo * day,
  }));
}

export const seedSurveys = (): Survey[] => [
  { surveyId: 8001, rewardNum: 50, rewardType: "POINTS_REWARD", cashUnit: "", invited: [ravi] },
  { surveyId: 8002, rewardNum: 0, rewardType: "", cashUnit: "", invited: [ravi] },
];

export const seedQuestionnaires = (): Questionnaire[] => [
  {
    questionnaireId: 8101,
    title: "How do you like Tradeloom?",
    questions: [
      {
        type: "RATING",
        number: 1,
        title: "How likely are you to recommend Tradeloom to a friend?",
        minValueHint: "not at all",
        maxValueHint: "very likely",
      },
      { type: "COMPLETION", number: 2, title: "What should we do better?" },
    ],
    invited: [ravi],
  },
];

export const seedFullServiceTerms = (): FullServiceTerms[] => [
  {
    owner: ravi,
    acceptanceIds: [7201, 7202],
    content:
      "<h3>Full service</h3><p>Repairs, wear parts and the collection of your tool are covered for 24 months from the purchase.</p>",
    accepted: false,
  },
];

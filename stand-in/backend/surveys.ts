import { type Call, type Reply, type Service, data, done, field, list, number } from "./service";

/** Removes the member from the list of those who are still asked. */
function settle({ world, member }: Call, id: number): void {
  const asked = [
    world.questionnaires.find(({ questionnaireId }) => questionnaireId === id),
    world.surveys.find(({ surveyId }) => surveyId === id),
  ];
  for (const one of asked)
    if (one) one.invited = one.invited.filter((openId) => openId !== member.consumer.openId);
}

function answer(call: Call): Reply {
  for (const given of list(call.body)) settle(call, number(given, "questionnaireId"));
  return done;
}

export const surveyService: Service = {
  "GET /survey-service/nps/user/:language": ({ world, member }) =>
    data(world.questionnaires.filter(({ invited }) => invited.includes(member.consumer.openId))),
  "POST /survey-service/nps/answer": answer,
  "POST /survey-service/nps/user/deliveryStatus": (call) => {
    if (field(call.body, "status") === "CANCELLED")
      settle(call, number(call.body, "questionnaireId"));
    return done;
  },
  "GET /survey-service/survey/reward": ({ world, member }) =>
    data(world.surveys.filter(({ invited }) => invited.includes(member.consumer.openId))),
  // Sent by the survey's page, not by the app.
  "POST /survey-service/survey/:id/answer": (call) => {
    settle(call, Number(call.path["id"]));
    return done;
  },
  "POST /survey-service/appRating/save": () => done,
};

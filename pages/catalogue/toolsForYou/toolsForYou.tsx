import { useState } from "react";
import { StyleSheet, View } from "react-native";

import { eventNameObject } from "#/foundation/analytics/eventNames";
import { useAppSelector } from "#/foundation/store/hooks";
import { globalStyleSheet } from "#/foundation/styles/globalStyleSheet";
import { I18n } from "#/foundation/text/I18n";
import { AwaitedPage } from "#/foundation/widgets/awaitedPage";
import { TavikHeaderWithLogo } from "#/foundation/widgets/tavikHeaderWithLogo";
import { TavikTitle } from "#/foundation/widgets/tavikTitle";

import { AnswersSoFar } from "./answersSoFar";
import { loadApplications, loadMaterials } from "./choices";
import { ChoiceStep } from "./choiceStep";
import { DiameterStep } from "./diameterStep";
import {
  after,
  type Answers,
  type Application,
  type Journey,
  measureOf,
  type Question,
  returnTo,
  start,
  stepBack,
  textOf,
  titles,
} from "./journey";
import { ToolsStep } from "./toolsStep";
import { track } from "./track";

/** Leads by up to three questions to the tools that fit a job. */
export function ToolsForYou() {
  const [journey, setJourney] = useState(start);
  const former = stepBack(journey);
  const goBack = former && (() => setJourney(former));
  return (
    <View style={globalStyleSheet.container}>
      <TavikHeaderWithLogo logo={false} />
      <TavikTitle title={I18n.t("toolsForYou.title")} backFunc={goBack} />
      {journey.step !== "dealers" && (
        <AnswersSoFar
          journey={journey}
          onPress={(question) => setJourney(returnTo(question, journey))}
        />
      )}
      <View key={journey.step} style={styles.step}>
        <Step journey={journey} onMove={setJourney} />
      </View>
    </View>
  );
}

interface StepProps {
  journey: Journey;
  onMove: (journey: Journey) => void;
}

function Step({ journey, onMove }: StepProps) {
  const country = useAppSelector(({ login }) => login.consumerInfo?.country ?? "");
  const { answers } = journey;
  const { application, material, diameter } = answers;

  const goOn = (question: Question, given: Answers & { application: Application }) => {
    const { next, skipped } = after(question, given.application);
    track(eventNameObject.tools_for_you[question], textOf(question, given));
    for (const other of skipped) track(eventNameObject.tools_for_you[other], null);
    onMove({ step: next, answers: given });
  };

  if (journey.step === "application" || !application) {
    return (
      <ChoiceStep
        title={I18n.t(titles.application)}
        load={() => loadApplications(country)}
        chosen={application}
        onChoose={(chosen) => goOn("application", { application: chosen })}
      />
    );
  }
  switch (journey.step) {
    case "material":
      return (
        <ChoiceStep
          title={I18n.t(titles.material)}
          load={() => loadMaterials(country, application)}
          chosen={material}
          onChoose={(chosen) => goOn("material", { application, material: chosen })}
        />
      );
    case "diameter":
      return (
        <DiameterStep
          title={I18n.t(measureOf(application) ?? titles.diameter)}
          picture={application.picture}
          answer={diameter}
          onAnswer={(typed) => goOn("diameter", { application, material, diameter: typed })}
        />
      );
    case "tools":
      return (
        <ToolsStep
          answers={{ ...answers, application }}
          country={country}
          onDealers={(address) => onMove({ step: "dealers", answers, address })}
          onRestart={() => onMove(start)}
        />
      );
    case "dealers":
      return <AwaitedPage address={journey.address} geolocationEnabled />;
  }
}

const styles = StyleSheet.create({ step: { flex: 1 } });

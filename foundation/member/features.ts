import { keyValue } from "#/platform/keyValue";

import { countryApi } from "../api/countries";
import { dynamicToastInfo, showWait } from "../feedback/toast";
import { customParameterKeys, type FEATURE_NAME } from "../settings/constants";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";
import type { ConsumerInfo } from "../store/records";
import { I18n } from "../text/I18n";

type Feature = (typeof FEATURE_NAME)[keyof typeof FEATURE_NAME];

/** After this time the last stored list is used until the new one arrives. */
const patienceMs = 2000;

/** Resolves as soon as there is a list to use. */
let underWay: Promise<void> | undefined;

type Member = Pick<ConsumerInfo, "country" | "consumerTypeDes">;

const typeOf = ({ consumerTypeDes }: Member) => consumerTypeDes?.split(" ")[0];

/** The key of the last list for such members. */
const copyFor = (member: Member) => `disabledFeatures${typeOf(member)}_${member.country}`;

/** Loads which features are disabled for the member's country and type. */
export async function loadDisabledFeatureList(
  consumer: Member | null = mainStore.getState().login.consumerInfo,
): Promise<void> {
  const mine = (underWay = load(consumer));
  await mine;
  if (underWay === mine) underWay = undefined;
}

async function load(consumer: Member | null): Promise<void> {
  if (!consumer) return;
  const parameter =
    customParameterKeys[`disabledFeatures${typeOf(consumer)}` as keyof typeof customParameterKeys];
  if (!parameter) return;

  const copy = copyFor(consumer);
  const learn = (names: string | null | undefined) => {
    const member = mainStore.getState().login.consumerInfo;
    // Somebody else may have logged in meanwhile, with other disabled features.
    if (member && copyFor(member) === copy)
      mainStore.dispatch(appActions.setDisabledFeatures(namesIn(names)));
  };
  let hasAnswer = false;
  const answer = countryApi.getCustomParameter(consumer.country, parameter).then((reply) => {
    hasAnswer = true;
    learn(reply?.value);
    keyValue.set(copy, namesIn(reply?.value).join(",")).catch(() => {
      // The stored list is only needed the next time there is no network.
    });
  });
  let clock: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<void>((resolve) => {
    clock = setTimeout(resolve, patienceMs);
  });
  // If the call fails, the stored list is used.
  await Promise.race([answer.catch(() => undefined), late]);
  clearTimeout(clock);
  if (hasAnswer) return;
  const last = await keyValue.get(copy).catch(() => null);
  if (!hasAnswer) learn(last);
}

function namesIn(text: string | null | undefined): string[] {
  return text ? text.split(",").map((name) => name.trim()) : [];
}

let lastPress = 0;

/**
 * A press handler that runs the action unless the feature is disabled. If several presses wait for the list, the last
 * one counts.
 */
export function wrapForCheckingAvailablity(feature: Feature, action: () => void): () => void {
  return () => {
    const press = ++lastPress;
    const goOn = () => {
      if (press !== lastPress) return;
      if (mainStore.getState().common.disabledFeatures?.includes(feature))
        dynamicToastInfo(I18n.t("home.index.coming_soon"), 0.5);
      else action();
    };
    if (mainStore.getState().common.disabledFeatures) return goOn();
    const endWait = showWait();
    void (underWay ?? loadDisabledFeatureList()).then(() => {
      endWait();
      goOn();
    });
  };
}

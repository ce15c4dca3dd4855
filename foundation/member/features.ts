import { Toast } from "#/common/overlays/toast";
import { keyValue } from "#/platform/keyValue";

import { countryApi } from "../api/countries";
import { dynamicToastInfo } from "../feedback/toast";
import { customParameterKeys, type FEATURE_NAME } from "../settings/constants";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";
import type { ConsumerInfo } from "../store/records";
import { I18n } from "../text/I18n";

type Feature = (typeof FEATURE_NAME)[keyof typeof FEATURE_NAME];

/** After this time the list that the back end gave last counts, until the new one is there. */
const patienceMs = 2000;

/** Settles as soon as some list counts. */
let underWay: Promise<void> | undefined;

type Member = Pick<ConsumerInfo, "country" | "consumerTypeDes">;

const typeOf = ({ consumerTypeDes }: Member) => consumerTypeDes?.split(" ")[0];

/** Where the last list for such members is kept. */
const copyFor = (member: Member) => `disabledFeatures${typeOf(member)}_${member.country}`;

/** Learns which features are switched off for the member's country and type. */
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
    // Somebody else may have logged in meanwhile, for whom other features are switched off.
    if (member && copyFor(member) === copy)
      mainStore.dispatch(appActions.setDisabledFeatures(namesIn(names)));
  };
  let hasAnswer = false;
  const answer = countryApi.getCustomParameter(consumer.country, parameter).then((reply) => {
    hasAnswer = true;
    learn(reply?.value);
    keyValue.set(copy, namesIn(reply?.value).join(",")).catch(() => {
      // The copy only serves the next time without a network.
    });
  });
  let clock: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<void>((resolve) => {
    clock = setTimeout(resolve, patienceMs);
  });
  // Without an answer the copy counts.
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

/** A press handler that runs the action unless the feature is switched off. Of presses that wait for it the last counts. */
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
    const endWait = Toast.loading();
    void (underWay ?? loadDisabledFeatureList()).then(() => {
      endWait();
      goOn();
    });
  };
}

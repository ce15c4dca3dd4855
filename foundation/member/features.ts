import { keyValue } from "../../platform/keyValue";
import { countryApi } from "../api/countries";
import { dynamicToastInfo } from "../feedback/toast";
import { customParameterKeys, type FEATURE_NAME } from "../settings/constants";
import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";
import type { ConsumerInfo } from "../store/records";
import { I18n } from "../text/I18n";

type Feature = (typeof FEATURE_NAME)[keyof typeof FEATURE_NAME];

/** Learns which features are switched off for the member's country and type; without the back end, what it said last. */
export async function loadDisabledFeatureList(
  consumer: Pick<ConsumerInfo, "country" | "consumerTypeDes"> | null = mainStore.getState().login
    .consumerInfo,
): Promise<void> {
  const [type] = consumer?.consumerTypeDes?.split(" ") ?? [];
  const parameter =
    customParameterKeys[`disabledFeatures${type}` as keyof typeof customParameterKeys];
  if (!consumer || !parameter) return;

  const copy = `disabledFeatures${type}_${consumer.country}`;
  let features: string[];
  try {
    features = namesIn((await countryApi.getCustomParameter(consumer.country, parameter))?.value);
    keyValue.set(copy, features.join(",")).catch(() => {
      // The copy only serves the next time without a network.
    });
  } catch {
    features = namesIn(await keyValue.get(copy).catch(() => null));
  }
  mainStore.dispatch(appActions.setDisabledFeatures(features));
}

function namesIn(text: string | null | undefined): string[] {
  return text ? text.split(",").map((name) => name.trim()) : [];
}

/** A press handler that runs the action unless the feature is switched off. */
export function wrapForCheckingAvailablity(feature: Feature, action: () => void): () => void {
  return () => {
    const { disabledFeatures } = mainStore.getState().common;
    if (!disabledFeatures) void loadDisabledFeatureList();
    else if (disabledFeatures.includes(feature))
      dynamicToastInfo(I18n.t("home.index.coming_soon"), 0.5);
    else action();
  };
}

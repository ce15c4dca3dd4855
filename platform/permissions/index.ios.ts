import { Camera } from "expo-camera";
import * as contacts from "expo-contacts";
import * as places from "expo-location";
import * as notifications from "expo-notifications";
import { AppState } from "react-native";

import { central } from "../bluetooth";
import {
  type PermissionAnswer,
  type PermissionName,
  type Permissions,
  permissionNames,
} from "./contract";

interface Question {
  look(): Promise<PermissionAnswer>;
  ask(): Promise<PermissionAnswer>;
}

interface PhonesAnswer {
  granted: boolean;
  canAskAgain: boolean;
}

const answerOf = ({ granted, canAskAgain }: PhonesAnswer): PermissionAnswer =>
  granted ? "granted" : canAskAgain ? "denied" : "never_ask_again";

/** How long the phone may take to return an answer once its dialog has closed. */
const handOverMs = 1000;

type Call = () => Promise<PhonesAnswer>;

/** Locking the phone closes the dialog, too. The one for the location then never returns an answer. */
async function answered(look: Call, ask: Call): Promise<PhonesAnswer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let giveUp = () => {};
  const givenUp = new Promise<void>((resolve) => {
    giveUp = resolve;
  });
  // The app is active only while no dialog covers it.
  const subscription = AppState.addEventListener("change", (state) => {
    clearTimeout(timer);
    if (state === "active") timer = setTimeout(giveUp, handOverMs);
  });
  try {
    return await Promise.race([ask(), givenUp.then(look)]);
  } finally {
    clearTimeout(timer);
    subscription.remove();
  }
}

function question(look: Call, ask: Call): Question {
  let open: Promise<PermissionAnswer> | undefined;
  return {
    look: async () => answerOf(await look()),
    // A second request for the location would take the answer away from the first one, which then never ends.
    ask: () =>
      (open ??= answered(look, ask)
        .then(answerOf)
        .finally(() => {
          open = undefined;
        })),
  };
}

const place = question(
  () => places.getForegroundPermissionsAsync(),
  async () =>
    // While location services are off, the phone may offer to turn them on instead, and return no answer.
    (await places.hasServicesEnabledAsync())
      ? places.requestForegroundPermissionsAsync()
      : places.getForegroundPermissionsAsync(),
);

/** The phone asks as soon as the app uses its radio, which reports its state once the member has answered. */
const radioAnswer = async () =>
  (await central().state()) === "Unauthorized" ? "never_ask_again" : "granted";
const radio: Question = { look: radioAnswer, ask: radioAnswer };

const questions: Record<PermissionName, Question> = {
  [permissionNames.camera]: question(
    () => Camera.getCameraPermissionsAsync(),
    () => Camera.requestCameraPermissionsAsync(),
  ),
  [permissionNames.fineLocation]: place,
  [permissionNames.coarseLocation]: place,
  [permissionNames.contacts]: question(
    () => contacts.getPermissionsAsync(),
    () => contacts.requestPermissionsAsync(),
  ),
  [permissionNames.notifications]: question(
    () => notifications.getPermissionsAsync(),
    () => notifications.requestPermissionsAsync(),
  ),
  [permissionNames.bluetoothScan]: radio,
  [permissionNames.bluetoothConnect]: radio,
};

export const permissions: Permissions = {
  check: (permission) => questions[permission].look(),
  request: (wanted) => Promise.all(wanted.map((permission) => questions[permission].ask())),
  checkKnowsRefusals: true,
  dialogGivesReason: true,
  bluetoothNeedsLocation: false,
};

import { StyleSheet } from "react-native";

import { films } from "#/assets/films";
import authorizeApp from "#/assets/images/authorizeApp.png";
import { Text } from "#/common/widgets/text";

import { usingMockSDK } from "../host/config";
import { tc } from "../host/texts";
import { devicesActions } from "../state/devices/devices";
import { lookupDevice } from "../state/devices/selectors";
import { useModuleDispatch, useModuleSelector } from "../state/hooks";
import { deviceActions } from "../state/tool/deviceActions";
import { ConnectivityColors } from "../vocabulary/palette";
import { fixedTexts } from "./fixedTexts";
import { MessageCard } from "./messageCard";
import { ModalFilm, ModalPicture } from "./modalPicture";
import { modalSubtitle, TavikModal } from "./tavikModal";

/** Before a phone may change a tool, somebody has to press a button of the tool. This leads the member through it. */
export function ToolAuthorization({ id }: { id: string }) {
  const isConnected = useModuleSelector((state) => lookupDevice(id, state)?.connected);
  const status = useModuleSelector((state) => lookupDevice(id, state)?._status);
  const dispatch = useModuleDispatch();
  if (!status) return null;

  const { authorizeConfirming, authorizeFirstAdd, authorizing, authorizingFor, loadingModal } =
    status;
  const operationId = authorizingFor?.operationId;
  const { authorizeApp: authorize, cancelAuthorize } = deviceActions;
  return (
    <>
      {authorizeConfirming && isConnected && !loadingModal && (
        <AuthorizeConfirm
          firstAdd={authorizeFirstAdd}
          confirmAuthorize={() => dispatch(authorize({ id })(operationId))}
          cancelAuthorize={() => dispatch(cancelAuthorize({ id })(operationId))}
        />
      )}
      {Boolean(authorizing) && (
        <Authorizing
          countdown={authorizing}
          simulateHMIPress={() => dispatch(devicesActions.simulateUserHMIAction({ id }))}
        />
      )}
    </>
  );
}

interface AuthorizeConfirmProps {
  /** The tool has just been added. */
  firstAdd?: boolean;
  confirmAuthorize: () => void;
  cancelAuthorize: () => void;
}

const AuthorizeConfirm = ({
  firstAdd,
  confirmAuthorize,
  cancelAuthorize,
}: AuthorizeConfirmProps) => (
  <MessageCard
    scene={<ModalPicture picture={authorizeApp} />}
    title={tc("modal.appAuthorization.authorizeTitle")}
    body={
      (firstAdd ? tc("modal.appAuthorization.confirmationFor1stTime") : "") +
      tc("modal.appAuthorization.confirmation")
    }
    buttons={[
      { type: "secondary", text: tc("modal.ok"), onPress: confirmAuthorize },
      { type: "tertiary", text: tc("modal.cancel"), onPress: cancelAuthorize },
    ]}
  />
);

interface AuthorizingProps {
  /** Seconds that are left. */
  countdown?: number;
  /** Stands in for the press on the button of a simulated tool. */
  simulateHMIPress: () => void;
}

/** Counts down while the tool waits for the press. The member cannot close this dialog. */
export const Authorizing = ({ countdown = 10, simulateHMIPress }: AuthorizingProps) => (
  <TavikModal
    buttons={
      usingMockSDK()
        ? [
            {
              type: "secondary",
              text: fixedTexts.simulatePress,
              onPress: simulateHMIPress,
              style: styles.simulation,
            },
          ]
        : []
    }
  >
    <ModalFilm film={films.pressButton} />
    <Text style={modalSubtitle}>
      {tc("modal.appAuthorization.content1")}
      {gap}
      <Text style={styles.countdown}>{countdown}</Text>
      {gap}
      {tc("modal.appAuthorization.content2")}
    </Text>
  </TavikModal>
);

const gap = "\u00a0".repeat(3);

const styles = StyleSheet.create({
  simulation: { width: 250 },
  countdown: { color: ConnectivityColors.lightBlue },
});

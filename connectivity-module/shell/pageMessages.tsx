import { type AlertButton, AlertCard } from "../../common/overlays/alert";
import { ScreenLayer } from "../../common/overlays/layers";
import { LoadingCard } from "../../common/overlays/toast";
import { host } from "../host/host";
import { tc } from "../host/texts";
import { commonActions } from "../state/common/common";
import { selectModalLoading, selectModalMessage } from "../state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "../state/hooks";
import { nfcToolActions } from "../state/nfc/toolFeatures";
import type { MessageModal, NamedModal } from "../vocabulary/messages";
import { navigation } from "./navigation";

interface Content {
  title?: string;
  message?: string;
  buttons: readonly AlertButton[];
}

/** What the dialogs say that are always the same. Two of them speak English everywhere. */
const namedModals: Readonly<Record<NamedModal["modalId"], () => Content>> = {
  flightMode: () => ({
    title: tc("toolDetail.toolFlightMode"),
    message: `${tc("toolDetail.toolFlightModeHint")}\n\n${tc("toolDetail.toolFlightModeWarning")}`,
    buttons: [{ text: tc("modal.ok") }],
  }),
  hostAppError: () => ({ title: "Error!", buttons: [{ text: "OK" }] }),
  mediaWritePermission: () => ({
    title: "To export report, please enable media write permission in settings.",
    buttons: [
      { text: "OK" },
      { text: "Go to Settings", onPress: () => navigation.openAppSettings() },
    ],
  }),
  loginRequired: () => ({
    title: tc("modal.loginRequired.title"),
    message: tc("modal.loginRequired.content"),
    buttons: [
      { text: tc("modal.cancel") },
      { text: tc("modal.ok"), onPress: () => navigation.openHostPage(host.loginPage) },
    ],
  }),
};

const contentOf = (modal: MessageModal): Content =>
  modal.modalId
    ? namedModals[modal.modalId]()
    : {
        title: modal.title,
        message: modal.body,
        buttons: [{ text: modal.customizedText ?? tc("modal.ok") }],
      };

/** The dialog that the module's flows want to show. */
function MessageDialog() {
  const modal = useModuleSelector(selectModalMessage);
  const dispatch = useModuleDispatch();
  if (!modal) return null;
  const press = ({ onPress }: AlertButton) => {
    onPress?.();
    dispatch(commonActions.clearMessageModal());
  };
  return (
    <ScreenLayer>
      <AlertCard {...contentOf(modal)} onPress={press} />
    </ScreenLayer>
  );
}

/** What lies over a page: what it waits for, what an NFC tool is to do before a tap, and messages above all. */
export function PageMessages({ toolId }: { toolId?: string }) {
  const tool = useModuleSelector(({ connectivity }) =>
    connectivity.devices.find(({ id }) => id === toolId),
  );
  const loading = useModuleSelector(selectModalLoading);
  const dispatch = useModuleDispatch();
  const awaited = loading ?? tool?._status?.loadingModal;

  const waitsForStandby =
    tool?.isNfc &&
    !tool.donotShowToolStandbyModal &&
    tool._status?.writingCapabilities &&
    !tool._status.hideToolStandbyModal;
  const standby = [
    { text: tc("modal.doNotShowAgain"), donotShowAgain: true },
    { text: tc("modal.ok"), donotShowAgain: false },
  ].map(({ text, donotShowAgain }) => ({
    text,
    onPress: () => {
      if (tool) dispatch(nfcToolActions.closeToolStandbyModalPressed(tool.id, donotShowAgain));
    },
  }));

  return (
    <>
      {awaited && (
        <ScreenLayer>
          <LoadingCard text={tc(awaited)} />
        </ScreenLayer>
      )}
      {waitsForStandby && (
        <ScreenLayer>
          <AlertCard
            title={tc("modal.nfc.standby.title")}
            message={tc("modal.nfc.standby.content")}
            buttons={standby}
            onPress={({ onPress }) => onPress?.()}
          />
        </ScreenLayer>
      )}
      <MessageDialog />
    </>
  );
}

import { QueuedDialog, useIsScreenFocused } from "#/common/overlays/layers";
import { ErrorBoundary } from "#/common/widgets/errorBoundary";

import { tc } from "../host/texts";
import { commonActions } from "../state/common/common";
import { selectModalLoading, selectModalMessage } from "../state/common/selectors";
import { devicesActions } from "../state/devices/devices";
import { lookupDevice, lostTools } from "../state/devices/selectors";
import { useModuleDispatch, useModuleSelector } from "../state/hooks";
import type { DeviceRecord } from "../state/tool/record";
import { displayToolName } from "../state/tool/selectors";
import { NFCEnableModal, NFCStandbyModal, NFCTapModal } from "../ui/nfcModals";
import { TavikLoadingModal } from "../ui/tavikLoadingModal";
import { TavikMessageModal } from "../ui/tavikMessageModal";
import { ToolAuthorization } from "../ui/toolAuthorization";

/** The dialogs that the module's flows show over the page in front, whichever it is. No page renders them itself. */
export function PageMessages({ toolId }: { toolId?: string }) {
  return useIsScreenFocused() ? (
    <>
      <ErrorBoundary>
        {toolId !== undefined && <ToolMessages id={toolId} />}
        <NFCEnableModal />
        <NFCTapModal />
        <LostTools />
      </ErrorBoundary>
      <CommonMessages />
    </>
  ) : null;
}

/** Only for pages about one tool. */
function ToolMessages({ id }: { id: string }) {
  const loading = useModuleSelector((state) => lookupDevice(id, state)?._status?.loadingModal);
  return (
    <>
      <ToolAuthorization id={id} />
      <TavikLoadingModal message={loading} rank="toolLoading" />
      <NFCStandbyModal id={id} />
    </>
  );
}

/** The names of the tools. Tools that share a name get their serial number added. */
function namesOf(tools: readonly DeviceRecord[]): string {
  const names = tools.map(displayToolName);
  const isShared = (name: string) => names.indexOf(name) !== names.lastIndexOf(name);
  return tools
    .map((tool) => {
      const name = displayToolName(tool);
      return isShared(name) && tool.serialNumber ? `${name} (${tool.serialNumber})` : name;
    })
    .join(", ");
}

/** One message for all tools whose connection was lost. It closes by itself when they are connected again. */
function LostTools() {
  const names = useModuleSelector((state) => namesOf(lostTools(state)));
  const isOne = useModuleSelector((state) => lostTools(state).length === 1);
  const dispatch = useModuleDispatch();
  return (
    <TavikMessageModal
      message={
        names
          ? { type: "error", title: names, isOmit: isOne, body: tc("modal.autoDisconnect.content") }
          : undefined
      }
      rank="message"
      dismiss={() => dispatch(devicesActions.lostToolsSeen())}
    />
  );
}

function CommonMessages() {
  const loading = useModuleSelector(selectModalLoading);
  const message = useModuleSelector(selectModalMessage);
  const dispatch = useModuleDispatch();
  const dismiss = () => void dispatch(commonActions.clearMessageModal());
  return (
    <>
      <TavikLoadingModal message={loading} />
      {message && (
        <QueuedDialog onFailure={dismiss}>
          <TavikMessageModal message={message} rank="message" dismiss={dismiss} />
        </QueuedDialog>
      )}
    </>
  );
}

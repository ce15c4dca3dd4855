import { Turn, useInSight } from "../../common/overlays/layers";
import { Boundary } from "../../common/widgets/boundary";
import { commonActions } from "../state/common/common";
import { selectModalLoading, selectModalMessage } from "../state/common/selectors";
import { lookupDevice } from "../state/devices/selectors";
import { useModuleDispatch, useModuleSelector } from "../state/hooks";
import { NFCEnableModal, NFCStandbyModal, NFCTapModal } from "../ui/nfcModals";
import { TavikLoadingModal } from "../ui/tavikLoadingModal";
import { TavikMessageModal } from "../ui/tavikMessageModal";
import { ToolAuthorization } from "../ui/toolAuthorization";

/** What the module's flows lay over the page in front, whichever it is. No page draws these itself. */
export function PageMessages({ toolId }: { toolId?: string }) {
  return useInSight() ? (
    <>
      <Boundary>
        {toolId !== undefined && <ToolMessages id={toolId} />}
        <NFCEnableModal />
        <NFCTapModal />
      </Boundary>
      <CommonMessages />
    </>
  ) : null;
}

/** On the pages of one tool. */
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

function CommonMessages() {
  const loading = useModuleSelector(selectModalLoading);
  const message = useModuleSelector(selectModalMessage);
  const dispatch = useModuleDispatch();
  const dismiss = () => void dispatch(commonActions.clearMessageModal());
  return (
    <>
      <TavikLoadingModal message={loading} />
      {message && (
        <Turn onFailure={dismiss}>
          <TavikMessageModal message={message} rank="message" dismiss={dismiss} />
        </Turn>
      )}
    </>
  );
}

import { useState } from "react";

import maintenanceReminderImage from "#/assets/images/maintenanceReminderImage.png";
import { tc } from "#/connectivity-module/host/texts";
import { selectTrloUserId } from "#/connectivity-module/state/common/selectors";
import { useModuleDispatch, useModuleSelector } from "#/connectivity-module/state/hooks";
import { deviceActions } from "#/connectivity-module/state/tool/deviceActions";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import {
  isMergingServiceRecords,
  isShowDisclaimer,
} from "#/connectivity-module/state/tool/selectors";
import { ReadToEndModal } from "#/connectivity-module/ui/readToEndModal";
import { TavikLoadingModal } from "#/connectivity-module/ui/tavikLoadingModal";
import { useModuleNavigation } from "#/connectivity-module/ui/useModuleNavigation";

import { Confirmation } from "../frame/confirmation";
import { draftService } from "./draftService";

/**
 * The steps between the press on the reset button and the reset: loading the service records, the terms of the
 * warranty, and a confirmation.
 */
export function MaintenanceDialogs({ tool }: { tool: DeviceRecord }) {
  const [isAsking, setAsking] = useState(false);
  const dispatch = useModuleDispatch();
  const navigation = useModuleNavigation();
  const trloUserId = useModuleSelector(selectTrloUserId);

  const accept = () => {
    setAsking(true);
    dispatch(deviceActions.clearDisclaimerModal(tool)());
  };
  const showServices = () => {
    // The member may be elsewhere by then.
    if (navigation.isFocused())
      navigation.navigate("toolInfoPage", { id: tool.id, tab: 2, isNav: true });
  };
  const reset = () => {
    const banner = {
      message: tc("messageBanner.maintenanceReminder.resetSuccess"),
      type: "success",
      timeout: 3000,
      onAnimationEnd: showServices,
    } as const;
    dispatch(deviceActions.resetReminderCurrentValue(tool)(banner));
    dispatch(deviceActions.draftLatestServiceRecord(tool)(draftService(tool, trloUserId)));
  };
  return (
    <>
      {isShowDisclaimer(tool) && (
        <ReadToEndModal
          title={tc("maintenanceReminderDisclaimerTexts.title")}
          text={tc("maintenanceReminderDisclaimerTexts.content")}
          confirm={{ text: tc("modal.ok"), onPress: accept }}
        />
      )}
      {isAsking && (
        <Confirmation
          picture={maintenanceReminderImage}
          title={tc("toolDetail.maintenanceReminder.reset.title")}
          body={tc("toolDetail.maintenanceReminder.reset.content")}
          onConfirm={reset}
          onClose={() => setAsking(false)}
        />
      )}
      <TavikLoadingModal
        message={isMergingServiceRecords(tool) ? "modal.loading.default" : undefined}
      />
    </>
  );
}

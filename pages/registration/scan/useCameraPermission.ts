import { useEffect, useState } from "react";

import { getAndroidPermission } from "#/foundation/device/permission";
import { appState } from "#/platform/appState";
import { permissions } from "#/platform/permissions";
import { permissionNames } from "#/platform/permissions/contract";

const { camera } = permissionNames;

/** Asks for the camera. Whoever refuses it can allow it in the phone's settings, and finds it open on return. */
export function useCameraPermission(): "asked" | "granted" | "refused" {
  const [answer, setAnswer] = useState<"asked" | "granted" | "refused">("asked");

  useEffect(() => {
    void getAndroidPermission(
      [camera],
      () => setAnswer("granted"),
      () => setAnswer("refused"),
    );
  }, []);
  useEffect(() => {
    if (answer !== "refused") return undefined;
    return appState.watch((state) => {
      if (state !== "active") return;
      void permissions.check(camera).then((held) => {
        if (held === "granted") setAnswer("granted");
      });
    });
  }, [answer]);
  return answer;
}

import { useState } from "react";

import { failureName } from "#/common/store/savedRecord";
import { traitsOf } from "#/foundation/settings/countries";
import { device } from "#/platform/device";
import { keyValue } from "#/platform/keyValue";

const versionKey = "AppVersion";

/** The notice about the new login service, which visitors see after each update of the app. */
export function useLoginNotice() {
  const [isOpen, setIsOpen] = useState(false);
  return {
    isOpen,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
    /** `isNewVisitor`: the country has just been confirmed, so the notice shows in any case. */
    showIfNew: async (country: string, isNewVisitor: boolean) => {
      if (traitsOf(country).keptLoginService) return;
      const version = isNewVisitor ? null : await keyValue.get(versionKey).catch(() => null);
      if (version === device.appVersion) return;
      setIsOpen(true);
      keyValue.set(versionKey, device.appVersion).catch((failure: unknown) => {
        console.warn("The app's version could not be stored.", failureName(failure));
      });
    },
  };
}

import { type ReactNode, useEffect, useState } from "react";

import { TavikLoadingModal } from "#/connectivity-module/ui/tavikLoadingModal";
import { useModuleNavigation } from "#/connectivity-module/ui/useModuleNavigation";

/** Content with many views takes a while to draw, so the page first opens with a loading message. */
export function Delayed({ children }: { children: ReactNode }) {
  const [isDue, setDue] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setDue(true), 500);
    return () => clearTimeout(timer);
  }, []);
  const navigation = useModuleNavigation();
  return isDue ? (
    children
  ) : (
    <TavikLoadingModal message="modal.loading.default" onBack={() => navigation.goBack()} />
  );
}

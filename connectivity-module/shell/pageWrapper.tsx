import { type ReactNode, Suspense, useContext } from "react";
import { View } from "react-native";

import { AlertCard } from "../../common/overlays/alert";
import { ScreenLayer } from "../../common/overlays/layers";
import { tc } from "../host/texts";
import { ShownMessages } from "../ui/shownMessages";

/** Around each page. The pages below the one in front stay drawn, but a dialog shows for the one in front alone. */
export function PageWrapper({ children }: { children: ReactNode }) {
  const { modal, clearModal } = useContext(ShownMessages);
  return (
    <>
      <Suspense fallback={<View />}>{children}</Suspense>
      {modal && !modal.modalId && (
        <ScreenLayer>
          <AlertCard
            title={modal.title}
            message={modal.body}
            buttons={[{ text: modal.customizedText ?? tc("modal.ok") }]}
            onPress={clearModal}
          />
        </ScreenLayer>
      )}
    </>
  );
}

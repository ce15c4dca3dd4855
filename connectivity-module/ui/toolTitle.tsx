import type { ReactNode } from "react";
import { StyleSheet, View } from "react-native";

import { PullToRefresh } from "#/platform/refresh";
import type { PullToRefreshProps } from "#/platform/refresh/contract";

import { tc } from "../host/texts";
import { useModuleDispatch, useModuleSelector, useTool } from "../state/hooks";
import { nfcToolRead } from "../state/nfc/nfc";
import { isTapping } from "../state/nfc/selectors";
import { ConnectivityColors } from "../vocabulary/palette";
import { HeaderDivider } from "./headerDivider";
import { TavikICRefresh } from "./icons";
import { TrlonIconSize } from "./looks";
import { pointerLeft, RefreshBubble } from "./refreshBubble";
import { TavikTitle } from "./tavikTitle";

/** NFC tools send nothing by themselves: for new data the member has to hold the tool to the phone again. */
function useRead(id: string) {
  const uid = useTool(id, (tool) => tool.uid);
  const isReading = useModuleSelector((state) => Boolean(isTapping(state)));
  const dispatch = useModuleDispatch();
  const read = () => {
    if (!isReading) dispatch(nfcToolRead(uid));
  };
  return { isReading, read };
}

interface ToolTitleProps {
  id: string;
  title: string;
  /** More icons, at the right end. */
  children?: ReactNode;
}

/** The title bar of a tool's pages. For NFC tools it has an icon to read them again, with a reminder to do so. */
export function ToolTitle({ id, title, children }: ToolTitleProps) {
  const isNfc = useTool(id, (tool) => tool.isNfc);
  return (
    <>
      <View style={styles.aboveThePage}>
        <TavikTitle title={title}>
          {isNfc && <ReadIcon id={id} />}
          {children}
        </TavikTitle>
      </View>
      <HeaderDivider />
    </>
  );
}

function ReadIcon({ id }: { id: string }) {
  const { isReading, read } = useRead(id);
  const { lightGray, tavikBlue50 } = ConnectivityColors;
  return (
    <View>
      <TavikICRefresh
        size={TrlonIconSize.xlarge}
        color={isReading ? lightGray : tavikBlue50}
        accessibilityLabel={tc("spoken.refresh")}
        onPress={read}
      />
      <RefreshBubble
        id={id}
        text={tc("messageBanner.nfc.refreshPrompt")}
        top={TrlonIconSize.xlarge + 10}
        left={-pointerLeft}
      />
    </View>
  );
}

/** Reads an NFC tool again when its page is pulled down. Use it as the `refreshControl` of the page's scroll view. */
export function PullToRead({ id, ...frame }: { id: string } & Partial<PullToRefreshProps>) {
  const { isReading, read } = useRead(id);
  return (
    <PullToRefresh
      {...frame}
      colors={[ConnectivityColors.tavikBlue50]}
      refreshing={isReading}
      onRefresh={read}
    />
  );
}

const styles = StyleSheet.create({ aboveThePage: { zIndex: 1 } });

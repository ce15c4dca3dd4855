import { memo, useState } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";
import { shallowEqual } from "react-redux";

import { ErrorBoundary } from "#/common/widgets/errorBoundary";
import { openedMenuDeviceId } from "#/connectivity-module/state/common/selectors";
import { useModuleSelector } from "#/connectivity-module/state/hooks";
import type { DeviceRecord } from "#/connectivity-module/state/tool/record";
import { margin } from "#/connectivity-module/ui/looks";
import { PullToRefresh } from "#/platform/refresh";

import { useOpenRow } from "../../useOpenRow";
import { ConnectedToolCard } from "./connectedToolCard";
import { looksSame } from "./listedTools";
import { ToolRow } from "./toolRow";

interface EntryProps {
  tool: DeviceRecord;
  isNear: boolean;
  isOpen: boolean;
  turn: (id: string, isOpen: boolean) => void;
}

const Entry = memo(
  ({ tool, isNear, isOpen, turn }: EntryProps) => (
    <ErrorBoundary>
      {tool.connected ? (
        <ConnectedToolCard tool={tool} />
      ) : (
        <ToolRow {...{ tool, isNear, isOpen }} onTurn={(opens) => turn(tool.id, opens)} />
      )}
    </ErrorBoundary>
  ),
  // When one tool looks different, the others get new records, too. Those that look the same are not rendered again.
  ({ tool, ...row }, { tool: now, ...rowNow }) => looksSame(tool, now) && shallowEqual(row, rowNow),
);

/** Freezes the list while a menu is open. Otherwise the cards could move, and the menu would point to another tool. */
function useStillBehindMenu(tools: readonly DeviceRecord[]) {
  const menuId = useModuleSelector(openedMenuDeviceId);
  const isMenuOpen = tools.some(({ id, connected }) => connected && id === menuId);
  const [shown, setShown] = useState(tools);
  if (!isMenuOpen && shown !== tools) setShown(tools);
  return isMenuOpen ? shown : tools;
}

interface ToolListProps extends Pick<
  FlatListProps<DeviceRecord>,
  "ListEmptyComponent" | "ListFooterComponent"
> {
  tools: readonly DeviceRecord[];
  onRefresh: () => void;
}

/** A list of the member's tools. It shows no spinner after a pull, because it does not wait for `onRefresh`. */
export function ToolList({ tools, onRefresh, ...around }: ToolListProps) {
  const { openId, turn } = useOpenRow();
  return (
    <FlatList
      data={useStillBehindMenu(tools)}
      keyExtractor={({ id }) => id}
      extraData={openId}
      renderItem={({ item }) => (
        <Entry isNear tool={item} isOpen={item.id === openId} turn={turn} />
      )}
      refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
      {...around}
    />
  );
}

/** The tools out of range. Plain rows, because they are part of the footer of another list. */
export const ToolsAway = memo(({ tools }: { tools: readonly DeviceRecord[] }) => {
  const { openId, turn } = useOpenRow();
  return tools.map((tool) => (
    <Entry key={tool.id} tool={tool} isNear={false} isOpen={tool.id === openId} turn={turn} />
  ));
});

const styles = StyleSheet.create({
  content: { paddingTop: margin.xxxsmall, paddingBottom: margin.normal },
});

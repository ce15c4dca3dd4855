import { memo, useCallback, useState } from "react";
import { FlatList, type FlatListProps, StyleSheet } from "react-native";

import { PullToRefresh } from "../../../../platform/refresh";
import { margin } from "../../../ui/looks";
import { ConnectedToolCard } from "./connectedToolCard";
import { useListedTool } from "./listedTool";
import { ToolRow } from "./toolRow";

/** Of the rows of one list, only the last one that was pushed aside stays open. */
function useOpenRow() {
  const [openId, setOpenId] = useState<string>();
  const turn = useCallback((id: string, isOpen: boolean) => {
    setOpenId((now) => (isOpen ? id : now === id ? undefined : now));
  }, []);
  return { openId, turn };
}

interface EntryProps {
  id: string;
  isNear: boolean;
  isOpen: boolean;
  turn: (id: string, isOpen: boolean) => void;
}

const Entry = memo(function Entry({ id, isNear, isOpen, turn }: EntryProps) {
  const tool = useListedTool(id);
  if (!tool) return null;
  return tool.connected ? (
    <ConnectedToolCard tool={tool} />
  ) : (
    <ToolRow {...{ tool, isNear, isOpen }} onTurn={(opens) => turn(id, opens)} />
  );
});

interface ToolListProps extends Pick<
  FlatListProps<string>,
  "ListEmptyComponent" | "ListFooterComponent"
> {
  ids: readonly string[];
  onRefresh: () => void;
}

/** Tools of the member, below each other. Pulling it down does something, but nothing that the list would wait for. */
export function ToolList({ ids, onRefresh, ...around }: ToolListProps) {
  const { openId, turn } = useOpenRow();
  return (
    <FlatList
      data={ids}
      keyExtractor={(id) => id}
      extraData={openId}
      renderItem={({ item: id }) => <Entry isNear id={id} isOpen={id === openId} turn={turn} />}
      refreshControl={<PullToRefresh refreshing={false} onRefresh={onRefresh} />}
      contentContainerStyle={styles.content}
      {...around}
    />
  );
}

/** Those that cannot be reached, within another list. */
export const ToolsAway = memo(({ ids }: { ids: readonly string[] }) => {
  const { openId, turn } = useOpenRow();
  return ids.map((id) => (
    <Entry key={id} id={id} isNear={false} isOpen={id === openId} turn={turn} />
  ));
});

const styles = StyleSheet.create({
  content: { paddingTop: margin.xxxsmall, paddingBottom: margin.normal },
});

import { type Ref, useRef } from "react";
import {
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from "react-native";

import { withErrorBoundary } from "#/common/widgets/errorBoundary";
import { LiveRegion } from "#/common/widgets/liveRegion";
import { PullToRefresh } from "#/platform/refresh";

import type { usePages } from "../api/usePages";
import { I18n } from "../text/I18n";
import { LoadingCircle } from "./loadingCircle";
import { NoMore } from "./noMore";
import { FailedRest, NoRows } from "./noRows";

interface PagedListProps<Item> extends FlatListProps<Item> {
  renderItem: ListRenderItem<Item>;
  pages: Omit<ReturnType<typeof usePages>, "choice" | "choose" | "changeRows" | "end">;
  ref?: Ref<FlatList<Item>>;
  /** The text for an empty list, "No results" by default. */
  emptyText?: string;
  /** Shows "No more" below the last row. */
  hasEndMark?: boolean;
}

/** For hundreds of rows: renders few at a time and ahead, so that they never block the scrolling. */
export const longList = { maxToRenderPerBatch: 2, windowSize: 9 };

/**
 * Renders the list that `usePages` loads: `data` is its rows, or what the screen makes of them. Pulling down refreshes
 * it, and scrolling towards the end loads the next page. The loading overlay is up to the screen: `{gifts.isLoading &&
 * <Loading />}`.
 */
export function PagedList<Item>({
  pages,
  emptyText = I18n.t("registration.no_result"),
  hasEndMark,
  renderItem,
  ...list
}: PagedListProps<Item>) {
  const length = list.data?.length ?? 0;
  // Not the length of `data`, which may combine many rows under one month.
  const watchScroll = useEndOfScroll(pages.rows.length, pages.loadNext);
  const { failure, tryAgain } = pages;
  const isEmpty = length === 0 && (pages.isKnown || failure !== undefined);
  return (
    <FlatList
      // On an iPhone: the last rows can be scrolled out from behind the keyboard of a search.
      automaticallyAdjustKeyboardInsets
      // Holds `NoRows`, too: `ListEmptyComponent` would appear together with its text, which browsers then don't announce.
      ListFooterComponent={
        <>
          <LiveRegion text={isEmpty && !failure ? emptyText : undefined}>
            {isEmpty && <NoRows text={emptyText} failure={failure} onRetry={tryAgain} />}
          </LiveRegion>
          {pages.underWay === "next" ? (
            <LoadingCircle style={styles.more} />
          ) : failure && length > 0 ? (
            <FailedRest failure={failure} onRetry={tryAgain} />
          ) : hasEndMark && length > 0 && pages.isAtEnd ? (
            <NoMore />
          ) : null}
        </>
      }
      refreshControl={
        <PullToRefresh refreshing={pages.underWay === "pull"} onRefresh={pages.refresh} />
      }
      scrollEventThrottle={16}
      onScroll={watchScroll}
      renderItem={withErrorBoundary(renderItem)}
      {...list}
    />
  );
}

/**
 * Calls `reach` when somebody scrolls down to the last half screen: once, until the list is longer or they scroll down
 * again. A list that shows its end without being scrolled must not load page after page by itself.
 */
function useEndOfScroll(length: number, reach: () => void) {
  const last = useRef({ top: 0, toldAt: 0 });
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const end = Math.max(0, contentSize.height - layoutMeasurement.height);
    // An iPhone's list can be pulled beyond either end, and bounces back.
    const top = Math.min(Math.max(0, contentOffset.y), end);
    const way = top - last.current.top;
    const toldAt = way < 0 ? 0 : last.current.toldAt;
    const tells = way > 0 && end - top < layoutMeasurement.height / 2 && toldAt !== length;
    last.current = { top, toldAt: tells ? length : toldAt };
    if (tells) reach();
  };
}

const styles = StyleSheet.create({ more: { padding: 16 } });

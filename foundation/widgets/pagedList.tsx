import { type Ref, useRef } from "react";
import {
  ActivityIndicator,
  FlatList,
  type FlatListProps,
  type ListRenderItem,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
  View,
} from "react-native";

import { colors } from "#/common/looks/colors";
import { withErrorBoundary } from "#/common/widgets/errorBoundary";
import { PullToRefresh } from "#/platform/refresh";

import type { usePages } from "../api/usePages";
import { NoMore } from "./noMore";
import { FailedRest, NoRows } from "./noRows";

interface PagedListProps<Item> extends FlatListProps<Item> {
  renderItem: ListRenderItem<Item>;
  pages: Omit<ReturnType<typeof usePages>, "choice" | "choose" | "changeRows" | "end">;
  ref?: Ref<FlatList<Item>>;
  /** What an empty list says, "No results" unless given. */
  emptyText?: string;
  /** "No more" below the last row. */
  hasEndMark?: boolean;
}

/** For hundreds of rows: few are drawn at a time and ahead, so that they never hold up the scrolling. */
export const longList = { maxToRenderPerBatch: 2, windowSize: 9 };

/**
 * Draws what `usePages` loads: `data` is its rows, or what a page makes of them. Pulling down refreshes, scrolling
 * towards the end brings the next page. The overlay is the page's own: `{gifts.isLoading && <Loading />}`.
 */
export function PagedList<Item>({
  pages,
  emptyText,
  hasEndMark,
  renderItem,
  ...list
}: PagedListProps<Item>) {
  const length = list.data?.length ?? 0;
  // Not those of `data`, which may put many rows under one month.
  const watchScroll = useEndOfScroll(pages.rows.length, pages.loadNext);
  const { failure, tryAgain } = pages;
  return (
    <FlatList
      // On an iPhone: the last rows can be scrolled out from behind the keys of a search.
      automaticallyAdjustKeyboardInsets
      ListEmptyComponent={
        // It stands there from the first request on: screen readers then say what is written into it.
        <View aria-live="polite" collapsable={false}>
          {(pages.isKnown || failure) && (
            <NoRows text={emptyText} failure={failure} onRetry={tryAgain} />
          )}
        </View>
      }
      ListFooterComponent={
        pages.underWay === "next" ? (
          <ActivityIndicator size="large" color={colors.primary} style={styles.more} />
        ) : failure && length > 0 ? (
          <FailedRest failure={failure} onRetry={tryAgain} />
        ) : hasEndMark && length > 0 && pages.isAtEnd ? (
          <NoMore />
        ) : null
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
 * Tells when somebody scrolls down to the last half screen: once, until the list is longer or they come down again. A
 * list that shows its end without being scrolled must not load page after page by itself.
 */
function useEndOfScroll(length: number, reach: () => void) {
  const last = useRef({ top: 0, toldAt: 0 });
  return ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent;
    const end = Math.max(0, contentSize.height - layoutMeasurement.height);
    // An iPhone's list can be pulled beyond either end, and comes back by itself.
    const top = Math.min(Math.max(0, contentOffset.y), end);
    const way = top - last.current.top;
    const toldAt = way < 0 ? 0 : last.current.toldAt;
    const tells = way > 0 && end - top < layoutMeasurement.height / 2 && toldAt !== length;
    last.current = { top, toldAt: tells ? length : toldAt };
    if (tells) reach();
  };
}

const styles = StyleSheet.create({ more: { padding: 16 } });

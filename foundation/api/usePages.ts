import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { shallowEqual } from "react-redux";

import { useIsScreenFocused } from "#/common/overlays/layers";

import { type FailureOptions, reasonOf, showFailure } from "./showFailure";
import { useNetworkReturn } from "./useNetworkReturn";

type Key = number | string;

interface Page<Row> {
  rows: readonly Row[];
  /** The total number of rows. Without it the list has no known end. */
  total?: number;
}

/** For a list that is loaded in one piece. */
export const singlePage = <Row>(rows: readonly Row[] | null | undefined): Page<Row> => ({
  rows: rows ?? [],
  total: rows?.length ?? 0,
});

interface PagesOptions<Row, Choice, More> extends FailureOptions {
  /** The initial filter, tab, month, sorting or search text. */
  choice?: Choice;
  /** Loads a page; they are numbered from 0. */
  load: (choice: Choice, page: number) => Promise<Page<Row> & More>;
  keyOf: (row: Row) => Key;
  /** Keep the rows of the last choice until those of the new one have loaded. */
  keepsRows?: boolean;
  /** Rows to leave out. */
  hides?: (row: Row) => boolean;
  /** Called with each page that is still wanted, for anything else that it contains. */
  onPage?: (reply: Page<Row> & More, page: number) => void;
  /** What to load whenever the screen gets the focus again. By default only what has failed. */
  onReturn?: "refresh" | "next";
  /** False while another tab of the same screen is shown. */
  isShown?: boolean;
}

interface List<Row, Choice> {
  choice: Choice;
  rows: readonly Row[];
  nextPage: number;
  /** The number of rows that were received, including hidden and repeated ones. */
  received: number;
  isAtEnd: boolean;
  /** Load when the screen gets the focus next. */
  isDue: boolean;
}

interface Load<Choice> {
  reason: "choice" | "pull" | "return" | "next";
  choice: Choice;
  end: AbortController;
}

interface State<Row, Choice> {
  list: List<Row, Choice>;
  underWay?: Load<Choice>;
  /** What the member was waiting for when it failed, until something else loads. */
  missed?: Pick<Load<Choice>, "reason" | "choice"> & { text: string };
}

const emptyList = { rows: [], nextPage: 0, received: 0, isAtEnd: false, isDue: true };

/**
 * When a list changes between two pages, some rows are received twice. They keep their position and get the newer
 * contents.
 */
const once = <Row>(rows: readonly Row[], keyOf: (row: Row) => Key): Row[] => [
  ...new Map(rows.map((row) => [keyOf(row), row])).values(),
];

/** When rows are hidden, a page may not fill the screen, and then can't be scrolled to load more. */
const screenful = 10;

/**
 * Loads a list, in one piece or page by page. `PagedList` renders it.
 *
 *     const gifts = usePages({
 *       choice: { sort: "popular", search: "" },
 *       load: async (choice) => singlePage((await giftApi.getGiftList(choice)).data.data),
 *       keyOf: ({ id }) => id,
 *     });
 *     <TopTabs tabs={sorts} chosen={gifts.choice.sort} onChoose={(sort) => gifts.choose({ sort })} />
 *
 * A new choice cancels the one that is still loading. If it fails, the previous choice and its rows return, and the
 * member can try again. For a list of something else, of another product say, give the component another `key`.
 */
export function usePages<Row, Choice extends object = object, More = unknown>(
  options: PagesOptions<Row, Choice, More>,
) {
  const { keyOf, keepsRows = false, hides, onReturn, isShown = true } = options;
  const isInFront = useIsScreenFocused() && isShown;
  const [{ list, underWay, missed }, draw] = useState<State<Row, Choice>>(() => ({
    list: { ...emptyList, choice: options.choice ?? ({} as Choice) },
  }));
  // The current state: the member can press and scroll before the next render.
  const now = useRef<State<Row, Choice>>({ list });
  const put = (change: Partial<State<Row, Choice>>) => {
    now.current = { ...now.current, ...change };
    draw(now.current);
  };

  const hear = useEffectEvent((reply: Page<Row> & More, page: number) =>
    options.onPage?.(reply, page),
  );
  const fail = useEffectEvent((failure: unknown, reason: Load<Choice>["reason"]) => {
    const { onFailure, isSilent, failureText, failureSeconds } = options;
    // The list itself shows the failure. But when old rows stay, that is below them, and somebody who has chosen
    // something else would not see it.
    const isAsked = reason === "choice" || reason === "pull";
    const isOutOfSight = isAsked && now.current.list.rows.length > 0;
    if (onFailure) onFailure(failure);
    else if (isInFront && (!isSilent || isOutOfSight))
      showFailure(failure, failureText, failureSeconds);
  });

  /** The list with its next page, or with several pages if too few of their rows are shown. */
  const withNext = async (
    before: List<Row, Choice>,
    signal: AbortSignal,
  ): Promise<List<Row, Choice>> => {
    const found: Row[] = [];
    let after = before;
    do {
      const { nextPage, received, choice } = after;
      const reply = await options.load(choice, nextPage).catch((failure: unknown) => {
        if (found.length === 0) throw failure;
      });
      // If a further page fails, show at least the rows so far.
      if (!reply || signal.aborted) break;
      hear(reply, nextPage);
      const { rows, total = Infinity } = reply;
      found.push(...(hides ? rows.filter((row) => !hides(row)) : rows));
      const isEmpty = rows.length === 0;
      after = {
        ...after,
        nextPage: nextPage + 1,
        received: received + rows.length,
        isAtEnd: total < Infinity && (isEmpty || received + rows.length >= total),
      };
      if (isEmpty) break;
    } while (hides && !after.isAtEnd && found.length < screenful);
    return { ...after, rows: found, isDue: false };
  };

  const start = async (reason: Load<Choice>["reason"], choice: Choice) => {
    now.current.underWay?.end.abort();
    const end = new AbortController();
    put({ underWay: { reason, choice, end }, missed: undefined });
    const before = reason === "next" ? now.current.list : { ...emptyList, choice };
    try {
      const loaded = await withNext(before, end.signal);
      if (end.signal.aborted) return;
      // The rows may have been changed while the page was loading.
      const kept = reason === "next" ? now.current.list.rows : [];
      const rows = once([...kept, ...loaded.rows], keyOf);
      put({ list: { ...loaded, rows }, underWay: undefined });
    } catch (failure) {
      if (end.signal.aborted) return;
      const isDue = now.current.list.isDue || reason === "pull" || reason === "return";
      const text = options.failureText ?? reasonOf(failure);
      put({
        list: { ...now.current.list, isDue },
        underWay: undefined,
        // Nobody has asked for a reload on return, so the old rows are enough.
        missed: reason === "return" ? undefined : { reason, choice, text },
      });
      fail(failure, reason);
    }
  };

  const refresh = (reason: "pull" | "return") => {
    const { list, underWay } = now.current;
    const isNew = underWay?.reason === "choice" || (reason === "return" && list.nextPage === 0);
    void start(isNew ? "choice" : reason, underWay?.choice ?? list.choice);
  };
  const tryAgain = () => {
    const { list, missed } = now.current;
    if (missed) void start(list.nextPage > 0 ? missed.reason : "choice", missed.choice);
  };
  const loadNext = () => {
    const { list, underWay } = now.current;
    if (!underWay && list.nextPage > 0 && !list.isAtEnd) void start("next", list.choice);
  };

  const arrive = useEffectEvent(() => {
    const { list, underWay } = now.current;
    if (onReturn === "refresh" || (list.isDue && !underWay)) refresh("return");
    else if (onReturn === "next") loadNext();
  });
  useLayoutEffect(() => {
    if (isInFront) arrive();
  }, [isInFront]);
  const isWaiting = underWay !== undefined;
  const hasFailed = isInFront && !isWaiting && (missed !== undefined || list.isDue);
  useNetworkReturn({ isWaiting, hasFailed }, () => {
    // The screen may have got the focus, and started to load, first.
    if (now.current.underWay) return;
    if (missed) tryAgain();
    else refresh("return");
  });
  useEffect(() => () => now.current.underWay?.end.abort(), []);

  const isLoading = underWay?.reason === "choice";
  return {
    choice: isLoading ? underWay.choice : list.choice,
    /** Empty while a new choice loads, unless the list keeps the old rows. */
    rows: isLoading && !keepsRows ? emptyList.rows : list.rows,
    /** The first page of a choice is loading; for the overlay. */
    isLoading,
    /** Why something is loading. */
    underWay: underWay?.reason,
    /** The rows are complete as far as loaded, even if there are none. */
    isKnown: !isLoading && list.nextPage > 0,
    /** Why the last request failed. */
    failure: missed?.text,
    /** Repeats that request. */
    tryAgain,
    /** Never true if the back end does not report the number of rows. */
    isAtEnd: list.isAtEnd && !isLoading,
    choose: (change: Partial<Choice>) => {
      const { list, underWay } = now.current;
      const last = underWay?.choice ?? list.choice;
      const wanted = { ...last, ...change };
      const isKnown = underWay !== undefined || list.nextPage > 0;
      if (!isKnown || !shallowEqual(wanted, last)) void start("choice", wanted);
    },
    /** Cancels the pending request. */
    end: () => {
      now.current.underWay?.end.abort();
      put({ underWay: undefined, missed: undefined });
    },
    refresh: () => refresh("pull"),
    loadNext,
    /** For changes that the member makes to loaded rows, such as reading or liking them. */
    changeRows: (change: (rows: readonly Row[]) => readonly Row[]) => {
      const { list } = now.current;
      put({ list: { ...list, rows: change(list.rows) } });
    },
  };
}

import { useEffect, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { shallowEqual } from "react-redux";

import { useIsScreenFocused } from "#/common/overlays/layers";

import { type FailureOptions, reasonOf, showFailure } from "./showFailure";
import { useNetworkReturn } from "./useNetworkReturn";

type Key = number | string;

interface Page<Row> {
  rows: readonly Row[];
  /** How many rows there are in all. Without it the list has no known end. */
  total?: number;
}

/** For a list that comes in one piece. */
export const singlePage = <Row>(rows: readonly Row[] | null | undefined): Page<Row> => ({
  rows: rows ?? [],
  total: rows?.length ?? 0,
});

interface PagesOptions<Row, Choice, More> extends FailureOptions {
  /** What the list goes by when it opens: filter, tab, month, sort, search. */
  choice?: Choice;
  /** Pages count from 0. */
  load: (choice: Choice, page: number) => Promise<Page<Row> & More>;
  keyOf: (row: Row) => Key;
  /** The rows of the last choice stay until those of the new one are there. */
  keepsRows?: boolean;
  /** Rows that are left out. */
  hides?: (row: Row) => boolean;
  /** For what else a page says. Hears only pages that are still wanted. */
  onPage?: (reply: Page<Row> & More, page: number) => void;
  /** What happens whenever the screen comes back to the front. Without it, only what failed is loaded again. */
  onReturn?: "refresh" | "next";
  /** False while another tab of the same screen is in front. */
  isShown?: boolean;
}

interface List<Row, Choice> {
  choice: Choice;
  rows: readonly Row[];
  nextPage: number;
  /** How many rows have come, hidden and repeated ones included. */
  received: number;
  isAtEnd: boolean;
  /** Loads when the screen is next in front. */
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
  /** What the member waits for in vain, until something else loads. */
  missed?: Pick<Load<Choice>, "reason" | "choice"> & { text: string };
}

const emptyList = { rows: [], nextPage: 0, received: 0, isAtEnd: false, isDue: true };

/** A list that has moved between two pages brings rows a second time. They stay in place and are taken over as new. */
const once = <Row>(rows: readonly Row[], keyOf: (row: Row) => Key): Row[] => [
  ...new Map(rows.map((row) => [keyOf(row), row])).values(),
];

/** Where rows are hidden, a page may not fill the screen, which then could not be scrolled for more. */
const screenful = 10;

/**
 * A list, whole or page by page. `PagedList` draws it.
 *
 *     const gifts = usePages({
 *       choice: { sort: "popular", search: "" },
 *       load: async (choice) => whole((await giftApi.getGiftList(choice)).data.data),
 *       keyOf: ({ id }) => id,
 *     });
 *     <TopTabs tabs={sorts} chosen={gifts.choice.sort} onChoose={(sort) => gifts.choose({ sort })} />
 *
 * The newest choice loads, whatever still runs. One that fails is taken back: the rows before it return under their
 * own label, and it can be made again. A list of something else, say of another product, is a component with another
 * `key`.
 */
export function usePages<Row, Choice extends object = object, More = unknown>(
  options: PagesOptions<Row, Choice, More>,
) {
  const { keyOf, keepsRows = false, hides, onReturn, isShown = true } = options;
  const isInFront = useIsScreenFocused() && isShown;
  const [{ list, underWay, missed }, draw] = useState<State<Row, Choice>>(() => ({
    list: { ...emptyList, choice: options.choice ?? ({} as Choice) },
  }));
  // What holds now: the member can press and scroll before the page is drawn again.
  const now = useRef<State<Row, Choice>>({ list });
  const put = (change: Partial<State<Row, Choice>>) => {
    now.current = { ...now.current, ...change };
    draw(now.current);
  };

  const hear = useEffectEvent((reply: Page<Row> & More, page: number) =>
    options.onPage?.(reply, page),
  );
  const fail = useEffectEvent((failure: unknown, reason: Load<Choice>["reason"]) => {
    const { onFailure, isSilent, failureText } = options;
    // The list says it by itself, but where rows stay that is below them, out of sight of who chose something else.
    const isAsked = reason === "choice" || reason === "pull";
    const isOutOfSight = isAsked && now.current.list.rows.length > 0;
    if (onFailure) onFailure(failure);
    else if (isInFront && (!isSilent || isOutOfSight)) showFailure(failure, failureText);
  });

  /** The list with its next page; with further ones where too little of a page shows. */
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
      // Without the further page there are at least those rows.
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
      // Rows may have been changed meanwhile.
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
        // Nobody asked for what loads on return: the rows that are there do.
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
    // The return to the screen may have come first.
    if (now.current.underWay) return;
    if (missed) tryAgain();
    else refresh("return");
  });
  useEffect(() => () => now.current.underWay?.end.abort(), []);

  const isLoading = underWay?.reason === "choice";
  return {
    choice: isLoading ? underWay.choice : list.choice,
    /** None of the last choice while a new one loads, unless the list keeps them. */
    rows: isLoading && !keepsRows ? emptyList.rows : list.rows,
    /** The first page of a choice is under way; for the overlay. */
    isLoading,
    /** Why something loads. */
    underWay: underWay?.reason,
    /** The rows are all that came for the choice, even if there are none. */
    isKnown: !isLoading && list.nextPage > 0,
    /** Why what was last asked for is missing. */
    failure: missed?.text,
    /** Loads that once more. */
    tryAgain,
    /** Never true where the back end does not tell how many rows there are. */
    isAtEnd: list.isAtEnd && !isLoading,
    choose: (change: Partial<Choice>) => {
      const { list, underWay } = now.current;
      const last = underWay?.choice ?? list.choice;
      const wanted = { ...last, ...change };
      const isKnown = underWay !== undefined || list.nextPage > 0;
      if (!isKnown || !shallowEqual(wanted, last)) void start("choice", wanted);
    },
    /** Waits no longer for what is under way. */
    end: () => {
      now.current.underWay?.end.abort();
      put({ underWay: undefined, missed: undefined });
    },
    refresh: () => refresh("pull"),
    loadNext,
    /** For what the member does to rows that are there, such as reading or liking them. */
    changeRows: (change: (rows: readonly Row[]) => readonly Row[]) => {
      const { list } = now.current;
      put({ list: { ...list, rows: change(list.rows) } });
    },
  };
}

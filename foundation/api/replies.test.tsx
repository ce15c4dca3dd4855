// @vitest-environment happy-dom
import { NavigationContext } from "@react-navigation/native";
import { act, renderHook } from "@testing-library/react";
import type { ContextType, ReactNode } from "react";
import { beforeEach, expect, test, vi } from "vitest";

import { usePages } from "./usePages";
import { allOf, useReply } from "./useReply";

const toast = vi.hoisted(() => vi.fn<(text: string) => void>());
const overlays = vi.hoisted(() => ({ open: 0 }));
vi.mock("#/common/overlays/toast", () => ({
  Toast: {
    info: toast,
    loading: () => {
      overlays.open += 1;
      return () => {
        overlays.open -= 1;
      };
    },
  },
}));
beforeEach(() => toast.mockClear());

const failed = "An unforeseen error has occurred";

/** A back end whose replies come by hand, in any order. */
function backEnd<Reply>() {
  const calls: { asked: unknown[]; reply: (reply: Reply) => void; fail: () => void }[] = [];
  const end = (at: number, how: "reply" | "fail", reply?: Reply) =>
    act(async () => {
      const call = calls[at]!;
      if (how === "reply") call.reply(reply as Reply);
      else call.fail();
      await Promise.resolve();
    });
  return {
    asked: () => calls.map((call) => call.asked),
    ask: (...asked: unknown[]) =>
      new Promise<Reply>((reply, reject) => {
        calls.push({ asked, reply, fail: () => reject(new Error("No answer.")) });
      }),
    reply: (at: number, reply: Reply) => end(at, "reply", reply),
    fail: (at: number) => end(at, "fail"),
  };
}

/** A screen that others can cover. */
function aScreen() {
  let isFocused = true;
  const watchers = new Set<() => void>();
  const navigation = {
    isFocused: () => isFocused,
    addListener: (_event: string, watcher: () => void) => {
      watchers.add(watcher);
      return () => watchers.delete(watcher);
    },
  } as unknown as ContextType<typeof NavigationContext>;
  const focus = (value: boolean) =>
    act(() => {
      isFocused = value;
      for (const watcher of watchers) watcher();
    });
  return {
    cover: () => focus(false),
    uncover: () => focus(true),
    wrapper: ({ children }: { children: ReactNode }) => (
      <NavigationContext value={navigation}>{children}</NavigationContext>
    ),
  };
}

const getNetwork = () =>
  act(() => {
    window.dispatchEvent(new Event("online"));
  });

test("of a page's questions the newest counts, and no answer stands under another subject", async () => {
  const { ask, asked, reply, fail } = backEnd<string>();
  const onReply = vi.fn<(reply: string, about: string) => void>();
  const { result, rerender } = renderHook(
    ({ about }: { about?: string }) =>
      useReply({
        about: about ? { tool: about } : undefined,
        ask: ({ tool }) => ask(tool) as Promise<string>,
        onReply: (reply, { tool }) => onReply(reply, tool),
      }),
    { initialProps: {} },
  );
  expect(result.current.isWaiting).toBe(false);
  rerender({ about: "saw" });
  rerender({ about: "drill" });
  expect(asked()).toEqual([["saw"], ["drill"]]);
  await reply(1, "A drill");
  await reply(0, "A saw");
  expect(result.current).toMatchObject({ reply: "A drill", isWaiting: false });
  expect(onReply.mock.calls).toEqual([["A drill", "drill"]]);

  rerender({ about: "sander" });
  expect(result.current).toMatchObject({ reply: undefined, isWaiting: true });
  await fail(2);
  rerender({ about: "sander" });
  expect(result.current).toMatchObject({ reply: undefined, isWaiting: false });
  expect(toast).toHaveBeenCalledWith(failed, expect.anything());
});

test("a page asks while it is in front, and again on return when it got no answer", async () => {
  const { ask, asked, reply, fail } = backEnd<string>();
  const { wrapper, cover, uncover } = aScreen();
  const { result, unmount } = renderHook(
    () => useReply({ about: "saw", ask: (subject) => ask(subject) as Promise<string> }),
    { wrapper },
  );
  cover();
  await fail(0);
  // Nobody would know what this was about.
  expect(toast).not.toHaveBeenCalled();
  getNetwork();
  expect(asked()).toHaveLength(1);
  uncover();
  await fail(1);
  expect(result.current.failure).toBe(failed);
  getNetwork();
  expect(result.current.failure).toBeUndefined();
  await reply(2, "A saw");
  cover();
  uncover();
  expect(asked()).toHaveLength(3);

  cover();
  act(() => result.current.askAgain());
  expect(asked()).toHaveLength(3);
  uncover();
  expect(asked()).toHaveLength(4);
  expect(result.current.reply).toBe("A saw");
  unmount();
  await fail(3);
  expect(toast).toHaveBeenCalledOnce();
});

test("a press that needs the answer waits for it, asks again for one that failed, and then tells a failure", async () => {
  const { ask, asked, reply, fail } = backEnd<string[]>();
  const { wrapper, cover, uncover } = aScreen();
  const open = vi.fn<(list: string[]) => void>();
  const { result, rerender } = renderHook(
    ({ about }) => useReply({ about, ask: (it) => ask(it) as Promise<string[]>, isSilent: true }),
    { initialProps: { about: "saws" } as { about?: string }, wrapper },
  );
  const press = () => act(() => result.current.whenKnown(open));

  await fail(0);
  expect(toast).not.toHaveBeenCalled();
  press();
  press();
  expect(asked()).toHaveLength(2);
  await fail(1);
  expect(toast).toHaveBeenCalledOnce();
  expect(result.current.isPressed).toBe(false);

  press();
  expect(result.current.isPressed).toBe(true);
  await reply(2, []);
  // An empty list is an answer.
  expect(open.mock.calls).toEqual([[[]]]);
  press();
  expect(open).toHaveBeenCalledTimes(2);

  // Whoever has gone on, or looks at something else, is not led back.
  rerender({ about: "drills" });
  press();
  rerender({ about: "sanders" });
  await reply(4, ["one"]);
  rerender({ about: "grinders" });
  press();
  cover();
  await reply(5, ["two"]);
  uncover();
  expect(open).toHaveBeenCalledTimes(2);

  // What it is about may be known a moment later. Nothing waits visibly before.
  rerender({});
  press();
  expect(result.current.isPressed).toBe(false);
  rerender({ about: "planes" });
  expect(result.current.isPressed).toBe(true);
  await reply(6, ["three"]);
  expect(open).toHaveBeenLastCalledWith(["three"]);
});

test("a press goes by no answer that is asked for anew, or was in vain", async () => {
  const { ask, reply, fail } = backEnd<number>();
  const { wrapper, cover, uncover } = aScreen();
  const withdraw = vi.fn<(balance: number) => void>();
  const { result } = renderHook(
    () =>
      useReply({
        about: "cash",
        ask: (it) => ask(it) as Promise<number>,
        onReturn: "refresh",
        isSilent: true,
      }),
    { wrapper },
  );
  const press = () => act(() => result.current.whenKnown(withdraw));
  await reply(0, 450);
  cover();
  uncover();
  press();
  await reply(1, 350);
  cover();
  uncover();
  await fail(2);
  expect(result.current.reply).toBe(350);
  press();
  await reply(3, 50);
  press();
  expect(withdraw.mock.calls).toEqual([[350], [50], [50]]);
});

test('"Try again" asks only for what has failed, and nobody waits unseen after it', async () => {
  const { ask, asked, reply, fail } = backEnd<number>();
  const { wrapper, cover, uncover } = aScreen();
  const { result } = renderHook(
    () => {
      const options = { ask: (it: string) => ask(it) as Promise<number>, isSilent: true };
      const points = useReply({ ...options, about: "points", onReturn: "refresh" });
      return allOf(points, useReply({ ...options, about: "gifts" }));
    },
    { wrapper },
  );
  await reply(0, 450);
  await reply(1, 3);
  cover();
  uncover();
  await fail(2);
  expect(result.current.isPressed).toBe(false);
  expect(result.current.failure).toBe(failed);

  act(() => result.current.tryAgain());
  expect(asked().slice(3)).toEqual([["points"]]);
  expect(result.current.isPressed).toBe(true);
  await reply(3, 350);
  expect(result.current).toMatchObject({ isPressed: false, failure: undefined });
});

test("a press can need several answers, and asks for none twice", async () => {
  const { ask, asked, reply } = backEnd<number>();
  const goOn = vi.fn<(sum: number) => void>();
  const { result } = renderHook(() => ({
    points: useReply({ about: "points", ask: (it) => ask(it) as Promise<number> }),
    cash: useReply({ about: "cash", ask: (it) => ask(it) as Promise<number> }),
  }));
  const { points, cash } = result.current;
  act(() => points.whenKnown((some) => cash.whenKnown((more) => goOn(some + more))));
  await reply(1, 0);
  await reply(0, 5);
  expect(goOn.mock.calls).toEqual([[5]]);
  expect(asked()).toHaveLength(2);
});

test("a press sends once until its reply is there, and a page that is gone hears nothing", async () => {
  const { ask, asked, reply, fail } = backEnd<string>();
  const onReply = vi.fn<(reply: string) => void>();
  const { result, unmount } = renderHook(() =>
    useReply({
      ask: (gift: string) => ask(gift) as Promise<string>,
      onReply,
      holdsEverything: true,
    }),
  );
  act(() => {
    result.current.send("cap");
    result.current.send("cap");
  });
  expect(asked()).toEqual([["cap"]]);
  expect(result.current.isWaiting).toBe(true);
  expect(overlays.open).toBe(1);
  await fail(0);
  expect(result.current.isWaiting).toBe(false);
  expect(overlays.open).toBe(0);
  expect(toast).toHaveBeenCalledOnce();

  act(() => result.current.send("cap"));
  await reply(1, "ordered");
  expect(onReply).toHaveBeenCalledWith("ordered", "cap");
  act(() => result.current.send("mug"));
  unmount();
  expect(overlays.open).toBe(0);
  await reply(2, "ordered");
  expect(onReply).toHaveBeenCalledOnce();
});

test("a reply that cannot be used counts as a failure, and is asked for again", async () => {
  vi.spyOn(console, "warn").mockReturnValue();
  const { ask, asked, reply } = backEnd<{ name?: string }>();
  const { wrapper, cover, uncover } = aScreen();
  const { result } = renderHook(
    () =>
      useReply({
        about: "saw",
        ask: (subject) => ask(subject) as Promise<{ name?: string }>,
        onReply: ({ name }) => {
          if (name === undefined) throw new TypeError("There is no name.");
        },
      }),
    { wrapper },
  );
  await reply(0, {});
  expect(result.current).toMatchObject({ reply: undefined, isWaiting: false });
  expect(toast).toHaveBeenCalledWith(failed, expect.anything());
  cover();
  uncover();
  expect(asked()).toHaveLength(2);
});

interface Row {
  id: number;
}
const rows = (...ids: number[]) => ids.map((id) => ({ id }));

function aList(options: Partial<Parameters<typeof usePages<Row, { tab: string }>>[0]> = {}) {
  const server = backEnd<{ rows: Row[]; total?: number }>();
  const screen = aScreen();
  const { result } = renderHook(
    () =>
      usePages<Row, { tab: string }>({
        choice: { tab: "valid" },
        load: ({ tab }, page) => server.ask(tab, page),
        keyOf: ({ id }) => id,
        ...options,
      }),
    { wrapper: screen.wrapper },
  );
  return {
    ...server,
    ...screen,
    now: () => result.current,
    ids: () => result.current.rows.map(({ id }) => id),
    choose: (tab: string) => act(() => result.current.choose({ tab })),
    next: () => act(() => result.current.loadNext()),
    pull: () => act(() => result.current.refresh()),
  };
}

test("a list grows page by page to its end, and a row that comes twice appears once", async () => {
  const { now, ids, next, pull, asked, reply, fail } = aList();
  expect(now().isLoading).toBe(true);
  next();
  await reply(0, { rows: rows(1, 2), total: 5 });
  next();
  next();
  await fail(1);
  expect(toast).toHaveBeenCalledOnce();
  next();
  // A new row above the others has moved the second one onto this page.
  await reply(2, { rows: rows(2, 3), total: 5 });
  expect(ids()).toEqual([1, 2, 3]);
  next();
  // Another one was taken away.
  await reply(3, { rows: rows(4), total: 4 });
  expect(now().isAtEnd).toBe(true);
  next();
  expect(asked().map(([, page]) => page)).toEqual([0, 1, 1, 2]);

  pull();
  expect(ids()).toEqual([1, 2, 3, 4]);
  await reply(4, { rows: rows(5, 1), total: 5 });
  expect(ids()).toEqual([5, 1]);
  expect(now()).toMatchObject({ underWay: undefined, isAtEnd: false });
});

test("the newest choice loads whatever runs, and one that fails is taken back", async () => {
  const { now, ids, choose, asked, reply, fail } = aList();
  await reply(0, { rows: rows(1) });
  choose("used");
  choose("expired");
  expect(now()).toMatchObject({ choice: { tab: "expired" }, rows: [], isLoading: true });
  await reply(1, { rows: rows(2) });
  expect(ids()).toEqual([]);
  await fail(2);
  expect(toast).toHaveBeenCalledWith(failed, expect.anything());
  expect(now()).toMatchObject({ choice: { tab: "valid" }, rows: rows(1), isLoading: false });

  choose("expired");
  await reply(3, { rows: rows(3) });
  choose("expired");
  expect(now()).toMatchObject({ choice: { tab: "expired" }, rows: rows(3) });
  expect(asked()).toEqual([
    ["valid", 0],
    ["used", 0],
    ["expired", 0],
    ["expired", 0],
  ]);
});

test("a first choice that failed can be made again, and so can coming back", async () => {
  const { now, ids, choose, cover, uncover, reply, fail, pull } = aList();
  await fail(0);
  expect(now()).toMatchObject({ isKnown: false, failure: failed, isLoading: false });
  choose("valid");
  await fail(1);
  cover();
  uncover();
  await reply(2, { rows: rows(1) });
  expect(now()).toMatchObject({ isKnown: true, failure: undefined });

  pull();
  await fail(3);
  expect(ids()).toEqual([1]);
  cover();
  uncover();
  await reply(4, { rows: rows(2) });
  expect(ids()).toEqual([2]);
  cover();
  uncover();
  expect(now().isLoading).toBe(false);
});

test("a call that fails although the network came back meanwhile is made once more", async () => {
  const list = aList();
  const page = backEnd<string>();
  const { result } = renderHook(() =>
    useReply({ about: "saw", ask: (subject) => page.ask(subject) as Promise<string> }),
  );
  getNetwork();
  await list.fail(0);
  await page.fail(0);
  expect(list.asked()).toHaveLength(2);
  expect(page.asked()).toHaveLength(2);
  await list.fail(1);
  await page.fail(1);
  expect(list.now().failure).toBe(failed);
  expect(result.current.failure).toBe(failed);
  expect(list.asked()).toHaveLength(2);
  expect(page.asked()).toHaveLength(2);
});

test("what a list misses is asked for again as it was, by a press or when the network returns", async () => {
  const { now, ids, choose, next, asked, reply, fail } = aList({ isSilent: true });
  await fail(0);
  act(() => now().tryAgain());
  expect(now()).toMatchObject({ isLoading: true, failure: undefined });
  await fail(1);
  getNetwork();
  await reply(2, { rows: rows(1), total: 2 });
  getNetwork();
  next();
  await fail(3);
  expect(now()).toMatchObject({ rows: rows(1), failure: failed });
  getNetwork();
  await reply(4, { rows: rows(2), total: 2 });
  expect(toast).not.toHaveBeenCalled();
  choose("used");
  await fail(5);
  // The rows of the other choice are back, and hide that something is missing.
  expect(toast).toHaveBeenCalledOnce();
  expect(now()).toMatchObject({ choice: { tab: "valid" }, failure: failed });
  act(() => now().tryAgain());
  await reply(6, { rows: rows(3) });
  expect(ids()).toEqual([3]);
  expect(asked()).toEqual([
    ["valid", 0],
    ["valid", 0],
    ["valid", 0],
    ["valid", 1],
    ["valid", 1],
    ["used", 0],
    ["used", 0],
  ]);
});

test.each([
  [
    "refresh",
    [
      ["valid", 0],
      ["valid", 0],
    ],
    [2],
  ],
  [
    "next",
    [
      ["valid", 0],
      ["valid", 1],
    ],
    [1, 2],
  ],
  [undefined, [["valid", 0]], [1]],
] as const)("coming back can load: %s", async (onReturn, expected, shown) => {
  const { ids, cover, uncover, asked, reply } = aList({ onReturn });
  await reply(0, { rows: rows(1) });
  cover();
  uncover();
  expect(asked()).toEqual(expected);
  if (onReturn) await reply(1, { rows: rows(2) });
  expect(ids()).toEqual(shown);
});

test("a page of which nothing shows is followed by the next one at once", async () => {
  const { ids, asked, reply, fail, pull } = aList({ hides: ({ id }) => id > 9 });
  await reply(0, { rows: rows(10, 11) });
  await reply(1, { rows: rows(1, 12) });
  await reply(2, { rows: [] });
  expect(ids()).toEqual([1]);
  expect(asked()).toHaveLength(3);

  pull();
  await reply(3, { rows: rows(2, 10) });
  await fail(4);
  expect(ids()).toEqual([2]);
});

import { beforeAll, beforeEach, describe, expect, jest, test } from "@jest/globals";
import { CommonActions } from "@react-navigation/native";
import { act, render, screen } from "@testing-library/react-native";
import { DeviceEventEmitter, Platform } from "react-native";

import { App } from "#/app/App";
import { appRoutes } from "#/app/routes";
import * as start from "#/app/start/startDecision";
import { navigationRef } from "#/foundation/navigation/rootNavigation";
import { preloadScreens } from "#/foundation/navigation/screens";
import { appActions } from "#/foundation/store/actions";
import { mainStore, persistor } from "#/foundation/store/mainStore";

import { paramsOfRoutes, signIn } from "../phone/member";

const backend = String(process.env["EXPO_PUBLIC_BACKEND"]);
const calls = jest.spyOn(globalThis, "fetch");
const errors = jest.spyOn(console, "error");
/** React also complains of what the app does by itself after a while, such as saying that a page waits. */
const complaints = () =>
  errors.mock.calls.filter(([text]) => !String(text).includes("not wrapped in act"));

beforeAll(() => persistor.restored);
beforeEach(() => {
  errors.mockReset();
  for (const level of ["log", "warn"] as const) jest.spyOn(console, level).mockReturnValue();
});

test("a first start ends on the login page", async () => {
  const page = await open();
  expect(navigationRef.getCurrentRoute()?.name).toBe("loginPage");
  expect(page.contents).toContain("LOGIN WITH MY TAVIK ID");
});

describe("a phone renders for a member", () => {
  const params = paramsOfRoutes(backend);
  // Each time, since a start that leads to the login page ends the login.
  beforeEach(() => signIn(mainStore, appActions));
  // Compiling them takes long on a busy machine. A test that ran out of time over it would make all others fail.
  beforeAll(() => preloadScreens(appRoutes.map(({ name }) => name)), 600_000);

  const [, ...screens] = appRoutes.map(({ name }) => name);
  test.each(screens)("%s", async (route) => {
    jest
      .spyOn(start, "decideStart")
      .mockReturnValue({ name: route, params: params[route] } as never);
    const { contents, bareTexts } = await open();
    expect(contents).not.toHaveLength(0);
    expect(bareTexts).toHaveLength(0);
    expect(complaints()).toEqual([]);
  });

  test("the other pages, and leads back to them, when one fails", async () => {
    jest.spyOn(start, "decideStart").mockReturnValue({ name: "HomePage" });
    await open();
    // This page can't open without a gift.
    act(() => navigationRef.dispatch(CommonActions.navigate("giftDetail")));
    expect(await screen.findByText("An unforeseen error has occurred")).toBeTruthy();
    act(() => {
      if (Platform.OS === "android") DeviceEventEmitter.emit("hardwareBackPress");
      // The same as a swipe.
      else navigationRef.goBack();
    });
    expect(navigationRef.getCurrentRoute()?.name).toBe("Home");
    expect(await screen.findByText("REGISTER TOOLS")).toBeTruthy();
  });
});

/** Starts the app, and waits until the back end has answered everything, including follow-up calls. */
async function open() {
  const app = render(<App />);
  let answered;
  do {
    answered = calls.mock.calls.length;
    await act(async () => {
      await Promise.allSettled(calls.mock.results.map(({ value }) => value as unknown));
      await new Promise((resolve) => setTimeout(resolve, 10));
    });
  } while (calls.mock.calls.length > answered);
  return drawn(app.toJSON());
}

type Node = ReturnType<ReturnType<typeof render>["toJSON"]> | string;

/** Everything visible, and the texts outside of a `Text`, which would crash the app on a phone. */
function drawn(node: Node, inText = false): { contents: string[]; bareTexts: string[] } {
  if (typeof node === "string") return { contents: [node], bareTexts: inText ? [] : [node] };
  if (Array.isArray(node)) return joined(node.map((part) => drawn(part, inText)));
  const parts = (node?.children ?? []).map((part) => drawn(part, inText || node?.type === "Text"));
  const isContent = /Image|Web|Camera|Pdf/.test(node?.type ?? "");
  return joined([{ contents: isContent ? [node!.type] : [], bareTexts: [] }, ...parts]);
}

const joined = (parts: ReturnType<typeof drawn>[]) => ({
  contents: parts.flatMap(({ contents }) => contents),
  bareTexts: parts.flatMap(({ bareTexts }) => bareTexts),
});

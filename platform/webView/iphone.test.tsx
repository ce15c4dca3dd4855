// @vitest-environment happy-dom
import { act, render } from "@testing-library/react";
import { useImperativeHandle, type ComponentProps, type ReactElement, type Ref } from "react";
import { Text } from "react-native";
import { beforeEach, expect, test, vi } from "vitest";

import { links } from "../links";
import { WebView } from "./index.ios";

type Props = ComponentProps<typeof WebView>;

/** The library's view on an iPhone: its last props, and how many were created. */
const phone = vi.hoisted(() => ({
  views: 0,
  runInPage: vi.fn<(script: string) => void>(),
  props: {} as {
    source: { uri?: string; html?: string };
    onNavigationStateChange: (state: { url: string }) => void;
    onContentProcessDidTerminate: () => void;
    onShouldStartLoadWithRequest: (request: { url: string; isTopFrame: boolean }) => boolean;
    onLoadProgress: (event: object) => void;
    onLoadEnd: (event: object) => void;
    renderLoading?: () => ReactElement;
    onMessage: (event: object) => void;
  },
}));
vi.mock("react-native-webview", async () => {
  const { useState } = await import("react");
  return {
    WebView({ ref, ...props }: { ref: Ref<object> } & typeof phone.props) {
      phone.props = props;
      useState(() => phone.views++);
      useImperativeHandle(ref, () => ({ injectJavaScript: phone.runInPage }));
      // The real one removes it when a page has loaded, but misses a load that is interrupted.
      return props.renderLoading?.() ?? null;
    },
  };
});

const openPage = vi.spyOn(links, "openPage").mockResolvedValue(true);
const handOver = vi.spyOn(links, "handOver").mockResolvedValue(true);
beforeEach(() => {
  vi.clearAllMocks();
  phone.views = 0;
});

const shop = { source: { uri: "https://shop.example/" } };
const terms = { source: { html: "<p>Terms</p>" }, linksOutside: true };
const form = { source: { shipped: "eRepair.html" } };
const installed = "file:///private/var/My%20Apps/5C1/Tradeloom.app";

test.each<[string, Props, string, boolean, string]>([
  ["a link", shop, "https://shop.example/next", true, "loaded"],
  ["a link of a text", terms, "https://a.example/", true, "in the browser"],
  ["a frame of a text", terms, "https://player.example/", false, "loaded"],
  ["a frame's own page", shop, "data:text/html,hello", false, "loaded"],
  ["a telephone number in a frame", shop, "tel:+911234", false, "handed over"],
  [
    "the shipped page, wherever the app lies",
    form,
    `${installed}/eRepair.html#top`,
    true,
    "loaded",
  ],
  ["another of the app's files", form, `${installed}/main.jsbundle`, true, "handed over"],
  ["a file, in a page of the web", shop, `${installed}/undefined`, true, "handed over"],
])("%s", (_name, view, url, isTopFrame, expected) => {
  render(<WebView {...view} />);
  const isLoaded = phone.props.onShouldStartLoadWithRequest({ url, isTopFrame });
  const outcome = openPage.mock.calls.length ? "in the browser" : "handed over";
  expect(isLoaded ? "loaded" : outcome).toBe(expected);
  expect(openPage.mock.calls.length + handOver.mock.calls.length).toBe(isLoaded ? 0 : 1);
});

test("a server that redirects back to http opens the system's browser, without an endless loop", () => {
  render(<WebView {...shop} />);
  const ask = (url: string) => phone.props.onShouldStartLoadWithRequest({ url, isTopFrame: true });
  expect(ask("http://shop.example/old")).toBe(false);
  expect(phone.runInPage).toHaveBeenCalledTimes(1);
  expect(ask("https://shop.example/old")).toBe(true);
  expect(ask("http://shop.example/old")).toBe(false);
  expect(phone.runInPage).toHaveBeenCalledTimes(1);
  expect(openPage).toHaveBeenCalledWith("http://shop.example/old");
});

test("a page whose process was ended reloads at its last address", () => {
  const { rerender } = render(<WebView {...shop} />);
  const end = () => act(() => phone.props.onContentProcessDidTerminate());
  phone.props.onNavigationStateChange({ url: "https://shop.example/code" });
  end();
  expect(phone).toMatchObject({
    views: 2,
    props: { source: { uri: "https://shop.example/code" } },
  });

  rerender(<WebView source={{ uri: "https://shop.example/bye" }} />);
  expect(phone).toMatchObject({ views: 2, props: { source: { uri: "https://shop.example/bye" } } });

  rerender(<WebView {...terms} />);
  phone.props.onNavigationStateChange({ url: "about:blank" });
  end();
  expect(phone.views).toBe(3);
  expect(phone.props.source.html).toContain("<p>Terms</p>");
});

test("the loading cover disappears when a load is interrupted", () => {
  const { container } = render(<WebView {...shop} renderLoading={() => <Text>Loading</Text>} />);
  const advance = (progress: number) =>
    act(() => phone.props.onLoadProgress({ nativeEvent: { url: "", progress } }));
  advance(0.5);
  expect(container.textContent).toBe("Loading");
  advance(1);
  expect(container.textContent).toBe("");
  act(() => phone.props.onContentProcessDidTerminate());
  expect(container.textContent).toBe("Loading");
});

test("messages are accepted only from the shipped page itself", () => {
  const onMessage = vi.fn<() => void>();
  render(<WebView {...form} onMessage={onMessage} />);
  const tell = (url: string) => phone.props.onMessage({ nativeEvent: { url, data: "done" } });
  tell("https://a.example/");
  expect(onMessage).not.toHaveBeenCalled();
  tell(`${installed}/eRepair.html`);
  expect(onMessage).toHaveBeenCalledTimes(1);
});

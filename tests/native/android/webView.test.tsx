import { beforeEach, expect, jest, test } from "@jest/globals";
import { act, render } from "@testing-library/react-native";
import { type ComponentProps, createElement, type Ref, useImperativeHandle } from "react";
import { Linking } from "react-native";

import { WebView } from "#/platform/webView";

const mockRunInPage = jest.fn<(script: string) => void>();
function mockPhoneWebView({ ref, ...props }: { ref: Ref<object> }) {
  useImperativeHandle(ref, () => ({ injectJavaScript: mockRunInPage }));
  return createElement("WebView", props);
}
jest.mock("react-native-webview", () => ({ WebView: mockPhoneWebView }));

type Ask = (request: { url: string }) => boolean;

const opened = jest.spyOn(Linking, "openURL").mockResolvedValue(undefined);
beforeEach(() => {
  jest.spyOn(console, "warn").mockReturnValue();
  opened.mockClear();
  mockRunInPage.mockClear();
});

/** What happens to an address that a page requests: it is loaded, passed to another app, or ignored. */
async function outcomeOf(view: Partial<ComponentProps<typeof WebView>>, url: string) {
  const screen = render(
    <WebView testID="page" source={{ uri: "https://shop.example/" }} {...view} />,
  );
  const ask = screen.getByTestId("page").props["onShouldStartLoadWithRequest"] as Ask;
  let isLoaded = false;
  await act(async () => {
    isLoaded = ask({ url });
  });
  return isLoaded ? "loaded" : (opened.mock.calls[0]?.[0] ?? "nothing");
}

const call = "tel:+911234";

test.each([
  ["https://shop.example/next", "loaded"],
  ["http://127.0.0.1:4600/site/home", "loaded"],
  ["about:blank", "loaded"],
  [call, call],
  ["mailto:help@shop.example", "mailto:help@shop.example"],
  ["upi://pay?pa=thief@bank&am=500", "nothing"],
  ["intent://scan/#Intent;scheme=zxing;end", "nothing"],
  ["market://details?id=app", "nothing"],
  ["sms:123?body=JOIN", "nothing"],
  ["file:///data/data/com.tradeloom.consumer/files", "nothing"],
  ["javascript:alert(1)", "nothing"],
  ["consumer://wallet", "nothing"],
])("a page asks for %s: %s", async (url, expected) => {
  expect(await outcomeOf({}, url)).toBe(expected);
});

const shipped = { source: { shipped: "eRepair.html" } };
const text = { source: { html: "<p>Terms</p>" }, linksOutside: true };

test.each([
  ["a shipped page", "itself", shipped, "file:///android_asset/eRepair.html", "loaded"],
  ["a shipped page", "a file", shipped, "file:///data/secrets", "nothing"],
  ["a shipped page", "what is not encrypted", shipped, "http://a.example/", "http://a.example/"],
  ["a text", "a page", text, "https://a.example/", "https://a.example/"],
  ["a text", "another app", text, "upi://pay", "nothing"],
])("%s asks for %s", async (_page, _wanted, view, url, expected) => {
  expect(await outcomeOf(view, url)).toBe(expected);
});

test("what a shipped page opens in a new window appears in the system's browser, and the page stays", () => {
  const screen = render(<WebView testID="page" {...shipped} />);
  const { setSupportMultipleWindows, onOpenWindow } = screen.getByTestId("page").props as {
    setSupportMultipleWindows: boolean;
    onOpenWindow: (event: object) => void;
  };
  expect(setSupportMultipleWindows).toBe(true);
  onOpenWindow({ nativeEvent: { targetUrl: "https://a.example/terms" } });
  expect(opened).toHaveBeenCalledWith("https://a.example/terms");
});

test("an http page is requested over https, and opens in the system's browser if that redirects back", () => {
  const screen = render(<WebView testID="page" source={{ uri: "http://shop.example/" }} />);
  const { source, onShouldStartLoadWithRequest: ask } = screen.getByTestId("page").props as {
    source: object;
    onShouldStartLoadWithRequest: Ask;
  };
  expect(source).toEqual({ uri: "https://shop.example/" });
  expect(ask({ url: "http://shop.example/old" })).toBe(false);
  expect(mockRunInPage).toHaveBeenCalledWith('location.replace("https://shop.example/old"); true;');
  expect(opened).not.toHaveBeenCalled();
  expect(ask({ url: "http://shop.example/old" })).toBe(false);
  expect(opened).toHaveBeenCalledWith("http://shop.example/old");
});

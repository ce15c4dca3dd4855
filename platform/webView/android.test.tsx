// @vitest-environment happy-dom
import { act, render } from "@testing-library/react";
import { beforeEach, expect, test, vi } from "vitest";

import { WebView } from "./index.android";

/** The library's view on an Android phone: its last props, and how many were created. */
const phone = vi.hoisted(() => ({
  views: 0,
  props: {} as {
    geolocationEnabled: boolean;
    onLoadStart: (event: { nativeEvent: { url: string } }) => void;
    onRenderProcessGone: () => void;
  },
}));
vi.mock("react-native-webview", async () => {
  const { useState } = await import("react");
  return {
    WebView(props: typeof phone.props) {
      phone.props = props;
      useState(() => phone.views++);
      return null;
    },
  };
});

beforeEach(() => {
  phone.views = 0;
});

test("only the maker's pages may ask where the member is", () => {
  const source = { uri: "https://a.example/" };
  const { rerender } = render(<WebView source={source} geolocationEnabled={undefined} />);
  expect(phone.props.geolocationEnabled).toBe(false);
  rerender(<WebView source={source} geolocationEnabled />);
  expect(phone.props.geolocationEnabled).toBe(true);
});

test("a page whose process was ended reloads at its last address", () => {
  render(<WebView source={{ uri: "https://id.example/login" }} />);
  const url = "https://id.example/code";
  act(() => phone.props.onLoadStart({ nativeEvent: { url } }));
  act(() => phone.props.onRenderProcessGone());
  expect(phone).toMatchObject({ views: 2, props: { source: { uri: url } } });
});

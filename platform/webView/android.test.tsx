// @vitest-environment happy-dom
import { act, render } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import { WebView } from "./index.android";

/** The library's view on an Android phone: its last props, and how many were created. */
const phone = vi.hoisted(() => ({
  views: 0,
  props: {} as {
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

test("a page whose process was ended reloads at its last address", () => {
  render(<WebView source={{ uri: "https://id.example/login" }} />);
  const url = "https://id.example/code";
  act(() => phone.props.onLoadStart({ nativeEvent: { url } }));
  act(() => phone.props.onRenderProcessGone());
  expect(phone).toMatchObject({ views: 2, props: { source: { uri: url } } });
});

// @vitest-environment happy-dom
import { NavigationContainer, StackRouter } from "@react-navigation/native";
import { act, render } from "@testing-library/react";
import { expect, test, vi } from "vitest";

import { stackNavigatorWith } from "#/common/navigation/stackNavigator";
import { loginApi } from "#/foundation/api/login";
import { CHANGE_ACCOUNT_TYPE } from "#/foundation/settings/constants";
import { appActions } from "#/foundation/store/actions";
import { mainStore } from "#/foundation/store/mainStore";
import type { ConsumerInfo } from "#/foundation/store/records";
import type { WebViewProps } from "#/platform/webView/contract";

import { AccountPages } from "./accountPages";

const web = vi.hoisted(() => ({ page: undefined as WebViewProps | undefined }));
vi.mock("#/platform/webView", () => ({
  WebView(props: WebViewProps) {
    web.page = props;
    return null;
  },
}));

const Stack = stackNavigatorWith(StackRouter)();
const nativeEvent = {
  url: "https://id.example/phone",
  description: "",
  statusCode: 502,
  data: '{"clickCancel":true}',
};

// What the phones tell of a load, in their order. An Android phone tells of its begin only when the answer is there, and
// of a failure first that the load has ended. An iPhone tells of the begin again with each redirect.
const page = "start end";
const android = {
  refused: "httpError start end",
  lost: "end error end",
  brokenOff: "start end error end",
};
const iPhone = { refused: "start httpError end", lost: "start start error end" };

test.each([
  ["the page came", page, true],
  ["an Android phone can't reach the page", android.lost, false],
  ["an Android phone loses the page half-way", android.brokenOff, true],
  ["an iPhone can't reach the page", iPhone.lost, false],
  ["an Android phone gets an error page", android.refused, false],
  ["an iPhone gets an error page", iPhone.refused, false],
  ["an Android phone loses the answer to a change", `${page} ${android.lost}`, true],
  ["an iPhone loses the answer to a change", `${page} ${iPhone.lost}`, true],
  ["an Android phone gets an error page for a change", `${page} ${android.refused}`, true],
  ["an iPhone gets an error page for a change", `${page} ${iPhone.refused}`, true],
  ["the member cancels", `${page} cancel`, false],
  ["the member cancels after an error page for a change", `${page} ${iPhone.refused} cancel`, true],
  ["the member cancels after a refused entry", `${page} start entryError end cancel`, false],
  ["an Android phone's error page leads on to the page", `${android.refused} ${page}`, true],
  ["an iPhone's error page leads on to the page", `${iPhone.refused} ${page}`, true],
  [
    "an Android phone's error page leads on to another one",
    `${android.refused} ${android.refused}`,
    false,
  ],
  ["an iPhone's error page leads on to another one", `${iPhone.refused} ${iPhone.refused}`, false],
])("when %s, a new login is due only if something may have changed", async (_name, told, isDue) => {
  web.page = undefined;
  vi.spyOn(loginApi, "getOuthLink").mockResolvedValue({ data: { data: nativeEvent.url } } as never);
  mainStore.dispatch(appActions.setHaveEnteredQLID(false));
  mainStore.dispatch(appActions.setConsumerInfo({ openId: "1", country: "MY" } as ConsumerInfo));
  const params = { type: CHANGE_ACCOUNT_TYPE.MOBILE, openId: "1" };
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="ciam" component={AccountPages} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await vi.waitFor(() => expect(web.page).toBeDefined());
  const { onLoadStart, onLoadEnd, onError, onHttpError, onMessage } = web.page!;
  const events = {
    start: onLoadStart,
    end: onLoadEnd,
    error: onError,
    httpError: onHttpError,
    entryError: () => onHttpError?.({ nativeEvent: { ...nativeEvent, statusCode: 422 } }),
    cancel: onMessage,
  };
  act(() => {
    for (const event of told.split(" ")) events[event as keyof typeof events]?.({ nativeEvent });
  });
  expect(mainStore.getState().login.haveEnteredQLID).toBe(isDue);
});

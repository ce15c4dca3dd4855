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
const nativeEvent = { url: "https://id.example/phone", description: "" };

test("an Android phone reports the end of a load before its failure, and yet no new login is due", async () => {
  vi.spyOn(loginApi, "getOuthLink").mockResolvedValue({ data: { data: nativeEvent.url } } as never);
  mainStore.dispatch(appActions.setConsumerInfo({ openId: "1", country: "MY" } as ConsumerInfo));
  const isLoginDue = () => mainStore.getState().login.haveEnteredQLID;
  const params = { type: CHANGE_ACCOUNT_TYPE.MOBILE, openId: "1" };
  render(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name="ciam" component={AccountPages} initialParams={params} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await vi.waitFor(() => expect(web.page).toBeDefined());
  const { onLoadStart, onLoadEnd, onError } = web.page!;
  act(() => {
    onLoadStart?.({ nativeEvent });
    onLoadEnd?.({ nativeEvent });
  });
  expect(isLoginDue()).toBe(true);
  act(() => {
    onError?.({ nativeEvent });
    onLoadEnd?.({ nativeEvent });
  });
  expect(isLoginDue()).toBe(false);
});

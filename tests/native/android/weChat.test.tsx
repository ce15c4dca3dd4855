import { afterEach, expect, jest, test } from "@jest/globals";
import { DeviceEventEmitter, NativeModules } from "react-native";

import { weChat } from "#/platform/weChat";
import { WeChatError } from "#/platform/weChat/contract";

type Answer = (failure: string | null, result?: boolean) => void;

/** Answers like the native half of the kit, which knows nothing before its registration. */
function phoneWithWeChat() {
  let isRegistered = false;
  const whenRegistered = (answer: Answer) =>
    isRegistered ? answer(null, true) : answer("registerApp required.");
  const kit = {
    registerApp: jest.fn((_id: string, _link: string, answer: Answer) => {
      isRegistered = true;
      answer(null, true);
    }),
    isWXAppInstalled: whenRegistered,
    sendAuthRequest: jest.fn((_scope: string, _state: string, answer: Answer) =>
      whenRegistered(answer),
    ),
    shareLocalImage: jest.fn((_image: object, answer: Answer) => {
      if (!isRegistered) throw new Error("The app has ended");
      answer(null, true);
    }),
    launchMiniProgram: jest.fn((program: { userName: string }, answer: Answer) => {
      if (program.userName === "unknown") answer("invalid argument.");
    }),
  };
  NativeModules["RCTWeChat"] = kit;
  return kit;
}

const decide = (decision: object) =>
  DeviceEventEmitter.emit("WeChat_Resp", { type: "SendAuth.Resp", ...decision });

afterEach(() => {
  delete NativeModules["RCTWeChat"];
});

test("a member's grant reaches the newest question, and no other answer passes for one", async () => {
  phoneWithWeChat();
  await expect(weChat.authorize("snsapi_userinfo", "mine")).rejects.toThrow(WeChatError);
  expect(await weChat.register("wx1", "https://app.example/")).toBe(true);

  const given: string[] = [];
  const take = ({ code }: { code: string }) => given.push(code);
  void weChat.authorize("snsapi_userinfo", "mine").then(take);
  const second = weChat.authorize("snsapi_userinfo", "mine").then(take);
  DeviceEventEmitter.emit("WeChat_Resp", { type: "SendMessageToWX.Resp", errCode: 0 });
  decide({ errCode: 0, code: "once", state: "mine" });
  await second;
  expect(given).toEqual(["once"]);

  for (const other of [{ errCode: -4 }, { errCode: 0, code: "forged", state: "theirs" }]) {
    const asked = weChat.authorize("snsapi_userinfo", "mine");
    decide(other);
    await expect(asked).rejects.toThrow(WeChatError);
  }
});

test("a picture is shared only once the app is registered", async () => {
  const kit = phoneWithWeChat();
  await expect(weChat.shareImage("file:///poster.png", "moments")).rejects.toThrow(WeChatError);
  expect(kit.shareLocalImage).not.toHaveBeenCalled();
  await weChat.register("wx1", "https://app.example/");
  await weChat.shareImage("file:///poster.png", "moments");
  expect(kit.shareLocalImage.mock.calls[0]![0]).toEqual({
    imageUrl: "file:///poster.png",
    scene: 1,
  });
});

test("a mini program opens, of which the kit tells only a failure", async () => {
  const kit = phoneWithWeChat();
  await weChat.register("wx1", "https://app.example/");
  await weChat.openMiniProgram("gh_1", "preview");
  // The kit reads the path without checking that there is one.
  expect(kit.launchMiniProgram.mock.calls[0]![0]).toEqual({
    userName: "gh_1",
    path: "",
    miniProgramType: 2,
  });
  await expect(weChat.openMiniProgram("unknown", "released")).rejects.toThrow(WeChatError);
});

test("a build without the kit says so", async () => {
  await expect(weChat.register("wx1", "https://app.example/")).rejects.toThrow(WeChatError);
});

import { expect, test, vi } from "vitest";

import { messageApi } from "#/foundation/api/messages";
import type { AppNavigation } from "#/foundation/navigation/useAppNavigation";
import { memberSession } from "#/foundation/session/memberSession";
import type { ConsumerInfo } from "#/foundation/store/records";
import { push } from "#/platform/push";

import { completeLogin } from "./memberLogin";

test("a phone whose push service answers late gets no messages of a member who has left", async () => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  const updateToken = vi.spyOn(messageApi, "updateToken").mockResolvedValue({} as never);
  vi.spyOn(push, "giveUpToken").mockResolvedValue();
  const answers: ((token: string) => void)[] = [];
  vi.spyOn(push, "deviceToken").mockImplementation(
    () => new Promise((resolve) => answers.push(resolve)),
  );
  const navigation = { dispatch: vi.fn<() => void>() } as unknown as AppNavigation;
  const logIn = (id: number, openId: string) =>
    completeLogin(
      navigation,
      {},
      {
        consumer: { id, openId, country: "MY" } as ConsumerInfo,
        emailBnding: true,
        phoneCountry: "MY",
        security: { accessToken: openId, refreshToken: openId },
      },
    );

  const isAsked = (times: number) => vi.waitFor(() => expect(answers).toHaveLength(times));
  logIn(1, "first");
  await isAsked(1);
  memberSession.end("loggedOut");
  logIn(2, "second");
  await isAsked(2);
  for (const answer of answers) answer("phone");
  await vi.waitFor(() => expect(updateToken).toHaveBeenCalled());
  expect(updateToken.mock.calls.map(([openId]) => openId)).toEqual(["second"]);
});

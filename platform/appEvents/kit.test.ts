import { execFile } from "node:child_process";
import { promisify } from "node:util";

import { expect, test } from "vitest";

const run = promisify(execFile);

test.each([
  ["its account and token", { appId: "1234", clientToken: "abcd" }, true],
  ["its account alone", { appId: "1234", clientToken: "" }, false],
])("a phone's build that is given %s", async (_given, account, hasKit) => {
  const env = {
    ...process.env,
    EXPO_PUBLIC_SOCIAL_APP_ID: account.appId,
    EXPO_PUBLIC_SOCIAL_CLIENT_TOKEN: account.clientToken,
  };
  const ask = async (...command: string[]) => (await run("npx", command, { env })).stdout;
  const linked = ["expo-modules-autolinking", "react-native-config", "--platform", "android"];
  const [packages, project] = await Promise.all([
    ask(...linked, "--json"),
    ask("expo", "config", "--type", "introspect", "--json"),
  ]);
  expect(packages.includes("react-native-fbsdk-next")).toBe(hasKit);
  expect(project.includes("com.facebook.sdk.")).toBe(hasKit);
});

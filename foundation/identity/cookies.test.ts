import { expect, test } from "vitest";

import { mainStore } from "../store/mainStore";
import { transferCookieByResponse } from "./cookies";

test.each([
  [
    "KEY=a=b; path=/; secure; samesite=none; httponly",
    { name: "KEY", value: "a=b", path: "/", secure: true, samesite: "none", httponly: true },
  ],
  ["A=1; Domain=x", { name: "Domain", value: "x" }],
])("the cookie %j is kept for the next page", (text, cookie) => {
  expect(transferCookieByResponse("https://id.example", [text])).toEqual([cookie]);
  expect(mainStore.getState().login).toMatchObject({
    quillonIdUrl: "https://id.example",
    quillonIdCookie: [cookie],
  });
});

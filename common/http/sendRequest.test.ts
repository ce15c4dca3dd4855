import { expect, test, vi } from "vitest";

import { sendRequest } from "./sendRequest";

test("only the addresses of pictures on other computers are upgraded to https in a reply", async () => {
  const rest = {
    stand: "http://127.0.0.1:4600/drill.png",
    shop: "http://shop.example/drill",
    text: 'Drills <img src="http://shop.example/drill.png">',
  };
  const reply = {
    ...rest,
    img: "http://shop.example/drill.PNG",
    row: ["http://a.example/b.jpg?w=9,http://a.example/c.png"],
  };
  vi.stubGlobal("fetch", async () => Response.json(reply));
  const { data } = await sendRequest({ method: "GET", address: "/", timeoutMs: 1000 });
  vi.unstubAllGlobals();
  expect(data).toEqual({
    ...rest,
    img: "https://shop.example/drill.PNG",
    row: ["https://a.example/b.jpg?w=9,https://a.example/c.png"],
  });
});

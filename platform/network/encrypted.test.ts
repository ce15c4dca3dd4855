import { expect, test, vi } from "vitest";

import { exchange } from "../../common/http/exchange";
import { encrypted } from "./encrypted";

test.each([
  ["http://shop.example/a?b=http://c", "https://shop.example/a?b=http://c"],
  ["HTTP://shop.example", "https://shop.example"],
  ["http://localhost.evil.example/", "https://localhost.evil.example/"],
  ["http://127.0.0.1:4600/site/home", "http://127.0.0.1:4600/site/home"],
  ["http://localhost", "http://localhost"],
  ["bundle-assets://manual.pdf", "bundle-assets://manual.pdf"],
])("%s is asked for as %s", (address, expected) => {
  expect(encrypted(address)).toBe(expected);
});

test("in a server's reply only the pictures of other computers change", async () => {
  const rest = {
    stand: "http://127.0.0.1:4600/drill.png",
    shop: "http://shop.example/drill",
    text: 'Drills <img src="http://shop.example/drill.png">',
  };
  const reply = {
    ...rest,
    img: "http://shop.example/drill.PNG",
    row: ["http://a.example/b.jpg?w=9"],
  };
  vi.stubGlobal("fetch", async () => Response.json(reply));
  const { data } = await exchange({ method: "GET", address: "/", timeoutMs: 1000 });
  vi.unstubAllGlobals();
  expect(data).toEqual({
    ...rest,
    img: "https://shop.example/drill.PNG",
    row: ["https://a.example/b.jpg?w=9"],
  });
});

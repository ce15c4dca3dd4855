import { type Context, Hono } from "hono";
import { deleteCookie, getCookie, setCookie } from "hono/cookie";
import { cors } from "hono/cors";

import { identityOriginFor } from "../addresses";

/** The pages are in a frame of another site, where browsers store only cookies with these options. */
const options = {
  path: "/",
  sameSite: "None",
  secure: true,
  httpOnly: true,
  partitioned: true,
} as const;

export const keepCookie = (c: Context, name: string, value: string) =>
  setCookie(c, name, value, options);
export const dropCookie = (c: Context, name: string) => deleteCookie(c, name, options);

/**
 * The cookies of these pages, for the app around them. A phone's cookie store shows them to the app; a browser hides
 * them from other sites.
 */
export function cookieStore(): Hono {
  const store = new Hono();
  store.use(
    "/cookies/*",
    cors({
      origin: (sender, c) => (sender === identityOriginFor(c.req.url) ? sender : null),
      credentials: true,
    }),
  );
  store.get("/cookies", (c) => c.json(getCookie(c)));
  store.put("/cookies/:name", async (c) => {
    keepCookie(c, c.req.param("name"), await c.req.text());
    return c.body(null, 204);
  });
  store.delete("/cookies", (c) => {
    for (const name of Object.keys(getCookie(c))) dropCookie(c, name);
    return c.body(null, 204);
  });
  return store;
}

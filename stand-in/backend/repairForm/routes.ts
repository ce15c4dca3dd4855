import { Hono } from "hono";

import { identityOriginFor, jsonFor } from "../addresses";
import { textBelow } from "../files";
import { modelOf, nameOf } from "../ownedTools";
import { newId, type World } from "../world";

/** The repair service's form: its scripts and the data for them. */
export function repairForm(world: World): Hono {
  const form = new Hono();

  // The app's page that loads the scripts has no origin.
  form.use(async (c, next) => {
    await next();
    c.header("access-control-allow-origin", "*");
  });

  for (const script of ["index.js", "legacy.js"])
    form.get(`/:language/${script}`, async (c) => {
      const { language } = c.req.param();
      const place = {
        service: c.req.url.replace(/\/[^/]*$/, ""),
        isChinese: language.startsWith("zh"),
        terms: `${identityOriginFor(c.req.url)}/site/repair-terms`,
      };
      const source = await textBelow(__dirname, "form.js");
      return c.body(`const place = ${JSON.stringify(place)};\n${source}`, 200, {
        "content-type": "text/javascript; charset=utf-8",
        "cache-control": "no-store",
      });
    });

  form.get("/:language/tools/:reference", (c) => {
    const ids = c.req.param("reference").split("-").slice(1);
    const tools = world.ownedTools
      .filter(({ id }) => ids.includes(String(id)))
      .map((tool) => ({
        name: nameOf(world, tool),
        serialNum: tool.serialNum,
        picture: modelOf(world, tool)?.picture,
      }));
    return c.body(jsonFor(c.req.url, tools), 200, { "content-type": "application/json" });
  });

  form.post("/:language/orders", (c) => c.json({ requestId: `RO-27-${newId(world)}` }));
  return form;
}

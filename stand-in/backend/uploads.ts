import type { Hono } from "hono";

import { type Body, type Reply, type Service, data, refused, text } from "./service";
import { type World, newId } from "./world";

const endings: Readonly<Record<string, string>> = {
  "image/jpeg": "jpg",
  "image/png": "png",
  "image/webp": "webp",
  "image/gif": "gif",
  "image/bmp": "bmp",
  "application/pdf": "pdf",
};

/** Stores a picture or PDF that came as a data URL, and returns its address. */
function storeFile(world: World, body: Body): Reply {
  const sent = /^data:([\w/+.-]+);base64,(.+)$/s.exec(text(body, "base64String"));
  const type = sent?.[1]?.replace("image/jpg", "image/jpeg") ?? "";
  const ending = endings[type];
  // Any other type could run as a page of this server.
  if (!sent || !ending) return refused(400, "COM0001");
  const name = `${newId(world)}.${ending}`;
  world.files.push({ name, type, base64: sent[2]! });
  return data({ uri: `/files/${name}`, name });
}

export const uploadService: Service = {
  "POST /product-service/blob/banner/base64File": ({ world, body }) => storeFile(world, body),
  "POST /product-service/blob/other/base64File": ({ world, body }) => storeFile(world, body),
};

export function serveUploads(app: Hono, world: World): void {
  app.get("/files/:name", (c) => {
    const file = world.files.find(({ name }) => name === c.req.param("name"));
    if (!file) return c.notFound();
    return new Response(Buffer.from(file.base64, "base64"), {
      headers: { "content-type": file.type, "x-content-type-options": "nosniff" },
    });
  });

  // The real back end scales pictures here; the stand-in returns them as they are.
  app.get("/imageproxy/*", (c) => {
    const asked = c.req.query("url") ?? "";
    const { origin, host } = new URL(c.req.url);
    const picture = URL.canParse(asked, origin) ? new URL(asked, origin) : undefined;
    return picture?.host === host ? c.redirect(picture.pathname) : c.notFound();
  });
}

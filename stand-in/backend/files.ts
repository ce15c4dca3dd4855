import { readFile } from "node:fs/promises";
import { extname, join, normalize, sep } from "node:path";

const types: Readonly<Record<string, string>> = {
  ".css": "text/css; charset=utf-8",
  ".gif": "image/gif",
  ".html": "text/html; charset=utf-8",
  ".ico": "image/x-icon",
  ".jpg": "image/jpeg",
  ".js": "text/javascript; charset=utf-8",
  ".json": "application/json",
  ".map": "application/json",
  ".mjs": "text/javascript; charset=utf-8",
  ".otf": "font/otf",
  ".pdf": "application/pdf",
  ".png": "image/png",
  ".svg": "image/svg+xml",
  ".ttf": "font/ttf",
  ".wasm": "application/wasm",
  ".webp": "image/webp",
  ".woff2": "font/woff2",
};

/** The file below `root` that a page requests, or undefined when there is none. */
export async function fileBelow(root: string, path: string): Promise<Response | undefined> {
  const file = normalize(join(root, decoded(path)));
  if (!file.startsWith(normalize(root + sep))) return undefined;
  try {
    return new Response(new Uint8Array(await readFile(file)), {
      headers: {
        "content-type": types[extname(file)] ?? "application/octet-stream",
        // These names contain a hash of the content, so they can be cached for ever.
        "cache-control": /[.-][0-9a-f]{32}\./.test(file)
          ? "max-age=31536000, immutable"
          : "no-cache",
      },
    });
  } catch (error) {
    if (isMissing(error)) return undefined;
    throw error;
  }
}

export async function textBelow(root: string, path: string): Promise<string | undefined> {
  return (await fileBelow(root, path))?.text();
}

function decoded(path: string): string {
  try {
    return decodeURIComponent(path);
  } catch {
    // A stray "%" is part of the name itself.
    return path;
  }
}

function isMissing(error: unknown): boolean {
  const code = error instanceof Error && "code" in error ? error.code : undefined;
  return code === "ENOENT" || code === "EISDIR" || code === "ENOTDIR";
}

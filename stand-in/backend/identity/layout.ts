import type { Context } from "hono";
import { html, raw } from "hono/html";

import { identityOriginFor, jsonFor } from "../addresses";

export type Html = ReturnType<typeof html>;

const style = raw(`<style>
  :root { color: #1c2b36; background: #eef3f7; font: 16px/1.45 TavikSans, system-ui, sans-serif; }
  * { box-sizing: border-box; text-rendering: geometricPrecision; }
  body { margin: 0; min-height: 100vh; }
  header { padding: 22px 20px 20px; color: #fff; background: linear-gradient(100deg, #003e64, #007bc0); }
  header small { display: block; letter-spacing: .08em; text-transform: uppercase; font-size: 11px; opacity: .85; }
  h1 { margin: 4px 0 0; font-size: 22px; line-height: 1.2; }
  main { max-width: 460px; margin: 0 auto; padding: 18px 16px 40px; }
  h2 { margin: 22px 0 8px; font-size: 15px; }
  p { margin: 0 0 12px; }
  .quiet { color: #5a6b78; font-size: 14px; }
  .card { display: flex; align-items: center; gap: 12px; width: 100%; margin: 0 0 8px; padding: 10px 12px; text-align: left;
    font: inherit; color: inherit; background: #fff; border: 1px solid #d3dee6; border-radius: 10px; cursor: pointer; }
  .card:hover, .card:focus-visible { border-color: #007bc0; box-shadow: 0 1px 8px #007bc033; outline: none; }
  .card b { display: block; }
  .card span span { color: #5a6b78; font-size: 13px; }
  .face { flex: none; width: 38px; height: 38px; border-radius: 50%; display: grid; place-items: center; color: #fff; background: #007bc0; object-fit: cover; }
  label { display: block; margin: 0 0 12px; font-size: 14px; }
  input, select { display: block; width: 100%; margin-top: 4px; padding: 11px 12px; font: inherit; background: #fff; border: 1px solid #b9c8d3; border-radius: 8px; }
  input:focus, select:focus { outline: 2px solid #007bc0; border-color: transparent; }
  .main, .second { display: block; width: 100%; margin-top: 8px; padding: 13px; font: inherit; font-weight: 600; border-radius: 8px; cursor: pointer; }
  .main { color: #fff; background: #007bc0; border: 0; }
  .main.danger { background: #c4161c; }
  .second { color: #00629a; background: none; border: 1px solid #9fb6c5; }
  details { margin-top: 18px; } summary { padding: 6px 0; cursor: pointer; color: #00629a; font-weight: 600; font-size: 15px; }
  .done { padding-top: 48px; text-align: center; } .done i { display: block; font-size: 44px; font-style: normal; color: #00884a; }
</style>`);

export function layout(
  title: string,
  content: Html | Html[],
  script: Html | "" = "",
  publisher = "Quillon ID",
): Html {
  return html`<!doctype html>
    <html lang="en">
      <head>
        <meta charset="utf-8" />
        <meta name="viewport" content="width=device-width, initial-scale=1" />
        <title>${title}</title>
        ${style}
      </head>
      <body>
        <header>
          <small>${publisher}</small>
          <h1>${title}</h1>
        </header>
        <main>${content}</main>
        ${script}
      </body>
    </html>`;
}

/** A string literal for a script in a page. The text can't close the script element. */
export const inScript = (value: string) => raw(JSON.stringify(value).replaceAll("<", "\\u003c"));

/** For the scripts of a page: `tell(text)` posts a message to the app around it. */
export const tell = raw(`const tell = (text) =>
  window.ReactNativeWebView
    ? window.ReactNativeWebView.postMessage(text)
    : window.parent.postMessage({ data: text }, "*");`);

/** A final page, which posts its message to the app around it. */
export function farewell(c: Context, title: string, line: string, message: object): Html {
  const content = html`<div class="done">
    <i>✓</i>
    <h2>${line}</h2>
    <p class="quiet">Tradeloom goes on by itself.</p>
  </div>`;
  return layout(
    title,
    content,
    html`<script>
      ${tell};
      tell(${inScript(jsonFor(identityOriginFor(c.req.url), message))});
    </script>`,
  );
}

/** The page reports its own failure, because the app can't read the status of a frame. */
export function failurePage(status: number): Html {
  return layout(
    "This page is not available",
    html`<p>Please go back and try again.</p>`,
    html`<script>
      if (!window.ReactNativeWebView) window.parent.postMessage({ status: ${status} }, "*");
    </script>`,
  );
}

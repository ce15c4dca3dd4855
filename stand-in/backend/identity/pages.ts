import { Hono } from "hono";
import { getCookie } from "hono/cookie";
import { html } from "hono/html";

import type { World } from "../world";
import { accountPagesOf } from "./account";
import { cookieStore } from "./cookies";
import { failurePage, layout } from "./layout";
import { loginPages } from "./login";

/** Titles in the languages that the app can request with the culture cookie. */
const titles = {
  terms: { en: "Terms & Conditions", "zh-CN": "使用条款", "zh-TW": "使用條款", te: "నిబంధనలు" },
  privacy: {
    en: "Data Protection Notice",
    "zh-CN": "隐私声明",
    "zh-TW": "隱私聲明",
    te: "గోప్యతా ప్రకటన",
  },
} satisfies Record<string, Record<string, string>>;

/** The identity service: where members sign in, change their account and sign out. */
export function identityPages(world: World): Hono {
  const pages = new Hono();
  pages.route("/", loginPages(world));
  pages.route("/", accountPagesOf(world));
  pages.route("/", cookieStore());

  for (const [name, texts] of Object.entries<Record<string, string>>(titles))
    pages.get(`/${name}`, (c) => {
      const language = /^c=([\w-]+)/.exec(getCookie(c, ".AspNetCore.Culture") ?? "")?.[1] ?? "en";
      return c.html(
        layout(
          texts[language] ?? texts["en"]!,
          // The app covers the upper edge of these pages.
          html`<style>
              header {
                padding-top: 40px;
              }
            </style>
            <p>Quillon ID is the one account for all services of Tavik.</p>
            <p>
              We keep your name, your e-mail address and your mobile number so that you can log in.
            </p>
            <p>
              You can change them at any time, and delete your account, on your profile in
              Tradeloom.
            </p>`,
        ),
      );
    });

  pages.get("/migration", (c) =>
    c.html(
      layout(
        "Your account moves",
        html`<p>Your account now belongs to Quillon ID. Please go back and carry on.</p>`,
      ),
    ),
  );

  pages.get("/app-store", (c) =>
    c.html(layout("App store", html`<p>Tradeloom is up to date. Please go back and carry on.</p>`)),
  );

  pages.all("/*", (c) => c.html(failurePage(404), 404));
  return pages;
}

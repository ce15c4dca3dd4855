import { type Context, Hono } from "hono";
import { html } from "hono/html";

import type { Member } from "../records";
import { memberOfToken } from "../tokens";
import type { World } from "../world";
import { type Html, failurePage, farewell, layout } from "./layout";

interface AccountPage {
  title: string;
  fields: (member: Member) => Html;
  button: string;
  isDangerous?: boolean;
  /** Makes the change, and returns what the app is told. */
  change: (member: Member, value: string) => object;
}

const accountPages: Readonly<Record<string, AccountPage>> = {
  password: {
    title: "Change password",
    fields: () =>
      html`<label
        >New password <input name="value" type="password" minlength="8" required
      /></label>`,
    button: "Change password",
    // Nobody has to enter a password here, so none is stored.
    change: ({ consumer }) => ({ changePassword: true, email: consumer.email }),
  },
  phone: {
    title: "Change mobile number",
    fields: ({ consumer }) =>
      html`<label
        >New mobile number
        <input name="value" inputmode="tel" value="${consumer.cellphone}" required
      /></label>`,
    button: "Change number",
    change: ({ consumer }, value) => {
      consumer.cellphone = value;
      return { changeAccount: true, email: consumer.email };
    },
  },
  email: {
    title: "E-mail address",
    fields: ({ consumer }) =>
      html`<label
        >E-mail address <input name="value" type="email" value="${consumer.email}" required
      /></label>`,
    button: "Confirm address",
    change: ({ consumer }, value) => {
      consumer.email = value;
      consumer.emailBnding = true;
      return { changeAccount: true, email: value };
    },
  },
  deletion: {
    title: "Delete account",
    fields: ({ consumer }) =>
      html`<p>
        The account of <b>${consumer.name}</b> and everything that belongs to it will be deleted
        within 15 days.
      </p>`,
    button: "Delete my account",
    isDangerous: true,
    change: (member) => {
      member.deletionRequested = true;
      return { accountDeleted: true };
    },
  },
};

/** Pages on which members change their account at the identity service. */
export function accountPagesOf(world: World): Hono {
  const pages = new Hono();
  const asked = (c: Context) => ({
    page: accountPages[c.req.param("page") ?? ""],
    member: memberOfToken(world, c.req.query("ticket") ?? "", "page"),
  });

  pages.get("/account/:page", (c) => {
    const { page, member } = asked(c);
    if (!page || !member) return c.html(failurePage(404), 404);
    return c.html(
      layout(
        page.title,
        html`<form method="post">
          ${page.fields(member)}
          <button class="main ${page.isDangerous ? "danger" : ""}">${page.button}</button>
          <button class="second" name="cancel" value="yes" formnovalidate>Cancel</button>
        </form>`,
      ),
    );
  });

  pages.post("/account/:page", async (c) => {
    const { page, member } = asked(c);
    if (!page || !member) return c.html(failurePage(404), 404);
    const { cancel, value } = await c.req.parseBody();
    if (cancel)
      return c.html(farewell(c, page.title, "Nothing was changed", { clickCancel: true }));
    const message = page.change(member, typeof value === "string" ? value : "");
    return c.html(farewell(c, page.title, "Done", message));
  });

  return pages;
}

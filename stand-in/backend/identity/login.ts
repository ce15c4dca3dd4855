import { randomUUID } from "node:crypto";

import { type Context, Hono } from "hono";
import { deleteCookie, getCookie, setCookie } from "hono/cookie";
import { html } from "hono/html";

import { loginRecord } from "../login";
import type { Member } from "../records";
import { newConsumer } from "../seed/members";
import { seedMessages } from "../seed/messages";
import { type World, newId } from "../world";
import { type Html, farewell, layout } from "./layout";

const signedIn = "KEYCLOAK_IDENTITY";

// The pages are in a frame of another site, where browsers store only cookies with these options.
const cookieOptions = {
  path: "/",
  sameSite: "None",
  secure: true,
  httpOnly: true,
  partitioned: true,
} as const;

export function loginPages(world: World): Hono {
  const pages = new Hono();

  pages.get("/login", (c) => {
    const country = c.req.query("country") ?? "";
    const channel = c.req.query("channel") ?? "";
    return c.html(loginPage(world, { country, channel, known: getCookie(c, signedIn) }));
  });
  pages.post("/login", async (c) => {
    const sent = await form(c);
    const member = world.members.find(({ consumer }) => consumer.openId === sent["member"]);
    return answer(c, world, member ?? signUp(world, sent), sent["country"] ?? "");
  });

  pages.get("/wechat", (c) => {
    const account = c.req.query("account") ?? "";
    const known = world.weChatAccounts.find(({ wechatOpenId }) => wechatOpenId === account);
    const member = world.members.find(({ consumer }) => consumer.openId === known?.openId);
    return member ? answer(c, world, member, "CN") : c.html(weChatPage(world, account));
  });
  pages.post("/wechat", async (c) => {
    const { member: openId = "", account = "" } = await form(c);
    const member = world.members.find(({ consumer }) => consumer.openId === openId);
    if (!member) return c.html(weChatPage(world, account));
    world.weChatAccounts.push({ wechatOpenId: account, openId });
    // The app, not this page, tells members that they belong to another country.
    return answer(c, world, member, member.consumer.country);
  });

  pages.get("/logout", (c) => {
    deleteCookie(c, signedIn, cookieOptions);
    return c.html(farewell(c, "Log out", "You are logged out", { logout: true }));
  });

  return pages;
}

async function form(c: Context): Promise<Record<string, string>> {
  const sent = await c.req.parseBody();
  return Object.fromEntries(
    Object.entries(sent).flatMap(([name, value]) =>
      typeof value === "string" ? [[name, value]] : [],
    ),
  );
}

/** Ends the sign-in, with the member's record and tokens or with the reason for the refusal. */
function answer(c: Context, world: World, member: Member, country: string) {
  const { openId, name } = member.consumer;
  const errorCode = refusalOf(world, member, country);
  if (errorCode === "A10026") {
    const nonce = beginBinding(world, openId);
    return c.html(farewell(c, "Log in", "One more step", { errorCode, openId, nonce }));
  }
  if (errorCode)
    return c.html(farewell(c, "Log in", "We could not log you in", { errorCode, openId }));
  setCookie(c, signedIn, openId, cookieOptions);
  return c.html(
    farewell(c, "Log in", `Welcome, ${name}`, { token: loginRecord(world, member), openId }),
  );
}

function refusalOf(world: World, member: Member, country: string): string | undefined {
  const isServed = world.countries.some(({ code }) => code === member.consumer.country);
  if (member.loginRefusal) return member.loginRefusal;
  if (member.deletionRequested) return "A10023";
  if (member.consumer.cellphone === "") return "A10026";
  // The app itself refuses an account of a country that is not supported at all.
  if (country && isServed && country !== member.consumer.country) return "COM0028";
  return undefined;
}

/** Stores the login under a number of its own until a phone is bound to it. */
function beginBinding(world: World, openId: string): string {
  const nonce = randomUUID();
  // Always the same code, so that testers can type it without looking it up.
  world.pendingLogins.push({ nonce, openId, code: "246810" });
  return nonce;
}

function signUp(world: World, sent: Record<string, string>): Member {
  const { name = "", email = "", phone = "", home = "" } = sent;
  const id = newId(world);
  const member: Member = {
    key: `new-${id}`,
    note: "Signed up on this page",
    phoneCountry: home,
    consumer: newConsumer({ id, name, email, cellphone: phone, country: home }),
  };
  world.members.push(member);
  world.messages.push(...seedMessages(member, Date.now()));
  return member;
}

const memberCard = ({ consumer, note }: Member): Html =>
  html`<button class="card" name="member" value="${consumer.openId}">
    ${
      consumer["avatarUrl"]
        ? html`<img class="face" src="${consumer["avatarUrl"]}" alt="" />`
        : html`<span class="face" aria-hidden="true">${consumer.name.slice(0, 1)}</span>`
    }
    <span><b>${consumer.name}</b><span>${note}</span></span>
  </button>`;

const isOrdinary = ({
  loginRefusal,
  deviceRefusal,
  deletionRequested,
  consumer,
  phoneCountry,
}: Member) =>
  !loginRefusal &&
  !deviceRefusal &&
  !deletionRequested &&
  consumer.cellphone !== "" &&
  phoneCountry === consumer.country;

function loginPage(
  world: World,
  { country, channel, known }: { country: string; channel: string; known: string | undefined },
): Html {
  const isHere = ({ consumer }: Member) => !country || consumer.country === country;
  const last = world.members.find(({ consumer }) => consumer.openId === known);
  const others = world.members.filter((member) => member !== last);
  const ordinary = others.filter(isOrdinary);
  const group = (title: string, members: Member[]) =>
    members.length
      ? html`<details>
          <summary>${title}</summary>
          ${members.map(memberCard)}
        </details>`
      : html``;
  const via = channel ? ` with ${channel.slice(0, 1)}${channel.slice(1).toLowerCase()}` : "";
  return layout(`Log in${via}`, [
    html`<form method="post" action="/identity/login">
      <input type="hidden" name="country" value="${country}" />
      ${
        last
          ? html`<h2>Last time it was you</h2>
              ${memberCard(last)}`
          : ""
      }
      <h2>Who are you today?</h2>
      ${ordinary.filter(isHere).map(memberCard)}
      ${group(
        "Members of other countries",
        ordinary.filter((member) => !isHere(member)),
      )}
      ${group(
        "Logins that end differently",
        others.filter((member) => !isOrdinary(member)),
      )}
    </form>`,
    html`<details>
      <summary>Sign up as a new member</summary>
      <form method="post" action="/identity/login">
        <input type="hidden" name="country" value="${country}" />
        <label>Name <input name="name" required autocomplete="off" /></label>
        <label>E-mail <input name="email" type="email" autocomplete="off" /></label>
        <label
          >Mobile number <input name="phone" inputmode="tel" required autocomplete="off"
        /></label>
        <label
          >Country
          <select name="home">
            ${world.countries.map(
              ({ code, name }) =>
                html`<option value="${code}" ${code === country ? "selected" : ""}>
                  ${name}
                </option>`,
            )}
            <option value="DE">Germany (not served)</option>
          </select></label
        >
        <button class="main">Sign up</button>
      </form>
    </details>`,
  ]);
}

function weChatPage(world: World, account: string): Html {
  const isChinese = ({ consumer }: Member) => consumer.country === "CN";
  const ordinary = world.members.filter(isOrdinary);
  return layout(
    "Log in with WeChat",
    html`<form method="post" action="/identity/wechat">
      <input type="hidden" name="account" value="${account}" />
      <p>Which account belongs to your WeChat?</p>
      ${ordinary.filter(isChinese).map(memberCard)}
      <details>
        <summary>Members of other countries</summary>
        ${ordinary.filter((member) => !isChinese(member)).map(memberCard)}
      </details>
    </form>`,
  );
}

import { randomUUID } from "node:crypto";

import { type Context, Hono } from "hono";
import { getCookie } from "hono/cookie";
import { html } from "hono/html";

import { loginRecord } from "../login";
import type { Member } from "../records";
import { newConsumer } from "../seed/members";
import { seedMessages } from "../seed/messages";
import { type World, newId } from "../world";
import { dropCookie, keepCookie } from "./cookies";
import { type Html, farewell, layout } from "./layout";

/** The cookie that keeps a sign-in. Its value names the member and, behind a blank, the social account that was used. */
const signedIn = "KEYCLOAK_IDENTITY";

export function loginPages(world: World): Hono {
  const pages = new Hono();

  pages.get("/login", (c) => {
    const { country = "", channel = "", prompt } = c.req.query();
    const [openId, lastChannel = ""] = getCookie(c, signedIn)?.split(" ") ?? [];
    const last = world.members.find(({ consumer }) => consumer.openId === openId);
    // Whoever comes back the same way is still signed in, unless the app demands a new sign-in.
    return last && channel === lastChannel && prompt !== "login"
      ? answer(c, world, last, { country, channel })
      : c.html(loginPage(world, { country, channel, last }));
  });
  pages.post("/login", async (c) => {
    const { country = "", channel = "", ...sent } = await form(c);
    const member = world.members.find(({ consumer }) => consumer.openId === sent["member"]);
    return answer(c, world, member ?? signUp(world, sent), { country, channel });
  });

  pages.get("/wechat", (c) => {
    const account = c.req.query("account") ?? "";
    const known = world.weChatAccounts.find(({ wechatOpenId }) => wechatOpenId === account);
    const member = world.members.find(({ consumer }) => consumer.openId === known?.openId);
    return member
      ? answer(c, world, member, { country: "CN" })
      : c.html(weChatPage(world, account));
  });
  pages.post("/wechat", async (c) => {
    const { member: openId = "", account = "" } = await form(c);
    const member = world.members.find(({ consumer }) => consumer.openId === openId);
    if (!member) return c.html(weChatPage(world, account));
    world.weChatAccounts.push({ wechatOpenId: account, openId });
    // The app, not this page, tells members that they belong to another country.
    return answer(c, world, member, { country: member.consumer.country });
  });

  pages.get("/logout", (c) => {
    dropCookie(c, signedIn);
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
function answer(
  c: Context,
  world: World,
  member: Member,
  { country, channel = "" }: { country: string; channel?: string },
) {
  const { openId, name } = member.consumer;
  const errorCode = refusalOf(world, member, country);
  if (errorCode === "A10026") {
    const nonce = beginBinding(world, openId);
    return c.html(farewell(c, "Log in", "One more step", { errorCode, openId, nonce }));
  }
  if (errorCode)
    return c.html(farewell(c, "Log in", "We could not log you in", { errorCode, openId }));
  keepCookie(c, signedIn, `${openId} ${channel}`.trim());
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
  { country, channel, last }: { country: string; channel: string; last: Member | undefined },
): Html {
  const isHere = ({ consumer }: Member) => !country || consumer.country === country;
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
      <input type="hidden" name="channel" value="${channel}" />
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
        <input type="hidden" name="channel" value="${channel}" />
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

import { Hono } from "hono";
import { html, raw } from "hono/html";

import { type Html, failurePage, layout, tell } from "./identity/layout";
import { memberOfToken } from "./tokens";
import type { World } from "./world";

/** The pages of the maker's web site that the app links to. */
const sitePages: Readonly<Record<string, { title: string; text: string }>> = {
  home: { title: "Tavik Power Tools", text: "Tools for those who earn their living with them." },
  facebook: { title: "Tavik on Facebook", text: "News from the workshop, every week." },
  instagram: { title: "Tavik on Instagram", text: "Your tools at work." },
  dealers: { title: "Dealer locator", text: "Every good tool shop near you has our tools." },
  "service-centres": { title: "Authorised service centres", text: "We repair within three days." },
  "warranty-terms": {
    title: "Warranty terms",
    text: "24 months from the purchase, and 12 more when you register your tool within four weeks.",
  },
  "repair-terms": {
    title: "Repair terms",
    text: "We repair within three days. Tools without warranty get an estimate first.",
  },
  "anti-fake": {
    title: "查询真伪",
    text: "请输入标签上的16位防伪码和4位验证码。",
  },
  "service-chat": { title: "在线客服", text: "您好！请告诉我们标签上的防伪码。" },
  invitation: {
    title: "You are invited",
    text: "Get Tradeloom, register your first tool, and you both earn points.",
  },
};

export function site(world: World): Hono {
  const pages = new Hono();
  pages.get("/site/:page", (c) => {
    const page = sitePages[c.req.param("page")];
    if (!page) return c.notFound();
    const country = world.countries.find(({ code }) => code === c.req.query("country"))?.name;
    return c.html(
      layout(
        page.title,
        html`<p>${page.text}</p>
          ${country ? html`<p class="quiet">${country}</p>` : ""}`,
        "",
        "Tavik",
      ),
    );
  });

  // The app passes the survey, the member's token and the servers' address in the path.
  pages.get("/survey/:language/:survey/:token/:api", (c) => {
    const { survey, token } = c.req.param();
    const member = memberOfToken(world, token, "access");
    const id = Number(/"surveyId":(\d+)/.exec(survey)?.[1]);
    return member && id ? c.html(surveyPage(id)) : c.html(failurePage(404), 404);
  });
  // Don't let the general handler answer these: it logs the path, which contains the token.
  pages.all("/survey/*", (c) => c.html(failurePage(404), 404));
  return pages;
}

const surveyPage = (id: number): Html =>
  layout(
    "A short survey",
    html`<form id="survey">
      <label
        >Which tool do you use most?
        <select>
          <option>Drill</option>
          <option>Rotary hammer</option>
          <option>Grinder</option>
        </select></label
      >
      <label>What should it do better? <input /></label>
      <button class="main">Send</button>
    </form>`,
    html`<script>
      ${tell};
      document.getElementById("survey").addEventListener("submit", async (event) => {
        event.preventDefault();
        tell("hideBackButton");
        const token = location.pathname.split("/")[4];
        await fetch("/api/survey-service/survey/${raw(String(id))}/answer", {
          method: "POST",
          headers: { authorization: "Bearer " + token },
        });
        const home = Object.assign(document.createElement("button"), {
          className: "main",
          textContent: "Back to Tradeloom",
          onclick: () => tell("goToHome"),
        });
        document
          .querySelector("main")
          .replaceChildren("Thank you! Your answers help us build better tools.", home);
      });
    </script>`,
    "Tavik",
  );

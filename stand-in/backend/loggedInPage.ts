import { html } from "hono/html";

import { expo } from "#/app.json";

import { jsonFor } from "./addresses";
import { customParameter } from "./countries";
import { type Html, inScript } from "./identity/layout";
import { loginRecord } from "./login";
import type { Member } from "./records";
import type { World } from "./world";

/**
 * Stores in the browser what the app would have stored after this member's login, and opens the app. Also switches to
 * the edition for the member's country.
 */
export function loggedInPage(world: World, member: Member, url: string): Html {
  const { country } = member.consumer;
  world.settings.edition = country === "CN" ? "china" : "global";

  const { consumer, emailBnding, phoneCountry, security } = loginRecord(world, member);
  const [type = ""] = consumer.consumerTypeDes.split(" ");
  const switchedOff = (group = "") =>
    customParameter(world, country, `CONSUMER_DISABLED_FEATURES${group}`)
      .split(",")
      .map((feature) => feature.trim());
  // Missing fields get their defaults.
  const record = {
    login: {
      consumerInfo: { ...consumer, emailBnding },
      area: country,
      loginChannel: "NORMAL_LOGIN",
      connectShow: !switchedOff().includes("Connectivity"),
    },
    global: {},
    common: {
      disabledFeatures: switchedOff(`_${type.toUpperCase()}`),
      userPhoneCountry: phoneCountry,
      countryCode: world.countries.map(({ code }) => code),
    },
  };
  const credentials = {
    token: security.accessToken,
    refreshToken: security.refreshToken,
    quillonIdCookie: [],
  };
  const entries = {
    SelectedCountry: country,
    // By then members have read the notice on the login page.
    AppVersion: expo.version,
    tcAndPpInLoginPage: "isAgree",
    phonePermissions: JSON.stringify({ notifications: "asked" }),
  };

  return html`<!doctype html>
    <title>Logging in</title>
    <script type="module">
      const record = JSON.parse(${inScript(jsonFor(url, record))});
      const key = await crypto.subtle.generateKey({ name: "AES-GCM", length: 256 }, false, [
        "encrypt",
        "decrypt",
      ]);
      const iv = crypto.getRandomValues(new Uint8Array(12));
      const text = new TextEncoder().encode(${inScript(JSON.stringify(credentials))});
      const sealed = await crypto.subtle.encrypt({ name: "AES-GCM", iv }, key, text);
      record.sealed = btoa(String.fromCharCode(...iv, ...new Uint8Array(sealed)));

      await new Promise((resolve, reject) => {
        const opening = indexedDB.open("keyval-store");
        opening.onupgradeneeded = () => opening.result.createObjectStore("keyval");
        opening.onerror = reject;
        opening.onsuccess = () => {
          const change = opening.result.transaction("keyval", "readwrite");
          change.objectStore("keyval").put(key, "sealKey");
          change.onerror = reject;
          change.oncomplete = resolve;
        };
      });
      localStorage.clear();
      Object.assign(localStorage, JSON.parse(${inScript(JSON.stringify(entries))}));
      localStorage.setItem("root", JSON.stringify(record));
      location.replace("/app/");
    </script>`;
}

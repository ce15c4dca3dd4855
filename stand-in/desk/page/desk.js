// The desk around the phone. It uses the same functions as the tests: `window.desk` of the app's page, and the servers'
// calls below /desk/.
const $ = (id) => document.getElementById(id);
const phone = $("phone");

/** The functions of the app inside the phone; undefined while its page loads. */
const desk = () => phone.contentWindow.desk;
Object.defineProperty(window, "desk", { get: desk });

function element(tag, properties = {}, ...children) {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
}

const button = (text, onclick, title = "") =>
  element("button", { type: "button", textContent: text, onclick, title });

async function call(path, method = "GET", body) {
  const reply = await fetch(`/desk/${path}`, {
    method,
    headers: { "content-type": "application/json" },
    body: body && JSON.stringify(body),
  });
  return reply.json();
}

function fill(select, values, chosen) {
  select.replaceChildren(
    ...values.map((value) =>
      element("option", { value, textContent: value, selected: value === chosen }),
    ),
  );
}

// The phone and its size

function fitPhone() {
  const zoom = Math.min(1, (innerHeight - 90) / 842);
  document.documentElement.style.setProperty("--zoom", zoom);
}
addEventListener("resize", fitPhone);
fitPhone();

const restart = () => phone.contentWindow.location.replace("/app/");

async function startAfresh() {
  await call("reset", "POST");
  held = undefined;
  await showServers();
  phone.src = "about:blank";
  phone.onload = async () => {
    phone.onload = null;
    localStorage.clear();
    sessionStorage.clear();
    const databases = (await indexedDB.databases?.()) ?? [];
    await Promise.all(
      databases.map(
        ({ name }) =>
          new Promise((done) => {
            const request = indexedDB.deleteDatabase(name);
            request.onsuccess = request.onerror = request.onblocked = done;
          }),
      ),
    );
    phone.src = "/app/";
  };
}

$("back").onclick = () => desk()?.back();
$("restart").onclick = restart;
$("fresh").onclick = startAfresh;
addEventListener("keydown", (event) => {
  if (event.key === "Escape") desk()?.back();
});

// Members

const logIn = (key) => {
  phone.src = `/desk/log-in/${key}`;
};

async function showMembers() {
  const members = await call("data/members");
  const [first] = members.filter(({ key }) => key === "amir");
  $("log-in").textContent = `Log in as ${first.consumer.name}`;
  $("log-in").onclick = () => logIn(first.key);
  $("members").replaceChildren(
    ...members.map(({ key, note, consumer: { name, country } }) =>
      element(
        "div",
        {},
        element(
          "span",
          { textContent: `${name}, ${country}` },
          element("small", { textContent: note }),
        ),
        button("Log in", () => logIn(key)),
      ),
    ),
  );
}

async function showLaunch() {
  const settings = await call("data/settings");
  fill($("edition"), ["china", "global"], settings.edition);
  fill($("env"), ["prod", "uat", "dev", "local"], settings.env);
  for (const name of ["edition", "env"]) {
    $(name).onchange = async () => {
      const chosen = { edition: $("edition").value, env: $("env").value };
      await call("data/settings", "PUT", { ...settings, ...chosen });
      restart();
    };
  }
}

// Codes before the camera

const kinds = { qr: "QR code", dataMatrix: "Data Matrix", nameplate: "Nameplate" };

/** What is before the camera, and how often the app had closed the camera by then. */
let held;

function hold(code) {
  held = code && { name: nameOf(code), closings: desk().cameraClosings() };
  void desk().show(code ?? "");
  markHeld();
}

const nameOf = ({ text, kind, inverted }) => [kind, inverted, text].join();

function holdButton(text, code) {
  const made = button(text, () => hold(held?.name === nameOf(code) ? undefined : code));
  made.dataset.code = nameOf(code);
  return made;
}

function markHeld() {
  for (const each of document.querySelectorAll("[data-code]"))
    each.ariaPressed = String(each.dataset.code === held?.name);
}

/** Once a code was read, take it away: the next camera would read it again at once. */
function takeAwayWhatWasRead() {
  const closings = desk()?.cameraClosings?.();
  if (held && closings !== undefined && closings !== held.closings) hold(undefined);
}

async function showCodes() {
  const codes = await call("data/codes");
  const [{ title, text, kind }] = codes;
  $("first-code").replaceWith(
    Object.assign(holdButton(`Hold: ${title}`, { text, kind }), { id: "first-code" }),
  );
  $("codes").replaceChildren(
    ...codes.map(({ title, note, text, kind }) =>
      element(
        "div",
        { title: text },
        element("span", { textContent: title }, element("small", { textContent: note })),
        ...(kind === "nameplate"
          ? []
          : [holdButton("Light on dark", { text, kind, inverted: true })]),
        holdButton(`Hold ${kinds[kind]}`, { text, kind }),
      ),
    ),
  );
  markHeld();
}

$("own-code").kind.replaceChildren(
  ...Object.entries(kinds).map(([value, textContent]) => element("option", { value, textContent })),
);
$("own-code").onsubmit = (event) => {
  event.preventDefault();
  const { code, kind, inverted } = event.target;
  hold({ text: code.value, kind: kind.value, inverted: inverted.checked });
};

// The coupon whose code was last given out

async function changeShownCoupon(change) {
  const coupons = await call("data/coupons");
  const [shown] = coupons
    .filter(({ status, code }) => status === "0" && code)
    .sort((one, other) => other.code.validTo - one.code.validTo);
  if (!shown) return;
  change(shown);
  await call("data/coupons", "PUT", coupons);
}

$("counter").append(
  button("Redeem the coupon", () =>
    changeShownCoupon((coupon) => Object.assign(coupon, { status: "1", redeemTime: Date.now() })),
  ),
  button("Let its code expire", () => changeShownCoupon(({ code }) => (code.validTo = 0))),
);

// Tools

/** The faults that a tool's next answer can have. */
const failures = {
  "is missing": "timeout",
  "comes too late": "late",
  "comes twice": "twice",
  "comes in pieces": "inPieces",
  "breaks off": "cutShort",
  "is a refusal": "refused",
  "knows no such setting": "unsupported",
  "belongs to another request": "wrongTool",
  "is the end of the link": "linkLost",
  "and all others are missing until the link ends": "silent",
};
/** Where a Bluetooth tool can be. */
const whereabouts = {
  "is out of reach until it is woken": (id) => desk().fail(id, "off"),
  "is taken by another phone": (id) => desk().send(id, { heldByOther: true }),
  "is free again": (id) => desk().send(id, { heldByOther: false }),
};
/** The faults that an NFC tool can have. */
const nfcFailures = {
  "leaves the handshake unanswered": "timeout",
  "refuses a setting": "refused",
  "takes a setting without a word": "unconfirmed",
  "loses a setting without a word": "lost",
  "is another tool": "wrongTool",
  "is newer than the app": "unsupported",
  "is off until it is woken": "off",
};
/** The events that a Bluetooth tool can report. */
const toolEvents = {
  "motor hot": { alerts: ["POWERTRAIN_EVENT_MOTOR_TEMP_WARNING"] },
  kickback: { alerts: ["MCU_EVENT_KICKBACK_ERROR"] },
  "all well": { alerts: [] },
  "battery at 10 %": { batteryLevel: 10 },
  "factory reset": "factoryReset",
  "service done": "maintenanceReset",
};

const minutesWorked = (count, limit) => ({
  holds: {
    SERVICE_REMINDER_SETTINGS: {
      ServiceReminderCounterCurrentValue: count,
      ...(limit && { ServiceReminderCounterAlertThreshold: limit }),
    },
  },
});
/** The effects of some hours of work. The riveter counts rivets instead of minutes. */
const workOf = ({ id, link }) => ({
  "200 hours later": { hoursLater: 200 },
  ...(link === "bluetooth" && {
    ...(id === "quorlen"
      ? { "jaws worn": minutesWorked(10_000) }
      : {
          "maintenance nearly due": minutesWorked(1440, 1500),
          "maintenance due": minutesWorked(10_000),
        }),
    "rest due": { alerts: ["POWERTRAIN_EVENT_CYCLE_DURATION_ERROR"] },
    "daily limit reached": {
      holds: { DAILY_ELV_REMINDER: { DailyElvReminderCounterCurrentValue: 100 } },
    },
  }),
});

const group = (label, values) =>
  element(
    "optgroup",
    { label },
    ...values.map((value) => element("option", { value, textContent: value })),
  );

function toolRow(tool) {
  const { id, name, link, state, serialNumber } = tool;
  const work = workOf(tool);
  const faults = link === "nfc" ? nfcFailures : failures;
  /** `act` is the name of the function. Afterwards the row shows the new state of the tool. */
  const action = (text, act, title) =>
    button(
      text,
      async () => {
        await desk()[act](id);
        showTools();
      },
      title,
    );
  const actions =
    link === "nfc"
      ? [
          action("Hold", "hold"),
          action("Take away", "drop"),
          ...(state === "off" ? [action("Wake", "wake")] : []),
        ]
      : [
          action("Wake", "wake", "The tool is switched on and advertises itself"),
          action("Press", "press", "Its button lets the phone in"),
          action("Drop", "drop", "The link is lost"),
        ];
  const more = element("select", { ariaLabel: `More for ${name}` });
  more.append(
    element("option", { value: "", textContent: "More ..." }),
    group(link === "nfc" ? "It ..." : "Its next answer ...", Object.keys(faults)),
    ...(link === "nfc"
      ? []
      : [group("It ...", Object.keys(whereabouts)), group("It tells", Object.keys(toolEvents))]),
    group("It has worked", Object.keys(work)),
  );
  more.onchange = () => {
    const { value } = more;
    if (value in whereabouts) whereabouts[value](id);
    else if (value in faults) desk().fail(id, faults[value], $("failing").value || undefined);
    else if (value) desk().send(id, toolEvents[value] ?? work[value]);
    more.value = "";
  };
  return element(
    "div",
    {},
    element(
      "span",
      { textContent: name },
      element("small", { textContent: serialNumber ? `${state}, SN ${serialNumber}` : state }),
    ),
    ...actions,
    // A tag that is not a tool has no tool's faults.
    ...(id === "foreignTag" ? [] : [more]),
  );
}

let shownTools = "";
function showTools() {
  const tools = desk()?.tools?.() ?? [];
  const now = JSON.stringify(tools.map(({ id, state }) => [id, state]));
  if (now === shownTools) return;
  shownTools = now;
  $("tools").replaceChildren(...tools.map(toolRow));
  showRequestsOf(tools);
}

/** The requests that a fault can wait for. The names of a tool's settings are known only once the tools are loaded. */
function showRequestsOf(tools) {
  const settings = tools
    .filter(({ link }) => link === "bluetooth")
    .flatMap((tool) => Object.keys(tool.settings).map((name) => name.split(" ")[0]));
  const names = ["NODE_MCU_DATALOG", "TOOL_ACCESS_TOKEN", "TOOL_COMMAND", ...settings];
  const { value } = $("failing");
  fill(
    $("failing"),
    ["", ...[...new Set(names)].sort((one, other) => one.localeCompare(other))],
    value,
  );
  $("failing").options[0].textContent = "any request";
}

$("nearby").append(
  button("Let the scan fail", () => desk().failScan(), "The one that runs, else the next"),
  button("200 more tools", () => desk().crowd(200), "They call ten times a second"),
);

/** Show only the newest frames; `desk.wire()` returns all of them. */
const shownFrames = 200;
let newestFrame;
function showWire() {
  const frames = desk()?.wire?.() ?? [];
  if (!$("conversation").open || frames.at(-1) === newestFrame) return;
  newestFrame = frames.at(-1);
  $("wire").replaceChildren(
    ...frames
      .slice(-shownFrames)
      .toReversed()
      .map(({ tool, from, meaning, hex }) =>
        element("li", {
          textContent: `${from === "phone" ? "to" : "from"} ${tool}: ${meaning}`,
          title: hex,
        }),
      ),
  );
}

// The phone's settings

const switches = {
  bluetooth: "bluetooth",
  nfc: "nfc",
  location: "location",
  weChat: "WeChat installed",
};
const permissionGroups = ["camera", "location", "bluetooth", "contacts", "notifications"];

let shownSettings = "";
function showSettings() {
  const settings = desk()?.settings?.();
  const now = JSON.stringify(settings);
  if (!settings || now === shownSettings) return;
  shownSettings = now;
  const { off, permissions, opened } = settings;

  $("radios").replaceChildren(
    ...Object.entries(switches).map(([name, text]) => {
      const box = element("input", { type: "checkbox", checked: !off.includes(name) });
      box.onchange = () =>
        name === "weChat" ? desk().weChat(box.checked) : desk().radio(name, box.checked);
      return element("label", { className: opened === name ? "meant" : "" }, box, ` ${text}`);
    }),
  );
  const isRefused = (name) => ["denied", "never"].includes(permissions[name]);
  const refused = permissionGroups.filter(isRefused);
  $("permissions").replaceChildren(
    ...permissionGroups.map((name) => {
      const answer = element("select");
      fill(answer, ["granted", "denied", "never"], isRefused(name) ? permissions[name] : "granted");
      answer.onchange = () => desk().permission(name, answer.value);
      // The app opens its settings page because of denied permissions, so highlight those, or all if none was denied.
      const isMeant = opened === "app" && (refused.length === 0 || refused.includes(name));
      return element("label", { className: isMeant ? "meant" : "" }, `${name} `, answer);
    }),
  );
  const meant = document.querySelector(".meant");
  if (!meant) return;
  meant.closest("details").open = true;
  meant.scrollIntoView({ block: "center", behavior: "smooth" });
}
$("shares").append(
  ...["completed", "dismissed", "failed"].map((how) => button(how, () => desk().answerShare(how))),
);

// Browsers refuse to open a data URL as a page.
async function openFile(uri) {
  const file = await (await fetch(uri)).blob();
  open(URL.createObjectURL(file));
}

/** What the app has passed to the share sheet, newest first. A click opens a file. */
let shownShares = 0;
function showShared() {
  const contents = desk()?.shared?.() ?? [];
  if (contents.length === shownShares) return;
  shownShares = contents.length;
  $("shared").replaceChildren(
    ...contents.toReversed().map(({ title, message, url, type, filename }) => {
      const text = [title, message, type ? filename : url].filter(Boolean).join(", ");
      return element("li", {}, type ? button(text || "file", () => openFile(url)) : text);
    }),
  );
}

$("push").onsubmit = async (event) => {
  event.preventDefault();
  const [title, body] = [event.target.title.value, event.target.body.value];
  const opened = event.target.opened.checked;
  const now = Date.now();
  const message = { id: now, createDatetime: now, status: "N", messageType: "MARKETING", title };
  // The app shows the inbox message with this id, whoever is logged in.
  const [members, messages] = await Promise.all([call("data/members"), call("data/messages")]);
  const sent = members.map(({ consumer }) => ({
    ...message,
    userId: consumer.id,
    content: `<p>${body}</p>`,
  }));
  await call("data/messages", "PUT", [...messages, ...sent]);
  desk().push({ title, body, data: { id: now }, opened });
};

// Servers

fill($("reply").method, ["GET", "POST", "PUT", "PATCH", "DELETE"], "GET");
$("reply").onsubmit = (event) => {
  event.preventDefault();
  const { method, path, status, delayMs } = event.target;
  const number = ({ value }) => (value === "" ? undefined : Number(value));
  void call("replies", "POST", {
    method: method.value,
    path: path.value,
    status: number(status),
    delayMs: number(delayMs),
  });
};

const showRepairs = (repairs) =>
  $("repairs").replaceChildren(
    ...repairs.map(({ toolId, name, serialNum, status, isOver }) =>
      element(
        "div",
        {},
        element(
          "span",
          { textContent: name },
          element("small", { textContent: `SN ${serialNum}, ${status}` }),
        ),
        isOver
          ? ""
          : button("Next step", async () =>
              showRepairs(await call(`repairs/${toolId}/next`, "POST")),
            ),
      ),
    ),
  );

let shownRequests = -1;
async function showRequests() {
  const requests = await call("requests");
  if (requests.length === shownRequests) return;
  shownRequests = requests.length;
  showRepairs(await call("repairs"));
  $("requests").replaceChildren(
    ...requests.toReversed().map(({ method, path, status, reason }) =>
      element("li", {
        className: status >= 400 ? "refused" : "",
        textContent: `${method} ${path} ${status}${reason ? `: ${reason}` : ""}`,
        title: "Use this path for a scripted answer",
        onclick: () => {
          $("reply").method.value = method;
          $("reply").path.value = path;
        },
      }),
    ),
  );
}

/** One-time codes and invitations, newest first. */
async function showSms() {
  if (!$("texting").open) return;
  const messages = await call("data/sms");
  $("sms").replaceChildren(
    ...messages
      .toReversed()
      .map(({ to, text }) => element("li", { textContent: `${to}: ${text}` })),
  );
}

const showServers = () => Promise.all([showMembers(), showLaunch(), showCodes()]);

await showServers();
for (;;) {
  takeAwayWhatWasRead();
  showSettings();
  showShared();
  showTools();
  showWire();
  if (!document.hidden) await Promise.all([showRequests(), showSms()]).catch(() => {});
  await new Promise((next) => setTimeout(next, 1000));
}

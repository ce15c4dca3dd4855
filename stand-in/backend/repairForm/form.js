// Runs in the app's page and renders the form into its element. The server defines `place` before it.
const texts = place.isChinese
  ? {
      title: "维修申请",
      tools: "这些工具将送修：",
      fault: "哪里出了问题？",
      send: "提交申请",
      terms: "维修条款",
      sent: "申请已提交",
      next: "快递员将于明天上门取件。请取下电池，并把工具包好。",
      order: "申请编号",
      another: "再申请一次",
      home: "返回首页",
      failed: "没有成功，请再试一次。",
      lost: "没有找到工具。请返回后重新选择。",
    }
  : {
      title: "Repair request",
      tools: "You send us:",
      fault: "What is wrong?",
      send: "Send request",
      terms: "Repair terms",
      sent: "Your request is with us",
      next: "A courier collects the parcel tomorrow. Please take the batteries out and pack the tools well.",
      order: "Request",
      another: "Send other tools",
      home: "Back to home",
      failed: "That did not work. Please try again.",
      lost: "We did not find your tools. Please go back and pick them again.",
    };

const style = `
  .rof { padding: 20px 16px 32px; color: #1c2b36; }
  .rof h1 { margin: 0 0 12px; font-size: 22px; }
  .rof ul { margin: 8px 0 20px; padding: 0; list-style: none; }
  .rof li { display: flex; align-items: center; gap: 12px; padding: 8px; border: 1px solid #d3dee6; border-radius: 10px; margin-bottom: 8px; }
  .rof img { width: 64px; height: 56px; object-fit: contain; }
  .rof small { display: block; color: #5a6b78; }
  .rof textarea { box-sizing: border-box; width: 100%; margin-top: 6px; padding: 10px; font: inherit; border: 1px solid #b9c8d3; border-radius: 8px; }
  .rof button { width: 100%; margin-top: 10px; padding: 13px; font: inherit; font-weight: 600; color: #fff; background: #005691; border: 1px solid #005691; border-radius: 8px; }
  .rof button.second { color: #005691; background: none; }
  .rof button:disabled { opacity: .5; }
  .rof p.failure { color: #c4161c; }
  .rof .terms { display: inline-block; margin-top: 18px; }
`;

const make = (tag, properties = {}, ...children) => {
  const made = Object.assign(document.createElement(tag), properties);
  made.append(...children);
  return made;
};

const tellApp = (message) => window.ReactNativeWebView.postMessage(JSON.stringify(message));

async function ask(path, method = "GET") {
  const reply = await fetch(`${place.service}/${path}`, { method });
  if (!reply.ok) throw new Error(`${method} ${path}: ${reply.status}`);
  return reply.json();
}

class RepairForm extends HTMLElement {
  async connectedCallback() {
    this.className = "rof";
    this.style.display = "block";
    document.head.append(make("style", { textContent: style }));
    const reference = encodeURIComponent(this.getAttribute("prefill"));
    const tools = await ask(`tools/${reference}`).catch(() => []);
    if (tools.length === 0) this.replaceChildren(make("p", {}, texts.lost));
    else this.showForm(tools);
  }

  showForm(tools) {
    const failure = make("p", { className: "failure" });
    const send = make("button", { textContent: texts.send });
    send.onclick = async () => {
      send.disabled = true;
      try {
        const { requestId } = await ask("orders", "POST");
        tellApp({ type: "TrloCallback", requestId });
        this.showOrder(requestId);
      } catch {
        failure.textContent = texts.failed;
        send.disabled = false;
      }
    };
    this.replaceChildren(
      make("h1", {}, texts.title),
      texts.tools,
      make(
        "ul",
        {},
        ...tools.map(({ name, serialNum, picture }) =>
          make(
            "li",
            {},
            make("img", { src: picture, alt: "" }),
            make("span", {}, name, make("small", {}, `SN ${serialNum}`)),
          ),
        ),
      ),
      make("label", {}, texts.fault, make("textarea", { rows: 3 })),
      failure,
      send,
      make("a", { className: "terms", href: place.terms }, texts.terms),
    );
  }

  showOrder(requestId) {
    const button = (text, type, className = "") =>
      make("button", { textContent: text, className, onclick: () => tellApp({ type }) });
    this.replaceChildren(
      make("h1", {}, texts.sent),
      make("p", {}, `${texts.order} ${requestId}`),
      make("p", {}, texts.next),
      button(texts.home, "BackToStartPage"),
      button(texts.another, "CreateAnotherOrder", "second"),
    );
  }
}

customElements.define("rof-application", RepairForm);

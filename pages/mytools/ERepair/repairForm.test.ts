// @vitest-environment happy-dom
import { runInThisContext } from "node:vm";

import { expect, test } from "vitest";

import { formAddress, formScript, readFormMessage } from "./repairForm";

test.each([
  ["CN", "/trlo/zh-CN"],
  ["IN", "/trlo/en-IN"],
  ["MY", "/trlo/en-IN"],
])("the form for %s", (country, end) => {
  expect(formAddress(country)).toMatch(new RegExp(`${end}$`));
});

test("quotes and angle brackets reach the page as they are", () => {
  document.body.innerHTML = '<div class="b-alert"></div><rof-application></rof-application>';
  const email = `a"b'</script><img src=x onerror=alert(1)>\\\\u2028@x.example`;
  const parts = { address: "https://form.example", reference: '"><b>', email, hotline: "1 <2>" };
  const append = document.body.append.bind(document.body);
  const scripts: HTMLScriptElement[] = [];
  document.body.append = (...nodes) => void scripts.push(...(nodes as HTMLScriptElement[]));
  runInThisContext(`{${formScript(parts)}}`);
  document.body.append = append;

  const box = document.querySelector(".b-alert")!;
  expect([...box.children].map(({ tagName }) => tagName)).toEqual(["BR", "A", "BR", "A"]);
  expect(box.textContent).toContain(`<Email ID: ${email}><Customer Care Center: 1 <2>>`);
  expect(document.querySelector("rof-application")!.getAttribute("prefill")).toBe('"><b>');
  expect(scripts.map(({ src, type, noModule }) => [src, type, noModule])).toEqual([
    ["https://form.example/index.js", "module", expect.anything()],
    ["https://form.example/legacy.js", "", true],
  ]);
});

test.each([
  ['{"type":"TrloCallback","requestId":"RO-1"}', { type: "TrloCallback", requestId: "RO-1" }],
  ['{"type":"TrloCallback","requestId":7}', { type: "TrloCallback", requestId: 7 }],
  ['{"type":"TrloCallback"}', undefined],
  ['{"type":"TrloCallback","requestId":""}', undefined],
  ['{"type":"BackToStartPage"}', { type: "BackToStartPage" }],
  ['{"type":"Other"}', undefined],
  ["null", undefined],
  ["hello", undefined],
])("the message %s", (text, message) => {
  expect(readFormMessage(text)).toEqual(message);
});

import { expect, test } from "vitest";

import { paragraphsOf } from "./html";

const plain = (html: string) =>
  paragraphsOf(html).map((runs) => runs.map(({ text }) => text).join(""));

test.each([
  ["a text without markup", "Back at 5 pm", ["Back at 5 pm"]],
  [
    "paragraphs, whatever their tags",
    "<h2>Soon</h2>\n<p>We <em>work</em>\n on it.</p><div></div>",
    ["Soon", "We work on it."],
  ],
  [
    "line breaks and lists",
    "One<br/>two<ul><li>three</li><li>four</li></ul>",
    ["One\ntwo", "• three", "• four"],
  ],
  [
    "characters written as names and numbers",
    "5 &lt; 6 &amp; 7&nbsp;&#8364; &#x1F600; &constructor;",
    ["5 < 6 & 7\u00a0€ 😀 &constructor;"],
  ],
  ["a lone angle bracket", "4 < 5", ["4 < 5"]],
  [
    "nothing that could run",
    "<script>steal()</script><style>p{}</style><!-- <b>x</b> --><p onclick='x()'>Hi</p><script>open",
    ["Hi"],
  ],
  ["nothing", "", []],
])("%s", (_name, html, paragraphs) => {
  expect(plain(html)).toEqual(paragraphs);
});

test("only web pages are linked", () => {
  const html = `<a href="https://tavik.example/?a=1&amp;b=2">help</a> <a href="javascript:x()">no</a>`;
  expect(paragraphsOf(html)).toEqual([
    [{ text: "help", link: "https://tavik.example/?a=1&b=2" }, { text: " " }, { text: "no" }],
  ]);
});

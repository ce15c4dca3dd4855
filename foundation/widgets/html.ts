/** A piece of a paragraph; `link` if it links to a page. */
export interface HtmlRun {
  text: string;
  link?: string;
}

const characters: Readonly<Record<string, string>> = {
  amp: "&",
  lt: "<",
  gt: ">",
  quot: '"',
  apos: "'",
  nbsp: "\u00a0",
  euro: "€",
  copy: "©",
  reg: "®",
  trade: "™",
  deg: "°",
  ndash: "–",
  mdash: "—",
  hellip: "…",
  bull: "•",
  lsquo: "‘",
  rsquo: "’",
  ldquo: "“",
  rdquo: "”",
};

const blocks = /^(?:p|div|h[1-6]|ul|ol|li|tr|table|section|blockquote|hr)$/;

/**
 * The paragraphs of a server's HTML text. Only words and links are kept: scripts, styles and all other markup are
 * dropped, so nothing in it can run.
 */
export function paragraphsOf(html: string): HtmlRun[][] {
  const paragraphs: HtmlRun[][] = [];
  let paragraph: HtmlRun[] = [];
  let link: string | undefined;
  const end = () => {
    if (paragraph.some(({ text }) => text.trim())) paragraphs.push(trimmed(paragraph));
    paragraph = [];
  };

  const readable = html.replace(/<!--[^]*?-->|<(script|style|title)\b[^]*?(?:<\/\1\s*>|$)/gi, "");
  for (const [token, closing, name, attributes] of readable.matchAll(
    /<(\/?)([a-z][a-z0-9]*)\b([^>]*)>|[^<]+|</gi,
  )) {
    const tag = name?.toLowerCase();
    if (tag === undefined) paragraph.push({ text: decoded(token), ...(link && { link }) });
    else if (tag === "br") paragraph.push({ text: "\n" });
    else if (tag === "a") link = closing ? undefined : webAddress(attributes ?? "");
    else if (blocks.test(tag)) {
      end();
      if (tag === "li" && !closing) paragraph.push({ text: "• " });
    }
  }
  end();
  return paragraphs;
}

function decoded(text: string): string {
  return text
    .replace(/[ \t\r\n]+/g, " ")
    .replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|(\w+));/gi, (whole, decimal, hex, name) => {
      if (name) return Object.hasOwn(characters, name) ? characters[name]! : whole;
      const code = decimal ? Number(decimal) : parseInt(hex, 16);
      return code <= 0x10ffff ? String.fromCodePoint(code) : whole;
    });
}

/** Only web pages can be links. */
function webAddress(attributes: string): string | undefined {
  const address = /\bhref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/i.exec(attributes);
  const link = decoded(address?.[1] ?? address?.[2] ?? address?.[3] ?? "").trim();
  return /^https?:\/\//i.test(link) ? link : undefined;
}

function trimmed(runs: HtmlRun[]): HtmlRun[] {
  const first = runs.findIndex(({ text }) => text.trim());
  const last = runs.findLastIndex(({ text }) => text.trim());
  return runs.slice(first, last + 1).map((run, at, { length }) => ({
    ...run,
    text: at === length - 1 ? run.text.trimEnd() : at === 0 ? run.text.replace(/^ /, "") : run.text,
  }));
}

import type { MessageConfig, ServiceMessage } from "../api/messages";
import { I18n } from "../text/I18n";

/** The target of the message's link, and the dates in its text. */
export interface MessageContext {
  naviagateTo?: string;
  naviagateParam?: Record<string, unknown>;
  startDate?: string;
  endDate?: string;
}

type Renderer = (config: MessageConfig, context: MessageContext) => string | undefined;

/** Each returns the HTML for its placeholder, or undefined to keep the placeholder. */
const renderers: Readonly<Record<string, Renderer>> = {
  RENDER_CLICK_HERE_NAVIGATE({ destination, params }, context) {
    context.naviagateTo = destination;
    if (params && Object.keys(params).length > 0) context.naviagateParam = params;
    return `<span id="target" role="link" tabindex="0" style="color:#005691">${escaped(I18n.t("message.here"))}</span>`;
  },
  RENDER_REASON({ params }) {
    const reason = escaped(I18n.t("message.reason"));
    return `<br/><br/><span style="font-weight:bold">${reason}</span> ${escaped(params?.["value"])}<br/><br/>`;
  },
  RENDER_DURATION({ destination, params }, context) {
    const date = escaped(params?.["value"]);
    if (destination === "#startDate#") context.startDate = date;
    if (destination === "#endDate#") context.endDate = date;
    const { startDate: start, endDate: end } = context;
    return start && end ? I18n.t("coupon.valid", { start, end }) : undefined;
  },
};

/** Inserts names, dates and links into the text of a service message; other messages are complete already. */
export function formatServiceMessage<Message extends ServiceMessage>(
  message: Message,
): Message & { context?: MessageContext } {
  if (message.messageType !== "SERVICE") return message;
  const context: MessageContext = {};
  let { content } = message;
  for (const config of message.configs ?? []) {
    if (!Object.hasOwn(renderers, config.actionType)) {
      console.warn("[UNKNOWN_SERVICE_MESSAGE_RENDER_CONFIG]", config.actionType);
      continue;
    }
    const html = renderers[config.actionType]!(config, context);
    // A function, because "$&" has a special meaning in a replacement text.
    if (html !== undefined) content = content.replace(config.placeholder, () => html);
  }
  return { ...message, content, context };
}

const entities: Readonly<Record<string, string>> = {
  "&": "&amp;",
  "<": "&lt;",
  ">": "&gt;",
  '"': "&quot;",
};

/** Values from the back end are plain text, not HTML. */
function escaped(value: unknown): string {
  const text = typeof value === "string" || typeof value === "number" ? String(value) : "";
  return text.replace(/[&<>"]/g, (character) => entities[character]!);
}

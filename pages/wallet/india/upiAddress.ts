import type { PaymentLink } from "#/foundation/api/wallet";

/** Hides the middle of a number or a name. Short ones grow, so that nobody can tell how short they are. */
export function protectNumber(text: string): string {
  if (text.length <= 4) return `${text.slice(0, 1)}****${text.slice(-1)}`;
  const hidden = text.length % 2 ? 3 : 4;
  const shown = (text.length - hidden) / 2;
  return text.slice(0, shown) + "*".repeat(hidden) + text.slice(-shown);
}

/** The payment apps by the handles of their addresses. */
const payWayDictionary: Readonly<Record<string, string>> = {
  ybl: "PhonePe",
  ibl: "PhonePe",
  axl: "PhonePe",
  paytm: "Paytm",
  okhdfcbank: "Google Pay",
  okaxis: "Google Pay",
  oksbi: "Google Pay",
  okicici: "Google Pay",
  apl: "Amazon Pay",
  yapl: "Amazon Pay",
};

/** The phone number of a Paytm account has no handle, and no cash is paid out to it. */
export const isPayable = ({ paymentLinkId }: PaymentLink) => paymentLinkId.includes("@");

export function getUpiPayway({ paymentLinkId }: PaymentLink): string {
  const handle = paymentLinkId.split("@")[1] ?? "";
  return (Object.hasOwn(payWayDictionary, handle) && payWayDictionary[handle]) || "UNKNOWN";
}

/** The address as it is shown. */
export function getUpiPaywayAccount({ paymentLinkId }: PaymentLink): string {
  const [name = "", handle] = paymentLinkId.split("@");
  return handle === undefined ? protectNumber(name) : `${protectNumber(name)}@${handle}`;
}

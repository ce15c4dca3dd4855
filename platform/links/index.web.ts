import { type Phone, phone } from "../standIn";
import { isForPhone, isPage, type Links } from "./contract";

function open(address: string): boolean {
  const link = document.createElement("a");
  link.href = address;
  link.target = "_blank";
  link.rel = "noopener";
  link.click();
  return true;
}

async function openSettings(...page: Parameters<NonNullable<Phone["openSettings"]>>) {
  phone.openSettings?.(...page);
  return phone.openSettings !== undefined;
}

export const links: Links = {
  openPage: async (address) => isPage(address) && open(address),
  dial: async (number) => open(`tel:${encodeURIComponent(number)}`),
  writeMail: async (address, subject) =>
    open(
      `mailto:${encodeURIComponent(address)}${subject ? `?subject=${encodeURIComponent(subject)}` : ""}`,
    ),
  handOver: async (address) => isForPhone(address) && open(address),
  openMarket: async () => false,
  openAppSettings: () => openSettings("app"),
  openSystemSettings: openSettings,
  watchIncoming(opened) {
    // A page cannot own the app's link scheme, so its own address carries the link: /app/?link=consumer://...
    const address = new URL(location.href).searchParams.get("link");
    if (address)
      queueMicrotask(() => {
        opened(address);
      });
    return () => undefined;
  },
};

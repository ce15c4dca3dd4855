import { type Links, isPage } from "./contract";

function open(address: string): boolean {
  const link = document.createElement("a");
  link.href = address;
  link.target = "_blank";
  link.rel = "noopener";
  link.click();
  return true;
}

export const links: Links = {
  openPage: async (address) => isPage(address) && open(address),
  dial: async (number) => open(`tel:${encodeURIComponent(number)}`),
  writeMail: async (address, subject) =>
    open(
      `mailto:${encodeURIComponent(address)}${subject ? `?subject=${encodeURIComponent(subject)}` : ""}`,
    ),
  handOver: async (address) => open(address),
  openMarket: async (packageName) =>
    open(`https://play.google.com/store/apps/details?id=${encodeURIComponent(packageName)}`),
  // A browser's settings have no address that a page could open.
  openAppSettings: async () => false,
  openSystemSettings: async () => false,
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

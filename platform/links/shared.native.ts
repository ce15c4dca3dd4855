import { Linking } from "react-native";

import { isForPhone, isPage, type Links } from "./contract";

/** When no app can open an address, that is a result, not an error. */
export const open = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

/** The same on both phones. */
export const shared = {
  openPage: async (address) => isPage(address) && open(address),
  writeMail: (address, subject) =>
    open(
      `mailto:${encodeURIComponent(address)}${subject ? `?subject=${encodeURIComponent(subject)}` : ""}`,
    ),
  handOver: async (address) => isForPhone(address) && open(address),
  watchIncoming(opened) {
    let watching = true;
    void Linking.getInitialURL().then((address) => {
      if (watching && address) opened(address);
    });
    const subscription = Linking.addEventListener("url", ({ url }) => {
      opened(url);
    });
    return () => {
      watching = false;
      subscription.remove();
    };
  },
} satisfies Partial<Links>;

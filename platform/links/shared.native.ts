import { Linking } from "react-native";

import { isForPhone, isPage, type Links } from "./contract";

/** No app for an address is an answer, not a failure. */
export const open = (address: string): Promise<boolean> =>
  Linking.openURL(address).then(
    () => true,
    () => false,
  );

/** What both phones open alike. */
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

import type { Network } from "./contract";

export const network: Network = {
  watchReturn(returned) {
    window.addEventListener("online", returned);
    return () => {
      window.removeEventListener("online", returned);
    };
  },
};

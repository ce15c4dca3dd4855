import type { Sms } from "./contract";

export const sms: Sms = {
  async compose(numbers, text) {
    const link = document.createElement("a");
    link.href = `sms:${numbers.map(encodeURIComponent).join(",")}?body=${encodeURIComponent(text)}`;
    link.click();
    return true;
  },
};

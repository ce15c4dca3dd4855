import { isAvailableAsync, sendSMSAsync } from "expo-sms";

import type { Sms } from "./contract";

export const sms: Sms = {
  async compose(numbers, text) {
    if (!(await isAvailableAsync())) return false;
    await sendSMSAsync([...numbers], text);
    return true;
  },
};

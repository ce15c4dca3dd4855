import { phone } from "../standIn";
import type { PermissionAnswer, Permissions } from "./contract";

export const permissions: Permissions = {
  check: async (permission) =>
    phone.heldPermission(permission) === "granted" ? "granted" : "denied",
  async request(wanted) {
    const answers: PermissionAnswer[] = [];
    for (const permission of wanted) {
      const held = phone.heldPermission(permission);
      answers.push(held === "ask" ? await phone.askPermission(permission) : held);
    }
    return answers;
  },
  checkKnowsRefusals: false,
  dialogGivesReason: false,
  bluetoothNeedsLocation: false,
};

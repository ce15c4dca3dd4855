import { beforeEach, expect, test } from "vitest";

import { appActions } from "../store/actions";
import { mainStore } from "../store/mainStore";
import type { ProductRegisterState, RegisteredProduct } from "../store/records";
import { run } from "./run";

const form = () => mainStore.getState().productRegister;
const empty: Partial<ProductRegisterState> = {
  ...form(),
  currentScanCode: undefined,
  rawScanCode: undefined,
  kitRegisterProductInfo: undefined,
};

const drill = { baretool: "3601JK7100", sn: "412000001", model: "Drill" };
const hammer = { baretool: "3611J10024", sn: "412000009", model: "Hammer" };
const battery = { baretool: "1607A350A1", sn: "412000001" };
const purchase = { purchaseDate: "2026-05-07", fromSeller: "Tool shop", fromSellerId: 9 };
const kit = { tool: drill, selected: [battery, battery], isMainToolRegistered: false };

const code = {
  scanType: "QR_CODE",
  currentScanType: "PRODUCT_CODE",
  currentScanCode: "code",
  rawScanCode: "raw",
};
const scan = (product: typeof drill) => {
  run.scanned(code, "photo");
  run.checked({ product });
};
const register = (product: typeof drill, record: RegisteredProduct) => {
  scan(product);
  const tool = { ...product, ...purchase };
  // What is typed after the press belongs to no tool.
  run.bareToolTyped("3611");
  run.registered({ tool, selected: [], isMainToolRegistered: false }, [record], []);
};
/** Leaves the member on the result of a drill with an invoice. */
const finishDrill = () => {
  register(drill, { id: 1 });
  run.invoiced("a.pdf", [{ id: 1 }], []);
  return mainStore.getState();
};

beforeEach(() => {
  mainStore.dispatch(appActions.setRegisterInfoClear());
});

test.each<[string, () => void, Partial<ProductRegisterState>]>([
  [
    "a run that was given up leaves the next one only the servers' switch for kits",
    () => {
      mainStore.dispatch(appActions.setIsEnableKitRegistration(false));
      run.oneMore(finishDrill(), { isSamePurchase: true });
      scan(hammer);
      run.backFromInvoice();
      run.over();
    },
    { ...empty, isEnableKitRegistration: false },
  ],
  [
    "a typed tool has nothing of the one that was scanned before",
    () => {
      run.scanned(code, "photo");
      run.checked({ product: drill, isBattery: true });
      run.typed();
    },
    { registerProductInfo: {}, isManualRegister: true, isBattery: false, ocrImage: "" },
  ],
  [
    "another number leaves what the member has typed beside it",
    () => {
      run.typed();
      run.checked({ product: drill, isCharger: true });
      run.filledIn(purchase);
      run.bareToolTyped("3611J");
    },
    { registerProductInfo: { baretool: "3611J", sn: drill.sn, ...purchase }, isCharger: false },
  ],
  [
    "the next tool of a purchase takes over its date, seller and invoice",
    () => {
      run.numbered("flow");
      run.oneMore(finishDrill(), { isSamePurchase: true });
      scan(hammer);
    },
    { registerProductInfo: { ...hammer, ...purchase }, invoice: "a.pdf", flowId: "" },
  ],
  [
    "a tool of another purchase that was given up leaves no trace in the next one",
    () => {
      const result = finishDrill();
      run.oneMore(result, { isSamePurchase: false });
      run.typed();
      run.filledIn({ ...hammer, purchaseDate: "2020-01-01", fromSeller: "Elsewhere" });
      run.oneMore(result, { isSamePurchase: true });
      run.nameplateRead({ serialNumber: "4" });
    },
    { registerProductInfo: purchase, invoice: "a.pdf", isManualRegister: false, ocrImage: "" },
  ],
  [
    "a tool that was scanned before the login goes on alone",
    () => {
      run.oneMore(finishDrill(), { isSamePurchase: true });
      scan(hammer);
      expect(run.resumed()).toBe("welcome");
    },
    { ...empty, ...code, ocrImage: "photo" },
  ],
  [
    "a tool that was typed before the login begins with an empty form",
    () => {
      run.typed();
      run.filledIn({ ...hammer, ...purchase });
      run.backFromInvoice();
      expect(run.resumed()).toBe("register");
    },
    { ...empty, isManualRegister: true, currentScanType: "PRODUCT_CODE" },
  ],
  [
    "a login without a tool in hand resumes nothing",
    () => {
      run.scanned({ ...code, currentScanType: "PRODUCT_BOX_CODE" });
      expect(run.resumed()).toBeUndefined();
    },
    {},
  ],
  [
    "a receipt that comes without a record leaves the tool the one it has",
    () => {
      register(drill, { id: 1 });
      run.invoiced("a.pdf", [null], []);
    },
    { registerProductSuccessInfo: { id: 1 }, invoice: "a.pdf" },
  ],
  [
    "an invoice that is brought later belongs to its tool alone",
    () => {
      run.oneMore(finishDrill(), { isSamePurchase: true });
      run.reopened(hammer);
    },
    { ...empty, registerProductInfo: hammer },
  ],
])("%s", (_name, road, expected) => {
  road();
  expect(form()).toEqual({ ...form(), ...expected });
});

/** Each card of the result as "tool, record, invoice". */
const cards = () =>
  form().registerProductList.map(
    ({ productInfo, registerProductSuccessInfo: { id }, invoice }) =>
      `${productInfo.baretool} ${id} ${invoice}`,
  );

test.each<[string, () => void, string[]]>([
  [
    "a kit with two equal batteries, and its invoice",
    () => {
      scan(drill);
      const records = [{ id: 1 }, { id: 2 }, { id: 3 }];
      run.registered(kit, records, []);
      run.invoiced("a.pdf", records, []);
    },
    ["3601JK7100 1 a.pdf", "1607A350A1 2 a.pdf", "1607A350A1 3 a.pdf"],
  ],
  [
    "the rest of a kit whose tool was registered before",
    () => {
      scan(drill);
      run.registered({ ...kit, isMainToolRegistered: true }, [{ id: 2 }, { id: 3 }], []);
    },
    ["1607A350A1 2 ", "1607A350A1 3 "],
  ],
  [
    "a further tool that was scanned, but not registered",
    () => {
      run.oneMore(finishDrill(), { isSamePurchase: true });
      scan(hammer);
    },
    ["3601JK7100 1 a.pdf"],
  ],
  [
    "a further tool whose invoice was lost, and another one with its own",
    () => {
      const result = finishDrill();
      run.oneMore(result, { isSamePurchase: true });
      register(hammer, { id: 4 });
      run.invoiceLost();
      run.oneMore(result, { isSamePurchase: false });
      register({ ...hammer, sn: "412000010" }, { id: 5 });
      run.invoiced("b.pdf", [{ id: 5 }], []);
    },
    ["3601JK7100 1 a.pdf", "3611J10024 4 ", "3611J10024 5 b.pdf"],
  ],
  [
    "a receipt without the tool's record",
    () => {
      register(drill, { id: 1 });
      run.invoiced("a.pdf", [{}], []);
    },
    ["3601JK7100 undefined a.pdf"],
  ],
])("the result lists %s", (_name, road, expected) => {
  road();
  expect(cards()).toEqual(expected);
});

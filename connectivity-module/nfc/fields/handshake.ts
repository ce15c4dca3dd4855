import { toHex } from "../../link/hex";
import { flatMap, ifelse, map, type ParserPrinter, record, zip } from "../kit/codec";
import { hexToBytes, numberOfBytes, prefixByte } from "../kit/fields";
import { Environment, ParserContext } from "./environment";
import { bitmask } from "./members";

/**
 * The phone says what it is, the tool answers with a cipher text, and the phone proves with the plain text that it may
 * write. A handshake message holds one of the three.
 */
export interface Ostrel {
  /** The number 2 stands for a phone. From protocol 2.2.0 on, this is a text: "02" and the session number in hex. */
  connectedDeviceType?: 2 | string;
  cipherText?: string;
  plainText?: string;
}

const phone = 2;

const hexText = (count: number): ParserPrinter<string> =>
  map(numberOfBytes(count), { apply: toHex, unapply: hexToBytes });

const deviceType = ifelse<2 | string, 2 | string>(
  () => ParserContext.isV2(Environment.get().context),
  map(zip(prefixByte(phone), hexText(8)), {
    apply: ([, sn]) => `02${sn}`,
    unapply: (text): [undefined, string] => [undefined, String(text).slice(2)],
  }),
  map(prefixByte(phone), { apply: () => phone, unapply: () => undefined }),
);

const members = {
  connectedDeviceType: record<Ostrel>({ connectedDeviceType: deviceType }),
  cipherText: record<Ostrel>({ cipherText: hexText(16) }),
  plainText: record<Ostrel>({ plainText: hexText(16) }),
};

export const ostrel: ParserPrinter<Ostrel> = flatMap(bitmask, {
  next(mask) {
    if (mask & 1) return members.connectedDeviceType;
    return mask & 2 ? members.cipherText : members.plainText;
  },
  split(value) {
    if (Ostrel.isPlainText(value)) return [4, members.plainText];
    if (Ostrel.isCipherText(value)) return [2, members.cipherText];
    return [1, members.connectedDeviceType];
  },
});

type WithCipherText = Ostrel & { cipherText: string };
type WithPlainText = Ostrel & { plainText: string };

export const Ostrel = {
  ofConnectedDeviceType: (): Ostrel => ({ connectedDeviceType: phone }),
  ofConnectedDeviceTypeV2: (sn: Uint8Array): Ostrel => ({ connectedDeviceType: `02${toHex(sn)}` }),
  ofCipherText: (cipherText: string): WithCipherText => ({ cipherText }),
  ofPlainText: (plainText: string): WithPlainText => ({ plainText }),
  isCipherText: (value: Ostrel): value is WithCipherText => value.cipherText !== undefined,
  isPlainText: (value: Ostrel): value is WithPlainText => value.plainText !== undefined,
  isMobileConnected: ({ connectedDeviceType }: Ostrel) => connectedDeviceType === phone,
  isMobileConnectedV2: ({ connectedDeviceType }: Ostrel) =>
    typeof connectedDeviceType === "string" && /^02.{16}$/.test(connectedDeviceType),
  /** The phone's side. */
  plainFromCipherText: ({ cipherText }: WithCipherText): WithPlainText =>
    Ostrel.ofPlainText(toHex(Environment.get().sc().r2(hexToBytes(cipherText)))),
  /** The tool's side. */
  cipherFromPlainText: ({ plainText }: WithPlainText): WithCipherText =>
    Ostrel.ofCipherText(toHex(Environment.get().sc().r1(hexToBytes(plainText)))),
};

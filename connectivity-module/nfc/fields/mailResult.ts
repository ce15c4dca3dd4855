import { map, type ParserPrinter, zip } from "../kit/codec";
import { prefixByte, uint8 } from "../kit/fields";

const failureCodes = {
  Fail: 1,
  EepromFail: 248,
  ToolDenyAll: 249,
  OstrelShakeHandFail: 250,
  BitmaskFail: 251,
  MemberFail: 252,
  MessageIdFail: 253,
  PacketDecodeFail: 254,
  PacketCrcFail: 255,
} as const;

type FailureName = keyof typeof failureCodes;

/** The tool's result code for a message. */
export type MailResult = "Success" | { code: number; name: FailureName | "UnknownFail" };

/** An answer that holds only a result code. */
export interface Response {
  result: MailResult;
}

const failureNames = new Map<number, FailureName>(
  Object.entries(failureCodes).map(([name, code]) => [code, name as FailureName]),
);

const ofFailure = (code: number): MailResult => ({
  code,
  name: failureNames.get(code) ?? "UnknownFail",
});

/** `ofFail()`, `ofMemberFail()` and so on, one for each named failure. */
const ofEachFailure = <Value>(make: (result: MailResult) => Value) =>
  Object.fromEntries(
    Array.from(failureNames, ([code, name]) => [`of${name}`, () => make(ofFailure(code))]),
  ) as { [Name in FailureName as `of${Name}`]: () => Value };

export const MailResult = {
  ...ofEachFailure((result) => result),
  ofFailure,
  ofSuccess: (): MailResult => "Success",
  isSuccess: (result: MailResult) => result === "Success",
};

export const Response = {
  ...ofEachFailure((result): Response => ({ result })),
  ofFailure: (code: number): Response => ({ result: ofFailure(code) }),
  ofSuccess: (): Response => ({ result: "Success" }),
  isSuccess: ({ result }: Response) => MailResult.isSuccess(result),
  isResponse: (body: object): body is Response => "result" in body,
};

export const response: ParserPrinter<Response> = map(zip(prefixByte(0), uint8), {
  apply: ([, code]) => (code === 0 ? Response.ofSuccess() : Response.ofFailure(code)),
  unapply: ({ result }): [undefined, number] => [undefined, result === "Success" ? 0 : result.code],
});

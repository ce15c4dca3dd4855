import { UnsupportedValueError } from "../vocabulary/errors";
import type { CapabilityValue } from "../vocabulary/tools";

/** How a capability is read from a record and written to it. */
export interface Access<Content> {
  /** `undefined` when the record has no value for it. */
  readonly read: (content: Content) => CapabilityValue | undefined;
  /** Absent if only the tool sets the value. Throws `UnsupportedValueError` for a value that the record cannot hold. */
  readonly write?: (content: Content, value: unknown) => void;
}

type Holding<Field extends string, Wire> = { [F in Field]?: Wire };

function field<Field extends string, Wire>(
  name: Field,
  toWire: (value: unknown) => Wire,
  fromWire: (wire: Wire) => CapabilityValue | undefined,
): Access<Holding<Field, Wire>> {
  return {
    read: ({ [name]: wire }) => (wire === undefined ? undefined : fromWire(wire)),
    write: (content, value) => {
      content[name] = value === undefined ? undefined : toWire(value);
    },
  };
}

export function toFlag(value: unknown): boolean {
  if (typeof value !== "boolean") throw new UnsupportedValueError(value);
  return value;
}

/** For fields of 32 bits: a larger or a negative number would arrive as another one. */
export function toWhole(value: unknown): number {
  const fits = Number.isInteger(value) && Number(value) >= 0 && Number(value) < 2 ** 32;
  if (!fits) throw new UnsupportedValueError(value);
  return Number(value);
}

/** Access tokens have 64 bits on the wire, but numbers in JavaScript are exact only up to 53 bits. */
export function toToken(value: unknown): number {
  if (!Number.isSafeInteger(value) || Number(value) < 0) throw new UnsupportedValueError(value);
  return Number(value);
}

/** Tools count speeds in tens of rpm. */
function toTens(rpm: unknown): number {
  if (!Number.isInteger(rpm) || Number(rpm) % 10 !== 0) throw new UnsupportedValueError(rpm);
  return toWhole(Number(rpm) / 10);
}

function toListOfTens(rpm: unknown): number[] {
  if (!Array.isArray(rpm)) throw new UnsupportedValueError(rpm);
  // Not `map`: it skips gaps in the list, and each gap would become a 0 on the wire.
  return Array.from(rpm, toTens);
}

export const flag = <Field extends string>(name: Field) => field(name, toFlag, (wire) => wire);
export const whole = <Field extends string>(name: Field) => field(name, toWhole, (wire) => wire);
export const rpm = <Field extends string>(name: Field) => field(name, toTens, (tens) => tens * 10);
export const rpmList = <Field extends string>(name: Field) =>
  field(name, toListOfTens, (wire) => wire.map((tens) => tens * 10));

/** What is read from the tool and never written. */
export const reported = <Field extends string>(
  name: Field,
): Access<Holding<Field, CapabilityValue>> => ({ read: (content) => content[name] });

/** For commands, which have no value of their own: they always read as true, whatever is written. */
export const done: Access<object> = { read: () => true, write: () => {} };

/** Translates between the app's names for the members of an enumeration and their codes on the wire. */
export function names<Name extends string, Code extends number>(
  codes: Readonly<Partial<Record<Name, Code>>>,
) {
  const toCode = new Map<unknown, Code>(Object.entries<Code | undefined>(codes) as [Name, Code][]);
  const toName = new Map([...toCode].map(([name, code]) => [code, name as Name]));
  return {
    toWire: (name: unknown): Code => {
      const code = toCode.get(name);
      if (code === undefined) throw new UnsupportedValueError(name);
      return code;
    },
    /** `undefined` for a code without a name here. */
    fromWire: (code: Code | undefined): Name | undefined =>
      code === undefined ? undefined : toName.get(code),
  };
}

export const named = <Field extends string, Name extends string, Code extends number>(
  name: Field,
  { toWire, fromWire }: ReturnType<typeof names<Name, Code>>,
) => field(name, toWire, fromWire);

/** A capability whose value is an object. Each member has its own field in the record. */
export function group<Member extends string, Content>(
  members: Readonly<Record<Member, Access<Content>>>,
): Access<Content> {
  const all = Object.entries<Access<Content>>(members);
  return {
    read: (content) => Object.fromEntries(all.map(([name, { read }]) => [name, read(content)])),
    write: (content, value) => {
      if (typeof value !== "object" || value === null) throw new UnsupportedValueError(value);
      const given = new Map(Object.entries(value));
      // A missing member clears its field, and the tool then keeps its own value.
      for (const [name, { write }] of all) write?.(content, given.get(name));
    },
  };
}

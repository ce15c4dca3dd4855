/** The bytes do not have the expected format. */
export class ParsingError extends Error {
  override name = "ParsingError";
}

/** The value does not fit the format, so it cannot be written as bytes. */
export class PrintingError extends Error {
  override name = "PrintingError";
}

/** Turns bytes into a value and back. */
export interface ParserPrinter<Value> {
  /** Reads from the first byte and gives back what follows the value. */
  parse(bytes: Uint8Array): [value: Value, rest: Uint8Array];
  /** Writes the value's bytes in front of `tail`. */
  print(value: Value, tail: Uint8Array): Uint8Array;
}

export const noBytes = new Uint8Array(0);

export function join(...parts: Uint8Array[]): Uint8Array {
  const whole = new Uint8Array(parts.reduce((length, part) => length + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}

/** Reads and writes no bytes. The value is always the same. */
export const always = <const Value>(value: Value): ParserPrinter<Value> => ({
  parse: (bytes) => [value, bytes],
  print: (_value, tail) => tail,
});

/** Succeeds only at the end of the data. */
export const end = (): ParserPrinter<undefined> => ({
  parse(bytes) {
    if (bytes.length > 0) throw new ParsingError(`${bytes.length} bytes too many`);
    return [undefined, bytes];
  },
  print: (_value, tail) => tail,
});

export const map = <From, To>(
  codec: ParserPrinter<From>,
  { apply, unapply }: { apply: (value: From) => To; unapply: (value: To) => From },
): ParserPrinter<To> => ({
  parse(bytes) {
    const [value, rest] = codec.parse(bytes);
    return [apply(value), rest];
  },
  print: (value, tail) => codec.print(unapply(value), tail),
});

/**
 * For data whose first value decides how the rest is read, such as a length. `next` chooses the codec for the rest.
 * When writing, `split` works out the first value and that codec from the whole value.
 */
export const flatMap = <First, Value>(
  first: ParserPrinter<First>,
  {
    next,
    split,
  }: {
    next: (value: First) => ParserPrinter<Value>;
    split: (value: Value) => [first: First, rest: ParserPrinter<Value>];
  },
): ParserPrinter<Value> => ({
  parse(bytes) {
    const [value, rest] = first.parse(bytes);
    return next(value).parse(rest);
  },
  print(value, tail) {
    const [start, rest] = split(value);
    return first.print(start, rest.print(value, tail));
  },
});

type Codecs<Values> = { [At in keyof Values]: ParserPrinter<Values[At]> };

/** Several codecs one after the other. Their values form a list. */
export const zip = <Values extends readonly unknown[]>(
  ...codecs: Codecs<Values>
): ParserPrinter<Values> => ({
  parse(bytes) {
    let rest = bytes;
    const values = codecs.map((codec) => {
      const [value, next] = codec.parse(rest);
      rest = next;
      return value;
    });
    return [values as readonly unknown[] as Values, rest];
  },
  print: (values, tail) =>
    codecs.reduceRight((bytes, codec, at) => codec.print(values[at], bytes), tail),
});

/** Several codecs one after the other, each value under its name: `record({ level: uint8, rpm: uint16 })`. */
export function record<Values extends object>(members: Codecs<Values>): ParserPrinter<Values> {
  const codecs = Object.entries<ParserPrinter<unknown>>(members);
  return {
    parse(bytes) {
      let rest = bytes;
      const values = codecs.map(([name, codec]) => {
        const [value, next] = codec.parse(rest);
        rest = next;
        return [name, value] as const;
      });
      return [Object.fromEntries(values) as Values, rest];
    },
    print: (values, tail) =>
      codecs.reduceRight(
        (bytes, [name, codec]) => codec.print(values[name as keyof Values], bytes),
        tail,
      ),
  };
}

/** A condition that is a function is evaluated again for each value that is read or written. */
export function ifelse<Then, Else>(
  condition: boolean | (() => boolean),
  then: ParserPrinter<Then>,
  otherwise: ParserPrinter<Else>,
): ParserPrinter<Then | Else> {
  const chosen = (): ParserPrinter<Then | Else> =>
    (typeof condition === "function" ? condition() : condition) ? then : otherwise;
  return {
    parse: (bytes) => chosen().parse(bytes),
    print: (value, tail) => chosen().print(value, tail),
  };
}

export const iff = <Value>(flag: boolean, codec: ParserPrinter<Value>) =>
  ifelse(flag, codec, always(undefined));

function tryParse<Value>(codec: ParserPrinter<Value>, bytes: Uint8Array) {
  try {
    return codec.parse(bytes);
  } catch (error) {
    if (error instanceof ParsingError) return undefined;
    throw error;
  }
}

/** Reads with `first`, and if that fails, with `second`. If both fail, the error is that of `second`. */
export const oneOf = <First, Second>(
  first: ParserPrinter<First>,
  second: ParserPrinter<Second>,
  isFirst: (value: First | Second) => value is First,
): ParserPrinter<First | Second> => ({
  parse: (bytes) => tryParse<First | Second>(first, bytes) ?? second.parse(bytes),
  print: (value, tail) =>
    isFirst(value) ? first.print(value, tail) : second.print(value as Second, tail),
});

export const optional = <Value>(codec: ParserPrinter<Value>): ParserPrinter<Value | undefined> => ({
  parse: (bytes) => tryParse(codec, bytes) ?? [undefined, bytes],
  print: (value, tail) => (value === undefined ? tail : codec.print(value, tail)),
});

interface Until {
  /** Fewer values are refused. */
  atLeast?: number;
  /** Stands between two values. */
  separator?: ParserPrinter<undefined>;
  terminator: ParserPrinter<undefined>;
}

/**
 * `many(codec, 3)`: exactly three. `many(codec)`: as many as can be read, the rest is left.
 * `many(codec, { terminator })`: all until the terminator, and what cannot be read on the way is an error.
 */
export function many<Value>(
  codec: ParserPrinter<Value>,
  extent?: number | Until,
): ParserPrinter<Value[]> {
  if (typeof extent === "number") return exactly(codec, extent);
  return extent ? until(codec, extent) : whileReadable(codec);
}

const printAll = <Value>(codec: ParserPrinter<Value>, values: Value[], tail: Uint8Array) =>
  values.reduceRight((bytes, value) => codec.print(value, bytes), tail);

const exactly = <Value>(codec: ParserPrinter<Value>, count: number): ParserPrinter<Value[]> => ({
  parse(bytes) {
    const values: Value[] = [];
    let rest = bytes;
    while (values.length < count) {
      const [value, next] = codec.parse(rest);
      values.push(value);
      rest = next;
    }
    return [values, rest];
  },
  print(values, tail) {
    if (values.length !== count)
      throw new PrintingError(`${values.length} values in place of ${count}`);
    return printAll(codec, values, tail);
  },
});

const whileReadable = <Value>(codec: ParserPrinter<Value>): ParserPrinter<Value[]> => ({
  parse(bytes) {
    const values: Value[] = [];
    let rest = bytes;
    for (;;) {
      const read = tryParse(codec, rest);
      // A codec that takes no bytes would go on for ever.
      if (!read || read[1].length === rest.length) return [values, rest];
      values.push(read[0]);
      rest = read[1];
    }
  },
  print: (values, tail) => printAll(codec, values, tail),
});

function until<Value>(
  codec: ParserPrinter<Value>,
  { atLeast = 0, separator = always(undefined), terminator }: Until,
): ParserPrinter<Value[]> {
  const checkCount = (count: number, Failure: typeof ParsingError | typeof PrintingError) => {
    if (count < atLeast) throw new Failure(`${count} values, at least ${atLeast} expected`);
  };
  return {
    parse(bytes) {
      const values: Value[] = [];
      let rest = bytes;
      for (;;) {
        const ended = tryParse(terminator, rest);
        if (ended) {
          checkCount(values.length, ParsingError);
          return [values, ended[1]];
        }
        const start = values.length > 0 ? separator.parse(rest)[1] : rest;
        const [value, next] = codec.parse(start);
        if (next.length === rest.length) throw new ParsingError("A value without bytes");
        values.push(value);
        rest = next;
      }
    },
    print(values, tail) {
      checkCount(values.length, PrintingError);
      return values.reduceRight(
        (bytes, value, at) => {
          const printed = codec.print(value, bytes);
          return at > 0 ? separator.print(undefined, printed) : printed;
        },
        terminator.print(undefined, tail),
      );
    },
  };
}

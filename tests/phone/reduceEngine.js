// Runs in a new context before the app. Removes features that Node's engine has and the phone's does not.
{
  const absent = [
    [
      globalThis,
      ["Atomics", "console", "FinalizationRegistry", "SharedArrayBuffer", "WebAssembly"],
    ],
    [Array, ["fromAsync"]],
    [Array.prototype, ["toSorted"]],
    [Object.getPrototypeOf(Int8Array).prototype, ["toReversed", "toSorted", "with"]],
    [Object, ["groupBy"]],
    [Map, ["groupBy"]],
    [
      Object.getPrototypeOf(Object.getPrototypeOf([].values())),
      ["drop", "every", "filter", "find", "flatMap", "forEach", "map", "reduce", "some", "take"],
    ],
    [
      Intl,
      Object.getOwnPropertyNames(Intl).filter(
        (name) => !["Collator", "DateTimeFormat", "NumberFormat"].includes(name),
      ),
    ],
  ];
  for (const [owner, names] of absent) for (const name of names) delete owner[name];

  // The phone's engine parses only dates in the standard format, and in the one that it writes itself.
  const readable = /^([+-]\d\d)?\d{4}(-\d\d|T|$)|^[A-Z][a-z]{2},? /;
  const { parse } = Date;
  Date.parse = (text) => (readable.test(text) ? parse(text) : NaN);
  globalThis.Date = new Proxy(Date, {
    construct(date, values, made) {
      const isText = values.length === 1 && typeof values[0] === "string";
      return Reflect.construct(date, isText ? [Date.parse(values[0])] : values, made);
    },
  });
  Date.prototype.constructor = Date;

  // The compiler rejects these flags in a literal, but not in a string.
  globalThis.RegExp = new Proxy(RegExp, {
    construct(regExp, given, made) {
      if (/v/.test(given[1] ?? "")) throw new SyntaxError(`Invalid RegExp flags: ${given[1]}`);
      return Reflect.construct(regExp, given, made);
    },
  });
  RegExp.prototype.constructor = RegExp;

  const { utf8 } = globalThis;
  delete globalThis.utf8;
  globalThis.TextEncoder = class TextEncoder {
    encode = (text = "") => new Uint8Array(utf8(String(text)));
  };
}

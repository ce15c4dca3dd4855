import { sha1 } from "@noble/hashes/legacy.js";

import { fromHex, toHex } from "../../link/hex";

// RSAES-OAEP (PKCS #1) with SHA-1, encryption only. With the engine's own `BigInt` it is seven times as fast as a
// library that brings its own big numbers and adds 300 KB.

const hashLength = 20;

export interface PublicKey {
  modulus: bigint;
  exponent: bigint;
  /** Length of the modulus in bytes. */
  size: number;
}

/** Encrypts a short message. `seed` must be 20 random bytes, new each time. */
export function encryptOaep(
  { modulus, exponent, size }: PublicKey,
  message: Uint8Array,
  seed: Uint8Array,
): Uint8Array {
  const data = new Uint8Array(size - hashLength - 1);
  const place = data.length - message.length;
  if (place <= hashLength) throw new RangeError("The message is too long for the key.");
  data.set(sha1(new Uint8Array()));
  data[place - 1] = 1;
  data.set(message, place);

  const maskedData = masked(data, seed);
  const maskedSeed = masked(seed, maskedData);
  const block = toNumber(Uint8Array.of(...maskedSeed, ...maskedData));
  return fromHex(
    power(block, exponent, modulus)
      .toString(16)
      .padStart(2 * size, "0"),
  );
}

/** XORs the bytes with a mask derived from the seed (MGF1). */
function masked(bytes: Uint8Array, seed: Uint8Array): Uint8Array {
  const mask = new Uint8Array(bytes.length + hashLength);
  for (let at = 0, count = 0; at < bytes.length; at += hashLength, count++)
    mask.set(sha1(Uint8Array.of(...seed, 0, 0, count >> 8, count)), at);
  return bytes.map((byte, at) => byte ^ mask[at]!);
}

function power(base: bigint, exponent: bigint, modulus: bigint): bigint {
  // Phones are slow at dividing large numbers. So divide only once, and multiply by the result from then on (Barrett
  // reduction).
  const shift = BigInt(2 * modulus.toString(2).length);
  const inverse = (1n << shift) / modulus;
  const reduced = (value: bigint) => {
    const rest = value - ((value * inverse) >> shift) * modulus;
    return rest < modulus ? rest : rest - modulus;
  };
  let result = base;
  for (const bit of exponent.toString(2).slice(1)) {
    result = reduced(result * result);
    if (bit === "1") result = reduced(result * base);
  }
  return result;
}

const toNumber = (bytes: Uint8Array) => BigInt(`0x${toHex(bytes)}`);

const tags = { integer: 0x02, bits: 0x03, sequence: 0x30 } as const;

/** Reads a key as it is commonly handed out (SubjectPublicKeyInfo in DER). */
export function readPublicKey(der: Uint8Array): PublicKey {
  const info = element(der, 0, tags.sequence);
  const algorithm = element(der, info.start, tags.sequence);
  const bits = element(der, algorithm.end, tags.bits);
  // A bit string begins with a byte that counts its unused bits. Skip it.
  const key = element(der, bits.start + 1, tags.sequence);
  const modulus = element(der, key.start, tags.integer);
  const exponent = element(der, modulus.end, tags.integer);
  const number = toNumber(der.subarray(modulus.start, modulus.end));
  return {
    modulus: number,
    exponent: toNumber(der.subarray(exponent.start, exponent.end)),
    size: Math.ceil(number.toString(16).length / 2),
  };
}

/** Start and end of a DER element's content. */
function element(der: Uint8Array, at: number, tag: number): { start: number; end: number } {
  let start = at + 2;
  let length = der[at + 1] ?? 0;
  if (length > 0x80) {
    const lengthEnd = start + length - 0x80;
    for (length = 0; start < lengthEnd; start++) length = length * 256 + (der[start] ?? 0);
  }
  const end = start + length;
  if (der[at] !== tag || length === 0 || end > der.length)
    throw new TypeError("This is no public key.");
  return { start, end };
}

import { ToolInfoNotFoundError } from "../../vocabulary/errors";
import type { ToolDescriptor } from "../../vocabulary/tools";

/** Looks a tool up, and falls back to `unknown` if the catalogue does not list it. */
export function orUnknown(
  look: () => ToolDescriptor,
  unknown: () => ToolDescriptor,
): ToolDescriptor {
  try {
    return look();
  } catch (error) {
    if (error instanceof ToolInfoNotFoundError) return unknown();
    throw error;
  }
}

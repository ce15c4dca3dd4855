import { ToolInfoNotFoundError } from "../../vocabulary/errors";
import type { ToolDescriptor } from "../../vocabulary/tools";

/** What stands in for a tool that its catalogue does not list. */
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

import { Hono } from "hono";
import type { World } from "../world";

export function identityPages(_world: World): Hono {
  return new Hono();
}

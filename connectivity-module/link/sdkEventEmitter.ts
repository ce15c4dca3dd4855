import type { SDKEvents } from "../vocabulary/sdkEvents";
import { EventEmitter } from "./eventEmitter";

/** The one emitter that scanner, tools, store and host share. */
export class SDKEventEmitter extends EventEmitter<SDKEvents> {}

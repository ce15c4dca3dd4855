import { PTBleUUIDInvalid } from "../vocabulary/errors";

export class BleUUID {
  private readonly text: string;

  constructor(text: string) {
    if (!/^[\da-f]{8}(-[\da-f]{4}){3}-[\da-f]{12}$/i.test(text)) throw new PTBleUUIDInvalid();
    this.text = text.toLowerCase();
  }

  /** In the form in which the phone reports it. */
  as128bit(): string {
    return this.text;
  }
}

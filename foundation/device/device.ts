import { device } from "#/platform/device";

/** As the back end lists the phones of a member. */
export function getDevice(): string {
  return `(${device.model})${device.brand}`;
}

export function getDeviceInfo() {
  const { model, brand, os } = device;
  return { model, brand, os, imei: device.uniqueId() };
}
